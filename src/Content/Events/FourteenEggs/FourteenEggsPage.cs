/*
 * Builds the page with fourteen eggs to crack. Build creates the component with its helpers for
 * buttons and spinning, then the eggs, and only then the list of lights for the spin, which needs
 * the glow that Egg has made. Coins and Nest both write into page.buttons, which is attached at
 * the end together with the page and the spin.
 */
using static Content.Kit;

namespace Content;

/// <summary>Fourteen eggs on two shelves, each with its prize painted on it.</summary>
static class FourteenEggsPage
{
    static readonly Guest MotherMurk = new(new("mother_murk", 0.8f, "emblem_egg", 0x9a6bd0, 0xffd95e, "monster_23", "gray_gacha_event_says"), "");

    /// <summary>
    /// The count must be even: with 15 eggs a shelf would still hold 7, and the last egg would land
    /// on a third row that has no shelf.
    /// </summary>
    const int Eggs = FourteenEggs.Eggs, OnAShelf = Eggs / 2;
    const float Width = 790, Apart = 110, Above = 124;

    /// <summary>The colours of the shells, by how much the prize is worth.</summary>
    static readonly int[] Shells = [0xfff0d2, 0xa5e3c0, 0x8fc4f5, 0xd79aff, 0xffd95e, 0xff8a6c];

    [Template("UI/LimitedEvent/EventGrayGacha")]
    static SceneObject Build()
    {
        var page = new ControlUITabLimitedEventGrayGacha
        {
            itemGrays = new ItemSpinGrayGacha[Eggs],
            buttons = new() { question = "noti_gray_gacha" },
            spin = new() { timeSpin = new(2.5f, 3.5f), roundSpin = new(2, 4), tick = BoardPage.Heard("Hop") },
            shake = BoardPage.Heard("Rattle"),
            crack = BoardPage.Heard("Crack"),
        };
        var eggs = new SceneObject("Eggs", Sheet("shelf", 780, 26).At(0, 18), Sheet("shelf", 780, 26).At(0, 18 - Above));
        // Places run from left to right and then down: egg 0 is at (-330, 76), egg 13 at (330,
        // -48). Both rows stand 58 above their shelf.
        for (var i = 0; i < Eggs; i++)
            eggs.Add(Egg(out page.itemGrays[i]).At((i % OnAShelf - (OnAShelf - 1) / 2f) * Apart, 76 - i / OnAShelf * Above));
        // The lights keep the order of itemGrays, so one index means the same egg in both lists.
        page.spin.ItemSpin = [.. page.itemGrays.Select(static egg => new ItemSpinWheel { effect = egg.glow })];
        foreach (var light in page.spin.ItemSpin) light.effect.Object.With(light);
        return GuestPage.Build(MotherMurk, BoardPage.Coins(page.buttons), eggs, Nest(page.buttons).At(0, -186), BoardPage.Suspense(out page.suspense))
            .With(page, page.buttons, page.spin);
    }

    static SceneObject Egg(out ItemSpinGrayGacha egg)
    {
        const float size = 92;
        egg = new() { colours = [.. Shells.Select(static shell => Colour.Of(shell))] };
        // The prize is listed between the bottom and the top of the shell, so that it lies inside
        // the cracked egg. This also sets egg.item, which the return below needs for its action.
        egg.face = new SceneObject("Face",
            Image(out egg.glow, "egg_glow", size * 1.7f),
            Image(out egg.whole, "egg", size),
            Image(out egg.rays, "rays", size * 1.8f),
            Image(out egg.bottom, "egg_bottom", size),
            BoardPage.Prize(out egg.item, 46).At(0, -6),
            Image(out egg.top, "egg_top", size));
        return Tappable(new SceneObject("Egg", egg.face).With(new Widget { Width = size, Height = 110 }, egg), egg.item.OnClick);
    }

    static SceneObject Nest(BoardButtons buttons) => Card(Width, 116,
        Text("each_alike", TextStyle.Body.Sized(20), Left, 256, 52).At(24 - Width / 2, 20),
        Text(out buttons.textCountRotate, "", TextStyle.Small.Sized(18), Left, 80, 24).At(24 - Width / 2, -30),
        BoardPage.NewBoard(buttons, "new_eggs").At(-4, 10),
        Text(out buttons.textCountReset, "", TextStyle.Small.Sized(16), width: 80, height: 20).At(-4, -36),
        BoardPage.Turn(buttons, "crack_egg").At(Width / 2 - 149, 0));
}
