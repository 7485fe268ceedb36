namespace LocalServer;

/// <summary>What has been ordered of the server, beside what it does by itself.</summary>
sealed class AdminBook
{
    /// <summary>Nobody may join; a part of the game is hidden.</summary>
    public bool isClosed, isLocked;
    public List<string> banned = [];

    public string version = "", versionIos = "", rewarded = "";
    /// <summary>The game versions that the server wants and still takes.</summary>
    public int currentVersion, forcedVersion;

    /// <summary>14 digits each; the calendar says it where this is empty.</summary>
    public string weekStart = "", weekEnd = "";
    /// <summary>The same with 0.</summary>
    public int week;
}
