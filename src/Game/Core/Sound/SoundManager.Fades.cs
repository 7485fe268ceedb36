namespace Game;

public sealed partial class SoundManager
{
    const int StepsIn = 20, StepsOut = 80;

    /// The running fade makes way for the tune of the next scene.
    bool leaves;

    /// A fade is running.
    public bool isTransition { get; private set; }

    /// Does nothing while a fade runs.
    public void AudioFadeIn()
    {
        if (isTransition) return;
        Mixer[Transition] = minVolume;
        Fade(FadeIn());
    }

    /// Silences the music, then starts the tune that comes. Breaks off every other fade.
    public void AudioFadeOut()
    {
        if (leaves) return;
        Fade(FadeOut(PlayAudioBGM));
        leaves = true;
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
    }
}
