/// <summary>A player's way through the campaign, who buys gear and skills as soon as he may and can.</summary>
public sealed partial class Journey
{
    const int Monster = 0, Pieces = 4, StagesALevel = 2;

    /// <summary>Through the skill tree: each way has three of the five skills, and ends with the god.</summary>
    public static readonly IReadOnlyList<IReadOnlyList<int>> Ways = [[0, 1, 2, 4, 6, 10, 12, 13, 15, 19], [0, 1, 3, 5, 8, 11, 12, 14, 17, 19]];

    readonly int hero;
    readonly IReadOnlyList<int> branch;
    readonly int[] skills;
    int level;

    /// <summary>Levels of single pieces. A hero whose pieces differ counts as one who has their average on.</summary>
    int gearLevels;
    double experience, gold, earned;

    /// <summary>What he has when he comes to each stage.</summary>
    public readonly List<Loadout> Loadouts = [];

    /// <summary>The level that each stage of each raid asks for.</summary>
    public readonly IReadOnlyList<IReadOnlyList<int>> RaidLevels =
        [.. MapLevelManager.Instance.listRaidMap.Select(raid => raid.listMapState.ConvertAll(stage => stage.levelRequier))];

    readonly List<double> MonsterHealth = [];
    readonly List<float> Harder = [.. Data.listDataGameDifficult.Select(row => row.hp)];

    /// <summary>Whether he found something to buy before each stage.</summary>
    public readonly List<bool> Bought = [];

    public readonly List<double> Levels = [], BlowsToWin = [], BlowsToLose = [], Gold = [], Earned = [];

    int Gear => gearLevels / Pieces;

    static ObjectDataManager Data => ObjectDataManager.Instance;
    static List<DataLevel> Rows(int monster) => Data.dataLevelConfigPVE[monster].dataState[0].dataLevel;

    /// <param name="stays">He plays more than he has to.</param>
    public Journey(int hero = 0, bool stays = false, int way = 0)
    {
        this.hero = hero;
        branch = Ways[way];
        skills = new int[branch.Count];
        Earn(Data.dataCreatePlayer.gold);
        var stages = MapLevelManager.Instance.listAllMap.SelectMany(map => map.listMapState).ToList();
        for (var i = 0; i < stages.Count; i++)
        {
            Spend();
            Note(stages[i]);
            Win(stages[i]);
            if (!stays) continue;
            if (i % StepsForwards == StepsForwards - 1) Win(stages[i - 1]);
            if (i % StagesADay == StagesADay - 1) EndDay();
        }
    }

    /// <summary>Of a game that is only there for its tables.</summary>
    public static Journey Of(int hero, int way = 0)
    {
        using var game = Headless.Start(1, [.. GameContent.Sources]);
        return new(hero, way: way);
    }

    /// <summary>Who tries a stage on a harder difficulty has come so far that its monsters are as strong as those of his own.</summary>
    public Loadout LoadoutFor(TypeLevelMap difficulty, int stage, int ahead = 0)
    {
        var reached = AsStrongAs(difficulty, stage);
        var beyond = reached + ahead - (Loadouts.Count - 1);
        return reached < 0 ? Loadouts[^1] : beyond <= 0 ? Loadouts[reached + ahead] : LoadoutAt(Loadouts[^1].Level + 1 + (beyond + 1) / StagesALevel);
    }

    /// <summary>The ordinary stage whose monsters are as strong; below 0 when there is none.</summary>
    public int AsStrongAs(TypeLevelMap difficulty, int stage)
    {
        var health = MonsterHealth[stage] * Harder[UtilityGame.GetTypeMapId(difficulty)];
        return MonsterHealth.FindIndex(stage, own => own >= health);
    }

    /// <summary>As he has just come to this shown level. Who has left the campaign behind goes on buying gear for it.</summary>
    public Loadout LoadoutAt(int shown) =>
        Loadouts.Find(loadout => loadout.Level + 1 >= shown) ?? Loadouts[^1] with { Level = shown - 1, Gear = shown - 1 };

    void Note(MapLevel stage)
    {
        Loadouts.Add(new(level, Gear, [.. branch.Zip(skills).Where(skill => skill.Second > 0)]));
        var monster = FirstOf(stage);
        var (own, worn) = (Data.GetHeroDataLevel(hero, level), Data.equipmentCollection.GetDataLevel(Gear));
        MonsterHealth.Add(monster.HpMax);
        Levels.Add(level + 1);
        BlowsToWin.Add(monster.HpMax / After(own.Attack + worn.Attack, monster.Def));
        BlowsToLose.Add((own.HpMax + worn.Hp) / After(monster.Attack, own.Def + worn.Defend));
        Gold.Add(Math.Max(gold, 1));
        Earned.Add(earned);
    }

    static DataLevel FirstOf(MapLevel stage) => Rows(Monster)[(int)stage.ListDataSpawnEnemy[0].dataSpawnPoint[0].dataEnemyOfTurn[0].randomLevel.X];

    public static double HealthIn(MapLevel stage) => FirstOf(stage).HpMax;

    /// <summary>What defence leaves of a blow.</summary>
    static double After(double attack, double defence) => attack * (1 - defence / (1.35 * defence + 150));

    void Win(MapLevel stage, DataGameDifficult? harder = null)
    {
        var (wonGold, wonExperience) = Pay(stage);
        experience += wonExperience * (harder?.exp ?? 1);
        Earn(wonGold * (harder?.gold ?? 1));
        Grow();
    }

    /// <summary>What a stage brings on the ordinary difficulty, with three stars and all coins.</summary>
    public static (double Gold, double Experience) Pay(MapLevel stage)
    {
        var (coins, lessons) = Loot(stage);
        return (stage.rwGold + coins, stage.rwExp + lessons);
    }

    void Earn(double amount)
    {
        gold += amount;
        earned += amount;
    }

    void Fell(RaidLevel stage)
    {
        var (coins, lessons) = Carried(stage);
        experience += lessons;
        Earn(coins);
    }

    /// <summary>What the monsters of a raid leave, beside its prize.</summary>
    public static (double Gold, double Experience) Carried(RaidLevel stage)
    {
        var ((coins, lessons), harder) = (Loot(stage), Factors(stage.typeMap));
        return (coins * harder.gold, lessons * harder.exp);
    }

    public static DataGameDifficult Factors(TypeLevelMap difficulty) => Data.listDataGameDifficult[UtilityGame.GetTypeMapId(difficulty)];

    static (double Gold, double Experience) Loot(SpawnPoint stage)
    {
        var (coins, lessons, champion) = (0.0, 0.0, Data.dataSpecialEnemy);
        foreach (var entry in stage.AllWhoFight)
        {
            // Lands to come have no monsters of their own yet.
            var monster = Rows(Data.dataLevelConfigPVE.ContainsKey(entry.idE) ? entry.idE : Monster)[(int)entry.randomLevel.X];
            var count = Average(entry.randNumEnemy);
            lessons += count * monster.NextExp * (entry.isSpecial ? champion.specialExp : 1);
            coins += count * Coins(monster) * (entry.isSpecial ? champion.specialGold * champion.specialGold : 1);
        }
        return (coins, lessons);
    }

    static double Coins(DataLevel monster) => (monster.coinDrop.X + monster.coinDrop.Y) / 2;

    void Grow()
    {
        while (experience > Data.GetHeroDataLevel(hero, level).NextExp) experience -= Data.GetHeroDataLevel(hero, level++).NextExp;
    }

    /// <summary>The upper end is never drawn.</summary>
    static double Average(Vector2 range) => range.X == range.Y ? range.X : (range.X + range.Y - 1) / 2;

    /// <summary>The cheapest first.</summary>
    void Spend()
    {
        var before = gold;
        while (Offers().Where(offer => offer.Price <= gold).OrderBy(offer => offer.Price).FirstOrDefault() is { Buy: { } buy } offer)
        {
            gold -= offer.Price;
            buy();
        }
        Bought.Add(gold < before);
    }

    IEnumerable<(double Price, Action Buy)> Offers()
    {
        if (Gear < level) yield return (Data.equipmentCollection.GetDataLevel(Gear).PriceGold, () => gearLevels++);
        for (var i = 0; i < branch.Count; i++)
        {
            var place = i;
            var rows = Data.GetSkill<Skill>(hero, branch[i])!.DataLevel;
            if (skills[i] < rows.Count - 1 && rows[skills[i]].nextlv <= level + 1)
                yield return (Data.GetTier(branch[i], skills[i]).goldUpgrade, () => skills[place]++);
        }
    }
}
