namespace Game;

/// <summary>The game's random draws, all from the dice of the running game.</summary>
public static class RandNumber
{
    /// <summary>The upper end is left out, unless both are equal.</summary>
    public static int Random(int inclusiveMin, int exclusiveMax)
    {
        ArgumentOutOfRangeException.ThrowIfLessThan(exclusiveMax, inclusiveMin);
        return Dice.Between(inclusiveMin, exclusiveMax);
    }

    public static float Random(float inclusiveMin, float inclusiveMax) => Dice.Between(inclusiveMin, inclusiveMax);

    public static float Random01() => Dice.Roll();

    public static T Draw<T>(IReadOnlyList<T> rows, Func<T, float> weigh) => rows[Draw(rows.Select(weigh))];

    /// <summary>Draws an index. One with twice the weight comes twice as often.</summary>
    public static int Draw(IEnumerable<float> weights)
    {
        List<float> all = [.. weights];
        var left = Random01() * all.Sum();
        for (var i = 0; i < all.Count; i++)
        {
            left -= all[i];
            if (left < 0) return i;
        }
        // Rounding errors may leave none drawn: then it is the last one with a weight.
        return Math.Max(all.FindLastIndex(static weight => weight > 0), 0);
    }
}
