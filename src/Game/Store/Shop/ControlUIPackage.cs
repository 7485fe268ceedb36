/*
 * Init makes a row for each package, in the order of the table, and LoadInfo fills it. The row
 * keeps its offer, which a click on its button then orders.
 */
namespace Game;

/// <summary>Bundles for money, one below the other.</summary>
public sealed class ControlUIPackage : ContentTabShop
{
    public ItemUIPackage example = null!;
    public Grid listPackages = null!;

    protected override void Init()
    {
        foreach (var package in ObjectDataManager.Instance.packageData.listPackageData)
            SceneObject.Make(example, listPackages.Object).LoadInfo(package, package.icon);
    }
}

/// <summary>One bundle, and all that is in it.</summary>
public sealed class ItemUIPackage : Component
{
    public Picture icon = null!;
    public Label txtName = null!;
    public UIShowItemsData items = null!;
    public PriceTag price = null!;

    MoneyOffer data = null!;

    public void LoadInfo(MoneyOffer data, string icon)
    {
        this.data = data;
        this.icon.Sprite = icon;
        this.icon.SetNativeSizeSprite(96, 96);
        txtName.Text = data.Name;
        price.Show(data.Product);
        items.GenerateItems(data.rewardData);
    }

    public void ClickBuyPackage()
    {
        // The whole bundle is checked before the order: if Bag.CanUse refuses the contents, Buy
        // isn't reached. `data` is null until LoadInfo has run.
        if (Bag.CanUse(data.rewardData.allItem)) data.Buy();
    }
}
