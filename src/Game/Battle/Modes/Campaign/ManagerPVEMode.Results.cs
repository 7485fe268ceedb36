namespace Game;

/// <summary>How a stage ends, and what stays of it.</summary>
public partial class ManagerPVEMode
{
    const int NoStage = -1;

    /// <summary>What the stage pays for all stars.</summary>
    (int Gold, int Exp) prize;

    /// <summary>The land is free with this victory.</summary>
    bool isLandFree;

    /// <summary>With this fight he has fallen here so often, however many times he stands up in it.</summary>
    int falls;

    /// <summary>Open with this victory.</summary>
    DataUnlock? opens;

    protected override void Keep(bool isWin)
    {
        base.Keep(isWin);
        Remember(isWin);
        if (isWin) KeepVictory();
        else SaveBonusPlayer();
    }

    protected override void CountEnd() => GameCounter.Instance.AddPassBattle(1, TypeMode.PVEMode, 0, 0);

    /// <summary>Result and payment are on the disk together, or neither is.</summary>
    void KeepVictory()
    {
        prize = (bonusGold, bonusEXP);
        ShareBonus(Stars);
        isLandFree = IsLastLamp;
        var closed = ObjectDataManager.Instance.unlockData.listDataUnlock.Find(feature => !feature.IsWon && (feature.mapId, feature.stageRequired) == (mapId, stageId));
        KeepRun();
        opens = closed is { IsWon: true } ? closed : null;
        if (!Hub.isTryingHero)
        {
            Hub.managerFeatureMain.CheckEventStage(typeMap, mapId, stageId);
            TellWon();
            RankHelper.SentRankPointToServer(RankType.Campaign, wonAt, RankHelper.BoardOf(typeMap, mapId, stageId));
        }
        GameCounter.Instance.AddWinBattle(1, TypeMode.PVEMode, 0, 0, (stageId + 1) * (mapId + 1));
    }

    protected override void WinGame()
    {
        base.WinGame();
        // The hero may have gathered more since the last blow.
        KeepRun();
        OpenResult(new DataWinLosePVE(isWin: true, Stars, wonAt, bestTime) { TooSlow = TooSlow, IsJustInTime = IsJustInTime, Prize = prize, Opens = opens });
        if (!Hub.isTryingHero) tutorialWinGame?.Active();
        ShowRate(stageId);
        Run(GoOn());
    }

    bool IsLastLamp =>
        !Hub.isTryingHero && stageId == UtilityGame.MAX_STAGE_ID && !Campaign.IsCompletedStage(typeMap, mapId, stageId);

    /// <summary>Three stars pay all, two a half, one a third.</summary>
    void ShareBonus(int stars)
    {
        bonusEXP /= MostStars + 1 - stars;
        bonusGold /= MostStars + 1 - stars;
    }

    /// <summary>The stage, and what the hero brings home from it.</summary>
    void KeepRun()
    {
        if (Hub.isTryingHero) return;
        var (gold, exp) = (Math.Min(goldEndGame, int.MaxValue), Math.Min(expEndGame, int.MaxValue));
        Campaign.DoneLevelStateGame(typeMap, mapId, stageId, Stars, wonAt, bestTime, (int)gold, (int)exp);
        SaveBonusPlayer();
    }

    void TellWon()
    {
        var tracking = BaseTracking.Instance;
        tracking.firebase.StageEnd(FullIdStage, win: true);
        if (!UtilityGame.listMapPushFireBase.Contains(FullIdStage)) return;
        tracking.firebase.StageComplete(stageId, mapId);
        tracking.appslyer.StageComplete(stageId, mapId);
    }

    /// <summary>Offers to stand up again. Where that can't be, the stage is lost.</summary>
    protected override void LoseGame()
    {
        isLost = true;
        isWinGame = false;
        UtilityGame.PauseGame();
        if (!Hub.isTryingHero) BaseTracking.Instance.firebase.StageEnd(FullIdStage, win: false);
        if (CanStandUp) ShowContinue();
        else ShowLoseGame();
    }

    /// <summary>What was picked up stays the player's; the stage itself pays nothing.</summary>
    void ShowLoseGame()
    {
        SaveBonusPlayer();
        OpenResult(new DataWinLosePVE(isWin: false, 0, TotalTimePlay, bestTime));
        Hub.CheckLevelUp();
        if (Hub.isActivedAutoNextMap) Tell("auto_next_map_fail");
        else if (Hub.isActivedAutoRepeat) Tell("repeat_fail");
        Run(CheckOfferEndgame());
    }

    void Remember(bool isWin)
    {
        if (Hub.currentDataPlayer is not { } hero) return;
        hero.stageIdLose = isWin ? NoStage : FullIdStage;
        if (Stars == MostStars) Defeats.Now.Forget(FullIdStage);
        else Defeats.Now.Remember(Hub.GetHeroStat()!, FullIdStage, isWin ? 0 : falls);
    }

    static void Tell(string key, string why = "") => PopupManager.Instance.OpenNotification(Localize.Text(key) + why);
}
