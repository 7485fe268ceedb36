namespace Engine;

/// One sound that is heard. The game's thread starts it when it is free; the device's thread plays and frees it.
sealed class MixerVoice
{
    const int NotBegun = -1;
    const double TooSoon = 0.03;

    Sound sound = null!;
    MixerLine line = null!;
    int run, at;
    float gain;
    double startedAt;
    bool loop;
    volatile bool busy;

    public bool Busy => busy;
    public Bus Bus { get; private set; }

    /// Ten equal hits in one moment are heard as one.
    public bool Covers(Sound other, double now) =>
        busy && sound == other && line.Run == run && now - startedAt < TooSoon;

    public void Start(Sound sound, bool loop, Bus bus, MixerLine line, double now)
    {
        (this.sound, this.loop, Bus, this.line, run, at) = (sound, loop, bus, line, line.Run, NotBegun);
        startedAt = now;
        busy = true;
    }

    /// Adds the next part; changes of volume glide over its length, so that they don't crackle.
    public void Mix(Span<float> stereo, float volume)
    {
        var cut = line.Run != run;
        if (sound.Samples is not { } samples || cut && at == NotBegun)
        {
            busy = !cut;
            return;
        }
        var goal = cut ? 0 : volume * line.Volume / short.MaxValue;
        if (at == NotBegun) (at, gain) = (0, goal);
        var step = (goal - gain) * 2 / stereo.Length;
        for (var i = 0; i + 1 < stereo.Length; i += 2)
        {
            if (at == samples.Length)
            {
                if (!loop) break;
                at = 0;
            }
            stereo[i] += samples[at] * gain;
            stereo[i + 1] += samples[at + 1] * gain;
            gain += step;
            at += 2;
        }
        gain = goal;
        busy = !cut && (loop || at < samples.Length);
    }
}
