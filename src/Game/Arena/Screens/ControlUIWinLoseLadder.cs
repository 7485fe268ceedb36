namespace Game;

/// <summary>The end of a fight on the ladder: points, and another try at whoever has won.</summary>
public sealed class ControlUIWinLoseLadder : VersusResult
{
    public Label valueLadderPoint = null!, valueAfterDefeat = null!, retryLabel = null!;
    public Button buttonRetry = null!;

    public override void UpdateUI(DataWinLose data)
    {
        var result = (DataWinLoseLadder)data;
        var turns = GameManager.Instance.currentDataPlayer?.NumberTurnLadderAvailable ?? 0;
        Show(result.isWin);
        ShowHero(result.isWin);
        valueLadderPoint.Text = valueAfterDefeat.Text = $"+{result.points}";
        buttonRetry.On = turns > 0;
        retryLabel.Text = $"{Localize.GetLocalizedString("replay")} ({turns})";
    }

    public void Retry() => (Fight as ManagerLadderMode)?.Retry();
}
