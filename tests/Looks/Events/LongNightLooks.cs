/*
 * Sets up the main menu in mid-December 2026 and stops it where it is worth a look. Menu moves the
 * clock, loads the scene and clears the notices; Open builds on that, fills the account and then
 * focuses one page of the stall. The looks share the one running game through the scene's
 * singletons, so the steps must keep their order.
 */
using System.Globalization;
using StandIns;

/// <summary>The stall of the Winter Stag, page by page, and the menu in its winter dress.</summary>
static class LongNightLooks
{
    static ControlUIMainMenu Hub => SceneMainMenu.Instance.controlsUI;

    [Look("winter-menu")]
    static Headless Menu()
    {
        var game = MainMenuLooks.Start(stages: 6);
        // Later takes a span, so the wanted moment, Wednesday 16 December at nine, has the present
        // clock taken off. It comes before Load, so that the menu already wakes in that week.
        game.Later(ISOWeek.ToDateTime(2026, 51, DayOfWeek.Wednesday).AddHours(9) - Clock.Utc);
        game.Load("mainMenu");
        game.Run(2);
        return Quiet(game);
    }

    [Look("winter-menu-wide")]
    static Image Wide() => MainMenuLooks.Shape(Menu(), 1680);

    [Look("winter-quests-tall")]
    static Image Tall() => MainMenuLooks.Shape(Quests(), 960);

    /// <summary>The way to the stall.</summary>
    [Look("winter-satchel")]
    static Headless Satchel()
    {
        var game = Menu();
        Hub.controlPanelRight.OpenSatchel();
        game.Run(1);
        return game;
    }

    [Look("winter-summary")]
    static Headless Summary() => Open(UiTabNoel.Summary);

    [Look("winter-prizes")]
    static Headless Prizes() => Open(UiTabNoel.Introduce);

    [Look("winter-steps")]
    static Headless Steps() => Open(UiTabNoel.AccumulateSpend);

    [Look("winter-bank")]
    static Headless Bank() => Open(UiTabNoel.Bank);

    [Look("winter-quests")]
    static Headless Quests() => Open(UiTabNoel.Quest);

    /// <summary>On the third night, after two purchases and one errand.</summary>
    public static Headless Open(UiTabNoel tab)
    {
        var game = Menu();
        Till.Open(Path.GetTempFileName());
        GameManager.Instance.dataAccount!.dataEventNoel.AddMoney(14.98f, "");
        ResourcesUtil.Instance.AddResource(TypeResources.Resources, (int)TypeResourcesValue.EventCoin, 460);
        QuestManager.AddValueToQuest(QuestType.WatchAds, 2, 0);
        QuestManager.AddValueToQuest(QuestType.UseStamina, 6, 0);
        Navigator.OpenPopupAndCloseParent(TypeWindowInMainMenu.NoelEvent);
        game.Run(1);
        // The popup needs its second first: controlNoel is used here without a check for null.
        Hub.controlNoel!.controlUiTab.Focus(tab);
        game.Run(1);
        return game;
    }

    /// <summary>Gifts and thanks are read.</summary>
    static Headless Quiet(Headless game)
    {
        // Closing one notice may bring up the next, hence five rounds with a second between them.
        for (var notice = 0; notice < 5; notice++)
        {
            PopupManager.Instance.CloseCurrentPopup();
            game.Run(1);
            if (!Hub.IsAllPopupClose) Navigator.CloseToNonePopup();
        }
        return game;
    }
}
