/*
 * Runs a ladder fight from loading to its result, and reports the outcome to the server. Keep pays
 * the points and sends the report; WinGame and LoseGame show the result. A victory's reply may
 * come before or after its result screen, so isReporting and answer carry it between ReportTold
 * and WinGame, and whichever comes second shows it. ownSeason is taken at loading and goes with
 * the report, so a season that ends during the fight can be noticed.
 */
namespace Game;

/// <summary>A fight on the ladder. It pays points, and counts as lost when time is over.</summary>
public sealed class ManagerLadderMode : ManagerPVPMode
{
    const int PointsOfWin = 5, PointsOfLoss = 2;
    const int Maintain = 401, UserUnknown = 502;

    /// <summary>The season in which the fight began.</summary>
    int ownSeason;

    static UserDataEventLadder Wins => Hub.dataAccount!.dataEventLadder;

    protected override TypeEventScene Window => TypeEventScene.OpenLadder;

    protected override void LoadSceneData()
    {
        base.LoadSceneData();
        ownSeason = Wins.currentLadderSeason;
    }

    protected override void TimeOver() => GameOver(isEnemy: false);

    /// <summary>The server hasn't answered to the victory yet. `answer` keeps what it said.</summary>
    bool isReporting;
    int answer = Answer.Good;

    protected override void Keep(bool isWin)
    {
        StopTimers();
        GameCounter.Instance.allTimeCounterData.joinedBattesArena++;
        if (isWin) Pay(PointsOfWin, "Win_");
        else Pay(PointsOfLoss, "Lose_");
        UpdateDataEndBattleToServer(isWin);
        if (isWin) GameCounter.Instance.AddWinBattle(1, TypeMode.Ladder, 0, 0, 0);
        GameCounter.Instance.AddPassBattle(1, TypeMode.Ladder, 0, 0);
    }

    protected override void WinGame()
    {
        End();
        controlUIPVP.UpdateWinLoseLadder(true, PointsOfWin);
        if (isReporting) PopupManager.Instance.OpenWaiting(UtilityGame.Waiting);
        else ShowAnswer();
    }

    protected override void LoseGame()
    {
        End();
        // A defeat asks for the season itself, because LossTold shows nothing; a victory hears of
        // it through ShowAnswer.
        FightServer.Instance.GetTimeEndLadder(CheckSeason);
        controlUIPVP.UpdateWinLoseLadder(false, PointsOfLoss);
    }

    void End()
    {
        UtilityGame.PauseGame();
        mController?.autoController.RemoveAI();
        canBackToMenu = true;
        After(UntilInterstitial, ShowInterstitialAds, real: true);
    }

    /// <summary>
    /// The source id joins outcome and count, such as "Win_3". Keep pays before it reports, so
    /// ReportTold hasn't added this win yet.
    /// </summary>
    static void Pay(int points, string outcome) => Ledger.AddResource(
        TypeResources.Resources, (int)TypeResourcesValue.LadderPoint, points, ItemSources.PlayLadder,
        $"{outcome}{Wins.CurrentWinLadderWeek}", isBuy: false);

    void CheckSeason(int code, int season)
    {
        if (code != Answer.Good) Leave(UtilityGame.DisconnectServer);
        else if (season != ownSeason) Leave(Localize.Text("season_has_ended"));
    }

    /// <summary>Says why, and leads back to the menu.</summary>
    void Leave(string why)
    {
        if (this.IsAlive()) PopupManager.Instance.OpenNotification(why, actionClose: BackMenu);
    }

    protected override void UpdateDataEndBattleToServer(bool isWin)
    {
        // For a hero on trial nothing is sent: isReporting stays false and answer stays Good, so
        // WinGame shows no message.
        if (Hub.isTryingHero || Hub.currentDataPlayer is not { } hero) return;
        hero.ladderFight = 0;
        // Set before the request, so that the reply can only clear it.
        isReporting = isWin;
        if (isWin) FightServer.Instance.UpdateWinLose(new() { id = hero.GetPVPId(), did = dataEnemy.id, ss = ownSeason }, ReportTold);
        else FightServer.Instance.UpdateWinLose(new() { id = hero.GetPVPId(), ss = ownSeason }, LossTold);
    }

    void ReportTold(int code)
    {
        (isReporting, answer) = (false, code);
        // Without an answer the server is told later.
        if (code is Answer.Good or Answer.Disconnected)
        {
            LadderGroup.AddWin(dataEnemy.id);
            Wins.AddWin();
        }
        // The result isn't on the screen yet, so the answer waits for WinGame.
        if (!canBackToMenu) return;
        // The first call may wait for the shortest time of the sign; the second one closes it at once.
        PopupManager.Instance.CloseWaiting();
        PopupManager.Instance.CloseWaiting();
        ShowAnswer();
    }

    void ShowAnswer()
    {
        // Good needs no message: the result screen is enough.
        switch (answer)
        {
            case Answer.Disconnected: PopupManager.Instance.OpenNotification(Localize.Text("win_told_later")); break;
            case Maintain: Leave(Localize.Text("season_has_ended")); break;
            case UserUnknown: Leave(UtilityGame.DisconnectServer); break;
        }
    }

    static void LossTold(int code)
    {
        // A loss that the server refuses, with 401 for example, isn't counted here.
        if (code is Answer.Good or Answer.Disconnected) LadderGroup.AddLoss();
    }

    /// <summary>Fights the same hero again, for another turn.</summary>
    public void Retry()
    {
        // Reload sets isLockChange, so a second press can't pay another turn.
        if (isLockChange || Hub.currentDataPlayer is not { NumberTurnLadderAvailable: > 0 } hero) return;
        Setup.SaveDataPVP(RandNumber.Random(0, ManagerMapPVP.Count), dataEnemy);
        ModeManager.Instance.CurrentModePlay = TypeMode.Ladder;
        LadderTurns.Pay(hero, ownSeason);
        Reload(NameScene.gameplayPVPMode);
    }
}
