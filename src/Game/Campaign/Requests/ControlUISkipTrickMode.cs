namespace Game;

/// <summary>On from the round in which the last trick run has ended.</summary>
public sealed class ControlUISkipTrickMode : ControlUISkipRun
{
    public Label txtRound = null!;

    protected override void OnOpen()
    {
        if (Menu.controlRequestTrickMode is not { } request) return;
        request.CountToday();
        txtRound.Text = $"{Hero.skipRoundTrickMode}";
        var tickets = Hero.skipRoundTrickMode / UtilityGame.ROUNDSKIPTRICKMODE + 1;
        SetValueDialog(Hero.skipGoldTrickMode, Hero.skipExpTrickMode, request.soul, request.stamina, tickets);
    }

    protected override bool GoOn() => Menu.controlRequestTrickMode?.PlaySkipGame(skipRequire) == true;
}
