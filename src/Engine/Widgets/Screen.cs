using System.Numerics;

namespace Engine;

/// What the interface sees of the screen: 1280 × 720 units, and more on wider or taller screens.
public sealed class Screen
{
    Vector2 size = new(Viewport.UnitsWide, Viewport.UnitsHigh);

    static Screen Now => Application.State<Screen>();

    /// In units of the interface.
    public static Vector2 Size
    {
        get => Now.size;
        set => Now.size = value;
    }
}
