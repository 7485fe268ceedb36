namespace Game;

/// <summary>The result of a fight between heroes. A scene may have several kinds.</summary>
public abstract class VersusResult : ControlUIWinLose
{
    public UIAniamtionOnOff panel = new();

    /// <summary>Parts that are shown only after a victory, or only after a defeat.</summary>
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
