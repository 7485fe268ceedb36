namespace Engine;

/// <summary>One sound that is heard. The game's thread starts it when it is free; the device's thread plays and frees it.</summary>
sealed class MixerVoice
{
    const double TooSoon = 0.03;

    /// <summary>The softest play of a sound that varies, in decibels for each hundredth.</summary>
    const float Softest = -0.3f;

    Sound sound = null!, take = null!;
    MixerLine line = null!;
    short[]? samples;
    int run;
    double at, pace, height;    // in frames, of which a sound has one for each left and right sample
    float gain, loudness;
    double startedAt;
    bool loop;
    volatile bool busy;

    public bool Busy => busy;
    public Bus Bus { get; private set; }
    public float Hush => sound.Hush;

    /// <summary>Ten equal hits in one moment are heard as one.</summary>
    public bool Covers(Sound other, double now) =>
        busy && sound == other && line.Run == run && now - startedAt < TooSoon;

    public bool IsYoung(double since) => busy && Bus == Bus.Effects && startedAt > since;

    /// <param name="level">In decibels.</param>
    public void Start(Sound sound, bool loop, Bus bus, MixerLine line, double now, int halfTones, float level)
    {
        (this.sound, this.loop, Bus, this.line, run) = (sound, loop, bus, line, line.Run);
        (take, samples) = (sound.Take(), null);
        at = 0;
        height = Math.Pow(2, halfTones / 12.0);
        pace = NextPace();
        loudness = Decibels.ToFactor(level + Softest * sound.Vary * Random.Shared.NextSingle());
        startedAt = now;
        busy = true;
    }

    /// <summary>No two steps of a run are alike.</summary>
    double NextPace() => (1 + sound.Vary / 100 * (2 * Random.Shared.NextDouble() - 1)) * height;

    /// <summary>Adds the next part; changes of volume glide over its length, so that they don't crackle.</summary>
    public void Mix(Span<float> stereo, float volume)
    {
        var cut = line.Run != run;
        var goal = cut ? 0 : volume * loudness * line.Volume / short.MaxValue;
        if (samples == null)
        {
            samples = cut ? null : take.Samples;
            busy = !cut;
            if (samples == null) return;
            gain = goal;
        }
        var frames = samples.Length / 2;
        var step = (goal - gain) * 2 / stereo.Length;
        for (var i = 0; i + 1 < stereo.Length; i += 2)
        {
            if (at >= frames)
            {
                if (!loop) break;
                at -= frames;
                pace = NextPace();
            }
            var now = (int)at;
            var next = now + 1 < frames ? now + 1 : loop ? 0 : now;
            var share = (float)(at - now);
            stereo[i] += (samples[2 * now] * (1 - share) + samples[2 * next] * share) * gain;
            stereo[i + 1] += (samples[2 * now + 1] * (1 - share) + samples[2 * next + 1] * share) * gain;
            gain += step;
            at += pace;
        }
        gain = goal;
        busy = !cut && (loop || at < frames);
    }
}
