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

    /// <summary>The chance in each tick that he begins his next blows: somebody's own hands are quicker.</summary>
    const float Eager = 0.1f;

    const float OverHead = 1;

    /// <summary>Against monsters: skills as soon as they are ready, plain blows between them.</summary>
    /// <param name="near">Within it he steps back first.</param>
    /// <param name="reach">How far the hero's plain blows reach.</param>
    public static AIState AgainstMonsters(float near, float reach)
    {
        var strike = Do(new MoveAttack());
        var begins = If(new CanMove(), If(new ByChance { chance = Eager }, strike), strike);
        // Who flies has to be jumped at, and that wants a run-up.
        var flies = new InMultipleRangeAttack { axis = InMultipleRangeAttack.Axis.Vertical, multipleValue = float.MaxValue, minValue = OverHead };
        var blows = If(new InMultipleRangeAttack { multipleValue = reach, minValue = near }, If(flies, strike, begins), strike);
        var strikes = If(new IsAutoAttack(), Steers(blows));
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
