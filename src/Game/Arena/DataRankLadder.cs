namespace Game;

/// <summary>The ranks of the ladder, from the lowest up.</summary>
[Asset]
public sealed class DataRankLadder : ITable
{
    public List<LadderRank> listRankLadder = [];

    void ITable.Load(TableTexts texts) => listRankLadder = [.. CSVReader.Read(texts.Main).Select(row => row.Record<LadderRank>())];
}

public sealed class LadderRank
{
    public int id;
    /// <summary>Shown as written.</summary>
    public string rankName = "";
    /// <summary>Ladder points at the end of a season.</summary>
    public int rankReward;
}
