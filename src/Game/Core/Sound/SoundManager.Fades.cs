namespace Game;

public sealed partial class SoundManager
{
    /// <summary>Music comes in at once, since tunes begin with their strongest beat.</summary>
    const int StepsIn = 1;

    const int StepsOut = 80;

    /// <summary>The old scene's tune is fading out.</summary>
    bool leaves;

    /// <summary>The next scene has begun meanwhile: its tune comes in when the old one has gone.</summary>
    bool isAwaited;

    /// <summary>A fade is running.</summary>
    public bool isTransition { get; private set; }

    /// <summary>Called by a scene that has begun: its tune comes in when the old one has gone.</summary>
    public void AudioEnter()
    {
        isAwaited = leaves;
        if (GetAudioTransVal() < maxVolume) AudioFadeIn();
    }

    /// <summary>Does nothing while a fade runs.</summary>
    public void AudioFadeIn()
    {
        if (isTransition) return;
        Mixer[Transition] = minVolume;
        Fade(FadeIn());
    }

    /// <summary>Silences the music, then starts the tune that comes. Breaks off every other fade. A tune that both scenes have plays on.</summary>
    public void AudioFadeOut()
    {
        isAwaited = false;
        if (leaves || !isTransition && bgmAudio != null && bgmAudio == audioPlayBgm.Clip) return;
        Fade(FadeOut(PlayAudioBGM));
        leaves = true;
    }

    /// <summary>Another tune within the same scene.</summary>
    public void AudioFadeChange(Sound? audi)
    {
        if (audi != null) Mixer.Prepare(audi);
        bgmAudio = audi;
        Fade(FadeOut(() =>
        {
            PlayAudioBGM();
            AudioFadeIn();
        }));
    }

    void Fade(IEnumerator<Wait> steps)
    {
        StopRoutines();
        isTransition = true;
        leaves = false;
        Run(steps);
    }

    IEnumerator<Wait> FadeIn()
    {
        for (var i = 1; i <= StepsIn; i++)
        {
            yield return Wait.Frame;
            Mixer[Transition] = minVolume + Range * i / StepsIn;
        }
        isTransition = false;
    }

    IEnumerator<Wait> FadeOut(Action then)
    {
        var start = Mixer[Transition];
        for (var i = 1; i <= StepsOut; i++)
        {
            yield return Wait.Frame;
            Mixer[Transition] = start + (minVolume - start) * i / StepsOut;
        }
        isTransition = leaves = false;
        then();
        if (isAwaited) AudioFadeIn();
    }
}
