namespace Engine;

/// <summary>What plays on one track, and what waits behind it.</summary>
sealed class Track
{
    public readonly int Number;
    public readonly List<Playing> Queue = [];
    public Playing Now;
    int entries;

    public Track(int number)
    {
        Number = number;
        Empty();
    }

    public bool Plays => Now.Entry.Plays;

    public Playing Next(string name, Clip? clip, bool loop, float delay) =>
        new() { Entry = new(this, ++entries, name, loop), Source = clip, Delay = delay, Due = double.PositiveInfinity, Born = Clock.Frame, Pace = 1 };

    public void Empty()
    {
        Now = new() { Entry = new(this, 0, "", false) };
        Queue.Clear();
    }
}

/// <summary>How far a clip has come.</summary>
struct Playing
{
    public TrackEntry Entry;
    public Clip? Source;
    public FittedClip? Fitted;
    public long Born;
    public double Time;

    /// <summary>How fast it plays beside the figure's other clips. Below 0 it is shown backwards.</summary>
    public float Pace;

    /// <summary>Nothing of it is told before it has moved for the first time.</summary>
    public bool Moved;
    public bool HasBegun, Finished;
    /// <summary>What has been told of it: whole passes, and marks of the present one.</summary>
    public int Passes, Marks;

    /// <summary>Seconds between its predecessor's end and its own beginning.</summary>
    public float Delay;
    /// <summary>When its follower is to begin, in its own time.</summary>
    public double Due;

    public readonly float Length => Source?.Length ?? 0;

    /// <summary>Where the clip stands.</summary>
    public readonly float ClipTime
    {
        get
        {
            if (Length <= 0) return 0;
            var time = Math.Max(0, Time);
            if (!Entry.Loop) return (float)Math.Min(time, Length);
            return (float)(Pace < 0 ? Length - time % Length : time % Length);
        }
    }
}
