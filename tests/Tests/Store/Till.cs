using StandIns;

/// <summary>Opens the store in which all is paid for at once.</summary>
static class Till
{
    /// <param name="receipts">The file of what was sold and not yet delivered; it outlives the program.</param>
    public static PracticeStore Open(string receipts)
    {
        var store = new PracticeStore(receipts);
        IAPManager.Instance.Store = store;
        IAPManager.Instance.Init();
        return store;
    }
}
