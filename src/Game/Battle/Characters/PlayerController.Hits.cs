namespace Game;

/// <summary>The hits that a hero deals and takes.</summary>
public partial class PlayerController
{
    public const string TagPlayer = "Player", TagGround = "ground", TagDeBuff = "DeBuff", TagEnemyAttack = "EnemyAttack",
        TagPlayerAttack = "PlayerAttack", TagPetAttack = "PetAttack";

    const float PushForce = 1000;
    /// <summary>Seconds in which a hit box that has thrown him doesn't hit him again: an arrow would drive him on before it.</summary>
    const float Thrown = 1;

    /// <summary>Physics steps until a push is taken off again.</summary>
    int pushSteps;

    /// <summary>In seconds of the fight.</summary>
    double safeUntil;

    /// <summary>Not while dashing, in a skill, without control, or protected.</summary>
    public override bool CanHurt => CanHurtNoInvicialTime && !IsInvincialTime;

    public override bool CanHurtNoInvicialTime => !inputHandler.isDash && !isSkill && !isDead && isControl && Clock.Game >= safeUntil;

    /// <summary>Nothing hurts him for so many seconds.</summary>
    public void Protect(float seconds) => safeUntil = Math.Max(safeUntil, Clock.Game + seconds);

    public bool IsInvincialTime => statPlayer.healthInvincialTime is { Enable: true, IsRunning: true };

    protected override void OnTouch(Shape own, Shape other)
    {
        if (isControl && TakeDamageValue(other) is { } hit) TakeDamageCharacter(hit);
    }

    /// <summary>The hit of a box that touches the hero, if it counts.</summary>
    public DamageAttack? TakeDamageValue(Shape other)
    {
        if (other.Object.Get<DamageControllerBase>() is not { } box || IsOwn(box)) return null;
        var hit = box.GetDamage();
        if (!hit.canHurt || inputHandler.isLastAttack || !CanHurt) return null;
        if (hit.isPushBack)
        {
            if (push.By == box && Clock.Game < push.Until) return null;
            push = (box, Clock.Game + Thrown);
        }
        return hit.isSkill || !statPlayer.CanDodge() ? hit : null;
    }

    (DamageControllerBase? By, double Until) push;

    bool IsOwn(DamageControllerBase box) => box.Object.Tag switch
    {
        TagPlayerAttack => box.characterController == this,
        TagPetAttack => (box.characterController as PetController)?.playerController == this,
        _ => false,
    };

    public override void TakeDamageCharacter(in DamageAttack hit)
    {
        base.TakeDamageCharacter(hit);
        if (isDead) return;
        if (hit.isCrit) playerSoundController?.PlayGetHurtCrit();
        else soundController?.PlayGetHurt();
    }

    public virtual void PlayGetHurt() => playerSkeletonController?.GetHurt();

    /// <summary>Throws the hero away from the attacker, for one step.</summary>
    public virtual void CheckPushBack(in DamageAttack hit)
    {
        if (!hit.isPushBack || hit.characterController == null) return;
        var away = positionX < hit.characterController.positionX ? -1 : 1;
        rigitBody?.Push(new(away * hit.distancePushBack * PushForce, 1));
        pushSteps = 2;
    }

    void EndPush()
    {
        if (pushSteps == 0 || --pushSteps > 0) return;
        Velocity = Velocity with { X = 0 };
        if (ManagerStateCamera.IsNull) return;
        var camera = ManagerStateCamera.Instance;
        Object.ScenePlace = Object.ScenePlace with { X = Math.Clamp(positionX, camera.posLeftGate, camera.posRightGate) };
    }

    public override DamageAttack GetDamage(float bonusDamage)
    {
        var hit = GetDamageIgnorLifeSteal(bonusDamage);
        UpdateDamagePassive(ref hit);
        return hit;
    }

    /// <summary>A hit before the passive skills add to it.</summary>
    public DamageAttack GetDamageIgnorLifeSteal(float bonusDamage)
    {
        if (isSkill) return new() { isSkill = true, damage = attackMagic, isFall = isDamageFall };
        var hit = base.GetDamage(bonusAttack + bonusAttackFromSkill);
        statPlayer.theLastBullet.Use();
        redureAttack = Math.Clamp(redureAttack, 0, 1);
        reduceDamage = Math.Clamp(reduceDamage, 0, 1);
        hit.reduceDamage = redureAttack * reduceDamage;
        return hit;
    }

    /// <summary>A plain hit makes the next one likelier to be critical, where an item says so.</summary>
    protected override void SetCritDamage(ref DamageAttack hit)
    {
        SetIsCrit(ref hit);
        if (stat.criticalRate.countDownStack is not { } stack) return;
        if (hit.isCrit) stack.ResetStack();
        else stack.IncreaseStack();
    }

    /// <summary>A dash touches, but doesn't hurt.</summary>
    protected virtual void UpdateDamagePassive(ref DamageAttack hit)
    {
        hit.canHurt = !inputHandler.isDash;
        if (hit.canHurt) AddSkillPassives(ref hit);
    }

    /// <summary>What the hero's passive skills add to each of its hits, shots included.</summary>
    public void AddSkillPassives(ref DamageAttack hit) => skillController.GetDamageSkillPassive(ref hit);
}
