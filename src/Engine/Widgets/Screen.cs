using System.Numerics;

namespace Engine;

/// What the interface sees of the screen: 1280 × 720 units, and more on wider or taller screens.
public sealed class Screen
{
    /// One unit of the interface in the scene.
    internal const float Unit = 1 / View.InterfaceUnits;

    Vector2 size = new(Viewport.UnitsWide, Viewport.UnitsHigh);

    static Screen Now => Application.State<Screen>();

    /// In units of the interface. Setting it moves all that is anchored.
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
