using static Game.TypeWindowInMainMenu;

namespace Game;

/// <summary>The request for a survival run: a few a day, and each costs more than the last.</summary>
public sealed class ControlRequestServival : ControlRequestModeBase
{
    /// <summary>In seconds. A run that ended sooner can't be skipped.</summary>
    const int ShortRun = 60;

    static readonly Colour Some = Colour.Of(0x9df27a);

    public Button buttonPlay = null!;
    public Label numberTurnRemaining = null!;

    /// <summary>The time to beat.</summary>
    public Label txtBestTime = null!;

    static DataPlayer Hero => Hub.currentDataPlayer!;

    protected override TypeMode Mode => TypeMode.SurvivalMode;

    protected override void OnOpen()
    {
        base.OnOpen();
        CountToday();
        CalculatorAblePlay();
        txtBestTime.Text = TimeText.Best(Hero.timeBestSurvival);
        // Else Enter would count the turns that he could buy.
        if (SurvivalTurns.Left < 1) Focus.GoTo(close);
    }

    /// <summary>Each run of the day costs more than the last, and the day may have changed since the window was opened.</summary>
    public void CountToday() => SetStamina(SurvivalTurns.Price);

    void CalculatorAblePlay()
    {
        var canSkip = Hero.skipTime > ShortRun;
        ShowSkip(canSkip);
        buttonPlay.On = SurvivalTurns.Left > 0;
        btnSkipBattle.On = canSkip && SurvivalTurns.Left > 0;
        numberTurnRemaining.Text = $"{SurvivalTurns.Left}/{SurvivalTurns.Free}";
        numberTurnRemaining.Colour = SurvivalTurns.Left > 0 ? Some : Tints.Lacking;
    }

    /// <summary>Members may buy more turns.</summary>
    public void ClickBuyTurnSurvival()
    {
        if (SceneMainMenu.Instance.BeginsDay(TypeEventScene.OpenSurvival)) return;
        var tier = ObjectDataManager.Instance.GetPremiumUser(GameCounter.Instance.LastPremiumUser);
        var left = tier.turnSurvivalBuy - Hero.turnSurvivalBuy;
        var price = new Item(TypeResourcesValue.Soul, tier.turnSurvivalPrice);
        if (left > 0) PopupManager.Instance.OpenBuyTurn(
            new(price, 1, left, SurvivalTurns.Add, ItemSources.PlaySurvival, ShowTurns) { SoldByDay = TypeEventScene.OpenSurvival });
        else Menu.OpenNotificationNoTurn();
    }

    void ShowTurns()
    {
        CalculatorAblePlay();
        boxPowerUp.LeadKeys();
    }

    public override void PlayGame()
    {
        ManagerSurvivalMode.Skip.isUsedSkip = false;
        CheckPlayCondition(StartGame);
    }

    /// <summary>Begins where the last run has ended. The window that asks has shown the price.</summary>
    public bool PlaySkipGame(int tickets) => Start(powerUps => SurvivalTurns.GoOn(tickets, stamina, powerUps));

    public override void StartGame() => Start(powerUps => SurvivalTurns.Begin(stamina, powerUps));

    public void SkipButtonOnClick() => Navigator.OpenPopupAndCloseParent(SkipSurvival);

    public void OpenNoticeSkipSurvival() =>
        Menu.OpenInfoPopup(UtilityGame.NotificationSkipBattleInfo, UtilityGame.NotificationSkipsurvival, 80);
}
