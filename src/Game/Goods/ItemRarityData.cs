namespace Game;

/// <summary>Stands for any item of one kind and rarity: as a price, or, with an id below 0, as a reward.</summary>
public sealed class ItemRarityData : BaseItem
{
    public TypeResources typeItem;
    public RarityType rarity;

    public ItemRarityData() { }

    public ItemRarityData(TableRow row) : base(row)
    {
        typeItem = row.Enum<TypeResources>("typeItem");
        rarity = row.Enum<RarityType>("rarity");
    }
}
