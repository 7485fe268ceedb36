using System.Numerics;
using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Engine;

/// Draws on a Skia canvas what the drawables ask for. Neighbours that share an image go out together.
public sealed partial class Painter
{
    const int MostVertices = 16384;
    static readonly SKSamplingOptions Smooth = new(SKFilterMode.Linear, SKMipmapMode.Linear);

    readonly SKPoint[] places = new SKPoint[MostVertices], texels = new SKPoint[MostVertices];
    readonly SKColor[] colours = new SKColor[MostVertices];
    readonly ushort[] corners = new ushort[MostVertices * 3];
    int vertexCount, cornerCount;

    readonly ConditionalWeakTable<SKImage, SKPaint> paints = [], repeating = [];
    readonly SKPaint plain = new() { Color = SKColors.White };
    SKImage? image;
    bool repeats;
    SKColorFilter? filter;

    SKCanvas canvas = null!;
    SKMatrix below;
    bool matrixSet;

    /// The product of all alphas above the drawable that is being drawn, its own included.
    public float Alpha { get; internal set; } = 1;

    /// Leads from the space of the object that is being drawn (in pixels of art, y up) to pixels of the screen.
    public Matrix3x2 ToScreen { get; internal set; }

    /// The same from places in the scene.
    internal Matrix3x2 SceneToScreen { get; set; }

    /// Of the picture on the screen, in pixels.
    internal Vector2 Size { get; private set; }

    /// Changes the colours of what follows, until the next drawable. It ends a batch: for short flashes.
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
        (canvas, Size) = (on, size);
        below = on.TotalMatrix;
        matrixSet = false;
    }

    /// The canvas itself for shapes and text, in pixels of art. As everywhere in Skia, y runs down.
    public SKCanvas Shapes(float scale = 1)
    {
        Flush();
        var own = Matrix3x2.CreateScale(scale, -scale) * ToScreen;
        canvas.SetMatrix(below.PreConcat(new(own.M11, own.M21, own.M31, own.M12, own.M22, own.M32, 0, 0, 1)));
        matrixSet = true;
        return canvas;
    }

    /// Draws what has been gathered.
    public void Flush()
    {
        if (matrixSet) canvas.SetMatrix(below);
        matrixSet = false;
        if (cornerCount == 0) return;
        var paint = image == null ? plain
            : repeats ? repeating.GetValue(image, static i => Paint(i, SKShaderTileMode.Repeat))
            : paints.GetValue(image, static i => Paint(i, SKShaderTileMode.Clamp));
        paint.ColorFilter = filter;
        NativeVertices.Draw(canvas, places, image == null ? null : texels, colours, vertexCount, corners, cornerCount, paint);
        vertexCount = cornerCount = 0;
    }

    static SKPaint Paint(SKImage image, SKShaderTileMode sideways) =>
        new() { Shader = image.ToShader(sideways, SKShaderTileMode.Clamp, Smooth) };

    /// Makes room for a mesh on this image (none: plain colour); answers with the number of its first vertex.
    int Reserve(SKImage? on, int vertices, int indices, bool repeat = false)
    {
        if (on != image || repeat != repeats || vertexCount + vertices > MostVertices || cornerCount + indices > corners.Length) Flush();
        (image, repeats) = (on, repeat);
        return vertexCount;
    }

    /// Cuts off what is drawn outside a box in the space of the object being drawn, until `EndClip`.
    internal void Clip(Vector2 low, Vector2 high)
    {
        Flush();
        canvas.Save();
        Shapes().ClipRect(new(low.X, -high.Y, high.X, -low.Y), SKClipOperation.Intersect, antialias: false);
    }

    internal void EndClip()
    {
        Flush();
        canvas.Restore();
    }
}
