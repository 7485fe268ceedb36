using System.Globalization;

namespace Game;

/// <summary>What a tab of the shop shows.</summary>
public abstract class ContentTabShop : Component
{
    protected override void OnCreated() => Init();

    protected abstract void Init();
}

/// <summary>The shelves of one currency.</summary>
public sealed class TabShopResources : ContentTabShop
{
    public TypeTabShop typeTabShop;
    public ItemUIShop example = null!;
    public Grid shelves = null!;

    /// <summary>One bundle beside the shelves: the first purchase's offer, later a package that changes each week.</summary>
    public ItemUIPackage pick = null!;

    /// <summary>The title of the card: that of the first purchase, or of the week's package.</summary>
    public SceneObject firstThing = null!, ofTheWeek = null!;

    /// <summary>Stands there instead while the road hasn't opened the bags for it.</summary>
    public Label obstacle = null!;

    /// <summary>Shown during a market for these goods.</summary>
    public SceneObject? marketTag;
    public Label? marketTime;

    /// <summary>The way to gems for small tasks. Only the page of the gems has it, and only while there is something to do.</summary>
    public ButtonWithNotification? Offerwall;

    readonly List<ItemUIShop> offers = [];

    protected override void Init()
    {
        foreach (var row in ObjectDataManager.Instance.shopData.Of(typeTabShop))
        {
            var offer = SceneObject.Make(example, shelves.Object);
            offer.LoadInfo(row);
            offers.Add(offer);
        }
        Every(0, 0.5f, Stock);
        this.When(EventID.SpendMoney, ShowPick);
        ShowPick();
        if (Offerwall == null) return;
        Offerwall.OnClick = ShowOfferwall;
        Offerwall.Object.On = Offerwall.notification.On = AdvertisementManager.Instance.HasOfferwall;
    }

    public void ShowOfferwall()
    {
        AdvertisementManager.Instance.ShowOfferwall(OWPlacement.OW_SHOP);
        Offerwall?.notification.On = false;
    }

    /// <summary>A market may begin or end while the tab is open.</summary>
    void Stock()
    {
        foreach (var offer in offers) offer.Object.On = offer.item!.IsShown;
        shelves.LayOut();
        var market = typeTabShop == TypeTabShop.Soul ? Moons.EndsFirst : null;
        marketTag?.On = market != null;
        marketTime?.Text = market == null ? "" : TimeText.Left(market.Left);
    }

    void ShowPick()
    {
        var (offer, packages) = (ObjectDataManager.Instance.firstpurchaseData.firstPurchaseData, ObjectDataManager.Instance.packageData.listPackageData);
        var isFirst = offer is { IsBought: false, HasComeUp: true };
        var package = packages[ISOWeek.GetWeekOfYear(Today.OfServer) % packages.Count];
        MoneyOffer shown = isFirst ? offer : package;
        pick.LoadInfo(shown, isFirst ? "crate_2" : package.icon);
        obstacle.Text = Bag.ObstacleTo(shown.rewardData.allItem);
        firstThing.On = isFirst && obstacle.Text == "";
        ofTheWeek.On = !isFirst && obstacle.Text == "";
    }
}
