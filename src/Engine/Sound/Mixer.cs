namespace Engine;

/// Brings all sounds of a running game together. Without a device nobody calls `Mix`, and no sound is ever made.
public sealed class Mixer
{
    const int MostVoices = 64;
    const float Loudest = 0.9f;         // louder moments turn everything down for a while
    const float Recovery = 0.06f;       // a part's share of the way back up

    readonly MixerVoice[] voices = [.. Enumerable.Range(0, MostVoices).Select(_ => new MixerVoice())];
    float musicLevel, effectsLevel, transitionLevel;
    volatile float music = 1, effects = 1;
    volatile bool heard;
    float calm = 1;

    /// "audioBGM" (music), "audioSE" (effects) or "audioTrans" (added to the music), in decibels from -80, which is silence, to 0.
    public float this[string level]
    {
        get => Level(level);
        set
        {
            Level(level) = Math.Clamp(value, Decibels.Silence, 0);
            music = Decibels.ToFactor(musicLevel) * Decibels.ToFactor(transitionLevel);
            effects = Decibels.ToFactor(effectsLevel);
        }
    }

    ref float Level(string name)
    {
        switch (name)
        {
            case "audioBGM": return ref musicLevel;
            case "audioSE": return ref effectsLevel;
            case "audioTrans": return ref transitionLevel;
            default: throw new ArgumentException($"The mixer has no level {name}.");
        }
    }

    /// Makes a sound ahead of its first play, if anybody can hear it.
    public Task? Prepare(Sound sound) => heard ? sound.Prepare() : null;

    internal void Start(Sound sound, bool loop, Bus bus, MixerLine line)
    {
        if (!heard && !loop) return;
        MixerVoice? free = null;
        foreach (var voice in voices)
        {
            if (!loop && voice.Covers(sound, Clock.Real)) return;
            if (!voice.Busy) free ??= voice;
        }
        free?.Start(sound, loop, bus, line, Clock.Real);
    }

    /// Fills the buffer with the next part, left and right in turn, `Sound.Rate` a second. Called by the device's thread.
    public void Mix(Span<float> stereo)
    {
        heard = true;
        stereo.Clear();
        foreach (var voice in voices)
            if (voice.Busy) voice.Mix(stereo, voice.Bus == Bus.Music ? music : effects);
        Calm(stereo);
    }

    void Calm(Span<float> stereo)
    {
        var peak = Loudest;
        foreach (var sample in stereo) peak = Math.Max(peak, MathF.Abs(sample));
        var goal = Loudest / peak;
        if (goal > calm) goal = calm + (goal - calm) * Recovery;
        var step = (goal - calm) / stereo.Length;
        foreach (ref var sample in stereo) sample = Limiter.Soften(sample * (calm += step));
        calm = goal;
    }
}
