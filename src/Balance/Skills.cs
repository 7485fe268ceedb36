namespace Balance;

using static Game.SkillTypeName;

/// <summary>A column of a skill's table, at level 0 and at the last one.</summary>
sealed record Span(string Column, double First, double Last);

static class Skills
{
    /// <summary>
    /// Shares are fractions. What a passive skill gives stands in `enum` or, as a share, in `enumPercent`; its chance in `activeRate`.
    /// For a god these are how much harder he strikes at the end, and for how many seconds.
    /// </summary>
    const string Columns = "levelUpgrade,dame,damePercent,def,defPercent,hp,hpPercent,attackSpeed,cooldown,enum,enumPercent,activeRate,"
        + "targetAttack,duration,timeStun,hpCost,buffAttack,buffAttackSpeed,ratioDivisionDamage";

    /// <summary>He strikes by himself, also at who comes from behind. So he is mighty, and soon gone: who never looks would win by him.</summary>
    static readonly Span[] God = [new("cooldown", 60, 45), new("enumPercent", 0.3, 0.8), new("activeRate", 2, 3), new("duration", 6, 8)];

    /// <summary>
    /// `dame` of an active skill, in plain blows of a hero who has reached its level a while ago; then what else changes with the level.
    /// Heroes 0 to 2 deal it with all hits together, and `ratioDivisionDamage` is their number; the others with each hit.
    /// Where that isn't what one enemy takes, `CastDamage` says what is: players read that.
    /// </summary>
    static readonly IReadOnlyList<(SkillTypeName Skill, double Blows, Span[] Spans)> Kinds =
    [
        (AddExpRecieve, 0, [new("enumPercent", 0.05, 0.5)]),
        (AddGoldDrop, 0, [new("enumPercent", 0.05, 0.5)]),
        (MagicArmor, 0, [new("activeRate", 0.1, 0.3), new("enumPercent", 0.2, 0.5)]),
        (LifeSteal, 0, [new("activeRate", 0.15, 0.35), new("enumPercent", 0.05, 0.2)]),
        (Defend, 0, [new("defPercent", 0.04, 0.4)]),
        (Health, 0, [new("hpPercent", 0.04, 0.4)]),
        (MagicDamage, 0, [new("activeRate", 0.3, 0.6), new("enumPercent", 0.2, 1)]),
        (MoveSpeed, 0, [new("enumPercent", 0.02, 0.15)]),
        (AttackSpeed, 0, [new("attackSpeed", 0.02, 0.2)]),
        (CriticalRate, 0, [new("enum", 0.01, 0.15)]),
        (Desolator, 0, [new("activeRate", 0.15, 0.35), new("enumPercent", 0.1, 0.5)]),
        (BoostBonus, 0, [new("enumPercent", 0.1, 1)]),
        (SpikeArmor, 0, [new("activeRate", 0.2, 0.4), new("enumPercent", 0.2, 0.5)]),

        (BasicAttackNV1, 0, [new("damePercent", 0, 0.4)]),
        (SwordQuake, 5, [new("cooldown", 7, 6)]),
        (SlashHit, 6, [new("cooldown", 8, 7), new("ratioDivisionDamage", 3, 3)]),
        (RollingBlade, 8, [new("cooldown", 10, 8), new("ratioDivisionDamage", 4, 4)]),
        (DragonBreath, 8.1, [new("cooldown", 12, 10), new("ratioDivisionDamage", 3, 3)]),
        (FireDragon, 11, [new("cooldown", 15, 12), new("ratioDivisionDamage", 3, 3)]),
        (GodOfDestruction, 0, God),

        (BasicAttackNV2, 0, [new("damePercent", 0, 0.4)]),
        (HammerStorm, 6, [new("cooldown", 12, 10), new("ratioDivisionDamage", 4, 4)]),
        (LightningArmor, 5, [new("cooldown", 20, 18), new("enumPercent", 0.5, 1.1), new("activeRate", 1, 1), new("duration", 8, 8)]),
        (LightningWeapon, 6, [new("cooldown", 10, 9)]),
        (RhythmOfTheGods, 8, [new("cooldown", 15, 13), new("ratioDivisionDamage", 3, 3)]),
        (LightningGodsRampage, 12, [new("cooldown", 20, 17), new("ratioDivisionDamage", 6, 6)]),
        (GodOfLightning, 0, God),

        (BasicAttackNV3, 0, [new("damePercent", 0, 0.4)]),
        (BigBang, 11.2, [new("cooldown", 8, 7), new("ratioDivisionDamage", 8, 8)]),
        (ComboShoot, 19.2, [new("cooldown", 16, 14), new("ratioDivisionDamage", 16, 16)]),
        (UltraTechnology, 0, [new("cooldown", 20, 16), new("damePercent", 0.3, 1)]),
        (MegaBomb, 8, [new("cooldown", 20, 17)]),
        (Flamethrower, 28, [new("cooldown", 20, 17), new("ratioDivisionDamage", 8, 8)]),
        (MachineWar, 0, God),

        (BasicAttackNV4, 0, [new("damePercent", 0, 0.4)]),
        (ArrowRain, 3.3, [new("cooldown", 8, 7)]),
        (ChargeShot, 5, [new("cooldown", 8, 7)]),
        (MultiShot, 4.9, [new("cooldown", 10, 8)]),
        (SlideCombo, 3.7, [new("cooldown", 12, 10)]),
        (TyphoonBlow, 9, [new("cooldown", 15, 12)]),
        (GodOfWind, 0, God),

        (BasicAttackNV5, 0, [new("damePercent", 0, 0.4)]),
        (FireSpirit, 1, [new("cooldown", 10, 8), new("targetAttack", 3, 3)]),
        (EarthSpirit, 5, [new("cooldown", 10, 8)]),
        (WindSpirit, 2.6, [new("cooldown", 12, 10)]),
        (BlackHole, 1.2, [new("cooldown", 15, 12)]),
        (Chaos, 10, [new("cooldown", 14, 12)]),
        (VoidCreature, 0, God),

        (BasicAttackNV6, 0, [new("damePercent", 0, 0.4)]),
        (MeteorFalls, 5.3, [new("cooldown", 9, 8), new("timeStun", 1, 2)]),
        (PiercingSky, 6.5, [new("cooldown", 9, 8)]),
        (BloodSacrifice, 8, [new("cooldown", 10, 8), new("hpCost", 0.05, 0.05)]),
        (RegalPresence, 9, [new("cooldown", 12, 10), new("timeStun", 1.5, 2.5)]),
        (PriceOfPower, 5,
        [
            new("cooldown", 18, 15),
            new("duration", 8, 10),
            new("hpCost", 0.05, 0.05),
            new("buffAttack", 0.2, 0.5),
            new("buffAttackSpeed", 0.1, 0.25),
        ]),
        (GodOfWar, 0, God),
    ];

    /// <summary>So much of the way to the next step. Right after a step a skill is stronger than its number above says, at the end weaker.</summary>
    const double While = 0.25;

    const double Gold = 100, LateLevel = 50;
    const int Soul = 5, ResetSoul = 5;

    public static void Write(string folder)
    {
        SkillTree.Write(folder);
        foreach (var (skill, blows, spans) in Kinds)
            Table.Write($"{folder}/Skill/SkillCollection/{skill}.csv", Columns,
                Enumerable.Range(0, SkillTree.SkillLevels).Select(level => Row(SkillTree.RowOf(skill), level, blows, spans)));
        WritePrices(folder);
    }

    static string Row(int treeRow, int level, double blows, Span[] spans)
    {
        var cells = Columns.Split(',').ToDictionary(column => column, _ => 0.0);
        cells["levelUpgrade"] = SkillTree.NeededLevel(treeRow, level);
        cells["ratioDivisionDamage"] = 1;
        cells["dame"] = Table.Round(blows * BlowAt(treeRow, level));
        foreach (var (column, first, last) in spans)
            cells[column] = Table.Round(first + (last - first) * level / (SkillTree.SkillLevels - 1));
        return string.Join(',', cells.Values.Select(Table.Text));
    }

    /// <summary>A plain blow of a hero who has raised the skill to this level a while ago.</summary>
    static double BlowAt(int treeRow, int level)
    {
        var reached = SkillTree.NeededLevel(treeRow, Math.Max(level - 1, 0)) - 1;
        var next = level < SkillTree.SkillLevels - 1 ? SkillTree.NeededLevel(treeRow, level) - 1 : Heroes.Levels;
        var hero = reached + (int)((next - reached) * While);
        var blow = Heroes.AttackAt(hero) + Gear.AttackAt(hero);
        return level == 0 ? blow * 0.9 : blow;
    }

    /// <summary>A tier is a row of the tree.</summary>
    static void WritePrices(string folder)
    {
        const string prices = "Player/SkillConnection/SkillPrice";
        var tiers = Enumerable.Range(0, SkillTree.Count).Select(node => new Cells { node, SkillTree.Row(node) });
        Table.Write($"{folder}/{prices}.csv", tiers, "idSkill,tier");
        for (var row = 0; row <= SkillTree.Row(SkillTree.Count - 1); row++)
        {
            var levels = Enumerable.Range(0, SkillTree.SkillLevels).Select(level => Price(row, level));
            Table.Write($"{folder}/{prices}/Tier{row}.csv", levels, "goldUpgrade,soulUpgrade,resetPrice");
        }
    }

    static Cells Price(int treeRow, int level) =>
    [
        Table.Round(Gold * (1 + level) * PriceAt(SkillTree.NeededLevel(treeRow, level) - 1), digits: 2),
        Soul * (1 + level + treeRow), ResetSoul,
    ];

    static double PriceAt(int hero) => Growth.At(hero) * Math.Max(1, hero / LateLevel);
}
