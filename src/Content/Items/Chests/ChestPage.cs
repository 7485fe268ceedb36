/*
 * Builds two views of the same goods: a row of chest cards with the ways to pay, and the window in
 * which a chest opens. A card's texts, pictures and buttons are stored through out parameters in
 * its UIItemChest, which is then attached to the card's root. Chest fetches these controllers back
 * with Get and hands them to TabUiChest in the order of the cards on screen. In the window, timed
 * motions call the lid's controller as the chest moves.
 */
using static Content.Kit;

namespace Content;

/// <summary>A card for each kind of chest that is opened in the menu.</summary>
static class ChestPage
{
    const int Chests = 4;
    /// <summary>
    /// A button is 66 high and the two rows of them lie 78 apart, at -82 and -160, which leaves 12
    /// between them. The lower row ends at -193, still within the card, whose edge is at -216.
    /// </summary>
    const float Width = 190, Height = 432, Inside = 170, WayHeight = 66;

    [Template("UI/Accessories/Chest")]
    static SceneObject Chest()
    {
        var page = new TabUiChest();
        // ToArray is needed because the cards are read twice, for chestItems and for the Row. A
        // lazy query would run One again on the second reading, and the page would then hold
        // controllers of cards that are not on screen.
        var cards = Enumerable.Range(0, Chests).Select(_ => One()).ToArray();
        page.chestItems = [.. cards.Select(card => card.Get<UIItemChest>()!)];
        return new SceneObject("Chests", Row(Near, cards).At(0, -42)).With(page);
    }

    static SceneObject One()
    {
        // Must exist before the card, as the out arguments write into its fields and the buttons
        // bind to its methods. The three ways to open one chest share the place (0, -82) and the
        // two for ten share (0, -160), so they cover one another unless just one of each group is
        // on.
        var chest = new UIItemChest();
        return Card(Width, Height,
            Text(out chest.nameLabel, "", TextStyle.Heading.Sized(21), width: Inside, height: 30).At(0, 190),
            Image("rays", 186).At(0, 92),
            Image(out chest.chest, "trunk_0", 132).At(0, 104),
            Button(Text("how", TextStyle.Button), chest.OnClickShowPercent, width: 40, height: 40)
                .Into(out chest.buttonChances).At(68, 152),
            Sheet("plate", 112, 40,
                Image(out chest.spriteKey, "", 36, 36).At(-32, 0),
                Text(out chest.keyNumber, "", TextStyle.Number.Sized(20), width: 60, height: 26).At(20, 0)).At(0, 8),
            Text(out chest.timeToFree, "", TextStyle.Gain.Sized(18), width: Inside, height: 24).At(0, -30),
            Free(chest.RequestOpenSingleChest).Into(out chest.buttonFree).At(0, -82),
            ByKey("open_one", out chest.keyForOne, chest.RequestOpenSingleChest).Into(out chest.buttonOpenOneByKey).At(0, -82),
            ByGem("open_one", out chest.singlePriceLabel, chest.RequestOpenSingleChest).Into(out chest.buttonOpenOneByGem).At(0, -82),
            ByKey("open_ten", out chest.keyForTen, chest.RequestOpenMultiChest).Into(out chest.buttonOpenMultiByKey).At(0, -160),
            ByGem("open_ten", out chest.multiPricelabel, chest.RequestOpenMultiChest).Into(out chest.buttonOpenMultiByGem).At(0, -160))
            .With(chest);
    }

    static SceneObject Free(Action press) =>
        Button(Beside(6, Image("postcard", 34), Text("free", TextStyle.Button)), press, Tone.Green, Inside, WayHeight);

    static SceneObject ByKey(string key, out Picture look, Action press) =>
        Button(Beside(6, Text(key, TextStyle.Button.Sized(20)), Image(out look, "", 32, 32)), press, Tone.Blue, Inside, WayHeight);

    static SceneObject ByGem(string key, out Label price, Action press)
    {
        // The Price component sits on the label's own object, while the label itself goes back to
        // the caller through the out parameter.
        var face = Beside(6, Text(key, TextStyle.Button.Sized(20)), Text(out price, "", TextStyle.Button.Sized(20)).With(new Price()));
        return Button(face, press, Tone.Purple, Inside, WayHeight);
    }

    [Template("UI/PopupOpenChest")]
    static SceneObject Open()
    {
        var window = new ControlUIOpenChest();
        // The window and the lid know each other: window.openChest and lid are one object, whose
        // window field points back. It is made first because the chest picture, the motions and
        // the continue button are stored in it.
        var lid = window.openChest = new() { window = window };
        var rays = Image("rays", 700).At(0, 60);
        var chest = Image(out lid.chest, "trunk_0", 160).At(0, 66);
        // Opens captures rays, chest and lid, so it can be called no earlier than here. The second
        // number is when lid.Idle is called, and the state lasts 0.5 longer: "open" calls Lift at
        // 0.66 and Idle at 0.9 and ends at 1.4, while "open10" calls Idle at 1.9 and ends at 2.4.
        // The rattle and the jump take the same time in both.
        lid.motion = new(Opens("open", 0.9f), Opens("open10", 1.9f));
        return Feast(window, 0,
            new SceneObject("Crest", rays, chest).With(lid.motion, lid),
            Ribbon(out window.title, width: 420),
            BigButton("take_it", "", window.Close, width: 256, height: 78).Into(out lid.continueButton),
            RewardWindows.Says(out window.descriptions),
            RewardWindows.Shelf(out window.items, out _));

        // The chest rattles, jumps open, and shines on once all is seen.
        MotionState Opens(string name, float seen) => new MotionState(name, seen + 0.5f)
            .Turn(chest, (0, 0), (0.08f, -4), (0.18f, 4), (0.28f, -6), (0.38f, 6), (0.48f, -8), (0.58f, 7), (0.66f, 0))
            .Scale(chest, (0, 1), (0.56f, 0.92f), (0.72f, 1.16f), (0.9f, 1))
            .Scale(rays, (0, 0), (0.62f, 0), (0.8f, 1.15f), (1, 1))
            .Turn(rays, (0.62f, 0), (seen + 0.5f, 14))
            .Call(0.66f, lid.Lift)
            .Call(seen, lid.Idle);
    }
}
