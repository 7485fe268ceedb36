/*
 * Builds the page where points are changed for gifts, and the window that explains the rules.
 * Build makes the page's component first, because each Offer keeps a reference to it and is stored
 * in its listItem. The row of offers and the card with the score then go to GuestPage.Build, which
 * adds the host.
 */
using static Content.Kit;

namespace Content;

/// <summary>Gifts side by side, each with its price in points.</summary>
static class EncorePage
{
    static readonly Guest MoonFiddler = new(new("moon_fiddler", 1.2f, "emblem_hands", 0x6b4fa8, 0xffd95e, "monster_13", "amazing_event_says"), "");

    /// <summary>
    /// Sets both the length of listItem and the number of cards, so the two agree. Six cards at 132
    /// take 792, which just fits the row's 800.
    /// </summary>
    const int Offers = 6;
    const float Width = 790, Apart = 132;

    [Template("UI/LimitedEvent/EventAmazing")]
    static SceneObject Build()
    {
        var page = new ControlUITabLimitedEventAmazing { listItem = new ItemUIEventAmazing[Offers] };
        // ToArray builds the cards once, here. A lazy sequence would build them anew on each pass
        // and overwrite the entries in listItem.
        var offers = Enumerable.Range(0, Offers).Select(offer => Offer(page, out page.listItem[offer], MoonFiddler.Host.Emblem)).ToArray();
        return GuestPage.Build(MoonFiddler,
            GrowingRow(out page.grid, out page.scroll, Width + 10, 246, Apart, offers).At(0, 8),
            Score(page, MoonFiddler.Host.Emblem).At(0, -180)).With(page);
    }

    static SceneObject Offer(ControlUITabLimitedEventAmazing page, out ItemUIEventAmazing offer, string points)
    {
        offer = new ItemUIEventAmazing { page = page };
        var price = Beside(4, Image(points, 32), Text(out offer.textScore, "", TextStyle.Button));
        return Card(Apart - 6, 228,
            Text(out offer.textCount, "", TextStyle.Small.Sized(18), width: 100, height: 22).At(0, 99),
            Rewards.Icon(out offer.itemView).At(0, 37),
            Button(price, offer.OnClickChange, width: 116, height: 54).Into(out offer.btnChange).At(0, -82)).With(offer);
    }

    /// <summary>
    /// A tap on the picture of the points does nothing while there is no popupInfoItem.
    /// </summary>
    static SceneObject Score(ControlUITabLimitedEventAmazing page, string points) => Card(Width, 108,
        Tappable(Image(points, 72), static () => Menu.popupInfoItem?.ShowInfoAmazingCoin()).At(-330, 0),
        Text(out page.textScore, "", TextStyle.Heading.Sized(30), Left, 360, 44).At(-280, 12),
        Text("amazing_points_end", TextStyle.Small.Sized(18), Left, 360, 24).At(-280, -24),
        Button("event_amazing_how", page.OpenRule, width: 250).Into(out page.buttonRule).At(250, 0));

    [Template("UI/EventAmazingRule")]
    static SceneObject Rules()
    {
        var window = new ControlUIEventAmazingRule();
        return Window(window, "event_amazing_how", 760, 440,
            Well(700, 320, Text(out window.textDes, "", TextStyle.Body.Sized(25), width: 660, height: 300)).At(0, -16));
    }
}
