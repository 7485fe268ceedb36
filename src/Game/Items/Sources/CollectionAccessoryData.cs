namespace Game;

/// <summary>Where each accessory and each material comes from. Recipes are found under what they make.</summary>
public sealed class CollectionAccessoryData
{
    public List<AccessoryCollection> accessoryCollection = [], materialCollection = [];

    public CollectionAccessoryData() { }

    public CollectionAccessoryData(
        AccessoriesData tables, IEnumerable<(InfoMapContainItem Place, ItemBase Item)> drops,
        List<Item> soldInShop, List<Item> soldOnBlackMarket)
    {
        var recipes = tables.RecipesDataDict;
        accessoryCollection = [.. tables.listAccessoriesData.Select(row => new AccessoryCollection { id = row.id })];
        materialCollection = [.. tables.listMaterialData.Select(row => new AccessoryCollection { id = row.id })];
        foreach (var crate in tables.listCratesData)
        {
            foreach (var drop in crate.rateSingle.Where(drop => drop.rate > 0)) Find(drop.itemRange)?.cratesSingle.Add(crate.id);
            foreach (var drop in crate.rateMulti.Where(drop => drop.rate > 0)) Find(drop.itemRange)?.cratesMulti.Add(crate.id);
        }
        foreach (var (place, item) in drops) Find(item)?.dropAccessoryCollectionMap.Add(place);
        foreach (var item in accessoryCollection.Concat(materialCollection)) item.Sort();
        foreach (var item in soldInShop.SelectMany(Bringing)) item.onShop = true;
        foreach (var item in soldOnBlackMarket.SelectMany(Bringing)) item.onBlackMarket = true;

        // "Any recipe" may be that of each treasure of its rarity.
        IEnumerable<AccessoryCollection> Bringing(Item sold) =>
            sold is { type: TypeResources.Recipes, id: < 0 }
                ? accessoryCollection.Where(item => tables.AccessoriesDataDict[item.id].rarity == (RarityType)(-sold.id))
                : Find(sold) is { } found ? [found] : [];

        AccessoryCollection? Find(ItemBase item) => item.type switch
        {
            TypeResources.Accessory => accessoryCollection.Find(known => known.id == item.id),
            TypeResources.Recipes => accessoryCollection.Find(known => known.id == recipes.GetValueOrDefault(item.id)?.idAccessory),
            TypeResources.Materials => materialCollection.Find(known => known.id == item.id),
            _ => null,
        };
    }
}

public sealed class AccessoryCollection
{
    /// <summary>Of an accessory, or of a material.</summary>
    public int id;
    /// <summary>The chests that may hold it: one opened alone, or ten together.</summary>
    public List<int> cratesSingle = [], cratesMulti = [];
    public List<InfoMapContainItem> dropAccessoryCollectionMap = [];
    /// <summary>It is sold there, or a recipe that may be its own.</summary>
    public bool onShop, onBlackMarket;

    /// <summary>Each stage once, where it may still fall.</summary>
    public List<InfoMapContainItem> GetMapDropItem() =>
    [
        .. dropAccessoryCollectionMap.Where(static stage => !stage.IsGone)
            .DistinctBy(static stage => UtilityGame.GetStageId(stage.typeMap, stage.mapId, stage.stageId)),
    ];

    /// <summary>In the order in which players come there.</summary>
    public void Sort() =>
        dropAccessoryCollectionMap = [.. dropAccessoryCollectionMap.OrderBy(stage => (stage.mapId, stage.stageId, stage.typeMap))];
}

public sealed class InfoMapContainItem
{
    public TypeLevelMap typeMap;
    public int mapId, stageId;

    /// <summary>The group of a gift that comes once for ever; 0 for what falls again and again.</summary>
    public int gift;

    /// <summary>The player has had it.</summary>
    public bool IsGone => gift > 0 && DropGroups.Given(mapId, stageId).Contains(gift);

    public InfoMapContainItem() { }

    public InfoMapContainItem(TypeLevelMap typeMap, int mapId, int stageId)
    {
        this.typeMap = typeMap;
        this.mapId = mapId;
        this.stageId = stageId;
    }
}
