namespace Engine;

/// <summary>What a routine waits for. Waits are values: waiting makes no garbage.</summary>
public readonly struct Wait
{
    internal enum Kinds { Frame, FrameEnd, Seconds, RealSeconds, For, Until }

    internal readonly Kinds Kind;
    internal readonly float Time;
    internal readonly object? Target;

    Wait(Kinds kind, float time = 0, object? target = null) => (Kind, Time, Target) = (kind, time, target);

    /// <summary>The next frame.</summary>
    public static Wait Frame => new(Kinds.Frame);
    /// <summary>The end of this frame, after drawing; from a frame end, that of the next.</summary>
    public static Wait FrameEnd => new(Kinds.FrameEnd);
    /// <summary>Game time. 0 is the next frame, also while time stands still.</summary>
    public static Wait Seconds(float seconds) => new(Kinds.Seconds, seconds);
    public static Wait RealSeconds(float seconds) => new(Kinds.RealSeconds, seconds);
    /// <summary>A routine, request or scene load that must be done.</summary>
    public static Wait For(IWaitable target) => new(Kinds.For, 0, target);
    public static Wait Until(Func<bool> test) => new(Kinds.Until, 0, test);
}
