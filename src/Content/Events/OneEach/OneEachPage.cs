namespace Content;

/// <summary>The market with a small stock for all players together.</summary>
static class OneEachPage
{
    static readonly Guest Bookwing = new(new("bookwing", 1.4f, "emblem_stamp", 0xf1e3c4, 0xd9363e, "monster_43", "limited_sale_says"), "");

    [Template("UI/LimitedEvent/EventLimitedSale")]
    static SceneObject Build() => MarketPage.Build(Bookwing);
}
