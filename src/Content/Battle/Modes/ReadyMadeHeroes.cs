namespace Content;

/// <summary>Heroes for trials and for the very first battle.</summary>
static class ReadyMadeHeroes
{
    /// <summary>
    /// The levels of heroes on trial, as players have them by then,
    /// and of the hero in the very first battle. Both count from 0.
    /// </summary>
    const int TrialLevel = 9, PromisedLevel = 29;

    [Template("Managers/DataSceneManager")]
    static SceneObject DataSceneManager() => new SceneObject("DataSceneManager").With(new DataSceneManager
    {
        listDataTryingHero = [.. Enumerable.Range(0, UtilityGame.MAX_HERO).Select(hero => Hero(hero, TrialLevel, skillLevel: 2))],
        dataTryingHeroTutorial = [Hero(0, PromisedLevel, skillLevel: 6)],
    });

    /// <summary>The hero has gear of his level, and a skill for each button.</summary>
    static DataPlayerObj Hero(int id, int level, int skillLevel)
    {
        var hero = new DataPlayerObj { heroId = id, heroLevel = level, skinId = -1 };
        foreach (var node in (int[])[1, 4, 10]) hero.listSkills.AddRange([node * 100, skillLevel]);
        foreach (var piece in Enum.GetValues<EquipmentType>()) hero.SetEquipmentLevel(piece, level);
        return hero;
    }
}
