namespace Content;

/// <summary>Heroes that battles lend.</summary>
static class ReadyMadeHeroes
{
    /// <summary>
    /// Levels count from 0. So far a player has come when he meets the stage of trials;
    /// and what the very first battle promises.
    /// </summary>
    const int TrialLevel = 9, PromisedLevel = 29;

    [Template("Managers/DataSceneManager")]
    static SceneObject DataSceneManager() => new SceneObject("DataSceneManager").With(new DataSceneManager
    {
        listDataTryingHero = [.. Enumerable.Range(0, UtilityGame.MAX_HERO).Select(hero => Hero(hero, TrialLevel, skillLevel: 2))],
        dataTryingHeroTutorial = [Hero(0, PromisedLevel, skillLevel: 6)],
    });

    /// <summary>With gear of his level, and a skill for each button.</summary>
    static DataPlayerObj Hero(int id, int level, int skillLevel)
    {
        var hero = new DataPlayerObj { heroId = id, heroLevel = level, skinId = -1 };
        foreach (var node in (int[])[1, 4, 10]) hero.listSkills.AddRange([node * 100, skillLevel]);
        foreach (var piece in Enum.GetValues<EquipmentType>()) hero.SetEquipmentLevel(piece, level);
        return hero;
    }
}
