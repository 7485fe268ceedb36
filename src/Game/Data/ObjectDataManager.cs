namespace Game;

/// <summary>The design data of the game: its tables, and what is asked of them everywhere.</summary>
public partial class ObjectDataManager : SingletonMonoDontDestroy<ObjectDataManager>
{
    /// <summary>By hero id.</summary>
    public List<IconPlayerInGame> listIconPlayerInGame = [];
    /// <summary>A step of stamina, and the wait for the next gift.</summary>
    public TimeCoolDown maxTimeCDStamina, maxTimeCDGift;
    /// <summary>What a fight pays to who sees no videos.</summary>
    public int goldNoAds = 1000;
    public string className = "";

    /// <summary>Loads nothing: every table comes on first use.</summary>
    public void Init() => className = nameof(ObjectDataManager);
}

/// <summary>The pictures of one hero in battle: its portrait and its buttons.</summary>
public sealed class IconPlayerInGame
{
    public Region? avatar, attack, jump, dash;
}
