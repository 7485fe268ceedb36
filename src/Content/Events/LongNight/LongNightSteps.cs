namespace Content;

static class LongNightSteps
{
    [Template("UI/EventNoel/AccumulateSpend")]
    static SceneObject Build() => new SceneObject("AccumulateSpend").With(new TabAccumulateSpendEvent());
}
