namespace Game;

/// <summary>One page of packed heroes.</summary>
public sealed class SearchResult : DataResult
{
    /// <summary>The number of heroes on all pages.</summary>
    public int ct;
}

/// <summary>A hero to fight, and the score against him.</summary>
public sealed class OpponentFightData
{
    public DataPlayerInGamePlay df = new();
    public OpponentFightScore sc = new();
}

public sealed class TimeDuel : Answer
{
    /// <summary>14 digits, in UTC, and the season's number.</summary>
    public string ti = "";
    public int ss;
}
