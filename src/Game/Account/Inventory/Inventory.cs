using static Game.TypeResources;

namespace Game;

/// <summary>Every countable thing that the player owns. The ledger adds and takes; full bags are for others to ask about.</summary>
[Short("""
    rs=resources ma=materials re=recipes ac=accessories ca=cards cr=crystals ki=keyItem fa=fragmentAccessories
    fra=fragmentRarityAccessories cit=chestItem
    """)]
public sealed partial class Inventory
{
    /// <summary>The most places that can be bought for one bag.</summary>
    public const int maxSlotFull = 950;

    public List<ItemResources> resources = [];
    public List<ItemStack> materials = [];
    public List<ItemDistinc> recipes = [], accessories = [];
    public List<ItemStack> cards = [], crystals = [], keyItem = [], fragmentAccessories = [], fragmentRarityAccessories = [], chestItem = [];

    static DataCreatePlayer Device => Hub.dataCreatePlayer!;

    /// <summary>A place holds so many of a kind; the next one needs another.</summary>
    public int GetCount(List<ItemStack> stacks) => ResourcesUtil.GetNumberSlot(stacks);

    public int PlacesOfMaterials => GetCount(materials) + recipes.Count;
    public int PlacesOfOthers =>
        GetCount(cards) + GetCount(crystals) + GetCount(keyItem) + fragmentAccessories.Count + fragmentRarityAccessories.Count;

    public bool isFullMaterial => PlacesOfMaterials >= Device.totalSlotMaterialUnlock;
    public bool isFullAccessories => accessories.Count >= Device.totalSlotAccessoryUnlock;
    public bool isFullCard => PlacesOfOthers >= Device.totalSlotOtherUnlock;

    public bool IsFullSlot(TypeResources type) => type switch
    {
        Accessory => isFullAccessories,
        Materials or Recipes => isFullMaterial,
        Cards or Crystals or KeyItem or FragmentAccessory or FragmentRarityAccessory => isFullCard,
        _ => false,
    };

    /// <summary>Battles drop accessories and materials only then. A hero on trial finds none.</summary>
    public bool IsDropInGame => !isFullMaterial && Scenes.Current != nameof(NameScene.gameplayHeroTryingMode);

    public bool IsEmpty =>
        materials.Count + recipes.Count + accessories.Count + cards.Count + crystals.Count + keyItem.Count
        + fragmentAccessories.Count + fragmentRarityAccessories.Count == 0;
}
