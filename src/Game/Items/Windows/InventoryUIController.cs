namespace Game;

/// <summary>The player's bags, and what his hero wears. A press on a thing tells all about it.</summary>
public sealed partial class InventoryUIController : Component
{
    /// <summary>How much of the present bag is taken.</summary>
    public Label txtSlotInventory = null!;
    public BagView[] bags = [];
    public SlotEquipAccessoryNewUI[] slotEquipAccessoryUI = [];

    /// <summary>Told the bag that opens.</summary>
    public readonly Notice<string> currentTabSelect = new();

    BagView Current => Array.Find(bags, bag => bag.Object.On) ?? bags[0];

    protected override void OnCreated()
    {
        this.When(EventID.BuySlotInventorySuccess, Refresh);
        this.When(EventID.ChangeAccessoryEquipped, Refresh);
    }

    protected override void OnShown()
    {
        Refresh();
        foreach (var bag in bags) bag.wrap.ToStart();
        LeadKeys();
    }

    /// <summary>To the first thing; in an empty bag to its tab.</summary>
    void LeadKeys()
    {
        if ((Current.First ?? TabOf(Current.Bag)?.Get<Button>()) is { } first) Focus.GoTo(first);
    }

    TabUiInventory? TabOf(Bag? bag) => Object.AllBelow<TabUiInventory>().Find(tab => tab.content.Bag == bag);

    /// <summary>Opens the bag that this kind lies in.</summary>
    public void TurnTo(TypeResources kind)
    {
        TabOf(Bag.Of(kind))?.OnSelectTab();
        LeadKeys();
    }

    /// <summary>All as it is now, what is new in its place; nothing is for sale any more.</summary>
    public void Refresh()
    {
        if (!Shown) return;
        EndSale();
        Ledger.Inventory.SortAll();
        foreach (var bag in bags) bag.Load();
        LoadItemEquip();
        LoadTextSlot();
    }

    public void LoadItemEquip()
    {
        var worn = Hub.GetCurrDataPlayerCreated().IdAccessory;
        var ledger = Ledger;
        for (var i = 0; i < slotEquipAccessoryUI.Length; i++)
            slotEquipAccessoryUI[i].Init(worn[i] < 0 ? null : ledger.GetItemByIdOnInventory(TypeResources.Accessory, worn[i]));
    }

    public void LoadTextSlot()
    {
        var (taken, capacity) = (Current.Bag.Taken, Current.Bag.Capacity);
        txtSlotInventory.Text = taken > capacity ? $"[FF8A72]{taken}[-]/{capacity}" : $"{taken}/{capacity}";
    }

    /// <summary>Back here the keys stand on what costs nothing.</summary>
    public void OnClickAddSlot()
    {
        LeadKeys();
        Menu.popupBuySlotInventoryController?.Open(Current.Bag);
    }
}
