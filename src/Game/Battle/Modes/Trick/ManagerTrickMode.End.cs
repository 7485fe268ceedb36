using static Game.TypeResourcesValue;

namespace Game;

/// <summary>How a run ends, and what the player takes home: surely what he has gathered, or more, or nothing.</summary>
public sealed partial class ManagerTrickMode
{
    bool hasLeft;

    /// <summary>The run's winnings are still to be paid.</summary>
    public bool isAddBonus { get; private set; } = true;

    protected override List<ItemRangeAndRate> GiftsHere => Tables.trickModeVideoRewardData.GetItemRangeAndRates(round);

    /// <summary>Asks first. The fight waits.</summary>
    public void OnClickGetLost() =>
        PopupManager.Instance.OpenLossQuestion(Localize.Text("do_you_want_to_surrender"), Surrender);

    void Surrender()
    {
        if (isFinishGame) return;
        hasLeft = true;
        EndRun();
    }

    /// <summary>Ends the run at once, without the slow motion of a hero's fall.</summary>
    void EndRun()
    {
        isFinishGame = true;
        EarnPrice();
        controlUI?.CloseSetting();
        StopRoutines();
        CollectFetched();
        Keep(isWin: false);
        LoseGame();
        mController?.FinishGamePlay();
    }

    public override void GameOver(bool isEnemy)
    {
        if (isFinishGame) return;
        Cancel(TimeCountOver);
        base.GameOver(isEnemy);
    }

    protected override void Keep(bool isWin)
    {
        SubAutoTime();
        KeepRun();
        RankHelper.SentRankPointToServer(RankType.TrickMode, RankHelper.PointsOfTrick(round, timeTrickMode), 0);
    }

    /// <summary>If the game is closed before the run is paid, the menu pays it, also for a first round.</summary>
    void KeepRun()
    {
        CheckResourceChangeByPet();
        KeepSkip();
        KeepRounds(finished: Math.Max(round - 1, 1));
    }

    protected override void LoseGame()
    {
        base.LoseGame();
        Cancel(TimeCountOver);
        spinMap.spin.StopSpin();
        spinReward.spin.StopSpin();
        managerMapBase.SpawnPoint.StopSpawn();
        boxSpinMap.Lock();
        UtilityGame.PauseGame();
        mController?.autoController.RemoveAI();
        KeepRun();
        OpenResult(new DataWinLoseTrickMode(round, Hub.currentDataPlayer?.roundBestTrickMode ?? round, hasLeft));
        Hub.CheckLevelUp();
    }

    /// <summary>A later run may go on from here.</summary>
    void KeepSkip()
    {
        if (Hub.currentDataPlayer is not { } hero) return;
        hero.skipRoundTrickMode = round;
        hero.skipTimeTrickMode = timeTrickMode;
        hero.skipGoldTrickMode = goldEndGame;
        hero.skipSoulTrickMode = (int)gemEndGame;
        hero.skipExpTrickMode = expEndGame;
    }

    void KeepRounds(int finished)
    {
        if (Hub.currentDataPlayer is { } hero) hero.roundBestTrickMode = Math.Max(hero.roundBestTrickMode, round);
        KeepRecord(-finished);
    }

    /// <summary>Pumpkin Nights reward the highest round.</summary>
    void KeepForFeast()
    {
        var feast = Hub.dataAccount!.dataEventHalloween;
        if (feast.roundTrickModeHighest >= round) return;
        feast.roundTrickModeHighest = round;
    }

    /// <summary>From now on the menu has nothing to pay for this run.</summary>
    void Settle()
    {
        isAddBonus = false;
        if (Hub.currentDataPlayer is not { } hero) return;
        hero.exitSurTrickTimeOrRound = 0;
    }

    /// <summary>Pays the run, once. The record goes in the same moment.</summary>
    public void CheckAddBonus()
    {
        if (!isAddBonus || !canBackToMenu) return;
        Settle();
        SaveBonusPlayer();
    }

    /// <summary>Whether there is something that the lucky wheel could multiply.</summary>
    public bool HasLoot => !spoils.IsEmpty;

    /// <summary>The lucky wheel, once a run.</summary>
    public void OpenSpin()
    {
        if (!isClaimSpin && HasLoot) Screen.controlSpinTrickMode.Open();
    }

    /// <summary>The wheel has won: the player gets all that he has gathered so many times.</summary>
    public void RewardSpin(int bonus)
    {
        if (isClaimSpin) return;
        isClaimSpin = true;
        CheckAddBonus();
        Multiply(Gold, spoils.OwnGold, bonus);
        Multiply(Soul, gemEndGame, bonus);
        MultiplyThings(bonus);
        Screen.spinRewardController.Init(spoils.OwnGold, gemEndGame, resourceAccessory, bonus);
    }

    void Multiply(TypeResourcesValue currency, long gathered, int bonus)
    {
        var (purse, source) = (Ledger, ItemSources.RewardSpinTrickMode);
        for (; bonus > 1; bonus--)
            purse.AddResource(TypeResources.Resources, (int)currency, gathered, source, $"{round}", isBuy: false);
    }

    void MultiplyThings(int bonus)
    {
        var things = new ItemGroup();
        foreach (var (kind, items) in resourceAccessory)
            foreach (var (id, quantity) in items) things.allItem.Add(new(kind, id, quantity * (bonus - 1)));
        if (bonus > 1 && things.allItem.Count > 0)
            Ledger.ReceiveItem(things, ItemSources.RewardSpinTrickMode, "", isBuy: false);
    }

    /// <summary>The wheel has lost: all that was gathered is gone.</summary>
    public void UnLuckySpin()
    {
        if (isClaimSpin) return;
        isClaimSpin = true;
        Settle();
        Hub.currentDataPlayer?.skipGoldTrickMode = goldEndGame - spoils.OwnGold;
        Screen.spinRewardController.InitUnlucky();
    }

    /// <summary>While the lucky wheel is open, the back key is for it: nobody runs away from what it says.</summary>
    protected override void CheckEscape()
    {
        if (Screen.controlSpinTrickMode.IsOpened) Screen.controlSpinTrickMode.Close();
        else base.CheckEscape();
    }

    /// <summary>Whichever way the player leaves, he is paid first.</summary>
    public override void BackMenu()
    {
        CheckAddBonus();
        base.BackMenu();
    }

    /// <summary>A new run has its price: the way leads through the menu.</summary>
    public override void ReplayGame() => LeaveFor(TypeEventScene.OpenTrickMode);
}
