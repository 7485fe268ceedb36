namespace Game;

/// <summary>How strong the bosses of the very first battle are, by map. A missing one gives the last there is.</summary>
[Asset]
public sealed class DataBossTutorials : ITable
{
    public List<DataLevelConfig> dataBossTutorials = [];

    public DataLevelConfig? Of(int map) =>
        dataBossTutorials.Count == 0 ? null : dataBossTutorials[Math.Clamp(map, 0, dataBossTutorials.Count - 1)];

    void ITable.Load(TableTexts texts)
    {
        foreach (var text in texts.Numbered())
        {
            var table = new DataLevelConfig(text.Name);
            DataEnemyPVE.LoadEnemyDataLevel(table, text);
            dataBossTutorials.Add(table);
        }
    }
}
