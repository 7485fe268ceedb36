/*
 * Builds the summary page: the time, a line of 21 lamps, three cards of advice and a button to the
 * shop. Night adds its toggle to page.nights as it makes a lamp, so the list runs from left to
 * right like the lamps.
 */
using static Content.Kit;

namespace Content;

/// <summary>A lamp for each night, and what to do while they burn.</summary>
static class LongNightSummary
{
    const int Nights = 21;
    const float Apart = 37, Lamp = 38;

    [Template("UI/EventNoel/Summary")]
    static SceneObject Build()
    {
        var page = new TabSummary();
        // Nights / 2 is a whole division, 10 for 21, so the lamps run from -370 to 370 around the
        // middle. An even number would sit half a step to the left.
        var lamps = Enumerable.Range(0, Nights).Select(night => Night(page).At((night - Nights / 2) * Apart, 0)).ToArray();
        return new SceneObject("Summary",
            Text(out page.labelTimeEvent, "", TextStyle.Heading, width: 500, height: 32).At(0, 148),
            new SceneObject("Nights", lamps).At(0, 88),
            Row(8,
                Way("lantern", "long_night_lights_say"),
                Way("offer", "long_night_buyers_say"),
                Way("icon_socks", "long_night_coins_say")).At(0, -26),
            BigButton("long_night_to_shop", "", page.EventShopOnclick, width: 300, height: 84).At(0, -138)).With(page);
    }

    static SceneObject Night(TabSummary page)
    {
        var (on, off) = (Image("gift_lamp", Lamp), Image("gift_lamp_dark", Lamp));
        var night = new Toggle { OnLook = on, OffLook = off };
        page.nights.Add(night);
        return new SceneObject("Night", off, on).With(night);
    }

    static SceneObject Way(string icon, string says)
    {
        // Three cards of 258 with two gaps of 8 make 790, the full width of a page.
        const float width = 258, height = 124;
        return Card(width, height,
            Image(icon, 62, 62).At(44 - width / 2, 0),
            Text(says, TextStyle.Body.Sized(18), Left, width - 94, height - 16).At(82 - width / 2, 0));
    }
}
