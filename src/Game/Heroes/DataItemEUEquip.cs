namespace Game;

/// One piece of gear that a hero has.
public sealed class DataItemEUEquip
{
    public EquipmentType typeItem;
    public int id;
    public int level;
}
