namespace Game;

/// <summary>A newcomer's menu is calm: some ways come with their first use, and stay from then on.</summary>
static class FirstUse
{
    /// <summary>The way's name follows.</summary>
    const string KeyCame = "MenuWayCame";

    /// <summary>After so many the first guest has something for him.</summary>
    const int FirstStages = 3;

    public static bool HasCome(string way, Func<bool> hasUse)
    {
        if (Preferences.Has(KeyCame + way)) return true;
        if (GameManager.Instance.currentDataPlayer == null || !hasUse()) return false;
        Preferences.Set(KeyCame + way, 1);
        return true;
    }

    /// <summary>Once in a save.</summary>
    public static bool ComesNow(string way)
    {
        if (Preferences.Has(KeyCame + way)) return false;
        Preferences.Set(KeyCame + way, 1);
        return true;
    }

    /// <summary>His first hero has set out today.</summary>
    public static bool IsFirstDay =>
        GameCounter.Instance.allTimeCounterData.createTime is { IsNever: false, DateTime: var begun } && begun.Date == Clock.Local.Date;

    /// <summary>He has found his feet, and looks around.</summary>
    public static bool KnowsTheRoad() => MapLevelManager.Instance.IsCompletedStage(FirstStages - 1);

    /// <summary>He has come as far as the first thing that is for sale, or has bought something before.</summary>
    public static bool MayBuy() =>
        ObjectDataManager.Instance.firstpurchaseData.firstPurchaseData.HasComeUp
        || GameManager.Instance.dataCreatePlayer!.accumulateSpendLocal > 0;
}
