namespace Game;

/// <summary>The places in each bag that a hero level opens.</summary>
public sealed class SlotInventoryData
{
    /// <summary>As shown to the player.</summary>
    public int level;
    [Column("slot")] public int slotUnlock;
}

/// <summary>Places that can be bought at once.</summary>
public sealed class SlotPurchaseData
{
    public int slot;
    public Item price = new();

    public SlotPurchaseData() { }

    public SlotPurchaseData(TableRow row) => (slot, price) = (row.Int("numberSlot"), row.Read("priceSlot", text => new Item(text)));
}
