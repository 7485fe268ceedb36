/*
 * Builds the frame of the Long Night window: the keeper, the row of tabs, the well behind the
 * pages, the coins and the time left. The table Tabs drives the row, and TabOf turns each entry
 * into a button that registers itself with the tab controller. The object Pages starts empty and
 * is given to every tab as its contentGroup. Page classes such as the shop take their measures
 * from Width and Height here.
 */
using static Content.Kit;
using static Game.UiTabNoel;

namespace Content;

/// <summary>The stall of the Winter Stag. Each of its eight tabs has a page in a file beside this one.</summary>
static class LongNightWindow
{
    /// <summary>The size of a page, whose middle is its place.</summary>
    public const float Width = 790, Height = 366;

    /// <summary>
    /// A page around -76 reaches up to 107, and the tabs around 146 reach down to 115, so they
    /// don't touch.
    /// </summary>
    const float Middle = -76, TabWidth = 96, TabHeight = 62;

    public static readonly StallKeeper WinterStag =
        new("winter_stag", 0.68f, "emblem_antlers", 0x6b4fa8, 0xffd95e, "monster_38", "");

    /// <summary>
    /// The order of the entries is the order on screen and in allTabButton. Eight tabs of 96 with
    /// gaps of 2 take 782 of the 790, so a ninth would not fit without narrower tabs.
    /// </summary>
    static readonly (UiTabNoel Tab, string Icon, string Key)[] Tabs =
    [
        (Summary, "emblem_antlers", "long_night_summary"),
        (Introduce, "gift", "long_night_introduce"),
        (AccumulateSpend, "emblem_sack", "long_night_spend"),
        (Bank, "invest", "long_night_bank"),
        (Quest, "lantern", "long_night_quests"),
        (Spin, "wheel", "long_night_spin"),
        (Chest, "crate_3", "long_night_chest"),
        (Shop, "stall", "long_night_shop"),
    ];

    [Template("UI/NoelEvent")]
    static SceneObject Build()
    {
        var window = new ControlUIEventNoel();
        var tabs = window.controlUiTab = new() { fadeBG = Well(Width, Height) };
        var pages = new SceneObject("Pages");
        // The controller tabs must exist before this line, since TabOf adds to its list while the
        // row is being made.
        var row = Row(2, [.. Tabs.Select(tab => TabOf(tabs, pages, tab.Tab, tab.Icon, tab.Key))]).With(new TabRow(), tabs);
        return Stall(window, Ribbon("long_night", 380),
        [
            .. Keeper(out tabs.hostWords, WinterStag),
            row.At(0, 146),
            tabs.fadeBG.At(0, Middle),
            pages.At(0, Middle),
            Coins(window).At(-318, 222),
            Sheet("plate", 150, 38,
                Image("icon_loading", 26).At(-56, 0),
                Text(out window.timeTextRemainingOnPanel, "", TextStyle.Caption.Sized(18), width: 108, height: 24).At(12, 0)).At(300, 222),
        ]);
    }

    static SceneObject Coins(ControlUIEventNoel window) => Sheet("plate", 150, 40,
        Image("icon_socks", 40).At(-60, 0),
        Text(out window.eventCointCount, "", TextStyle.Number, width: 80, height: 28).At(2, 0),
        AddButton(window.CheatEventCoin).Into(out window.moreCoins).At(58, 0));

    /// <summary>
    /// The key serves three times: as the name of the object, as the label, and with _says added as
    /// the key of the words for the tab. A new tab therefore needs both texts.
    /// </summary>
    static SceneObject TabOf(ControlTabNoel tabs, SceneObject pages, UiTabNoel kind, string icon, string key)
    {
        // UITabNoel is the behaviour of one button, while UiTabNoel, differing in one letter's
        // case, is the kind of tab it stands for.
        var tab = new UITabNoel
        {
            tab = kind, says = key + "_says", contentGroup = pages,
            colorFocus = TextStyle.TabChosen.Colour, colorUnFocus = TextStyle.Tab.Colour,
        };
        tabs.allTabButton.Add(tab);
        var (on, off) = (Sheet("tab_on", TabWidth, TabHeight), Sheet("tab_off", TabWidth, TabHeight));
        tab.buttonSprite = new Toggle { OnLook = on, OffLook = off };
        // The dot for news starts hidden, at (36, 25) near the upper right corner.
        var piece = new SceneObject(key,
            new SceneObject("Look", off, on).With(tab.buttonSprite),
            Image(icon, 32, 32).At(0, 8),
            Text(out tab.txtButton, key, TextStyle.Tab.Sized(16), width: TabWidth - 8, height: 20).At(0, -17),
            Dot(out tab.notiObj, on: false).At(TabWidth / 2 - 12, TabHeight / 2 - 6));
        return Tappable(piece.With(new Widget { Width = TabWidth, Height = TabHeight }, tab), tab.ClickButton);
    }
}
