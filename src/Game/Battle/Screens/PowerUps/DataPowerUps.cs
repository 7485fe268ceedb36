namespace Game;

/// <summary>The boosters on sale before a battle. A row is found by its position: 15 a map, and the stage.</summary>
[Table("Data/PowerUpsData")]
public sealed class DataPowerUps : ITable
{
    public List<CSVDataPowerUp> listDataPowerUp = [];

    public void LoadDataPowerUp(TextAsset data) => listDataPowerUp = [.. CSVReader.Read(data).Select(row => row.Record<CSVDataPowerUp>())];

    void ITable.Load(TableTexts texts) => LoadDataPowerUp(texts.Main);
}
