/*
 * Writes the format number, the length of the index, the index itself and then the packed strips
 * of the pages. The index is built by the Describe methods: page sizes and strip lengths first,
 * then each sheet with its pieces and, for figures, its skeleton. Values carry no names or tags,
 * so their order and types are the format, and a change here needs the same change in the reader.
 */
namespace Bake;

/// <summary>Writes what Engine.ArtLibrary reads: descriptions first, then the pages.</summary>
static class PackFile
{
    /// <summary>Goes up together with the reader's.</summary>
    const int Format = 3;

    public static void Write(BinaryWriter to, List<Page> pages, byte[][][] pixels)
    {
        // Kept in memory first, because its length is written ahead of it.
        var index = new MemoryStream();
        Describe(new(index), pages, pixels);
        to.Write(Format);
        to.Write((int)index.Length);
        to.Write(index.ToArray());
        foreach (var strip in pixels.SelectMany(page => page)) to.Write(strip);
    }

    static void Describe(BinaryWriter to, List<Page> pages, byte[][][] pixels)
    {
        to.Write(pages.Count);
        for (var i = 0; i < pages.Count; i++)
        {
            to.Write(pages[i].Width);
            to.Write(pages[i].Height);
            to.Write(Page.StripRows);
            to.Write(pixels[i].Length);
            // Strips are written later in this same order without separators, so adding up these
            // lengths tells where each one begins.
            foreach (var strip in pixels[i]) to.Write(strip.Length);
        }
        // The page number is taken before sorting, as it must stay the page's index in the list
        // above.
        var sheets = pages.SelectMany((page, number) => page.Sheets.Select(sheet => (sheet, number))).OrderBy(s => s.sheet.Path, StringComparer.Ordinal).ToList();
        to.Write(sheets.Count);
        foreach (var (sheet, page) in sheets)
        {
            to.Write(sheet.Path);
            to.Write(page);
            to.Write(sheet.Scale);
            to.Write(sheet.Pieces.Length);
            foreach (var piece in sheet.Pieces) Describe(to, piece);
            to.Write(sheet.Skeleton is not null);
            if (sheet.Skeleton is { } skeleton) Describe(to, skeleton);
        }
    }

    static void Describe(BinaryWriter to, Piece piece)
    {
        to.Write(piece.Name);
        to.Write(piece.Place.X);
        to.Write(piece.Place.Y);
        to.Write(piece.Pixels.Width);
        to.Write(piece.Pixels.Height);
        to.Write(piece.Size.Width);
        to.Write(piece.Size.Height);
        to.Write(piece.Origin.X);
        to.Write(piece.Origin.Y);
        // Four zeros stand for no slice, so that each piece has the same number of values.
        foreach (var border in piece.Slice ?? [0, 0, 0, 0]) to.Write(border);
    }

    /// <summary>The game's y goes up, a drawing's down.</summary>
    static void Describe(BinaryWriter to, Skeleton skeleton)
    {
        var root = skeleton.Bones[0];
        to.Write(skeleton.Body.Name);
        // Ratio of this figure's first bone height to that of the clips: a pivot at y -90 and a
        // body height of 100 give 0.9. Height 0 gives 1, so clips aren't scaled.
        to.Write(skeleton.Body.Height > 0 ? -root.Pivot.Y / skeleton.Body.Height : 1);
        to.Write(skeleton.Bones.Count);
        foreach (var bone in skeleton.Bones)
        {
            // Places are told from the parent's pivot, and the first level from 0,0. Swapping the
            // order for y flips it: a parent at -50 and a child at -80 give 30 upwards.
            var from = bone.Parent < 0 ? default : skeleton.Bones[bone.Parent].Pivot;
            to.Write(bone.Name);
            to.Write(bone.Parent);
            to.Write(bone.Pivot.X - from.X);
            to.Write(from.Y - bone.Pivot.Y);
            to.Write(bone.Tip is { } x ? x.X - bone.Pivot.X : 0);
            to.Write(bone.Tip is { } y ? bone.Pivot.Y - y.Y : 0);
            // Tells a missing tip from one that lies at 0,0 from the pivot.
            to.Write(bone.Tip is not null);
            to.Write(bone.Drawn);
        }
    }
}
