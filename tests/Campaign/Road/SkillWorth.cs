/// <summary>What a cast takes from an enemy who stays, in plain blows of a hero with the gear of his level. Each skill is raised as far as he may.</summary>
public static class SkillWorth
{
    const int Last = UtilityGame.MAX_HERO_LEVEL + 1;
    static readonly int[] Told = [2, 10, 20, 30, 40, 50, 60, 75, 90, 110, 130, 160, 200, 250, 300, 350, 400, 450, Last];

    static ObjectDataManager Data => ObjectDataManager.Instance;

    public static IEnumerable<SkillActive> Strikes(int hero) =>
        Enumerable.Range(0, UtilityGame.MAX_SKILL).Select(node => Data.GetSkill<SkillActive>(hero, node)).OfType<SkillActive>()
            .Where(static skill => skill.DataLevel[1].Attack > 0);

    /// <summary>All that he may have, by his shown level.</summary>
    public static ILookup<int, float> Of(int hero) => Strikes(hero).SelectMany(skill => Of(hero, skill)).ToLookup(static at => at.Level, static at => at.Blows);

    /// <summary>By shown level of the hero, from the one that opens it.</summary>
    public static IEnumerable<(int Level, float Blows)> Of(int hero, SkillActive skill) =>
        from level in Enumerable.Range(1, Last)
        let raised = skill.DataLevel.Take(UtilityGame.MAX_SKILL_LEVEL).Count(row => row.nextlv <= level)
        where raised > 0
        select (level, CastDamage.Of(skill.TypeName, skill.DataLevel[raised]) * Seconds(skill.TypeName) / Blow(hero, level - 1));

    static float Blow(int hero, int level) =>
        Data.GetHeroDataLevel(hero, level).Attack + Data.equipmentCollection.GetDataLevel(level).Attack;

    static float Seconds(SkillTypeName skill) => skill switch
    {
        SkillTypeName.WindSpirit => Data.statsSkillWindSpirit.duration,
        SkillTypeName.BlackHole => Data.statsSkillBlackHole.duration,
        _ => 1,
    };

    /// <summary>The weakest and the strongest skill of each hero.</summary>
    public static IEnumerable<string> Lines()
    {
        using var game = Headless.Start(1, [.. GameContent.Sources]);
        SceneLoadData.BringUpServices();
        var heroes = Enumerable.Range(0, UtilityGame.MAX_HERO).ToList();
        var worth = heroes.ConvertAll(Of);
        yield return "level" + string.Concat(heroes.Select(hero => $"{Data.GetHero(hero).Name,15}"));
        foreach (var level in Told)
            yield return $"{level,5}" + string.Concat(worth.Select(hero => $"{$"{hero[level].Min():0.0} to {hero[level].Max():0.0}",15}"));
    }
}
