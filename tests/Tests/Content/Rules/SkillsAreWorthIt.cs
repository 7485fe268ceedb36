/// <summary>A skill that is raised as far as its hero may never does less than two plain blows: he stands still for it.</summary>
class SkillsAreWorthIt : ContentRule
{
    const float Least = 2;

    public override IEnumerable<string> Breaches() =>
        from hero in Enumerable.Range(0, UtilityGame.MAX_HERO)
        from skill in SkillWorth.Strikes(hero)
        let weakest = SkillWorth.Of(hero, skill).MinBy(static at => at.Blows)
        where weakest.Blows < Least
        select $"{skill.TypeName} does {weakest.Blows:0.00} plain blows at level {weakest.Level}";
}
