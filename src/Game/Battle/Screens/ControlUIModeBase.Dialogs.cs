namespace Game;

/// <summary>What opens over the battle. Meanwhile no key reaches the hero.</summary>
public abstract partial class ControlUIModeBase
{
    public UIAniamtionOnOff dialogSetting = new(), dialogWinLose = new(), dialogFinishTutorialTryHero = new();
    public Button trialLater = new();

    /// <summary>What was tried belongs to an offer: nothing is to be decided here.</summary>
    public SceneObject trialOfHero = new(""), trialOfOffer = new("");
    public ControlUIWinLose controlUIWinLose = null!;

    /// <summary>Never opens in modes without a revive.</summary>
    public ControlUIContinue controlUIContinue = new();

    public SteeringLayer lockMoveTouch = null!;

    /// <summary>Lies over the end of a fight: any key and any click lead on to its result.</summary>
    public SceneObject? anyKey;

    /// <summary>All that a result screen replaces.</summary>
    public SceneObject fight = null!;

    public void Hurry() => Battle.Hurry();

    public void OpenSetting() => Open(dialogSetting);
    public void CloseSetting() => Close(dialogSetting);

    /// <summary>With the tune of the camp: the fight is over.</summary>
    public virtual void OpenWinLoseDialog()
    {
        Open(dialogWinLose);
        SoundManager.Instance.AudioFadeChange(SceneController.Instance.TuneOf(NameScene.mainMenu));
        Battle.ClearAir();
        ShowFight(false);
    }

    public void CloseWinLoseDialog()
    {
        Close(dialogWinLose);
        ShowFight(true);
    }

    // The heroes of the result screen stand for those on the field.
    void ShowFight(bool shown)
    {
        fight.On = shown;
        Battle.mController?.skeletonAnimation?.Alpha = shown ? 1 : 0;
        Battle.GetEnemy()?.skeletonAnimation?.Alpha = shown ? 1 : 0;
        foreach (var pet in Battle.listPets) pet.skeletonAnimation?.Alpha = shown ? 1 : 0;
    }

    /// <summary>The keys rest on what the player can do.</summary>
    public void OpenFinishTutorialTryHero()
    {
        var isOffer = ManagerHeroTryingMode.sourceTryHero == SourceTryHero.LimitedOffer;
        (trialOfHero.On, trialOfOffer.On) = (!isOffer, isOffer);
        Open(dialogFinishTutorialTryHero);
        if (isOffer) return;
        var price = ObjectDataManager.Instance.inAppPurchaseHero.GetPurchaseHeroData(Battle.mController!.id)?.gem;
        if (price > Ledger.GetResourceSoul) Focus.GoTo(trialLater);
    }

    public void CloseFinishTutorialTryHero() => Close(dialogFinishTutorialTryHero);

    void Open(UIAniamtionOnOff dialog)
    {
        if (dialog.IsOpen) return;
        lockMoveTouch.On = false;
        dialog.Open(null);
    }

    void Close(UIAniamtionOnOff dialog)
    {
        if (!dialog.IsOpen) return;
        lockMoveTouch.On = true;
        dialog.Close();
    }

    /// <summary>Fills the result screen, which opens later.</summary>
    public void SetValueWinLose(DataWinLose data)
    {
        controlUIWinLose.UpdateUI(data);
        DisableAutoMode();
    }

    /// <summary>The back key during the battle: what lies over the pause goes first.</summary>
    public void BackWindow() => Navigator.BackGlobalWindow();

    static void PauseOrGoOn()
    {
        if (Battle.controlUI is { dialogSetting.IsOpen: true }) Battle.ResumeGame();
        else Battle.PauseGame();
    }

    /// <summary>The way out of a running battle.</summary>
    public virtual void AskToLeave() => PopupManager.Instance.OpenLossQuestion(Localize.Text(LeaveQuestion), Leave);

    protected virtual string LeaveQuestion => "leave_fight";

    static void Leave() => Battle.BackMenu();

    public void LeaveTrial() => Leave();

    /// <summary>The hero on trial shall stay: where the trial was begun, he is bought.</summary>
    public void TakeTriedHero() => (Battle as ManagerHeroTryingMode)?.BuyHero();
}
