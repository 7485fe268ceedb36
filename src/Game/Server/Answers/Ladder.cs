namespace Game;

/// <summary>When a season is, and what time it is now: 14 digits each, in UTC.</summary>
public class TimeArenaData : Answer
{
    public string ts = "", te = "", ti = "";
}

public sealed class TimeAndSesionLadder : TimeArenaData
{
    /// <summary>The season's number.</summary>
    public int ss;
}

/// <summary>A packed group, and the turns that the player has left.</summary>
public sealed class DataLadderResult : DataResult
{
    public int tr;
}

/// <summary>All opponents of a season.</summary>
public sealed class AllDataGroupMem
{
    public List<DataUser> ldtu = [];
    public DataLadderOfPlayer pdt = new();
    /// <summary>The arena ids of those whom the player has beaten.</summary>
    public List<string> ldid = [];
    /// <summary>Places that the game fills with made-up opponents.</summary>
    public List<string> lbid = [];
}

/// <summary>A member of the group: his hero, and his standing.</summary>
public sealed class DataUser
{
    public DataPlayerInGamePlay dt = new();
    public DataLadder dtl = new();
}

public class DataLadder
{
    public string id = "";
    /// <summary>Wins, rank, and the number of defeats from 0 to 2.</summary>
    public int wi, rk, wa;
}

public sealed class DataLadderOfPlayer : DataLadder
{
    /// <summary>For the boards: all wins, and the battle point with its gain.</summary>
    public int tw, poch, poh;
}

/// <summary>The prize of the last season. It is sent as the text of an answer.</summary>
public sealed class PlayerRewardLadder
{
    public int id;
    /// <summary>Ladder points.</summary>
    public int lp;
    /// <summary>The rank before the season, and after it.</summary>
    public int lrr, cr;
    /// <summary>The wins in the season, and its number.</summary>
    public int lw, lsr;
}

/// <summary>Not used yet.</summary>
public sealed class AllRewardLadder : Answer
{
    public List<RewardLadder> dt = [];
}

public sealed class RewardLadder
{
    /// <summary>A rank, and its ladder points.</summary>
    public int id, lp;
}

/// <summary>The boards by battle point, by wins, and by the battle point gained.</summary>
public sealed class DataLeaderBoardTabResult
{
    public DataLeaderBoardTab bpl = new(), wll = new(), bpcl = new();
}

public sealed class DataLeaderBoardTab
{
    public LadderDataJsonLadder[] dt = [];
    /// <summary>The last entry of the list. A player with less stands below it.</summary>
    public LadderDataJsonLadder dtl = new();
}

public sealed class LadderDataJsonLadder
{
    public string id = "", na = "";
    public int lv, rk, poh, poch, wi, wa, tw;
}
