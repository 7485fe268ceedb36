namespace Game;

/// <summary>What something costs: money on a blue button, gems on a purple one, or both.</summary>
public sealed class PriceTag : Component
{
    public Button money = null!, gems = null!;
    public Label moneyText = null!;
    public Price gemPrice = null!;

    /// <summary>Without a product money doesn't buy it, without a price gems don't.</summary>
    public void Show(string product, float dollars, int price)
    {
        money.Object.On = product != "";
        moneyText.Text = IAPManager.Instance.PriceText(product, dollars);
        gems.Object.On = price > 0;
        gemPrice.Show(TypeResourcesValue.Soul, price);
    }
}
