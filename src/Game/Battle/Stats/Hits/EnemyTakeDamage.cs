/*
 * Takes a hit on a monster from `Execute` through `DoAction` to the loss of health. A child whose
 * parent lives passes hurting hits on and stops there, so the parent's own stats decide the loss.
 * Otherwise `Hurt` lessens the damage and hands it to the base, and `React` follows only if the
 * monster is still alive.
 */
namespace Game;

/// <summary>Hits on a monster.</summary>
public class EnemyTakeDamage(EnemyController enemy) : TakeDamage(enemy)
{
    protected override void DoAction(DamageAttack hit)
    {
        if (enemy.isDead) return;
        if (enemy.conToChangeMode2) enemy.countHit++;
        enemy.GetHurtColor();
        if (enemy is { isChild: true, controlerParent: { isDead: false } parent })
        {
            if (hit.canHurt) parent.takeDamage.Execute(hit);
            return;
        }
        enemy.SetAnimatorGetHurt();
        if (hit.canHurt) Hurt(hit);
        if (hit.isCrit && !ManagerStateCamera.IsNull) ManagerStateCamera.Instance.AttackShake();
        // Asked again, since `Hurt` may have killed it. `React` gets the hit as it came: `Hurt`
        // changed only its own copy.
        if (!enemy.isDead) React(hit);
    }

    void Hurt(DamageAttack hit)
    {
        if (hit.isSkill) hit.damage = enemy.stat.magicResistance.GetFinal(hit.damage);
        else
        {
            // With 8 left after defence, `desolatorValue` 2, `reduceDamage` 0.5 and a `crit` of 2:
            // (8 + 2) * 0.5 = 5, then 10.
            hit.damage = (enemy.stat.physicalDefense.GetFinal(hit.damage) + hit.desolatorValue) * hit.reduceDamage;
            if (hit.isCrit) hit.damage *= hit.crit;
            // The items of the heroes act on it.
            if (hit.characterController is PlayerController) enemy.PostEvent(EventID.PlayerAttackNormalEnemy, enemy);
        }
        base.DoAction(hit);
    }

    /// <summary>A charge has no mark at which its blow would be heard: it is heard when it strikes somebody.</summary>
    public override void OnGetAttack()
    {
        if (enemy is { isLoopAnim: true, rootCollider.On: true }) enemy.enemySoundController?.PlayBlow(isNear: false);
    }

    void React(in DamageAttack hit)
    {
        if (enemy.useChildSpawn && !hit.isSkill) enemy.DropItemBoss3();
        enemy.PlayGetHurt();
        if (hit.isFall) enemy.SetFallAndPushBack(hit);
        else enemy.SetFall();
    }
}
