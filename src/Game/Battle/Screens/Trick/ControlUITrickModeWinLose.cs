namespace Game;

/// <summary>The end of a run through the trick rounds, and a last temptation.</summary>
public sealed class ControlUITrickModeWinLose : ControlUIWinLose
{
    public Label round = null!, bestRound = null!;

    /// <summary>What can be done with the loot, and the way home without any.</summary>
    public SceneObject luck = null!, take = null!, home = null!;

    public override void UpdateUI(DataWinLose data)
    {
        var result = (DataWinLoseTrickMode)data;
        round.Text = $"{result.round}";
        bestRound.Text = $"{result.bestRound}";
        luck.On = take.On = ((ManagerTrickMode)control).HasLoot;
        home.On = !take.On;
        ShowHero(isWin: result.hasLeft);
        SetTitle(result.hasLeft ? "enough_for_today" : LOSE);
    }

    public void OnClickBack() => control.BackMenu();

    public void OnClickSpin() => ((ManagerTrickMode)control).OpenSpin();
}
