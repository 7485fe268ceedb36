namespace Game;

/// The design tables of all that lies in the bags.
[Asset]
public sealed class AccessoriesData : ITable
{
    Dictionary<int, AccessoryData>? accessories;
    Dictionary<int, PropertyData>? properties;
    Dictionary<int, RecipeData>? recipes;
    Dictionary<int, ItemRarityData>? rarityItems;

    public List<AccessoryData> listAccessoriesData = [];
    public List<PropertyData> listPropertiesData = [];
    public List<RecipeData> listRecipesData = [];
    public List<ItemRarityData> RarityItemData = [];
    /// Places in each bag, by rising hero level.
    public List<SlotInventoryData> slotInventoryData = [];

    public Dictionary<int, AccessoryData> AccessoriesDataDict => accessories ??= listAccessoriesData.ToDictionary(row => row.id);
    public Dictionary<int, PropertyData> PropertiesDataDict => properties ??= listPropertiesData.ToDictionary(row => row.id);
    public Dictionary<int, RecipeData> RecipesDataDict => recipes ??= listRecipesData.ToDictionary(row => row.id);
    public Dictionary<int, ItemRarityData> DataRarityItemDict => rarityItems ??= RarityItemData.ToDictionary(row => row.id);

    void ITable.Load(TableTexts texts) =>
        slotInventoryData = [.. CSVReader.Read(texts["SlotInventory"]).Select(row => row.Record<SlotInventoryData>())];
}

public sealed class SlotInventoryData
{
    /// As shown to the player.
    public int level;
    [Column("slot")] public int slotUnlock;
}
