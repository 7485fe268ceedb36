/*
 * Hands the Hollow Guard to WheelPage.Build, which makes the page; just the guest is set here.
 */
namespace Content;

/// <summary>The page of the lost keys.</summary>
static class LostKeysPage
{
    static readonly Guest HollowGuard = new(new("hollow_guard", 1, "key_1", 0x8a9ab0, 0xffd95e, "monster_40", "almighty_key_event_says"), "key_1");

    [Template("UI/LimitedEvent/EventAlmightyKey")]
    static SceneObject Build() => WheelPage.Build(HollowGuard);
}
