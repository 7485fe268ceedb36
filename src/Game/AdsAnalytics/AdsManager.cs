namespace Game;

/// <summary>Videos that a player may watch for a reward. The reward comes when he has seen it: his window may have gone by then.</summary>
public sealed partial class AdsManager : SingletonMonoDontDestroy<AdsManager>
{
    const string Rewarded = "Rewarded";

    static AdvertisementManager Service => AdvertisementManager.Instance;
    static BaseTracking Tracking => BaseTracking.Instance;

    public bool HaveAds() => UtilityGame.enableRewardAds && Service.IsReadyVideo;

    /// <param name="source">Tells analytics who has asked.</param>
    /// <param name="failedVideo">Also when the player leaves it early.</param>
    public void ShowRewardedAds(AdsPlacement placement, string source, Action finishVideo, Action? failedVideo = null)
    {
        if (!HaveAds())
        {
            PopupManager.Instance.OpenNotification(Localize.Text("notification_dont_have_ads"), actionClose: failedVideo);
            return;
        }
        Service.ShowVideo(placement, end =>
        {
            if (end == VideoEnd.Seen)
            {
                Steps.InOrder(finishVideo, () => Count(source));
                return;
            }
            failedVideo?.Invoke();
            if (end == VideoEnd.Left) return;
            PopupManager.Instance.OpenNotification(Localize.Text("notification_dont_have_ads"));
            Tracking.firebase.EventAds(ItemSources.Show, Rewarded, source, false);
        });
    }

    /// <summary>A video was seen to its end. Whoever else counts them gets a line here.</summary>
    static void Count(string source)
    {
        var tracked = Hub.dataAccount!.userTrackingData;
        GameCounter.Instance.AddWatchAdsCount(1);
        tracked.RewardAdsWatch++;
        Tracking.appslyer.RewardAdsComplete(tracked.RewardAdsWatch, tracked.StageMax);
        Tracking.firebase.EventAds(ItemSources.Show, Rewarded, source, true);
    }
}
