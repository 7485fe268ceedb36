namespace Game;

/// <summary>What the features keep for the whole account, a record each. Saved field by field, so names and order are the format.</summary>
[Short("""
    utd=userTrackingData db=boughtData qd=questData og=dataOnlineGift usp=starterPackData ad=achievementData ard=rewardAdsMain
    fp=firstpurchaseData pg=playGiftData ap=advancePackData uff=duelMode ss=staminaShop lou=limitedOffer ecs=dataEventContinuousSpend
    ev=dataEventViral eva=dataEventViralAccumulation eln=dataEventLogin el2=dataEventLogin2 es=dataEventStage ew=dataEventWheel
    esw=dataEventSuperWheel eak=dataEventAlmightyKey elr=dataEventLadder eex=dataEventExchange elc=dataEventLevelChallenges
    ehw=dataEventHalloween eso=dataEventSale esm=dataEventSpend eno=dataEventNoel enj=dataEventNewJourney dls=userDataLegendarySquad
    erb=dataEventRaidBot ewo=dataEventWeekendOffer egc=dataEventGrayGacha ea=dataEventAmazing esl=dataEventSpecial ebt=dataEventBuyTogether
    e7d=dataEvent7ChallengeDays els=dataEventLimitedSale esg=dataEventSaleGem ebg=dataEventBonusGem edm=dataEventDynamic
    edp=dataEventPuzzle dbm=dataBlackMarket das=dataAds pm=pocketMoney
    """)]
public sealed class DataAccount
{
    public UserTrackingData userTrackingData = new();
    public UserDataBuys boughtData = new();
    public UserQuestData questData = new();
    public UserStarterPackData starterPackData = new();
    public UserDataOnlineGift dataOnlineGift = new();
    public UserAchievementData achievementData = new();
    public UserAdsRewardData rewardAdsMain = new();
    public UserPlayGiftData playGiftData = new();
    public UserFirstPurchaseData firstpurchaseData = new();
    public UserAdvancePackData advancePackData = new();
    public UserDuelMode duelMode = new();
    public UserDataStaminaShop staminaShop = new();
    public DataBlackMarketUser dataBlackMarket = new();
    public UserLimitedOffer limitedOffer = new();
    public UserDataEventContinuousSpend dataEventContinuousSpend = new();
    /// <summary>Rewards at an hour, and for a while online.</summary>
    public UserDataEventViral dataEventViral = new(), dataEventViralAccumulation = new();
    /// <summary>The schedule chooses one of the two.</summary>
    public UserDataEventLogin dataEventLogin = new(), dataEventLogin2 = new();
    public UserDataEventStage dataEventStage = new();
    public UserDataEventLadder dataEventLadder = new();
    public UserDataEventWheel dataEventWheel = new();
    public UserDataEventSuperWheel dataEventSuperWheel = new();
    public UserDataEventAlmightyKey dataEventAlmightyKey = new();
    public UserDataEventExchange dataEventExchange = new();
    public UserDataEventLevelChallenges dataEventLevelChallenges = new();
    public UserDataEventHalloween dataEventHalloween = new();
    public UserDataEventSale dataEventSale = new();
    public UserDataEventSpend dataEventSpend = new();
    public UserDataEventNoel dataEventNoel = new();
    public UserNewJourneyData dataEventNewJourney = new();
    public UserDataLegendarySquad userDataLegendarySquad = new();
    public UserDataEventRaidBot dataEventRaidBot = new();
    public UserDataEventWeekendOffer dataEventWeekendOffer = new();
    public UserDataEventGrayGacha dataEventGrayGacha = new();
    public UserDataEventAmazing dataEventAmazing = new();
    public UserDataEventSpecial dataEventSpecial = new();
    public UserDataEventLimitedSale dataEventLimitedSale = new();
    public UserDataEventSaleGem dataEventSaleGem = new();
    public UserDataEventBonusGem dataEventBonusGem = new();
    public UserDataEventBuyTogether dataEventBuyTogether = new();
    public UserDataEvent7ChallengeDays dataEvent7ChallengeDays = new();
    public UserDataEventDynamic dataEventDynamic = new();
    public UserDataEventPuzzle dataEventPuzzle = new();
    public UserDataAds dataAds = new();
    public PocketMoney pocketMoney = new();

    /// <summary>How the keys of records begin that have no field here.</summary>
    public const string OwnRecords = "account/";

    /// <summary>
    /// What a feature keeps for itself. It needs no field here: the record is made when it is first asked for, is kept under its class's name,
    /// saves itself, and travels with copies.
    /// </summary>
    public T Of<T>() where T : class, new() => Preferences.Keep<T>(KeyOf<T>.Name);

    /// <summary>Forgets it: the next who asks gets a new one.</summary>
    public void Renew<T>() where T : class, new() => Preferences.Delete(KeyOf<T>.Name);

    static class KeyOf<T>
    {
        public static readonly string Name = OwnRecords + typeof(T).Name;
    }
}
