namespace Game;

/// <summary>The schedule, and packed beside it what all players have done together and who was first.</summary>
public sealed class ServerEventResult : DataResult
{
    public string count = "", rk = "";
}

/// <summary>What the players of an event count together: numbers by their id.</summary>
public sealed class EventCount
{
    public int eid, tid;
    public Dictionary<int, int> dt = [];
}

/// <summary>Who has finished an event, the first one first.</summary>
public sealed class EventRank
{
    public int eid;
    public List<InfoEventRank> list = [];
}

public sealed class InfoEventRank
{
    /// <summary>Never shown, and no proof of who somebody is.</summary>
    public string uid = "";
    public string na = "";
    /// <summary>UTC, as 14 digits.</summary>
    public string ti = "";
}
