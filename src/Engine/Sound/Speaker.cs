namespace Engine;

/// <summary>
/// Lets an object be heard. Hiding the object stops it; the speed of game time doesn't touch it,
/// but what loops is silent while that stands still. Music isn't.
/// </summary>
public class Speaker : Component
{
    public Sound? Clip;
    public bool Loop;
    /// <summary>Plays each time it becomes shown.</summary>
    public bool AutoPlay;
    public Bus Bus;

    [Stored] bool mute;
    readonly MixerLine clipLine = new(), onceLine = new();
    double playingUntil;

    public bool Mute
    {
        get => mute;
        set { mute = value; Follow(); }
    }

    /// <summary>Whether the clip is running, heard or not.</summary>
    public bool Playing => Clock.Real < playingUntil;

    /// <summary>Starts the clip, from its beginning.</summary>
    public void Play()
    {
        StopClip();
        if (Clip == null || !Shown) return;
        playingUntil = Loop ? double.PositiveInfinity : Clock.Real + Clip.Length;
        Start(Clip, Loop, clipLine);
    }

    /// <summary>Plays a sound over whatever plays, so many half tones higher.</summary>
    public void PlayOnce(Sound? sound, int halfTones = 0)
    {
        if (sound != null && Shown) Start(sound, false, onceLine, halfTones);
    }

    public void Stop()
    {
        StopClip();
        onceLine.Cut();
    }

    protected internal override void OnShown()
    {
        if (AutoPlay) Play();
    }

    protected internal override void OnFrame(float dt)
    {
        if (Loop && Bus != Bus.Music) clipLine.Volume = mute || Clock.Scale == 0 ? 0 : 1;
    }

    protected internal override void OnHidden() => Stop();

    void StopClip()
    {
        playingUntil = 0;
        clipLine.Cut();
    }

    void Start(Sound sound, bool loop, MixerLine line, int halfTones = 0)
    {
        Follow();
        Application.State<Mixer>().Start(sound, loop, Bus, line, halfTones);
    }

    void Follow() => clipLine.Volume = onceLine.Volume = mute ? 0 : 1;
}
