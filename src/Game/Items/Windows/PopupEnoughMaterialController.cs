/*
 * Names the materials that a recipe lacks and offers ways to get more. Show only sets the text;
 * OnOpen chooses the shop buttons from the whole material collection, not from what is missing.
 * The click handlers first leave this popup and then open their target.
 */
namespace Game;

/// <summary>Says which materials are missing, and leads to stages and shops that have more.</summary>
public sealed class PopupEnoughMaterialController : AnimatorPanel
{
    public Label missing = null!;
    public Button btnShop = null!, btnBlackMarket = null!;

    public void Show(RecipeData recipe) =>
        missing.Text = string.Join(", ", recipe.Lacking.Select(static id => AccessoriesHelper.GetMaterialsData(id).NameLocalize));

    protected override void OnOpen()
    {
        var materials = ObjectDataManager.Instance.CollectionAccessoryData.materialCollection;
        btnShop.Object.On = materials.Exists(material => material.onShop);
        btnBlackMarket.Object.On = materials.Exists(material => material.onBlackMarket);
        // Switches only the button, not its Object: while the black market is locked, its button
        // stays in view but can't be pressed.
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
