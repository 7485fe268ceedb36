/*
 * Plays the limited events from start to end and compares the gifts that arrived with an expected
 * list. Play does the common part: on each day it runs the deeds of the event, then visits the
 * page twice with a kill in between. Gifts collects by source what is paid and gives it back as
 * one text, in which a gift that came more than once carries a count. The longer tests pass their
 * own way of taking things, since they have to press through questions or use up points. The last
 * one checks that a page closes itself when its time is over.
 */
using static Game.LimitedEventType;
using static Game.TypeResources;

/// <summary>Each guest from the first gift to the last, by windows and keys, with kills of the program on the way: none comes twice.</summary>
public sealed class GuestPlayTests : IDisposable
{
    readonly Player player = new();

    public GuestPlayTests() => player.Device.idGoogle = "G1";

    public void Dispose() => player.Dispose();

    static DataAccount Account => Hub.dataAccount!;

    /// <summary>Takes what waits on each of his days, is killed, and looks again.</summary>
    string Play(LimitedEventType guest, int pack, string source, int days, Action<int> live, Action? take = null)
    {
        // The ids in the text are sorted as words, so 10 stands before 2. A gift that comes three
        // times reads 2x3, so one paid twice by mistake changes the text.
        var (gifts, week) = (new Gifts(source), Visitors.WeekOf(guest, pack));
        for (var day = 1; day <= days; day++)
        {
            player.GoTo(week, day);
            // Listening is taken up again after each GoTo, since that may have been a new start of
            // the game.
            gifts.Listen();
            // The deeds are done once a day, before the first visit, so the second visit has
            // nothing new to find.
            live(day);
            for (var visit = 0; visit < 2; visit++)
            {
                player.Visit(guest);
                (take ?? player.TakeAll)();
                // After the first visit the game is killed and comes back at 10 o'clock, after the
                // second it runs on to 11. What was taken before the kill must not be there again.
                player.GoTo(week, day, 10 + visit, killed: visit == 0);
                gifts.Listen();
            }
        }
        return gifts.ToString();
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void Seven_lamps(int pack) =>
        Assert.Equal("0 1 2 3 4 5 6", Play(EventLogin, pack, ItemSources.EventLogin, days: 7, static _ => { }));

    [Fact]
    public void First_steps() => Assert.Equal("0 1 10 2 3 4 5 6 7 8 9", Play(EventStage, 0, ItemSources.EventStage, 2, static day =>
    {
        // On day 1 the stages of map 0 are reported, on day 2 those of maps 0 and 1. Those
        // reported a second time must not pay again.
        foreach (var stage in DynamicDataLoader.Instance.EventData.allDataEventStage.Where(stage => !stage.IsForAll && stage.map < day))
            Hub.managerFeatureMain.CheckEventStage(stage.typeMap, stage.map, stage.stage);
    }));

    [Theory]
    [InlineData(0, 7, "0 100 200 300 400 500 600")]
    [InlineData(1, 2, "0 1 2 3 4 5 6 7")]
    public void Warm_hands(int pack, int days, string gifts) => Assert.Equal(gifts,
        Play(EventViral, pack, ItemSources.EventViral, days, static _ => Account.dataEventViralAccumulation.timeCount = 3600));

    [Fact]
    public void Ladder_week() => Assert.Equal("0 1 2 3 4 5 6", Play(EventLadder, 0, ItemSources.EventLadder, 2, static day =>
    {
        // The season has to begin first, so that the wins are written to the entry that is last
        // after it.
        Account.dataEventLadder.BeginSeason(day);
        Account.dataEventLadder.winLadder[^1] = 25;
    }));

    [Fact]
    public void Slow_soup() => Assert.Equal("0 1 2 3 4 final_reward", Play(EventDynamic, 0, ItemSources.EventDynamic, 7, static _ =>
        Array.Fill(Account.dataEventDynamic.doMission, true)));

    [Fact]
    public void The_quilt() => Assert.Equal("done_all puzzle_0 puzzle_1 puzzle_2 puzzle_3 puzzle_4 puzzle_5 rank_0", Play(EventPuzzle, 0, ItemSources.EventPuzzle, 7, _ =>
    {
        // Forty of each deed every day, so that whatever errand was drawn is done.
        foreach (var mode in (TypeMode[])[TypeMode.PVEMode, TypeMode.SurvivalMode, TypeMode.RaidMode])
            Hub.managerFeatureMain.PlayGame(mode, 40);
        foreach (var deed in (QuestType[])[QuestType.OpenChest, QuestType.WatchAds, QuestType.Craft, QuestType.Combine])
            QuestManager.AddValueToQuest(deed, 40, 0);
        player.Hub.SubStatmina(40, "test", "");
    }));

    [Fact]
    public void Day_by_day() => Assert.Equal("0_0 0_1 0_2 0_3 0_4 0_5 0_6",
        Play(EventContinuousSpend, 0, ItemSources.EventContinuousSpend, 7, static _ => LimitedEvents.Now.Spend(1)));

    [Fact]
    public void The_long_walk() => Assert.Equal("0 1 2 3 4 5 6 7", Play(EventLevelChallenges, 0, ItemSources.EventLevel, 3,
        day =>
        {
            // The first day keeps the level with which the player sets out. The second raises it
            // to 40 and the third to 80.
            if (day > 1) player.SetLevel(40 * (day - 1));
        },
        () =>
        {
            // There is no current data until the player has set out. After that this part is
            // skipped, also after a kill.
            if (Account.dataEventLevelChallenges.GetCurrentData() == null)
            {
                player.Game.Press("Set out");
                player.Game.Press("Yes");
                player.Game.Run(1);
            }
            player.TakeAll();
        }));

    /// <summary>All that the fiddler has, for the points of a long week.</summary>
    [Fact]
    public void Encore_to_the_last_key() => Assert.Equal("0x5 1x5 2x3 3x3 4 5", Play(EventAmazing, 0, ItemSources.EventAmazing, 2,
        static day => Account.dataEventAmazing.score = day == 1 ? 950 : 3450,
        () =>
        {
            // Goes on while the page isn't there yet or while any item can still be bought. A gift
            // window in between is so passed by the same key.
            while (Scenes.Find<ControlUITabLimitedEventAmazing>() is not { } page || page.listItem.Any(static item => item.btnChange.On))
            {
                player.Game.Keys("!");
                player.Game.Run(0.7);
            }
        }));

    /// <summary>Everything that the squirrel takes is there.</summary>
    [Theory]
    [InlineData(0, "0x3 1x2 2 3x3 4x3")]
    [InlineData(1, "0x3 1x3 2x3 3x3 4x3")]
    [InlineData(2, "0x3 1x3 2x3 3x3 4x3")]
    public void Swap_table(int pack, string gifts) => Assert.Equal(gifts, Play(EventExchange, pack, ItemSources.EventExchange, 1,
        _ =>
        {
            // Nine for each of the ids -1 to -4, to have enough for the prices that the player
            // picks himself.
            for (var rarity = 1; rarity <= 4; rarity++) player.Ledger.AddResource(Recipes, -rarity, 9);
            // Each offer gets three times its price. Prices that are picked are left out, since
            // the recipes above are there for them.
            foreach (var price in SwapTable.Offers.SelectMany(static offer => offer.prices).Where(static price => !EventExchangeData.IsPicked(price)))
                player.Ledger.AddResource(price.type, price.id, 3 * price.value);
        },
        () =>
        {
            // The close button is the sign that nothing is left to swap; until it shows, a missing
            // page also keeps the loop going.
            while (Scenes.Find<ControlTabLimitedEventExchange>() is not { buttonClose.Object.On: true })
            {
                if (Scenes.Find<ControlTabLimitedEventExchange>() is { buttonPick.Object.Shown: true })
                {
                    player.Game.Press("Choose");
                    player.Game.Press("Fill up");
                    player.Game.Press("Hand over");
                }
                player.Game.Keys("!");
                player.Game.Run(0.7);
            }
        }));

    /// <summary>Day by day, errand by errand; the points of a week buy a costume.</summary>
    [Fact]
    public void Errands_for_a_costume()
    {
        var gifts = new Gifts(ItemSources.Event7ChallengeDays);
        for (var day = 1; day <= 7; day++)
        {
            // The kill on the fourth day, in the middle of the week, must cost neither points nor
            // errands.
            player.GoTo(Visitors.WeekOf(Event7ChallengeDays), day, killed: day == 4);
            gifts.Listen();
            player.Visit(Event7ChallengeDays);
            while (Errands.curMission != null)
            {
                player.Game.Press("I'll do it");
                player.Game.Press("Yes");
                // Sets the count directly instead of doing the deed. The page hears nothing of
                // that, so ShowItem has to draw it again before the reward can be taken.
                Errands.Progress.valueReached = Errands.Target;
                Scenes.Find<ControlUITabLimitedEvent7ChallengeDays>()!.ShowItem();
                player.Game.Press("Take it");
                player.Game.Run(1);
                player.Game.Keys("!");
                player.Game.Run(0.5);
            }
        }
        // At least the 300 points for the costume, and at most 95 for each of the seven days,
        // which makes 665.
        Assert.InRange(Errands.Progress.curPoint, 300, 7 * 95);
        // Without her own hero the costume would bring up another question first.
        player.Device.UnLockCharacter(2);
        player.Game.Tap(Scenes.Find<ControlUITabLimitedEvent7ChallengeDays>()!.shop[6].Get<Widget>()!);
        player.Game.Press("Yes");
        player.Game.Run(1);
        Assert.True(player.Hub.IsOwnedSkin(2, 2));
        Assert.Contains("106", gifts.ToString());
    }

    /// <summary>Something is ready when midnight ends the visit: he goes before the player's eyes, and the next one or the menu is there.</summary>
    [Theory]
    [InlineData(EventLadder)]
    [InlineData(EventViral)]
    [InlineData(EventLogin)]
    [InlineData(EventExchange)]
    [InlineData(EventLevelChallenges, 14)]
    [InlineData(EventAmazing)]
    [InlineData(Event7ChallengeDays)]
    [InlineData(EventDynamic)]
    [InlineData(EventPuzzle, 14)]
    public void Each_of_them_leaves_at_midnight(LimitedEventType guest, int lastDay = 7)
    {
        var week = Visitors.WeekOf(guest);
        // 3.6 seconds before midnight on the last day, so the five seconds below take the page
        // past its end.
        player.GoTo(week, lastDay, 23.999);
        player.Visit(guest);
        Assert.NotNull(Scenes.Find<ControlUILimitedEvent>());
        // Exactly one page is shown. It is kept, so that after midnight the same one can be asked.
        var page = Scenes.FindAll<IControlLimitedEvent>().Cast<Component>().Single(static page => page.Object.Shown);
        player.Game.Run(5);
        Assert.False(page.Object.Shown);
        // Six minutes into the next day and after a new start, the event must still be over.
        player.GoTo(week, lastDay + 1, 0.1, killed: true);
        Assert.False(LimitedEvents.Now.All.Single(row => row.Kind == guest).IsHere);
    }
}
