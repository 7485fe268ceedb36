using System.Diagnostics;

static class Median
{
    /// <summary>Of so many runs, in milliseconds. What happens between them doesn't count.</summary>
    public static double Of(int runs, Action run, Action? between = null)
    {
        var times = new double[runs];
        for (var i = 0; i < runs; i++)
        {
            var begin = Stopwatch.GetTimestamp();
            run();
            times[i] = Stopwatch.GetElapsedTime(begin).TotalMilliseconds;
            between?.Invoke();
        }
        Array.Sort(times);
        return times[runs / 2];
    }
}
