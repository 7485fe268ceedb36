using static Content.Kit;

namespace Content;

/// <summary>A week is seven lamps, and a gift hangs below each.</summary>
static class DailyGiftWindow
{
    const int Week = 7;
    const float Apart = 94, Smaller = 0.84f;

    static readonly (EventTab Page, string Name)[] Pages =
    [
        (EventTab.StarterGift, "daily"),
        (EventTab.AccumulateSpend, "event_spend"),
        (EventTab.LevelUpPackage, "event_growth"),
        (EventTab.LevelUpPackageSkip, "event_growth_skip"),
        (EventTab.GiftCode, "event_code"),
    ];

    [Template("UI/Event")]
    static SceneObject Event()
    {
        var window = new ControlUIDailyReward();
        var content = new SceneObject("Pages");
        var pages = Pages.Where(page => Built.Has($"Event/{page.Page}")).ToArray();
        // A single page needs no choice.
        var isAlone = pages.Length == 1;
        if (isAlone) content.Add(StarterGift());
        var tabs = isAlone ? [] : pages.Select(page => Tab(window, content, page.Page, page.Name)).ToArray();
        return Feast(window, 0, ChestCrest(), Ribbon("daily_gift_title", 390), new SceneObject("Buttons of the page"),
            Column(Near, tabs).With(new TabRow()).At(-432, 60),
            content);
    }

    static SceneObject Tab(ControlUIDailyReward window, SceneObject content, EventTab page, string name)
    {
        var tab = new TabUiEvent
        {
            window = window,
            typeTab = page,
            contentGroup = content,
            tabName = name,
            isSelect = page == EventTab.StarterGift,
        };
        return Kit.Tab(out tab.button, name, tab.OnSelectTab).With(tab);
    }

    [Template("UI/Event/StarterGift")]
    static SceneObject StarterGift()
    {
        var gifts = new ControlTabStarterGift();
        var days = Enumerable.Range(0, Week).Select(day => Day(gifts).At((day - Week / 2) * Apart, 0)).ToArray();
        var special = gifts.special = new() { txtName = new(), txtValue = new() };
        return new SceneObject("Daily gift",
        [
            .. days,
            Card(640, 66,
                Text(out gifts.txtWeek, "", TextStyle.Heading.Sized(21), Left, 150, 30).At(-300, 0),
                Text(out gifts.descriptionItem, "", TextStyle.Body.Sized(19), width: 340, height: 50).At(44, 0),
                Tappable(Image(out special.sprItem, "", 88), special.OnClick).With(special).At(262, 8)).At(0, -138),
            GiftWindows.TakeOrLeave(gifts.Claim, gifts.Leave, out gifts.btnClaim, out gifts.btnClose).At(0, -249),
        ]).With(gifts);
    }

    static SceneObject Day(ControlTabStarterGift gifts)
    {
        var day = new ItemDailyReward { lit = Image("gift_lamp", 48), objColleted = Image("tick", 58) };
        var icon = Rewards.Icon(day);
        day.today = Sheet("slot_chosen", SlotSize + 14, SlotSize + 14);
        day.face.Add(day.today);
        day.face.Add(day.objColleted);
        icon.Scale = new(Smaller);
        gifts.listItems.Add(day);
        return new SceneObject("Day",
            Image("gift_lamp_dark", 48).At(0, 92),
            day.lit.At(0, 92),
            icon.At(0, 0),
            Text(out day.txtDay, "", TextStyle.Caption.Sized(18), width: Apart - 4, height: 24).At(0, -62));
    }
}
