namespace Game;

/// <summary>What was taken and used up on one day: all that begins anew with the next.</summary>
[Planned]
public sealed class DayPage
{
    public string day = "";
    /// <summary>The clock went on by several days: the player was away, or it ran ahead.</summary>
    public bool isBeforeLeap;
    public TimeInGame gift = TimeInGame.Never, memberGift = TimeInGame.Never;
    public List<int> raids = [], boughtRaids = [], chests = [], memberOffers = [];
    public List<HeroDay> heroes = [];
    public UserAdsRewardData videos = new();
    public List<Item> videoGifts = [];
    public int wheelVideos;
    public UserDataStaminaShop stamina = new();
    public DataBlackMarketUser market = new();
    public UserDataOnlineGift staying = new();
    public UserQuestData quests = new();

    // Of these only what is of the day.
    public UserDataEventNoel winter = new();
    public UserDataEventAmazing encore = new();
    public UserDataEventViral hours = new(), warmth = new();
    public UserDataEventWheel wheel = new();

    /// <summary>How many of the witch's errands were done.</summary>
    public int errands;

    /// <summary>The present day as it is now.</summary>
    public static DayPage Of(string day)
    {
        var page = new DayPage { day = day };
        page.Turn(isOpening: false);
        return Records.Read<DayPage>(Records.Write(page));
    }

    /// <summary>This day goes on where it was left.</summary>
    public void Open() => Turn(isOpening: true);

    /// <summary>Each thing that is of a day goes from the account onto this page, or back.</summary>
    void Turn(bool isOpening)
    {
        var (device, account) = (Hub.dataCreatePlayer!, Hub.dataAccount!);
        One(ref device.timeCollect, ref gift);
        One(ref device.timeGiftDailyRewardVip, ref memberGift);
        One(ref device.chestFreeOnday, ref chests);
        Each(device.TurnRaid, raids);
        Each(device.TurnRaidBuy, boughtRaids);
        Each(DailyVideos.Paid, videoGifts);
        One(ref GameCounter.Instance.buyItemPremiumUserData.listId, ref memberOffers);
        foreach (var slot in device.listPlayerCreated)
        {
            if (slot.dataPlayer is not { } hero) continue;
            if (heroes.Find(day => day.slot == slot.indexCreate) is not { } day) heroes.Add(day = new() { slot = slot.indexCreate });
            One(ref hero.turnSurvivalWasPlay, ref day.fought);
            One(ref hero.turnSurvivalBuy, ref day.bought);
            One(ref hero.countPlayTrickMode, ref day.tricks);
            One(ref hero.timePlayTrickMode, ref day.tricked);
        }
        One(ref account.rewardAdsMain, ref videos);
        One(ref account.dataAds.countAdsLuckyWheel, ref wheelVideos);
        One(ref account.staminaShop, ref stamina);
        One(ref account.dataBlackMarket, ref market);
        One(ref account.dataOnlineGift, ref staying);
        One(ref account.questData, ref quests);
        // The page knows to which visit of each event it belongs.
        if (!isOpening)
            (winter.timeEvent, encore.timeEvent, wheel.timeEvent) =
                (account.dataEventNoel.timeEvent, account.dataEventAmazing.timeEvent, account.dataEventWheel.timeEvent);
        if (!IsSame(account.dataEventNoel, winter)) winter.questData = new();
        One(ref account.dataEventNoel.questData, ref winter.questData);
        if (IsSame(account.dataEventAmazing, encore)) One(ref account.dataEventAmazing.maxScoreList, ref encore.maxScoreList);
        if (IsSame(account.dataEventWheel, wheel)) One(ref account.dataEventWheel.claimedFreeTurn, ref wheel.claimedFreeTurn);
        One(ref account.dataEventViral.allRewardViralReceived, ref hours.allRewardViralReceived);
        One(ref account.dataEventViralAccumulation.allRewardViralReceived, ref warmth.allRewardViralReceived);
        One(ref account.dataEventViralAccumulation.timeCount, ref warmth.timeCount);
        if (!isOpening) errands = Errands.Progress.missionReached;
        else if (Errands.Progress.timeEvent != null) Errands.NewDay(errands);

        void One<T>(ref T now, ref T kept)
        {
            if (isOpening) now = kept;
            else kept = now;
        }

        void Each<T>(List<T> now, List<T> kept)
        {
            var (from, to) = isOpening ? (kept, now) : (now, kept);
            to.Clear();
            to.AddRange(from);
        }

        static bool IsSame(EventRecord now, EventRecord kept) => (now.timeEvent ?? new()).CompareTo(kept.timeEvent ?? new()) == 0;
    }
}

/// <summary>A hero's survival and trick runs.</summary>
public sealed class HeroDay
{
    public int slot, fought, bought, tricks;

    /// <summary>When the last trick run was, as these are counted by the player's own calendar.</summary>
    public TimeInGame? tricked;
}
