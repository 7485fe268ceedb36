namespace Content;

static class LongNightChest
{
    [Template("UI/EventNoel/Chest")]
    static SceneObject Build() => new SceneObject("Chest").With(new TabChest());
}
