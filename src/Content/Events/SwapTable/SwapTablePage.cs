/*
 * Builds a page where one thing is swapped for another: the player's money, a scrolling row of
 * five swaps, and a table with the prices and gains of the chosen one. Build makes the page
 * component first, and Swap, Money, Table and Prices write their parts into it. A tap on a swap
 * goes to its EventExchangeElement, which knows the page through control; the buttons of the table
 * call the page directly.
 */
using static Content.Kit;

namespace Content;

/// <summary>The swaps side by side, and below them the chosen one with its prices.</summary>
static class SwapTablePage
{
    static readonly Guest Nutshot = new(new("nutshot", 1.4f, "emblem_scales", 0x8f5a3c, 0xffd95e, "monster_10", "event_exchange_says"), "");

    /// <summary>
    /// Five swaps at 150 apart take 750 and fit into the row of 800; a sixth would make it scroll.
    /// </summary>
    const int Swaps = 5;
    const float Apart = 150, Width = 790;

    [Template("UI/LimitedEvent/EventExchange")]
    static SceneObject Build()
    {
        var page = new ControlTabLimitedEventExchange { offers = new EventExchangeElement[Swaps] };
        // The query has to run here, since it is what fills page.offers.
        var swaps = Enumerable.Range(0, Swaps).Select(swap => Swap(page, out page.offers[swap])).ToArray();
        return GuestPage.Build(Nutshot,
            Money(page).At(-300, 152),
            GrowingRow(out page.grid, out page.scroll, Width + 10, 176, Apart, swaps).At(0, 42),
            Table(page).At(0, -154)).With(page);
    }

    static SceneObject Swap(ControlTabLimitedEventExchange page, out EventExchangeElement swap)
    {
        const float width = 140, height = 158;
        // The swap carries two components: this view draws the picture, amount and name of the
        // reward, and swap handles the choice and holds the view as its reward.
        var view = new ItemviewEndGameBase { widthMax = 72, heightMax = 72 };
        swap = new EventExchangeElement { control = page, reward = view };
        // The frame stands out by 4 on every side. At 148 wide it still fits within the 150
        // between swaps.
        swap.frame = Sheet("slot_chosen", width + 8, height + 8);
        swap.tick = Image("tick", 48).At(30, 12);
        var card = Card(width, height,
            swap.frame,
            Image(out view.sprItem, "", 72).At(0, 34),
            Text(out view.txtValue, "", TextStyle.Count.Sized(20), Right, 60, 24).At(46, 8),
            Text(out view.txtName, "", TextStyle.Caption.Sized(16), width: width - 12, height: 38).At(0, -24),
            Text(out swap.numberRewarded, "", TextStyle.Small, width: 80, height: 22).At(0, -57),
            swap.tick);
        return Tappable(card.With(view, swap), swap.OnClick);
    }

    /// <summary>
    /// The assignment also gives the sheet back, so the page keeps the very object that is shown
    /// and can switch it as a whole.
    /// </summary>
    static SceneObject Money(ControlTabLimitedEventExchange page) => page.lanternObj = Sheet("plate", 150, 38,
        Image(out page.itemLatern, "", 32, 32).At(-54, 0),
        Text(out page.textLantern, "", TextStyle.Caption.Sized(19), width: 100, height: 24).At(14, 0));

    static SceneObject Table(ControlTabLimitedEventExchange page)
    {
        const float height = 188;
        return Card(Width, height,
            Text("event_exchange_gives", TextStyle.Heading.Sized(19), width: 180, height: 24).At(-270, 76),
            Prices(page).At(-270, 12),
            Image("chevron", 56).At(-140, 12),
            Text("event_exchange_gets", TextStyle.Heading.Sized(19), width: 180, height: 24).At(-10, 76),
            Rewards.Icons(out page.rewards, 200).At(-10, -6),
            Text(out page.left, "", TextStyle.Body.Sized(19), width: 230, height: 26).At(256, 54),
            Way("event_exchange_pick", page.PickFirst, out page.buttonPick),
            Way("event_exchange_swap", page.Claim, out page.buttonClaim),
            Way("ok", page.Leave, out page.buttonClose));
    }

    /// <summary>
    /// One price is built in full and handed to page.prices as its exampleItem, together with the
    /// grid that lays the prices out. The same grid is attached to the object that holds the icon.
    /// </summary>
    static SceneObject Prices(ControlTabLimitedEventExchange page)
    {
        var price = new ItemViewEventExchange { control = page };
        var icon = Rewards.Icon(price);
        Rewards.LowerName(price);
        // The fade is a dark sheet of the slot's own size at 0.6 opacity, kept in price.fade so
        // that a price can be dimmed.
        price.fade = Sheet("slot_back", SlotSize, SlotSize);
        price.fade.Get<Picture>()!.Colour = Colour.Of(0x0a1130, 0.6f);
        price.face.Add(price.fade);
        // This has to follow the adding of the fade, which would otherwise cover the amount and
        // dim it along with the icon.
        price.txtValue.Object.ToFront();
        var grid = new Grid { CellWidth = SlotSize + 24, Pivot = new(0.5f, 0.5f) };
        page.prices = new() { exampleItem = price, itemsGrid = grid };
        return new SceneObject("Prices", icon).With(grid, page.prices);
    }

    /// <summary>
    /// Pick, swap and ok share this spot at the right of the table, so the page must show one of
    /// them at a time.
    /// </summary>
    static SceneObject Way(string key, Action press, out Button button) =>
        BigButton(key, "", press, width: 230, height: 84).Into(out button).At(256, -18);
}
