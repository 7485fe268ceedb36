namespace Game;

/// <summary>An opponent for the arena, as the server sends it.</summary>
public sealed class FindMatchingData : Answer
{
    /// <summary>The opponent's name, and the packed snapshot of his hero.</summary>
    public string na = "", dt = "";
    /// <summary>Elo, battles, level and share of wins.</summary>
    public int el, bc, lv;
    public float wr;
}
