namespace Game;

/// <summary>What standing so long is worth.</summary>
[Table("Data/SurvivalPrizeData")]
public sealed class DataSurvivalPrize : ITable
{
    public ServivalPrize survivalPrize = new();

    public void LoadDataSurvivalPrize(TextAsset csv) => survivalPrize = CSVReader.Read(csv)[^1].Record<ServivalPrize>();

    void ITable.Load(TableTexts texts) => LoadDataSurvivalPrize(texts.Main);
}

/// <summary>Prizes are gold and souls, times are seconds.</summary>
public sealed class ServivalPrize
{
    public int minTime, stepTime, maxTime;
    public Vector2 minPrize, stepPrize, maxPrize;

    public Vector2 For(int time) =>
        time <= minTime ? minPrize : time > maxTime ? maxPrize : minPrize + (time - minTime) / stepTime * stepPrize;

    /// <summary>A run that goes on from an earlier one only gets what is more than that one got.</summary>
    public Vector2 For(int begunAt, int time) => begunAt > 0 ? For(time) - For(begunAt) : For(time);
}
