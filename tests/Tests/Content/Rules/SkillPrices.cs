/// <summary>A missing price makes a skill free.</summary>
class SkillPrices : ContentRule
{
    const int Skills = 20, Levels = 11;

    public override IEnumerable<string> Breaches() =>
        from skill in Enumerable.Range(0, Skills)
        from level in Enumerable.Range(0, Levels)
        where Data.GetTier(skill, level) is not { goldUpgrade: > 0, soulUpgrade: > 0, resetPrice: > 0 }
        select $"skill {skill} is free at level {level}";
}
