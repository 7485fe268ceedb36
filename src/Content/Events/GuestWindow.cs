using static Content.Kit;

namespace Content;

/// <summary>The frame that all guests share: their lamps, the time that is left, and room for one page.</summary>
static class GuestWindow
{
    const int InARow = 4;
    const float Apart = 96, Lamp = 82, Head = 56;

    [Template("UI/LimitedEvent")]
    static SceneObject Lanterns() => Build(new ControlUILimitedEvent(), Guests.All);

    [Template("UI/LimitedShop")]
    static SceneObject Fair() => Build(new ControlUILimitedShop(), Markets.Fair);

    static SceneObject Build(ControlUILimitedEvent window, Guest[] guests)
    {
        window.fade = new Widget();
        window.contentTab = new SceneObject("Page").With(window.fade);
        window.gridButtonLeft = new Grid { PerLine = InARow, CellWidth = Apart, CellHeight = Apart };
        window.buttons = new ButtonTabLimitedEvent[guests.Length];
        var lamps = guests.Select((guest, place) => LampOf(window, out window.buttons[place], guest)).ToArray();
        var frame = SideWindow(window, Ribbon(out window.title, width: 380),
            window.contentTab,
            new SceneObject("Guests", lamps).With(window.gridButtonLeft, new TabRow()).At(-574 - 206, 196 + 42),
            TimeLeft(out window.time));
        var page = frame.Below<Page>(hidden: true)!;
        page.IsStall = page.CoversDoors = true;
        return frame;
    }

    public static SceneObject TimeLeft(out Label time) => Sheet("plate", 170, 38,
        Image("icon_loading", 26).At(-64, 0),
        Text(out time, "", TextStyle.Caption.Sized(18), width: 124, height: 24).At(14, 0)).At(306, 152);

    static SceneObject LampOf(ControlUILimitedEvent window, out ButtonTabLimitedEvent tab, Guest guest)
    {
        tab = new ButtonTabLimitedEvent { type = guest.Kind, control = window };
        var (on, off) = (Image("emblem_lamp", Lamp), Image("emblem_lamp_dark", Lamp));
        tab.lit = new Toggle { OnLook = on, OffLook = off };
        var head = new Picture { Atlas = Assets.Get<Atlas>("Bestiary/monsters"), Sprite = guest.Head, Width = Head, Height = Head };
        var lamp = new SceneObject(guest.Kind.ToString(),
            new SceneObject("Look", off, on).With(tab.lit),
            new SceneObject("Head").With(head),
            Dot(out tab.notification, on: false).At(30, 28));
        // Few of them are here at a time.
        lamp.On = false;
        return Tappable(lamp.With(new Widget { Width = Lamp, Height = Lamp }, tab), tab.OnClick);
    }
}
