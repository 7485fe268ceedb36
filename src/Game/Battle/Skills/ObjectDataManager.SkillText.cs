/*
 * Builds the text that tells what a skill does at a given level. GetDescription picks the row of
 * that level and passes one StringBuilder through AddDamage, AddStats and AddSpecial, so the order
 * of those calls is the order of the lines on screen. Most values go through AddAbove0, which
 * leaves out what the row doesn't give. Active skills get their damage from CastDamage, and end
 * with duration and cooldown.
 */
using System.Text;
using static Game.SkillLocalization;
using Kind = Game.SkillTypeName;

namespace Game;

public partial class ObjectDataManager
{
    /// <summary>The value of a passive skill as text.</summary>
    public string GetInfoEnumPass(DataSkillLevel dataSkillLevel, bool isPercent) => Skill.GetInfoEnumPass(dataSkillLevel, isPercent);

    /// <summary>What a skill does at a level: its description, then a line for each value. Nothing when it has no such level.</summary>
    public string? GetDescription(Skill SkillBase, int level, bool isLock)
    {
        // A locked skill shows no values, so its level isn't even looked at.
        if (isLock) return SkillBase.Description;
        // Levels past the top read as the top one instead of failing.
        level = Math.Min(level, UtilityGame.MAX_SKILL_LEVEL);
        // The level is the index of the row, 0 being the first. As uint, -1 becomes 4294967295, so
        // one comparison catches negative levels as well as those beyond the list.
        if ((uint)level >= SkillBase.DataLevel.Count)
        {
            Log.Error($"Level is not valid to get data skill man: {level}");
            return null;
        }
        var row = SkillBase.DataLevel[level];
        var text = new StringBuilder(SkillBase.Description);
        AddDamage(text, SkillBase, row);
        AddStats(text, row);
        AddSpecial(text, SkillBase, row);
        // Other skills are never cast, so they have neither duration nor cooldown to tell.
        if (SkillBase.Type != SkillType.Active) return text.ToString();
        AddAbove0(text, SkillDescriptionDuration, row.duration);
        // Written even at 0, unlike the duration above.
        return text.Line(SkillDescriptionTimeCooldown, row.timeCoolDown).ToString();
    }

    static void AddDamage(StringBuilder text, Skill skill, DataSkillLevel row)
    {
        // The plain column is right for these, while an active skill's column may be one hit of
        // several and has to be converted first.
        if (skill.Type != SkillType.Active)
        {
            AddAbove0(text, SkillDescriptionAtk, row.Attack);
            AddAbove0(text, SkillDescriptionAtkPercent, Skill.Percent(row.AttackPer));
        }
        else
        {
            var type = skill.TypeName;
            AddAbove0(text, DamageLine(type), CastDamage.Of(type, row));
            // Gives 0 for skills without such arrows, and then the line is left out.
            AddAbove0(text, SkillDescriptionPlainArrows, CastDamage.PlainArrows(type));
            // For UltraTechnology the same column is told as its shots, so it needs words of its
            // own.
            AddAbove0(text, type == Kind.UltraTechnology ? SkillDescriptionShots : SkillDescriptionDamagePercent,
                Skill.Percent(row.AttackPer));
        }
    }

    /// <summary>
    /// Has to agree with the cases of CastDamage.Of. BlackHole and WindSpirit are worked out per
    /// second there: a hit every 0.5 seconds counts 1 / 0.5 = 2 times. BigBang and ArrowRain fall
    /// at random places, so their number is an estimate. A skill whose formula changes there may
    /// need another line here.
    /// </summary>
    static string DamageLine(Kind type) => type switch
    {
        Kind.BlackHole or Kind.WindSpirit => SkillDescriptionDamagePerSecond,
        Kind.BigBang or Kind.ArrowRain => SkillDescriptionDamageAbout,
        _ => SkillDescriptionDamage,
    };

    /// <summary>
    /// Shares pass through Skill.Percent before they are shown, while stun, health and defence
    /// points go in as they are.
    /// </summary>
    static void AddStats(StringBuilder text, DataSkillLevel row)
    {
        AddAbove0(text, SkillDescriptionStun, row.timeStun);
        AddAbove0(text, SkillDescriptionHpCost, Skill.Percent(row.hpCost));
        AddAbove0(text, SkillDescriptionBuffAttack, Skill.Percent(row.buffAttack));
        AddAbove0(text, SkillDescriptionBuffAttackSpeed, Skill.Percent(row.buffAttackSpeed));
        AddAbove0(text, SkillDescriptionHp, row.Heath);
        AddAbove0(text, SkillDescriptionHpPercent, Skill.Percent(row.HeathPer));
        AddAbove0(text, SkillDescriptionDef, row.Def);
        AddAbove0(text, SkillDescriptionDefPercent, Skill.Percent(row.DefPer));
        AddAbove0(text, SkillDescriptionAttackSpeed, Skill.Percent(row.attackSpeed));
    }

    /// <summary>What only this skill says, also when its value is 0.</summary>
    void AddSpecial(StringBuilder text, Skill skill, DataSkillLevel row)
    {
        var chance = Skill.Percent(row.rateChange);
        // CriticalRate alone asks for its value as a percentage.
        var value = GetInfoEnumPass(row, isPercent: skill.TypeName == Kind.CriticalRate);
        // The result is dropped: each arm appends to the same builder and returns it merely
        // because a switch expression needs a value. A skill not named here adds nothing.
        _ = skill.TypeName switch
        {
            Kind.AddExpRecieve => text.Line(SkillDescriptionGainExp, value),
            Kind.AddGoldDrop => text.Line(SkillDescriptionGainGold, value),
            Kind.MagicArmor => text.Line(SkillDescriptionMagicArmor, chance, value),
            Kind.LifeSteal => text.Line(SkillDescriptionLifeSteal, chance, value),
            Kind.MagicDamage => text.Line(SkillDescriptionMagicDamage, chance, value),
            Kind.MoveSpeed => text.Line(SkillDescriptionMoveSpeed, value),
            Kind.CriticalRate => text.Line(SkillDescriptionCriticalRate, value),
            Kind.Desolator => text.Line(SkillDescriptionDesolator, chance, value),
            Kind.BoostBonus => text.Line(SkillDescriptionBoostBonus, value),
            Kind.SpikeArmor => text.Append('\n').Append(ChancePercent(chance)).Line(SkillDescriptionDamagePercent, value),
            Kind.LightningArmor => text.Line(SkillDescriptionSpikeArmor, value, BuffSpikeArmor.Softens),
            Kind.UltraTechnology => text.Line(SkillDescriptionDurationSkill, (skill as SkillActive)?.Time),
            Kind.Flamethrower => text.Line(SkillDescriptionDurationSkill, statsSkillFlameThrower.Duration),
            Kind.FireSpirit => text.Line(SkillDescriptionTarget, row.targetAttack)
                .Line(SkillDescriptionDurationSkill, statsSkillFireSpirit.duration),
            Kind.EarthSpirit => text.Line(SkillDescriptionStun, statsSkillEarthSpirit.timeStun),
            Kind.WindSpirit => text.Line(SkillDescriptionDurationSkill, statsSkillWindSpirit.duration),
            Kind.BlackHole => text.Line(SkillDescriptionDurationSkill, statsSkillBlackHole.duration),
            _ => text,
        };
    }

    static void AddAbove0(StringBuilder text, string line, float value)
    {
        // Zero and negative values leave no trace, not even an empty line.
        if (value > 0) text.Line(line, value);
    }
}

static class SkillTextLines
{
    /// <summary>
    /// The line break goes in front, so each line follows the description directly and the text
    /// doesn't end in an empty line. Returning the builder lets calls be chained.
    /// </summary>
    public static StringBuilder Line(this StringBuilder text, string line, params ReadOnlySpan<object?> values) =>
        text.Append(UtilityGame.Format("\n" + line, values));
}
