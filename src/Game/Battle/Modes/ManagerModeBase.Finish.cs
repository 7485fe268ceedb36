namespace Game;

/// How a battle ends.
public partial class ManagerModeBase
{
    const float SlowMotion = 0.2f, SlowTime = 0.5f, UntilWon = 4, UntilLost = 2;

    /// It is over or about to be.
    public bool isFinishGame;
    public bool isWinGame;
    public TypeGameOver typeGameOver;

    /// The gift and the spin at the end were taken.
    public bool isClaimGift, isClaimSpin;

    public virtual void CheckToWin()
    {
        StopRoutines();
        Run(EffectFinishGame(isWin: true));
    }

    /// A hero has fallen.
    public virtual void GameOver(bool isEnemy)
    {
        mController?.FinishGamePlay();
        StopRoutines();
        Run(EffectFinishGame(isWin: false));
    }

    protected virtual IEnumerator<Wait> EffectFinishGame(bool isWin)
    {
        PopupManager.Instance.CloseCurrentPopup();
        Steer(false);
        isFinishGame = true;
        UtilityGame.SetTimeScale(SlowMotion);
        yield return Wait.Seconds(SlowTime);
        UtilityGame.UnPauseGame();
        Steer(true);
        CheckResourceChangeByPet();
        SoundManager.Instance.PlayAudioSE(isWin ? TypeSoundSE.Victory : TypeSoundSE.Defeat);
        yield return Wait.Seconds(isWin ? UntilWon : UntilLost);
        mController?.petSupportController?.CollectAll();
        if (isWin) WinGame();
        else LoseGame();
        mController?.FinishGamePlay();
    }

    void Steer(bool on)
    {
        if (controlUI != null) controlUI.lockMoveTouch.On = on;
    }

    protected virtual void WinGame() => SubAutoTime();
    protected virtual void LoseGame() => SubAutoTime();

    /// The last word of the battle.
    protected void OpenResult(DataWinLose result)
    {
        controlUI?.SetValueWinLose(result);
        controlUI?.OpenWinLoseDialog();
        canBackToMenu = true;
    }

    /// After the last stage of a map the menu asks once how the player likes the game.
    protected static void ShowRate(int stageId)
    {
        if (stageId == UtilityGame.MAX_STAGE_ID && !Preferences.Has(UtilityGame.RatedGame)) GameManager.Instance.isShowRate = true;
    }

    /// The gift for a video at the end.
    public virtual void OnClickGift() { }
}
