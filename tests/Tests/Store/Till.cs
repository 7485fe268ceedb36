using StandIns;

/// <summary>Opens the store in which all is paid for at once, to a player who can pay it, whatever it costs.</summary>
static class Till
{
    const int Plenty = 1_000_000;

    /// <param name="receipts">The file of what was sold and not yet delivered; it outlives the program.</param>
    public static PracticeStore Open(string receipts)
    {
        var store = new PracticeStore(receipts);
        IAPManager.Instance.Store = store;
        IAPManager.Instance.Init();
        Hub.dataAccount?.pocketMoney.cents = Plenty;
        return store;
    }
}
