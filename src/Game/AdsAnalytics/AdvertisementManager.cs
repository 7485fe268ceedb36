namespace Game;

/// <summary>The videos that the game may show.</summary>
public partial class AdvertisementManager : SingletonMonoDontDestroy<AdvertisementManager>
{
    /// <summary>None: there is never a video.</summary>
    public IVideos? Videos;

    public bool IsReadyVideo => Videos is { Ready: true };
}
