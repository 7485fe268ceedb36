namespace Content;

/// <summary>A goose, and seven ladders on her shelf.</summary>
static class LadderWeekPage
{
    static readonly Guest SnowGoose = new(new("snow_goose", 1.3f, "emblem_ladder", 0x6b4fa8, 0xd9363e, "monster_39", "ladder_event_says"), "emblem_ladder");

    [Template("UI/LimitedEvent/EventLadder")]
    static SceneObject Build() => GuestPage.Steps(SnowGoose, 7);
}
