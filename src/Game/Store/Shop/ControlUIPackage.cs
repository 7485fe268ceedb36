namespace Game;

/// <summary>Bundles for money, one below the other.</summary>
public sealed class ControlUIPackage : ContentTabShop
{
    public ItemUIPackage example = null!;
    public Grid listPackages = null!;

    protected override void Init()
    {
        foreach (var package in ObjectDataManager.Instance.packageData.listPackageData)
            SceneObject.Make(example, listPackages.Object).LoadInfo(package);
    }
}

/// <summary>One bundle, and all that is in it.</summary>
public sealed class ItemUIPackage : Component
{
    public Picture icon = null!;
    public Label txtName = null!;
    public UIShowItemsData items = null!;
    public PriceTag price = null!;

    PackageData data = null!;

    public void LoadInfo(PackageData data)
    {
        this.data = data;
        icon.Sprite = data.icon;
        icon.SetNativeSizeSprite(96, 96);
        txtName.Text = data.Name;
        price.Show(data.idStore, data.price, 0);
        items.GenerateItems(data);
    }

    public void ClickBuyPackage()
    {
        if (Bag.CanUse(data.allItem)) IAPManager.Instance.BuyIAP(data.idStore);
    }
}
