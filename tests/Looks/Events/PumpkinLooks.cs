/*
 * Shows the feast in the last week of October 2026, from the dressed menu to a monster's find in a
 * run. Visit prepares the account and loads the menu a second time, and the other looks start from
 * the game it returns. Open adds the feast's popup with one tab chosen. Find alone leaves the
 * menu, plays a run and joins two pictures, so it gives back an image and ends its game itself.
 */
using System.Globalization;

/// <summary>Pumpkin Nights: the menu in its dress, and the three pages of the feast.</summary>
static class PumpkinLooks
{
    [Look("pumpkin-menu")]
    static Headless Menu() => Visit();

    [Look("pumpkin-menu-wide")]
    static Image Wide() => MainMenuLooks.Shape(Visit(), 1680);

    [Look("pumpkin-lamps")]
    static Headless Lamps() => Open(HalloweenTab.Campaign);

    [Look("pumpkin-survival")]
    static Headless Survival() => Open(HalloweenTab.Survival);

    [Look("pumpkin-rounds")]
    static Headless Rounds() => Open(HalloweenTab.TrickMode);

    [Look("pumpkin-swaps")]
    static Headless Swaps()
    {
        var game = Visit();
        // The pumpkins are given before the window opens, so the page of swaps finds them on its
        // first showing.
        Ledger.AddResource(TypeResources.Resources, (int)TypeResourcesValue.Pumpkin, 84, "look", "", isBuy: false);
        Navigator.OpenPopupAndCloseParent(TypeWindowInMainMenu.LimitedEvent);
        game.Run(1);
        Scenes.Find<ControlUILimitedEvent>()!.OnClickTab(LimitedEventType.EventExchange);
        game.Run(1);
        return game;
    }

    [Look("pumpkin-satchel")]
    static Headless Satchel()
    {
        var game = Visit();
        Content.Developer.Open("UI/Satchel");
        game.Run(1);
        return game;
    }

    /// <summary>A run that plays itself, until a monster leaves one; and the bag at home.</summary>
    [Look("pumpkin-find")]
    static Image Find()
    {
        var loadout = Journey.Of(0).Loadouts[40];
        var game = Visit();
        // The loadout is put on after Visit, which starts a new game and would otherwise come
        // after it, and before the run begins.
        loadout.Enter(0);
        RunLook.Begin(game, TypeMode.SurvivalMode);
        // One second at a time, so that the picture is taken within a second of the find. After
        // 900 seconds without one the loop ends as well, and the picture shows whatever is there.
        for (var second = 0; second < 900 && !Scenes.FindAll<AccessoryInGame>().Exists(static thing => thing.type == TypeResources.ChestItem); second++) game.Run(1);
        List<Image> taken = [game.Application.Told().Capture(1280, 720)];
        game.RunUntil(() => ManagerModeBase.Instance.canBackToMenu, 900);
        game.Run(1);
        taken.Add(game.Application.Told().Capture(1280, 720));
        game.Dispose();
        return Sheet.Of(taken, 2);
    }

    static Headless Open(HalloweenTab tab)
    {
        var game = Visit();
        var menu = SceneMainMenu.Instance.controlsUI;
        Navigator.OpenPopupAndCloseParent(TypeWindowInMainMenu.HalloweenPopup);
        game.Run(1);
        Scenes.Find<ControlUIHalloween>()!.OpenTab(tab);
        game.Run(1);
        return game;
    }

    /// <summary>In its second week, with something done.</summary>
    static Headless Visit()
    {
        var game = MainMenuLooks.Start(stages: 40);
        game.Later(ISOWeek.ToDateTime(2026, 44, DayOfWeek.Monday).AddHours(9) - Clock.Utc);
        game.Load("mainMenu");
        game.Run(1);
        var feast = Hub.dataAccount!.dataEventHalloween;
        (feast.isAutoShow, feast.roundTrickModeHighest) = (false, 12);
        // Lands 0, 1 and 2 are reported on the normal map, each with the value 6.
        for (var land = 0; land < 3; land++) Hub.managerFeatureMain.CheckEventStage(TypeLevelMap.Normal, land, 6);
        feast.allRewardStageReceived.Add(0);
        ControlUIMainMenu.HasOpenedByItself();
        WindowOfTheDay.Take(TypeWindowInMainMenu.HalloweenPopup);
        // The first load was needed to reach the account at all. This second one builds the menu
        // afresh from what was changed above.
        game.Load("mainMenu");
        game.Run(2);
        return game;
    }
}
