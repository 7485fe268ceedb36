namespace Game;

/// <summary>The time of this battle and the best one.</summary>
public class TimeWinLose : Component
{
    public Label lbTime = null!, lbBestTime = null!;

    public void UpdateUI(int time, int bestTime)
    {
        lbTime.Text = TimeText.Short(time);
        lbBestTime.Text = TimeText.Best(bestTime);
    }
}
