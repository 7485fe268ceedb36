namespace Game;

/// An opponent for the arena, as the server sends it.
public sealed class FindMatchingData
{
    /// Result.
    public int er;
    /// Name, and the packed snapshot of the hero.
    public string na = "", dt = "";
    /// Elo, battles, level and share of wins.
    public int el, bc, lv;
    public float wr;
}
