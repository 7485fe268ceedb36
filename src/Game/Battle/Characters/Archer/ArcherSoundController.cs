/*
 * Chooses the archer's sound by a clip's mark and passes it to PlayAudioFileSpecial, with null for
 * a mark that has no sound here. ArcherSkeletonController calls PlayMark for each mark, also in
 * the menu, where nothing is shot.
 */
namespace Game;

public class ArcherSoundController : PlayerSoundController
{
    public Sound? s_attack, s_attack_d, s_arrow_rain, s_charge_shot, s_multi_shot, s_slice_combo_start, s_slice_combo_end,
        s_transform_weapon, s_jump_attack;

    /// <summary>Her clips say by their marks what is to be heard.</summary>
    public void PlayMark(string mark, string clip) => PlayAudioFileSpecial(mark switch
    {
        "sfx_attack_normal" => clip == ArcherController.AirVolley ? s_jump_attack : s_attack,
        "sfx_attack_c" => s_attack,
        "sfx_attack_d" => s_attack_d,
        "sfx_arrow_rain" => s_arrow_rain,
        "sfx_charge_shot" => s_charge_shot,
        "sfx_multi_shot" => s_multi_shot,
        "sfx_slice_combo_start" => s_slice_combo_start,
        "sfx_slice_combo_end" => s_slice_combo_end,
        "sfx_transform_weapon" => s_transform_weapon,
        _ => null,
    }, false);
}
