namespace Game;

/// <summary>An amount of a currency on its shelf.</summary>
public sealed class ItemUIShop : Component
{
    const int Widest = 104, Highest = 84;

    public Picture icon = null!;
    public Label txtName = null!, txtValue = null!;
    public PriceTag price = null!;

    /// <summary>Says that it comes twice this time.</summary>
    public SceneObject firstPurchaseObj = null!;

    /// <summary>In place of the price, until tomorrow.</summary>
    public SceneObject buyAlreadyObj = null!;

    public ShopItemValue? item { get; private set; }

    protected override void OnCreated() => this.RegisterListener(EventID.BuyMoneySuccess, (_, _) => Refresh());

    protected override void OnShown() => Refresh();

    public void LoadInfo(ShopItemValue row)
    {
        item = row;
        icon.Sprite = row.Sprite;
        icon.SetNativeSizeSprite(Widest, Highest);
        Refresh();
    }

    void Refresh()
    {
        if (item is not { } row) return;
        txtName.Text = row.Name;
        txtValue.Text = UtilityGame.ConvertKMT(row.Given.value);
        firstPurchaseObj.On = row.IsFirstPurchase;
        buyAlreadyObj.On = row.IsSoldOut;
        price.Object.On = !row.IsSoldOut;
        price.Show(row.idStore, row.price, row.cost.value);
    }

    public void ClickBuyItem() => item?.Buy();
}
