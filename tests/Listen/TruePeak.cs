/// <summary>The highest point of the wave that a speaker draws through the samples: it may lie between two of them.</summary>
static class TruePeak
{
    const int Between = 4, Reach = 12;

    static readonly float[][] Shares = [.. Enumerable.Range(0, Between).Select(Weights)];

    static float[] Weights(int place) =>
        [.. Enumerable.Range(1 - Reach, 2 * Reach).Select(at => Weight((double)place / Between - at))];

    static float Weight(double away) => away == 0 ? 1
        : (float)(Math.Sin(Math.PI * away) / (Math.PI * away) * (0.5 + 0.5 * Math.Cos(Math.PI * away / Reach)));

    /// <summary>In decibels.</summary>
    public static double Of(short[] stereo)
    {
        float highest = 1;
        foreach (var sample in stereo) highest = Math.Max(highest, Math.Abs((float)sample));
        // Only beside a loud sample can there be anything higher.
        var near = highest / 2;
        for (var i = 2 * Reach; i < stereo.Length - 2 * Reach; i++)
        {
            if (Math.Abs((float)stereo[i]) < near) continue;
            foreach (var shares in Shares)
            {
                var sum = 0f;
                for (var tap = 0; tap < shares.Length; tap++) sum += shares[tap] * stereo[i + 2 * (tap + 1 - Reach)];
                highest = Math.Max(highest, Math.Abs(sum));
            }
        }
        return 20 * Math.Log10(highest / short.MaxValue);
    }
}
