namespace Game;

/// <summary>Who brings the videos.</summary>
public interface IVideos
{
    /// <summary>One that pays a reward could be shown now.</summary>
    bool Ready { get; }

    /// <param name="place">Where it was asked for, by the name that the service knows.</param>
    void Show(string place, Action<VideoEnd> ended);

    /// <summary>One that comes by itself between two fights. Most players like none better.</summary>
    bool InterstitialReady => false;
    void LoadInterstitial() { }
    void ShowInterstitial() { }
}

public enum VideoEnd
{
    /// <summary>To its end: it pays.</summary>
    Seen,
    /// <summary>The player had enough.</summary>
    Left,
    /// <summary>It never came.</summary>
    Failed,
}
