namespace Game;

/// Pause, the back key, and the way out.
public partial class ManagerModeBase
{
    const float SavePeriod = 30;

    /// A scene change is under way: all later ones are refused.
    public bool isLockChange;

    /// The last word of the battle is spoken: the back key leaves.
    public bool canBackToMenu;

    /// Not while the end is told: whoever left then would lose what he has just won.
    public void PauseGame()
    {
        if (isFinishGame) return;
        PopupManager.Instance.ClickButtonSound();
        controlUI?.OpenSetting();
        UtilityGame.PauseGame();
    }

    public void ResumeGame()
    {
        PopupManager.Instance.ClickButtonSound();
        controlUI?.CloseSetting();
        UtilityGame.UnPauseGame();
    }

    /// In the background nobody fights. Heroes who fight each other don't wait.
    void OnApplicationPause(bool pause)
    {
        if (pause && !ModeManager.Instance.IsFightingMode && TutorialUiManager.Instance is not { isPlaying: true }) PauseGame();
    }

    /// The back key. Who may stand up again gives up; while the end is told it does nothing.
    protected virtual void CheckEscape()
    {
        if (!isFinishGame) controlUI?.BackWindow();
        else if (controlUI?.controlUIContinue is { IsOpened: true } revive) revive.OnClickCancel();
        else if (canBackToMenu) BackMenu();
    }

    /// Leaves the battle.
    public virtual void BackMenu()
    {
        if (isLockChange) return;
        isLockChange = true;
        PopupManager.Instance.ClickButtonSound();
        if (!isFinishGame) SubAutoTime();
        SceneController.Instance.LoadScence(NameScene.mainMenu, true);
        mController?.autoController.RemoveAI();
        SaveDataPlayerInGamePlay();
        controlUI?.TurnOnLoading();
    }

    /// For a window of the menu.
    public void LeaveFor(TypeEventScene window)
    {
        if (isLockChange) return;
        SceneController.Instance.eventChangeScene = window;
        BackMenu();
    }

    /// The same battle again.
    public abstract void ReplayGame();

    /// Keeps what the hero has learned. Nothing is kept of heroes on trial or in the arena.
    public void SaveDataPlayerInGamePlay()
    {
        if (GameManager.Instance.isTryingHero || ModeManager.Instance.IsFightingMode) Cancel(SaveDataPlayerInGamePlay);
        else if (mController != null) GameManager.Instance.UpdateLevelPlayer(mController.Level.Lv, Math.Floor(mController.Level.ExpCurrent));
    }
}
