/*
 * Keeps how often the player made each swap, as one entry per id that is added with the first
 * claim; an id without an entry counts as zero.
 */
namespace Game;

[Short("te=timeEvent re=rewardedEvent")]
public sealed class UserDataEventExchange : EventRecord
{
    public List<RewardedExchange> rewardedEvent = [];

    public int NumberTimesClaim(int id) => RewardedExchange.Times(rewardedEvent, id);

    public void ClaimExchange(int id) => RewardedExchange.Count(rewardedEvent, id);
}

/// <summary>How often an offer was taken.</summary>
[Short("i=id t=times")]
public sealed class RewardedExchange
{
    public int id, times;

    public static int Times(List<RewardedExchange> taken, int id) => taken.Find(offer => offer.id == id)?.times ?? 0;

    /// <summary>
    /// From an empty list, two calls with id 4 leave one entry with `times` 2.
    /// </summary>
    public static void Count(List<RewardedExchange> taken, int id)
    {
        if (taken.Find(offer => offer.id == id) is { } known) known.times++;
        else taken.Add(new() { id = id, times = 1 });
    }
}
