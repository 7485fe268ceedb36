namespace Game;

/// <summary>One page of packed heroes.</summary>
public sealed class SearchResult : DataResult
{
    /// <summary>How many there are on all pages.</summary>
    public int ct;
}

/// <summary>Somebody to fight, and how often who has won.</summary>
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
