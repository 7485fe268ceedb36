namespace Game;

/// <summary>Begins a trick run at the round in which the last one has ended.</summary>
public sealed class ControlUISkipTrickMode : ControlUISkipRun
{
    public Label txtRound = null!;

    /// <summary>After midnight the first runs cost no gems again.</summary>
    protected override void OnCreated() => Every(1, 1, () =>
    {
        if (IsOpened) OnOpen();
    }, real: true);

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
