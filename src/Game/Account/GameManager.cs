namespace Game;

/// The account hub: the player's records, the hero that is played, and the flags of this run.
public partial class GameManager : SingletonMonoDontDestroy<GameManager>
{
    /// Only in developer builds, or by a start option.
    public bool isTest;
    /// A hero is on trial: no slot is in use, and nothing counts.
    public bool isTryingHero;
    /// The edition that was paid for.
    public bool isBuyVersion;
    public SceneObject? debug;

    public bool isFirstGame;
    /// Open on the menu's offers when something is missing.
    public int deltaSoul, deltaStamina, deltaSkip;
    /// -1 for none.
    public int premiumUserTest = -1;

    /// The slot's own id, its hero, and its place in the list.
    public int selectedSlotId, selectedHeroId, selectedSlotIndex = NoSlot;
    public DataCreatePlayer? dataCreatePlayer;
    public DataAccount? dataAccount;

    public bool isNeedWatchAds, isShowRate, isCheckedRetention;
    public bool isFirstNoti, isEndHaloweenEvent, isFirstShowLimitedShop, isFirstShowSaleGem, isFirstShowBonusGem;

    /// Heroes that the campaign hasn't opened yet.
    public List<int> listLockHero = [];
    /// Called with the hero's id when it has been bought.
    public Action<int>? purchaseHeroFinish;

    public QuestManager? questManager { get; private set; }

    public bool IsAdmin { get; set; }
    public bool IsReInitIap { get; set; }

    /// The event schedule says when it is Christmas.
    public bool IsEndNoelEvent { get; set; } = true;

    public SceneMainMenu? sceneMainMenu => Scenes.Find<SceneMainMenu>();

    public bool NotLogged() => dataCreatePlayer?.isLoggedGoogle == false;

    public void TurnOnDebug(bool on)
    {
        if (debug != null) debug.On = on;
    }

    public void DelayTimeCallback(Action? callback, float seconds)
    {
        if (callback != null) this.StartDelayMethod(seconds, callback);
    }
}
