namespace Game;

/// <summary>A service that shows videos.</summary>
public interface IVideos
{
    /// <summary>A video with a reward can be shown now.</summary>
    bool Ready { get; }

    /// <param name="place">The service's name for the place that asked.</param>
    void Show(string place, Action<VideoEnd> ended);

    /// <summary>Which of several networks shows the videos, for services that know it.</summary>
    string Network => "";

    /// <summary>Some services tell when the player presses on a video.</summary>
    void TellClicks(Action<AdsType> clicked) { }

    /// <summary>The game's window is minimised, or back.</summary>
    void Pause(bool isPaused) { }

    /// <summary>A video between two fights can be shown now.</summary>
    bool InterstitialReady => false;
    void LoadInterstitial() { }

    /// <param name="ended">It was seen, left, or couldn't be shown.</param>
    void ShowInterstitial(Action ended) => ended();
}

public enum VideoEnd
{
    /// <summary>Seen to its end, so it pays.</summary>
    Seen,
    /// <summary>The player has left it early.</summary>
    Left,
    /// <summary>It couldn't be shown.</summary>
    Failed,
}
