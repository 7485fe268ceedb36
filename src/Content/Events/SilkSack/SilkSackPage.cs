namespace Content;

/// <summary>Six sacks, one for each sum to spend.</summary>
static class SilkSackPage
{
    static readonly Guest SilkSack = new(new("silk_sack", 1.2f, "emblem_sack", 0xf4ead2, 0x8a4a78, "monster_44", "spend_event_says"), "emblem_sack");

    [Template("UI/LimitedEvent/EventSpend")]
    static SceneObject Build() => GuestPage.Steps(SilkSack, 6);
}
