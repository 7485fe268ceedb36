namespace Game;

/// <summary>Which monsters live where.</summary>
[Table("Data/EnemyCollectionData")]
public sealed class DataEnemyCollection : ITable
{
    const int None = -1;

    /// <summary>The boss of each map.</summary>
    public List<int> listBossCollection = [];

    /// <summary>Those that come alone, and seldom.</summary>
    public List<int> listEliteCollection = [];

    void ITable.Load(TableTexts texts)
    {
        var lands = CSVReader.Read(texts.Main);
        listBossCollection = [.. lands.Select(row => row.Int("boss"))];
        listEliteCollection = [.. lands.Select(row => row.Int("elite", None)).Where(elite => elite != None)];
    }
}
