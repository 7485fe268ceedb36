namespace Game;

/// <summary>What heroes wear beside their gear.</summary>
public partial class GameManager
{
    const int Free = -1;

    /// <summary>The index of the hero slot that wears it; -1 when nobody does.</summary>
    public int WearerOf(ItemAccessories item) =>
        item.type == TypeResources.Accessory ? Slots.FindLastIndex(slot => slot.IdAccessory.Contains(item.idOnInventory)) : NoSlot;

    /// <summary>Why the selected hero can't put it on; "" when he can.</summary>
    public string ObstacleToWear(ItemAccessories item)
    {
        var row = AccessoriesHelper.GetAccessoryData(item.idItem);
        return
            !row.Fits(selectedHeroId) ? Localize.Text("only_for_character", ObjectDataManager.Instance.GetHero(row.heroIDRequired[0]).Name)
            : !GetCurrDataPlayerCreated().IdAccessory.Exists(IsFree) ? Localize.Text("no_place_to_wear")
            : WearerOf(item) is >= 0 and var wearer ? UtilityGame.EquippedBuyName(Slots[wearer].Name)
            : CheckEquippedAccessory(item.idItem) ? UtilityGame.EquippedAccessory
            : ObstacleOfHero(row);
    }

    /// <summary>Why it isn't for the selected hero, or not yet, whatever else he wears; "" when it is.</summary>
    public string ObstacleOfHero(AccessoryData row) =>
        !row.Fits(selectedHeroId) ? Localize.Text("only_for_character", ObjectDataManager.Instance.GetHero(row.heroIDRequired[0]).Name)
        : !HeroLv.IsUnlockRequiredLevel(row.levelRequired - 1) ? UtilityGame.LevelRequired(row.levelRequired)
        : "";

    public void EquipAccessory(ItemAccessories item)
    {
        if (ObstacleToWear(item) == "") Wear(IsFree, item.idOnInventory);
    }

    public void UnEquipAccessory(ItemAccessories item) => Wear(place => place == item.idOnInventory, Free);

    void Wear(Predicate<int> which, int id)
    {
        var places = GetCurrDataPlayerCreated().IdAccessory;
        if (places.FindIndex(which) is not (>= 0 and var place)) return;
        places[place] = id;
        this.PostEvent(EventID.ChangeAccessoryEquipped);
    }

    static bool IsFree(int place) => place < 0;

    /// <summary>A place whose accessory is gone would stay taken for good, and one that is there twice would count twice.</summary>
    void FreeLostPlaces()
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
