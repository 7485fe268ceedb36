using Game;

namespace Desktop;

/// <summary>Takes the places of services that the game knows only by their interfaces.</summary>
static class StandIns
{
    public static void Begin()
    {
        AdvertisementManager.Instance.Videos = new QuietVideos();
#if DEBUG
        BaseTracking.Instance.Analytics = BaseTracking.Instance.Attribution = new TrackingLog();
#endif
    }
}
