/*
 * Checks the journey, an event whose pages of quests open at successive midnights and whose points
 * open chests. A test starts the journey with a first return, moves the clock by returning later
 * or by jumping to midnight, and then looks at the saved state or the open window. Quests are
 * addressed by one running index, six to a page, so quest 10 is on the second page and quest 22 on
 * the fourth. Several tests kill the program in between, because progress and rewards must outlast
 * that.
 */
using static Game.TypeResourcesValue;
using static Quester;

/// <summary>Six pages of quests, one a night, and a road with chests.</summary>
public class JourneyTests
{
    /// <summary>
    /// Read from the account at each use, so it also holds after a kill has loaded everything anew.
    /// </summary>
    static UserNewJourneyData Journey => Hub.dataAccount!.dataEventNewJourney;
    static NewJourneyManager Window => Navigator.GetPanelControl<NewJourneyManager>(TypeWindowInMainMenu.NewJourneyPopup)!;
    static ButtonWithNotificationAndTime Way => Menu.controlPanelRight.buttonNewJourney!;

    [Theory]
    [InlineData("20260105000000", 1, "20260106000000")]
    [InlineData("20260105235959", 1, "20260106000000")]
    [InlineData("20260105235959", 5, "20260110000000")]
    [InlineData("20260105120000", 0, "20260105120000")]
    public void A_page_opens_at_midnight(string start, int page, string opens)
    {
        var journey = new UserNewJourneyData();
        journey.Start(UtilityGame.ConvertStringTime(start));
        // A page's timeEnd is the moment it opens. Page 0 opens at the start itself, page 1 at the
        // next midnight, even if that is one second away, and page 5 at the fifth. The end is the
        // eighth midnight, whatever the hour of the start.
        Assert.Equal((opens, "20260113000000"), (journey.timeEventPages[page].timeEnd, journey.timeEvent.timeEnd));
    }

    /// <summary>Nobody has to look at it.</summary>
    [Fact]
    public void Pages_open_by_themselves_and_what_was_done_before_is_lost()
    {
        using var player = New();
        player.ComeBack(days: 0);
        // Quest 10 is on the second page, which is still closed, so this gold isn't counted.
        player.Spend(Gold, 5000);
        Assert.Equal(0, player.Quest(DailyQuestType.NewJourney, 10).value);
        player.ComeBack(days: 2);
        Assert.Equal([true, true, true, false, false, false], Journey.activePages);
        // The first quest of each page counts visits. Page one has seen both, pages two and three
        // only today's, although page two opened on the day he missed; page four is still closed.
        Assert.Equal([2, 1, 1, 0], ((int[])[0, 6, 12, 18]).Select(login => player.Quest(DailyQuestType.NewJourney, login).value));
        player.Spend(Gold, 5000);
        Assert.True(player.Quest(DailyQuestType.NewJourney, 10).IsComplete);
    }

    /// <summary>Most have won it on their first day, and can't win it for the first time again. A strong hero is strong there, too.</summary>
    [Fact]
    public void A_stage_that_was_won_before_its_page_came_is_won()
    {
        using var player = New();
        player.ComeBack(days: 0);
        // Won and levelled while only the first page is open. Quest 7 comes with the second page,
        // 19 and 22 with the fourth.
        MapLevelManager.Instance.DoneLevelStateGame(TypeLevelMap.Normal, 0, 14, 3, 40, 40, 300, 60);
        player.SetLevel(60);
        player.ReturnKilled();
        player.ComeBack(days: 3);
        // Quest 19 is the counter-check: its page is open too, but nothing done so far fulfils it.
        Assert.Equal([true, false, true], ((int[])[7, 19, 22]).Select(quest => player.Quest(DailyQuestType.NewJourney, quest).IsClaimable));
    }

    /// <summary>Who sits up late sees the next one open, and what he does then counts.</summary>
    [Fact]
    public void A_page_opens_before_the_players_eyes()
    {
        using var player = New();
        player.ComeBack(days: 0);
        player.Game.PressInSatchel("Journey");
        player.Game.Run(0.5);
        var tab = Window.uiNewJourneyPages[1];
        // The game's clock starts at noon, so almost twelve hours are left. The text is cut before
        // the last digit, which depends on the seconds already run.
        Assert.Equal((true, false, "11:59:5"), (tab.imgLocked.On, tab.button.On, tab.txtProcess.Text[..7]));
        // Jumps to midnight with the window open. A little over a second later the tab must have
        // changed without being opened again.
        player.Game.Later(Today.Left);
        player.Game.Run(1.1);
        Assert.Equal((false, true, "0 of 6"), (tab.imgLocked.On, tab.button.On, tab.txtProcess.Text));
        player.Game.Press("Day 2");
        player.Spend(Gold, 5000);
        Assert.Equal("1 of 6", tab.txtProcess.Text);
    }

    /// <summary>He looks at the journey at midnight.</summary>
    [Fact]
    public void A_strong_hero_is_strong_as_soon_as_the_page_opens()
    {
        using var player = New();
        player.ComeBack(days: 0);
        player.SetLevel(60);
        // Two days later three pages are open. The midnight below opens the fourth, and its quest
        // 22 must count the level he already has.
        player.ComeBack(days: 2);
        player.Game.PressInSatchel("Journey");
        player.Game.Later(Today.Left);
        player.Game.Run(1.1);
        Assert.True(player.Quest(DailyQuestType.NewJourney, 22).IsClaimable);
    }

    /// <summary>What he does there after midnight counts for the new page, also when the program is killed before he sees it.</summary>
    [Theory]
    [InlineData(TypeMode.PVEMode, false)]
    [InlineData(TypeMode.SurvivalMode, true)]
    public void A_page_opens_in_a_fight(TypeMode mode, bool isKilled)
    {
        using var player = New();
        player.ComeBack(days: 0);
        AnyFight.Begin(mode);
        // Midnight passes during the fight, and the gold is spent after it, before he has been
        // back in the menu.
        player.Game.Later(Today.Left);
        player.Game.Run(3);
        player.Spend(Gold, 5000);
        if (isKilled) player.ReturnKilled();
        else
        {
            AnyFight.End(isWin: true);
            AnyFight.GoHome();
        }
        player.ComeBack(days: 0);
        Assert.Equal([true, true, false, false, false, false], Journey.activePages);
        // Quest 6 counts visits to the second page and stands at 1, although he comes back again
        // on the same day.
        Assert.Equal((true, 1), (player.Quest(DailyQuestType.NewJourney, 10).IsClaimable, player.Quest(DailyQuestType.NewJourney, 6).value));
    }

    /// <summary>The day's quests are taken with Enter, then the chest: all of it once, and the points stay.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Points_open_chests_and_stay(bool isKilled)
    {
        using var player = New();
        player.ComeBack(days: 0);
        player.Beat(monster: 1, 100);
        player.Hub.HeroLv.SetLevel(4);
        player.Hero.lastLevelShow = 5;
        OpenChests(kind: 0, count: 1);
        player.Game.Run(3);
        Menu.openChestOpenUI!.Close();
        player.Game.Run(0.5);
        player.Game.PressInSatchel("Journey");
        player.Game.Keys("! ! ! !");
        Assert.Equal(40, player.Has(NewJourneyPoint));
        // Counted before the chest is pressed, so the two tickets at the end are the chest's own.
        var tickets = player.Has(Skip);
        player.Game.Press("40");
        // In the other case the program is killed straight after the press, before any window has
        // shown the reward. It must have been booked by then.
        if (!isKilled)
        {
            player.Game.Run(2);
            player.Game.Keys("! ! ! !");
        }
        player.ReturnKilled();
        player.ComeBack(days: 0);
        player.Game.PressInSatchel("Journey");
        player.Game.Run(0.5);
        // Tries all chests again after the return. Tickets rise by 2 once, and opening a chest
        // doesn't use up the 40 points.
        foreach (var chest in Window.controlUiNewJourneyAccumulate.controlUiNewJourneyChests) chest.OnClick();
        Assert.Equal((tickets + 2, 40), (player.Has(Skip), player.Has(NewJourneyPoint)));
    }

    /// <summary>From quest to quest, to the chest that they open, and on to the next day.</summary>
    [Fact]
    public void Enter_alone_takes_all_that_there_is()
    {
        using var player = New();
        player.ComeBack(days: 2);
        player.Put(NewJourneyPoint, 20);
        player.Game.PressInSatchel("Journey");
        player.Game.KeepPressingEnter();
        // The quests add 30 points to the 20 he was given. That passes the chest at 40 but not the
        // one at 80, so one chest is opened.
        Assert.Equal((50, 1, false), (player.Has(NewJourneyPoint), Journey.rewardedAccumulates.Count, player.Hub.questManager!.IsCanRewardDailyQuest(DailyQuestType.NewJourney)));
        Assert.True(Window.IsOpened);
    }

    [Fact]
    public void The_last_chest_dresses_the_hero_who_is_played()
    {
        using var player = New();
        player.Hub.CreateHero(2, "Davove");
        // The argument is the place in the list, not the hero's number: place 1 holds the new hero
        // 2. So the costume must go to hero 2, and hero 0 gets none.
        player.Hub.SelectPlayerStartGame(1);
        player.ComeBack(days: 0);
        player.Put(NewJourneyPoint, 240);
        Assert.True(player.Hub.questManager!.ClaimMilestone(ObjectDataManager.Instance.dataNewJourney.accumulateDatas[4]));
        Assert.Equal((true, false), (player.Hub.IsOwnedSkin(2, 1), player.Hub.IsOwnedSkin(0, 1)));
    }

    [Theory]
    [InlineData("1", "Skin_0_5")]
    [InlineData("1 5 7", "Resources_1_600")]
    public void Who_has_the_costume_gets_another_or_its_worth(string owned, string given)
    {
        using var player = New();
        player.ComeBack(days: 0);
        player.Put(NewJourneyPoint, 240);
        // The costumes have to be owned before the rewards are read below, because what the chest
        // offers depends on them.
        foreach (var costume in owned.Split(' ')) player.Hub.SetSkinOwned(0, int.Parse(costume));
        var (last, gems) = (ObjectDataManager.Instance.dataNewJourney.accumulateDatas[4], player.Has(Soul));
        Assert.Equal(given, Assert.Single(last.Rewards.allItem, item => $"{item}" == given).ToString());
        Assert.True(player.Hub.questManager!.ClaimMilestone(last));
        Assert.True(player.Hub.IsOwnedSkin(0, 5));
        // With costume 1 alone he gets costume 5 and no gems. With 1, 5 and 7 he gets 600 gems
        // instead.
        Assert.Equal(owned == "1" ? 0 : 600, player.Has(Soul) - gems);
    }

    [Fact]
    public void A_chest_that_isnt_reached_tells_what_is_in_it()
    {
        using var player = New();
        player.ComeBack(days: 0);
        player.Game.PressInSatchel("Journey");
        player.Game.Press("80");
        var chests = Window.controlUiNewJourneyAccumulate.controlUiNewJourneyChests;
        Assert.Equal([false, true, false, false, false], chests.Select(chest => chest.preview.On));
        // The preview of 80 has to go when another chest is pressed, and the second press on 130
        // closes that one too.
        player.Game.Press("130");
        player.Game.Press("130");
        Assert.DoesNotContain(chests, chest => chest.preview.On);
        Assert.Empty(Journey.rewardedAccumulates);
    }

    /// <summary>Its chests were handed over at midnight, and shone on over nothing.</summary>
    [Fact]
    public void Its_window_closes_before_the_players_eyes()
    {
        using var player = New();
        player.ComeBack(days: 0);
        player.ComeBack(days: 7);
        player.Game.PressInSatchel("Journey");
        player.Game.Run(0.5);
        // Stops ten seconds before the end. Two seconds later the window is still open; the next
        // jump leads past the end, and it must close by itself.
        player.Game.Later(Journey.timeEvent.EndTime - Today.Now - TimeSpan.FromSeconds(10));
        player.Game.Run(2);
        Assert.True(Window.IsOpened);
        player.Game.Later(TimeSpan.FromSeconds(10));
        player.Game.Run(2);
        Assert.False(Window.IsOpened);
    }

    /// <summary>It shows itself once, is there for eight days, and never begins again.</summary>
    [Fact]
    public void It_comes_once()
    {
        using var player = New();
        Journey.isAutoShow = true;
        player.Game.Load("mainMenu");
        player.Game.RunUntil(() => Navigator.currentWindow == TypeWindowInMainMenu.NewJourneyPopup, 5);
        player.Game.Keys("x");
        player.ReturnKilled();
        player.ComeBack(days: 0);
        player.Game.Run(3);
        Assert.Equal((TypeWindowInMainMenu.None, true), (Navigator.currentWindow, Way.Object.On));
        // Kept to show at the end that the later returns haven't started the journey anew.
        var start = Journey.timeEvent.timeStart;
        player.ComeBack(days: 8);
        Assert.False(Way.Object.On || Way.notification.On);
        player.ReturnKilled();
        player.ComeBack(days: 0);
        Assert.Equal((start, false), (Journey.timeEvent.timeStart, Way.Object.On));
    }

    /// <summary>The road can be walked to its end.</summary>
    [Fact]
    public void All_quests_together_reach_the_last_chest()
    {
        using var player = New();
        var journey = ObjectDataManager.Instance.dataNewJourney;
        // Takes the last reward of each quest as its points. Their sum must reach what the last
        // chest asks, or nobody could open it.
        Assert.True(journey.newJourneyQuest.listQuest.Sum(quest => quest.rewards[^1].valueRange.firstValue) >= journey.accumulateDatas[^1].point);
    }
}
