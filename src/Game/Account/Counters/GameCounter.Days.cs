namespace Game;

/// <summary>What starts anew each day, and the times of play.</summary>
public partial class GameCounter
{
    public const string KeyDailyEachSlotCounterData = "DailyCounterData";
    public const string KeyDailyAllSlotCounterData = "AllSlotDailyCounterData";
    public const string KeyAllTimeAllSlotCounterData = "AllTimeAllSlotCounterData";
    public const string KeyBuyItemPremiumUser = "BuyItemPremiumUser";
    public const string KeyAllTimeAllSlotFirstPlayGameTime = "FirstPlayGameTime";
    public const string KeyAllTimeAllSlotLastPlayGameTime = "LastPlayGameTime";
    public const string KeyAllTimeAllSlotLastPremiumLevel = "LastPremiumLevel";

    public DailyCounterData dailyCounterData = new();
    public AllSlotDailyCounterData allSlotDailyCounterData = new();
    public AllTimeAllSlotCounterData allTimeAllSlotCounterData = new();
    public BuyItemPremiumUserData buyItemPremiumUserData = new();

    /// <summary>Each time the main menu opens.</summary>
    public void LoadValue()
    {
        dailyCounterData = Load<DailyCounterData>(KeyDailyEachSlotCounterData)
            ?? Load<DailyCounterData>($"player_{Hub.selectedSlotId}_{KeyDailyEachSlotCounterData}")
            ?? new();
        allSlotDailyCounterData = Load<AllSlotDailyCounterData>(KeyDailyAllSlotCounterData) ?? allSlotDailyCounterData;
        allTimeAllSlotCounterData = Load<AllTimeAllSlotCounterData>(KeyAllTimeAllSlotCounterData) ?? allTimeAllSlotCounterData;
        buyItemPremiumUserData = Load<BuyItemPremiumUserData>(KeyBuyItemPremiumUser) ?? buyItemPremiumUserData;
    }

    static T? Load<T>(string key) where T : class => Records.TryRead<T>(Preferences.Text(key), out var record) ? record : null;

    void SaveDailyCounterData() => Preferences.SetRecord(KeyDailyEachSlotCounterData, dailyCounterData);

    void SaveAllSlotDailyCounterData() => Preferences.SetRecord(KeyDailyAllSlotCounterData, allSlotDailyCounterData);

    public void ResetGameCounter()
    {
        allSlotDailyCounterData.Reset();
        SaveAllSlotDailyCounterData();
        dailyCounterData.Reset();
        SaveDailyCounterData();
    }

    public void AddWatchAdsCount(int amount)
    {
        Add(ref dailyCounterData.watchAdsCount, amount);
        SaveDailyCounterData();
        QuestManager.AddValueToQuest(QuestType.WatchAds, amount, 0);
    }

    public void AddShareNumber(int amount)
    {
        allSlotDailyCounterData.ShareNumber += amount;
        SaveAllSlotDailyCounterData();
    }

    public void AddInviteNumber(int amount)
    {
        allSlotDailyCounterData.InviteNumber += amount;
        SaveAllSlotDailyCounterData();
    }

    public void TrySaveDailyBestSurvivalTime(int value)
    {
        if (value <= dailyCounterData.bestSurvivalTime) return;
        dailyCounterData.bestSurvivalTime = value;
        SaveDailyCounterData();
    }

    public void AddBuyItemPremiumUserData(int id)
    {
        buyItemPremiumUserData.listId.Add(id);
        Preferences.SetRecord(KeyBuyItemPremiumUser, buyItemPremiumUserData);
    }

    public bool IsValidBuyItemPremiumUserData(int id) => !buyItemPremiumUserData.listId.Contains(id);

    public void ResetBuyItemPremiumUser()
    {
        buyItemPremiumUserData.Reset();
        Preferences.SetRecord(KeyBuyItemPremiumUser, buyItemPremiumUserData);
    }

    public TypePremiumUser LastPremiumUser
    {
        get => (TypePremiumUser)Preferences.Whole(KeyAllTimeAllSlotLastPremiumLevel);
        set => Preferences.Set(KeyAllTimeAllSlotLastPremiumLevel, (int)value);
    }

    /// <summary>Begins to count when it is first asked for.</summary>
    public DateTime FirstPlayTime
    {
        get
        {
            if (!Preferences.Has(KeyAllTimeAllSlotFirstPlayGameTime)) FirstPlayTime = Clock.Local;
            return UtilityGame.ConvertStringTime(Preferences.Text(KeyAllTimeAllSlotFirstPlayGameTime));
        }
        set => Preferences.Set(KeyAllTimeAllSlotFirstPlayGameTime, UtilityGame.ConvertTimeToString(value));
    }

    public DateTime LastPlayTime
    {
        get
        {
            if (!Preferences.Has(KeyAllTimeAllSlotLastPlayGameTime)) LastPlayTime = ServerNow;
            return UtilityGame.ConvertStringTime(Preferences.Text(KeyAllTimeAllSlotLastPlayGameTime));
        }
        set => Preferences.Set(KeyAllTimeAllSlotLastPlayGameTime, UtilityGame.ConvertTimeToString(value));
    }

    public void UpdateLastPlayTime() => LastPlayTime = Hub.isTest ? Clock.Local : ServerNow;

    /// <summary>The far future while it is unknown.</summary>
    static DateTime ServerNow => UtilityGame.haveTimeServer ? Today.Now : DateTime.MaxValue;
}
