/*
 * Plays the effects of the archer and her arrows by clip name, and switches the hit boxes that go
 * with them. The track chosen in Play decides what happens at the end of a clip: EndAnimation
 * destroys the object after Special, hides it after Attached, and leaves other tracks to the base
 * class. Sounds come from marks inside the clips, through HandleEvent.
 */
namespace Game;

/// <summary>The archer's effects, and those of her arrows.</summary>
public class ArrowEffectController : WeaponEffectController
{
    /// <summary>
    /// SetEnableBox finds these by their field names, so renaming one changes the text that callers
    /// must pass.
    /// </summary>
    public ShooterDamageController? arrowDamage, slideComboStartDamage, slideComboMiddleDamage;

    public string eff_arrow_expo = "", eff_arrow_landing = "", eff_attack_a = "", eff_attack_c = "", eff_skill_arrow_rain = "",
        eff_skill_shoot_power = "";
    public string eff_smoke = "", eff_smoke_jump = "", eff_smoke_landing = "", eff_smoke_skill_shoot_by_foot = "",
        eff_smoke_skill_slice_combo = "";
    public string eff_tu_nang_luong = "", eff_skill_slide_combo_start = "", eff_skill_slide_combo_middle = "",
        eff_skill_slice_combo_end = "";
    public string eff_skill_transform_weapon_expo = "", eff_skill_transform_weapon_tu_nang_luong = "";
    public Sound? s_arrow_expo, s_arrow_landing;

    /// <summary>Arrows of a rain are heard when they come down, single ones aren't.</summary>
    public bool IsPlaySoundLanding { get; set; }

    /// <summary>
    /// Built at the first read and then kept, so a box assigned to a field later wouldn't be in it.
    /// </summary>
    protected override DamageControllerBase?[] Boxes => field ??= [arrowDamage, slideComboStartDamage, slideComboMiddleDamage];

    protected override void OnShown()
    {
        base.OnShown();
        // An object shown again would otherwise keep the setting of its last use. Whoever wants
        // the sound must set it after showing the object.
        IsPlaySoundLanding = false;
    }

    public override void PlayExplodeBullet() => Play(Pooled, eff_arrow_expo);

    public override void PlayExplodeBulletLanding()
    {
        // Only the height changes: the burst stays where the arrow came down, but sits on the
        // ground.
        Object.ScenePlace = Object.ScenePlace with { Y = ManagerModeBase.Instance.groundY };
        // The arrow's slant would tilt the burst, too.
        Object.Turn = default;
        Play(Pooled, eff_arrow_landing);
    }

    public void PlayerShootNormalAttackA() => Play(Pooled, eff_attack_a);
    public void PlayerShootNormalAttackC() => Play(Pooled, eff_attack_c);
    public void PlayKeepPower() => Play(Pooled, eff_tu_nang_luong);
    public void PlayShootPower() => Play(Pooled, eff_skill_shoot_power);
    public void PlayEffectArrowRain() => Play(Pooled, eff_skill_arrow_rain);
    public void PlaySlideComboEnd() => Play(Pooled, eff_skill_slice_combo_end);
    public void PlaySmoke() => Play(Pooled, eff_smoke);
    public void PlaySmokeJump() => Play(Pooled, eff_smoke_jump);
    public void PlaySmokeLanding() => Play(Pooled, eff_smoke_landing);
    public void PlaySmokeShootByFoot() => Play(Pooled, eff_smoke_skill_shoot_by_foot);
    public void PlaySmokeSkillSliceCombo() => Play(Pooled, eff_smoke_skill_slice_combo);
    /// <summary>
    /// Attached, like the three below, because this effect stays with the archer and is shown again
    /// later: its end must hide the object, not give it up.
    /// </summary>
    public void PlayEffectTransformWeaponPower() => Play(Attached, eff_skill_transform_weapon_tu_nang_luong);
    public void PlayEffectTransformWeaponExpo() => Play(Attached, eff_skill_transform_weapon_expo);
    public void PlayEffectSlideComboStart() => Play(Attached, eff_skill_slide_combo_start);
    public void PlayEffectSlideComboMidle() => Play(Attached, eff_skill_slide_combo_middle);

    public void SetEnableBox(string effectType)
    {
        // All go off before one goes on, so boxes of two phases of a slide don't hit together. A
        // name that matches none leaves them all off.
        DisableBoxes();
        switch (effectType)
        {
            case nameof(arrowDamage): Enable(arrowDamage); break;
            case nameof(slideComboStartDamage): Enable(slideComboStartDamage); break;
            case nameof(slideComboMiddleDamage): Enable(slideComboMiddleDamage); break;
        }
    }

    /// <summary>What belongs to the archer hides until she needs it again.</summary>
    protected override void EndAnimation(TrackEntry entry)
    {
        if (entry.Track is not (Special or Attached))
        {
            base.EndAnimation(entry);
            return;
        }
        // Emptied before the object hides, so the finished clip isn't still on its track when the
        // object is next shown.
        skeletonAnimation.Clear(entry);
        if (entry.Track == Special) Object.Destroy();
        else Object.On = false;
    }

    protected override void HandleEvent(TrackEntry entry, string mark)
    {
        // The explosion sounds at every such mark, the landing just where IsPlaySoundLanding was
        // set. Other marks are passed over.
        if (mark == "sfx_eff_arrow_expo") PlayAudioFile(s_arrow_expo, false);
        else if (mark == "sfx_eff_arrow_landing" && IsPlaySoundLanding) PlayAudioFile(s_arrow_landing, false);
    }
}
