/*
 * Links the count of wheel turns and one daily gift of coins to the event's reward table. The
 * record holds a flag for today's coins, the turns and the rewards taken. A new day clears only
 * the flag, so turns and taken rewards carry over, while a reset replaces the whole record.
 */
using static Game.TypeResourcesValue;

namespace Game;

public sealed partial class LimitedEventData
{
    [EventTable("Wheel", Written = "eventWheelData")]
    public EventWheelData eventWheelData = new();
}

/// <summary>Gives away some coins of the lucky wheel each day, and rewards for many turns.</summary>
public sealed class LuckyWheelWeek : WheelKeeper
{
    [LiveEvent]
    public static LiveEvent Row => new LiveEvent(LimitedEventType.EventWheel,
        static account => account.dataEventWheel,
        static account =>
        {
            // The new record starts from the values of this counter, not from zero.
            var before = EventWheelCounterData.Take("EventWheelCounterData");
            account.dataEventWheel = new() { claimedFreeTurn = before.claimedFreeTurn, roll = before.roll, listIdReward = before.listId };
        })
    {
        Title = "wheel_event_title",
        StartDay = static account => account.dataEventWheel.claimedFreeTurn = false,
    }.Gives(new LuckyWheelWeek());

    /// <summary>
    /// Looked up on each use, because a reset puts another record into the account and a kept
    /// reference would change the old one.
    /// </summary>
    static UserDataEventWheel Progress => Account.dataEventWheel;

    protected override string Source => ItemSources.EventWheel;
    protected override List<int> Taken => Progress.listIdReward;
    protected override int Rolls => Progress.roll;
    public override EventWheelData Gifts => Data.eventWheelData;

    protected override Item Coin => new(CoinNormal, 1);
    protected override IEnumerable<TypePremiumUser> FreeTiers => [Tier];
    protected override bool IsFreeTaken => Progress.claimedFreeTurn;
    protected override void MarkFree() => Progress.claimedFreeTurn = true;
    /// <summary>
    /// One flag serves whichever tier the player has now, so after a change of tier on the same day
    /// it still counts as taken.
    /// </summary>
    public override bool ClaimedFreeTurn(TypePremiumUser tier) => tier == Tier && IsFreeTaken;

    /// <summary>There is another day of the event on which coins can be taken.</summary>
    static bool ComesAgain => Progress.claimedFreeTurn && Progress.timeEvent!.EndTime > Today.OfServer.AddDays(1);

    /// <summary>
    /// If today is the 10th, an event ending at midnight as the 11th begins shows no countdown, but
    /// one ending any later does.
    /// </summary>
    protected override string FreeName => ComesAgain ? TimeText.Left(Today.Left) : base.FreeName;
    protected override string FreeTask => ComesAgain ? Localize.Text("again_in", TimeText.Left(Today.Left)) : Localize.Text("wheel_coins_daily");
    protected override string TaskOf(int rolls) => Localize.Text("wheel_event_task", rolls);
    protected override void GoTurn() => ControlUILuckyPrizeWheel.Open(TypeLuckyPrize.Peasant);
}
