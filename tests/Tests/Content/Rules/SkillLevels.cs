/// <summary>The texts show a share as percent only from its own column, and a skill without a row can't be raised.</summary>
class SkillLevels : ContentRule
{
    const int Levels = 11;

    public override IEnumerable<string> Breaches() =>
        Data.skillCollection.ListSkill.SelectMany(skill => Check(skill).Select(breach => $"{skill.TypeName}: {breach}"));

    static IEnumerable<string> Check(Skill skill) =>
    [
        .. Unless(skill.Id == (int)skill.TypeName, "its number differs from its type"),
        .. Unless(skill.DataLevel.Count == Levels, $"{skill.DataLevel.Count} levels instead of {Levels}"),
        .. Unless(skill.DataLevel.TrueForAll(row => row.nextlv > 0), "a level needs no hero level"),
        .. Unless(skill is not SkillActive || skill.DataLevel.TrueForAll(row => row.timeCoolDown > 0),
            "an active skill needs time to cool down"),
        .. Unless(skill.TypeName is not (SkillTypeName.BlackHole or SkillTypeName.WindSpirit)
                || skill.DataLevel.TrueForAll(row => row.AttackPer == 0),
            "its damage belongs into \"dame\""),
        .. Unless(skill.DataLevel.TrueForAll(row => skill.TypeName == SkillTypeName.CriticalRate
            ? row is { enumPassive: > 0 and < 1, enumPassivePer: 0 }
            : row.enumPassive is 0 or >= 1), "a share belongs into \"enumPercent\", and that of critical hits into \"enum\""),
    ];
}
