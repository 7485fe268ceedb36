static class Garbage
{
    /// <summary>Bytes that a run leaves behind, on average.</summary>
    public static double Of(int runs, Action run, Action between)
    {
        var bytes = 0L;
        for (var i = 0; i < runs; i++)
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            run();
            bytes += GC.GetAllocatedBytesForCurrentThread() - before;
            between();
        }
        return bytes / (double)runs;
    }

    /// <summary>Bytes of an ordinary run: half of them leave more, half of them less.</summary>
    public static double Usual(int runs, Action<int> run, Action<int>? between = null)
    {
        var left = new long[runs];
        for (var i = 0; i < runs; i++)
        {
            between?.Invoke(i);
            var before = GC.GetAllocatedBytesForCurrentThread();
            run(i);
            left[i] = GC.GetAllocatedBytesForCurrentThread() - before;
        }
        Array.Sort(left);
        return left[runs / 2];
    }
}
