/*
 * Carries out the bullet rain and the great bomb, and keeps the flames in step with the gunner's
 * gun and facing. Rain is a routine that drops one shell after another, while ShootRocket sets up
 * a bomb and sends it off at once. EndSwap lights the flames when the swap clip is complete, and
 * OnFlipPlayer lights them anew after a turn.
 */
namespace Game;

/// <summary>Shells from the sky, one great bomb, and the flames.</summary>
public partial class GunnerController
{
    Routine? rain;

    /// <summary>Whom the great bomb looks for.</summary>
    public BaseCharacterController? eController =>
        ManagerModeBase.Instance.listEnemies is { Count: > 0 } monsters ? monsters[0] : null;

    public void ShootBulletRain() => Restart(ref rain, Rain(ObjectDataManager.Instance.statsSkillBigBang));

    IEnumerator<Wait> Rain(StatsSkillBigBang stats)
    {
        // Place, facing and depth are taken before the first wait, so the shells fall where he
        // aimed, even if he moves or turns meanwhile.
        var from = transformPosAnim.ScenePlace.X;
        var way = flipChar ? -1 : 1;
        var depth = posToShoot!.ScenePlace.Z;
        yield return Wait.Seconds(stats.TimeFirstShoot);
        for (var i = 0; i < stats.NumberBullet; i++)
        {
            // With DistanceHero 2, StepDistance 1.5 and a draw of 3, `far` is 6.5; cast from x =
            // 10 to the left, the shell lands at 3.5.
            var far = stats.DistanceHero + stats.StepDistance * RandNumber.Random(0, stats.SkillArea);
            var shell = SpawnEffect(new(from + far * way, ManagerModeBase.Instance.groundY, depth), default);
            shell.PlayBulletRain();
            shell.SetEnableBox(AttackType.Rain);
            LoadSkill(shell.rainExplodeController!, gunnerSkills.damageSkillBigBang);
            gunnerSoundController?.PlaySkillBulletRainExplode();
            yield return Wait.Seconds(stats.TimeStepShoot);
        }
    }

    void ShootRocket() => ShootRocket(posToShoot!.ScenePlace, targetPosition.ScenePlace);

    public void ShootRocket(Vector3 start, Vector3 aim)
    {
        var stats = ObjectDataManager.Instance.statsSkillMegaBomb;
        var effect = SpawnEffect(start with { Z = Rockets }, default);
        LoadSkill(effect.megaBombController!, gunnerSkills.damageSkillMegaBomb);
        effect.SetEnableBox(AttackType.MegaBomb);
        // A pooled effect may still have its RocketController from an earlier flight, so one is
        // added only if none is there.
        var rocket = effect.Object.Get<RocketController>() ?? effect.Object.Add(new RocketController());
        rocket.SetController(this);
        rocket.CreatePath(start, aim, stats, effect);
        rocket.SetCanShoot(stats.TimeDelayToFindEnemy);
        rocket.StartMove();
    }

    protected override void OnStarted()
    {
        base.OnStarted();
        onFlipPlayer.Add(OnFlipPlayer);
    }

    /// <summary>The flames point where he does.</summary>
    void OnFlipPlayer(bool left)
    {
        // While he is still swapping to this gun nothing burns, the count is 0, and the first
        // lighting is left to EndSwap.
        if (typeShoot == AttackType.FlameThrower && RemoveFlameThrower() > 0 && !isChangeGun) ShootEvent("", Shoot);
    }

    /// <returns>How many there were.</returns>
    public int RemoveFlameThrower()
    {
        var removed = 0;
        foreach (var effect in posToShoot!.AllBelow<BulletEffectController>(hidden: true))
        {
            effect.FinishAllSound();
            effect.Object.Destroy();
            removed++;
        }
        return removed;
    }

    /// <summary>The gun of the flames is in his hands, or away again.</summary>
    public void EndSwap(bool lit)
    {
        isCanMove = true;
        // Cleared before Release, which would take a set flag for a swap broken off.
        isChangeGun = false;
        if (lit) ShootEvent("", Shoot);
        else skillController.Release();
    }
}
