namespace Game;

/// <summary>Who brings the videos.</summary>
public interface IVideos
{
    bool Ready { get; }

    /// <summary>Tells once whether the player saw it to its end.</summary>
    void Show(AdsPlacement placement, Action<bool> ended);
}
