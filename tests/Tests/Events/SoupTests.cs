/*
 * Follows the soup event through its week: pots fill with time, but each can be taken only after
 * the player has done its deed. Progress holds the saved deeds and rewards, while Soup gives the
 * steps as they stand now: the pots and, if there is a prize for it, the whole meal. Tests move
 * the clock with player.GoTo, by week, day and hour, and then read both again. Some replace the
 * player with one whose server offers other pots.
 */
using static Game.TypeResources;
using static Game.TypeResourcesValue;

/// <summary>The soup cooks by itself, but not without the player.</summary>
public sealed class SoupTests : IDisposable
{
    const int Days = 7, Missions = UserDataEventDynamic.Missions;

    /// <summary>
    /// Not readonly, because tests with other event content dispose of this player and put in
    /// another. Dispose then ends whichever is there last.
    /// </summary>
    Player player = new();

    public void Dispose() => player.Dispose();

    static UserDataEventDynamic Progress => Hub.dataAccount!.dataEventDynamic;
    static EventSteps Soup => LimitedEvents.Now.All.Single(row => row.Kind == LimitedEventType.EventDynamic).Steps!;

    [Fact]
    public void One_pot_is_ready_each_evening_from_Wednesday_on()
    {
        var ready = new List<int>();
        for (var day = 1; day <= Days; day++)
        {
            player.GoTo(2, day, 21);
            // Only full pots are counted, whether or not their deed is done. The first is full on
            // the evening of day 3 and one more each day, which makes five on day 7. No deed was
            // done, so there is still no gift.
            ready.Add(Soup.Now.Count(step => step is { Needed: 100, Done: 100 }));
        }
        Assert.Equal([0, 0, 1, 2, 3, 4, 5], ready);
        Assert.False(Soup.HasGift);
    }

    /// <summary>His card would say so beside "Take it".</summary>
    [Fact]
    public void A_pot_that_can_be_taken_is_not_called_raw()
    {
        player.GoTo(2, 1);
        // With every deed done, time alone decides. On day 4 the first pot is ready and its text
        // has changed, while the fifth, full only on day 7, keeps the text of a cooking one.
        Array.Fill(Progress.doMission, true);
        var cooks = Soup.Now.First().Task;
        player.GoTo(2, 4);
        Assert.True(Soup.Now.First().IsReady);
        Assert.NotEqual(cooks, Soup.Now.First().Task);
        Assert.Equal(cooks, Soup.Now.ElementAt(4).Task);
    }

    /// <summary>The cook leaves, and what is left in the pots comes by itself.</summary>
    [Fact]
    public void The_last_pot_is_taken_off_the_fire_before_the_players_eyes()
    {
        // 0.001 of an hour is 3.6 seconds, so the 5 seconds below carry the open page past
        // midnight and the end of the event. The kill then shows that the rewards were saved and
        // not just displayed.
        player.GoTo(2, Days, 23.999);
        Array.Fill(Progress.doMission, true);
        player.Visit(LimitedEventType.EventDynamic);
        Assert.NotNull(Progress.timeEvent);
        player.Game.Run(5);
        player.ReturnKilled();
        Assert.Equal("", Progress.timeEvent.timeStart);
        Assert.All(Progress.recvReward, Assert.True);
        Assert.True(Progress.recvFinalReward);
        Assert.False(Soup.HasGift);
    }

    /// <summary>Each deed is done where players do it. A kill of the program takes no spoonful back.</summary>
    [Fact]
    public void Each_pot_wants_a_spoonful_and_all_of_them_make_a_meal()
    {
        player.GoTo(2, 1);
        var (hub, ledger) = (player.Hub, player.Ledger);
        hub.SubStatmina(1, "test", "");
        Assert.Equal([false, true, false, false, false], Progress.doMission);
        ledger.SubResource(new(Gold, 1), "test", "");
        GameCounter.Instance.AddWatchAdsCount(1);
        hub.managerFeatureMain.PlayGame(TypeMode.PVEMode);
        // Gold, an advert and a normal battle have been added, yet pots 0 and 3 must remain
        // untouched. The trick battle and the stage fight below have to bring these two.
        Assert.Equal([false, true, true, false, true], Progress.doMission);
        hub.managerFeatureMain.PlayGame(TypeMode.TrickMode);
        MapLevelManager.Instance.StartMapLevel(TypeLevelMap.Normal, 0, 0, []);
        new StageFight(player).FightUntil(() => Progress.doMission[0]);
        player.GoTo(2, 7, 21, killed: true);
        // Five pots and the meal made of all of them. The meal needs every deed, so one lost in
        // the kill would show here.
        Assert.Equal(6, Soup.Now.Count(step => step.IsReady));
        // The array holds the six steps as they were before the first Take. Each is taken twice
        // and must pay once, which makes 6 keys after the kill.
        foreach (var step in Soup.Now.ToArray())
        {
            Assert.NotNull(Soup.Take(step, new Item(KeyItem, 2, 1)));
            Assert.Null(Soup.Take(step, new Item(KeyItem, 2, 1)));
        }
        player.GoTo(2, 7, 21, killed: true);
        Assert.False(Soup.HasGift);
        Assert.Equal(6, player.Ledger.GetItems(KeyItem).Single(key => key.idItem == 2).count);
    }

    /// <summary>The last pot wants gold, and finished gear takes none.</summary>
    [Theory]
    [InlineData(0, TypeWindowInMainMenu.Update)]
    [InlineData(499, TypeWindowInMainMenu.Skill)]
    public void The_way_leads_to_where_gold_is_taken(int gear, TypeWindowInMainMenu window)
    {
        player.Win(stages: 15);
        player.SetLevel(500);
        player.GoTo(2, 1);
        player.Put(Gold, 1_000_000);
        // Each piece gets the level, as a single unfinished one could still take gold. At 0 the
        // way leads to the gear, at 499 to the skills.
        foreach (var piece in MainMenuController.Instance.EquipmentStatDict.Values) piece.LevelEquip.SetLevel(gear);
        Soup.Now.ElementAt(4).Way!();
        player.Game.Run(1);
        Assert.Equal(window, Navigator.currentWindow);
    }

    /// <summary>A pot may want anything that players spend. One that wants what nobody can do keeps the cook away.</summary>
    [Theory]
    [InlineData("SpendResources:1:KeyItem:2", true)]
    [InlineData("SpendResources:1:Resources:2", false)]
    [InlineData("SpendResources:1:Hero:2", null)]
    [InlineData("KillCreeps:1:99", null)]
    [InlineData("PlayGame:1:2", null)]
    [InlineData("WatchADS", null)]
    public void A_pot_takes_only_what_it_asks_for(string wish, bool? isStirred)
    {
        // The first player must go before another is made with the changed content. All pots get
        // the same wish, so looking at the first is enough.
        player.Dispose();
        player = new(more: new OtherEvents(content => content.listEventDynamicPack =
        [[
            .. Enumerable.Range(0, Missions).Select(pot => new EventDynamicMission(new TableRow("test", 1)
            {
                ["id"] = $"{pot}", ["mission"] = wish, ["fakeData"] = "100", ["reward_0"] = "Resources:Skip:1", ["finalReward_0"] = "",
            })),
        ]]));
        player.GoTo(2, 1);
        // The key is put in first so that the purchase can be paid. Spending key 2 stirs a pot
        // that wants KeyItem 2, but not one that wants Resources 2: the type counts as well as the
        // number. For a null the event must not be there at all.
        player.Ledger.AddResource(KeyItem, 2, 1);
        Assert.True(Purchase.Try(new(KeyItem, 2, 1), "test", "", () => { }));
        Assert.Equal((isStirred != null, isStirred == true), (LimitedEvents.Now.IsHere(LimitedEventType.EventDynamic), Progress.doMission[0]));
    }

    /// <summary>Another server may cook in pots that this version hasn't got.</summary>
    [Fact]
    public void Unknown_pots_look_like_the_first_ones()
    {
        player.Dispose();
        player = new(more: new OtherEvents(static content => content.listEventDynamicPack =
        [[
            new(new TableRow("test", 1) { ["id"] = "0", ["mission"] = "WatchADS:1", ["fakeData"] = "100", ["reward_0"] = "Resources:Skip:1", ["typeArt"] = "9" }),
        ]]));
        // The pot asks for art 9 and must be shown with sprite 0_0.
        player.GoTo(2, 1);
        player.Visit(LimitedEventType.EventDynamic);
        Assert.Equal("0_0", Scenes.Find<EventStepView>()!.thing.Sprite);
    }

    /// <summary>Another server may give nothing for all pots together.</summary>
    [Fact]
    public void Without_a_meal_there_are_the_pots()
    {
        player.Dispose();
        player = new(more: new OtherEvents(static content => content.listEventDynamicPack =
        [[
            new(new TableRow("test", 1) { ["id"] = "0", ["mission"] = "WatchADS:1", ["fakeData"] = "100", ["reward_0"] = "Resources:Skip:1" }),
        ]]));
        // The row names no final reward, so the one pot must be the only step, with no meal after
        // it.
        player.GoTo(2, 1);
        player.Visit(LimitedEventType.EventDynamic);
        Assert.Single(Soup.Now);
    }

    [Fact]
    public void Events_hear_of_fights_of_heroes_too()
    {
        player.GoTo(2, 1);
        List<TypeMode> heard = [];
        var soup = LimitedEvents.Now.All.Single(row => row.Kind == LimitedEventType.EventDynamic);
        // The list of events is replaced by a copy of the soup whose Played only notes the mode.
        // The rival and the mode are set before the scene loads, and the fight must be reported
        // exactly once by the time the hero can be steered.
        LimitedEvents.Now.All = [soup with { Played = (mode, _) => heard.Add(mode) }];
        DataSceneManager.Instance.SaveDataPVP(0, HeroFight.Hero(1, 20, "Rival"));
        ModeManager.Instance.CurrentModePlay = TypeMode.PVPMode;
        SceneController.Instance.LoadScence(NameScene.gameplayPVPMode, true);
        player.Game.RunUntil(() => ManagerModeBase.Instance is ManagerPVPMode { mController.isControl: true }, 20);
        Assert.Equal([TypeMode.PVPMode], heard);
    }
}
