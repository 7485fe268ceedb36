namespace Game;

/// <summary>The end of a survival run: how long it was, and what that is worth.</summary>
public class ControlUISurvivalWinLose : ControlUIWinLose
{
    public TimeWinLose time = null!;

    /// <summary>The word before the best time.</summary>
    public Label best = null!;

    /// <summary>The prize for the time.</summary>
    public Label prizeGold = null!, prizeSoul = null!;

    public override void UpdateUI(DataWinLose data)
    {
        var result = (DataWinLoseSurvival)data;
        time.UpdateUI(result.playTime, result.bestTime);
        best.Text = Localize.Text(result.playTime > DataSceneManager.Instance.bestTimeSurvival ? "new_best" : "best");
        prizeGold.Text = UtilityGame.ConvertKMT(control.bonusGold);
        prizeSoul.Text = $"{control.bonusSoul}";
        ShowHero(isWin: false);
        SetTitle(isWin: false);
    }

    public void OnClickBack() => control.BackMenu();
}
