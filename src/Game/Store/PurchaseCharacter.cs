namespace Game;

/// <summary>What a hero costs, on the buttons that buy him.</summary>
public sealed class PurchaseCharacter : Component
{
    public SceneObject btnBuyIap = null!, btnBuyGem = null!;
    public Label txtPrice = null!, txtGem = null!;

    /// <summary>What he costs otherwise, while he is on sale.</summary>
    public SceneObject salePrice = null!;
    public Label txtSalePrice = null!;

    /// <summary>"" isn't sold for that, or isn't on sale.</summary>
    public void Init(string price, string gem, string beforeSalePrice)
    {
        salePrice.On = beforeSalePrice != "";
        txtSalePrice.Text = beforeSalePrice;
        btnBuyIap.On = price != "";
        txtPrice.Text = price;
        btnBuyGem.On = gem != "";
        txtGem.Text = gem;
    }
}
