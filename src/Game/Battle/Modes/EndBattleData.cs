namespace Game;

/// What the game server hears at the end of an arena battle, under these short names.
public sealed class EndBattleData
{
    /// Who played, and his hero's level.
    public string id = "", na = "";
    public int lv;
    /// Elo of all times and of this week.
    public int lel, wel;
    /// Battles fought, won and left, and the share that was won.
    public int bc, bw, bs;
    public float wr;
    /// The hero's snapshot, packed.
    public string dt = "";
}

/// What it hears at the end of a ladder battle: the player, and whom he has beaten.
public sealed class WinLoseUpdate
{
    public string id = "", did = "";
}
