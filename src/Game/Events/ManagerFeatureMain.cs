using System.Collections.Immutable;

namespace Game;

/// <summary>What each new day brings, by the server's clock.</summary>
public sealed partial class ManagerFeatureMain
{
    /// <summary>What begins anew each day. One step that fails doesn't stop the others.</summary>
    static readonly ImmutableArray<Action> DailyResets =
    [
        ResetFreeTimeChest,
        ResetTurnRaid,
        ResetTurnSurvival,
        () => Hub.dataAccount!.staminaShop.allUserDataStamina.Clear(),
        () => Hub.dataAccount!.dataBlackMarket.Clear(),
        () => MapLevelManager.Instance.ClearDataSkip(),
        () => Hub.dataAccount!.rewardAdsMain.Reset(),
        () => Hub.dataAccount!.pocketMoney.Collect(),
        () => Hub.dataAccount!.dataAds.countAdsLuckyWheel = 0,
        () => GameCounter.Instance.ResetGameCounter(),
        () => GameCounter.Instance.ResetBuyItemPremiumUser(),
        () => Hub.questManager!.StartDay(),
        () => Hub.managerFeatureMain.ForgetSeen(),
        () => LimitedEvents.Now.StartDay(Hub.managerFeatureMain.lastDay),
        CheckResetDailyReward,
        () => Hub.dataAccount!.dataOnlineGift.Restart(),
    ];

    /// <summary>The day of the player's last visit.</summary>
    DateTime lastDay;

    /// <summary>Begins the day if it is new. Its mark and its gifts come into the same save.</summary>
    public void CheckNewDay()
    {
        var device = Hub.dataCreatePlayer!;
        // In a save, a time that was never set reads as the last day of all.
        var isKnown = device.lastTimeLogin is { IsNever: false } login && login.Year < DateTime.MaxValue.Year;
        var last = isKnown ? device.lastTimeLogin!.DateTime.Date : DateTime.MinValue;
        var isNew = Today.OfServer > last;
        if (!isNew && !IsWrong(last)) return;
        device.lastTimeLogin = new(Today.Now);
        lastDay = last;
        if (!isNew) ForgetFuture();
        else if (IsFirstTime(Today.OfServer)) Steps.InOrder(DailyResets.AsSpan());
        // This day has begun before, and its gift was taken then.
        else device.timeCollect = new(Today.OfServer);
    }

    /// <summary>Runs when midnight has passed during a fight.</summary>
    public void EnterDay()
    {
        Today.Begin();
        CheckNewDay();
        CheckNewEventData();
    }

    /// <summary>False for a day that has begun before: the clock may have been set back, and right again.</summary>
    static bool IsFirstTime(DateTime day)
    {
        const string key = "DaysBegun";
        const int kept = 60;
        var (name, known) = ($"{day:yyyyMMdd}", Preferences.Text(key).Split(' ', StringSplitOptions.RemoveEmptyEntries));
        if (known.Contains(name)) return false;
        Preferences.Set(key, string.Join(' ', known.Prepend(name).Take(kept)));
        return true;
    }

    /// <summary>The server has told the schedule: events of a new visit begin with nothing done.</summary>
    public void CheckNewEventData() => LimitedEvents.Now.Enter();

    /// <summary>Battles have begun in this mode, or were skipped: so many.</summary>
    public void PlayGame(TypeMode mode, int times = 1) => LimitedEvents.Now.Play(mode, times);

    /// <summary>A stage of the campaign was won or skipped.</summary>
    public void CheckEventStage(TypeLevelMap difficulty, int map, int stage) => LimitedEvents.Now.WinStage(difficulty, map, stage);

    /// <summary>`amount` is in the player's currency. Gift codes may count as spending.</summary>
    public void AddSpendMoney(float amount) => LimitedEvents.Now.Spend(amount);

    /// <summary>The same for purchases only, without gift codes.</summary>
    public void AddPurchase(float amount) => LimitedEvents.Now.Buy(amount);

    /// <summary>The last day lies in the future, as a clock ran ahead. Only the server's time can tell that.</summary>
    static bool IsWrong(DateTime last) => UtilityGame.haveTimeServer && last - Today.OfServer > TimeSpan.FromDays(1);

    /// <summary>What was taken on a day in the future counts as taken today, so that there is more tomorrow.</summary>
    static void ForgetFuture()
    {
        var device = Hub.dataCreatePlayer!;
        device.timeCollect = TodayAtMost(device.timeCollect);
        device.timeGiftDailyRewardVip = TodayAtMost(device.timeGiftDailyRewardVip);
        foreach (var plan in device.listInvestmentPlayerPrefData) plan.ForgetFuture();
        ControlUIMainMenu.HasOpenedByItself();
    }

    static TimeInGame TodayAtMost(TimeInGame time) =>
        time is { IsNever: false } && time.DateTime.Date > Today.OfServer ? new(Today.OfServer) : time;

    /// <summary>Each chest has its free openings of the day again.</summary>
    public static void ResetFreeTimeChest() =>
        Hub.dataCreatePlayer!.chestFreeOnday = [.. ObjectDataManager.Instance.accessoriesData.listCratesData.Select(_ => 0)];

    /// <summary>The wait for a chest's first free opening begins with the first visit to the menu.</summary>
    public static void InitTimeFreeChest()
    {
        foreach (var chest in ObjectDataManager.Instance.accessoriesData.listCratesData)
            if (!Preferences.Has(UtilityGame.KeyTimeToChestFree + chest.id))
                Preferences.SetRecord(UtilityGame.KeyTimeToChestFree + chest.id, new TimeInGame(Today.Now));
    }

    /// <summary>After the last daily gift they begin anew.</summary>
    static void CheckResetDailyReward()
    {
        if (Hub.dataCreatePlayer!.dayCollectR >= ObjectDataManager.Instance.listItemDaily.Count) Hub.dataCreatePlayer.dayCollectR = 0;
    }

    public static void ResetTurnRaid()
    {
        var device = Hub.dataCreatePlayer!;
        for (var raid = 0; raid < device.TurnRaid.Count; raid++)
        {
            device.TurnRaid[raid] = UtilityGame.FreeTurnRaid;
            device.TurnRaidBuy[raid] = 0;
        }
    }

    static void ResetTurnSurvival()
    {
        foreach (var slot in Hub.dataCreatePlayer!.listPlayerCreated)
            if (slot.dataPlayer is { } hero) (hero.turnSurvivalBuy, hero.turnSurvivalWasPlay) = (0, 0);
    }
}
