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

    protected override void OnTouch(Shape own, Shape other) => AttackTrigger(other);

    /// Something that strikes has touched the monster, or a part that feels for it.
    public void AttackTrigger(Shape other)
    {
        if (isDead || !CanHurt || other.Tag is not (PlayerController.TagPlayerAttack or PlayerController.TagPetAttack)) return;
        if (other.Object.Get<DamageControllerBase>() is { } box) takeDamage.Execute(box.GetDamage());
    }

    /// How it takes a hit that it has lived through.
    public virtual void SetFall() { }
    public virtual void SetFallAndPushBack(in DamageAttack hit) { }
    public virtual void DropItemBoss3() { }
    public virtual void PlayGetHurt() => soundController?.PlayGetHurt();
}
