namespace Engine;

/// <summary>
/// A window that opens by itself takes no press for a moment: the player's hands still do what they did before it came.
/// </summary>
sealed partial class FocusKeys
{
    const double Rest = 1, Answer = 0.5;

    /// <summary>When he last pressed something in a window, and when he last pressed the mouse, or a finger, anywhere else.</summary>
    double spoke = double.NegativeInfinity, played = double.NegativeInfinity;

    /// <summary>What is tapped in this moment opens what it wants.</summary>
    bool isTapping;

    /// <summary>What Enter doesn't press yet, because the player's hands still mean what was there before.</summary>
    (TapArea? Target, double Until) awaited;

    /// <summary>The player wanted a window: he has just pressed for it, or went back to it, or it came with its scene.</summary>
    bool IsAskedFor =>
        isTapping || Controls.Pressed(Controls.Back) || Clock.Real - spoke < Answer || Scenes.Age < Answer;

    /// <summary>Until when a window that appears now takes no keys, and no mouse or fingers.</summary>
    public (double Keys, double Pointers) RestOf(Focus focus)
    {
        if (focus.Get<Reveal>() == null || IsAskedFor) return default;
        var until = Clock.Real + Rest;
        return (until, Application.Current.Input.Pointer.Down || Clock.Real - played < Rest ? until : 0);
    }

    public void Await(TapArea target) => awaited = (target, Clock.Real + Rest);

    /// <summary>Each press that comes too early makes it wait anew.</summary>
    bool IsTooEarly(TapArea target)
    {
        if (target != awaited.Target || Clock.Real >= awaited.Until) return false;
        Await(target);
        return true;
    }

    /// <summary>A mouse or finger went down on this, or on nothing.</summary>
    public void Touch(TapArea? area)
    {
        if (area?.Object.Above<Focus>() == null) played = Clock.Real;
    }
}
