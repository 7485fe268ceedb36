using System.Numerics;
using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Engine;

/// <summary>Draws on a Skia canvas what the drawables ask for. Neighbours that share an image go out together.</summary>
public sealed partial class Painter
{
    const int MostVertices = 16384;
    /// <summary>Smaller copies of an image are read where so many of its pixels fall on one of the screen.</summary>
    const float ManyTexels = 5;
    /// <summary>Spots of light need no smaller copies.</summary>
    const int Small = 64;

    readonly SKPoint[] places = new SKPoint[MostVertices], texels = new SKPoint[MostVertices];
    readonly SKColor[] colours = new SKColor[MostVertices];
    readonly ushort[] corners = new ushort[MostVertices * 3];
    int vertexCount, cornerCount;

    readonly ConditionalWeakTable<SKImage, SKPaint> plainPaints = [], shrinkingPaints = [];
    readonly SKPaint plain = new() { Color = SKColors.White };
    SKImage? image;
    bool shrinks;
    SKColorFilter? filter;
    readonly SKRoundRect round = new();

    SKCanvas canvas = null!;
    SKMatrix below;
    bool matrixSet, onCard;

    /// <summary>The product of all alphas above the drawable that is being drawn, its own included.</summary>
    public float Alpha { get; internal set; } = 1;

    /// <summary>Leads from the space of the object that is being drawn (in pixels of art, y up) to pixels of the screen.</summary>
    public Matrix3x2 ToScreen { get; internal set; }

    /// <summary>The same from places in the scene.</summary>
    internal Matrix3x2 SceneToScreen { get; set; }

    /// <summary>Of the picture on the screen, in pixels.</summary>
    internal Vector2 Size { get; private set; }

    /// <summary>Changes the colours of what follows, until the next drawable. It ends a batch: for short flashes.</summary>
    public SKColorFilter? Filter
    {
        get => filter;
        set
        {
            if (filter == value) return;
            Flush();
            filter = value;
        }
    }

    internal void Begin(SKCanvas on, Vector2 size)
    {
        if (canvas != on) onCard = on.Context != null;
        canvas = on;
        Size = size;
        below = on.TotalMatrix;
        matrixSet = false;
    }

    /// <summary>A graphics card draws, not the processor.</summary>
    internal bool OnCard => onCard;

    /// <summary>From pixels of the picture to those of the canvas.</summary>
    internal SKMatrix Below => below;

    /// <summary>Draws on another canvas from here on. Answers with the one before.</summary>
    internal SKCanvas Turn(SKCanvas to, SKMatrix below)
    {
        Flush();
        var old = canvas;
        canvas = to;
        this.below = below;
        canvas.SetMatrix(below);
        return old;
    }

    /// <summary>Pixel for pixel.</summary>
    internal void Put(SKImage from, SKRectI place)
    {
        Flush();
        canvas.SetMatrix(SKMatrix.Identity);
        canvas.DrawImage(from, new SKRect(0, 0, place.Width, place.Height), place, new SKSamplingOptions(SKFilterMode.Nearest));
        canvas.SetMatrix(below);
    }

    /// <summary>The canvas itself for shapes and text, in pixels of art. As everywhere in Skia, y runs down.</summary>
    public SKCanvas Shapes(float scale = 1)
    {
        Flush();
        Place(Matrix3x2.CreateScale(scale, -scale) * ToScreen);
        return canvas;
    }

    void Place(in Matrix3x2 m)
    {
        canvas.SetMatrix(below.PreConcat(new(m.M11, m.M21, m.M31, m.M12, m.M22, m.M32, 0, 0, 1)));
        matrixSet = true;
    }

    /// <summary>Draws what has been gathered.</summary>
    public void Flush()
    {
        if (matrixSet) canvas.SetMatrix(below);
        matrixSet = false;
        if (cornerCount == 0) return;
        var paint = image == null ? plain : Paint(image, shrinks);
        paint.ColorFilter = filter;
        NativeVertices.Draw(canvas, places, image == null ? null : texels, colours, vertexCount, corners, cornerCount, paint);
        vertexCount = cornerCount = 0;
    }

    SKPaint Paint(SKImage from, bool shrinks) => shrinks
        ? shrinkingPaints.GetValue(from, static i => Paint(i, SKMipmapMode.Linear))
        : plainPaints.GetValue(from, static i => Paint(i, SKMipmapMode.None));

    /// <summary>A paint would keep its image.</summary>
    internal void Forget(SKImage old)
    {
        foreach (var paints in (ReadOnlySpan<ConditionalWeakTable<SKImage, SKPaint>>)[plainPaints, shrinkingPaints])
            if (paints.TryGetValue(old, out var paint))
            {
                paints.Remove(old);
                paint.Dispose();
            }
        if (image == old) image = null;
    }

    static SKPaint Paint(SKImage from, SKMipmapMode smaller) =>
        new()
        {
            Shader = from.ToShader(SKShaderTileMode.Clamp, SKShaderTileMode.Clamp, new SKSamplingOptions(SKFilterMode.Linear, smaller),
                SKMatrix.CreateScale(Page.PixelsIn(from), Page.PixelsIn(from))),
        };

    bool Shrinks(SKImage from, float texelsPerPixel) => onCard || from.Width > Small && texelsPerPixel > ManyTexels * Page.PixelsIn(from) * Page.PixelsIn(from);

    /// <summary>Makes room for a mesh on this image (none: plain colour); answers with the number of its first vertex.</summary>
    int Reserve(SKImage? on, int vertices, int indices, float texelsPerPixel = 1)
    {
        // A graphics card picks the smaller copies for free; the processor is slower with them.
        var shrink = on != null && Shrinks(on, texelsPerPixel);
        if (on != image || shrink != shrinks || vertexCount + vertices > MostVertices || cornerCount + indices > corners.Length) Flush();
        image = on;
        shrinks = shrink;
        return vertexCount;
    }

    /// <summary>Cuts off what is drawn outside a box in the space of the object being drawn, until `EndClip`.</summary>
    internal void Clip(Vector2 low, Vector2 high, float corner)
    {
        Flush();
        canvas.Save();
        var box = new SKRect(low.X, -high.Y, high.X, -low.Y);
        if (corner == 0) Shapes().ClipRect(box, SKClipOperation.Intersect, antialias: false);
        else
        {
            round.SetRect(box, corner, corner);
            Shapes().ClipRoundRect(round, SKClipOperation.Intersect, antialias: true);
        }
    }

    internal void EndClip()
    {
        Flush();
        canvas.Restore();
    }
}
