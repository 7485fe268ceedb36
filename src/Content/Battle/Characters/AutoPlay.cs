namespace Content;

using Kelvo.AI;
using static Kelvo.AI.AIDecision;

/// <summary>How heroes play by themselves. Each way is a yes and a no; the last thing said in a tick is done.</summary>
static partial class AutoPlay
{
    /// <summary>
    /// A target so near to a gate is struck and not cast at: the hero himself keeps away from gates, and many skills want to
    /// be near.
    /// </summary>
    const float AtGate = 2.6f;

    /// <summary>Who steers himself casts only at what stands here.</summary>
    const float AtHand = 2;

    /// <summary>Against monsters: skills as they come, plain blows between them.</summary>
    public static AIState AgainstMonsters()
    {
        var strikes = If(new IsAutoAttack(), Steers(Do(new MoveAttack())));
        var cast = Do(new UsePossibleSkill());
        // Without automatic blows the player leads the way.
        var casts = If(new IsAutoAttack(), cast, If(new InMultipleRangeAttack { multipleValue = AtHand }, cast));
        var ready = If(new CanUseSkill(), casts, strikes);
        var free = If(new IsPosition { applyFor = Type.Enemy, position = IsPosition.Place.Left, distance = AtGate }, strikes,
            If(new IsPosition { applyFor = Type.Enemy, position = IsPosition.Place.Right, distance = AtGate }, strikes, ready));
        var fight = If(new IsAutoSkill(), free, strikes);
        // Who stands outside reaches further in than a hero may go: he is awaited where there is room.
        var wait = If(new IsAutoAttack(), Do(new Move { target = Move.Target.Mid, method = Move.Method.Near }));
        wait.action = new LookEnemy { method = LookEnemy.Method.Near };
        return If(new IsEnemyOutOfGate(), wait, fight);
    }

    /// <summary>What a hero carries along while it lasts, blades or flames, is carried to the target.</summary>
    static AIState Steers(AIState otherwise) => If(new IsSkillLoop(), Do(new RunToEnemy()), otherwise);

    static AIState Do(AIAction action) => new() { action = action };

    static AIState If(AIDecision decision, AIState? yes, AIState? no = null) => new() { transitions = [new(decision, yes, no)] };
}
