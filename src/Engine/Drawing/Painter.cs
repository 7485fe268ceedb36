using System.Numerics;
using SkiaSharp;

namespace Engine;

/// Draws on a Skia canvas what the drawables ask for.
public sealed class Painter
{
    public SKCanvas Canvas { get; internal set; } = null!;

    /// The product of all alphas above the drawable that is being drawn.
    public float Alpha { get; internal set; } = 1;

    /// Leads from the space of the object that is being drawn (in pixels of art, y up) to pixels of the screen.
    public Matrix3x2 ToScreen { get; internal set; }
}
