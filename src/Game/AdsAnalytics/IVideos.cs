namespace Game;

/// Who brings the videos.
public interface IVideos
{
    bool Ready { get; }

    /// Tells once whether the player saw it to its end.
    void Show(AdsPlacement placement, Action<bool> ended);
}
