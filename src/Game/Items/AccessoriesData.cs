/*
 * Holds the rows for accessories, properties, recipes and rarity items, the bag sizes by level and
 * the drops of the stages. Load reads the last two from texts, and the dictionaries give the rows
 * of the other lists by id.
 */
namespace Game;

/// The design tables of all that lies in the bags.
[Asset]
public sealed class AccessoriesData : ITable
{
    const int Maps = 6;

    /// <summary>
    /// Built from the lists below at the first lookup and kept, so a row added to a list after that
    /// isn't found by its id.
    /// </summary>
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

    /// <summary>
    /// ToDictionary throws when two rows share an id, so ids must be unique within a list.
    /// </summary>
    public Dictionary<int, AccessoryData> AccessoriesDataDict => accessories ??= listAccessoriesData.ToDictionary(row => row.id);
    public Dictionary<int, PropertyData> PropertiesDataDict => properties ??= listPropertiesData.ToDictionary(row => row.id);
    public Dictionary<int, RecipeData> RecipesDataDict => recipes ??= listRecipesData.ToDictionary(row => row.id);
    public Dictionary<int, ItemRarityData> DataRarityItemDict => rarityItems ??= RarityItemData.ToDictionary(row => row.id);

    /// By stage, map after map.
    public List<MapItemDropData> allMapDropData = [];

    void ITable.Load(TableTexts texts)
    {
        slotInventoryData = [.. CSVReader.Read(texts["SlotInventory"]).Select(row => row.Record<SlotInventoryData>())];
        ReadDataMapDropRateItemsData(texts);
    }

    /// Stages without a text leave nothing.
    void ReadDataMapDropRateItemsData(TableTexts texts)
    {
        // The order fixes the index: a stage lies at map * MAX_STAGE_IN_MAP + stage, both from 0.
        // A stage without a text still gets its entry, or the later ones would move up. Names
        // count from 1, so map 0, stage 2 reads MapDrop/Map 1/MapDropLucky_1_3.
        for (var map = 0; map < Maps; map++)
            for (var stage = 0; stage < UtilityGame.MAX_STAGE_IN_MAP; stage++)
                allMapDropData.Add(new(map, stage, texts.Find($"MapDrop/Map {map + 1}/MapDropLucky_{map + 1}_{stage + 1}") is { } drops ? CSVReader.Read(drops) : []));
    }
}

public sealed class SlotInventoryData
{
    /// As shown to the player.
    public int level;
    [Column("slot")] public int slotUnlock;
}
