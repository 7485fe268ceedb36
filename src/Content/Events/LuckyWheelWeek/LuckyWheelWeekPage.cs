/*
 * Hands the Slag Ram to WheelPage.Build with hasOneGift set; the guest is public, so other classes
 * can show it too.
 */
namespace Content;

/// <summary>The page of the lucky wheel's event.</summary>
static class LuckyWheelWeekPage
{
    public static readonly Guest SlagRam = new(new("slag_ram", 1, "emblem_horn", 0x7d8dc4, 0xfff0d2, "monster_25", "lucky_wheel_says"), "coin_normal");

    [Template("UI/LimitedEvent/EventWheel")]
    static SceneObject Build() => WheelPage.Build(SlagRam, hasOneGift: true);
}
