namespace Game;

/// <summary>Begins a survival run at the minute in which the last one has ended.</summary>
public sealed class ControlUISkipSurvival : ControlUISkipRun
{
    /// <summary>How many seconds one ticket skips.</summary>
    const float TicketTime = 600;

    public Label txtTime = null!;

    protected override void OnOpen()
    {
        if (Menu.controlRequestServival is not { } request) return;
        request.CountToday();
        var time = Hero.skipTime;
        txtTime.Text = TimeText.Short(time);
        SetValueDialog(Hero.skipGold, Hero.skipExp, 0, request.stamina, (int)MathF.Ceiling(time / TicketTime));
    }

    protected override bool GoOn() => Menu.controlRequestServival?.PlaySkipGame(skipRequire) == true;
}
