namespace Game;

/// Which monsters live where.
[Asset]
public sealed class DataEnemyCollection : ITable
{
    /// The boss of each map.
    public List<int> listBossCollection = [];

    void ITable.Load(TableTexts texts) => listBossCollection = [.. CSVReader.Read(texts.Main).Select(row => row.Int("boss"))];
}
