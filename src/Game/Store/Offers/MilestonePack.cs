namespace Game;

/// <summary>A pack for players who have won a certain stage. A hero in it must be one who can join now.</summary>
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

    /// <summary>The campaign has come to the hero.</summary>
    static bool IsOpen(int hero) => ObjectDataManager.Instance.inAppPurchaseHero.GetPurchaseHeroData(hero) is not { isUnlocked: false };
}

/// <summary>A pack that is on offer for this player. Its time begins when he first sees it.</summary>
public class PackOnOffer
{
    public int id;

    /// <summary>When it came on offer; once its window was opened, the time of that.</summary>
    public TimeInGame dayShow = new();

    /// <summary>The window still has to open by itself, once.</summary>
    public bool isAutoShow = true;

    /// <summary>When the offer ends. Nothing until the player has seen it.</summary>
    public DateTime? End(int lifeHours) => isAutoShow ? null : dayShow.DateTime.AddHours(lifeHours);

    /// <summary>Starts the offer's time when its window first opens. True if it did.</summary>
    public bool OnOpened(DateTime now)
    {
        if (!isAutoShow) return false;
        dayShow = new(now);
        isAutoShow = false;
        return true;
    }
}
