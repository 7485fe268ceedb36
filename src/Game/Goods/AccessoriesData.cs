/*
 * Keeps the design rows in two forms: as lists in table order, and as dictionaries for finding one
 * row by its key. A dictionary is built from its list when it is first read and kept from then on,
 * so the lists must be filled before any lookup; a row added later is not found by key.
 * AccessoriesHelper reads both forms through the instance that ObjectDataManager holds. Drops by
 * difficulty go another way: the number of the TypeLevelMap picks one list out of a list of lists.
 */
namespace Game;

/// <summary>The design tables of all that lies in the bags, and where it comes from.</summary>
[Table("Accessories/AccessoriesData")]
public sealed partial class AccessoriesData : ITable
{
    public List<AccessoryData> listAccessoriesData = [];
    public List<PropertyData> listPropertiesData = [];
    public List<RecipeData> listRecipesData = [];
    public List<MaterialData> listMaterialData = [];
    public List<CardData> listCardData = [];
    public List<CrystalData> listCrystalData = [];
    public List<KeyItemData> listKeyItemData = [];
    public List<FragmentAccessoryData> listFragmentAccessoryData = [];
    public List<FragmentRarityData> listFragmentRarityData = [];
    /// <summary>
    /// GetItemData looks up "any recipe of a rarity" here with the recipe's id below 0 as it
    /// stands, so the rows for that need negative ids.
    /// </summary>
    public List<ItemRarityData> RarityItemData = [];
    public List<UpgradeAccessoryData> listUpgradeAccessoryData = [];

    public List<CrateData> listCratesData = [];
    public List<ChestItemData> ChestItemData = [];
    /// <summary>By the id of the chest item.</summary>
    public List<ChestItemRate> ChestItemRateData = [];
    public List<MonsterDropData> listMonsterDropData = [];
    /// <summary>By stage, map after map.</summary>
    public List<MapItemDropData> allMapDropData = [];

    /// <summary>By rising hero level.</summary>
    public List<SlotInventoryData> slotInventoryData = [];
    /// <summary>In the order in which they are offered.</summary>
    public List<SlotPurchaseData> slotPurchaseData = [];

    /// <summary>
    /// Ids must be unique within the list: a repeated one makes ToDictionary throw, and as nothing
    /// is stored then, the next read builds and throws again.
    /// </summary>
    public Dictionary<int, AccessoryData> AccessoriesDataDict => field ??= listAccessoriesData.ToDictionary(row => row.id);
    public Dictionary<int, PropertyData> PropertiesDataDict => field ??= listPropertiesData.ToDictionary(row => row.id);
    public Dictionary<int, RecipeData> RecipesDataDict => field ??= listRecipesData.ToDictionary(row => row.id);
    public Dictionary<int, MaterialData> MaterialsDataDict => field ??= listMaterialData.ToDictionary(row => row.id);
    public Dictionary<int, CardData> CardsDataDict => field ??= listCardData.ToDictionary(row => row.id);
    public Dictionary<int, CrystalData> CrystalsDataDict => field ??= listCrystalData.ToDictionary(row => row.id);
    public Dictionary<int, KeyItemData> DataKeyItemDataDict => field ??= listKeyItemData.ToDictionary(row => row.id);
    public Dictionary<int, FragmentAccessoryData> DataFragmentAccessoryDict =>
        field ??= listFragmentAccessoryData.ToDictionary(row => row.id);
    public Dictionary<int, FragmentRarityData> DataFragmentRarityDict => field ??= listFragmentRarityData.ToDictionary(row => row.id);
    public Dictionary<int, ItemRarityData> DataRarityItemDict => field ??= RarityItemData.ToDictionary(row => row.id);
    public Dictionary<int, ChestItemData> DataChestItemDict => field ??= ChestItemData.ToDictionary(row => row.id);
    public Dictionary<int, CrateData> CratesDataDict => field ??= listCratesData.ToDictionary(row => row.id);
    public Dictionary<int, MonsterDropData> MonsterDropDict => field ??= listMonsterDropData.ToDictionary(row => row.monsterId);
    /// <summary>
    /// Keyed by rarity and not by id, so there can be one row at most for a rarity.
    /// </summary>
    public Dictionary<RarityType, UpgradeAccessoryData> DataUpgradeAccessoryDict =>
        field ??= listUpgradeAccessoryData.ToDictionary(row => row.rarity);

    public List<DropRateData> GetDropRateMaterialsData(TypeLevelMap typeMap) => DropsOn(dropMaterials, typeMap);
    public List<DropRateData> GetDropRateRecipesData(TypeLevelMap typeMap) => DropsOn(dropRecipes, typeMap);

    static List<DropRateData> DropsOn(List<List<DropRateData>> drops, TypeLevelMap typeMap)
    {
        // The cast to uint tests both bounds at once: -1 becomes 4294967295, which is beyond any
        // Count, and so ends in the log instead of an exception.
        if ((uint)typeMap < (uint)drops.Count) return drops[(int)typeMap];
        Log.Error($"type map is not exist: {typeMap}");
        // An empty list lets DropsOf in the helper find no monster and answer with an empty row.
        return [];
    }
}
