/*
 * Buys from each market of 2026 with a practice store and checks what was paid, handed over and
 * stored. GoTo sets the clock, restarts the game if asked, opens the till and enters the menu; it
 * must come before any use of store. Tests then buy for gems with an offer's Buy and a Yes, or for
 * money with store.Sell, and reach a market's page through Open. Many begin seconds before
 * Sunday's midnight and let the market close halfway through a purchase.
 */
using System.Globalization;
using StandIns;
using static Game.LimitedEventType;
using static Game.TypeResourcesValue;

/// <summary>What markets sell is paid, handed over and counted once, whatever closes meanwhile: the market, its page or the program.</summary>
public sealed class MarketTests : IDisposable
{
    /// <summary>
    /// All stores of a test share this file, so a purchase made before a restart is still known
    /// after it.
    /// </summary>
    readonly string receipts = Path.GetTempFileName();
    readonly Player player = new(more: new KnownPrices());
    /// <summary>
    /// Stays null until the first GoTo, which replaces it each time.
    /// </summary>
    PracticeStore store = null!;

    public MarketTests() => LanguageManager.Instance.InitLanguage();

    public void Dispose()
    {
        player.Dispose();
        File.Delete(receipts);
    }

    static DataAccount Account => Hub.dataAccount!;
    static LimitedEventData Data => DynamicDataLoader.Instance.EventData;
    static bool IsAsked => PopupManager.Instance.IsNotificationOpening();

    /// <summary>
    /// Keys of one id may lie in several stacks, so their counts are added up; without any the sum
    /// is 0.
    /// </summary>
    int Keys(int id) => player.Ledger.GetItems(TypeResources.KeyItem).Where(key => key.idItem == id).Sum(key => key.count);

    /// <summary>Monday is 1, in 2026.</summary>
    void GoTo(int week, int day, double hour = 9, bool killed = false)
    {
        // Later takes a span, hence the subtraction. An hour of 23.999 is 3.6 seconds before
        // midnight, which a run of five seconds passes.
        player.Game.Later(ISOWeek.ToDateTime(2026, week, DayOfWeek.Monday).AddDays(day - 1).AddHours(hour) - Clock.Utc);
        if (killed) player.ReturnKilled();
        // The till opens after the restart and before the menu, so that purchases waiting in the
        // receipts reach the new run.
        store = Till.Open(receipts);
        player.EnterMenu();
        player.Game.Frames(5);
    }

    /// <summary>
    /// Opens the window, waits for its frame, then clicks the market's tab. Single throws unless
    /// exactly one frame is open. The page is looked up only after another half second, when the
    /// tab has had time to show it.
    /// </summary>
    T Open<T>(LimitedEventType market, TypeWindowInMainMenu window = TypeWindowInMainMenu.LimitedShop) where T : Component
    {
        Navigator.OpenPopupAndCloseParent(window);
        player.Game.Run(1);
        Scenes.FindAll<ControlUILimitedEvent>().Single(static frame => frame.IsOpened).OnClickTab(market);
        player.Game.Run(0.5);
        return Scenes.Find<T>()!;
    }

    /// <summary>The server counts what is gone. In August there is another one.</summary>
    [Fact]
    public void There_is_one_of_each()
    {
        GoTo(11, 5);
        player.GetBags();
        player.Put(Soul, 1000);
        var sunKey = OneEach.Offers[0];
        // Once the key is bought no question comes, so Yes is pressed only when asked. Three
        // presses cost its 90 gems once: 1000 becomes 910.
        for (var press = 0; press < 3; press++)
        {
            sunKey.Buy();
            if (IsAsked) player.Game.Press("Yes");
        }
        store.Sell("one_3");
        player.Game.Frames(3);
        Assert.Equal("910 gems; keys: 1 4 2", $"{player.Has(Soul)} gems; keys: {Keys(4)} {Keys(2)} {Keys(1)}");
        GoTo(11, 6, killed: true);
        Assert.Equal((910, 1), (player.Has(Soul), Keys(4)));
        Assert.True(sunKey.IsBought && OneEach.Offers[3].IsBought);
        // Even with the account's own counts gone the key stays sold, because the server has
        // counted it too.
        Account.dataEventLimitedSale.listBuyQuantity.Clear();
        Assert.True(sunKey.IsBought);
        player.Hub.isTest = true;
        Assert.Equal("1/1", sunKey.Description);
        // The same offer object is for sale again in the market of week 35.
        GoTo(35, 5);
        Assert.False(sunKey.IsBought);
    }

    /// <summary>
    /// Builds offers from a table in the test, so that cost and reward don't depend on the game's
    /// own data. The first line names the columns.
    /// </summary>
    static List<EventLimitedSaleItemData> OffersOf(string table) =>
        CSVReader.ReadRows(new TextAsset("offers", table), static row => new EventLimitedSaleItemData(row));

    /// <summary>He is told before he pays, and gets the rest. What is all his isn't for sale.</summary>
    [Fact]
    public void A_part_of_it_may_be_his()
    {
        GoTo(11, 5);
        player.GetBags();
        player.Put(Soul, 1000);
        player.Device.ownedPetSupport.Add(8);
        const string columns = "id,maxBuy,totalQuantity,cost,originalCost,price,idStoreAndroid,reward_0\n";
        // Offer 0 holds pet 8 and a key, offer 1 the pet alone. Rewards are joined by a tilde,
        // each as type, id and count.
        var offers = OffersOf(columns + "0,1,1,100,200,0,,PetSupport:8:1~KeyItem:4:1\n1,1,1,100,200,0,,PetSupport:8:1");
        offers[1].Buy();
        Assert.False(IsAsked);
        offers[0].Buy();
        // An ordinary purchase takes one Yes; this one takes two, as he is also told about the
        // pet. The full 100 gems are paid and only the key comes.
        player.Game.Press("Yes");
        player.Game.Press("Yes");
        Assert.Equal((900L, 1), (player.Has(Soul), Keys(4)));
    }

    /// <summary>Button, question and what he hears without the money name the same currency.</summary>
    [Theory]
    [InlineData("Resources:Gold:300", Gold, ":coin:\u00a0300")]
    [InlineData("Resources:CoinNormal:2", CoinNormal, ":coin_normal:\u00a02")]
    public void An_offer_takes_the_currency_that_it_names(string cost, TypeResourcesValue currency, string told)
    {
        GoTo(11, 5);
        player.GetBags();
        player.Put(currency, 0);
        // With none of the named currency but plenty of gems, a purchase that wrongly fell back on
        // gems would show in the final count.
        player.Put(Soul, 1000);
        var offer = OffersOf($"id,maxBuy,totalQuantity,cost,originalCost,price,idStoreAndroid,reward_0\n0,1,1,{cost},{cost},0,,KeyItem:4:1").Single();
        offer.Buy();
        if (currency != Gold) Assert.Equal($"You need more {told} for this.", PopupManager.Instance.controlNotification.txtDes.Text);
        PopupManager.Instance.CloseCurrentPopup();
        player.Game.Run(0.5);
        // He gets exactly the cost, so the purchase must leave 0 of it and all 1000 gems.
        player.Put(currency, offer.Cost.value);
        offer.Buy();
        player.Game.Run(0.5);
        // The icon and the number are joined by a space that doesn't break, so the text must hold
        // that very character.
        Assert.Contains(Scenes.FindAll<Label>(), label => label.Text.Contains(told));
        player.Game.Press("Yes");
        Assert.Equal((0L, 1000L, 1), (player.Has(currency), player.Has(Soul), Keys(4)));
    }

    /// <summary>Another server may ask for gems without saying what the goods cost before.</summary>
    [Fact]
    public void What_was_never_dearer_saves_nothing()
    {
        // The column originalCost is missing here, and the saving must come out as 0 instead of
        // failing.
        var offers = OffersOf("id,maxBuy,totalQuantity,cost,price,idStoreAndroid,reward_0\n0,1,1,100,0,,KeyItem:4:1");
        Assert.Equal(0, offers.Single().SavePercent);
    }

    /// <summary>
    /// 30 of 40 million saved is 75 percent. Multiplying either number by 100 passes the range of a
    /// 32-bit integer, so the sum mustn't be done in one.
    /// </summary>
    [Fact]
    public void A_saving_of_millions_is_told()
    {
        var offers = OffersOf(
            "id,maxBuy,totalQuantity,cost,originalCost,price,idStoreAndroid,reward_0\n0,1,1,Resources:Gold:10000000,Resources:Gold:40000000,0,,KeyItem:4:1");
        Assert.Equal(75, offers.Single().SavePercent);
    }

    /// <summary>He thinks about it until the market has closed.</summary>
    [Fact]
    public void A_late_yes_costs_no_gems()
    {
        GoTo(11, 7, 23.999);
        player.GetBags();
        player.Put(Soul, 1000);
        OneEach.Offers[0].Buy();
        Assert.True(IsAsked);
        // Midnight passes while the question is open. The Yes that follows may neither take gems
        // nor give the key.
        player.Game.Run(5);
        player.Game.Press("Yes");
        Assert.Equal((1000L, 0), (player.Has(Soul), Keys(4)));
    }

    /// <summary>Two of each, wherever the purchase arrives: without its page, in another scene, or when the market has closed.</summary>
    [Fact]
    public void Lost_things_are_sold_twice()
    {
        GoTo(23, 5);
        store.Sell("lost_0");
        // The second purchase arrives in another scene, without the market's page, and must be
        // handed over just the same.
        player.Game.Load("SelectCharacter");
        store.Sell("lost_0");
        GoTo(23, 7, 23.999, killed: true);
        Assert.Equal((10, 2), (Keys(1), Account.dataEventSale.GetNumberBuy(0)));
        // Two are bought and the market is still open, so it is the limit that keeps the question
        // away.
        Products.Find("lost_0")!.Buy();
        Assert.False(IsAsked);
        var recipes = player.Ledger.GetItems(TypeResources.Recipes).Count;
        Products.Find("lost_2")!.Buy();
        // Asked before midnight and answered after it, a purchase for money still goes through,
        // unlike one for gems. The next product is asked for only after closing and brings no
        // question.
        player.Game.Run(5);
        player.Game.Press("Yes");
        Assert.NotEqual(recipes, player.Ledger.GetItems(TypeResources.Recipes).Count);
        Products.Find("lost_3")!.Buy();
        Assert.False(IsAsked);
    }

    /// <summary>
    /// After two purchases lost_0 is sold out: the other three keep their prices and order, and its
    /// card moves to the last place.
    /// </summary>
    [Fact]
    public void What_is_sold_out_stands_last_and_a_code_brings_other_goods()
    {
        GoTo(23, 5);
        store.Sell("lost_0");
        store.Sell("lost_0");
        var page = Open<ControlTabLimitedEventSale>(EventSale, TypeWindowInMainMenu.LimitedEvent);
        Assert.Equal(((string[])["lost_1", "lost_2", "lost_3"]).Select(static left => Products.Find(left)!.PriceText), page.cards.Where(card => card.price.Object.On).Select(card => card.price.moneyText.Text));
        Assert.True(page.cards[3].gone.On);
        new GiftCodeReward(new() { sale_reset = 1 }).Receive("OTHERS");
        Assert.Equal([4, 5, 6, 7], LostProperty.Offers.Select(offer => offer.id));
        // A second code leads back to the first goods, where the two purchases of offer 0 still
        // count.
        new GiftCodeReward(new() { sale_reset = 1 }).Receive("AGAIN");
        Assert.Equal((0, 2), (LostProperty.Offers.First().id, Account.dataEventSale.GetNumberBuy(0)));
    }

    /// <summary>Until there are other goods.</summary>
    [Fact]
    public void Who_has_bought_it_all_hears_that_nothing_is_for_sale()
    {
        GoTo(23, 7);
        var page = Open<ControlTabLimitedEventSale>(EventSale, TypeWindowInMainMenu.LimitedEvent);
        var words = page.Object.Below<HostWords>()!.label;
        // Each offer is sold twice, which is its limit. As long as one is left the host says that
        // it is for sale; only after the last does he change his words.
        foreach (var offer in LostProperty.Offers.ToArray())
        {
            Assert.EndsWith("Now it is for sale.", words.Text);
            for (var time = 0; time < 2; time++) store.Sell(offer.Product!.Id);
        }
        Assert.StartsWith("All sold", words.Text);
        new GiftCodeReward(new() { sale_reset = 1 }).Receive("OTHERS");
        // The code changes the goods, and the page is told to read them again before its words are
        // checked.
        page.Refresh();
        Assert.EndsWith("Now it is for sale.", words.Text);
    }

    /// <summary>550 gems, the first time and then: in any week, and under the full moon.</summary>
    [Theory]
    [InlineData(20, 1100, 550)]
    [InlineData(21, 1650, 1100)]
    public void The_full_moon_brings_more_gems(int week, int first, int then)
    {
        GoTo(week, 6);
        // The tuple is evaluated from left to right, so its first value is the first purchase. The
        // extras are added, not multiplied: under the moon 550 and 550 for the first time and 550
        // for the moon make 1650, later 1100.
        Assert.Equal((first, then), (Bought(), Bought()));

        long Bought()
        {
            var before = player.Has(Soul);
            store.Sell("gems_1");
            return player.Has(Soul) - before;
        }
    }

    /// <summary>Asked under the full moon, paid after it, delivered to the next run: what stood on the shelf is what comes.</summary>
    [Fact]
    public void A_promise_outlives_the_moon()
    {
        GoTo(21, 7, 23.999);
        var heap = ObjectDataManager.Instance.shopData.listItemShopTabSoul[1];
        var before = player.Has(Soul);
        heap.Buy();
        player.Game.Run(5);
        Assert.Null(Moons.Bonus);
        // A store that does nothing with what it sells leaves the purchase paid but not handed
        // over. The next GoTo opens the till on the same receipts and delivers it.
        store.Open(Products.All, static _ => { });
        player.Game.Press("Yes");
        GoTo(22, 1, killed: true);
        // 1650 is the amount with the moon's extra, though the moon was gone at the time of
        // paying. The second heap, asked for without it, brings the plain 550.
        Assert.Equal(before + 1650, player.Has(Soul));
        player.Game.Keys("!");
        heap.Buy();
        player.Game.Press("Yes");
        Assert.Equal(before + 1650 + 550, player.Has(Soul));
    }

    /// <summary>
    /// In week 9 heaps 6 and 7 take the places of 4 and 5. In any other week, such as 10, buying
    /// gems_6 must not even raise a question.
    /// </summary>
    [Theory]
    [InlineData(9, "0 1 2 3 6 7")]
    [InlineData(10, "0 1 2 3 4 5")]
    public void The_half_moon_changes_the_largest_heaps(int week, string heaps)
    {
        GoTo(week, 6);
        Assert.Equal(heaps, string.Join(' ', ObjectDataManager.Instance.shopData.Shown(TypeTabShop.Soul).Select(heap => heap.id)));
        Products.Find("gems_6")!.Buy();
        Assert.Equal(week == 9, IsAsked);
    }

    /// <summary>The shop lies open while the moon sets.</summary>
    [Fact]
    public void Half_prices_leave_the_open_shop()
    {
        GoTo(9, 7, 23.999);
        Menu.controlShop!.OpenPanelShopGem();
        player.Game.Run(0.6);
        Assert.Contains(Scenes.FindAll<ItemUIShop>(), static offer => offer is { Shown: true, saleObj.On: true } && offer.fullPrice.Text == StandIns.PracticeStore.Text(9999));
        // The count is compared after midnight, so each offer at half price must be replaced by
        // another and not just vanish.
        var offers = Offers();
        player.Game.Run(5);
        Assert.DoesNotContain(Scenes.FindAll<ItemUIShop>(), static offer => offer is { Shown: true, saleObj.On: true });
        Assert.Equal(offers, Offers());

        static int Offers() => Scenes.FindAll<ItemUIShop>().Count(static offer => offer.Shown);
    }

    /// <summary>Midnight on Sunday, and the player stands there.</summary>
    [Theory]
    [InlineData(11, EventLimitedSale)]
    [InlineData(9, EventSaleGem)]
    [InlineData(21, EventBonusGem)]
    public void The_fair_packs_up_before_his_eyes(int week, LimitedEventType market)
    {
        GoTo(week, 7, 23.999);
        Open<ControlUILimitedShop>(market);
        Assert.True(Menu.controlPanelRight.buttons[TypeWindowInMainMenu.LimitedShop].Object.On);
        // Nobody touches anything: passing midnight alone must close the window and take its
        // button off the menu.
        player.Game.Run(6);
        Assert.Equal(TypeWindowInMainMenu.None, Navigator.currentWindow);
        Assert.False(Menu.controlPanelRight.buttons[TypeWindowInMainMenu.LimitedShop].Object.On);
    }

    /// <summary>They lie open until their market is over.</summary>
    [Theory]
    [InlineData(23, TypeWindowInMainMenu.EventSuggest)]
    [InlineData(9, TypeWindowInMainMenu.EventSaleGem)]
    [InlineData(21, TypeWindowInMainMenu.EventBonusGem)]
    public void Old_news_lead_nowhere(int week, TypeWindowInMainMenu news)
    {
        GoTo(week, 7, 23.999);
        Navigator.OpenPopupAndCloseParent(news);
        player.Game.Run(1);
        Assert.Equal(news, Navigator.currentWindow);
        // This notice stays open after midnight until its button is pressed, which must then lead
        // to no window. The other two close by themselves within five seconds.
        if (news == TypeWindowInMainMenu.EventSuggest)
        {
            player.Game.Run(5);
            player.Game.Press("Show me");
        }
        player.Game.RunUntil(static () => Navigator.currentWindow == TypeWindowInMainMenu.None, 5);
    }

    /// <summary>
    /// While the market is open the same buttons lead to it. The gem markets must also have stored
    /// that they called today, the other one shows its title.
    /// </summary>
    [Theory]
    [InlineData(23, TypeWindowInMainMenu.EventSuggest, "Show me", TypeWindowInMainMenu.LimitedEvent)]
    [InlineData(9, TypeWindowInMainMenu.EventSaleGem, "To the shop", TypeWindowInMainMenu.Shop)]
    [InlineData(21, TypeWindowInMainMenu.EventBonusGem, "To the shop", TypeWindowInMainMenu.Shop)]
    public void News_of_a_market_lead_there(int week, TypeWindowInMainMenu news, string button, TypeWindowInMainMenu market)
    {
        GoTo(week, 6);
        Navigator.OpenPopupAndCloseParent(news);
        player.Game.Press(button);
        player.Game.Run(1);
        Assert.Equal(market, Navigator.currentWindow);
        if (week == 23) Assert.Equal("Lost Property", Scenes.Find<ControlUILimitedEvent>()!.title.Text);
        else Assert.True(week == 9 ? player.Hub.IsTickedSaleGemDaily() : player.Hub.IsTickedBonusGemDaily());
    }

    void TakeAll()
    {
        // Presses on until the claim button is hidden. A page that isn't found doesn't match the
        // pattern either, so pressing goes on then too, and 20 tries are the limit.
        for (var press = 0; press < 20 && Scenes.Find<ControlTabLimitedEventSteps>() is not { buttonClaim.Object.Shown: false }; press++)
        {
            player.Game.Keys("!");
            player.Game.Run(1);
        }
    }

    /// <summary>A fourth purchase raises nobody's count.</summary>
    [Fact]
    public void Three_toads_pay_for_three_purchases()
    {
        GoTo(17, 5);
        for (var purchase = 0; purchase < 4; purchase++)
        {
            store.Sell("gems_0");
            player.Game.Frames(3);
        }
        GoTo(17, 6, killed: true);
        // Four purchases were made, but the account and the server both stop at three.
        Assert.Equal((3, 3), (Account.dataEventBuyTogether.numberBuy, ServerManager.Instance.ModuleEvent.GetEventCount(EventBuyTogether, 0)));
        Open<ControlTabLimitedEventSteps>(EventBuyTogether, TypeWindowInMainMenu.LimitedEvent);
        TakeAll();
        Assert.Equal((1, 2, 1L), (Keys(1), Keys(2), player.Has(CoinRed)));
        // After another restart the three claimed steps and the common reward must still be marked
        // as taken.
        GoTo(17, 7, killed: true);
        Assert.Equal((3, true), (Account.dataEventBuyTogether.idClaimAlready.Count, Account.dataEventBuyTogether.isRewardsAccumulate));
    }

    /// <summary>They travel with the account; the server there has never heard of them.</summary>
    [Fact]
    public void Toads_on_another_computer_know_who_has_bought()
    {
        GoTo(17, 5);
        // Only the account knows of three purchases, the server has counted none. All rewards must
        // be there nevertheless.
        Account.dataEventBuyTogether.numberBuy = 3;
        Open<ControlTabLimitedEventSteps>(EventBuyTogether, TypeWindowInMainMenu.LimitedEvent);
        TakeAll();
        Assert.Equal((3, true), (Account.dataEventBuyTogether.idClaimAlready.Count, Account.dataEventBuyTogether.isRewardsAccumulate));
    }

    /// <summary>Whoever takes one toad after the other finds the next where he saw it. The page sorts them when it opens.</summary>
    [Fact]
    public void Taken_toads_go_to_the_back_while_nobody_looks()
    {
        GoTo(17, 5);
        (Account.dataEventBuyTogether.numberBuy, Account.dataEventBuyTogether.idClaimAlready) = (3, [0]);
        var page = Open<ControlTabLimitedEventSteps>(EventBuyTogether, TypeWindowInMainMenu.LimitedEvent);
        // Id 0 is shown as 1. It is taken already, so it stands behind the open ones, but before
        // the common reward.
        Assert.Equal("2 3 1 All", Toads());
        page.Claim();
        // Claiming 2 moves nothing yet. Only after the key press and another second does it go
        // behind 3.
        Assert.Equal("2 3 1 All", Toads());
        player.Game.Run(1);
        player.Game.Keys("!");
        player.Game.Run(1);
        Assert.Equal("3 2 1 All", Toads());

        string Toads() => string.Join(' ', page.views.Select(static toad => toad.nameEvent.Text));
    }

    /// <summary>Others have bought, he hasn't.</summary>
    [Fact]
    public void Who_buys_nothing_gets_nothing_from_toads()
    {
        GoTo(17, 5);
        // The server now has its three purchases, but the account has none of its own, and that
        // decides.
        ServerManager.Instance.ModuleEvent.AddEventCount(EventBuyTogether, 0, 3, static _ => { });
        player.Game.Frames(3);
        Assert.False(LimitedEvents.Now.All.Single(row => row.Kind == EventBuyTogether).HasGift(Account));
    }

    /// <summary>One purchase was his, two were others'. On the day after, the server tells of none, at no computer.</summary>
    [Fact]
    public void Toads_that_nobody_took_come_home_later()
    {
        GoTo(17, 5);
        store.Sell("gems_0");
        // With his own purchase this makes three, enough for the common reward, while his own
        // count stays at one.
        ServerManager.Instance.ModuleEvent.AddEventCount(EventBuyTogether, 0, 2, static _ => { });
        player.Game.Frames(3);
        GoTo(17, 7, killed: true);
        player.SignIn();
        // The account is packed and brought back, as if it came from another computer, so what is
        // owed has to survive that too.
        Copies.Bring(Copies.Packed());
        player.Game.Run(4);
        GoTo(18, 1, killed: true);
        Assert.Equal((1, 1L), (Keys(1), player.Has(CoinRed)));
    }

    /// <summary>The day began without another server's tables: when they come, the next toads are there, and others have bought with them.</summary>
    [Fact]
    public void Toads_pay_for_what_was_bought_in_their_own_time()
    {
        GoTo(17, 5);
        store.Sell("gems_0");
        player.Game.Frames(3);
        // 53 weeks lead to the next toads. The three purchases added after this belong to those,
        // not to the ones he bought with.
        player.Game.Later(TimeSpan.FromDays(7 * 53));
        ServerManager.Instance.ModuleEvent.AddEventCount(EventBuyTogether, 0, 3, static _ => { });
        player.Game.Frames(3);
        Config.Instance = Config.On("https://league.example");
        player.Hub.managerFeatureMain.EnterDay();
        Assert.Equal(0, Keys(1));
        player.GoTo(17 + 53, 5, hour: 10, killed: true);
        // His own purchase brings its key, but the common reward stays away: in its time there was
        // just one purchase.
        Assert.Equal((1, 0L), (Keys(1), player.Has(CoinRed)));
    }

    /// <summary>Exactly so much reaches a step; a code that counts as money doesn't.</summary>
    [Fact]
    public void The_sack_grows_with_what_is_bought()
    {
        GoTo(5, 1);
        // The code adds to the money spent, yet the sack must stay at 0, since it counts purchases
        // only.
        new GiftCodeReward(new() { spent_money = 100 }).Receive("RICH");
        Assert.Equal(0, Account.dataEventSpend.currentMoney);
        store.Sell("gems_2");
        Open<ControlTabLimitedEventSteps>(EventSpend, TypeWindowInMainMenu.LimitedEvent);
        TakeAll();
        // The one purchase reaches steps 0 to 2. The list must hold just these, even after all the
        // presses of TakeAll.
        Assert.Equal([0, 1, 2], Account.dataEventSpend.rewardedIds);
        GoTo(5, 7, killed: true);
        Assert.Equal((3, 2, 1), (Account.dataEventSpend.rewardedIds.Count, Keys(1), Keys(2)));
        // The sack of week 29 is a new one and starts without money or rewards.
        GoTo(29, 1);
        Assert.Equal((0, 0), (Account.dataEventSpend.currentMoney, Account.dataEventSpend.rewardedIds.Count));
    }

    /// <summary>Paid, and the program was gone: the next start hands it over before anybody knows which markets are there.</summary>
    [Fact]
    public void What_was_paid_before_the_end_counts()
    {
        // Each week of a market is paired with the count that a purchase must raise there.
        foreach (var (week, count) in new Dictionary<int, Func<float>>
        {
            [5] = static () => Account.dataEventSpend.currentMoney,
            [15] = static () => Account.dataEventContinuousSpend.numberDaycomplete,
            [17] = static () => Account.dataEventBuyTogether.numberBuy,
        })
        {
            GoTo(week, 5);
            // This store hands nothing over, so the sale is left in the receipts when the program
            // is killed.
            store.Open(Products.All, static _ => { });
            store.Sell("gems_0");
            player.Game.Kill();
            player.Game.Load("loadingMenu");
            // The new store must be in place while the game is still loading, since GoTo would
            // open one only later. It reads the same receipts and finds the sale.
            IAPManager.Instance.Store = new PracticeStore(receipts);
            player.Game.Run(1);
            // The week stands on both sides so that a failure tells which market it was.
            Assert.Equal((week, true), (week, count() > 0));
            player.ReturnKilled();
        }
    }

    /// <summary>Each day once; a day without a purchase is skipped, not lost. What he forgot comes half a year later.</summary>
    [Fact]
    public void A_present_for_each_day_with_a_purchase()
    {
        // Two purchases on each of three days count as three days, not six.
        foreach (var day in (int[])[1, 3, 7])
        {
            GoTo(15, day, 23.999, killed: true);
            store.Sell("gems_0");
            store.Sell("gems_0");
        }
        player.Game.Run(5);
        // Midnight on Sunday has passed, so this purchase belongs to no day of the market and the
        // count stays at 3.
        store.Sell("gems_0");
        Assert.Equal(3, Account.dataEventContinuousSpend.numberDaycomplete);
        var keys = Keys(1);
        // The first present is marked as taken, so only the two others are still owed in week 39.
        // One key of this id comes with them, and the second restart must not bring it again.
        Account.dataEventContinuousSpend.allRewardHasReceived.Add(0);
        GoTo(39, 1, killed: true);
        Assert.Equal((keys + 1, 0), (Keys(1), Account.dataEventContinuousSpend.numberDaycomplete));
        GoTo(39, 1, 10, killed: true);
        Assert.Equal(keys + 1, Keys(1));
    }

    [Theory]
    [InlineData(1, false, 7)]
    [InlineData(3, false, 5)]
    [InlineData(7, false, 1)]
    [InlineData(7, true, 1)]
    public void Days_that_are_out_of_reach_are_told(int day, bool hasBought, int inReach)
    {
        GoTo(15, day);
        if (hasBought) store.Sell("gems_0");
        var steps = LimitedEvents.Now.All.Single(row => row.Kind == EventContinuousSpend).Steps!.Now;
        // Each day that is over without a purchase takes one of seven steps out of reach: on day 3
        // two are gone and five are left. A purchase on day 7 doesn't change that day's 1.
        Assert.Equal(inReach, steps.Count(static step => !step.IsMissed));
    }
}
