/*
 * Builds the umbrella event's page with two faces, a board with the umbrella and an offer, and
 * hands both to GuestPage.Build together with the suspense piece. Turning makes the umbrella and
 * puts its prizes and its SpinWheel into the page's controller, which the rest of the layout fills
 * further.
 */
using static Content.Kit;

namespace Content;

/// <summary>An umbrella from above, and then the offer at which it has stopped.</summary>
static class UmbrellaPage
{
    static readonly Guest HailAunt = new(new("hail_aunt", 1.3f, "emblem_umbrella", 0xe04a50, 0x6f80b8, "monster_36", "weekend_offer_event_says"), "");

    const int Panels = Umbrella.Panels;

    [Template("UI/LimitedEvent/EventWeekendOffer")]
    static SceneObject Build()
    {
        // The items array has to exist before Turning runs, because each panel writes its prize
        // view straight into its element.
        var page = new ControlUITabLimitedEventWeekendOffer { items = new ItemviewEndGameBase[Panels], opens = BoardPage.Heard("Open") };
        page.board = new SceneObject("Board",
            Turning(page, HailAunt.Host).At(-176, -56),
            Card(300, 250,
                Text("umbrella_rule", TextStyle.Body.Sized(21), width: 264, height: 84).At(0, 62),
                Text("each_alike", TextStyle.Small.Sized(18), width: 264, height: 40).At(0, 0),
                BigButton("umbrella_turn", "", page.OnClickSpin, width: 236, height: 84).Into(out page.btnRotate).At(0, -68)).At(240, -56),
            Text(out page.txtPrice, "", TextStyle.Small, width: 264, height: 24).At(240, -198));
        page.offer = new SceneObject("Offer", OfferWindows.Large(out page.itemRow).At(0, -56));
        return GuestPage.Build(HailAunt, page.board, page.offer, BoardPage.Suspense(out page.suspense)).With(page);
    }

    static SceneObject Turning(ControlUITabLimitedEventWeekendOffer page, StallKeeper host)
    {
        // Distance of a prize from the middle of the umbrella. It is set inside the panel, so the
        // panel's own turn carries the prize round to its place.
        const float outside = 128;
        var panels = new SceneObject("Panels");
        for (var i = 0; i < Panels; i++)
        {
            var cloth = Image(out var picture, "umbrella_panel");
            picture.PinAsDrawn();
            picture.Colour = Colour.Of(i % 2 == 0 ? host.Stripe : host.OtherStripe);
            var panel = new SceneObject("Panel", cloth, BoardPage.Prize(out page.items[i], 56).At(0, outside));
            // Panels share the full circle evenly, each turned further the negative way. Were
            // there eight, panel 2 would stand at -90 degrees.
            panel.Turn = new(0, 0, -360f / Panels * i);
            panels.Add(panel);
        }
        // The drop is a sibling of the panels, not a child, so it stays put when they turn.
        var drop = Image(out var pointer, "umbrella_drop", 46).At(0, 182);
        pointer.PinAsDrawn();
        page.spin = new() { slotContent = panels, pointer = drop, audioTemplate = Wheels.Heard("Tick") };
        return new SceneObject("Umbrella", panels, Image("umbrella_tip", 64), drop).With(page.spin);
    }
}
