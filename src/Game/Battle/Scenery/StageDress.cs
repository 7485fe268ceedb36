namespace Game;

/// <summary>How a stage changes on its way: in which zone something begins, counted from 0.</summary>
public sealed class StageDress
{
    public const int Never = int.MaxValue;

    /// <summary>The weather turns, somebody puts out the lamps, they shine again.</summary>
    public int skyTurns = Never, lampsOut = Never, lampsBack = Never;

    /// <summary>Traps come up from there on.</summary>
    public int traps = Never;
}
