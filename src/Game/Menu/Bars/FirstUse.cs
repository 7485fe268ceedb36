namespace Game;

/// <summary>A newcomer's menu is calm: some ways come with their first use, and stay from then on.</summary>
static class FirstUse
{
    /// <summary>Followed by the way's name.</summary>
    const string KeyCame = "MenuWayCame";

    /// <summary>After so many won stages a player knows the road.</summary>
    const int FirstStages = 3;

    public static bool HasCome(string way) => Preferences.Has(KeyCame + way);

    public static bool HasCome(string way, Func<bool> hasUse)
    {
        if (HasCome(way)) return true;
        if (Hub.currentDataPlayer == null || !hasUse()) return false;
        Preferences.Set(KeyCame + way, 1);
        return true;
    }

    /// <summary>True once in a save: for the first who asks.</summary>
    public static bool ComesNow(string way)
    {
        if (HasCome(way)) return false;
        Preferences.Set(KeyCame + way, 1);
        return true;
    }

    /// <summary>The player's first hero was made today.</summary>
    public static bool IsFirstDay =>
        GameCounter.Instance.allTimeCounterData.createTime is { IsNever: false, DateTime: var begun } && begun.Date == Clock.Local.Date;

    public static bool KnowsTheRoad() => MapLevelManager.Instance.IsCompletedStage(FirstStages - 1);

    /// <summary>The members' sign has come.</summary>
    public static bool KnowsMembers => HasCome($"{TypeWindowInMainMenu.PremiumUser}", MayBuy);

    /// <summary>He has come as far as the first thing that is for sale, or has bought something before.</summary>
    public static bool MayBuy() =>
        ObjectDataManager.Instance.firstpurchaseData.firstPurchaseData.HasComeUp
        || Hub.dataCreatePlayer!.accumulateSpendLocal > 0;
}
