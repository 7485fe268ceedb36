namespace Game;

/// <summary>What a hero costs, on the buttons that buy him.</summary>
public sealed class PurchaseCharacter : Component
{
    public SceneObject btnBuyIap = null!, btnBuyGem = null!;
    public Label txtPrice = null!, txtGem = null!;

    /// <summary>During a sale, on the price in money: what he costs otherwise.</summary>
    public SceneObject salePrice = null!;
    public Label txtSalePrice = null!;

    /// <summary>On the price in gems: the stage that comes first.</summary>
    public Label txtFirst = null!;

    /// <summary>"" isn't sold for that, or is no sale. A price in gems that waits for a stage looks closed, but still answers.</summary>
    public void Init(string price, string gem, string beforeSalePrice, string first)
    {
        btnBuyIap.On = price != "";
        txtPrice.Text = price;
        salePrice.On = beforeSalePrice != "";
        txtSalePrice.Text = beforeSalePrice;
        btnBuyGem.On = gem != "";
        txtGem.Text = gem;
        txtFirst.Text = first;
        btnBuyGem.Get<Button>()!.NormalSprite = first == "" ? "button_purple" : "button_purple_disabled";
    }
}
