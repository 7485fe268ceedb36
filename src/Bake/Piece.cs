namespace Bake;

/// One picture on a page. Sizes and places are in drawing units.
sealed record Piece(string Name, SKBitmap Pixels, SKSize Size, SKPoint Origin, float[]? Slice = null)
{
    public SKPointI Place { get; set; }
}

/// What one source file became.
sealed record Sheet(string Path, float Scale, Piece[] Pieces, Skeleton? Skeleton = null)
{
    /// Alone on its page, without a border: it can repeat sideways.
    public bool Alone { get; init; }
    public string Folder => Path[..Path.IndexOf('/')];
}
