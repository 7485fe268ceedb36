/*
 * Adds up the places in three kinds of bags from free, bought and premium slots. The bought part
 * passes through Bought both when read and when written, so it doesn't fall below
 * slotInventoryPurchase.
 */
namespace Game;

/// <summary>How much the bags hold.</summary>
public partial class DataCreatePlayer
{
    public Inventory Inventory
    {
        get => inventoryNew;
        set => inventoryNew = value;
    }

    public int SlotAccessoryPurchase
    {
        // Reading also writes the raised number back to the field, so a smaller stored one is
        // replaced.
        get => slotAccessoryPurchase = Bought(slotAccessoryPurchase);
        set => slotAccessoryPurchase = Bought(value);
    }

    public int SlotMaterialPurchase
    {
        get => slotMaterialPurchase = Bought(slotMaterialPurchase);
        set => slotMaterialPurchase = Bought(value);
    }

    public int SlotOtherPurchase
    {
        get => slotOtherPurchase = Bought(slotOtherPurchase);
        set => slotOtherPurchase = Bought(value);
    }

    public int totalSlotAccessoryUnlock => slotInventoryUnlockFree + SlotAccessoryPurchase + slotVipUnlock;
    public int totalSlotMaterialUnlock => slotInventoryUnlockFree + SlotMaterialPurchase + slotVipUnlock;
    public int totalSlotOtherUnlock => slotInventoryUnlockFree + SlotOtherPurchase + slotVipUnlock;

    /// <summary>
    /// With a floor of 10, 4 becomes 10 and 15 stays.
    /// </summary>
    int Bought(int slots) => Math.Max(slots, slotInventoryPurchase);
}
