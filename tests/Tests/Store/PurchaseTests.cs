/*
 * Drives purchases through a practice store that writes receipts to a temporary file, and checks
 * goods, counted money and receipts afterwards. Opening the shop again on the same file plays the
 * next start of the program: receipts that haven't been dealt with are handed over then. Most
 * tests therefore buy, break something off, reopen and compare. The player, the file and the
 * current store are shared by the helpers, and OpenShop replaces the store. The tests about how
 * prices are written put in OnePrice instead, or no store at all.
 */
using StandIns;
using static Game.TypeResourcesValue;

/// <summary>What was paid is handed over and counted once, wherever the program ends.</summary>
public sealed class PurchaseTests : IDisposable
{
    const string Gems = "gems_1";
    const float Dollars = 4.99f;
    /// <summary>
    /// The gems that one pouch brings: 1100 the first time, twice the 550 of later purchases.
    /// </summary>
    const int First = 1100, Later = 550;

    readonly string receipts = Path.GetTempFileName();
    /// <summary>
    /// Field initialisers run before the constructor, so the player is in the menu when the shop
    /// opens.
    /// </summary>
    readonly Player player = Player.InMenu(more: new KnownPrices());
    PracticeStore store;

    public PurchaseTests() => store = OpenShop();

    public void Dispose()
    {
        player.Dispose();
        File.Delete(receipts);
    }

    /// <summary>
    /// Also sets the field, so a test that ignores the result still goes on with the new store.
    /// </summary>
    PracticeStore OpenShop() => store = Till.Open(receipts);

    static float Spent => GameCounter.Instance.spentMoneyCounter.SpentMoney;

    /// <summary>
    /// The number is how many purchases must count in the end: none while the question is open or
    /// after a No, and one from the moment of payment on.
    /// </summary>
    [Theory]
    [InlineData("asked", 0)]
    [InlineData("refused", 0)]
    [InlineData("paid, before the game hears of it", 1)]
    [InlineData("handed over", 1)]
    [InlineData("while it is confirmed", 1)]
    [InlineData("confirmed", 1)]
    public void A_killed_program_has_money_and_goods_or_neither(string moment, int purchases)
    {
        var before = player.Ledger.GetResourceSoul;
        // This callback does nothing, so the payment gets its receipt but the game never hears of
        // it before it is killed.
        if (moment.StartsWith("paid")) store.Open(Products.All, _ => { });
        Products.Find(Gems)!.Buy();
        if (moment == "refused") player.Game.Press("No");
        else if (moment != "asked") player.Game.Press("Yes");
        player.Game.Frames(1);
        // Fits both "while it is confirmed" and "confirmed"; the six seconds give the confirmation
        // time to reach the file.
        if (moment.Contains("confirmed")) player.Game.Run(6);
        // Cuts off the last four characters, as if the program had died in the middle of writing
        // the confirmation.
        if (moment.StartsWith("while")) File.WriteAllText(receipts, File.ReadAllText(receipts)[..^4]);
        // One visit would show that the goods arrive; the others show that they don't arrive
        // again.
        for (var visit = 0; visit < 3; visit++)
        {
            player.ReturnKilled();
            OpenShop();
            player.Game.Run(6);
            Assert.Equal(before + purchases * First, player.Ledger.GetResourceSoul);
            Assert.Equal(purchases * Dollars, Spent);
            // Two separate counters keep the money, and both must say 4.99 after one purchase and
            // 0 after none.
            Assert.Equal(purchases * Dollars, player.Device.accumulateSpendLocal);
        }
        // A complete line ends with a space. The one that was cut short doesn't, so only whole
        // confirmations are counted, and there must be one for each purchase.
        Assert.Equal(purchases, File.ReadAllLines(receipts).Count(line => line.StartsWith("confirmed") && line.EndsWith(' ')));
    }

    /// <summary>Whatever the list of products says of an offer is what a buyer gets, and what is counted.</summary>
    [Fact]
    public void Told_is_given()
    {
        foreach (var product in Products.All.ToList())
        {
            // Asked before the sale, because the sale can change the offer: the same pouch
            // promises 1100 gems now and 550 afterwards.
            var told = product.Goods().allItem;
            var (had, spent) = (told.ConvertAll(Held), Spent);
            store.Sell(product.Id);
            // The id stands on both sides only to name the product when the test fails. The
            // difference of two floats is rounded to cents before it is compared.
            Assert.Equal((product.Id, product.Dollars), (product.Id, MathF.Round(Spent - spent, 2)));
            Assert.Equal(
                told.Select((item, i) => $"{product.Id}: {item.type} {item.id} {had[i] + Amount(item)}"),
                told.Select(item => $"{product.Id}: {item.type} {item.id} {Held(item)}"));
            // Products that can tell whether they are owned must say so right after the sale.
            if (product.IsOwned != null) Assert.True(product.IsOwned());
        }
    }

    /// <summary>Who has it has one.</summary>
    static long Amount(Item item) => item.type is TypeResources.Hero or TypeResources.Skin or TypeResources.PetSupport ? 1 : item.value;

    /// <summary>
    /// Heroes and costumes are either there or not, while companions are counted, so one given
    /// twice shows up as 2. A costume's value is its number and not an amount, which is why Amount
    /// says 1 for it. Recipes are counted together, whatever their id.
    /// </summary>
    long Held(Item item) => item.type switch
    {
        TypeResources.Hero => player.Device.CheckUnlockCharacter(item.id) ? 1 : 0,
        TypeResources.Skin => player.Hub.IsOwnedSkin(item.id, item.value) ? 1 : 0,
        TypeResources.PetSupport => player.Device.ownedPetSupport.Count(id => id == item.id),
        TypeResources.Recipes => player.Ledger.GetItems(item.type).Count,
        _ => player.Ledger.GetResource(item.type)!.GetValue(item.id),
    };

    /// <summary>Sacks hold gold for the highest level that the player has reached, from the first one on.</summary>
    [Theory]
    [InlineData(1, 800)]
    [InlineData(30, 24000)]
    public void No_sack_is_empty(int level, int gold)
    {
        player.SetLevel(level);
        // The highest level reached is only ever raised here, never lowered.
        player.Device.bonusLevelUp = Math.Max(player.Device.bonusLevelUp, level);
        store.Sell("package_0");
        // Read after the sale and before the sack is opened, so only the sack's own gold is
        // measured: 800 for each level, so 30 * 800 = 24000.
        var before = player.Ledger.GetResourceGold;
        var popup = SceneMainMenu.Instance.controlsUI.popupInventoryController!;
        popup.Open(player.Ledger.GetItems(TypeResources.ChestItem)[0]);
        popup.OnClickOpenChest();
        player.Game.Frames(3);
        Assert.Equal(gold, player.Ledger.GetResourceGold - before);
    }

    /// <summary>Not even one that fails again at each start.</summary>
    [Fact]
    public void No_purchase_keeps_another_back()
    {
        // Without this data, handing over the goods of the night shop throws at each start.
        player.Hub.dataAccount!.dataBlackMarket = null!;
        var (before, night) = (player.Ledger.GetResourceSoul, Products.All.First(product => product.Source == "black_market").Id);
        // The failing receipt stands first, so the pouch arrives only if the shop goes on after
        // the exception.
        File.WriteAllText(receipts, $"bought {night} 1 \nbought {Gems} 2 \n");
        // The exception has to be announced before the shop opens and causes it.
        player.Game.Expect("NullReferenceException");
        OpenShop();
        Assert.Equal(before + First, player.Ledger.GetResourceSoul);
    }

    /// <summary>Players send it in when something went wrong.</summary>
    [Fact]
    public void What_was_paid_and_what_it_brought_stands_in_the_log()
    {
        List<string> log = [];
        player.Game.Application.Log.Output = log.Add;
        player.Put(Gold, 100);
        // The player has exactly the 100 that it costs, so paying down to zero must succeed. Price
        // and goods end up in one line of the log.
        Assert.True(Purchase.Try(new(Gold, 100), "test", "7", () => player.Ledger.AddResource(new(Stamina, 5), "test", "", isBuy: true)));
        store.Sell(Gems);
        Assert.Contains("Info: Paid 100 Gold for test 7: 5 Stamina", log);
        // Only the beginning and the end are compared; the sum between them is left open.
        Assert.Contains(log, static line => line.StartsWith("Info: Paid ") && line.EndsWith($" for {Gems}: {First} Soul"));
    }

    [Fact]
    public void Money_buys_gems_twice_as_many_only_once()
    {
        var before = player.Ledger.GetResourceSoul;
        store.Sell(Gems);
        store.Sell(Gems);
        Assert.Equal(before + First + Later, player.Ledger.GetResourceSoul);
    }

    [Fact]
    public void A_hero_is_sold_once()
    {
        store.Sell("hero_1");
        var spent = Spent;
        // Closes the notice of the first sale; otherwise the check below would find that one.
        player.Game.Press("OK");
        Products.Find("hero_1")!.Buy();
        Assert.False(PopupManager.Instance.IsNotificationOpening());
        // Sell asks no question, so this shows that even a sale that gets this far counts no money
        // for a hero who is already there.
        store.Sell("hero_1");
        Assert.Equal(spent, Spent);
    }

    /// <summary>He paid, and read in the camp that there was no place. He may still buy him, and send another one away.</summary>
    [Theory]
    [InlineData("hero_1", true)]
    [InlineData("hero_pack_3", true)]
    [InlineData("squad_2", true)]
    [InlineData(Gems, false)]
    public void A_full_camp_is_told_before_a_hero_is_paid(string product, bool isTold)
    {
        while (player.Device.listPlayerCreated.Count < UtilityGame.MAX_NUMBER_SLOT) player.Hub.CreateHero(0, "Rowan");
        var full = Localize.Text("max_slots", UtilityGame.MAX_NUMBER_SLOT);
        Products.Find(product)!.Buy();
        Assert.Equal(isTold, PopupManager.Instance.controlNotification.txtDes.Text == full);
        // The first Yes goes on in spite of the full camp, the second answers the question about
        // the price. Other goods get only the second one.
        if (isTold) player.Game.Press("Yes");
        player.Game.Press("Yes");
        Assert.True(store.HasReceipt(product));
    }

    /// <summary>Who has paid before still gets him: a copy of the save may not know him.</summary>
    [Theory]
    [InlineData(0, false)]
    [InlineData(1.99f, true)]
    public void Nobody_pays_for_a_hero_who_was_taken_from_the_shop(float price, bool isAsked)
    {
        // With a price of 0 there is no price text and no question; with 1.99 there are both.
        var row = new PurchaseHeroData { heroId = 1, keyAndroid = "any", dola = price };
        row.Product!.Buy();
        Assert.Equal((isAsked, isAsked), (row.PriceDola != "", PopupManager.Instance.IsNotificationOpening()));
        // The product must still know its hero without a price, or an old purchase couldn't be
        // handed over.
        Assert.Equal(TypeResources.Hero, row.Product.Goods().allItem[0].type);
    }

    /// <summary>An older copy of the save doesn't know them any more, nor what they cost.</summary>
    [Fact]
    public void What_was_bought_for_good_can_be_fetched_again()
    {
        // The gems are the counterexample: they are used up and must not come back with the rest.
        foreach (var product in (string[])["no_ads", "hero_1", "companion_8", "costume_0_1", Gems]) store.Sell(product);
        var (spent, gems) = (Spent, player.Ledger.GetResourceSoul);
        player.Device.characterUnlocks.Remove(1);
        // The unlocked hero is also kept in the preferences, so both places have to forget him.
        Preferences.Delete(DataCreatePlayer.keyUnlockCharacter + 1);
        player.Device.ownedPetSupport.Clear();
        player.Device.dataSkinHeroes.GetDataSkinHero(0).ownedSkinsId.Clear();
        // Only this sum is lost with the save. The other counter stays, and fetching things again
        // must not raise it.
        player.Device.accumulateSpendLocal = 0;
        player.Hub.removeAds = false;
        IAPManager.Instance.RestorePurchases();
        Assert.True(player.Hub.removeAds);
        Assert.True(player.Device.CheckUnlockCharacter(1));
        // Exactly one companion: a second 8 in the list would fail.
        Assert.Equal([8], player.Device.ownedPetSupport);
        Assert.True(player.Hub.IsOwnedSkin(0, 1));
        Assert.Equal((spent, gems), (Spent, player.Ledger.GetResourceSoul));
        // The restored sum covers the four lasting things and leaves out the gems. It is a float,
        // hence the tolerance.
        var prices = ((string[])["no_ads", "hero_1", "companion_8", "costume_0_1"]).Sum(IAPManager.Instance.GetPriceById);
        Assert.Equal((float)prices, player.Device.accumulateSpendLocal, 0.001f);
    }

    /// <summary>Brothers share a computer, not their pocket money. The first receipts named nobody, and a player may make his profile later.</summary>
    [Theory]
    [InlineData("Ann")]
    [InlineData("")]
    [InlineData("old receipts")]
    public void What_one_has_bought_another_does_not_get(string buyer)
    {
        const string companion = "companion_8";
        // An empty name is a player without a profile. For old receipts the lines that begin with
        // "by " are taken out below, so that nobody is named at all.
        player.Device.idGoogle = buyer == "old receipts" ? "" : buyer;
        store.Sell(companion);
        player.Device.idGoogle = "Ann";
        if (buyer == "old receipts") File.WriteAllLines(receipts, File.ReadAllLines(receipts).Where(static line => !line.StartsWith("by ")));
        // Ann opens the shop before Bob does. From then on receipts without a name must count as
        // hers, so Bob gets nothing though he is the first to ask.
        OpenShop();
        foreach (var (name, gets) in ((string, bool)[])[("Bob", false), ("Ann", true)])
        {
            player.Device.idGoogle = name;
            // Emptied in each round, so that the companion can only come from this player's own
            // visit.
            player.Device.ownedPetSupport.Clear();
            OpenShop();
            IAPManager.Instance.RestorePurchases();
            Assert.Equal((name, gets), (name, player.Device.ownedPetSupport.Contains(8)));
        }
    }

    /// <summary>He had no room, or the program ended. His brother comes to the shop first.</summary>
    [Fact]
    public void What_one_has_paid_waits_for_him()
    {
        var before = player.Ledger.GetResourceSoul;
        player.Device.idGoogle = "Ann";
        // With a callback that does nothing, Ann's purchase stays paid but not handed over.
        store.Open(Products.All, static _ => { });
        store.Sell(Gems);
        player.Device.idGoogle = "Bob";
        // Bob's visit must neither give him the gems nor use up the receipt, which the last check
        // shows by giving them to Ann.
        OpenShop();
        Assert.Equal(before, player.Ledger.GetResourceSoul);
        player.Device.idGoogle = "Ann";
        OpenShop();
        Assert.Equal(before + First, player.Ledger.GetResourceSoul);
    }

    /// <summary>Coins have no sign of their own in texts, and that of gems would promise gems.</summary>
    [Theory]
    [InlineData("wonder_coins_0", "Wonder Coin")]
    [InlineData(Gems, ":soul:")]
    public void What_arrives_later_is_called_by_its_name(string product, string name)
    {
        // The purchase must stay open here, so that it arrives only after the next start and has
        // to be announced by name.
        store.Open(Products.All, static _ => { });
        store.Sell(product);
        player.Game.Kill();
        player.Game.Load("loadingMenu");
        // The game stands at its loading scene, and the new store reads the same receipts there.
        // The message is then taken from the postscripts instead of a window.
        IAPManager.Instance.Store = new PracticeStore(receipts);
        player.Game.Run(1);
        Assert.Contains(name, PopupManager.Instance.TakePostscripts());
        player.ReturnKilled();
    }

    /// <summary>Nor does one that says no, such as a rebirth of somebody who isn't ready.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_grant_that_fails_costs_nothing(bool throws)
    {
        player.Put(Gold, 1000);
        Item price = new(Gold, 100);
        // A lambda that only throws would fit a delegate with or without a result, so the cast
        // says which one is meant.
        if (throws) Assert.Throws<FormatException>(() => Purchase.Try(price, "test", "", (Action)(static () => throw new FormatException())));
        else Assert.False(Purchase.Try(price, "test", "", static () => Hub.Rebirth()));
        player.Game.Frames(1);
        // The gold is read after a return from the save, so a price that was taken and saved
        // before the grant failed would show: 900 instead of 1000.
        player.ReturnKilled();
        Assert.Equal(1000, player.Has(Gold));
    }

    /// <summary>Who has tried a hero and wants to keep him sees both prices, and gives him a name once he has paid.</summary>
    [Fact]
    public void A_hero_on_trial_can_be_bought()
    {
        var battle = DataSceneManager.Instance;
        // The scene learns from these fields which hero was tried and that he may be bought, so
        // they are set before it loads.
        battle.heroId = 2;
        battle.finishTryHero = battle.buyTryHero = true;
        player.Game.Load("SelectCharacter");
        Assert.Equal((true, false), (ControlUICreateCharacter.Instance.btnTry.Shown, PopupManager.Instance.IsNotificationOpening()));
        // The button is found by the price written on it, so this also shows that the price can be
        // seen.
        player.Game.Press(ControlUICreateCharacter.Instance.purchaseCharacter.txtPrice.Text);
        player.Game.Press("Yes");
        player.Game.Press("OK");
        Assert.True(player.Device.CheckUnlockCharacter(2));
        Assert.True(ControlUICreateCharacter.Instance.btnNext.Shown);
        Assert.False(battle.buyTryHero);
    }

    /// <summary>Sums that were counted in another currency don't become dollars.</summary>
    [Fact]
    public void A_closed_store_leaves_its_prices_behind()
    {
        var step = ObjectDataManager.Instance.listAccumulateSpendData[0];
        IAPManager.Instance.Store = null;
        // Must come before any store is set: afterwards the price in that store's money is
        // remembered, and dollars no longer appear.
        Assert.Equal(IAPManager.InDollars(step.require), step.RequireStringLocal);
        IAPManager.Instance.Store = new OnePrice(new(22000, "22.000 d"));
        Assert.Equal("22.000 d", step.RequireStringLocal);
        IAPManager.Instance.Store = null;
        // The remembered text outlives the store, and other sums follow its unit: 11000 becomes
        // "11000 d", without the dot that groups the thousands.
        Assert.Equal(("22.000 d", "11000 d"), (step.RequireStringLocal, step.InItsMoney(11000)));
        UtilityGame.country_code = "GB";
        Assert.EndsWith(" GBP", ObjectDataManager.Instance.firstpurchaseData.firstPurchaseData.PriceString);
    }

    /// <summary>It comes again with the next start.</summary>
    [Fact]
    public void What_nobody_knows_is_not_confirmed()
    {
        File.WriteAllText(receipts, "bought something_else 1 \n");
        OpenShop();
        // As long as the first test waits for a confirmation, so its absence means more than that
        // it is late.
        player.Game.Run(6);
        Assert.DoesNotContain("confirmed", File.ReadAllText(receipts));
    }

    /// <summary>
    /// The number inside the text is multiplied and the rest is kept: 1.99 * 2 gives 3.98, and
    /// 22.000 is read as 22000, so 1.5 times it is 33000. The toy buttons count 499 where the price
    /// says 4.99, so 998 comes from the text's own unit. A text without a number stays as it is.
    /// </summary>
    [Theory]
    [InlineData("US$ 1.99", 1.99, 2, "US$ 3.98")]
    [InlineData("22.000 d", 22000, 1.5, "33000 d")]
    [InlineData("free", 0, 2, "free")]
    [InlineData(":toy_button: 499", 4.99, 2, ":toy_button: 998")]
    public void A_price_before_a_sale_is_written_like_the_price(string text, double price, float factor, string shown)
    {
        IAPManager.Instance.Store = new OnePrice(new((decimal)price, text));
        Assert.Equal(shown, IAPManager.Instance.ChangeNumberInPriceLocal("any", factor, 5));
        IAPManager.Instance.Store = null;
        // Without a store the last argument is written in dollars, and the factor doesn't touch
        // it.
        Assert.Equal("$5.00", IAPManager.Instance.ChangeNumberInPriceLocal("any", factor, 5));
    }

    /// <summary>
    /// The old price appears only if both prices are above 0. PracticeStore.Text takes cents, so
    /// 2.99 is 299 there.
    /// </summary>
    [Theory]
    [InlineData(1.99f, 2.99f, true)]
    [InlineData(1.99f, 0, false)]
    [InlineData(0, 2.99f, false)]
    public void A_hero_has_an_old_price_beside_a_new_one(float price, float before, bool isShown) =>
        Assert.Equal(isShown ? PracticeStore.Text(299) : "", new PurchaseHeroData { keyAndroid = "any", dola = price, beforeSalePrice = before }.PriceBeforeSalePrice);

    /// <summary>
    /// Gives the same price for whatever product is asked, and does nothing when it is opened or
    /// bought from. It never calls the bought callback, so no goods can come from it.
    /// </summary>
    sealed class OnePrice(StorePrice price) : IStore
    {
        public bool IsReady => true;
        public void Open(IEnumerable<Product> products, Action<StorePurchase> bought) { }
        public void Buy(Product product) { }
        public void Confirm(StorePurchase purchase) { }
        public StorePrice? PriceOf(string product) => price;
        public bool HasReceipt(string product) => false;
    }
}
