namespace Game;

public partial class EnemyController
{
    /// A part of a bigger monster may strike with the strength of the whole.
    public bool isUseDamageParent;

    public override DamageAttack GetDamage(float bonusDamage)
    {
        if (isUseDamageParent && controlerParent != null) return controlerParent.GetDamage(bonusDamage);
        var hit = base.GetDamage(bonusAttack);
        hit.characterController = this;
        hit.reduceDamage = 1;
        reduceDamage = 0;
        return hit;
    }

    /// How it takes a hit that it has lived through.
    public virtual void SetFall() { }
    public virtual void SetFallAndPushBack(in DamageAttack hit) { }
    public virtual void DropItemBoss3() { }
    public virtual void PlayGetHurt() { }
}
