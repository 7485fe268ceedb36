namespace Content;

/// <summary>Boots in two rows, one for each stage.</summary>
static class FirstStepsPage
{
    static readonly Guest Tuskling = new(new("tuskling", 1.6f, "emblem_boot", 0x5f9a4a, 0x6b4fa8, "monster_0", "event_stage_says"), "emblem_boot");

    [Template("UI/LimitedEvent/EventStage")]
    static SceneObject Build() => GuestPage.Steps(Tuskling, 11);
}
