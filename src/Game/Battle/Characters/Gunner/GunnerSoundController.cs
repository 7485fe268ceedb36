/*
 * Plays the gunner's sounds by the marks of his clips, which GunnerSkeletonController hands to
 * PlayMark. The laser's sound is held back by `canPlayLaser` until a timer sets it again; the
 * others are played at each mark.
 */
namespace Game;

public class GunnerSoundController : PlayerSoundController
{
    /// <summary>Seconds between two sounds of the laser.</summary>
    const float LaserBeat = 1;

    public Sound? s_attack, s_change_gun, s_skill_bullet_rain, s_skill_bullet_rain_explode, s_skill_combo_shot, s_skill_laser,
        s_skill_mega_bomb;

    bool canPlayLaser = true;

    /// <summary>
    /// A beat still pending when he was hidden must not keep the laser silent.
    /// </summary>
    protected override void OnShown() => canPlayLaser = true;

    /// <summary>His clips say by their marks what is to be heard.</summary>
    public void PlayMark(string mark, bool laser)
    {
        switch (mark)
        {
            case "sound_attack_normal" when laser:
            case "sound_skill_laser": PlaySkillLaser(); break;
            case "sound_attack_normal": Play(s_attack); break;
            case "sound_skill_combo_shot": Play(s_skill_combo_shot); break;
            case "sound_skill_bullet_rain": Play(s_skill_bullet_rain); break;
            case "sound_skill_mega_boom": Play(s_skill_mega_bomb); break;
            case "sound_change_gun": Play(s_change_gun); break;
        }
    }

    public void PlaySkillBulletRainExplode() => Play(s_skill_bullet_rain_explode);

    void PlaySkillLaser()
    {
        // With marks at 0, 0.4, 0.8 and 1.2 seconds, the first and the last are heard.
        if (!canPlayLaser) return;
        canPlayLaser = false;
        After(LaserBeat, SetPlayLaser);
        Play(s_skill_laser);
    }

    void SetPlayLaser() => canPlayLaser = true;

    void Play(Sound? sound) => PlayAudioFileSpecial(sound, false);
}
