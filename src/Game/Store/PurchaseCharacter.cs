namespace Game;

/// <summary>What a hero costs, on the buttons that buy him.</summary>
public sealed class PurchaseCharacter : Component
{
    public SceneObject btnBuyIap = null!, btnBuyGem = null!;
    public Label txtPrice = null!, txtGem = null!;

    /// <summary>"" isn't sold for that.</summary>
    public void Init(string price, string gem)
    {
        btnBuyIap.On = price != "";
        txtPrice.Text = price;
        btnBuyGem.On = gem != "";
        txtGem.Text = gem;
    }
}
