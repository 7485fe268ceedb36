namespace Game;

/// <summary>The result of a fight on the ladder: points, the way to the next rank, and another try after a defeat.</summary>
public sealed class ControlUIWinLoseLadder : VersusResult
{
    public Label valueLadderPoint = null!, valueAfterDefeat = null!, retryLabel = null!;
    public Button buttonRetry = null!;
    public RankSteps steps = null!;

    public override void UpdateUI(DataWinLose data)
    {
        var result = (DataWinLoseLadder)data;
        var turns = Hub.currentDataPlayer?.NumberTurnLadderAvailable ?? 0;
        Show(result.isWin);
        ShowHero(result.isWin);
        valueLadderPoint.Text = valueAfterDefeat.Text = $"+{result.points}";
        var standing = LadderGroup.StandingAfter(result.isWin ? Fight.dataEnemy.id : null);
        steps.Object.On = standing != null;
        if (standing != null) steps.Show(standing, result.isWin);
        buttonRetry.On = turns > 0;
        retryLabel.Text = $"{Localize.Text("replay")} ({turns})";
    }

    public void Retry() => (Fight as ManagerLadderMode)?.Retry();
}
