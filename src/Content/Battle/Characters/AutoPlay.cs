namespace Content;

using Kelvo.AI;
using static Kelvo.AI.AIDecision;

/// <summary>How heroes play by themselves. A way is a tree of conditions; the last action that it reaches in a tick is done.</summary>
static partial class AutoPlay
{
    /// <summary>
    /// A target this near to a gate gets plain blows only: the hero keeps away from gates, and many skills
    /// have to be cast from near.
    /// </summary>
    const float AtGate = 2.6f;

    /// <summary>While the player steers, the hero casts only at targets within this distance.</summary>
    const float AtHand = 2;

    /// <summary>Against monsters: skills as soon as they are ready, plain blows between them.</summary>
    public static AIState AgainstMonsters()
    {
        var strikes = If(new IsAutoAttack(), Steers(Do(new MoveAttack())));
        var cast = Do(new UsePossibleSkill());
        // Without automatic blows the player steers.
        var casts = If(new IsAutoAttack(), cast, If(new InMultipleRangeAttack { multipleValue = AtHand }, cast));
        var ready = If(new CanUseSkill(), casts, strikes);
        var free = If(new IsPosition { applyFor = Type.Enemy, position = IsPosition.Place.Left, distance = AtGate }, strikes,
            If(new IsPosition { applyFor = Type.Enemy, position = IsPosition.Place.Right, distance = AtGate }, strikes, ready));
        var fight = If(new IsAutoSkill(), free, strikes);
        // Monsters behind a gate can strike further in than the hero can go out, so he waits for them in the middle.
        var wait = If(new IsAutoAttack(), Do(new Move { target = Move.Target.Mid, method = Move.Method.Near }));
        wait.action = new LookEnemy { method = LookEnemy.Method.Near };
        return If(new IsEnemyOutOfGate(), wait, fight);
    }

    /// <summary>A skill that goes along with the hero is carried to the target.</summary>
    static AIState Steers(AIState otherwise) => If(new IsSkillLoop(), Do(new RunToEnemy()), otherwise);

    static AIState Do(AIAction action) => new() { action = action };

    static AIState If(AIDecision decision, AIState? yes, AIState? no = null) => new() { transitions = [new(decision, yes, no)] };
}
