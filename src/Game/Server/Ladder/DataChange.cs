namespace Game;

/// <summary>A hero as the server was last told of him. Each hero has his own record.</summary>
public sealed class DataChange
{
    /// <summary>His arena id and name.</summary>
    public string pvpId = "";
    /// <summary>His battle point.</summary>
    public float oldPower;
    /// <summary>Two numbers for each, as in the snapshot.</summary>
    public List<int> lastAccessories = [], lastSkills = [];
    public int lastSkin, weaponSkin, armorSkin, petSp;
    public string namePVP = "";
}
