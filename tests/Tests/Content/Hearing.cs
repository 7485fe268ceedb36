/// <summary>What an ear would say about a sound, in decibels: for those who write sounds without hearing them.</summary>
sealed class Hearing
{
    const double Silence = -99, Quietest = -70, Offset = -0.691;
    const int Step = Sound.Rate / 10, PerBlock = 4, PerPhrase = 30;

    /// <summary>Over the whole sound, as broadcasters measure it (LUFS).</summary>
    public double Loudness { get; }

    /// <summary>Between the softer and the louder phrases of three seconds.</summary>
    public double Range { get; }

    public double Peak { get; }

    /// <summary>What small speakers lose: everything below 200 Hz.</summary>
    public double InTheDeep { get; }

    /// <summary>How much softer it is without all that is below 2500 Hz: much is dull, little is shrill.</summary>
    public double Dullness { get; }

    public Hearing(short[] samples)
    {
        var sides = (double[][])[Side(samples, 0), Side(samples, 1)];
        Peak = Decibels(sides.Max(side => side.Max(Math.Abs)), 20);
        var all = Power(sides);
        InTheDeep = all - Power(sides.Select(side => High(side, 200)));
        Dullness = all - Power(sides.Select(side => High(side, 2500)));

        var steps = Steps(sides.Select(Ear).ToList());
        Loudness = Gated(Blocks(steps, PerBlock), 10);
        var phrases = Blocks(steps, PerPhrase).Where(power => Level(power) > Quietest).ToList();
        var gate = phrases.Count == 0 ? 0 : Level(phrases.Average()) - 20;
        var heard = phrases.Select(Level).Where(level => level > gate).Order().ToList();
        Range = heard.Count == 0 ? 0 : heard[(int)(heard.Count * 0.95)] - heard[(int)(heard.Count * 0.1)];
    }

    static double[] Side(short[] samples, int side) =>
        [.. Enumerable.Range(0, samples.Length / 2).Select(i => samples[2 * i + side] / (double)short.MaxValue)];

    static double Decibels(double value, double factor) => value > 0 ? factor * Math.Log10(value) : Silence;

    static double Level(double power) => Offset + Decibels(power, 10);

    static double Power(IEnumerable<double[]> sides) => Decibels(sides.Average(side => side.Average(s => s * s)), 10);

    /// <summary>The power of each tenth of a second, with the silence that surrounds a short sound.</summary>
    static List<double> Steps(List<double[]> sides)
    {
        var steps = Enumerable.Repeat(0d, PerBlock).ToList();
        for (var start = 0; start < sides[0].Length; start += Step)
            steps.Add(sides.Sum(side => side.Skip(start).Take(Step).Sum(s => s * s)) / Step);
        steps.AddRange(Enumerable.Repeat(0d, PerBlock));
        return steps;
    }

    static List<double> Blocks(List<double> steps, int length) =>
        [.. Enumerable.Range(0, Math.Max(0, steps.Count - length + 1)).Select(i => steps.GetRange(i, length).Average())];

    static double Gated(List<double> blocks, double below)
    {
        var loud = blocks.Where(power => Level(power) > Quietest).ToList();
        if (loud.Count == 0) return Silence;
        var gate = Level(loud.Average()) - below;
        return Level(loud.Where(power => Level(power) > gate).Average());
    }

    static double[] High(double[] samples, double hertz) => Pass(Pass(samples, hertz), hertz);

    static double[] Pass(double[] samples, double hertz)
    {
        var (w, q) = (2 * Math.PI * hertz / Sound.Rate, Math.Sqrt(0.5));
        var (cos, alpha) = (Math.Cos(w), Math.Sin(w) / 2 / q);
        var a0 = 1 + alpha;
        return Filter(samples, (1 + cos) / 2 / a0, -(1 + cos) / a0, (1 + cos) / 2 / a0, -2 * cos / a0, (1 - alpha) / a0);
    }

    /// <summary>The head lifts high tones, and the ear leaves out the deepest: ITU-R BS.1770 at 48 kHz.</summary>
    static double[] Ear(double[] samples) => Filter(
        Filter(samples, 1.53512485958697, -2.69169618940638, 1.19839281085285, -1.69065929318241, 0.73248077421585),
        1, -2, 1, -1.99004745483398, 0.99007225036621);

    static double[] Filter(double[] samples, double b0, double b1, double b2, double a1, double a2)
    {
        var result = new double[samples.Length];
        double x1 = 0, x2 = 0, y1 = 0, y2 = 0;
        for (var i = 0; i < samples.Length; i++)
        {
            var (x, y) = (samples[i], b0 * samples[i] + b1 * x1 + b2 * x2 - a1 * y1 - a2 * y2);
            result[i] = y;
            (x2, x1, y2, y1) = (x1, x, y1, y);
        }
        return result;
    }
}
