/*
 * Turns one action of the tree into at most one call on PlayerAI. transform chooses between
 * running and moving, then method is looked at before target: with Far the target is ignored and
 * the hero makes away from the enemy.
 */
using Game;

namespace Kelvo.AI;

/// <summary>Goes somewhere. Running never dashes.</summary>
public sealed class Move : AIAction
{
    public enum Transform { Run, Move }
    public enum Method { Far, Near }
    public enum Target { Left, Right, Mid, Enemy, BonusItem, TargetOnMap }

    public Transform transform;
    public Method method;
    public Target target;

    protected override void Act(PlayerAI ai)
    {
        if (transform == Transform.Run) RunThere(ai);
        else MoveThere(ai);
    }

    /// <summary>
    /// Near with TargetOnMap matches no branch, so nothing is called.
    /// </summary>
    void RunThere(PlayerAI ai)
    {
        if (method == Method.Far) ai.RunFarEnemy();
        else if (target == Target.Left) ai.RunToLeftGate();
        else if (target == Target.Right) ai.RunToRightGate();
        else if (target == Target.Mid) ai.RunToMiddle();
        else if (target == Target.Enemy) ai.RunToEnemy();
        else if (target == Target.BonusItem) ai.RunToBonusItem();
    }

    /// <summary>
    /// The last branch takes whatever is left, so a new Target would go to MoveToTargetOnMap until
    /// it has a branch of its own.
    /// </summary>
    void MoveThere(PlayerAI ai)
    {
        if (method == Method.Far) ai.MoveFarEnemy();
        else if (target == Target.Left) ai.MoveToLeftGate();
        else if (target == Target.Right) ai.MoveToRightGate();
        else if (target == Target.Mid) ai.RunToMiddle();
        else if (target == Target.Enemy) ai.MoveToEnemy();
        else if (target == Target.BonusItem) ai.MoveToBonusItem();
        else ai.MoveToTargetOnMap();
    }
}
