/*
 * Draws a source and returns its sheet of cropped or fixed-size pieces, which later get their
 * place on a page. Cut chooses the way by the root's attributes: data-body leads to Figure,
 * data-cell or a group's data-size to Family, and anything else to Whole. Figure and Whole draw on
 * a larger area than needed and trim it with Bounds and Crop, while Family keeps the size that the
 * drawing states. Groups are drawn in parallel through Baker.Run, which keeps their order.
 */
namespace Bake;

/// <summary>Cuts a drawing into its pieces: a figure's parts, a family's cells, or one whole picture.</summary>
static class Cutter
{
    /// <summary>How far a part may reach beyond the drawing's view.</summary>
    const float Reach = 100;

    public static Sheet Cut(Source source, Bodies bodies)
    {
        // The first folder of the path decides the pixels per drawing unit, so the path must
        // contain a '/'.
        var scale = source.Path[..source.Path.IndexOf('/')] switch
        {
            "Figures" or "Effects" => 1.6f,
            "Maps" => 1.5f,
            _ => 2f,
        };
        if (source.Root.Attribute("data-body") is not null) return Figure(source, bodies, scale);
        var cell = source.Numbers(source.Root, "data-cell", 2);
        return cell is not null || source.Groups.Any(g => g.Attribute("data-size") is not null)
            ? Family(source, cell, scale)
            : Whole(source, scale);
    }

    static Sheet Figure(Source source, Bodies bodies, float scale)
    {
        // Comes before the drawing because its constructor checks that each group has an id, a
        // bone and a pivot; the id and the pivot are taken below without another check.
        var skeleton = new Skeleton(source, bodies);
        var view = source.View;
        view.Inflate(Reach, Reach);
        var pieces = Baker.Run(source.Groups, group =>
        {
            var name = group.Attribute("id")!.Value;
            var drawn = source.Draw(group, view, scale);
            if (Bounds(drawn) is not { } box) throw source.Fault(group, $"\"{name}\" is empty");
            var pivot = skeleton.Pivot(name);
            // The pivot is moved from drawing units to units from the crop's corner. With scale
            // 1.6, view.Left -100, box.Left 160 and a pivot at x 50, the origin is 50 + 100 - 160
            // / 1.6 = 50.
            return new Piece(name, Crop(drawn, box), new(box.Width / scale, box.Height / scale),
                new(pivot.X - view.Left - box.Left / scale, pivot.Y - view.Top - box.Top / scale));
        });
        return new(source.Path, scale, pieces, skeleton);
    }

    static Sheet Family(Source source, float[]? cell, float scale)
    {
        var pieces = Baker.Run(source.Groups, group =>
        {
            var name = group.Attribute("id")?.Value ?? throw source.Fault(group, "a piece has no id");
            var size = source.Numbers(group, "data-size", 2) ?? cell ?? throw source.Fault(group, $"\"{name}\" has no data-size");
            var origin = source.Numbers(group, "data-origin", 2) ?? [size[0] / 2, size[1] / 2];
            // The transform only spreads the cells out over the drawing; without it the group lies
            // at 0,0, where the cell's view begins.
            group.SetAttributeValue("transform", null);
            return new Piece(name, source.Draw(group, SKRect.Create(size[0], size[1]), scale), new(size[0], size[1]),
                new(origin[0], origin[1]), source.Numbers(group, "data-slice", 4));
        });
        return new(source.Path, scale, pieces);
    }

    /// <summary>Empty rows above and below are left out; the origin still says where the drawing's corner was.</summary>
    static Sheet Whole(Source source, float scale)
    {
        var drawn = source.Draw(null, source.View, scale);
        if (Bounds(drawn) is not { } box) throw source.Fault(source.Root, "the drawing is empty");
        // Columns stay even when empty, since the full width is what repeats sideways. With 30
        // empty rows cut off at scale 2, the origin's y becomes -15.
        var rows = new SKRectI(0, box.Top, drawn.Width, box.Bottom);
        var piece = new Piece(source.Name, Crop(drawn, rows), new(rows.Width / scale, rows.Height / scale), new(0, -rows.Top / scale));
        return new(source.Path, scale, [piece]) { Alone = true };
    }

    /// <summary>The pixels drawn on, with one clear pixel around them that keeps edges smooth when the part turns.</summary>
    static SKRectI? Bounds(SKBitmap drawn)
    {
        // These starting values lose against the first row with a pixel in it; a bottom still at
        // -1 means that nothing was drawn.
        int left = drawn.Width, right = -1, top = drawn.Height, bottom = -1;
        var pixels = System.Runtime.InteropServices.MemoryMarshal.Cast<byte, uint>(drawn.GetPixelSpan());
        for (var y = 0; y < drawn.Height; y++)
        {
            var row = pixels.Slice(y * drawn.Width, drawn.Width);
            var first = row.IndexOfAnyExcept(0u);
            if (first < 0) continue;
            left = Math.Min(left, first);
            right = Math.Max(right, row.LastIndexOfAnyExcept(0u));
            top = Math.Min(top, y);
            bottom = y;
        }
        if (bottom < 0) return null;
        // Right and bottom are exclusive, hence + 2: one to pass the last pixel, one for the clear
        // border. Pixels 10 to 20 give 9 to 22, which is 13 wide. The bitmap's edges limit it.
        return new(Math.Max(left - 1, 0), Math.Max(top - 1, 0), Math.Min(right + 2, drawn.Width), Math.Min(bottom + 2, drawn.Height));
    }

    /// <summary>
    /// Takes over the bitmap: it is disposed here, so callers must read what they need from it
    /// before.
    /// </summary>
    static SKBitmap Crop(SKBitmap drawn, SKRectI box)
    {
        var part = new SKBitmap(drawn.Info.WithSize(box.Width, box.Height));
        for (var y = 0; y < box.Height; y++)
            drawn.GetPixelSpan().Slice((box.Top + y) * drawn.RowBytes + box.Left * 4, box.Width * 4).CopyTo(part.GetPixelSpan()[(y * part.RowBytes)..]);
        drawn.Dispose();
        return part;
    }
}
