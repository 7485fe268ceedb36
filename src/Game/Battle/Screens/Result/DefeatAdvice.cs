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
        var help = Localize.Text(Stronger());
        // Some who live in raids teach nothing.
        return answer == "" ? help : $"[FFD95E]{answer}[-]\n{help}";
    }

    static bool HasNoSkill => ManagerModeBase.Instance is { mController.skillController.numberSkillActives: 0 };

    /// <summary>The doors to gear, skills and jewels stand below the hero, so it is enough to name one.</summary>
    static string Stronger()
    {
        var growth = new HeroGrowth();
        return growth.CanRaiseGear && GearGains(growth) > Felt ? "stronger_gear"
            : growth.CanRaiseSkill ? "stronger_skills"
            : "stronger_elsewhere";
    }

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
