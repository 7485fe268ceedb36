namespace Engine;

/// <summary>Brings all sounds of a running game together. Without a device nobody calls `Mix`, and no sound is ever made.</summary>
public sealed class Mixer
{
    const int MostVoices = 64;
    const float Loudest = 0.9f;         // louder moments turn everything down for a while
    const float Recovery = 0.06f;       // share of the way back up in each buffer
    const float MakingWay = 0.1f;       // the same for the music, while a sound hushes it
    const float MusicTaper = 1.5f;      // the music's fader is gentle near the top: -20 turns it down by 10
    const double Moment = 0.2;          // sounds that begin within so many seconds are a crowd
    const int HeardApart = 4;           // so many sounds of a crowd keep their full loudness
    const float Softer = -1.2f, Softest = -12;      // decibels for each one beyond these, and at most
    const int TunesKept = 2;            // a minute takes 11 MB

    readonly MixerVoice[] voices = [.. Enumerable.Range(0, MostVoices).Select(_ => new MixerVoice())];
    float musicLevel, effectsLevel, transitionLevel;
    volatile float music = 1, effects = 1;
    volatile bool heard;
    float calm = 1, hush;
    readonly List<Sound> tunes = [];

    /// <summary>
    /// "audioBGM" (music), "audioSE" (effects) or "audioTrans" (added to the music),
    /// in decibels from -80, which is silence, to 0.
    /// </summary>
    public float this[string level]
    {
        get => Level(level);
        set
        {
            Level(level) = Math.Clamp(value, Decibels.Silence, 0);
            var fader = Decibels.Silence * MathF.Pow(musicLevel / Decibels.Silence, MusicTaper);
            music = Decibels.ToFactor(fader) * Decibels.ToFactor(transitionLevel);
            effects = Decibels.ToFactor(effectsLevel);
        }
    }

    /// <summary>By which factor everything is turned down just now, because of a loud moment.</summary>
    public float Calm => calm;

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

    /// <summary>Makes a sound ahead of its first play, if anybody can hear it.</summary>
    public Task? Prepare(Sound sound) => heard ? sound.Prepare() : null;

    internal void Start(Sound sound, bool loop, Bus bus, MixerLine line, int halfTones = 0)
    {
        if (!heard && !loop) return;
        if (bus == Bus.Music) Keep(sound);
        MixerVoice? free = null;
        var others = 0;
        foreach (var voice in voices)
        {
            if (!loop && voice.Covers(sound, Clock.Real)) return;
            if (!voice.Busy) free ??= voice;
            else if (voice.IsYoung(Clock.Real - Moment)) others++;
        }
        // A sound that hushes the music is never turned down in a crowd.
        var level = sound.Hush > 0 ? 0 : Math.Clamp((others - HeardApart + 1) * Softer, Softest, 0);
        free?.Start(sound, loop, bus, line, Clock.Real, halfTones, level);
    }

    /// <summary>Keeps the samples of the latest tunes only.</summary>
    void Keep(Sound tune)
    {
        tunes.Remove(tune);
        tunes.Add(tune);
        if (tunes.Count <= TunesKept) return;
        tunes[0].Forget();
        tunes.RemoveAt(0);
    }

    /// <summary>
    /// Fills the buffer with the next part, left and right in turn, `Sound.Rate` a second.
    /// Called by the device's thread.
    /// </summary>
    public void Mix(Span<float> stereo)
    {
        heard = true;
        stereo.Clear();
        var wanted = 0f;
        foreach (var voice in voices)
            if (voice.Busy) wanted = Math.Max(wanted, voice.Hush);
        hush += (wanted - hush) * MakingWay;
        var hushed = music * Decibels.ToFactor(-hush);
        foreach (var voice in voices)
            if (voice.Busy) voice.Mix(stereo, voice.Bus == Bus.Music ? hushed : effects);
        TurnDown(stereo);
    }

    void TurnDown(Span<float> stereo)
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
