/*
 * Turns aims such as an enemy, a gate or a potion into `moveInput` or a dash. The Run methods end
 * in `Run`, which also marks the tick as one of running; the Move methods choose between that and
 * `DashTo`. Nothing moves the hero here: the wishes are read from outside, and they must be
 * cleared each tick before new ones are made.
 */
namespace Game;

/// <summary>Running keeps to the ground; moving may dash where the way is long.</summary>
public abstract partial class PlayerAI
{
    protected const float There = 0.5f;
    const float InTheMiddle = 1, WorthADash = 6;

    /// <summary>Ticks of running after which he may jump.</summary>
    const int TakeOffRun = 15;

    protected bool isRuning;
    /// <summary>Ticks in a row.</summary>
    protected int countRun;

    protected void UpdateRuning()
    {
        // Counts what the last tick did, then lowers the flag for `Run` to raise again. It must
        // therefore come once a tick and before the decisions: one tick without a run puts the
        // count back to 0.
        countRun = isRuning ? countRun + 1 : 0;
        isRuning = false;
    }

    public bool CanDash => mController is { isAttack: false, isSkill: false, inputHandler.CanDash: true };

    public void Run(bool isLeft)
    {
        isRuning = true;
        moveInput = isLeft ? -1 : 1;
    }

    /// <summary>Stops short of the gate while there are enemies, who could corner him there.</summary>
    public void RunLeft()
    {
        if (nonEnemy || !HitBoxLeft) Run(isLeft: true);
    }

    public void RunRight()
    {
        if (nonEnemy || !HitBoxRight) Run(isLeft: false);
    }

    public void RunToPosition(float x)
    {
        // Near enough counts as there, so he doesn't tremble to and fro around the spot.
        if (GetDistance(x) < There) return;
        if (x > X) RunRight();
        else RunLeft();
    }

    public override void RunToEnemy() => RunToPosition(eController!.positionX);

    public void RunFarEnemy()
    {
        // Straight above or below the enemy he goes left.
        if (X <= eController!.positionX) RunLeft();
        else RunRight();
    }

    public void RunToMiddle()
    {
        if (GetDistance(MiddleBox) >= InTheMiddle) RunToPosition(MiddleBox);
    }

    /// <summary>
    /// With enemies about, `RunLeft` halts him short of the gate: for a gate at 0 he stops once he
    /// is below 2. With nobody left he runs on past it.
    /// </summary>
    public void RunToLeftGate()
    {
        if (nonEnemy) RunLeft();
        else RunToPosition(leftBox);
    }

    public void RunToRightGate()
    {
        if (nonEnemy) RunRight();
        else RunToPosition(rightBox);
    }

    public void RunToBonusItem()
    {
        if (HasBonusItem) RunToPosition(itemBonus!.Object.ScenePlace.X);
    }

    public virtual void MoveToPosition(float x)
    {
        // At 7 away he dashes if he can; at 6 or less he runs. A subclass may choose otherwise,
        // and the moves to enemies, items and gates follow it.
        if (CanDash && GetDistance(x) > WorthADash) DashTo(x);
        else RunToPosition(x);
    }

    protected void DashTo(float x)
    {
        // Comes first because a dash goes where the hero looks, not where `moveInput` points.
        LookToPosition(x);
        Dash();
    }

    public override void MoveToEnemy() => MoveToPosition(eController!.positionX);

    public void MoveToBonusItem()
    {
        if (HasBonusItem) MoveToPosition(itemBonus!.Object.ScenePlace.X);
    }

    public void MoveToTargetOnMap()
    {
        if (ManagerModeBase.Instance.target is { IsActive: true } target) MoveToPosition(target.GetPosition().X);
    }

    public override void MoveFarEnemy()
    {
        // Heads for the left gate, unless he is already within 2 of it.
        if (CanDash) DashTo(HitBoxLeft ? rightBox : leftBox);
        else RunFarEnemy();
    }

    public void MoveToLeftGate() => MoveToGate(isLeft: true);
    public void MoveToRightGate() => MoveToGate(isLeft: false);

    void MoveToGate(bool isLeft)
    {
        // With nobody left he turns his back on the opposite gate instead: with gates at 0 and 20
        // and the hero at 21, looking at 20 would turn him left, while looking away from 0 keeps
        // him going right.
        if (!nonEnemy) MoveToPosition(isLeft ? leftBox : rightBox);
        else if (CanDash)
        {
            // The gate itself may be behind the hero by now.
            LookFarPosition(isLeft ? rightBox : leftBox);
            Dash();
        }
        else Run(isLeft);
    }
}
