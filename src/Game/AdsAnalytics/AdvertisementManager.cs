using System.Collections.Immutable;

namespace Game;

/// <summary>The way to the service that shows videos. `AdsManager` decides whether one may be shown.</summary>
public sealed partial class AdvertisementManager : SingletonMonoDontDestroy<AdvertisementManager>
{
    /// <summary>The service's names for the members of `AdsPlacement`.</summary>
    static readonly ImmutableArray<string> ADS_PLACE =
        ["rewardedVideo", "ads_endgame", "ads_power_up", "ads_revive", "ads_lucky_wheel", "ads_accessory_free"];

    /// <summary>Nothing when there are no videos.</summary>
    public IVideos? Videos
    {
        get;
        set
        {
            field = value;
            value?.TellClicks(static type => AdsManager.Instance.TakeClick(type));
        }
    }

    protected override void OnCreated() => Application.Current.Paused.Add(this, isPaused => Videos?.Pause(isPaused));

    Routine? showing;

    public bool IsReadyVideo => Videos is { Ready: true };

    /// <summary>Shows a video and tells once how it ended. A video that never ends is dropped when the next one begins.</summary>
    public void ShowVideo(AdsPlacement place, Action<VideoEnd> ended) => Restart(ref showing, Show(place, ended));

    IEnumerator<Wait> Show(AdsPlacement place, Action<VideoEnd> ended)
    {
        VideoEnd? end = null;
        yield return Wait.Frame;
        Videos!.Show(ADS_PLACE[(int)place], how => end ??= how);
        yield return Wait.Until(() => end != null);
        yield return Wait.Frame;
        ended(end!.Value);
    }

    /// <summary>If none is loaded, this loads the next one.</summary>
    public bool IsLoadedInterstitial
    {
        get
        {
            if (Videos is { InterstitialReady: true }) return true;
            RequestInterstitial();
            return false;
        }
    }

    public void RequestInterstitial() => Videos?.LoadInterstitial();

    /// <summary>However it ends, the next one is loaded.</summary>
    public void ShowInterstitial() => Videos?.ShowInterstitial(RequestInterstitial);
}
