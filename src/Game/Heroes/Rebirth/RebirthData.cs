namespace Game;

/// <summary>Each rebirth has a price and a title, and makes the god passives stronger.</summary>
[Asset]
public sealed class RebirthData : ITable
{
    public int levelMax;
    public List<RebirthLevelData> rebirthLevelData = [];
    public List<GodPassiveData> listGodPassive = [];

    /// <summary>An unknown one gives the first.</summary>
    public RebirthLevelData GetRebirthLeveData(int levelRebirth) =>
        rebirthLevelData.Find(row => row.level == levelRebirth) ?? rebirthLevelData[0];

    public GodPassiveData GetGodPassive(int id) => listGodPassive.Find(passive => (int)passive.id == id) ?? listGodPassive[0];

    /// <summary>What a hero of that rebirth level has from a passive, as a share; 0 without it.</summary>
    public float GetShare(int levelRebirth, GodPassiveId passive) =>
        levelRebirth > 0 && GetRebirthLeveData(levelRebirth).GetSkillLevel((int)passive) is > 0 and var level
            ? GetGodPassive((int)passive).GetValue(level)
            : 0;

    public void LoadRebirthLevel(List<TableRow> rows)
    {
        rebirthLevelData = rows.ConvertAll(RebirthLevelData.Of);
        levelMax = rebirthLevelData.Aggregate(levelMax, (most, row) => Math.Max(most, row.level));
    }

    public void LoadPassiveData(List<TableRow> rows) => listGodPassive = rows.ConvertAll(GodPassiveData.Of);

    void ITable.Load(TableTexts texts)
    {
        LoadRebirthLevel(CSVReader.Read(texts.Main));
        LoadPassiveData(CSVReader.Read(texts["Passives"]));
    }
}

/// <param name="level">1 for the first rebirth.</param>
/// <param name="title">The key of the text.</param>
/// <param name="listSkill">The level of each god passive, by its id.</param>
public sealed record RebirthLevelData(int level, string title, Item price, List<KeyValueInt> listSkill)
{
    const int Passives = 4;

    public int GetSkillLevel(int idSkill) => listSkill.Find(skill => skill.key == idSkill)?.value ?? 0;

    /// <summary>The hero begins again. False when the player can't pay.</summary>
    public bool Buy(Item price) => Purchase.Try(price, ItemSources.Rebirth, $"{level}", static () => Hub.Rebirth());

    public static RebirthLevelData Of(TableRow row) => new(row.Int("level"), row.Text("title"), row.Read("price", text => new Item(text)),
        [.. Enumerable.Range(0, Passives).Select(i => new KeyValueInt(i + 1, row.Int($"skill_{i}")))]);
}

public sealed record KeyValueInt(int key, int value);
