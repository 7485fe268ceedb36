namespace Game;

/// <summary>In the first releases monsters grew slowly, and heroes stood up to twice as long. Their times become those at which the same hero falls today.</summary>
public static class SlowRuns
{
    /// <summary>In seconds. Who fell sooner has met the same monsters as today.</summary>
    const int Same = 184, Growth = 120;
    const float Quicker = 8;

    public static int Today(int seconds) => seconds <= Same ? seconds : Growth + (int)(Quicker * MathF.Sqrt(seconds - Growth));
}
