namespace Game;

/// <summary>A raid: a short battle by hand, for one thing that the menu pays. Nobody stands up again.</summary>
public sealed class ManagerRaidMode : ManagerStageMode
{
    protected override RaidLevel Stage => MapLevelManager.Instance.listRaidMap[mapId].listMapState[stageId];

    List<int> BestTimes => Hub.dataCreatePlayer!.GetBestTimeRaid(mapId);

    protected override List<ItemRangeAndRate> GiftsHere => Stage.adReward is { value: > 0 } gift ? [Fixed(gift)] : [];

    static ItemRangeAndRate Fixed(Item gift) =>
        new(new() { type = gift.type, id = gift.id, valueRange = new(gift.value, gift.value) }, 1);

    protected override void OnCreated()
    {
        ModeManager.Instance.CurrentModePlay = TypeMode.RaidMode;
        base.OnCreated();
    }

    protected override void LoadSceneData()
    {
        var battle = DataSceneManager.Instance;
        if (battle.map == null) battle.SaveDataRaid(TypeLevelMap.Normal, 0, 0);
        base.LoadSceneData();
        var stage = Stage;
        PlayTune(stage.bgAudio);
        timeToFinish = stage.timeInMap;
        timeTo2Star = stage.time2Star;
        timeTo3Star = stage.time3Star;
        bestTime = BestTimes[stageId];
    }

    protected override void UpdateUI()
    {
        controlUI?.UpdateUI();
        controlUI?.DisableAutoMode();
    }

    /// <summary>Best time, loot and the promise of the reward are on the disk together.</summary>
    protected override void Keep(bool isWin)
    {
        base.Keep(isWin);
        if (isWin)
        {
            BestTimes[stageId] = bestTime;
            DataSceneManager.Instance.KeepWonRaid(mapId, stageId);
        }
        else SubAutoTime();
        SaveBonusPlayer();
    }

    protected override void CountEnd()
    {
        GameCounter.Instance.AddPassBattle(1, TypeMode.RaidMode, 0, 0);
        Deeds.Tell(QuestType.PlayRaid, 1);
    }

    protected override void WinGame()
    {
        base.WinGame();
        End(new(isWin: true, Stars, TotalTimePlay, bestTime) { TooSlow = TooSlow, IsJustInTime = IsJustInTime });
    }

    /// <summary>After a victory the menu would offer it again.</summary>
    public override void CloseGift()
    {
        base.CloseGift();
        if (isWinGame) DataSceneManager.Instance.KeepWonRaid(mapId, stageId, isGiftTaken: true);
    }

    protected override void LoseGame()
    {
        base.LoseGame();
        isWinGame = false;
        UtilityGame.PauseGame();
        End(new(isWin: false, 0, TotalTimePlay, bestTime));
    }

    void End(DataWinLosePVE result)
    {
        SaveBonusPlayer();
        OpenResult(result);
        Hub.CheckLevelUp();
    }

    /// <summary>Today it can be fought once more.</summary>
    public bool HasTurn => new RaidTurns(mapId).Left > 0;

    /// <summary>From the list of raids: each one costs its turn.</summary>
    public override void ReplayGame() => LeaveFor(TypeEventScene.OpenRaid);
}
