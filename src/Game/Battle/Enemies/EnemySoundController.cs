namespace Game;

/// <summary>What a monster lets hear, its steps too.</summary>
public class EnemySoundController : CharacterSoundController
{
    public List<Sound> s_footStep = [];
    public Sound? s_blow;

    /// <summary>For those who also shoot or cast: what they strike with from near.</summary>
    public Sound? s_poke;

    public void PlayBlow(bool isNear) => PlayAudioOneShotFile(isNear && s_poke != null ? s_poke : s_blow);

    public void PlayStep()
    {
        if (s_footStep.Count > 0) PlayAudioFileSpecial(UtilityGame.RandomAudio(s_footStep), false);
    }
}
