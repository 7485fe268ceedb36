using static Game.TypeResourcesValue;

/// <summary>Savings pay once a day, one more time than they have days, and nothing is lost or paid twice.</summary>
public sealed class SavingsTests : IDisposable
{
    readonly Player player = Player.InMenu();
    readonly string receipts = Path.GetTempFileName();

    public void Dispose()
    {
        player.Dispose();
        File.Delete(receipts);
    }

    StandIns.PracticeStore OpenShop() => Till.Open(receipts);

    /// <summary>Some days later he looks in again. What he gets as a member comes by itself.</summary>
    void ComeBack(double days, bool killed)
    {
        player.Game.Later(TimeSpan.FromDays(days));
        if (killed) player.ReturnKilled();
        else player.Return();
        LanguageManager.Instance.InitLanguage();
        player.Hub.SelectPlayerStartGame(0);
        player.EnterMenu();
    }

    /// <summary>Presses all that the window offers, and answers what came.</summary>
    long TakeAll()
    {
        var before = player.Has(Soul);
        Menu.OpenSavings();
        player.Game.Run(0.5);
        foreach (var plan in Scenes.FindAll<UiItemInvestmentClaim>().Where(plan => plan.Shown).ToList())
            for (var press = 0; press < 3; press++) plan.OnClickClaimButton();
        return player.Has(Soul) - before;
    }

    /// <summary>A calendar moved through more than 40 days: some missed, some after a kill, and one with the clock set back.</summary>
    [Fact]
    public void Two_plans_pay_all_that_they_promise()
    {
        var shop = OpenShop();
        shop.Sell("savings_0_7day");
        shop.Sell("savings_1_30day");
        player.Game.Run(1);
        PopupManager.Instance.CloseCurrentPopup();
        var days = new List<long> { TakeAll() };
        for (var day = 1; day <= 32; day++)
        {
            ComeBack(day % 4 == 0 ? 2 : 1, killed: day % 3 == 0);
            if (day == 5)
            {
                ComeBack(-3, killed: false);
                Assert.Equal(0, TakeAll());
                ComeBack(3, killed: true);
            }
            days.Add(player.Hub.KnownInvestments.Any() ? TakeAll() : 0);
        }
        Assert.Equal([30 + 110, .. Enumerable.Repeat(13L + 33, 7), .. Enumerable.Repeat(33L, 23), 0, 0], days);
        Assert.Empty(player.Device.listInvestmentPlayerPrefData);
    }

    [Fact]
    public void A_purchase_leads_to_its_first_gems()
    {
        OpenShop();
        Menu.controlShop!.OpenPanelShopSavings();
        player.Game.Run(0.5);
        Scenes.FindAll<UiItemInvestment>().First(row => row.Shown).OnClickBuyButton();
        player.Game.Run(0.5);
        Scenes.FindAll<InvestmentOffer>().Last(offer => offer.Shown).Buy();
        player.Game.Press("Yes");
        player.Game.Run(1);
        var before = player.Has(Soul);
        // He is a member now, and hears of it first.
        for (var window = 0; window < 6 && player.Has(Soul) == before; window++)
        {
            player.Game.Keys("!");
            player.Game.Run(2);
        }
        Assert.Equal(20, player.Has(Soul) - before);
    }

    /// <summary>A week and a month with the smallest one, against what the same money buys at once, also once the shop has other prices.</summary>
    [Theory]
    [InlineData(1, 100, "+21 for your patience, +100 for your patience")]
    [InlineData(2, 200, "+21 for your patience, +100 for your patience")]
    [InlineData(1, 50, "+71 for your patience, +150 for your patience")]
    public void They_say_how_much_more_they_bring(int timesTheirPrice, int gems, string more)
    {
        var price = ObjectDataManager.Instance.investmentData.listInvestmentData[0].price;
        using var buyer = Player.InMenu(more: new KnownPrices(price * timesTheirPrice, gems));
        Menu.controlShop!.OpenPanelShopSavings();
        buyer.Game.Run(0.5);
        var smallest = Scenes.FindAll<UiItemInvestment>().First(static row => row.Shown);
        Assert.Equal(more, string.Join(", ", smallest.packages.Select(static plan => plan.moreThan.Text)));
    }

    /// <summary>At 23:50 it pays at once, ten minutes later again, and then not before the next midnight.</summary>
    [Fact]
    public void Days_are_those_of_the_server()
    {
        var now = Clock.Utc;
        player.Game.Later(now.Date.AddDays(1).AddMinutes(-10) - now);
        player.EnterMenu();
        OpenShop().Sell("savings_0_7day");
        Assert.Equal(30, TakeAll());
        player.Game.Later(TimeSpan.FromMinutes(15));
        player.EnterMenu();
        Assert.Equal((13, 0), (TakeAll(), TakeAll()));
    }

    /// <summary>The day's first visit belongs to its gift. At the next one they open, once.</summary>
    [Fact]
    public void They_open_by_themselves_once_a_day()
    {
        OpenShop().Sell("savings_0_7day");
        ControlUIMainMenu.HasOpenedByItself();
        var opened = new List<TypeWindowInMainMenu>();
        for (var visit = 0; visit < 3; visit++)
        {
            player.Game.Run(3);
            PopupManager.Instance.CloseNotificationPopUp(false);
            player.EnterMenu();
            player.Game.Run(4);
            opened.Add(Navigator.currentWindow);
        }
        Assert.Equal([TypeWindowInMainMenu.InvestmentDailyMultiPackage, TypeWindowInMainMenu.None, TypeWindowInMainMenu.None], opened);
    }

    /// <summary>Another version may have sold it.</summary>
    [Fact]
    public void A_plan_that_nobody_knows_is_kept()
    {
        player.Hub.AddInvestment(new(77, 0, 3, new(Clock.Utc)));
        ComeBack(1, killed: false);
        Assert.Empty(player.Hub.KnownInvestments);
        Assert.False(player.Hub.IsHaveInvestmentCanClaim());
        Assert.Single(player.Device.listInvestmentPlayerPrefData);
    }
}
