namespace Game;

/// <summary>Videos that the player can watch for a reward. He gets it even when the window that asked is gone.</summary>
public sealed partial class AdsManager : SingletonMonoDontDestroy<AdsManager>
{
    static AdvertisementManager Service => AdvertisementManager.Instance;
    static BaseTracking Tracking => BaseTracking.Instance;

    /// <summary>Who has asked for the last video with a reward.</summary>
    string lastSource = "";

    public bool HaveAds() => UtilityGame.enableRewardAds && Service.IsReadyVideo;

    /// <param name="source">Names for analytics who has asked.</param>
    /// <param name="failedVideo">Also called when the player leaves the video early.</param>
    public void ShowRewardedAds(AdsPlacement placement, string source, Action finishVideo, Action? failedVideo = null)
    {
        if (!HaveAds())
        {
            PopupManager.Instance.OpenNotification(Localize.Text("notification_dont_have_ads"), actionClose: failedVideo);
            return;
        }
        lastSource = source;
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
            Tracking.firebase.EventAds(ItemSources.Show, AdsType.Rewarded, source, false);
        });
    }

    /// <summary>Counts a video that was seen to its end.</summary>
    static void Count(string source)
    {
        var tracked = Hub.dataAccount!.userTrackingData;
        GameCounter.Instance.AddWatchAdsCount(1);
        tracked.RewardAdsWatch++;
        Tracking.appslyer.RewardAdsComplete(tracked.RewardAdsWatch, tracked.StageMax);
        if (Service.Videos is { Network: { Length: > 0 } network }) Tracking.appslyer.AdComplete(network, tracked.RewardAdsWatch, tracked.StageMax);
        Tracking.firebase.EventAds(ItemSources.Show, AdsType.Rewarded, source, true);
    }

    /// <summary>The player has pressed on a video.</summary>
    public void TakeClick(AdsType type)
    {
        var isRewarded = type == AdsType.Rewarded;
        if (isRewarded) RewardAdsClick();
        else Hub.dataAccount!.userTrackingData.InterstitialAdsClick++;
        Tracking.firebase.EventAds(ItemSources.Click, type, isRewarded ? lastSource : $"{ModeManager.Instance.CurrentModePlay}", true);
    }

    static void RewardAdsClick() => Hub.dataAccount!.userTrackingData.RewardAdsClick++;
}
