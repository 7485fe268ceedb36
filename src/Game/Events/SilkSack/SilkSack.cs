/*
 * Adds up what the player spends during the event and offers a step for each row of the current
 * pack, ready once the total reaches the row's price. Row supplies the reset, which gives the
 * account a new record, and Bought, which raises currentMoney. Now builds the steps from that
 * record at each read, and the inherited Take marks claimed ids through Taken.
 */
namespace Game;

/// <summary>Rewards for the money spent in a week.</summary>
public sealed class SilkSack : EventSteps
{
    const LimitedEventType Kind = LimitedEventType.EventSpend;
    const int Whole = 100;

    [LiveEvent]
    public static LiveEvent Row => new LiveEvent(Kind,
        static account => account.dataEventSpend,
        static account => account.dataEventSpend = new() { packCurrent = Module.GetIdEvent(Kind, Data.eventSpendData.Count) })
    {
        Title = "spend_event_title",
        Bought = static (account, amount) => account.dataEventSpend.currentMoney += amount,
    }.Gives(new SilkSack());

    static UserDataEventSpend Progress => Account.dataEventSpend;
    static List<EventSpendData> Rows => LimitedEventData.Pack(Data.eventSpendData, Progress.packCurrent);

    protected override string Source => ItemSources.SpendReward + TypeSpend.EventSpend;
    protected override List<int> Taken => Progress.rewardedIds;
    protected override IEnumerable<IEnumerable<EventRow>> Content => Data.eventSpendData;

    public override IEnumerable<EventStep> Now => Rows.Select(Step);

    EventStep Step(EventSpendData row)
    {
        var (needed, price, money) = (row.step.RequireStringLocal, row.step.GetRequireLocaltion(), Progress.currentMoney);
        var spent = row.step.InItsMoney(money);
        var isReplaced = Progress.overrideItem.Contains(row.id);
        // Done is cut to whole percent: 4.5 of 9.99 gives 45. Testing money >= price first caps it
        // at 100 and keeps a price of 0 out of the division.
        return new(row.id, needed, IsTaken(row) ? row.step.GetAllReward(isReplaced) : row.step.GetAllReward())
        {
            Task = Localize.Text("spend_event_task", spent),
            Progress = money >= price ? spent : $"{spent} / {needed}",
            Done = money >= price ? Whole : (int)(money / price * Whole),
            Needed = Whole,
            IsTaken = IsTaken(row),
            Way = QuestWay.ToShop,
        };
    }

    /// <summary>Notes whether a part of the reward was replaced. Later that can't be told any more, as the player has everything then.</summary>
    public override ItemGroup? Take(EventStep step, params IEnumerable<Item> rewards)
    {
        // Read before base.Take hands out the goods. That returns null if the step was taken
        // already or the gift fails, and then no id is noted.
        var isReplaced = Rows.Find(row => row.id == step.Id)!.step.IsOverride;
        var gift = base.Take(step, [.. rewards, new Item(TypeResources.PowerUp, 0, step.Rewards.pu)]);
        if (gift != null && isReplaced) Progress.overrideItem.Add(step.Id);
        return gift;
    }
}
