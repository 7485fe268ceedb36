namespace Game;

/// <summary>A sound under a name, with a speaker of its own if it needs one. Nothing uses it yet.</summary>
public sealed class SoundName
{
    public string name = "";
    public Sound? audio;
    public Speaker? playAudio;
}

/// <summary>What an object can be heard with.</summary>
public class SoundController : Component
{
    public SoundName[] listSound = [];
    public Speaker? playAudioCommon, playAudio;

    public void PlayAudioOneShotFile(Sound? audio) => playAudio?.PlayOnce(audio);

    public void PlayAudioFile(Sound? audio, bool loop) => Play(playAudio, audio, loop);

    public void PlayAudioCommonFile(Sound? audio, bool loop) => Play(playAudioCommon, audio, loop);

    public void FinishAllSound()
    {
        Finish(playAudio);
        Finish(playAudioCommon);
    }

    static void Play(Speaker? speaker, Sound? audio, bool loop)
    {
        if (speaker is not { Shown: true }) return;
        speaker.Clip = audio;
        speaker.Loop = loop;
        speaker.Play();
    }

    static void Finish(Speaker? speaker)
    {
        if (speaker == null) return;
        speaker.Stop();
        speaker.Loop = false;
    }
}
