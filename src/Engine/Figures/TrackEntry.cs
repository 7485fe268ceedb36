namespace Engine;

/// One playing of a clip on a track of a figure.
public sealed class TrackEntry
{
    internal TrackEntry(int track, string name, Clip? clip, bool loop, float delay = 0) =>
        (Track, Clip, Source, Loop, Delay, Due) = (track, name, clip, loop, delay, double.PositiveInfinity);

    public int Track { get; }

    /// Its name; "" where nothing plays.
    public string Clip { get; }
    public bool Loop { get; }

    /// Another clip was queued behind it.
    public bool Followed { get; internal set; }

    /// Seconds played, all passes of a loop together.
    public double Time { get; internal set; }

    internal readonly Clip? Source;
    internal FittedClip? Fitted;
    internal long Born;
    internal readonly float Delay;
    internal float Length => Source?.Length ?? 0;

    /// Nothing of it is told before it has moved for the first time.
    internal bool Moved;
    internal bool HasBegun, HasEnded, Finished;
    /// What has been told of it: whole passes, and marks of the present one.
    internal int Passes, Marks;
    /// When it follows its predecessor, in the time of that one.
    internal double Due;

    /// Where the clip stands.
    internal float ClipTime
    {
        get
        {
            if (Length <= 0) return 0;
            var time = Math.Max(0, Time);
            return (float)(Loop ? time % Length : Math.Min(time, Length));
        }
    }
}

/// What plays on one track, and what waits behind it.
sealed class Track(int number)
{
    public readonly int Number = number;
    public readonly List<TrackEntry> Queue = [];
    public readonly TrackEntry Nothing = new(number, "", null, false);
    public TrackEntry? Now;

    public void Empty()
    {
        Now = null;
        Queue.Clear();
    }
}
