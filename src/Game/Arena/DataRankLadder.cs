namespace Game;

/// <summary>The ranks of the ladder, from the lowest up.</summary>
[Table("Data/RankLadderData")]
public sealed class DataRankLadder : ITable
{
    /// <summary>The last ranks need more wins than the others.</summary>
    const int WinsARank = 10, WinsALastRank = 40, LastRanks = 2;

    public List<LadderRank> listRankLadder = [];

    /// <summary>The rank to which these wins lead from `rank`, and the wins that are left over. The highest rank leaves none.</summary>
    public (int Rank, int Wins) Climb(int rank, int wins)
    {
        while (WinsAfter(rank) is { } needed && wins >= needed) (rank, wins) = (rank + 1, wins - needed);
        return (rank, WinsAfter(rank) == null ? 0 : wins);
    }

    /// <summary>How many wins lead from this rank to the next. Nothing for the highest rank.</summary>
    public int? WinsAfter(int rank) =>
        rank >= listRankLadder.Count - 1 ? null : rank + 1 >= listRankLadder.Count - LastRanks ? WinsALastRank : WinsARank;

    /// <summary>The rank to which these wins lead; its fraction is the way to the next one.</summary>
    public float Way(int rank, int wins)
    {
        var (reached, left) = Climb(rank, wins);
        return reached + (WinsAfter(reached) is { } needed ? (float)left / needed : 0);
    }

    /// <summary>The rank at this place, or the nearest one.</summary>
    public LadderRank GetLadderRankByRank(int rank) => listRankLadder[Math.Clamp(rank, 0, listRankLadder.Count - 1)];

    void ITable.Load(TableTexts texts) => listRankLadder = [.. CSVReader.Read(texts.Main).Select(row => row.Record<LadderRank>())];
}

public sealed class LadderRank
{
    public int id;
    /// <summary>Not translated.</summary>
    public string rankName = "";
    /// <summary>The ladder points that the rank brings at the end of a season.</summary>
    public int rankReward;
}
