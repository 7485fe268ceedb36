namespace Game;

/// One hero as it enters a battle: enough to rebuild it here or on another machine.
/// Stored and sent under these short names.
public sealed class DataPlayerInGamePlay
{
    /// The player's arena id.
    public string id = "";
    /// Hero and its level.
    public int h, l;
    /// Levels of weapon, armour, ring and amulet.
    public int w, a, r, v;
    /// Costume; none below 0.
    public int sn = -1;
    /// Battle point.
    public int po;
    /// Rebirth level and support pet.
    public int lr, ps;
    /// Experience.
    public float e;
    /// The player's name.
    public string n = "";
    /// Equipped skills: place in the tree × 100, then the level.
    public List<int> sl = [];
    /// Equipped accessories: id, then the level.
    public List<int> al = [];
    /// The looks of weapon and armour, when they are chosen apart from the gear.
    public int ms;
}
