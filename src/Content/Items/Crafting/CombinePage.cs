/*
 * Builds the page where two jewels are combined with the aid of a helper, and the question with a
 * yes and a no. Combine first makes the controller, then the lists and slots, then the motions
 * that move those slots, and at last the tree that places them. The lists and the table share one
 * CombineAccessoryController, which gets its parts through out parameters and the presses through
 * its methods. The success and failure motions call back into it, first to show the result and
 * then to end the work.
 */
using static Content.Kit;

namespace Content;

/// <summary>Jewels and materials on the left, and the table where two jewels become one on the right.</summary>
static class CombinePage
{
    /// <summary>
    /// Places are centres. The table spans 178 - 214 = -36 to 392 and the lists, 336 wide, span
    /// -394 to -58, so both fit the 800 wide block with 22 between them. Apart sets the side slots
    /// at 44 and 312 and is also the way their things travel in the motions.
    /// </summary>
    const float Left = -226, Table = 178, TableWidth = 428, Apart = 134, Places = 104, Foot = -226;

    [Template("UI/Accessories/Combine")]
    static SceneObject Combine()
    {
        // These parts are made here because the rest of the method uses them: the lists need tabs,
        // the motions bind to methods of page, and NewJewel.Build fills popupClaim.
        var page = new CombineAccessoryController
        {
            tabs = new(),
            audioJoin = CraftPage.Heard("Join"),
            audioJoined = CraftPage.Heard("Joined"),
            audioFailed = CraftPage.Heard("Failed"),
            popupClaim = new(),
            worked = Text("combine_worked", TextStyle.Gain.Sized(38), width: TableWidth, height: 50).At(Table, -52),
            hint = Text("choose_jewel", TextStyle.Body.Sized(22), width: 380, height: 120).At(Table, -96),
            arrowCombine = Image("arrow", 44).At(Table, -82),
            block = new SceneObject("Block") { On = false }.With(new Widget { Width = 800, Height = 520 }, new TapArea()),
        };
        var jewels = ThingRows.Build(out page.accessories, "no_jewels");
        var helpers = ThingRows.Build(out page.helpers, "no_helpers");
        // The glow and the three things are kept in locals because the motions and the tree must
        // refer to the same objects.
        var glow = Image("rays", 190).At(Table, Places);
        var main = Things.Thing(out page.main, 108).At(Table, Places);
        var second = Things.Thing(out page.second).At(Table - Apart, Places);
        var helper = Things.Thing(out page.helper).At(Table + Apart, Places);
        // The waiting state ends at the angle it starts from, -5, so its loop shows no jump. In
        // both working states the second thing moves by +134 from 44 and the helper by -134 from
        // 312, so they meet the main one at 178 by 0.5 and have shrunk to nothing by 0.55.
        // ShowItemClaim comes at 0.95, just before the jewel swells to 1.3 or shrinks to 0.8 at 1.
        // EndCombine comes at 1.5 after a success, but at 2.2, the full length, after a failure.
        page.anim = new(
            new("idle_without_items", 1),
            new MotionState("idle_before_combine", 3, loop: true).Turn(glow, (0, -5), (1.5f, 5), (3, -5)),
            Works("combine_success", works: true),
            Works("combine_fail", works: false));
        // The text of success starts hidden, though it is already part of the tree.
        page.worked.On = false;
        return new SceneObject("Combine",
            ThingRows.Pair(page.tabs, (CombineAccessoryController.Jewels, jewels), (CombineAccessoryController.Helpers, helpers)).At(Left, -70),
            Well(TableWidth, 200).At(Table, 76),
            glow,
            Place("grows", Table, 108),
            Place("is_used_up", Table - Apart, SlotSize),
            Place("helps", Table + Apart, SlotSize),
            second,
            helper,
            main,
            Text(out page.txtHelper, "", TextStyle.Gain.Sized(17), width: TableWidth - 24, height: 42).At(Table, 2),
            page.hint,
            Text(out page.txtStatBeforeCombine, "", TextStyle.Body.Sized(18), width: 186, height: 104).At(Table - 120, -82),
            page.arrowCombine,
            Text(out page.txtStatAfterCombine, "", TextStyle.Gain.Sized(18), width: 186, height: 104).At(Table + 120, -82),
            Text(out page.txtSuccessRate, "", TextStyle.Heading.Sized(20), width: TableWidth, height: 52).At(Table, -164),
            Row(12,
                Price(out page.txtGold, "coin", page.OnClickCombineBuyGold, Tone.Green).Into(out page.btnGold),
                Price(out page.txtGem, "soul", page.OnClickCombineBuyGem, Tone.Purple).Into(out page.btnGem)).At(Table, Foot),
            page.block,
            page.worked,
            NewJewel.Build(page.popupClaim, Table, Places, 116, -96, -156, page.OnClickWear, page.OnClickClaim)).With(page.tabs, page.anim, page.popupClaim, page);

        // The other things fly into the jewel that grows.
        MotionState Works(string name, bool works) => new MotionState(name, 2.2f)
            .Move(second, (0, 0, 0), (0.5f, Apart, 0))
            .Scale(second, (0.25f, 1), (0.55f, 0))
            .Move(helper, (0, 0, 0), (0.5f, -Apart, 0))
            .Scale(helper, (0.25f, 1), (0.55f, 0))
            .Turn(main, (0.4f, 0), (0.5f, -7), (0.6f, 7), (0.7f, -9), (0.8f, 9), (0.9f, 0))
            .Scale(main, (0, 1), (0.88f, 0.84f), (1, works ? 1.3f : 0.8f), (1.25f, 1))
            .Scale(glow, (0, 1), (0.85f, 0.6f), (1, works ? 1.7f : 0), (1.5f, works ? 1 : 0))
            .Call(0.95f, page.ShowItemClaim)
            .Call(works ? 1.5f : 2.2f, page.EndCombine);
    }

    [Template("UI/NotificationCombine")]
    static SceneObject Question()
    {
        var window = new ControlUINotificationCombine();
        return Dialog(window, Ribbon("combine"), 560, 330,
            Text(out window.descript, "", TextStyle.Body.Sized(23), width: 480, height: 140).At(0, 36),
            Row(16,
                Button("no", window.OnClickNo, width: 170),
                Button("yes", window.OnClickYes, Tone.Green, 170)).At(0, -96));
    }

    /// <summary>
    /// Two such buttons with the gap of 12 take 2 * 204 + 12 = 420, just within the table's 428. A
    /// wider button or gap needs a wider table.
    /// </summary>
    static SceneObject Price(out Label price, string currency, Action press, Tone tone) =>
        PriceButton(out price, "combine", currency, press, tone, 204, 62);

    /// <summary>
    /// The key serves twice, as the object's name and as the text key of the caption 68 below the
    /// slot's centre. The slot is only a background: the thing shown on it is a separate object at
    /// the same place, so that it can move while the slot stays.
    /// </summary>
    static SceneObject Place(string key, float x, float size) =>
        new SceneObject(key, EmptySlot(size), Text(key, TextStyle.Small, width: 126, height: 22).At(0, -68)).At(x, Places);
}
