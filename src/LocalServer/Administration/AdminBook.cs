namespace LocalServer;

/// <summary>Orders to the server that replace what it does by itself.</summary>
sealed class AdminBook
{
    /// <summary>Nobody can join the arena; gift codes are hidden.</summary>
    public bool isClosed, isLocked;
    public List<string> banned = [];

    public string version = "", versionIos = "", rewarded = "";
    /// <summary>The newest version of the game, and the oldest one that is accepted.</summary>
    public int currentVersion, forcedVersion;

    /// <summary>14 digits each. While they are empty the calendar decides.</summary>
    public string weekStart = "", weekEnd = "";
    /// <summary>The number of the week. While it is 0 the calendar decides.</summary>
    public int week;
}
