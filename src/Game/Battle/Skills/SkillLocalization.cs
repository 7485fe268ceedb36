/*
 * Gives the text templates for the values of a skill, one fixed key for each property. The
 * properties keep nothing: a read goes through Text to Localize.Text every time. They return the
 * raw template, so the caller has to fill in {0}, and {1} where there is one. ChancePercent
 * differs: it passes its own template and the value to UtilityGame.Format and returns the result.
 */
namespace Game;

/// <summary>The lines that describe a skill. Each takes its value as {0}, if it says nothing else.</summary>
public static class SkillLocalization
{
    public static string SkillDescriptionDamage => Text("skill_description_damage");
    /// <summary>Where luck decides how many shots find the same enemy.</summary>
    public static string SkillDescriptionDamageAbout => Text("skill_description_damage_about");
    public static string SkillDescriptionPlainArrows => Text("skill_description_plain_arrows");
    /// <summary>How much more each plain shot does meanwhile.</summary>
    public static string SkillDescriptionShots => Text("skill_description_shots");
    /// <summary>
    /// Plain and percent values have templates of their own, here as for attack, health and defence
    /// below. The caller must pick the one that fits the number it holds.
    /// </summary>
    public static string SkillDescriptionDamagePercent => Text("skill_description_damage_percent");
    public static string SkillDescriptionAtk => Text("skill_description_atk");
    public static string SkillDescriptionAtkPercent => Text("skill_description_atk_percent");
    public static string SkillDescriptionHp => Text("skill_description_hp");
    public static string SkillDescriptionHpPercent => Text("skill_description_hp_percent");
    public static string SkillDescriptionDef => Text("skill_description_def");
    public static string SkillDescriptionDefPercent => Text("skill_description_def_percent");
    public static string SkillDescriptionAttackSpeed => Text("skill_description_attack_speed");
    public static string SkillDescriptionGainExp => Text("skill_description_gain_exp");
    public static string SkillDescriptionGainGold => Text("skill_description_gain_gold");
    /// <summary>{0} the chance, {1} the value.</summary>
    public static string SkillDescriptionLifeSteal => Text("skill_description_life_steal");
    /// <summary>{0} the chance, {1} the value.</summary>
    public static string SkillDescriptionMagicArmor => Text("skill_description_magic_armor");
    /// <summary>{0} the chance, {1} the value.</summary>
    public static string SkillDescriptionMagicDamage => Text("skill_description_magic_damage");
    public static string SkillDescriptionMoveSpeed => Text("skill_description_move_speed");
    /// <summary>
    /// Takes one value, while life steal, magic armour, magic damage and desolator take the chance
    /// first and the value second. Swapping the two arguments there would still compile and show
    /// the wrong numbers.
    /// </summary>
    public static string SkillDescriptionSpikeArmor => Text("skill_description_spike_armor");
    public static string SkillDescriptionCriticalRate => Text("skill_description_critical_rate");
    /// <summary>{0} the chance, {1} the value.</summary>
    public static string SkillDescriptionDesolator => Text("skill_description_desolator");
    public static string SkillDescriptionBoostBonus => Text("skill_description_boost_bonus");
    public static string SkillDescriptionTimeCooldown => Text("skill_description_time_cooldown");
    public static string SkillDescriptionDuration => Text("skill_description_duration");
    /// <summary>
    /// From here on the keys don't follow the names of the properties: this one reads
    /// number_of_target. Search for the key, not the name, when a text has to change.
    /// </summary>
    public static string SkillDescriptionTarget => Text("number_of_target");
    public static string SkillDescriptionStun => Text("stun_duration");
    public static string SkillDescriptionHpCost => Text("hp_cost");
    public static string SkillDescriptionBuffAttack => Text("buff_atk");
    public static string SkillDescriptionBuffAttackSpeed => Text("buff_attack_speed");
    public static string SkillDescriptionDamagePerSecond => Text("damage_per_second");
    /// <summary>How long a lasting skill runs.</summary>
    public static string SkillDescriptionDurationSkill => Text("empty_key_0031");

    /// <summary>
    /// Takes the number as it is and does not scale it, so the caller decides whether a quarter is
    /// passed as 25 or 0.25.
    /// </summary>
    public static string ChancePercent(float percent) => UtilityGame.Format(Text("chance_percent"), percent);

    /// <summary>
    /// All the lines above come through here, so a change in how texts are found needs only this
    /// place.
    /// </summary>
    static string Text(string key) => Localize.Text(key);
}
