namespace Game;

public sealed partial class SoundManager
{
    const int StepsIn = 20, StepsOut = 80;

    bool fadesIn;

    /// A fade is running.
    public bool isTransition { get; private set; }

    /// Does nothing while a fade runs.
    public void AudioFadeIn()
    {
        if (isTransition) return;
        Mixer[Transition] = minVolume;
        Fade(FadeIn());
    }

    /// Silences the music, then starts the tune that comes. Breaks off a fade in.
    public void AudioFadeOut()
    {
        if (!isTransition || fadesIn) Fade(FadeOut(PlayAudioBGM));
    }

    /// Another tune within the same scene.
    public void AudioFadeChange(Sound? audi) => Fade(FadeOut(() =>
    {
        bgmAudio = audi;
        PlayAudioBGM();
        AudioFadeIn();
    }));

    void Fade(IEnumerator<Wait> steps)
    {
        StopRoutines();
        isTransition = true;
        Run(steps);
    }

    IEnumerator<Wait> FadeIn()
    {
        fadesIn = true;
        for (var i = 1; i <= StepsIn; i++)
        {
            yield return Wait.Frame;
            Mixer[Transition] = minVolume + Range * i / StepsIn;
        }
        isTransition = false;
    }

    IEnumerator<Wait> FadeOut(Action then)
    {
        fadesIn = false;
        var start = Mixer[Transition];
        for (var i = 1; i <= StepsOut; i++)
        {
            yield return Wait.Frame;
            Mixer[Transition] = start + (minVolume - start) * i / StepsOut;
        }
        isTransition = false;
        then();
    }
}
