namespace Content;

/// <summary>The road on the map, which is the same in all lands. 0 is the middle of the screen.</summary>
static class LampRoad
{
    /// <summary>The places of the lamps' feet. The last one is the middle of the boss.</summary>
    public static readonly Vector2[] Lamps =
    [
        new(-505, -168), new(-362, -200), new(-215, -176), new(-68, -204), new(80, -178), new(228, -204), new(376, -168),
        new(496, -72), new(352, -16), new(206, -42), new(60, -8), new(-88, -36), new(-236, -6), new(-372, 52), new(0, 188),
    ];

    static readonly Vector2 Camp = new(-680, -190);

    /// <summary>The points where the road bends between this lamp and the next.</summary>
    static Vector2[] Bends(int lamp) => lamp switch
    {
        6 => [new(468, -132)],
        13 => [new(-400, 92), new(-300, 118), new(-150, 112), new(-40, 122)],
        _ => [],
    };

    const float Apart = 25, BesideLamp = 50, BesideBoss = 62;
    const int Steps = 64;

    /// <summary>Stepping stones from a lamp to the next one.</summary>
    public static List<Vector2> Stones(int lamp)
    {
        var (before, behind) = (lamp > 0 ? Lamps[lamp - 1] : Camp, Lamps[Math.Min(lamp + 2, Lamps.Length - 1)]);
        Vector2[] way = [before, Lamps[lamp], .. Bends(lamp), Lamps[lamp + 1], behind];
        var path = new List<Vector2>();
        for (var i = 1; i < way.Length - 2; i++)
            for (var step = 0; step < Steps; step++)
                path.Add(Between(way[i - 1], way[i], way[i + 1], way[i + 2], (float)step / Steps));
        var gap = lamp + 2 == Lamps.Length ? BesideBoss : BesideLamp;
        path.RemoveAll(place => Vector2.Distance(place, Lamps[lamp]) < BesideLamp || Vector2.Distance(place, Lamps[lamp + 1]) < gap);
        return Spread(path);
    }

    /// <summary>Places stones evenly along the way.</summary>
    static List<Vector2> Spread(List<Vector2> path)
    {
        var length = path.Zip(path.Skip(1), Vector2.Distance).Sum();
        var apart = length / MathF.Max(1, MathF.Round(length / Apart));
        var (stones, walked) = (new List<Vector2> { path[0] }, 0f);
        for (var i = 1; i < path.Count; i++)
        {
            walked += Vector2.Distance(path[i - 1], path[i]);
            if (walked < apart * stones.Count - 0.5f) continue;
            stones.Add(path[i]);
        }
        return stones;
    }

    /// <summary>A smooth way from b to c, between their neighbours.</summary>
    static Vector2 Between(Vector2 a, Vector2 b, Vector2 c, Vector2 d, float t) =>
        (2 * b + (c - a) * t + (2 * a - 5 * b + 4 * c - d) * t * t + (3 * b - a - 3 * c + d) * t * t * t) / 2;
}
