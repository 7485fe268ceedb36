/*
 * Sells growth steps for one bag at a time. OnCreated fills the rows from slotPurchaseData, and a
 * filled row keeps a closure that hands its own offer to Buy. The offers don't depend on the bag:
 * Open chooses it, and Buy grows whichever bag was opened last, so Open has to come before a
 * purchase.
 */
namespace Game;

/// <summary>Sells more room in a bag.</summary>
public sealed class PopupBuySlotInventoryController : AnimatorPanel
{
    public ItemBuySlotUI[] itemBuySlotUI = [];

    /// <summary>The bag that is to grow, and how much it holds.</summary>
    public Label txtBag = null!;

    Bag bag = Bag.Accessories;

    protected override void OnCreated()
    {
        var offers = ObjectDataManager.Instance.accessoriesData.slotPurchaseData;
        for (var i = 0; i < itemBuySlotUI.Length; i++)
        {
            // Rows beyond the offers are hidden: with 3 offers and 5 rows, rows 3 and 4 go off.
            // Offers beyond the rows don't appear.
            itemBuySlotUI[i].Object.On = i < offers.Count;
            if (i < offers.Count) itemBuySlotUI[i].Init(offers[i], Buy);
        }
    }

    public void Open(Bag bag)
    {
        if (!bag.CanGrow)
        {
            PopupManager.Instance.OpenNotification(Localize.Text("cant_expand_more", bag.Name));
            return;
        }
        this.bag = bag;
        txtBag.Text = $"{bag.Name}: {bag.Taken}/{bag.Capacity}";
        Navigator.OpenPopupAndKeepParent(windowType);
    }

    void Buy(SlotPurchaseData offer)
    {
        // A refused purchase leaves the window open and posts no event.
        if (!bag.Buy(offer)) return;
        this.PostEvent(EventID.BuySlotInventorySuccess);
        Close();
        PopupManager.Instance.OpenNotification(Localize.Text("you_expand_invent", offer.slot, bag.Name));
    }
}

/// <summary>So many places, for so many gems.</summary>
public sealed class ItemBuySlotUI : Component
{
    public Label txtCount = null!, txtPrice = null!;

    Action? buy;

    public void Init(SlotPurchaseData offer, Action<SlotPurchaseData> buy)
    {
        txtCount.Text = $"+{offer.slot}";
        txtPrice.Get<Price>()!.Show((TypeResourcesValue)offer.price.id, offer.price.value);
        this.buy = () => buy(offer);
    }

    public void OnClickBuySlot() => buy?.Invoke();
}
