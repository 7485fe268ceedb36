/*
 * Answers what the hero himself may do now, which of his automatic modes are on, and throws dice
 * for the tree. OwnDecision classes answer through Knows, the others through Decide. CanMove and
 * CanUseSkillId share IsFree, so a change to that rule alters both.
 */
using Game;

namespace Kelvo.AI;

public sealed class CanJump : OwnDecision
{
    protected override bool Knows(PlayerAI ai) => ai.CanJump;
}

public sealed class CanMove : OwnDecision
{
    internal static bool IsFree(PlayerAI ai) => !ai.IsMute && ai.mController is { isAttack: false, isSkill: false };

    protected override bool Knows(PlayerAI ai) => IsFree(ai);
}

/// <summary>Remembers the skill for `UsePossibleSkill`.</summary>
public sealed class CanUseSkill : OwnDecision
{
    protected override bool Knows(PlayerAI ai) => ai.CanUseSkill();
}

public sealed class CanUseSkillId : OwnDecision
{
    public int skillId;

    protected override bool Knows(PlayerAI ai)
    {
        // Without an mController this throws before IsFree is asked; CheckTransitions catches it
        // and skips the state's remaining transitions.
        var index = ai.mController!.skillController.GetSkillIndex(skillId);
        return CanMove.IsFree(ai) && index >= 0 && ai.CanUseSkill(index);
    }
}

public sealed class IsAutoAttack : AIDecision
{
    protected override bool Decide(PlayerAI ai) => ai.IsAutoAttack;
}

public sealed class IsAutoSkill : AIDecision
{
    protected override bool Decide(PlayerAI ai) => ai.IsAutoSkill;
}

public sealed class IsIdling : AIDecision
{
    protected override bool Decide(PlayerAI ai) => ai is PlayerAttackPlayerAI { IsIdling: true };
}

/// <summary>Yes by chance, so that heroes don't play like clockwork.</summary>
public sealed class ByChance : AIDecision
{
    public float chance;

    /// <summary>
    /// Rolled anew whenever it is asked, so the same state can branch differently from tick to
    /// tick.
    /// </summary>
    protected override bool Decide(PlayerAI ai) => Dice.Roll() < chance;
}
