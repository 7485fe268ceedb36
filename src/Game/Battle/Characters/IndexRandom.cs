namespace Game;

/// <summary>One choice and how likely it is beside the others.</summary>
public sealed class IndexRandom
{
    public int index;
    public float random = 1;

    /// <summary>Chooses by weight among those that may come now; nothing when none may.</summary>
    public static int? Draw(IReadOnlyList<IndexRandom> entries, Predicate<int> admits)
    {
        var left = 0f;
        foreach (var entry in entries)
            if (admits(entry.index)) left += entry.random;
        left = RandNumber.Random(0, left);
        foreach (var entry in entries)
        {
            if (!admits(entry.index)) continue;
            left -= entry.random;
            if (left <= 0) return entry.index;
        }
        return null;
    }
}
