/*
 * Answers yes-or-no questions about what a fighter is doing, is, wears or is worth. An AIState
 * asks them through its transitions, and each answer picks the trueState or the falseState to walk
 * on to. The HeroDecision classes are handed one PlayerController and read its state, while
 * IsNumberAttackKill and IsPowerGreater weigh both fighters that Sides(ai) names. The public
 * fields are settings of the tree; no Decide here writes to them.
 */
using Game;

namespace Kelvo.AI;

public sealed class CanDash : AIDecision
{
    /// <summary>
    /// If the question isn't about the player, an eController that is missing or no
    /// PlayerController fails the pattern and gives no.
    /// </summary>
    protected override bool Decide(PlayerAI ai) =>
        IsAboutPlayer ? ai.CanDash : ai.eController is PlayerController { inputHandler.CanDash: true };
}

public sealed class IsAttack : HeroDecision
{
    protected override bool Decide(PlayerController hero) => hero.isAttack;
}

public sealed class IsSkill : HeroDecision
{
    protected override bool Decide(PlayerController hero) => hero.isSkill;
}

public sealed class IsSkillLoop : HeroDecision
{
    protected override bool Decide(PlayerController hero) => hero.isSkillLoop;
}

public sealed class IsFlying : HeroDecision
{
    protected override bool Decide(PlayerController hero) => !hero.grounded;
}

public sealed class IsMeleeAttack : HeroDecision
{
    protected override bool Decide(PlayerController hero) => hero.typeAttack != TypeAttack.Shoot;
}

public sealed class IsHeroClass : HeroDecision
{
    public int heroClass;

    protected override bool Decide(PlayerController hero) => hero.id == heroClass;
}

public sealed class IsUsingSkillId : HeroDecision
{
    public int skillId;

    /// <summary>
    /// A negative index is refused before the comparison, so it can't match even if skillIndexUsed
    /// is negative too.
    /// </summary>
    protected override bool Decide(PlayerController hero) =>
        hero.isSkill && hero.skillController.GetSkillIndex(skillId) is >= 0 and var index && index == hero.skillIndexUsed;
}

/// <summary>He wears a treasure that is made for attack, or for defence.</summary>
public sealed class IsUseAccessory : HeroDecision
{
    public enum Use { Attack, Defend }

    public int[] listAttack = [26, 53, 64, 67, 69, 71, 80], listDef = [51, 57, 61, 70, 73, 77];
    public Use type;

    /// <summary>Ids and levels take turns in the hero's list.</summary>
    protected override bool Decide(PlayerController hero)
    {
        var (worn, made) = (hero.dataPlayerIngame.al, type == Use.Defend ? listDef : listAttack);
        // Steps by two to look at ids only. With [26, 5, 51, 3], Attack matches 26 at once; Defend
        // passes it, skips the level 5 and matches 51 at i = 2.
        for (var i = 0; i < worn.Count; i += 2)
            if (Array.IndexOf(made, worn[i]) >= 0) return true;
        return false;
    }
}

/// <summary>He outlives so many blows of the other; among heroes only.</summary>
public sealed class IsNumberAttackKill : AIDecision
{
    public float times;

    protected override bool Decide(PlayerAI ai)
    {
        if (ai.eController is not PlayerController) return false;
        var (judged, other) = Sides(ai);
        // Damage 50 against defence 30 makes a blow of 20, so health 100 lasts 5 blows: yes for
        // times = 4, no for 5. The test for blow > 0 comes first and keeps the division from
        // meeting zero.
        var blow = other.stat.physicalDamage.GetFinal() - judged.stat.physicalDefense.GetFinal();
        return blow > 0 && judged.stat.health.GetFinal() / blow > times;
    }
}

/// <summary>He is stronger by more than this; among heroes only.</summary>
public sealed class IsPowerGreater : AIDecision
{
    const int Attack = 40, Defence = 20;

    public int deltaPower;

    protected override bool Decide(PlayerAI ai)
    {
        if (ai.eController is not PlayerController) return false;
        var (judged, other) = Sides(ai);
        return Power(judged) - Power(other) > deltaPower;
    }

    /// <summary>
    /// Attack 10, defence 5 and health 300 give 400 + 100 + 300 = 800. Against 700 that is a lead
    /// of 100, which passes a deltaPower of 99 but not of 100.
    /// </summary>
    static float Power(BaseCharacterController hero) =>
        hero.stat.physicalDamage.GetFinal() * Attack + hero.stat.physicalDefense.GetFinal() * Defence + hero.stat.health.GetFinal();
}
