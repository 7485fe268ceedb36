/*
 * Drives the two prize wheels, the weekly guests who hand out coins and keys, and a small prize
 * table of its own, and compares what the player owns before and after. Tests of the window put
 * coins in, open the wheel and call DrawOne or DrawTen; the spin starts only when the answer has
 * come, a little later. Others call LuckyWheel or a guest's steps directly, with no picture in the
 * way. The three test classes hold one Player per test, made by a field and ended by Dispose, and
 * ReturnKilled shows what had been saved.
 */
using static Game.TypeResourcesValue;

/// <summary>Whatever the picture does: a coin brings one prize, and the wheel stops at it.</summary>
public sealed class WheelTests : IDisposable
{
    readonly Player player = Player.InMenu(level: 10);

    public void Dispose() => player.Dispose();

    static LuckyPrizeData Data => ObjectDataManager.Instance.luckyprizeData;
    static ControlUILuckyPrizeWheel Window => Scenes.Find<ControlUILuckyPrizeWheel>()!;
    static RewardItems? Popup => Scenes.FindAll<RewardItems>().Find(static popup => popup.IsOpened);

    void Enter(TypeLuckyPrize wheel, int coins)
    {
        // Each wheel has a coin of its own, CoinNormal for Peasant and CoinVip for Royal, so the
        // wheel itself is asked which one to put in.
        player.Put(new LuckyWheel(wheel).Coin, coins);
        ControlUILuckyPrizeWheel.Open(wheel);
        player.Game.Run(1);
    }

    /// <summary>All that he owns, coins aside.</summary>
    string Belongings() => string.Join(' ',
        from kind in (TypeResources[])[TypeResources.Resources, TypeResources.KeyItem, TypeResources.Cards, TypeResources.Crystals,
            TypeResources.Recipes, TypeResources.FragmentRarityAccessory]
        from item in kind == TypeResources.Resources
            ? Enum.GetValues<TypeResourcesValue>().Where(static value => value is not (None or CoinNormal or CoinVip))
                .Select(value => (Id: (int)value, Count: player.Has(value)))
            : player.Ledger.GetItems(kind).Select(static item => (Id: item.idItem, Count: (long)item.count))
        where item.Count > 0
        orderby kind, item.Id
        select $"{kind}:{item.Id}:{item.Count}");

    /// <summary>
    /// Ten turns cost 9 coins: of 10 coins, 9 are left after one turn and 1 after ten.
    /// </summary>
    [Theory]
    [InlineData(TypeLuckyPrize.Peasant, false, 1)]
    [InlineData(TypeLuckyPrize.Peasant, true, 9)]
    [InlineData(TypeLuckyPrize.Royal, false, 1)]
    [InlineData(TypeLuckyPrize.Royal, true, 9)]
    public void Killed_while_it_turns_he_has_paid_once_and_won_once(TypeLuckyPrize kind, bool isMulti, int price)
    {
        Enter(kind, 10);
        var (wheel, before) = (new LuckyWheel(kind), Belongings());
        if (isMulti) Window.DrawTen();
        else Window.DrawOne();
        player.Game.RunUntil(() => Window.IsSpinning, 2);
        // Coins, prizes and luck have moved as soon as the wheel starts to spin, long before it
        // stands. The kill two frames later must find them saved together: coins without prizes
        // would cost him a turn, prizes without coins would give him one.
        var (won, luck) = (Belongings(), wheel.luckyPoint);
        Assert.Equal(10 - price, wheel.Coins);
        Assert.NotEqual(before, won);
        player.Game.Frames(2);
        player.ReturnKilled();
        Assert.Equal((10 - price, won, luck), (wheel.Coins, Belongings(), wheel.luckyPoint));
    }

    /// <summary>Pressed again and again in one frame. Any key ends the wait.</summary>
    [Theory]
    [InlineData("Return")]
    [InlineData("Escape")]
    [InlineData("Left")]
    [InlineData("B")]
    public void It_turns_once_at_a_time_and_shows_what_was_won(string key)
    {
        Enter(TypeLuckyPrize.Peasant, 5);
        for (var press = 0; press < 3; press++) Window.DrawOne();
        player.Game.RunUntil(() => Window.IsSpinning, 2);
        // The first three presses fall before the answer, these while it spins. One coin of 5 is
        // gone, and Close leaves the window open.
        Window.DrawOne();
        Window.DrawTen();
        Window.OnClickReset();
        Window.Close();
        player.Game.Frames(5);
        Assert.Equal((4L, true), (player.Has(CoinNormal), Window.IsOpened));
        // B is bound to nothing here and must end the wait like the three keys that mean
        // something.
        player.Game.Application.Input.Bindings = new("Confirm Return\nBack Escape\nHorizontal- Left");
        player.Game.Application.Input.KeyDown(key);
        player.Game.Run(1.5);
        Assert.False(Window.IsSpinning);
        // A turn of twice anglePerItem means field 2, and rounding takes away what the float is
        // off by. The result is used as an index, so the wheel has to come to rest between zero
        // and one whole turn.
        var below = (int)MathF.Round(Window.spin.slotContent.Turn.Z / Window.spin.anglePerItem);
        var (shown, given) = (Window.listItems[below].ItemData!, Popup!.items.Icons.First().ItemData!);
        Assert.Equal((shown.type, shown.value), (given.type, given.value));
    }

    /// <summary>Bright and dark stripes that pass quickly are a flicker.</summary>
    [Fact]
    public void Its_stripes_blur_while_it_is_fast()
    {
        Enter(TypeLuckyPrize.Royal, 1);
        Assert.NotEqual(Light("wheel_a"), Light("wheel_b"), 0.2f);
        Window.DrawOne();
        player.Game.RunUntil(() => Window.IsSpinning, 2);
        player.Game.Run(1);
        Assert.Equal(Light("wheel_a"), Light("wheel_b"), 0.01f);

        static float Light(string field) => Scenes.FindAll<Picture>().Find(picture => picture.Sprite == field)!.Colour.G;
    }

    [Fact]
    public void After_ten_turns_the_keys_are_ready_for_ten_more()
    {
        Enter(TypeLuckyPrize.Peasant, 20);
        // The focus is set once. The second Turn presses Enter on whatever the closed reward
        // window leaves in focus, so that must be the button for ten again. Two rounds take 18 of
        // 20 coins.
        Focus.GoTo(Window.btnTen);
        Turn();
        player.Game.RunUntil(() => Popup is { CanClose: true } && !Window.IsSpinning);
        player.Game.Keys("!");
        Turn();
        Assert.Equal(2, player.Has(CoinNormal));

        void Turn()
        {
            player.Game.Keys("!");
            player.Game.RunUntil(() => Window.IsSpinning, 2);
        }
    }

    /// <summary>The window still plays out when the server answers: he would pay, and not see what he has won.</summary>
    [Fact]
    public void It_turns_for_nobody_who_is_leaving()
    {
        Enter(TypeLuckyPrize.Peasant, 5);
        Window.DrawOne();
        // Close comes in the frame of the draw, before the answer, so here it is obeyed; once the
        // wheel spins it would be refused.
        Window.Close();
        player.Game.Run(1);
        Assert.Equal(5, player.Has(CoinNormal));
    }

    /// <summary>The royal wheel sells no coins; the other one offers some for gems, at most what he can pay.</summary>
    [Fact]
    public void Who_has_no_coin_may_buy_some()
    {
        Enter(TypeLuckyPrize.Peasant, 0);
        player.Put(Soul, 25);
        // Without a coin the draw opens the shop instead. A coin costs 10 gems, so 25 gems stop
        // the five presses at 2 coins and leave 5 gems.
        Window.DrawOne();
        player.Game.Run(0.5);
        var shop = PopupManager.Instance.popupBuyTurnHaveAds!;
        for (var press = 0; press < 5; press++) shop.Inc();
        shop.Buy();
        player.Game.Run(0.5);
        Assert.Equal((2L, 5L), (player.Has(CoinNormal), player.Has(Soul)));
        Window.Close();
        player.Game.Run(1);
        ControlUILuckyPrizeWheel.Open(TypeLuckyPrize.Royal);
        player.Game.Run(1);
        Assert.False(Window.btnOne.On || Window.btnTen.On || Window.addCoin.On);
    }

    /// <summary>Who doesn't wait for them sees them at once.</summary>
    [Fact]
    public void Other_prizes_lie_there_when_the_wheel_stands()
    {
        Enter(TypeLuckyPrize.Peasant, 1);
        var before = Shown();
        player.Game.Press("Other prizes");
        player.Game.Frames(3);
        Window.Hurry();
        Assert.NotEqual(before, Shown());

        static string Shown() => string.Join(' ', Window.listItems.Select(static field => $"{field.ItemData!.type}:{field.ItemData.id}"));
    }

    /// <summary>The server answers when he stands before the other wheel.</summary>
    [Fact]
    public void A_late_answer_turns_no_other_wheel()
    {
        // Both purses hold 5 coins, so a turn paid from either one would show.
        player.Put(CoinVip, 5);
        Enter(TypeLuckyPrize.Peasant, 5);
        Window.DrawOne();
        ControlUILuckyPrizeWheel.Open(TypeLuckyPrize.Royal);
        player.Game.Run(1);
        Assert.Equal((5L, 5L, false), (player.Has(CoinNormal), player.Has(CoinVip), Window.IsSpinning));
    }

    [Fact]
    public void Luck_grows_until_the_rare_prize_comes()
    {
        var wheel = new LuckyWheel(TypeLuckyPrize.Peasant);
        var special = Data.listPeasantPrize.FindIndex(static row => row.isSpecial);
        for (var (turn, luck) = (0, 0); turn < 2000; turn++)
        {
            var slot = wheel.Draw(1).Slots[0];
            // Three misses make 5, 10 and 15, and the rare field takes it back to 0. The count is
            // kept here on its own and compared after each draw, so a single wrong step is noticed
            // at once.
            luck = slot == special ? 0 : luck + 5;
            Assert.Equal(luck, wheel.luckyPoint);
        }
    }

    /// <summary>Even when hardly anything else can come.</summary>
    [Fact]
    public void Ten_turns_hold_the_rare_prize_once()
    {
        var wheel = new LuckyWheel(TypeLuckyPrize.Royal);
        var special = Data.listRoyalPrize.FindIndex(static row => row.isSpecial);
        for (var round = 0; round < 200; round++)
        {
            // So much luck makes the rare field win nearly every draw, and ten draws must still
            // hold it once. It is set anew each round because winning the rare prize uses the luck
            // up.
            player.Device.LuckyPointVip = 5_000_000;
            var rare = wheel.PrizeAt(special);
            var (_, prizes) = wheel.Draw(10);
            Assert.Equal((10, 1), (prizes.Count, prizes.Count(prize => prize.CompareTo(rare) == 0)));
        }
    }

    /// <summary>Whoever presses on has ended the turns before the sparks would come: none run around a wheel that stands.</summary>
    [Theory]
    [InlineData(true, 3, true)]
    [InlineData(true, 1, false)]
    [InlineData(false, 3, false)]
    public void Sparks_run_only_while_ten_turns_go_on(bool isMulti, double seconds, bool areThere)
    {
        Enter(TypeLuckyPrize.Peasant, 10);
        if (isMulti) Window.DrawTen();
        else Window.DrawOne();
        player.Game.Run(seconds);
        // Ten turns have no sparks after 1 second and have them after 3; a single turn has none
        // even then.
        Assert.Equal(areThere, Window.animaSpin.On);
        Window.Hurry();
        // Twenty looks over 4 seconds catch a late start that Hurry didn't call off. The window is
        // looked for among hidden ones, too, as it may not be in sight by then.
        for (var moment = 0; moment < 20; moment++)
        {
            player.Game.Run(0.2);
            Assert.False(Scenes.Find<ControlUILuckyPrizeWheel>(hidden: true)!.animaSpin.On);
        }
    }

    /// <summary>Enter alone uses up what is free, and then a coin.</summary>
    [Fact]
    public void Pressing_on_pays_no_gems_for_other_prizes()
    {
        Enter(TypeLuckyPrize.Peasant, 10);
        player.Put(Soul, 100);
        Focus.GoTo(Window.btnReset);
        // One press more than there are free changes. By then Enter must stand on a turn instead
        // of the change: 10 coins become 9 and the 100 gems stay.
        for (var press = 0; press <= Data.freeRefreshMax; press++)
        {
            player.Game.Keys("!");
            player.Game.Run(3);
        }
        Assert.Equal((0, 100L, 9L), (new FreeRefreshes(TypeLuckyPrize.Peasant).turnFreeReset, player.Has(Soul), player.Has(CoinNormal)));
    }

    /// <summary>Hours after each refresh, and how many are left then.</summary>
    [Fact]
    public void Other_prizes_are_free_three_times_and_each_comes_back()
    {
        player.Put(Soul, 50);
        var (wheel, free) = (new LuckyWheel(TypeLuckyPrize.Peasant), new FreeRefreshes(TypeLuckyPrize.Peasant));
        foreach (var left in (int[])[2, 1, 0])
        {
            var before = player.Device.IdSpinNormal;
            Assert.True(wheel.Refresh());
            Assert.Equal((left, 50L), (free.turnFreeReset, player.Has(Soul)));
            Assert.NotEqual(before, player.Device.IdSpinNormal);
        }
        // The fourth change costs 20 of the 50 gems.
        Assert.True(wheel.Refresh());
        Assert.Equal((0, 30L), (free.turnFreeReset, player.Has(Soul)));
        // A free change comes back every 2 hours: 5 hours bring two, and the third is 60 minutes
        // away.
        player.Game.Later(TimeSpan.FromHours(5));
        player.ReturnKilled();
        player.EnterMenu();
        Assert.Equal((2, 30L, 60), (free.turnFreeReset, player.Has(Soul), Math.Round(free.Wait.TotalMinutes)));
        // A clock set back 300 days must neither take the two away nor stretch the wait. Set 600
        // days forward, it brings the third, and then there is nothing to wait for.
        player.Game.Later(TimeSpan.FromDays(-300));
        player.EnterMenu();
        Assert.Equal((2, 60), (free.turnFreeReset, Math.Round(free.Wait.TotalMinutes)));
        player.Game.Later(TimeSpan.FromDays(600));
        player.EnterMenu();
        Assert.Equal((3, TimeSpan.Zero), (free.turnFreeReset, free.Wait));
    }
}

/// <summary>The weeks of those who keep the wheels, and of the one who has lost his keys.</summary>
public sealed class WheelWeekTests : IDisposable
{
    readonly Player player = new();

    public void Dispose() => player.Dispose();

    static DataAccount Account => Hub.dataAccount!;

    /// <summary>
    /// First throws when the guest isn't here, so GoTo has to come before it. The row is looked up
    /// on each call, so the answer fits the present week, even after a kill.
    /// </summary>
    static EventSteps Guest(LimitedEventType kind) => LimitedEvents.Now.All.First(row => row.Kind == kind && row.IsHere).Steps!;

    /// <summary>Takes all that is ready, each twice; tells what came.</summary>
    static string TakeAll(EventSteps guest) => string.Join(' ', guest.Now.Where(static step => step.IsReady).ToList()
        .SelectMany(step => new[] { guest.Take(step, step.Rewards.allItem), guest.Take(step, step.Rewards.allItem) })
        .SelectMany(static gift => gift?.allItem ?? []).Select(static item => $"{item.type}:{item.id}:{item.value}"));

    void Reach(TypePremiumUser tier)
    {
        // The list starts with the tier after None, so tier 3 is row 2, and None has no row.
        // Spending exactly the required sum must be enough for the tier.
        player.Device.accumulateSpendLocal = ObjectDataManager.Instance.listAccumulateSpendData[(int)tier - 1].GetRequireLocaltion();
        player.Hub.TrySetPremiumUser();
    }

    [Fact]
    public void The_lucky_wheel_gives_coins_each_day()
    {
        player.GoTo(2, 1);
        Assert.Equal("Resources:5:1", TakeAll(Guest(LimitedEventType.EventWheel)));
        player.Game.Frames(1);
        player.ReturnKilled();
        player.GoTo(2, 1);
        Assert.Equal("", TakeAll(Guest(LimitedEventType.EventWheel)));
        player.GoTo(2, 2);
        player.Put(CoinNormal, 9);
        new LuckyWheel(TypeLuckyPrize.Peasant).Turn(isMulti: true);
        Assert.Equal("Resources:5:1 Resources:2:2", TakeAll(Guest(LimitedEventType.EventWheel)));
        // Twelve weeks later the count and the list of taken steps start from nothing.
        player.GoTo(14, 1);
        Assert.Equal((0, 0), (Account.dataEventWheel.roll, Account.dataEventWheel.listIdReward.Count));
    }

    /// <summary>Turns, prizes and coins that he had then aren't given again.</summary>
    [Fact]
    public void The_first_week_goes_on_from_what_older_versions_counted()
    {
        // The old entries are taken over on the first visit: the day's coin and step 0 count as
        // taken, so 12 turns leave nothing to take.
        Preferences.Set("EventWheelCounterData", """{"claimedFreeTurn":true,"roll":12,"listId":[0]}""");
        Preferences.Set("EventSuperWheelCounterData", """{"roll":3,"listId":[]}""");
        player.GoTo(2, 1);
        Assert.Equal((12, ""), (Account.dataEventWheel.roll, TakeAll(Guest(LimitedEventType.EventWheel))));
        // The other wheel's 3 turns have to last until its own week comes.
        player.GoTo(8, 1);
        Assert.Equal(3, Account.dataEventSuperWheel.roll);
        // The old 12 must not come back in a later round.
        player.GoTo(14, 1);
        Assert.Equal((0, 0), (Account.dataEventWheel.roll, Account.dataEventWheel.listIdReward.Count));
    }

    /// <summary>What a tier gives is there once; who rises finds what is new.</summary>
    [Fact]
    public void The_royal_wheel_gives_coins_for_each_tier()
    {
        player.GoTo(8, 1);
        // Without a tier 2 coins are ready; Diamond adds one for each of three tiers, 5 in all.
        // The list holds the tiers taken, 0 to 3.
        Assert.Equal("Resources:6:2", TakeAll(Guest(LimitedEventType.EventSuperWheel)));
        Reach(TypePremiumUser.Diamond);
        Assert.Equal("Resources:6:3", TakeAll(Guest(LimitedEventType.EventSuperWheel)));
        Assert.Equal([0, 1, 2, 3], Account.dataEventSuperWheel.listIdFreeTurnReward);
        Assert.Equal(5, player.Has(CoinVip));
    }

    /// <summary>A tier's coins by its own card, and then the others; each comes once.</summary>
    [Fact]
    public void A_tier_can_be_taken_alone()
    {
        player.GoTo(8, 1);
        Reach(TypePremiumUser.Diamond);
        player.Visit(LimitedEventType.EventSuperWheel);
        var page = Scenes.Find<ControlTabLimitedEventWheel>()!;
        // The second claim for None and the one for Luxury, which he hasn't reached, must bring
        // nothing.
        foreach (var tier in (TypePremiumUser[])[TypePremiumUser.None, TypePremiumUser.None, TypePremiumUser.Luxury]) page.tiers[(int)tier].OnClaim();
        Assert.Equal(2, player.Has(CoinVip));
        Assert.Equal([false, true, true, true, false, false, false], page.tiers.Select(static tier => tier.buttonClaim!.On));
        Assert.Equal("Resources:6:3", TakeAll(Guest(LimitedEventType.EventSuperWheel)));
        Assert.Equal(5, player.Has(CoinVip));
    }

    /// <summary>Where the way was lie the wheel's other prizes at first, and a moment later its ten turns.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(6)]
    public void A_double_click_on_the_way_to_the_wheel_pays_nothing(int frames)
    {
        player.GoTo(8, 1);
        player.Visit(LimitedEventType.EventSuperWheel);
        player.Put(CoinVip, 10);
        player.Put(Soul, 100);
        // With no free change left, a stray press on the other prizes would cost gems, and one on
        // ten turns would cost coins. Either would show below.
        for (var free = ObjectDataManager.Instance.luckyprizeData.freeRefreshMax; free > 0; free--) new FreeRefreshes(TypeLuckyPrize.Royal).Use();
        var page = Scenes.Find<ControlTabLimitedEventWheel>()!;
        page.Choose(Guest(LimitedEventType.EventSuperWheel).Now.First(static step => step is { IsReady: false, Way: not null }).Id);
        player.Game.Run(0.5f);
        // The spot is kept before the first press, since the second must hit the same place even
        // if the button has gone.
        var way = page.buttonGo.Get<Widget>()!.Middle;
        for (var press = 0; press < 2; press++)
        {
            player.Game.Application.Input.PointerDown(7, way.X, way.Y);
            player.Game.Application.Input.PointerUp(7, way.X, way.Y);
            player.Game.Frames(frames);
        }
        player.Game.Run(1);
        Assert.Equal((true, 10L, 100L), (Scenes.Find<ControlUILuckyPrizeWheel>()!.IsOpened, player.Has(CoinVip), player.Has(Soul)));
    }

    /// <summary>What was taken comes again tomorrow, and on the last day it doesn't.</summary>
    [Theory]
    [InlineData(6, "Again in 15:00:00")]
    [InlineData(7, "Coins for today. Higher tiers get more.")]
    public void Who_has_todays_coins_reads_when_there_are_more(int day, string told)
    {
        // At 9 o'clock 15 hours are left until midnight. A second may pass meanwhile, so 14:59:59
        // is read as the same.
        player.GoTo(2, day);
        var guest = Guest(LimitedEventType.EventWheel);
        TakeAll(guest);
        Assert.Equal(told, guest.Now.First().Task.Replace("14:59:59", "15:00:00"));
    }

    /// <summary>He packs up on Sunday at midnight; his wheel stays.</summary>
    [Fact]
    public void The_keeper_leaves_before_the_players_eyes()
    {
        // GoTo counts in hours, so this starts at 23:59:55 on Sunday. 2.1 seconds later the keeper
        // is still there, and 4 seconds after that midnight has passed.
        const double seconds = 1 / 3600.0;
        player.GoTo(8, 7, 24 - 5 * seconds);
        ControlUILuckyPrizeWheel.Open(TypeLuckyPrize.Royal);
        player.Game.Run(1);
        var window = Scenes.Find<ControlUILuckyPrizeWheel>()!;
        var told = window.lbTimeEvent.Text;
        player.Game.Run(1.1);
        Assert.NotEqual(told, window.lbTimeEvent.Text);
        Assert.True(window.extra.On);
        player.Game.Run(4);
        Assert.Equal((false, false, true), (window.timeEvent.On, window.extra.On, window.luck.On));
    }

    /// <summary>From the wheel to who keeps it, and back.</summary>
    [Fact]
    public void Each_leads_to_the_other()
    {
        player.GoTo(8, 1);
        ControlUILuckyPrizeWheel.Open(TypeLuckyPrize.Royal);
        player.Game.Run(1);
        Scenes.Find<ControlUILuckyPrizeWheel>()!.OnClickExtra();
        player.Game.Run(1);
        var page = Scenes.Find<ControlTabLimitedEventWheel>()!;
        Assert.Equal("Royal Wheel", Scenes.Find<ControlUILimitedEvent>()!.title.Text);
        page.Claim();
        player.Game.Run(1);
        Scenes.FindAll<RewardItems>().Find(static popup => popup.IsOpened)!.Receive();
        player.Game.Run(1);
        page.Go();
        player.Game.Run(1);
        Assert.Equal(TypeLuckyPrize.Royal, Scenes.FindAll<ControlUILuckyPrizeWheel>().Find(static window => window.IsOpened)!.type);
    }

    [Fact]
    public void Golden_chests_count_in_the_week_of_the_lost_keys()
    {
        player.GoTo(12, 1);
        Assert.Equal("KeyItem:1:1", TakeAll(Guest(LimitedEventType.EventAlmightyKey)));
        // The last argument is the kind of chest: ten of kind 0 count nothing, one of kind 1
        // readies the next step, ten more make 11.
        QuestManager.AddValueToQuest(QuestType.OpenChest, 10, 0);
        Assert.Equal(0, Account.dataEventAlmightyKey.roll);
        QuestManager.AddValueToQuest(QuestType.OpenChest, 1, 1);
        Assert.Equal("Resources:2:2", TakeAll(Guest(LimitedEventType.EventAlmightyKey)));
        QuestManager.AddValueToQuest(QuestType.OpenChest, 10, 1);
        Assert.Equal(11, Account.dataEventAlmightyKey.roll);
    }
}

/// <summary>A wheel with a companion on it, and gems on the last field.</summary>
public sealed class OwnedPrizeTests : IDisposable
{
    /// <summary>
    /// Replaces the prize table for this test: one path and one type get the small table, and for
    /// others Load has null to give.
    /// </summary>
    sealed class WithCompanion : IAssetSource
    {
        const string Path = "Data/LuckyPrizeData";

        public IEnumerable<string> Paths => [Path];

        public object? Load(string path, Type type)
        {
            if (path != Path || type != typeof(LuckyPrizeData)) return null;
            // One loader serves two texts: asked for the table's own path it gives the prizes,
            // asked for another name the settings.
            var table = new LuckyPrizeData();
            ((ITable)table).Load(new(static name => new(name, name == Path ? Prizes : Settings), Path));
            return table;
        }

        const string Prizes = """
            id,rate,lucky,isSpecial,group_1
            0,90,0,false,PetSupport:8:1
            0,10,0,false,Resources:Soul:5
            """;

        const string Settings = """
            refreshPrice,normalCoinPrice,freeRefreshMax,coinMultiCost,timeRefreshFree
            20,10,3,9,7200
            """;
    }

    readonly Player player = new(more: new WithCompanion());

    public void Dispose() => player.Dispose();

    /// <summary>The companion comes once at most, and from then on his field holds gems and weighs as little as theirs.</summary>
    [Fact]
    public void What_he_owns_makes_room_for_gems()
    {
        LanguageManager.Instance.InitLanguage();
        var wheel = new LuckyWheel(TypeLuckyPrize.Peasant);
        Assert.Equal([90f, 10f], wheel.Chances.Select(static line => line.percent));
        player.Put(TypeResourcesValue.CoinNormal, 9);
        // At 90 percent the companion would come about nine times in ten. Here he comes once, and
        // the other nine prizes are 5 gems each.
        var won = wheel.Turn(isMulti: true)!.Prizes.allItem;
        Assert.Equal((1, 9), (won.Count(static item => item.type == TypeResources.PetSupport), won.Count(static item => item.value == 5)));
        // Both fields now hold the same 5 gems at weight 10 and are shown as one line: 10 + 10 =
        // 20.
        Assert.Equal([20f], wheel.Chances.Select(static line => line.percent));
        // New prizes mustn't bring back the companion he owns.
        Assert.True(wheel.Refresh());
        Assert.Equal(TypeResources.Resources, wheel.PrizeAt(0).type);
    }
}
