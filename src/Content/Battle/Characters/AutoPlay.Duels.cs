namespace Content;

using Kelvo.AI;
using static Kelvo.AI.AIDecision;

/// <summary>How heroes play by themselves against heroes. Each fight draws one of several ways, which differ between two blows.</summary>
static partial class AutoPlay
{
    /// <summary>Within this distance the hero goes for a potion.</summary>
    const float WorthAWay = 4;

    /// <summary>So near to a gate there is no room to step back.</summary>
    const float Corner = 3;

    const float TooNear = 0.9f;

    /// <param name="reach">How far the hero's plain blows reach.</param>
    public static List<AIState> AgainstHeroes(float reach) => [Led(Bold(reach)), Led(Leaping(reach)), Led(Wary(reach))];

    /// <summary>Stays close: dashes in, strikes, and draws back only to swing again.</summary>
    static AIState Bold(float reach)
    {
        var blows = Often(0.1f, StepBack(0.25f), Often(0.06f, Pause(0.2f), Often(0.06f, Leap(), Strike())));
        return Casts(Within(reach, Between(blows),
            Do(new Move { transform = Move.Transform.Move, method = Move.Method.Near, target = Move.Target.Enemy })));
    }

    /// <summary>Jumps in, strikes once or twice, and leaps away.</summary>
    static AIState Leaping(float reach)
    {
        var blows = Often(0.16f, LeapAway(), Often(0.12f, Leap(), Strike()));
        return Casts(Within(reach, Between(blows), Leap()));
    }

    /// <summary>Keeps out of reach, steps in after the other's blow, and goes back again.</summary>
    static AIState Wary(float reach)
    {
        var back = Cornered(Leap(), StepBack(0.45f));
        var blows = Often(0.18f, back, Often(0.06f, Pause(0.3f), Strike()));
        var creeps = Often(0.1f, Do(new RunToEnemy()), Do(new LookEnemy { method = LookEnemy.Method.Near }));
        var waits = If(new IsAttack { applyFor = Type.Enemy }, creeps, Do(new RunToEnemy()));
        var fights = Casts(Within(reach, Between(blows), waits));
        var dodges = If(new IsSkill { applyFor = Type.Enemy }, If(new CanDash(), Do(new MoveFarEnemy()), fights), fights);
        return If(new IsPosition { position = IsPosition.Place.Item, distance = WorthAWay }, Do(new EatBonus()), dodges);
    }

    /// <summary>While the player steers, the hero only casts skills at what stands near.</summary>
    static AIState Led(AIState byHimself) =>
        If(new IsAutoAttack(), byHimself,
            If(new InMultipleRangeAttack { multipleValue = AtHand }, If(new CanUseSkill(), Do(new UsePossibleSkill()))));

    /// <summary>Casts skills. One who casts can't be hurt, so it waits for the end of the other's skill, and leaves time for blows.</summary>
    static AIState Casts(AIState otherwise)
    {
        var casts = Often(0.06f, If(new CanUseSkill(), Do(new UsePossibleSkill()), otherwise), otherwise);
        return If(new IsAutoSkill(), If(new IsSkill { applyFor = Type.Enemy }, otherwise, casts), otherwise);
    }

    static AIState Within(float reach, AIState here, AIState there) => If(new InMultipleRangeAttack { multipleValue = reach }, here, there);

    /// <summary>Begins something new only on the ground and between two blows, and steps back from inside the other hero.</summary>
    static AIState Between(AIState blows)
    {
        var begins = If(new InMultipleRangeAttack { multipleValue = TooNear }, Often(0.5f, StepBack(0.15f), blows), blows);
        return If(new IsFlying(), null, If(new CanMove(), begins, Strike()));
    }

    static AIState Cornered(AIState yes, AIState no) =>
        If(new IsPosition { position = IsPosition.Place.Left, distance = Corner }, yes,
            If(new IsPosition { position = IsPosition.Place.Right, distance = Corner }, yes, no));

    static AIState Often(float chance, AIState yes, AIState no) => If(new ByChance { chance = chance }, yes, no);

    static AIState Strike() => Steers(Do(new Attack()));
    static AIState Pause(float time) => Do(new Idle { time = time });
    static AIState StepBack(float time) => GoesOn(time, new Move { method = Move.Method.Far });
    static AIState Leap() => GoesOn(0.5f, new JumpMoveAttack());
    static AIState LeapAway() => GoesOn(0.5f, new JumpMoveAttack { move = JumpMoveAttack.Way.Far });
    static AIState GoesOn(float time, AIAction action) => Do(new Idle { time = time, meanwhile = action });
}
