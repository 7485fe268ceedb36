/// <summary>
/// Checks the game's design tables through ObjectDataManager, and the loaders that fill such tables
/// from text. Most tests start a headless game first, because the manager is reached through a
/// static Instance and reads its content from the sources given there. Tests of the loaders write
/// their own small tables, so their numbers can be worked out by hand, while the first test holds
/// values and fallbacks of the real content.
/// </summary>
public class DesignDataTests
{
    /// <summary>
    /// The caller owns the game and must dispose of it. The scene holds nothing but its root: the
    /// tests need the running game and its data, not objects.
    /// </summary>
    static Headless Game()
    {
        var game = Headless.Start(1, [.. GameContent.Sources, new Inline(("Scenes/test", () => new SceneObject("test")))]);
        game.Load("test");
        return game;
    }

    [Fact]
    public void Heroes_gear_and_skills_answer_by_level()
    {
        using var game = Game();
        var data = ObjectDataManager.Instance;
        Assert.Equal((45, 700, 400), (data.GetHeroDataLevel(0, 0).Attack, data.GetHeroDataLevel(0, 0).HpMax, data.GetHeroDataLevel(0, 0).NextExp));
        // Numbers outside a table don't fail, but the answers differ: level 500 of this hero gives
        // his first entry, hero 6 gives hero 0, and equipment level 900 gives the last entry.
        Assert.Same(data.GetHero(1).ListDataLevel[0], data.GetHeroDataLevel(1, 500));
        Assert.Same(data.GetHero(0), data.GetHero(6));
        Assert.Same(data.equipmentCollection.ListEquipmentDataLevel[^1], data.equipmentCollection.GetDataLevel(900));
        Assert.Equal(SkillTypeName.GodOfLightning, data.GetSkill<SkillActive>(1, 19)!.TypeName);
        // A skill that isn't found is null here, while GetSkillData below answers with an object
        // whose typeName is None.
        Assert.Null(data.GetSkill<SkillActive>(1, 0));
        Assert.Equal(SkillTypeName.None, data.GetSkillData(0, 20).typeName);
        Assert.Equal((100, 0), (data.GetTier(0, 0).goldUpgrade, data.GetTier(0, 11).goldUpgrade));
        Assert.Equal(data.GetDataPowerUp(0).priceDamage, data.GetPricePowerUp(90, 7));
        Assert.Equal(data.GetDataPowerUp(2).percentDef, data.GetPercentPowerUp(2, 7));
    }

    [Fact]
    public void A_monster_has_levels_for_each_state()
    {
        using var game = Game();
        var monster = new DataLevelConfig("monster");
        DataEnemyPVE.LoadEnemyDataLevel(monster, new("monster", "state,exp,dame,def,hp,critDame,critChance,attackSpeed,moveSpeed,gold,magicResistance\n"
            + "1,1,10,5,100,1,0,1,2,3~6,0\n2,1,10,5,100,1,0,1,2,5,0\n1,1,20,5,100,1,0,1,2,3~6,0"));
        // The state column sorts the rows: the first and third belong to state 1, the second to
        // state 2. A level's place in its list is its order within the state, not in the table.
        Assert.Equal([2, 1], monster.dataState.Select(state => state.dataLevel.Count));
        // A range such as 3~6 becomes both parts of the vector. A single 5 leaves the second part
        // at 0.
        Assert.Equal((new Vector2(3, 6), new Vector2(5, 0)), (monster.dataState[0].dataLevel[0].coinDrop, monster.dataState[1].dataLevel[0].coinDrop));

        var data = ObjectDataManager.Instance;
        var (hard, special) = (data.listDataGameDifficult[2], data.dataSpecialEnemy);
        // Each state adds 600 at its first level: 400 for an attack of 10, 100 for a defence of 5
        // and 100 for 100 hp.
        Assert.Equal(600 + 600, monster.GetPower(0, false, TypeLevelMap.Normal, data));
        // The same three shares, each multiplied by its own factor for the difficulty and for a
        // special enemy, then doubled for the two states.
        Assert.Equal(2 * (400 * hard.damage * special.specialAttack + 100 * hard.def * special.specialDef + 100 * hard.hp * special.specialHp),
            monster.GetPower(0, true, TypeLevelMap.Hard, data), tolerance: 0.01);
    }

    [Fact]
    public void A_bad_cell_takes_one_level_of_one_skill()
    {
        using var game = Game();
        var log = game.Listen();
        var skills = new SkillCollection();
        skills.ListSkill.AddRange([new(), new()]);
        const string columns = "levelUpgrade,dame,damePercent,def,defPercent,hp,hpPercent,attackSpeed,cooldown,enum,enumPercent,activeRate,targetAttack,duration,timeStun,hpCost,buffAttack,buffAttackSpeed,ratioDivisionDamage\n";
        // A good level. The bad one below differs by a letter O in place of the zero, which no
        // longer reads as a number.
        const string whole = "2,340,0,0,0,0,0,0,7,0,0,0,0,0,0,0,0,0,1\n";
        // Tables go to skills by their position in the list. Quake loses its middle level and
        // keeps two, slash keeps its one, and the log gets a single line that names the place.
        skills.LoadDataSkill([new("quake", columns + whole + whole.Replace("340", "34O") + whole), new("slash", columns + whole)]);
        Assert.Equal([2, 1], skills.ListSkill.Select(skill => skill.DataLevel.Count));
        Assert.Contains("quake, line 3, column dame", Assert.Single(log));
    }

    [Fact]
    public void Monsters_are_found_by_id()
    {
        // The monster's object comes from this inline source under its path, so GetEnemy can find
        // it without the real prefab.
        using var game = Headless.Start(1, [.. GameContent.Sources, new Inline(("Enemy/Map1/Gloomwing", () => new SceneObject("Gloomwing").With(new EnemyController())))]);
        var data = ObjectDataManager.Instance;
        var monster = data.GetEnemy(3);
        Assert.Equal((3, "Gloomwing"), (monster.id, monster.Name));
        Assert.Same(monster, data.GetEnemy(3));
        // An unknown id still gives something to ask, but its Object is null.
        Assert.Null(data.GetEnemy(99).Object);
    }

    const string Columns = "levelUpgrade,dame,damePercent,defPercent,cooldown,enum,enumPercent,activeRate,duration\n";

    /// <summary>
    /// Shares are shown as percents, so 0.15 becomes 15, while the enum of MagicArmor stays 30.
    /// Values of zero leave their line out for CriticalRate, but AddGoldDrop keeps its line without
    /// a number. BlackHole shows its damage of 40 as 80 a second and runs 4, though its duration
    /// cell is 0.
    /// </summary>
    [Theory]
    [InlineData("MagicArmor", SkillType.Passive, "1,0,0,0,0,30,0,0.15,0", "About|magic 15 30")]
    [InlineData("MagicDamage", SkillType.Passive, "1,0,0,0,0,0,0.28,0.33,0", "About|skills 33 28")]
    [InlineData("Desolator", SkillType.Passive, "1,0,0,0,0,0,0.14,0.17,0", "About|armour 17 14")]
    [InlineData("CriticalRate", SkillType.Passive, "1,50,0.2,0.07,0,0.05,0,0,0", "About|atk 50|atk% 20|def% 7|critical 5")]
    [InlineData("AddGoldDrop", SkillType.Passive, "1,0,0,0,0,0,0.05,0,0", "About|gold 5")]
    [InlineData("AddGoldDrop", SkillType.Passive, "1,0,0,0,0,0,0,0,0", "About|gold ")]
    [InlineData("BlackHole", SkillType.Active, "1,40,0.2,0,9,0,0,0,0", "About|a second 80|damage% 20|runs 4|cooldown 9")]
    [InlineData("SwordQuake", SkillType.Active, "1,40,0.2,0,9,0,0,0,3", "About|damage 40|damage% 20|lasts 3|cooldown 9")]
    public void A_skill_is_described_by_its_values(string name, SkillType type, string level, string lines)
    {
        using var game = Game();
        // Short texts in place of the real ones show which key was used and in which order the
        // values were filled in.
        Localize.CurrentLanguageStrings = new[]
        {
            ("about", "About"), ("skill_description_magic_armor", "magic {0} {1}"),
            ("skill_description_magic_damage", "skills {0} {1}"), ("skill_description_desolator", "armour {0} {1}"),
            ("skill_description_atk", "atk {0}"), ("skill_description_atk_percent", "atk% {0}"),
            ("skill_description_def_percent", "def% {0}"), ("skill_description_critical_rate", "critical {0}"), ("skill_description_gain_gold", "gold {0}"),
            ("damage_per_second", "a second {0}"), ("empty_key_0031", "runs {0}"), ("skill_description_time_cooldown", "cooldown {0}"),
            ("skill_description_damage", "damage {0}"), ("skill_description_damage_percent", "damage% {0}"), ("skill_description_duration", "lasts {0}"),
        }.ToDictionary(text => text.Item1, text => text.Item2);

        var skill = CSVReader.ReadFirst(new("Skills", $"name,id,typeName,type,description,icon\nx,1,{name},{type},about,x")).Record<Skill>();
        var skills = new SkillCollection();
        skills.ListSkill.Add(skill);
        // Eleven equal levels: the 12 asked for below lies beyond the last one and must still be
        // answered with its values.
        skills.LoadDataSkill([new("Levels", Columns + string.Join('\n', Enumerable.Repeat(level, 11)))]);

        var data = ObjectDataManager.Instance;
        Assert.Equal(lines, data.GetDescription(skill, 12, isLock: false)!.Replace('\n', '|'));
        // A locked skill shows its general text alone, without any values.
        Assert.Equal("About", data.GetDescription(skill, 0, isLock: true));
        Assert.Null(data.GetDescription(new(), 0, isLock: false));
    }
}
