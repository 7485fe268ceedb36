/*
 * Spreads the news of a change in what the player owns. The grant and cost methods of this class
 * send `Earned` and `Spent` and call `Track` for analytics, while `TellCurrency` posts the event
 * of a currency and tells quests what was spent. The field `held`, set while `Hold` runs, keeps
 * quests from counting a price that may still come back.
 */
using static Game.TypeResources;
using static Game.TypeResourcesValue;

namespace Game;

/// <summary>
/// Carries no direction: a price of 30 is sent as 30, and the notice it comes through says whether
/// it was earned or spent.
/// </summary>
public readonly record struct ResourceChange(TypeResources Type, int Id, long Amount);

/// <summary>What analytics keep of a change.</summary>
public readonly record struct ResourceRecord(ResourceDeed Deed, TypeResources Type, int Id, long Amount, string Source, string SourceId);

/// <summary>
/// Grants choose between `Earn` and `Buy` by their `isBuy` flag; costs use `Spend`.
/// </summary>
public enum ResourceDeed { Earn, Spend, Buy }

/// <summary>Who hears of changes: the event bus, quests, live events, analytics.</summary>
public partial class ResourcesUtil
{
    /// <summary>Told of every grant, and of every price in the moment when it is paid.</summary>
    public readonly Notice<ResourceChange> Earned = new(), Spent = new();

    /// <summary>
    /// Gets amounts above zero only, since `Track` drops the rest.
    /// </summary>
    public readonly Notice<ResourceRecord> Tracked = new();

    /// <summary>What tells of more or less of a currency.</summary>
    public static EventID ChangeOf(TypeResourcesValue currency) => currency switch
    {
        Gold => EventID.ChangeGold,
        Soul => EventID.ChangeSoul,
        Skip => EventID.ChangeSkip,
        Stamina => EventID.ChangeStamina,
        LadderPoint => EventID.ChangeLadderPoint,
        CoinNormal => EventID.ChangeCoinNormal,
        CoinVip => EventID.ChangeCoinVip,
        TypeResourcesValue.EventCoin => EventID.ChangeEventCoin,
        CoinRed => EventID.ChangeGrayGacha,
        Lantern => EventID.ChangeLantern,
        Pumpkin => EventID.ChangePumpkin,
        HappyTree => EventID.ChangeHappyTree,
        KelvoCoin => EventID.ChangeKelvoCoin,
        NewJourneyPoint => EventID.ChangeNewJourneyPoint,
        SeashellCoin => EventID.ChangeSeashellCoin,
        _ => EventID.None,
    };

    /// <summary>
    /// `change` is signed: -30 for gold tells quests of 30 used, and +30 tells them nothing.
    /// </summary>
    void TellCurrency(int id, long change)
    {
        // `None` for experience and unknown ids, which then post no event.
        var told = ChangeOf((TypeResourcesValue)id);
        // While a price is held quests wait, and `Count` tells them later. Telling them here too
        // would count it twice.
        if (change < 0 && held == null) TellQuests((TypeResourcesValue)id, -change);
        if (told != EventID.None) this.PostEvent(told);
    }

    /// <summary>
    /// A free item leaves no record.
    /// </summary>
    void Track(ResourceDeed deed, TypeResources type, int id, long amount, string source, string sourceId)
    {
        if (amount > 0) Tracked.Send(new(deed, type, id, amount, source, sourceId));
    }

    /// <summary>
    /// One record for each entry of the group.
    /// </summary>
    void Track(ResourceDeed deed, ItemGroup group, string source, string sourceId)
    {
        foreach (var item in group.GetItemStackValue()) Track(deed, item.type, item.id, item.value, source, sourceId);
        // Power-ups lie outside the item list, so they get a record of their own, with -1 as no
        // single power-up is meant. Only `Earn` adds it.
        if (deed == ResourceDeed.Earn) Track(deed, PowerUp, -1, group.pu, source, sourceId);
    }
}
