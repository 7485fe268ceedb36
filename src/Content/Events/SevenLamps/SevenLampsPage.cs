/*
 * Builds seven steps with the common page builder, then makes their pictures sway.
 */
namespace Content;

/// <summary>Lamps that hang side by side, and sway.</summary>
static class SevenLampsPage
{
    static readonly Guest HornedRider = new(new("horned_rider", 0.9f, "lantern", 0x8f5a3c, 0xd9363e, "monster_7", "event_login_says"), "gift_lamp");

    [Template("UI/LimitedEvent/EventLogin")]
    static SceneObject Build()
    {
        var page = GuestPage.Steps(HornedRider, 7);
        // The steps come ready made, so the sway is added through their views; Ahead grows by 0.5
        // per lamp to keep neighbours out of step.
        foreach (var (place, lamp) in page.Get<ControlTabLimitedEventSteps>()!.views.Index())
            lamp.thing.Object.With(new Sway { Lean = 3, Hook = -lamp.thing.Height / 2, Seconds = 3.6f, Ahead = place * 0.5f });
        return page;
    }
}
