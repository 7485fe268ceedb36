namespace Game;

/// <summary>What was taken and used up on one day: all that begins anew with the next.</summary>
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
        var (device, account) = (Hub.dataCreatePlayer!, Hub.dataAccount!);
        var page = new DayPage
        {
            day = day, gift = device.timeCollect, memberGift = device.timeGiftDailyRewardVip,
            raids = device.TurnRaid, boughtRaids = device.TurnRaidBuy, chests = device.chestFreeOnday,
            memberOffers = GameCounter.Instance.buyItemPremiumUserData.listId,
            heroes = [.. Heroes.Select(static slot => new HeroDay
            {
                slot = slot.indexCreate, fought = slot.dataPlayer!.turnSurvivalWasPlay, bought = slot.dataPlayer.turnSurvivalBuy,
            })],
            videos = account.rewardAdsMain, videoGifts = DailyVideos.Paid, wheelVideos = account.dataAds.countAdsLuckyWheel,
            stamina = account.staminaShop, market = account.dataBlackMarket, staying = account.dataOnlineGift, quests = account.questData,
            winter = account.dataEventNoel, encore = account.dataEventAmazing, wheel = account.dataEventWheel,
            hours = account.dataEventViral, warmth = account.dataEventViralAccumulation, errands = Errands.Progress.missionReached,
        };
        return Records.Read<DayPage>(Records.Write(page));
    }

    static IEnumerable<DataCreatePlayerInfo> Heroes => Hub.dataCreatePlayer!.listPlayerCreated.Where(static slot => slot.dataPlayer != null);

    /// <summary>This day goes on where it was left.</summary>
    public void Open()
    {
        var (device, account) = (Hub.dataCreatePlayer!, Hub.dataAccount!);
        (device.timeCollect, device.timeGiftDailyRewardVip, device.chestFreeOnday) = (gift, memberGift, chests);
        Fill(device.TurnRaid, raids);
        Fill(device.TurnRaidBuy, boughtRaids);
        Fill(DailyVideos.Paid, videoGifts);
        GameCounter.Instance.buyItemPremiumUserData.listId = memberOffers;
        foreach (var slot in Heroes)
        {
            var day = heroes.Find(hero => hero.slot == slot.indexCreate) ?? new();
            (slot.dataPlayer!.turnSurvivalWasPlay, slot.dataPlayer.turnSurvivalBuy) = (day.fought, day.bought);
        }
        (account.rewardAdsMain, account.dataAds.countAdsLuckyWheel, account.staminaShop) = (videos, wheelVideos, stamina);
        (account.dataBlackMarket, account.dataOnlineGift, account.questData) = (market, staying, quests);
        account.dataEventNoel.questData = IsSame(account.dataEventNoel, winter) ? winter.questData : new();
        if (IsSame(account.dataEventAmazing, encore)) account.dataEventAmazing.maxScoreList = encore.maxScoreList;
        if (IsSame(account.dataEventWheel, wheel)) account.dataEventWheel.claimedFreeTurn = wheel.claimedFreeTurn;
        account.dataEventViral.allRewardViralReceived = hours.allRewardViralReceived;
        (account.dataEventViralAccumulation.allRewardViralReceived, account.dataEventViralAccumulation.timeCount) = (warmth.allRewardViralReceived, warmth.timeCount);
        if (Errands.Progress.timeEvent != null) Errands.NewDay(errands);
    }

    static bool IsSame(EventRecord now, EventRecord then) => (now.timeEvent ?? new()).CompareTo(then.timeEvent) == 0;

    static void Fill<T>(List<T> list, List<T> from)
    {
        list.Clear();
        list.AddRange(from);
    }
}

/// <summary>A hero's survival runs.</summary>
public sealed class HeroDay
{
    public int slot, fought, bought;
}
