namespace Content;

/// <summary>Five pots on a shelf, and the whole meal below them.</summary>
static class SoupPage
{
    const int Pots = 5;

    public static SceneObject Build(Guest guest)
    {
        var page = new ControlTabLimitedEventSteps { views = new EventStepView[Pots + 1] };
        return GuestPage.Build(guest,
            GuestPage.Shelves(page, guest, Pots, Pots, new(96, 154, 0)).At(0, 24),
            GuestPage.Errand(page, "event_go").At(0, -100),
            GuestPage.Whole(page, out page.views[Pots], guest.Thing, 500).At(0, -212)).With(page);
    }
}
