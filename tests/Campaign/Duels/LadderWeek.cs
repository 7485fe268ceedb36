/// <summary>
/// A week on the ladder, fought out by a hero who plays himself, against the real server in a process of its own: three seasons.
/// In the first the game is killed in a fight, and twice while it is told what the season has brought; in the second the server is killed
/// and stays away for a day; the third ends before the player's eyes.
/// </summary>
sealed class LadderWeek : IDisposable
{
    const int Fights = 14, LongestFight = 240, Patience = 60;

    public static readonly IReadOnlyList<int> Levels = [20, 45, 80];

    readonly string folder = Directory.CreateTempSubdirectory("ladder").FullName;
    readonly Headless game;
    /// <summary>
    /// Not readonly: after the server has been killed, a new process takes its place and goes on
    /// with the same save file.
    /// </summary>
    ServerProcess server;

    /// <summary>As it should be: what the fights have paid, and each season once.</summary>
    int points, rank, wins, seasonWins;

    LadderWeek(int level)
    {
        var loadout = Journey.Of(0).LoadoutAt(level);
        game = Headless.StartOnline(1, [.. GameContent.Sources]);
        // Has to run before Wake, which hands the server's access to the game.
        server = new(SaveFile, Clock.Utc);
        Wake();
        Past.Win(stages: 30);
        loadout.Enter(0);
        // Comes after the loadout, because the jewels are chosen by the selected hero and his
        // level.
        Jewels.PutOn();
        (Hub.dataCreatePlayer!.isLoggedGoogle, Hub.dataCreatePlayer.idGoogle) = (true, "4711");
        (Hero.namePVP, Hero.lastLevelShow) = (Hero.Name, 999);
        game.Load("mainMenu");
    }

    string SaveFile => Path.Combine(folder, "server");

    static DataPlayer Hero => Hub.currentDataPlayer!;
    /// <summary>The menu begins anew when its day is over.</summary>
    const float UntilNewDay = 6;

    static ControlUILadder Ladder => Menu.controlUiLadder!;
    static ManagerLadderMode Fight => (ManagerLadderMode)ManagerModeBase.Instance;
    static PopupManager Popups => PopupManager.Instance;
    static DataRankLadder Ranks => ObjectDataManager.Instance.rankladderData;

    public static IEnumerable<string> Lines(int level)
    {
        using var week = new LadderWeek(level);
        // The spread runs Play to its end here, while the week still lives. Returned as it is,
        // Play would begin only after the game and the server are disposed.
        return [$"level {level,-26} won  rank        to next  turns  points  as it should be", .. week.Play()];
    }

    /// <summary>
    /// A script whose order matters: each step goes on from the state that the one before has left.
    /// EndSeason and FightOn keep the expected books, and each Line compares them with the game's.
    /// </summary>
    IEnumerable<string> Play()
    {
        Open();
        FightOn(Fights);
        yield return Line("Monday");
        // Begun outside FightOn, so nothing is added to the expected points: a fight that is torn
        // off should pay nothing.
        Begin();
        game.Run(5);
        Kill();
        Open();
        yield return Line("killed in a fight");

        Later(TimeSpan.FromDays(2));
        // Moves only the expected books, once for the season, however often the game is killed
        // while it learns of it.
        EndSeason();
        Ladder.Calculator();
        // Two frames are enough to ask, but leave the window unfinished when the game dies.
        game.Frames(2);
        Kill();
        Open();
        yield return Line("Wednesday, killed on the way in");
        // By now the reward has been shown. Opening the ladder once more must not pay it again.
        Kill();
        Open();
        yield return Line("killed with the gift");

        FightOn(Fights);
        server.Kill();
        yield return Line("the server is killed");
        // The dead server can't be told the time; its successor gets the new time when it starts.
        Later(TimeSpan.FromDays(1));
        game.Load("mainMenu");
        Ladder.Calculator();
        Until(Popups.IsNotificationOpening);
        yield return $"  {Popups.controlNotification.txtDes.Text}";
        Popups.CloseNotificationPopUp(true);
        game.Run(1);

        Later(TimeSpan.FromDays(1));
        EndSeason();
        server.Dispose();
        server = new(SaveFile, Clock.Utc);
        // The new process has its own address and keys, so the game must have them before it opens
        // the ladder.
        Config.Instance = server.Access;
        Open();
        yield return Line("Friday, it is back");
        FightOn(Fights);
        yield return Line("the last fights");

        Ladder.BuyTurn();
        game.Run(1);
        Later(TimeSpan.FromDays(2.5));
        // Nothing is clicked here: the notice has to come by itself when the season ends in front
        // of the player.
        Until(Popups.IsNotificationOpening);
        yield return $"  {Popups.controlNotification.txtDes.Text}";
        Popups.CloseNotificationPopUp(true);
        game.Run(UntilNewDay);
        EndSeason();
        Open();
        yield return Line("Monday again");
    }

    /// <summary>
    /// Ends with "yes" if both points and rank are as expected, otherwise with the points and the
    /// rank that should be there.
    /// </summary>
    string Line(string when) => $"  {when,-31} {seasonWins,4} {Ranks.GetLadderRankByRank(Ladder.MyRank).rankName,-11} {Ladder.winsToNext.Text,7} "
        + $"{Hero.NumberTurnLadderAvailable,6} {Owned,7}  {(Owned == points && Ladder.MyRank == rank ? "yes" : $"no: {points}, {Ranks.GetLadderRankByRank(rank).rankName}")}";

    static int Owned => (int)Ledger.GetResourceLadderPoint;

    void EndSeason()
    {
        (rank, wins) = Ranks.Climb(rank, wins);
        // The reward is that of the rank after the climb, so Climb has to come first. A season
        // without a win pays nothing. The wins that Climb gives back carry over, while seasonWins
        // starts again.
        if (seasonWins > 0) points += Ranks.GetLadderRankByRank(rank).rankReward;
        seasonWins = 0;
    }

    void Later(TimeSpan time)
    {
        game.Later(time);
        TellTime();
    }

    /// <summary>Fights take no time here, but much of the player's day.</summary>
    void TellTime()
    {
        if (server.IsRunning) server.SetClock(Clock.Utc);
    }

    /// <summary>
    /// The new start loses what Wake has set, so that is done again before the same player is
    /// chosen and the menu loaded.
    /// </summary>
    void Kill()
    {
        game.Kill();
        Wake();
        Hub.SelectPlayerStartGame(0);
        game.Load("mainMenu");
        game.Run(0.5);
    }

    void Wake()
    {
        Config.Instance = server.Access;
        game.Load("loadingMenu");
        SceneLoadData.BringUpServices();
        Preferences.Set(ControlUIMainMenu.KeyOpenedByItself, "never");
        TutorialUiManager.Instance.isTurnOffTutorial = true;
        Hub.dataAccount!.dataEventNewJourney.isAutoShow = false;
    }

    /// <summary>The server takes real time to answer.</summary>
    void Until(Func<bool> test)
    {
        // Patience is game time, turned into a number of frames. The pause of a millisecond in
        // each gives the other process real time to answer, as frames alone would run out too
        // quickly.
        for (var left = Patience / Clock.Step; !test(); left--)
        {
            if (left <= 0) throw new TimeoutException("The server doesn't answer.");
            game.Frames(1);
            Thread.Sleep(1);
        }
    }

    /// <summary>
    /// Tells the server the time first, since it judges the season by its own clock. A reward
    /// window that has opened over the ladder is closed, so that the next step finds the ladder
    /// free.
    /// </summary>
    void Open()
    {
        TellTime();
        Ladder.Calculator();
        Until(() => Ladder.IsOpened);
        game.Run(0.5);
        if (Menu.controlUiLadderReward is { IsOpened: true } prize) prize.Close();
        game.Run(0.5);
    }

    void Begin()
    {
        Ladder.FightClick();
        game.RunUntil(() => ManagerModeBase.Instance is ManagerLadderMode { mController.isControl: true }, 30);
    }

    /// <summary>
    /// Wants the ladder open, and leaves it open again after each fight.
    /// </summary>
    void FightOn(int fights)
    {
        for (var i = 0; i < fights; i++)
        {
            Begin();
            Fight.mController!.autoController.SetAutoPlayer(true);
            game.RunUntil(() => Fight.isFinishGame, LongestFight);
            TellTime();
            // The result must have reached the server before the fight is left, or the books would
            // run ahead of it.
            Until(() => Fight.canBackToMenu);
            Until(() => !Popups.controlUIWaiting.IsOpen);
            // Read before leaving, as the battle is gone once the menu is back.
            var isWon = Fight.eController!.isDead;
            // Ten won and four lost of 14 make 58 points.
            points += isWon ? 5 : 2;
            if (isWon) (wins, seasonWins) = (wins + 1, seasonWins + 1);
            Fight.LeaveToWindow();
            Until(() => !SceneMainMenu.IsNull && Ladder.IsOpened);
        }
        game.Run(0.5);
    }

    public void Dispose()
    {
        // Both processes' work ends before the folder goes, because the server's save lies in it.
        game.Dispose();
        server.Dispose();
        Directory.Delete(folder, recursive: true);
    }
}
