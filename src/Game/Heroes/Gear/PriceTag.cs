namespace Game;

/// <summary>What something costs: money on a blue button, gems on a purple one, or both.</summary>
public sealed class PriceTag : Component
{
    public Button money = null!, gems = null!;
    public Label moneyText = null!;
    public Price gemPrice = null!;

    /// <summary>Without a product money doesn't buy it, without a price gems don't.</summary>
    public void Show(Product? product, int price = 0) => Show(product, new Item(TypeResourcesValue.Soul, price));

    public void Show(Product? product, Item cost)
    {
        money.Object.On = product != null;
        moneyText.Text = product?.PriceText ?? "";
        gems.Object.On = cost.value > 0;
        if (cost.value > 0) gemPrice.Show(cost);
    }
}
