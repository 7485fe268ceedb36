namespace Engine;

/// <summary>One playing of a clip on a track of a figure.</summary>
public sealed class TrackEntry
{
    internal TrackEntry(int track, string name, Clip? clip, bool loop, float delay = 0) =>
        (Track, Clip, Source, Loop, Delay, Due) = (track, name, clip, loop, delay, double.PositiveInfinity);

    public int Track { get; }

    /// <summary>Its name; "" where nothing plays.</summary>
    public string Clip { get; }
    public bool Loop { get; }

    /// <summary>Another clip was queued behind it.</summary>
    public bool Followed { get; internal set; }

    /// <summary>Seconds played, all passes of a loop together.</summary>
    public double Time { get; internal set; }

    internal readonly Clip? Source;
    internal FittedClip? Fitted;
    internal long Born;
    internal readonly float Delay;
    internal float Length => Source?.Length ?? 0;

    /// <summary>Nothing of it is told before it has moved for the first time.</summary>
    internal bool Moved;
    internal bool HasBegun, HasEnded, Finished;
    /// <summary>What has been told of it: whole passes, and marks of the present one.</summary>
    internal int Passes, Marks;
    /// <summary>When it follows its predecessor, in the time of that one.</summary>
    internal double Due;

    /// <summary>Where the clip stands.</summary>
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

/// <summary>What plays on one track, and what waits behind it.</summary>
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
