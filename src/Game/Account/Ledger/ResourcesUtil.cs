using static Game.TypeResources;

namespace Game;

/// <summary>The ledger: every reward is granted and every cost is paid here. It never refuses a cost: ask CheckResource first.</summary>
public partial class ResourcesUtil : SingletonMonoDontDestroy<ResourcesUtil>
{
    readonly Dictionary<TypeResources, UserResource> resourceDict = [];

    /// <summary>Whether the player's bags and currencies are loaded. A hero may still be missing.</summary>
    public bool IsInitedDataPlayer;

    /// <summary>Whether there is a hero to give to: one is played, and not on trial.</summary>
    public bool IsInitedDataCharacter => Hub.currentDataPlayer != null;

    /// <summary>Sells what the player lacks for a price.</summary>
    public Action<Item>? Offers;

    public Inventory Inventory => Hub.dataCreatePlayer!.Inventory;

    /// <summary>Binds currencies and bags to the loaded records. A new player gets something to start with.</summary>
    public void InitPlayer()
    {
        var bags = Inventory;
        var currencies = CreateOrGetResource<UserResourceItem>(Resources);
        currencies.eventChangeValue = null;
        currencies.SetValue(bags.resources);
        if (bags.resources.Count == 0 && ObjectDataManager.Instance.dataCreatePlayer is { } start)
        {
            currencies.AddOrOverrideValue((int)TypeResourcesValue.Gold, start.gold);
            currencies.AddOrOverrideValue((int)TypeResourcesValue.Soul, start.soul);
            currencies.AddOrOverrideValue((int)TypeResourcesValue.Skip, start.skip);
            currencies.AddOrOverrideValue((int)TypeResourcesValue.Stamina, start.stamina);
        }
        currencies.eventChangeValue = TellCurrency;

        Bind(Materials, bags.materials);
        Bind(Recipes, bags.recipes);
        Bind(Accessory, bags.accessories);
        Bind(Cards, bags.cards);
        Bind(Crystals, bags.crystals);
        Bind(KeyItem, bags.keyItem);
        Bind(FragmentAccessory, bags.fragmentAccessories).stackCount = UtilityGame.limitSlotInventory2;
        Bind(FragmentRarityAccessory, bags.fragmentRarityAccessories).stackCount = UtilityGame.limitSlotInventory2;
        Bind(ChestItem, bags.chestItem);
        IsInitedDataPlayer = true;
    }

    UserResourceCollectionItem<T> Bind<T>(TypeResources type, List<T> list) where T : ItemAccessories, new()
    {
        var bag = CreateOrGetResource<UserResourceCollectionItem<T>>(type);
        bag.SetValue(list);
        return bag;
    }

    /// <summary>Binds power-ups and costumes to the selected hero, and takes over the stamina that it once had of its own.</summary>
    public void InitCharacter()
    {
        var hero = Hub.GetCurrDataPlayerCreated().dataPlayer!;
        if (hero.Stamina != 0) GetResource(Resources)!.AddValue((int)TypeResourcesValue.Stamina, hero.Stamina);
        hero.Stamina = 0;

        var powerUps = CreateOrGetResource<UserResourceCollectionValue>(PowerUp);
        powerUps.SetValue(new Dictionary<TypeMode, List<DataPowerUp>>
        {
            [TypeMode.PVEMode] = hero.listDataPowerUpMap,
            [TypeMode.PVPMode] = hero.listDataPowerUpPVPMode,
            [TypeMode.TrickMode] = hero.listDataPowerUpTrickMode,
            [TypeMode.SurvivalMode] = hero.listDataPowerUpServival,
        });
        CreateOrGetResource<UserResourceCollection>(TypeResources.Skin)
            .SetValue(Hub.dataCreatePlayer!.dataSkinHeroes.GetDataSkinHero(Hub.selectedHeroId).ownedSkinsId);
    }

    public UserResource? GetResource(TypeResources resourceType) => resourceDict.GetValueOrDefault(resourceType);

    public T? GetResource<T>(TypeResources type) where T : UserResource => GetResource(type) as T;

    T CreateOrGetResource<T>(TypeResources type) where T : UserResource, new()
    {
        if (GetResource<T>(type) is { } found) return found;
        var made = new T { type = type };
        resourceDict[type] = made;
        return made;
    }
}
