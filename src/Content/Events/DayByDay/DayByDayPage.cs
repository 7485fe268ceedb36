/*
 * Serves the page of the hat event through GuestPage.Steps, which sets seven steps in one row with
 * their rewards below.
 */
namespace Content;

/// <summary>Seven hats, one for each day.</summary>
static class DayByDayPage
{
    static readonly Guest Headthrower = new(new("headthrower", 1.2f, "emblem_hat", 0xf1e3c4, 0x5f6ea3, "monster_34", "continuous_spend_says"), "emblem_hat");

    [Template("UI/LimitedEvent/EventContinuousSpend")]
    static SceneObject Build() => GuestPage.Steps(Headthrower, 7);
}
