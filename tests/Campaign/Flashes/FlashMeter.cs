using SkiaSharp;

/// <summary>
/// Counts flashes as the rule for safe pictures does: in one ninth of the picture a quarter of all points becomes clearly brighter, and then
/// clearly darker again. Where something moves as many become brighter as darker, which is no flash.
/// </summary>
public sealed class FlashMeter
{
    /// <summary>Pictures a second, and the most flashes in one that harm nobody.</summary>
    public const int Rate = 30, Most = 3;

    const int Width = 96, Height = 54, Finer = 4, Across = 3, Points = Width / Across * (Height / Across);

    /// <summary>What counts as a change, of the brightest white, how dark the darker side has to be, and what share of the points has to change.</summary>
    const float Change = 0.1f, Dark = 0.8f, Area = 0.25f;

    /// <summary>Points that change within so many pictures change together.</summary>
    const int Moment = 3;

    readonly float[] extremes = new float[Width * Height];
    readonly bool[] rising = new bool[Width * Height];
    readonly Ninth[] ninths = [.. Enumerable.Range(0, Across * Across).Select(static _ => new Ninth())];
    int frame, picture;

    sealed class Ninth
    {
        /// <summary>How many points rose and fell in each of the last pictures.</summary>
        public readonly int[] Risen = new int[Moment], Fallen = new int[Moment];
        public readonly Queue<int> Flashes = [];
        public bool IsBright;
    }

    /// <summary>The most flashes within a second so far.</summary>
    public int Worst { get; private set; }

    /// <summary>Looks at each second frame.</summary>
    public void Take(Application game)
    {
        if (frame++ % 2 != 0) return;
        picture++;
        foreach (var ninth in ninths) ninth.Risen[picture % Moment] = ninth.Fallen[picture % Moment] = 0;
        using var pixels = game.Capture(Finer * Width, Finer * Height).Pixels;
        using var bitmap = new SKBitmap(Width, Height);
        // What is drawn so small at once would glitter.
        pixels.ScalePixels(bitmap.PeekPixels(), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
        for (var y = 0; y < Height; y++)
            for (var x = 0; x < Width; x++)
                Follow(y * Width + x, Luminance(bitmap.GetPixel(x, y)), ninths[y * Across / Height * Across + x * Across / Width]);
        foreach (var ninth in ninths) Count(ninth);
    }

    void Follow(int point, float now, Ninth ninth)
    {
        var extreme = extremes[point];
        if (rising[point] ? now > extreme : now < extreme) extremes[point] = now;
        else if (Math.Abs(now - extreme) >= Change && Math.Min(now, extreme) < Dark)
        {
            (rising[point] ? ninth.Fallen : ninth.Risen)[picture % Moment]++;
            (rising[point], extremes[point]) = (!rising[point], now);
        }
    }

    void Count(Ninth ninth)
    {
        var common = ninth.Risen.Sum() - ninth.Fallen.Sum();
        if ((ninth.IsBright ? -common : common) < Area * Points) return;
        if (ninth.IsBright) ninth.Flashes.Enqueue(picture);
        ninth.IsBright = !ninth.IsBright;
        while (ninth.Flashes.TryPeek(out var first) && picture - first >= Rate) ninth.Flashes.Dequeue();
        Worst = Math.Max(Worst, ninth.Flashes.Count);
    }

    static float Luminance(SKColor colour) => 0.2126f * Linear(colour.Red) + 0.7152f * Linear(colour.Green) + 0.0722f * Linear(colour.Blue);

    static float Linear(byte part) => MathF.Pow(part / 255f, 2.2f);
}
