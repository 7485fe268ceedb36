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
}
