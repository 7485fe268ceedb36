namespace Content;

static class LongNightSummary
{
    [Template("UI/EventNoel/Summary")]
    static SceneObject Build() => new SceneObject("Summary").With(new TabSummary());
}
