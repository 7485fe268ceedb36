using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>One picture of an atlas.</summary>
/// <param name="Pixels">Its place in the atlas's image.</param>
/// <param name="Size">In drawing units.</param>
/// <param name="Origin">The point to pin, in units from the upper left corner; it may lie outside.</param>
/// <param name="Slice">What keeps its size when the picture is stretched.</param>
[Asset]
public sealed record Region(Atlas Atlas, string Name, SKRectI Pixels, float PixelsPerUnit, Vector2 Size, Vector2 Origin, Borders Slice)
{
    /// <summary>Its lower left corner, seen from its pin, y up.</summary>
    public Vector2 Low => new(-Origin.X, Origin.Y - Size.Y);
}

/// <summary>Widths along the four sides.</summary>
public readonly record struct Borders(float Left, float Top, float Right, float Bottom);
