/*
 * Renders one note into a mono buffer. Play works out how long the note can be heard, has
 * Oscillator write the bare wave, then filters, distorts and shapes it in place. The envelope
 * comes last, so that filter and distortion meet the wave at full strength and can't ring on past
 * the faded end. Whoever calls Play has to dispose the buffer.
 */
namespace Engine;

/// <summary>One note of an instrument, from its wave to its last breath.</summary>
static class InstrumentVoice
{
    const int Block = 32;
    const float MiddleC = 60;
    const float Centring = 0.004f;      // follows what swings less than 30 times a second

    public static Slab<float> Play(Instrument i, float pitch, float held)
    {
        // Without a sustain level nothing is left after attack and decay, so the buffer ends
        // there: at the default 0.002 and 0.2 seconds, a note held for 1 second takes just 0.202.
        var end = i.Sustain > 0 ? held + i.Release : Math.Min(held + i.Release, i.Attack + i.Decay);
        var note = new Slab<float>((int)(end * Sound.Rate) + 1);
        var samples = note.Span;
        Oscillator.Fill(samples, i, pitch);
        if (i.Pass != Pass.All) Filter(samples, i, i.FilterFollows ? MathF.Pow(2, (pitch - MiddleC) / 12) : 1);
        if (i.Drive > 0) Drive(samples, i.Drive);
        Shape(samples, i, held);
        return note;
    }

    static void Shape(Span<float> samples, Instrument i, float held)
    {
        var level = Level(i, 0, held);
        for (var start = 0; start < samples.Length; start += Block)
        {
            // The level is worked out at the block's edges and runs straight between them; a jump
            // from block to block would be heard as a click.
            var next = Level(i, (float)(start + Block) / Sound.Rate, held);
            var step = (next - level) / Block;
            foreach (ref var sample in samples[start..Math.Min(start + Block, samples.Length)])
            {
                sample *= level;
                level += step;
            }
            level = next;
        }
    }

    static float Level(Instrument i, float time, float held)
    {
        var level = time < i.Attack ? time / i.Attack
            : i.Wave == Wave.String ? 1
            : i.Sustain + (1 - i.Sustain) * Oscillator.Fall((time - i.Attack) / i.Decay);
        return time < held ? level : level * Oscillator.Fall((time - held) / i.Release);
    }

    /// <summary>Distorts the wave, and takes out its mean: an uneven wave would drift away from zero.</summary>
    static void Drive(Span<float> samples, float drive)
    {
        var makeUp = 1 / MathF.Sqrt(drive + 1);
        var middle = 0f;
        foreach (ref var sample in samples)
        {
            var x = sample * (drive + 1);
            var bent = x / (1 + MathF.Abs(x)) * 2 * makeUp;
            middle += (bent - middle) * Centring;
            sample = bent - middle;
        }
    }

    static void Filter(Span<float> samples, Instrument i, float height)
    {
        var damping = 2 - 1.9f * Math.Clamp(i.Resonance, 0, 1);
        var (takeLow, takeBand, takeHigh) = i.Pass switch
        {
            Pass.Low => (1f, 0f, 0f),
            Pass.Band => (0f, damping, 0f),
            _ => (0f, 0f, 1f),
        };
        float first = 0, second = 0;
        for (var start = 0; start < samples.Length; start += Block)
        {
            var time = (float)start / Sound.Rate;
            // The share falls from 1 to 0 and moves the cutoff by ratio: from 4000 to 1000 Hz,
            // half of FilterTime leaves a share of 0.125, and 1000 * 4^0.125 is 1189 Hz.
            var share = i.FilterTime > 0 ? Oscillator.Fall(time / i.FilterTime) : 0;
            var cutoff = height * i.FilterTo * MathF.Pow(i.FilterFrom / i.FilterTo, share);
            // The tangent grows without bound towards half the sample rate, so the cutoff stops at
            // 0.45 of the rate, 21600 Hz.
            var g = MathF.Tan(MathF.PI * Math.Min(cutoff / Sound.Rate, 0.45f));
            var a = 1 / (1 + g * (g + damping));
            foreach (ref var sample in samples[start..Math.Min(start + Block, samples.Length)])
            {
                var high = (sample - (g + damping) * first - second) * a;
                var band = g * high + first;
                var low = g * band + second;
                first = g * high + band;
                second = g * band + low;
                sample = low * takeLow + band * takeBand + high * takeHigh;
            }
        }
    }
}
