/*
 * Describes the royal wheel's event to the wheel keeper it inherits from, which gets the gifts,
 * the coin, the texts and the player's progress through the overrides. Progress lies in the
 * account's dataEventSuperWheel, which the second function of Row replaces with a new record. The
 * gifts come from the SuperWheel table.
 */
using static Game.TypeResourcesValue;

namespace Game;

public sealed partial class LimitedEventData
{
    [EventTable("SuperWheel", Written = "eventSuperWheelData")]
    public EventWheelData eventSuperWheelData = new();
}

/// <summary>Gives away coins of the royal wheel once, and rewards for many turns.</summary>
public sealed class RoyalWheelWeek : WheelKeeperOfTiers
{
    [LiveEvent]
    public static LiveEvent Row => new LiveEvent(LimitedEventType.EventSuperWheel,
        static account => account.dataEventSuperWheel,
        static account =>
        {
            // Turns and claimed rewards carry over from this counter; listIdFreeTurnReward isn't
            // set, so it starts empty.
            var before = EventWheelCounterData.Take("EventSuperWheelCounterData");
            account.dataEventSuperWheel = new() { roll = before.roll, listIdReward = before.listId };
        })
    {
        Title = "super_wheel_event_title",
    }.Gives(new RoyalWheelWeek());

    static UserDataEventSuperWheel Progress => Account.dataEventSuperWheel;

    protected override string Source => ItemSources.EventSuperWheel;
    /// <summary>
    /// The record's own list, not a copy: an id added here lands in the player's progress.
    /// </summary>
    protected override List<int> Taken => Progress.listIdReward;
    protected override List<int> FreeTaken => Progress.listIdFreeTurnReward;
    protected override int Rolls => Progress.roll;
    public override EventWheelData Gifts => Data.eventSuperWheelData;

    protected override Item Coin => new(CoinVip, 1);
    protected override string FreeTask => Localize.Text("wheel_coins_once");
    protected override string TaskOf(int rolls) => Localize.Text("super_wheel_event_task", rolls);
    protected override void GoTurn() => ControlUILuckyPrizeWheel.Open(TypeLuckyPrize.Royal);
}
