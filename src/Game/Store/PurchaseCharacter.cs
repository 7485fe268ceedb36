namespace Game;

/// <summary>What a hero costs, on the button that buys him.</summary>
public sealed class PurchaseCharacter : Component
{
    public SceneObject btnBuyGem = null!;
    public Label txtGem = null!;

    public void Init(string gem)
    {
        btnBuyGem.On = gem != "";
        txtGem.Text = gem;
    }
}
