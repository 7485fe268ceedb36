using static Content.Kit;

namespace Content;

/// <summary>Presents for money spent, step by step.</summary>
static class LongNightSteps
{
    const float Apart = 128;

    [Template("UI/EventNoel/AccumulateSpend")]
    static SceneObject Build()
    {
        var page = new TabAccumulateSpendEvent();
        var steps = Enumerable.Range(0, TabAccumulateSpendEvent.Steps).Select(step => Step(page).At((step - (TabAccumulateSpendEvent.Steps - 1) / 2f) * Apart, -38)).ToArray();
        return new SceneObject("Steps",
        [
            Text(out page.currentMoneyText, "", TextStyle.Heading.Sized(21), width: 700, height: 30).At(0, 156),
            Bar(out page.progressBar, Fill.Gold, TabAccumulateSpendEvent.Steps * Apart - 8, 24).At(0, 122),
            .. steps,
        ]).With(page);
    }

    static SceneObject Step(TabAccumulateSpendEvent page)
    {
        const float width = 122, height = 276, icon = 84;
        var step = new ClaimAccumulateSpend();
        page.allSpendStep.Add(step);
        return Card(width, height,
            Text(out step.price, "", TextStyle.Number.Sized(22), width: width - 8, height: 28).At(0, 114),
            Rewards.Below(out step.items, icon).At(0, 46),
            Button("take_it", step.ButtonClaim, width: width - 8, height: 48).Into(out step.btnCanClaim).At(0, -108),
            step.tick = Image("tick", 46).At(0, -108)).With(step);
    }
}
