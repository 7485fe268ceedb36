/*
 * Shows the clips of the gunner's effect object and switches on the damage boxes of an attack. The
 * play methods go through Play, which clears the figure first, and the track they pick settles the
 * end: a Pooled clip that doesn't loop sends the object back to the pool, a Special one is ended
 * by EndAnimation here, and a Lasting one leaves the object standing. SetEnableBox has to come
 * after the object is shown, since showing it turns the boxes off.
 */
namespace Game;

/// <summary>The gunner's effects, and those of his rockets.</summary>
public class BulletEffectController : WeaponEffectController
{
    const float LowestBlast = -0.4f, HighestBlast = 0.2f;

    public ShooterDamageController? bulletRainController, rainExplodeController, laserController, flameThrowerController,
        megaBombController;

    public string bullet_normal_effect = "", bullet_explode_effect = "", bullet_rain_effect = "", mega_bomb_effect = "",
        shoot_skill_effect = "";
    public string skill_laser_effect = "", skill_fire_start_effect = "", skill_fire_middle_effect = "", skill_fire_end_effect = "";
    public string smoke_forever = "", smoke = "", jet_rocket_effect = "", jet_rocket_normal = "", jet_rocket_speedy = "",
        jet_rocket_on_ground = "";
    public Sound? s_megaBomb, s_rocket_fly, s_flame_thrower;

    /// <summary>
    /// Built at the first read and kept, so a box assigned later is not switched with the rest.
    /// Null entries are passed over.
    /// </summary>
    protected override DamageControllerBase?[] Boxes =>
        field ??= [bulletRainController, rainExplodeController, laserController, flameThrowerController, megaBombController];

    public override void PlayExplodeBullet() => Play(Pooled, bullet_explode_effect);

    /// <summary>Blasts on the ground don't stand in a row.</summary>
    public override void PlayExplodeBulletLanding()
    {
        // Only the height is drawn anew: with the ground at -2, the blast lies between -2.4 and
        // -1.8.
        Object.ScenePlace = Object.ScenePlace with { Y = ManagerModeBase.Instance.groundY + RandNumber.Random(LowestBlast, HighestBlast) };
        PlayExplodeBullet();
    }

    public void PlayerShootNormal() => Play(Pooled, bullet_normal_effect);
    public void PlayBulletRain() => Play(Special, bullet_rain_effect);
    public void PlayShootSkillEffect() => Play(Special, shoot_skill_effect);
    public void PlayLaserEffect() => Play(Special, skill_laser_effect);
    public void StopFlameThrowerEffect() => Play(Special, skill_fire_end_effect);
    /// <summary>
    /// The end of a looping Pooled clip does nothing, so it runs until another Play clears it or
    /// the object goes.
    /// </summary>
    public void PlayEffectShootCombo() => Play(Pooled, jet_rocket_effect, loop: true);
    public void PlayNormalRocketEffect() => Play(Pooled, jet_rocket_normal, loop: true);
    public void PlayRocketOnGround() => Play(Pooled, jet_rocket_on_ground, loop: true);
    public void PlaySmokeForeverEffect() => Play(Pooled, smoke_forever, loop: true);
    public void PlaySmokeEffect() => Play(Pooled, smoke);

    public void PlaySpeedyRocketEffect()
    {
        Play(Pooled, jet_rocket_speedy, loop: true);
        PlayAudioFile(s_rocket_fly, false);
    }

    public void PlayMegaBombEffect()
    {
        Play(Special, mega_bomb_effect);
        PlayAudioFile(s_megaBomb, false);
    }

    /// <summary>Burns until the gunner ends it.</summary>
    public void PlayFlameThrowerEffect()
    {
        Play(Lasting, skill_fire_start_effect);
        // Queued behind the start clip, because a second Play would clear that one.
        skeletonAnimation.Queue(Lasting, skill_fire_middle_effect, loop: true);
        PlayAudioFile(s_flame_thrower, true);
    }

    public void SetEnableBox(AttackType shootType)
    {
        // All go off first, so that the last attack's boxes don't hurt in this one. Types without
        // a case leave them off.
        DisableBoxes();
        switch (shootType)
        {
            case AttackType.Rain:
                Enable(bulletRainController);
                Enable(rainExplodeController);
                break;
            case AttackType.Laser: Enable(laserController); break;
            case AttackType.MegaBomb: Enable(megaBombController); break;
            case AttackType.FlameThrower: Enable(flameThrowerController); break;
        }
    }

    protected override void EndAnimation(TrackEntry entry)
    {
        // Special clips end here, as the base method would log an error for their track.
        if (entry.Track != Special)
        {
            base.EndAnimation(entry);
            return;
        }
        skeletonAnimation.Clear(entry);
        // The two biggest are rare: none is kept in store.
        if (entry.Clip == skill_fire_end_effect || entry.Clip == mega_bomb_effect) Object.Destroy();
        else FinishedMove();
    }
}
