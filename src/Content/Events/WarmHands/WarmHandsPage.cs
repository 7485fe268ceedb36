namespace Content;

/// <summary>A stove, and mugs that he keeps warm.</summary>
static class WarmHandsPage
{
    static readonly Guest OldFurnace = new(new("old_furnace", 0.9f, "emblem_mug", 0x8a9ab0, 0x5d8fd6, "monster_30", "viral_event_says"), "emblem_mug");

    [Template("UI/LimitedEvent/EventViral")]
    static SceneObject Build() => GuestPage.Steps(OldFurnace, 4);
}
