namespace Game;

/// <summary>Videos that a player may watch for a reward.</summary>
public sealed partial class AdsManager : SingletonMonoDontDestroy<AdsManager>
{
    public bool HaveAds() => AdvertisementManager.Instance.IsReadyVideo;

    public void ShowRewardedAds(AdsPlacement placement, Action finishVideo, Action? failedVideo = null)
    {
        if (HaveAds())
            AdvertisementManager.Instance.Videos!.Show(placement, seen => (seen ? finishVideo : failedVideo)?.Invoke());
        else
            PopupManager.Instance.OpenNotification(UtilityGame.NotificationDontHaveAds, actionClose: failedVideo);
    }
}
