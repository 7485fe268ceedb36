namespace Balance;

/// <summary>The growth of heroes, gear and monsters. They share one curve, so that they keep pace.</summary>
static class Growth
{
    /// <summary>The growth of a level as a share: much at first, little in the long run, and half of the way down at `Turn`.</summary>
    const double First = 0.05, Last = 0.0065, Turn = 80;

    /// <summary>The factor at a level, counted from 0.</summary>
    public static double At(int level) =>
        Enumerable.Range(0, level).Aggregate(1.0,
            (factor, passed) => factor * (1 + Last + (First - Last) / (1 + Math.Pow(passed / Turn, 4))));

    /// <summary>After the campaign on the normal difficulty each level and piece of gear takes longer than the one before, as four more difficulties follow.</summary>
    const double LongRoad = 50, Slower = 0.24;

    public static double Long(int level) => 1 + Math.Max(level - LongRoad, 0) * Slower;

    /// <summary>Prices also rise towards `times` their first value. Half of that is reached at the level `half`.</summary>
    public static double Rise(int level, double times, double half) => 1 + (times - 1) * level / (level + half);
}
