namespace Game;

/// <summary>How strong the bosses of the very first battle are, by map.</summary>
[Table("Data/BossTutorialsData")]
public sealed class DataBossTutorials : ITable
{
    public List<DataLevelConfig> dataBossTutorials = [];

    public DataLevelConfig? Of(int map) => dataBossTutorials.Nearest(map);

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
