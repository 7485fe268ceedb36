/*
 * Plays the bags, the window of a single thing and the ways from there to stages and shops, and
 * checks what is worn, sold, bought or shown. With brings a player with two heroes into the menu
 * and gives him jewels; Open shows the bags, and Owned finds the piece in his ledger that a test
 * wants to act on. Things are known by two numbers: idItem says what it is, idOnInventory which
 * piece it is. Heroes store the second one in IdAccessory, where -1 is an empty place. Several
 * tests call Return first, so that the device data is read after leaving.
 */
using static Game.TypeResources;
using static Game.TypeWindowInMainMenu;

/// <summary>What players do with the things in their bags.</summary>
public class BagWindowTests
{
    /// <summary>
    /// These are values of idItem. A recipe has the number of the jewel it makes, so Brooch stands
    /// for both with a different kind.
    /// </summary>
    const int Bootlace = 0, Knife = 4, Soup = 7, Brooch = 61, Ember = 70;

    /// <summary>
    /// Searches the scene at each use, so it needs the menu and doesn't hold on to a window that
    /// was replaced.
    /// </summary>
    static InventoryUIController Bags => Scenes.Find<InventoryUIController>()!;

    /// <summary>In the menu, with these jewels.</summary>
    static Player With(int level, params int[] jewels)
    {
        // The second hero is there for the tests in which someone else wears the jewel.
        var player = Player.InMenu(level, heroes: 2);
        foreach (var jewel in jewels) player.Ledger.AddResource(Accessory, jewel, 1);
        player.Game.Run(1);
        return player;
    }

    static void Open(Player player)
    {
        Navigator.OpenPopupAndCloseParent(Accessories);
        player.Game.Run(0.5);
    }

    /// <summary>
    /// Takes the last piece of that kind, so with two brooches it is the one added later. If he
    /// owns none the result is null, and the test fails where it is used.
    /// </summary>
    static ItemAccessories Owned(Player player, TypeResources kind, int id) => player.Ledger.GetItems(kind).FindLast(item => item.idItem == id)!;

    /// <summary>He wears the first ones already, and puts on the last.</summary>
    [Theory]
    [InlineData(15, "", Brooch)]
    [InlineData(14, "Only for heroes from level 15 on.", Brooch)]
    [InlineData(15, "Your hero wears one of these already.", Brooch, Brooch)]
    [InlineData(15, "", Knife, Soup, Brooch)]
    [InlineData(15, "All three places are taken: take something off first.", Knife, Soup, Bootlace, Brooch)]
    public void A_hero_wears_three_different_jewels(int level, string obstacle, params int[] jewels)
    {
        using var player = With(level, jewels);
        // Leaves out the last jewel, which is the one to try on. These calls go past the window
        // and its obstacles.
        foreach (var item in player.Ledger.GetItems(Accessory).SkipLast(1)) WornJewels.EquipItem(item);
        Open(player);
        // With two brooches Owned finds the second one, which isn't worn. So the obstacle concerns
        // the kind and not this piece.
        Menu.popupInventoryController!.Open(Owned(player, Accessory, jewels[^1]));
        Assert.Equal(obstacle, Menu.popupInventoryController!.txtNotiCanNotEquip.Text);
        // Pressed in the refused cases as well, where it must change nothing.
        player.Game.Press("Wear");
        player.Return();
        var worn = player.Device.listPlayerCreated[0].IdAccessory.Count(place => place >= 0);
        // With four jewels and three places taken, 4 - 1 = 3 remain worn. Without an obstacle the
        // last jewel counts too.
        Assert.Equal(obstacle == "" ? jewels.Length : jewels.Length - 1, worn);
    }

    [Theory]
    [InlineData(14, "Only for heroes from level 15 on.")]
    [InlineData(15, "")]
    public void A_recipe_tells_who_is_too_young_for_its_jewel(int level, string says)
    {
        using var player = With(level);
        player.Ledger.AddResource(Recipes, Brooch, 1);
        // The recipe itself isn't worn, so the text has to come from the jewel it makes.
        Menu.popupInventoryController!.Open(Owned(player, Recipes, Brooch));
        Assert.Equal(says, Menu.popupInventoryController!.txtNotiCanNotEquip.Text);
    }

    [Theory]
    [InlineData(14, false)]
    [InlineData(15, true)]
    public void Whom_a_jewel_is_for_stands_in_red_only_where_the_hero_is_too_young(int level, bool fits)
    {
        using var player = With(level);
        // Opened by kind and number, without a piece that he owns. The sentence stands there for
        // both levels, and just its colour tells them apart.
        Menu.popupInventoryController!.Open(Accessory, Brooch, activeOptain: false);
        var told = Menu.popupInventoryController!.txtNotiCanNotEquip;
        Assert.Equal(("Only for heroes from level 15 on.", fits ? Colour.White : Tints.Lacking), (told.Text, told.Colour));
    }

    [Fact]
    public void What_another_hero_wears_is_neither_worn_nor_sold()
    {
        using var player = With(20, Knife);
        var knife = Owned(player, Accessory, Knife);
        // Stores the piece's own number, not the kind's. It is written directly into the second
        // hero's data.
        player.Device.listPlayerCreated[1].IdAccessory[2] = knife.idOnInventory;
        Open(player);
        Menu.popupInventoryController!.Open(knife);
        var popup = Menu.popupInventoryController!;
        Assert.Equal(("Worn by Hero 1", false, false), (popup.txtNotiCanNotEquip.Text, popup.btnEquip.On, popup.btnSell.Object.On));
        popup.Close();
        Bags.OnClickSell();
        // Choosing by kind and rarity would catch the knife if the other hero didn't wear it.
        Bags.OnClickConfirminPopup([Accessory], [RarityType.BASIC]);
        Assert.Equal(0, Bags.countItemSell);
    }

    /// <summary>He was at the chests the last time, and has left a bootlace in his bag. Hog bristles make a knife.</summary>
    [Theory]
    [InlineData(AccessoriesTab.Chest)]
    [InlineData(AccessoriesTab.Chest, Recipes)]
    [InlineData(AccessoriesTab.Craft, Recipes, TypeResources.Materials)]
    [InlineData(AccessoriesTab.Inventory, Accessory)]
    public void The_window_opens_where_there_is_more_to_do(AccessoriesTab page, params TypeResources[] found)
    {
        using var player = With(20, Bootlace);
        Open(player);
        // Leaves the window on the chests, so that its next opening has an earlier page to return
        // to.
        player.Game.Press("Chests");
        player.Game.Keys("x");
        // Materials come as six pieces of number 0, other kinds as one piece for the knife. A
        // recipe alone doesn't change the page; with the bristles it can be crafted, and the
        // window opens there.
        foreach (var kind in found) player.Ledger.AddResource(kind, kind == TypeResources.Materials ? 0 : Knife, kind == TypeResources.Materials ? 6 : 1);
        Open(player);
        // Single also fails if two tabs are selected or none is.
        Assert.Equal(page, Scenes.FindAll<TabUiAccessories>().Single(tab => tab.isSelect).typeTab);
    }

    [Fact]
    public void Keys_alone_put_a_jewel_on_and_take_it_off()
    {
        using var player = With(20, Knife);
        Open(player);
        // The text is kept from before, since it has to change with the jewel and be the same
        // again without it.
        var strength = Menu.controlUIPlayer.txtAttackPlayer.Text;
        player.Game.Keys("! !");
        Assert.Equal(Knife, Bags.slotEquipAccessoryUI[0].item?.idItem);
        Assert.NotEqual(strength, Menu.controlUIPlayer.txtAttackPlayer.Text);
        player.Game.Keys("! !");
        Assert.False(Bags.slotEquipAccessoryUI[0].IsEquip);
        Assert.Equal(strength, Menu.controlUIPlayer.txtAttackPlayer.Text);
    }

    /// <summary>At Christmas a hundred gold are a coin, and a single sale brings at least one.</summary>
    [Theory]
    [InlineData(Accessory, Knife, 1, 2, false, 300)]
    [InlineData(Accessory, Knife, 1, 2, true, 3)]
    [InlineData(Recipes, Brooch, 1, 0, false, 400)]
    [InlineData(TypeResources.Materials, 6, 10, 0, false, 20)]
    [InlineData(TypeResources.Materials, 6, 10, 4, false, 100)]
    [InlineData(TypeResources.Materials, 6, 10, 9, false, 200)]
    [InlineData(TypeResources.Materials, 6, 10, 4, true, 1)]
    public void One_thing_is_sold(TypeResources kind, int id, int count, int more, bool christmas, int paid)
    {
        using var player = With(20);
        player.Ledger.AddResource(kind, id, count);
        if (christmas) player.GoTo(52, 2);
        Open(player);
        var thing = Owned(player, kind, id);
        // "more" means two things: the level of a jewel, or how many pieces beyond the first are
        // sold of a stack.
        if (kind == Accessory) thing.level = more;
        // Both balances are kept, so that the gain is measured and the other currency is seen to
        // stay.
        var (gold, coins) = (player.Ledger.GetResourceGold, player.Ledger.GetResourceEventCoin);
        Menu.popupInventoryController!.Open(thing);
        // The slider runs from one piece to the whole stack. For 4 more out of 10 it stands at
        // 4/9, which sells five pieces for 20 each, 100 in all.
        if (thing.IsCanStack) Menu.popupInventoryController!.slider.Value = more / (count - 1f);
        Menu.popupInventoryController!.OnClickSell();
        // The price holds, also when the feast ends meanwhile. The journey would pay at its end.
        Hub.dataAccount!.dataEventNewJourney.isValidEvent = false;
        player.Game.Later(TimeSpan.FromDays(30));
        player.Game.Press("Yes");
        player.Return();
        Assert.Equal(christmas ? (0, paid) : (paid, 0), (player.Ledger.GetResourceGold - gold, player.Ledger.GetResourceEventCoin - coins));
        // Five pieces remain of ten when four more than one are sold: 10 - 4 - 1. What doesn't
        // stack is gone altogether.
        Assert.Equal(thing.IsCanStack ? count - more - 1 : 0, player.Ledger.GetItems(kind).Sum(item => item.count));
    }

    /// <summary>The knife is worn, the ember rare; one bootlace goes while the question is open.</summary>
    [Fact]
    public void Many_things_are_sold_at_once()
    {
        using var player = With(20, Knife, Bootlace, Bootlace, Ember);
        player.Ledger.AddResource(TypeResources.Materials, 6, 150);
        // A worn jewel has to be passed over by the choice below, though it is of a chosen kind.
        WornJewels.EquipItem(Owned(player, Accessory, Knife));
        var gold = player.Ledger.GetResourceGold;
        Open(player);
        player.Game.Press("Sell things");
        player.Game.Press("Choose by kind");
        // Kinds and rarities are both ticked, and a thing must fit both. The toggles are found by
        // the label of their off look, which may be hidden at that moment.
        foreach (var choice in (string[])["Trinkets", "Materials", "Basic", "Relic"])
            Scenes.FindAll<ControlUIChoseItemSell>().Single().Object.AllBelow<Toggle>().First(toggle => toggle.OffLook!.Below<Label>(hidden: true)!.Text == choice).Flip();
        player.Game.Press("Choose");
        // Two bootlaces and the ember make three; the 150 materials fill the other two places. The
        // knife isn't counted.
        Assert.Equal(5, Bags.countItemSell);
        Bags.OnClickConfirm();
        Assert.EndsWith("rare pieces among it!", PopupManager.Instance.controlNotification.txtDes.Text);
        // One of the counted pieces disappears before the answer, so the sale must not pay for it
        // or stop at it.
        player.Ledger.SubResource(Accessory, Owned(player, Accessory, Bootlace).idOnInventory, 1);
        player.Game.Press("Yes");
        player.Game.Run(1);
        Assert.False(Bags.isClickSell);
        Assert.Equal([Knife], player.Ledger.GetResourceAccessory.Select(item => item.idItem));
        // The remaining bootlace brings 100, the ember 30000 and the materials 150 * 20 = 3000,
        // together 33100.
        Assert.Equal((0, 100 + 30000 + 150 * 20), (player.Ledger.GetResourceMaterials.Count, player.Ledger.GetResourceGold - gold));
    }

    /// <summary>Five more places cost 50 gems.</summary>
    [Theory]
    [InlineData(50, 0, 5, 0)]
    [InlineData(49, 0, 0, 49)]
    [InlineData(50, Inventory.maxSlotFull - 1, Inventory.maxSlotFull + 4, 0)]
    [InlineData(50, Inventory.maxSlotFull, Inventory.maxSlotFull, 50)]
    public void A_bag_grows_for_gems(int gems, int bought, int places, int left)
    {
        using var player = With(20);
        // Brings the gems to the exact number by adding the difference, which may be negative.
        player.Ledger.AddResource(TypeResources.Resources, (int)TypeResourcesValue.Soul, gems - player.Ledger.GetResourceSoul);
        player.Device.SlotMaterialPurchase = bought;
        Open(player);
        player.Game.Press("Materials");
        Bags.OnClickAddSlot();
        // At the limit there is no offer to accept. One place below it five are still sold, so the
        // total can pass the limit by four.
        if (bought < Inventory.maxSlotFull) player.Game.Press("50");
        player.Return();
        // The places go to the page that was open, so those for jewels stay at 0.
        Assert.Equal((places, left, 0), (player.Device.SlotMaterialPurchase, player.Ledger.GetResourceSoul, player.Device.SlotAccessoryPurchase));
    }

    [Theory]
    [InlineData(Bootlace)]
    [InlineData]
    public void Enter_never_buys_room(params int[] jewels)
    {
        using var player = With(20, jewels);
        // Enough gems for many purchases, so that nothing but the handling of Enter prevents one.
        player.Ledger.AddResource(TypeResources.Resources, (int)TypeResourcesValue.Soul, 5000);
        Open(player);
        // Starts from the first of the normal buttons. The row without jewels covers an empty bag,
        // where Enter finds no thing to open.
        Focus.GoTo(Bags.normalButtons.AllBelow<Button>()[0]);
        player.Game.KeepPressingEnter();
        Assert.Equal(0, player.Device.SlotAccessoryPurchase);
    }

    /// <summary>A later version has taken the jewel out of the game.</summary>
    [Fact]
    public void A_forgotten_thing_is_kept_and_can_be_taken_off()
    {
        const int forgotten = 555;
        using var player = With(20, forgotten);
        var thing = Owned(player, Accessory, forgotten);
        // Worn by writing the place directly, as the game has no data for this number.
        player.Device.listPlayerCreated[0].IdAccessory[0] = thing.idOnInventory;
        Open(player);
        Menu.popupInventoryController!.Open(thing);
        Assert.Equal("A mystery", Menu.popupInventoryController!.txtName.Text);
        player.Game.Press("Take off");
        Bags.OnClickSell();
        Bags.OnClickConfirminPopup([Accessory], [RarityType.BASIC]);
        // It is still in the bag but isn't offered for sale, and the place it had is empty again.
        Assert.Equal((0, -1), (Bags.countItemSell, player.Device.listPlayerCreated[0].IdAccessory[0]));
    }

    [Fact]
    public void A_jewel_that_is_lost_or_worn_twice_leaves_its_place_at_the_next_start()
    {
        using var player = With(20, Knife);
        var knife = Owned(player, Accessory, Knife).idOnInventory;
        // Written to the backup and read from IdAccessory after Return, which has to bring over
        // what is valid. 77 belongs to nothing he owns and -3 is no proper empty mark, so both
        // become -1.
        player.Device.listPlayerCreated[0].IdAccessoryBackup = [77, -3, -1];
        // The same piece twice: the first place keeps it, the second is emptied.
        player.Device.listPlayerCreated[1].IdAccessoryBackup = [-1, knife, knife];
        player.Return();
        Assert.Equal([-1, -1, -1], player.Device.listPlayerCreated[0].IdAccessory);
        Assert.Equal([-1, knife, -1], player.Device.listPlayerCreated[1].IdAccessory);
    }

    /// <summary>Enter goes on: a bag doesn't empty by itself.</summary>
    [Theory]
    [InlineData("", MapRequest, true)]
    [InlineData("Fight anyway", MapRequest, true)]
    [InlineData("Open bags", Accessories, false)]
    [InlineData("More room", PopupBuySlotInventory, false)]
    public void A_full_bag_is_told_before_a_battle(string answer, TypeWindowInMainMenu then, bool fights)
    {
        using var player = With(20);
        // Three places and three recipes make the bag exactly full, which is enough for the
        // question.
        player.Device.slotInventoryUnlockFree = 3;
        foreach (var recipe in (int[])[Knife, Soup, Brooch]) player.Ledger.AddResource(Recipes, recipe, 1);
        var request = Menu.controlRequestMap!;
        // The map stays open beneath, so there is a window that the answer has to close or keep.
        Navigator.OpenPopupAndKeepParent(MapSelect);
        request.RequestSelectMap(TypeLevelMap.Normal, 0, 0);
        request.PlayGame();
        // The first try may not mark the start as clicked, or the answer couldn't go on to the
        // battle.
        Assert.Equal((TypeWindowInMainMenu.PopupFullSlot, false), (Navigator.currentWindow, request.isClickedStart));
        // No answer means pressing Enter, which has to do the same as "Fight anyway".
        if (answer == "") player.Game.Keys("!");
        else player.Game.Press(answer);
        Assert.Equal((then, fights), (Navigator.currentWindow, request.isClickedStart));
        // The hero stands beside his bags, not behind the map.
        Assert.Equal(then != Accessories, Menu.controlMapLevel!.IsOpened);
        // The bags open on the page that is full, not on the one seen last.
        if (then == Accessories) Assert.Equal("3/3", Scenes.Find<InventoryUIController>()!.txtSlotInventory.Text);
    }

    /// <summary>He is too young for the brooch, and keys and materials can't be worn.</summary>
    [Theory]
    [InlineData(Accessory, Brooch)]
    [InlineData(Recipes, Brooch)]
    [InlineData(TypeResources.Materials, 0)]
    [InlineData(KeyItem, 0)]
    public void Enter_never_sells(TypeResources kind, int id)
    {
        using var player = With(14);
        player.Ledger.AddResource(kind, id, 1);
        Open(player);
        Menu.popupInventoryController!.Open(Owned(player, kind, id));
        player.Game.Run(0.5);
        // Holds on through several presses, because a first one could move to a selling button and
        // a second one use it.
        player.Game.KeepPressingEnter(4);
        Assert.Equal(1, player.Count(kind, id));
        // The thing is still there, and no question is left open that the next Enter would answer.
        Assert.False(PopupManager.Instance.IsNotificationOpening());
    }

    [Theory]
    [InlineData(TypeResources.Materials, 0, 5, "5")]
    [InlineData(Accessory, Bootlace, 1, "Max")]
    public void The_line_of_keys_takes_no_count_for_a_name(TypeResources kind, int id, int count, string says)
    {
        using var player = With(20);
        player.Ledger.AddResource(kind, id, count);
        // At level 99 the cell says "Max" where a stack shows its count.
        if (kind == Accessory) Owned(player, kind, id).level = 99;
        Open(player);
        player.Game.Keys("v");
        Scenes.Find<InventoryUIController>()!.TurnTo(kind);
        player.Game.Frames(2);
        var window = Menu.controlAccessory!.Object;
        // The focused cell does carry that text. The key line normally could name its target by a
        // label, but here it has to stay empty and not say "5" or "Max".
        Assert.Equal((says, ""), (window.Below<Focus>()!.Target!.Object.Below<Label>()?.Text, window.Below<KeyLine>()!.action.Text));
    }

    /// <summary>Hog bristles drop on the Dusk Road, from its second stage on.</summary>
    [Fact]
    public void The_way_to_a_material_leads_to_its_stage_and_back()
    {
        using var player = With(20);
        Open(player);
        // Finishing the first stage opens the second, which is the first one to drop the bristles.
        // Without it there would be no place to go to.
        MapLevelManager.Instance.DoneLevelStateGame(TypeLevelMap.Normal, 0, 0, 1, 60, 60, 0, 0);
        Menu.popupInventoryController!.Open(TypeResources.Materials, 0, activeOptain: true);
        player.Game.Press("Where from?");
        player.Game.Run(0.5);
        // The first place can be reached, the next one not yet.
        Assert.Equal([true, false], Scenes.FindAll<ItemDropLocation>().Take(2).Select(place => place.btnGoTo.On));
        player.Game.Press("1-2 Normal");
        // Names count from one and indexes from zero: "1-2" is map 0, stage 1.
        Assert.Equal((MapRequest, 0, 1), (Navigator.currentWindow, Menu.controlRequestMap!.indexMap, Menu.controlRequestMap!.stageId));
        // Each press closes one window and shows the one beneath, in the reverse order of opening,
        // until none is left.
        foreach (var window in (TypeWindowInMainMenu[])[MapSelect, Optain, PopupInfoItemInventory, Accessories, TypeWindowInMainMenu.None])
        {
            player.Game.Keys("x");
            Assert.Equal(window, Navigator.currentWindow);
        }
    }

    [Fact]
    public void A_jewels_window_can_give_its_place_to_where_it_comes_from()
    {
        using var player = With(20, Brooch);
        Open(player);
        Menu.popupInventoryController!.Open(Owned(player, Accessory, Brooch));
        // Runs the command by its name. It closes the jewel's window in favour of the next one, so
        // a single "x" leads back to the bags and not to the jewel.
        Commands.Run("OnClickOptainClose");
        player.Game.Run(0.5);
        Assert.Equal((Optain, "Hedgehog Brooch"), (Navigator.currentWindow, Menu.controlUIOptain!.txtName.Text));
        player.Game.Keys("x");
        Assert.Equal(Accessories, Navigator.currentWindow);
    }

    /// <summary>Half of the jewel's window showed beside the owl, and the bags didn't know what he had sold.</summary>
    [Fact]
    public void Who_comes_back_from_the_night_shop_finds_what_he_bought()
    {
        using var player = With(20, Brooch);
        player.Win(stages: 45);
        Open(player);
        Menu.popupInventoryController!.Open(Owned(player, Accessory, Brooch));
        player.Game.Press("Where from?");
        player.Game.Press("Night Shop");
        player.Game.Run(0.5);
        // The windows on the way here are kept for going back, but none of them may still be
        // showing.
        Assert.Equal([BlackMarket], Navigator.allController.Values.Where(static window => window.IsOpened).Select(static window => window.windowType));
        // Stands in for a purchase: the crystal arrives while the bags are hidden.
        player.Ledger.AddResource(Crystals, 0, 1);
        player.Game.Keys("x x x");
        Assert.Equal(Accessories, Navigator.currentWindow);
        // The bags were not opened anew, just returned to, so they have to refresh their contents
        // on the way back.
        Assert.Contains(Bags.bags, static bag => bag.Items.Exists(static item => item.type == Crystals));
    }

    /// <summary>It still is who sells them.</summary>
    [Fact]
    public void A_shut_night_shop_is_not_nobody()
    {
        using var player = With(20);
        // Looks for a jewel that the night shop sells and the ordinary shop doesn't, so the test
        // follows the data and not a fixed number.
        var sold = ObjectDataManager.Instance.CollectionAccessoryData.accessoryCollection.Find(item => item is { onBlackMarket: true, onShop: false })!;
        var window = Menu.controlUIOptain!;
        window.Open(Accessory, sold.id);
        player.Game.Run(0.5);
        // The button is visible but can't be used, and the note that nobody sells it stays hidden.
        Assert.Equal((true, false, false), (window.btnBlackMarket.Object.On, window.btnBlackMarket.On, window.noShop.On));
    }

    /// <summary>Jewels whose recipes drop come first, then materials.</summary>
    [Theory]
    [InlineData(TypeLevelMap.Normal, 0, 0, "")]
    [InlineData(TypeLevelMap.Normal, 0, 1, "0 8")]
    [InlineData(TypeLevelMap.Hell, 0, 14, "21 61 0 10 11 12")]
    public void A_stage_says_what_it_may_drop(TypeLevelMap difficulty, int land, int stage, string ids)
    {
        using var player = With(20);
        var shown = new List<string>();
        Menu.controlRequestMap!.RequestSelectMap(difficulty, land, stage);
        // Clicks each cell and reads the number from the window that opens, so the order of the
        // grid is checked together with its contents. "21 61 0 10 11 12" is two recipes followed
        // by four materials.
        foreach (var cell in Menu.controlRequestMap!.drops.grid.Object.AllBelow<ItemInventoryUI>())
        {
            cell.OnClickItem();
            shown.Add($"{Menu.popupInventoryController!.idItem}");
        }
        Assert.Equal(ids, string.Join(' ', shown));
    }

    [Fact]
    public void The_plain_bags_show_what_a_jewel_can_be_combined_with()
    {
        using var player = With(20, Soup, Soup, Soup, Brooch);
        // One of the three soups is worn, which leaves two that can be combined.
        WornJewels.EquipItem(Owned(player, Accessory, Soup));
        Content.Developer.Open("UI/PlainBags");
        player.Game.Run(0.5);
        var jewels = Scenes.Find<GridAccessoriesController>()!;
        // The elements are evaluated from left to right, so the presses happen between the counts.
        // All four jewels show at first, one after a soup is chosen, and four again after the
        // second press.
        int[] shown = [Shown(), Press(), Press()];
        Assert.Equal([4, 1, 4], shown);

        int Shown() => jewels.grid.Object.AllBelow<ItemInventoryUI>().Count;
        int Press()
        {
            // Looks through the cells anew, as a press changes them. A wearer below 0 means that
            // nobody wears this soup.
            jewels.grid.Object.AllBelow<ItemInventoryUI>().Find(static cell => cell.item is { idItem: Soup } soup && WornJewels.WearerOf(soup) < 0)!.OnClickItem();
            return Shown();
        }
    }
}
