namespace Game;

/// <summary>What something costs: money on a blue button, gems on a purple one, or both.</summary>
public sealed class PriceTag : Component
{
    public Button money = null!, gems = null!;
    public Label moneyText = null!;
    public Price gemPrice = null!;

    /// <summary>Without a product money doesn't buy it, without a price gems don't.</summary>
    public void Show(Product? product, int price = 0)
    {
        money.Object.On = product != null;
        moneyText.Text = product?.PriceText ?? "";
        gems.Object.On = price > 0;
        gemPrice.Show(TypeResourcesValue.Soul, price);
    }
}
