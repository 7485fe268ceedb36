/*
 * Builds the window around live events, and the lamp that stands for each event in it. Lanterns
 * and Fair use the same Build and differ only in the component that runs the window. Build hands
 * that component an empty object for the page, a grid for the lamps and the lamp's template as an
 * example. The lamp is found by the path of its template, so the path in Build and the one on
 * LampOfGuest must agree.
 */
using static Content.Kit;

namespace Content;

/// <summary>The frame of all live events: their lamps, the time that is left, and room for one page.</summary>
static class GuestWindow
{
    const int InARow = 4;
    const float Apart = 96, Lamp = 82, Head = 56, TimeHeight = 18;

    [Template("UI/LimitedEvent")]
    static SceneObject Lanterns() => Build(new ControlUILimitedEvent());

    [Template("UI/LimitedShop")]
    static SceneObject Fair() => Build(new ControlUILimitedShop());

    static SceneObject Build(ControlUILimitedEvent window)
    {
        window.fade = new Widget();
        window.contentTab = new SceneObject("Page").With(window.fade);
        // A cell is 96 wide and 114 high, as the time is written below each lamp.
        window.gridButtonLeft = new Grid { PerLine = InARow, CellWidth = Apart, CellHeight = Apart + TimeHeight };
        window.example = Assets.Get<ButtonTabLimitedEvent>("UI/Items/GuestLamp")!;
        var frame = SideWindow(window, Ribbon(out window.title, width: 380),
            window.contentTab,
            new SceneObject("Guests").With(window.gridButtonLeft, new TabRow()).At(-574 - 206, 196 + 42),
            TimeLeft(out window.time));
        // The search includes hidden objects, so it finds the Page even if the frame is built
        // switched off.
        var page = frame.Below<Page>(hidden: true)!;
        page.IsStall = page.CoversDoors = true;
        return frame;
    }

    /// <summary>
    /// The place is part of the result, so a caller who needs another must set it again.
    /// </summary>
    public static SceneObject TimeLeft(out Label time) => Sheet("plate", 170, 38,
        Image("icon_loading", 26).At(-64, 0),
        Text(out time, "", TextStyle.Caption.Sized(18), width: 124, height: 24).At(14, 0)).At(306, 152);

    /// <summary>The lamp of an event's tab. The host looks out of it.</summary>
    [Template("UI/Items/GuestLamp")]
    static SceneObject LampOfGuest()
    {
        var tab = new ButtonTabLimitedEvent();
        tab.lit = new Toggle { OnLook = Image("emblem_lamp", Lamp), OffLook = Image("emblem_lamp_dark", Lamp) };
        // No picture is named here, only the atlas, since one template serves for all guests.
        tab.head = new Picture { Atlas = Assets.Get<Atlas>("Bestiary/monsters"), Width = Head, Height = Head };
        var lamp = new SceneObject("Guest",
            new SceneObject("Look", tab.lit.OffLook, tab.lit.OnLook).With(tab.lit),
            new SceneObject("Head").With(tab.head),
            Dot(out tab.notification, on: false).At(30, 28),
            Text(out tab.time, "", TextStyle.Caption.Sized(16), width: Apart, height: TimeHeight).At(0, -46));
        return Tappable(lamp.With(new Widget { Width = Lamp, Height = Lamp }, tab), tab.OnClick);
    }
}
