using System.Numerics;

namespace Engine;

/// <summary>Leads the keys through the window in front.</summary>
sealed partial class FocusKeys
{
    const double FirstRepeat = 0.4, NextRepeat = 0.11;

    /// <summary>From back to front by their layers, and within a layer the latest last.</summary>
    readonly List<Focus> shown = [];
    string? held;

    /// <summary>Where the keys have come to the end of a window: the next press of the same way leads out of it.</summary>
    (TapArea? Target, string Control) edge;

    double repeatAt;

    /// <summary>The present press only asks.</summary>
    bool stays;

    public static FocusKeys Now => Application.State<FocusKeys>();

    public Focus? Leader => shown.FindLast(static focus => !Touches.Leaves(focus.Object));

    /// <summary>The area that every key presses, while its window leads.</summary>
    public TapArea? Everywhere => Leader?.Get<TapArea>() is { Control: Controls.Any } area ? area : null;

    public void Add(Focus focus)
    {
        var layer = LayerOf(focus.Object);
        shown.Insert(shown.FindLastIndex(other => LayerOf(other.Object) <= layer) + 1, focus);
    }

    public void Remove(Focus focus) => shown.Remove(focus);

    static DrawLayer LayerOf(SceneObject target)
    {
        for (var above = target; above != null; above = above.Parent)
            if (above.DrawLayer is { } layer) return layer;
        return DrawLayer.Default;
    }

    /// <summary>True when a window takes the press.</summary>
    public bool Take(string control)
    {
        if (Leader is not { } focus)
        {
            if (control is not (Controls.Confirm or Controls.Any)) played = Clock.Frame;
            return false;
        }
        if (WalksOn(focus, control) || focus.Rests) return true;
        if (Everywhere is { } area)
        {
            Touches.Tap(area);
            return true;
        }
        switch (control)
        {
            case Controls.Confirm: Press(focus); return true;
            case Controls.Next or Controls.Previous:
                if (Tab(control == Controls.Next ? 1 : -1) is { } tab) Turn(focus, tab);
                return true;
            case Controls.Leave: Controls.Tap(Controls.Back); return true;
            case Controls.Left or Controls.Right or Controls.Up or Controls.Down:
                (held, repeatAt) = (control, Clock.Real + FirstRepeat);
                Step(focus, control);
                return true;
            default: return false;
        }
    }

    /// <summary>A direction that is held goes on.</summary>
    public void Repeat()
    {
        if (held == null || Clock.Real < repeatAt) return;
        repeatAt += NextRepeat;
        // A key that is held doesn't leave the window.
        if (edge == (Leader?.Target, held)) return;
        if (!Application.Current.Input.Holds(held)) held = null;
        else if (Leader is { } focus) Step(focus, held);
    }

    /// <summary>Puts the keys on what is chosen, else on what "Confirm" presses, else on the first area in view, or its chosen tab. Never on what costs something.</summary>
    public void Begin(Focus focus)
    {
        var inside = Reachable(focus).FindAll(area => !area.Costs && area.Object.IsBelow(focus.Object));
        var first = inside.FindLast(static area => Cut(area.Object, area.Get<Widget>()!.Middle) == null) ?? inside.LastOrDefault();
        focus.Target = inside.Find(area => area.Chosen)
            ?? inside.Find(area => area.Control == Controls.Confirm)
            ?? first?.Object.Above<TabRow>()?.Chosen ?? first;
    }

    /// <summary>After a press that costs something the keys move to something free, unless it only asked: a second press costs nothing.</summary>
    public void Tap(TapArea area)
    {
        var window = area.Object.Above<Focus>();
        if (window != null) pressed = (Leader, Clock.Frame);
        else if (area.Control == Controls.Any) LeadOn();
        var focus = area.Costs ? window : null;
        var free = focus == null ? null : FreeBeside(focus, area);
        (isTapping, stays) = (true, false);
        area.Tapped.Send();
        isTapping = false;
        if (free != null && !stays && focus!.Target == area) focus.Target = free;
    }

    public void Stay() => stays = true;

    /// <summary>Keys that stand on a tab move to the new one.</summary>
    static void Turn(Focus focus, TapArea tab)
    {
        if (focus.Target?.Object.Above<TabRow>() is { Chosen: not null }) focus.Target = tab;
        Touches.Tap(tab);
    }

    /// <summary>The keys move to what the mouse points at.</summary>
    public void Follow(TapArea? area)
    {
        if (area != null && Leader is { } focus && CanPress(area) && IsInside(area)) focus.Target = area;
    }

    /// <summary>A tap on the middle of a slider would set it to a half.</summary>
    static void Press(Focus focus)
    {
        if (Now.IsSecondHalf(focus)) return;
        if (!focus.HasTarget) Now.Begin(focus);
        if (focus.Pressed is not { } target || target.Get<Slider>() != null || !Now.CanReach(focus, target) || Now.IsTooEarly(target)) return;
        // Whoever has scrolled it away sees it again before he presses it.
        if (Cut(target.Object, target.Get<Widget>()!.Middle) == null || !BringIntoView(target)) Touches.Tap(target);
    }

    void Step(Focus focus, string control)
    {
        var way = control switch
        {
            Controls.Left => new Vector2(-1, 0),
            Controls.Right => new(1, 0),
            Controls.Up => new(0, 1),
            _ => new(0, -1),
        };
        if (edge.Control != control) edge = default;
        if (!focus.HasTarget) Begin(focus);
        else if ((focus.Target!.Turns ?? focus.Target.Get<Slider>()) is { Upright: false } slider && way.X != 0)
            slider.Step(way.X);
        else if (Neighbour(focus, way) is { } next)
        {
            var leaves = !next.Object.IsBelow(focus.Object);
            // First he can read the rest of a list, and the way back.
            if (ListAround(focus.Target!) is { } list && (leaves || focus.Target!.Object == list.Object && !next.Object.IsBelow(list.Object))
                && Scroll(list, way))
            {
                // A row that has left the view may come back as another: meanwhile the list itself has the keys.
                if (!list.WillShow(focus.Target!.Get<Widget>()!)) focus.Target = list.Get<TapArea>();
                return;
            }
            if (leaves && edge != (focus.Target, control))
            {
                edge = (focus.Target, control);
                return;
            }
            edge = default;
            TextBox.LeaveFor(next.Object);
            focus.Target = next;
            BringIntoView(next);
            if (next is { ChosenByKeys: true, Chosen: false }) Touches.Tap(next);
        }
        else Scroll(focus, way);
    }

    /// <summary>False when it is there, or on its way.</summary>
    static bool BringIntoView(TapArea area)
    {
        var (part, moves) = (area.Get<Widget>()!, false);
        for (var scroll = area.Object.Above<ScrollArea>(); scroll != null; scroll = part.Object.Parent?.Above<ScrollArea>())
        {
            if (Card(part.Object) is { } card) moves |= scroll.Show(card);
            moves |= scroll.Show(part);
            // A list around this one only needs to show its view.
            part = scroll.Get<Panel>()!;
        }
        return moves;
    }

    /// <summary>The card of a grid that it is a part of: the rest of it comes into view, too.</summary>
    static Widget? Card(SceneObject part)
    {
        while (part.Parent is { } parent && parent.Get<Grid>() == null) part = parent;
        return part.Parent == null ? null : part.Get<Widget>();
    }

    /// <summary>Where nothing else can be pressed, texts and lists move.</summary>
    static void Scroll(Focus focus, Vector2 way)
    {
        var area = Touches.Around(focus.Target!.Object) ?? focus.Object.AllBelow<ScrollArea>().Find(static area => area.CanMove);
        if (area != null) Scroll(area, way);
    }

    /// <summary>False when it comes to its end.</summary>
    static bool Scroll(ScrollArea area, Vector2 way) => area.Sideways == (way.X != 0) && area.Wheel(way.Y - way.X);

    /// <summary>The next tab of the window in front, or of what lies behind it.</summary>
    public TapArea? Tab(int step)
    {
        for (var i = shown.Count - 1; i >= 0; i--)
            if (shown[i].Object.Below<TabRow>()?.Neighbour(step) is { } tab) return CanReach(shown[i], tab) ? tab : null;
        return null;
    }
}
