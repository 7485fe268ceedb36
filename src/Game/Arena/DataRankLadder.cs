namespace Game;

/// <summary>The ranks of the ladder, from the lowest up.</summary>
[Asset]
public sealed class DataRankLadder : ITable
{
    /// <summary>To the last ranks it takes longer.</summary>
    const int WinsARank = 10, WinsALastRank = 40, LastRanks = 2;

    public List<LadderRank> listRankLadder = [];

    /// <summary>The rank that these wins lead to from another one, and the wins that are left over. The highest keeps none.</summary>
    public (int Rank, int Wins) Climb(int rank, int wins)
    {
        while (WinsAfter(rank) is { } needed && wins >= needed) (rank, wins) = (rank + 1, wins - needed);
        return (rank, WinsAfter(rank) == null ? 0 : wins);
    }

    /// <summary>How many lift from this rank to the next; nothing when there is none.</summary>
    public int? WinsAfter(int rank) =>
        rank >= listRankLadder.Count - 1 ? null : rank + 1 >= listRankLadder.Count - LastRanks ? WinsALastRank : WinsARank;

    /// <summary>The rank that these wins lead to, and as a fraction the way from there to the next.</summary>
    public float Way(int rank, int wins)
    {
        var (reached, left) = Climb(rank, wins);
        return reached + (WinsAfter(reached) is { } needed ? (float)left / needed : 0);
    }

    /// <summary>By its place; one that the table doesn't know is the nearest.</summary>
    public LadderRank this[int rank] => listRankLadder[Math.Clamp(rank, 0, listRankLadder.Count - 1)];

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
