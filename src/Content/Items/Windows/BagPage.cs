/*
 * Builds the page where the player looks through three bags, sells from them and takes off what is
 * worn. Inventory makes one controller and hands it to the bags, the tabs and the buttons at the
 * foot. The bags lie at the same spot, and each tab holds the one that is its content. Places
 * builds a row of a bag, with a place and a thing in every column.
 */
using static Content.Kit;

namespace Content;

/// <summary>The bags on the left, what the hero wears on the right.</summary>
static class BagPage
{
    /// <summary>
    /// Left is the middle of the bags' side. It hides the Left of Kit in this class, so the
    /// alignment has to be written as Kit.Left.
    /// </summary>
    const float Left = -173, Width = 444, Height = 332, Gap = 10, Foot = -234;
    const float WornWidth = 334, WornHeight = 142, WornStep = 150;

    [Template("UI/Accessories/Inventory")]
    static SceneObject Inventory()
    {
        var page = new InventoryUIController();
        // The order counts: bags[i] becomes the content of the tab that is called names[i] below.
        SceneObject[] bags =
        [
            Bag(page, TypeResources.Accessory),
            Bag(page, TypeResources.Materials),
            Bag(page, TypeResources.Cards),
        ];
        page.bags = [.. bags.Select(bag => bag.Get<BagView>()!)];
        // The cards stand at 113, -37 and -187. ToArray builds them once; a lazy sequence would be
        // run again for the scene, and the page would hold cards that nobody sees.
        var worn = Enumerable.Range(0, 3).Select(place => Worn().At(227, 113 - place * WornStep)).ToArray();
        page.slotEquipAccessoryUI = [.. worn.Select(place => place.Get<SlotEquipAccessoryNewUI>()!)];
        string[] names = ["acccessories", "material", "consumable"];
        var tabs = names.Select((name, i) => Tab(page, name, page.bags[i], isFirst: i == 0)).ToArray();
        return new SceneObject("Bags",
        [
            Row(Near, tabs).At(Left, 156),
            Well(Width, Height).At(Left, -34),
            .. bags.Select(bag => bag.At(Left - 4, -34)),
            .. worn,
            Usual(page),
            Selling(page),
        ]).With(page);
    }

    static SceneObject Tab(InventoryUIController page, string name, BagView bag, bool isFirst)
    {
        // Kit.Tab is named in full below, because this method hides it.
        var tab = new TabUiInventory { inventory = page, tabName = name, content = bag, isSelect = isFirst };
        return Kit.Tab(out tab.button, name, tab.OnSelectTab, 138).With(tab);
    }

    static SceneObject Bag(InventoryUIController page, TypeResources kind)
    {
        var bag = new BagView { inventory = page, kind = kind };
        return new SceneObject("Bag", Rows(out bag.wrap, Width - 16, Height - 6, SlotSize + Gap, Places)).With(bag);
    }

    static SceneObject Places()
    {
        var row = new BagRow { items = new ItemInventoryUI[BagRow.Length], slots = new ItemSlotInventoryUI[BagRow.Length] };
        var places = new SceneObject("Row").With(new Widget { Width = BagRow.Length * (SlotSize + Gap), Height = SlotSize }, row);
        for (var i = 0; i < BagRow.Length; i++)
        {
            // Centres the row on 0: four columns would get the factors -1.5, -0.5, 0.5 and 1.5.
            // Dividing by 2f keeps the half that whole numbers would lose.
            var x = (i - (BagRow.Length - 1) / 2f) * (SlotSize + Gap);
            places.Add(Things.Place(out row.slots[i]).At(x, 0));
            places.Add(Things.Thing(out row.items[i]).At(x, 0));
        }
        return places;
    }

    static SceneObject Worn()
    {
        var worn = new SlotEquipAccessoryNewUI { takeOff = Image("close", 34) };
        // Covers the same ground as the icon and the texts of a worn thing, so only one of the two
        // can be read at a time.
        worn.emptyIcon = new SceneObject("Empty",
            EmptySlot(62).At(-126, 0),
            Text("nothing_worn", TextStyle.Small.Sized(19), width: 190, height: 60).At(52, 0));
        var card = Card(WornWidth, WornHeight,
            Image("slot_back", 62).At(-126, 0),
            Image(out worn.icon, "", 48, 48).At(-126, 1),
            Image(out worn.frame, "slot_frame", 62).At(-126, 0),
            Text(out worn.txtName, "", TextStyle.Caption.Sized(20), Kit.Left, 212, 26).At(-88, 56),
            Text(out worn.txtDescription, "", TextStyle.Gain.Sized(17), Kit.Left, 250, 106).At(-88, -15),
            worn.emptyIcon,
            worn.takeOff.At(153, 58));
        // The whole card is the button that takes the thing off; the cross is just a picture on
        // it.
        return Tappable(card, worn.OnClickUnEquip).Into(out worn.button).With(worn);
    }

    static SceneObject Usual(InventoryUIController page) => page.normalButtons = new SceneObject("Usual",
        Sheet("plate", 190, 48,
            Image("satchel", 44).At(-76, 0),
            Text(out page.txtSlotInventory, "", TextStyle.Number, width: 96, height: 28).At(-4, 0),
            AddButton(page.OnClickAddSlot).At(72, 0)).At(Left - 124, Foot),
        Button("sell_things", page.OnClickSell, width: 180, height: 56).At(Left + 130, Foot));

    /// <summary>
    /// Lies on the same foot as Usual, where both would cover each other, so it starts switched
    /// off.
    /// </summary>
    static SceneObject Selling(InventoryUIController page) => page.sellButtons = new SceneObject("Selling",
        Button("choose_many", page.OnClickChoseItem, width: 132, height: 56).At(Left - 156, Foot),
        Button("cancel", page.OnClickCancel, width: 118, height: 56).At(Left - 24, Foot),
        Button(Beside(4, Text("sell", TextStyle.Button), Text(out page.txtGold, "", TextStyle.Button)), page.OnClickConfirm, Tone.Green, 178, 56)
            .Into(out page.btnConfirm).At(Left + 132, Foot)) { On = false };
}
