/*
 * Builds the festival window with its three tabs, and the pages that go with them. Window makes
 * the frame with an empty contentTab, and Tab ties a button to the window and to its HalloweenTab
 * value. The pages are templates of their own: the campaign and the trick mode share Carved, while
 * the survival page has a component and layout of its own.
 */
using static Content.Kit;

namespace Content;

/// <summary>The window of Pumpkin Nights.</summary>
static class PumpkinWindow
{
    const float TabWidth = 192;

    static readonly Guest StrawMen = new(new("straw_man", 1.35f, "pumpkin", 0xffd95e, 0x8f5a3c, "halloween_host", "halloween_says"), "carved_0");

    [Template("UI/HalloweenPopup")]
    static SceneObject Window()
    {
        // Tab stores each button at the number of its HalloweenTab value, so the three values used
        // below must be 0 to 2 in some order; a further tab needs a longer array.
        var window = new ControlUIHalloween { buttons = new ButtonTabHalloween[3], contentTab = new("Page") };
        var tabs = Row(4,
            Tab(window, HalloweenTab.Campaign, "campaign"),
            Tab(window, HalloweenTab.Survival, "feature_survival"),
            Tab(window, HalloweenTab.TrickMode, "feature_trick_mode"));
        var frame = SideWindow(window, Ribbon("halloween_title", 380),
            window.contentTab, tabs.With(new TabRow()).At(-100, 150), GuestWindow.TimeLeft(out window.timeRemaining));
        // The search includes hidden objects, and the next line relies on its finding a Page, so
        // SideWindow has to have built one.
        var page = frame.Below<Page>(hidden: true)!;
        page.IsStall = page.CoversDoors = true;
        return frame;
    }

    static SceneObject Tab(ControlUIHalloween window, HalloweenTab type, string key)
    {
        var tab = window.buttons[(int)type] = new() { type = type, control = window };
        var piece = Kit.Tab(out tab.lit, key, tab.OnClick, TabWidth).With(tab);
        // The dot starts switched off and is kept in tab.notification. It sits near the right
        // edge: 192 / 2 - 10 = 86 from the middle.
        piece.Add(Dot(out tab.notification, on: false).At(TabWidth / 2 - 10, 18));
        return piece;
    }

    [Template("UI/Halloween/Campaign")]
    static SceneObject Lamps() => Carved(6);

    [Template("UI/Halloween/TrickMode")]
    static SceneObject Rounds() => Carved(5);

    /// <summary>
    /// Shelves and Errand write into page, so it is made before them and attached after. The two
    /// callers differ just in the number of steps, six or five.
    /// </summary>
    static SceneObject Carved(int most)
    {
        var page = new ControlTabLimitedEventSteps();
        return GuestPage.Build(StrawMen,
            GuestPage.Shelves(page, StrawMen, most, most, new(80, 126, 0, Slots: true)).At(0, 14),
            GuestPage.Errand(page, "event_go").At(0, -180)).With(page);
    }

    [Template("UI/Halloween/Survival")]
    static SceneObject Find()
    {
        var page = new ControlTabHalloweenSurvival();
        return GuestPage.Build(StrawMen,
            Image("rays", 300).At(-236, 2),
            Image("jack_o_lantern", 164).At(-236, 2),
            Rewards.Icons(out page.items, 420).At(130, 4),
            Card(790, 124,
                Text(out page.rule, "", TextStyle.Body.Sized(21), Left, 500, 84).At(-371, 0),
                BigButton("event_go", "", page.Play, width: 216, height: 84).At(269, 0)).At(0, -180)).With(page);
    }
}
