/*
 * Builds five pots on a shelf with the common steps component, an errand below them and the whole
 * meal at the bottom.
 */
namespace Content;

/// <summary>Five pots on a shelf, and the whole meal below them.</summary>
static class SlowSoupPage
{
    static readonly Guest KilnTortoise = new(new("kiln_tortoise", 1, "treasure_7", 0x5d8fd6, 0xf1e3c4, "monster_26", "dynamic_event_says"), "treasure_7");

    const int Pots = 5;

    [Template("UI/LimitedEvent/EventDynamic")]
    static SceneObject Build()
    {
        var page = new ControlTabLimitedEventSteps { views = new EventStepView[Pots + 1] };
        var shelves = GuestPage.Shelves(page, KilnTortoise, Pots, Pots, new(96, 154, 0));
        // Shelves must have filled these five views, and the last is left out because Whole makes
        // it further down. Art and thing become one picture, which now draws from the pots.
        foreach (var view in page.views[..Pots])
        {
            view.art = view.thing;
            view.art.Atlas = Assets.Get<Atlas>("Events/pots");
        }
        return GuestPage.Build(KilnTortoise,
            shelves.At(0, 24),
            GuestPage.Errand(page, "event_go").At(0, -100),
            GuestPage.Whole(page, out page.views[Pots], KilnTortoise.Thing, 500).At(0, -212)).With(page);
    }
}
