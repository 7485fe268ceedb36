namespace Content;

static class LongNightBank
{
    [Template("UI/EventNoel/Bank")]
    static SceneObject Build() => new SceneObject("Bank").With(new TabBank());
}
