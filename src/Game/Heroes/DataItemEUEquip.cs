namespace Game;

/// <summary>One piece of gear that a hero has.</summary>
public sealed class DataItemEUEquip
{
    public EquipmentType typeItem;
    public int id;
    public int level;
}
