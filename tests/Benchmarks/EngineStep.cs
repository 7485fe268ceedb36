/// One logic step of a full field.
static class EngineStep
{
    const int WarmUp = 1200, Steps = 2000;

    public static double Milliseconds()
    {
        using var game = Field.Start();
        game.Frames(WarmUp);
        return Median.Of(Steps, () => game.Application.Step());
    }

    public static double Garbage()
    {
        using var game = Field.Start();
        game.Frames(WarmUp);
        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < Steps; i++) game.Application.Step();
        return (GC.GetAllocatedBytesForCurrentThread() - before) / (double)Steps;
    }
}
