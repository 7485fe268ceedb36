namespace Bake;

/// <summary>One picture on a page. Sizes and places are in drawing units.</summary>
sealed record Piece(string Name, SKBitmap Pixels, SKSize Size, SKPoint Origin, float[]? Slice = null)
{
    public SKPointI Place { get; set; }
}

/// <summary>What one source file became.</summary>
sealed record Sheet(string Path, float Scale, Piece[] Pieces, Skeleton? Skeleton = null)
{
    /// <summary>Alone on its page, without a border: it can repeat sideways.</summary>
    public bool Alone { get; init; }
    public string Folder => Path[..Path.IndexOf('/')];
}
