namespace Game;

/// <summary>What the player asks for goes where he leads.</summary>
public partial class InputHandler
{
    /// <summary>Frames between two fingers that come down together.</summary>
    const int Together = 4;

    /// <summary>The frame in which the player's last blow, dash or skill began.</summary>
    long actedAt;

    /// <summary>
    /// As it begins: there, or to where he led a moment ago. The automatic play knows itself where to go, and so does the lesson
    /// that asks for a dash.
    /// </summary>
    public void TurnFor(string action)
    {
        var pressed = Controls.PressedAt(action);
        var isBlow = action == AttackActionName;
        var isAsked = isBlow ? AsksToStrike : AsksToCast(action);
        LetSkillsWait();
        // What couldn't begin before a blow is forgotten, but for the skills that wait for the ground.
        heardFrom = Math.Max(heardFrom, 1 + (isBlow ? Clock.Frame : pressed));
        if (isBlow && !control.inAir) waiting.From = heardFrom;
        if (!isAsked || !HearsPlayer || TutorialUiManager.Instance is { enableActionName: DashActionName }) return;
        actedAt = Clock.Frame;
        Controls.Spend(action);
        var way = Controls.Axis(Horizontal, Patience);
        if (way != 0) control.FlipPlayer(control.Confused(way) < 0);
        else mouse.Turn();
    }

    /// <summary>Where the player led him last during a blow, a dash or a skill.</summary>
    float ledTo;

    /// <summary>And a moment later, if the finger that leads came second; else once he can.</summary>
    void TurnLate()
    {
        var way = HearsPlayer ? control.Confused(Controls.Axis(Horizontal)) : 0;
        if (way == 0) return;
        if (Clock.Frame - actedAt <= Together) control.TurnInAct(way < 0);
        else ledTo = way;
    }

    /// <summary>Where he leads what was sent off in that frame: the hero is free at once, and no longer turns for it. 0 once it has gone.</summary>
    public float LeadOf(long sentAt) =>
        actedAt == sentAt && Clock.Frame - sentAt <= Together && HearsPlayer ? control.Confused(Controls.Axis(Horizontal)) : 0;

    /// <summary>
    /// A finger that is up again has led him, too: the next blow goes there, unless the automatic play knows better. Whoever
    /// fell meanwhile has forgotten it.
    /// </summary>
    public void TurnAtLast()
    {
        if (ledTo == 0 || control.isAttack || control.isSkill) return;
        if (Clock.Frame - busyAt <= Recovery) control.FlipPlayer(ledTo < 0);
        ledTo = 0;
    }
}
