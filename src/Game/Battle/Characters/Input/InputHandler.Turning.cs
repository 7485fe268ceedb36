namespace Game;

/// <summary>What the player asks for goes where he leads.</summary>
public partial class InputHandler
{
    /// <summary>Frames between two fingers that come down together.</summary>
    const int Together = 4;

    /// <summary>The frame in which the player's last blow, dash or skill began.</summary>
    long actedAt;

    /// <summary>
    /// As it begins: there, or to where he led when he asked for it. The automatic play knows itself where to go, and so does
    /// the lesson that asks for a dash.
    /// </summary>
    public void TurnFor(string action)
    {
        var pressed = Controls.PressedAt(action);
        var isAsked = action == AttackActionName ? AsksToStrike : Controls.Asked(action, SkillWindow);
        // A button that is held on asks anew each time.
        var waited = pressed < heardFrom ? 0 : (int)Math.Min(Clock.Frame - pressed, Memory);
        // What couldn't begin before a blow is forgotten.
        heardFrom = Math.Max(heardFrom, 1 + (action == AttackActionName ? Clock.Frame : pressed));
        if (!isAsked || !HearsPlayer || TutorialUiManager.Instance is { enableActionName: DashActionName }) return;
        actedAt = Clock.Frame;
        var way = Controls.Axis(Horizontal, Patience + waited);
        if (way != 0) control.FlipPlayer(control.Confused(way) < 0);
        else mouse.Turn();
    }

    /// <summary>And a moment later, if the finger that leads came second.</summary>
    void TurnLate()
    {
        var way = HearsPlayer && Clock.Frame - actedAt <= Together ? Controls.Axis(Horizontal) : 0;
        if (way != 0) control.TurnInAct(control.Confused(way) < 0);
    }
}
