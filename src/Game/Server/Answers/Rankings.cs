namespace Game;

public enum RankType { Survival, TrickMode, Campaign }

/// <summary>A result for a board, under the server's short names.</summary>
public sealed class UserRanking
{
    /// <summary>A <see cref="RankType"/>.</summary>
    public int tr;
    public string id = "", na = "";
    public int rk;
    /// <summary>Hero and level.</summary>
    public int hi, lv;
    /// <summary>The result, and which board of its kind.</summary>
    public int rp, mp;
}

public sealed class RankPostData
{
    public RankType type;
    public int limit = 10, startRank, mapId;
}

/// <summary>How many units of a country's money a US dollar is worth.</summary>
public sealed class ExchangeRateResult : Answer
{
    public string cd = "";
    public float ex;
}

public sealed class ResultRequestData : Answer
{
    public string data = "";
}

public sealed class ResultRequestRank : Answer
{
    public RankResultData data = new();
}

public sealed class RankResultData
{
    /// <summary>The result that a new entry has to beat; 0 while there is room.</summary>
    public int minPoint;
    public List<RankMapData> users = [];
}

public sealed class RankMapData
{
    public string UserId = "", Name = "";
    /// <summary>From 0.</summary>
    public int Rank;
    public int HeroId, Level, Point, MapId, TimeUpdate;
}
