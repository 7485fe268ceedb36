/*
 * Casts the gunner's skills and keeps the damage that his shots read. Play starts a routine for
 * the combo, the laser or the flames; any other skill is a clip whose marks do the shooting. The
 * lasting ones change `typeShoot`, and with it his clips, moves and shots. The laser's time runs
 * apart from the others under `isLaserOn`, and RestingGun reads it to tell which gun he goes back
 * to. Release, Finish and OnHidden clean up what is broken off.
 */
namespace Game;

using static SkillTypeName;

/// <summary>The gunner's skills. Three of them last, each by a routine of its own, and give him back when they are over.</summary>
public sealed class GunnerSkillController : CastSkillController
{
    public readonly SkillDamageMagic damageSkillBigBang = new(), damageSkillComboShoot = new(), damageSkillMegaBomb = new(),
        damageSkillFlameThrower = new();
    /// <summary>What the laser makes of a plain shot.</summary>
    public float damageSkillUltraTechnology;

    Routine? combo, flames, laser;
    BulletEffectController? comboFire, comboSmoke;
    /// <summary>The laser's time runs, whatever he shoots with meanwhile.</summary>
    bool isLaserOn;

    GunnerController gunner => (GunnerController)control;
    GunnerSkeletonController? gunnerSkeletonController => gunner.gunnerSkeletonController;

    /// <summary>
    /// This leans on the order of SkillTypeName: a skill of his must lie between these two values
    /// to be played.
    /// </summary>
    protected override bool CanPlay(SkillTypeName type) => type is >= BigBang and <= Flamethrower;

    protected override float LoadDamage(SkillDataInGame skill)
    {
        // Skill damage 300 and passive 100 with a ratio of 4 give 100, which goes through AtCast
        // and is stored for the shots. The value returned below leaves out both the passive part
        // and the division.
        var damage = AtCast((GetSkillDamage(skill) + GetPassiveMagicDamage()) / skill.DataLevel.RatioDivisionDamage);
        switch (skill.TypeName)
        {
            case BigBang: damageSkillBigBang.MagicDamage = damage; break;
            case ComboShoot: damageSkillComboShoot.MagicDamage = damage; break;
            case MegaBomb: damageSkillMegaBomb.MagicDamage = damage; break;
            case Flamethrower: damageSkillFlameThrower.MagicDamage = damage; break;
            case UltraTechnology: damageSkillUltraTechnology = 1 + skill.DataLevel.AttackPer; break;
        }
        return AtCast(GetSkillDamage(skill));
    }

    protected override void Play(SkillDataInGame skill, SkillActive design)
    {
        switch (skill.TypeName)
        {
            case ComboShoot: Restart(ref combo, IPlaySkillShootCombo(design)); break;
            case UltraTechnology: Restart(ref laser, IPlaySkillUltraTechnology(design)); break;
            case Flamethrower: Restart(ref flames, IPlaySkillFlameThrower()); break;
            default: control.skeletonController?.SetAnimation(Tracks.Acts, design.NameAnimChar, false); break;
        }
    }

    /// <summary>Does nothing: lasting skills are ended by their routines.</summary>
    public override void UpdateSkill() { }

    IEnumerator<Wait> IPlaySkillShootCombo(SkillActive design)
    {
        var stats = ObjectDataManager.Instance.statsSkillComboShoot;
        control.isControl = false;
        control.isSkillLoop = true;
        // Must come before the fire is made: Take calls RemoveFlameThrower, which destroys every
        // BulletEffectController below the muzzle, and the fire hangs there too.
        Take(AttackType.Combo);
        nameSkillFinish = design.NameAnimChar;
        control.skeletonController?.SetAnimation(Tracks.Acts, design.NameAnimCharStart, false);
        control.skeletonController?.AddAnimation(Tracks.Acts, design.NameAnimCharLoop, true);
        control.SetSpeed(SpeedType.NormalSpeed, stats.Speed);
        (comboSmoke, comboFire) = (gunner.CreateSmokeForever(), gunner.CreateEffectComboShoot());
        yield return Wait.Seconds(stats.Duration);
        EndCombo();
        // Comes after EndCombo, whose ClearAnimSkill belongs to the loop and not to this closing
        // clip.
        control.skeletonController?.SetAnimation(Tracks.Acts, nameSkillFinish, false);
    }

    void EndCombo()
    {
        // The fire is the sign that a combo runs. Release calls this whether one does or not, so
        // without it nothing may be touched.
        if (comboFire == null) return;
        // When the time is up the routine stops itself here. It has no further yield, so its
        // closing clip is still played.
        combo?.Stop();
        if (comboFire.IsAlive()) comboFire.Object.Destroy();
        if (comboSmoke.IsAlive()) comboSmoke!.FinishedMove();
        comboFire = null;
        comboSmoke = null;
        control.isSkillLoop = false;
        control.skeletonController?.ClearAnimSkill();
        control.TakeControlBack();
        Take(RestingGun);
    }

    /// <summary>Only another gun: he runs and shoots with it as with his own.</summary>
    IEnumerator<Wait> IPlaySkillUltraTechnology(SkillActive design)
    {
        control.isSkill = false;
        control.inputHandler.indexAnimAttack = 0;
        isLaserOn = true;
        gunner.typeShoot = AttackType.Laser;
        gunnerSkeletonController?.SetAnimChangeGunNormalToLaser();
        yield return Wait.Seconds(design.Time);
        isLaserOn = false;
        // Another skill holds the gun now. Only `isLaserOn` has been cleared, so when that skill
        // ends, RestingGun gives Normal instead of the laser.
        if (gunner.typeShoot != AttackType.Laser) yield break;
        gunner.typeShoot = AttackType.Normal;
        gunner.isCanMove = true;
        // What he is doing goes on with his own gun.
        if (control.isAttack || control.isSkill || !control.grounded) gunnerSkeletonController?.HoldGun();
        else gunnerSkeletonController?.SetAnimChangeGunLaserToNormal();
    }

    /// <summary>The laser's time runs on while he casts something else.</summary>
    AttackType RestingGun => isLaserOn ? AttackType.Laser : AttackType.Normal;

    IEnumerator<Wait> IPlaySkillFlameThrower()
    {
        var stats = ObjectDataManager.Instance.statsSkillFlameThrower;
        control.isAttack = false;
        control.isSkillLoop = true;
        gunner.isCanMove = false;
        gunner.isChangeGun = true;
        // Set before SetAnimIdle, because the idle clip is chosen by `typeShoot`. The flames
        // themselves wait until the swap clip is complete and EndSwap lights them.
        gunner.typeShoot = AttackType.FlameThrower;
        control.inputHandler.indexAnimAttack = 0;
        control.skeletonController?.SetAnimIdle();
        gunnerSkeletonController?.SetAnimChangeGunNormalToFire();
        control.SetSpeed(SpeedType.NormalSpeed, stats.Speed);
        yield return Wait.Seconds(stats.Duration);
        gunner.isCanMove = false;
        gunner.isChangeGun = true;
        gunner.RemoveFlameThrower();
        gunner.typeShoot = RestingGun;
        control.skeletonController?.SetAnimIdle();
        // The skill isn't over yet: `isSkillLoop` stays set until this clip is complete and
        // EndSwap calls Release.
        gunnerSkeletonController?.SetAnimChangeGunFireToNormal();
    }

    /// <summary>A lasting skill that is broken off leaves nothing behind: no smoke, no flames, no other gun.</summary>
    public override void Release()
    {
        EndCombo();
        flames?.Stop();
        // The dead keep no laser. It ends before RestingGun is read below, which would otherwise
        // give it back.
        if (control.isDead) EndLaser();
        // On the way back from the flames `typeShoot` is already the resting gun, so only
        // `isChangeGun` tells that a swap is still running and must be cleared.
        if (gunner.typeShoot == AttackType.FlameThrower || gunner.isChangeGun) Take(RestingGun);
        gunner.isCanMove = true;
        base.Release();
    }

    public override void EndLoop() => Release();

    public override void Finish()
    {
        base.Finish();
        EndLaser();
    }

    void EndLaser()
    {
        laser?.Stop();
        if (!isLaserOn) return;
        isLaserOn = false;
        Take(AttackType.Normal);
    }

    /// <summary>Hidden, routines end: so must what they began.</summary>
    protected override void OnHidden()
    {
        // Goes first, so that Release finds RestingGun at Normal. With `isLaserOn` still set he
        // would come back with a laser that no routine ends.
        EndLaser();
        if (control.isSkillLoop) Release();
    }

    /// <summary>At once, without a swap.</summary>
    void Take(AttackType gun)
    {
        // Set before HoldGun, which picks its clip by `typeShoot` and would otherwise go on
        // showing the old gun.
        gunner.typeShoot = gun;
        gunner.isCanMove = true;
        gunner.isChangeGun = false;
        gunner.RemoveFlameThrower();
        gunnerSkeletonController?.ClearSwap();
        gunnerSkeletonController?.HoldGun();
    }
}
