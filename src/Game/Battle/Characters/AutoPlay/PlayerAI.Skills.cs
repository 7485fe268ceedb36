using System.Collections.Immutable;

namespace Game;

/// <summary>Which skill, and from where.</summary>
public abstract partial class PlayerAI
{
    const int Ultimate = Game.UseSkill.Ultimate;
    const float AtHand = 2, HalfWay = 4, AtArmsLength = 1;

    /// <summary>How a skill wants to be cast: as near as this to the target, and turned towards it or not.</summary>
    readonly record struct Aim(float Reach, bool Turned);

    static readonly Aim Anywhere = new(float.MaxValue, false), AnywhereTurned = new(float.MaxValue, true);
    static readonly Aim Near = new(AtHand, false), NearTurned = new(AtHand, true);

    /// <summary>By the id that the skill trees give.</summary>
    static readonly ImmutableDictionary<int, Aim> Aims = new (Aim Aim, int[] Skills)[]
    {
        (Anywhere, [4, 10, 21, 22, 24, 46, 51, 52, 53]),
        (AnywhereTurned, [11, 23, 29, 30, 36, 37]),
        (NearTurned, [28, 35, 42, 43, 45, 49]),
        (new(HalfWay, true), [50]),
        (Near, [1, 25, 31, 32, 38, 39, 44]),
        (new(AtArmsLength, false), [5]),
    }.SelectMany(group => group.Skills.Select(skill => KeyValuePair.Create(skill, group.Aim))).ToImmutableDictionary();

    /// <summary>These are paid with health, and not below this share of it.</summary>
    static readonly ImmutableArray<int> PaidWithHealth = [51, 53];
    const float HealthToPay = 0.1f;

    readonly int numSkills;

    /// <summary>What the last look at the buttons has found ready.</summary>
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

    /// <summary>The ultimate first.</summary>
    public bool CanUseSkill()
    {
        for (var index = numSkills - 1; index >= 0; index--)
            if (CanUseSkill(index)) return true;
        return false;
    }

    /// <summary>Casts what was found ready, or goes to where that makes sense. Whom the player leads casts from where he stands.</summary>
    public void UseSkill()
    {
        var index = SkillIndexCanUse;
        if ((uint)index >= (uint)numSkills) return;
        if (index == Ultimate)
        {
            Cast(index, Near);
            return;
        }
        timeCheckEnemy = 0;
        if (Aims.TryGetValue(mController!.skillController.GetSkill(index)!.SkillId, out var aim)) Cast(index, aim);
    }

    void Cast(int index, Aim aim)
    {
        if (!IsAutoAttack || InMultipleRangeAttack(aim.Reach))
        {
            if (aim.Turned) LookToEnemy();
            Skill(index);
        }
        else if (InMultipleRangeAttack(AtHand)) RunToEnemy();
        else MoveToEnemy();
    }
}
