namespace Game;

/// <summary>What sets a stage apart from the others of its land. Zones count from 0.</summary>
public sealed class StageDress
{
    public const int Never = int.MaxValue;

    /// <summary>The weather turns, somebody puts out the lamps, they shine again. Below 0 they are out from the beginning.</summary>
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

    /// <summary>What stands beside the road, and what is in the air. The stage gets a copy.</summary>
    public SceneObject? scene;

    /// <summary>A sign for each zone: where all come from ahead, where from behind, and where from above. Elsewhere they take turns.</summary>
    public string sides = "";
    public const char Ahead = '>', Behind = '<', Above = '^';
}
