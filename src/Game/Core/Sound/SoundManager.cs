namespace Game;

/// <summary>Plays the music of the scene and the sounds of the interface, as loud as the player wants them. Levels are decibels.</summary>
public sealed partial class SoundManager : SingletonMonoDontDestroy<SoundManager>
{
    const string Music = "audioBGM", Effects = "audioSE", Transition = "audioTrans";

    /// <summary>Music begins a quarter below full volume.</summary>
    const float FirstMusicCut = 0.25f;

    public List<SoundInfoSE> listAudio = [];

    /// <summary>The tune of the current scene, or of the one that comes.</summary>
    public Sound? bgmAudio;

    public Speaker audioPlayBgm = null!, audioPlaySE = null!;

    /// <summary>What the player has chosen.</summary>
    public float initCurrBGM, initCurrSE;

    public float maxVolume;
    public readonly float minVolume = -80;

    static Mixer Mixer => Application.State<Mixer>();

    public void Init()
    {
        Mixer[Music] = initCurrBGM = UtilityGame.GetSoundBGM(maxVolume - FirstMusicCut * Range);
        Mixer[Effects] = initCurrSE = UtilityGame.GetSoundSE(maxVolume);
        PlayAudioBGM();
        AudioFadeIn();
        foreach (var info in listAudio)
            foreach (var sound in info.audio) Mixer.Prepare(sound);
    }

    float Range => maxVolume - minVolume;

    /// <summary>While the old scene's tune is still leaving, nothing: the new one begins when it has gone.</summary>
    public void PlayAudioBGM()
    {
        if (leaves) return;
        audioPlayBgm.Clip = bgmAudio;
        audioPlayBgm.Play();
    }

    public void PlayAudioSE(TypeSoundSE typeSound)
    {
        if (listAudio.Find(info => info.typeSound == typeSound) is not { } sound) Log.Error($"No sound has typeSound =  {typeSound}");
        else if (UtilityGame.RandomAudio(sound.audio) is { } clip) PlayAudioFile(clip);
        else Log.Error($"null sound: {typeSound}");
    }

    public void PlayAudioFile(Sound? audio, int halfTones = 0) => audioPlaySE.PlayOnce(audio, halfTones);

    /// <summary>From a slider, 0 to 1.</summary>
    public void SetSoundBGMUI(float value)
    {
        Mixer[Music] = initCurrBGM = minVolume + value * Range;
        UtilityGame.SaveSoundBGM(initCurrBGM);
    }

    public void SetSoundSEUI(float value)
    {
        Mixer[Effects] = initCurrSE = minVolume + value * Range;
        UtilityGame.SaveSoundSE(initCurrSE);
    }

    public float GetValueSliderBGM() => 1 - Math.Abs(initCurrBGM / Range);
    public float GetValueSliderSE() => 1 - Math.Abs(initCurrSE / Range);

    public float GetAudioBGM() => Mixer[Music];
    public float GetAudioSE() => Mixer[Effects];
    public float GetAudioTransVal() => Mixer[Transition];
    public float GetAudioMaxVol() => maxVolume;
    public float GetAudioMinVol() => minVolume;

    /// <summary>Silences the music until `SetCurrentVolume`.</summary>
    public void SetMinVolume() => Mixer[Music] = minVolume;
    public void SetCurrentVolume() => Mixer[Music] = initCurrBGM;

    public void Mute() => audioPlayBgm.Mute = audioPlaySE.Mute = true;
    public void UnMute() => audioPlayBgm.Mute = audioPlaySE.Mute = false;
}
