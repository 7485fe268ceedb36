namespace Game;

/// <summary>What a stage that was lost teaches: how to answer who was worst, and what would make the hero stronger at once.</summary>
public static class DefeatAdvice
{
    /// <summary>How much stronger a level of a skill makes a hero.</summary>
    const float EachSkillLevel = 0.01f;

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
        var skills = growth.CanRaiseSkill ? EachSkillLevel : 0;
        var gear = growth.CanRaiseGear ? GearGains(growth) : 0;
        return gear == 0 && skills == 0 ? "stronger_elsewhere" : gear > skills ? "stronger_gear" : "stronger_skills";
    }

    /// <summary>The share of attack and health that he can buy now.</summary>
    static float GearGains(HeroGrowth growth)
    {
        return Gains(EquipmentType.Weapon) + Gains(EquipmentType.Armor);

        float Gains(EquipmentType type) =>
            growth.Gear[type] is { } item && item.CanUpdate() ? item.StatsNext.BaseValue / Math.Max(item.Stat.BaseValue, 1) - 1 : 0;
    }
}
