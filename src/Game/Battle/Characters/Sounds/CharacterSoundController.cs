namespace Game;

/// <summary>What a fighter lets hear, whatever clip it plays.</summary>
public class CharacterSoundController : SoundController
{
    public Sound? s_begin, s_die;
    public List<Sound> s_gethurt = [], s_damge = [], s_damge_crit = [];

    public void PlayShow() => Cry(s_begin);
    public void PlayDie() => Cry(s_die);
    public void PlayGetHurt() => Cry(UtilityGame.RandomAudio(s_gethurt));
    public void PlayDamage() => PlayAny(s_damge);
    public void PlayCritDamage() => PlayAny(s_damge_crit);

    /// <summary>Heard to its end, whatever he does next: with each new step and each fall his other sounds stop.</summary>
    static void Cry(Sound? sound) => SoundManager.Instance?.PlayAudioFile(sound);

    protected void PlayAny(List<Sound> sounds) => PlayAudioOneShotFile(UtilityGame.RandomAudio(sounds));

    /// <summary>A looping sound takes the second source, or the main one; others are heard over what plays.</summary>
    public void PlayAudioFileGeneral(Sound? audio, bool loop)
    {
        if (loop) PlayAudioCommonFile(audio, true);
        else PlayAudioOneShotFile(audio);
    }

    public void PlayAudioFileSpecial(Sound? audio, bool loop)
    {
        if (loop) PlayAudioFile(audio, true);
        else PlayAudioOneShotFile(audio);
    }
}

public class PlayerSoundController : CharacterSoundController
{
    public List<Sound> s_dash = [], s_run = [], s_jump = [], s_land = [], s_gethurt_crit = [];

    public void PlayDash() => PlayAny(s_dash);
    public void PlayRun() => PlayAny(s_run);
    public void PlayJump() => PlayAny(s_jump);
    public void PlayLand() => PlayAny(s_land);
    public void PlayGetHurtCrit() => PlayAny(s_gethurt_crit);
}
