/*
 * Builds a page of six patches for whichever guest the caller passes, on the common steps
 * component. Build makes the page and its views, Patch fills a view and returns the piece, Whole
 * fills the last view, and Errands makes the card beside them. The guest's Thing is the cloth of
 * the patches.
 */
using static Content.Kit;

namespace Content;

/// <summary>Patches in two rows, the whole quilt below them, and beside them what the chosen one wants.</summary>
static class QuiltPage
{
    const int Patches = 6;
    const float Width = 148, Height = 126;

    /// <summary>
    /// Read by the number of the patch, so it needs at least as many colours as Patches says.
    /// </summary>
    static readonly int[] Cloth = [0xe05a5a, 0xf4b832, 0x5f9a4a, 0x5d8fd6, 0x9a6bd0, 0xe88a3c];

    /// <summary>
    /// A new Grid comes from every read, so it is read once and used through page.grid from there
    /// on.
    /// </summary>
    static Grid Field => new() { PerLine = 3, CellWidth = 156, CellHeight = 134, Pivot = new(0.5f, 0.5f) };

    public static SceneObject Build(Guest guest)
    {
        // The extra view after the six patches, at index 6, belongs to the whole quilt.
        var page = new ControlTabLimitedEventSteps { views = new EventStepView[Patches + 1], grid = Field };
        var patches = new SceneObject("Patches").With(page.grid);
        // Even patches lean by 2.5 and odd ones by -2.5, so that neighbours in a row tilt opposite
        // ways.
        for (var patch = 0; patch < Patches; patch++)
            patches.Add(Patch(page, out page.views[patch], guest.Thing, Cloth[patch], Width, Height, patch % 2 == 0 ? 2.5f : -2.5f));
        return GuestPage.Build(guest, patches.At(-162, -9),
            GuestPage.Whole(page, out page.views[Patches], "emblem_needle", 460).At(-162, -200),
            Errands(page).At(238, -56)).With(page);
    }

    static SceneObject Patch(ControlTabLimitedEventSteps page, out EventStepView view, string thing, int cloth,
        float width, float height, float lean = 0)
    {
        view = new EventStepView { page = page, colour = Colour.Of(cloth) };
        view.shine = Image("rays", height * 1.4f);
        view.frame = Sheet("slot_chosen", width + 8, height + 8);
        view.tick = Image("tick", 40).At(width / 2 - 28, 26 - height / 2);
        var cloths = Sheet(thing, width - 8, height - 8);
        view.thing = cloths.Get<Picture>()!;
        // The seam watches view.shine, the same object that lies behind the cloth, so both come
        // and go together. It is 10 smaller than the patch and so runs 5 inside its edge.
        var patch = new SceneObject("Patch", view.shine, cloths, view.frame,
            Text(out view.nameEvent, "", TextStyle.Heading.Sized(19), width: 80, height: 24).At(30 - width / 4, 0),
            Rewards.Small(out view.items, 68),
            view.tick,
            new SceneObject("Seam").With(new Seam { Finished = view.shine, Width = width - 10, Height = height - 10 }));
        // The turn is set on the whole patch, so cloth, frame, text and seam lean as one.
        patch.Turn = new(0, 0, lean);
        return Tappable(patch.With(new Widget { Width = width, Height = height }, view), view.OnClick);
    }

    /// <summary>
    /// Task, progress and rewards are single fields of the page, so the card shows one step at a
    /// time. Its three buttons share one spot and the page chooses among them.
    /// </summary>
    static SceneObject Errands(ControlTabLimitedEventSteps page) => Card(310, 372,
        Text(out page.task, "", TextStyle.Body.Sized(20), width: 280, height: 112).At(0, 112),
        Bar(out page.progress, out page.progressText, Fill.Gold, 270, 26).At(0, 32),
        Rewards.Small(out page.rewards, 76).At(0, -38),
        Way("take_it", page.Claim, out page.buttonClaim),
        Way("event_go", page.Go, out page.buttonGo),
        Way("ok", page.Leave, out page.buttonClose));

    static SceneObject Way(string key, Action press, out Button button) =>
        BigButton(key, "", press, width: 230, height: 84).Into(out button).At(0, -130);
}
