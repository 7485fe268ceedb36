namespace Game;

/// <summary>What each monster is worth, by id.</summary>
[Table("Data/EnemyPVEData")]
public sealed class DataEnemyPVE : ITable
{
    public List<DataLevelEnemy> dataEnemyPVE = [];

    public void LoadEnemyPVE(List<DataLevelConfig> tables, IReadOnlyList<TextAsset> texts)
    {
        dataEnemyPVE.Clear();
        for (var id = 0; id < texts.Count; id++)
        {
            LoadEnemyDataLevel(tables[id], texts[id]);
            dataEnemyPVE.Add(new(id, tables[id]));
        }
    }

    /// <summary>Each row is the next level of its state; without that column there is one state.</summary>
    public static void LoadEnemyDataLevel(DataLevelConfig table, TextAsset text)
    {
        table.dataState = [];
        foreach (var row in CSVReader.Read(text))
        {
            var state = row.Int("state", 1) - 1;
            if (state < 0) throw row.Bad("state", "states count from 1");
            while (table.dataState.Count <= state) table.dataState.Add(new());
            table.dataState[state].dataLevel.Add(GetDataLevel(row));
        }
    }

    public static DataLevel GetDataLevel(TableRow row) => new(
        row.Float("exp"), row.Float("dame"), row.Float("def"), row.Float("hp"), row.Float("critDame"), row.Float("critChance"),
        row.Float("attackSpeed"), row.Float("moveSpeed"),
        row.Read("gold", coins => UtilityGame.ReadValVector2(coins, '~')), row.Float("magicResistance"));

    void ITable.Load(TableTexts texts)
    {
        List<TextAsset> monsters = [.. texts.Numbered()];
        LoadEnemyPVE(monsters.ConvertAll(text => new DataLevelConfig(text.Name)), monsters);
    }
}

public sealed record DataLevelEnemy(int id, DataLevelConfig dataLevel);

/// <summary>The levels of one monster, for each of its states.</summary>
[Asset]
public sealed class DataLevelConfig(string name)
{
    public string Name { get; } = name;

    /// <summary>The first is its normal one, later ones serve bosses that change.</summary>
    public List<DataStateConfig> dataState = [];

    /// <summary>All states together; past the last level it is the last one.</summary>
    public float GetPower(int level, bool isSpecial, TypeLevelMap typeMap, ObjectDataManager data)
    {
        var rows = dataState[0].dataLevel;
        if (level >= rows.Count)
        {
            Log.Error($"null Level {level} 0n data {Name}");
            level = rows.Count - 1;
        }
        var power = 0f;
        foreach (var state in dataState) power += state.dataLevel[level].GetPower(isSpecial, typeMap, data);
        return power;
    }
}

public sealed class DataStateConfig
{
    /// <summary>By level.</summary>
    public List<DataLevel> dataLevel = [];
}
