namespace Game;

/// The places in each bag that a hero level opens.
public sealed class SlotInventoryData
{
    /// As shown to the player.
    public int level;
    [Column("slot")] public int slotUnlock;
}

/// Places that can be bought at once.
public sealed class SlotPurchaseData
{
    public int slot;
    public Item price = new();

    public SlotPurchaseData() { }

    public SlotPurchaseData(TableRow row) => (slot, price) = (row.Int("numberSlot"), row.Read("priceSlot", text => new Item(text)));
}
