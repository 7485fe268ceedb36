namespace Game;

/// <summary>Sums up a survival or trick run that the player has left, or was torn out of.</summary>
public sealed class ControlUISurTrickExit : AnimatorPanel
{
    const int Minute = 60;

    public Label title = null!, explanation = null!;
    public Label txtHeaderTimeRound = null!, txtTimeRound = null!, txtGold = null!, txtSoul = null!, txtExp = null!;
    public LootCells things = null!;

    /// <summary>Seconds of a survival run, or rounds below 0.</summary>
    public void Show(DataPlayer run)
    {
        var (time, isTrick) = (run.exitSurTrickTimeOrRound, run.exitSurTrickTimeOrRound < 0);
        title.Text = Localize.Text(DataSceneManager.Instance.hasLeftRun ? "enough_for_today" : "interrupted_title");
        explanation.Text = Localize.Text("interrupted_run");
        txtHeaderTimeRound.Text = Localize.Text(isTrick ? "round" : "time");
        txtTimeRound.Text = isTrick ? $"{-time}" : $"{time / Minute}:{time % Minute:00}";
        txtGold.Text = UtilityGame.ConvertKMT(run.exitSurTrickGold);
        txtSoul.Text = UtilityGame.ConvertKMT(run.exitSurTrickSoul);
        txtExp.Text = UtilityGame.ConvertKMT(run.exitSurTrickExp);
        things.Object.On = things.Show(run.exitSurTrickItems);
    }
}
