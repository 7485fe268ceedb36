/*
 * Draws the bags and the windows that open from them. Open carries nearly all of it: it starts a
 * game, lets Some or All fill the ledger, opens the inventory tab and then runs an optional last
 * step, such as a click or a look at one item. The filling comes before the window opens, and the
 * last step after it, since that step works on controls which must already be there. Ids and
 * places used by the single looks rely on what Some puts into the ledger.
 */
using static Game.TypeResources;

/// <summary>The bags and their windows: empty, as usual, and filled to the brim.</summary>
static class BagLooks
{
    /// <summary>
    /// Found in the running scene, so it can be used only once Open has brought up the inventory.
    /// </summary>
    static InventoryUIController Bags => Scenes.Find<InventoryUIController>()!;

    [Look("bags-new")]
    static Headless New() => Open(() => { });

    [Look("bags")]
    static Headless Usual() => Open(Some);

    [Look("bags-materials")]
    static Headless Materials() => Open(Some, () => Bags.currentTabSelect.Send("material"));

    [Look("bags-others")]
    static Headless Others() => Open(Some, () => Bags.currentTabSelect.Send("consumable"));

    [Look("bags-full")]
    static Headless Full() => Open(All);

    /// <summary>The places that higher levels will open.</summary>
    [Look("bags-locked")]
    static Headless Locked() => Open(Some, () => Bags.bags[0].wrap.GoTo(Bag.Accessories.Capacity / BagRow.Length));

    [Look("bags-tall")]
    static Image Tall() => MainMenuLooks.Shape(Open(Some), 960);

    [Look("bags-wide")]
    static Image Wide() => MainMenuLooks.Shape(Open(Some), 1680);

    /// <summary>
    /// Goes through the sale in two steps: first the sale is started, then its popup is confirmed
    /// for jewels of the two named rarities.
    /// </summary>
    [Look("bags-selling")]
    static Headless Selling() => Open(Some, () =>
    {
        Bags.OnClickSell();
        Bags.OnClickConfirminPopup([Accessory], [RarityType.BASIC, RarityType.ELITE]);
    });

    [Look("bags-choose")]
    static Headless Choose() => Open(Some, () =>
    {
        Bags.OnClickSell();
        Bags.OnClickChoseItem();
    });

    [Look("bags-more-room")]
    static Headless MoreRoom() => Open(Some, () => Bags.OnClickAddSlot());

    /// <summary>
    /// The popup is asked for by its event, so the bag need not really be full. The action handed
    /// over does nothing.
    /// </summary>
    [Look("bags-no-room")]
    static Headless NoRoom() => Open(Some, () => Menu.PostEvent(EventID.ShowFullSlotPopup, new FullSlotOutbound(() => { }, TypeResources.Materials)));

    /// <summary>From the map, where a full bag has stopped the hero.</summary>
    [Look("bags-from-map")]
    static Headless FromMap() => Open(Some, () =>
    {
        // The way of a player is retraced: the bags are closed, a map is picked, the popup about
        // the full bag appears there, and from it the game goes back to the inventory. Each step
        // needs the window opened by the one before.
        Navigator.CloseToNonePopup();
        Navigator.OpenPopupAndKeepParent(TypeWindowInMainMenu.MapSelect);
        Menu.controlRequestMap!.RequestSelectMap(TypeLevelMap.Normal, 0, 3);
        Menu.controlUiFullSlot!.OpenPopup(new(() => { }, TypeResources.Materials));
        Menu.controlUiFullSlot!.GoToInventory();
    });

    [Look("plain-bags")]
    static Headless Plain() => Open(Some, static () => Content.Developer.Open("UI/PlainBags"));

    [Look("bags-help")]
    static Headless Help() => Open(Some, () => Menu.controlAccessory!.OpenGui());

    [Look("jewel")]
    static Headless Jewel() => Open(Some, () => Look(Accessory, 70));

    /// <summary>Its echo is for others than Rowan.</summary>
    [Look("jewel-for-others")]
    static Headless JewelForOthers() => Open(Some, () => Look(Accessory, 8));

    [Look("jewel-worn")]
    static Headless Worn() => Open(Some, () => Look(Accessory, 21));

    [Look("material")]
    static Headless Material() => Open(Some, () => Look(TypeResources.Materials, 3));

    [Look("recipe")]
    static Headless Recipe() => Open(Some, () => Look(Recipes, 67));

    [Look("fragment")]
    static Headless Fragment() => Open(Some, () => Look(FragmentAccessory, 71));

    [Look("jack-o-lantern")]
    static Headless JackOLantern() => Open(Some, () => Look(ChestItem, 5));

    /// <summary>
    /// Jewel 555 is among those that Some hands out, so that this window has it to show.
    /// </summary>
    [Look("forgotten-thing")]
    static Headless Forgotten() => Open(Some, () => Look(Accessory, 555));

    [Look("where-from")]
    static Headless WhereFrom() => Open(Some, () => Menu.controlUIOptain!.Open(TypeResources.Materials, 6));

    [Look("where-from-jewel")]
    static Headless WhereFromJewel() => Open(Some, () => Menu.controlUIOptain!.Open(Accessory, 22));

    /// <summary>
    /// Opens the window of the first item with this id. The item must be in the ledger, since First
    /// throws when nothing matches; an id used here therefore has to be among those that Some adds.
    /// </summary>
    static void Look(TypeResources kind, int id) => Menu.popupInventoryController!.Open(Ledger.GetItems(kind).First(item => item.idItem == id));

    /// <summary>
    /// A usual stock, with some of each kind that the looks open. Jewel 0 comes twice.
    /// </summary>
    static void Some()
    {
        foreach (var jewel in (int[])[0, 3, 7, 61, 21, 2, 8, 70, 0, 555, 67, 17]) Ledger.AddResource(Accessory, jewel, 1);
        foreach (var recipe in (int[])[67, 4, 70]) Ledger.AddResource(Recipes, recipe, 1);
        // The amounts climb from 7 to 7 + 7 * 16 = 119, so that numbers of one, two and three
        // digits are seen.
        for (var material = 0; material < 8; material++) Ledger.AddResource(TypeResources.Materials, material, 7 + material * 16);
        Ledger.AddResource(KeyItem, 0, 3);
        Ledger.AddResource(Crystals, 1, 2);
        Ledger.AddResource(Cards, 2, 1);
        foreach (var chest in (int[])[1, 5]) Ledger.AddResource(ChestItem, chest, 4);
        Ledger.AddResource(FragmentRarityAccessory, 3, 12);
        Ledger.AddResource(FragmentAccessory, 71, 5);
        // Levels and worn jewels go by place and not by id. A change to the list of jewels above
        // would move them to other jewels, and the look at worn jewel 21 depends on it.
        Ledger.GetResourceAccessory[4].level = 4;
        Ledger.GetResourceAccessory[0].level = 10;
        foreach (var worn in (int[])[4, 3]) WornJewels.EquipItem(Ledger.GetItems(Accessory)[worn]);
    }

    /// <summary>
    /// One of each jewel in the tables, so that the bag is as full as the data allows. The three
    /// worn ones are found by id, so the order of the table does not matter, but the ids must exist
    /// in it.
    /// </summary>
    static void All()
    {
        foreach (var row in ObjectDataManager.Instance.accessoriesData.listAccessoriesData) Ledger.AddResource(Accessory, row.id, 1);
        foreach (var jewel in (int[])[71, 67, 20])
        {
            WornJewels.EquipItem(Ledger.GetItems(Accessory).First(item => item.idItem == jewel));
            Ledger.GetResourceAccessory.First(item => item.idItem == jewel).level = 10;
        }
    }

    /// <summary>
    /// Each wait lets one stage finish: the window opening, the tab changing, and whatever the last
    /// step has brought up. Without a last step the bags are simply shown a little later.
    /// </summary>
    static Headless Open(Action fill, Action? then = null)
    {
        var game = MainMenuLooks.Start(stages: 11, level: 100);
        fill();
        Navigator.OpenPopupAndCloseParent(TypeWindowInMainMenu.Accessories);
        game.Run(0.5);
        Menu.controlAccessory!.OnClickTabInventory();
        game.Run(0.5);
        then?.Invoke();
        game.Run(0.7);
        return game;
    }
}
