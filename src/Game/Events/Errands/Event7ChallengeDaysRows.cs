/*
 * Holds the tables of the errand event and turns their rows into objects. Errands and rewards are
 * matched by pointReward, not by id: a reward can be drawn for any errand of the same worth.
 * Errands reads these lists for its draws, its shop and its check for faults.
 */
namespace Game;

public sealed partial class LimitedEventData
{
    [EventTable("Errands", Written = "listEvent7ChallengeDaysPack/listEvent7ChallengeDaysMission id pointReward rate mission=errand")]
    public List<Event7ChallengeDaysMission> listEvent7ChallengeDaysMission = [];

    [EventTable("ErrandRewards", Written = "listEvent7ChallengeDaysPack/listEvent7ChallengeDaysReward id pointReward rate reward_+=itemReward")]
    public List<Event7ChallengeDaysReward> listEvent7ChallengeDaysReward = [];

    /// <summary>
    /// One inner list for each shelf; the player's idPack chooses which is shown.
    /// </summary>
    [EventTable("ErrandShop", Written = "listEvent7ChallengeDaysPack/listEvent7ChallengeDaysShop id pointExchange maxBuy reward_+=listItem")]
    public List<List<Event7ChallengeDaysShopPack>> listEvent7ChallengeDaysShop = [];
}

/// <summary>An errand of the day, and the points it brings.</summary>
public sealed class Event7ChallengeDaysMission(TableRow row)
{
    public readonly int id = row.Int("id"), pointReward = row.Int("pointReward");
    /// <summary>
    /// The weight in a draw. Errands with 0 are left out when one of a given worth is drawn, and a
    /// negative one is reported as a fault.
    /// </summary>
    public readonly float rate = row.Float("rate");
    public readonly EventPuzzleMission errand = row.Read("mission", static cell => new EventPuzzleMission(cell));
}

/// <summary>A reward for errands that are worth `pointReward` points.</summary>
public sealed class Event7ChallengeDaysReward(TableRow row) : EventRow(row, row.Int("id"))
{
    public readonly int pointReward = row.Int("pointReward");
    public readonly float rate = row.Float("rate");
}

/// <summary>Goods on the witch's shelf, and their price in points.</summary>
public sealed class Event7ChallengeDaysShopPack(TableRow row) : EventRow(row, row.Int("id"))
{
    /// <summary>
    /// Both must be above 0, or Errands reports a fault; unlike in the other event, 0 does not mean
    /// unlimited.
    /// </summary>
    public readonly int pointExchange = row.Int("pointExchange"), maxBuy = row.Int("maxBuy");
}
