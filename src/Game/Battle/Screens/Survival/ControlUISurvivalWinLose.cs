namespace Game;

/// <summary>The end of a survival run: how long it was, and what that is worth.</summary>
public class ControlUISurvivalWinLose : ControlUIWinLose
{
    public TimeWinLose time = null!;

    /// <summary>The crest of a record, or of any other end.</summary>
    public WingWinLose wing = null!;

    /// <summary>The word before the best time.</summary>
    public Label best = null!;

    /// <summary>The prize for the time.</summary>
    public Label prizeGold = null!, prizeSoul = null!;

    /// <summary>How to answer who was worst.</summary>
    public Label lbTip = null!;
    public Harm harm = null!;

    public override void UpdateUI(DataWinLose data)
    {
        var result = (DataWinLoseSurvival)data;
        time.UpdateUI(result.playTime, result.bestTime);
        var isRecord = result.playTime > DataSceneManager.Instance.bestTimeSurvival;
        best.Text = Localize.Text(isRecord ? "new_best" : "best");
        wing.UpdateUI(isRecord);
        prizeGold.Text = UtilityGame.ConvertKMT(control.bonusGold);
        prizeSoul.Text = $"{control.bonusSoul}";
        lbTip.Text = control.typeGameOver != TypeGameOver.EnemiesOver && harm.Worst is { } monster ? FoeLessons.Named(monster) : "";
        lbTip.Object.On = lbTip.Text != "";
        ShowHero(isWin: isRecord);
        SetTitle(isWin: false);
    }

    public void OnClickBack() => control.BackMenu();
}
