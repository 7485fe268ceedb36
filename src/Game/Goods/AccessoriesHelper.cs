/*
 * Turns a kind and an id into a design row. GetItemData picks the getter by kind; a getter hands
 * its dictionary from AccessoriesData to Row, which searches it and deals with misses. Since a
 * miss still gives a row, chains such as recipe to accessory to rarity run to their end even with
 * an unknown id. The queries in this class rest on that.
 */
using static Game.TypeResources;

namespace Game;

/// <summary>Looks items up in the design tables. An id that no table has is said in the log and gives an empty row.</summary>
public static partial class AccessoriesHelper
{
    /// <summary>
    /// Null while ObjectDataManager has no instance. Row counts that as a miss, so a lookup made
    /// too early gives an empty row and a warning.
    /// </summary>
    static AccessoriesData? Tables => ObjectDataManager.Instance?.accessoriesData;

    public static AccessoryData GetAccessoryData(int idItem) => Row(Tables?.AccessoriesDataDict, idItem, "accessory");
    public static PropertyData GetPropertyData(int propertyId) => Row(Tables?.PropertiesDataDict, propertyId, "property");
    public static RecipeData GetRecipesData(int idItem) => Row(Tables?.RecipesDataDict, idItem, "recipe");
    /// <summary>
    /// Passes the accessory's id on as a recipe id and doesn't search by idAccessory, so it relies
    /// on both tables using the same number.
    /// </summary>
    public static RecipeData GetRecipesDataByAccessoryId(int idAccessory) => GetRecipesData(idAccessory);
    public static MaterialData GetMaterialsData(int idItem) => Row(Tables?.MaterialsDataDict, idItem, "material");
    public static CardData GetCardData(int idItem) => Row(Tables?.CardsDataDict, idItem, "card");
    public static CrystalData GetCrystalData(int idItem) => Row(Tables?.CrystalsDataDict, idItem, "crystal");
    public static KeyItemData GetKeyItemData(int idItem) => Row(Tables?.DataKeyItemDataDict, idItem, "crystal");
    public static ChestItemData GetChestItemData(int idItem) => Row(Tables?.DataChestItemDict, idItem, "chest");
    public static ItemRarityData GetRarityItemData(int idItem) => Row(Tables?.DataRarityItemDict, idItem, "item rarity");
    public static FragmentAccessoryData GetFragmentAccessoryData(int idItem) => Row(Tables?.DataFragmentAccessoryDict, idItem, "fragment");
    public static FragmentRarityData GetFragmentRarityData(int idItem) => Row(Tables?.DataFragmentRarityDict, idItem, "fragment");
    public static MonsterDropData GetMonsterDropData(int monsterId) => Row(Tables?.MonsterDropDict, monsterId, "monster");

    public static UpgradeAccessoryData GetUpgradeAccessoryData(RarityType type) =>
        Row(Tables?.DataUpgradeAccessoryDict, type, "group", "rarity");

    /// <summary>Nothing for kinds that lie in no bag. A recipe below 0 is any one of that rarity.</summary>
    public static BaseItem? GetItemData(TypeResources type, int id) => type switch
    {
        Recipes when id < 0 => GetRarityItemData(id),
        Accessory => GetAccessoryData(id),
        Materials => GetMaterialsData(id),
        Recipes => GetRecipesData(id),
        Cards => GetCardData(id),
        Crystals => GetCrystalData(id),
        KeyItem => GetKeyItemData(id),
        FragmentAccessory => GetFragmentAccessoryData(id),
        FragmentRarityAccessory => GetFragmentRarityData(id),
        ChestItem => GetChestItemData(id),
        RarityItem => GetRarityItemData(id),
        _ => null,
    };

    static TRow Row<TKey, TRow>(Dictionary<TKey, TRow>? rows, TKey key, string kind, string by = "id")
        where TKey : notnull
        where TRow : class, new()
    {
        // This is the table's own object, shared by all who look it up: a change to it changes the
        // table for everybody.
        if (rows != null && rows.TryGetValue(key, out var row)) return row;
        Log.Warning($"Not found {kind} have {by} ={key}");
        // Made anew for each miss, so writing to it reaches no other caller. Its spriteName is "",
        // by which IsKnown tells an unknown id.
        return new();
    }
}
