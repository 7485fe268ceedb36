using System.Globalization;

namespace Game;

/// What each monster is worth, by id.
[Asset]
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

    /// Each row is the next level of its state; without that column there is one state.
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
        row.Float("attackSpeed"), row.Float("moveSpeed"), Coins(row), row.Float("magicResistance"));

    /// "3~6"; a number alone is the upper end of a range from 0.
    static Vector2 Coins(TableRow row)
    {
        var ends = row.Text("gold").Trim().Split('~');
        return ends.Length <= 2 && Number(ends[0], out var from) && Number(ends.ElementAtOrDefault(1) ?? "0", out var to)
            ? new(from, to)
            : throw row.Bad("gold", $"\"{row["gold"]}\" is no range of coins");
    }

    static bool Number(string text, out float number) => float.TryParse(text, CultureInfo.InvariantCulture, out number);

    void ITable.Load(TableTexts texts)
    {
        List<TextAsset> monsters = [.. texts.Numbered()];
        LoadEnemyPVE(monsters.ConvertAll(text => new DataLevelConfig(text.Name)), monsters);
    }
}

public sealed record DataLevelEnemy(int id, DataLevelConfig dataLevel);

/// The levels of one monster, for each of its states.
[Asset]
public sealed class DataLevelConfig(string name)
{
    public string Name => name;

    /// The first is its normal one, later ones serve bosses that change.
    public List<DataStateConfig> dataState = [];
}

public sealed class DataStateConfig
{
    /// By level.
    public List<DataLevel> dataLevel = [];
}
