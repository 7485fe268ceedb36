namespace Game;

/// <summary>The potions that lie on the field.</summary>
[Table("Data/PointInGameData")]
public sealed class DataPointInGame : ITable
{
    /// <summary>In the order of the bonus kinds.</summary>
    public List<CSVDataPotionInGame> listDataPotionInGame = [];

    public void LoadDataPotionInGame(TextAsset data)
    {
        listDataPotionInGame = [.. CSVReader.Read(data).Select(row => row.Record<CSVDataPotionInGame>())];
        for (var i = 1; i < listDataPotionInGame.Count; i++) listDataPotionInGame[i].rateDrop += listDataPotionInGame[i - 1].rateDrop;
    }

    void ITable.Load(TableTexts texts) => LoadDataPotionInGame(texts.Main);
}

public sealed class CSVDataPotionInGame
{
    public string type = "";
    public int id;
    public float percent;
    /// <summary>Seconds.</summary>
    public int duration;
    /// <summary>A roll up to this, and above that of the row before, gives this potion.</summary>
    public float rateDrop;
}
