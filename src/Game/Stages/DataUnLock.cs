namespace Game;

/// <summary>Which stage and hero level open a mode or feature.</summary>
[Table("Data/UnLockData")]
public sealed class DataUnLock : ITable
{
    Dictionary<int, DataUnlock>? _dictionaryDataUnlock;

    /// <summary>In the order in which the campaign opens them.</summary>
    public List<DataUnlock> listDataUnlock = [];

    /// <summary>By feature id.</summary>
    public Dictionary<int, DataUnlock> dictionaryDataUnlock => _dictionaryDataUnlock is { Count: > 0 }
        ? _dictionaryDataUnlock
        : _dictionaryDataUnlock = listDataUnlock.ToDictionary(row => row.id);

    public void LoadDataUnlock(TextAsset dataUnlock) =>
        listDataUnlock =
        [
            .. CSVReader.Read(dataUnlock).Select(row => row.Record<DataUnlock>())
                .OrderBy(row => row.mapId).ThenBy(row => row.stageRequired),
        ];

    void ITable.Load(TableTexts texts) => LoadDataUnlock(texts.Main);
}

public sealed class DataUnlock
{
    public int id;
    /// <summary>Maps and stages count from 0.</summary>
    [Column("mapID")] public int mapId;
    public int stageRequired;
    /// <summary>As shown to the player.</summary>
    public int levelRequired;
    public string localName = "";
    public string spriteName = "";
    public float spriteSizeWidth, spriteSizeHeight;
    [Column("localID")] public string keyDescription = "";

    public string name => Localize.Text(localName);

    /// <summary>May name the level.</summary>
    public string Description => Localize.Text(keyDescription);

    /// <summary>A star on its stage opens it. The trick rounds opened earlier once: whoever was there keeps them.</summary>
    public bool IsWon => Hub.dataCreatePlayer?.GetStarStage(TypeLevelMap.Normal, mapId, stageRequired) > 0
        || id == ModeManager.Trick && Hub.currentDataPlayer is { KnowsTrickRounds: true };
}
