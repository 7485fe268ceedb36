/*
 * Plays the puppet event from start to finish in a simulated game: the fight, its price, the
 * result window, the reward and the way back to the menu. xUnit makes a new instance for each
 * case, so the constructor brings a new player to week 10 and Dispose ends him. Page, Progress and
 * Result are looked up at each use, so they follow a newly loaded scene or account. Fight starts
 * from the open event page and leaves the outcome to End, while some tests call PuppetShow.Fight
 * directly and need no page.
 */
using System.Globalization;
using static Game.LimitedEventType;
using static Game.TypeResourcesValue;

/// <summary>The player watches his hero fight a puppet, takes what it leaves, and finds the fool's stall open again.</summary>
public sealed class PuppetShowTests : IDisposable
{
    readonly Player player = new();

    public PuppetShowTests()
    {
        LanguageManager.Instance.InitLanguage();
        GoTo(10);
    }

    public void Dispose() => player.Dispose();

    static ControlUITabLimitedEventRaidBot Page => Scenes.Find<ControlUITabLimitedEventRaidBot>()!;
    static UserDataEventRaidBot Progress => Hub.dataAccount!.dataEventRaidBot;
    static ControlUIWinLoseRaidBotEvent Result => Scenes.Find<ControlUIWinLoseRaidBotEvent>()!;
    static int Joined => Hub.dataAccount!.achievementData.allTimeCounterData.joinedBattesArena;

    void GoTo(int week, bool killed = false)
    {
        // The step is the difference from the present clock, so it can also go backwards: a second
        // GoTo(10) returns to Monday 9:00 of the same week. The clock moves before the kill and
        // the menu, so that both meet the new time.
        player.Game.Later(ISOWeek.ToDateTime(2026, week, DayOfWeek.Monday).AddHours(9) - Clock.Utc);
        if (killed) player.ReturnKilled();
        player.EnterMenu();
        player.Game.Frames(5);
    }

    void Open()
    {
        Navigator.OpenPopupAndCloseParent(TypeWindowInMainMenu.LimitedEvent);
        player.Game.Run(1);
        Scenes.Find<ControlUILimitedEvent>()!.OnClickTab(EventRaidBot);
        player.Game.Run(0.5);
    }

    /// <summary>Against the first who stands there, to the given end.</summary>
    void Fight(bool isWon)
    {
        Page.allRowEventRaidBot[0].buttonFight.Press();
        player.Game.Run(1);
        player.Game.Press("Fight");
        End(isWon);
    }

    void End(bool isWon)
    {
        // The fight may be ended only once the hero can be steered, and the result left only once
        // the mode allows it. isEnemy tells which side falls, so isWon goes in as it is: true
        // fells the puppet.
        player.Game.RunUntil(static () => ManagerModeBase.Instance is ManagerEventRaidBotMode { mController.isControl: true }, 30);
        ((ManagerPVPMode)ManagerModeBase.Instance).GameOver(isEnemy: isWon);
        player.Game.RunUntil(static () => ManagerModeBase.Instance.canBackToMenu, 10);
        player.Game.Run(1);
    }

    [Fact]
    public void A_beaten_puppet_pays_once_and_leads_back_to_the_stall()
    {
        player.SetLevel(10);
        Open();
        var (stamina, tickets) = (player.Has(Stamina), player.Has(Skip));
        Fight(isWon: false);
        // Each try costs 5 stamina and counts as a joined battle, a retry too: 5 and 1 after the
        // defeat, 10 and 2 after the victory. A defeat shows no claim button, a victory no retry
        // button.
        Assert.Equal((stamina - 5, 1, false), (player.Has(Stamina), Joined, Result.buttonClaim.Object.On));
        Result.Retry();
        player.Game.Run(1);
        End(isWon: true);
        Assert.Equal((stamina - 10, 2, false), (player.Has(Stamina), Joined, Result.buttonRetry.Object.On));
        player.Game.Press("Take it");
        // This comes on top of the button press and must add nothing: one ticket in all, and id 0
        // just once in the list.
        Result.Claim();
        Assert.Equal((tickets + 1, 0), (player.Has(Skip), Assert.Single(Progress.rewardedList)));
        player.Game.Run(1);
        player.Game.Press("OK");
        player.Game.RunUntil(static () => Scenes.Current == "mainMenu", 10);
        player.Game.Run(2);
        Assert.True(Page.Object.Shown);
        // The fight was begun from row 0, but the tick is expected on row 9.
        Assert.True(Page.allRowEventRaidBot[9].tick.On);
        Assert.False(PuppetShow.CanFight(PuppetShow.Puppets.Last()));
    }

    /// <summary>Whoever is losing can't end the program and have tried for nothing.</summary>
    [Theory]
    [InlineData(1, 0)]
    [InlineData(25, 5)]
    public void The_price_of_a_fight_comes_back_only_at_its_beginning(float seconds, int price)
    {
        player.SetLevel(10);
        var stamina = player.Has(Stamina);
        PuppetShow.Fight(PuppetShow.Puppets.First());
        player.Game.Run(seconds);
        // A kill after 1 second leaves the stamina whole, one after 25 seconds leaves it 5 lower.
        player.ReturnKilled();
        Assert.Equal(stamina - price, player.Has(Stamina));
    }

    [Fact]
    public void A_prize_tells_what_it_is_and_the_back_key_leaves_only_that()
    {
        player.SetLevel(35);
        // The puppet is chosen by its first prize, so its place in the list doesn't matter. Single
        // below also needs the result to show exactly one icon.
        PuppetShow.Fight(PuppetShow.Puppets.First(static puppet => puppet.rewardItems.allItem[0].type == TypeResources.KeyItem));
        End(isWon: false);
        Result.uIShowItemsData.Icons.Single().OnClick();
        player.Game.Run(0.5);
        var told = Scenes.Find<PopupInfoItemEndGame>()!;
        Assert.True(told.panel.IsOpen && told.info.nameLabel.Text != "");
        player.Game.AwaitKeys();
        Controls.Tap(Controls.Back);
        player.Game.Run(2);
        Assert.Equal((false, "gameplayAutoMode"), (told.panel.IsOpen, Scenes.Current));
    }

    /// <summary>Whoever is killed on the way home has won all the same, until the fool comes anew.</summary>
    [Fact]
    public void A_victory_is_kept_until_it_is_paid()
    {
        player.SetLevel(20);
        Open();
        Fight(isWon: true);
        // The week stays the same, so the unpaid victory has to come back from what was saved.
        // Week 23 below brings a new run, which empties both lists.
        GoTo(10, killed: true);
        Assert.Equal(0, Assert.Single(Progress.passList));
        Assert.True(PuppetShow.Row.HasGift(Hub.dataAccount!));
        Open();
        player.Game.Press("Take it");
        Assert.False(PuppetShow.Row.HasGift(Hub.dataAccount!));
        GoTo(23, killed: true);
        Assert.Equal((0, 0), (Progress.passList.Count, Progress.rewardedList.Count));
    }

    [Fact]
    public void A_puppet_that_falls_after_the_last_midnight_pays_at_once()
    {
        player.SetLevel(10);
        PuppetShow.Fight(PuppetShow.Puppets.First());
        player.Game.Run(5);
        // This carries the clock to the end of the event in the middle of the fight. Tickets are
        // counted only afterwards, so the one more must come from the victory, without any button.
        player.Game.Later(PuppetShow.Row.Left);
        player.Game.Run(2);
        var tickets = player.Has(Skip);
        End(isWon: true);
        Assert.Equal((tickets + 1, 0), (player.Has(Skip), Assert.Single(Progress.rewardedList)));
    }

    [Fact]
    public void Who_has_no_stamina_is_offered_some_and_stays()
    {
        player.SetLevel(10);
        Open();
        // One less than the 5 that a fight costs.
        player.Put(Stamina, 4);
        PuppetShow.Fight(PuppetShow.Puppets.First());
        player.Game.Run(3);
        Assert.Equal(("mainMenu", 4), (Scenes.Current, player.Has(Stamina)));
    }

    /// <summary>Each stands for the level that lets the player in, and knows only what there is.</summary>
    [Fact]
    public void Puppets_are_sound()
    {
        foreach (var bot in DynamicDataLoader.Instance.EventData.allDataEventRaidBot.SelectMany(static pack => pack.listEventRow))
        {
            // Writing and reading makes a separate copy, so the check can't alter the event's own
            // data.
            var known = Records.Read<DataPlayerInGamePlay>(Records.Write(bot.heroData));
            OutsideHero.Check(known);
            // The check may change this one field. Any other change makes the two texts differ and
            // fails the test.
            known.po = bot.heroData.po;
            Assert.Equal(Records.Write(bot.heroData), Records.Write(known));
        }
    }
}
