namespace Game;

/// <summary>The time of this battle and the best one.</summary>
public class TimeWinLose : Component
{
    public Label lbTime = null!, lbBestTime = null!;

    public void UpdateUI(int time, int bestTime) => (lbTime.Text, lbBestTime.Text) = (UtilityGame.ShortTime(time), UtilityGame.BestTime(bestTime));
}
