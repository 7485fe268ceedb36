/*
 * Buys offers in their windows and checks when they come, open by themselves, end and are gone for
 * good. Come and ComeOn bring a player to a given stage and time with an open shop, Open leads to
 * an offer's window, and IsOn tells whether its button stands in the menu. Tests that kill the
 * program call OpenShop again afterwards, as a sale that was paid for but not handed over is
 * completed only then. Most checks follow a new entry into the menu, where offers come and go.
 */
using StandIns;
using Window = Game.TypeWindowInMainMenu;

/// <summary>Offers, bought in their windows and wherever the program ends.</summary>
public sealed class OfferTests : IDisposable
{
    readonly string receipts = Path.GetTempFileName();
    readonly Player player = new();
    PracticeStore store = null!;

    public void Dispose()
    {
        player.Dispose();
        File.Delete(receipts);
    }

    static ControlUIMainMenu Menu => SceneMainMenu.Instance.controlsUI;

    static bool IsOn(Window offer) => Menu.controlPanelRight.buttons[offer].Object.On;

    /// <summary>
    /// The path is the same for each opening within a test, so that the shop opened after a kill
    /// can find what was paid before it.
    /// </summary>
    void OpenShop() => store = Till.Open(receipts);

    /// <summary>After so many days and stages, with a shop.</summary>
    void Come(int stages, int days = 0)
    {
        player.EnterMenu();
        player.Win(stages);
        player.Game.Later(TimeSpan.FromDays(days));
        OpenShop();
        player.EnterMenu();
        player.Game.Run(1);
    }

    /// <summary>At noon, and stays until the menu has opened what it opens by itself.</summary>
    void ComeOn(string day, int stages, PocketMoney purse)
    {
        player.EnterMenu();
        player.Win(stages);
        // The clock moves by the difference to noon of that day, whatever time the player began
        // at.
        player.Game.Later(DateTime.Parse(day, System.Globalization.CultureInfo.InvariantCulture).AddHours(12) - Clock.Utc);
        OpenShop();
        // The purse must be filled before the menu is entered, because what opens by itself
        // depends on it.
        player.Hub.dataAccount!.pocketMoney = purse;
        player.EnterMenu();
        player.Game.Run(5);
    }

    void Open(Window offer)
    {
        // Closing all first makes the window open afresh, also when it is the one that is open
        // already.
        Navigator.CloseToNonePopup();
        Navigator.OpenPopupAndCloseParent(offer);
        player.Game.Run(0.5);
    }

    /// <summary>
    /// On a Tuesday or a Saturday there is a hero for 199 buttons and three days, and a squad from 399 on for two weeks. What he can't pay
    /// takes no other offer's turn, and comes once he can.
    /// </summary>
    [Theory]
    [InlineData("2026-05-05", 199, 0, Window.StarterPackageVuvovaz)]
    [InlineData("2026-05-05", 0, 0, Window.LegendarySquad)]
    [InlineData("2026-05-09", 0, 0, Window.StarterPackageVuvovaz)]
    [InlineData("2026-05-05", 0, 200, Window.None)]
    public void What_pocket_money_never_pays_does_not_open_by_itself(string day, int cents, int owed, Window opened)
    {
        ComeOn(day, 40, new() { cents = cents, owed = owed });
        // The hero's button is on in each row: a lack of money holds back only the opening, not
        // the offer.
        Assert.Equal((opened, true), (Navigator.currentWindow, IsOn(Window.StarterPackageVuvovaz)));
        // Only the row with 200 owed goes on. There nothing has opened, and 500 cents must bring
        // the hero's turn back.
        if (opened != Window.None) return;
        player.Hub.dataAccount!.pocketMoney.cents = 500;
        player.EnterMenu();
        player.Game.Run(5);
        Assert.Equal(Window.StarterPackageVuvovaz, Navigator.currentWindow);
    }

    /// <summary>Costumes cost 299. On a Tuesday no more money comes before they end.</summary>
    [Theory]
    [InlineData(100, 99)]
    [InlineData(200, 199)]
    [InlineData(300, 299)]
    public void Offers_that_open_by_themselves_begin_with_what_he_can_pay(int cents, int price)
    {
        ComeOn("2026-05-05", 5, new() { cents = cents });
        Assert.Equal(Window.LimitedOffer, Navigator.currentWindow);
        var window = Scenes.Find<ControlUILimitedOffer>()!;
        // The first page may hold one large card or several small ones, and the first price stands
        // on a different card in each case.
        var card = window.large.Shown ? window.large : window.several[0];
        // The same offers stand in all three rows, and the dearest that can be paid comes first:
        // 300 cents begin with 299, not with the 99 that 100 cents begin with.
        Assert.Equal($":toy_button:\u00a0{price}", card.price.moneyText.Text);
    }

    static void TurnTo(OfferWindow window, Func<bool> page)
    {
        // One turn for each dot is a full round. If the page isn't among them, the check below
        // fails instead of the loop running for ever.
        for (var turn = 0; turn < window.dotSprites.Length && !page(); turn++) window.Next();
        Assert.True(page());
    }

    /// <summary>Goods and the mark that ends the offer come together, and once.</summary>
    [Theory]
    [InlineData("first_purchase", Window.FirstPurchase, 300)]
    [InlineData("starter_0", Window.StarterPackage, 200)]
    [InlineData("starter_1", Window.StarterPackageVuvovaz, 100)]
    [InlineData("hero_pack_3", Window.AdvancePackage, 200)]
    [InlineData("limited_0", Window.LimitedOffer, 0)]
    [InlineData("limited_8", Window.LimitedOffer, 0)]
    [InlineData("squad_2", Window.LegendarySquad, 0)]
    public void A_killed_program_has_sold_an_offer_or_not(string product, Window window, int gems)
    {
        // Only the limited offers need the 15 days.
        Come(75, days: window == Window.LimitedOffer ? 15 : 0);
        Assert.True(IsOn(window));
        var offer = ObjectDataManager.Instance.MoneyOffers.First(offer => offer.Product?.Id == product);
        var (before, heroes) = (player.Ledger.GetResourceSoul, player.Device.characterUnlocks.Count);
        // Each round ends with a kill, one step later in the same purchase. Nothing is done in
        // "handed over": the goods came at the end of the round before, and the kill follows at
        // once.
        foreach (var moment in (string[])["asked", "paid", "handed over", "confirmed"])
        {
            if (moment == "asked") Products.Find(product)!.Buy();
            if (moment == "paid")
            {
                // The shop is opened with a handler that does nothing, so the sale is paid for,
                // but the goods are still owed when the program dies.
                store.Open(Products.All, _ => { });
                store.Sell(product);
            }
            // Time for the purchase to be confirmed before the last kill.
            if (moment == "confirmed") player.Game.Run(6);
            player.ReturnKilled();
            // Looked at before the shop opens again: a mere question must not have marked the
            // offer as sold.
            Assert.False(moment == "asked" && IsGone());
            OpenShop();
            player.EnterMenu();
            player.Game.Run(1);
            Assert.Equal(moment != "asked", IsGone());
            // Compared with the count from before the first round, so goods handed over twice
            // would show: the first purchase gives 300 in all three later rounds, never 600.
            Assert.Equal(before + (moment == "asked" ? 0 : gems), player.Ledger.GetResourceSoul);
        }
        // The squad's heroes are chosen by the player and aren't in its reward data, so the two of
        // squad_2 are added by hand.
        Assert.Equal(heroes + offer.rewardData.allItem.Count(item => item.type == TypeResources.Hero) + (product == "squad_2" ? 2 : 0),
            player.Device.characterUnlocks.Count);
        // An older popup is closed first, so that a question seen below could only come from this
        // Buy.
        PopupManager.Instance.CloseCurrentPopup();
        Products.Find(product)!.Buy();
        Assert.False(PopupManager.Instance.IsNotificationOpening());

        // The offer is looked up anew on each call, as the one found at the start was read before
        // the kills.
        bool IsGone() => ObjectDataManager.Instance.MoneyOffers.First(offer => offer.Product?.Id == product) is var now && (now.IsBought || now.IsOwned);
    }

    /// <summary>Whoever was picked comes, also when the program ends between money and heroes.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_squad_is_who_was_picked(bool isKilled)
    {
        Come(41);
        player.Device.UnLockCharacter(0);
        Open(Window.LegendarySquad);
        Scenes.Find<ControlUILegendarySquad>()!.listPack[0].OnClickSelect();
        var choice = Scenes.Find<ControlUILegendarySquadSelect>()!;
        // Nobody has been picked yet, so this press brings a message instead of a purchase.
        choice.OnClickBuy();
        Assert.True(PopupManager.Instance.IsNotificationOpening());
        player.Game.Press("OK");
        // The list begins with hero 1, hence hero - 1. This squad has two places: 4 and 2 fill
        // them, and the click on 3 must change nothing.
        foreach (var hero in (int[])[4, 2, 3]) choice.legenadarySquadSelectHeros[hero - 1].ClickSelectHero();
        player.Game.Press("OK");
        // With a handler that does nothing, money is taken and no hero comes. The choice has to
        // outlive the kill, for OpenShop hands over the heroes only afterwards.
        if (isKilled) store.Open(Products.All, _ => { });
        choice.OnClickBuy();
        player.Game.Press("Yes");
        if (isKilled)
        {
            player.ReturnKilled();
            OpenShop();
        }
        // Hero 0 was his before; 2 and 4 are the picked ones, with or without a kill.
        Assert.Equal([0, 2, 4], player.Device.characterUnlocks.Order());
        player.EnterMenu();
        player.Game.Run(1);
        Assert.False(IsOn(Window.LegendarySquad));
    }

    /// <summary>Its time is over while he looks at something else: the button still leads to the goods, and the next visit has neither.</summary>
    [Theory]
    [InlineData(Window.StarterPackageVuvovaz, 32, 0)]
    [InlineData(Window.LimitedOffer, 5, 15)]
    public void An_offer_that_was_there_stays_until_he_leaves(Window offer, int stages, int days)
    {
        Come(stages, days);
        Open(offer);
        var (account, data) = (Hub.dataAccount!, ObjectDataManager.Instance);
        // Each limited pack has its own end, and the button stays until the last one is over, so
        // the latest counts. The hero's end comes from his own entry and the hours in the table.
        var end = offer == Window.LimitedOffer
            ? data.listLimitedOfferData.Max(pack => account.limitedOffer.GetTimeEnd(pack, Today.Now))
            : account.starterPackData.Find(1)!.End(data.starterPackData.starterPackageData[1].lifeHours)!.Value;
        // One minute is left when he enters the menu, and the 90 seconds he spends there outlast
        // it.
        player.Game.Later(end - Today.Now - TimeSpan.FromMinutes(1));
        player.EnterMenu();
        player.Game.Run(90);
        Open(offer);
        // Single also fails if two offer windows are open at once.
        var window = Scenes.FindAll<OfferWindow>().Single(static window => window.IsOpened);
        Assert.True(IsOn(offer));
        Assert.True(window.large.price.Shown || window.several[0].price.Shown);
        // Only this new entry takes the button away.
        player.EnterMenu();
        player.Game.Run(1);
        Assert.False(IsOn(offer));
    }

    /// <summary>It can't be bought twice, and its window says so.</summary>
    [Fact]
    public void Who_has_the_hero_sees_that_he_is_his()
    {
        Come(32);
        Open(Window.StarterPackageVuvovaz);
        var card = Scenes.Find<ControlUIStarterPackage>()!.large;
        Assert.True(card.price.Shown);
        // He buys the hero in the shop, not in the offer's window, and then steps back to it. The
        // same card, filled before the sale, has to show that he is gone.
        Navigator.OpenPopupAndCloseParent(Window.Shop);
        store.Sell("hero_1");
        player.Game.Press("OK");
        Navigator.BackGlobalWindow();
        player.Game.Run(0.5);
        Assert.Equal((true, false, false), (card.gone.Shown, card.price.Shown, IsOn(Window.StarterPackageVuvovaz)));
        // Buying from the spent card must not even ask.
        card.Buy();
        Assert.False(PopupManager.Instance.IsNotificationOpening());
    }

    /// <summary>Enter, and Enter again at whatever comes of it.</summary>
    [Fact]
    public void Who_presses_on_buys_nothing()
    {
        Come(5, days: 15);
        Open(Window.LimitedOffer);
        var window = Scenes.Find<ControlUILimitedOffer>()!;
        TurnTo(window, () => window.several[0].Shown);
        Focus.GoTo(window.several[0].price.money);
        // Each Enter answers whatever the one before has opened. If a question had its Yes under
        // the key, a purchase would be in the list after twelve of them.
        for (var press = 0; press < 12; press++) player.Game.Keys("!");
        Assert.Empty(Hub.dataAccount!.limitedOffer.listBought);
    }

    /// <summary>All that money buys ends it.</summary>
    [Fact]
    public void The_first_purchase_may_be_any()
    {
        Come(15);
        Assert.True(IsOn(Window.FirstPurchase));
        store.Sell("gems_0");
        // The button goes within a frame, without a new entry into the menu.
        player.Game.Frames(1);
        Assert.False(IsOn(Window.FirstPurchase));
    }

    /// <summary>The question names the offer, too, and is the longest one of all.</summary>
    [Fact]
    public void Who_buys_something_else_first_can_read_what_he_misses()
    {
        Come(15);
        // The question is compared with English words below, so the texts must be loaded first.
        LanguageManager.Instance.InitLanguage();
        Products.Find("gems_1")!.Buy();
        player.Game.Frames(1);
        var says = PopupManager.Instance.controlNotification.txtDes;
        Assert.Contains("The First Thing", says.Text);
        Assert.InRange(says.Share, 0.7f, 1);
    }

    /// <summary>It comes with its hero, also while the menu is open.</summary>
    [Fact]
    public void No_costume_is_offered_for_somebody_who_is_not_there()
    {
        Come(5, days: 15);
        LanguageManager.Instance.InitLanguage();
        string[] before = ["Dragon Guest", "Little Noon", "By the Dozen"];
        // Both sides are sorted, as the order of the pages doesn't matter here.
        Assert.Equal(before.Order(), Pages());
        player.Device.UnLockCharacter(4);
        Assert.Equal(before.Append("Librarian").Order(), Pages());

        IEnumerable<string> Pages()
        {
            // Opening the window again is enough to bring in the new hero's page; the menu itself
            // isn't entered anew.
            Open(Window.LimitedOffer);
            var window = Scenes.Find<ControlUILimitedOffer>()!;
            var titles = new HashSet<string>();
            // One turn for each dot goes once round. The title is read before the turn, so the
            // first page counts, too.
            foreach (var _ in window.dotSprites)
            {
                titles.Add(window.title.Text);
                window.Next();
            }
            return titles.Order();
        }
    }

    /// <summary>Who leaves to try a costume finds the same page when he comes back.</summary>
    [Fact]
    public void A_trial_leads_back_to_its_offer()
    {
        Come(5, days: 15);
        // Without hero 4 the page of his costume wouldn't be there, and TurnTo would fail.
        player.Device.UnLockCharacter(4);
        LanguageManager.Instance.InitLanguage();
        Open(Window.LimitedOffer);
        var window = Scenes.Find<ControlUILimitedOffer>()!;
        TurnTo(window, () => window.title.Text == "Librarian");
        window.large.Try();
        player.Game.RunUntil(() => ManagerModeBase.Instance is { mController.isControl: true }, 10);
        // The trial has to be played with hero 4 in costume 2, the one on the page that was left.
        Assert.Equal((4, 2), (ManagerModeBase.Instance.mController!.id, ManagerModeBase.Instance.dataHero.sn));
        player.EnterMenu();
        player.Game.Run(3);
        Assert.Equal((Window.LimitedOffer, "Librarian"), (Navigator.currentWindow, Scenes.Find<ControlUILimitedOffer>()!.title.Text));
    }

    /// <summary>The menu looks for lessons again and again, also in the moment in which he leaves.</summary>
    [Fact]
    public void A_newcomer_may_try_a_costume_at_any_moment()
    {
        Come(5);
        for (var moment = 0; moment < 10; moment++)
        {
            // Waits 0, 2, 4 and so on up to 18 frames, so that each trial meets the menu at
            // another point of its work.
            player.Game.Frames(moment * 2);
            ManagerHeroTryingMode.Try(new(TypeResources.Skin, 0, 5), DataSceneManager.NoPack);
            player.Game.RunUntil(() => Scenes.Current == nameof(NameScene.loadingScene), 1);
            player.EnterMenu();
            player.Game.Run(1);
        }
    }

    [Fact]
    public void A_save_that_knows_fewer_packs_offers_all_of_them()
    {
        var record = Records.Read<UserLimitedOffer>("""{"openEndGames":[false,true],"buyEndGames":[]}""");
        // The index isn't the place in the saved list: place 1 holds true, yet [1] reads false and
        // [14] true. The other list is empty, and reading [14] from it gives false instead of
        // failing.
        Assert.Equal((false, true, false), (record.OpenEndGames[1], record.OpenEndGames[14], record.BuyEndGames[14]));
    }

    /// <summary>
    /// The land's boss has won: one offer, after the player's first hour. What he leaves stays in the menu for a day.
    /// One that had to wait isn't lost: it is there, with its full time, until he looks at it.
    /// </summary>
    [Theory]
    [InlineData(14, 14, 2, true)]
    [InlineData(14, 14, 2, true, true)]
    [InlineData(14, 14, 0, false, false, true)]
    [InlineData(13, 13, 2, false)]
    [InlineData(15, 14, 2, false)]
    public void A_lost_boss_fight_brings_an_offer_once(int won, int stage, int hours, bool comes, bool isBought = false, bool waits = false)
    {
        // The offer needs stage 14 lost with 14 stages won. With 15 won the same fight brings
        // none, and neither does stage 13.
        Come(won);
        player.Device.slotReviveGem = 0;
        player.Game.Later(TimeSpan.FromHours(hours));
        player.EnterMenu();
        // The fight is lost twice, and the second time must bring nothing in any row: that is the
        // "once".
        foreach (var isShown in (bool[])[comes, false])
        {
            MapLevelManager.Instance.StartMapLevel(TypeLevelMap.Normal, 0, stage, []);
            var fight = new StageFight(player);
            // Only one second of the fight is left, so it is lost by time, without a battle.
            fight.Battle.TotalTimePlay = fight.Battle.timeToFinish - 1;
            fight.Game.RunUntil(() => fight.Battle.isFinishGame, 3);
            fight.Game.Run(6);
            var offer = Scenes.Find<ControlUIOfferEndGame>();
            // The pattern also covers a window that was never made, where offer is null. The clock
            // must stand still whether or not an offer came.
            Assert.Equal((isShown, 0f), (offer is { IsOpened: true }, Clock.Scale));
            if (isShown && isBought)
            {
                var gems = player.Ledger.GetResourceSoul;
                // The button is found by the text of its own price, so this holds for any price in
                // the table.
                player.Game.Press(offer!.Object.AllBelow<PriceTag>().First().moneyText.Text);
                player.Game.Press("Yes");
                player.Game.Press("OK");
                Assert.Equal((gems + 100, false), (player.Ledger.GetResourceSoul, offer.IsOpened));
            }
            else if (isShown)
            {
                player.Game.Keys("x");
                // Closing the offer must also release the lock on the battle, or he couldn't leave
                // it.
                Assert.Equal((false, false), (offer!.IsOpened, fight.Battle.isLockChange));
            }
            player.EnterMenu();
            player.Game.Run(1);
            // && binds before ||: the button is on if the offer waits, or if it came and wasn't
            // bought. It uses comes, not isShown, as an offer left in the first round still stands
            // after the second.
            Assert.Equal(waits || comes && !isBought, IsOn(Window.LimitedOffer));
        }
        player.Game.Later(TimeSpan.FromDays(1));
        player.EnterMenu();
        player.Game.Run(1);
        // A day later the offer he has seen is over, and only the one that waited is still there.
        Assert.Equal(waits, IsOn(Window.LimitedOffer));
    }

    /// <summary>Struck out in the offer stands what the shop asks: 499, not 498.</summary>
    [Fact]
    public void Old_prices_are_written_to_the_last_coin()
    {
        Till.Open(Path.GetTempFileName());
        foreach (var offer in ObjectDataManager.Instance.MoneyOffers.Where(static offer => offer.Product != null))
            Assert.Equal(IAPManager.InDollars(offer.originPrice), offer.OriginPriceString);
    }

    /// <summary>The old price is what the goods cost one by one, in the shops' own prices.</summary>
    [Fact]
    public void Old_prices_are_true()
    {
        var data = ObjectDataManager.Instance;
        var umbrella = DynamicDataLoader.Instance.EventData.listEventWeekendPackOffer.SelectMany(static pack => pack);
        // Rows without a discount claim nothing. Squads have no fixed goods, so their sum would be
        // 0; they are checked on their own below.
        foreach (var offer in data.MoneyOffers.Concat(umbrella).Where(offer => offer.price < offer.originPrice && offer.rewardData.allItem.Count > 0))
            Assert.True(offer.rewardData.allItem.Sum(OneByOne) >= offer.originPrice - 0.02, $"What {offer.Product?.Id} holds never cost ${offer.originPrice}");
        var heroes = data.inAppPurchaseHero.purchaseHeroDatas.Select(row => row.dola).Order().ToList();
        // He may pick any heroes, so the old price must hold even for the cheapest choice: for a
        // squad of two, the sum of the two lowest prices.
        foreach (var squad in data.dataLegendarySquadPackage.listData) Assert.InRange(squad.originPrice, 0, heroes.Take(squad.numHero).Sum() + 0.05);

        // Gives dollars. Gems count 100 to the dollar, so 300 are worth 3. Things sold for gems
        // take their price from Gems, which uses the first row that sells them, the ordinary shop
        // before the night shop, and 5 gems apiece if neither does. A night price of 70 for two
        // would make 70 / 0.7 / 2 = 50 gems each, or half a dollar.
        double OneByOne(Item item) => item.type switch
        {
            TypeResources.Hero => data.inAppPurchaseHero.GetPurchaseHeroData(item.id)!.dola,
            TypeResources.Skin => data.GetSkinData(item.id, 1)!.price,
            TypeResources.PetSupport => data.GetPetSuportData(item.id)!.price,
            TypeResources.Resources when item.id == (int)TypeResourcesValue.Soul => item.value / 100.0,
            // Five wonder coins cost $1.99. Fortune coins aren't sold; they bring as much.
            TypeResources.Resources when (TypeResourcesValue)item.id is TypeResourcesValue.CoinRed or TypeResourcesValue.CoinVip => item.value * 0.4,
            _ => item.value * Gems(item) / 100,
        };

        // The night shop asks 70 % of what a thing is worth.
        double Gems(Item item) =>
            data.itemshopaccessoriesData.listItemShopAccessories.Cast<BagOffer>().Select(row => (row, 1.0))
                .Concat(DesignTables.Of<DataBlackMarket>().rows.Select(row => ((BagOffer)row, 0.7)))
                .Where(row => row.Item1.price.value > 0 && (row.Item1.reward.type, row.Item1.reward.id) == (item.type, item.id))
                .Select(row => row.Item1.price.value / row.Item2 / row.Item1.reward.value).DefaultIfEmpty(5).First();
    }
}
