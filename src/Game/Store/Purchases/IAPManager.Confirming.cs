namespace Game;

/// <summary>
/// A purchase is confirmed only when its goods are on the disk. Until then the store may send it again; its transaction tells that.
/// </summary>
public sealed partial class IAPManager
{
    const string KeyGranted = "GrantedPurchases";
    const int Remembered = 100;

    /// <summary>After so many seconds a save survives a power cut.</summary>
    const double UntilSafe = 5;

    readonly Queue<(StorePurchase Purchase, double Time)> unconfirmed = [];

    static string[] Granted => Preferences.Text(KeyGranted).Split(' ', StringSplitOptions.RemoveEmptyEntries);

    /// <summary>This save has its goods.</summary>
    public static bool WasGranted(StorePurchase purchase) => Granted.Contains(purchase.Transaction);

    static void Remember(StorePurchase purchase) =>
        Preferences.Set(KeyGranted, string.Join(' ', Granted.Append(purchase.Transaction).TakeLast(Remembered)));

    void ConfirmLater(StorePurchase purchase) => unconfirmed.Enqueue((purchase, Clock.Real + UntilSafe));

    /// <summary>The purchase was granted in an earlier run and found in the save: it is safe.</summary>
    void ConfirmAgain(StorePurchase purchase)
    {
        if (!unconfirmed.Any(next => next.Purchase == purchase)) Store!.Confirm(purchase);
    }

    protected override void OnFrame(float dt)
    {
        while (unconfirmed.TryPeek(out var next) && next.Time <= Clock.Real && !Preferences.Unsaved)
            Store?.Confirm(unconfirmed.Dequeue().Purchase);
    }
}
