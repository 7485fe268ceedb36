/*
 * Joins the points event to the game: Row turns purchases, spending, quests and online time into
 * calls of EarnScore, and Change turns points into gifts. Rules and Offers are looked up on each
 * read through Now, while the balance and the counts live in the account's UserDataEventAmazing.
 * The pages ask CanChange and IsGone, and Change asks again before it gives anything.
 */
using static Game.TypeAmazingEvent;

namespace Game;

/// <summary>The fiddler's event: many deeds earn points, and points buy gifts.</summary>
public static class Encore
{
    /// <summary>
    /// A new day clears only the points counted per deed, so the daily limits start again while the
    /// balance and the taken gifts stay. Fault returns the first problem in the tables, or an empty
    /// text.
    /// </summary>
    [LiveEvent]
    public static LiveEvent Row => LiveEvent.Of(LimitedEventType.EventAmazing, static account => ref account.dataEventAmazing) with
    {
        Title = "amazing_event_title",
        StartDay = static account => account.dataEventAmazing.maxScoreList.Clear(),
        Bought = static (account, amount) => account.dataEventAmazing.AddMoney(amount),
        QuestPaid = static list => Progress.EarnScore(list == DailyQuestType.Normal ? Daily : None, 1),
        Paid = static price => Progress.EarnScore(KindOf(price), price.Amount),
        Deed = static deed =>
        {
            if (deed.Type == QuestType.OnlineNormal) Progress.EarnScore(Online, deed.Value);
        },
        Rows = static () => Data.listEventAmazingPackReward.Max(static pack => pack.Count),
        Fault = static () => Data.listEventAmazingPackReward.Exists(static pack => pack.Exists(static offer => offer.score <= 0))
            ? "something costs no points"
            : Data.listEventAmazingPack.Exists(static pack => pack.Count == 0) ? "nothing earns points"
            : Data.listEventAmazingPackReward.Select(EventSteps.FaultOf).FirstOrDefault(static fault => fault != "", ""),
    };

    static LimitedEventData Data => DynamicDataLoader.Instance.EventData;
    static UserDataEventAmazing Progress => Hub.dataAccount!.dataEventAmazing;

    public static List<EventAmazingData> Rules => Now(Data.listEventAmazingPack);
    public static List<EventAmazingRewardsData> Offers => Now(Data.listEventAmazingPackReward);

    /// <summary>
    /// Each list is indexed by an id asked for with its own count, so it must hold at least one
    /// pack.
    /// </summary>
    static T Now<T>(List<T> packs) => packs[ServerManager.Instance.ModuleEvent.GetIdEvent(LimitedEventType.EventAmazing, packs.Count)];

    /// <summary>
    /// Type and id must both match: a KeyItem with id 2 is a DiamondKey, one with id 3 is None and
    /// earns nothing unless a rule has that id.
    /// </summary>
    static TypeAmazingEvent KindOf(ResourceChange price) => (price.Type, price.Id) switch
    {
        (TypeResources.Resources, (int)TypeResourcesValue.Skip) => Skip,
        (TypeResources.Resources, (int)TypeResourcesValue.Soul) => Gem,
        (TypeResources.Resources, (int)TypeResourcesValue.CoinNormal) => CoinNormal,
        (TypeResources.Resources, (int)TypeResourcesValue.CoinVip) => CoinVip,
        (TypeResources.KeyItem, 2) => DiamondKey,
        (TypeResources.KeyItem, 4) => LegendKey,
        _ => None,
    };

    /// <summary>
    /// With max 3 it is gone after the third time; with max 0 it never is.
    /// </summary>
    public static bool IsGone(EventAmazingRewardsData offer) => offer.max >= 1 && Progress.GetValueListChangeList(offer.id) >= offer.max;

    public static bool CanChange(EventAmazingRewardsData offer) => Progress.score >= offer.score && !IsGone(offer);

    /// <summary>Takes a gift for points. Returns what the player has got, or nothing.</summary>
    public static ItemGroup? Change(EventAmazingRewardsData offer)
    {
        if (!CanChange(offer)) return null;
        // Drawn once before it is taken, so the group that is given is also the one returned for
        // display.
        var gift = AccessoriesHelper.Drawn(Gift.Of(offer.rewardItems.allItem));
        // Points and count change only in the callback handed to Gift.Take; a refusal returns
        // null.
        return Gift.Take(gift, ItemSources.EventAmazing, $"{offer.id}", () => Progress.OnChange(offer.id, offer.score)) ? gift : null;
    }

    /// <summary>
    /// Writes the balance directly, so the daily limits and the tracking in EarnScore are not
    /// touched.
    /// </summary>
    [TesterCommand("sets the points for the fiddler")]
    static void scoreTest(int points) => Progress.score = points;
}
