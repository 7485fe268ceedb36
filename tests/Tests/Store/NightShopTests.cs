using static Game.TypeResourcesValue;

public class NightShopTests
{
    const int Money = 10000;

    static ControlUIBlackMarket Market => Scenes.Find<ControlUIBlackMarket>()!;
    static DataBlackMarketUser Saved => Hub.dataAccount!.dataBlackMarket;

    static Player AtNight()
    {
        var player = Player.InMenu();
        player.Put(Soul, Money);
        player.GetBags();
        Enter(player);
        return player;
    }

    static void Enter(Player player)
    {
        Navigator.OpenPopupAndCloseParent(TypeWindowInMainMenu.BlackMarket);
        player.Game.Run(0.5);
    }

    /// <summary>It opens with the campaign, and its door stands in the menu from then on.</summary>
    [Theory]
    [InlineData(19, false)]
    [InlineData(20, true)]
    public void The_road_leads_to_it(int stages, bool isOpen)
    {
        using var player = new Player();
        player.Win(stages);
        player.EnterMenu();
        player.Game.Run(1);
        Assert.Equal(isOpen, Menu.controlPanelRight.buttons[TypeWindowInMainMenu.BlackMarket].Object.On);
    }

    /// <summary>Offer after offer: price, goods and the sold mark come together, also after the program was killed.</summary>
    [Fact]
    public void Each_offer_is_sold_once()
    {
        using var player = AtNight();
        for (var place = 0; place < Shelf.Places; place++)
        {
            var offer = ObjectDataManager.Instance.GetBlackmarketData(Saved.itemsIdCurrent[place]);
            var before = player.Has(Soul);
            Market.allViewOfshop[place].OnClickBuyItem();
            PopupManager.Instance.controlNotification.ClickBtnYes();
            player.Game.Frames(1);
            player.ReturnKilled();
            Assert.Equal(before - offer.price.value, player.Has(Soul));
            Assert.Equal(place + 1, Saved.itemsHaveBuy.Count);
            player.EnterMenu();
            Enter(player);
            Assert.False(Market.allViewOfshop[place].price.Shown);
        }
    }

    /// <summary>A gem stood beside each price, and one in tickets stayed red once he had them.</summary>
    [Theory]
    [InlineData(Gold)]
    [InlineData(Skip)]
    public void What_costs_something_else_shows_its_sign(TypeResourcesValue currency)
    {
        using var player = AtNight();
        var row = new TableRow("test", 1)
        {
            ["id"] = "900", ["reward"] = "KeyItem:1:2", ["price"] = $"Resources:{currency}:70", ["rate"] = "1", ["idStoreAndroid"] = "", ["money_price"] = "0",
        };
        player.Put(currency, 69);
        var offer = Market.allViewOfshop[0];
        offer.FillDataView(new BlackMarketData(row));
        var (sign, sum) = (offer.price.gemPrice.picture!, offer.price.gemPrice.Get<Label>()!);
        Assert.Equal((Currencies.Sprite((int)currency), "70", Tints.Lacking), (sign.Sprite, sum.Text, sum.Colour));
        Assert.NotEqual(Currencies.Sprite((int)Soul), sign.Sprite);
        player.Put(currency, 70);
        Assert.Equal(Colour.White, sum.Colour);
        offer.OnClickBuyItem();
        player.Game.Press("Yes");
        Assert.Equal((0, (long)Money), (player.Has(currency), player.Has(Soul)));
    }

    /// <summary>The same may lie there twice, and another version may have sold what there is no more.</summary>
    [Fact]
    public void What_was_pressed_is_gone()
    {
        using var player = AtNight();
        var key = Saved.itemsIdCurrent[0];
        Saved.Fill([key, 9999, key, key, key, key, key, key, key, key]);
        Navigator.CloseToNonePopup();
        Enter(player);
        Assert.DoesNotContain(9999, Saved.itemsIdCurrent);
        Market.allViewOfshop[7].OnClickBuyItem();
        PopupManager.Instance.controlNotification.ClickBtnYes();
        Assert.Equal([7], Saved.itemsHaveBuy);
    }

    /// <summary>Bought with money, too, an offer is gone from its place; one that comes late is taken from none.</summary>
    [Fact]
    public void Offers_for_money_are_sold_once()
    {
        using var player = AtNight();
        var file = Path.GetTempFileName();
        var store = Till.Open(file);
        Shelf.GetRandomItemReview(Saved.itemsIdCurrent);
        var offer = ObjectDataManager.Instance.GetBlackmarketData(Saved.itemsIdCurrent[4]);
        foreach (var sold in (int[][])[[4], [4]])
        {
            store.Sell(offer.Product!.Id);
            Assert.Equal(sold, Saved.itemsHaveBuy);
        }
        Assert.Equal(Money, player.Has(Soul));
        File.Delete(file);
    }

    /// <summary>One shelf is free every six hours, three more a day cost 0, 50 and 100 gems.</summary>
    [Fact]
    public void New_goods_have_their_price()
    {
        using var player = AtNight();
        foreach (var left in (int[])[Money, Money, Money - 50, Money - 150])
        {
            var shelf = Saved.itemsIdCurrent;
            // Nobody is told to wait for what is free already.
            Assert.Equal(Market.buttonFree.On, Market.timeRemaining.Text == "");
            Market.RequestReset();
            Assert.Equal((left, true), (player.Has(Soul), shelf != Saved.itemsIdCurrent));
        }
        Assert.False(Market.buttonFree.On || Market.buttonRestShop.Shown);
        player.Game.Later(TimeSpan.FromHours(6));
        player.EnterMenu();
        Enter(player);
        Assert.True(Market.buttonFree.On);
        Market.RequestReset();
        Assert.Equal(Money - 150, player.Has(Soul));
    }

    /// <summary>All ten lay on one heap, on the second visit and after new goods.</summary>
    [Fact]
    public void Goods_keep_their_places()
    {
        using var player = AtNight();
        var places = Places();
        Assert.Distinct(places);
        Navigator.CloseToNonePopup();
        player.Game.Run(1);
        Enter(player);
        Assert.Equal(places, Places());
        Market.RequestReset();
        player.Game.Run(1);
        Assert.Equal(places, Places());

        static Vector3[] Places() => [.. Market.allViewOfshop.Select(static offer => offer.Object.Place)];
    }

    [Theory]
    [InlineData(-7, 0)]
    [InlineData(-5, 1)]
    public void The_next_free_shelf_comes_after_six_hours(int hours, int left)
    {
        using var player = new Player();
        var now = new DateTime(2030, 1, 1, 12, 0, 0, DateTimeKind.Utc);
        Saved.timeReset = UtilityGame.ConvertTimeToString(now.AddHours(hours));
        Assert.Equal(left, Math.Max(0, (Saved.NextFree - now).TotalHours));
    }

    [Fact]
    public void Who_presses_on_pays_for_one_shelf()
    {
        using var player = AtNight();
        (Saved.timeReset, Saved.numberResetOnday) = (UtilityGame.ConvertTimeToString(Clock.Utc), 1);
        player.Game.Run(1);
        Focus.GoTo(Market.buttonRestShop);
        for (var press = 0; press < 4; press++) player.Game.Keys("!");
        Assert.Equal(Money - 50, player.Has(Soul));
    }

    /// <summary>An offer that was there comes less often, and one that was there twice not at all.</summary>
    [Theory]
    [InlineData("", 1)]
    [InlineData("3", 0.4)]
    [InlineData("3 3", 0)]
    public void A_new_shelf_brings_others(string before, double share)
    {
        using var player = new Player();
        List<int> shelf = [.. before.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(int.Parse)];
        int Times(int offer) => Enumerable.Range(0, 500).Sum(_ => Shelf.GetRandomItem(shelf).Count(drawn => drawn == offer));
        Assert.Equal(share, (double)Times(3) / Times(4), 0.2);
    }
}
