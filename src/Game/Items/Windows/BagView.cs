namespace Game;

/// <summary>One of the bags: what lies in it, the free places, and those that higher levels will open.</summary>
public sealed class BagView : Component
{
    const int LeastRows = 3;

    public InventoryUIController inventory = null!;

    /// <summary>A kind of thing that lies in it.</summary>
    public TypeResources kind;
    public RowList wrap = null!;

    int free;

    public Bag Bag => Bag.Of(kind)!;

    /// <summary>As last read: while things are chosen for sale they stay the same.</summary>
    public List<ItemAccessories> Items { get; private set; } = [];

    /// <summary>The button of the first thing in it.</summary>
    public Button? First => Items is [var first, ..] ? ButtonOf(first) : null;

    /// <summary>Brings the first of these things into view.</summary>
    public Button? GoTo(Predicate<ItemAccessories> which)
    {
        if (Items.FindIndex(which) is not (>= 0 and var place)) return null;
        wrap.GoTo(place / BagRow.Length);
        return ButtonOf(Items[place]);
    }

    Button? ButtonOf(ItemAccessories thing) => wrap.Object.AllBelow<ItemInventoryUI>().Find(cell => cell.item == thing)?.btn;

    protected override void OnCreated() => wrap.Fill = Fill;

    public void Load()
    {
        Items = Bag.Read();
        free = Math.Max(0, Bag.Capacity - Bag.Taken);
        var places = Items.Count + free + Bag.Locked;
        wrap.Range(1 - Math.Max(LeastRows, (places + BagRow.Length - 1) / BagRow.Length), 0);
        wrap.Reload();
    }

    void Fill(SceneObject row, int place, int entry)
    {
        var cells = row.Get<BagRow>()!;
        for (var i = 0; i < BagRow.Length; i++) Fill(cells.items[i], cells.slots[i], -entry * BagRow.Length + i);
    }

    void Fill(ItemInventoryUI cell, ItemSlotInventoryUI slot, int place)
    {
        var beyond = place - Items.Count - free;
        cell.Object.On = place < Items.Count;
        slot.Object.On = !cell.Object.On && beyond < Bag.Locked;
        if (cell.Object.On) inventory.Show(cell, Items[place]);
        else if (beyond < 0) slot.Unlock();
        else if (beyond == 0) slot.Lock(Bag.LevelOfNext);
        else slot.Lock();
    }
}

/// <summary>Places side by side. Each is a thing or an empty place.</summary>
public sealed class BagRow : Component
{
    public const int Length = 4;

    public ItemInventoryUI[] items = [];
    public ItemSlotInventoryUI[] slots = [];
}
