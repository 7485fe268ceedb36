namespace Engine;

/// <summary>A string is a short burst of noise that runs in a circle and gets softer and duller on each round.</summary>
static class PluckedString
{
    const float Dullness = 0.35f;       // share of the sample before in each new one
    const float PluckedAt = 0.23f;      // of the string's length
    const float Softness = 0.6f;        // of the finger

    public static void Fill(Span<float> samples, float frequency, float decay)
    {
        var period = Sound.Rate / frequency;
        var length = (int)(period - Dullness - 0.3f);
        var rest = period - Dullness - length;
        var tune = (1 - rest) / (1 + rest);
        var keep = MathF.Pow(0.001f, period / Sound.Rate / decay);
        var line = Pluck(length);

        float before = 0, tuned = 0, dullBefore = 0;
        for (int i = 0, at = 0; i < samples.Length; i++)
        {
            var sample = line[at];
            var dull = keep * ((1 - Dullness) * sample + Dullness * before);
            tuned = tune * (dull - tuned) + dullBefore;
            before = sample;
            dullBefore = dull;
            line[at] = tuned;
            if (++at == length) at = 0;
            samples[i] = sample;
        }
    }

    static float[] Pluck(int length)
    {
        var noise = new Noise((uint)length);
        var burst = new float[length];
        float soft = 0, mean = 0;
        for (var i = 0; i < length; i++)
        {
            soft += (noise.Next() - soft) * (1 - Softness);
            burst[i] = soft;
            mean += soft / length;
        }
        var line = new float[length];
        var shift = Math.Max(1, (int)(length * PluckedAt));
        var power = 0f;
        for (var i = 0; i < length; i++)
        {
            line[i] = burst[i] - burst[(i + shift) % length];
            power += line[i] * line[i];
        }
        var scale = 0.5f / MathF.Sqrt(power / length + 1e-9f);
        foreach (ref var sample in line.AsSpan()) sample *= scale;
        return line;
    }
}
