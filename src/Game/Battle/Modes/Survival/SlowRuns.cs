namespace Game;

/// <summary>In the first releases monsters grew slowly, and heroes stood up to twice as long. Their times become those at which the same hero falls today.</summary>
public static class SlowRuns
{
    /// <summary>In seconds. Who fell sooner has met the same monsters as today; after that they come twice as fast.</summary>
    const int Same = 168;

    public static int Today(int seconds) => seconds <= Same ? seconds : (Same + seconds) / 2;
}
