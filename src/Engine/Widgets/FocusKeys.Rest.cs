namespace Engine;

/// <summary>
/// A window that opens by itself takes no press for a moment: the player's hands still do what they did before it came.
/// </summary>
sealed partial class FocusKeys
{
    const double Rest = 1, Answer = 0.5;

    /// <summary>When he last pressed something in a window, when any key to go on, and when anything else.</summary>
    double spoke = double.NegativeInfinity, ledOn = double.NegativeInfinity, played = double.NegativeInfinity;

    /// <summary>What is tapped in this moment opens what it wants.</summary>
    bool isTapping;

    /// <summary>What Enter has been led to while the player pressed something else, since when, and his last press.</summary>
    (TapArea? Target, double Since, double Pressed) awaited;

    /// <summary>What lay below the window in which he last pressed Enter, and when. That press may have closed it.</summary>
    readonly List<Focus> covered = [];
    long pressed;

    /// <summary>The player wanted a window: he has just pressed for it, or went back to it, or it came with its scene.</summary>
    bool IsAskedFor =>
        isTapping || Controls.Pressed(Controls.Back) || Clock.Real - spoke < Answer || Scenes.Age < Answer;

    /// <summary>Until when a window that appears now takes no keys, and no mouse or fingers.</summary>
    public (double Keys, double Pointers) RestOf(Focus focus)
    {
        if (focus.Get<Reveal>() == null || IsAskedFor || IsLedTo()) return default;
        var until = Clock.Real + Rest;
        return (until, Application.Current.Input.Pointer.Down || Clock.Real - played < Rest ? until : 0);
    }

    public void Await(TapArea target) => awaited = (target, Clock.Real, Clock.Real);

    /// <summary>Quick presses still mean what was there before. Whoever presses calmly is heard, and so is whoever presses on.</summary>
    bool IsTooEarly(TapArea target)
    {
        var pause = Clock.Real - awaited.Pressed;
        awaited.Pressed = Clock.Real;
        return target == awaited.Target && Clock.Real - awaited.Since < Rest && pause < Answer;
    }

    /// <summary>The second half of a double press whose first half has closed the window over this one.</summary>
    bool IsSecondHalf(Focus focus)
    {
        if (covered.Contains(focus) && Clock.Frame - pressed <= Touches.Twice) return true;
        pressed = Clock.Frame;
        covered.Clear();
        covered.AddRange(shown);
        covered.Remove(focus);
        return false;
    }

    /// <summary>A mouse or finger went down on this, or on nothing.</summary>
    public void Touch(TapArea? area)
    {
        if (area?.Control == Controls.Any) LeadOn();
        if (area?.Object.Above<Focus>() == null) played = Clock.Real;
    }

    /// <summary>Any key leads on from here. Whoever still strikes or jumps doesn't mean it.</summary>
    void LeadOn()
    {
        if (Clock.Real - played >= Answer) ledOn = Clock.Real;
    }

    /// <summary>Any key has brought this window, and none that comes along.</summary>
    bool IsLedTo()
    {
        var isWanted = Clock.Real - ledOn < Answer;
        ledOn = double.NegativeInfinity;
        return isWanted;
    }
}
