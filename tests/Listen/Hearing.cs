using System.Runtime.Intrinsics;

/// <summary>What an ear would say about a sound, in decibels: for those who write sounds without hearing them.</summary>
public sealed class Hearing
{
    const double Silence = -99, Quietest = -70, Offset = -0.691;
    const int Step = Sound.Rate / 10, PerBlock = 4, PerPhrase = 30;

    /// <summary>Over the whole sound, as broadcasters measure it (LUFS).</summary>
    public double Loudness { get; }

    /// <summary>Between the softer and the louder phrases of three seconds.</summary>
    public double Range { get; }

    public double Peak { get; }

    /// <summary>The seconds until then: a blow is felt at once.</summary>
    public double UntilPeak { get; }

    /// <summary>What small speakers lose: everything below 200 Hz.</summary>
    public double InTheDeep { get; }

    /// <summary>How much softer it is without all that is below 2500 Hz: much is dull, little is shrill.</summary>
    public double Dullness { get; }

    /// <summary>The value that it swings around: off zero, speakers knock.</summary>
    public double Rest { get; }

    public Hearing(short[] samples)
    {
        var length = samples.Length / 2;
        var steps = new double[PerBlock + (length + Step - 1) / Step + PerBlock];
        // Left and right at once.
        Vector128<double> peaks = default, sum = default, all = default, high = default, shrill = default;
        // Twice each, for a steep slope.
        var (high1, high2, shrill1, shrill2) = (Filter.Above(200), Filter.Above(200), Filter.Above(2500), Filter.Above(2500));
        var (head, ear) = (Filter.Head, Filter.Ear);
        for (var i = 0; i < length; i++)
        {
            var sample = Vector128.Create((double)samples[2 * i], samples[2 * i + 1]) / short.MaxValue;
            var size = Vector128.Abs(sample);
            if (Vector128.GreaterThanAny(size, peaks))
            {
                peaks = Vector128.Create(Highest(Vector128.Max(size, peaks)));
                UntilPeak = (double)i / Sound.Rate;
            }
            sum += sample;
            all += sample * sample;
            high += Square(high2.Next(high1.Next(sample)));
            shrill += Square(shrill2.Next(shrill1.Next(sample)));
            steps[PerBlock + i / Step] += Vector128.Sum(Square(ear.Next(head.Next(sample)))) / Step;
        }
        var power = Vector128.Sum(all) / samples.Length;
        Rest = Vector128.Sum(sum) / samples.Length;
        Peak = Decibels(peaks[0], 20);
        InTheDeep = Decibels(power, 10) - Decibels(Vector128.Sum(high) / samples.Length, 10);
        Dullness = Decibels(power, 10) - Decibels(Vector128.Sum(shrill) / samples.Length, 10);

        Loudness = Gated(Blocks(steps, PerBlock), 10);
        var phrases = Blocks(steps, PerPhrase).Where(power => Level(power) > Quietest).ToList();
        var gate = phrases.Count == 0 ? 0 : Level(phrases.Average()) - 20;
        var heard = phrases.Select(Level).Where(level => level > gate).Order().ToList();
        Range = heard.Count == 0 ? 0 : heard[(int)(heard.Count * 0.95)] - heard[(int)(heard.Count * 0.1)];
    }

    static Vector128<double> Square(Vector128<double> value) => value * value;

    static double Highest(Vector128<double> sides) => Math.Max(sides[0], sides[1]);

    static double Decibels(double value, double factor) => value > 0 ? factor * Math.Log10(value) : Silence;

    static double Level(double power) => Offset + Decibels(power, 10);

    /// <summary>Of the power of each tenth of a second; silence surrounds the sound.</summary>
    static List<double> Blocks(double[] steps, int length) =>
        [.. Enumerable.Range(0, Math.Max(0, steps.Length - length + 1)).Select(i => steps.AsSpan(i, length).ToArray().Average())];

    static double Gated(List<double> blocks, double below)
    {
        var loud = blocks.Where(power => Level(power) > Quietest).ToList();
        if (loud.Count == 0) return Silence;
        var gate = Level(loud.Average()) - below;
        return Level(loud.Where(power => Level(power) > gate).Average());
    }

    struct Filter(double b0, double b1, double b2, double a1, double a2)
    {
        Vector128<double> x1, x2, y1, y2;

        /// <summary>The head lifts high tones, and the ear leaves out the deepest: ITU-R BS.1770 at 48 kHz.</summary>
        public static Filter Head => new(1.53512485958697, -2.69169618940638, 1.19839281085285, -1.69065929318241, 0.73248077421585);
        public static Filter Ear => new(1, -2, 1, -1.99004745483398, 0.99007225036621);

        public static Filter Above(double hertz)
        {
            var (w, q) = (2 * Math.PI * hertz / Sound.Rate, Math.Sqrt(0.5));
            var (cos, alpha) = (Math.Cos(w), Math.Sin(w) / 2 / q);
            var a0 = 1 + alpha;
            return new((1 + cos) / 2 / a0, -(1 + cos) / a0, (1 + cos) / 2 / a0, -2 * cos / a0, (1 - alpha) / a0);
        }

        public Vector128<double> Next(Vector128<double> x)
        {
            var y = b0 * x + b1 * x1 + b2 * x2 - a1 * y1 - a2 * y2;
            (x2, x1, y2, y1) = (x1, x, y1, y);
            return y;
        }
    }
}
