static class RealTime
{
    /// <summary>What comes from outside may take its time on a loaded machine: only what never comes is a failure.</summary>
    public static void Until(Application game, Func<bool> isThere)
    {
        const int wait = 5, longest = 120_000;
        for (var waited = 0; !isThere(); waited += wait)
        {
            if (waited > longest) throw new TimeoutException();
            Thread.Sleep(wait);
            game.Step();
        }
    }
}
