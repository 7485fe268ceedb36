namespace Game;

/// <summary>What a run through the trick rounds costs, and how often its monsters leave gems.</summary>
[Table("Data/TrickModePlayConditionData")]
public sealed class DataTrickModePlayCondition : ITable
{
    public TrickModePlayCondition trickModePlayCondition = new();

    void ITable.Load(TableTexts texts) => trickModePlayCondition = CSVReader.Read(texts.Main)[^1].Record<TrickModePlayCondition>();
}

public sealed class TrickModePlayCondition
{
    [Column("stamina")] public int staminaCost;

    /// <summary>So many runs of a day cost no gems.</summary>
    [Column("freeTurn")] public int freeTicket;

    /// <summary>Each later one costs this, times its number.</summary>
    [Column("priceSoulPerRound")] public int soulRatioTicket;

    public float rateDropSoul;

    /// <summary>What the next run costs in gems, after so many runs on the same day.</summary>
    public int FareAfter(int played) => played < freeTicket ? 0 : soulRatioTicket * (played + 1);
}
