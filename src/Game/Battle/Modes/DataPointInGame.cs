namespace Game;

/// The potions that lie on the field.
[Asset]
public sealed class DataPointInGame : ITable
{
    /// In the order of the bonus kinds.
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
    /// Seconds.
    public int duration;
    /// A roll up to this, and above that of the row before, gives this potion.
    public float rateDrop;
}
