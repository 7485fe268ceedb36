/*
 * Writes the wave of one note, before any filter or envelope. Fill hands a string to
 * PluckedString; for the other waves it advances a phase, counted in turns from 0 to 1, by the
 * note's frequency, which Bend moves for slide and vibrato. Fall is the curve that InstrumentVoice
 * also uses for its envelope and filter.
 */
namespace Engine;

/// <summary>Fills a buffer with an instrument's bare wave.</summary>
static class Oscillator
{
    const int Block = 32;   // pitch changes are followed in steps of so many samples

    public static void Fill(Span<float> samples, Instrument i, float pitch)
    {
        // A string takes its pitch once, so slide, vibrato and ring have no effect on it.
        if (i.Wave == Wave.String)
        {
            PluckedString.Fill(samples, Frequency(pitch), i.Decay);
            return;
        }
        var noise = new Noise((uint)(pitch * 100));
        float phase = 0, ring = 0;
        for (var start = 0; start < samples.Length; start += Block)
        {
            var time = (float)start / Sound.Rate;
            var step = Frequency(pitch + Bend(i, time)) / Sound.Rate;
            var depth = i.RingTime > 0 ? i.RingDepth * Fall(time / i.RingTime) : i.RingDepth;
            foreach (ref var sample in samples[start..Math.Min(start + Block, samples.Length)])
            {
                // The second wave pushes the phase forwards and backwards by up to depth turns,
                // hence the Wrap.
                var at = depth == 0 ? phase : Wrap(phase + depth * Sine(ring));
                sample = i.Wave switch
                {
                    Wave.Sine => Sine(at),
                    Wave.Triangle => 1 - 4 * MathF.Abs(Wrap(at + 0.25f) - 0.5f),
                    Wave.Saw => Saw(at, step),
                    Wave.Square => (Saw(at, step) - Saw(Wrap(at + 0.5f), step)) * 0.7f,
                    _ => noise.Next(),
                };
                phase = Wrap(phase + step);
                ring = Wrap(ring + step * i.RingRatio);
            }
        }
    }

    /// <summary>1 at the beginning, 0 from 1 on, quick first and then slow.</summary>
    public static float Fall(float x)
    {
        var left = Math.Max(0, 1 - x);
        return left * left * left;
    }

    static float Bend(Instrument i, float time)
    {
        // In half tones: a slide from 12 in 0.1 seconds starts an octave higher and after 0.05 is
        // still 12 * 0.125 = 1.5 above.
        var slide = i.SlideTime > 0 ? i.SlideFrom * Fall(time / i.SlideTime) : 0;
        // Cents become half tones, and the swing grows to full depth over a quarter of a second
        // after its delay.
        var swing = i.VibratoDepth == 0 || time < i.VibratoDelay ? 0
            : Sine(Wrap((time - i.VibratoDelay) * i.VibratoRate)) * i.VibratoDepth / 100
              * Math.Min(1, (time - i.VibratoDelay) * 4);
        return slide + swing;
    }

    static float Frequency(float pitch) => 440 * MathF.Pow(2, (pitch - 69) / 12);

    static float Wrap(float x) => x - MathF.Floor(x);

    /// <summary>The sine of so many turns (0 to 1), true to a thousandth.</summary>
    static float Sine(float turns)
    {
        var x = turns - 0.5f;
        var y = 16 * x * MathF.Abs(x) - 8 * x;
        return y * (0.775f + 0.225f * MathF.Abs(y));
    }

    /// <summary>A rising saw whose jump is rounded, since a sharp one whistles.</summary>
    static float Saw(float phase, float step)
    {
        var value = 2 * phase - 1;
        // Within one step of the jump a curve is taken off, so that both sides meet at 0 instead
        // of leaping from 1 to -1.
        if (phase < step)
        {
            var t = phase / step;
            return value - (t + t - t * t - 1);
        }
        if (phase > 1 - step)
        {
            var t = (phase - 1) / step;
            return value - (t * t + t + t + 1);
        }
        return value;
    }
}
