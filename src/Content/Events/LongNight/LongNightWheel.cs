namespace Content;

static class LongNightWheel
{
    [Template("UI/EventNoel/Spin")]
    static SceneObject Build() => new SceneObject("Spin").With(new TabSpin());
}
