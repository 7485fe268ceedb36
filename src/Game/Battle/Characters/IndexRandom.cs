namespace Game;

/// One choice and how likely it is beside the others.
public sealed class IndexRandom
{
    public int index;
    public float random = 1;

    /// Turns the weights into running sums: the first one that a draw up to the last sum doesn't pass is chosen.
    public static void Init(List<IndexRandom> entries)
    {
        var sum = 0f;
        foreach (var entry in entries) entry.random = sum += entry.random;
    }
}
