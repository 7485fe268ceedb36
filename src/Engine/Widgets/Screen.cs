using System.Numerics;

namespace Engine;

/// <summary>What the interface sees of the screen: 1280 × 720 units, and more on wider or taller screens.</summary>
public sealed class Screen
{
    /// <summary>One unit of the interface in the scene.</summary>
    internal const float Unit = 1 / View.InterfaceUnits;

    Vector2 size = new(Viewport.UnitsWide, Viewport.UnitsHigh);

    static Screen Now => Application.State<Screen>();

    /// <summary>In units of the interface. Setting it moves all that is anchored.</summary>
    public static Vector2 Size
    {
        get => Now.size;
        set
        {
            if (Now.size == value) return;
            Now.size = value;
            Anchor.HoldBelow(Scenes.KeptRoot);
            Anchor.HoldBelow(Scenes.Root);
        }
    }
}
