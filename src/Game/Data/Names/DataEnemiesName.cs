/*
 * Turns the monster table into two lists, one of template names and one of scores.
 */
namespace Game;

/// <summary>Templates and kill scores of all monsters, by id.</summary>
[Table("Data/EnemiesNameData")]
public sealed class DataEnemiesName : ITable
{
    public List<string> listEnemiesName = [];
    public List<int> listEnemiesScore = [];

    public void LoadDataScoreEnemies(TextAsset enemiesInfoData)
    {
        // Both lists are built from the same rows in the same order, so one index, counted from 0,
        // fits both.
        var rows = CSVReader.Read(enemiesInfoData);
        listEnemiesName = rows.ConvertAll(row => row.Text("monster_name"));
        listEnemiesScore = rows.ConvertAll(row => row.Int("score"));
    }

    void ITable.Load(TableTexts texts) => LoadDataScoreEnemies(texts.Main);
}
