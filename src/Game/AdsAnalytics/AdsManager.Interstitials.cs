namespace Game;

/// <summary>Videos that come by themselves between fights. Players who have ever paid don't see them.</summary>
public sealed partial class AdsManager
{
    /// <summary>They come to this player, if the service has any.</summary>
    public static bool MayCome =>
        UtilityGame.enableInterstitialAds
        && Hub is { removeAds: false, isBuyVersion: false }
        && GameCounter.Instance.spentMoneyCounter.SpentMoney <= 0;

    /// <summary>Loads the first one before it is needed.</summary>
    public void Init()
    {
        if (MayCome) Service.RequestInterstitial();
    }

    /// <summary>False when there was none to show.</summary>
    public bool ShowInterstialAds()
    {
        if (!MayCome) return false;
        var isReady = Service.IsLoadedInterstitial;
        Tracking.firebase.EventAds(ItemSources.Show, AdsType.Intersititial, $"{ModeManager.Instance.CurrentModePlay}", isReady);
        if (isReady) Service.ShowInterstitial();
        return isReady;
    }
}
