namespace Game;

/// <summary>A fighter that a hero has called. It stays for a while, and nothing can hurt it.</summary>
public partial class PetController : BaseCharacterController
{
    public PlayerController? playerController;

    /// <summary>Follows the body, also where a clip carries it away.</summary>
    public SceneObject transformPosAnim = null!;

    /// <summary>It runs to targets that are further away.</summary>
    public float initRangeSee;

    /// <summary>It has come; before that it neither moves nor strikes.</summary>
    public bool isFinishShowTime;
    /// <summary>Told when a blow is over.</summary>
    public Action? eventAttackFinish;
    /// <summary>The damage factor of its current attack.</summary>
    public float reduceDamge = 1;

    public PetSkeletonController? petSkeletonController => skeletonController as PetSkeletonController;

    /// <summary>What acts for it; a new one each time it is called.</summary>
    public AutoPetController autoController
    {
        get => field ??= AutoPetController.GetInstance(this);
        set;
    }

    public override void UpdateCharacter(float deltaTime)
    {
        autoController.Update(deltaTime);
        if (!isFinishShowTime || isDead || isAttack) return;
        if (MoveDir.X < 0) FlipCharLeft();
        else if (MoveDir.X > 0) FlipCharRight();
        Move(deltaTime);
    }

    public void FlipCharLeft() => Object.Turn = UtilityGame.flipCharacter;
    public void FlipCharRight() => Object.Turn = default;

    /// <summary>Plays a step of one of its attacks.</summary>
    public void AttackTarget(int index, int istep, bool isLoop)
    {
        if (isDead || isAttack || petSkeletonController?.GetAttack(index) is not { } attack) return;
        var step = attack.stepAttack[istep];
        if (attack.isReduceDamge) reduceDamge = attack.reduceDamge;
        isAttack = true;
        SetSpeed(SpeedType.AttackSpeed, bonusSpeedAtk);
        petSkeletonController.ClearTrack(Tracks.Ground);
        petSkeletonController.SetAnimation(Tracks.Acts, step.nameAnim, isLoop);
        soundController?.PlayAudioFileSpecial(step.anim_sound, step.loopAudio);
    }

    public void EndAttack()
    {
        SetSpeed(SpeedType.DefaultSpeed, 0);
        isAttack = false;
        eventAttackFinish?.Invoke();
        petSkeletonController?.SetAnimIdle();
        if (isDead) PetDie();
    }

    /// <summary>The factor counts for one hit, and never weakens.</summary>
    public override DamageAttack GetDamage(float bonusDamage)
    {
        var hit = base.GetDamage(bonusAttack);
        hit.characterController = this;
        hit.reduceDamage = Math.Max(1, reduceDamge);
        reduceDamge = 0;
        return hit;
    }

    public void ControlFinishAllSound() => soundController?.FinishAllSound();

    /// <summary>A clip has carried the body away. What was drawn still shows where it is.</summary>
    public void FollowBody() => Run(Follow());

    IEnumerator<Wait> Follow()
    {
        yield return Wait.FrameEnd;
        Object.ScenePlace = new(transformPosAnim.ScenePlace.X, positionY, 0);
        skeletonAnimation?.Pose();
    }
}
