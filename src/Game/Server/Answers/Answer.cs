namespace Game;

/// <summary>What comes back for every question. The short names are those of the server.</summary>
public class Answer
{
    public const int Good = (int)ErrorCode.Success, Disconnected = (int)ErrorCode.Disconnect;

    /// <summary>The result: an <see cref="ErrorCode"/>.</summary>
    public int er;
}

/// <summary>An answer that is a text of its own, often packed.</summary>
public class DataResult : Answer
{
    public string dt = "";
}

/// <summary>Whether there are advertisements between fights, and videos that pay.</summary>
public class ConfigAdsData : Answer
{
    public int iad, rad;
}

public sealed class TimeData : ConfigAdsData
{
    /// <summary>UTC, as 14 digits.</summary>
    public string ti = "";
}

public sealed class NameData : Answer
{
    public string na = "";
}

public sealed class ResultValidPVP : Answer
{
    /// <summary>The player looks after the server.</summary>
    public bool iad;
}

public sealed class VersionData : Answer
{
    public string ve = "";
}

public sealed class GetLockIosData : Answer
{
    public bool lo;
}
