namespace Game;

/// <summary>A pack for who has won a certain stage. Where a hero is in it, he must be free to come along.</summary>
public abstract class MilestonePack(TableRow row) : MoneyOffer(row)
{
    /// <summary>Counted from 0 over all lands.</summary>
    readonly int stageShow = row.Int("stageShow");

    public readonly int lifeHours = row.Int("lifeHours");

    Item? Hero => rewardData.allItem.Find(item => item.type == TypeResources.Hero);

    public override string Name => Hero is { } hero ? ObjectDataManager.Instance.GetHero(hero.id).Name : base.Name;

    public override string Description => Hero is { } hero ? Localize.Text($"hero_description_{hero.id}") : "";

    public bool HasComeUp =>
        !IsOwned && MapLevelManager.Instance.IsCompletedStage(stageShow)
        && (Hero is not { id: var hero } || ControlUICreateCharacter.IsHere(hero) && IsOpen(hero));

    /// <summary>The road has led to him.</summary>
    static bool IsOpen(int hero) => ObjectDataManager.Instance.inAppPurchaseHero.GetPurchaseHeroData(hero) is not { isUnlocked: false };
}

/// <summary>A pack that has come up for this player. Its time begins when he first sees it.</summary>
public class PackOnOffer
{
    public int id;

    /// <summary>When it came up, then when its window first opened: from then on its time runs.</summary>
    public TimeInGame dayShow = new();

    /// <summary>The window still has to open by itself, once.</summary>
    public bool isAutoShow = true;

    /// <summary>Nothing until the player has seen it.</summary>
    public DateTime? End(int lifeHours, DateTime now)
    {
        if (isAutoShow) return null;
        // A clock that ran ahead has stamped a time that is still to come.
        if (dayShow.DateTime > now) dayShow = new(now);
        return dayShow.DateTime.AddHours(lifeHours);
    }

    /// <summary>True for the first time.</summary>
    public bool OnOpened(DateTime now)
    {
        if (!isAutoShow) return false;
        dayShow = new(now);
        isAutoShow = false;
        return true;
    }
}
