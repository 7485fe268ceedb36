/*
 * Sets up the game's data manager as a template: its waiting times, its bonus for a new level, and
 * one set of icons for each of six heroes.
 */
namespace Content;

static class DesignData
{
    const int Heroes = 6;

    [Template("Managers/ObjectDataManager")]
    static SceneObject ObjectDataManager() => new SceneObject("ObjectDataManager").With(new ObjectDataManager
    {
        listIconPlayerInGame = [.. Enumerable.Range(0, Heroes).Select(Icons)],
        maxTimeCDStamina = new(hour: 0, min: 5, sec: 0),
        maxTimeCDGift = new(hour: 4, min: 0, sec: 0),
        bonusLevelUp = new(gem: 5, stamina: 2),
    });

    static IconPlayerInGame Icons(int hero)
    {
        // The marks must exist, or the first Find below fails; missing portraits only leave the
        // avatar null.
        var marks = Assets.Get<Atlas>("Icons/marks")!;
        return new()
        {
            avatar = Assets.Get<Atlas>("Icons/portraits")?.Find(UtilityGame.GetSpriteNameCharacter(hero)),
            attack = marks.Find("attack"),
            jump = marks.Find("jump"),
            dash = marks.Find("dash"),
        };
    }
}
