namespace Game;

/// <summary>How a stage ends, and what stays of it.</summary>
public partial class ManagerPVEMode
{
    const int NoStage = -1;

    /// <summary>Result and payment are on the disk together, or neither is.</summary>
    protected override void WinGame()
    {
        SubAutoTime();
        UtilityGame.PauseGame();
        var stars = GetStar();
        ShareBonus(stars);
        if (bestTime == 0 || TotalTimePlay < bestTime) bestTime = TotalTimePlay;
        var isLandFree = IsLastLamp;
        if (!Hub.isTryingHero) KeepStage(stars);
        SaveBonusPlayer();
        OpenResult(new DataWinLosePVE(isWin: true, stars, TotalTimePlay, bestTime));
        if (!Hub.isTryingHero) tutorialWinGame?.Active();
        ShowRate(stageId);
        GameCounter.Instance.AddPassBattle(1, TypeMode.PVEMode, 0, 0);
        GameCounter.Instance.AddWinBattle(1, TypeMode.PVEMode, 0, 0, (stageId + 1) * (mapId + 1));
        RememberLoss(NoStage);
        Run(GoOn(isLandFree));
    }

    /// <summary>With this win the land is free.</summary>
    bool IsLastLamp =>
        !Hub.isTryingHero && stageId == UtilityGame.MAX_STAGE_ID
        && typeMap == TypeLevelMap.Normal && !Campaign.IsCompletedStage(typeMap, mapId, stageId);

    /// <summary>Three stars pay all, two a half, one a third.</summary>
    void ShareBonus(int stars)
    {
        bonusEXP /= MostStars + 1 - stars;
        bonusGold /= MostStars + 1 - stars;
    }

    void KeepStage(int stars)
    {
        var (gold, exp) = (Math.Min(goldEndGame, int.MaxValue), Math.Min(expEndGame, int.MaxValue));
        Campaign.DoneLevelStateGame(typeMap, mapId, stageId, stars, TotalTimePlay, bestTime, (int)gold, (int)exp);
        Hub.managerFeatureMain.CheckEventStage(typeMap, mapId, stageId);
        TellWon();
        Hub.SaveDataPlayer();
        RankHelper.SentRankPointToServer(RankType.Campaign, TotalTimePlay, RankHelper.BoardOf(typeMap, mapId, stageId));
    }

    void TellWon()
    {
        var tracking = BaseTracking.Instance;
        tracking.firebase.StageEnd(FullIdStage, win: true);
        if (!UtilityGame.listMapPushFireBase.Contains(FullIdStage)) return;
        tracking.firebase.StageComplete(stageId, mapId);
        tracking.appslyer.StageComplete(stageId, mapId);
    }

    /// <summary>The fallen may stand up again; only without that way it is the end.</summary>
    protected override void LoseGame()
    {
        isLost = true;
        isWinGame = false;
        UtilityGame.PauseGame();
        if (!Hub.isTryingHero) BaseTracking.Instance.firebase.StageEnd(FullIdStage, win: false);
        GameCounter.Instance.AddPassBattle(1, TypeMode.PVEMode, 0, 0);
        RememberLoss(FullIdStage);
        if (currentNumReviveGem > 0 || canReviveByVideo) ShowContinue();
        else ShowLoseGame();
    }

    /// <summary>What was picked up stays the player's; the stage itself pays nothing.</summary>
    void ShowLoseGame()
    {
        bonusEXP = bonusGold = 0;
        SaveBonusPlayer();
        OpenResult(new DataWinLosePVE(isWin: false, 0, TotalTimePlay, bestTime));
        Hub.CheckLevelUp();
        if (Hub.isActivedAutoNextMap) Tell("auto_next_map_fail");
        else if (Hub.isActivedAutoRepeat) Tell("repeat_fail");
        Run(CheckOfferEndgame());
    }

    static void RememberLoss(int stage)
    {
        if (Hub.currentDataPlayer is not { } hero) return;
        hero.stageIdLose = stage;
        Hub.SaveDataPlayer();
    }

    static void Tell(string key) => PopupManager.Instance.OpenNotification(Localize.GetLocalizedString(key));
}
