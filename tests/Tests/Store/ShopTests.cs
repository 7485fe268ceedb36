/*
 * Plays the shop as a player would, by taps, keys and button handlers, and then compares purse,
 * window, text or focus. Most tests enter through AtTheShop, which leaves a player with a known
 * number of gems before an opened tab; the others start in the menu because the way in is what
 * they check. Player, menu and popups are reached through shared instances, so each test disposes
 * of its player, and game time has to run before what a press started can be seen.
 */
using static Game.TypeResourcesValue;
using Window = Game.TypeWindowInMainMenu;

public class ShopTests
{
    /// <summary>
    /// The caller disposes of the player. Tests count on exactly this many gems in the purse, as
    /// they compare with 1000 later. The tab can only be selected once the window is open, and the
    /// half second lets its offers appear.
    /// </summary>
    static Player AtTheShop(TypeTabShop tab, int gems = 1000, bool hasBags = true)
    {
        var player = Player.InMenu();
        if (hasBags) player.GetBags();
        player.Put(Soul, gems);
        Navigator.OpenPopupAndCloseParent(Window.Shop);
        Menu.controlShop!.SelectTab(tab);
        player.Game.Run(0.5);
        return player;
    }

    /// <summary>
    /// Searched anew whenever it is enumerated, so after a return to the shop it yields the offers
    /// shown then.
    /// </summary>
    static IEnumerable<ItemUIShop> Shelves => Scenes.FindAll<ItemUIShop>().Where(offer => offer.Shown);

    /// <summary>A plus beside a purse leads to the tab that has more of it, from wherever the player is; back leads there again.</summary>
    [Theory]
    [InlineData(Soul, TypeTabShop.Soul)]
    [InlineData(Skip, TypeTabShop.Skip)]
    [InlineData(Stamina, TypeTabShop.Stamina)]
    [InlineData(Gold, TypeTabShop.Package)]
    public void A_plus_leads_to_its_tab(TypeResourcesValue currency, TypeTabShop tab)
    {
        using var player = Player.InMenu();
        var top = Menu.controlUITop;
        Navigator.OpenPopupAndCloseParent(Window.Update);
        var text = currency switch { Soul => top.txtGem, Skip => top.txtSkip!, Stamina => top.txtStamina, _ => top.txtCoin };
        player.Game.Run(0.5);
        // The plus has no field of its own here: it is the last button below the parent of the
        // purse's text. Another button behind it would be tapped instead.
        player.Game.Tap(text.Object.Parent!.AllBelow<Button>()[^1].Get<Widget>()!);
        Assert.Equal((Window.Shop, tab), (Navigator.currentWindow, Menu.controlShop!.typeShopSelect));
        Navigator.BackGlobalWindow();
        Assert.Equal(Window.Update, Navigator.currentWindow);
    }

    /// <summary>What a shelf says is what a press brings and takes; who can't pay keeps all.</summary>
    [Theory]
    [InlineData(TypeTabShop.Skip, Skip, 1000)]
    [InlineData(TypeTabShop.Stamina, Stamina, 1000)]
    [InlineData(TypeTabShop.Stamina, Stamina, 30)]
    public void A_shelf_keeps_its_word(TypeTabShop tab, TypeResourcesValue currency, int gems)
    {
        using var player = AtTheShop(tab, gems);
        // The list is fixed before the first press, since buying may change what is shown. Offers
        // that cost nothing are left out.
        foreach (var offer in Shelves.Where(offer => offer.item!.cost.value > 0).ToList())
        {
            var (had, paid) = (player.Has(currency), player.Has(Soul));
            var price = offer.price.gemPrice.amount;
            // Read from the label, so a wrong text fails as well as a wrong delivery. The purse is
            // read again for each offer: what was affordable at first may not be after the earlier
            // purchases, and then nothing is to come.
            var comes = paid >= price ? int.Parse(offer.txtValue.Text) : 0;
            offer.ClickBuyItem();
            // Only an affordable offer is agreed to. Otherwise the popup is just closed, and both
            // purses must be as before.
            if (comes > 0) Agree();
            PopupManager.Instance.CloseCurrentPopup();
            Assert.Equal((had + comes, comes > 0 ? paid - price : paid), (player.Has(currency), player.Has(Soul)));
        }
    }

    /// <summary>The tabs above them are nearer.</summary>
    [Fact]
    public void Keys_go_along_a_shelf()
    {
        using var player = AtTheShop(TypeTabShop.Accessories);
        player.Game.Keys("v >");
        Assert.Contains("Second Thoughts", Focus.Leading!.Target!.Object.AllBelow<Label>().Select(static label => label.Text));
    }

    static void Agree() => PopupManager.Instance.controlNotification.ClickBtnYes();

    /// <summary>Led to the yes, he buys one; then Enter, and Enter again at whatever comes of it.</summary>
    [Theory]
    [InlineData(TypeTabShop.Skip, 25)]
    [InlineData(TypeTabShop.Accessories, 15)]
    public void Who_presses_on_buys_only_one(TypeTabShop tab, int price)
    {
        using var player = AtTheShop(tab);
        var button = Scenes.FindAll<PriceTag>().First(offer => offer.Shown && offer.gemPrice.amount == price).gems;
        Focus.GoTo(button);
        player.Game.Keys("!");
        // The question doesn't start on its yes: one step to the right comes first. The six
        // presses after it would buy again if one of them reached both the price and a yes; 1000
        // gems must become 975 or 985, not less.
        player.Game.Keys("> !");
        for (var press = 0; press < 6; press++) player.Game.Keys("!");
        Assert.Equal(1000 - price, player.Has(Soul));
    }

    /// <summary>Nothing was bought: he said no, or there is no store for money.</summary>
    [Theory]
    [InlineData(TypeTabShop.Soul)]
    [InlineData(TypeTabShop.Skip)]
    public void Keys_come_back_to_a_price_that_was_not_paid(TypeTabShop tab)
    {
        using var player = AtTheShop(tab);
        // A price in money goes before one in gems if it is shown. The last one is taken, so a
        // focus that merely falls back to the first of several doesn't pass.
        var price = Scenes.FindAll<PriceTag>().Where(offer => offer.Shown).Select(offer => offer.money.Shown ? offer.money : offer.gems).Last();
        Focus.GoTo(price);
        player.Game.Keys("!");
        Assert.True(PopupManager.Instance.controlNotification.IsOpen);
        // Without a step to the side this press closes the question and buys nothing.
        player.Game.Keys("!");
        player.Game.Run(0.5);
        Assert.Equal(price.Get<TapArea>(), Focus.Leading!.Target);
    }

    [Fact]
    public void Stamina_is_sold_once_a_day()
    {
        using var player = AtTheShop(TypeTabShop.Stamina);
        // 1 stands for a visit that buys, 0 for one that is refused, and the number also
        // multiplies the 30 that come: +30, +0, and +30 again a day later.
        foreach (var again in (int[])[1, 0, 1])
        {
            var before = player.Has(Stamina);
            Shelves.First().ClickBuyItem();
            if (again == 1) Agree();
            Assert.Equal(before + again * 30, player.Has(Stamina));
            if (again == 1) continue;
            player.Return();
            // Checked after the return but before the clock moves, so it shows that the sale was
            // remembered and not that a day has passed.
            Assert.True(ObjectDataManager.Instance.shopData.listItemShopTabStamina[0].IsSoldOut);
            player.Game.Later(TimeSpan.FromDays(1));
            player.Hub.SelectPlayerStartGame(0);
            player.EnterMenu();
            Navigator.OpenPopupAndCloseParent(Window.Shop);
            Menu.controlShop!.SelectTab(TypeTabShop.Stamina);
            player.Game.Run(0.5);
        }
    }

    /// <summary>The first pack is the smallest that is enough; the largest ones when nothing is.</summary>
    [Theory]
    [InlineData(TypeTabShop.Soul, 50, 200)]
    [InlineData(TypeTabShop.Soul, 1101, 2400)]
    [InlineData(TypeTabShop.Soul, 99999, 5200)]
    [InlineData(TypeTabShop.Stamina, 60, 60)]
    public void Who_is_short_of_something_sees_what_is_enough(TypeTabShop tab, int missing, int first)
    {
        using var player = Player.InMenu();
        PopupManager.Instance.UpdateBuyItems(missing, "", tab);
        // Exactly enough is enough: who lacks 60 stamina is shown the pack of 60 first.
        Assert.Equal(first, PopupManager.Instance.popupBuyItem!.listItems[0].item!.Given.value);
    }

    /// <summary>Only the first hero who reaches a level is paid for it: what a reborn one lacks doesn't come with his levels.</summary>
    [Theory]
    [InlineData(499, "Each new level of your best hero brings some.", "It comes back by itself, even while you are away. New levels bring more.")]
    [InlineData(500, "Each run in Survival brings some.", "It comes back by itself, even while you are away.")]
    public void Who_is_short_of_something_reads_where_it_comes_from(int paid, string gems, string stamina)
    {
        using var player = Player.InMenu();
        // 499 and 500 are the two sides of the limit: at 500 both texts stop promising anything
        // for new levels.
        player.Device.bonusLevelUp = paid;
        Assert.Equal((gems, stamina), (Where(TypeTabShop.Soul), Where(TypeTabShop.Stamina)));

        static string Where(TypeTabShop tab)
        {
            // Both calls write to the same popup, so its text is read before the next one replaces
            // it.
            PopupManager.Instance.UpdateBuyItems(1, "", tab);
            return PopupManager.Instance.popupBuyItem!.where.Text;
        }
    }

    /// <summary>The keeper of a stall stands where the hero was.</summary>
    [Fact]
    public void The_hero_makes_room_and_comes_back()
    {
        using var player = AtTheShop(TypeTabShop.Soul);
        var hero = SceneMainMenu.Instance.mainMenuController.MyController!.Object;
        // Each call also lets a second pass, so that the hero has arrived before he is measured.
        // At the shop his X is -13.75, which times 80 gives -1100.
        float Across() { player.Game.Run(1); return hero.Place.X * 80; }
        Assert.Equal(-1100, Across(), 1f);
        Menu.controlUIBottom.SkillOnClick();
        Assert.Equal(-384, Across(), 1f);
        Menu.controlUIBottom.ShopOnClick();
        Assert.Equal(-1100, Across(), 1f);
        Navigator.BackGlobalWindow();
        Assert.Equal(-200, Across(), 1f);
    }

    /// <summary>A newcomer could neither open nor use it.</summary>
    [Theory]
    [InlineData(TypeTabShop.Accessories, false, "1-5")]
    [InlineData(TypeTabShop.Accessories, true, "Buy Silver Key?")]
    [InlineData(TypeTabShop.Package, false, "1-5")]
    [InlineData(TypeTabShop.Package, true, "of your pocket money is left")]
    public void What_belongs_in_bags_is_sold_to_who_has_some(TypeTabShop tab, bool hasBags, string says)
    {
        using var player = AtTheShop(tab, hasBags: hasBags);
        var file = Path.GetTempFileName();
        // Offers for money need an open till; without one the answer would be about the missing
        // store.
        Till.Open(file);
        Scenes.FindAll<PriceTag>().First(offer => offer.Shown).Object.AllBelow<Button>().First(button => button.Shown).Press();
        player.Game.Run(0.5);
        Assert.Contains(says, PopupManager.Instance.controlNotification.txtDes.Text);
        // Even with bags only the question has been asked, and nobody has said yes, so no gems may
        // be gone.
        Assert.Equal(1000, player.Has(Soul));
        File.Delete(file);
    }

    [Fact]
    public void Treasures_need_room_in_the_bag()
    {
        using var player = AtTheShop(TypeTabShop.Accessories);
        var bags = player.Ledger.Inventory;
        // Each piece gets a new id, one above the count so far, so that none repeats another added
        // here. The loop ends only when the bag itself reports that it is full.
        while (!bags.IsFullSlot(TypeResources.KeyItem))
            bags.fragmentAccessories.Add(new() { idItem = bags.fragmentAccessories.Count + 1, count = 1 });
        Scenes.FindAll<ItemUIShopAccessories>().First(offer => offer.Shown).OnClickBuyItem();
        // The full bag is noticed at the press, before any yes: its window opens and the price
        // stays in the purse.
        Assert.Equal((1000, Window.PopupFullSlot), (player.Has(Soul), Navigator.currentWindow));
    }
}
