namespace Game;

/// Which stage and hero level open a mode or feature.
[Asset]
public sealed class DataUnLock : ITable
{
    Dictionary<int, DataUnlock>? _dictionaryDataUnlock;

    /// In the order in which the campaign opens them.
    public List<DataUnlock> listDataUnlock = [];

    /// By feature id.
    public Dictionary<int, DataUnlock> dictionaryDataUnlock =>
        _dictionaryDataUnlock is { Count: > 0 } ? _dictionaryDataUnlock : _dictionaryDataUnlock = listDataUnlock.ToDictionary(row => row.id);

    public void LoadDataUnlock(TextAsset dataUnlock) =>
        listDataUnlock = [.. CSVReader.Read(dataUnlock).Select(row => row.Record<DataUnlock>()).OrderBy(row => row.mapId).ThenBy(row => row.stageRequired)];

    void ITable.Load(TableTexts texts) => LoadDataUnlock(texts.Main);
}

public sealed class DataUnlock
{
    public int id;
    /// Maps and stages count from 0.
    [Column("mapID")] public int mapId;
    public int stageRequired;
    /// As shown to the player.
    public int levelRequired;
    public string localName = "";
    public string spriteName = "";
    public float spriteSizeWidth, spriteSizeHeight;
    [Column("localID")] public string keyDescription = "";

    public string name => Localize.GetLocalizedString(localName);

    /// <summary>Has a place for the level.</summary>
    public string Description => Localize.GetLocalizedString(keyDescription);

    /// <summary>A star on its stage opens it.</summary>
    public bool IsWon => GameManager.Instance.dataCreatePlayer!.GetStarStage(TypeLevelMap.Normal, mapId, stageRequired) > 0;
}
