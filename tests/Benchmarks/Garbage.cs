static class Garbage
{
    /// Bytes that a run leaves behind, on average.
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
}
