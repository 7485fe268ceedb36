namespace Game;

/// <summary>How a fight between heroes has ended. A scene may have several kinds.</summary>
public abstract class VersusResult : ControlUIWinLose
{
    public UIAniamtionOnOff panel = new();

    /// <summary>What only a victory shows, and what only a defeat.</summary>
    public WingWinLose wing = null!;

    public ControlUIDefeatLesson? lesson;

    protected static ManagerPVPMode Fight => (ManagerPVPMode)control;

    protected void Show(bool isWin)
    {
        wing.UpdateUI(isWin);
        if (!isWin) lesson?.Show(control.dataHero, Fight.dataEnemy);
        SetTitle(isWin ? "duel_won" : "duel_lost");
    }

    public void OnClickNext() => Fight.LeaveToWindow();
    public void OnClickHome() => Fight.BackMenu();
}
