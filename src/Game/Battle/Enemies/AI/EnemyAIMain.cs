using static Game.Paces;

namespace Game;

/// <summary>Plays a monster's attacks, one step after the other. It moves the monster only by saying where to go.</summary>
public abstract partial class EnemyAIMain : Component
{
    /// <summary>A strengthened monster sees so many times as far, and takes targets for so much nearer.</summary>
    const float SpecialSight = 1.5f, SpecialReach = 0.5f;

    const float Arrived = 0.1f;

    /// <summary>Seconds of walking without a blow, after which it chooses another attack.</summary>
    protected virtual float LongestWalk => controller.isBoss ? float.PositiveInfinity : 10;

    /// <summary>Appears at its flying height.</summary>
    public bool setPosFly;
    /// <summary>How fast it runs past the target, as a factor on its speed.</summary>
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

    /// <summary>Comes a frame after it was shown: its spawner has set its level and place by then.</summary>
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
            controller.CanHurt = !controller.OnlyPasses;
        }
    }

    protected override void OnFrame(float dt)
    {
        if (!begun || controller.isDead) return;
        if (controller.isStun || controller.isFall || playerControler is not { isDead: false }) Interrupt();
        else if (controller.OnlyPasses) PassThrough();
        else
        {
            StepAside(dt);
            if (!controller.isAttack && (controller.CanHurt || controller.isBoss)) Decide(dt);
        }
    }

    /// <summary>Breaks off its attack when it falls or is dazed, or when the hero is dead.</summary>
    void Interrupt()
    {
        if (!interrupted)
        {
            controller.BreakOff();
            // The attack may have hidden it.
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
