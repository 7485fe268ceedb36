using System.Collections.Immutable;

namespace Game;

/// <summary>What each new day brings, by the server's clock.</summary>
public sealed partial class ManagerFeatureMain
{
    /// <summary>What was ready and not taken is handed over before its day ends.</summary>
    static readonly ImmutableArray<Action> LastThings =
    [
        () => LimitedEvents.Now.HearQuests(),
        () => Hub.questManager!.EndDay(),
        () => Hub.dataAccount!.dataOnlineGift.HandOver(),
        () => LimitedEvents.Now.EndDay(Hub.managerFeatureMain.lastDay),
    ];

    /// <summary>What follows the calendar, whether the day is new or goes on.</summary>
    static readonly ImmutableArray<Action> EachTurn =
    [
        () => Hub.dataAccount!.pocketMoney.Collect(),
        () => Hub.dataAccount!.dataEventNewJourney.FollowClock(Today.Now),
        () => MapLevelManager.Instance.ClearDataSkip(),
        CheckResetDailyReward,
    ];

    /// <summary>
    /// What begins anew each day. One step that fails doesn't stop the others. What the player can use up has its place in
    /// <see cref="DayPage"/>, too.
    /// </summary>
    static readonly ImmutableArray<Action> DailyResets =
    [
        () => Moments.Correct(Today.Now.AddDays(-1)),
        ResetFreeTimeChest,
        ResetTurnRaid,
        ResetTurnSurvival,
        () => Hub.dataAccount!.staminaShop.allUserDataStamina.Clear(),
        () => Hub.dataAccount!.dataBlackMarket.Clear(),
        () => Hub.dataAccount!.rewardAdsMain.Reset(),
        () => Hub.dataAccount!.dataAds.countAdsLuckyWheel = 0,
        () => GameCounter.Instance.ResetGameCounter(),
        () => GameCounter.Instance.ResetBuyItemPremiumUser(),
        () => Hub.questManager!.StartDay(),
        () => Hub.managerFeatureMain.ForgetSeen(),
        () => LimitedEvents.Now.StartDay(),
        () => Hub.dataAccount!.dataOnlineGift.Restart(),
    ];

    /// <summary>The day of the player's last visit.</summary>
    DateTime lastDay;

    /// <summary>Begins the day, or goes on with it if it was there before. Its mark and its gifts come into the same save.</summary>
    public void CheckNewDay()
    {
        var device = Hub.dataCreatePlayer!;
        var isKnown = device.lastTimeLogin is { IsNever: false };
        var last = isKnown ? device.lastTimeLogin!.DateTime.Date : DateTime.MinValue;
        // Only the server's time can tell that the last day lies in the future.
        if (Today.OfServer == last || Today.OfServer < last && !UtilityGame.haveTimeServer) return;
        device.lastTimeLogin = new(Today.Now);
        lastDay = last;
        var (book, today) = (Hub.dataAccount!.Of<Diary>(), Diary.NameOf(Today.OfServer));
        if (book.day == "" && isKnown) book.day = Diary.NameOf(last);
        if (book.day == today) return;
        Steps.InOrder([.. isKnown ? LastThings : [], () => book.Close(Today.OfServer), .. EachTurn]);
        // He was here on that day, and needs no welcome.
        if (book.Open(today)) GameCounter.Instance.UpdateLastPlayTime();
        else if (IsFirstTime(today)) Steps.InOrder(DailyResets.AsSpan());
        // The diary has dropped its page, but it has begun before, and its gift was taken.
        else device.timeCollect = new(Today.OfServer);
    }

    /// <summary>Runs when midnight has passed during a fight, or before something is sold by the day.</summary>
    public void EnterDay()
    {
        Today.Begin();
        CheckNewDay();
        CheckNewEventData();
    }

    /// <summary>False for a day that has begun before.</summary>
    static bool IsFirstTime(string name)
    {
        const string key = "DaysBegun";
        const int kept = 60;
        var known = Preferences.Text(key).Split(' ', StringSplitOptions.RemoveEmptyEntries);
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
    public void AddSpendMoneyEventNoRestore(float amount) => LimitedEvents.Now.Buy(amount);

    /// <summary>Each chest has its free openings of the day again.</summary>
    public static void ResetFreeTimeChest() =>
        Hub.dataCreatePlayer!.chestFreeOnday = [.. ObjectDataManager.Instance.accessoriesData.listCratesData.Select(_ => 0)];

    /// <summary>The wait for a chest's first free opening begins with the first visit to the menu.</summary>
    public static void InitTimeFreeChest() =>
        ObjectDataManager.Instance.accessoriesData.listCratesData.ForEach(static chest => UIItemChest.OpenedFree(chest.id));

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
