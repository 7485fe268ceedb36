/*
 * Counts how often the player took each exchange offer, in a list that gets an entry only at an
 * offer's first claim.
 */
namespace Game;

[Short("te=timeEvent re=rewardedEvent")]
public sealed class UserDataEventExchange
{
    public TimeEvent? timeEvent;
    public List<RewardedExchange> rewardedEvent = [];

    /// <summary>
    /// An id without an entry gives 0, and asking adds none.
    /// </summary>
    public int NumberTimesClaim(int id) => rewardedEvent.Find(offer => offer.id == id)?.times ?? 0;

    public void ClaimExchange(int id)
    {
        if (rewardedEvent.Find(offer => offer.id == id) is { } known) known.times++;
        else rewardedEvent.Add(new() { id = id, times = 1 });
    }
}

/// <summary>How often an offer was taken.</summary>
[Short("i=id t=times")]
public sealed class RewardedExchange
{
    public int id, times;
}
