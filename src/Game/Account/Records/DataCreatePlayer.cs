namespace Game;

/// <summary>
/// What belongs to the device and not to one hero: slots, bags, unlocks, the campaign.
/// Saved field by field, so names and order are the format.
/// </summary>
[Short("""
    ttsg=timeTickSaleGem ttbg=timeTickBonusGem re=ratioExp rg=ratioGold dc=dayCollectR ta=timeAutoTotal cu=characterUnlocks
    po=ownedPetSupport lg=isLoggedGoogle ig=idGoogle ng=nameGoogle eg=emailGoogle ag=urlAvatar ifa=isLoggedFacebook ihn1=isGiftCostumeHero0
    ihn2=isGiftCostumeHero1 cpve=isConvertDataPVE tc=timeCollect tgv=timeGiftDailyRewardVip ltl=lastTimeLogin tg=timeGift
    fteg=firstTimeEnterGame tbd=timeBackupData ltpg=lastTimeClaimPlayGift li=listPlayerCreated lm=listInvestmentPlayerPrefData
    iv=inventoryNew ds=dataSkinHeroes asl=accumulateSpendLocal rls=rewardedListSpend siuf=slotInventoryUnlockFree sip=slotInventoryPurchase
    sap=slotAccessoryPurchase smp=slotMaterialPurchase sop=slotOtherPurchase snl=listNoelShopItemBuyTimes tfc=chestFreeOnday cwl=winLadder
    cls=currentLadderSeason crl=allRewardLadderReceived lpn=_luckyPointNormal lpv=_luckyPointVip mdl=listDataMap tr=turnRaid
    trb=turnRaidBuy blu=_bonusLevelUp lrg=_listBestTimeGold lre=_listBestTimeExp lri=_listBestTimeItem tss=timeSaveStamina
    tos=timeOtherStamina rs=returnedStamina su=isStaminaInUtc sq=isSurvivalQuick al=isAutoPlayLater
    """, Stay = """
    What the tier of the money spent gives again: lastPremiumUser slotVipUnlock slotReviveGem ratioBetLimit ratioBetLose _multiRewardVideo.
    Ends with its hours: limitedRatioExp limitedRatioGold. Of older saves: inventory isConvertInventory isClamFirstPurchase. Of this day or
    this computer: _idSpinNormal _idSpinVip lastWeekLogin countVideoMainInDay isRestoreEnable premiumuserLastTraking
    """)]
public sealed partial class DataCreatePlayer
{
    public TimeInGame timeTickSaleGem = TimeInGame.Never, timeTickBonusGem = TimeInGame.Never;
    public int _luckyPointNormal, _luckyPointVip;
    public int _idSpinNormal, _idSpinVip;
    public int ratioExp = 1, ratioGold = 1;
    public List<int> characterUnlocks = [];
    public DataSkinHeroManager dataSkinHeroes = new();
    public List<int> ownedPetSupport = [];
    /// <summary>The form of earlier saves.</summary>
    public InventoryOld inventory = new();
    public bool isConvertInventory;
    public bool isClamFirstPurchase;
    public Inventory inventoryNew = new();
    [Stored] int limitedRatioExp, limitedRatioGold;
    /// <summary>The hero slots, in the order of their making.</summary>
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
    /// <summary>The highest tier ever reached.</summary>
    public TypePremiumUser lastPremiumUser;
    /// <summary>In percent.</summary>
    [Stored] int ratioBetLimit = 100, ratioBetLose = 100;
    [Stored] int _multiRewardVideo = 1;
    public List<int> listNoelShopItemBuyTimes = [];
    /// <summary>Real money, in the player's currency.</summary>
    public float accumulateSpendLocal;
    public List<int> rewardedListSpend = [];
    public int slotInventoryUnlockFree;
    /// <summary>From the time when there was one bag: what the three bags have at least.</summary>
    public int slotInventoryPurchase;
    public int slotAccessoryPurchase;
    public int slotVipUnlock;
    public int slotReviveGem = 2;
    public int countVideoMainInDay;
    public TimeInGame timeSaveStamina = TimeInGame.Never;
    public List<int> chestFreeOnday = [];
    /// <summary>Seconds of automatic play that are left.</summary>
    public int timeAutoTotal;
    public bool isConvertDataPVE;
    public bool isRestoreEnable = true;
    public int premiumuserLastTraking;
    /// <summary>Of older saves, until the ladder's event takes them over.</summary>
    public List<int> winLadder = [];
    public int currentLadderSeason;
    public List<int> allRewardLadderReceived = [];
    /// <summary>By map id. All heroes share one campaign.</summary>
    public List<MapDataLevel>? listDataMap;
    public int slotMaterialPurchase, slotOtherPurchase;
    /// <summary>By raid map.</summary>
    [Stored] List<int>? turnRaid, turnRaidBuy;
    /// <summary>The highest level shown for which the bonus was paid, by whichever hero.</summary>
    public int _bonusLevelUp;
    /// <summary>By level of the raid map.</summary>
    public List<int>? _listBestTimeGold, _listBestTimeExp, _listBestTimeItem;
    /// <summary>Where `timeSaveStamina` was before the clock leapt, and how much stamina the leap brought.</summary>
    public TimeInGame timeOtherStamina = TimeInGame.Never;
    public int returnedStamina;
    /// <summary>False in saves that have the player's local time there.</summary>
    public bool isStaminaInUtc;
    /// <summary>False in saves whose survival times are those of slower monsters.</summary>
    public bool isSurvivalQuick;
    /// <summary>False in saves of members from the time when automatic play came with the first purchase: they keep it.</summary>
    public bool isAutoPlayLater;

    public int bonusLevelUp
    {
        get => _bonusLevelUp;
        set => _bonusLevelUp = value;
    }
}
