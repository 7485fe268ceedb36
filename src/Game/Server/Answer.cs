namespace Game;

/// <summary>What the game server says to every question.</summary>
public class Answer
{
    public const int Good = 200;

    /// <summary>No server answered, or not in its words.</summary>
    public const int Disconnected = 999;

    /// <summary>The result code.</summary>
    public int er;
}

/// <summary>Whether videos may come between fights, and whether players are offered some; above 0 is yes.</summary>
public abstract class ConfigAdsData : Answer
{
    public int iad, rad;
}

public sealed class TimeData : ConfigAdsData
{
    /// <summary>UTC, as 14 digits.</summary>
    public string ti = "";
}
