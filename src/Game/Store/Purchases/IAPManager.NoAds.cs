namespace Game;

/// <summary>Sells a road without the videos that come by themselves.</summary>
public sealed partial class IAPManager
{
    const string kProductIDNonConsumableNoAds = "no_ads";

    /// <summary>For sale only while they come to this player. It holds nothing: it takes something away, as any purchase does.</summary>
    public static Product NoAds =>
        new(kProductIDNonConsumableNoAds, static () => Localize.Text("no_ads"), 0.49f, static () => new(), "no_ads", "")
        {
            Note = static () => Localize.Text("no_ads_says"),
            IsOwned = static () => Hub.removeAds,
            IsGone = static () => !AdsManager.MayCome,
            Bought = static _ => BuySuccessRemoveAds(),
        };

    public void RemoveAd() => BuyIAP(NoAds);

    static void BuySuccessRemoveAds()
    {
        Hub.RemoveAdInGame();
        PopupManager.Instance.TellAlong(static () => Localize.Text("no_ads_bought"));
    }
}
