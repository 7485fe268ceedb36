/*
 * Holds one row of a skill's level table as read-only numbers. Of reads the columns by name but
 * hands them to the constructor by position, so both lists must keep the same order: two swapped
 * floats would still compile. SkillPlayer picks a row by skill level and compares nextlv with the
 * hero's shown level to decide whether the skill can be raised.
 */
using System.Globalization;

namespace Game;

/// <summary>One level of one skill. Shares are fractions: 0.2 is 20 %.</summary>
public sealed class DataSkillLevel(
    int nextLv, float attack, float attackPer, float def, float defPer, float heath, float heathPer, float attackSpeed, float countDown,
    float enumVal, float enumPer, float rateChange, float duration, float ratioDivisionDamage, int targetAttack, float timeStun,
    float hpCost, float buffAttack, float buffAttackSpeed)
{
    /// <summary>The shown hero level that the next step needs.</summary>
    public readonly int nextlv = nextLv;
    public readonly float Attack = attack;
    public readonly float AttackPer = attackPer;
    public readonly float Def = def;
    public readonly float DefPer = defPer;
    public readonly float Heath = heath;
    public readonly float HeathPer = heathPer;
    public readonly float attackSpeed = attackSpeed;
    public readonly float timeCoolDown = countDown;
    /// <summary>
    /// Skill.GetInfoEnumPass shows this one when it is above 0, and only otherwise enumPassivePer,
    /// where 0.2 is written as 20.
    /// </summary>
    public readonly float enumPassive = enumVal;
    public readonly float enumPassivePer = enumPer;
    public readonly float rateChange = rateChange;
    public readonly int targetAttack = targetAttack;
    public readonly float duration = duration;
    public readonly float timeStun = timeStun;
    public readonly float hpCost = hpCost;
    public readonly float buffAttack = buffAttack;
    public readonly float buffAttackSpeed = buffAttackSpeed;
    public readonly float ratioDivisionDamage = ratioDivisionDamage;

    /// <summary>The hits of a looping skill share its damage.</summary>
    public float RatioDivisionDamage => ratioDivisionDamage == 0 ? 1 : ratioDivisionDamage;

    /// <summary>A column that the table lacks is 0, for most skills need few of them.</summary>
    public static DataSkillLevel Of(TableRow row) => new(
        row.Int("levelUpgrade"), row.Float("dame", 0), row.Float("damePercent", 0), row.Float("def", 0), row.Float("defPercent", 0),
        row.Float("hp", 0), row.Float("hpPercent", 0), row.Float("attackSpeed", 0), row.Float("cooldown", 0), row.Float("enum", 0),
        row.Float("enumPercent", 0), row.Float("activeRate", 0), row.Float("duration", 0), Hits(row), row.Int("targetAttack", 0),
        row.Float("timeStun", 0), row.Float("hpCost", 0), row.Float("buffAttack", 0), row.Float("buffAttackSpeed", 0));

    /// <summary>
    /// A missing or unreadable cell gives 1, so the damage stays whole. A written 0 is kept here
    /// and becomes 1 only in RatioDivisionDamage. The invariant culture reads 2.5 alike in every
    /// language setting.
    /// </summary>
    static float Hits(TableRow row) =>
        float.TryParse(row.GetValueOrDefault("ratioDivisionDamage"), CultureInfo.InvariantCulture, out var hits) ? hits : 1;
}
