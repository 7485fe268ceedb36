namespace Game;

/// <summary>Materials are missing: the road has more.</summary>
public sealed class PopupEnoughMaterialController : AnimatorPanel
{
    public void OnClickGoMap() => Go(TypeWindowInMainMenu.MapSelect);
    public void OnClickGoBlackMarket() => Go(TypeWindowInMainMenu.BlackMarket);
    public void OnClickGoShopMaterial() => Go(TypeWindowInMainMenu.Shop);

    static void Go(TypeWindowInMainMenu window)
    {
        Navigator.CloseCurrentPopupAndOpenOrigin();
        Navigator.OpenPopupAndCloseParent(window);
    }
}
