using System.Numerics;

namespace Engine;

/// <summary>Brings touches to the topmost tap area, and drags to the scroll areas around it.</summary>
sealed partial class Touches : ITapLayer
{
    /// <summary>A finger that moves less means a tap.</summary>
    const float ShortestDrag = 10;

    /// <summary>Who presses again sooner hasn't read what his first press has brought. In frames: while the game stands still, nobody reads.</summary>
    const int DoubleClick = 30;

    /// <summary>Who presses on for so long has read what lies there.</summary>
    const int Reading = 60;

    /// <summary>A finger's second tap may lie so far beside its first.</summary>
    const float Fingertip = 30;

    sealed class Touch
    {
        public TapArea? Area;
        public ScrollArea? Scroll;
        public bool Dragging;
        public Vector2 Start, Last;
    }

    readonly Dictionary<Pointer, Touch> touches = [];
    TapArea? hovered;
    (TapArea? Area, Vector2 Place, long Frame) last;

    /// <summary>What lay below that tap. The tap may have closed the window over it.</summary>
    readonly List<TapArea> covered = [];

    /// <summary>The price that hasn't heard him, and when he last pressed it. It stays so while he presses on.</summary>
    (TapArea? Area, long Frame) deaf;

    public static Touches Now => Application.State<Touches>();

    /// <summary>Whether a finger is on something in this object.</summary>
    public static bool Hold(SceneObject target)
    {
        foreach (var touch in Now.touches.Values)
            if (touch.Area is { } area && (area.Object == target || area.Object.IsBelow(target))) return true;
        return false;
    }

    public bool Pressed(Pointer pointer)
    {
        var area = Top(pointer.Place);
        TextBox.LeaveFor(area?.Object);
        FocusKeys.Now.Follow(area);
        FocusKeys.Now.Touch(area);
        if (area == null) return false;
        if (!touches.TryGetValue(pointer, out var touch)) touches[pointer] = touch = new();
        (touch.Area, touch.Scroll, touch.Dragging, touch.Start, touch.Last) = (area, null, false, pointer.Place, pointer.Place);
        for (var scroll = Around(area.Object); scroll != null; scroll = Around(scroll.Object.Parent)) scroll.Catch();
        area.Press(pointer);
        return true;
    }

    public void Moved(Pointer pointer)
    {
        if (!touches.TryGetValue(pointer, out var touch) || touch.Area is not { } area) return;
        var way = pointer.Place - touch.Last;
        if (!touch.Dragging)
        {
            if (way.Length() < ShortestDrag) return;
            touch.Dragging = true;
            touch.Scroll = area.Dragged.Any ? null : ScrollFor(area.Object, way);
            area.EndHold();
        }
        touch.Last = pointer.Place;
        touch.Scroll?.Drag(way);
        area.Dragged.Send(way);
        TopOnTheWay(pointer.Place)?.DraggedOver.Send();
    }

    public void Hovered(Pointer mouse)
    {
        var area = TopOnTheWay(mouse.Place);
        if (area == hovered) return;
        hovered?.Hovered.Send(false);
        hovered = area;
        area?.Hovered.Send(true);
        FocusKeys.Now.Follow(area);
    }

    /// <summary>The nearest one that runs along the finger's way; else the nearest.</summary>
    static ScrollArea? ScrollFor(SceneObject from, Vector2 way)
    {
        var sideways = Math.Abs(way.X) > Math.Abs(way.Y);
        for (var area = Around(from); area != null; area = Around(area.Object.Parent))
            if (area.Sideways == sideways) return area;
        return Around(from);
    }

    internal static ScrollArea? Around(SceneObject? target)
    {
        var area = target?.Above<ScrollArea>();
        while (area is { CanMove: false }) area = area.Object.Parent?.Above<ScrollArea>();
        return area;
    }

    public void Released(Pointer pointer) => End(pointer, lost: false);

    public void Lost(Pointer pointer) => End(pointer, lost: true);

    void End(Pointer pointer, bool lost)
    {
        if (!touches.TryGetValue(pointer, out var touch) || touch.Area is not { } area) return;
        touch.Area = null;
        for (var scroll = Around(area.Object); scroll != null; scroll = Around(scroll.Object.Parent)) scroll.EndTouch();
        area.Release();
        var dragged = touch.Dragging && (touch.Scroll != null || area.TakesDrags);
        var isMeant = !lost && !dragged && !area.WasHeld && area.Object.Above<Focus>() is not { RestsFromPointers: true };
        if (!isMeant || !area.Shown || !area.Contains(pointer.Place)) return;
        // Another finger may have brought something that lies over it now. One that only slips onto a neighbour still means it.
        if (Top(pointer.Place) != area && Top(touch.Start) != area) return;
        // Signs may have waited for the window over them to go.
        var isBelow = covered.Contains(area) || area != last.Area && FocusKeys.Now.IsSecondHalf(area.Object.Above<Focus>());
        if ((area.Costs || isBelow) && IsSecondHalf(area, pointer.Place)) return;
        // What hears no taps brings nothing: he has missed.
        if (area.Tapped.Any)
        {
            last = (area, pointer.Place, Clock.Frame);
            covered.Clear();
            covered.AddRange(found);
            covered.Remove(area);
        }
        FocusKeys.Now.Tap(area);
    }

    /// <summary>
    /// The second half of a double click. The same price hears whoever presses on. One that has come under the finger hears nothing
    /// for half a second, nor quick presses for a whole one. What costs nothing hears the next press: many close window after window.
    /// </summary>
    bool IsSecondHalf(TapArea area, Vector2 place)
    {
        if (last.Area == null) return false;
        var since = Clock.Frame - last.Frame;
        if (!area.Costs) return since <= TapArea.Twice && Vector2.Distance(place, last.Place) <= Fingertip;
        var pause = deaf.Area == area ? Clock.Frame - deaf.Frame : long.MaxValue;
        var pressesOn = pause is > 0 and <= DoubleClick;
        var isHalf = last.Area == area
            ? since <= TapArea.Twice && !pressesOn
            : Vector2.Distance(place, last.Place) <= Fingertip && (since <= DoubleClick || since <= Reading && pause <= TapArea.Twice);
        if (isHalf || pressesOn) deaf = (area, Clock.Frame);
        return isHalf;
    }

    public void Scrolled(Pointer pointer, float steps) => Around(Top(pointer.Place)?.Object)?.Wheel(steps);

    public bool Pressed(string control)
    {
        if (FocusKeys.Now.Take(control)) return true;
        if (Named(control) is not { } named) return false;
        Tap(Over(named) ?? named);
        return true;
    }

    /// <summary>What lies on it hears its key. Where a list has scrolled it away, only what lies on the list.</summary>
    TapArea? Over(TapArea named)
    {
        if (named.Get<Widget>() is not { } widget) return null;
        if (FocusKeys.Cut(named.Object, widget.Middle) is not { } view) return Top(widget.Middle);
        return FocusKeys.IsOnTop(view) ? null : Top(view.Middle);
    }

    public bool TakesKeys => FocusKeys.Now is { Leader: not null, Everywhere: null };

    internal static void Tap(TapArea area)
    {
        area.Pressed.Send();
        area.Released.Send();
        FocusKeys.Now.Tap(area);
    }
}
