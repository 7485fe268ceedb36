namespace Content;

/// <summary>Heaps of toads, one for each number of purchases.</summary>
static class ThirdToadPage
{
    static readonly Guest ToadTower = new(new("toad_tower", 1, "emblem_toads", 0xd9363e, 0xf1e3c4, "monster_19", "buy_together_event_says"), "emblem_toads");

    [Template("UI/LimitedEvent/EventBuyTogether")]
    static SceneObject Build() => GuestPage.Steps(ToadTower, 4);
}
