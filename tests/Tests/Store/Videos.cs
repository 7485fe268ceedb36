/// <summary>There are videos, and the player watches them to their end, or not.</summary>
sealed class Videos(bool ready = true, bool seen = true) : IVideos
{
    public bool Ready => ready;
    public void Show(AdsPlacement placement, Action<bool> ended) => ended(seen);
}
