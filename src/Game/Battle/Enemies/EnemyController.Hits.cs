namespace Game;

/// <summary>The hits that a monster deals and takes.</summary>
public partial class EnemyController
{
    public const string TagBulletSlow = "BulletSlow";

    /// <summary>Hits arrive at its parts, which there are.</summary>
    public bool useColliderChild, haveColliderChild;
    /// <summary>No spark shows on it.</summary>
    public bool notUseEffect;
    /// <summary>Counts the hits, because it changes its ways after some.</summary>
    public bool conToChangeMode2;
    public int countHit;

    /// <summary>Told at each hit, for monsters that do more.</summary>
    public readonly Notice onGetHurt = new();

    public override DamageAttack GetDamage(float bonusDamage)
    {
        if (isUseDamageParent && Partner is { } partner) return partner.GetDamage(bonusDamage);
        var hit = base.GetDamage(bonusAttack);
        hit.characterController = this;
        hit.reduceDamage = 1;
        reduceDamage = 0;
        return hit;
    }

    protected override void OnTouch(Shape own, Shape other)
    {
        CheckBuff(other);
        if (!(haveColliderChild && useColliderChild)) AttackTrigger(other);
    }

    /// <summary>Something that strikes has touched the monster, or a part that feels for it.</summary>
    public void AttackTrigger(Shape other)
    {
        if (isDead) return;
        if (!CanHurt) TellMiss(other);
        else if (other.Tag is PlayerController.TagPlayerAttack or PlayerController.TagPetAttack) TakeBlow(other);
        else if (other.Tag == TagBulletSlow && other.Object.Get<ShooterSlowController>() is { } slow)
            ChangeSpeedInDuration(slow.RatioSpeed, slow.DurationSlow);
    }

    /// <summary>
    /// Nothing hurts a boss during its entrance. Who wasn't told thought that his keys were broken. One that leaps out of sight
    /// isn't meant by his blows, a rider on his horse isn't in the fight yet, and a boss that only passes never is.
    /// </summary>
    void TellMiss(Shape other)
    {
        if (!isBoss || isAttack || OnlyPasses || other.Tag != PlayerController.TagPlayerAttack) return;
        if (ManagerModeBase.Instance is { } battle && battle.listEnemies.Contains(this))
            battle.SetHpLostInMap(LostHpPlace, 0, isCrit: false, loser: stat);
    }

    void TakeBlow(Shape other)
    {
        CheckPushBack(other);
        if (other.Object.Get<DamageControllerBase>() is not { } box) return;
        try
        {
            takeDamage.Execute(box.GetDamage());
        }
        catch (Exception error)
        {
            Log.Error($"Err Catch Attack Enemy: {error.Message}");
            throw;
        }
    }

    public override void SetAnimatorGetHurt()
    {
        if (isParent) Partner?.GetHurtColor();
        if (!useColliderChild && !notUseEffect) base.SetAnimatorGetHurt();
        onGetHurt.Send();
    }

    public virtual void PlayGetHurt() => soundController?.PlayGetHurt();
}
