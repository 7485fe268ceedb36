/*
 * Signs a player in at a games service and checks that save, service and menu agree on who he is.
 * Arrive sets the service and enters the menu; ComeBack does so after the program has ended, with
 * a new LocalProfile on the same file, so only what was written down can be known. LocalProfile
 * keeps its player in that file, while Odd answers when the test wants it to, which allows
 * refusals, late answers and a change of players. The game's side of the account is in
 * player.Device, the service's side in Social.Player, and many checks compare the two.
 */
using StandIns;

/// <summary>The player's account at the games service, and the profile on his own machine that stands in for one.</summary>
public sealed class ProfileTests : IDisposable
{
    /// <summary>
    /// Only a name: nothing is created here, so the first LocalProfile of a test finds no file and
    /// knows nobody.
    /// </summary>
    readonly string file = Path.Combine(Path.GetTempPath(), Path.GetRandomFileName());
    readonly Player player = Player.InMenu();

    string Copies => file + "-copies";

    static SocialManager Social => SocialManager.Instance;
    /// <summary>
    /// The local function Open in The_service_shows_its_own_achievements hides this one there.
    /// </summary>
    static TypeWindowInMainMenu Open => Navigator.currentWindow;

    /// <summary>He has come as far as where both ways stand in the menu.</summary>
    public ProfileTests()
    {
        player.Win(stages: 10);
    }

    public void Dispose()
    {
        // The game ends before its files are deleted, so it can't write them again afterwards.
        player.Dispose();
        // Only tests that set the home folder have this one, and deleting a folder that isn't
        // there throws. The line below doesn't reach it, as GetFiles lists no folders.
        if (Directory.Exists(Copies)) Directory.Delete(Copies, recursive: true);
        // The star also takes what was written beside the profile under a longer name.
        foreach (var left in Directory.GetFiles(Path.GetDirectoryName(file)!, Path.GetFileName(file) + "*")) File.Delete(left);
    }

    /// <summary>The program has begun anew, as players begin it.</summary>
    void Arrive(IGamesService? service)
    {
        // Must be set before the menu is entered, since entering it is what makes the game turn to
        // the service. Null means that there is none.
        Social.Service = service;
        player.EnterMenu();
        player.Game.Run(2);
    }

    void ComeBack(bool killed)
    {
        if (killed) player.ReturnKilled();
        else player.Return();
        // After the return a hero has to be chosen before the menu can be entered, so a test that
        // has wiped the save must create hero 0 first.
        player.Hub.SelectPlayerStartGame(0);
        LanguageManager.Instance.InitLanguage();
        Arrive(new LocalProfile(file));
    }

    /// <summary>
    /// Joins all labels that can be seen. The stroke between them keeps two neighbours from reading
    /// like one text.
    /// </summary>
    string Says() => string.Join('|', Scenes.FindAll<Label>().Where(label => label.Object.Shown).Select(label => label.Text));

    /// <summary>Nothing asks by itself; from then on he is known, also after a kill, under the same number.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_name_is_asked_for_once(bool killed)
    {
        Arrive(new LocalProfile(file));
        // With no profile there is, arriving must neither sign him in nor open a window; the
        // question comes only from the button.
        Assert.Equal((false, PopupType.None), (player.Device.isLoggedGoogle, PopupManager.Instance.currentPopup));
        player.Game.Press("Profile");
        // In the window for the name, "!" takes the name and "x" leaves without one, as the rows
        // of The_best_days_ask_for_a_name_first show.
        player.Game.Keys("!");
        player.Game.Run(2);
        Assert.Contains("Hero 0", Says());
        var id = player.Device.idGoogle;
        Assert.Matches("^[0-9]{10}$", id);
        ComeBack(killed);
        Assert.Equal((true, id, id), (player.Device.isLoggedGoogle, player.Device.idGoogle, Social.Player?.Id));
    }

    /// <summary>His copies lie under both numbers. Save and profile know them, so either may be lost.</summary>
    [Theory]
    [InlineData("save")]
    [InlineData("profile")]
    [InlineData("half a profile")]
    public void What_is_lost_takes_his_numbers_from_the_other(string lost)
    {
        Arrive(new LocalProfile(file));
        player.Game.Press("Profile");
        player.Game.Keys("!");
        player.Game.Run(2);
        // His id and his secret are both noted before anything is lost. If either were made anew,
        // he couldn't be matched with his copies.
        var numbers = (player.Device.idGoogle, CopySecret.Own);
        var whole = File.ReadAllText(file);
        if (lost == "profile") File.Delete(file);
        // Cut in the middle, as a broken write leaves it: the file is there but can't be read, and
        // must be treated like a lost one.
        if (lost == "half a profile") File.WriteAllText(file, whole[..(whole.Length / 2)]);
        if (lost == "save")
        {
            // Wiped before the return, so that the program begins without a save. The new hero
            // gives ComeBack someone to choose; the numbers can then come only from the profile.
            Preferences.DeleteAll();
            player.Return();
            player.Hub.CreateHero(0, "Young");
        }
        ComeBack(killed: false);
        Assert.Equal(numbers, (player.Device.idGoogle, CopySecret.Own));
        Assert.Equal(numbers, (Social.Player!.Id, Social.Player.Secret));
        Assert.True(player.Hub.IsCorrectAccount());
        // The file must hold the id again. If it were known only in memory, the next loss of the
        // save would take it for good.
        Assert.Contains(numbers.idGoogle!, File.ReadAllText(file));
    }

    /// <summary>Who goes on after the name is taken finds what he wanted; who leaves it is told, and may ask again.</summary>
    [Theory]
    [InlineData("x", false)]
    [InlineData("!", true)]
    public void The_best_days_ask_for_a_name_first(string answer, bool shown)
    {
        Arrive(new LocalProfile(file));
        // A score that can be recognised, so that 12,345 on the screen proves that the board
        // itself has opened and not just any window.
        GameCounter.Instance.allTimeCounterData.score = 12_345;
        player.Game.Press("Best Days");
        player.Game.Run(2);
        player.Game.Keys(answer);
        player.Game.Run(2);
        Assert.Equal((shown, !shown), (Says().Contains("12,345"), PopupManager.Instance.IsNotificationOpening()));
        // Closes what the first try has left open. The second press then shows the difference: who
        // has a name gets the board, who left is asked once more.
        player.Game.Keys("!");
        player.Game.Press("Best Days");
        player.Game.Run(2);
        Assert.Equal(shown ? PopupType.BestDays : PopupType.ProfileName, PopupManager.Instance.currentPopup);
    }

    void ArriveWithProfile()
    {
        Arrive(new LocalProfile(file));
        SceneMainMenu.Instance.loginGameServices.Login();
        player.Game.Run(2);
        player.Game.Keys("!");
    }

    /// <summary>
    /// Gives the scores of the visible lines, those of all boards in one row. Needs a player who is
    /// signed in, as the board asks for a name otherwise.
    /// </summary>
    IEnumerable<string> BestDays()
    {
        Social.ShowLeaderboard();
        player.Game.Run(1);
        return Scenes.FindAll<BestDaysBoard>().SelectMany(board => board.lines).Where(line => line.Object.Shown).Select(line => line.score.Text);
    }

    /// <summary>The points of all time only grow: a day has what it has added to them. Of its combos it has the longest.</summary>
    [Fact]
    public void The_best_days_are_those_that_brought_most()
    {
        ArriveWithProfile();
        // The first number is the days that pass before posting. The totals at the end of the four
        // days are 300, 305, 5005 and 5006, so the days have brought 300, 5, 4700 and 1. The
        // combos are the last two digits: the days have 0, 5, 5 and 6 as their longest, and the 0
        // gets no line.
        foreach (var (days, score) in ((int, int)[])[(0, 100), (0, 300), (1, 305), (1, 4000), (0, 5005), (1, 5006)])
        {
            player.Game.Later(TimeSpan.FromDays(days));
            Social.PostScore(LeaderboardManager.ScoreRank, score);
            Social.PostScore(LeaderboardManager.ComboRank, score % 100);
        }
        // Killed, so each post must have been written down by itself and not at an orderly end.
        ComeBack(killed: true);
        Assert.Equal(["4,700", "300", "5", "1", "6", "5", "5"], BestDays());
    }

    [Fact]
    public void Years_dont_make_the_profile_grow()
    {
        ArriveWithProfile();
        long early = 0;
        for (var day = 0; day < 60; day++)
        {
            // All values have three digits, so the length of the file depends on how many days it
            // keeps and not on their numbers. The best comes on the first day, to show that age
            // alone doesn't push it out.
            Social.PostScore(LeaderboardManager.ComboRank, day == 0 ? 999 : 100 + day);
            player.Game.Later(TimeSpan.FromDays(1));
            if (day == 20) early = new FileInfo(file).Length;
        }
        // As long after 60 days as after 21: days that no longer count are dropped, and the five
        // best stay.
        Assert.Equal(early, new FileInfo(file).Length);
        Assert.Equal(["999", "159", "158", "157", "156"], BestDays());
    }

    /// <summary>Answers when the test says so.</summary>
    sealed class Odd(bool breaks = false) : IGamesService
    {
        /// <summary>
        /// Null until the game has asked. A later question replaces the earlier one, so a test
        /// always answers the latest.
        /// </summary>
        public Action<bool>? Answer;
        public readonly List<string> Told = [];
        /// <summary>
        /// What ReportProgress answers: false plays a service that didn't take the report.
        /// </summary>
        public bool Takes = true;
        public GamesPlayer? Player { get; set; }
        public string Note => "";

        public void Authenticate(bool mayAsk, Action<bool> answer)
        {
            if (breaks) throw new IOException("The service is broken.");
            Answer = answer;
        }

        public void Logout() => Player = null;

        /// <summary>Whoever is asked who he is says so.</summary>
        public void SignIn(string id, string name)
        {
            // Set before the answer is given, because the game reads the player as soon as it
            // hears yes.
            Player = new(id, name);
            Answer!(true);
        }

        public void ReportScore(string leaderboard, long score) { }

        public void ReportProgress(string achievement, double progress, Action<bool> answer)
        {
            // Noted before the answer and also when it is refused, so a repeated report shows up
            // as a second entry.
            Told.Add($"{achievement} {progress}");
            answer(Takes);
        }

        public void ShowLeaderboards() { }

        public bool HasAchievements => true;
        public void ShowAchievements() => Told.Add("list");
    }

    /// <summary>Who isn't signed in does that first. A profile on his own machine has no such list.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_service_shows_its_own_achievements(bool signsIn)
    {
        Arrive(new LocalProfile(file));
        Assert.False(Open().Shown);
        var service = new Odd();
        Arrive(service);
        Assert.True(Open().Shown);
        // He isn't signed in yet, so the press only leads to the question, and the list must wait.
        // After a yes it opens without a second press; after a no it never does.
        player.Game.Press("On my profile");
        player.Game.Run(1);
        Assert.Empty(service.Told);
        if (signsIn) service.SignIn("7", "Linnet");
        else service.Answer!(false);
        player.Game.Run(2);
        Assert.Equal(signsIn, service.Told.Contains("list"));

        SceneObject Open()
        {
            Navigator.OpenPopupAndCloseParent(TypeWindowInMainMenu.DailyQuestAchievement);
            var window = Scenes.Find<PanelQuestAchievement>()!;
            window.OpenAchievement();
            player.Game.Run(1);
            return window.controlAchievement.btnService;
        }
    }

    [Theory]
    [InlineData("none")]
    [InlineData("broken")]
    [InlineData("refuses")]
    public void Without_a_service_the_player_is_told_and_plays_on(string service)
    {
        // Three ways to have no account: no service at all, one that throws when asked, and one
        // that says no. Only the last has an answer to give, hence the question marks below.
        var odd = service == "none" ? null : new Odd(breaks: service == "broken");
        player.Game.Expect("The service is broken");
        Arrive(odd);
        // This no belongs to the question that the game asks by itself on arrival, and must pass
        // in silence. The same no after he has pressed the button must be told.
        odd?.Answer?.Invoke(false);
        Assert.False(PopupManager.Instance.IsNotificationOpening());
        player.Game.Press("Profile");
        player.Game.Press("That's me");
        player.Game.Run(2);
        odd?.Answer?.Invoke(false);
        player.Game.Run(1);
        Assert.Equal((true, false), (PopupManager.Instance.IsNotificationOpening(), player.Device.isLoggedGoogle));
        player.Game.Keys("! x");
        Assert.Equal(TypeWindowInMainMenu.None, Open);
    }

    /// <summary>He has gone on meanwhile: the account counts, and nothing comes between him and what he does now.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_late_answer_disturbs_nobody(bool succeeded)
    {
        var service = new Odd();
        Arrive(service);
        var went = 0;
        SceneMainMenu.Instance.loginGameServices.Login(() => went++);
        // He waits for 50 seconds and then goes back to the menu, which ends his wish: the action
        // given to Login must not run any more, whatever the answer is.
        player.Game.Run(50);
        player.EnterMenu();
        // Set by hand and not with SignIn, which can only say yes.
        service.Player = succeeded ? new("77", "Ada") : null;
        service.Answer!(succeeded);
        player.Game.Run(2);
        Assert.Equal((succeeded, 0, false), (player.Device.isLoggedGoogle, went, PopupManager.Instance.IsNotificationOpening()));
    }

    /// <summary>
    /// Empty when no notice is open, so that a comparison fails with a readable text and not on
    /// null.
    /// </summary>
    static string Asked => PopupManager.Instance.controlNotification is { IsOpen: true } notice ? notice.txtDes.Text : "";

    /// <summary>Ada's heroes, on a machine where Bea is signed in now.</summary>
    Odd MeetBea()
    {
        player.SetLevel(40);
        // Set before anybody signs in, so that copies and results go to this test's own folder.
        Config.Instance!.HomeFolder = Copies;
        // The player is there from the start and Answer is never called, so the game has to take
        // over somebody who is signed in already.
        Arrive(new Odd { Player = new("77", "Ada") });
        player.Hero.namePVP = player.Hero.Name;
        player.Hub.controlUpdatePlayerData.UpdatePlayerData();
        // Results are kept under the account and the number of the hero: 770 is hero 0 of account
        // 77, and 880 would be the same hero with Bea. One win in the ladder and one duel give the
        // tests something that can move.
        ServerManager.Instance.ModuleLadder.UpdateWinLose(Records.Write(new WinLoseUpdate { id = "770", did = "league1" }), static _ => { });
        ServerManager.Instance.ModuleFriend.UpdateResultToServer("league2", isWin: true);
        player.Game.Frames(3);
        var service = new Odd { Player = new("88", "Bea") };
        Arrive(service);
        return service;
    }

    /// <summary>
    /// The ladder needs an account that fits the heroes. While they are another's it doesn't open,
    /// but leads to a notice and a new sign-in.
    /// </summary>
    void Climb()
    {
        Menu.controlUiLadder!.Calculator();
        player.Game.Run(2);
    }

    /// <summary>She reads whose they are. When Ada comes all goes on as before.</summary>
    [Fact]
    public void Heroes_stay_their_owners()
    {
        var secret = CopySecret.Own;
        var service = MeetBea();
        Assert.Equal(("77", "Ada", "heroes_of_another"), (player.Device.idGoogle, player.Device.nameGoogle, SaveCloudManager.WhyApart));
        Climb();
        Assert.EndsWith("Ada", Asked);
        player.Game.Keys("!");
        player.Game.Run(1);
        service.SignIn("77", "Ada");
        // The ladder that was asked for before opens by itself once the right player has come;
        // nobody presses anything again.
        player.Game.RunUntil(() => Menu.controlUiLadder!.IsOpened, 5);
        Assert.Equal((null, "77", secret), (SaveCloudManager.WhyApart, player.Device.idGoogle, CopySecret.Own));
        // And where the service is gone for good.
        Arrive(new Odd { Player = new("88", "Bea") });
        // The file doesn't exist yet, so this profile has to take both numbers from the save
        // instead of making new ones.
        Arrive(new LocalProfile(file));
        Assert.Equal((null, "77", secret), (SaveCloudManager.WhyApart, player.Device.idGoogle, CopySecret.Own));
    }

    /// <summary>Nobody plays without copies or the ladder for good because an account is lost. What the heroes have won there goes with them.</summary>
    [Theory]
    [InlineData("No", "77", 1, 0)]
    [InlineData("Yes", "88", 0, 1)]
    public void Heroes_go_over_to_another_player_if_he_says_so(string answer, string owner, int winsOfAda, int winsOfBea)
    {
        var secret = CopySecret.Own;
        var service = MeetBea();
        Climb();
        player.Game.Keys("!");
        player.Game.Run(1);
        service.SignIn("88", "Bea");
        player.Game.Run(1);
        // The newcomer is named first, then the owner. The question comes only because the same
        // other player has signed in again on purpose.
        Assert.Equal(Localize.Text("heroes_go_over", "Bea", "Ada"), Asked);
        player.Game.Press(answer);
        player.Game.Run(3);
        var isHers = answer == "Yes";
        // With Yes the heroes get Bea's id and also a new secret, and the ladder opens. With No
        // all three stay as they were.
        Assert.Equal((owner, isHers, !isHers), (player.Device.idGoogle, Menu.controlUiLadder!.IsOpened, CopySecret.Own == secret));
        // The win is moved and not copied: after Yes nothing is left under 770, so it can't count
        // twice.
        Assert.Equal((winsOfAda, winsOfBea), (Wins("770"), Wins("880")));
        Assert.Equal((winsOfAda, winsOfBea), (Duels("770"), Duels("880")));
        player.ReturnKilled();
        Arrive(new Odd { Player = new("88", "Bea") });
        // The decision must outlast a kill: after Yes Bea is at home here, after No the heroes are
        // still another's.
        Assert.Equal(isHers ? null : "heroes_of_another", SaveCloudManager.WhyApart);
    }

    int Wins(string hero)
    {
        AllDataGroupMem? group = null;
        // Without this the group remembered from an earlier call could be given back, and the
        // change of owner wouldn't be seen.
        ServerModuleLadder.ForgetGroup();
        ServerManager.Instance.ModuleLadder.GetGroupData(hero, 0, (_, told) => group = told);
        player.Game.Frames(3);
        return group?.pdt.wi ?? 0;
    }

    int Duels(string hero)
    {
        var wins = 0;
        ServerManager.Instance.ModuleFriend.GetScoreCurrentById(hero, "league2", (_, score) => wins = score!.win_1);
        player.Game.Frames(3);
        return wins;
    }

    /// <summary>What needs an account goes on once there is one, and only if he makes it then.</summary>
    [Theory]
    [InlineData(true, 1)]
    [InlineData(false, 0)]
    public void What_sent_him_here_goes_on(bool stays, int went)
    {
        Arrive(new LocalProfile(file));
        var count = 0;
        SceneMainMenu.Instance.controlsUI.controlUILogin!.Ask("", () => count++);
        // Leaving the window drops the action with it. He signs in later by another way, and that
        // must not bring the old wish back to life.
        if (!stays)
        {
            player.Game.Keys("x");
            player.Game.Press("Profile");
        }
        player.Game.Press("That's me");
        player.Game.Run(2);
        Assert.True(player.Device.isLoggedGoogle);
        Assert.Equal(went, count);
    }

    /// <summary>Each change once, and again what the service didn't take.</summary>
    [Fact]
    public void Achievements_are_told_to_a_service_that_knows_them()
    {
        var service = new Odd { Player = new("77", "Ada"), Takes = false };
        var rows = ObjectDataManager.Instance.dataAchievement.listAchievement;
        // The achievements are known to the service by these ids, and reports carry them instead
        // of the game's own names.
        rows.Find(row => row.idString == "achievement_knight_i")!.ServerId = "K1";
        rows.Find(row => row.idString == "achievement_become_a_god")!.ServerId = "GOD";
        player.Device.bonusLevelUp = 7;
        Arrive(service);
        service.Takes = true;
        Arrive(service);
        Arrive(service);
        player.Device.bonusLevelUp = 10;
        AchievementManager.Instance.ClaimAchievement(0);
        // The first arrival tells 7 and is refused, the second tells it again and is heard, the
        // third has nothing new and is silent. The step to 10 is told with the claim, without a
        // new arrival.
        Assert.Equal(["K1 7", "K1 7", "K1 10"], service.Told);
        player.Hub.dataAccount!.achievementData.Claim("achievement_become_a_god");
        Arrive(service);
        Assert.Equal("GOD 100", service.Told[^1]);
    }

    /// <summary>Once for each version, and never to a newcomer.</summary>
    [Fact]
    public void News_open_by_themselves_once()
    {
        Player.GiftsOpen(true);
        Preferences.Set("newVersion" + UtilityGame.GetVersion(), 0);
        player.Hub.isFirstGame = true;
        player.EnterMenu();
        player.Game.Run(4);
        Assert.False(ControlUINewFeed.IsDue);
        // Put back to 0, so that the newcomer's visit has no say in what the next one shows.
        Preferences.Set("newVersion" + UtilityGame.GetVersion(), 0);
        player.Hub.isFirstGame = false;
        Player.GiftsOpen(true);
        player.EnterMenu();
        player.Game.Run(4);
        Assert.Equal(TypeWindowInMainMenu.NewFeed, Open);
        player.Game.Keys("!");
        // The news have been seen now, so this visit passes them over and comes to the window that
        // was waiting behind them.
        player.EnterMenu();
        player.Game.Run(4);
        // The gift of the same day isn't lost.
        Assert.Equal(TypeWindowInMainMenu.Event, Open);
    }
}
