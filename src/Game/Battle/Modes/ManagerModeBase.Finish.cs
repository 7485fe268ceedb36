namespace Game;

/// <summary>How a battle ends.</summary>
public partial class ManagerModeBase
{
    const float SlowMotion = 0.2f, SlowTime = 0.5f, UntilWon = 4, UntilLost = 2;

    /// <summary>Until a fallen hero lies: in a hurry he hung in the air.</summary>
    const float UntilLies = 0.6f;

    /// <summary>Real seconds until a key skips the end. Before that the player may still be striking.</summary>
    const float UntilHurry = 1;

    /// <summary>It is over or about to be.</summary>
    public bool isFinishGame;
    public bool isWinGame;
    public TypeGameOver typeGameOver;

    /// <summary>The hero keeps what he has, and gathers nothing more.</summary>
    public virtual bool IsLost => isFinishGame && !isWinGame;

    /// <summary>The player has seen enough of the end.</summary>
    public bool IsHurried { get; private set; }

    /// <summary>The gift and the spin at the end were taken.</summary>
    public bool isClaimGift, isClaimSpin;

    public virtual void CheckToWin()
    {
        StopRoutines();
        Run(EffectFinishGame(isWin: true));
    }

    /// <summary>A hero has fallen.</summary>
    public virtual void GameOver(bool isEnemy)
    {
        mController?.FinishGamePlay();
        StopRoutines();
        Run(EffectFinishGame(isWin: false));
    }

    protected virtual IEnumerator<Wait> EffectFinishGame(bool isWin)
    {
        PopupManager.Instance.CloseCurrentPopup();
        // The last blow may fall in the frame of the pause. Leaving from there would lose the victory.
        controlUI?.CloseSetting();
        Steer(false);
        isFinishGame = true;
        EarnPrice();
        IsHurried = false;
        UtilityGame.SetTimeScale(SlowMotion);
        // The end of a trial tells a story.
        if (isWin || !Hub.isTryingHero) After(UntilHurry, LetHurry, real: true);
        // In this frame others still hear of the last blow, and drop loot for it.
        yield return Wait.FrameEnd;
        if (isWin) CountAll();
        else CollectFetched();
        Keep(isWin);
        yield return Told(SlowTime);
        UtilityGame.UnPauseGame();
        Steer(true);
        // The fanfare isn't in the tune's key, so the tune stops. After a defeat the fight may go on, and the tune only gets softer.
        if (isWin) SoundManager.Instance.AudioFadeChange(null);
        SoundManager.Instance.PlayAudioSE(isWin ? TypeSoundSE.Victory : TypeSoundSE.Defeat);
        yield return isWin ? Told(UntilWon) : Told(UntilLost, least: UntilLies);
        controlUI?.anyKey?.On = false;
        if (isWin) GatherAll();
        if (isWin) WinGame();
        else LoseGame();
        mController?.FinishGamePlay();
    }

    /// <summary>
    /// Saves the outcome at the last blow, since the player may close the game before he sees the result.
    /// </summary>
    protected virtual void Keep(bool isWin) { }

    /// <summary>Waits so long, or only the least if the player wants to go on.</summary>
    Wait Told(float seconds, float least = 0)
    {
        var begun = Clock.Game;
        return Wait.Until(() => Clock.Reached(Clock.Game, begun + (IsHurried ? least : seconds)));
    }

    void LetHurry() => controlUI?.anyKey?.On = true;

    /// <summary>Any key, or a click. It counts once: later ones don't mean what comes then.</summary>
    public void Hurry()
    {
        IsHurried = true;
        controlUI?.anyKey?.On = false;
    }

    /// <summary>What is on its way to the companion is the player's, however the battle ends.</summary>
    protected void CollectFetched() => mController?.petSupportController?.CollectAll();

    void CountAll()
    {
        for (var i = listPickup.Count - 1; i >= 0; i--) (listPickup[i] as LootInGame)?.CountNow(mController);
    }

    /// <summary>Nothing that a won battle has left stays behind.</summary>
    void GatherAll()
    {
        for (var i = listPickup.Count - 1; i >= 0; i--) (listPickup[i] as LootInGame)?.CollectNow(mController);
    }

    void Steer(bool on)
    {
        if (controlUI != null) controlUI.lockMoveTouch.On = on;
    }

    protected virtual void WinGame() => SubAutoTime();
    protected virtual void LoseGame() => SubAutoTime();

    /// <summary>Shows the result, after which the player can leave.</summary>
    protected void OpenResult(DataWinLose result)
    {
        controlUI?.SetValueWinLose(result);
        controlUI?.OpenWinLoseDialog();
        canBackToMenu = true;
        After(UntilInterstitial, ShowInterstitialAds, real: true);
    }

    /// <summary>After the last stage of a map the menu asks once how the player likes the game.</summary>
    protected static void ShowRate(int stageId)
    {
        if (stageId == UtilityGame.MAX_STAGE_ID && !Preferences.Has(UtilityGame.RatedGame)) Hub.isShowRate = true;
    }
}
