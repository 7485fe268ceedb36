namespace Game;

/// <summary>On from the minute in which the last survival run has ended.</summary>
public sealed class ControlUISkipSurvival : ControlUISkipRun
{
    /// <summary>A ticket takes the hero past so many seconds.</summary>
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
