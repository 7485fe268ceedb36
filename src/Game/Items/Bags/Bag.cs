using static Game.TypeResources;

namespace Game;

/// <summary>One of the player's three bags: what lies in it, and how much it holds.</summary>
public sealed class Bag
{
    public static readonly Bag
        Accessories = new("acccessories", Accessory),
        Materials = new("material", Recipes, TypeResources.Materials),
        Others = new("consumable", Cards, Crystals, KeyItem, FragmentRarityAccessory, FragmentAccessory, ChestItem);

    readonly string name;

    /// <summary>In the order in which they lie there.</summary>
    readonly TypeResources[] kinds;

    Bag(string name, params TypeResources[] kinds) => (this.name, this.kinds) = (name, kinds);

    static DataCreatePlayer Device => Hub.dataCreatePlayer!;

    /// <summary>The bag whose places a kind fills. Chest items lie among the others and fill none.</summary>
    public static Bag? Of(TypeResources kind) =>
        kind == ChestItem ? null : Array.Find([Accessories, Materials, Others], bag => bag.kinds.Contains(kind));

    /// <summary>False for things that lie in bags while the road hasn't opened them yet. The player is told when it does.</summary>
    public static bool CanUse(List<Item> goods)
    {
        if (ObstacleTo(goods) is not { Length: > 0 } obstacle) return true;
        PopupManager.Instance.OpenNotification(obstacle);
        return false;
    }

    /// <summary>The stage that opens the bags for them; nothing when they can be used.</summary>
    public static string ObstacleTo(List<Item> goods)
    {
        var modes = ModeManager.Instance;
        if (modes.CanUnlockAccessory || !goods.Exists(item => UtilityGame.IsItemInventory(item.type))) return "";
        var opens = modes.dataUnlockAccessory;
        return Localize.Text("pass_stage_unlock_feature", opens.mapId + 1, opens.stageRequired + 1);
    }

    public string Name => Localize.Text(name);

    /// <summary>Where it lies in the jewels' window.</summary>
    public string Way => $"{Localize.Text("bags")} › {Name}";

    /// <summary>Places that the player has bought.</summary>
    public int Bought
    {
        get =>
            this == Accessories ? Device.SlotAccessoryPurchase
            : this == Materials ? Device.SlotMaterialPurchase
            : Device.SlotOtherPurchase;
        set
        {
            if (this == Accessories) Device.SlotAccessoryPurchase = value;
            else if (this == Materials) Device.SlotMaterialPurchase = value;
            else Device.SlotOtherPurchase = value;
        }
    }

    /// <summary>False when the player can't pay.</summary>
    public bool Buy(SlotPurchaseData offer) =>
        Purchase.Try(offer.price, ItemSources.ShopGem + "slot_inven", "", () => Bought += offer.slot);

    public bool CanGrow => Bought < Inventory.maxSlotFull;

    public int Capacity => Device.slotInventoryUnlockFree + Bought + Device.slotVipUnlock;

    public int Taken =>
        this == Accessories ? Device.Inventory.accessories.Count
        : this == Materials ? Device.Inventory.PlacesOfMaterials
        : Device.Inventory.PlacesOfOthers;

    /// <summary>Places that higher levels still open.</summary>
    public static int Locked => Math.Max(0, AccessoriesHelper.MostFreePlaces - Device.slotInventoryUnlockFree);

    /// <summary>The hero level that opens the next one.</summary>
    public static int LevelOfNext => AccessoriesHelper.GetLevelUnlock(Device.slotInventoryUnlockFree + 1);

    /// <summary>What lies in it now.</summary>
    public List<ItemAccessories> Read() => [.. kinds.SelectMany(Ledger.GetItems)];
}
