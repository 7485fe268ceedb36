using System.Collections.Immutable;

namespace Game;

/// <summary>Which skill, and from where.</summary>
public abstract partial class PlayerAI
{
    const int Ultimate = Game.UseSkill.Ultimate;
    const float AtHand = 2, AtArmsLength = 1;

    /// <summary>How near a skill wants to be to its target, by the id that the skill trees give. One that isn't here strikes from anywhere.</summary>
    static readonly ImmutableDictionary<int, float> Reaches = new (float Reach, int[] Skills)[]
    {
        (AtArmsLength, [5]),
        (AtHand, [1, 21, 22, 25, 28, 31, 32, 35, 38, 39, 42, 43, 44, 45, 49, 53]),
        (3, [24]),
        (4, [46, 50, 51]),
        (6, [4, 10, 11, 52]),
        (8, [23, 29]),
    }.SelectMany(group => group.Skills.Select(skill => KeyValuePair.Create(skill, group.Reach))).ToImmutableDictionary();

    /// <summary>These are paid with health, and not below this share of it.</summary>
    static readonly ImmutableArray<int> PaidWithHealth = [51, 53];
    const float HealthToPay = 0.1f;

    readonly int numSkills;

    /// <summary>The skill that `CanUseSkill` has found ready.</summary>
    public int SkillIndexCanUse { get; private set; } = InputHandler.NoSkill;

    public void Skill(int index) => skillInput = index;

    public bool CanUseSkill(int index)
    {
        SkillIndexCanUse = InputHandler.NoSkill;
        var skills = mController!.skillController;
        if (!skills.CanUseSkill(index)) return false;
        if (PaidWithHealth.Contains(skills.GetSkill(index)!.SkillId) && mController.stat.health.GetPercent() < HealthToPay) return false;
        SkillIndexCanUse = index;
        return true;
    }

    /// <summary>Looks for any skill that is ready, the ultimate first.</summary>
    public bool CanUseSkill()
    {
        for (var index = numSkills - 1; index >= 0; index--)
            if (CanUseSkill(index)) return true;
        return false;
    }

    /// <summary>Casts the skill that was found ready, or first goes near enough. A hero whom the player leads casts from where he stands.</summary>
    public void UseSkill()
    {
        var index = SkillIndexCanUse;
        if ((uint)index >= (uint)numSkills) return;
        if (index != Ultimate) timeCheckEnemy = 0;
        var reach = index == Ultimate ? AtHand
            : Reaches.GetValueOrDefault(mController!.skillController.GetSkill(index)!.SkillId, float.MaxValue);
        if (!IsAutoAttack || InMultipleRangeAttack(reach)) Cast(index);
        else if (InMultipleRangeAttack(AtHand)) RunToEnemy();
        else MoveToEnemy();
    }

    /// <summary>Turns to the target first. If the hero can't turn right now, the next tick tries again.</summary>
    void Cast(int index)
    {
        LookToEnemy();
        if (IsTurnedToEnemy) Skill(index);
    }
}
