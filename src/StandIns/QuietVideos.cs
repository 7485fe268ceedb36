using Game;

namespace StandIns;

/// <summary>Stands in for advertisements: a postcard takes the place of each video. Between fights one comes only where the server asks for it.</summary>
public sealed class QuietVideos : IVideos
{
    public bool Ready => true;
    public bool InterstitialReady => true;

    static Postcard Card => PopupManager.Instance.GetPoup<Postcard>(PopupType.Postcard)!;

    public void Show(string place, Action<VideoEnd> ended) => Card.Show(ended);
    public void ShowInterstitial(Action ended) => Card.Show(_ => ended());
}
