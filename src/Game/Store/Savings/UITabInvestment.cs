namespace Game;

/// <summary>The tab of the shop that sells savings plans.</summary>
public sealed class UITabInvestment : ContentTabShop
{
    public UiItemInvestment sampleItem = null!;
    public Grid grid = null!;

    protected override void Init()
    {
        foreach (var row in ObjectDataManager.Instance.investmentData.listInvestmentData)
            SceneObject.Make(sampleItem, grid.Object).Init(row);
    }

    public void OnClickInfoInvestmentButton() =>
        Menu.OpenInfoPopup(UtilityGame.InvestmentInfomationTitle, UtilityGame.InvestmentInfomation, 0);
}

/// <summary>A price, and what both of its plans bring.</summary>
public sealed class UiItemInvestment : Component
{
    public Picture icon = null!;
    public Label title = null!, price = null!;

    /// <summary>The short plan and the long one.</summary>
    public InvestmentOutlook[] packages = [];

    InvestmentData data = null!;

    public void Init(InvestmentData tier)
    {
        data = tier;
        icon.Sprite = tier.Icon;
        title.Text = tier.Name;
        price.Text = tier.Product(0).PriceText;
        for (var i = 0; i < packages.Length; i++) packages[i].Show(tier.packages[i], tier.GemsAtOnce);
    }

    public void OnClickBuyButton()
    {
        Menu.controlUIInvestmentChoose?.OpenOver(window => window.Init(data));
    }
}

/// <summary>What a plan brings in all, and how much more that is than the same money buys at once.</summary>
public sealed class InvestmentOutlook : Component
{
    public Label title = null!, total = null!, moreThan = null!;

    public void Show(InvestmentPackage package, int atOnce)
    {
        title.Text = package.Title;
        total.Text = UtilityGame.ConvertKMT(package.TotalValue);
        moreThan.Text = Localize.Text("savings_more", package.TotalValue - atOnce);
    }
}
