namespace Game;

/// <summary>What others were last told of a hero. Kept for each of them.</summary>
public sealed class DataChange
{
    /// <summary>His arena id and name.</summary>
    public string pvpId = "";
    /// <summary>Battle point.</summary>
    public float oldPower;
    /// <summary>Pairs, as in the snapshot.</summary>
    public List<int> lastAccessories = [], lastSkills = [];
    public int lastSkin, weaponSkin, armorSkin, petSp;
    public string namePVP = "";
}
