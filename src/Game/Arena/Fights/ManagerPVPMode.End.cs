namespace Game;

/// <summary>The end of an arena fight: its result, points and prizes.</summary>
public partial class ManagerPVPMode
{
    const int MostStreakReward = 20, WinsForMore = 2;

    /// <summary>What the video's gift may be: gems, and stamina once the day's gems were given.</summary>
    protected override List<ItemRangeAndRate> GiftsHere =>
        [new(DesignTables.Of<DataGiftsADay>().IsOver(FewGems, Hub.dataAccount!.rewardAdsMain.countVideoBonus) ? SomeStamina : FewGems, 1)];

    protected override int SecondsFought => TotalTimePlay;

    static ItemRange FewGems => Range(TypeResourcesValue.Soul, 2, 5);
    static ItemRange SomeStamina => Range(TypeResourcesValue.Stamina, 5, 10);

    static ItemRange Range(TypeResourcesValue currency, int least, int most) =>
        new() { type = TypeResources.Resources, id = (int)currency, valueRange = new(least, most + 1) };

    /// <summary>Ends the fight. Only the first call counts, as the other hero may fall a moment later.</summary>
    /// <param name="isEnemy">The opponent has fallen.</param>
    public override void GameOver(bool isEnemy)
    {
        if (isFinishGame || isGameFinished) return;
        isWinGame = isEnemy;
        End(mController);
        End(eController);
        StopRoutines();
        Run(EffectFinishGame(isWin: isEnemy));
    }

    static void End(PlayerController? hero)
    {
        hero?.FinishGamePlay();
        hero?.DisableTag();
    }

    /// <summary>What the result screen tells. Nothing for a hero on trial.</summary>
    DataWinLosePVP? result;

    protected override void WinGame() => ShowResult();

    protected override void LoseGame()
    {
        mController?.autoController.RemoveAI();
        ShowResult();
    }

    void ShowResult()
    {
        UtilityGame.PauseGame();
        canBackToMenu = true;
        if (result == null) return;
        controlUIPVP.UpdateWinLose(result);
        After(UntilInterstitial, ShowInterstitialAds, real: true);
    }

    /// <summary>Changes points, bets and prizes in one frame, so that they are saved together.</summary>
    protected override void Keep(bool isWin)
    {
        if (Hub.isTryingHero || Hub.currentDataPlayer is not { } hero) return;
        var elo = ObjectDataManager.Instance.managerPvpData;
        hero.isPlayingBattlePVP = false;
        if (isWin) hero.battleWin++;
        else hero.battleLose++;
        hero.battleStreak = isWin ? hero.battleStreak + 1 : 0;
        result = new()
        {
            IsWin = isWin,
            Name = hero.namePVP,
            Level = hero.Level,
            OldElo = hero.EloWeek,
            Elo = Math.Max(hero.EloWeek + (isWin ? elo.eloWin : -elo.eloLose), 0),
            RewardElo = isWin ? elo.eloWin : elo.eloLose,
            WinRating = hero.WinRating,
            TotalBattle = hero.BattleCount,
            WinStreak = hero.battleStreak,
            StreakReward = StreakReward(hero),
            EventCoins = GetValueResourcesCommon(TypeResourcesValue.EventCoin),
        };
        hero.EloWeek += isWin ? elo.eloWin : -elo.eloLose;
        hero.EloLifeTime += isWin ? elo.eloWin : -elo.eloLose;
        if (isWin) TakePrizes(hero, result.StreakReward);
        else (result.LostGold, result.LostSoul) = Bets.Lose(goldBet, soulBet);
        Earn(TypeResourcesValue.EventCoin, result.EventCoins, ItemSources.Bet);
        Count(isWin, result);
        UpdateDataEndBattleToServer(isWin);
    }

    /// <summary>Grows with the row of wins, up to the most that a week pays.</summary>
    static int StreakReward(DataPlayer hero) => Math.Clamp(
        UtilityGame.MAX_SOUL_STREAK_WEEK - hero.SoulStreak, 0, Math.Min(hero.battleStreak / WinsForMore + 1, MostStreakReward));

    void TakePrizes(DataPlayer hero, int streakReward)
    {
        Earn(TypeResourcesValue.Soul, soulBet, ItemSources.Bet);
        Earn(TypeResourcesValue.Gold, goldBet, ItemSources.Bet);
        Earn(TypeResourcesValue.Soul, streakReward, ItemSources.WinPVPStreak, $"{hero.battleStreak}");
        hero.SoulStreak += streakReward;
    }

    static void Earn(TypeResourcesValue currency, long amount, string source, string sourceId = "")
    {
        if (amount <= 0) return;
        Ledger.AddResource(
            TypeResources.Resources, (int)currency, amount, source, sourceId, isBuy: false);
    }

    /// <summary>Sends the hero as he is now, so that others can meet him.</summary>
    protected virtual void UpdateDataEndBattleToServer(bool isWin)
    {
        if (!Hub.isTryingHero && Hub.currentDataPlayer is { } hero) FightServer.Instance.SendEndBattle(EndBattleData.Of(hero));
    }

    void Count(bool isWin, DataWinLosePVP result)
    {
        var counts = GameCounter.Instance.allTimeCounterData;
        counts.joinedBattesArena++;
        counts.highestElo = Math.Max(counts.highestElo, result.Elo);
        if (isWin)
        {
            counts.highestWinstreak = Math.Max(counts.highestWinstreak, result.WinStreak);
            counts.winBetTimes = Math.Min(counts.winBetTimes, Math.Min(TimeWhenTold, TimeGameOver));
            GameCounter.Instance.AddWinBattle(1, TypeMode.PVPMode, soulBet, goldBet, 0);
        }
        GameCounter.Instance.AddPassBattle(1, TypeMode.PVPMode, soulBet, goldBet);
    }
}
