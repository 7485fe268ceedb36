/*
 * Copies the used front part of the painter's long arrays into a Skia vertices object, draws it
 * and releases it, all within one call.
 */
using System.Runtime.InteropServices;
using SkiaSharp;

namespace Engine;

/// <summary>Skia's own entry points for triangles: they take parts of arrays that are kept, and leave no garbage.</summary>
static unsafe partial class NativeVertices
{
    const string Skia = "libSkiaSharp";

    public static void Draw(SKCanvas canvas, SKPoint[] places, SKPoint[]? texels, SKColor[] colours, int count,
        ushort[] corners, int cornerCount, SKPaint paint)
    {
        nint vertices;
        // The arrays need to stay pinned only while Skia copies them. Null `texels` become a null
        // pointer, so the mesh has no texture places.
        fixed (SKPoint* p = places, t = texels)
        fixed (SKColor* c = colours)
        fixed (ushort* i = corners)
            vertices = Copy(SKVertexMode.Triangles, count, p, t, c, cornerCount, i);
        Draw(canvas.Handle, vertices, SKBlendMode.Modulate, paint.Handle);
        // The copy came with one reference, held here; without this each flush would leak native
        // memory.
        Release(vertices);
    }

    [LibraryImport(Skia, EntryPoint = "sk_vertices_make_copy")]
    private static partial nint Copy(SKVertexMode mode, int count, SKPoint* places, SKPoint* texels,
        SKColor* colours, int cornerCount, ushort* corners);

    [LibraryImport(Skia, EntryPoint = "sk_canvas_draw_vertices")]
    private static partial void Draw(nint canvas, nint vertices, SKBlendMode mode, nint paint);

    [LibraryImport(Skia, EntryPoint = "sk_vertices_unref")]
    private static partial void Release(nint vertices);
}
