using System.Collections.Immutable;

namespace Game;

/// <summary>The way to the service that shows videos. Whether one may be shown is for `AdsManager` to say.</summary>
public sealed class AdvertisementManager : SingletonMonoDontDestroy<AdvertisementManager>
{
    /// <summary>By `AdsPlacement`: what the service calls it.</summary>
    static readonly ImmutableArray<string> ADS_PLACE =
        ["rewardedVideo", "ads_endgame", "ads_power_up", "ads_revive", "ads_lucky_wheel", "ads_accessory_free"];

    /// <summary>None: there is never a video.</summary>
    public IVideos? Videos;

    Routine? showing;

    public bool IsReadyVideo => Videos is { Ready: true };

    /// <summary>Tells once how it ended. One that never ends is forgotten with the next.</summary>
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

    /// <summary>When there is none, the next one is on its way.</summary>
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

    public void ShowInterstitial() => Videos?.ShowInterstitial();
}
