namespace Game;

/// Looks items up in the design tables.
public static partial class AccessoriesHelper
{
    static AccessoriesData? Tables => ObjectDataManager.Instance?.accessoriesData;

    // An id that no table has is said in the log and gives an empty row.
    public static AccessoryData GetAccessoryData(int idItem) => Row(Tables?.AccessoriesDataDict, idItem, "accessory");
    public static PropertyData GetPropertyData(int propertyId) => Row(Tables?.PropertiesDataDict, propertyId, "property");
    public static RecipeData GetRecipesData(int idItem) => Row(Tables?.RecipesDataDict, idItem, "recipe");

    public static ItemRarityData GetRarityItemData(int idItem) => Row(Tables?.DataRarityItemDict, idItem, "item rarity");

    /// Nothing for kinds that lie in no bag.
    public static BaseItem? GetItemData(TypeResources type, int id) => type switch
    {
        TypeResources.Accessory => GetAccessoryData(id),
        TypeResources.Recipes => GetRecipesData(id),
        TypeResources.RarityItem => GetRarityItemData(id),
        _ when UtilityGame.IsItemInventory(type) => Row<BaseItem>(null, id, type.ToString()),
        _ => null,
    };

    /// The places in each bag that a hero level opens, as shown to the player.
    public static int GetSlotInventoryUnlock(int level) =>
        Tables?.slotInventoryData.TakeWhile(row => level >= row.level).LastOrDefault()?.slotUnlock ?? 0;

    /// The accessories of a rarity, or the recipes for them.
    public static List<int> GetItemsWithRarity(TypeResources type, RarityType rarity) => type switch
    {
        TypeResources.Accessory => [.. (Tables?.listAccessoriesData ?? []).Where(row => row.rarity == rarity).Select(row => row.id)],
        TypeResources.Recipes => [.. (Tables?.listRecipesData ?? []).Where(row => GetAccessoryData(row.idAccessory).rarity == rarity).Select(row => row.id)],
        _ => [],
    };

    /// A recipe's picture ends with the digit of its rarity.
    public static int GetRandomRecipesId(int rarity)
    {
        RecipeData[] recipes = [.. (Tables?.listRecipesData ?? []).Where(row => row.id >= 0 && row.spriteName.EndsWith((char)('0' + rarity)))];
        if (recipes.Length > 0) return Dice.Pick(recipes).id;
        Log.Warning("Not found recipe");
        return 0;
    }

    static T Row<T>(Dictionary<int, T>? rows, int id, string kind) where T : class, new()
    {
        if (rows != null && rows.TryGetValue(id, out var row)) return row;
        Log.Warning($"Not found {kind} have id ={id}");
        return new();
    }
}
