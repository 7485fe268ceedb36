/*
 * Checks that gifts still untaken when an event ends are paid without the player's doing. Evenings
 * pairs each entry of Guests with three places, and Whatever_is_ready_comes runs once for each
 * pair; an event that isn't in Guests isn't tried. The test first takes the gifts itself to learn
 * what is due, puts the event's record back, lets midnight pass and compares. Hear fills the
 * shared set got in both rounds, so it has to be emptied between them.
 */
using static Game.LimitedEventType;

/// <summary>What is ready when an event ends comes by itself, wherever the player is at that moment.</summary>
public sealed class LastMidnightTests : IDisposable
{
    /// <summary>
    /// Two heroes, because Open selects the one at index 1 while the level challenge is accepted
    /// for the one at index 0.
    /// </summary>
    readonly Player player = new(heroes: 2);
    readonly HashSet<string> got = [];

    public void Dispose() => player.Dispose();

    static DataAccount Account => Hub.dataAccount!;

    /// <summary>What the player does there, so that something can be taken.</summary>
    static readonly (LimitedEventType Guest, Action<Player> Live)[] Guests =
    [
        (EventLogin, static _ => { }),
        (EventStage, static _ => Hub.managerFeatureMain.CheckEventStage(TypeLevelMap.Normal, 0, 4)),
        (EventLadder, static _ =>
        {
            // The season comes first: it provides the last entry that the next line writes to.
            Account.dataEventLadder.BeginSeason(1);
            Account.dataEventLadder.winLadder[^1] = 25;
        }),
        (EventDynamic, static _ => Array.Fill(Account.dataEventDynamic.doMission, true)),
        (EventPuzzle, static player =>
        {
            // Every mode and every kind of deed is fed, so the puzzle gets its progress whichever
            // of them it asks for.
            foreach (var mode in Enum.GetValues<TypeMode>()) Hub.managerFeatureMain.PlayGame(mode, 40);
            foreach (var deed in Enum.GetValues<QuestType>()) QuestManager.AddValueToQuest(deed, 40, 0);
            player.Hub.SubStatmina(40, "test", "");
        }),
        (EventLevelChallenges, static player =>
        {
            // The challenge is accepted before the level rises, so that the levels are gained
            // within it.
            Account.dataEventLevelChallenges.ChallengesLevel(0, player.Device.listPlayerCreated[0].indexCreate);
            player.SetLevel(60);
        }),
        (EventContinuousSpend, Buy), (EventSpend, Buy), (EventBuyTogether, Buy), (Noel, Buy),
        (EventWheel, static _ => Account.dataEventWheel.roll = 60),
        (EventSuperWheel, static _ => Account.dataEventSuperWheel.roll = 60),
        (EventAlmightyKey, static _ => Account.dataEventAlmightyKey.roll = 60),
        (EventRaidBot, static _ => Account.dataEventRaidBot.passList.AddRange([0, 1])),
        (Event7ChallengeDays, static _ =>
        {
            Errands.Accept();
            Errands.Progress.valueReached = Errands.Target;
        }),
    ];

    static void Buy(Player player)
    {
        for (var purchase = 0; purchase < 5; purchase++)
        {
            // Five rounds of 30 make 150 in each of the two counters.
            Hub.managerFeatureMain.AddSpendMoney(30);
            Hub.managerFeatureMain.AddSpendMoneyEventNoRestore(30);
            player.Game.Run(0.2);
        }
    }

    public static TheoryData<LimitedEventType, string> Evenings =>
        [.. from guest in Guests from place in (string[])["his page", "another window", "a fight"] select (guest.Guest, place)];

    [Theory]
    [MemberData(nameof(Evenings))]
    public void Whatever_is_ready_comes(LimitedEventType guest, string place)
    {
        var row = LimitedEvents.Now.All.Single(row => row.Kind == guest);
        // Not every event is there from day 1, so he comes day after day until it is. One that is
        // already here needs no trip.
        for (var day = 1; day <= 7 && !row.IsHere; day++) player.GoTo(Visitors.WeekOf(guest), day);
        SceneLoadData.StartClock();
        // Twenty seconds remain to come in and make a gift ready before the end.
        player.Game.Later(row.Left - TimeSpan.FromSeconds(20));
        player.Enter();
        Guests.Single(known => known.Guest == guest).Live(player);
        Assert.True(row.HasGift(Account));
        // A written copy, since TakeRest changes the live record.
        var before = Records.Write(row.Record(Account));
        // Listening starts only after Live, so nothing earned there counts as a gift.
        player.Ledger.Tracked.Add(Hear);
        // ToList runs through the whole sequence, so each gift is taken even if they are handed
        // out lazily.
        Assert.NotEmpty(row.TakeRest().ToList());
        var ready = got.ToList();
        got.Clear();
        // With the old record back the same gifts are due again, this time for the game to pay.
        Records.TryFill(row.Record(Account), before);

        if (place == "a fight") AnyFight.Begin(TypeMode.PVEMode);
        else Open(place == "his page" ? row.Window : TypeWindowInMainMenu.PremiumUser, guest);
        player.Game.Later(Today.Left);
        player.Game.Run(4);
        if (place != "a fight") Navigator.CloseToNonePopup();
        player.Game.Run(6);
        // Compared one way only: other income around midnight may be in got, but nothing that was
        // ready may be missing.
        Assert.Empty(ready.Except(got));
    }

    void Hear(ResourceRecord change)
    {
        if (change.Deed == ResourceDeed.Earn) got.Add($"{change.Source} {change.SourceId}");
    }

    /// <summary>Among the walkers he looks at another one than his.</summary>
    void Open(TypeWindowInMainMenu window, LimitedEventType guest)
    {
        Navigator.CloseToNonePopup();
        Navigator.OpenPopupAndKeepParent(window);
        player.Game.Run(0.5);
        // Another window may be open or another tab shown, so both lookups may find nothing and
        // are then passed over.
        Scenes.Find<ControlUILimitedEvent>()?.OnClickTab(guest);
        Scenes.Find<ControlTabLimitedEventLevel>()?.SelectHero(1);
        player.Game.Run(0.5);
    }
}
