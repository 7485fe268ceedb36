/*
 * Plays through the pumpkin feast: its three pages, its menu button and decorations, and the
 * pumpkins dropped in survival battles. Tests move the calendar by week and day, do something that
 * counts, open a page through Visit and compare the purse with the saved record of the feast. Many
 * of them restart the program as if killed in between, so that only what was really saved can
 * pass.
 */
using Content;
using static Game.TypeResourcesValue;

/// <summary>Pumpkin Nights: won or reached, found, taken once, and all anew a year later.</summary>
public sealed class PumpkinTests : IDisposable
{
    readonly Player player = new();

    public void Dispose() => player.Dispose();

    static ControlUIHalloween Window => Scenes.Find<ControlUIHalloween>()!;
    static UserDataEventHalloween Feast => Hub.dataAccount!.dataEventHalloween;

    void Visit(HalloweenTab tab)
    {
        Navigator.OpenPopupAndCloseParent(TypeWindowInMainMenu.HalloweenPopup);
        player.Game.Run(1);
        // The value of the tab is used as an index, so the window's buttons must stand in the
        // order of the enum.
        player.Game.Tap(Window.buttons[(int)tab].Get<Widget>()!);
        player.Game.Run(0.5);
    }

    void Win(params int[] lands)
    {
        // A win counts for the feast only on the normal map and with this last value; the first
        // test shows that the hard map or a 5 leaves no trace.
        foreach (var land in lands) player.Hub.managerFeatureMain.CheckEventStage(TypeLevelMap.Normal, land, 6);
    }

    [Fact]
    public void Dark_stages_pay_once_a_year()
    {
        // Won before the feast begins, so it must not be in the list afterwards.
        Win(3);
        player.GoTo(43);
        Assert.Empty(Feast.allIdEventStageComplete);
        // Land 1 is won twice but recorded once, and the list keeps the order of the first wins:
        // 1, 0.
        Win(1, 0, 1);
        player.Hub.managerFeatureMain.CheckEventStage(TypeLevelMap.Hard, 2, 6);
        player.Hub.managerFeatureMain.CheckEventStage(TypeLevelMap.Normal, 2, 5);
        player.Enter(killed: true);
        Assert.Equal([1, 0], Feast.allIdEventStageComplete);
        Visit(HalloweenTab.Campaign);
        player.TakeAll();
        // Two stages at 20 pumpkins each.
        Assert.Equal((40, 2), (player.Has(Pumpkin), Feast.allRewardStageReceived.Count));
        player.Enter(killed: true);
        Visit(HalloweenTab.Campaign);
        player.TakeAll();
        Assert.Equal(40, player.Has(Pumpkin));

        // The year 2026 has 53 ISO weeks, so this is week 43 of the following one.
        player.GoTo(43 + 53);
        Assert.Equal((0, 0, 0), (player.Has(Pumpkin), Feast.allRewardStageReceived.Count, Feast.allIdEventStageComplete.Count));
        Win(1);
        Visit(HalloweenTab.Campaign);
        player.TakeAll();
        // The purse began anew and holds the 20 of one stage, while the lifetime count goes on: 40
        // and 20 make 60.
        Assert.Equal((20, 60), (player.Has(Pumpkin), GameCounter.Instance.allTimeAllSlotCounterData.PumkinScore));
    }

    [Fact]
    public void Rounds_pay_up_to_the_best_one()
    {
        player.GoTo(44);
        Feast.roundTrickModeHighest = 12;
        Visit(HalloweenTab.TrickMode);
        // The page shows the first step not yet taken, and its progress stops at what is needed:
        // the best round is 12, the text says 5 of 5.
        Assert.Equal("5/5", Scenes.Find<ControlTabLimitedEventSteps>()!.progressText.Text);
        player.TakeAll();
        Assert.Equal((30, "0 1"), (player.Has(Pumpkin), string.Join(' ', Feast.listRewardTrickMode)));
        var next = Scenes.Find<ControlTabLimitedEventSteps>()!;
        // With steps 0 and 1 taken the page moves on to the one that needs 20 rounds, and 12 / 20
        // fills the bar to 0.6.
        Assert.Equal(("12/20", 0.6f), (next.progressText.Text, next.progress.Value));
    }

    /// <summary>Once a feast, beside the gift of the day.</summary>
    [Fact]
    public void It_opens_by_itself_once()
    {
        player.GoTo(42, 6);
        player.GoTo(43);
        Assert.True(OpensByItself());
        player.Enter(killed: true);
        Assert.False(OpensByItself());
        // A later day of the same feast doesn't open it again either.
        player.GoTo(43, 3);
        Assert.False(OpensByItself());

        bool OpensByItself()
        {
            player.Game.Run(6);
            return Navigator.currentWindow == TypeWindowInMainMenu.HalloweenPopup;
        }
    }

    /// <summary>A page is quiet once it was looked at, until tomorrow, or until there is something to take.</summary>
    [Fact]
    public void Each_page_calls_until_it_was_seen()
    {
        player.GoTo(43);
        foreach (var tab in Enum.GetValues<HalloweenTab>())
        {
            // Asked before each visit, so a single page not yet seen is enough to keep the button
            // calling.
            Assert.True(IsCalling());
            Visit(tab);
        }
        Assert.False(IsCalling());
        Win(0);
        Assert.True(IsCalling());
        // Marks the reward of the stage just won as received, which leaves nothing to take and
        // silences the button.
        Feast.allRewardStageReceived.Add(0);
        Assert.False(IsCalling());
        player.GoTo(43, 2);
        Assert.True(IsCalling());

        static bool IsCalling()
        {
            // Refreshed by hand, so the answer doesn't depend on when the menu last updated its
            // signs.
            SceneMainMenu.Instance.controlNotification.UpdateUINoti();
            return Menu.controlPanelRight.buttonHalloween!.notification.On;
        }
    }

    /// <summary>Midnight ends it while he looks on: window and button go. The pumpkins at the signs are gone when he comes again.</summary>
    [Fact]
    public void Its_last_second()
    {
        player.GoTo(43);
        Assert.Equal((true, true), (IsDressed(), Menu.controlPanelRight.buttonHalloween!.Object.On));
        // 23.999 hours leave 3.6 seconds of the feast's last day. The visit takes 1.5 of them, and
        // the six seconds after it cross midnight.
        player.GoTo(44, 7, 23.999);
        Visit(HalloweenTab.Survival);
        player.Game.Run(6);
        Assert.Equal((TypeWindowInMainMenu.None, false), (Navigator.currentWindow, Menu.controlPanelRight.buttonHalloween!.Object.On));
        player.GoTo(45);
        player.Enter();
        Assert.False(IsDressed());
    }

    /// <summary>Who was last here among pumpkins comes back to them, until the server knows better: never to two feasts at once.</summary>
    [Fact]
    public void One_feast_dresses_the_menu_at_a_time()
    {
        player.GoTo(43);
        // The menu is back but hasn't been entered anew, so the decoration comes from what was
        // remembered.
        player.ReturnKilled();
        Assert.True(IsDressed());
        var winter = new ShowUiNoel { showObject = [new("Snow") { On = false }] };
        SceneMainMenu.Instance.Object.With(winter);
        // Switching winter on has to switch the pumpkins off.
        winter.EnableEvent(true);
        Assert.Equal((false, true), (IsDressed(), winter.showObject[0].On));
    }

    /// <summary>A server may leave some of it out, or all.</summary>
    [Theory]
    [InlineData("", HalloweenTab.Campaign)]
    [InlineData("Campaign", HalloweenTab.Survival)]
    [InlineData("Campaign Survival", HalloweenTab.TrickMode)]
    [InlineData("Campaign Survival TrickMode", null)]
    public void Only_pages_with_something_on_them_are_there(string missing, HalloweenTab? first)
    {
        // Of each missing page's table only the first line is sent, the header, so it loads
        // without a row. An empty string names no page, and all tables stay whole.
        var tables = missing.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(static page => "Data/LimitedEventData/Halloween" + page);
        var data = new DynamicData
        {
            limitedEventData = [.. tables.Select(static path => new DynamicTable { name = path, text = GameContent.Tables.Open(path).Text.Split('\n')[0] })],
            remoteConfig = new(),
        };
        // Must be set before the feast is entered, or the full tables would be used.
        DynamicDataLoader.Instance.SetDynamicData(UtilityGame.CompressString(Records.Write(data)));
        player.GoTo(43);
        Assert.Equal(first != null, Menu.controlPanelRight.buttonHalloween!.Object.On);
        Navigator.OpenPopupAndCloseParent(TypeWindowInMainMenu.HalloweenPopup);
        player.Game.Run(1.5);
        // If no page has anything on it the window doesn't stay open, which is the null of the
        // last row. Otherwise the lit tab must be the first page that is left.
        Assert.Equal(first, Navigator.currentWindow == TypeWindowInMainMenu.None ? null : Array.Find(Window.buttons, static tab => tab.lit.Value)!.type);
    }

    static bool IsDressed()
    {
        var dress = SceneMainMenu.Instance.uiHalloweenControl!;
        // More than a question: it fails if any part disagrees with the flag, so a half-dressed
        // menu can't pass as either state.
        Assert.All(dress.showObject, part => Assert.Equal(dress.isShow, part.On));
        Assert.All(dress.hideObject, part => Assert.Equal(!dress.isShow, part.On));
        return dress.isShow;
    }

    /// <summary>One in a hundred, from the ground into the bag, and what is in it into the purse.</summary>
    [Theory]
    [InlineData(43, true)]
    [InlineData(45, false)]
    public void Monsters_of_survival_carry_them(int week, bool areThere)
    {
        // At one in a hundred about 5 drops are to be expected, which the range of 1 to 15 allows
        // for.
        const int kills = 500;
        player.GetBags();
        player.GoTo(week);
        player.OpenRequest(TypeMode.SurvivalMode);
        player.Game.Press("Fight");
        // Waits for an enemy as well, because the first one in the list serves as the monster that
        // drops everything.
        player.Game.RunUntil(() => ManagerModeBase.Instance is ManagerSurvivalMode { mController.isControl: true, listEnemies.Count: > 0 }, 60);
        var battle = ManagerModeBase.Instance;
        var (loot, monster) = (Scenes.Find<FieldLoot>()!, (EnemyController)battle.listEnemies[0]);
        for (var kill = 0; kill < kills; kill++) loot.ThrowItemInMap(monster);
        // So many coins in one place would take most of the test.
        foreach (var coin in Scenes.FindAll<CoinInGame>()) coin.Object.On = false;
        var found = Scenes.FindAll<AccessoryInGame>().FindAll(thing => thing is { type: TypeResources.ChestItem, id: 5 });
        Assert.InRange(found.Count, areThere ? 1 : 0, areThere ? 15 : 0);
        if (!areThere) return;
        Assert.Equal("jack_o_lantern", found[0].look.Sprite);
        foreach (var thing in found) thing.Collect(null);
        battle.GameOver(false);
        // The result is awaited before the program is killed, so that the battle's loot has been
        // brought home.
        player.Game.RunUntil(() => battle.canBackToMenu, 30);
        player.Enter(killed: true);
        Assert.Equal(found.Count, player.Count(TypeResources.ChestItem, 5));
    }
}
