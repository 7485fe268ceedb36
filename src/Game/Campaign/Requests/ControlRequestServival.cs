using static Game.TypeWindowInMainMenu;

namespace Game;

/// <summary>The request for a survival run: a few a day, and each costs more than the last.</summary>
public sealed class ControlRequestServival : ControlRequestModeBase
{
    const int FreeTurns = 3;

    /// <summary>In seconds. A run that ended within them has nothing to go on with.</summary>
    const int ShortRun = 60;

    static readonly Colour Some = Colour.Of(0x9df27a);

    public Button buttonPlay = null!;
    public Label numberTurnRemaining = null!;

    /// <summary>The time to beat.</summary>
    public Label txtBestTime = null!;

    static DataPlayer Hero => GameManager.Instance.currentDataPlayer!;

    static int TurnsLeft => Hero.turnSurvivalBuy + FreeTurns - Hero.turnSurvivalWasPlay;

    protected override TypeMode Mode => TypeMode.SurvivalMode;

    protected override void OnOpen()
    {
        base.OnOpen();
        CountToday();
        CalculatorAblePlay();
        txtBestTime.Text = TimeText.Best(Hero.timeBestSurvival);
    }

    /// <summary>Each run of the day costs more. The day may have changed since the window was opened.</summary>
    public void CountToday() => SetStamina(ObjectDataManager.Instance.survivalPlayCondition.staminaCost * (Hero.turnSurvivalWasPlay + 1));

    void CalculatorAblePlay()
    {
        var canSkip = Hero.skipTime > ShortRun;
        ShowSkip(canSkip);
        buttonPlay.On = TurnsLeft > 0;
        btnSkipBattle.On = canSkip && TurnsLeft > 0;
        numberTurnRemaining.Text = $"{TurnsLeft}/{FreeTurns}";
        numberTurnRemaining.Colour = TurnsLeft > 0 ? Some : Tints.Lacking;
    }

    /// <summary>Premium players may buy more of them.</summary>
    public void ClickBuyTurnSurvival()
    {
        var tier = ObjectDataManager.Instance.GetPremiumUser(GameCounter.Instance.LastPremiumUser);
        var left = tier.turnSurvivalBuy - Hero.turnSurvivalBuy;
        const int gems = (int)TypeResourcesValue.Soul;
        var (popups, price) = (PopupManager.Instance, tier.turnSurvivalPrice);
        if (left > 0) popups.OpenBuyTurn(TypeResources.Resources, gems, price, 1, left, AddTurns, ItemSources.PlaySurvival);
        else Menu.OpenNotificationNoTurn();
    }

    void AddTurns(int turns)
    {
        Hero.turnSurvivalBuy += turns;
        GameManager.Instance.SaveDataPlayer();
        CalculatorAblePlay();
        boxPowerUp.LeadKeys();
    }

    public override void PlayGame()
    {
        ManagerSurvivalMode.Skip.isUsedSkip = false;
        CheckPlayCondition(StartGame);
    }

    /// <summary>On from where the last run has ended. Whoever asks has looked at the price.</summary>
    public void PlaySkipGame()
    {
        ManagerSurvivalMode.Skip.Take(Hero);
        StartGame();
    }

    public override void StartGame()
    {
        if (!isClickedStart) Purchase.Try(new(TypeResourcesValue.Stamina, stamina), ItemSources.PlaySurvival, "", SetOut);
    }

    void SetOut()
    {
        isClickedStart = true;
        SoundManager.Instance.PlayAudioSE(TypeSoundSE.StartGame);
        Hero.turnSurvivalWasPlay++;
        GameManager.Instance.UpdatePlaySurvival();
        MapLevelManager.Instance.StartSurvival(boxPowerUp.GetListPowerUp());
        Menu.TurnOnLoading();
    }

    public void SkipButtonOnClick() => Navigator.OpenPopupAndCloseParent(SkipSurvival);

    public void OpenNoticeSkipSurvival() =>
        Menu.OpenInfoPopup(UtilityGame.NotificationSkipBattleInfo, UtilityGame.NotificationSkipsurvival, 80);
}
