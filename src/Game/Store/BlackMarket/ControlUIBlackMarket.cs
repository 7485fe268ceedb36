namespace Game;

/// <summary>The night shop: ten offers, each sold once, until the shelf is filled anew.</summary>
public sealed class ControlUIBlackMarket : AnimatorPanel
{
    const float BetweenPlaces = 0.05f;

    /// <summary>In the order of the shelf.</summary>
    public List<ItemUIShopAccessories> allViewOfshop = [];

    /// <summary>One fills the shelf for nothing, the other for gems.</summary>
    public Button buttonFree = null!, buttonRestShop = null!;
    public Price labelPriceRefresh = null!;

    /// <summary>When the next free shelf comes, unless this one is free, and how many more gems buy today.</summary>
    public Label timeRemaining = null!, timesResetOnday = null!;

    static DataBlackMarketUser User => Hub.dataAccount!.dataBlackMarket;
    static ObjectDataManager Data => ObjectDataManager.Instance;

    protected override void OnCreated()
    {
        this.When(EventID.BuyBlackMarketSuccess, FillItemMarket);
        Every(1, 1, () =>
        {
            if (IsOpened) ShowReset();
        });
    }

    protected override void OnOpen()
    {
        if (User.itemsIdCurrent.Count < Shelf.Places) Shelf.Renew();
        Shelf.Replace(User.itemsIdCurrent);
        FillItemMarket();
        ShowReset();
    }

    void FillItemMarket()
    {
        foreach (var (place, view) in allViewOfshop.Index())
            view.FillDataView(
                Data.GetBlackmarketData(User.itemsIdCurrent[place]), User.itemsHaveBuy.Contains(place), () => User.Pressed = place);
    }

    void ShowReset()
    {
        buttonFree.On = Shelf.IsFreeByTime || Shelf.NextPrice is { value: 0 };
        // Grey, it says what the time below the shelf is for.
        buttonFree.Object.On = buttonFree.On || Shelf.NextPrice == null;
        buttonRestShop.Object.On = !buttonFree.Object.On;
        if (Shelf.NextPrice is { } price) labelPriceRefresh.Show(price);
        timeRemaining.Text = buttonFree.On ? "" : TimeText.FreeIn(User.NextFree - Today.Now);
        timesResetOnday.Text = Localize.Text("shelves_left", Shelf.Left);
    }

    public void RequestReset()
    {
        if (!buttonFree.On && SceneMainMenu.Instance.BeginsDay(TypeEventScene.OpenNightShop)) return;
        var isFree = Shelf.IsFreeByTime;
        if (!Shelf.Change()) return;
        BaseTracking.Instance.firebase.ButtonClick("BlackMarket", $"Reset_{isFree}", isFree ? -1 : User.numberResetOnday);
        FillItemMarket();
        ShowReset();
        Reveal();
        // The next shelf costs more: the keys leave the button, so that nobody buys it by pressing on.
        Focus.GoTo(allViewOfshop[0].itemView.Object.Below<Button>()!);
    }

    /// <summary>The new offers appear one after the other.</summary>
    void Reveal()
    {
        foreach (var (place, view) in allViewOfshop.Index())
            view.Get<AnimationSlotController>()!.RunAnimation(place * BetweenPlaces);
    }
}
