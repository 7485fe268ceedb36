using static Game.TypeResourcesValue;

/// <summary>Three weeks in winter, with coins of their own.</summary>
public sealed class LongNightTests : IDisposable
{
    readonly Player player = new();
    readonly string receipts = Path.GetTempFileName();
    Desktop.PracticeStore store = null!;

    public void Dispose()
    {
        player.Dispose();
        File.Delete(receipts);
    }

    static UserDataEventNoel Progress => GameManager.Instance.dataAccount!.dataEventNoel;

    void OpenStore()
    {
        IAPManager.Instance.Store = store = new(receipts);
        IAPManager.Instance.Init();
    }

    [Fact]
    public void Debug()
    {
        player.GoTo(51, 3);
        OpenStore();
        store.Sell("gems_1");
        player.Game.Run(1);
        Assert.Equal(4.99f, Progress.currentMoney);
        store.Sell("gems_2");
        player.Game.Run(1);
        Assert.Equal(14.98f, Progress.currentMoney);
    }
}
