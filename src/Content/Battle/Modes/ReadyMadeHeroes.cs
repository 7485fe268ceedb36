namespace Content;

/// <summary>Heroes for trials and for the very first battle.</summary>
static class ReadyMadeHeroes
{
    /// <summary>
    /// The levels of heroes on trial, as players have them by then,
    /// and of the hero in the very first battle. Both count from 0.
    /// </summary>
    const int TrialLevel = 9, PromisedLevel = 29;

    /// <summary>The first weapon and armour that look like those in which heroes are announced.</summary>
    const int AnnouncedGear = 14;

    [Template("Managers/DataSceneManager")]
    static SceneObject DataSceneManager() => new SceneObject("DataSceneManager").With(new DataSceneManager
    {
        listDataTryingHero = [.. Enumerable.Range(0, UtilityGame.MAX_HERO).Select(OnTrial)],
        dataTryingHeroTutorial = [Hero(0, PromisedLevel, skillLevel: 6)],
    });

    static DataPlayerObj OnTrial(int id)
    {
        var hero = Hero(id, TrialLevel, skillLevel: 2);
        hero.SetEquipmentLevel(EquipmentType.Weapon, AnnouncedGear);
        hero.SetEquipmentLevel(EquipmentType.Armor, AnnouncedGear);
        return hero;
    }

    /// <summary>The hero has gear of his level, and a skill for each button.</summary>
    static DataPlayerObj Hero(int id, int level, int skillLevel)
    {
        var hero = new DataPlayerObj { heroId = id, heroLevel = level, skinId = -1 };
        foreach (var node in (int[])[1, 4, 10]) hero.listSkills.AddRange([node * 100, skillLevel]);
        foreach (var piece in Enum.GetValues<EquipmentType>()) hero.SetEquipmentLevel(piece, level);
        return hero;
    }
}
