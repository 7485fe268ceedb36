/*
 * Counts the days with a purchase in the player's record and shows one step for each present of
 * his pack. The Spent handler of Row raises the count, and Now compares it with each row's id to
 * tell what is earned, waiting or out of reach. Renew settles the old record before it puts a new
 * one with a newly chosen pack in its place.
 */
namespace Game;

/// <summary>Gives a present for each day on which the player buys something.</summary>
public sealed class DayByDay : EventSteps
{
    const LimitedEventType Kind = LimitedEventType.EventContinuousSpend;

    [LiveEvent]
    public static LiveEvent Row => new LiveEvent(Kind,
        static account => account.dataEventContinuousSpend,
        Renew)
    {
        Title = Name,
        Spent = static (_, _) => Progress.CountDay(Today.Now),
    }.Gives(new DayByDay());

    const string Name = "continuous_spend";

    /// <summary>
    /// Read from the account each time, because Renew replaces the record and a kept reference
    /// would go stale.
    /// </summary>
    static UserDataEventContinuousSpend Progress => Account.dataEventContinuousSpend;
    static List<DayEventSaleData> Days => LimitedEventData.Pack(Data.allDataEventContinuousSpend, Progress.indexPackReward);

    protected override string Source => ItemSources.EventContinuousSpend;
    /// <summary>
    /// The pack is part of the id, so day 3 of pack 2, "2_3", differs from day 3 of another pack.
    /// </summary>
    protected override string SourceId(int id) => $"{Progress.indexPackReward}_{id}";
    protected override List<int> Taken => Progress.allRewardHasReceived;
    protected override IEnumerable<IEnumerable<EventRow>> Content => Data.allDataEventContinuousSpend;

    public override IEnumerable<EventStep> Now => Days.Select(Day);

    /// <summary>
    /// Ids start at 0, so after two counted days presents 0 and 1 are earned. With three days left
    /// after today and nothing bought today, ids up to 2 + 3 = 5 are in reach and 6 is missed.
    /// </summary>
    EventStep Day(DayEventSaleData day)
    {
        var (now, isEarned) = (Today.Now, day.id < Progress.numberDaycomplete);
        // Once today is counted, more purchases today bring nothing, so steps not yet earned lose
        // their way to the shop until tomorrow.
        var waits = !isEarned && Progress.IsCounted(now);
        return new(day.id, Localize.Text("gift_day", day.id + 1), day.rewardItems)
        {
            Task = waits ? Localize.Text("spend_tomorrow") : Localize.Text("spend_continue_to_receive", day.id + 1),
            Best = day.Priority,
            Done = isEarned ? 1 : 0,
            IsTaken = IsTaken(day),
            IsMissed = day.id > Progress.LastDayInReach(now),
            Way = waits ? null : QuestWay.ToShop,
        };
    }

    /// <summary>Presents of the last visit that were earned and not taken are handed out now.</summary>
    static void Renew(DataAccount account)
    {
        var earned = Days.Where(static day => day.id < Progress.numberDaycomplete && !Progress.allRewardHasReceived.Contains(day.id));
        // Drawn once and kept, so that the player is told of the same goods that he was given.
        var forgotten = AccessoriesHelper.Drawn(Gift.Of(earned.SelectMany(static day => day.rewardItems.allItem)));
        if (forgotten.allItem.Count > 0)
        {
            // If the goods can't be taken, the old record stays and nothing earned is lost.
            // Setting the count to 0 makes no present count as earned, so another call can't hand
            // them out twice.
            if (!Gift.Take(forgotten, ItemSources.EventContinuousSpend, $"{Progress.indexPackReward}", static () => Progress.numberDaycomplete = 0)) return;
            Gift.Tell(forgotten, Name);
        }
        // This comes last, as the steps above still read the old record's pack, count and taken
        // presents.
        account.dataEventContinuousSpend = new() { indexPackReward = Module.GetIdEvent(Kind, Data.allDataEventContinuousSpend.Count) };
    }
}
