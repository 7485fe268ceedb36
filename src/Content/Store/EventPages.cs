/*
 * Lays out pages by making a page's controller first, then its labels and buttons, which land in
 * the controller's fields through out parameters, and attaching the controller to the root last.
 * Growth serves two templates that differ by a package number. It fetches the card that Level
 * builds by the path in Level's Template attribute, so the two strings must stay equal.
 */
using static Content.Kit;

namespace Content;

/// <summary>The other pages of the daily gift's window: spending rewards, hero packages and gift codes.</summary>
static class EventPages
{
    const float Width = 660, Foot = -249;

    [Template("UI/Event/AccumulateSpend")]
    static SceneObject Spending()
    {
        var page = new ControlUIEventAccumulateSpend();
        return new SceneObject("Spending", SpendingSteps.Build(out page.steps, 6, 108, 230, 58, forMembers: true).At(0, 82)).With(page);
    }

    [Template("UI/Event/LevelUpPackage")]
    static SceneObject Growth() => Growth(0);

    /// <summary>
    /// Builds the same page as the template above, with package 1 in place of 0.
    /// </summary>
    [Template("UI/Event/LevelUpPackageSkip")]
    static SceneObject GrowthInTickets() => Growth(1);

    static SceneObject Growth(int package)
    {
        // Five cells of 128 take 640 of the page's 660, so a sixth in a line would pass the edge.
        const int perLine = 5;
        const float apart = 128, down = 108;
        var page = new UiTabGrowUp
        {
            package = package,
            sampleItem = Assets.Get<UiItemGrowUp>("UI/Items/Growth")!,
            itemGrid = new Grid { PerLine = perLine, CellWidth = apart, CellHeight = down, Pivot = new(0.5f, 1) },
        };
        // The amount is a label of its own, apart from the word "buy", so that the page can set it
        // through priceText alone.
        var price = Beside(12, Text("buy", TextStyle.BigButton), Text(out page.priceText, "", TextStyle.BigButton));
        return new SceneObject("Growth",
            Text(out page.descriptionText, "", TextStyle.Caption.Sized(19), width: Width - 40, height: 56).At(0, 102),
            new SceneObject("Levels").With(page.itemGrid).At(0, 18),
            Beside(18,
                Button(price, page.OnClickBuyButton, width: 300, height: 78).Costs().Into(out page.buyButton),
                page.members = Button("premium_user", page.OpenMembers, width: 240)).At(0, Foot),
            Text(out page.owned, "", TextStyle.Heading.Sized(20), width: 600, height: 30).At(0, -160)).With(page);
    }

    [Template("UI/Items/Growth")]
    static SceneObject Level()
    {
        // Eight less each way than the cells of 128 by 108 in Growth, which keeps a gap between
        // neighbours. Change both together.
        const float width = 120, height = 100;
        var level = new UiItemGrowUp();
        return Card(width, height,
            Tappable(Sheet("panel_gold", width, height, Text("take_it", TextStyle.TabChosen, width: width - 16, height: 28).At(0, -30)),
                level.OnClickClaimButton).Into(out level.claimButton),
            Text(out level.levelText, "", TextStyle.Caption.Sized(17), width: width - 12, height: 22).At(0, 30),
            Beside(4, Image(out level.resourceImg, "soul", 34), Text(out level.soulText, "", TextStyle.Number)).At(0, 1),
            level.tickObj = Image("tick", 36).At(0, -28)).With(level);
    }

    [Template("UI/Event/GiftCode")]
    static SceneObject Codes()
    {
        // Made before the scene, since the box takes its limit from this class and the button
        // binds to a method of this object.
        var page = new ControlUIGiftCode();
        return new SceneObject("Gift codes",
            Text("gift_code_says", TextStyle.Body.Sized(22), width: Width - 60, height: 60).At(0, 86),
            TextBox(out page.txtGiftCode, "gift_code_hint", 420, ControlUIGiftCode.LongestCode).At(0, 8),
            Text(out page.txtNotification, "", TextStyle.Heading.Sized(21), width: Width - 40, height: 60).At(0, -76),
            // Exactly as large as the "OK" that comes to lie over it.
            BigButton("gift_code_get", "", page.ClickGetItemInGiftCode, width: 256, height: 78)
                .Into(out page.btnGetGiftCode).At(0, Foot)).With(page);
    }
}
