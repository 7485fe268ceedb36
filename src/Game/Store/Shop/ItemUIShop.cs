namespace Game;

/// <summary>An amount of a currency on its shelf.</summary>
public sealed class ItemUIShop : Component
{
    const int Widest = 104, Highest = 84, MoneyWidth = 126;

    public Picture icon = null!;
    public Label txtName = null!, txtValue = null!;
    public PriceTag price = null!;

    /// <summary>Shown when the goods come several times, or their row says that they are more: how much, and why.</summary>
    public SceneObject moreObj = null!, firstPurchaseObj = null!, bonusObj = null!, txtBonus = null!;
    public Label times = null!;

    /// <summary>How many they are otherwise.</summary>
    public SceneObject usualObj = null!;
    public Label txtValueOrigin = null!;

    /// <summary>Shown during a sale: the old price, and how much less it is now.</summary>
    public SceneObject saleObj = null!;
    public Label fullPrice = null!, salePercent = null!;

    /// <summary>Shown instead of the price, until tomorrow.</summary>
    public SceneObject buyAlreadyObj = null!;

    public ShopItemValue? item { get; private set; }

    protected override void OnCreated() => this.When(EventID.BuyMoneySuccess, Refresh);

    protected override void OnShown()
    {
        Cancel(Refresh);
        Every(0, 0.5f, Refresh);
    }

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
        var isMore = row.Share > 100;
        moreObj.On = isMore || row.percent > 0;
        usualObj.On = isMore;
        txtBonus.On = !isMore;
        times.Text = isMore ? Times(row.Share) : $"+{NumberText.Percent(row.percent / 100.0)}";
        txtValueOrigin.Text = UtilityGame.ConvertKMT(row.Regular);
        firstPurchaseObj.On = row.IsFirstPurchase;
        bonusObj.On = isMore && !row.IsFirstPurchase;
        ShowSale(row);
        buyAlreadyObj.On = row.IsSoldOut;
        price.Object.On = !row.IsSoldOut;
        price.Show(row.Product, row.cost.value);
    }

    void ShowSale(ShopItemValue row)
    {
        var sale = row.IsOnSale ? Moons.Sale : null;
        saleObj.On = sale != null;
        // Makes room for the old price before it.
        price.moneyText.Object.Place = price.moneyText.Object.Place with { X = sale == null ? 0 : 30 };
        price.moneyText.Width = sale == null ? MoneyWidth : MoneyWidth - 46;
        if (sale == null) return;
        var regular = ObjectDataManager.Instance.shopData.Of(row.Tab).Find(other => other.id == row.id - ShopItemValue.ToRegular)!;
        fullPrice.Text = regular.Product?.PriceText ?? "";
        salePercent.Text = $"-{NumberText.Percent(sale.sale / 100.0)}";
    }

    public void ClickBuyItem() => item?.Buy();

    /// <param name="share">In percent.</param>
    static string Times(int share) => "x" + (share / 100f).ToString("0.##", Writing.Culture);
}
