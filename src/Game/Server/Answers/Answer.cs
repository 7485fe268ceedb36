namespace Game;

/// <summary>The answer to a request. The short names are those of the server.</summary>
public class Answer
{
    public const int Good = (int)ErrorCode.Success, Disconnected = (int)ErrorCode.Disconnect;

    /// <summary>The result, an <see cref="ErrorCode"/>.</summary>
    public int er;
}

/// <summary>An answer with a text, which is often packed.</summary>
public class DataResult : Answer
{
    public string dt = "";
}

/// <summary>Whether there are videos between fights, and videos with a reward.</summary>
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
    /// <summary>The player runs the server.</summary>
    public bool iad;

    /// <summary>The hero is banned.</summary>
    public bool ban;
}

public sealed class VersionData : Answer
{
    public string ve = "";
}

public sealed class GetLockIosData : Answer
{
    public bool lo;
}
