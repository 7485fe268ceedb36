/// <summary>
/// Plays through the title screen, from loading the services to the prompt and on into the game.
/// Start loads loadingMenu with bare scenes as destinations, and most tests then step UntilPrompt
/// frames before they tap or press a key. Game.Restart followed by loading loadingMenu again stands
/// for a later launch, in which saved data still counts. The remaining tests cover what can come
/// between: version notices, popups, a failing service, the quit question and a broken save.
/// </summary>
public class StartTests
{
    /// <summary>
    /// Counted in frames from the loading of loadingMenu. The first test holds it exact: after 36
    /// frames the prompt is still hidden, after 37 it shows. A change in the number of loading
    /// steps moves this value.
    /// </summary>
    const int UntilPrompt = 37;

    static Headless Start(params (string, Func<SceneObject>)[] others)
    {
        // Further entries let a test put its own version of a service in place, as the one with
        // the failing AchievementManager does.
        Inline scenes = new([("Scenes/SelectCharacter", () => new SceneObject("heroes")), ("Scenes/gameplayHeroTryingMode", () => new SceneObject("trial")), .. others]);
        var game = Headless.Start(1, [scenes, .. GameContent.Sources]);
        game.Load("loadingMenu");
        return game;
    }

    /// <summary>
    /// Looked up anew on each use, because a restart or a reload replaces the screen. It may be
    /// used only while loadingMenu is the current scene.
    /// </summary>
    static ControlUILoadingScene Screen => Scenes.Find<ControlUILoadingScene>()!;

    static void Tap(Headless game) => game.Tap(Screen.panelTab.Object.Below<TapArea>()!.Get<Widget>()!);

    [Fact]
    public void The_prompt_comes_when_all_services_are_up()
    {
        using var game = Start();
        Assert.Equal((true, 0, false), (Screen.loading.Object.On, Screen.loading.Value, Screen.panelTab.Object.On));
        game.Frames(27);
        // Progress is checked on the way as well, so a bar that jumps straight to its end fails.
        Assert.Equal(0.75f, Screen.loading.Value, 0.001f);
        // 27 frames have passed, and these 9 make 36, one short of the prompt.
        game.Frames(UntilPrompt - 28);
        Assert.False(Screen.panelTab.Object.On);
        game.Frames(1);
        Assert.Equal((false, true), (Screen.loading.Object.On, Screen.panelTab.Object.On));
        Assert.Equal(LanguageType.English, Localize.CurrentLanguage);
        Assert.True(SoundManager.Instance.audioPlayBgm.Playing);
    }

    [Fact]
    public void It_speaks_the_players_language_while_it_loads()
    {
        using var game = Start();
        game.Frames(UntilPrompt);
        LanguageManager.Instance.SetLanguage(LanguageType.German);
        game.Restart();
        game.Load("loadingMenu");
        // Checked before any frame runs: the chosen language must be restored from the save early
        // enough for the first text on the screen.
        Assert.Equal("Die Laternen werden angezündet …", Screen.loading.Object.Below<Label>()!.Text);
    }

    [Fact]
    public void The_first_tap_leads_into_a_battle_and_later_ones_to_the_heroes()
    {
        using var game = Start();
        game.Frames(UntilPrompt);
        Tap(game);
        game.Run(3);
        // The very first start goes to a trial fight and sets both flags. After the restart the
        // same prompt leads to SelectCharacter, with isTryingHero off again.
        Assert.Equal(("gameplayHeroTryingMode", true, true), (Scenes.Current, Hub.isTryingHero, DataSceneManager.Instance.isTutorialTryHero));
        game.Restart();
        game.Load("loadingMenu");
        game.Frames(UntilPrompt);
        // The second start uses the confirm control in place of the pointer, so both ways past the
        // prompt are covered.
        Controls.Tap(Controls.Confirm);
        game.Run(3);
        Assert.Equal(("SelectCharacter", false), (Scenes.Current, Hub.isTryingHero));
        game.Restart();
        game.Load("loadingMenu");
        game.Frames(UntilPrompt);
        // The count has to survive restarts, and it reads 2 during the third start.
        Assert.Equal(2, Hub.dataAccount!.userTrackingData.SessionPlay);
    }

    [Fact]
    public void A_tap_at_the_foot_of_the_title_begins_the_game_too()
    {
        using var game = Start();
        game.Run(2);
        // Uses raw pointer events at a point instead of the Tap helper, so whatever lies at that
        // spot of the screen decides the result.
        game.Application.Input.PointerDown(Input.Mouse, -600, -350);
        game.Application.Input.PointerUp(Input.Mouse, -600, -350);
        game.Run(3);
        Assert.Equal("gameplayHeroTryingMode", Scenes.Current);
    }

    [Theory]
    [InlineData("G", true)]
    [InlineData("Space", true)]
    [InlineData("LeftAlt", false)]
    [InlineData("Escape", false)]
    public void Any_key_begins_the_game(string key, bool begins)
    {
        using var game = Start();
        // One action and its key stand on each line. Space is bound to Jump and still begins the
        // game, while Escape, bound to Back, does not. LeftAlt is bound to nothing and is ignored
        // too.
        game.Application.Input.Bindings = new("Jump Space\nBack Escape");
        game.Frames(UntilPrompt);
        game.Application.Input.KeyDown(key);
        game.Run(3);
        Assert.Equal(begins ? "gameplayHeroTryingMode" : "loadingMenu", Scenes.Current);
    }

    /// <summary>Before the first fight, and only while no hero is here.</summary>
    [Fact]
    public void Who_has_heroes_elsewhere_fetches_them_from_the_title()
    {
        using var game = Start();
        game.Application.Input.Bindings = new("New N");
        game.Frames(UntilPrompt);
        // With the binding N belongs to New, so it opens the FetchCopy window and must not count
        // as the "any key" that begins the game.
        game.Application.Input.KeyDown("N");
        game.Run(1);
        Assert.Equal((true, "loadingMenu"), (PopupManager.Instance.GetPoup<FetchCopyCard>(PopupType.FetchCopy)!.IsOpen, Scenes.Current));
        // One hero is enough to hide the offer on the next start, while the prompt itself still
        // comes.
        Hub.CreateHero(0, "Rowan");
        game.Restart();
        game.Load("loadingMenu");
        game.Frames(UntilPrompt);
        Assert.Equal((true, false), (Screen.panelTab.Object.On, Screen.elsewhere.On));
    }

    [Fact]
    public void A_service_that_fails_stops_only_itself()
    {
        // The factory throws while the service is being made. The prompt must still come in the
        // usual 37 frames, so the failed step may neither stop nor delay the others.
        using var game = Start(("Managers/AchievementManager", () => throw new InvalidOperationException("no achievements")));
        game.Expect("no achievements");
        game.Frames(UntilPrompt);
        Assert.True(Screen.panelTab.Object.On);
    }

    [Fact]
    public void The_start_can_run_again()
    {
        using var game = Start();
        game.Frames(UntilPrompt);
        SceneController.Instance.LoadScence(NameScene.loadingMenu, true);
        // Waiting for loadingScene first matters: loadingMenu is still current at this point, so
        // the second wait alone would end at once without any reload.
        game.RunUntil(() => Scenes.Current == "loadingScene", 1);
        game.RunUntil(() => Scenes.Current == "loadingMenu", 3);
        game.Frames(UntilPrompt);
        Assert.True(Screen.panelTab.Object.On);
    }

    [Theory]
    [InlineData("1.0.1", true)]
    [InlineData("1.0.0", false)]
    public void An_old_version_says_so(string newest, bool isOld)
    {
        using var game = Start();
        // Set before the prompt, while the screen is still loading. "1.0.1" becomes 10001 and
        // counts as newer than the running game, whereas "1.0.0" becomes 10000 and does not.
        Preferences.Set("Key_Should_Update_Ver", UtilityGame.ConvertVersionToNumber(newest));
        game.Frames(UntilPrompt);
        var window = Scenes.Find<VersionRequired>()!;
        Assert.Equal(isOld, window.panel.IsOpen);
        window.Close();
        Assert.False(window.panel.IsOpen);
    }

    /// <summary>The player may be offline now, or have another server.</summary>
    [Theory]
    [InlineData("""{"er":200,"fv":90000,"cv":90000}""", true, true)]
    [InlineData("""{"er":200,"fv":0,"cv":90000}""", true, false)]
    [InlineData("""{"er":200}""", false, false)]
    [InlineData("", true, false)]
    public void Only_a_server_that_insists_keeps_an_old_version_out(string answer, bool tells, bool keepsOut)
    {
        using var game = Start();
        game.Frames(UntilPrompt / 2);
        // An empty answer plays the unreachable server, and so does a request without form fields.
        // With fv at 90000 the window cannot be closed; with only cv that high it tells and lets
        // go.
        Web.Answer(Routes.Version.Path, request => answer != "" && request.Form?.Count > 0 ? Reply.Of(answer) : Reply.Failed("Nobody is there."));
        // A demand remembered from earlier must not lock anyone out by itself. Offline it still
        // shows the window, which can be closed, and a server that answers without fv and cv
        // overrules it altogether.
        Preferences.Set("Key_Force_Update_Ver", 90000);
        // 18 frames have gone by, and these 22 bring the total to 40, a little past the prompt, so
        // that the answer has arrived.
        game.Frames(UntilPrompt / 2 + 4);
        var window = Scenes.Find<VersionRequired>()!;
        Assert.Equal(tells, window.panel.IsOpen);
        window.Close();
        Assert.Equal(keepsOut, window.panel.IsOpen);
    }

    [Fact]
    public void Keys_never_reach_the_prompt_below_a_window()
    {
        using var game = Start();
        game.Frames(UntilPrompt);
        PopupManager.Instance.OpenSelectLanguagePopup();
        game.Run(1);
        // The window takes the key. If it also reached the prompt below, the scene would change.
        Controls.Tap(Controls.Confirm);
        game.Run(1);
        Assert.Equal(("loadingMenu", LanguageType.English), (Scenes.Current, Localize.CurrentLanguage));
    }

    [Fact]
    public void The_welcome_leads_to_the_heroes()
    {
        using var game = Start();
        game.Frames(UntilPrompt);
        Screen.OpenWellComePopUp();
        game.Run(1);
        Controls.Tap(Controls.Confirm);
        game.Run(3);
        // The welcome goes to SelectCharacter even on a first start, where a tap on the prompt
        // would lead to the trial fight.
        Assert.Equal("SelectCharacter", Scenes.Current);
    }

    [Fact]
    public void Escape_asks_before_the_game_ends()
    {
        using var game = Start();
        // Pressed during loading, and the question is there by the time the prompt is due.
        Controls.Tap(Controls.Back);
        game.Frames(UntilPrompt);
        Assert.Equal(UtilityGame.NotiQuitGame, PopupManager.Instance.controlNotification.txtDes.Text);
        // Confirming straight away keeps the game open, so the choice marked at first is to stay.
        // Quitting takes a step to the right first.
        Controls.Tap(Controls.Confirm);
        game.Run(1);
        Assert.Equal((false, false), (game.Application.Quitting, PopupManager.Instance.controlNotification.IsOpen));

        Controls.Tap(Controls.Back);
        game.Run(1);
        Controls.Tap(Controls.Right);
        Controls.Tap(Controls.Confirm);
        game.Frames(2);
        Assert.True(game.Application.Quitting);
    }

    [Fact]
    public void A_damaged_save_on_a_full_disk_is_told_as_two_troubles_and_leaving_is_questioned()
    {
        var folder = Directory.CreateTempSubdirectory("start");
        var save = Path.Combine(folder.FullName, "save");
        File.WriteAllText(save, "no save");
        // A directory with the name of the next save file makes each write fail, which plays the
        // full disk without filling one.
        var inTheWay = Directory.CreateDirectory(save + ".next");
        // A block instead of a using declaration, so that the game is disposed before the folder
        // is deleted below.
        using (var game = new Application(new Host { Content = GameContent.Sources, SaveFile = save }))
        {
            Scenes.Load("loadingMenu");
            Step(60);
            var notice = PopupManager.Instance.controlNotification;
            Assert.Equal((true, Localize.Text("notification_save_lost")), (notice.IsOpen, notice.txtDes.Text));
            // Both troubles share one notice and come one after the other, the second only once
            // the first is closed.
            notice.Close();
            Step(60);
            Assert.Equal((true, Localize.Text("notification_unsaved")), (notice.IsOpen, notice.txtDes.Text));
            notice.Close();
            Step(60);
            // Saving is still impossible here, yet the closed notice does not come back.
            Assert.False(notice.IsOpen);

            PopupManager.Instance.AskToQuit();
            // While progress cannot be written, the quit question itself warns of it.
            Assert.Equal(Localize.Text("noti_quit_unsaved"), notice.txtDes.Text);
            notice.Close();
            // With the way clear, a save succeeds within the next 180 frames, and the quit
            // question returns to its usual text.
            inTheWay.Delete();
            Step(180);
            PopupManager.Instance.AskToQuit();
            Assert.Equal(UtilityGame.NotiQuitGame, notice.txtDes.Text);

            void Step(int frames)
            {
                for (var i = 0; i < frames; i++) game.Step();
            }
        }
        folder.Delete(recursive: true);
    }

    [Fact]
    public void Settings_come_before_the_first_fight()
    {
        using var game = Start();
        game.Frames(UntilPrompt);
        game.Press("Settings");
        game.Press("Language");
        // Two windows were opened, and after two presses none is left. The tap that follows must
        // then reach the prompt as if nothing had been opened.
        game.Keys("x x");
        Assert.Equal(TypeWindowInMainMenu.None, Navigator.currentWindow);
        game.Run(1);
        Tap(game);
        game.Run(3);
        Assert.Equal("gameplayHeroTryingMode", Scenes.Current);
    }
}
