namespace Game;

/// The videos that the game may show.
public partial class AdvertisementManager : SingletonMonoDontDestroy<AdvertisementManager>
{
    /// None: there is never a video.
    public IVideos? Videos;

    public bool IsReadyVideo => Videos is { Ready: true };
}
