using static Game.TypeResources;
using static Game.TypeResourcesValue;

namespace Game;

public readonly record struct ResourceChange(TypeResources Type, int Id, long Amount);

/// <summary>What analytics keep of a change.</summary>
public readonly record struct ResourceRecord(ResourceDeed Deed, TypeResources Type, int Id, long Amount, string Source, string SourceId);

public enum ResourceDeed { Earn, Spend, Buy }

/// <summary>Who hears of changes: the event bus, quests, live events, analytics.</summary>
public partial class ResourcesUtil
{
    /// <summary>Told of every grant, and of every price paid.</summary>
    public readonly Notice<ResourceChange> Earned = new(), Spent = new();

    public readonly Notice<ResourceRecord> Tracked = new();

    void TellCurrency(int id, long change)
    {
        var (told, spent) = (TypeResourcesValue)id switch
        {
            Gold => (EventID.ChangeGold, QuestType.UseGold),
            Soul => (EventID.ChangeSoul, QuestType.UseGem),
            Skip => (EventID.ChangeSkip, QuestType.UseSkip),
            Stamina => (EventID.ChangeStamina, QuestType.UseStamina),
            LadderPoint => (EventID.ChangeLadderPoint, QuestType.None),
            CoinNormal => (EventID.ChangeCoinNormal, QuestType.None),
            CoinVip => (EventID.ChangeCoinVip, QuestType.None),
            TypeResourcesValue.EventCoin => (EventID.ChangeEventCoin, QuestType.None),
            CoinRed => (EventID.ChangeGrayGacha, QuestType.None),
            Lantern => (EventID.ChangeLantern, QuestType.None),
            Pumpkin => (EventID.ChangePumpkin, QuestType.None),
            HappyTree => (EventID.ChangeHappyTree, QuestType.None),
            KelvoCoin => (EventID.ChangeKelvoCoin, QuestType.None),
            NewJourneyPoint => (EventID.ChangeNewJourneyPoint, QuestType.None),
            SeashellCoin => (EventID.ChangeSeashellCoin, QuestType.None),
            _ => (EventID.None, QuestType.None),
        };
        if (change < 0 && spent != QuestType.None) Deeds.Tell(spent, (int)Math.Min(-change, int.MaxValue));
        if (told != EventID.None) this.PostEvent(told);
    }

    void Track(ResourceDeed deed, TypeResources type, int id, long amount, string source, string sourceId)
    {
        if (amount > 0) Tracked.Send(new(deed, type, id, amount, source, sourceId));
    }

    void Track(ResourceDeed deed, ItemGroup group, string source, string sourceId)
    {
        foreach (var item in group.GetItemStackValue()) Track(deed, item.type, item.id, item.value, source, sourceId);
        if (deed == ResourceDeed.Earn) Track(deed, PowerUp, -1, group.pu, source, sourceId);
    }
}
