using System.Collections.Immutable;

namespace Game;

/// <summary>What each new day brings, by the server's clock.</summary>
public sealed partial class ManagerFeatureMain
{
    /// <summary>What begins anew each day. Every feature adds its own here; one that fails leaves the others alone.</summary>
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

    /// <summary>On which the player was here before this one.</summary>
    DateTime lastDay;

    /// <summary>The day is stamped in the frame of its gifts: they reach the disk together, or not at all.</summary>
    public void CheckNewDay()
    {
        var device = Hub.dataCreatePlayer!;
        // One that was never set comes back from a save as the last day of all.
        var isKnown = device.lastTimeLogin is { IsNever: false } login && login.Year < DateTime.MaxValue.Year;
        var last = isKnown ? device.lastTimeLogin!.DateTime.Date : DateTime.MinValue;
        var isNew = Today.OfServer > last;
        if (!isNew && !IsWrong(last)) return;
        device.lastTimeLogin = new(Today.Now);
        lastDay = last;
        if (!isNew) ForgetFuture();
        else if (IsFirstTime(Today.OfServer)) Steps.InOrder(DailyResets.AsSpan());
        // Its gift was taken then.
        else device.timeCollect = new(Today.OfServer);
    }

    /// <summary>Midnight has passed in the midst of a fight.</summary>
    public void EnterDay()
    {
        Today.Begin();
        CheckNewDay();
        CheckNewEventData();
    }

    /// <summary>A clock that is set back, and right again, brings no day twice.</summary>
    static bool IsFirstTime(DateTime day)
    {
        const string key = "DaysBegun";
        const int kept = 60;
        var (name, known) = ($"{day:yyyyMMdd}", Preferences.Text(key).Split(' ', StringSplitOptions.RemoveEmptyEntries));
        if (known.Contains(name)) return false;
        Preferences.Set(key, string.Join(' ', known.Prepend(name).Take(kept)));
        return true;
    }

    /// <summary>The schedule has come: a new run of an event begins with nothing done.</summary>
    public void CheckNewEventData() => LimitedEvents.Now.Enter();

    /// <summary>A battle has begun, or so many were skipped.</summary>
    public void PlayGame(TypeMode mode, int times = 1) => LimitedEvents.Now.Play(mode, times);

    /// <summary>A stage of the campaign was won or skipped.</summary>
    public void CheckEventStage(TypeLevelMap difficulty, int map, int stage) => LimitedEvents.Now.WinStage(difficulty, map, stage);

    /// <summary>In the player's currency.</summary>
    public void AddSpendMoney(float amount) => LimitedEvents.Now.Spend(amount);

    /// <summary>The same, without gifts that only count as money.</summary>
    public void AddPurchase(float amount) => LimitedEvents.Now.Buy(amount);

    /// <summary>A clock that ran far ahead has stamped a day that is still to come. Only the server knows better.</summary>
    static bool IsWrong(DateTime last) => UtilityGame.haveTimeServer && last - Today.OfServer > TimeSpan.FromDays(1);

    /// <summary>What was taken on a day that is still to come counts for today: tomorrow there is more.</summary>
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

    /// <summary>No chest has been opened for nothing today.</summary>
    public static void ResetFreeTimeChest() =>
        Hub.dataCreatePlayer!.chestFreeOnday = [.. ObjectDataManager.Instance.accessoriesData.listCratesData.Select(_ => 0)];

    /// <summary>New chests count their time from the first visit to the menu, not from the first look at them.</summary>
    public static void InitTimeFreeChest()
    {
        foreach (var chest in ObjectDataManager.Instance.accessoriesData.listCratesData)
            if (!Preferences.Has(UtilityGame.KeyTimeToChestFree + chest.id))
                Preferences.SetRecord(UtilityGame.KeyTimeToChestFree + chest.id, new TimeInGame(Today.Now));
    }

    /// <summary>After the last gift the first one comes again.</summary>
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
