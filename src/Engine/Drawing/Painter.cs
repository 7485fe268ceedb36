using System.Numerics;
using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Engine;

/// <summary>Draws on a Skia canvas what the drawables ask for. Neighbours that share an image go out together.</summary>
public sealed partial class Painter
{
    const int MostVertices = 16384;

    readonly SKPoint[] places = new SKPoint[MostVertices], texels = new SKPoint[MostVertices];
    readonly SKColor[] colours = new SKColor[MostVertices];
    readonly ushort[] corners = new ushort[MostVertices * 3];
    int vertexCount, cornerCount;

    readonly ConditionalWeakTable<Image, SKPaint> plainPaints = [], cardPaints = [];
    readonly SKPaint plain = new() { Color = SKColors.White };
    Image? image;
    SKColorFilter? filter;
    readonly SKRoundRect round = new();

    SKCanvas canvas = null!;
    SKMatrix below;
    bool matrixSet;

    /// <summary>The product of all alphas above the drawable that is being drawn, its own included.</summary>
    public float Alpha { get; internal set; } = 1;

    /// <summary>Leads from the space of the object that is being drawn (in pixels of art, y up) to pixels of the screen.</summary>
    public Matrix3x2 ToScreen { get; internal set; }

    /// <summary>The same from places in the scene.</summary>
    internal Matrix3x2 SceneToScreen { get; set; }

    /// <summary>Of the picture on the screen, in pixels.</summary>
    internal Vector2 Size { get; private set; }

    /// <summary>A graphics card draws, not the processor.</summary>
    internal bool OnCard { get; private set; }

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

    /// <summary>Where the picture lies between the last two steps: 1 is the last one.</summary>
    internal float Share { get; private set; }

    internal void Begin(SKCanvas on, in View view)
    {
        if (canvas != on) OnCard = on.Context != null;
        canvas = on;
        (Size, Share) = (view.Size, view.Share);
        below = on.TotalMatrix;
        matrixSet = false;
    }

    /// <summary>Leads from the given space to the canvas, until the next flush. As everywhere in Skia, y runs down.</summary>
    void Place(in Matrix3x2 m)
    {
        canvas.SetMatrix(below.PreConcat(new(m.M11, m.M21, m.M31, m.M12, m.M22, m.M32, 0, 0, 1)));
        matrixSet = true;
    }

    /// <summary>Draws what has been gathered.</summary>
    internal void Flush()
    {
        if (matrixSet) canvas.SetMatrix(below);
        matrixSet = false;
        if (cornerCount == 0) return;
        var paint = image == null ? plain : Paint(image);
        paint.ColorFilter = filter;
        NativeVertices.Draw(canvas, places, image == null ? null : texels, colours, vertexCount, corners, cornerCount, paint);
        vertexCount = cornerCount = 0;
    }

    /// <summary>Makes room for a mesh on this image (none: plain colour); answers with the number of its first vertex.</summary>
    int Reserve(Image? on, int vertices, int indices)
    {
        if (on != image || vertexCount + vertices > MostVertices || cornerCount + indices > corners.Length) Flush();
        image = on;
        return vertexCount;
    }

    /// <summary>A graphics card reads smaller copies of the image for free where it shrinks; the processor would be slower.</summary>
    SKPaint Paint(Image from) => OnCard
        ? cardPaints.GetValue(from, static i => Paint(i, SKMipmapMode.Linear))
        : plainPaints.GetValue(from, static i => Paint(i, SKMipmapMode.None));

    static SKPaint Paint(Image from, SKMipmapMode smaller)
    {
        var sampling = new SKSamplingOptions(SKFilterMode.Linear, smaller);
        var size = SKMatrix.CreateScale(from.Coarseness, from.Coarseness);
        return new() { Shader = from.Pixels.ToShader(SKShaderTileMode.Clamp, SKShaderTileMode.Clamp, sampling, size) };
    }

    /// <summary>A paint would keep its image.</summary>
    internal void Forget(Image old)
    {
        foreach (var paints in (ReadOnlySpan<ConditionalWeakTable<Image, SKPaint>>)[plainPaints, cardPaints])
            if (paints.TryGetValue(old, out var paint))
            {
                paints.Remove(old);
                paint.Dispose();
            }
        if (image == old) image = null;
    }
}
