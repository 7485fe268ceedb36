/*
 * Opens chests through their cards in the main menu, or chest and fragment items from the bag, and
 * checks what was paid against what was found. Most tests build a player with With, open the chest
 * tab through Jewels and only then ask for a Card, and they let frames or seconds pass before they
 * read the result. The ledger holds the counts, so several tests note what is there beforehand and
 * compare. Videos and the times of free chests are shared state and are set before the tab opens.
 * The draw tests leave the cards alone and call ChestDraws directly.
 */
using static Game.TypeResources;
using static InMenu;

/// <summary>What chests cost, and what they hold.</summary>
public class ChestTests
{
    static AccessoriesData Tables => ObjectDataManager.Instance.accessoriesData;

    /// <summary>
    /// The number is a place in the order in which the scene lists its cards, and the tests use the
    /// same number as the id of the key and as the index of the free openings. Another order of the
    /// cards would make the tests open the wrong chest.
    /// </summary>
    static UIItemChest Card(int chest) => Scenes.FindAll<UIItemChest>()[chest];

    /// <summary>By keys, by gems, or not at all. A silver chest costs 15, a golden one 50, ten of them 135 and 450.</summary>
    [Theory]
    [InlineData(0, false, 0, 100, 0, 85)]
    [InlineData(0, false, 2, 100, 1, 100)]
    [InlineData(0, true, 9, 500, 9, 365)]
    [InlineData(0, true, 12, 500, 2, 500)]
    [InlineData(1, false, 0, 49, 0, 49)]
    [InlineData(1, true, 3, 449, 3, 449)]
    public void A_chest_takes_its_price_and_gives_at_once(int chest, bool ten, int keys, int gems, int keysLeft, int gemsLeft)
    {
        using var player = With(new Item(KeyItem, chest, keys));
        // Adds the difference, which may be negative, so the player has exactly the wanted gems
        // whatever he began with: from 40 to 100 it adds 60.
        player.Ledger.AddResource(Resources, Gems, gems - player.Ledger.GetResourceSoul);
        player.Jewels(() => Menu.controlAccessory!.OnClickTabChest());
        var before = player.Ledger.GetItems(Materials).Sum(item => item.count) + player.Ledger.GetItems(Recipes).Count;
        // Nine keys do not count towards ten chests: they stay and 135 gems go, 500 to 365. With
        // twelve keys ten go, two stay and the gems are untouched. With 49 or 449 gems one is
        // missing, and nothing may happen.
        if (ten) Card(chest).RequestOpenMultiChest();
        else Card(chest).RequestOpenSingleChest();
        player.Game.Frames(2);
        // A price from a hundred gems on, like the 135 here, is asked about first, while 15 gems
        // go without a question; so Yes is pressed just where one is open.
        if (PopupManager.Instance.IsNotificationOpening()) player.Game.Press("Yes");
        player.Game.Frames(2);
        // The counts below are read after this call, so a find has to be in the ledger to stay and
        // not just shown in the window.
        player.ReturnKilled();
        var found = player.Ledger.GetItems(Materials).Sum(item => item.count) + player.Ledger.GetItems(Recipes).Count - before;
        // Derived from the expected numbers and not from the game: where neither keys nor gems go
        // down, nothing may be found either.
        var paid = keysLeft < keys || gemsLeft < gems;
        Assert.Equal((keysLeft, gemsLeft, paid), (player.Count(KeyItem, chest), player.Ledger.GetResourceSoul, found > 0));
    }

    /// <summary>Whatever becomes of the window that shows it.</summary>
    [Fact]
    public void What_was_paid_for_comes_without_its_window()
    {
        using var player = With(new Item(KeyItem, 0, 1));
        player.Jewels(() => Menu.controlAccessory!.OnClickTabChest());
        // Has to be announced before the chest is opened, since the null set below makes the
        // window fail on purpose.
        player.Game.Expect("NullReferenceException");
        Menu.openChestOpenUI!.openChest = null!;
        Card(0).RequestOpenSingleChest();
        player.Game.Frames(2);
        // Nothing was counted beforehand, so this relies on a bag that starts without materials
        // and recipes.
        Assert.Equal((0, true), (player.Count(KeyItem, 0), player.Ledger.GetItems(Materials).Count + player.Ledger.GetItems(Recipes).Count > 0));
    }

    /// <summary>
    /// Room is a condition for paying: the key is still there, and the window about full slots is
    /// up instead of the chest.
    /// </summary>
    [Fact]
    public void A_full_bag_costs_nothing()
    {
        using var player = With(new Item(KeyItem, 0, 1));
        // As many recipes as the bag has unlocked slots, so no slot is left for a find.
        player.Ledger.AddResource(Recipes, 0, player.Device.totalSlotMaterialUnlock);
        player.Jewels(() => Menu.controlAccessory!.OnClickTabChest());
        Card(0).RequestOpenSingleChest();
        player.Game.Frames(2);
        Assert.Equal((1, TypeWindowInMainMenu.PopupFullSlot), (player.Count(KeyItem, 0), Navigator.currentWindow));
    }

    /// <summary>Nobody leaves before the lid is open; then Enter does.</summary>
    [Fact]
    public void Keys_alone_open_a_chest_and_leave_it()
    {
        using var player = With(new Item(KeyItem, 0, 1));
        player.Jewels(() => Menu.controlAccessory!.OnClickTabChest());
        player.Game.Keys("!");
        var window = Menu.openChestOpenUI!;
        // Both keys come too early, while the lid is still closed, and must leave the window open.
        // Two seconds later the same "!" closes it and leads back to the jewels.
        player.Game.Keys("x !");
        Assert.True(window.IsOpened);
        player.Game.Run(2);
        player.Game.Keys("!");
        Assert.Equal((false, TypeWindowInMainMenu.Accessories), (window.IsOpened, Navigator.currentWindow));
    }

    /// <summary>He has more keys, and opens one after another.</summary>
    [Fact]
    public void A_find_is_taken_as_soon_as_it_is_seen()
    {
        using var player = With(new Item(KeyItem, 0, 1));
        player.Jewels(() => Menu.controlAccessory!.OnClickTabChest());
        player.Game.Keys("!");
        // Far less than the two seconds other tests wait: if the find took longer to appear, the
        // second press would come too early and the window would stay open.
        player.Game.Run(0.6);
        player.Game.Keys("!");
        Assert.False(Menu.openChestOpenUI!.IsOpened);
    }

    /// <summary>
    /// Guards the scale of an icon that is hidden and shown again: the size is noted, another
    /// window takes the place of this one, and after the return it has to be the same.
    /// </summary>
    [Fact]
    public void A_single_find_is_as_large_after_a_look_at_where_there_are_more()
    {
        using var player = With(new Item(KeyItem, 0, 1));
        player.Jewels(() => Menu.controlAccessory!.OnClickTabChest());
        player.Game.Keys("!");
        player.Game.Run(2);
        // Single throws unless exactly one icon is there, so this also checks that one chest shows
        // one find.
        var find = Menu.openChestOpenUI!.items.Icons.Single();
        var size = find.face.Scale;
        // The parent is not kept, so the chest window goes away beneath this one, and the find is
        // not shown again until "x" brings it back.
        Menu.controlUIOptain!.Open(find.ItemData!.type, find.ItemData.id, keepsParent: false);
        player.Game.Run(0.5);
        Assert.False(find.Shown);
        player.Game.Keys("x");
        player.Game.Run(0.5);
        Assert.Equal((true, size), (find.Shown, find.face.Scale));
    }

    /// <summary>He presses on to get finds and questions out of the way. Keys have no other use, but gems do.</summary>
    [Theory]
    [InlineData(0, false, 0, 15)]
    [InlineData(0, false, 3, 0)]
    [InlineData(0, true, 0, 0)]
    [InlineData(3, false, 0, 0)]
    [InlineData(3, true, 0, 0)]
    public void Enter_never_buys_chest_after_chest(int card, bool ten, int keys, int spent)
    {
        // Gems for far more chests than the rows expect to be bought, so it is not an empty purse
        // that ends the buying.
        using var player = With(new(KeyItem, 0, keys), new(Resources, Gems, 50_000));
        player.Jewels(() => Menu.controlAccessory!.OnClickTabChest());
        var gems = player.Ledger.GetResourceSoul;
        // Without a key, Enter buys one silver chest for 15 gems and no second one. Three keys are
        // used up one after another, and no gem follows them. For ten at once, and on card 3,
        // Enter alone spends nothing.
        Focus.GoTo(ten ? Card(card).buttonOpenMultiByGem : Card(card).SingleButton);
        player.Game.KeepPressingEnter();
        Assert.Equal((0, spent), (player.Count(KeyItem, card), gems - player.Ledger.GetResourceSoul));
    }

    /// <summary>Silver costs 15 and 135, gold 50 and 450.</summary>
    [Theory]
    [InlineData(0, false, "")]
    [InlineData(0, true, "Silver Chest: open ten of them for :soul:\u00a0135")]
    [InlineData(3, false, "Legendary Chest: open it for :soul:\u00a0300")]
    public void From_a_hundred_gems_on_he_is_asked(int card, bool ten, string question)
    {
        using var player = With(new Item(Resources, Gems, 1000));
        player.Jewels(() => Menu.controlAccessory!.OnClickTabChest());
        var gems = player.Ledger.GetResourceSoul;
        if (ten) Card(card).RequestOpenMultiChest();
        else Card(card).RequestOpenSingleChest();
        player.Game.Frames(2);
        var asked = PopupManager.Instance.IsNotificationOpening();
        // An empty question stands for none: then the gems must have gone at once, while an open
        // question must not have cost anything yet. So 15 passes unasked, and 135 and 300 wait for
        // an answer.
        Assert.Equal((question != "", question != ""), (asked, gems == player.Ledger.GetResourceSoul));
        if (asked) Assert.StartsWith(question, PopupManager.Instance.controlNotification.txtDes.Text);
    }

    /// <summary>The button for gems comes to the place of the one he has pressed, with his last key or for nothing.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(0)]
    public void Who_clicks_on_is_asked_before_the_first_gems(int keys)
    {
        using var player = With(new(KeyItem, 0, keys), new(Resources, Gems, 1000));
        AdvertisementManager.Instance.Videos = new Videos();
        // Without a key the first chest is to be the free one, whose wait of 1800 seconds is over
        // by one.
        if (keys == 0) OpenedFree(0, 1801);
        player.Jewels(() => Menu.controlAccessory!.OnClickTabChest());
        var gems = player.Ledger.GetResourceSoul;
        Assert.Equal((false, 0), Open());
        // A price of 15 is not asked about by itself; here it is, because it would be the first
        // gems after a chest that cost none.
        Assert.Equal((true, 0), Open());
        player.Game.Press("Yes");
        player.Game.Frames(2);
        // The answer holds for the next chest too: 15 for the confirmed one and 15 for this one
        // make 30, as Open counts from the start and not per call.
        Assert.Equal((false, 30), Open());

        (bool IsAsked, long Spent) Open()
        {
            Card(0).RequestOpenSingleChest();
            player.Game.Frames(Videos.Frames);
            return (PopupManager.Instance.IsNotificationOpening(), gems - player.Ledger.GetResourceSoul);
        }
    }

    /// <summary>The free one waits for its time, and golden ones open so once a day, also for who comes earlier than the day before, or the next morning.</summary>
    [Theory]
    [InlineData(0, 1801, 0, true)]
    [InlineData(0, 1795, 0, false)]
    [InlineData(0, 1801, 9, true)]
    [InlineData(1, 86401, 0, true)]
    [InlineData(1, 72000, 0, true)]
    [InlineData(1, 32400, 0, true)]
    [InlineData(1, 86401, 1, false)]
    [InlineData(2, 999999, 0, false)]
    public void Some_chests_are_free_now_and_then(int chest, int secondsAgo, int openedToday, bool free)
    {
        using var player = With();
        AdvertisementManager.Instance.Videos = new Videos();
        OpenedFree(chest, secondsAgo);
        // For silver, nine openings today do not matter: 1801 seconds are enough and 1795 are not.
        // For gold the day's count decides: with none today nine hours, 32400 seconds, are enough,
        // while after one even a whole day is not. Chest 2 is not free even after 999999 seconds.
        player.Device.chestFreeOnday[chest] = openedToday;
        player.Jewels(() => Menu.controlAccessory!.OnClickTabChest());
        Assert.Equal(free, Card(chest).buttonFree.Object.On);
    }

    /// <summary>Half an hour less the time in the menu.</summary>
    [Fact]
    public void A_new_chest_waits_since_the_menu_was_there()
    {
        using var player = With();
        AdvertisementManager.Instance.Videos = new Videos();
        player.Game.Run(20);
        player.Jewels(() => Menu.controlAccessory!.OnClickTabChest());
        // Half an hour less the 20 seconds is 29:40, and opening the tab takes a little more, so
        // the text has to lie within 29:30 to 29:39. Longer waits before this line would leave
        // that range.
        Assert.Contains("29:3", Card(0).timeToFree.Text);
    }

    /// <summary>
    /// Dates the last free opening back from the game's clock, under a key that ends in the number
    /// of the chest. The tests call it before the tab opens, so that the cards find the record when
    /// they are shown.
    /// </summary>
    static void OpenedFree(int chest, int secondsAgo) =>
        Preferences.SetRecord(UtilityGame.KeyTimeToChestFree + chest, new TimeInGame(Today.Now.AddSeconds(-secondsAgo)));

    /// <summary>With a key in the bag: a video saves it, and where there is none the key opens the chest.</summary>
    [Theory]
    [InlineData(true, true, 1, true)]
    [InlineData(true, false, 1, false)]
    [InlineData(false, false, 0, true)]
    public void A_video_opens_a_free_chest(bool ready, bool seen, int keysLeft, bool opened)
    {
        using var player = With(new Item(KeyItem, 0, 1));
        AdvertisementManager.Instance.Videos = new Videos(ready, seen);
        OpenedFree(0, 1801);
        player.Jewels(() => Menu.controlAccessory!.OnClickTabChest());
        // Pressed without moving, so the focus has to be on the first chest when the tab opens. A
        // video seen to its end saves the key and opens the chest; one broken off saves the key
        // but opens nothing; with none ready the key goes.
        player.Game.Keys("!");
        player.Game.Frames(Videos.Frames);
        Assert.Equal((keysLeft, opened), (player.Count(KeyItem, 0), Menu.openChestOpenUI!.IsOpened));
        Assert.Equal(ready && !seen, Card(0).buttonFree.Object.On);
    }

    /// <summary>Shares of 4000 draws, against the weights of the table.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(4)]
    public void Draws_follow_the_table(int chest)
    {
        const int draws = 4000;
        using var player = With();
        // A fixed seed gives the same draws on each run, so the tolerance below does not fail by
        // chance now and then.
        Dice.Seed(7);
        var crate = Tables.CratesDataDict[chest];
        // ToList draws once; without it each count below would run the query again and draw
        // another 4000.
        var found = Enumerable.Range(0, draws).Select(_ => ChestDraws.RandomSingleItem(crate)).ToList();
        var total = crate.rateSingle.Sum(drop => drop.rate);
        foreach (var kind in crate.rateSingle.GroupBy(drop => (drop.itemRange.type, AccessoriesHelper.GetRarity(drop.itemRange.type, drop.itemRange.id))))
        {
            // Weights need not add up to 1: 30 out of 120 is a share of 0.25, and then 880 to 1120
            // of the 4000 draws are accepted.
            var share = kind.Sum(drop => drop.rate) / total;
            var drawn = found.Count(item => (item.type, AccessoriesHelper.GetRarity(item.type, item.id)) == kind.Key) / (double)draws;
            Assert.InRange(drawn, share - 0.03, share + 0.03);
        }
        // Each find must match a line of the table, with a value inside its range. Where the
        // second value is below the first, Max leaves the first as the one value allowed.
        Assert.All(found, item => Assert.Contains(crate.rateSingle, drop => (drop.itemRange.type, drop.itemRange.id) == (item.type, item.id) && item.value >= drop.itemRange.valueRange.firstValue && item.value <= Math.Max(drop.itemRange.valueRange.firstValue, drop.itemRange.valueRange.secondValue)));
    }

    /// <summary>Even where hardly anything else is in them.</summary>
    [Fact]
    public void Ten_chests_hold_at_most_two_relics()
    {
        using var player = With();
        var relic = Tables.listRecipesData.Find(recipe => AccessoriesHelper.GetRarity(Recipes, recipe.id) == RarityType.RELIC)!.id;
        // The relic has 1000 of 1001 parts, so without a limit nearly every draw would be one.
        var crate = new CrateData { rateMulti = [new(new ItemRange($"Recipes:{relic}:1"), 1000), new(new ItemRange("Materials:0:1:3"), 1)] };
        // The most out of twenty rounds has to be exactly two, which shows that the limit is kept
        // and also that it is reached.
        var most = Enumerable.Range(0, 20).Max(_ => ChestDraws.RandomMultiItem(crate).Count(item => item.type == Recipes));
        Assert.Equal(2, most);
    }

    /// <summary>It tells how much is in it, and it was paid for.</summary>
    [Fact]
    public void A_sack_of_gold_needs_no_room()
    {
        using var player = With(new Item(ChestItem, 4, 1));
        player.Ledger.AddResource(Recipes, 0, player.Device.totalSlotMaterialUnlock);
        player.Device.bonusLevelUp = 12;
        // Starting from zero, the gold at the end is the sack's own, and it must be the 9600 that
        // the text promised.
        player.Put(TypeResourcesValue.Gold, 0);
        Menu.popupInventoryController!.Open(player.Ledger.GetItems(ChestItem)[0]);
        Assert.Equal(":coin:\u00a09600", Menu.popupInventoryController.txtStat.Text);
        player.Game.Press("Open");
        player.Game.Run(0.5);
        Assert.Equal((0, 9600), (player.Count(ChestItem, 4), player.Has(TypeResourcesValue.Gold)));
    }

    /// <summary>Three boxes: three draws, one window. A bag without room keeps them shut, and the player is led there.</summary>
    [Theory]
    [InlineData(3, 0)]
    [InlineData(3, 1)]
    public void Chest_items_are_opened_together(int count, int full)
    {
        using var player = With(new Item(ChestItem, 1, 5));
        if (full > 0) player.Ledger.AddResource(Recipes, 0, player.Device.totalSlotMaterialUnlock);
        var before = Others();
        var popup = Menu.popupInventoryController!;
        popup.Open(player.Ledger.GetItems(ChestItem)[0]);
        // The slider runs from 0 to 1 over one to five boxes, so three are (3 - 1) / 4 = 0.5. The
        // 4 belongs to the five boxes given above and has to change with them.
        popup.slider.Value = (count - 1) / 4f;
        player.Game.Press("Open");
        player.Game.Run(0.5);
        var shown = Menu.rewardItems!.IsOpened ? Menu.rewardItems.items.Icons.Count() : 0;
        // With room, two of five boxes stay and three icons are shown; with a full bag all five
        // stay and no window opens.
        Assert.Equal(full > 0 ? (5, 0) : (5 - count, count), (player.Count(ChestItem, 1), shown));
        Assert.Equal(full > 0, before == Others());
        if (full == 0) return;
        Assert.StartsWith("Materials: this bag is full.", Menu.controlUiFullSlot!.description.Text);
        player.Game.Press("Open bags");
        Assert.True(Scenes.Find<InventoryUIController>()!.bags[1].Shown);

        // Adds up pieces and not entries, so a find that joins a stack already there is noticed
        // too.
        long Others() => ((TypeResources[])[KeyItem, Crystals, Materials]).Sum(kind => player.Ledger.GetItems(kind).Sum(item => item.count));
    }

    /// <summary>Ten shards make any jewel of their rarity, twenty fragments a certain one.</summary>
    [Theory]
    [InlineData(FragmentRarityAccessory, 3, 11, 1)]
    [InlineData(FragmentRarityAccessory, 3, 9, 9)]
    [InlineData(FragmentAccessory, 61, 20, 0)]
    [InlineData(FragmentAccessory, 61, 19, 19)]
    public void Fragments_make_a_jewel(TypeResources kind, int id, int count, int left)
    {
        using var player = With(new Item(kind, id, count));
        Menu.popupInventoryController!.Open(player.Ledger.GetItems(kind)[0]);
        Assert.StartsWith($"{(kind == FragmentAccessory ? 20 : 10)} fragments make ", Menu.popupInventoryController!.txtDescript.Text);
        // Pressed with too few fragments as well; then they all stay and no jewel comes.
        player.Game.Press("Put together");
        player.Game.Frames(2);
        player.ReturnKilled();
        var made = player.Ledger.GetItems(Accessory);
        Assert.Equal((left, left < count ? 1 : 0), (player.Count(kind, id), made.Count));
        // Assert.All passes on an empty list, so where nothing was made the count above is the
        // check that matters.
        Assert.All(made, jewel => Assert.Equal(kind == FragmentAccessory ? RarityType.ELITE : RarityType.UNIQUE, AccessoriesHelper.GetRarity(Accessory, jewel.idItem)));
    }
}
