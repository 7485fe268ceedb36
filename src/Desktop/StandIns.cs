using Game;

namespace Desktop;

/// <summary>Takes the places of services that the game knows only by their interfaces.</summary>
static class StandIns
{
    /// <param name="data">The player's folder.</param>
    public static void Begin(string data)
    {
        IAPManager.Instance.Store = new PracticeStore(Path.Combine(data, "purchases"));
        AdvertisementManager.Instance.Videos = new QuietVideos();
#if DEBUG
        BaseTracking.Instance.Analytics = BaseTracking.Instance.Attribution = new TrackingLog();
#endif
    }
}
