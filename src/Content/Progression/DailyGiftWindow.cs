/*
 * Builds the event window with its column of tabs, and the page of daily gifts as a template of
 * its own. Event makes a tab for each entry of Pages; all tabs share one content object, and each
 * carries a function that tells whether a gift waits. StarterGift lays out seven days through Day,
 * which adds each to the list of the page's control, and puts the week card, the card for what was
 * left over and the two buttons below them.
 */
using static Content.Kit;

namespace Content;

/// <summary>The daily gifts of a week: seven lamps with a gift below each.</summary>
static class DailyGiftWindow
{
    const int Week = 7;
    const float Apart = 94, Smaller = 0.84f, TabWidth = 114, TabHeight = 48, FootWidth = 640, FootHeight = 66, FootAt = -138;

    /// <summary>The tabs of the window: the name of each, and the title of its page.</summary>
    static readonly (EventTab Page, string Name, string Title)[] Pages =
    [
        (EventTab.StarterGift, "daily", "daily_gift_title"),
        (EventTab.AccumulateSpend, "event_spend", "accumulate_spend"),
        (EventTab.LevelUpPackage, "event_growth", "grow_up_0"),
        (EventTab.LevelUpPackageSkip, "event_growth_skip", "grow_up_1"),
        (EventTab.GiftCode, "event_code", "gift_code"),
    ];

    [Template("UI/Event")]
    static SceneObject Event()
    {
        var window = new ControlUIDailyReward();
        var ribbon = Ribbon(out window.title, width: 390);
        var content = new SceneObject("Pages");
        // This query is lazy and runs once, where the tabs are spread into their column below.
        // Going through it a second time would build other tabs and point buttonStarterGift at one
        // that may not be shown.
        var tabs = Pages.Select(page =>
        {
            var tab = new TabUiEvent { window = window, typeTab = page.Page, title = page.Title, contentGroup = content, hasGift = GiftOn(page.Page) };
            (tab.tabName, tab.isSelect) = ($"{page.Page}", page.Page == EventTab.StarterGift);
            if (tab.isSelect) window.buttonStarterGift = tab;
            var piece = Kit.Tab(out tab.button, page.Name, tab.OnSelectTab, TabWidth).With(tab);
            piece.Add(Dot(out tab.notification, on: false).At(TabWidth / 2 - 8, 16));
            return piece;
        });
        // One tab per line makes a column, with a gap of Near between the tabs.
        window.gridLeft = new Grid { PerLine = 1, CellHeight = TabHeight + Near, Pivot = new(0.5f, 0.5f) };
        return Feast(window, 0, ChestCrest(), ribbon, new SceneObject("Buttons of the page"),
            new SceneObject("Tabs", [.. tabs]).With(window.gridLeft, new TabRow()).At(-416, 60),
            content,
            Cross(window));
    }

    /// <summary>
    /// Returns a function rather than an answer, so the state is read when a tab asks and not while
    /// the window is built. Pages without a case, such as the gift code, never report a gift.
    /// </summary>
    static Func<bool> GiftOn(EventTab page) => page switch
    {
        EventTab.StarterGift => MenuDots.DailyGiftWaits,
        EventTab.AccumulateSpend => static () => SpendingRewards.Normal.HasGift,
        EventTab.LevelUpPackage => static () => ObjectDataManager.Instance.growUpData.HasGift,
        EventTab.LevelUpPackageSkip => static () => ObjectDataManager.Instance.growUpDataSkip.HasGift,
        _ => static () => false,
    };

    [Template("UI/Event/StarterGift")]
    static SceneObject StarterGift()
    {
        var gifts = new ControlTabStarterGift();
        // Week / 2 is a whole number, 3, so day 0 stands at -282, day 3 at 0 and day 6 at 282;
        // this centres the row only for an odd count. ToArray builds the days once, which matters
        // because Day also adds to listItems.
        var days = Enumerable.Range(0, Week).Select(day => Day(gifts).At((day - Week / 2) * Apart, 0)).ToArray();
        var special = gifts.special = new() { txtName = new(), txtValue = new() };
        gifts.week = Card(FootWidth, FootHeight,
            Text(out gifts.txtWeek, "", TextStyle.Heading.Sized(21), Left, 150, 30).At(-300, 0),
            Text(out gifts.descriptionItem, "", TextStyle.Body.Sized(19), width: 340, height: 50).At(44, 0),
            Tappable(Image(out special.sprItem, "", 88), special.OnClick).With(special).At(262, 8));
        // Takes the same place as the week card, so the two would overlap if both were on.
        gifts.overNight = Card(FootWidth, FootHeight,
            Text("left_over", TextStyle.Heading.Sized(20), Left, 270, 26).At(-304, 15),
            Text("left_over_says", TextStyle.Body.Sized(16), Left, 290, 26).At(-304, -14),
            Rewards.Small(out gifts.earned, 52).At(280, 0));
        return new SceneObject("Daily gift",
        [
            .. days,
            Text(out gifts.txtMembers, "", TextStyle.Caption.Sized(18), width: 640, height: 24).At(0, -88),
            gifts.week.At(0, FootAt),
            gifts.overNight.At(0, FootAt),
            GiftWindows.TakeOrLeave(gifts.Claim, gifts.Leave, out gifts.btnClaim, out gifts.btnClose).At(0, -249),
        ]).With(gifts);
    }

    static SceneObject Day(ControlTabStarterGift gifts)
    {
        var day = new ItemDailyReward { lit = Image("gift_lamp", 48), objColleted = Image("tick", 58) };
        var icon = Rewards.Smaller(day, Smaller);
        day.today = Sheet("slot_chosen", SlotSize + 14, SlotSize + 14);
        day.face.Add(day.today);
        day.face.Add(day.objColleted);
        day.face.Add(Text(out day.txtRatio, "", TextStyle.Notice, Left, 50, 28).At(-34, 28));
        gifts.listItems.Add(day);
        // The lit lamp lies exactly over the dark one, so switching lit off leaves the dark lamp
        // to be seen. The day's text is 4 narrower than the distance between days, which keeps
        // neighbours apart.
        return new SceneObject("Day",
            Image("gift_lamp_dark", 48).At(0, 92),
            day.lit.At(0, 92),
            icon.At(0, 0),
            Text(out day.txtDay, "", TextStyle.Caption.Sized(18), width: Apart - 4, height: 24).At(0, -62));
    }
}
