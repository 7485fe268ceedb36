/*
 * Feel remembers the living head that was hit; when the common health is used up, OnDead has
 * EnemyChildDie choose the head that falls and take it out of boss4ChildLife. While heads remain,
 * GoOn revives the boss with the stats of the next state and drops an item whose gift depends on
 * how many are left. After the last one, EndFight takes the gifts back, posts KillEnemy and starts
 * the despawn.
 */
namespace Game;

/// <summary>Head after head.</summary>
public partial class Boss4Controller
{
    const float UntilGone = 5;

    public Boss4DropConfig boss4DropConfig = null!;
    /// <summary>Carries an <see cref="ItemDropInGame"/>; lies there for so many seconds.</summary>
    public SceneObject itemDropOnChildDie = null!;
    public float timeLifeItemDrop = 5;

    /// <summary>The living head that was hit last.</summary>
    Boss4Child? lastHit;
    /// <summary>What the hero has picked up.</summary>
    bool dropAtk, dropMoveSpeed, dropAtkSpeed;

    void Feel(Boss4Child head)
    {
        if (!boss4ChildLife.Contains(head)) return;
        lastHit = head;
        // An attacking head isn't interrupted: GetHurt clears its track, which would end the blow
        // and call its callback early.
        if (CanHurt && !head.attacking) head.GetHurt(() => Rest(head));
    }

    /// <summary>Its health is used up.</summary>
    public override void OnDead()
    {
        stat.Dead();
        EnemyChildDie();
    }

    public void EnemyChildDie()
    {
        if (boss4ChildLife.Count == 0) return;
        var fallen = lastHit != null && boss4ChildLife.Contains(lastHit) ? lastHit : boss4ChildLife[0];
        // Its attack won't tell any more that it is over.
        if (fallen.attacking) canAttack = true;
        // The callback is dropped next, so FinishAttack won't come to turn the cloud off.
        if (fallen == dragonSmoke) attackSmokeCollder.On = false;
        // Die clears the track, which would call the waiting callback while the head still counts
        // as living.
        fallen.finishAnim = null;
        fallen.Die();
        boss4ChildLife.Remove(fallen);
        posAttacks.Remove(fallen.colliderGetHurt.Object);
        if (boss4ChildLife.Count == 0) EndFight();
        else GoOn(fallen.colliderGetHurt.Object.ScenePlace);
    }

    void GoOn(Vector3 fallen)
    {
        isDead = false;
        dontCountDie = boss4ChildLife.Count > 1;
        // With four heads left, three more healths follow this one; with one left, none does.
        healthsToCome = boss4ChildLife.Count - 1;
        SetStatEnemy();
        this.PostEvent(EventID.ShowHealthBoss, this);
        // Equality starts the effect once, for the last two heads; it loops until each dies.
        if (boss4ChildLife.Count == countRandom)
            foreach (var head in boss4ChildLife) head.CrazyEffect();
        var item = SmartPool.Spawn(itemDropOnChildDie, fallen).Get<ItemDropInGame>()!;
        item.onTriggerPlayer = Gift(boss4ChildLife.Count);
        item.SetTimeDeActive(timeLifeItemDrop);
    }

    /// <summary>A state for each number of dead heads, with a full health of its own.</summary>
    public void SetStatEnemy()
    {
        // The first fall among five heads gives 1, so dataState[1]; past the end of that list the
        // number itself becomes the level.
        var fallen = boss4Child.Count - boss4ChildLife.Count;
        if (dataLevelConfig is { } levels && fallen < levels.dataState.Count) dataLevel = levels.dataState[fallen].dataLevel;
        else Level.SetLevel(fallen);
        UpdateInfo();
        RecoveryFullHP();
    }

    /// <summary>What a fallen head leaves.</summary>
    Action<Shape>? Gift(int headsLeft) => headsLeft switch
    {
        4 => _ => { Quicken(boss4DropConfig.moveSpeed); dropMoveSpeed = true; },
        3 => _ => { Quicken(boss4DropConfig.atkSpeed); dropAtkSpeed = true; },
        2 => _ => { Strengthen(boss4DropConfig.damage); dropAtk = true; },
        1 => _ =>
        {
            // The last gift only adds to what he picked up before: a damage of 0.1 and a multiRate
            // of 2 add 0.2.
            if (dropAtk) Strengthen(boss4DropConfig.damage * boss4DropConfig.multiRate);
            if (dropAtkSpeed || dropMoveSpeed) Quicken(boss4DropConfig.moveSpeed * boss4DropConfig.multiRate);
        },
        _ => null,
    };

    static void Quicken(float share) => player?.buffController.buffSpeed?.AddBonusItemFromBoss4(share);

    static void Strengthen(float share) => player?.buffController.buffAttack?.AddBonusItemFromBoss4(share);

    /// <summary>They were only for this fight.</summary>
    void TakeBackBuffs()
    {
        if (player is { } hero && hero.IsAlive())
        {
            if (dropAtk) hero.buffController.buffAttack?.Remove();
            if (dropAtkSpeed || dropMoveSpeed) hero.buffController.buffSpeed?.Remove();
        }
        // Cleared so that the later call from OnHidden doesn't remove the buffs again.
        dropAtk = dropAtkSpeed = dropMoveSpeed = false;
    }

    void EndFight()
    {
        canAttack = false;
        foreach (var arm in boss4Arm) arm.Stop();
        TakeBackBuffs();
        soundController?.PlayDie();
        skeletonController?.SetAnimation(Tracks.Ground, a_die_all, false);
        this.PostEvent(EventID.KillEnemy, this);
        // Replaces a Together that may still be waiting and would set canAttack again.
        Restart(ref course, DelayDespawm());
    }

    IEnumerator<Wait> DelayDespawm()
    {
        yield return Wait.Seconds(UntilGone);
        GetDieColor();
    }
}
