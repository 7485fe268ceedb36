namespace Game;

/// <summary>The jewels that heroes wear.</summary>
public static class WornJewels
{
    const int Free = -1, Nobody = -1;

    static List<DataCreatePlayerInfo> Slots => Hub.dataCreatePlayer?.listPlayerCreated ?? [];

    /// <summary>The index of the hero slot that wears it; -1 when nobody does.</summary>
    public static int WearerOf(ItemAccessories item) =>
        item.type == TypeResources.Accessory ? Slots.FindLastIndex(slot => slot.IdAccessory.Contains(item.idOnInventory)) : Nobody;

    /// <summary>Why the selected hero can't put it on; "" when he can.</summary>
    public static string ObstacleToWear(ItemAccessories item)
    {
        var row = AccessoriesHelper.GetAccessoryData(item.idItem);
        return
            !row.Fits(Hub.selectedHeroId) ? Localize.Text("only_for_character", ObjectDataManager.Instance.GetHero(row.heroIDRequired[0]).Name)
            : !Hub.GetCurrDataPlayerCreated().IdAccessory.Exists(IsFree) ? Localize.Text("no_place_to_wear")
            : WearerOf(item) is >= 0 and var wearer ? UtilityGame.EquippedBuyName(Slots[wearer].Name)
            : Hub.CheckEquippedAccessory(item.idItem) ? UtilityGame.EquippedAccessory
            : ObstacleOfHero(row);
    }

    /// <summary>Why it isn't for the selected hero, or not yet, whatever else he wears; "" when it is.</summary>
    public static string ObstacleOfHero(AccessoryData row) =>
        !row.Fits(Hub.selectedHeroId) ? Localize.Text("only_for_character", ObjectDataManager.Instance.GetHero(row.heroIDRequired[0]).Name)
        : !Hub.HeroLv.IsUnlockRequiredLevel(row.levelRequired - 1) ? UtilityGame.LevelRequired(row.levelRequired)
        : "";

    public static void EquipItem(ItemAccessories item)
    {
        if (ObstacleToWear(item) == "") Change(IsFree, item.idOnInventory);
    }

    public static void UnEquipItem(ItemAccessories item) => Change(place => place == item.idOnInventory, Free);

    static void Change(Predicate<int> which, int id)
    {
        var places = Hub.GetCurrDataPlayerCreated().IdAccessory;
        if (places.FindIndex(which) is not (>= 0 and var place)) return;
        places[place] = id;
        Hub.PostEvent(EventID.ChangeAccessoryEquipped);
    }

    static bool IsFree(int place) => place < 0;

    /// <summary>A place whose accessory is gone would stay taken for good, and one that is there twice would count twice.</summary>
    public static void CheckWearInventory()
    {
        var owned = Ledger.GetResourceAccessory.Select(item => item.idOnInventory).ToHashSet();
        foreach (var slot in Slots)
        {
            HashSet<int> worn = [];
            for (var place = 0; place < slot.IdAccessory.Count; place++)
            {
                var id = slot.IdAccessory[place];
                var isRight = owned.Contains(id) && worn.Add(id);
                if (!isRight) slot.IdAccessory[place] = Free;
            }
        }
    }
}
