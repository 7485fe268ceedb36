/// <summary>There are videos, and the player watches them to their end, or not.</summary>
sealed class Videos : IVideos
{
    readonly VideoEnd end;

    public Videos(bool ready = true, bool seen = true)
    {
        (Ready, end) = (ready, seen ? VideoEnd.Seen : VideoEnd.Left);
        UtilityGame.enableRewardAds = true;
    }

    /// <summary>From the press to the reward.</summary>
    public const int Frames = 5;

    /// <summary>The player reads the postcard that stands in for a video, and puts it away.</summary>
    public static void Read(Headless game)
    {
        game.Run(1.5);
        game.Keys("!");
        game.Run(1);
    }

    public bool Ready { get; }
    public void Show(string place, Action<VideoEnd> ended) => ended(end);
}
