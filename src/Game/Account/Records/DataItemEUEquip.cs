namespace Game;

/// <summary>One piece of gear that a hero has.</summary>
[Short("ti=typeItem id=id lv=level")]
public sealed class DataItemEUEquip
{
    public EquipmentType typeItem;
    public int id;
    public int level;
}
