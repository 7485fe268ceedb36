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

/// <summary>A packed group, and the player's turns.</summary>
public sealed class DataLadderResult : DataResult
{
    public int tr;
}

/// <summary>All whom a player meets in a season.</summary>
public sealed class AllDataGroupMem
{
    public List<DataUser> ldtu = [];
    public DataLadderOfPlayer pdt = new();
    /// <summary>Whom he has beaten.</summary>
    public List<string> ldid = [];
    /// <summary>Places for opponents that the game makes up itself.</summary>
    public List<string> lbid = [];
}

/// <summary>A member: the hero, and how he stands.</summary>
public sealed class DataUser
{
    public DataPlayerInGamePlay dt = new();
    public DataLadder dtl = new();
}

public class DataLadder
{
    public string id = "";
    /// <summary>Wins, rank, and 0 to 2 marks for defeats.</summary>
    public int wi, rk, wa;
}

public sealed class DataLadderOfPlayer : DataLadder
{
    /// <summary>What the boards count: all wins, and the battle point with its gain.</summary>
    public int tw, poch, poh;
}

/// <summary>What the last season has brought, as the text of an answer.</summary>
public sealed class PlayerRewardLadder
{
    public int id;
    /// <summary>Ladder points.</summary>
    public int lp;
    /// <summary>The rank before, and the one reached.</summary>
    public int lrr, cr;
    /// <summary>Wins in that season, and its number.</summary>
    public int lw, lsr;
}

/// <summary>Nothing uses it yet.</summary>
public sealed class AllRewardLadder : Answer
{
    public List<RewardLadder> dt = [];
}

public sealed class RewardLadder
{
    /// <summary>A rank, and its ladder points.</summary>
    public int id, lp;
}

/// <summary>By battle point, by wins, and by the battle point gained.</summary>
public sealed class DataLeaderBoardTabResult
{
    public DataLeaderBoardTab bpl = new(), wll = new(), bpcl = new();
}

public sealed class DataLeaderBoardTab
{
    public LadderDataJsonLadder[] dt = [];
    /// <summary>The end of the list: who has less than this stands below it.</summary>
    public LadderDataJsonLadder dtl = new();
}

public sealed class LadderDataJsonLadder
{
    public string id = "", na = "";
    public int lv, rk, poh, poch, wi, wa, tw;
}
