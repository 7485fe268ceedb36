using static Game.Paces;

namespace Game;

/// <summary>Where a monster goes. Forward is below 0, and beyond 1 it runs.</summary>
public abstract partial class EnemyAIMain
{
    /// <summary>Up to this height above the ground every hero's blade reaches a monster.</summary>
    const float WithinReach = 0.8f;

    const float AsideSpeed = 1.8f;

    /// <summary>How near it lets the hero stand; 0 is any distance.</summary>
    public float room;

    float Own => controller.positionX;
    float Goal => target!.ScenePlace.X;

    /// <summary>It stands behind the hero.</summary>
    public bool CheckISBackPlayer() => Goal < Own ^ playerControler is { flipChar: false };

    void FaceTarget() => controller.FaceTo(Goal);

    void FaceAwayFrom(float x) => controller.FaceTo(2 * Own - x);

    public virtual void LookToPlayer() => FaceTarget();

    public virtual void RunToTheLeft()
    {
        controller.FlipCharacterAsDefault();
        controller.MoveHorizontal(-chargeSpeed);
    }

    public virtual void RunToTheRight()
    {
        controller.FlipEnemy();
        controller.MoveHorizontal(-chargeSpeed);
    }

    public virtual void RunToPlayer() => RunToPlayer(Running);

    public virtual void RunToPlayer(float value)
    {
        if (Goal == Own) return;
        FaceTarget();
        controller.MoveHorizontal(-value);
    }

    public virtual void MoveToPlayer() => RunToPlayer(Walking);

    public virtual void MoveToPlayerXY(bool isInRange)
    {
        if (Goal == Own) return;
        FaceTarget();
        controller.MoveToPos(isInRange ? 0 : -Walking, controller.positionY > target!.ScenePlace.Y ? -Walking : 0);
    }

    public virtual void MoveToPlayerXYFly()
    {
        if (Goal == Own) return;
        FaceTarget();
        controller.MoveToPos(-Walking, Climb(controller.flyHeight, 1));
    }

    /// <summary>Flees.</summary>
    public virtual void MoveFarPlayer()
    {
        FaceAwayFrom(Goal);
        controller.MoveHorizontal(-Running);
    }

    public virtual void MoveFarPlayerXY()
    {
        FaceAwayFrom(Goal);
        controller.MoveToPos(-Running, Climb(controller.flyHeight, 1));
    }

    /// <summary>Goes the way of a dive.</summary>
    public virtual void MoveToPosNorm() => controller.MoveToPos(posToMove.X, -posToMove.Y);

    public virtual void MoveToPos()
    {
        if (posToMove.X == Own) return;
        controller.FaceTo(posToMove.X);
        controller.MoveHorizontal(-Walking);
    }

    public virtual void MoveToPosXY()
    {
        controller.FaceTo(posToMove.X);
        controller.MoveToPos(posToMove.X == Own ? 0 : -Walking, Climb(posToMove.Y, Walking));
    }

    /// <summary>Backwards, with its eyes on the hero.</summary>
    public virtual void MoveToPosBack()
    {
        if (posToMove.X == Own) return;
        FaceAwayFrom(posToMove.X);
        controller.MoveHorizontal(Walking);
    }

    public virtual void MoveToPosBackXY()
    {
        FaceAwayFrom(posToMove.X);
        controller.MoveToPos(posToMove.X == Own ? 0 : Walking, Climb(posToMove.Y, 1));
    }

    /// <summary>Two figures in one place can't be told apart: unless it is walking, a boss makes room for the hero, also in the middle of a blow.</summary>
    void StepAside(float dt)
    {
        if (room == 0 || controller is not { CanHurt: true, typeMoveChar: TypeMove.None } || !target.IsAlive()) return;
        var way = Own - Goal;
        if (MathF.Abs(way) >= room || MathF.Abs(target!.ScenePlace.Y - controller.positionY) > SameHeight) return;
        var backwards = way == 0 ? controller.Object.Mirrored : way < 0;
        var x = Own + (backwards ? -AsideSpeed : AsideSpeed) * dt;
        if (HasGates) x = Math.Clamp(x, Math.Min(Own, Gates.posLeftGate), Math.Max(Own, Gates.posRightGate));
        controller.SetPosition(controller.Object.ScenePlace with { X = x });
    }

    void Sink()
    {
        if (!ManagerMapBase.IsNull && controller.positionY > ManagerMapBase.Instance.groundY + WithinReach) controller.MoveToPos(0, -1);
    }

    float Climb(float height, float speed) => controller.positionY < height ? speed : 0;
}
