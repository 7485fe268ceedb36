namespace Game;

/// <summary>Videos that come by themselves between fights. Nobody sees one who has ever paid for anything.</summary>
public sealed partial class AdsManager
{
    const string Interstitial = "Intersititial";

    static bool MayCome =>
        UtilityGame.enableInterstitialAds
        && Hub is { removeAds: false, isBuyVersion: false }
        && GameCounter.Instance.spentMoneyCounter.SpentMoney <= 0;

    /// <summary>The first one is on its way before it is needed.</summary>
    public void Init()
    {
        if (MayCome) Service.RequestInterstitial();
    }

    /// <summary>False when there was none.</summary>
    public bool ShowInterstialAds()
    {
        if (!MayCome) return false;
        var isReady = Service.IsLoadedInterstitial;
        Tracking.firebase.EventAds(ItemSources.Show, Interstitial, $"{ModeManager.Instance.CurrentModePlay}", isReady);
        if (isReady) Service.ShowInterstitial();
        return isReady;
    }
}
