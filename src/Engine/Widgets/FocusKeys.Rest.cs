namespace Engine;

/// <summary>
/// A window that opens by itself takes no press for a moment: the player's hands still do what they did before it came.
/// Moments are counted in frames: while the game stands still, nobody reads.
/// </summary>
sealed partial class FocusKeys
{
    const int Rest = 60, Answer = 30, Longest = 180;

    /// <summary>When he last pressed something that may bring a window, and which one led the keys then. None where any key led on.</summary>
    (Focus? Window, long Frame) pressed;

    /// <summary>When he last pressed anything else.</summary>
    long played = -Rest;

    /// <summary>When he last led the keys of a window that didn't hear him yet.</summary>
    long walked = -Rest;

    /// <summary>What is tapped in this moment opens what it wants.</summary>
    bool isTapping;

    /// <summary>What Enter has been led to while the player pressed something else, since when, and his last press.</summary>
    (TapArea? Target, long Since, long Pressed) awaited;

    /// <summary>The player wanted a window: he is pressing for it, or went back to it, or it came with its scene.</summary>
    bool IsAskedFor => isTapping || Controls.Pressed(Controls.Back) || Scenes.Age < Answer * Clock.Step;

    /// <summary>So did who has pressed just before. Any key brings one window, and none that comes along.</summary>
    bool IsAnswer()
    {
        var isAnswer = Clock.Frame - pressed.Frame < Answer;
        if (pressed.Window == null) pressed = default;
        return isAnswer;
    }

    /// <summary>Until when a window that appears now takes no keys, and no mouse or fingers.</summary>
    public (long Keys, long Pointers) RestOf(Focus focus)
    {
        if (focus.Get<Reveal>() == null || IsAskedFor || IsAnswer()) return default;
        var until = Clock.Frame + Rest;
        return (until, Application.Current.Input.Pointer.Down || Clock.Frame - played < Rest ? until : 0);
    }

    public void Await(TapArea target, bool isUnasked = false) => awaited = (target, Clock.Frame, Clock.Frame + (isUnasked ? Answer : 0));

    /// <summary>Quick presses still mean what was there before. Whoever presses calmly is heard, and so is whoever presses on.</summary>
    bool IsTooEarly(TapArea target)
    {
        var pause = Clock.Frame - awaited.Pressed;
        awaited.Pressed = Math.Max(awaited.Pressed, Clock.Frame);
        return target == awaited.Target && Clock.Frame - awaited.Since < Rest && pause < Answer;
    }

    /// <summary>The second half of a double press whose first half has closed the window over this one.</summary>
    public bool IsSecondHalf(Focus? focus) =>
        focus != pressed.Window && focus?.Since < pressed.Frame && Clock.Frame - pressed.Frame <= TapArea.Twice;

    /// <summary>Whoever was playing when a window came still walks, until he pauses for a second. After three he means the window.</summary>
    bool WalksOn(Focus focus, string control)
    {
        if (!focus.Interrupts || Everywhere != null || control is not (Controls.Left or Controls.Right or Controls.Up or Controls.Down)) return false;
        if (!focus.Rests && (Clock.Frame - walked >= Rest || Clock.Frame - focus.Since >= Longest)) return false;
        walked = Clock.Frame;
        return true;
    }

    /// <summary>A mouse or finger went down on this, or on nothing.</summary>
    public void Touch(TapArea? area)
    {
        if (area?.Control == Controls.Any) LeadOn();
        if (area?.Object.Above<Focus>() == null) played = Clock.Frame;
    }

    /// <summary>Any key leads on from here. Whoever still strikes or jumps doesn't mean it.</summary>
    void LeadOn()
    {
        if (Clock.Frame - played >= Answer) pressed = (null, Clock.Frame);
    }
}
