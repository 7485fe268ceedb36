namespace Engine;

/// <summary>One name that the game asks for, and what holds it down.</summary>
sealed class Control(string name)
{
    readonly List<string> holders = [];

    public readonly string Name = name;

    /// <summary>The frame of the last press.</summary>
    public long PressedAt { get; private set; } = -1;

    public bool Pressed => PressedAt == Clock.Frame;

    /// <summary>What the press asked for has begun, so it no longer counts as asked.</summary>
    public bool Spent { get; set; }

    /// <summary>A press shorter than a frame lasts for that frame.</summary>
    public bool Held => holders.Count > 0 || Pressed;

    /// <summary>True when nothing held it before.</summary>
    public bool Hold(string holder)
    {
        if (holders.Contains(holder)) return false;
        holders.Add(holder);
        if (holders.Count > 1) return false;
        PressedAt = Clock.Frame;
        Spent = false;
        return true;
    }

    /// <summary>True when nothing holds it any more.</summary>
    public bool Release(string holder) => holders.Remove(holder) && holders.Count == 0;

    public bool ReleaseAll()
    {
        var held = holders.Count > 0;
        holders.Clear();
        PressedAt = -1;
        return held;
    }
}
