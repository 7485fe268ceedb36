namespace Game;

/// <summary>Plays his clips by the gun that he holds, and lets their marks shoot.</summary>
public class GunnerSkeletonController : PlayerSkeletonController
{
    /// <summary>Tracks of his own: for swapping guns during a skill, and above all others for the gun that he holds.</summary>
    const int Swap = 5, Held = 20;

    const string Reaches = "sound_change_gun";

    readonly GunnerController gunner;
    readonly GunnerSkeletonView view;

    public GunnerSkeletonController(GunnerController hero, Figure figure, GunnerSkeletonView view) : base(hero, figure, view) =>
        (gunner, this.view) = (hero, view);

    public List<AnimAttacks> GetAnimAttacksLaser() => view.animAttackLasers;
    public AnimJumpAttack GetAnimJumpAttackLaser() => view.animJumpAttackLaser;

    protected override string IdleClip => Choose(base.IdleClip, view.a_idle_laser, view.a_idle_fire);
    protected override string RunClip => Choose(base.RunClip, view.a_run_laser, view.a_walk_fire);

    string Choose(string normal, string laser, string fire) =>
        gunner.typeShoot switch { AttackType.Laser => laser, AttackType.FlameThrower => fire, _ => normal };

    /// <summary>With the flames he walks in the middle of a skill.</summary>
    public override void Run()
    {
        if (player.isSkillLoop && !IsAnimRun()) SetAnimRun();
        else base.Run();
    }

    public void SetAnimChangeGunNormalToFire() => SetAnimation(Swap, view.a_change_gun_normal_to_fire, false);
    public void SetAnimChangeGunFireToNormal() => SetAnimation(Swap, view.a_change_gun_fire_to_normal, false);
    public void SetAnimChangeGunNormalToLaser() => SetAnimation(Tracks.Acts, view.a_change_gun_normal_to_laser, false);
    public void SetAnimChangeGunLaserToNormal() => SetAnimation(Tracks.Acts, view.a_change_gun_laser_to_normal, false);

    /// <summary>He has now in his hands what he shoots with.</summary>
    public void HoldGun()
    {
        var clip = Choose("", view.a_hold_laser, view.a_hold_fire);
        if (skeletonAnimation.Current(Held).Clip == clip) return;
        if (clip == "") ClearTrack(Held);
        else SetAnimation(Held, clip, true);
    }

    public void ClearSwap() => ClearTrack(Swap);

    protected override void CompleteAnimation(TrackEntry entry)
    {
        base.CompleteAnimation(entry);
        if (entry.Track == Swap) gunner.EndSwap(lit: entry.Clip == view.a_change_gun_normal_to_fire);
        else if (entry.Track == Tracks.Acts && gunner.typeShoot == AttackType.Laser) gunner.isCanMove = true;
    }

    /// <summary>A swap that is cut short is over, too.</summary>
    protected override void EndAnimation(TrackEntry entry)
    {
        if (entry.Clip == view.a_change_gun_normal_to_laser || entry.Clip == view.a_change_gun_laser_to_normal) HoldGun();
    }

    protected override void HandleEvent(TrackEntry entry, string mark)
    {
        base.HandleEvent(entry, mark);
        if (mark == Reaches) HoldGun();
        // In the menu he only shows how.
        if (ManagerModeBase.Instance != null) gunner.ShootEvent(entry.Clip, mark);
        gunner.gunnerSoundController?.PlayMark(mark, gunner.typeShoot == AttackType.Laser);
    }
}
