namespace Content;

/// <summary>The page of the royal wheel's event.</summary>
static class RoyalWheelWeekPage
{
    public static readonly Guest MoonThief = new(new("moon_thief", 0.95f, "emblem_moon", 0xa86a86, 0xfff0d2, "monster_15", "royal_wheel_says"), "coin_vip");

    [Template("UI/LimitedEvent/EventSuperWheel")]
    static SceneObject Build() => WheelPage.Build(MoonThief);
}
