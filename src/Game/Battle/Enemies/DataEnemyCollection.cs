namespace Game;

/// <summary>Which monsters live where.</summary>
[Asset]
public sealed class DataEnemyCollection : ITable
{
    /// <summary>The boss of each map.</summary>
    public List<int> listBossCollection = [];

    void ITable.Load(TableTexts texts) => listBossCollection = [.. CSVReader.Read(texts.Main).Select(row => row.Int("boss"))];
}
