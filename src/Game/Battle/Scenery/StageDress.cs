namespace Game;

/// <summary>How a stage changes on its way: in which zone something begins, counted from 0.</summary>
public sealed class StageDress
{
    public const int Never = int.MaxValue;

    /// <summary>The weather turns, somebody puts out the lamps, they shine again.</summary>
    public int skyTurns = Never, lampsOut = Never, lampsBack = Never;

    /// <summary>Traps come up from there on.</summary>
    public int traps = Never;

    /// <summary>Always this one. Without it, one of the land's own is drawn for each zone.</summary>
    public SceneObject? trap;

    /// <summary>Seconds between two on the ordinary difficulty.</summary>
    public float trapTime = UsualTrapTime;
    public const float UsualTrapTime = 20;

    /// <summary>Layers of the scenery that are missing here.</summary>
    public string without = "";

    /// <summary>A sign for each zone: where all come from ahead, and where from behind. Elsewhere they take turns.</summary>
    public string sides = "";
    public const char Ahead = '>', Behind = '<';
}
