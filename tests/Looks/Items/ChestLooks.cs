/*
 * Draws chests, crafting, combining, received rewards, the item picker and the collection. Page
 * serves the looks inside the accessories window: it fills the ledger, opens the window, runs the
 * look's own clicks and waits. Window serves popups over the plain main menu and has no filling
 * step, and both begin with Start. The wait decides which moment is seen: short ones lead into a
 * Strip that follows an animation, longer ones show its end. Crafting and combining need their
 * steps in order: choose, buy with gold, then answer yes.
 */
using static Game.TypeResources;

/// <summary>Chests, the smith's table, the table where two become one, and what comes out of them.</summary>
static class ChestLooks
{
    static AccessoriesData Tables => ObjectDataManager.Instance.accessoriesData;

    /// <summary>
    /// This and Pair search the running scene, so the matching tab must have been opened first.
    /// </summary>
    static CraftAccessoriesController Smith => Scenes.Find<CraftAccessoriesController>()!;
    static CombineAccessoryController Pair => Scenes.Find<CombineAccessoryController>()!;

    [Look("chests-new")]
    static Headless New() => Page(() => { }, () => Menu.controlAccessory!.OnClickTabChest());

    [Look("chests")]
    static Headless Usual() => Page(Some, () =>
    {
        // The time for chest 0 is written before the tab opens, so that the tab finds it when it
        // is filled.
        Preferences.SetRecord(UtilityGame.KeyTimeToChestFree + 0, new TimeInGame(2026, 1, 1, 0, 0, 0));
        Menu.controlAccessory!.OnClickTabChest();
    });

    [Look("chest-ask")]
    static Headless Ask() => Page(Some, () =>
    {
        Menu.controlAccessory!.OnClickTabChest();
        Scenes.FindAll<UIItemChest>()[3].RequestOpenSingleChest();
    });

    [Look("chest-chances")]
    static Headless Chances() => Page(Some, () =>
    {
        Menu.controlAccessory!.OnClickTabChest();
        Scenes.FindAll<UIItemChest>()[3].OnClickShowPercent();
    });

    /// <summary>
    /// Stops 0.4 seconds after the event, early in the opening, and takes the picture here so that
    /// the game can be disposed of.
    /// </summary>
    [Look("chest-shut")]
    static Image Shut()
    {
        using var game = Chest(0, false, 0.4);
        return game.Capture();
    }

    [Look("chest-one")]
    static Headless One() => Chest(4, false, 2);

    [Look("chest-ten")]
    static Headless Ten() => Chest(2, true, 3.5);

    /// <summary>
    /// Opens one chest, or ten at once, and stops the given number of seconds later. The id is a
    /// place in the list of crates.
    /// </summary>
    static Headless Chest(int id, bool ten, double after) => Page(Some, () =>
    {
        var box = new OpenBoxData { dataChest = Tables.listCratesData[id], isMultiChest = ten };
        // The draw comes first and the event then carries the same box, so the window shows what
        // was drawn for it.
        ChestDraws.Open(box);
        Menu.PostEvent(EventID.OpenChest, box);
    }, wait: after);

    [Look("craft-new")]
    static Headless CraftNew() => Page(() => { }, () => Menu.controlAccessory!.OnClickTabCraft());

    [Look("craft")]
    static Headless Craft() => Page(Some, () => Menu.controlAccessory!.OnClickCraftRepice(Ledger.GetItems(Recipes)[1]));

    /// <summary>The player has taken the recipe off the table.</summary>
    [Look("craft-none")]
    static Headless None() => Page(Some, static () =>
    {
        Menu.controlAccessory!.OnClickTabCraft();
        // Null stands for no recipe: it clears the table after the tab has opened.
        Smith.OnSelectRecipeCraft(null);
    });

    /// <summary>
    /// Tries to craft from the usual stock, which holds only seven each of materials 0 to 7, and
    /// shows the answer. CraftFull uses the larger stock of All.
    /// </summary>
    [Look("craft-missing")]
    static Headless Missing()
    {
        var game = Craft();
        Smith.OnClickCraftBuyGold();
        game.Run(1);
        return game;
    }

    /// <summary>Two jewels have become one.</summary>
    [Look("combine-worked")]
    static Headless Worked()
    {
        var game = Start(() => { });
        // The ledger is filled after Start but before the window opens, with two jewels of the
        // same id, just what one combination takes.
        Ledger.AddResource(TypeResources.Accessory, 7, 2);
        Navigator.OpenPopupAndCloseParent(TypeWindowInMainMenu.Accessories);
        Menu.controlAccessory!.OnClickTabCombine();
        game.Run(1);
        var table = Scenes.Find<CombineAccessoryController>()!;
        // FindAll makes a list of its own, so the loop is not disturbed if choosing a jewel
        // changes the ledger's list.
        foreach (var jewel in Ledger.GetItems(TypeResources.Accessory).FindAll(static item => item.idItem == 7)) table.accessories.onSelect!(jewel);
        table.OnClickCombineBuyGold();
        // The question needs time to appear before it is answered; the four seconds afterwards
        // outlast the animation up to the result.
        game.Run(0.5);
        PopupManager.Instance.controlNotification.ClickBtnYes();
        game.Run(4);
        return game;
    }

    [Look("combine-question")]
    static Headless Question()
    {
        // Both jewels and a helper are laid out first, because the command asks about what lies on
        // the table.
        var game = Page(Some, () => Choose(helper: true));
        Commands.Run("AskToCombine");
        game.Run(1);
        return game;
    }

    [Look("craft-materials")]
    static Headless CraftMaterials() => Page(Some, () =>
    {
        Menu.controlAccessory!.OnClickTabCraft();
        Scenes.Find<CraftAccessoriesController>()!.tabs.currentTabSelect.Send(CraftAccessoriesController.Stock);
    });

    [Look("craft-full")]
    static Headless CraftFull() => Page(All, () => Menu.controlAccessory!.OnClickCraftRepice(Ledger.GetItems(Recipes)[0]));

    /// <summary>
    /// Recipe 67 is looked up by id, so its place in the list does not matter. The stock comes from
    /// All, since the crafting has to go through here, and 2.5 seconds later the finished piece is
    /// shown.
    /// </summary>
    [Look("crafted")]
    static Headless Crafted() => Page(All, () =>
    {
        Menu.controlAccessory!.OnClickCraftRepice(Ledger.GetItems(Recipes).First(item => item.idItem == 67));
        Smith.OnClickCraftBuyGold();
        PopupManager.Instance.controlNotification.ClickBtnYes();
    }, wait: 2.5);

    /// <summary>Picture by picture, until it can be taken.</summary>
    [Look("crafting")]
    static Image Crafting() => Page(All, () =>
    {
        // The same steps as in Crafted, but with a wait of only 0.05 seconds, so that the strip
        // begins with the animation. Its eight pictures are 0.18 seconds apart.
        Menu.controlAccessory!.OnClickCraftRepice(Ledger.GetItems(Recipes).First(item => item.idItem == 67));
        Smith.OnClickCraftBuyGold();
        PopupManager.Instance.controlNotification.ClickBtnYes();
    }, wait: 0.05).Strip(8, 0.18);

    [Look("combining")]
    static Image Combining() => Page(All, () =>
    {
        Choose(helper: true);
        // Choose has to come first, as this button works on the two jewels and the helper it laid
        // out. Combined takes the same steps and waits for the end instead.
        Pair.OnClickCombineBuyGold();
        PopupManager.Instance.controlNotification.ClickBtnYes();
    }, wait: 0.05).Strip(8, 0.22);

    [Look("chest-opening")]
    static Image Opening() => Chest(1, ten: true, after: 0.05).Strip(8, 0.25);

    [Look("combine-new")]
    static Headless CombineNew() => Page(() => { }, () => Menu.controlAccessory!.OnClickTabCombine());

    [Look("combine")]
    static Headless Combine() => Page(Some, () => Choose(helper: false));

    [Look("combine-too-early")]
    static Headless CombineTooEarly() => Page(Some, () =>
    {
        // The level is lowered after the game has started at 100 and before Choose opens the tab,
        // so that the tab meets a hero who is too low.
        Hub.HeroLv.SetLevel(0);
        Choose(helper: false);
    });

    [Look("combine-helpers")]
    static Headless CombineHelpers() => Page(All, () => Choose(helper: true));

    /// <summary>The card with the longest text.</summary>
    [Look("combine-card")]
    static Headless CombineCard() => Page(All, () =>
    {
        Choose(helper: true);
        // Chosen after the crystal that Choose has laid out. Cards come only with All, so this
        // look cannot use Some.
        Pair.helpers.onSelect!(Pair.helpers.Items.Find(static item => item is { type: Cards, idItem: 1 })!);
    });

    [Look("combine-ask")]
    static Headless CombineAsk() => Page(Some, () =>
    {
        Choose(helper: false);
        // Choose lays out only one jewel without a helper, so the second is added here. The
        // purchase is not confirmed, which leaves the question on the screen.
        Pair.accessories.onSelect!(Pair.accessories.Items[0]);
        Pair.OnClickCombineBuyGold();
    });

    [Look("combined")]
    static Headless Combined() => Page(All, () =>
    {
        Choose(helper: true);
        Pair.OnClickCombineBuyGold();
        PopupManager.Instance.controlNotification.ClickBtnYes();
    }, wait: 1.5);

    /// <summary>
    /// Opens the combining tab and lays out jewel 7. With a helper it goes on to the first jewel in
    /// the list and a crystal, which makes the table complete; without one it stops after a single
    /// jewel.
    /// </summary>
    static void Choose(bool helper)
    {
        Menu.controlAccessory!.OnClickTabCombine();
        Pair.accessories.onSelect!(Pair.accessories.Items.Find(item => item.idItem == 7)!);
        if (!helper) return;
        Pair.accessories.onSelect!(Pair.accessories.Items[0]);
        Pair.helpers.onSelect!(Pair.helpers.Items.Find(item => item.type == Crystals)!);
    }

    /// <summary>
    /// Jewel 7 comes three times, so that there are equal ones to combine. The looks depend on the
    /// order too: Craft takes the second recipe of the ledger.
    /// </summary>
    static void Some()
    {
        foreach (var recipe in (int[])[67, 4, 7]) Ledger.AddResource(Recipes, recipe, 1);
        foreach (var jewel in (int[])[7, 7, 7, 3, 0, 21, 70]) Ledger.AddResource(Accessory, jewel, 1);
        for (var material = 0; material < 8; material++) Ledger.AddResource(Materials, material, 7);
        Ledger.AddResource(KeyItem, 0, 3);
        Ledger.AddResource(KeyItem, 1, 12);
        Ledger.GetResourceAccessory[0].level = 4;
        Ledger.AddResource(Resources, 0, 3_000_000);
    }

    /// <summary>
    /// Builds on Some, so amounts add up: materials 0 to 7 reach 307, and 8 to 12 have 300. Cards
    /// and crystals are added only here.
    /// </summary>
    static void All()
    {
        Some();
        foreach (var row in Tables.listRecipesData) Ledger.AddResource(Recipes, row.id, 1);
        for (var material = 0; material < 13; material++) Ledger.AddResource(Materials, material, 300);
        for (var id = 0; id < 3; id++)
        {
            Ledger.AddResource(Cards, id, 2);
            Ledger.AddResource(Crystals, id, 5);
        }
    }

    /// <summary>
    /// The window gets a full second before the look's own step, because that step clicks on its
    /// controls. The default wait suits a still picture; looks at an animation pass their own.
    /// </summary>
    static Headless Page(Action fill, Action show, double wait = 0.7)
    {
        var game = Start(fill);
        Navigator.OpenPopupAndCloseParent(TypeWindowInMainMenu.Accessories);
        game.Run(1);
        show();
        game.Run(wait);
        return game;
    }

    /// <summary>
    /// The hero starts at level 100, and the ledger is filled before any window is opened.
    /// </summary>
    static Headless Start(Action fill)
    {
        var game = MainMenuLooks.Start(stages: 11, level: 100);
        fill();
        return game;
    }

    [Look("rewards")]
    static Headless Rewards() => Received(3);

    [Look("rewards-ten")]
    static Headless RewardsTen() => Received(10);

    [Look("rewards-many")]
    static Headless RewardsMany() => Received(16, potions: 3);

    /// <summary>
    /// The order is part of the looks. Received takes from the front: 10 ends with the key item,
    /// and 16 leaves out only the random one. Box takes the last three as its content and the seven
    /// from index 4 to 10 as its choices.
    /// </summary>
    static readonly Item[] Things =
    [
        new(Resources, 0, 5000), new(Resources, 1, 50), new(Resources, 2, 3), new(Resources, 3, 20), new(Accessory, 22, 1), new(Accessory, 70, 1), new(Recipes, 67, 1), new(Recipes, -3, 1), new(Materials, 12, 5),
        new(KeyItem, 4, 1), new(TypeResources.Skin, 0, 1), new(TypeResources.Hero, 3, 1), new(Cards, 2, 1), new(Crystals, 0, 4), new(ChestItem, 3, 1), new(FragmentRarityAccessory, 4, 10), new(TypeResources.Random, 0, 1),
    ];

    /// <summary>
    /// Potions are counted apart from the items, so rewards-many announces 16 items and 3 potions.
    /// </summary>
    static Headless Received(int count, int potions = 0) => Window(() =>
        Menu.PostEvent(EventID.ReceiveItemData, new ItemDataPost(new() { allItem = [.. Things.Take(count)], pu = potions }, "Daily gift", "Come back tomorrow: the chest never sleeps.")));

    [Look("surprise")]
    static Headless Surprise() => Window(() => Menu.PostEvent(EventID.ShowInfoRandomBox, Box));

    [Look("choose-one")]
    static Headless ChooseOne() => Window(() =>
    {
        var choice = Navigator.GetPanelControl<ChooseItemRandomBox>(TypeWindowInMainMenu.ShowChooseRandomBox)!;
        // The callback ignores the choice, since only the window matters here. Then the third item
        // is clicked to show it as chosen.
        choice.Open(Box, 0, _ => { });
        choice.listChoose[2].OnClick();
    });

    /// <summary>
    /// Built anew on each use, so nothing a window does to one box reaches the next look.
    /// </summary>
    static ItemRandomBoxDataPost Box => new() { title = "The box of boxes", descriptions = "One of them is yours.", data = new() { allItem = [.. Things.TakeLast(3)] }, dataRandomBox = new() { allItem = [.. Things.Skip(4).Take(7)] } };

    /// <summary>
    /// No items are handed over, which shows the picker with nothing to offer.
    /// </summary>
    [Look("picker-empty")]
    static Headless PickerEmpty() => Window(() => Menu.PostEvent(EventID.ChooseItem, new DataChooseItem { numberChoose = 3 }));

    [Look("picker")]
    static Headless Picker() => Window(() =>
    {
        All();
        // One jewel is put on before the picker opens, so that a worn one is among the items.
        // QuickFill comes last, as it works on the list that the event has brought.
        WornJewels.EquipItem(Ledger.GetItems(Accessory)[3]);
        Menu.PostEvent(EventID.ChooseItem, new DataChooseItem { numberChoose = 3, items = [.. Ledger.GetItems(Accessory), .. Ledger.GetItems(Recipes)] });
        Menu.chooseItems!.QuickFill();
    });

    [Look("collection")]
    static Headless Collection() => Book("monsters", 3);

    [Look("collection-boss")]
    static Headless Boss() => Book("monsters", 7);

    [Look("collection-points")]
    static Headless Points()
    {
        var game = Book("monsters", 3);
        Scenes.Find<ControlUIEnemyCollection>()!.itemCollection.OnClickButton();
        game.Run(0.7);
        return game;
    }

    [Look("collection-jewels")]
    static Headless Jewels() => Book("acccessories", 0);

    [Look("collection-materials")]
    static Headless MaterialBook() => Book("material", 0);

    [Look("collection-heroes")]
    static Headless Heroes() => Book("heroes", 0);

    /// <summary>
    /// Opens the collection on a page. A monster above 0 is also loaded, by the place of its button
    /// in the scene; 0 loads none, so the other pages pass it.
    /// </summary>
    static Headless Book(string page, int monster)
    {
        var game = Window(() =>
        {
            // The seen monsters are noted before the window opens, so that it can tell them from
            // the unseen. Both that the looks load, 3 and 7, are among them.
            GameCounter.Instance.allTimeCounterData.sawEnemies.AddRange([0, 1, 3, 4, 7]);
            Navigator.OpenPopupAndCloseParent(TypeWindowInMainMenu.Collection);
        });
        Scenes.Find<ControlUICollections>()!.Get<TabGroup>()!.currentTabSelect.Send(page);
        if (monster > 0) Scenes.Find<ControlUIEnemyCollection>()!.LoadEnemy(Scenes.FindAll<ItemButtonEnemyCollection>()[monster]);
        game.Run(1);
        return game;
    }

    /// <summary>
    /// For popups that need no stock: the game starts with nothing added, and a look that wants
    /// items, such as Picker, fills the ledger inside its own step.
    /// </summary>
    static Headless Window(Action show)
    {
        var game = Start(() => { });
        show();
        game.Run(1.2);
        return game;
    }
}
