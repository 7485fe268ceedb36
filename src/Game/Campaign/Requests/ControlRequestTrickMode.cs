using static Game.TypeResourcesValue;
using static Game.TypeWindowInMainMenu;

namespace Game;

/// <summary>The request for a run through the trick rounds. The first ones of a day cost no gems.</summary>
public sealed class ControlRequestTrickMode : ControlRequestModeBase
{
    const int FirstRound = 1;

    /// <summary>Runs of today.</summary>
    public int numPlayed;

    /// <summary>The fare of the next one, in gems.</summary>
    public int soul;

    public Label lbFareValue = null!;
    public Button buttonPlay = null!;

    /// <summary>The round to beat.</summary>
    public Label txtBestRound = null!;

    static DataPlayer Hero => Hub.currentDataPlayer!;

    protected override TypeMode Mode => TypeMode.TrickMode;

    /// <summary>Midnight may pass while the window is open: then the first runs cost no gems again.</summary>
    protected override void OnCreated()
    {
        base.OnCreated();
        Every(1, 1, () =>
        {
            if (IsOpened) CountToday();
        }, real: true);
    }

    protected override void OnOpen()
    {
        base.OnOpen();
        CountToday();
        txtBestRound.Text = $"{Hero.roundBestTrickMode}";
        ShowSkip(Hero.skipRoundTrickMode > FirstRound);
    }

    public void CountToday()
    {
        numPlayed = Hero.TrickRunsToday;
        var condition = ObjectDataManager.Instance.trickModePlayCondition;
        soul = condition.FareAfter(numPlayed);
        SetStamina(condition.staminaCost);
        lbFareValue.Text = numPlayed == 0 ? Localize.Text("free") : $"{soul}";
        lbFareValue.Colour = Price.ColourOf(Soul, soul);
        if (soul > 0) txtNumStatmina.Text += $"  {XMathf.ToLabelColorFormat(Currencies.Amount(Soul, soul), lbFareValue.Colour)}";
        buttonPlay.Get<TapArea>()!.Costs = soul > 0;
    }

    public override void PlayGame()
    {
        DataSceneManager.Instance.isSkipTrickMode = false;
        CheckPlayCondition(StartGame, soul);
    }

    /// <summary>Begins where the last run has ended. The window that asks has shown the price.</summary>
    public bool PlaySkipGame(int tickets) => Start(powerUps => TrickRuns.GoOn(tickets, stamina, soul, powerUps));

    public override void StartGame() => Start(powerUps => TrickRuns.Begin(stamina, soul, powerUps));

    public void SkipButtonOnClick() => Navigator.OpenPopupAndCloseParent(SkipTrickMode);

    public void OpenNoticeSkip() => Menu.OpenInfoPopup(UtilityGame.NotificationSkipBattleInfo, UtilityGame.NotificationSkipTrickMode, 80);
}
