using static Game.DailyQuestType;
using static Game.TypeResourcesValue;
using static Quester;

/// <summary>What was earned and not taken comes by itself when its time is over, once, and the daily gift tells of it.</summary>
public class LeftoverTests
{
    /// <summary>What the page of the daily gift tells of, until that is taken.</summary>
    static List<(TypeResources, int, int)> Shown(Player player)
    {
        var shown = Look();
        player.Game.Keys("!");
        player.Game.Run(2);
        Navigator.CloseToNonePopup();
        Assert.Empty(Look());
        return shown;

        List<(TypeResources, int, int)> Look()
        {
            ControlUIDailyReward.OpenOn(EventTab.StarterGift);
            player.Game.Run(1);
            var page = Scenes.Find<ControlTabStarterGift>()!;
            Assert.NotEqual(page.week.On, page.overNight.On);
            return [.. page.earned.Icons.Select(icon => (icon.ItemData!.type, icon.ItemData.id, icon.ItemData.value))];
        }
    }

    /// <summary>In bed, or in a fight over midnight, or with the program killed before he hears of it.</summary>
    [Theory]
    [InlineData(false, false)]
    [InlineData(false, true)]
    [InlineData(true, false)]
    public void Finished_daily_quests_are_paid_when_their_day_ends(bool fights, bool isKilled)
    {
        using var player = New();
        player.ComeBack(days: 0);
        player.Spend(Stamina, 12);
        SceneLoadData.StartClock();
        player.Game.Run(1);
        var (tickets, gems) = (player.Has(Skip), player.Has(Soul));
        if (fights)
        {
            AnyFight.Begin(TypeMode.SurvivalMode);
            player.Game.Later(Today.Left);
            player.Game.Run(3);
            Assert.Equal(gems + 10, player.Has(Soul));
            player.Spend(Stamina, 6);
        }
        player.ComeBack(days: fights ? 0 : 1);
        Assert.Equal((tickets, gems + 10), (player.Has(Skip), player.Has(Soul)));
        Assert.Equal(fights, player.Quest(Normal, 1).IsClaimable);
        if (isKilled)
        {
            player.ReturnKilled();
            LanguageManager.Instance.InitLanguage();
            player.ComeBack(days: 0);
        }
        Assert.Equal([(TypeResources.Resources, (int)Soul, 10)], Shown(player).Order());
        gems = player.Has(Soul);
        player.ComeBack(days: 0);
        Assert.Equal(gems, player.Has(Soul));
    }

    /// <summary>Five pages of quests done, no chest opened. What he does after the last midnight brings nothing more.</summary>
    [Fact]
    public void The_journey_ends_with_its_chests_opened()
    {
        using var player = New();
        player.ComeBack(days: 0);
        for (var day = 0; day < 5; day++) player.ComeBack(days: 1);
        var (keys, journey) = (player.Count(TypeResources.KeyItem, 0), player.Hub.dataAccount!.dataEventNewJourney);
        Assert.Empty(journey.rewardedAccumulates);
        player.ComeBack(days: 3);
        var chests = ObjectDataManager.Instance.dataNewJourney.accumulateDatas.FindAll(chest => chest.point <= 60);
        Assert.Equal((false, chests.Count), (journey.isValidEvent, journey.rewardedAccumulates.Count));
        Assert.True(player.Count(TypeResources.KeyItem, 0) >= keys + 6);
        Assert.NotEmpty(Shown(player));
        keys = player.Count(TypeResources.KeyItem, 0);
        player.Spend(Gold, 100_000);
        player.ComeBack(days: 1);
        Assert.Equal(keys, player.Count(TypeResources.KeyItem, 0));
    }

    /// <summary>Winter lights buy nothing when the feast is over: then nobody hears of them.</summary>
    [Theory]
    [InlineData(52, 3, true)]
    [InlineData(53, 7, false)]
    public void Lights_are_told_while_they_are_worth_something(int week, int day, bool isTold)
    {
        using var player = New();
        player.GoTo(week, day);
        player.Beat(player.Quest(Noel, 0).target, 10);
        var before = player.Has(TypeResourcesValue.EventCoin);
        player.GoTo(week, day + 1);
        Assert.Equal(before + 10, player.Has(TypeResourcesValue.EventCoin));
        Assert.Equal(isTold, Leftovers.Untold.allItem.Exists(static item => item.id == (int)TypeResourcesValue.EventCoin));
    }

    /// <summary>A guest leaves, the player has never looked at his lamps, and comes back in another start of the game: all that burn pay, once.</summary>
    [Theory]
    [InlineData(14, "0 1")]
    [InlineData(26, "0 1")]
    public void Guests_leave_behind_what_was_reached(int week, string lamps)
    {
        using var player = New();
        for (var day = 1; day <= 2; day++) player.GoTo(week, day);
        var gifts = new Gifts(ItemSources.EventLogin);
        player.Hub.dataAccount!.dataEventNewJourney.isValidEvent = false;
        foreach (var day in (int[])[8, 9, 20])
        {
            player.Game.Later(System.Globalization.ISOWeek.ToDateTime(2026, week, DayOfWeek.Monday).AddDays(day) - Clock.Utc);
            player.ReturnKilled();
            gifts.Listen();
            player.Enter();
        }
        Assert.Equal(lamps, $"{gifts}");
        LanguageManager.Instance.InitLanguage();
        Assert.NotEmpty(Shown(player));
    }

    /// <summary>The content of another server may come after the day has begun.</summary>
    [Fact]
    public void Prizes_wait_for_the_tables_that_name_them()
    {
        using var player = New();
        player.GoTo(Visitors.WeekOf(LimitedEventType.EventLadder), 7);
        var ladder = player.Hub.dataAccount!.dataEventLadder;
        ladder.BeginSeason(1);
        ladder.winLadder[^1] = 25;
        var last = Today.Now;
        player.Game.Later(TimeSpan.FromDays(1));
        Config.Instance = Config.On("https://league.example");
        LimitedEvents.Now.EndDay(last);
        Assert.Empty(ladder.allRewardLadderReceived);
        Config.Instance = null;
        LimitedEvents.Now.Enter();
        Assert.Equal(4, ladder.allRewardLadderReceived.Count);
    }

    /// <summary>A bundle for staying that was ready, and one that wasn't.</summary>
    [Theory]
    [InlineData(300, true)]
    [InlineData(299, false)]
    public void A_ready_bundle_outlasts_its_day(int seconds, bool comes)
    {
        using var player = New();
        player.ComeBack(days: 0);
        player.Hub.dataAccount!.dataOnlineGift.timeInGameFromLastReceive = seconds;
        var gifts = new Gifts(ItemSources.OpenItemChest);
        gifts.Listen();
        player.ComeBack(days: 1);
        Assert.Equal((comes ? "0" : "", 0), ($"{gifts}", player.Hub.dataAccount.dataOnlineGift.idOnlineGiftCurent));
        Assert.Equal(comes, Shown(player).Count > 0);
    }

    /// <summary>No day has ended before a player's first: what was ready by then waits for him.</summary>
    [Fact]
    public void Nothing_is_left_over_on_the_first_day()
    {
        using var player = new Player();
        var gift = player.Hub.dataAccount!.dataOnlineGift;
        gift.timeInGameFromLastReceive = 300;
        player.EnterMenu();
        Assert.Equal((0, true), (Leftovers.Untold.allItem.Count, gift.IsReady));
    }

    /// <summary>Midnight may come in a fight: nothing there may ask for the menu.</summary>
    [Fact]
    public void Every_event_can_end_in_a_fight()
    {
        using var player = Player.InMenu();
        player.GoTo(52);
        AnyFight.Begin(TypeMode.PVEMode);
        foreach (var row in LimitedEvents.Now.All)
        {
            row.Renew(player.Hub.dataAccount!);
            row.Run(player.Hub.dataAccount!) = new() { timeStart = "20261214000000", timeEnd = "20261221000000" };
            _ = row.TakeRest().Count();
        }
        Assert.True(SceneMainMenu.IsNull);
    }
}
