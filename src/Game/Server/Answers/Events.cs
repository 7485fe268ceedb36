namespace Game;

/// <summary>The schedule; and, packed, what all players have done together, and who has finished first.</summary>
public sealed class ServerEventResult : DataResult
{
    public string count = "", rk = "";
}

/// <summary>A count of all players in an event. `tid` tells which one.</summary>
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
    /// <summary>Used to find the player's own place. It is never shown, and proves nothing.</summary>
    public string uid = "";
    public string na = "";
    /// <summary>UTC, as 14 digits.</summary>
    public string ti = "";
}
