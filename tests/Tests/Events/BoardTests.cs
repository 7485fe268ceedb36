/*
 * Plays the events where prizes are drawn: the nest of eggs, the list with two things struck out,
 * and the umbrella. Visit moves the player to a week, day and hour, opens the event window and
 * picks the tab; tests then press buttons, or turn the board directly and redraw the page with
 * ShowItem. They compare the purse and the saved record before and after, also when the program is
 * killed in between. Some start a second player whose event tables were changed, as another server
 * might do. The last class checks that boards with gaps report a fault.
 */
using StandIns;
using static Game.LimitedEventType;
using static Game.TypeResourcesValue;

/// <summary>Boards of prizes: what was drawn is the player's before he sees it, once.</summary>
public sealed class BoardTests : IDisposable
{
    /// <summary>
    /// Enough that coins do not run out first: four nests cost 4 * 21 = 84, three lists 3 * 8 = 24.
    /// </summary>
    const int Eggs = 14, Coins = 200;

    /// <summary>
    /// One file for every shop opened in a test, so a shop opened later works on the same receipts
    /// as the one before.
    /// </summary>
    readonly string receipts = Path.GetTempFileName();
    Player player = new();

    public BoardTests() => LanguageManager.Instance.InitLanguage();

    public void Dispose()
    {
        player.Dispose();
        File.Delete(receipts);
    }

    /// <summary>
    /// This and the next ones are looked up at each use, because a visit after a kill or a new
    /// player may put other objects in their place.
    /// </summary>
    static ControlUILimitedEvent Window => Scenes.Find<ControlUILimitedEvent>()!;
    static DataAccount Account => Hub.dataAccount!;
    static UserDataEventSpecial List => Account.dataEventSpecial;
    static bool IsTold => SceneMainMenu.Instance.controlsUI.rewardItems!.IsOpened;

    /// <summary>
    /// The week decides which event is there. The window has to be open before its tab can be
    /// clicked, and the game runs 1.5 seconds in all, which tests close to midnight must count in.
    /// With killed the player comes back as after a program that was ended.
    /// </summary>
    void Visit(LimitedEventType kind, int week, int day = 1, double hour = 9, bool killed = false)
    {
        player.GoTo(week, day, hour, killed);
        Navigator.OpenPopupAndCloseParent(TypeWindowInMainMenu.LimitedEvent);
        player.Game.Run(1);
        Window.OnClickTab(kind);
        player.Game.Run(0.5);
    }

    PracticeStore OpenShop() => Till.Open(receipts);

    /// <summary>Another server may know more of them.</summary>
    [Fact]
    public void An_egg_has_any_colour()
    {
        // The player from the field goes before another one starts with changed tables.
        player.Dispose();
        player = new(more: new OtherEvents(static content => content.listEventGrayGacha =
        [[
            .. Enumerable.Range(0, Eggs).Select(static egg => new EventGrayGachaData(new TableRow("test", 1)
            {
                ["id"] = $"{egg}", ["rate"] = "1", ["color_id"] = "6", ["reward_0"] = "KeyItem:0:1",
            })),
        ]]));
        Visit(EventGrayGacha, 6);
        // All fourteen eggs have colour 6 here, and the last of them must still be drawn.
        Assert.True(Scenes.Find<ControlUITabLimitedEventGrayGacha>()!.itemGrays[^1].whole.Shown);
    }

    /// <summary>The light is still running when the program is killed.</summary>
    [Fact]
    public void An_egg_that_cracks_is_paid_and_won_once()
    {
        Visit(EventGrayGacha, 6);
        player.Put(CoinRed, 2);
        player.Game.Press("Crack one");
        player.Game.Run(0.5);
        Assert.False(IsTold);
        // The prize is already in the record, although the player has not been told.
        var won = Assert.Single(Account.dataEventGrayGacha.idRollAlready);
        var prize = FourteenEggs.Board.Prizes[won].rewardItems.allItem[0];
        var has = player.Ledger.GetCountItemByIdItem(prize.type, prize.id);
        // A prize with a negative id is not looked for in the purse.
        Assert.True(prize.id < 0 || has >= prize.value);
        Visit(EventGrayGacha, 6, killed: true);
        // One of two coins is gone and the prize is there once: coming back neither pays nor gives
        // again.
        Assert.Equal((1, has), (player.Has(CoinRed), player.Ledger.GetCountItemByIdItem(prize.type, prize.id)));
        Assert.Equal([won], Account.dataEventGrayGacha.idRollAlready);
        Assert.False(Scenes.Find<ControlUITabLimitedEventGrayGacha>()!.itemGrays[won].whole.Object.On);
    }

    [Theory]
    [InlineData("!")]
    [InlineData("x")]
    [InlineData(">")]
    [InlineData("Attack")]
    [InlineData("")]
    public void Any_key_ends_the_wait(string key)
    {
        Visit(EventGrayGacha, 6);
        player.Put(CoinRed, 2);
        player.Game.Keys("!");
        player.Game.Run(0.2);
        // While the light runs the window cannot be closed.
        Assert.False(Window.CanClose);
        if (key != "") player.Game.Keys(key);
        // It has no other meaning.
        else player.Game.Application.Input.KeyDown("B");
        // Five frames are far less than the light takes, so it was the key that ended it.
        player.Game.Frames(5);
        Assert.True(IsTold);
        // The key that cut the wait short did not crack a second egg.
        Assert.Equal(1, player.Has(CoinRed));
        player.Game.Run(8);
        player.Game.Keys("!");
        player.Game.Run(1);
        Assert.True(Window is { IsOpened: true, CanClose: true });
    }

    /// <summary>She leaves while the light runs. The player sees the end of it, and nothing more to crack.</summary>
    [Fact]
    public void Midnight_waits_for_the_egg()
    {
        // One second as a part of an hour, the unit in which Visit takes the time.
        const double seconds = 1 / 3600.0;
        // Starts 4 seconds before midnight. Visit uses 1.5 of them, so the 3 seconds after the
        // press lead past midnight while the light is still on.
        Visit(EventGrayGacha, 6, day: 7, hour: 24 - 4 * seconds);
        player.Put(CoinRed, 2);
        player.Game.Press("Crack one");
        player.Game.Run(3);
        Assert.Equal((false, false), (FourteenEggs.Row.IsHere, IsTold));
        player.Game.Run(4);
        Assert.True(IsTold);
        player.Game.Keys("!");
        player.Game.Run(3);
        // The tab goes only after the prize has been shown and closed.
        Assert.Null(Scenes.Find<ControlUITabLimitedEventGrayGacha>());
        Assert.Equal(1, player.Has(CoinRed));
    }

    /// <summary>Seven eggs for one coin, seven for two. A full board brings the next one along, three times.</summary>
    [Fact]
    public void Each_prize_comes_once_a_board_until_there_are_no_new_eggs()
    {
        Visit(EventGrayGacha, 6);
        player.Put(CoinRed, Coins);
        var board = FourteenEggs.Board;
        // Runs once more than MostNewBoards, for the board that is there from the start.
        for (var nest = 0; nest <= board.MostNewBoards; nest++)
        {
            // Each turn pays and changes the board, so the turns are put in a list once and not
            // counted again. Sorted, the places must be 0 to 13 without a gap or a double.
            List<int> won = [.. Enumerable.Range(0, Eggs).Select(_ => board.Turn()!.Place)];
            Assert.Equal(Enumerable.Range(0, Eggs), won.Order());
            // Seven at 1 and seven at 2 make 21, so 200 falls to 179 after the first nest and to
            // 158 after the second.
            Assert.Equal(Coins - 21 * (nest + 1), player.Has(CoinRed));
        }
        Assert.Null(board.Turn());
        Assert.False(board.BeginAnew());
        // When the event comes round again, turns, new boards and won eggs all start from nothing.
        Visit(EventGrayGacha, 18);
        Assert.Equal((0, 0, 0), (board.Progress.numberRoll, board.Progress.numberReset, board.Progress.idRollAlready.Count));
    }

    [Fact]
    public void Keys_leave_an_empty_nest()
    {
        Visit(EventGrayGacha, 6);
        player.Put(CoinRed, Coins);
        // Stops when there are no new eggs left, not for want of coins: all nests together cost 84
        // of 200.
        while (FourteenEggs.Board.Turn() != null) { }
        // Turn changes only the record, so the page has to be drawn again.
        Scenes.Find<ControlUITabLimitedEventGrayGacha>()!.ShowItem();
        // The keys must rest on a button that can be pressed, not on one that went off with the
        // last egg.
        Assert.True(Focus.Leading!.Pressed!.Get<Button>()!.On);
    }

    /// <summary>Who has too few coins for new eggs keeps them, and his eggs.</summary>
    [Fact]
    public void New_eggs_are_asked_for_and_paid()
    {
        Visit(EventGrayGacha, 6);
        player.Put(CoinRed, 5);
        FourteenEggs.Board.Turn();
        Scenes.Find<ControlUITabLimitedEventGrayGacha>()!.ShowItem();
        player.Game.Press("New eggs");
        // The first egg took 1 of 5. Asking costs nothing yet, so 4 are left while the popup names
        // a price of 3.
        Assert.Equal((4, ":coin_gray_gacha:\u00a03"), (player.Has(CoinRed), PopupManager.Instance.controlNotification.txtCoins.Text));
        player.Game.Press("Yes");
        // Yes takes the 3, counts one new board and sets the turns back to 0.
        Assert.Equal((1, 1, 0), (player.Has(CoinRed), Account.dataEventGrayGacha.numberReset, Account.dataEventGrayGacha.numberRoll));
        FourteenEggs.Board.Turn();
        Scenes.Find<ControlUITabLimitedEventGrayGacha>()!.ShowItem();
        player.Game.Press("New eggs");
        player.Game.Run(0.5);
        // With the last coin spent on an egg, the same button opens the shop instead of asking,
        // and no new board is counted.
        Assert.True(Scenes.Find<ControlUIEventGrayGachaShop>()!.IsOpened);
        Assert.Equal((0, 1), (player.Has(CoinRed), Account.dataEventGrayGacha.numberReset));
    }

    /// <summary>Coins are sold in her window, and paid when she has gone.</summary>
    [Fact]
    public void Coins_come_whenever_they_are_paid()
    {
        Visit(EventGrayGacha, 6);
        OpenShop();
        // Eight days lead out of the week of the event, so the sale below is handed over without
        // its window.
        player.Game.Later(TimeSpan.FromDays(8));
        player.EnterMenu();
        OpenShop().Sell("wonder_coins_1");
        Assert.Equal(12, player.Has(CoinRed));
        player.Game.Run(6);
        player.ReturnKilled();
        OpenShop();
        // A shop opened again on the same receipts must not hand over the 12 coins a second time.
        Assert.Equal(12, player.Has(CoinRed));
    }

    /// <summary>The shop closes behind him: who presses on cracks an egg, and pays no second time.</summary>
    [Fact]
    public void One_purchase_leads_back_to_the_eggs()
    {
        Visit(EventGrayGacha, 6);
        OpenShop();
        // There is no coin yet, so this leads to the shop and cracks nothing.
        player.Game.Press("Crack one");
        player.Game.Run(0.5);
        player.Game.Press(Products.Find("wonder_coins_0")!.PriceText);
        player.Game.Press("Yes");
        player.Game.Run(1);
        // The first key leaves the 5 coins just bought as they are, the second cracks an egg for
        // one of them.
        foreach (var coins in (int[])[5, 4])
        {
            player.Game.Keys("!");
            player.Game.Run(0.5);
            Assert.Equal(coins, player.Has(CoinRed));
        }
    }

    /// <summary>With the player's own pen: a third one is refused, and what is struck out never comes, on no board.</summary>
    [Fact]
    public void Two_things_are_struck_out_and_the_others_come()
    {
        Visit(EventSpecial, 10);
        player.Put(CoinRed, Coins);
        player.Game.Press("Give me a pen");
        // Strikes out the thing the keys rest on, which is number 0. One is not enough, so Turn
        // gives nothing and "Those two" is refused below.
        player.Game.Keys("!");
        Assert.Null(NotThoseTwo.Board.Turn());
        player.Game.Press("Those two");
        player.Game.Press("OK");
        Assert.False(List.isRemoved);
        var things = Scenes.Find<ControlUITabLimitedEventSpecial>()!.listRewardsItem;
        // Number 5 is the second one struck out. Number 2 would be the third and is refused, which
        // the OK then closes.
        things[5].OnClick();
        things[2].OnClick();
        player.Game.Press("OK");
        // A second click takes 5 off again, and now there is room for 2. That leaves 0 and 2.
        things[5].OnClick();
        things[2].OnClick();
        Assert.Equal([0, 2], List.idBlock);
        player.Game.Press("Those two");
        for (var board = 0; board < 3; board++)
        {
            List<BoardTurn> turns = [.. Enumerable.Range(0, 6).Select(_ => NotThoseTwo.Board.Turn()!)];
            // Six of eight things are left, and each comes once on every one of the three boards.
            Assert.Equal([1, 3, 4, 5, 6, 7], turns.Select(turn => turn.Place).Order());
            // The first, third and sixth turn of each board bring something besides.
            Assert.Equal([true, false, true, false, false, true], turns.Select(turn => turn.Extra != null));
        }
        Assert.Equal(Coins - 3 * 8, player.Has(CoinRed));
        Assert.Null(NotThoseTwo.Board.Turn());
        // Three boards mean two new ones, and after the third no turn is left.
        Assert.Equal(2, List.numberReset);
    }

    /// <summary>The road's first steps bring one.</summary>
    [Fact]
    public void Who_has_no_coin_is_led_to_where_one_is_earned()
    {
        Visit(EventSpecial, 10);
        (List.idBlock, List.isfirstTime, List.isRemoved) = ([0, 5], true, true);
        var list = Scenes.Find<ControlUITabLimitedEventSpecial>()!;
        // The two things were written straight into the record, without the pen, so the page has
        // to be drawn again.
        list.ShowItem();
        Scenes.Find<BoardButtons>()!.OnOpenShop();
        player.Game.Press("Go there");
        player.Game.Run(1);
        // The window stays open and only the tab changes, from the list to the steps.
        Assert.Equal((true, false, true), (Window.IsOpened, list.Shown, Scenes.Find<ControlTabLimitedEventSteps>()!.Shown));
    }

    /// <summary>The puppet that has one fights nobody below level 100.</summary>
    [Theory]
    [InlineData(99, false)]
    [InlineData(100, true)]
    public void Nobody_is_led_to_a_coin_that_he_cannot_earn(int level, bool isLed)
    {
        // Both rows have a first visit a year back, so only the level decides whether the shop's
        // button to a giver is on.
        player.Hub.dataCreatePlayer!.firstTimeEnterGame = new(Clock.Utc.AddYears(-1));
        player.SetLevel(level);
        Visit(EventSpecial, 10);
        Scenes.Find<BoardButtons>()!.OnOpenShop();
        Assert.Equal(isLed, Scenes.Find<ControlUIEventGrayGachaShop>()!.buttonGiver.Object.On);
    }

    /// <summary>Nobody sells fortune coins: where a new list costs them, the purse shows them without a way to more.</summary>
    [Fact]
    public void The_purse_holds_what_a_new_list_costs()
    {
        player.Dispose();
        // A new list costs 2 CoinVip here instead of the usual coins.
        player = new(more: new OtherEvents(static content => content.listEventSpecialReset =
            [[new(new TableRow("test", 1) { ["id"] = "0", ["price"] = "Resources:CoinVip:2" })]]));
        LanguageManager.Instance.InitLanguage();
        Visit(EventSpecial, 10);
        NotThoseTwo.Record.isfirstTime = true;
        player.Put(CoinVip, 3);
        Scenes.Find<ControlUITabLimitedEventSpecial>()!.buttons.Show();
        player.Put(CoinRed, 8);
        // News of the other coin must not overwrite the purse: it still shows the 3 CoinVip and
        // not the 8 CoinRed.
        player.Ledger.PostEvent(EventID.ChangeGrayGacha);
        var purse = Scenes.Find<BoardButtons>()!;
        Assert.Equal(("3", "coin_vip", false), (purse.coins.Text, purse.coin.Sprite, purse.more.Object.On));
    }

    [Fact]
    public void Another_server_may_sell_one_pack_of_coins()
    {
        player.Dispose();
        player = new(more: new OtherEvents(static content => content.listeventGrayGachaShop = content.listeventGrayGachaShop[..1]));
        LanguageManager.Instance.InitLanguage();
        Visit(EventSpecial, 10);
        Scenes.Find<BoardButtons>()!.OnOpenShop();
        player.Game.Run(1);
        var shop = Scenes.Find<ControlUIEventGrayGachaShop>()!;
        // With one row in the table the place for the second pack is switched off, not filled from
        // a row that is not there.
        Assert.Equal((true, false), (shop.itemShop1.Object.On, shop.itemShop2.Object.On));
    }

    /// <summary>The thing, then what the first turn brings besides, and the list again. That turn is free: he has chosen, so he draws.</summary>
    [Fact]
    public void All_that_a_draw_brings_is_told()
    {
        Visit(EventSpecial, 10);
        // Without a coin, only a free turn can bring anything.
        player.Put(CoinRed, 0);
        (List.idBlock, List.isfirstTime, List.isRemoved) = ([0, 5], true, true);
        Scenes.Find<ControlUITabLimitedEventSpecial>()!.ShowItem();
        player.Game.Press("Draw one");
        // Two messages follow one another, and the key that closes the first leads to the second.
        foreach (var told in (string[])["You have received", "And this, for coming back so often"])
        {
            player.Game.Run(3);
            Assert.Equal((true, told), (IsTold, SceneMainMenu.Instance.controlsUI.rewardItems!.descriptions.Text));
            player.Game.Keys("!");
        }
        player.Game.Run(1);
        Assert.Equal((false, true), (IsTold, Window.IsOpened));
        Assert.Equal(0, player.Has(CoinRed));
    }

    /// <summary>Another server says that the second, fourth and sixth turn bring more.</summary>
    [Fact]
    public void A_table_may_say_which_turns_bring_more()
    {
        player.Dispose();
        // The rows are out of order on purpose: the page must still show 2, 4, 6, and the turns
        // must follow the numbers and not the order of the rows.
        player = new(more: new OtherEvents(static content => content.listEventSpecialAccumulateNumber =
            [[.. ((string[])["4", "2", "6"]).Select(static turn => new EventSpecialAccumulateNumberData(new TableRow("test", 1) { ["id"] = turn }))]]));
        Visit(EventSpecial, 10);
        player.Put(CoinRed, 1000);
        (List.idBlock, List.isfirstTime, List.isRemoved) = ([0, 5], true, true);
        Scenes.Find<ControlUITabLimitedEventSpecial>()!.ShowItem();
        Assert.Equal(["2", "4", "6"], Scenes.Find<UIAccumulateEventSpecial>()!.numbers.Select(static number => number.Text));
        Assert.Equal([false, true, false, true], Enumerable.Range(0, 4).Select(static _ => NotThoseTwo.Board.Turn()!.Extra != null));
        Assert.Equal([0, 2], List.idClaim);
    }

    /// <summary>It is settled before it turns, and never turns twice.</summary>
    [Fact]
    public void The_umbrella_stops_where_it_was_to_stop()
    {
        Visit(EventWeekendOffer, 3, day: 5);
        player.Game.Press("Turn it");
        player.Game.Run(1);
        // One second after the press the result is already in the record, one of eight places from
        // 0 to 7.
        var won = Account.dataEventWeekendOffer.idBundleSpin;
        Assert.InRange(won, 0, 7);
        Visit(EventWeekendOffer, 3, day: 6, killed: true);
        Assert.True(Scenes.Find<OfferCard>()!.Shown);
        // After a kill and a day later the offer still stands, and another turn gives -1 and
        // leaves the record alone.
        Assert.Equal(-1, Umbrella.Turn());
        Assert.Equal(won, Account.dataEventWeekendOffer.idBundleSpin);
    }

    /// <summary>Testers read what turns would cost: more each time, and each day anew. A player's turn is free.</summary>
    [Fact]
    public void Only_testers_see_a_price_on_the_umbrella()
    {
        Visit(EventWeekendOffer, 3, day: 5);
        Assert.Equal("", Price());
        player.Hub.isTest = true;
        Assert.Equal("-50", Price());
        player.Game.Press("Turn it");
        player.Game.Run(20);
        Assert.Equal("-100", Price());
        // Opens the window by hand instead of with Visit, which would set the week and day itself.
        // One day later the price must be back at 50.
        player.Game.Later(TimeSpan.FromDays(1));
        player.EnterMenu();
        player.Game.Run(1);
        Navigator.OpenPopupAndCloseParent(TypeWindowInMainMenu.LimitedEvent);
        player.Game.Run(1);
        Window.OnClickTab(EventWeekendOffer);
        Assert.Equal("-50", Price());

        static string Price()
        {
            // Takes back the result, so that the page offers a turn again and shows its price. The
            // count of turns stays, which is why the price rises from 50 to 100.
            Account.dataEventWeekendOffer.idBundleSpin = -1;
            // Looks among hidden pages too, as the tab may not be shown at this moment.
            var page = Scenes.FindAll<ControlUITabLimitedEventWeekendOffer>(hidden: true)[0];
            page.ShowItem();
            return page.txtPrice.Text;
        }
    }

    /// <summary>Bought in the store while no window is open; by somebody who has got the companion meanwhile; or paid long ago.</summary>
    [Theory]
    [InlineData("umbrella_4", 4, false, 3, 2, 5, 4)]
    [InlineData("umbrella_7", 7, true, 3, 4, 4, 7)]
    [InlineData("umbrella_instead_0", 7, true, 3, 4, 4, 0)]
    [InlineData("umbrella_4", 2, false, 27, 2, 5, -1)]
    public void What_the_umbrella_sold_is_handed_over(string product, int won, bool hasCompanion, int week, int key, int keys, int marked)
    {
        Visit(EventWeekendOffer, week, day: 5);
        // No window is open when the sale comes in, so the goods must not depend on one.
        Navigator.CloseToNonePopup();
        Account.dataEventWeekendOffer.idBundleSpin = won;
        // The same companion that place 7 of the umbrella holds; its owner gets 4 keys for it.
        if (hasCompanion) player.Hub.SetPetSupportOwned(8);
        OpenShop().Sell(product);
        Assert.Equal(keys, player.Ledger.GetCountItemByIdItem(TypeResources.KeyItem, key));
        // The offer is marked as bought only if it belongs to what was won. In the last row
        // umbrella_4 is paid while 2 was won: the keys are handed over, but the mark stays at -1.
        Assert.Equal(marked, Account.dataEventWeekendOffer.idBundle);
    }

    /// <summary>What the player has already lies there as something else, or, without anything else, as itself.</summary>
    [Fact]
    public void Who_has_the_companion_is_offered_keys()
    {
        Visit(EventWeekendOffer, 3, day: 5);
        Account.dataEventWeekendOffer.idBundleSpin = 7;
        Assert.Equal(TypeResources.PetSupport, Umbrella.Offer!.rewardData.allItem[0].type);
        player.Hub.SetPetSupportOwned(8);
        Assert.Equal(TypeResources.KeyItem, Umbrella.Offer!.rewardData.allItem[0].type);
        var alone = new EventWeekendOfferData(new("test", 1)
        {
            ["id"] = "0", ["id_override"] = "", ["price"] = "1", ["reward_0"] = "PetSupport:8:1", ["idStoreAndroid"] = "", ["rate"] = "1",
        }, null);
        // It names nothing to take its place, so it stays itself even for a player who owns the
        // companion.
        Assert.Same(alone, alone.ForNow);
        // Bought itself, it stays there.
        (Account.dataEventWeekendOffer.idBundle, Account.dataEventWeekendOffer.isBuyOrigin) = (7, true);
        // isBuyOrigin tells that the companion itself was bought here, so owning it no longer
        // turns the offer into keys.
        Assert.Equal(TypeResources.PetSupport, Umbrella.Offer!.rewardData.allItem[0].type);
    }

    /// <summary>Content from outside may leave open whose costume it is.</summary>
    [Fact]
    public void A_costume_for_the_selected_hero_is_sold_once()
    {
        // The -1 stands for the hero who is selected, so name, ownership and goods depend on who
        // that is when they are asked for.
        var offer = new EventWeekendOfferData(new("test", 1)
        {
            ["id"] = "0", ["price"] = "1", ["reward_0"] = "Skin:-1:7", ["idStoreAndroid"] = "umbrella_0", ["rate"] = "1",
        }, null);
        Assert.Equal(("Scarecrow", false), (offer.Product!.Name(), offer.IsOwned));
        player.Ledger.ReceiveItem(offer.Product.Goods(), "", "", isBuy: true);
        Assert.True(offer.IsOwned);
        // Halvard has no such costume, and would pay for nothing.
        player.Hub.CreateHero(5, "Halvard");
        player.Hub.SelectPlayerStartGame(1);
        Assert.True(offer.Product.IsGone!());
        // Paid before the program ended, it waits until somebody is selected.
        player.Hub.LoadPlayerCreated();
        // With nobody selected the goods still hold the costume, so the purchase is not lost.
        Assert.Single(offer.Product.Goods().allItem);
    }

    /// <summary>So the wall says.</summary>
    [Theory]
    [InlineData("eggs", 14)]
    [InlineData("list", 6)]
    [InlineData("umbrella", 8)]
    [InlineData("lamps", WinterWheel.Slots)]
    public void Each_is_as_likely_as_the_next(string board, int places)
    {
        const int each = 2000;
        // Two of eight are struck out, which leaves the list the six places its row expects.
        List.idBlock = [0, 7];
        Func<int> draw = board switch
        {
            "eggs" => FourteenEggs.Board.Draw, "list" => NotThoseTwo.Board.Draw, "lamps" => WinterWheel.Draw, _ => Umbrella.Draw,
        };
        // Draw only picks a place. It takes no coin and marks nothing as won, so it can be called
        // thousands of times on one board.
        var shares = Enumerable.Range(0, places * each).Select(_ => draw()).CountBy(static place => place).ToList();
        Assert.Equal(places, shares.Count);
        // Each place must come 1800 to 2200 times. With 14 places chance alone spreads the counts
        // by about 43, so a fair draw very seldom leaves these limits.
        Assert.All(shares, static share => Assert.InRange(share.Value, each * 0.9, each * 1.1));
    }
}

/// <summary>Content may come from outside: a board with a gap stays away.</summary>
public class BoardContentTests
{
    /// <summary>
    /// Read after the player has started, so that the rows stand on the tables of that player.
    /// </summary>
    static LiveEvent[] Boards => [FourteenEggs.Row, NotThoseTwo.Row, Umbrella.Row];

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_board_that_lacks_something_does_not_come(bool lacks)
    {
        using var player = new Player(more: new OtherEvents(content =>
        {
            // The run without gaps shows that the usual tables have no fault, so a fault in the
            // other run comes from what is taken out below.
            if (!lacks) return;
            // One gap for each board: the nest loses its first egg, the list all turns that bring
            // more, and the umbrella everything that could take the place of an offer.
            content.listEventGrayGacha = [[.. content.listEventGrayGacha[0].Skip(1)]];
            content.listEventSpecialAccumulate = [[]];
            content.eventWeenkendPackOfferOverride = [];
        }));
        Assert.All(Boards, board => Assert.Equal(lacks, board.Fault() != ""));
    }
}
