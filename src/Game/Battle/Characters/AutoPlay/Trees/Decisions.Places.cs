/*
 * Answers where fighters, gates and the bonus item are in relation to each other, so that an
 * AIState can choose its next state. Sides(ai) says which fighter is judged, and positions are
 * compared in scene coordinates. IsBackEnemy and IsLeftRight say no unless the AI is a
 * PlayerAttackPlayerAI.
 */
using Game;

namespace Kelvo.AI;

public sealed class InMultipleRangeAttack : AIDecision
{
    public enum Axis { Vertical, Horizontal }
    /// <summary>
    /// Handed to PlayerAI as a number, so the order matters: Enemy is 0, Item 1, Pet 2.
    /// </summary>
    public enum Target { Enemy, Item, Pet }

    public Axis axis = Axis.Horizontal;
    public Target target;
    public float multipleValue = 1, minValue;

    protected override bool Decide(PlayerAI ai) => axis == Axis.Horizontal
        ? ai.InMultipleRangeAttack(multipleValue, minValue, (int)target)
        : ai.InMultipleRangeAttackVertical((int)target, multipleValue, minValue);
}

/// <summary>Near a gate, the middle, the potion or the other.</summary>
public sealed class IsPosition : AIDecision
{
    public enum Place { Left, Right, Mid, Item, Enemy }

    public Place position;
    public float distance;

    protected override bool Decide(PlayerAI ai)
    {
        // Answers before itemBonus is touched below: without an item only an unlimited distance
        // still counts as near.
        if (position == Place.Item && !ai.HasBonusItem) return distance >= float.MaxValue;
        var x = position switch
        {
            Place.Left => AIBase.leftBox,
            Place.Right => AIBase.rightBox,
            Place.Mid => AIBase.MiddleBox,
            Place.Item => PlayerAI.itemBonus!.Object.ScenePlace.X,
            _ => ai.eController!.positionX,
        };
        // The edge belongs to the range: standing at 5 with the place at 3 is near for a distance
        // of 2.
        return MathF.Abs(Sides(ai).Judged.positionX - x) <= distance;
    }
}

public sealed class IsEnemyOutOfGate : AIDecision
{
    protected override bool Decide(PlayerAI ai) => ai.IsEnemyOutOfGate;
}

public sealed class HasBonusItem : AIDecision
{
    protected override bool Decide(PlayerAI ai) => ai.HasBonusItem;
}

public sealed class IsBonusInGate : AIDecision
{
    protected override bool Decide(PlayerAI ai)
    {
        // Without a bonus item this throws, and CheckTransitions ends the state there. Ask
        // HasBonusItem first where the tree should branch instead.
        var x = PlayerAI.itemBonus!.Object.ScenePlace.X;
        return AIBase.leftBox < x && x < AIBase.rightBox;
    }
}

/// <summary>He stands at the other's back; among heroes only.</summary>
public sealed class IsBackEnemy : AIDecision
{
    protected override bool Decide(PlayerAI ai)
    {
        var (behind, front) = Sides(ai);
        // flipChar means facing left, so the back is on the right: with the front one at 4 and
        // flipped, somebody at 6 is behind him. Equal places give no.
        return ai is PlayerAttackPlayerAI && (front.flipChar ? front.positionX < behind.positionX : front.positionX > behind.positionX);
    }
}

/// <summary>He stands to the left or right of the other or of his companion; among heroes only.</summary>
public sealed class IsLeftRight : AIDecision
{
    public enum Side { Left, Right }
    public enum Target { Enemy, Pet }

    public Side leftRight;
    public Target target;

    protected override bool Decide(PlayerAI ai)
    {
        if (ai is not PlayerAttackPlayerAI) return false;
        var (judged, other) = Sides(ai);
        // A missing companion becomes null here, and the next check turns that into a no.
        if (target == Target.Pet) other = Companion(ai)!;
        if (other == null) return false;
        return leftRight == Side.Left ? judged.positionX < other.positionX : judged.positionX > other.positionX;
    }

    BaseCharacterController? Companion(PlayerAI ai) =>
        IsAboutPlayer ? (ai.eController as PlayerController)?.autoController.aiBase?.petController : ai.petController;
}
