namespace Game;

/// <summary>The time of this battle and the best one.</summary>
public class TimeWinLose : Component
{
    const int Minute = 60;

    public Label lbTime = null!, lbBestTime = null!;

    public void UpdateUI(int time, int bestTime) => (lbTime.Text, lbBestTime.Text) = (Clock(time), Clock(bestTime));

    static string Clock(int seconds) => $"{seconds / Minute:D2}:{seconds % Minute:D2}";
}
