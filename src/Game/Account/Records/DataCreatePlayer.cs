namespace Game;

/// What belongs to the device and not to one hero: slots, bags, unlocks, the campaign.
/// Saved field by field, so names and order are the format.
public sealed partial class DataCreatePlayer
{
    public TimeInGame timeTickSaleGem = TimeInGame.Never, timeTickBonusGem = TimeInGame.Never;
    public int _luckyPointNormal, _luckyPointVip;
    public int _idSpinNormal, _idSpinVip;
    public int ratioExp = 1, ratioGold = 1;
    public List<int> characterUnlocks = [];
    public DataSkinHeroManager dataSkinHeroes = new();
    public List<int> ownedPetSupport = [];
    /// The form of earlier saves.
    public InventoryOld inventory = new();
    public bool isConvertInventory;
    public bool isClamFirstPurchase;
    public Inventory inventoryNew = new();
    [Stored] int limitedRatioExp, limitedRatioGold;
    /// The hero slots, in the order of their making.
    public List<DataCreatePlayerInfo> listPlayerCreated = [];
    public int dayCollectR;
    public TimeInGame timeCollect = TimeInGame.Never;
    public TimeInGame? timeBackupData;
    public TimeInGame timeGift = TimeInGame.Never;
    public TimeInGame? firstTimeEnterGame, lastTimeClaimPlayGift;
    public TimeInGame timeGiftDailyRewardVip = TimeInGame.Never;
    public TimeInGame? lastTimeLogin, lastWeekLogin;
    public bool isLoggedGoogle;
    public string? idGoogle, nameGoogle, emailGoogle, urlAvatar;
    public bool isLoggedFacebook;
    public bool isGiftCostumeHero0, isGiftCostumeHero1;
    public List<InvestmentPlayerPrefData> listInvestmentPlayerPrefData = [];
    /// The highest tier ever reached.
    public TypePremiumUser lastPremiumUser;
    /// In percent.
    [Stored] int ratioBetLimit = 100, ratioBetLose = 100;
    [Stored] int _multiRewardVideo = 1;
    public List<int> listNoelShopItemBuyTimes = [];
    /// Real money, in the player's currency.
    public float accumulateSpendLocal;
    public List<int> rewardedListSpend = [];
    public int slotInventoryUnlockFree;
    /// From the time when there was one bag: what the three bags have at least.
    public int slotInventoryPurchase;
    public int slotAccessoryPurchase;
    public int slotVipUnlock;
    public int slotReviveGem = 2;
    public int countVideoMainInDay;
    public TimeInGame timeSaveStamina = TimeInGame.Never;
    public List<int> chestFreeOnday = [];
    /// Seconds of automatic play that are left.
    public int timeAutoTotal;
    public bool isConvertDataPVE;
    public bool isRestoreEnable = true;
    public int premiumuserLastTraking;
    public List<int> winLadder = [];
    public int currentLadderSeason;
    public List<int> allRewardLadderReceived = [];
    /// By map id. All heroes share one campaign.
    public List<MapDataLevel>? listDataMap;
    public int slotMaterialPurchase, slotOtherPurchase;
    /// By raid map.
    [Stored] List<int>? turnRaid, turnRaidBuy;
    /// The highest level shown for which the bonus was paid, by whichever hero.
    public int _bonusLevelUp;
    /// By level of the raid map.
    public List<int>? _listBestTimeGold, _listBestTimeExp, _listBestTimeItem;

    public int bonusLevelUp
    {
        get => _bonusLevelUp;
        set => _bonusLevelUp = value;
    }

    public void Save() => GameManager.Instance.SaveDataPlayerCreated();
}
