/*
 * Plays the smith's page and the table for two, by keys, by buttons and by direct calls, and then
 * counts what the ledger holds. WithRecipe prepares a player with an exact purse and opens the
 * smith's page; the tests for combining fill the bags through With and open the other tab
 * themselves. Smith and Pair look up the page in the scene, so the tab has to be opened before
 * they are used. Where the outcome is rolled, Seed fixes the dice just before the question is
 * answered. Several tests call ReturnKilled before counting, which shows that the result doesn't
 * depend on the animation being played to its end.
 */
using System.Globalization;
using static Game.TypeResources;
using static InMenu;

/// <summary>Recipes become jewels, and two jewels one.</summary>
public class SmithTests
{
    /// <summary>Its recipe costs 1200 gold or 10 gems.</summary>
    const int Soup = 7;

    /// <summary>
    /// Looked up again at each use, so it finds nothing useful until the page has been opened.
    /// </summary>
    static CraftAccessoriesController Smith => Scenes.Find<CraftAccessoriesController>()!;
    static CombineAccessoryController Pair => Scenes.Find<CombineAccessoryController>()!;

    static List<MaterialRequiredData> Needed => AccessoriesHelper.GetRecipesData(Soup).materialsRequired;

    /// <summary>At the smith's, with all that the soup needs.</summary>
    static Player WithRecipe(int gold, int gems, int missing = 0)
    {
        // The number in missing is taken off each material, not off the total: with 1, every
        // material is one short.
        var player = With(new Item(Recipes, Soup, 1));
        foreach (var material in Needed) player.Ledger.AddResource(Materials, material.idMat, material.count - missing);
        // Adds the difference to what he owns already, which may be negative, so that he ends up
        // with exactly this much. The gems are set in the same way.
        player.Ledger.AddResource(Resources, Gold, gold - player.Ledger.GetResourceGold);
        player.Ledger.AddResource(Resources, Gems, gems - player.Ledger.GetResourceSoul);
        player.Jewels(() => Menu.controlAccessory!.OnClickTabCraft());
        return player;
    }

    /// <summary>
    /// Counts entries in the bag, since two jewels of a kind are two items with levels of their
    /// own. The call player.Jewels(...) is something else: it opens a page.
    /// </summary>
    static int Jewels(Player player) => player.Ledger.GetItems(Accessory).Count(item => item.idItem == Soup);

    /// <summary>The game is killed while the hammer falls.</summary>
    [Theory]
    [InlineData("1200", 1200, 10, 0, true, 0, 10)]
    [InlineData("10", 1200, 10, 0, true, 1200, 0)]
    [InlineData("1200", 1199, 10, 0, false, 1199, 10)]
    [InlineData("1200", 1200, 10, 1, false, 1200, 10)]
    public void A_recipe_its_materials_and_a_price_make_a_jewel(string price, int gold, int gems, int missing, bool made, int goldLeft, int gemsLeft)
    {
        using var player = WithRecipe(gold, gems, missing);
        Smith.OnSelectRecipeCraft(player.Ledger.GetItems(Recipes)[0]);
        // The price on the button selects the currency: 1200 is gold, 10 is gems. With 1199 gold
        // or a material short, no question follows, so "Yes" is pressed only where a jewel is
        // made.
        player.Game.Press(price);
        if (made) player.Game.Press("Yes");
        // Two frames are far less than the work takes. The jewel, the used recipe and the price
        // must be in the ledger by then, or the kill would lose them.
        player.Game.Frames(2);
        player.ReturnKilled();
        // One jewel and nothing left over, or no jewel with the recipe and all the materials still
        // there. A half-finished exchange fits neither.
        Assert.Equal(made ? (1, 0, 0) : (0, 1, Needed.Sum(material => material.count - missing)), (Jewels(player), player.Ledger.GetItems(Recipes).Count, player.Ledger.GetItems(Materials).Sum(item => item.count)));
        Assert.Equal((goldLeft, gemsLeft), (player.Ledger.GetResourceGold, player.Ledger.GetResourceSoul));
    }

    /// <summary>The green button, yes; the window stays until the jewel was taken.</summary>
    [Fact]
    public void Keys_alone_make_a_jewel()
    {
        using var player = WithRecipe(1200, 0);
        player.Game.Keys("! !");
        // The jewel counts as made as soon as he has agreed, while the window still shows the
        // work. That is why "x" is refused here and accepted at the end.
        Assert.Equal(1, Jewels(player));
        player.Game.Keys("x");
        Assert.True(Menu.controlAccessory!.IsOpened);
        player.Game.Run(2);
        // Two seconds later the work is over, and this Enter takes the jewel and sets the page
        // free.
        player.Game.Keys("!");
        player.Game.Run(1);
        Assert.False(Menu.controlAccessory!.isCrafting);
        // The table is empty again: nothing tells of the last recipe.
        Assert.DoesNotContain(Smith.itemFeatherUI, material => material.icon.Object.On);
        player.Game.Keys("x");
        Assert.False(Menu.controlAccessory!.IsOpened);
    }

    /// <summary>Red marks lead a newcomer to his first recipe, and Enter does all the rest.</summary>
    [Theory]
    [InlineData(400, true)]
    [InlineData(399, false)]
    public void The_first_jewel_finds_its_way_onto_the_hero(int gold, bool canMake)
    {
        using var player = With();
        player.Win(stages: 5);
        Menu.controlPanelRight.CheckButton();
        player.Game.Run(0.5);
        var door = Menu.controlPanelRight.buttons[TypeWindowInMainMenu.Accessories];
        Assert.False(door.notification.On);
        // Set after the victories, so that what they brought doesn't matter. The recipe costs 400
        // gold: with 399 the door stays unmarked.
        player.Ledger.AddResource(Resources, Gold, gold - player.Ledger.GetResourceGold);
        player.Ledger.AddResource(Recipes, 0, 1);
        player.Ledger.AddResource(Materials, 0, 6);
        Assert.Equal(canMake, door.notification.On);
        // Opens the window without choosing a page, so the window itself decides. It goes to the
        // smith only if something can be made.
        player.Jewels(() => { });
        Assert.Equal(canMake, Menu.controlAccessory!.tabCraft!.isSelect);
        if (!canMake) return;
        Assert.True(Menu.controlAccessory!.tabCraft!.Get<CraftNotice>()!.dot.On);
        // The first Enter brings up the question with its price, the second agrees, and the third,
        // after the work, puts the jewel on.
        player.Game.Keys("!");
        Assert.Equal(Currencies.Amount(TypeResourcesValue.Gold, 400), PopupManager.Instance.controlNotification.txtCoins.Text);
        player.Game.Keys("!");
        player.Game.Run(2);
        Assert.False(Menu.controlAccessory!.tabCraft!.Get<CraftNotice>()!.dot.On);
        player.Game.Keys("!");
        player.ReturnKilled();
        var made = Assert.Single(player.Ledger.GetItems(Accessory));
        // Hero 0 wears it even after the kill, and the door has no mark left, because the only
        // recipe is used up.
        Assert.Equal(0, WornJewels.WearerOf(made));
        Assert.False(Menu.controlPanelRight.buttons[TypeWindowInMainMenu.Accessories].notification.On);
    }

    /// <summary>Red marks sent a new hero to the smith for what he only had to put on.</summary>
    [Fact]
    public void No_mark_calls_for_what_lies_ready_in_the_bag()
    {
        using var player = WithRecipe(1200, 0);
        var dot = Menu.controlAccessory!.tabCraft!.Get<CraftNotice>()!.dot;
        Assert.True(dot.On);
        player.Ledger.AddResource(Accessory, Soup, 1);
        // No frame runs between adding the jewel and this check, so the mark must follow the
        // ledger at once. An unworn jewel of the same kind takes it away; once that one is worn,
        // the mark returns.
        Assert.False(dot.On);
        // A second one makes it stronger.
        WornJewels.EquipItem(player.Ledger.GetItems(Accessory)[0]);
        Assert.True(dot.On);
    }

    /// <summary>The rarest one came first, though most of it worked for Berta only.</summary>
    [Fact]
    public void The_smith_begins_with_a_jewel_for_the_hero_who_comes()
    {
        const int locket = 73;
        using var player = With(new Item(Recipes, locket, 1));
        player.Ledger.AddResource(Recipes, Soup, 1);
        player.Ledger.AddResource(Resources, Gold, 100_000);
        // There are materials and gold for either recipe, so what he can afford doesn't decide
        // which one comes first. A material that both need appears twice here and is added twice.
        foreach (var material in Needed.Concat(AccessoriesHelper.GetRecipesData(locket).materialsRequired))
            player.Ledger.AddResource(Materials, material.idMat, material.count);
        player.Jewels(() => Menu.controlAccessory!.OnClickTabCraft());
        // The locket has been in the bag longer, and still the soup lies on the table.
        Assert.Equal(Soup, Smith.currentItem!.idItem);
    }

    /// <summary>What lies there from the start stays for who presses it, and so it does for who clicks twice.</summary>
    [Theory]
    [InlineData(false, 1, 60, true)]
    [InlineData(false, 2, 60, false)]
    [InlineData(false, 2, 10, true)]
    [InlineData(true, 1, 60, false)]
    public void Another_press_takes_a_recipe_off_the_table(bool cameFromTheBag, int presses, int frames, bool stays)
    {
        // The recipe that lies there from the start survives one press, and also two that are 10
        // frames apart. Two presses a second apart take it off. One brought from the bag was
        // chosen already, so a single press is enough.
        using var player = WithRecipe(1200, 0);
        var recipe = player.Ledger.GetItems(Recipes)[0];
        if (cameFromTheBag) Menu.controlAccessory!.OnClickCraftRepice(recipe);
        for (var press = 0; press < presses; press++)
        {
            // The time passes before the press, the first one included. Dividing by 60.0 matters:
            // 10 / 60 in whole numbers would be 0, and the two clicks would fall together.
            player.Game.Run(frames / 60.0);
            Smith.recipes.Object.AllBelow<ItemInventoryUI>()[0].OnClickItem();
        }
        Assert.Equal(stays ? recipe : null, Smith.currentItem);
        // The hint stands in for a recipe, so it shows exactly when the table is empty.
        Assert.Equal(!stays, Smith.hint.On);
    }

    [Fact]
    public void Testers_need_the_recipe_alone()
    {
        using var player = WithRecipe(0, 0, missing: 1);
        // He has no gold, no gems and too little of each material, so only the test command can
        // make this jewel.
        Hub.isTest = true;
        Commands.Run("ConsumeRecipe");
        player.Game.Run(3);
        Assert.Equal((1, 0), (Jewels(player), player.Ledger.GetItems(Recipes).Count));
        // Pressing the button also proves that the finished jewel is offered as usual.
        player.Game.Press("Take it");
    }

    /// <summary>It lay behind all others, and was believed lost.</summary>
    [Fact]
    public void A_new_jewel_lies_in_its_place()
    {
        const int bootlace = 0;
        using var player = WithRecipe(1200, 0);
        player.Ledger.AddResource(Accessory, bootlace, 1);
        player.Game.Keys("! !");
        player.Game.Run(2);
        player.Game.Press("Take it");
        player.Game.Run(1);
        Menu.controlAccessory!.OnClickTabInventory();
        // The soup was made after the bootlace came into the bag, yet it lies before it: the bag
        // is sorted and doesn't just append.
        Assert.Equal([Soup, bootlace], Scenes.Find<InventoryUIController>()!.bags[0].Items.Select(static item => item.idItem));
    }

    /// <summary>He went to the shop while the hammer fell, and makes the next one as soon as he is back.</summary>
    [Fact]
    public void The_next_jewel_is_shown_as_well()
    {
        // Gold, recipes and materials for two, so the second round can't fail for want of
        // anything.
        using var player = WithRecipe(10_000, 0);
        player.Ledger.AddResource(Recipes, Soup, 1);
        foreach (var material in Needed) player.Ledger.AddResource(Materials, material.idMat, material.count);
        player.Game.Keys("! !");
        // The shop takes the place of the window 0.3 seconds before he returns, while the first
        // jewel is still in the works.
        Menu.controlShop!.OpenPanelShopAccessories();
        player.Game.Run(0.3);
        Menu.controlShop.Close();
        Menu.controlAccessory!.OnClickTabCraft();
        player.Game.Frames(2);
        // Calls the buttons directly, two frames after the return, so that what is left of the
        // first round could still get in the way of the second.
        Smith.OnClickCraftBuyGold();
        PopupManager.Instance.controlNotification.ClickBtnYes();
        player.Game.Run(2);
        Assert.Equal(2, Jewels(player));
        // Two jewels in the bag aren't enough: the second one must also be on show, ready to be
        // taken.
        Assert.True(Smith.popupClaim.btnClaim.Shown);
    }

    [Fact]
    public void What_is_missing_has_a_name()
    {
        using var player = WithRecipe(1200, 10, missing: 1);
        player.Game.Press("1200");
        player.Game.Run(0.5);
        // Each material is one short, so each name has to be in the text.
        Assert.All(Needed, material =>
            Assert.Contains(AccessoriesHelper.GetMaterialsData(material.idMat).NameLocalize, Menu.popupEnoughMaterial!.missing.Text));
    }

    /// <summary>It lies far down in the list, behind a dozen that lack everything.</summary>
    [Fact]
    public void Whatever_can_be_made_comes_into_view()
    {
        const int brooch = 61, bootlace = 0;
        // Twelve pieces and 5000 gold are enough for both bootlaces, while the 24 brooches lack
        // everything and would fill the list before them.
        using var player = With(new(Recipes, brooch, 24), new(Recipes, bootlace, 2), new(Materials, 0, 12), new(Resources, Gold, 5000));
        player.Jewels(() => Menu.controlAccessory!.OnClickTabCraft());
        Assert.Equal([bootlace, bootlace], Ready());
        player.Game.Keys("! !");
        player.Game.Run(2);
        player.Game.Keys("!");
        player.Game.Run(1);
        // One bootlace has been made and one is left, which must still be in view after the list
        // was built again.
        Assert.Equal([bootlace], Ready());

        // Reads the cells that exist below the list, not all the recipes in the bag, and keeps
        // those that carry the ready mark, in their order on the page.
        static IEnumerable<int> Ready() => Smith.recipes.Object.AllBelow<ItemInventoryUI>().Where(static cell => cell.ready.Shown).Select(static cell => cell.item!.idItem);
    }

    /// <summary>The last one in the list, which lacks everything.</summary>
    [Fact]
    public void Keys_come_back_to_a_chosen_recipe()
    {
        using var player = With([.. Enumerable.Range(0, 30).Select(static id => new Item(Recipes, id, 1))]);
        player.Jewels(() => Menu.controlAccessory!.OnClickTabCraft());
        // The last of thirty, so the list has to scroll to reach it.
        Smith.OnSelectRecipeCraft(Smith.recipes.Items[^1]);
        player.Game.Keys("Previous Next");
        player.Game.Run(0.5);
        // Going to another tab and back must put the focus on the cell of the chosen recipe, not
        // merely on the first one.
        Assert.Equal(Smith.currentItem, Focus.Leading!.Target!.Object.Get<ItemInventoryUI>()?.item);
    }

    /// <summary>Where the list ends, only the upper part of a row shows.</summary>
    [Fact]
    public void No_other_recipe_comes_onto_the_table_while_the_smith_works()
    {
        using var player = WithRecipe(1200, 0);
        // Twelve more, so that the list reaches down to its lower end and there is a row to hit.
        player.Ledger.AddResource(Recipes, Soup, 12);
        player.Game.Keys("! !");
        player.Game.Run(0.3);
        var list = Smith.recipes.Get<Widget>()!;
        // A point 16 units inside the lower end: with a height of 400 it lies 184 below the
        // middle. The pointer goes there directly, since the click has to land on the row that is
        // cut off.
        var end = list.Middle - new Vector2(0, list.Height / 2 - 16);
        player.Game.Application.Input.PointerDown(Input.Mouse, end.X, end.Y);
        player.Game.Application.Input.PointerUp(Input.Mouse, end.X, end.Y);
        player.Game.Run(2);
        // The work has ended and the table is empty, so the click in between put nothing on it.
        Assert.Null(Smith.currentItem);
        Assert.True(Smith.popupClaim.btnClaim.Object.On);
    }

    /// <summary>Where he has no place for it, it can only be taken.</summary>
    [Fact]
    public void A_second_one_of_a_kind_is_taken()
    {
        using var player = WithRecipe(1200, 0);
        player.Ledger.AddResource(Accessory, Soup, 1);
        // The first soup is worn already. The new one can't be put on, so Enter has to take it, or
        // the page would stay locked.
        WornJewels.EquipItem(player.Ledger.GetItems(Accessory)[0]);
        player.Game.Keys("! !");
        player.Game.Run(2);
        Assert.False(Smith.popupClaim.btnWear.Object.On);
        player.Game.Keys("!");
        player.Game.Run(1);
        Assert.False(Menu.controlAccessory!.isCrafting);
    }

    /// <summary>Who looks into his bags meanwhile finds the recipe on the table, and Enter goes on with it.</summary>
    [Fact]
    public void A_chosen_recipe_waits()
    {
        using var player = WithRecipe(1200, 0);
        player.Game.Keys("Previous Next ! !");
        Assert.Equal(1, Jewels(player));
    }

    /// <summary>A jewel of level 9 and one of level 3: it works half of the time.</summary>
    [Theory]
    [InlineData(true, -1, 10, false, false)]
    [InlineData(true, 2, 10, false, false)]
    [InlineData(false, -1, 8, false, false)]
    [InlineData(false, 0, 9, false, false)]
    [InlineData(false, 1, 9, false, true)]
    [InlineData(false, 2, 9, true, false)]
    public void Two_jewels_become_one(bool works, int card, int level, bool secondStays, bool materialsReturn)
    {
        // A card of -1 means none. Math.Max keeps the id valid for the table, and the count of 0
        // adds nothing.
        using var player = With(new(Accessory, Soup, 2), new(Cards, Math.Max(card, 0), card < 0 ? 0 : 1), new(Resources, Gold, 1_000_000));
        var jewels = player.Ledger.GetItems(Accessory);
        jewels[0].level = 9;
        jewels[1].level = 3;
        var gold = player.Ledger.GetResourceGold;
        player.Jewels(() => Menu.controlAccessory!.OnClickTabCombine());
        // The first one selected is the one that grows, the second is used up. Swapped, the level
        // 3 jewel would be the one at stake.
        Pair.accessories.onSelect!(jewels[0]);
        Pair.accessories.onSelect!(jewels[1]);
        if (card >= 0) Pair.helpers.onSelect!(player.Ledger.GetItems(Cards)[0]);
        Pair.OnClickCombineBuyGold();
        // The comparison comes first, then the equality: if it is to work, rolls below 0.5 are
        // wanted, otherwise the others. It is set after the question is open and before "yes", so
        // that nothing else uses up the rolls.
        Seed(roll => roll < 0.5f == works);
        PopupManager.Instance.controlNotification.ClickBtnYes();
        player.Game.Frames(2);
        player.ReturnKilled();
        // Success makes 9 a 10. Failure makes it 8 without a card and leaves it at 9 with one;
        // card 2 also saves the second jewel.
        Assert.Equal(secondStays ? [level, 3] : [level], player.Ledger.GetItems(Accessory).Select(item => item.level).OrderDescending());
        // Calculated from left to right, so it is twice what the recipe needs: 5 pieces give 20 /
        // 2 = 10. Multiplying first keeps odd counts exact.
        Assert.Equal(materialsReturn ? Needed.Sum(material => 4 * material.count / 2) : 0, player.Ledger.GetItems(Materials).Sum(item => item.count));
        // The price of 6000 and the card are gone in every case, whether it worked or not.
        Assert.Equal((gold - 6000, 0), (player.Ledger.GetResourceGold, player.Ledger.GetItems(Cards).Count));
    }

    /// <summary>The first level always works, and the window shows crystals and cards for it, too.</summary>
    [Theory]
    [InlineData(0, Crystals, 1)]
    [InlineData(0, Cards, 1)]
    [InlineData(1, Crystals, 0)]
    public void What_cannot_help_is_kept(int level, TypeResources help, int left)
    {
        using var player = With(new(Accessory, Soup, 2), new(help, 0, 1), new(Resources, Gold, 1_000_000));
        player.Ledger.GetItems(Accessory)[0].level = level;
        player.Jewels(() => Menu.controlAccessory!.OnClickTabCombine());
        foreach (var jewel in player.Ledger.GetItems(Accessory)) Pair.accessories.onSelect!(jewel);
        // At level 0 the crystal or card can be selected but isn't used. At level 1 the crystal is
        // spent and makes success sure, so no dice have to be set here.
        Pair.helpers.onSelect!(player.Ledger.GetItems(help)[0]);
        Pair.OnClickCombineBuyGold();
        PopupManager.Instance.controlNotification.ClickBtnYes();
        player.Game.Run(1);
        Assert.Equal((level + 1, left), (player.Ledger.GetItems(Accessory)[0].level, player.Count(help, 0)));
    }

    [Fact]
    public void Enter_never_makes_jewel_after_jewel()
    {
        // Gold, recipes and materials would do for several more jewels, so it is the window that
        // has to stop a player who only presses Enter.
        using var player = WithRecipe(100_000, 0);
        player.Ledger.AddResource(Recipes, Soup, 3);
        player.Ledger.AddResource(Materials, Needed[0].idMat, 100);
        player.Ledger.AddResource(Materials, Needed[1].idMat, 100);
        player.Game.KeepPressingEnter();
        Assert.Equal(1, Jewels(player));
    }

    [Fact]
    public void Enter_never_combines_again_and_again()
    {
        using var player = With(new(Accessory, Soup, 8), new(Resources, Gold, 1_000_000));
        player.Jewels(() => Menu.controlAccessory!.OnClickTabCombine());
        player.Game.KeepPressingEnter();
        // Eight jewels, and one was used up. Seven further pairs could have followed.
        Assert.Equal(7, Jewels(player));
    }

    /// <summary>A level is lost where it can go wrong and no card lies there. A crystal of 5 % makes the second level sure.</summary>
    [Theory]
    [InlineData(0, Cards, -1, false)]
    [InlineData(1, Cards, -1, true)]
    [InlineData(1, Cards, 0, false)]
    [InlineData(1, Crystals, 0, false)]
    [InlineData(2, Crystals, 0, true)]
    public void The_question_names_what_may_be_lost(int level, TypeResources help, int id, bool risky)
    {
        // With an id of -1 a helper is still put into the bag, but nobody selects it. The question
        // must go by what lies on the table.
        using var player = With(new(Accessory, Soup, 2), new(help, Math.Max(id, 0), 1), new(Resources, Gold, 1_000_000));
        player.Ledger.GetItems(Accessory)[0].level = level;
        player.Jewels(() => Menu.controlAccessory!.OnClickTabCombine());
        foreach (var jewel in player.Ledger.GetItems(Accessory)) Pair.accessories.onSelect!(jewel);
        if (id >= 0) Pair.helpers.onSelect!(player.Ledger.GetItems(help)[0]);
        Pair.OnClickCombineBuyGold();
        // Level 0 can't fail, and at level 1 a card or a crystal is enough. At level 2 the same
        // crystal leaves a risk.
        Assert.Equal(risky, PopupManager.Instance.controlNotification.txtDes.Text.Contains("loses a level"));
    }

    /// <summary>At level 9 it works half of the time, unless a tester helps.</summary>
    [Theory]
    [InlineData("Yes", 0, 8, 1, 6000)]
    [InlineData("Yes", 0.5f, 10, 1, 6000)]
    [InlineData("No", 0.5f, 9, 2, 0)]
    public void Testers_make_combining_surer_and_are_asked_elsewhere(string answer, float share, int level, int left, int cost)
    {
        using var player = With(new(Accessory, Soup, 2), new(Resources, Gold, 1_000_000));
        player.Ledger.GetItems(Accessory)[0].level = 9;
        var gold = player.Ledger.GetResourceGold;
        Hub.isTest = true;
        player.Jewels(() => Menu.controlAccessory!.OnClickTabCombine());
        foreach (var jewel in player.Ledger.GetItems(Accessory)) Pair.accessories.onSelect!(jewel);
        // The share is written with a point in every culture; a comma could keep the command from
        // reading 0.5.
        Commands.Run($"RateWatchVideo {share.ToString(CultureInfo.InvariantCulture)}");
        Commands.Run("AskToCombine");
        player.Game.Run(0.5);
        // These rolls fail at level 9 by themselves: with a share of 0 the jewel falls to 8. The
        // same rolls with 0.5 added to the chance lead to 10. "No" leaves both jewels and the gold
        // alone.
        Seed(static roll => roll > 0.5f);
        player.Game.Press(answer);
        player.Game.Run(0.5);
        Assert.Equal((level, left, gold - cost), (player.Ledger.GetItems(Accessory)[0].level, Jewels(player), player.Ledger.GetResourceGold));
    }

    /// <summary>All that is rolled next goes one way.</summary>
    static void Seed(Predicate<float> good)
    {
        // The promise holds for the next eight rolls; code that rolls more often gets whatever
        // comes after them.
        const int rolls = 8;
        // Tries 0, 1, 2 and so on without a limit, so the condition must be one that eight rolls
        // in a row can meet.
        for (var seed = 0; ; seed++)
        {
            Dice.Seed(seed);
            if (!Enumerable.Range(0, rolls).All(_ => good(Dice.Roll()))) continue;
            // Testing has used up the rolls, so the same seed is set once more to start them from
            // the beginning.
            Dice.Seed(seed);
            return;
        }
    }

    /// <summary>One that is worn may grow, but isn't used up; nor is a better one.</summary>
    [Fact]
    public void Only_a_spare_one_is_used_up()
    {
        using var player = With(new(Accessory, Soup, 4), new(Accessory, 0, 1));
        var soups = player.Ledger.GetItems(Accessory).FindAll(item => item.idItem == Soup);
        // The four soups now have levels 2, 3, 0 and 0, and the third is worn.
        soups[0].level = 2;
        soups[1].level = 3;
        WornJewels.EquipItem(soups[2]);
        player.Jewels(() => Menu.controlAccessory!.OnClickTabCombine());
        Pair.accessories.onSelect!(soups[0]);
        // For the soup of level 2 only the last one is offered: the second is better, the third is
        // worn, and the bootlace is of another kind.
        Assert.Equal([soups[3]], Pair.accessories.Items);
    }

    /// <summary>He goes to his bags, and puts one of the two on.</summary>
    [Theory]
    [InlineData(-1, true)]
    [InlineData(0, true)]
    [InlineData(1, false)]
    public void What_lies_on_the_table_waits(int worn, bool second)
    {
        using var player = With(new(Accessory, Soup, 2), new(Crystals, 0, 1));
        player.Jewels(() => Menu.controlAccessory!.OnClickTabCombine());
        var soups = player.Ledger.GetItems(Accessory);
        foreach (var soup in soups) Pair.accessories.onSelect!(soup);
        Pair.helpers.onSelect!(player.Ledger.GetItems(Crystals)[0]);
        // Held in a variable, so that the same page is checked after he has been away from it.
        var table = Pair;
        Menu.controlAccessory!.OnClickTabInventory();
        if (worn >= 0) WornJewels.EquipItem(soups[worn]);
        Menu.controlAccessory!.OnClickTabCombine();
        // The first may be worn, since it only grows. The second would be used up, so putting it
        // on takes it off the table. The crystal stays in all three cases.
        Assert.Equal((soups[0], second ? soups[1] : null, Crystals), (table.item1, table.item2, table.item3!.type));
    }

    /// <summary>A jewel, its second, no helper, gold, yes; he wears it, and the window is free again.</summary>
    [Fact]
    public void Keys_alone_combine()
    {
        using var player = With(new(Accessory, Soup, 2), new(Resources, Gold, 1_000_000));
        player.Jewels(() => Menu.controlAccessory!.OnClickTabCombine());
        player.Game.Keys("! ! ! !");
        // The new level is in the ledger while the window is still busy, so "x" is refused until
        // it has finished.
        Assert.Equal([1], player.Ledger.GetItems(Accessory).Select(item => item.level));
        player.Game.Keys("x");
        Assert.True(Menu.controlAccessory!.IsOpened);
        player.Game.Run(3);
        player.Game.Keys("!");
        // The last Enter puts the jewel on, and the mark in the list must show it without the page
        // being opened again.
        Assert.True(WornJewels.WearerOf(player.Ledger.GetItems(Accessory)[0]) >= 0);
        Assert.True(Pair.accessories.Object.Below<ItemInventoryUI>()!.equipped.On);
        player.Game.Keys("x");
        Assert.False(Menu.controlAccessory!.IsOpened);
    }

    /// <summary>The window still plays out when the server answers.</summary>
    [Fact]
    public void Who_leaves_at_once_combines_nothing_unseen()
    {
        using var player = With(new(Accessory, Soup, 2), new(Resources, Gold, 1_000_000));
        player.Jewels(() => Menu.controlAccessory!.OnClickTabCombine());
        // Stops at the question. The answer and the closing follow without a frame between them,
        // so the window is gone before the combining can begin.
        player.Game.Keys("! ! !");
        PopupManager.Instance.controlNotification.ClickBtnYes();
        Menu.controlAccessory!.Close();
        player.Game.Run(1);
        // Both jewels are still there after a second: nothing was combined behind his back.
        Assert.Equal(2, Jewels(player));
    }

    /// <summary>The menu behind the window lies nearer to the price than the crystal does.</summary>
    [Fact]
    public void Keys_find_what_helps()
    {
        using var player = With(new(Accessory, Soup, 2), new(Crystals, 0, 1));
        player.Jewels(() => Menu.controlAccessory!.OnClickTabCombine());
        // Two jewels, then to the left from the price, and Enter takes what has the focus. Had it
        // gone to the menu behind, no helper would be on the table.
        player.Game.Keys("! ! < !");
        Assert.Equal(Crystals, Pair.item3?.type);
    }
}
