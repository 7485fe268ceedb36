namespace Game;

public static partial class AccessoriesHelper
{
    /// <summary>The places in each bag that a hero level opens, as shown to the player.</summary>
    public static int GetSlotInventoryUnlock(int level) =>
        Tables?.slotInventoryData.TakeWhile(row => level >= row.level).LastOrDefault()?.slotUnlock ?? 0;

    /// <summary>The hero level that opens a place, counted from 1; 0 when none does.</summary>
    public static int GetLevelUnlock(int slot) => Tables?.slotInventoryData.Find(row => row.slotUnlock >= slot)?.level ?? 0;

    public static DropRateData GetDropRateMaterialData(TypeLevelMap typeMap, int enemyId) =>
        DropsOf(Tables?.GetDropRateMaterialsData(typeMap), enemyId);

    public static DropRateData GetDropRateRecipeData(TypeLevelMap typeMap, int enemyId) =>
        DropsOf(Tables?.GetDropRateRecipesData(typeMap), enemyId);

    /// <summary>The most places that any hero level opens.</summary>
    public static int MostFreePlaces => Tables?.slotInventoryData.LastOrDefault()?.slotUnlock ?? 0;

    /// <summary>What decides its colour. Materials, cards and keys are plain.</summary>
    public static RarityType GetRarity(TypeResources type, int id) => type switch
    {
        TypeResources.Accessory => GetAccessoryData(id).rarity,
        TypeResources.Recipes when id < 0 => (RarityType)(-id),
        TypeResources.Recipes => GetAccessoryData(GetRecipesData(id).idAccessory).rarity,
        TypeResources.FragmentAccessory => GetAccessoryData(GetFragmentAccessoryData(id).idAccessory).rarity,
        TypeResources.FragmentRarityAccessory => (RarityType)id,
        _ => RarityType.BASIC,
    };

    /// <summary>The picture of what a recipe or a fragment makes; "" for all else.</summary>
    public static string GetSpriteOfMade(TypeResources type, int id) => type switch
    {
        TypeResources.Recipes when id < 0 => $"rarityAccessory{-id}",
        TypeResources.Recipes => GetAccessoryData(GetRecipesData(id).idAccessory).spriteName,
        TypeResources.FragmentAccessory => GetAccessoryData(GetFragmentAccessoryData(id).idAccessory).spriteName,
        _ => "",
    };

    static DropRateData DropsOf(List<DropRateData>? drops, int monster)
    {
        foreach (var row in drops ?? [])
            if (row.monsterID == monster) return row;
        return new();
    }

    /// <summary>The accessories of a rarity, or the recipes for them.</summary>
    public static List<int> GetItemsWithRarity(TypeResources type, RarityType rarity)
    {
        IEnumerable<BaseItem> rows = type switch
        {
            TypeResources.Accessory => Tables?.listAccessoriesData ?? [],
            TypeResources.Recipes => Tables?.listRecipesData ?? [],
            _ => [],
        };
        return [.. rows.Select(row => row.id).Where(id => GetRarity(type, id) == rarity)];
    }

    /// <summary>A recipe's picture ends with the digit of its rarity.</summary>
    public static int GetRandomRecipesId(int rarity)
    {
        var recipes = (Tables?.listRecipesData ?? []).FindAll(row => row.spriteName.EndsWith((char)('0' + rarity)));
        if (recipes.Count > 0) return Dice.Pick(recipes).id;
        Log.Warning("Not found recipe");
        return 0;
    }

    /// <summary>What a later version has taken out of the game is a mystery, but stays the player's.</summary>
    public static bool IsKnown(TypeResources type, int id) => GetItemData(type, id) is { spriteName: not "" };
}
