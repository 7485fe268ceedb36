namespace Game;

/// <summary>Turns what a monster's clips tell into what happens in the battle.</summary>
public class EnemySkeletonController(EnemyController enemy, Figure figure) : SkeletonController(enemy, figure)
{
    public static EnemySkeletonController? GetEnemy(EnemyController monster) => (monster, monster.skeletonAnimation) switch
    {
        (_, null) => null,
        (Boss4Controller boss, var figure) => new Boss4SkeletonController(boss, figure),
        var (_, figure) => new EnemySkeletonController(monster, figure),
    };

    protected override void CompleteAnimation(TrackEntry entry)
    {
        switch (entry.Track)
        {
            case Tracks.Ground: return;
            case Tracks.Acts: enemy.CheckLoopSkeleton(); break;
            case Tracks.Pain: enemy.CheckFallSkeleton(); break;
            case Tracks.Death:
                // For death clips without that mark.
                enemy.StartVanishing();
                return;
            case Tracks.Arrival: EndEntrance(); break;
            case Tracks.Named:
                enemy.isAttack = false;
                enemy.eventAnimFinish?.Invoke();
                break;
        }
        CheckState(entry);
    }

    void EndEntrance()
    {
        if (!enemy.haveShowTime) return;
        enemy.ShowHitBox(false);
        enemy.eventShowTimeFinish?.Invoke();
        if (!enemy.OnlyPasses) enemy.StartAIAttack();
        if (enemy is not { posRoot: true, transRoot: { } root }) return;
        ClearTracks();
        enemy.SetPosition(root.ScenePlace with { Z = EnemyController.InSight });
        if (enemy.a_idle != "") SetAnimation(Tracks.Ground, enemy.a_idle, true);
    }

    /// <summary>Lower tracks show again when nothing follows.</summary>
    public void CheckState(TrackEntry entry)
    {
        if (!entry.Loop && !entry.Followed) skeletonAnimation.Clear(entry);
    }

    protected override void HandleEvent(TrackEntry entry, string mark)
    {
        // Looping clips let their blow be heard once, when they begin, and not at each mark.
        if (!entry.Loop && (mark == enemy.e_swing || mark == enemy.e_shoot)) enemy.enemySoundController?.PlayBlow(mark == enemy.e_swing);
        if (mark == enemy.e_Die) enemy.StartVanishing();
        else if (mark == enemy.e_shoot) enemy.ShootAction();
        else if (mark == enemy.e_equake)
        {
            if (!ManagerStateCamera.IsNull) ManagerStateCamera.Instance.Shake();
        }
        // Steps are heard at each mark, also in a charge.
        else if (mark == enemy.e_FootStep && entry.Track == Tracks.Ground) enemy.enemySoundController?.PlayStep();
    }
}
