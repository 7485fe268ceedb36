/*
 * Builds savings plans in three settings: Shelf lists them in the shop from rows made by Row,
 * Choose sets a week and a month side by side, and Bought and Daily show the plans that pay. Lists
 * get their sample by the path in the Template attribute of the method that builds it, so those
 * strings must match. The three-argument Plan draws a plan's card without attaching its
 * controller; its callers do that. Pairs of offers are kept with the week first.
 */
using static Content.Kit;

namespace Content;

/// <summary>Savings plans: in the shop, as a choice, and on the days when they pay.</summary>
static class Savings
{
    const float Width = 790, Height = 404, RowHeight = 118;

    [Template("UI/Shop/Invesment")]
    static SceneObject Shelf()
    {
        // The list gets 404 - 56 = 348 and moves up by 28, which fills the page from its top edge
        // down to -146. The guide button stands in the strip below, at -180.
        const float foot = 56;
        var tab = new UITabInvestment { sampleItem = Assets.Get<UiItemInvestment>("UI/Items/Savings")! };
        // One row to a line, with the row's own height and a gap as the step. Row draws its card
        // with the same RowHeight, so the two change together.
        tab.grid = new Grid { PerLine = 1, CellWidth = Width, CellHeight = RowHeight + Near, Pivot = new(0.5f, 1) };
        return new SceneObject("Page",
            Scroll(out _, Width, Height - foot, sideways: false, new SceneObject("Savings").With(tab.grid)).At(0, foot / 2),
            Button("guide", tab.OnClickInfoInvestmentButton, width: 200, height: foot - Near).At(0, (foot - Height) / 2 - 6)).With(tab);
    }

    [Template("UI/Items/Savings")]
    static SceneObject Row()
    {
        var row = new UiItemInvestment();
        // Both outlooks are made before the array that holds them: index 0 is the week, on the
        // left, and index 1 the month.
        var (week, month) = (Outlook(out var first), Outlook(out var second));
        row.packages = [first, second];
        var price = Text(out row.price, "", TextStyle.Button, width: 116, height: 44);
        return Card(Width - 10, RowHeight,
            Image(out row.icon, "invesment_icon_0", 72).At(-334, 14),
            Text(out row.title, "", TextStyle.Heading.Sized(19), width: 126, height: 26).At(-334, -38),
            week.At(-158, 0),
            month.At(76, 0),
            Button(price, row.OnClickBuyButton, width: 140, height: 60).Costs().At(308, 0)).With(row);
    }

    static SceneObject Outlook(out InvestmentOutlook outlook)
    {
        // The out parameter has to be set before its fields can be filled by the labels below.
        outlook = new();
        return Sheet("plate", 220, 92,
            Text(out outlook.title, "", TextStyle.Small, width: 200, height: 24).At(0, 30),
            Beside(4, Image("soul", 30), Text(out outlook.total, "", TextStyle.Number)).At(0, 2),
            Text(out outlook.moreThan, "", TextStyle.Gain.Sized(17), width: 200, height: 24).At(0, -28)).With(outlook);
    }

    [Template("UI/InvestmentChoose")]
    static SceneObject Choose()
    {
        var window = new ControlUIInvestmentChoose();
        var (week, month) = (Offer(out var first), Offer(out var second));
        // The same order as in the shop's row: week at 0, month at 1.
        window.offers = [first, second];
        return Window(window, Ribbon(out window.title), 640, 430, week.At(-148, -10), month.At(148, -10));
    }

    static SceneObject Offer(out InvestmentOffer offer)
    {
        // Two cards with their middles 296 apart leave a gap of 16 between them.
        const float width = 280;
        offer = new();
        var price = Text(out offer.price, "", TextStyle.Button, width: 150, height: 44);
        return Card(width, 336,
            Text(out offer.title, "", TextStyle.Heading, width: width - 24, height: 32).At(0, 142),
            Image(out offer.icon, "invesment_icon_0", 84).At(0, 80),
            Gems(out offer.firstDayValue, "savings_at_once", width - 40).At(0, 14),
            Gems(out offer.nextDayValue, "savings_each_day", width - 40).At(0, -22),
            Gems(out offer.total, "savings_in_all", width - 40).At(0, -58),
            Button(price, offer.Buy, width: 180, height: 62).At(0, -122)).With(offer);
    }

    /// <summary>
    /// The key is both the object's name and the text's key. Places are reckoned from the edges: at
    /// a width of 240 the words start from -120, the amount stands at 86 and the gem at 106.
    /// </summary>
    static SceneObject Gems(out Label amount, string key, float width) => new(key,
        Text(key, TextStyle.Body.Sized(19), Left, width * 0.6f, 26).At(-width / 2, 0),
        Text(out amount, "", TextStyle.Number, Kit.Right, width * 0.3f, 28).At(width / 2 - 34, 0),
        Image("soul", 28).At(width / 2 - 14, 0));

    [Template("UI/InvestmentDaily")]
    static SceneObject Bought()
    {
        var window = new ControlUIInvestmentDaily();
        var plan = Plan(out window.plan, 640, Tone.Green);
        // Claiming closes this window, as it has a single plan. It must follow the call to Plan,
        // which creates the controller.
        window.plan.claimed = window.Close;
        return Window(window, "savings", 700, 260, plan.With(window.plan).At(0, -10));
    }

    [Template("UI/InvestmentDailyMultiPackage")]
    static SceneObject Daily()
    {
        const float width = 700;
        // The sample is the plan card built under "UI/Items/SavingsPlan", 690 wide, which leaves
        // 10 of the cell's 700 free.
        var window = new ControlUIInvestmentDailyMultiPackage
        {
            sampleItem = Assets.Get<UiItemInvestmentClaim>("UI/Items/SavingsPlan")!,
            itemGrid = new Grid { PerLine = 1, CellWidth = width, CellHeight = RowHeight + Near, Pivot = new(0.5f, 1) },
        };
        // The shop is looked up at the press and not while building; if there is none by then, the
        // press does nothing.
        var more = Button("savings_more_plans", () => Menu.controlShop?.OpenPanelShopSavings(), width: 240);
        return Window(window, "savings", width + 50, 530,
            Scroll(out _, width, 398, sideways: false, new SceneObject("Plans").With(window.itemGrid)).At(0, 26),
            more.At(0, -216));
    }

    /// <summary>
    /// The controller is attached to what Arriving returns, so it sits on the outer object of the
    /// copy.
    /// </summary>
    [Template("UI/Items/SavingsPlan")]
    static SceneObject Plan() => Arriving(Plan(out var plan, 690, Tone.Blue)).With(plan);

    static SceneObject Plan(out UiItemInvestmentClaim plan, float width, Tone take)
    {
        plan = new();
        // Places count from the edges, so one drawing serves both widths: the button stands at 216
        // on a card of 640 and at 241 on one of 690. The button, the words for tomorrow and the
        // tick share that place, and the controller holds all three to choose what shows.
        var (left, right) = (-width / 2, width / 2);
        return Card(width, RowHeight,
            Image(out plan.icon, "invesment_icon_0", 84).At(left + 58, 0),
            Text(out plan.title, "", TextStyle.Heading.Sized(22), Left, 200, 30).At(left + 116, 22),
            Text(out plan.contentTitle, "", TextStyle.Small, Left, 200, 26).At(left + 116, -16),
            Beside(4, Image("soul", 38), Text(out plan.instantValue, "", TextStyle.Number.Sized(28))).At(44, 16),
            Text(out plan.otherValue, "", TextStyle.Small, width: 170, height: 26).At(44, -22),
            Button("take_it", plan.OnClickClaimButton, take, 170, 62).Into(out plan.claimButton).At(right - 104, 0),
            plan.tomorrow = Text("tomorrow_again", TextStyle.Body, width: 170, height: 50).At(right - 104, 0),
            plan.tick = Image("tick", 58).At(right - 104, 0));
    }
}
