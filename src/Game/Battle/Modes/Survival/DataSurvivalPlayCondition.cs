namespace Game;

[Table("Data/SurvivalPlayConditionData")]
public sealed class DataSurvivalPlayCondition : ITable
{
    public SurvivalPlayCondition survivalPlayCondition = new();

    public void LoadDataSurvivalPlayCondition(TextAsset csv) =>
        survivalPlayCondition = CSVReader.Read(csv)[^1].Record<SurvivalPlayCondition>();

    void ITable.Load(TableTexts texts) => LoadDataSurvivalPlayCondition(texts.Main);
}

public sealed class SurvivalPlayCondition
{
    /// <summary>That of the first run of a day. The second costs twice as much, and so on.</summary>
    public int staminaCost;

    public int freeTicket, soulRatioTicket;
}
