namespace Game;

public sealed class SessionData : Answer
{
    /// <summary>The week's number; above 0.</summary>
    public int ss;
}

public sealed class RewardedData : Answer
{
    public string rw = "";
}

public sealed class LastRankData : Answer
{
    /// <summary>The rank that the player has reached last, from 0.</summary>
    public int rk;
}

/// <summary>The arena's board, and the place of whoever asks.</summary>
public sealed class LeaderBoardData : Answer
{
    public Top7UserLeaderBoard l7 = new();
    /// <summary>The rank of whoever asks, from 0.</summary>
    public int rk;
    public Top3UserLeaderBoard t3 = new();
}

/// <summary>The packed heroes of the three best.</summary>
public sealed class Top3UserLeaderBoard
{
    public string t0 = "", t1 = "", t2 = "";
}

public sealed class Top7UserLeaderBoard
{
    public BaseUserLeaderBoard l0 = new(), l1 = new(), l2 = new(), l3 = new(), l4 = new(), l5 = new(), l6 = new();
}

public sealed class BaseUserLeaderBoard
{
    public string id = "", na = "";
    /// <summary>Battles, Elo, level and place; all but the battles count from 0.</summary>
    public int bc, el, lv, rk;
    /// <summary>The share of battles won.</summary>
    public float wr;
}

/// <summary>A week of the arena: 14 digits each, in UTC.</summary>
public sealed record ServerTime(string timeStart, string timeEnd);
