/// <summary>
/// A week on the ladder, fought out by a hero who plays himself: three seasons. In the first the game is killed in a fight,
/// in the second no server answers for a day, the third begins while the menu is open.
/// </summary>
static class LadderWeek
{
    const int Fights = 14, LongestFight = 240;

    public static readonly IReadOnlyList<int> Levels = [20, 45, 80];

    /// <summary>
    /// Looked up through Instance at each use, because scenes are loaded again and the game is
    /// killed in between, so a stored object could belong to a former run.
    /// </summary>
    static ControlUILadder Ladder => SceneMainMenu.Instance.controlsUI.controlLadder!;
    static ManagerLadderMode Fight => (ManagerLadderMode)ManagerModeBase.Instance;
    static DataPlayer Hero => GameManager.Instance.currentDataPlayer!;

    /// <summary>
    /// The list is complete before it is returned, as the game is disposed with the method. The
    /// clock moves on by 2 + 1 + 1 + 3 days, a week in all.
    /// </summary>
    public static IEnumerable<string> Lines(int level)
    {
        var loadout = Journey.Of(0).LoadoutAt(level);
        using var game = Headless.Start(1, [.. GameContent.Sources]);
        Wake(game);
        // Two maps of fifteen stages are marked as done: stage 17 becomes map 1, stage 2.
        for (var stage = 0; stage < 30; stage++)
            MapLevelManager.Instance.DoneLevelStateGame(TypeLevelMap.Normal, stage / 15, stage % 15, 3, 40, 40, 0, 0);
        loadout.Enter(0);
        (GameManager.Instance.dataCreatePlayer!.isLoggedGoogle, GameManager.Instance.dataCreatePlayer.idGoogle) = (true, "4711");
        GameManager.Instance.SaveDataPlayerCreated();
        (Hero.namePVP, Hero.lastLevelShow) = (Hero.Name, 999);
        game.Load("mainMenu");
        List<string> lines = [$"level {level}"];

        Open(game);
        lines.Add(Season(game, Fights));
        // This fight is begun only to be killed and isn't among those that Season counts.
        // Afterwards the player has to be selected again before his turns are read, since Hero is
        // the current player.
        Begin(game);
        game.Run(5);
        game.Kill();
        Wake(game);
        GameManager.Instance.SelectPlayerStartGame(0);
        lines.Add($"  killed in a fight: {Hero.NumberTurnLadderAvailable} turns left");

        game.Later(TimeSpan.FromDays(2));
        game.Load("mainMenu");
        foreach (var route in Routes.All) Web.Answer(route.Path, Reply.Of(""));
        // Open would wait here for a ladder that is opened. With empty answers on all routes the
        // text of the notification is wanted instead.
        Ladder.Calculator();
        game.Run(3);
        lines.Add($"  without a server: {PopupManager.Instance.controlNotification.txtDes.Text}");
        PopupManager.Instance.CloseNotificationPopUp(true);
        LocalServer.InPlace.Open();
        game.Later(TimeSpan.FromDays(1));
        Open(game);
        lines.Add(Season(game, Fights));

        game.Later(TimeSpan.FromDays(1));
        // No scene is loaded after the clock has moved, so the menu that is already open has to
        // notice the end of the season.
        game.Run(3);
        lines.Add($"  the season ends before his eyes: {PopupManager.Instance.controlNotification.txtDes.Text}");
        PopupManager.Instance.CloseNotificationPopUp(true);
        Open(game);
        lines.Add(Season(game, Fights));
        game.Later(TimeSpan.FromDays(3));
        game.Load("mainMenu");
        Open(game);
        lines.Add($"  next Monday: {Ladder.myRank.Text} {Ladder.winsToNext.Text}, {ResourcesUtil.Instance.GetResourceLadderPoint} points");
        return lines;
    }

    /// <summary>
    /// Called after the start and again after the kill, because the switches below are set on what
    /// the loading scene and the services have just brought up.
    /// </summary>
    static void Wake(Headless game)
    {
        game.Load("loadingMenu");
        SceneLoadData.BringUpServices();
        Preferences.Set(ControlUIMainMenu.KeyOpenedByItself, "never");
        TutorialUiManager.Instance.isTurnOffTutorial = true;
        GameManager.Instance.dataAccount!.dataEventNewJourney.isAutoShow = false;
    }

    /// <summary>
    /// The ladder has to be open already. Each round waits until it is open again, so the next one
    /// can click at once.
    /// </summary>
    static string Season(Headless game, int fights)
    {
        var won = 0;
        for (var i = 0; i < fights; i++)
        {
            Begin(game);
            Fight.mController!.autoController.SetAutoPlayer(true);
            game.RunUntil(() => Fight.isFinishGame, LongestFight);
            game.RunUntil(() => Fight.canBackToMenu, 20);
            game.Run(0.5);
            // Read before he leaves, while Fight still finds the manager of this fight. An
            // opponent who is alive counts as no victory.
            if (Fight.eController!.isDead) won++;
            Fight.LeaveToWindow();
            game.RunUntil(() => !SceneMainMenu.IsNull && Ladder.IsOpened, 30);
        }
        return $"  {fights} fights, {won} won: {Ladder.myRank.Text} {Ladder.winsToNext.Text}, "
            + $"{Hero.NumberTurnLadderAvailable} turns left, {ResourcesUtil.Instance.GetResourceLadderPoint} points";
    }

    static void Open(Headless game)
    {
        Ladder.Calculator();
        game.RunUntil(() => Ladder.IsOpened, 10);
        game.Run(0.5);
    }

    static void Begin(Headless game)
    {
        Ladder.FightClick();
        // The pattern fails on a missing controller, too, so Season can use mController as soon as
        // this wait has succeeded.
        game.RunUntil(() => ManagerModeBase.Instance is ManagerLadderMode { mController.isControl: true }, 30);
    }
}
