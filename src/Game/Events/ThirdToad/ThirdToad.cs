namespace Game;

/// <summary>Rewards for the purchases of all players together.</summary>
public sealed class ThirdToad : EventSteps
{
    const LimitedEventType Kind = LimitedEventType.EventBuyTogether;

    [LiveEvent]
    public static LiveEvent Row => LiveEvent.Of(Kind, static account => ref account.dataEventBuyTogether).Gives(new ThirdToad()) with
    {
        Title = "buy_together_event_title",
        Entered = static account =>
        {
            account.dataEventBuyTogether.idPack = Module.GetIdEvent(Kind, Data.listEventBuyTogether.Count);
            Listen();
        },
        Spent = static (_, _) => Count(),
    };

    static UserDataEventBuyTogether Progress => Account.dataEventBuyTogether;
    static List<EventBuyTogetherData> Rows => LimitedEventData.Pack(Data.listEventBuyTogether, Progress.idPack);

    /// <summary>The ids of the common steps as they stand on the page.</summary>
    int[] order = [];
    static EventBuyTogetherRuleData Rule => LimitedEventData.Pack(Data.listEventBuyTogetherRule, Progress.idPack)[^1];

    /// <summary>The server may not know of purchases that the player made on another computer.</summary>
    static int Together => Math.Max(Progress.together, Progress.numberBuy);

    /// <summary>Notes what the server tells: once the event has ended it tells of none, or of those in the next one.</summary>
    static void Listen() => Progress.together = Math.Max(Progress.together, Module.GetEventCount(Kind, 0));

    /// <summary>The id of the last step, the player's own share. It follows those of the common steps.</summary>
    static int Share => Rows.Max(static row => row.id) + 1;

    protected override string Source => ItemSources.EventBuyTogether;
    protected override string SourceOf(int id) => id == Share ? ItemSources.EventBuyTogetherAccumulate : Source;
    protected override string SourceId(int id) => id == Share ? "0" : base.SourceId(id);
    protected override IEnumerable<IEnumerable<EventRow>> Content => [.. Data.listEventBuyTogether, .. Data.listEventBuyTogetherRule];

    protected override bool IsTaken(int id) => id == Share ? Progress.isRewardsAccumulate : Progress.idClaimAlready.Contains(id);

    protected override void Mark(int id)
    {
        if (id == Share) Progress.isRewardsAccumulate = true;
        else Progress.idClaimAlready.Add(id);
    }

    /// <summary>Each step that is open changes places with those before it that were taken.</summary>
    public override void Arrange()
    {
        order = [.. Rows.Select(static row => row.id)];
        for (var step = 0; step < order.Length; step++)
            for (var before = 0; before < step; before++)
                if (!IsTaken(order[step]) && IsTaken(order[before])) (order[step], order[before]) = (order[before], order[step]);
    }

    public override IEnumerable<EventStep> Now =>
    [
        .. Rows.OrderBy(row => Array.IndexOf(order, row.id)).Select(row => new EventStep(row.id, $"{row.count}", row.rewardItems)
        {
            Task = Localize.Text("event_buy_together_rule", Rule.count_max, Rule.count_min),
            Done = Math.Min(row.count, Together),
            Needed = row.count,
            LacksPlayer = !Progress.IsCanClaim(Rule),
            IsTaken = IsTaken(row),
            Way = Progress.IsCanBuy(Rule) ? QuestWay.ToShop : null,
        }),
        new(Share, Localize.Text("pass_all_stages"), Rule.rewardItems)
        {
            Task = Localize.Text("info_buy_together", Rule.count_max),
            Done = Progress.numberBuy,
            Needed = Rule.count_max,
            IsTaken = Progress.isRewardsAccumulate,
            Way = QuestWay.ToShop,
        },
    ];

    /// <summary>Tells the server of a purchase. The player's share grows when it has answered.</summary>
    static void Count()
    {
        if (!Progress.IsCanBuy(Rule)) return;
        Module.AddEventCount(Kind, 0, 1, static code =>
        {
            Progress.AddNumberBuy(code, Rule);
            Listen();
        });
    }

    [TesterCommand("lets others have bought so many things, for the toads")]
    static void cheatTogether(int purchases)
    {
        if (Row.IsHere) Module.AddEventCount(Kind, 0, purchases, static _ => Listen());
    }
}
