static class Garbage
{
    const int Rounds = 5;

    /// <summary>Bytes that a run leaves behind. The runtime leaves some of its own now and then: the best of a few rounds counts.</summary>
    public static long Of(Action run)
    {
        var least = long.MaxValue;
        for (var i = 0; i < Rounds && least > 0; i++)
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            run();
            least = Math.Min(least, GC.GetAllocatedBytesForCurrentThread() - before);
        }
        return least;
    }
}
