/*
 * Plays the winter window with its wheel, its chest, its stall and its page of prizes, and checks
 * that coins and keys go out once for what comes in. Visit is the way in: it moves the clock to a
 * week of the event, puts coins in, opens the window and brings a tab to the front. Replace swaps
 * the event's tables and must come before Visit, because it ends the running player and starts
 * another on the changed data. Coins, Turns and Keys are read from the present player whenever
 * they are asked for, so they stay right across a kill or a swap.
 */
using static Game.TypeResources;
using static Game.TypeResourcesValue;

/// <summary>Wheel, chest and stall of the Long Night: each price brings one thing, whatever happens meanwhile.</summary>
public sealed class WinterStallTests : IDisposable
{
    /// <summary>
    /// Weeks count on from the first of 2026, which has 53, so this is week 51 of the year after.
    /// </summary>
    const int NextWinter = 53 + 51;
    const double Second = 1 / 3600.0;

    /// <summary>
    /// Not readonly: Replace puts another player here, and Dispose then ends that one.
    /// </summary>
    Player player = new();

    public void Dispose() => player.Dispose();

    static ControlUIEventNoel Window => Menu.controlNoel!;
    static bool IsTold => Menu.rewardItems!.IsOpened;
    static string Notice => Scenes.Find<ControlUINotification>() is { IsOpen: true } notice ? notice.txtDes.Text : "";

    long Coins => player.Has(TypeResourcesValue.EventCoin);
    int Turns => player.Hub.dataAccount!.dataEventNoel.numberSpin;
    int Keys => (int)player.Ledger.GetCountItemByIdItem(KeyItem, LongNight.Key);

    /// <summary>All that a turn may bring.</summary>
    string Belongings => string.Join(' ',
        ((TypeResources[])[KeyItem, Cards, Crystals, Recipes, FragmentRarityAccessory])
            .Select(kind => player.Ledger.GetItems(kind).Sum(static item => (long)item.count))
            .Concat(((TypeResourcesValue[])[Skip, Stamina, CoinRed]).Select(player.Has)));

    void Visit(UiTabNoel tab, int coins = 0, int week = 51, int day = 1, double hour = 9, bool killed = false)
    {
        // The coins are put in after GoTo, because entering another winter takes away old ones.
        player.GoTo(week, day, hour, killed);
        if (coins > 0) player.Put(TypeResourcesValue.EventCoin, coins);
        Navigator.OpenPopupAndCloseParent(TypeWindowInMainMenu.NoelEvent);
        player.Game.Run(1);
        Window.controlUiTab.Focus(tab);
        player.Game.Run(0.5);
    }

    void Replace(Action<LimitedEventData> change)
    {
        // The old player ends before the new one begins, for both use the same static windows and
        // data. What was put in for the first is lost, so this comes at the start of a test.
        player.Dispose();
        player = new(more: new OtherEvents(change));
    }

    static TableRow Row(string reward, string price = "") =>
        new("test", 1) { ["id"] = "0", ["reward"] = reward, ["price"] = price, ["maxBuyTimes"] = "2" };

    static List<EventSpinNoel> Wheel(params IEnumerable<(string Prize, int Weight)> slots)
    {
        List<EventSpinNoel> wheel = [];
        foreach (var (prize, weight) in slots)
        {
            var row = Row(prize);
            row["rate"] = $"{weight}";
            // Each row gets the one before it, from which the running sum of weights goes on, so
            // the slots have to be built in order.
            wheel.Add(new(row, wheel.LastOrDefault()));
        }
        return wheel;
    }

    /// <summary>Of another stall than ours, and of the chest. A press leads to where they are.</summary>
    [Fact]
    public void The_page_of_prizes_shows_the_best_that_is_to_be_had()
    {
        // Five Skips aren't good enough for the page; the companion and the costume are, and so
        // are the chest's recipes of relic rarity.
        Replace(static events => events.shopNoelEventData =
            [new(Row("Resources:Skip:5", "Resources:EventCoin:1")), new(Row("PetSupport:3:1", "Resources:EventCoin:1")), new(Row("Skin:2:2", "Resources:EventCoin:1"))]);
        Visit(UiTabNoel.Introduce);
        var data = ObjectDataManager.Instance;
        string[] relics = [.. data.accessoriesData.listRecipesData.Where(static recipe => AccessoriesHelper.GetRarity(Recipes, recipe.id) == RarityType.RELIC).Select(static recipe => recipe.NameLocalize)];
        string[] sold = [data.GetPetSuportData(3)!.NameLocalize, data.GetSkinData(2, 2)!.SkinName];
        var cards = Scenes.FindAll<UiItemIntroduce>().ToDictionary(static card => card.view.txtName.Text);
        // Companion before costume is checked as an order, the relics after them just as a set.
        Assert.Equal([.. sold, .. relics.Order()], [.. cards.Keys.Take(2), .. cards.Keys.Skip(2).Order()]);
        Assert.Equal((UiTabNoel.Shop, UiTabNoel.Chest), (Behind(sold[1]), Behind(relics[0])));

        UiTabNoel Behind(string prize)
        {
            // Back to the page first, as the press before has led away from it. Single throws
            // unless exactly one tab shows its content.
            Window.controlUiTab.Focus(UiTabNoel.Introduce);
            player.Game.Press(prize);
            player.Game.Run(0.5);
            return Window.controlUiTab.allTabButton.Single(static tab => tab.content is { Object.On: true }).tab;
        }
    }

    /// <summary>The light is still running. Next winter the first turn is cheap again, and the old coins are gone.</summary>
    [Fact]
    public void Killed_while_the_light_runs_he_has_paid_once_and_won_once()
    {
        Visit(UiTabNoel.Spin, 200);
        var before = Belongings;
        player.Game.Press("Turn");
        // The second press comes while the light runs and must be ignored: 200 - 50 = 150. The
        // first turn costs 50, the next 100.
        Scenes.Find<TabSpin>()!.OnClickSpin();
        player.Game.Run(0.5);
        Assert.Equal((150, 1, false), (Coins, Turns, IsTold));
        var won = Belongings;
        Assert.NotEqual(before, won);
        Visit(UiTabNoel.Spin, killed: true);
        Assert.Equal("150 coins, 1 turns, the next for 100", $"{Coins} coins, {Turns} turns, the next for {WinterWheel.Price.value}");
        Assert.Equal(won, Belongings);
        Visit(UiTabNoel.Spin, week: NextWinter);
        Assert.Equal((0, 50), (Coins, WinterWheel.Price.value));
    }

    /// <summary>Any key ends the wait. A window that is put away by force ends it, too, and the next turn is like any other.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_window_stays_until_the_light_stands(bool byForce)
    {
        Visit(UiTabNoel.Spin, 1000);
        for (var turn = 1; turn <= 2; turn++)
        {
            player.Game.Press("Turn");
            player.Game.Run(0.3);
            Window.Close();
            Assert.Equal((true, false, false), (Window.IsOpened, Window.CanClose, IsTold));
            // Another tab ends the wait without a reward window, a key ends it with one. Either
            // way CanClose is true two frames later.
            if (byForce) Window.controlUiTab.Focus(UiTabNoel.Chest);
            else player.Game.Keys(">");
            player.Game.Frames(2);
            Assert.Equal((true, !byForce), (Window.CanClose, IsTold));
            if (byForce) Window.controlUiTab.Focus(UiTabNoel.Spin);
            else player.Game.Keys("!");
            player.Game.Run(1);
        }
        // 50 for the first turn and 100 for the second: 1000 - 150 = 850.
        Assert.Equal((850, 2), (Coins, Turns));
    }

    /// <summary>The purse above tells it no sooner than the light.</summary>
    [Fact]
    public void Nobody_sees_the_prize_before_the_light_stands()
    {
        // One prize in every slot makes the result known whatever is drawn.
        Replace(content => content.spinNoelEventData = Wheel(Enumerable.Repeat(("Resources:Skip:7", 1), WinterWheel.Slots)));
        Visit(UiTabNoel.Spin, 50);
        var purse = Menu.controlUITop.txtSkip!;
        var before = purse.Text;
        player.Game.Press("Turn");
        player.Game.Run(1);
        // After one second the light still runs and the purse must show the old number, though the
        // prize is already his.
        Assert.Equal(before, purse.Text);
        player.Game.Run(7);
        Assert.Equal($"{player.Has(Skip)}", purse.Text);
        Assert.NotEqual(before, purse.Text);
    }

    /// <summary>Won at the wheel or bought: its tab says that there is a chest to open, but not before the light stands.</summary>
    [Fact]
    public void A_new_key_calls_to_the_chest()
    {
        Replace(static content => content.spinNoelEventData = Wheel(Enumerable.Repeat(("KeyItem:3:1", 1), WinterWheel.Slots)));
        Visit(UiTabNoel.Spin, 50);
        var dot = ((UITabNoel)Window.controlUiTab.allTabButton[(int)UiTabNoel.Chest]).notiObj;
        player.Game.Press("Turn");
        player.Game.Run(1.5);
        // The key is his after 1.5 seconds, but the dot waits for the light, which has stopped 7
        // seconds later.
        Assert.Equal((1, false), (Keys, dot.On));
        player.Game.Run(7);
        Assert.True(dot.On);
    }

    /// <summary>The night ends while the light runs: the player sees what it brings, and then the stall is gone.</summary>
    [Fact]
    public void The_last_second_waits_for_the_light()
    {
        // Three seconds before midnight: Visit uses 1.5 of them and the run after the press the
        // rest, so the night is over while the light still runs.
        Visit(UiTabNoel.Spin, 50, week: 53, day: 7, hour: 24 - 3 * Second);
        player.Game.Press("Turn");
        player.Game.Run(1.5);
        Assert.Equal((false, true, false), (LongNight.Row.IsHere, Window.IsOpened, IsTold));
        player.Game.Run(5);
        Assert.True(IsTold);
        var stall = Window;
        player.Game.Keys("!");
        player.Game.Run(2);
        Assert.Equal((false, 0, 1), (stall.IsOpened, Coins, Turns));
    }

    [Theory]
    [InlineData("Skin:1:7", "costume")]
    [InlineData("PetSupport:8:1", "friend")]
    public void What_he_owns_turns_into_coins(string prize, string told)
    {
        Replace(content => content.spinNoelEventData = Wheel(Enumerable.Repeat((prize, 1), WinterWheel.Slots)));
        Visit(UiTabNoel.Spin, 300);
        // The first turn makes it his: 300 - 50 = 250. The second costs 100 and brings the same
        // prize, which becomes 5000 coins: 250 - 100 + 5000 = 5150.
        Assert.Equal("", WinterWheel.Turn()!.Apology);
        Assert.Equal(250, Coins);
        Scenes.Find<TabSpin>()!.OnClickSpin();
        player.Game.Run(8);
        Assert.Equal(5150, Coins);
        Assert.Contains(told, Notice);
        Assert.Contains("5000", Notice);
    }

    /// <summary>Neither wheel nor chest takes anything for what has no room.</summary>
    [Theory]
    [InlineData(UiTabNoel.Spin)]
    [InlineData(UiTabNoel.Chest)]
    public void A_full_bag_costs_nothing(UiTabNoel tab)
    {
        Visit(tab, 100);
        player.Ledger.AddResource(KeyItem, LongNight.Key, 1);
        // As many recipes as there are open slots fill the bag. The key is there so that the chest
        // has something to refuse.
        player.Ledger.AddResource(Recipes, 0, player.Device.totalSlotMaterialUnlock);
        // One of the two tabs is in front and the other isn't found, so one of these calls does
        // nothing.
        Scenes.Find<TabSpin>()?.OnClickSpin();
        Scenes.Find<TabChest>()?.OpenSingle();
        player.Game.Run(1);
        Assert.Equal("100 coins, 0 turns, 1 keys", $"{Coins} coins, {Turns} turns, {Keys} keys");
        Assert.Equal(TypeWindowInMainMenu.PopupFullSlot, Navigator.currentWindow);
    }

    /// <summary>Running sums: 0 to 10, 11 to 30, 31 to 59. One that weighs nothing never comes.</summary>
    [Fact]
    public void The_light_stops_as_often_as_a_prize_weighs()
    {
        const int draws = 60_000;
        Replace(static content => content.spinNoelEventData =
            Wheel(("Resources:Skip:1", 10), ("Resources:Skip:2", 20), ("Resources:Skip:3", 0), ("Resources:Skip:4", 30)));
        // The sums are 10, 30, 30 and 60, and a number goes to the first slot whose sum isn't
        // below it. Slot 2 adds nothing to the 30 before it and is passed over.
        var drawn = Enumerable.Range(0, draws).CountBy(static _ => WinterWheel.Draw()).ToDictionary();
        Assert.Equal([0, 1, 3], drawn.Keys.Order());
        // 60,000 draws make about 1000 for each of the 60 numbers, so slot 0 should come about
        // 11,000 times, give or take 7 percent.
        Assert.All([(0, 11), (1, 20), (3, 29)], slot => Assert.InRange(drawn[slot.Item1] / (draws / 60.0), slot.Item2 * 0.93, slot.Item2 * 1.07));
    }

    [Fact]
    public void Ten_keys_open_ten_chests()
    {
        Visit(UiTabNoel.Chest);
        var chest = Scenes.Find<TabChest>()!;
        Assert.Equal((false, false), (chest.buttonOpenSingle.On, chest.IsNotification));
        player.Ledger.AddResource(KeyItem, LongNight.Key, 11);
        // The keys went straight into the ledger, so the tab is told to look again.
        chest.Refresh();
        player.Game.Press("Open");
        player.Game.Run(0.1);
        Assert.Equal((10, true), (Keys, chest.buttonOpenMulti.On));
        // The first call takes the 10 keys; the two after it, in the same frame, find none.
        chest.OpenMulti();
        chest.OpenMulti();
        chest.OpenSingle();
        Assert.Equal((0, false, false), (Keys, chest.buttonOpenSingle.On, chest.buttonOpenMulti.On));
        Visit(UiTabNoel.Chest, killed: true);
        Assert.Equal(0, Keys);
    }

    static ItemUIShopEvent Goods(int place) => Scenes.FindAll<ItemUIShopEvent>().Single(goods => goods.goods.Place == place);

    /// <summary>Nothing is paid before he has said yes.</summary>
    void Buy(int place)
    {
        var before = Coins;
        Goods(place).OnClickBuyItem();
        player.Game.Run(1);
        Assert.Equal(before, Coins);
        // Null when the notice has nothing to agree to, as when the coins don't reach.
        if (PopupManager.Instance.controlNotification.ClickYes == null) return;
        player.Game.Press("Yes");
        player.Game.Run(1);
    }

    /// <summary>Each is sold twice, ever: what was bought in one winter is gone in the next.</summary>
    [Fact]
    public void The_stall_remembers_all_winters()
    {
        Replace(static content => content.shopNoelEventData =
            [new(Row("PetSupport:8:1", "Resources:EventCoin:100")), new(Row("KeyItem:3:1", "Resources:EventCoin:20"))]);
        Visit(UiTabNoel.Shop, 150);
        // The companion costs 100 and the key 20, so 30 of 150 coins are left. One companion is
        // enough: his button is off afterwards, though the row allows two.
        Buy(0);
        Assert.True(player.Hub.IsOwned(new(PetSupport, 8, 1)));
        Buy(1);
        Assert.Equal("30 coins, 1 keys, 1/2 left", $"{Coins} coins, {Keys} keys, {Goods(1).txtBuyCount.Text} left");
        Assert.False(Goods(0).buyButton.Object.On);
        Visit(UiTabNoel.Shop, 30, week: NextWinter, killed: true);
        Assert.Equal(("1/2", true), (Goods(1).txtBuyCount.Text, Goods(0).tickObj.On));
        Buy(1);
        Buy(1);
        Assert.Equal("10 coins, 2 keys, 0/2 left", $"{Coins} coins, {Keys} keys, {Goods(1).txtBuyCount.Text} left");
        Assert.True(Goods(1).tickObj.On);
        Assert.Contains("You need more", Notice);
    }

    /// <summary>By keys alone: what he has bought is gone from under them, and the next thing waits.</summary>
    [Fact]
    public void Keys_buy_one_thing_after_the_other()
    {
        Visit(UiTabNoel.Shop, 2000);
        player.Device.UnLockCharacter(1);
        // 1200 and then 800 coins are spent. Three presses make one purchase: ask, agree, put the
        // reward away.
        foreach (var left in (int[])[800, 0])
        {
            // The first press asks.
            player.Game.Keys("!");
            player.Game.Run(1);
            player.Game.Keys("!");
            player.Game.Run(1);
            Assert.Equal((left, true), (Coins, IsTold));
            player.Game.Keys("!");
            player.Game.Run(1);
        }
        var next = Focus.Leading!.Target!.Object.Above<ItemUIShopEvent>()!;
        Assert.Equal((2, Tints.Lacking), (next.goods.Place, next.txtPrice.Colour));
    }

    /// <summary>"Yes" lies where the price of the dearest goods was.</summary>
    [Fact]
    public void A_double_click_buys_nothing_unread()
    {
        Visit(UiTabNoel.Shop, 2000);
        var price = Goods(1).buyButton.Get<Widget>()!;
        player.Game.Tap(price);
        // The second tap comes too soon to be an answer to the question.
        player.Game.Run(0.15);
        player.Game.Tap(price);
        player.Game.Run(1);
        Assert.Equal(2000, Coins);
    }

    /// <summary>The keys stand on "Yes" already.</summary>
    [Fact]
    public void Enter_pressed_twice_buys_nothing_unread()
    {
        Visit(UiTabNoel.Shop, 2000);
        player.Game.Keys("!");
        player.Game.Run(0.15);
        Controls.Tap(Controls.Confirm);
        player.Game.Run(1);
        Assert.Equal(2000, Coins);
    }

    /// <summary>Heroes cost what the row says. Costumes are for one hero, and he may not be there.</summary>
    [Fact]
    public void Heroes_and_their_costumes_cost_coins()
    {
        Replace(static content => content.shopNoelEventData =
        [
            new(Row("Skin:2:3", "Resources:EventCoin:10")), new(Row("Hero:2:1", "Resources:EventCoin:30")),
            new(Row("Skin:-1:3", "Resources:EventCoin:10")),
        ]);
        Visit(UiTabNoel.Shop, 60);
        player.Device.UnLockCharacter(player.Hub.selectedHeroId);
        var gems = player.Has(Soul);
        // A costume may be bought before its hero is there: 60 - 10 = 50.
        Buy(0);
        Assert.Equal((50, true), (Coins, player.Hub.IsOwnedSkin(2, 3)));
        Buy(1);
        Assert.Equal((20, gems, true), (Coins, player.Has(Soul), player.Device.IsUnlockedHero(2)));
        Assert.EndsWith("has joined you!\nTo set out together, press \"New hero\" at your camp.", Notice);
        // Buying the hero again takes nothing, and Enter puts away what is open before the next
        // purchase.
        Buy(1);
        player.Game.Keys("!");
        player.Game.Run(1);
        // Hero -1 in the row stands for whoever is selected: 20 - 10 = 10.
        Buy(2);
        Assert.Equal((10, true), (Coins, player.Hub.IsOwnedSkin(player.Hub.selectedHeroId, 3)));
    }
}
