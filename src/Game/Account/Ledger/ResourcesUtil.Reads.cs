/*
 * Answers what the player owns, without changing amounts. Reads go through `GetResource` to the
 * collection of a kind, which holds plain values, single pieces or stacks; `Pieces` and `Stacks`
 * fetch the last two for the bag methods. Item ids say what a thing is, inventory ids which entry
 * of the bag it is, and the two must not be mixed. Most readers turn a missing collection into 0,
 * an empty list, null or -1.
 */
using static Game.TypeResources;
using static Game.TypeResourcesValue;

namespace Game;

public partial class ResourcesUtil
{
    /// <summary>
    /// A missing collection gives null, and null &gt;= value is false, even for a value of 0. So a
    /// price of nothing still fails for a kind without a collection.
    /// </summary>
    public bool CheckResource(TypeResources type, int id, long value) =>
        (type == RarityItem ? GetCountItemByIdItem(type, id) : GetResource(type)?.GetValue(id)) >= value;

    public bool Has(TypeResourcesValue currency, long amount) => CheckResource(Resources, (int)currency, amount);

    public bool CheckResource(Item item) => CheckResource(item.type, item.id, item.value);

    /// <summary>
    /// Unlike `CheckResource`, this turns a missing collection into 0.
    /// </summary>
    public long GetCountItemByIdItem(TypeResources type, int idItem)
    {
        if (type != RarityItem) return GetResource(type)?.GetValue(idItem) ?? 0;
        // Here the id names a pair of kind and rarity, not a thing in the bag.
        var wanted = AccessoriesHelper.GetRarityItemData(idItem);
        // Counts entries of the bag: a stack is one, whatever its `count`.
        return GetItemsByRarityItem(wanted.typeItem, wanted.rarity).Count;
    }

    long Amount(TypeResourcesValue currency) => GetResource(Resources)?.GetValue((int)currency) ?? 0;

    public long GetResourceGold => Amount(Gold);
    public long GetResourceSoul => Amount(Soul);
    public long GetResourceSkip => Amount(Skip);
    public long GetResourceStamina => Amount(Stamina);
    public long GetResourceLadderPoint => Amount(LadderPoint);
    public long GetResourceCoinNormal => Amount(CoinNormal);
    public long GetResourceCoinVip => Amount(CoinVip);
    /// <summary>
    /// Both enums imported above have an `EventCoin`, so the short name would not compile.
    /// </summary>
    public long GetResourceEventCoin => Amount(TypeResourcesValue.EventCoin);
    public long GetResourceCoinRed => Amount(CoinRed);
    public long GetResourceLatern => Amount(Lantern);
    public long GetResourcePumpkin => Amount(Pumpkin);
    public long GetResourceHappytree => Amount(HappyTree);
    public long GetResourceKelvoCoin => Amount(KelvoCoin);
    public long GetResourceNewJourneyPoint => Amount(NewJourneyPoint);
    public long GetResourceSeashellCoin => Amount(SeashellCoin);

    /// <summary>
    /// The empty list for a missing collection belongs to nobody: what is added to it is lost.
    /// </summary>
    public List<DataPowerUp> GetResourcePowerUp => GetResource<UserResourceCollectionValue>(PowerUp)?.CollectionsValue ?? [];
    public List<int> GetResourceSkin => GetResource<UserResourceCollection>(TypeResources.Skin)?.CollectionsValue ?? [];
    public List<ItemDistinc> GetResourceAccessory => Pieces(Accessory);
    public List<ItemDistinc> GetResourceRecipes => Pieces(Recipes);
    public List<ItemStack> GetResourceMaterials => Stacks(Materials);
    public List<ItemStack> GetResourceCards => Stacks(Cards);
    public List<ItemStack> GetResourceCrystals => Stacks(Crystals);
    public List<ItemStack> GetResourceKey => Stacks(KeyItem);
    public List<ItemStack> GetResourceFragmentAccessory => Stacks(FragmentAccessory);
    public List<ItemStack> GetResourceFragmentRarity => Stacks(FragmentRarityAccessory);
    public List<ItemStack> GetResourceChestItem => Stacks(ChestItem);

    List<ItemDistinc> Pieces(TypeResources type) => GetResource<UserResourceCollectionItem<ItemDistinc>>(type)?.CollectionsValue ?? [];

    /// <summary>
    /// `GetItems` asks for pieces and stacks of the same kind, so it relies on the shape that
    /// doesn't fit coming back empty.
    /// </summary>
    List<ItemStack> Stacks(TypeResources type) => GetResource<UserResourceCollectionItem<ItemStack>>(type)?.CollectionsValue ?? [];

    /// <summary>All of a kind as the bag shows it, each entry told its kind.</summary>
    public List<ItemAccessories> GetItems(TypeResources type)
    {
        List<ItemAccessories> items = [.. Pieces(type), .. Stacks(type)];
        // `GiveItem` later picks the collection to take from by this `type`.
        foreach (var item in items) item.type = type;
        return items;
    }

    /// <summary>
    /// Keeps the order of `GetItems`. An id the player lacks adds nothing, and an id listed twice
    /// doesn't double its entries.
    /// </summary>
    public List<ItemAccessories> GetItemsByIdItems(TypeResources type, List<int> id) =>
        GetItems(type).FindAll(item => id.Contains(item.idItem));

    public List<ItemAccessories> GetItemsByIdItem(TypeResources type, int id) => GetItemsByIdItems(type, [id]);

    /// <summary>
    /// The helper turns the rarity into item ids first; the bag is then filtered by these.
    /// </summary>
    public List<ItemAccessories> GetItemsByRarityItem(TypeResources type, RarityType rarity) =>
        GetItemsByIdItems(type, AccessoriesHelper.GetItemsWithRarity(type, rarity));

    /// <summary>
    /// Once the kind has a collection of pieces, stacks aren't searched, even if the number isn't
    /// found.
    /// </summary>
    public ItemAccessories? GetItemByIdOnInventory(TypeResources type, int idOnInventory) =>
        GetResource<UserResourceCollectionItem<ItemDistinc>>(type) is { } pieces
            ? pieces.GetItemByIdInInventory(idOnInventory)
            : GetResource<UserResourceCollectionItem<ItemStack>>(type)?.GetItemByIdInInventory(idOnInventory);

    /// <summary>-1 when the player has none.</summary>
    public int GetIdOnInventoryOfItemStackByIdItem(TypeResources type, int idItem) =>
        (type == Recipes
            ? (ItemAccessories?)GetResource<UserResourceCollectionItem<ItemDistinc>>(type)?.GetItemById(idItem)
            : GetResource<UserResourceCollectionItem<ItemStack>>(type)?.GetItemById(idItem))?.idOnInventory ?? -1;

    /// <summary>The places that stacks fill, 99 pieces each.</summary>
    public static int GetNumberSlot(List<ItemStack> itemCollections)
    {
        const int place = 99;
        var sum = 0L;
        // Rounds each stack up by itself: 99 pieces fill one place, 100 fill two, and two stacks
        // of 50 also two. The cast to long keeps the addition from overflowing for a huge count.
        foreach (var item in itemCollections) sum += ((long)item.count + place - 1) / place;
        return (int)Math.Min(sum, int.MaxValue);
    }

    /// <summary>Seconds that the game may still play by itself.</summary>
    public int TotalTimeAuto
    {
        get => Hub.dataCreatePlayer?.timeAutoTotal ?? 0;
        set
        {
            // Reading without player data gives 0, but setting throws, so load the data first.
            Hub.dataCreatePlayer!.timeAutoTotal = value;
            // When the time is used up and auto mode is off, both follow-up switches go off too.
            // While auto mode is on they stay as they are.
            if (value == 0 && !Hub.isActiveAutoMode) Hub.isActivedAutoNextMap = Hub.isActivedAutoRepeat = false;
        }
    }
}
