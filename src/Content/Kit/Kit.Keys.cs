namespace Content;

public static partial class Kit
{
    const int InFront = 50;

    /// <summary>Keys and pad reach everything in the piece that can be pressed. Four corners mark where they are.</summary>
    public static SceneObject LedByKeys(this SceneObject piece)
    {
        var corners = Sheet("focus", SlotSize, SlotSize);
        var frame = corners.Get<Widget>()!;
        frame.Depth = InFront;
        corners.On = false;
        piece.Add(corners);
        return piece.With(new Focus { Frame = frame });
    }

    /// <summary>The same for a whole screen, with the line of keys. `back` says what Escape does.</summary>
    public static SceneObject ScreenLedByKeys(this SceneObject screen, string back)
    {
        screen.With(new Panel()).LedByKeys().Add(KeyLine.Build(screen.Get<Focus>()!));
        return screen.KeysSay(back);
    }

    /// <summary>Changes what the line of keys says about Escape, and about Q and E.</summary>
    public static SceneObject KeysSay(this SceneObject window, string back, string tabs = KeyLine.Tabs)
    {
        var keys = window.Below<KeyLine>(hidden: true)!;
        keys.back.localizationKey = back;
        keys.next.localizationKey = tabs;
        return window;
    }

    /// <summary>Over a fight the line of keys lies on the left: on the right are the skills.</summary>
    public static SceneObject KeysOnLeft(this SceneObject window)
    {
        var keys = window.Below<KeyLine>(hidden: true)!;
        keys.line.Get<Widget>()!.Pivot = new(0, 0.5f);
        var place = keys.Get<Anchor>()!;
        (place.Side, place.Shift) = (Vector2.Zero, place.Shift with { X = -place.Shift.X });
        return window;
    }
}
