namespace Game;

/// <summary>What the game server hears at the end of an arena battle, under these short names.</summary>
public sealed class EndBattleData
{
    /// <summary>Who played, and his hero's level.</summary>
    public string id = "", na = "";
    public int lv;
    /// <summary>Elo of all times and of this week.</summary>
    public int lel, wel;
    /// <summary>Battles fought, won and left, and the share that was won.</summary>
    public int bc, bw, bs;
    public float wr;
    /// <summary>The hero's snapshot, packed.</summary>
    public string dt = "";
}

/// <summary>What it hears at the end of a ladder battle: the player, and whom he has beaten.</summary>
public sealed class WinLoseUpdate
{
    public string id = "", did = "";
}
