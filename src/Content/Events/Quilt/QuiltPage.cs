/*
 * Builds the page of a quilt of six patches, with a ranking board that can take its place. Build
 * makes one view per patch and one more for the whole quilt, and Patch, Whole and Errands write
 * their parts into the page component. The quilt and the ranking are separate objects beside one
 * another, so the component can swap them. The ranking starts hidden.
 */
using static Content.Kit;

namespace Content;

/// <summary>Patches in two rows and the whole quilt below them; beside them the card of the chosen patch.</summary>
static class QuiltPage
{
    static readonly Guest Sunspinner = new(new("sunspinner", 0.78f, "emblem_needle", 0x5f9a4a, 0xf1e3c4, "monster_46", "puzzle_event_says"), "patch");

    const int Patches = 6;
    const float Width = 148, Height = 126, CellWidth = 156, CellHeight = 134;

    /// <summary>
    /// One colour for each patch, read by its number; with more patches than colours the loop in
    /// Build would run past the end.
    /// </summary>
    static readonly int[] Cloth = [0xe05a5a, 0xf4b832, 0x5f9a4a, 0x5d8fd6, 0x9a6bd0, 0xe88a3c];

    /// <summary>
    /// Every read makes a new Grid. Build therefore reads it once and attaches page.grid, so that
    /// the page and the object share one grid.
    /// </summary>
    static Grid Field => new() { PerLine = 3, CellWidth = CellWidth, CellHeight = CellHeight, Pivot = new(0.5f, 0.5f) };

    [Template("UI/LimitedEvent/EventPuzzle")]
    static SceneObject Build()
    {
        // Views 0 to 5 are the patches and view 6 is the whole quilt, hence the one extra place.
        var page = new ControlUITabLimitedEventPuzzle { views = new EventStepView[Patches + 1], grid = Field };
        var patches = new SceneObject("Patches").With(page.grid);
        for (var patch = 0; patch < Patches; patch++)
            patches.Add(Patch(page, out page.views[patch], Sunspinner.Thing, Cloth[patch], Width, Height, patch % 2 == 0 ? 2.5f : -2.5f));
        page.quilt = new SceneObject("Quilt", patches.At(-162, -9),
            GuestPage.Whole(page, out page.views[Patches], "emblem_needle", 460).At(-162, -200),
            Errands(page).At(238, -56));
        // The button is added beside the quilt and not inside it, so switching the quilt off does
        // not hide it.
        var rank = IconButton("rankings", page.btnRankClick, size: 46).Into(out page.buttonRank);
        return GuestPage.Build(Sunspinner, page.quilt, Ranking(page), rank.At(188, 162)).With(page);
    }

    /// <summary>The board of those who have finished first: ten places in two columns.</summary>
    static SceneObject Ranking(ControlUITabLimitedEventPuzzle page)
    {
        const int lines = 5;
        const float line = 56;
        page.places = new QuiltPlace[2 * lines];
        page.rankPanel = new SceneObject("Ranking",
            Text("quilt_ranking", TextStyle.Heading, Left, 440, 30).At(-380, 160),
            Text("quilt_ranking_says", TextStyle.Small.Sized(18), Left, 540, 26).At(-380, 132),
            page.unknown = Text("quilt_unknown", TextStyle.Caption, width: 480, height: 30).At(-130, -206),
            Button("ok", page.btnBackRankClick, Tone.Green, 200).Into(out page.buttonBack).At(276, -206)) { On = false };
        // The first five places fill the left column from the top, the rest the right one. Place 7
        // is in the right column at x = 194, row 7 % 5 = 2, so y = 90 - 2 * 56 = -22.
        for (var place = 0; place < page.places.Length; place++)
            page.rankPanel.Add(Place(out page.places[place]).At(place < lines ? -194 : 194, 90 - place % lines * line));
        return page.rankPanel;
    }

    static SceneObject Place(out QuiltPlace place)
    {
        const float width = 380, height = 52;
        place = new QuiltPlace { own = Sheet("slot_chosen", width + 4, height + 4) };
        var name = Text(out place.player, "", TextStyle.Body.Sized(19), Left, 180, 28);
        // A player's name is shown as it is, without reading markup in it. The label has to exist
        // first, which is why the name is made before the card.
        place.player.Markup = false;
        return Card(width, height, place.own,
            Text(out place.number, "", TextStyle.Number.Sized(22), width: 40, height: 28).At(-164, 0),
            name.At(-140, 0),
            Text(out place.time, "", TextStyle.Caption, Right, 84, 26).At(124, 0),
            Rewards.Small(out place.prize, 46).At(158, 0)).With(place);
    }

    /// <summary>
    /// The patch has two layers: the art, and over it a cover with cloth, texts, rewards, tick and
    /// seam. They are kept apart in the view so that the cover can go and leave the art bare.
    /// </summary>
    static SceneObject Patch(ControlTabLimitedEventSteps page, out EventStepView view, string thing, int cloth,
        float width, float height, float lean = 0)
    {
        view = new EventStepView { page = page, colour = Colour.Of(cloth) };
        view.shine = Image("rays", height * 1.4f);
        view.frame = Sheet("slot_chosen", width + 8, height + 8);
        view.tick = Image("tick", 40).At(width / 2 - 28, 26 - height / 2);
        var cloths = Sheet(thing, width - 8, height - 8);
        view.thing = cloths.Get<Picture>()!;
        // The art takes the size of the grid cell, 156 by 134, and not of the patch, 148 by 126.
        // So the arts of neighbouring patches meet without a gap and can form one picture.
        view.art = new Picture { Atlas = Assets.Get<Atlas>("Events/quilts"), Width = CellWidth, Height = CellHeight };
        // The seam is given view.shine as its sign: it sews while the shine is on and stops when
        // it goes off.
        view.cover = new SceneObject("Cover", view.shine, cloths,
            Text(out view.nameEvent, "", TextStyle.Heading.Sized(19), width: 80, height: 24).At(30 - width / 4, 0),
            Rewards.Small(out view.items, 68),
            view.tick,
            new SceneObject("Seam").With(new Seam { Finished = view.shine, Width = width - 10, Height = height - 10 }));
        // Cover and frame get the same lean and stay aligned, while the art stays straight; a
        // leaning art would break the joins between neighbours.
        view.cover.Turn = view.frame.Turn = new(0, 0, lean);
        var patch = new SceneObject("Patch", new SceneObject("Art").With(view.art), view.cover, view.frame);
        return Tappable(patch.With(new Widget { Width = width, Height = height }, view), view.OnClick);
    }

    static SceneObject Errands(ControlTabLimitedEventSteps page) => Card(310, 372,
        Text(out page.task, "", TextStyle.Body.Sized(20), width: 280, height: 112).At(0, 112),
        Bar(out page.progress, out page.progressText, Fill.Gold, 270, 26).At(0, 32),
        Rewards.Small(out page.rewards, 76).At(0, -38),
        Way("take_it", page.Claim, out page.buttonClaim),
        Way("event_go", page.Go, out page.buttonGo),
        Way("ok", page.Leave, out page.buttonClose));

    /// <summary>
    /// The three buttons of the card all land on this one spot, so the page has to show one at a
    /// time.
    /// </summary>
    static SceneObject Way(string key, Action press, out Button button) =>
        BigButton(key, "", press, width: 230, height: 84).Into(out button).At(0, -130);
}
