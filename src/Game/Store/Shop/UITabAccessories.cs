/*
 * Makes a card for each accessory once, when the tab is created; FillDataView's defaults leave the
 * price showing.
 */
namespace Game;

/// <summary>Keys and other things for the bags.</summary>
public sealed class UITabAccessories : ContentTabShop
{
    public ItemUIShopAccessories example = null!;
    public Grid grid = null!;

    protected override void Init()
    {
        foreach (var offer in ObjectDataManager.Instance.itemshopaccessoriesData.listItemShopAccessories)
            SceneObject.Make(example, grid.Object).FillDataView(offer);
    }
}
