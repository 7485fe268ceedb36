/*
 * Defines three timed events that give away coins or keys and reward turns or opened chests. In
 * each class, Row describes the event and carries an instance through Gives, while the overrides
 * tell the base class where progress is stored, what is given and where to send the player.
 * LuckyWheel.Give counts the turns, the Deed of LostKeys the chests. The daily event keeps one
 * claimed flag, the other two a list of tiers.
 */
using static Game.TypeResourcesValue;

namespace Game;

/// <summary>A few lucky coins a day, and prizes for who uses them.</summary>
public sealed class LuckyWheelWeek : WheelKeeper
{
    /// <summary>
    /// The last delegate puts a new record in place with the counters that Take returns; what it
    /// doesn't copy starts at its default. StartDay clears only the claim, so turns and taken
    /// rewards stay.
    /// </summary>
    public static LiveEvent Row => new LiveEvent(LimitedEventType.EventWheel,
        static account => ref account.dataEventWheel.timeEvent,
        static account =>
        {
            var before = EventWheelCounterData.Take("EventWheelCounterData");
            account.dataEventWheel = new() { claimedFreeTurn = before.claimedFreeTurn, roll = before.roll, listIdReward = before.listId };
        })
    {
        Title = "wheel_event_title",
        StartDay = static account => account.dataEventWheel.claimedFreeTurn = false,
    }.Gives(new LuckyWheelWeek());

    static UserDataEventWheel Progress => Account.dataEventWheel;

    protected override string Source => ItemSources.EventWheel;
    protected override List<int> Taken => Progress.listIdReward;
    protected override int Rolls => Progress.roll;
    public override EventWheelData Gifts => Data.eventWheelData;

    /// <summary>
    /// The gift uses only type and id from here: CoinsOf takes the amount from Gifts.FreeTurns, not
    /// this 1.
    /// </summary>
    protected override Item Coin => new(CoinNormal, 1);
    protected override IEnumerable<TypePremiumUser> FreeTiers => [Tier];
    /// <summary>
    /// One flag serves whatever tier the player has, so reaching a higher tier after the claim
    /// brings no more coins until StartDay clears it.
    /// </summary>
    protected override bool IsFreeTaken => Progress.claimedFreeTurn;
    protected override void MarkFree() => Progress.claimedFreeTurn = true;
    public override bool IsTierTaken(TypePremiumUser tier) => tier == Tier && IsFreeTaken;

    /// <summary>On his last day there is no tomorrow.</summary>
    static bool ComesAgain => Progress.claimedFreeTurn && Progress.timeEvent!.EndTime > Today.OfServer.AddDays(1);

    /// <summary>
    /// After the claim the name becomes a countdown, unless the event ends within a day of
    /// Today.OfServer; then the plain name stays.
    /// </summary>
    protected override string FreeName => ComesAgain ? TimeText.Left(Today.Left) : base.FreeName;
    protected override string FreeTask => ComesAgain ? Localize.Text("again_in", TimeText.Left(Today.Left)) : Localize.Text("wheel_coins_daily");
    protected override string TaskOf(int rolls) => Localize.Text("wheel_event_task", rolls);
    protected override void GoTurn() => ControlUILuckyPrizeWheel.Open(TypeLuckyPrize.Peasant);
}

/// <summary>Fortune coins once, and prizes for who uses them.</summary>
public sealed class RoyalWheelWeek : WheelKeeperOfTiers
{
    public static LiveEvent Row => new LiveEvent(LimitedEventType.EventSuperWheel,
        static account => ref account.dataEventSuperWheel.timeEvent,
        static account =>
        {
            var before = EventWheelCounterData.Take("EventSuperWheelCounterData");
            account.dataEventSuperWheel = new() { roll = before.roll, listIdReward = before.listId };
        })
    {
        Title = "super_wheel_event_title",
    }.Gives(new RoyalWheelWeek());

    static UserDataEventSuperWheel Progress => Account.dataEventSuperWheel;

    protected override string Source => ItemSources.EventSuperWheel;
    protected override List<int> Taken => Progress.listIdReward;
    /// <summary>
    /// This must be the stored list itself, as Take and MarkFree in the base class add tiers to it.
    /// </summary>
    protected override List<int> FreeTaken => Progress.listIdFreeTurnReward;
    protected override int Rolls => Progress.roll;
    public override EventWheelData Gifts => Data.eventSuperWheelData;

    protected override Item Coin => new(CoinVip, 1);
    protected override string FreeTask => Localize.Text("wheel_coins_once");
    protected override string TaskOf(int rolls) => Localize.Text("super_wheel_event_task", rolls);
    protected override void GoTurn() => ControlUILuckyPrizeWheel.Open(TypeLuckyPrize.Royal);
}

/// <summary>Keys to chests of one kind, and prizes for who opens many.</summary>
public sealed class LostKeys : WheelKeeperOfTiers
{
    public static LiveEvent Row => LiveEvent.Of(LimitedEventType.EventAlmightyKey,
        static account => ref account.dataEventAlmightyKey).Gives(new LostKeys()) with
    {
        Title = "almighty_key_event_title",
        Deed = static deed =>
        {
            // Adds the deed's Value, not 1: a matching deed with Value 3 takes roll from 5 to 8.
            // Other kinds of chest change nothing.
            if (deed.Type == QuestType.OpenChest && deed.Kind == Chest) Progress.roll += deed.Value;
        },
    };

    static UserDataEventAlmightyKey Progress => Account.dataEventAlmightyKey;

    /// <summary>The first prize says which one.</summary>
    static int Chest => Data.eventAlmightyKeyData.listRollPrizeData[0].type;

    protected override string Source => ItemSources.EventAlmightyKey;
    protected override List<int> Taken => Progress.listIdReward;
    protected override List<int> FreeTaken => Progress.listIdFreeTurnReward;
    protected override int Rolls => Progress.roll;
    public override EventWheelData Gifts => Data.eventAlmightyKeyData;

    /// <summary>
    /// The key's id is the chest kind in the first reward row, the same that Deed counts, so that
    /// list must not be empty.
    /// </summary>
    protected override Item Coin => new(TypeResources.KeyItem, Chest, 1);
    protected override string FreeTask => Localize.Text("lost_keys_once");
    protected override string TaskOf(int rolls) => Localize.Text("almighty_key_event_task", rolls);
    protected override void GoTurn() => QuestWay.To(QuestType.OpenChest)!();
}
