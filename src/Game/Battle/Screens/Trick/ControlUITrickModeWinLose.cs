namespace Game;

/// <summary>The end of a run through the trick rounds, and a last temptation.</summary>
public sealed class ControlUITrickModeWinLose : ControlUIWinLose
{
    public Label round = null!, bestRound = null!;

    public override void UpdateUI(DataWinLose data)
    {
        var result = (DataWinLoseTrickMode)data;
        round.Text = $"{result.round}";
        bestRound.Text = $"{result.bestRound}";
        ShowHero(isWin: false);
        SetTitle(isWin: false);
    }

    public void OnClickBack() => control.BackMenu();

    public void OnClickSpin() => ((ManagerTrickMode)control).OpenSpin();
}
