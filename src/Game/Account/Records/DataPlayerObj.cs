using static Game.EquipmentType;

namespace Game;

/// A ready-made hero, for battles that lend one.
[Asset]
public sealed class DataPlayerObj
{
    public int heroId, heroLevel;
    public string heroName = "";
    public int skinId;
    public List<int> listSkills = [], listAccessories = [];

    readonly int[] gear = new int[(int)Amulet + 1];

    public void SetEquipmentLevel(EquipmentType type, int level)
    {
        if (type is >= Weapon and <= Amulet) gear[(int)type] = Math.Clamp(level, 0, UtilityGame.MAX_EQUIPMENT_LEVEL);
    }

    public int GetEquipmentLevel(EquipmentType type) => type is >= Weapon and <= Amulet ? gear[(int)type] : 0;
}
