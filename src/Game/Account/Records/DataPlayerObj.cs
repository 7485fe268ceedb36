/*
 * Describes a lendable hero, with gear levels kept in an array indexed by equipment type.
 */
namespace Game;

/// <summary>A ready-made hero, for battles that lend one.</summary>
[Asset]
public sealed class DataPlayerObj
{
    public int heroId, heroLevel;
    public string heroName = "";
    public int skinId = -1;
    public List<int> listSkills = [], listAccessories = [];

    readonly int[] gear = new int[(int)EquipmentType.Amulet + 1];

    public void SetEquipmentLevel(EquipmentType type, int level)
    {
        // Types outside Weapon to Amulet are ignored here and read as 0 below, which keeps the
        // index inside the array.
        if (type is >= EquipmentType.Weapon and <= EquipmentType.Amulet)
            gear[(int)type] = Math.Clamp(level, 0, UtilityGame.MAX_EQUIPMENT_LEVEL);
    }

    public int GetEquipmentLevel(EquipmentType type) => type is >= EquipmentType.Weapon and <= EquipmentType.Amulet ? gear[(int)type] : 0;
}
