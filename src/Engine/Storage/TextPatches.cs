namespace Engine;

/// <summary>
/// The pieces by which a record's text differs from the one before. Each applies to the text that the one before it has left.
/// Which bytes belong together is guessed: a wrong guess only makes the pieces longer.
/// </summary>
ref struct TextPatches(ReadOnlySpan<byte> before, ReadOnlySpan<byte> now)
{
    /// <summary>So many equal bytes in a row count as the same place in both texts. Fewer wouldn't be worth a piece of their own.</summary>
    const int Alike = 24;

    /// <summary>Values that may have changed side by side.</summary>
    const int MostValues = 32;

    readonly ReadOnlySpan<byte> before = before, now = now;
    int old, young;

    /// <summary>Where the piece begins, and how much of the text stays behind it.</summary>
    public int Start, End;
    public ReadOnlySpan<byte> Piece;

    public bool Next()
    {
        var same = before[old..].CommonPrefixLength(now[young..]);
        (old, young) = (old + same, young + same);
        if (old == before.Length && young == now.Length) return false;
        var (gone, come) = Difference(before[old..], now[young..]);
        Start = young;
        Piece = now.Slice(young, come);
        (old, young) = (old + gone, young + come);
        End = before.Length - old;
        return true;
    }

    /// <summary>How much of each is not in the other.</summary>
    static (int, int) Difference(ReadOnlySpan<byte> a, ReadOnlySpan<byte> b)
    {
        if (a.Length > Alike && b.Length > Alike)
        {
            var changed = AfterValues(a, b);
            if (changed != default) return changed;
            if (b.IndexOf(a[..Alike]) is > 0 and var come) return (0, come);
            if (a.IndexOf(b[..Alike]) is > 0 and var gone) return (gone, 0);
        }
        var end = CommonEnd(a, b);
        return (a.Length - end, b.Length - end);
    }

    static (int, int) AfterValues(ReadOnlySpan<byte> a, ReadOnlySpan<byte> b)
    {
        var (x, y) = (-1, -1);
        for (var value = 0; value < MostValues; value++)
        {
            x = ValueEnd(a, x + 1);
            y = ValueEnd(b, y + 1);
            if (x + Alike > a.Length || y + Alike > b.Length) break;
            if (a.Slice(x, Alike).SequenceEqual(b.Slice(y, Alike))) return (x, y);
        }
        return default;
    }

    static int ValueEnd(ReadOnlySpan<byte> text, int start) =>
        start < text.Length && text[start..].IndexOfAny(",]}"u8) is >= 0 and var length ? start + length : text.Length;

    static int CommonEnd(ReadOnlySpan<byte> a, ReadOnlySpan<byte> b)
    {
        var (same, most) = (0, Math.Min(a.Length, b.Length));
        while (same < most)
        {
            var half = (same + most + 1) / 2;
            if (a[^half..^same].SequenceEqual(b[^half..^same])) same = half;
            else most = half - 1;
        }
        return same;
    }
}
