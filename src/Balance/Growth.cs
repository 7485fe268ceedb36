namespace Balance;

/// <summary>How everything grows: heroes, gear and monsters share one curve, so that they keep pace.</summary>
static class Growth
{
    /// <summary>A share each level: much at first, little in the long run, half of the way at the turn.</summary>
    const double First = 0.05, Last = 0.004, Turn = 80;

    /// <summary>The factor at a level, counted from 0.</summary>
    public static double At(int level) =>
        Enumerable.Range(0, level).Aggregate(1.0,
            (factor, passed) => factor * (1 + Last + (First - Last) / (1 + Math.Pow(passed / Turn, 4))));

    /// <summary>Behind the ordinary road each level and each piece of gear takes longer than the one before: four more roads wait there.</summary>
    const double LongRoad = 50;

    public static double Long(int level) => Math.Max(1, level / LongRoad);

    /// <summary>On top of that, prices rise towards so many times the first one; half of the way is done at this level.</summary>
    public static double Rise(int level, double times, double half) => 1 + (times - 1) * level / (level + half);
}
