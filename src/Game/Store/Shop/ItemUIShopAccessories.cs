namespace Game;

/// <summary>One thing for the bags, and its price.</summary>
public sealed class ItemUIShopAccessories : Component
{
    public ItemGiftCode itemView = null!;
    public PriceTag price = null!;

    /// <summary>Shown instead of the price where each offer is sold once.</summary>
    public SceneObject soldOutLabel = null!;

    BagOffer offer = null!;
    Action? pressed;

    public void FillDataView(BagOffer offer, bool isBought = false, Action? pressed = null)
    {
        (this.offer, this.pressed) = (offer, pressed);
        itemView.SetItem(offer.reward, false, 0);
        soldOutLabel.On = isBought;
        price.Object.On = !isBought;
        price.Show(offer.Product, offer.price);
    }

    public void OnClickBuyItem()
    {
        pressed?.Invoke();
        offer.Buy();
    }
}
