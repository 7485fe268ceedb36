namespace Game;

/// <summary>A round: the lever, two wheels, a fight.</summary>
public sealed partial class ManagerTrickMode
{
    const float BetweenSteps = 2;

    /// <summary>Afterwards the player knows the wheels, and wants to fight: they turn for a second.</summary>
    const int SlowRounds = 3;

    static readonly Vector2 Quick = new(1, 2);

    /// <summary>They never lend their strength, and never borrow any: elites and bosses.</summary>
    static readonly System.Collections.Immutable.ImmutableArray<int> enemyF = [6, 14, 22, 30, 7, 15, 23, 31, 38, 46];

    /// <summary>The land that this round's monsters come from.</summary>
    int mapId;

    /// <summary>What the wheels have drawn: how hard, and what it pays.</summary>
    TypeLevelMap difficult, difficultGold;

    /// <summary>After the last stage of a land its first one comes again.</summary>
    int stageId => Math.Max((round - 1) % UtilityGame.MAX_STAGE_IN_MAP, 0);

    bool IsFighting => timeToFinish > 0;

    public override TypeLevelMap LevelMap => difficult;

    public override int GetDifficultId() => UtilityGame.GetTypeMapId(difficult);

    public override DataGameDifficult GetGameDifficult() => dataGameDifficult = RowOf(difficult);

    public override DataGameDifficult GetGameDifficultReward() => RowOf(difficultGold);

    static DataGameDifficult RowOf(TypeLevelMap difficulty) =>
        Tables.listDataGameDifficult.ElementAtOrDefault(UtilityGame.GetTypeMapId(difficulty)) ?? DataGameDifficult.Neutral;

    /// <summary>A monster of this kind has come in this round.</summary>
    public bool HasCome(int idEnemy) => HasPool(idEnemy);

    /// <summary>Anything, also what is on no wheel.</summary>
    public TypeLevelMap RandomDifficult() => difficult = AnyDifficulty();

    public TypeLevelMap RandomDifficultGold() => difficultGold = AnyDifficulty();

    static TypeLevelMap AnyDifficulty() => (TypeLevelMap)RandNumber.Random((int)TypeLevelMap.Easy, (int)TypeLevelMap.Hell + 1);

    void StartSpin()
    {
        if (!isFinishGame) Run(SpinWheels());
    }

    IEnumerator<Wait> SpinWheels()
    {
        if (round > SlowRounds) spinMap.spin.timeSpinning = spinReward.spin.timeSpinning = Quick;
        ShowWheel(spinMap);
        numberRoundController.Object.On = false;
        dorTrickModeController.Open();
        yield return Wait.Seconds(BetweenSteps);

        dorTrickModeController.OpenDifficult();
        // Nobody draws again by ending the program.
        EarnPrice();
        spinMap.Rotate();
        yield return Wait.Until(() => !spinMap.spin.spinning);
        difficult = spinMap.TypeLevelMap;
        Tell(textMap, spinMap);
        yield return Wait.Seconds(BetweenSteps);

        ShowWheel(spinReward);
        dorTrickModeController.OpenPrize();
        spinReward.Rotate();
        yield return Wait.Until(() => !spinReward.spin.spinning);
        difficultGold = spinReward.TypeLevelMap;
        Tell(textReward, spinReward);
        yield return Wait.Seconds(BetweenSteps);

        SoundManager.Instance.AudioFadeChange(bgAudioPlay);
        dorTrickModeController.Close();
        numberRoundController.Object.On = true;
        PlayRound();
    }

    void ShowWheel(ControlSpinDifficult wheel) => (spinMap.Object.On, spinReward.Object.On) = (wheel == spinMap, wheel == spinReward);

    void Tell(Label label, ControlSpinDifficult wheel)
    {
        label.Text = wheel.Word;
        tvTrickModeController.ActiveEffect();
    }

    void PlayRound()
    {
        var campaign = MapLevelManager.Instance;
        var drawn = Tables.roundMapTrickModeData.Of(round).MapOf(RandNumber.Random(0, 100));
        if (drawn >= 0) mapId = Math.Min(drawn, campaign.NumberMap - 1);
        DataSceneManager.Instance.typeLevelMap = difficult;
        var stage = campaign.GetDataStageRaw(mapId, stageId);
        timeToFinish = stage.timeInMap;
        TotalTimePlay = 0;
        ShowTime();
        var monsters = new StateDataInMap();
        monsters.SetSpawnPointEnemy(stage.ListDataSpawnEnemy);
        managerMapBase.SpawnPoint.randomIdEnemy = Swap(monsters.listIdEnemy);
        ForgetPools();
        managerMapBase.SpawnEnemyMap(monsters.spawnPoinEnemy);
    }

    /// <summary>The trick: monsters that look harmless may hit as hard as others.</summary>
    static Dictionary<int, int> Swap(List<int> kinds)
    {
        List<int> models = [.. kinds];
        for (var i = 0; i < models.Count; i++)
        {
            var other = RandNumber.Random(0, models.Count);
            if (IsSwapped(models[i]) && IsSwapped(models[other])) (models[i], models[other]) = (models[other], models[i]);
        }
        return kinds.Zip(models).ToDictionary();
    }

    static bool IsSwapped(int id) => !enemyF.Contains(id) && !Tables.enemycollectionData.listBossCollection.Contains(id);

    /// <summary>The last monster has gone. Calls after that do nothing.</summary>
    void FinishRound()
    {
        if (!IsFighting || isFinishGame) return;
        timeToFinish = 0;
        TotalTimePlay = 0;
        round++;
        KeepRounds(finished: round - 1);
        KeepForFeast();
        Run(NextRound());
    }

    IEnumerator<Wait> NextRound()
    {
        yield return Wait.Seconds(BetweenSteps);
        SoundManager.Instance.AudioFadeChange(bgAudioSpin);
        textMap.Text = textReward.Text = "";
        ShowTime();
        numberRoundController.SetNumber(round);
        boxSpinMap.SetupSpin();
    }
}
