namespace Engine;

/// One name that the game asks for, and what holds it down.
sealed class Control(string name)
{
    readonly List<string> holders = [];

    public readonly string Name = name;

    /// The frame of the last press.
    public long PressedAt { get; private set; } = -1;

    public bool Pressed => PressedAt == Clock.Frame;

    /// A press shorter than a frame lasts for that frame.
    public bool Held => holders.Count > 0 || Pressed;

    /// True when nothing held it before.
    public bool Hold(string holder)
    {
        if (holders.Contains(holder)) return false;
        holders.Add(holder);
        if (holders.Count > 1) return false;
        PressedAt = Clock.Frame;
        return true;
    }

    /// True when nothing holds it any more.
    public bool Release(string holder) => holders.Remove(holder) && holders.Count == 0;

    public bool ReleaseAll()
    {
        var held = holders.Count > 0;
        holders.Clear();
        PressedAt = -1;
        return held;
    }
}
