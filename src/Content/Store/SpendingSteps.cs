/*
 * Builds the track of spending rewards and the window that hands them over. Build makes a present
 * on the bar and a card below it for each step, and stores their rules under the same index in two
 * arrays of the view. Bar, presents and cards lie in one sideways list, so they scroll together. A
 * hidden preview box is shared by all steps, and each present's rules point back to the view to
 * reach what is shared.
 */
using static Content.Kit;

namespace Content;

/// <summary>The spending rewards, step by step.</summary>
static class SpendingSteps
{
    const float Present = 48, BarHeight = 24;

    /// <summary>A bar with a present for each step, and cards with their content below. The place is that of the bar.</summary>
    /// <param name="apart">The distance between two steps.</param>
    /// <param name="height">The height of the cards.</param>
    /// <param name="icon">The size of the goods on a card: two have room.</param>
    /// <param name="forMembers">Each step is a tier of members, too.</param>
    public static SceneObject Build(out UIAccumulateSpend view, int steps, float apart, float height, float icon, bool forMembers = false)
    {
        const float above = 28;
        // Half the height downwards is the middle of the cards. With a height of 200 the list lies
        // at -100, and the bar at +100 within it, which brings the bar back to the place's own
        // zero.
        var (width, middle) = (steps * apart, -height / 2);
        // The arrays must exist before the loop, as the out arguments write straight into their
        // slots.
        view = new UIAccumulateSpend { accumulateSpendSteps = new UIAccumulateSpendStep[steps], claims = new ClaimAccumulateSpend[steps] };
        var (presents, cards) = (new SceneObject[steps], new SceneObject[steps]);
        for (var step = 0; step < steps; step++)
        {
            presents[step] = OnTheBar(view, out view.accumulateSpendSteps[step]);
            cards[step] = Card(out view.claims[step], apart - 6, height, icon, forMembers);
        }
        // Both grids take the same cell width, so that a present keeps the spacing of the cards.
        view.presents = new Grid { CellWidth = apart, Pivot = new(0.5f, 0.5f), EndsWithCells = true };
        view.cards = new Grid { CellWidth = apart, Pivot = new(0.5f, 0.5f) };
        var list = Growing(out view.scroll, width + Near, height + 2 * above, sideways: true, middle - above + 4,
            new SceneObject("Cards", cards).With(view.cards).At(0, -Present / 2));
        view.scroll.Object.Add(Bar(out view.progressBar, Fill.Gold, width, BarHeight).At(0, -middle));
        view.scroll.Object.Add(new SceneObject("Presents", presents).With(view.presents).At(0, -middle));
        return new SceneObject("Steps",
            Text(out view.currentMoneyText, "", TextStyle.Heading.Sized(21), width: width, height: 30).At(0, 40),
            list.At(0, middle),
            Preview(view).At(0, -Present / 2 - 83)).With(view);
    }

    /// <summary>
    /// The rules are created first, because the picture parts are stored in them and the tap
    /// handler is bound to them. The button comes last, since it exists only once the present is
    /// tappable.
    /// </summary>
    static SceneObject OnTheBar(UIAccumulateSpend view, out UIAccumulateSpendStep step)
    {
        step = new UIAccumulateSpendStep { uiAccumulateSpend = view };
        step.effectCanReward = Image("rays", Present * 1.7f);
        step.tickObj = Image("tick", Present * 0.8f);
        var present = new SceneObject("Present",
            step.effectCanReward,
            Image(out step.giftboxObj, "gift", Present).With(new Sway { Growth = 0.05f, Seconds = 1.2f }),
            step.tickObj).With(new Widget { Width = Present, Height = Present }, step);
        return Tappable(present, step.OnClick).SilentOff().Into(out step.button);
    }

    static SceneObject Card(out ClaimAccumulateSpend step, float width, float height, float icon, bool forMembers)
    {
        const float button = 44;
        step = new ClaimAccumulateSpend();
        // Distances from the card's middle. With a height of 200, top is 82 and foot is -72, so
        // the button, 44 high, ends 6 above the lower edge.
        var (top, foot) = (height / 2 - 18, 6 + button / 2 - height / 2);
        // Button, tick and flash share the foot of the card. The goods hang below the price, and
        // 18 lower for members, to leave room for the tier's line.
        var card = Kit.Card(width, height,
            Text(out step.price, "", TextStyle.Number.Sized(20), width: width - 8, height: 26).At(0, top),
            Rewards.Below(out step.items, icon).At(0, top - (forMembers ? 36 : 18) - icon / 2),
            Button("take_it", step.ButtonClaim, width: width - 8, height: button).Into(out step.btnCanClaim).At(0, foot),
            step.tick = Image("tick", 42).At(0, foot),
            Flash(out step.animClaim, width * 1.4f).At(0, foot)).With(step);
        // Without members step.member isn't set here, so rules that use it must allow for that.
        if (forMembers) card.Add(Text(out step.member, "", TextStyle.Caption.Sized(15), width: width - 8, height: 20).At(0, top - 22));
        return card;
    }

    static SceneObject Preview(UIAccumulateSpend view)
    {
        // Build lowers the box by half of this, 83, from the present's lower edge at -24, so its
        // top edge touches the present. Change both numbers together.
        const float height = 166;
        var example = Rewards.Icon(out var icon);
        var grid = new Grid { CellWidth = SlotSize + 30, Pivot = new(0.5f, 0.5f) };
        view.rewardItemsView = new() { exampleItem = icon, itemsGrid = grid };
        // The box starts with no width and switched off. The view receives its widget as
        // rewardBox, and the example item with the grid through rewardItemsView.
        var box = Sheet("panel_gold", 0, height, new SceneObject("Rewards", example).With(grid, view.rewardItemsView).At(0, 20));
        view.rewardBox = box.Get<Widget>()!;
        box.On = false;
        return box;
    }

    [Template("UI/AccumulateSpend")]
    static SceneObject Take()
    {
        var window = new ControlUIAccumulateSpend();
        return Window(window, "accumulate_spend", 680, 336,
            Rewards.Icons(out window.items, 620).At(0, 30),
            BigButton("take_it", "", window.Receive).At(0, -100));
    }
}
