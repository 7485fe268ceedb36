namespace Game;

/// <summary>
/// One hero as it enters a battle: enough to rebuild it here or on another machine.
/// Stored and sent under these short names.
/// </summary>
public sealed class DataPlayerInGamePlay
{
    /// <summary>The player's arena id.</summary>
    public string id = "";
    /// <summary>Hero and its level.</summary>
    public int h, l;
    /// <summary>Levels of weapon, armour, ring and amulet.</summary>
    public int w, a, r, v;
    /// <summary>Costume; none below 0.</summary>
    public int sn = -1;
    /// <summary>Battle point.</summary>
    public int po;
    /// <summary>Rebirth level and support pet.</summary>
    public int lr, ps;
    /// <summary>Experience.</summary>
    public float e;
    /// <summary>The player's name.</summary>
    public string n = "";
    /// <summary>Equipped skills: place in the tree × 100, then the level.</summary>
    public List<int> sl = [];
    /// <summary>Equipped accessories: id, then the level.</summary>
    public List<int> al = [];
    /// <summary>The looks of weapon and armour, when they are chosen apart from the gear.</summary>
    public int ms;
}
