namespace Game;

/// <summary>The account hub: the player's records, the hero that is played, and the flags of this run.</summary>
public partial class GameManager : SingletonMonoDontDestroy<GameManager>
{
    /// <summary>By a start option, or by the console of developer builds. Nothing that is saved or received sets it.</summary>
    public bool isTest;
    /// <summary>A hero is on trial: no slot is in use, and nothing counts.</summary>
    public bool isTryingHero;
    /// <summary>The edition that was paid for.</summary>
    public bool isBuyVersion;

    public bool isFirstGame;
    /// <summary>Open on the menu's offers when something is missing.</summary>
    public int deltaSoul, deltaStamina, deltaSkip;
    /// <summary>-1 for none.</summary>
    public int premiumUserTest = -1;

    /// <summary>The slot's own id, its hero, and its place in the list.</summary>
    public int selectedSlotId, selectedHeroId, selectedSlotIndex = NoSlot;
    public DataCreatePlayer? dataCreatePlayer;
    public DataAccount? dataAccount;

    public bool isNeedWatchAds, isShowRate;

    /// <summary>Heroes that the campaign hasn't opened yet.</summary>
    public List<int> listLockHero = [];
    /// <summary>Called with the hero's id when it has been bought.</summary>
    public readonly Notice<int> purchaseHeroFinish = new();

    public bool IsAdmin { get; set; }

    public bool NotLogged() => dataCreatePlayer?.isLoggedGoogle == false;
}
