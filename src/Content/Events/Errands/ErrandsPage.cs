/*
 * Builds the page of daily errands: one card for the present errand, a line with the points, and a
 * row of eight wares. The page's component is made first; Errand writes its labels and buttons
 * into it, and each Ware is stored in its shop and refers back to it. GuestPage.Build then sets
 * everything beside the host.
 */
using static Content.Kit;

namespace Content;

/// <summary>The card of the present errand, and below it a shelf with what points buy.</summary>
static class ErrandsPage
{
    static readonly Guest RoadWitch = new(new("road_witch", 1, "emblem_note", 0xf1e3c4, 0xd9363e, "monster_5", "7_challenge_days_says"), "");

    const int Goods = 8;
    const float Width = 790, Apart = 99;

    [Template("UI/LimitedEvent/Event7ChallengeDays")]
    static SceneObject Build()
    {
        var page = new ControlUITabLimitedEvent7ChallengeDays { shop = new ItemShop7ChallengeDays[Goods] };
        var goods = Enumerable.Range(0, Goods).Select(place => Ware(page, out page.shop[place])).ToArray();
        return GuestPage.Build(RoadWitch,
            Errand(page).At(0, 34),
            Text(out page.points, "", TextStyle.Heading.Sized(20), width: 400, height: 26).At(0, -72),
            GrowingRow(out page.grid, out _, Width + 10, 160, Apart, goods).At(0, -160),
            Text("7_challenge_days_rule", TextStyle.Small.Sized(16), width: Width - 20, height: 22).At(0, -250)).With(page);
    }

    /// <summary>
    /// Left edges are counted from the card's middle: 24 - 395 = -371 for the texts. The bar's
    /// middle is at -181 and it is 380 wide, so it begins at -371 too. The four buttons from Way
    /// share one place, and so do the two below them, so one of each group should show at a time.
    /// </summary>
    static SceneObject Errand(ControlUITabLimitedEvent7ChallengeDays page) => Card(Width, 176,
        Text(out page.left, "", TextStyle.Caption.Sized(17), Left, 390, 24).At(24 - Width / 2, 58),
        Text(out page.task, "", TextStyle.Heading.Sized(24), Left, 390, 56).At(24 - Width / 2, 12),
        Bar(out page.progress, out page.progressText, Fill.Gold, 380, 28).At(214 - Width / 2, -46),
        Rewards.Small(out page.reward, 84).At(84, 0),
        Way("accept_mission", page.Accept, out page.buttonAccept),
        Way("take_it", page.Claim, out page.buttonClaim),
        Way("event_go", page.Go, out page.buttonGo),
        Way("ok", page.Leave, out page.buttonClose),
        Button("change_mission", page.Change, width: 200, height: 56).Into(out page.buttonChange).At(264, -48),
        Button("cancel_mission", page.Cancel, width: 200, height: 56).Into(out page.buttonCancel).At(264, -48));

    static SceneObject Way(string key, Action press, out Button button) =>
        BigButton(key, "", press, width: 230, height: 84).Into(out button).At(264, 32);

    static SceneObject Ware(ControlUITabLimitedEvent7ChallengeDays page, out ItemShop7ChallengeDays ware)
    {
        const float width = 93, height = 146;
        ware = new ItemShop7ChallengeDays { controlEvent = page };
        // The shine is 3 wider than the card on each side. That makes 99, exactly the step from
        // one ware to the next, so a larger one would reach into its neighbours.
        ware.shine = Sheet("slot_chosen", width + 6, height + 6);
        ware.tick = Image("tick", 40).At(22, 8);
        var card = Card(width, height,
            ware.shine,
            Text(out ware.txtBuyQuantity, "", TextStyle.Small.Sized(15), width: 80, height: 20).At(0, 58),
            Rewards.Pairs(out ware.items, 72).At(0, 8),
            Text(out ware.txtPointExchange, "", TextStyle.Heading.Sized(22), width: 80, height: 26).At(0, -52),
            ware.tick);
        // The whole card is the button for buying; there is none on it.
        return Tappable(card.With(ware), ware.ExChangeClick);
    }
}
