namespace Game;

/// <summary>A newcomer's menu is calm: some ways come with their first use, and stay from then on.</summary>
static class FirstUse
{
    /// <summary>The way's name follows.</summary>
    const string KeyCame = "MenuWayCame";

    public static bool HasCome(string way, Func<bool> hasUse)
    {
        if (Preferences.Has(KeyCame + way)) return true;
        if (GameManager.Instance.currentDataPlayer == null || !hasUse()) return false;
        Preferences.Set(KeyCame + way, 1);
        return true;
    }

    /// <summary>He has come as far as the first thing that is for sale, or has bought something before.</summary>
    public static bool MayBuy() =>
        ObjectDataManager.Instance.firstpurchaseData.firstPurchaseData.HasComeUp
        || GameManager.Instance.dataCreatePlayer!.accumulateSpendLocal > 0;
}
