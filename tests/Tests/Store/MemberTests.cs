/*
 * Tests what membership brings: the tier that follows from the money spent, its rights, gifts and
 * daily package, and the windows and dots that tell of them. Tests reach a tier in two ways:
 * `store.Sell` goes through a purchase, while `Become` writes the sum to the device and has the
 * hub work out the tier. `KnownPrices` keeps the gem packs at fixed sums, on which the expected
 * tiers rest. Many tests then kill or reload the game, to see that goods and marks outlast it.
 */
using static Game.TypeResources;
using static Game.TypeResourcesValue;

/// <summary>Who spends money becomes a member, and has all that he is told.</summary>
public sealed class MemberTests : IDisposable
{
    /// <summary>
    /// The test framework makes a new instance for each case, so player and receipts are never
    /// shared. The store is opened in the constructor because it needs the path of the receipts.
    /// </summary>
    readonly Player player = Player.InMenu(more: new KnownPrices());
    readonly string receipts = Path.GetTempFileName();
    readonly StandIns.PracticeStore store;

    public MemberTests() => store = Till.Open(receipts);

    public void Dispose()
    {
        player.Dispose();
        File.Delete(receipts);
    }

    static ObjectDataManager Data => ObjectDataManager.Instance;

    /// <summary>
    /// Tiers count from 1 and the list from 0: tier 3 spends exactly what step 2 of the list asks.
    /// A smaller sum than before doesn't lower the tier.
    /// </summary>
    void Become(int tier)
    {
        player.Device.accumulateSpendLocal = tier == 0 ? 0 : Data.listAccumulateSpendData[tier - 1].GetRequireLocaltion();
        player.Hub.TrySetPremiumUser();
    }

    /// <summary>A new price for a heap of gems would make others members than the table says.</summary>
    [Fact]
    public void No_step_of_money_spent_is_a_thing_for_sale()
    {
        var events = DynamicDataLoader.Instance.EventData;
        // The key of a step must not be found among the products, yet has to stand in
        // `Products.Steps`.
        foreach (var step in Data.listAccumulateSpendData.Concat(events.spendNoelEventData))
            Assert.Equal((null, true), (Products.Find(step.keyIap), Products.Steps.Any(sum => sum.Id == step.keyIap)));
    }

    /// <summary>By what the store says of each step's sum. Automatic play comes with the second: all that the first pocket money and a Monday's buy isn't enough.</summary>
    [Theory]
    [InlineData("", 0)]
    [InlineData("gems_0", 1)]
    [InlineData("gems_0 gems_0 gems_0 gems_0 gems_0", 1)]
    [InlineData("gems_1 gems_0 gems_0", 1)]
    [InlineData("gems_2", 2)]
    [InlineData("gems_3", 3)]
    [InlineData("gems_4", 4)]
    [InlineData("gems_5", 5)]
    [InlineData("gems_5 gems_5", 5)]
    [InlineData("gems_5 gems_5 gems_4", 5)]
    [InlineData("gems_5 gems_5 gems_4 gems_0", 6)]
    [InlineData("gems_5 gems_5 gems_5 gems_5 gems_5 gems_5", 6)]
    public void Each_purchase_counts_at_once(string bought, int tier)
    {
        // An empty text sells nothing, which is the case of tier 0. By the known prices, gems_1
        // and twice gems_0 make 6.97 and stay at tier 1. Twice gems_5 with gems_4 makes 249.97 and
        // stays at 5, and one more gems_0 lifts it to 250.96 and tier 6.
        foreach (var product in bought.Split(' ', StringSplitOptions.RemoveEmptyEntries)) store.Sell(product);
        Assert.Equal((TypePremiumUser)tier, GameCounter.Instance.LastPremiumUser);
        Assert.Equal(tier, Data.MyPremium.id);
    }

    /// <summary>A hundred and one handfuls cost as much as the largest heap.</summary>
    [Fact]
    public void Small_purchases_add_up_to_the_coin()
    {
        // 101 times 0.99 is 99.99, exactly the price of gems_5. Rounding in the running sum must
        // not cost him the tier.
        for (var handful = 0; handful < 101; handful++) store.Sell("gems_0");
        Assert.Equal(5, Data.MyPremium.id);
    }

    public static TheoryData<string> Rights => [.. Own.Keys];

    /// <summary>Where the game itself uses the number of each right.</summary>
    static readonly Dictionary<string, Func<Player, int>> Own = new()
    {
        ["auto_mode_enable"] = player => player.Hub.IsActiveAutoMode ? 1 : 0,
        ["x_gold_forever"] = _ => Battle(static battle => (int)battle.ratioGold),
        ["x_starter_gift"] = _ => Data.listItemDaily[0].Given.value / Data.listItemDaily[0].reward.value,
        ["x_reward_video"] = player => player.Device.MultiRewardVideo,
        ["increase_material_number"] = _ => Data.MyPremium.Loot(new() { [Materials] = new() { [0] = 1 } }).allItem[0].value,
        ["can_buy_turn_revive"] = player => player.Device.slotReviveGem,
        ["can_buy_turn_in_raid"] = _ => new RaidTurns(0).ToBuy,
        ["can_buy_turn_in_survival"] = _ => SurvivalTurns(),
        ["extra_skip"] = _ => Skips(),
        ["increase_slot_inventory"] = player => player.Device.totalSlotMaterialUnlock - player.Device.slotInventoryUnlockFree,
    };

    /// <summary>
    /// Sets up the raid anew for each reading, so that the value belongs to the tier he has now.
    /// </summary>
    static int Battle(Func<DataSceneManager, int> read)
    {
        DataSceneManager.Instance.SaveDataRaid(TypeLevelMap.Normal, 0, 0);
        return read(DataSceneManager.Instance);
    }

    static int SurvivalTurns()
    {
        Menu.controlRequestServival!.ClickBuyTurnSurvival();
        var offer = PopupManager.Instance.popupBuyTurn!;
        // Pressed more often than turns are expected to be on offer, so that the label ends at the
        // most he may buy. A right far above ten would be read too low here.
        for (var press = 0; press < 10; press++) offer.Inc();
        offer.CloseWithButton();
        return int.Parse(offer.numberBuy.Text);
    }

    static int Skips()
    {
        var window = Menu.controlUISkipBattle!;
        window.SetInfoBasePVE(TypeLevelMap.Normal, 0, 0);
        window.SetValueDialogPVE();
        // What the map level allows by itself is taken off, which leaves the tier's share.
        return window.stage.maxSkip - window.stage.mapLevel.skip;
    }

    /// <summary>A card tells a right exactly where the tier has more than everybody, and the game gives what it tells.</summary>
    [Theory, MemberData(nameof(Rights))]
    public void Told_is_given(string key)
    {
        var right = Data.premiumUserLocalizes.Single(row => row.localize == key);
        // Read before any tier is set, as the measure of what a player has without membership.
        var everybody = Own[key](player);
        // Tiers have to rise, because one that is reached stays: counted downwards, every reading
        // would show the highest.
        for (var tier = 0; tier <= 6; tier++)
        {
            Become(tier);
            var given = Own[key](player);
            // If everybody has 1 and a tier gives 2, the card must tell the right and the table
            // must say 2; a tier that still gives 1 must not tell it. The tier stands in both
            // tuples only to be named when the test fails.
            Assert.Equal((tier, given > everybody, given), (tier, right.IsUnlockFeature(tier), Data.premiumUserDatas[tier].ValueOf(key)));
        }
    }

    /// <summary>
    /// `Told_is_given` runs through the keys of `Own`, so a right that only the table knows would
    /// go untried without this comparison.
    /// </summary>
    [Fact]
    public void Each_right_has_its_case() =>
        Assert.Equal(Data.premiumUserLocalizes.Select(row => row.localize).Order(), Own.Keys.Order());

    /// <summary>Goods, membership and its first gift are told in one window, whatever was bought.</summary>
    [Theory]
    [InlineData("gems_0")]
    [InlineData("hero_1")]
    [InlineData("costume_0_1")]
    [InlineData("package_0")]
    [InlineData("first_purchase")]
    [InlineData("starter_1")]
    [InlineData("squad_2")]
    [InlineData("growing_0")]
    public void A_purchase_brings_one_window(string product)
    {
        // `Windows` watches for twelve seconds, so a second window that comes late fails this as
        // well.
        store.Sell(product);
        Assert.Contains("member now", Assert.Single(Windows()));
    }

    /// <summary>Also the first purchase, which makes him a member.</summary>
    [Theory]
    [InlineData("package_0", "› Odds & ends")]
    [InlineData("hero_1", "\"New hero\" at your camp")]
    [InlineData("starter_1", "\"New hero\" at your camp")]
    [InlineData("squad_2", "\"New hero\" at your camp")]
    public void Who_buys_reads_where_it_is(string product, string place)
    {
        store.Sell(product);
        Assert.Contains(place, Assert.Single(Windows()));
    }

    /// <summary>Paid, and the program was gone: it comes with the next start, and the menu tells of it.</summary>
    [Theory]
    [InlineData("gems_0", ":soul:\u00a0200")]
    [InlineData("hero_1", "Berta")]
    [InlineData("starter_0", "For the Road")]
    [InlineData("savings_0_7day", "Acorn")]
    public void What_was_paid_before_the_end_is_told(string product, string told)
    {
        // This handler takes the place of the game's and does nothing, so the sale is in the
        // receipts but not granted.
        store.Open(Products.All, _ => { });
        store.Sell(product);
        player.Game.Kill();
        player.Game.Load(nameof(NameScene.loadingMenu));
        // The new store has to read the same receipts, or the open purchase would be lost with the
        // old one.
        IAPManager.Instance.Store = new StandIns.PracticeStore(receipts);
        player.Game.Run(4);
        // As long as no hero is chosen, nothing may be told.
        Assert.False(PopupManager.Instance.IsNotificationOpening());
        player.Hub.SelectPlayerStartGame(0);
        player.EnterMenu();
        var window = Assert.Single(Windows());
        Assert.Contains(told, window);
        Assert.Contains("member now", window);
    }

    /// <summary>What each says that comes in the next seconds. They are closed as they come.</summary>
    List<string> Windows()
    {
        var told = new List<string>();
        for (var second = 0; second < 12; second++)
        {
            player.Game.Run(1);
            // One window is closed per second. A notification goes first, and a reward window
            // behind it is read in a later round.
            if (PopupManager.Instance.IsNotificationOpening())
            {
                told.Add(PopupManager.Instance.controlNotification.txtDes.Text);
                PopupManager.Instance.CloseNotificationPopUp(false);
            }
            else if (!Menu.IsAllPopupClose)
            {
                told.Add(Menu.rewardItems!.descriptions.Text);
                Navigator.BackGlobalWindow();
            }
        }
        return told;
    }

    /// <summary>A day without a visit brings none; a clock turned back, a kill and another visit bring no second one.</summary>
    [Fact]
    public void Members_have_a_gift_each_day()
    {
        Become(3);
        var before = player.Has(Skip);
        (double, bool, int)[] visits = [(0, true, 0), (1, false, 1), (0, true, 1), (-1, false, 1), (1, true, 1), (3, true, 2)];
        // Days are added to the clock as it stands, so the visits fall on days 0, 1, 1, 0, 1 and
        // 4. Gifts are counted from the start, and each is two skips here. The leap to day 4
        // brings one gift, not three.
        foreach (var (days, killed, gifts) in visits)
        {
            player.Game.Later(TimeSpan.FromDays(days));
            if (killed) player.ReturnKilled();
            else player.Return();
            player.Hub.SelectPlayerStartGame(0);
            player.EnterMenu();
            Assert.Equal(gifts * 2, player.Has(Skip) - before);
        }
    }

    [Fact]
    public void A_tier_once_reached_stays()
    {
        Become(4);
        // Far less money than before, yet both the tier and the right that hangs on it remain.
        Become(1);
        Assert.Equal((4, 4), (Data.MyPremium.id, player.Device.slotReviveGem));
    }

    /// <summary>Price, goods and mark come together, also when the program is killed; tomorrow it is there again.</summary>
    [Fact]
    public void A_package_is_sold_once_a_day()
    {
        player.Put(Soul, 100);
        Become(2);
        foreach (var (days, left) in ((int, int)[])[(0, 80), (0, 80), (1, 60)])
        {
            player.Game.Later(TimeSpan.FromDays(days));
            player.EnterMenu();
            Navigator.OpenPopupAndKeepParent(TypeWindowInMainMenu.PremiumUser);
            player.Game.Run(0.5);
            var cards = Scenes.FindAll<UiItemPremiumUser>(hidden: true).ToDictionary(card => card.id);
            // He is of tier 2 and presses the card of tier 3 once and his own twice. That may cost
            // 20 souls in all: 100 become 80, the second round of the same day leaves 80, and the
            // next day leaves 60.
            foreach (var tier in (int[])[3, 2, 2]) cards[tier].OnClickButton();
            player.Game.Frames(1);
            player.ReturnKilled();
            Assert.Equal(left, player.Has(Soul));
        }
    }

    /// <summary>Also while he looks at it.</summary>
    [Fact]
    public void His_own_tier_wears_the_crown()
    {
        Navigator.OpenPopupAndKeepParent(TypeWindowInMainMenu.PremiumUser);
        var window = Scenes.Find<ControlUIPremiumUser>()!;
        Assert.DoesNotContain(window.crowns, static crown => crown.On);
        foreach (var (bought, tier) in ((string, int)[])[("gems_0", 1), ("gems_2", 2)])
        {
            store.Sell(bought);
            // `FindIndex` gives -1 when no crown is on, so 0 stands for none and the first crown
            // for tier 1.
            Assert.Equal(tier, 1 + window.crowns.FindIndex(static crown => crown.On));
            Assert.Single(window.crowns, static crown => crown.On);
        }
    }

    [Fact]
    public void The_line_of_keys_names_a_right()
    {
        Become(2);
        // Taken before the window opens, so that no gift of these steps still waits when the keys
        // are tried.
        foreach (var gift in SpendingRewards.Normal.Steps()) SpendingRewards.Normal.Take(gift);
        Navigator.OpenPopupAndKeepParent(TypeWindowInMainMenu.PremiumUser);
        player.Game.Run(0.5);
        player.Game.Keys("v");
        player.Game.Frames(2);
        var window = Scenes.Find<ControlUIPremiumUser>()!.Object;
        var right = window.Below<Focus>()!.Target!.Object.Get<MemberRight>()!;
        // The right under the focus and the line of keys have to name the same thing.
        Assert.Equal(("x2", "Postcards", "Postcards"), (right.amount.Text, right.name.Text, window.Below<KeyLine>()!.action.Text));
    }

    /// <summary>What is taken has its goods and its mark, or neither: then it still waits.</summary>
    [Theory, MemberData(nameof(Kills))]
    public void A_kill_leaves_both_or_neither(string taken, int frames)
    {
        // Each of the three takings needs something that waits: money spent, a savings plan and a
        // growth package. The seconds that follow let the purchases arrive before `Worth` is read,
        // or their goods would count as the gift's.
        store.Sell("gems_4");
        store.Sell("savings_0_7day");
        store.Sell("growing_0");
        player.SetLevel(10);
        player.Game.Run(6);
        var (before, (take, isMarked)) = (Worth, Takes[taken]);
        take();
        player.Game.Frames(frames);
        player.ReturnKilled();
        // After a kill with no frame in between, either outcome is right as long as goods and mark
        // agree. From one frame on, the gift has to be kept.
        Assert.Equal(isMarked(), Worth != before);
        if (frames > 0) Assert.True(isMarked());
    }

    /// <summary>
    /// The mark is a function and not a value, so that it is read from the game as loaded after the
    /// kill.
    /// </summary>
    static readonly Dictionary<string, (Action Take, Func<bool> IsMarked)> Takes = new()
    {
        ["savings"] = (
            () => Hub.ClaimInvestment(Hub.KnownInvestments.First()),
            () => !Hub.IsHaveInvestmentCanClaim()),
        ["spending"] = (
            () => SpendingRewards.Normal.Receive(Data.listAccumulateSpendData[0]),
            () => SpendingRewards.Normal.IsRewarded(Data.listAccumulateSpendData[0])),
        ["growth"] = (
            () => Data.growUpData.Claim(Data.growUpData.listRewardData[0]),
            () => Data.growUpData.IsClaimed(Data.growUpData.listRewardData[0])),
    };

    (long, long) Worth => (player.Has(Soul), player.Has(Skip));

    /// <summary>
    /// Three things to take and three moments to be killed make nine cases.
    /// </summary>
    public static TheoryData<string, int> Kills =>
        [.. from taken in Takes.Keys from frames in (int[])[0, 1, 10] select new TheoryDataRow<string, int>(taken, frames)];

    /// <summary>It comes with the purchase, and goes with the gift. What is for sale has none.</summary>
    [Fact]
    public void What_waits_has_a_dot()
    {
        player.Hub.ClampDailyReward();
        player.Hub.PostEvent(EventID.UpdateNotiEvent);
        Assert.Equal((false, false, false), Dots);
        store.Sell("savings_0_7day");
        // The savings plan lights its own dot, and its price also makes him a member, whose first
        // gift lights the other two.
        Assert.Equal((true, true, true), Dots);
        SpendingRewards.Normal.Receive(Data.listAccumulateSpendData[0]);
        // The gift puts out its two dots; that of the savings stays until the plan is claimed.
        Assert.Equal((false, false, true), Dots);
        Menu.OpenSavings();
        player.Game.Run(0.5);
        Scenes.FindAll<UiItemInvestmentClaim>().First(plan => plan.Shown).OnClickClaimButton();
        Assert.Equal((false, false, false), Dots);
    }

    static (bool Members, bool Gifts, bool Savings) Dots => (
        Menu.controlPanelLeft.buttonPremiumUser!.notification.On,
        Menu.controlPanelRight.buttons[TypeWindowInMainMenu.Event].notification.On,
        Menu.controlPanelRight.buttons[TypeWindowInMainMenu.InvestmentDaily].notification.On);

    /// <summary>Automatic play came with the first purchase, and was told as a member's for good. It goes with his copies, too.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Who_had_automatic_play_keeps_it(bool wasMember)
    {
        player.SignIn();
        if (wasMember) Become(1);
        // Set only after he has become a member, so that `Return` meets a save with membership but
        // without this flag.
        player.Device.isAutoPlayLater = false;
        player.Return();
        // The first tier alone doesn't bring automatic play, so whoever wasn't a member before
        // still has none.
        Become(1);
        Assert.Equal(wasMember, player.Hub.isActiveAutoMode);
        // The same must hold once his packed copy has been brought back.
        Copies.Bring(Copies.Packed());
        player.Game.Run(4);
        Become(1);
        Assert.Equal(wasMember, player.Hub.isActiveAutoMode);
    }

    /// <summary>It cost 4.99 before. Its present may still wait, and a copy asks what was spent.</summary>
    [Theory]
    [InlineData(4.99, false, 2)]
    [InlineData(1.99, false, 1)]
    [InlineData(4.99, true, 1)]
    public void Who_had_the_second_sign_keeps_it(double spent, bool isNew, int tier)
    {
        player.Device.accumulateSpendLocal = (float)spent;
        // Without the flag 4.99 is enough for the second tier, and with it only for the first.
        // 1.99 stays at the first even without it.
        player.Device.isAutoPlayLater = isNew;
        player.Return();
        Assert.Equal(tier, GameCounter.Instance.GetAccumulateSpentLevel());
    }

    /// <summary>Early saves only know the sum in dollars.</summary>
    [Fact]
    public void Money_spent_long_ago_still_counts()
    {
        GameCounter.Instance.AddSpendMoney(30);
        player.Return();
        player.Hub.TrySetPremiumUser();
        Assert.Equal(TypePremiumUser.Diamond, GameCounter.Instance.LastPremiumUser);
    }

    /// <summary>Who has the companion already gets something else.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Each_step_of_money_spent_pays_once(bool hasCompanion)
    {
        if (hasCompanion) player.Device.ownedPetSupport.Add(8);
        Become(4);
        // The second visit asks for every step again after a kill, and nothing may be added.
        for (var visit = 0; visit < 2; visit++)
        {
            foreach (var step in Data.listAccumulateSpendData) SpendingRewards.Normal.Receive(step);
            player.Game.Frames(1);
            player.ReturnKilled();
            Assert.Equal([0, 1, 2, 3], player.Device.rewardedListSpend);
            // The companion is there once, whether it came from the steps or was his before.
            Assert.Equal([8], player.Device.ownedPetSupport);
            // Whoever had the companion gets four more of this key in its place: 7, not 3.
            Assert.Equal(hasCompanion ? 7 : 3, player.Ledger.GetItems(KeyItem).Single(key => key.idItem == 2).count);
        }
    }
}
