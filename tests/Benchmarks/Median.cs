using System.Diagnostics;

static class Median
{
    /// Of so many runs, in milliseconds.
    public static double Of(int runs, Action run)
    {
        var times = new double[runs];
        for (var i = 0; i < runs; i++)
        {
            var begin = Stopwatch.GetTimestamp();
            run();
            times[i] = Stopwatch.GetElapsedTime(begin).TotalMilliseconds;
        }
        Array.Sort(times);
        return times[runs / 2];
    }
}
