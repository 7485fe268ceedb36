namespace Engine;

/// <summary>
/// One playing of a clip on a track of a figure.
/// A value: playing clips makes no garbage, and one that is kept never becomes another.
/// </summary>
public readonly record struct TrackEntry
{
    readonly Track on;
    /// <summary>Each playing on the track has its own; 0 is none.</summary>
    readonly int number;

    internal TrackEntry(Track on, int number, string clip, bool loop) => (this.on, this.number, Clip, Loop) = (on, number, clip, loop);

    public int Track => on.Number;

    /// <summary>Its name; "" where nothing plays.</summary>
    public string Clip { get; }
    public bool Loop { get; }

    /// <summary>Another clip waits behind it.</summary>
    public bool Followed => on.Now.Entry == this && on.Queue.Count > 0;

    /// <summary>Seconds played, all passes of a loop together; 0 once it has ended.</summary>
    public double Time => on.Now.Entry == this ? on.Now.Time : 0;

    internal bool Plays => number > 0;
}
