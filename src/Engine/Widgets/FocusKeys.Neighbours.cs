using System.Numerics;

namespace Engine;

sealed partial class FocusKeys
{
    /// <summary>How much more a way aside counts than one ahead.</summary>
    const float Aside = 4, OffMiddle = 0.2f;

    static bool CanPress(TapArea area) =>
        area.Object.Components.Any(static part => part is (Button or Toggle or Slider or TextBox) and not ScrollBar && part.On)
            && area.Get<Button>() is not { On: false };

    bool IsInside(TapArea area) => shown.Exists(focus => area.Object.IsBelow(focus.Object));

    /// <summary>All that a finger could press now, and what scrolls into view around the present target. The topmost first.</summary>
    List<TapArea> Reachable(Focus focus) => Touches.Now.All().FindAll(area => Reaches(focus, area));

    bool CanReach(Focus focus, TapArea area) => Touches.Now.All().Contains(area) && Reaches(focus, area);

    bool Reaches(Focus focus, TapArea area)
    {
        if (!CanPress(area) || !IsInside(area)) return false;
        var place = area.Get<Widget>()!.Middle;
        // Out of view: only its own list leads there.
        if (Cut(area.Object, place) is { } view)
            return focus.Target is { } target && (target.Object == view.Object || target.Object.IsBelow(view.Object)) && IsOnTop(view);
        return Touches.Now.Uppermost(place) is { } top && (top == area || top.Object.IsBelow(area.Object));
    }

    /// <summary>No window lies over it.</summary>
    internal static bool IsOnTop(Panel view) =>
        Touches.Now.Uppermost(view.Middle) is { } shown && (shown.Object == view.Object || shown.Object.IsBelow(view.Object));

    /// <summary>The view that a place has been scrolled out of.</summary>
    internal static Panel? Cut(SceneObject target, Vector2 place)
    {
        for (var panel = target.Above<Panel>(); panel != null; panel = panel.Object.Parent?.Above<Panel>())
            if (panel.Clips && !panel.Covers(place)) return panel;
        return null;
    }

    /// <summary>
    /// The nearest area in this direction: one of this window, or of another where it has none. Up and down a row whose chosen one the keys
    /// choose lies what Enter presses, and the way back leads to the chosen one.
    /// </summary>
    TapArea? Neighbour(Focus focus, Vector2 way)
    {
        var reachable = Reachable(focus);
        var inside = reachable.FindAll(area => area.Object.IsBelow(focus.Object));
        var next = NextInList(inside, focus.Target!, way) ?? Nearest(inside, focus.Target!, way) ?? Nearest(reachable, focus.Target!, way);
        // Tabs lie above a row, not beside it.
        if (way.X != 0 && TabsOf(next) is { } tabs && tabs != TabsOf(focus.Target))
            next = Nearest(inside.FindAll(area => TabsOf(area) != tabs && IsBeside(area, focus.Target!)), focus.Target!, way) ?? next;
        if (next == null || next.ChosenByKeys == focus.Target!.ChosenByKeys) return next;
        if (next.ChosenByKeys) return inside.Find(static area => area is { ChosenByKeys: true, Chosen: true }) ?? next;
        return way.Y == 0 ? next : Nearest(inside.FindAll(static area => area.Control == Controls.Confirm), focus.Target, way) ?? next;
    }

    /// <summary>A list goes on where it is cut off, though something else may lie nearer there.</summary>
    static TapArea? NextInList(List<TapArea> areas, TapArea target, Vector2 way) =>
        way.Y != 0 && ListAround(target) is { } list ? Nearest(areas.FindAll(area => area.Object.IsBelow(list.Object)), target, way) : null;

    /// <summary>One that goes up and down. Pages lie side by side, and have buttons that turn them.</summary>
    static ScrollArea? ListAround(TapArea target) => Touches.Around(target.Object) is { Sideways: false } list ? list : null;

    static TabRow? TabsOf(TapArea? area) => area?.Object.Above<TabRow>() is { Chosen: not null } tabs ? tabs : null;

    static bool IsBeside(TapArea area, TapArea target)
    {
        var (a, b) = (Box(area), Box(target));
        return Math.Abs(a.Middle.Y - b.Middle.Y) < a.Half.Y + b.Half.Y;
    }

    /// <summary>The nearest area that costs nothing, preferably in the same row.</summary>
    TapArea? FreeBeside(Focus focus, TapArea dear)
    {
        var from = Box(dear);
        return Reachable(focus).FindAll(area => !area.Costs && area.Object.IsBelow(focus.Object)).MinBy(area =>
        {
            var to = Box(area);
            var (across, along) = (Math.Abs(to.Middle.X - from.Middle.X), Math.Abs(to.Middle.Y - from.Middle.Y));
            return Gap(across, from, to, Vector2.UnitX) + Aside * Gap(along, from, to, Vector2.UnitY) + OffMiddle * across;
        });
    }

    static TapArea? Nearest(List<TapArea> areas, TapArea target, Vector2 way)
    {
        var from = Box(target);
        TapArea? best = null;
        var least = float.PositiveInfinity;
        foreach (var area in areas)
        {
            if (area == target) continue;
            var cost = Cost(from, Box(area), way);
            if (cost >= least) continue;
            best = area;
            least = cost;
        }
        return best;
    }

    static float Cost((Vector2 Middle, Vector2 Half) from, (Vector2 Middle, Vector2 Half) to, Vector2 way)
    {
        var (side, between) = (new Vector2(way.Y, way.X), to.Middle - from.Middle);
        var ahead = Vector2.Dot(between, way);
        // What lies beside it isn't ahead.
        if (ahead <= Math.Abs(Vector2.Dot(from.Half, way)) / 2) return float.PositiveInfinity;
        var aside = Math.Abs(Vector2.Dot(between, side));
        return Gap(ahead, from, to, way) + Aside * Gap(aside, from, to, side) + OffMiddle * aside;
    }

    static float Gap(float distance, (Vector2 Middle, Vector2 Half) a, (Vector2 Middle, Vector2 Half) b, Vector2 way) =>
        Math.Max(0, distance - Math.Abs(Vector2.Dot(a.Half + b.Half, way)));

    static (Vector2 Middle, Vector2 Half) Box(TapArea area)
    {
        var (low, high) = area.Get<Widget>()!.BoxIn(Scenes.KeptRoot);
        return ((low + high) / 2, (high - low) / 2);
    }
}
