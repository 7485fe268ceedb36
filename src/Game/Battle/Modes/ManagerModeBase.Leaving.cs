namespace Game;

/// <summary>Pause, the back key, and the way out.</summary>
public partial class ManagerModeBase
{
    const float SavePeriod = 30;

    /// <summary>A scene change is under way: all later ones are refused.</summary>
    public bool isLockChange;

    /// <summary>The result is shown: the back key leaves.</summary>
    public bool canBackToMenu;

    /// <summary>Not while the end is being told: leaving then would lose the victory.</summary>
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
        if (TutorialUiManager.Instance is not { HoldsFight: true }) UtilityGame.UnPauseGame();
    }

    /// <summary>In the background, or without keyboard and pad, nobody fights. Heroes who fight each other don't wait.</summary>
    void OnApplicationPause(bool pause)
    {
        if (!pause || ModeManager.Instance.IsFightingMode || TutorialUiManager.Instance is { HoldsHero: true }) return;
        if (controlUI is not { dialogSetting.IsOpen: true }) PauseGame();
    }

    /// <summary>The back key. It turns down an offered revive, and does nothing while a defeat is being told.</summary>
    protected virtual void CheckEscape()
    {
        if (!isFinishGame) controlUI?.BackWindow();
        else if (controlUI?.controlUIContinue is { IsOpened: true } revive) revive.OnClickCancel();
        else if (controlUI is { IsGiftOpen: true }) controlUI.controlUIBonus!.Close();
        else if (canBackToMenu) BackMenu();
        else if (isWinGame && controlUI?.anyKey is { On: true }) Hurry();
    }

    /// <summary>Leaves the battle.</summary>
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

    /// <summary>For a window of the menu.</summary>
    public void LeaveFor(TypeEventScene window)
    {
        if (isLockChange) return;
        SceneController.Instance.eventChangeScene = window;
        BackMenu();
    }

    /// <summary>The same battle again.</summary>
    public abstract void ReplayGame();

    /// <summary>The player's own hero fights, so his experience is saved.</summary>
    protected virtual bool IsOwnHero => !Hub.isTryingHero;

    /// <summary>Keeps what the hero has learned. Nothing is kept of heroes on trial or in the arena.</summary>
    public void SaveDataPlayerInGamePlay()
    {
        if (!IsOwnHero || ModeManager.Instance.IsFightingMode) Cancel(SaveDataPlayerInGamePlay);
        else if (mController is { Level: var level }) Hub.UpdateLevelPlayer(level.Lv, Math.Floor(level.ExpCurrent));
    }
}
