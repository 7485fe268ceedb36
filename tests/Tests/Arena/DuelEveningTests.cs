/*
 * Plays the duel mode from the menu through search, fight and score, and checks what the window
 * shows and what the server module keeps. The constructor prepares a logged-in hero with a name
 * and a jewel; Enter opens the duel window, Search types a name into it and Watch sits through a
 * fight. Nothing moves unless the game is run, so a test lets time pass after a press or a
 * question before it reads the outcome. Some tests replace the server's replies through
 * Web.Answer, to choose pages, times or failures.
 */
using static Game.TypeWindowInMainMenu;

/// <summary>Duels as the player lives them: by keys, and with the server that comes along.</summary>
public sealed class DuelEveningTests : IDisposable
{
    const int Level = 20, Longest = 30, Knife = 0;

    /// <summary>
    /// The second hero is needed where the player's other hero turns up in a search. xUnit makes a
    /// new instance for each test case, so no case inherits this player.
    /// </summary>
    readonly Player player = Player.InMenu(Level, heroes: 2);

    public DuelEveningTests()
    {
        player.Win(stages: 30);
        // Set again after the wins, so that the tests start from this level whatever the stages
        // have brought.
        player.SetLevel(Level);
        (player.Device.isLoggedGoogle, player.Device.idGoogle) = (true, "4711");
        player.Hero.namePVP = "Tester";
        player.Ledger.AddResource(TypeResources.Accessory, Knife, 1);
        // The data are renewed after login, name and jewel are in place, and before the menu is
        // entered.
        player.Hub.controlUpdatePlayerData.ClearOldData();
        player.Hub.controlUpdatePlayerData.CheckAndUpdatePlayerData();
        player.EnterMenu();
        player.Game.Run(1);
    }

    public void Dispose() => player.Dispose();

    static ControlUIMainMenu Menu => SceneMainMenu.Instance.controlsUI;
    static ControlUIDuelMode Duels => (ControlUIDuelMode)Navigator.GetPanelPopup(DuelMode)!;
    static UserDuelMode Kept => Hub.dataAccount!.duelMode;
    /// <summary>
    /// Looked up afresh at each use, so after a replay it is the new battle. Whoever needs the old
    /// one must keep it beforehand.
    /// </summary>
    static ManagerPVPMode Battle => (ManagerPVPMode)ManagerModeBase.Instance;

    /// <summary>
    /// Rows that aren't shown are left out, so the indexes count what the player sees.
    /// </summary>
    static FriendInfoRow[] Rows(ControlShowFriendList list) => [.. list.Object.AllBelow<FriendInfoRow>().Where(row => row.Shown)];
    static string Names(ControlShowFriendList list) => string.Join(", ", Rows(list).Select(row => row.nameHero.Text));

    void Until(Func<bool> test) => player.Game.RunUntil(test, Longest);

    void Enter()
    {
        player.Game.Press("Rivals");
        player.Game.Keys("< < !");
        Until(() => Navigator.currentWindow == DuelMode);
        player.Game.Run(1);
    }

    void Search(string name)
    {
        // The old text is selected first, so that the typed name replaces it instead of being
        // added.
        Duels.nameSearch.SelectAll();
        player.Game.Application.Input.TextTyped(name);
        player.Game.Application.Input.KeyDown("Return");
        player.Game.Application.Input.KeyUp("Return");
        player.Game.Run(1);
    }

    void Watch()
    {
        // The type is tested along with the scene, because another manager may still be in place
        // while scenes change; the pattern is then false where the cast in Battle would throw.
        Until(() => Scenes.Current == "gameplayAutoMode" && ManagerModeBase.Instance is ManagerPVPMode { mController.isControl: true });
        // A whole fight may take far longer than a change of window, hence a limit of its own. The
        // seconds after it let the final score appear before it is read.
        player.Game.RunUntil(() => Battle.canBackToMenu, 240);
        player.Game.Run(8);
    }

    /// <summary>
    /// Own wins come first, so "0:1" is one defeat. It is empty as long as no result is on the
    /// screen.
    /// </summary>
    static string Score => ((ControlUIPVP)Battle.controlUI!).controlWinLoseAutoMode is { } end ? $"{end.me.result.Text}:{end.friend.result.Text}" : "";

    /// <summary>Nobody has been there who has no profile.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_profile_is_asked_for_before_the_level(bool hasProfile)
    {
        // Level 1 is too low for duels in both cases, so the message tells which condition was
        // tested first.
        player.SetLevel(1);
        player.Device.isLoggedGoogle = hasProfile;
        player.Hero.isPlayedDuel = false;
        Menu.controlUIArenaMode!.PlayAutoMode();
        player.Game.Run(1.5);
        var (told, asked) = hasProfile
            ? (PopupManager.Instance.controlNotification.txtDes.Text, UtilityGame.Format(UtilityGame.TryPlayPVPMode, ModeManager.Instance.RequireLevelToUnlockDuelMode))
            : (Menu.controlUILogin!.says.Text, UtilityGame.LoginGoogle);
        // With a profile the hero counts as having played duels although his level still keeps him
        // out.
        Assert.Equal((asked, hasProfile), (told, player.Hero.isPlayedDuel));
    }

    /// <summary>And the next press, once that is gone, leads in.</summary>
    [Fact]
    public void An_error_on_the_way_is_told()
    {
        player.Game.Expect("NullReferenceException");
        var kept = Kept.lastTimeBattle;
        // The missing time provokes the announced exception on the way into the window.
        Kept.lastTimeBattle = null!;
        Menu.controlUIArenaMode!.PlayAutoMode();
        player.Game.Run(2);
        var popups = PopupManager.Instance;
        // The waiting sign must be gone as well, or it would stay in front of the message.
        Assert.Equal((false, Localize.Text("error_anything")), (popups.controlUIWaiting.IsOpen, popups.controlNotification.txtDes.Text));
        // Put back before the next try, which would otherwise fail in the same way.
        Kept.lastTimeBattle = kept;
        player.Game.Keys("!");
        Enter();
    }

    [Fact]
    public void The_same_hero_is_fought_again_with_another_jewel()
    {
        Enter();
        Search("old horizon");
        Assert.Equal("Old Horizon", Names(Duels.showFriendSearch));
        player.Game.Keys("> ! < !");
        Assert.Equal(("Old Horizon", FightData), (Menu.fightDataView!.txtName.Text, Navigator.currentWindow));
        player.Game.Keys("!");
        Watch();
        // The opponent is kept as text, so that the later comparison covers all that is written of
        // him, not just his name.
        var (rival, power) = (Records.Write(Battle.dataEnemy), Battle.dataHero.po);
        Assert.Equal("0:1", Score);

        player.Game.Keys("!");
        Until(() => Scenes.Current == "mainMenu" && Navigator.currentWindow == DuelMode);
        player.Game.Run(2);
        // Whoever was fought is now among those followed, without a dot, since the player knows of
        // this fight himself.
        Assert.Equal(("Old Horizon", false), (Names(Duels.showFriendFollower), Rows(Duels.showFriendFollower)[0].notiNew.On));
        player.Game.Keys("x x");
        // The jewel is changed between the fights, so the second one must take the own hero as he
        // is now and the opponent as he was.
        Navigator.OpenPopupAndCloseParent(Accessories);
        player.Game.Keys("! ! x");

        Enter();
        player.Game.Keys("! !");
        Watch();
        // The second defeat is added to the first, from "0:1" to "0:2".
        Assert.Equal((rival, "0:2", Knife), (Records.Write(Battle.dataEnemy), Score, Battle.dataHero.al[0]));
        player.Game.Keys("!");
        Until(() => Scenes.Current == "mainMenu" && Navigator.currentWindow == DuelMode);
    }

    [Fact]
    public void Again_goes_on_with_the_score_of_this_week()
    {
        Enter();
        player.Game.Keys("! !");
        Watch();
        // The first replay falls into the same week and makes two duels. The second comes seven
        // days later and stands alone, so the sum is 1.
        foreach (var (days, duels) in ((int, int)[])[(0, 2), (7, 1)])
        {
            player.Game.Later(TimeSpan.FromDays(days));
            var last = Battle;
            last.ReplayGame();
            // The old manager is of the same type and remains until the new battle has loaded.
            // Without the comparison the wait would end at once.
            Until(() => ManagerModeBase.Instance is ManagerPVPMode next && next != last);
            Watch();
            // Wins and defeats are added up, so the test doesn't depend on who wins.
            Assert.Equal(duels, Score.Split(':').Sum(int.Parse));
        }
    }

    /// <summary>Three letters are too few, and his other hero is nobody to follow.</summary>
    [Theory]
    [InlineData("lam", "", "At least four letters, please.")]
    [InlineData("LAMP", "Lazy Lamp, Lamp Leopold, Old Lamplight, The Lamplighter", "")]
    [InlineData("[b]x", "[b]xyz", "")]
    [InlineData("nobody", "", "Nobody of that name is on the road.")]
    public void Names_are_found_by_a_part_of_them(string typed, string found, string told)
    {
        // The other hero gets a name and is made known to the server, then the first is chosen
        // again. His name holds square brackets, which must be found and shown as typed.
        player.Hub.SelectPlayerStartGame(1);
        player.SetLevel(Level);
        player.Hero.namePVP = "[b]xyz";
        player.Hub.controlUpdatePlayerData.UpdatePlayerData();
        player.Game.Frames(3);
        player.Hub.SelectPlayerStartGame(0);
        player.EnterMenu();
        player.Game.Run(1);
        Enter();
        Search(typed);
        Assert.Equal((found, told), (Names(Duels.showFriendSearch), Duels.notHaveResult.Text));
        // The two must differ: the button to follow is there for strangers and missing for the own
        // hero.
        Assert.All(Rows(Duels.showFriendSearch), row => Assert.NotEqual(row.nameHero.Text == "[b]xyz", row.buttonSubcribe.Shown));
    }

    [Fact]
    public void Ten_are_followed_at_most_and_a_forgotten_one_is_gone_also_after_a_kill()
    {
        // Nine are followed already, so the first click makes ten and the second is refused with a
        // notice.
        Kept.listFollower = [.. Enumerable.Range(0, 9).Select(number => $"league{number}")];
        Enter();
        Search("lamp");
        var rows = Rows(Duels.showFriendSearch);
        rows[0].OnClickSubcribe();
        rows[1].OnClickSubcribe();
        Assert.Equal((10, true), (Kept.listFollower.Count, PopupManager.Instance.IsNotificationOpening()));
        player.Game.Keys("x");
        player.Game.Run(1);

        // One result is with somebody followed, the other with somebody who isn't. After the first
        // is forgotten, the second must still be known.
        ServerManager.Instance.ModuleFriend.UpdateResultToServer("league0", isWin: true);
        ServerManager.Instance.ModuleFriend.UpdateResultToServer("league99", isWin: false);
        player.Game.Run(0.5);
        player.Game.Keys("x x");
        Enter();
        Duels.ResultOnClick();
        player.Game.Run(1);
        var forgotten = Rows(Duels.showFriendResult)[0];
        Assert.Equal(("Pip Puddle", true, true), (forgotten.nameHero.Text, forgotten.notiNew.On, forgotten.buttonHide.Shown));
        forgotten.HideOnClick();
        player.Game.Press("Yes");
        player.Game.Run(1);
        Assert.DoesNotContain("Pip Puddle", Names(Duels.showFriendResult));

        // Starting again after a kill shows that the forgetting was stored and not just taken from
        // the window.
        player.ReturnKilled();
        player.EnterMenu();
        player.Game.Run(1);
        Assert.Equal(9, Kept.listFollower.Count);
        List<OpponentFightData> known = [];
        ServerManager.Instance.ModuleFriend.GetCurrentFightData((_, others) => known = others);
        player.Game.Run(0.5);
        // A defeat counts for the other side, so the score is 0 to 1.
        Assert.Equal(("league99", 0, 1), (Assert.Single(known).df.id, known[0].sc.win_1, known[0].sc.win_2));

        // The second time the clock was only wrong.
        foreach (var (days, scores) in ((int, int)[])[(7, 0), (-7, 1)])
        {
            // A week ahead the score is out of date and isn't returned. Back at the old time it is
            // there again, so being out of date must not delete it.
            player.Game.Later(TimeSpan.FromDays(days));
            ServerManager.Instance.ModuleFriend.GetCurrentFightData((_, others) => known = others);
            player.Game.Run(0.5);
            Assert.Equal(scores, known.Count);
        }
    }

    [Fact]
    public void Sixty_five_fill_three_pages_and_a_late_answer_to_another_name_is_dropped()
    {
        Enter();
        List<int> asked = [];
        Web.Answer(Routes.DuelSearch.Path, request =>
        {
            var page = int.Parse(request.Form!.First(field => field.Key == "pg").Value);
            asked.Add(page);
            // Pages count from 0: two of 30 and a last one of 5 make the 65 that are announced.
            List<DataPlayerInGamePlay> found = [.. Enumerable.Range(page * 30, page < 2 ? 30 : 5).Select(number => new DataPlayerInGamePlay { n = $"Number {number}" })];
            return Reply.Of(Records.Write(new SearchResult { er = Answer.Good, ct = 65, dt = Packed.Write(found) }));
        });
        Search("number");
        Assert.Equal(("30/65", false, true), StateOf());
        // The second press comes while the page is still on its way. Three presses in all lead to
        // just two more questions, for pages 1 and 2.
        Duels.Next();
        Duels.Next();
        player.Game.Run(1);
        Duels.Next();
        player.Game.Run(1);
        Assert.Equal(("65/65", true, false), StateOf());
        Assert.Equal([0, 1, 2], asked);
        Duels.Back();
        // The name changes before the game runs on, so the answer to Back belongs to a name no
        // longer asked for. The count stays empty and the search is offered again.
        Duels.nameSearch.Value = "other";
        player.Game.Run(1);
        Assert.Equal(("", true), (Duels.numberSearchResult.Text, Duels.buttonSearch.Shown));

        static (string, bool, bool) StateOf() => (Duels.numberSearchResult.Text, Duels.buttonBack.On, Duels.buttonNext.On);
    }

    [Fact]
    public void A_page_that_was_lost_on_its_way_is_asked_for_again()
    {
        Enter();
        List<string> asked = [];
        Web.Answer(Routes.DuelSearch.Path, request =>
        {
            asked.Add(request.Form!.First(field => field.Key == "pg").Value);
            // The second question fails. The next press must ask for page 1 once more instead of
            // skipping to page 2, which gives 0, 1, 1 and a count of 60.
            if (asked.Count == 2) return new() { Error = "gone" };
            List<DataPlayerInGamePlay> found = [.. Enumerable.Range(0, 30).Select(number => new DataPlayerInGamePlay { n = $"Number {number}" })];
            return Reply.Of(Records.Write(new SearchResult { er = Answer.Good, ct = 90, dt = Packed.Write(found) }));
        });
        Search("number");
        for (var press = 0; press < 2; press++)
        {
            Duels.Next();
            player.Game.Run(1);
        }
        Assert.Equal(["0", "1", "1"], asked);
        Assert.Equal("60/90", Duels.numberSearchResult.Text);
    }

    [Fact]
    public void Scores_that_never_came_are_asked_for_on_the_next_look()
    {
        Enter();
        ServerManager.Instance.ModuleFriend.UpdateResultToServer("league0", isWin: true);
        var config = Config.Instance;
        // Without the configuration the server can't be reached. The long run that follows lets
        // the question give up, so that the window tells of it.
        Config.Instance = null;
        Duels.ResultOnClick();
        player.Game.Run(40);
        Assert.Equal(UtilityGame.DisconnectServer, Duels.notFoundResult.Text);
        Config.Instance = config;
        // Leaving the tab and coming back counts as a new look. The failed one must not be kept as
        // an empty result.
        Duels.FightTabOnClick();
        Duels.ResultOnClick();
        player.Game.Run(1);
        Assert.Equal(("Pip Puddle", ""), (Names(Duels.showFriendResult), Duels.notFoundResult.Text));
    }

    /// <summary>Once, until somebody fights him again.</summary>
    [Fact]
    public void Who_was_fought_while_he_was_away_sees_a_dot()
    {
        (player.Hero.isPlayedDuel, player.Hero.isPlayedPVP, player.Hero.isPlayedLadder) = (true, true, true);
        // The same season as in the replies below, so that the time of the last fight alone
        // decides about the dot.
        Kept.lastSeason = 9;
        Kept.SetLastTimeBattle(player.Hero.GetPVPId(), new(Clock.Utc));
        Assert.False(IsMarkedAfter(-5));
        Assert.True(IsMarkedAfter(5));
        player.Game.Press("Rivals");
        player.Game.Run(1);
        Assert.True(Menu.controlUIArenaMode!.friendMode.noti!.On);
        // The dot was seen in the menu but the duel window wasn't opened, so it must still be
        // there.
        Assert.True(IsMarkedAfter(5));
        player.Game.Later(TimeSpan.FromMinutes(10));
        player.EnterMenu();
        Enter();
        // Ten minutes on, five minutes ago is about the same moment as five minutes ahead was
        // before. The window has been opened since, so that fight is no longer news.
        Assert.False(IsMarkedAfter(-5));

        bool IsMarkedAfter(int minutes)
        {
            var last = UtilityGame.ConvertTimeToString(Clock.Utc.AddMinutes(minutes));
            Web.Answer(Routes.DuelNews.Path, Reply.Of(Records.Write(new TimeDuel { er = Answer.Good, ss = 9, ti = last })));
            player.EnterMenu();
            player.Game.Run(2);
            return Dots.Reasons[ArenaMode].Any(reason => reason());
        }
    }

    [Fact]
    public void Scores_begin_anew_while_the_window_is_open()
    {
        List<DateTime> ends = [];
        Web.Answer(Routes.DuelReset.Path, _ =>
        {
            // The first period ends after 10 seconds, later ones after 604,800, which is seven
            // days.
            ends.Add(Clock.Utc.AddSeconds(ends.Count == 0 ? 10 : 604_800));
            return Reply.Of(Records.Write(new TimeDuel { er = Answer.Good, ti = UtilityGame.ConvertTimeToString(ends[^1]) }));
        });
        Kept.listFollower = ["league0"];
        ServerManager.Instance.ModuleFriend.UpdateResultToServer("league0", isWin: true);
        Enter();
        Duels.ResultOnClick();
        player.Game.Run(1);
        Assert.StartsWith("New scores in 00:00:0", Duels.timeReset.Text);
        // The clock moves by seconds, not by a week, so the score is taken away on the server by
        // hand. The open window shows it until it asks again.
        ServerManager.Instance.ModuleFriend.HideOther("league0");
        // Twelve seconds lead past the end, and the window must ask for the new one once, not over
        // and over.
        player.Game.Run(12);
        Assert.Equal(2, ends.Count);
        Assert.StartsWith("New scores in 6 d 23:59:", Duels.timeReset.Text);
        Assert.EndsWith("0 [FFFFFFFF]: [FFA1A1FF]0", Rows(Duels.showFriendResult)[0].resultFight.Text);
    }

    [Fact]
    public void A_hero_on_trial_is_nobodys()
    {
        List<string> told = [];
        player.Hub.isTryingHero = true;
        ServerManager.Instance.ModuleFriend.GetListByName("", "lamp", 0, (_, _, _) => told.Add("names"));
        ServerManager.Instance.ModuleFriend.UpdateResultToServer("league0", true, _ => told.Add("result"));
        ServerManager.Instance.ModuleFriend.GetTimeReset((_, _) => told.Add("reset"));
        // The trial ends before the game runs on, so what counts is the state in which the
        // question was put. Names and results stay unanswered; the time of the reset belongs to no
        // hero and is told.
        player.Hub.isTryingHero = false;
        player.Game.Run(1);
        Assert.Equal(["reset"], told);
    }

    /// <summary>Whoever asked hears of it, once, and the window says why it is empty.</summary>
    [Theory]
    [InlineData("")]
    [InlineData("""{"er":200,"dt":"AAAA""")]
    [InlineData("""{"er":504}""")]
    [InlineData("""{"er":200,"dt":"no packed text"}""")]
    public void Without_a_good_answer_nothing_waits_for_ever(string reply)
    {
        Kept.listFollower = ["league0"];
        Enter();
        // From here all routes give the same bad reply: nothing at all, text that breaks off, an
        // error code, or a good code with contents that can't be unpacked.
        foreach (var route in Routes.All) Web.Answer(route.Path, Reply.Of(reply));
        Search("lamp");
        Assert.Equal((0, false), (Rows(Duels.showFriendSearch).Length, Duels.notHaveResult.Text == ""));
        var server = ServerManager.Instance.ModuleFriend;
        List<ErrorCode> told = [];
        server.GetCurrentFightData((code, _) => told.Add(code));
        server.GetListOpponentDataByListId([], (code, _) => told.Add(code));
        server.GetScoreCurrentById("a", "b", (code, _) => told.Add(code));
        server.UpdateResultToServer("b", true, told.Add);
        server.HideOther("b", told.Add);
        server.GetTimeReset((code, _) => told.Add(code));
        // A second question of this kind replaces the first, whose callback must not be called any
        // more.
        server.GetTimeLastBattle("a", (_, _) => Assert.Fail("Another question has come."));
        server.GetTimeLastBattle("a", (code, _) => told.Add(code));
        player.Game.Run(40);
        // Eight questions were put and one was replaced, so seven answers are due. A lost or a
        // doubled one would change the count.
        Assert.Equal(8 - 1, told.Count);
    }
}
