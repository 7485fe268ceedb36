/*
 * Turns the marks of the gunner's clips into bullets, rockets and flashes. ShootEvent chooses by
 * mark, clip and `typeShoot`; what it spawns starts at the muzzle, and its hit box gets its damage
 * from LoadPlain, LoadRain or LoadSkill. The skill damage is read from GunnerSkillController at
 * the moment of the shot. Bullets and flashes are taken from SmartPool, while Launch makes its
 * rockets anew from a template.
 */
namespace Game;

/// <summary>From the marks of his clips to what flies and flashes.</summary>
public partial class GunnerController
{
    const string Shoot = "shoot_normal", Cast = "shoot_skill", Smoke = "smoke";
    const string BulletRain = "skill_bullet_rain", MegaBomb = "skill_mega_bomb";

    /// <summary>The size of all his flashes.</summary>
    const float SCALE = 0.85f;

    /// <summary>How near to the eye it is drawn.</summary>
    const float Shots = -7, Flashes = -6, Rockets = -6.5f, Lasting = -5;

    /// <summary>
    /// Called by GunnerSkeletonController for the marks of a battle, and with an empty clip by
    /// EndSwap and OnFlipPlayer to light the flames. A mark without a case here does nothing.
    /// </summary>
    public void ShootEvent(string clip, string mark)
    {
        switch (mark, clip)
        {
            // Laser and flames carry the hit box on the flash itself, so they spawn no bullet. For
            // them the clip doesn't count, which is why an empty one will do.
            case (Shoot, _) when typeShoot is AttackType.Laser or AttackType.FlameThrower: ShootEffect(typeShoot); break;
            case (Shoot, _):
                // The combo goes before the clip. With the normal gun, "skill_bullet_rain" gives
                // Rain and any other clip Normal.
                var kind = typeShoot == AttackType.Combo ? AttackType.Combo : clip == BulletRain ? AttackType.Rain : AttackType.Normal;
                ShootNormal(targetPosition, kind);
                // The flash of the rain belongs to its shells.
                ShootEffect(kind == AttackType.Rain ? AttackType.Normal : kind);
                break;
            case (Cast, BulletRain):
                ShootEffect(AttackType.Rain);
                ShootBulletRain();
                break;
            case (Cast, MegaBomb):
                ShootEffect(AttackType.MegaBomb);
                ShootRocket();
                break;
            case (Smoke, _): SmokeEffect(); break;
        }
    }

    public void ShootNormal(SceneObject target, AttackType type)
    {
        var bullet = SmartPool.Spawn(normalBullet, posToShotNormal.ScenePlace with { Z = Shots }, posToShotNormal.SceneTurn)
            .Get<NormalBulletMovement>()!;
        bullet.SetController(this);
        bullet.Move(target.ScenePlace);
        bullet.typeNormalBullet = type == AttackType.Combo ? TypeNormalBullet.Combo : TypeNormalBullet.Normal;
        if (type == AttackType.Combo) LoadSkill(bullet.damageController, gunnerSkills.damageSkillComboShoot);
        else if (type == AttackType.Rain) LoadRain(bullet.damageController);
        else LoadPlain(bullet.damageController, 1);
    }

    /// <summary>A plain hit, as he deals it now. A dash touches, but doesn't hurt.</summary>
    void LoadPlain(ShooterDamageController box, float factor)
    {
        // A shot of his own gun never counts as a skill.
        isSkill &= isSkillLoop;
        statPlayer.theLastBullet.IncreaseBullet();
        var hit = GetDamage(0);
        // The factor is 1 for a bullet and `damageSkillUltraTechnology` for the laser: a hit of
        // 100 with a factor of 1.5 gives 150. If he can't hurt, only the damage becomes 0; the
        // rest of the hit is handed on as it is.
        box.SetDamage(hit.canHurt ? hit.damage * factor : 0, hit.reduceDamage, false, hit.isCrit, hit.crit, false);
    }

    /// <summary>One bullet for the whole rain. It fells whom it hits.</summary>
    void LoadRain(ShooterDamageController box) => box.SetDamage(
        gunnerSkills.damageSkillBigBang.MagicDamage * ObjectDataManager.Instance.statsSkillBigBang.NumberBullet, 1, true, false, 0, true);

    static void LoadSkill(ShooterDamageController box, SkillDamageMagic skill) =>
        box.SetDamage(skill.MagicDamage, 1, true, false, 1, false);

    void ShootEffect(AttackType type)
    {
        var flash = SpawnEffect(posToShoot!.ScenePlace with { Z = Flashes }, posToShoot.SceneTurn);
        switch (type)
        {
            case AttackType.Rain:
                // The rocket is given no damage here. The shells get theirs in Rain, and the
                // bullet its own in LoadRain.
                ShootJetRocket();
                flash.PlayShootSkillEffect();
                break;
            case AttackType.MegaBomb: flash.PlayShootSkillEffect(); break;
            case AttackType.Laser:
                flash.PlayLaserEffect();
                LoadPlain(flash.laserController!, gunnerSkills.damageSkillUltraTechnology);
                flash.SetEnableBox(type);
                break;
            case AttackType.FlameThrower:
                // Hung below the muzzle, it follows the gun, and RemoveFlameThrower, which
                // searches below `posToShoot`, can find it.
                flash.Object.MoveTo(posToShoot);
                flash.PlayFlameThrowerEffect();
                LoadSkill(flash.flameThrowerController!, gunnerSkills.damageSkillFlameThrower);
                flash.SetEnableBox(type);
                break;
            default: flash.PlayerShootNormal(); break;
        }
    }

    /// <summary>
    /// The template must carry a BulletEffectController. Scale and controller are set at each
    /// spawn, since a pooled object may have served before.
    /// </summary>
    BulletEffectController SpawnEffect(Vector3 place, Vector3 turn)
    {
        var made = SmartPool.Spawn(effectBullet, place, turn);
        made.Scale = new(SCALE, SCALE, 1);
        var effect = made.Get<BulletEffectController>()!;
        effect.SetController(this);
        return effect;
    }

    /// <summary>At his feet, turned as he is.</summary>
    BulletEffectController SpawnAtFeet(float depth) => SpawnEffect(transformPosAnim.ScenePlace with { Z = depth }, Object.SceneTurn);

    public void SmokeEffect() => SpawnAtFeet(Flashes).PlaySmokeEffect();

    /// <summary>
    /// The caller has to end this smoke: GunnerSkillController keeps it and calls FinishedMove on
    /// it in EndCombo.
    /// </summary>
    public BulletEffectController CreateSmokeForever()
    {
        var smoke = SpawnAtFeet(Lasting);
        smoke.PlaySmokeForeverEffect();
        return smoke;
    }

    /// <summary>Goes along with the muzzle.</summary>
    public BulletEffectController CreateEffectComboShoot()
    {
        var fire = SpawnEffect(posToShoot!.ScenePlace with { Z = Lasting }, posToShoot.SceneTurn);
        fire.Object.MoveTo(posToShoot);
        fire.PlayEffectShootCombo();
        return fire;
    }

    void ShootJetRocket() => Launch(jetRocket);

    /// <summary>Slows whom it meets, and hurts nobody. No skill of his calls for it.</summary>
    public void ShootSlowBullet()
    {
        var stats = ObjectDataManager.Instance.statsSkillBigBang;
        Launch(slowBullet).Get<ShooterSlowController>()!.SetSlow(stats.RatioSpeed, stats.DurationSlow);
    }

    /// <summary>
    /// The template must carry a JetRocketMovement, or the call of Move throws. The aim is the
    /// place of `targetPosition` at launch; the rocket is returned so that the caller can load it,
    /// as ShootSlowBullet does.
    /// </summary>
    SceneObject Launch(SceneObject template)
    {
        var rocket = SceneObject.Make(template, null,
            copy => (copy.Place, copy.Turn) = (posToShoot!.ScenePlace with { Z = Rockets }, posToShoot.SceneTurn));
        rocket.Get<JetRocketMovement>()!.Move(targetPosition.ScenePlace);
        return rocket;
    }
}
