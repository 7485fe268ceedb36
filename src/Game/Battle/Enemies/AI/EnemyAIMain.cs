using static Game.Paces;

namespace Game;

/// <summary>Plays a monster's attacks, one step after the other. It moves the monster only by saying where to go.</summary>
public abstract partial class EnemyAIMain : Component
{
    /// <summary>Who is strengthened sees so much further, and strikes from further off.</summary>
    const float SpecialSight = 1.5f, SpecialReach = 0.5f;

    const float Arrived = 0.1f;

    /// <summary>Whoever has walked so long without a blow thinks of another attack.</summary>
    protected virtual float LongestWalk => controller.isBoss ? float.PositiveInfinity : 10;

    /// <summary>Appears at its flying height.</summary>
    public bool setPosFly;
    /// <summary>How much faster than it walks all day it runs the hero over.</summary>
    public float chargeSpeed = Running;
    /// <summary>How near a goal counts as there.</summary>
    public float maxDirTar = 0.5f;

    /// <summary>A blow is being played.</summary>
    public bool isAttack;
    public float rangeSee;

    protected EnemyController controller => field ??= Get<EnemyController>()!;
    protected SceneObject? target => controller.targetTransform;
    protected bool isFly => controller.isFly;

    static PlayerController? playerControler => ManagerModeBase.Instance?.mController;

    /// <summary>Taken off the distances that a strengthened monster measures.</summary>
    float rangeSpecial;
    float walked;
    bool begun, interrupted;

    protected override void OnShown() => After(0, Begin);

    protected override void OnHidden()
    {
        CancelAll();
        begun = false;
    }

    /// <summary>Whoever brought the monster has said by now what it is, and where.</summary>
    void Begin()
    {
        var special = controller is { isSpecial: true, isBoss: false };
        rangeSee = controller.initRangeSee * (special ? SpecialSight : 1);
        rangeSpecial = special ? SpecialReach : 0;
        walked = 0;
        interrupted = false;
        begun = true;
        isAttack = false;
        stepAttack = null;
        attackAnimE = null;
        if (setPosFly) controller.SetPosition(controller.Object.ScenePlace with { Y = controller.flyHeight });
        StartAnew();
        InitTimeShow();
    }

    /// <summary>For what a kind of AI keeps from life to life.</summary>
    protected virtual void StartAnew() { }

    /// <summary>Until its entrance is over nothing hurts the monster, and it does nothing.</summary>
    protected virtual void InitTimeShow()
    {
        if (controller.ShowsEntrance) controller.eventShowTimeFinish = RandomAttack;
        else
        {
            RandomAttack();
            // The death of a boss that only passes would count nowhere, and the stage would never end.
            controller.CanHurt = controller is not { isSpecial: true, isBoss: true };
        }
    }

    protected override void OnFrame(float dt)
    {
        if (!begun || controller.isDead) return;
        if (controller.isStun || controller.isFall || playerControler is not { isDead: false }) Interrupt();
        else if (controller is { isSpecial: true, isBoss: true }) PassThrough();
        else
        {
            StepAside(dt);
            if (!controller.isAttack && (controller.CanHurt || controller.isBoss)) Decide(dt);
        }
    }

    /// <summary>What was begun before a fall is not gone on with.</summary>
    void Interrupt()
    {
        if (!interrupted)
        {
            controller.BreakOff();
            // Whoever had made itself invisible is seen again.
            controller.SetPosInCam();
        }
        interrupted = true;
    }

    void Decide(float dt)
    {
        if (interrupted)
        {
            interrupted = false;
            RandomAttack();
        }
        else if (isStepDone) CheckFinishRandomStep();
        else if (Wandered(dt)) RandomAttack();
        else Act();
    }

    bool Wandered(float dt)
    {
        if (throwTarget || controller.typeMoveChar is not (TypeMove.Walk or TypeMove.Run)) return false;
        walked += dt;
        if (walked <= LongestWalk) return false;
        walked = 0;
        return true;
    }

    /// <summary>One frame of the present step.</summary>
    protected abstract void Act();

    /// <summary>One frame of a boss that doesn't fight.</summary>
    protected virtual void PassThrough() { }

    /// <summary>Crosses the field to its target, then leaves the battle.</summary>
    protected void RunThrough(float speed)
    {
        controller.CanHurt = false;
        if (!target.IsAlive() || HasCome(Goal, Arrived)) controller.BossDie();
        else RunToPlayer(speed);
    }
}
