namespace Content;

static class LongNightShop
{
    [Template("UI/EventNoel/Shop")]
    static SceneObject Build() => new SceneObject("Shop").With(new TabShopEvent());
}
