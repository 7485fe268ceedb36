/*
 * Builds three windows: Full with the ways out of a full bag, MoreRoom with offers of more places,
 * and Choose for the kinds and rarities to sell. Each makes its controller first, whose fields are
 * filled through out parameters as the layout is put together.
 */
using static Content.Kit;

namespace Content;

/// <summary>Windows for a full bag: more room, or things to sell.</summary>
static class BagWindows
{
    /// <summary>
    /// Rarities is the size of the array that Choose fills by the index of each name. With more
    /// names than that the index would run over, with fewer some toggles would stay null.
    /// </summary>
    const int Offers = 4, Rarities = 7;

    [Template("UI/PopupFullSlot")]
    static SceneObject Full()
    {
        var popup = new PopupFullSlot();
        var buttons = Beside(12,
            Button("open_bags", popup.GoToInventory, width: 180),
            Button("more_room", popup.GoToExpand, width: 170).Into(out popup.btnExpand),
            Button("cancel", popup.Close, width: 150).Into(out popup.btnCancel),
            Button("fight_anyway", popup.Play, Tone.Green, 170).Into(out popup.btnPlay));
        return Window(popup, "bag_is_full", 620, 310,
            Text(out popup.description, "", TextStyle.Body.Sized(24), width: 520, height: 100).At(0, 32),
            buttons.At(0, -86));
    }

    [Template("UI/PopupBuySlotInventory")]
    static SceneObject MoreRoom()
    {
        var popup = new PopupBuySlotInventoryController();
        // ToArray keeps the popup's offers the same as those in the row; a lazy sequence would
        // build them twice.
        var offers = Enumerable.Range(0, Offers).Select(_ => Offer()).ToArray();
        popup.itemBuySlotUI = [.. offers.Select(offer => offer.Get<ItemBuySlotUI>()!)];
        return Window(popup, "more_room", 680, 350,
            Text(out popup.txtBag, "", TextStyle.Heading, width: 500, height: 32).At(0, 104),
            Row(12, offers).At(0, -34));
    }

    static SceneObject Offer()
    {
        var offer = new ItemBuySlotUI();
        // Price marks the amount, so that KeyLine says "buy" for this button; without it a bare
        // number would be passed over.
        var price = Beside(6, Image("soul", 34), Text(out offer.txtPrice, "", TextStyle.Button).With(new Price()));
        return Card(146, 208,
            Image("satchel", 84).At(0, 46),
            Text(out offer.txtCount, "", TextStyle.Reward, width: 130, height: 40).At(0, -16),
            Button(price, offer.OnClickBuySlot, Tone.Purple, 126, 58).At(0, -66)).With(offer);
    }

    [Template("UI/ChoseItemSell")]
    static SceneObject Choose()
    {
        var choice = new ControlUIChoseItemSell { rarities = new Toggle[Rarities] };
        // The place in the list counts: name i gets toggle i and the colour of (RarityType)i, so
        // "relic" goes with the value 5.
        string[] names = ["basic", "common", "elite", "unique_item", "legendary", "relic", "ancient"];
        var rarities = names
            .Select((name, i) => Chip(out choice.rarities[i], name, Tints.OfName((RarityType)i))).ToArray();
        // Seven chips of 148 would need 1036 of the 680, so four stand in one row and three below.
        return Window(choice, "choose_many", 680, 410,
            Row(Near,
                Chip(out choice.accessory, "acccessories", Colour.White),
                Chip(out choice.recipe, "recipes", Colour.White),
                Chip(out choice.material, "material", Colour.White)).At(0, 104),
            Text("of_these_rarities", TextStyle.Small.Sized(19), width: 500, height: 28).At(0, 54),
            Row(Near, rarities[..4]).At(0, 8),
            Row(Near, rarities[4..]).At(0, -56),
            Button("choose", choice.OnClickConfirm, Tone.Green).At(0, -140));
    }

    /// <summary>A rarity to choose. It is gold while it is chosen.</summary>
    static SceneObject Chip(out Toggle toggle, string key, Colour colour)
    {
        const float width = 148, height = 54;
        var off = Sheet("panel_row", width, height, Text(key, TextStyle.Caption with { Colour = colour }, width: width - 16, height: 28));
        var on = Sheet("panel_gold", width, height, Text(key, TextStyle.TabChosen, width: width - 16, height: 28));
        // Both looks are built at once and lie on the same spot; the toggle holds them as OnLook
        // and OffLook.
        toggle = new Toggle { OnLook = on, OffLook = off };
        return new SceneObject(key, off, on).With(new Widget { Width = width, Height = height }, new TapArea(), toggle);
    }
}
