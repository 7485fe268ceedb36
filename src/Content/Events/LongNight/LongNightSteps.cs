/*
 * Builds the spending page, whose steps SpendingSteps makes and hands over through page.steps.
 */
namespace Content;

static class LongNightSteps
{
    [Template("UI/EventNoel/AccumulateSpend")]
    static SceneObject Build()
    {
        var page = new TabAccumulateSpendEvent();
        return new SceneObject("Steps",
            SpendingSteps.Build(out page.steps, 6, 128, 256, 78).At(0, 114)).With(page);
    }
}
