namespace Game;

/// <summary>What a monster lets hear, its steps too.</summary>
public class EnemySoundController : CharacterSoundController
{
    public List<Sound> s_footStep = [];
    public Sound? s_blow;

    public void PlayBlow() => PlayAudioOneShotFile(s_blow);

    public void PlayStep()
    {
        if (s_footStep.Count > 0) PlayAudioFileSpecial(UtilityGame.RandomAudio(s_footStep), false);
    }
}
