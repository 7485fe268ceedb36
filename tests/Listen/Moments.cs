/// <summary>What a player hears most, each moment as a recording.</summary>
static class Moments
{
    /// <summary>Stages: the sixth of the first land, and the boss of the fourth.</summary>
    const int Ordinary = 5, LastOfLand = 59;

    /// <summary>
    /// The crowd takes its kinds in turn by i % Kinds, so thirty monsters make five of each of the
    /// six.
    /// </summary>
    const int Monsters = 30, Kinds = 6;
    const float Endless = 1e9f;
    /// <summary>
    /// Seconds of game time, not of waiting: Recorder.Run counts them down by Clock.Step.
    /// </summary>
    const double UntilWon = 3.5, Fanfare = 3, LastWord = 6;


    public static IEnumerable<Recording> Menu(bool onlyMusic)
    {
        using var game = Start();
        game.Load(nameof(NameScene.loadingMenu));
        // The recorder comes after the scene is loaded, since its constructor already plays one
        // frame and throws that sound away.
        var ear = new Recorder(game, onlyMusic);
        ear.Run(15);
        Return(ear);
        ear.Run(10);
        foreach (var window in (TypeWindowInMainMenu[])[TypeWindowInMainMenu.Setting, TypeWindowInMainMenu.LuckyPrize, TypeWindowInMainMenu.Setting])
        {
            Navigator.OpenPopupAndCloseParent(window);
            ear.Run(5);
            Navigator.BackGlobalWindow();
            ear.Run(3);
        }
        yield return ear.Take("menu");
    }

    public static IEnumerable<Recording> Wheel(bool onlyMusic)
    {
        using var game = Start();
        var ear = new Recorder(game, onlyMusic);
        Return(ear);
        Ledger.AddResource(TypeResources.Resources, (int)TypeResourcesValue.CoinNormal, 12);
        Navigator.OpenPopupAndCloseParent(TypeWindowInMainMenu.LuckyPrize);
        ControlUILuckyPrizeWheel.Open(TypeLuckyPrize.Peasant);
        ear.Run(2);
        // Whatever the opening of the window sounded like is dropped, so that the recording begins
        // with the draw.
        ear.Clear();
        Scenes.Find<ControlUILuckyPrizeWheel>()!.DrawOne();
        ear.Run(UntilWon);
        yield return ear.Take("wheel");
    }

    /// <summary>
    /// One game gives three recordings, handed out as they are ready. Take empties the recorder, so
    /// each begins no earlier than the last one ended, and the game is disposed of only when the
    /// caller has gone through them all or stops.
    /// </summary>
    public static IEnumerable<Recording> Stage(bool onlyMusic)
    {
        using var game = Start(Ordinary);
        var (ear, battle) = Enter(game, onlyMusic, Ordinary);
        ear.Until(() => battle.isFinishGame);
        yield return ear.Take("stage");
        // What sounds between the end of the fight and the return of the clock to normal speed
        // belongs to no recording: Clear drops it.
        ear.Until(() => Clock.Scale == 1);
        ear.Clear();
        ear.Run(Fanfare);
        yield return ear.Take("victory");
        ear.Until(() => battle.canBackToMenu);
        ear.Run(LastWord);
        yield return ear.Take("result");
    }

    public static IEnumerable<Recording> Boss(bool onlyMusic)
    {
        using var game = Start(LastOfLand);
        var (ear, battle) = Enter(game, onlyMusic, LastOfLand);
        Strengthen(battle.mController!);
        ear.Until(() => battle.isFinishGame);
        yield return ear.Take("boss");
    }

    /// <summary>Thirty monsters who never fall.</summary>
    public static IEnumerable<Recording> Crowd(bool onlyMusic)
    {
        using var game = Start(Ordinary);
        var (ear, battle) = Enter(game, onlyMusic, Ordinary);
        battle.timeToFinish = int.MaxValue;
        Strengthen(battle.mController!);
        for (var i = 0; i < Monsters; i++) Strengthen(ManagerSpawnEnemyBase.controls!.SpawnEnemy(i % Kinds, 0, false));
        ear.Run(5);
        ear.Clear();
        ear.Run(40);
        yield return ear.Take("crowd");
    }

    /// <summary>With what a hero has when he comes to that stage.</summary>
    static Headless Start(int stage = 0)
    {
        // Stages count from 0 through all lands, so 5 is the sixth; the same number picks the
        // loadout here and the level in Enter.
        var loadout = Journey.Of(0).Loadouts[stage];
        var game = Headless.Start(1, [.. GameContent.Sources]);
        SceneLoadData.BringUpServices();
        TutorialUiManager.Instance.isTurnOffTutorial = true;
        loadout.Enter(0);
        return game;
    }

    /// <summary>To the camp, and its tune.</summary>
    static void Return(Recorder ear)
    {
        SceneController.Instance.LoadScence(NameScene.mainMenu, true);
        ear.Until(() => Scenes.Current == nameof(NameScene.mainMenu) && !SoundManager.Instance.isTransition);
    }

    static (Recorder Ear, ManagerStageMode Battle) Enter(Headless game, bool onlyMusic, int stage)
    {
        var ear = new Recorder(game, onlyMusic);
        Return(ear);
        // Splits the running number into the land and the stage in it: 5 becomes land 0, stage 5.
        MapLevelManager.Instance.StartMapLevel(TypeLevelMap.Normal, stage / UtilityGame.MAX_STAGE_IN_MAP, stage % UtilityGame.MAX_STAGE_IN_MAP, []);
        ear.Until(() => ManagerModeBase.Instance is ManagerStageMode, 20);
        // Clearing comes before the wait for control, so the entrance is part of the recording
        // while the camp and the loading are not.
        ear.Clear();
        ear.Until(() => ManagerModeBase.Instance.mController!.isControl, 20);
        StageRun.PlaysHimself(ManagerModeBase.Instance.mController!);
        return (ear, (ManagerStageMode)ManagerModeBase.Instance);
    }

    static void Strengthen(BaseCharacterController fighter)
    {
        // The new maximum has to stand before the health is filled up to it.
        fighter.stat.health.BaseValue = Endless;
        fighter.stat.SetFullHp();
    }
}
