/*
 * Turns the marks in the archer's clips into arrows, flashes, smoke and blows.
 * ArcherSkeletonController passes each mark with its clip's name to ShootEvent, and "shoot_normal"
 * goes on to Shoot, which picks the shot by typeShoot and clip. The skills set typeShoot before
 * their clip plays, so a wrong value there means wrong arrows here. Damage comes from archerSkills
 * for skill shots and from GetDamage for plain ones.
 */
namespace Game;

using static ArcherSkillType;

/// <summary>From the marks of her clips to what flies and flashes.</summary>
public partial class ArcherController
{
    public const string AirVolley = "jump_middle_attack";
    const string PlainShot = "attack_c", SmallVolley = "attack_e", Volley = "attack_d", SlideVolley = "skill_slice_combo_end",
        MultiVolley = "skill_multi_shot_start";
    internal const int Few = 3, Many = 5;

    /// <summary>How near to the eye her arrows and lights are drawn.</summary>
    const float Depth = -7;

    /// <summary>
    /// A mark that isn't listed does nothing here, so marks renamed in a clip must be renamed here
    /// too.
    /// </summary>
    public void ShootEvent(string clip, string mark)
    {
        switch (mark)
        {
            case "shoot_normal": Shoot(clip); break;
            case "eff_smoke_jump": Smoke().PlaySmokeJump(); break;
            case "eff_smoke_landing": Smoke().PlaySmokeLanding(); break;
            case "eff_smoke_skill_shoot_by_foot": Smoke().PlaySmokeShootByFoot(); break;
            case "eff_smoke_skill_slice_combo": Smoke().PlaySmokeSkillSliceCombo(); break;
            case "eff_tu_nang_luong": ShootEffect(ArcherSkillType.ChargeShot); break;
            case "eff_skill_arrow_rain": ShootEffect(ArcherSkillType.ArrowRain); break;
            case "eff_skill_shoot_power":
                ShootEffect(ShootPower);
                // The multi-shot clip uses this mark as well, and then five arrows with plain
                // damage leave along with the flash.
                if (clip == MultiVolley) ShootAttackCombo(Many, Normal);
                break;
            case "eff_skill_slice_combo_end": ShootEffect(SlideComboEnd); break;
            case "eff_skill_slice_combo_start":
                // Strike comes before the effect plays, because it switches the object on and
                // loads its damage.
                Strike(effectSlideComboStart, nameof(ArrowEffectController.slideComboStartDamage),
                    effectSlideComboStart.slideComboStartDamage);
                effectSlideComboStart.PlayEffectSlideComboStart();
                break;
            case "eff_skill_slice_combo_middle":
                Strike(effectSlideComboMiddle, nameof(ArrowEffectController.slideComboMiddleDamage),
                    effectSlideComboMiddle.slideComboMiddleDamage);
                effectSlideComboMiddle.PlayEffectSlideComboMidle();
                break;
            case "eff_skill_transform_weapon_tu_nang_luong":
                // These two transform effects are only switched on and played; no damage is loaded
                // for them.
                effectTransformWeaponPower.Object.On = true;
                effectTransformWeaponPower.PlayEffectTransformWeaponPower();
                break;
            case "eff_skill_transform_weapon_expo":
                effectTransformWeaponExpo.Object.On = true;
                effectTransformWeaponExpo.PlayEffectTransformWeaponExpo();
                break;
        }
    }

    void Shoot(string clip)
    {
        // A skill's type decides whatever the clip is; the clip's name counts only while typeShoot
        // is Normal. Then "attack_d" gives five arrows, "attack_e" three, and "attack_c" one with
        // a flash of its own. Types without a case, such as MultiShot, shoot nothing on this mark.
        switch (typeShoot, clip)
        {
            case (ArcherSkillType.ArrowRain, _): ShootAttackCombo(Many, ArcherSkillType.ArrowRain); break;
            case (ArcherSkillType.ChargeShot, _): ChargeShot(targetPosition); break;
            case (ArcherSkillType.SlideCombo, _):
            case (Normal, Volley or AirVolley or SlideVolley): ShootAttackCombo(Many, Normal); break;
            case (Normal, SmallVolley): ShootAttackCombo(Few, Normal); break;
            case (Normal, _):
                ShootNormal(posToShotNormal, targetPosition, Normal);
                ShootEffect(clip == PlainShot ? AttackC : Normal);
                break;
        }
    }

    void ShootNormal(SceneObject from, SceneObject to, ArcherSkillType type)
    {
        // Arrows come from a pool and are used again, so controller, aim, type and damage are set
        // at each spawn.
        var arrow = SmartPool.Spawn(normalBullet, from.ScenePlace with { Z = Depth }, from.SceneTurn).Get<NormalBulletMovement>()!;
        arrow.SetController(this);
        arrow.Move(to.ScenePlace);
        arrow.typeNormalBullet = TypeNormalBullet.Normal;
        if (type == ArcherSkillType.ArrowRain) Load(arrow.damageController, archerSkills.damageSkillArrowRain);
        else LoadPlain(arrow.damageController);
    }

    /// <summary>A plain hit, as she deals it now, also in the middle of a skill. A dash touches, but doesn't hurt.</summary>
    void LoadPlain(ShooterDamageController box)
    {
        // isSkill is lowered only for the GetDamage call, so that the hit is worked out as a plain
        // one, and is put back at once because the skill is still going on.
        var running = isSkill;
        isSkill = false;
        var hit = GetDamage(0);
        isSkill = running;
        // canHurt is false during a dash, see UpdateDamagePassive, and the box then gets 0 damage.
        box.SetDamage(hit.canHurt ? hit.damage : 0, hit.reduceDamage, false, hit.isCrit, hit.crit, hit.isFall);
    }

    /// <summary>
    /// Skill hits carry no crit and a damage factor of 1. Without a box nothing happens.
    /// </summary>
    static void Load(ShooterDamageController? box, SkillDamageMagic skill, bool fells = false) =>
        box?.SetDamage(skill.MagicDamage, 1, true, false, 1, fells);

    void ShootAttackCombo(int arrows, ArcherSkillType type)
    {
        // Each arrow takes one pair: arrow 0 uses entries 0 and 1, arrow 4 uses 8 and 9. Five
        // arrows therefore need at least ten entries in the list, and three need six.
        for (var i = 0; i < arrows; i++) ShootNormal(listPosShootCombo[2 * i], listPosShootCombo[2 * i + 1], type);
        // Every volley has the flash of the arrow rain; the type passed in only decides the
        // damage.
        ShootEffect(ArcherSkillType.ArrowRain);
    }

    void ShootEffect(ArcherSkillType type)
    {
        var flash = Spawn(posToShoot!.ScenePlace with { Z = Depth }, posToShoot.SceneTurn);
        switch (type)
        {
            case AttackC: flash.PlayerShootNormalAttackC(); break;
            case ArcherSkillType.ArrowRain: flash.PlayEffectArrowRain(); break;
            case ArcherSkillType.ChargeShot: flash.PlayKeepPower(); break;
            case ShootPower: flash.PlayShootPower(); break;
            case SlideComboEnd:
                flash.PlaySlideComboEnd();
                // The only flash here that strikes: its box is enabled by name and loaded with the
                // slide combo's damage.
                flash.SetEnableBox(nameof(ArrowEffectController.arrowDamage));
                Load(flash.arrowDamage, archerSkills.damageSkillSlideCombo);
                break;
            // Normal ends here, and so does each type without a case above.
            default: flash.PlayerShootNormalAttackA(); break;
        }
    }

    ArrowEffectController Spawn(Vector3 place, Vector3 turn)
    {
        var effect = SmartPool.Spawn(effectBullet, place, turn).Get<ArrowEffectController>()!;
        effect.SetController(this);
        return effect;
    }

    /// <summary>
    /// Smoke rises where the clip has carried her body, not at the bow.
    /// </summary>
    ArrowEffectController Smoke() => Spawn(transformPosAnim.ScenePlace with { Z = Depth }, Object.SceneTurn);

    /// <summary>One of her own effects, which strikes.</summary>
    void Strike(ArrowEffectController effect, string which, ShooterDamageController? box)
    {
        effect.Object.On = true;
        effect.SetController(this);
        effect.SetEnableBox(which);
        // Start, middle and end of the slide combo share this one damage value, set in LoadDamage.
        Load(box, archerSkills.damageSkillSlideCombo);
    }
}
