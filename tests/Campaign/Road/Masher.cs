/// <summary>Walks, strikes and presses skills, and turns round now and then, all in turn and without ever looking.</summary>
sealed class Masher
{
    /// <summary>In frames: one round, and what he does at which of them.</summary>
    const int Round = 300, Strikes = 70, Turns = 190, Turned = 205;
    const int BetweenSkills = 20, Skills = 4;

    /// <summary>He may begin anywhere: in each stage a frame more or less decides all his fights, if they begin alike.</summary>
    int frame = Dice.Between(0, Round);

    public void Play()
    {
        var at = frame % Round;
        if (at == 0)
        {
            Controls.Release(InputHandler.AttackActionName);
            Controls.Hold("Horizontal+");
        }
        if (at == Strikes)
        {
            Controls.Release("Horizontal+");
            Controls.Hold(InputHandler.AttackActionName);
        }
        if (at == Turns) Controls.Hold("Horizontal-");
        if (at == Turned) Controls.Release("Horizontal-");
        if (at >= Strikes && frame % BetweenSkills == 0) Controls.Tap($"Skill{frame / BetweenSkills % Skills + 1}");
        frame++;
    }
}
