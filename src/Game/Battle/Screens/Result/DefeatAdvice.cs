namespace Game;

/// <summary>What a stage that was lost teaches: how to answer who was worst, and what would make the hero stronger at once.</summary>
public static class DefeatAdvice
{
    /// <summary>How much stronger gear must make a hero, as a share, before he feels it.</summary>
    const float Felt = 0.02f;

    public static string Of(Harm harm, bool isTimeOut)
    {
        var answer = isTimeOut ? Localize.Text(HasNoSkill ? "defeat_slow_at_first" : "defeat_slow")
            : harm.Worst is { } monster ? FoeLessons.Named(monster)
            : Localize.Text("defeat_road");
        // Some who live in raids teach nothing, and some heroes can't grow any more.
        string[] lines = [answer == "" ? "" : $"[FFD95E]{answer}[-]", Stronger() is { } help ? Localize.Text(help) : ""];
        return string.Join('\n', lines.Where(static line => line != ""));
    }

    static bool HasNoSkill => ManagerModeBase.Instance is { mController.skillController.numberSkillActives: 0 };

    /// <summary>The doors to gear, skills and jewels stand below the hero, so it is enough to name one. None where experience and gold bring nothing more.</summary>
    static string? Stronger()
    {
        var growth = new HeroGrowth();
        return IsGearFelt(growth) ? "stronger_gear"
            : growth.CanRaiseSkill ? "stronger_skills"
            : IsComplete(growth) ? null
            : "stronger_elsewhere";
    }

    /// <summary>The way to his gear is worth it.</summary>
    public static bool IsGearFelt(HeroGrowth growth) => growth.CanRaiseGear && GearGains(growth) > Felt;

    static bool IsComplete(HeroGrowth growth) =>
        Hub.HeroLv.Lv == UtilityGame.MAX_HERO_LEVEL
        && growth.Gear.Values.All(static item => item.LevelEquip.Lv == UtilityGame.MAX_EQUIPMENT_LEVEL)
        && !Array.Exists(growth.Skills, static skill => skill.IsAllowed);

    /// <summary>How much stronger the hero would be in the best gear that his gold can buy now.</summary>
    static float GearGains(HeroGrowth growth)
    {
        var hero = Hub.GetDataPlayerInGamePlay();
        var before = Hub.GetBattlePoint(hero);
        (hero.w, hero.a, hero.r) = (Best(EquipmentType.Weapon), Best(EquipmentType.Armor), Best(EquipmentType.Ring));
        return (float)Hub.GetBattlePoint(hero) / before - 1;

        int Best(EquipmentType type) => growth.Gear[type].LevelAfter(growth.Gear[type].LevelsPayable);
    }
}
