/*
 * Leaves a menu window for another one and checks that its stage, difficulty or picked power-ups
 * are unchanged when the back key returns to it. InMenu prepares a player who is far enough to
 * reach these windows. LookWhereFrom and LookIntoTheBags are the two detours, and GoBackTo presses
 * "x" until the wanted window is in front. The first detour matters because it puts another stage
 * into the same request window, which must take its old content back afterwards.
 */
using static Game.TypeWindowInMainMenu;

/// <summary>A window is left for another one, and the player comes back to it: all is as he has left it.</summary>
public class DetourTests
{
    static ControlRequestMap Request => Menu.controlRequestMap!;

    /// <summary>
    /// 45 wins are three lands of 15 stages. They cover the stage used below, index 9 on map 1,
    /// which is number 15 + 10 = 25. Progress and level are set before the menu loads, so that it
    /// opens with them.
    /// </summary>
    static Player InMenu()
    {
        var player = new Player();
        player.Win(stages: 45);
        LanguageManager.Instance.InitLanguage();
        player.Hub.HeroLv.SetLevel(60);
        player.Hero.lastLevelShow = 61;
        player.Game.Load("mainMenu");
        player.Game.Run(1);
        return player;
    }

    /// <summary>From whatever is in front to the first stage where something can be found.</summary>
    static void LookWhereFrom(Player player)
    {
        // The item's window lists places where it drops. The first visible one leads on to the
        // request window of that stage.
        Menu.controlUIOptain!.Open(TypeResources.Materials, 0);
        player.Game.Run(0.5);
        Menu.controlUIOptain.Object.AllBelow<ItemDropLocation>().First(place => place.Shown).OnClickGoTo();
        player.Game.Run(0.5);
    }

    /// <summary>As a full bag leads there.</summary>
    static void LookIntoTheBags(Player player)
    {
        Menu.controlUiFullSlot!.OpenPopup(new(null, TypeResources.Materials));
        player.Game.Run(0.5);
        Menu.controlUiFullSlot.GoToInventory();
        player.Game.Run(0.5);
        Assert.Equal(Accessories, Navigator.currentWindow);
    }

    static void GoBackTo(Player player, TypeWindowInMainMenu window)
    {
        // One "x" is pressed even if the window is already in front, so a call stands for a real
        // step back. After six presses the loop gives up and the check below fails.
        for (var step = 0; step < 6 && (step == 0 || Navigator.currentWindow != window); step++) player.Game.Keys("x");
        Assert.Equal(window, Navigator.currentWindow);
        player.Game.Run(0.5);
    }

    [Fact]
    public void A_request_still_asks_for_its_own_stage()
    {
        using var player = InMenu();
        Navigator.OpenPopupAndCloseParent(MapSelect);
        Menu.controlMapLevel!.LoadMap(1);
        Menu.controlMapLevel.itemLevel[9].ClickStart();
        Request.ClickLevelMap(TypeLevelMap.Hard);
        var stage = Request.txttitleMap.Text;
        LookWhereFrom(player);
        // Guards the test itself: if the detour led to the same stage, coming back would prove
        // nothing.
        Assert.NotEqual(stage, Request.txttitleMap.Text);
        // The detour came by way of the map, so the map is met first on the way back and the older
        // request lies behind it.
        GoBackTo(player, MapSelect);
        GoBackTo(player, MapRequest);
        Assert.Equal((stage, TypeLevelMap.Hard), (Request.txttitleMap.Text, Request.typeMap));
        LookIntoTheBags(player);
        GoBackTo(player, MapRequest);
        Assert.Equal((stage, TypeLevelMap.Hard), (Request.txttitleMap.Text, Request.typeMap));
        // A right title is not enough. The battle must also be given Hard, map 1 and stage 9,
        // which it takes from the window's state and not from its text.
        Request.PlayGame();
        player.Game.RunUntil(() => Scenes.Current == nameof(NameScene.gameplayPVEMode), 10);
        var battle = DataSceneManager.Instance;
        Assert.Equal((TypeLevelMap.Hard, 1, 9), (battle.typeLevelMap, battle.mapId, battle.stageId));
    }

    /// <summary>Skipped is the stage whose window it is.</summary>
    [Fact]
    public void So_does_the_skip_window()
    {
        using var player = InMenu();
        Navigator.OpenPopupAndCloseParent(MapSelect);
        Menu.controlMapLevel!.LoadMap(1);
        Menu.controlMapLevel.itemLevel[9].ClickStart();
        Request.SkipButtonOnClick();
        var stage = Menu.controlUISkipBattle!.txtTitle.Text;
        LookWhereFrom(player);
        // The skip window is opened for the other stage too, so its title is really overwritten
        // before the way back has to restore it.
        Request.SkipButtonOnClick();
        Assert.NotEqual(stage, Menu.controlUISkipBattle.txtTitle.Text);
        GoBackTo(player, MapSelect);
        GoBackTo(player, SkipBattlePVE);
        Assert.Equal(stage, Menu.controlUISkipBattle.txtTitle.Text);
    }

    /// <summary>On the way lies a stage of the campaign, which has power-ups of its own.</summary>
    [Theory]
    [InlineData(Survival)]
    [InlineData(TrickGame)]
    public void Picked_power_ups_stay_picked_and_belong_to_their_mode(TypeWindowInMainMenu window)
    {
        using var player = InMenu();
        player.Put(TypeResourcesValue.Soul, 1000);
        Navigator.OpenPopupAndKeepParent(Mode);
        if (window == Survival) Menu.controlPanelMode!.ButtonPlayOnClick();
        else Menu.controlPanelMode!.ButtonPlayOnClickTrickMode();
        // The box is fetched once and used to the end, so the last check sees the same object
        // after its window was closed and opened anew.
        var box = Navigator.GetPanelControl<ControlRequestModeBase>(window)!.boxPowerUp;
        foreach (var kind in (int[])[1, 2])
        {
            box.BuyPowerUp(kind);
            box.SelectPowerUp(kind);
        }
        LookIntoTheBags(player);
        LookWhereFrom(player);
        GoBackTo(player, window);
        var kept = box._listPowerUp.Select(button => $"{button.Data.total} {(button.Data.isActive ? "on" : "off")}");
        // Kinds 1 and 2 are owned once and picked, while their neighbours 0 and 3 stay untouched.
        // A campaign stage's own power-ups in this list would change the counts.
        Assert.Equal("0 off, 1 on, 1 on, 0 off", string.Join(", ", kept));
        var gems = player.Has(TypeResourcesValue.Soul);
        // One of this kind is already held, so buying again must cost nothing.
        box.BuyPowerUp(1);
        Assert.Equal(gems, player.Has(TypeResourcesValue.Soul));

        // Going back to the choice of mode ends the visit. Entering again from there begins with
        // nothing picked.
        GoBackTo(player, Mode);
        if (window == Survival) Menu.controlPanelMode.ButtonPlayOnClick();
        else Menu.controlPanelMode.ButtonPlayOnClickTrickMode();
        Assert.DoesNotContain(true, box.GetListPowerUp());
    }

    /// <summary>Each press of Enter after a purchase is free.</summary>
    [Fact]
    public void Who_has_bought_a_turn_by_keys_buys_no_second_one()
    {
        using var player = InMenu();
        player.Put(TypeResourcesValue.Soul, 1000);
        Navigator.OpenPopupAndKeepParent(Mode);
        Menu.controlPanelMode!.ButtonPlayOnClick();
        Menu.controlRequestServival!.ClickBuyTurnSurvival();
        player.Game.Keys("v !");
        // Measured after the first purchase, which must have cost gems. The four further presses
        // may then change neither gems nor stamina.
        var (gems, stamina) = (player.Has(TypeResourcesValue.Soul), player.Has(TypeResourcesValue.Stamina));
        Assert.True(gems < 1000);
        for (var press = 0; press < 4; press++) player.Game.Keys("!");
        Assert.Equal((gems, stamina), (player.Has(TypeResourcesValue.Soul), player.Has(TypeResourcesValue.Stamina)));
    }
}
