namespace Game;

/// <summary>Choosing an attack, and beginning its steps.</summary>
public abstract partial class EnemyAIMain
{
    protected const float NearestDive = 0.8f, DiveSpeed = 5;

    public int indexAttack;
    public RangeAttackEnemy? attackAnimE;
    public StepAttack? stepAttack;

    /// <summary>The distances at which the present attack is played.</summary>
    public Vector2 rangeAIAttack;

    /// <summary>It is running past the target, or diving; the target was to its left when it began.</summary>
    public bool throwTarget, isLeftTarget;
    /// <summary>It moves or waits by itself.</summary>
    public bool lockMoveTo;
    /// <summary>The goal of a move, or the way of a dive.</summary>
    public Vector2 posToMove;

    Action finishStep => field ??= CheckFinishRandomStep;

    protected float timeWait;
    Vector3 savePos;
    float? lastWay;
    /// <summary>The step was over as soon as it had begun: the next one follows in the next frame.</summary>
    bool isStepDone;

    /// <summary>Chooses an attack, without beginning it.</summary>
    public virtual void ClearAttack()
    {
        if (throwTarget || lockMoveTo) controller.ClearStepAnim();
        isAttack = throwTarget = lockMoveTo = isStepDone = false;
        var attacks = controller.Attacks;
        if (attacks.Length == 0) return;
        Choose(Pick(attacks.Length));
    }

    protected virtual int Pick(int attacks) => RandNumber.Random(0, attacks);

    protected void Choose(int index)
    {
        indexAttack = index;
        attackAnimE = controller.Attacks[index];
        attackAnimE.indexStep = 0;
        rangeAIAttack = attackAnimE.rangeAttack;
    }

    public virtual void RandomAttack()
    {
        ClearAttack();
        if (target.IsAlive()) CheckStep();
    }

    /// <summary>The present step is over.</summary>
    public virtual void CheckFinishRandomStep()
    {
        if (attackAnimE == null || attackAnimE.FinishStep()) RandomAttack();
        else CheckStep();
    }

    /// <summary>Begins the present step.</summary>
    public void CheckStep()
    {
        if (attackAnimE == null || !target.IsAlive()) return;
        isAttack = throwTarget = lockMoveTo = isStepDone = false;
        lastWay = null;
        var step = stepAttack = attackAnimE.GetStep();
        controller.ControlFinishAllSound();
        var (own, goal) = (controller.positionX, target!.ScenePlace.X);
        switch (step.typeStep)
        {
            case TypeStep.Wait:
                StartWait();
                if (step.lookPlayer) LookToPlayer();
                controller.StepPlayAnim(indexAttack, attackAnimE.indexStep, step.waitDamage);
                break;
            case TypeStep.MoveBackPlayer:
                StartMove(own + (goal < own ? step.MoveAway.X : -step.MoveAway.X), step.MoveAway.Y);
                break;
            case TypeStep.MoveFar:
                StartMove(goal + step.MoveAway.X, step.MoveAway.Y);
                break;
            case TypeStep.RunThrowPlayer or TypeStep.RunThrowDamage:
                RunThrowPlayer();
                break;
            case TypeStep.TelepostToTarget:
                if (step.isSavePos) savePos = controller.Object.ScenePlace;
                controller.SetPosition(controller.Object.ScenePlace with { X = goal });
                isStepDone = true;
                break;
            case TypeStep.TelepostBack:
                controller.SetPosition(savePos);
                isStepDone = true;
                break;
            case TypeStep.SetPosZ:
                controller.SetPosition(controller.Object.ScenePlace with { Z = step.PosZ });
                if (step.isAnimFinish) PlayNamed(step);
                else StartWait();
                break;
        }
    }

    void StartWait() => (timeWait, lockMoveTo) = ((float)Clock.Game, true);

    /// <summary>Not beyond the gates: there it would be half out of the picture.</summary>
    void StartMove(float x, float y)
    {
        if (HasGates) x = Math.Clamp(x, Gates.posLeftGate, Gates.posRightGate);
        posToMove = new(x, y);
        lockMoveTo = true;
    }

    void PlayNamed(StepAttack step)
    {
        isAttack = true;
        controller.eventAnimFinish = finishStep;
        controller.PlayNameAnim(step.nameAnim, step.isHaveDamge, step.anim_sound, step.loopAudio);
    }

    /// <summary>Whether a fighter may begin something against the hero.</summary>
    bool CanBegin => !controller.isDead && !controller.isAttack && playerControler is { isDead: false };

    public virtual void AttackPlayer()
    {
        if (!CanBegin) return;
        FaceTarget();
        if (attackAnimE == null) RandomAttack();
        if (attackAnimE == null) return;
        isAttack = true;
        controller.eventAttackFinish = finishStep;
        controller.AttackTarget(indexAttack, attackAnimE.indexStep, false);
    }

    /// <summary>The other body strikes.</summary>
    public virtual void ChildAttackPlayer()
    {
        if (!CanBegin || attackAnimE == null || controller.controlerParent is not { isDead: false } partner) return;
        partner.FaceTo(target!.ScenePlace.X);
        controller.eventAttackFinish = finishStep;
        controller.AttackTarget(indexAttack, attackAnimE.indexStep, false);
    }

    /// <summary>Dives at the ground where the target stands.</summary>
    public virtual void AttackPlayerGround()
    {
        if (!CanBegin || attackAnimE == null) return;
        throwTarget = true;
        controller.StepPlayAnim(indexAttack, attackAnimE.indexStep, true);
        var way = (target!.ScenePlace - controller.Object.ScenePlace).Flat();
        var dive = way == default ? default : Vector2.Normalize(way) * DiveSpeed;
        posToMove = new(-MathF.Abs(dive.X), Math.Max(MathF.Abs(dive.Y), NearestDive));
        FaceTarget();
    }

    /// <summary>Runs past the target.</summary>
    public virtual void RunThrowPlayer()
    {
        if (!CanBegin || attackAnimE == null || stepAttack == null) return;
        throwTarget = true;
        isLeftTarget = target!.ScenePlace.X < controller.positionX;
        if (stepAttack.typeStep == TypeStep.RunThrowDamage) controller.StepPlayAnim(indexAttack, attackAnimE.indexStep, true);
    }
}
