using Game;

namespace StandIns;

/// <summary>Stands in for advertisements: a postcard takes the place of each video, and none comes by itself.</summary>
public sealed class QuietVideos : IVideos
{
    public bool Ready => true;

    public void Show(string place, Action<VideoEnd> ended) => PopupManager.Instance.GetPoup<Postcard>(PopupType.Postcard)!.Show(ended);
}
