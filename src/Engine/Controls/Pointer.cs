using System.Numerics;

namespace Engine;

/// <summary>The mouse, or a finger on the screen. Places are in units of the interface.</summary>
public sealed class Pointer
{
    internal long Finger;

    /// <summary>0 for the first finger and the mouse.</summary>
    public required int Number { get; init; }

    public bool Down { get; internal set; }
    public Vector2 Place { get; private set; }

    /// <summary>Where it went down.</summary>
    public Vector2 Start { get; private set; }

    /// <summary>The length of its way since then.</summary>
    public float Travelled { get; private set; }

    internal void Press(long finger, Vector2 place)
    {
        (Finger, Down, Place, Start, Travelled) = (finger, true, place, place, 0);
    }

    internal void Move(Vector2 place)
    {
        if (Down) Travelled += Vector2.Distance(Place, place);
        Place = place;
    }
}
