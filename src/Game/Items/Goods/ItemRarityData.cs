namespace Game;

/// <summary>Stands for any item of one kind and rarity.</summary>
public sealed class ItemRarityData : BaseItem
{
    public TypeResources typeItem;
    public RarityType rarity;

    public ItemRarityData() { }

    public ItemRarityData(TableRow row) : base(row) => (typeItem, rarity) = (row.Enum<TypeResources>("typeItem"), row.Enum<RarityType>("rarity"));
}
