namespace Content;

static class LongNightPrizes
{
    [Template("UI/EventNoel/Introduce")]
    static SceneObject Build() => new SceneObject("Introduce").With(new TabIntroduce());
}
