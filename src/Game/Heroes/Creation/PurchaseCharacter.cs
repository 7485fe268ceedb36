namespace Game;

/// <summary>What a hero costs, on the buttons that buy him.</summary>
public sealed class PurchaseCharacter : Component
{
    public SceneObject btnBuyIap = null!, btnBuyGem = null!;
    public Label txtPrice = null!, txtGem = null!;

    /// <summary>During a sale, on the price in money: what he costs otherwise.</summary>
    public SceneObject salePrice = null!;
    public Label txtSalePrice = null!;

    /// <summary>"" isn't sold for that, or is no sale.</summary>
    public void Init(string price, string gem, string beforeSalePrice)
    {
        btnBuyIap.On = price != "";
        txtPrice.Text = price;
        salePrice.On = beforeSalePrice != "";
        txtSalePrice.Text = beforeSalePrice;
        btnBuyGem.On = gem != "";
        txtGem.Text = gem;
    }
}
