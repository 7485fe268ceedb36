/*
 * Builds the page where a jewel is made from a recipe and up to four materials. Craft creates the
 * controller, lets the lists, slots and pictures fill its fields, and then builds motions over
 * those same objects. The recipe and material lists share one TabGroup, and both pay buttons
 * report to the controller. The crafting motion drives the end of the work, as it calls the hammer
 * blow and then reveals the parts of popupClaim in turn. Heard also supplies the sounds of the
 * combining page.
 */
using static Content.Kit;

namespace Content;

/// <summary>Recipes and materials on the left, the smith's table on the right.</summary>
static class CraftPage
{
    const int Materials = 4;
    /// <summary>
    /// Four slots of 84 with three gaps of 12 take 372 of the table's 428, so a fifth slot would
    /// not fit at this size. Jewel is a height, shared by the jewel, its glow, the hint and the
    /// finished jewel's icon.
    /// </summary>
    const float Left = -226, Table = 178, TableWidth = 428, SlotEach = 84, Foot = -226, Jewel = 102;

    [Template("UI/Accessories/Craft")]
    static SceneObject Craft()
    {
        var page = new CraftAccessoriesController
        {
            audioCraft = Heard("Craft"),
            audioCraftIdle = Heard("Glow"),
            audioClaim = Heard("Claim"),
            itemFeatherUI = new ItemFeatherUI[Materials],
            hint = Text("choose_recipe", TextStyle.Body.Sized(22), width: 340, height: 90).At(Table, Jewel),
            popupClaim = new(),
            tabs = new(),
        };
        var recipes = ThingRows.Build(out page.recipes, "no_recipes");
        var stock = ThingRows.Build(out page.materials, "no_materials");
        var slots = new SceneObject[Materials];
        // The out argument writes straight into the array's element, so itemFeatherUI must already
        // have its full length. Slot i on screen and itemFeatherUI[i] belong together.
        for (var i = 0; i < Materials; i++) slots[i] = Material(out page.itemFeatherUI[i]);
        var materials = Row(12, slots).At(Table, 2);
        var jewel = Image(out page.jewel, "", 104, 104).At(Table, Jewel);
        var glow = Image(out page.glow, "rays", 172).At(Table, Jewel);
        // Dims the jewel that is yet to be made. This must follow the call to Image, which is what
        // sets page.jewel.
        page.jewel.Alpha = 0.45f;
        // The motions need the objects made above, and page.popupClaim must be set by now, since a
        // delegate binds to its target when it is created. In "craft" the materials rise by 102 -
        // 2 = 100, from height 2 to the jewel's 102, and vanish at 0.35, just before Blow at 0.36.
        // The dim jewel shrinks to nothing by 0.95, while ShowIcon at 0.86 has already brought the
        // new one in its place. ShowCliam follows at 1.2, when the glow has settled.
        page.anim = new(new("idle_without_recipes", 1), new("claim", 1), Floats(page, jewel, glow), Works());
        return new SceneObject("Craft",
            ThingRows.Pair(page.tabs, (CraftAccessoriesController.Known, recipes), (CraftAccessoriesController.Stock, stock)).At(Left, -70),
            Well(TableWidth, 250).At(Table, 49),
            glow,
            jewel,
            page.hint,
            materials,
            Text(out page.txtName, "", TextStyle.Heading.Sized(25), width: TableWidth, height: 32).At(Table, -96),
            Text(out page.txtDescription, "", TextStyle.Gain.Sized(19), width: TableWidth, height: 74).At(Table, -150),
            Row(12,
                Price(out page.txtGold, "coin", page.OnClickCraftBuyGold, Tone.Green).Into(out page.btnGold),
                Price(out page.txtGem, "soul", page.OnClickCraftBuyGem, Tone.Purple).Into(out page.btnGem)).At(Table, Foot),
            NewJewel.Build(page.popupClaim, Table, Jewel, 136, -16, -130, page.OnClickWear, page.OnClickClaim)).With(page.tabs, page.anim, page.popupClaim, page);

        // The materials fall into place, the hammer strikes three times, and the jewel appears.
        MotionState Works() => new MotionState("craft", 1.6f)
            .Move(materials, (0, 0, 0), (0.35f, 0, Jewel - 2))
            .Scale(materials, (0, 1), (0.35f, 0))
            .Scale(jewel, (0.3f, 1), (0.4f, 0.86f), (0.5f, 1), (0.6f, 0.84f), (0.7f, 1.04f), (0.8f, 0.8f), (0.95f, 0))
            .Scale(glow, (0, 1), (0.4f, 1.2f), (0.5f, 0.9f), (0.6f, 1.3f), (0.7f, 0.9f), (0.82f, 1.7f), (1.2f, 1))
            .Call(0.36f, page.Blow)
            .Call(0.86f, page.popupClaim.ShowIcon)
            .Call(1.2f, page.popupClaim.ShowCliam);
    }

    static SceneObject Price(out Label price, string currency, Action press, Tone tone) =>
        PriceButton(out price, "craft", currency, press, tone, 204, 62);

    /// <summary>
    /// Makes one slot and its controller. The controller goes out to the caller and is also
    /// attached to the tappable slot, so both ways lead to the same object.
    /// </summary>
    static SceneObject Material(out ItemFeatherUI material)
    {
        material = new();
        var slot = Sheet("slot_back", SlotEach, SlotEach,
            Image(out material.icon, "", 58, 58).At(0, 6),
            Text(out material.txtCount, "", TextStyle.Count.Sized(16), width: SlotEach - 8, height: 20).At(0, -28),
            Text(out material.txtName, "", TextStyle.Small.Sized(16), width: SlotEach + 10, height: 36).At(0, -60));
        return Tappable(slot, material.OnClickMaterial).Into(out material.button).With(material);
    }

    /// <summary>
    /// The name is the last part of the asset's path, so "Craft" loads "Sounds/Smithy/Craft". The
    /// exclamation mark checks nothing at run time: a null from Assets.Get would be passed on as it
    /// is.
    /// </summary>
    public static Sound Heard(string name) => Assets.Get<Sound>("Sounds/Smithy/" + name)!;

    /// <summary>
    /// The first and last values are equal, -4 for the height and 0.94 for the glow, so the loop
    /// closes without a jump. The call at 0 ties page.Glow to the start of the motion.
    /// </summary>
    static MotionState Floats(CraftAccessoriesController page, SceneObject jewel, SceneObject glow) => new MotionState("idle_before_craft", 3, loop: true)
        .Call(0, page.Glow)
        .Move(jewel, (0, 0, -4), (1.5f, 0, 5), (3, 0, -4))
        .Scale(glow, (0, 0.94f), (1.5f, 1.04f), (3, 0.94f));
}
