/// <summary>How loud a sound is in each third of an octave, in decibels: whether it is told from another, and heard over it.</summary>
public sealed class Timbre
{
    const double Lowest = 100, Silence = 1e-12;
    const int Bands = 22, Hop = Fourier.Window / 2, Clearest = 5;

    readonly double[] usual, loud;

    public Timbre(short[] samples)
    {
        var moments = Enumerable.Range(0, samples.Length / 2 / Hop + 1).Select(i => Of(samples, i * Hop)).ToList();
        usual = [.. Enumerable.Range(0, Bands).Select(band => Decibels(moments.Average(moment => moment[band])))];
        loud = [.. Enumerable.Range(0, Bands).Select(band => Decibels(moments.Select(moment => moment[band]).Order().ElementAt((int)Math.Ceiling(0.95 * (moments.Count - 1)))))];
    }

    /// <summary>On average over all tones; how loud the two are doesn't matter.</summary>
    public double AwayFrom(Timbre other)
    {
        var apart = usual.Zip(other.usual, (a, b) => a - b).ToList();
        var level = apart.Average();
        return apart.Average(difference => Math.Abs(difference - level));
    }

    /// <summary>Where it is clearest, against the loud moments of a tune that plays softer by so much.</summary>
    public double Over(Timbre tune, double softer) =>
        loud.Zip(tune.loud, (own, others) => own - others + softer).OrderDescending().Take(Clearest).Average();

    static double Decibels(double power) => 10 * Math.Log10(power + Silence);

    static double[] Of(short[] samples, int middle)
    {
        var tones = Fourier.At(samples, middle);
        var power = new double[Bands];
        for (var bin = 1; bin < tones.Length / 2; bin++)
        {
            var band = (int)Math.Floor(3 * Math.Log2((double)bin * Sound.Rate / Fourier.Window / Lowest));
            if (band is >= 0 and < Bands) power[band] += tones[bin].Magnitude * tones[bin].Magnitude;
        }
        return power;
    }
}
