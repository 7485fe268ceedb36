namespace Game;

/// <summary>Materials are missing: the road has more, and whoever sells some.</summary>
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
