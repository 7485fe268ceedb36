/*
 * Builds three windows: Details describes a thing with what can be done to it, WhereFrom shows the
 * chests, stages and shops for it, and MaterialsMissing offers ways to more materials. Each makes
 * its controller first, gives it labels and buttons through out parameters, and ties presses to
 * its methods. Pieces that can't be shown together are all built and kept in fields, so the
 * controller can reach them.
 */
using static Content.Kit;

namespace Content;

/// <summary>The description of a thing, and where it is found.</summary>
static class ItemWindows
{
    const int Rarities = 7;
    /// <summary>
    /// Side is the middle of the left column, whose picture reaches from -294 to -158; the texts
    /// stand to the right of it.
    /// </summary>
    const float Width = 640, Height = 430, Side = -226, TextWidth = 400, TextLeft = -106;
    /// <summary>
    /// Two columns of PlaceWidth + 8 take 408, within a scroll area of 416 and a well of 426. These
    /// follow PlaceWidth, but FindWidth doesn't.
    /// </summary>
    const float FindWidth = 720, PlaceWidth = 196, PlaceHeight = 50;

    [Template("UI/PopupInfoItemInventory")]
    static SceneObject Details()
    {
        // Seven stars of 22 with gaps of 1 take 160, as wide as the label of the rarity below
        // them.
        var popup = new PopupInventoryController { stars = [.. Enumerable.Range(0, Rarities).Select(_ => Image("star_full", 22))] };
        // With its gaps this row would take 1312, in a window of 640, so only a few buttons fit at
        // a time. The popup gets each of them through Into.
        var buttons = Beside(12,
            Button("wear", popup.OnClickEquip, Tone.Green, 170).Into(out popup.btnEquip),
            Button("take_off", popup.OnClickUnEquip, Tone.Red, 170).Into(out popup.btnUnEquip),
            Button("craft", popup.OnClickCraftRecipe, Tone.Green, 170).Into(out popup.btnCraftRecipe),
            Button("put_together", popup.OnClickCraftFragment, Tone.Green, 170).Into(out popup.btnCraft),
            Button("open_one", popup.OnClickOpenChest, Tone.Green, 170).Into(out popup.btnOpenCheat),
            Button(Text(out popup.txtSell, "", TextStyle.Button, width: 186, height: 44), popup.OnClickSell, width: 210)
                .Costs().Into(out popup.btnSell),
            Button("where_from", popup.OnClickOptain, width: 180).Into(out popup.btnOptain));
        // Lies at -84 like txtNotiCanNotEquip, so the amount and that notice would cover each
        // other.
        popup.sliderGroup = new SceneObject("Many",
            popup.sells = Text("sell", TextStyle.Body, Right, 104, 30).At(-200, 0),
            Slider(out popup.slider, 300).At(-20, 0),
            Text(out popup.txtSlider, "", TextStyle.Number, Left, 100, 30).At(156, 0));
        // Has to follow the group, which hands out the slider as it is built.
        popup.slider.Changed.Add(popup.OnChangeValueSlider);
        return Window(popup, "look_closer", Width, Height,
            Sheet("slot_back", 136, 136,
                Image(out popup.icon, "", 104),
                Image(out popup.iconFragment, "", 54, 54).At(34, 34),
                Image("slot_frame", 136).Into(out popup.frame),
                Text(out popup.txtTier, "", TextStyle.Count.Sized(22), Right).At(56, -48)).At(Side, 76),
            Cheats.Word("+1", popup.OnClickChestLevelAccessory, 52).Into(out popup.btnLevel).At(Side - 50, 132),
            Beside(1, popup.stars).At(Side, -10),
            Text(out popup.txtRarity, "", TextStyle.Caption, width: 160, height: 26).At(Side, -36),
            Text(out popup.txtName, "", TextStyle.Heading.Sized(26), Left, TextWidth, 34).At(TextLeft, 142),
            Text(out popup.txtDescript, "", TextStyle.Body.In(0xffe58b), Left, TextWidth, 50).At(TextLeft, 98),
            Text(out popup.txtStat, "", TextStyle.Gain, Left, TextWidth, 116).At(TextLeft, 12),
            popup.sliderGroup.At(0, -84),
            Text(out popup.txtNotiCanNotEquip, "", TextStyle.Loss, width: 560, height: 30).At(0, -84),
            buttons.At(0, -152));
    }

    [Template("UI/Optain")]
    static SceneObject WhereFrom()
    {
        // The grids, the crates and the two texts for "none" are made here, as they are needed
        // both in fields and in the layout below. A chest's id is also its index in chests: 3 is
        // crate_3.
        var where = new ControlUIOptain
        {
            noChest = Text("in_no_chest", TextStyle.Small.Sized(19), width: 180, height: 80),
            noStage = Text("on_no_road", TextStyle.Small.Sized(19), width: 320, height: 80),
            chests = [.. Enumerable.Range(0, 5).Select(id => Image($"crate_{id}", 88))],
            grirdChest = new Grid { PerLine = 2, CellWidth = 98, CellHeight = 92, Pivot = new(0.5f) },
            grirdDrop = new Grid { PerLine = 2, CellWidth = PlaceWidth + 8, CellHeight = PlaceHeight + 8 },
        };
        // Moved left by 102, half a cell of 204, so that two columns stand evenly about the
        // middle.
        var stages = new SceneObject("Stages", Stage(out where.example)).At(-PlaceWidth / 2 - 4, 0).With(where.grirdDrop);
        // The words that nobody sells it share this row with both shop buttons; each has its own
        // field and can be switched alone.
        var sellers = Beside(Apart,
            Text("for_sale", TextStyle.Body),
            where.noShop = Text("nobody_sells", TextStyle.Small.Sized(19)),
            Button("shop", where.GoShop, width: 170, height: 52).Into(out where.btnShop),
            Button("night_shop", where.GoBlackMarket, width: 200, height: 52).Into(out where.btnBlackMarket));
        return Window(where, "where_from", FindWidth, 500,
            sellers.At(0, -214),
            Text(out where.txtName, "", TextStyle.Heading, width: 600, height: 32).At(0, 182),
            Text("in_chests", TextStyle.Body, width: 210, height: 28).At(-230, 146),
            Text("on_the_road", TextStyle.Body, width: 400, height: 28).At(116, 146),
            Well(212, 288,
                where.noChest,
                new SceneObject("Chests", where.chests).At(0, 34).With(where.grirdChest),
                Button("go_there", where.GoChest, width: 170, height: 56).Into(out where.btnGoChest).At(0, -104)).At(-230, -16),
            Well(2 * PlaceWidth + 34, 288,
                where.noStage,
                Scroll(out where.scrollView, 2 * PlaceWidth + 24, 274, sideways: false, stages)).At(116, -16));
    }

    static SceneObject Stage(out ItemDropLocation stage)
    {
        stage = new();
        var name = Text(out stage.textMap, "", TextStyle.Caption, width: PlaceWidth - 20, height: 28);
        var place = Button(name, stage.OnClickGoTo, width: PlaceWidth, height: PlaceHeight).Into(out stage.btnGoTo).With(stage);
        // The example has no name yet and would show as an empty button, so it starts hidden.
        place.On = false;
        return place;
    }

    [Template("UI/PopupEnoughMaterial")]
    static SceneObject MaterialsMissing()
    {
        var popup = new PopupEnoughMaterialController();
        // The two shops have fields in the popup, the way to the road has none.
        var ways = Beside(Near,
            Button("to_the_road", popup.OnClickGoMap, Tone.Green, 190),
            Button("shop", popup.OnClickGoShopMaterial, width: 150).Into(out popup.btnShop),
            Button("night_shop", popup.OnClickGoBlackMarket, width: 170).Into(out popup.btnBlackMarket));
        return Window(popup, "materials_missing", 580, 300,
            Text(out popup.missing, "", TextStyle.Loss.Sized(24), width: 500, height: 60).At(0, 60),
            Text("materials_missing_says", TextStyle.Body.Sized(22), width: 480, height: 60).At(0, -4),
            ways.At(0, -84));
    }
}
