namespace Game;

/// <summary>Says that materials are missing, and leads to stages and shops that have more.</summary>
public sealed class PopupEnoughMaterialController : AnimatorPanel
{
    public Button btnShop = null!, btnBlackMarket = null!;

    protected override void OnOpen()
    {
        var materials = ObjectDataManager.Instance.CollectionAccessoryData.materialCollection;
        btnShop.Object.On = materials.Exists(material => material.onShop);
        btnBlackMarket.Object.On = materials.Exists(material => material.onBlackMarket);
        btnBlackMarket.On = ModeManager.Instance.CanUnlockBlackMarket;
    }

    public void OnClickGoMap() => Go(TypeWindowInMainMenu.MapSelect);
    public void OnClickGoBlackMarket() => Go(TypeWindowInMainMenu.BlackMarket);

    public void OnClickGoShopMaterial()
    {
        Navigator.CloseCurrentPopupAndOpenOrigin();
        Menu.controlShop?.OpenPanelShopAccessories();
    }

    static void Go(TypeWindowInMainMenu window)
    {
        Navigator.CloseCurrentPopupAndOpenOrigin();
        Navigator.OpenPopupAndCloseParent(window);
    }
}
