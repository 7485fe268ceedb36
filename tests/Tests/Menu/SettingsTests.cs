/// <summary>What the player sets holds at once, and at the next start; and what his record says.</summary>
public class SettingsTests
{
    static ControlUISetting Settings => SceneMainMenu.Instance.controlsUI.controlUISetting!;

    /// <summary>
    /// Languages are initialised before the menu loads, and the window opens only after the menu
    /// has run for half a second. Tests that must prepare something first pass None and open the
    /// window themselves. The caller disposes of the player.
    /// </summary>
    static Player At(TypeWindowInMainMenu window)
    {
        var player = new Player();
        LanguageManager.Instance.InitLanguage();
        player.Game.Load("mainMenu");
        player.Game.Run(0.5);
        Navigator.OpenPopupAndKeepParent(window);
        return player;
    }

    [Fact]
    public void Fewer_pictures_a_second_hold_at_once_and_later()
    {
        using var player = At(TypeWindowInMainMenu.Setting);
        player.Game.Run(0.5);
        // Each tap goes one step down by ten, and after 20 it turns round to 60. The sixth tap
        // leaves 50, which is the value that must still hold after the return.
        foreach (var next in (int[])[50, 40, 30, 20, 60, 50])
        {
            player.Game.Tap(Settings.btnQuality.Get<Widget>()!);
            Assert.Equal((next, $"{next}"), (Application.Current.Host.FrameRate, Settings.btnQuality.txtQuality.Text));
        }
        player.Return();
        // Both are compared, as the saved number alone wouldn't show that the host was given it
        // again.
        Assert.Equal((50, 50), (Application.Current.Host.FrameRate, player.Hub.Quality));
    }

    /// <summary>
    /// One row taps the full screen switch and expects a click; the other taps the quality button,
    /// which is turned off, and expects the sound of a refusal.
    /// </summary>
    [Theory]
    [InlineData(true, "ClickButton")]
    [InlineData(false, "Deined")]
    public void A_switch_is_heard_and_so_is_a_grey_button(bool isSwitch, string sound)
    {
        using var player = At(TypeWindowInMainMenu.Setting);
        player.Game.Run(0.5);
        Settings.btnQuality.Get<Button>()!.On = false;
        var ears = new Ears("Sounds/" + sound);
        // The cast gives both branches the common type Component, on which Get can then be called.
        player.Game.Tap((isSwitch ? Settings.btnFullScreen : (Component)Settings.btnQuality).Get<Widget>()!);
        Assert.True(ears.Hear());
    }

    /// <summary>
    /// Exactly one of fight and player is created, and a using on null does nothing. The same check
    /// thus runs on the settings in the menu and on those of a paused fight.
    /// </summary>
    [Theory, InlineData(false), InlineData(true)]
    public void Who_sets_by_keys_how_loud_effects_are_hears_it(bool inFight)
    {
        using var fight = inFight ? new StageFight() : null;
        using var player = inFight ? null : At(TypeWindowInMainMenu.Setting);
        var game = (fight?.Player ?? player!).Game;
        // In a fight the volumes are reached through the pause, so it is opened before any key is
        // sent.
        fight?.Battle.PauseGame();
        game.Run(2);
        var ears = new Ears("Sounds/ClickButton");
        // Moving to the row of the effects must be silent: only the change itself may click. The
        // way there is up in the pause and down in the menu, hence the two keys.
        game.Keys(inFight ? "^" : "v");
        Assert.False(ears.Hear());
        game.Keys("<");
        Assert.True(ears.Hear());
    }

    [Fact]
    public void Volumes_switches_and_the_whole_screen_follow_the_keys()
    {
        // The time for automatic play has to be there before the settings open. Without it
        // autoMode is off, as What_has_no_effect_is_not_to_be_set shows, and the last row couldn't
        // be reached.
        using var player = At(TypeWindowInMainMenu.None);
        player.Ledger.TotalTimeAuto = 60;
        Navigator.OpenPopupAndKeepParent(TypeWindowInMainMenu.Setting);
        var (host, sounds) = (Application.Current.Host, SoundManager.Instance);
        player.Game.Run(0.5);
        var before = sounds.GetAudioBGM();
        // Two steps down for the music, one row further one step down for the effects, then two
        // rows on to the full screen switch, which "!" presses. The order of the rows is part of
        // what is checked.
        player.Game.Keys("< < v < v v !");
        Assert.True(sounds.GetAudioBGM() < before && sounds.GetAudioSE() < sounds.GetAudioMaxVol());
        Assert.True(host.FullScreen);
        // Here the host changes by itself, and the switch has to follow. False comes first because
        // the keys have just turned it on; true comes last and is what the reopened window must
        // show.
        foreach (var full in (bool[])[false, true])
        {
            host.FullScreen = full;
            player.Game.Run(0.1);
            Assert.Equal((full, full), (host.FullScreen, Settings.btnFullScreen.Value));
        }
        player.Game.Keys("v !");
        Assert.False(player.Hub.IsEnableAutoButton);
        // The window is closed and opened again, so the two values at the end can't be leftovers
        // of the keys but have to be read anew.
        Navigator.BackGlobalWindow();
        player.Game.Run(0.5);
        Navigator.OpenPopupAndKeepParent(TypeWindowInMainMenu.Setting);
        Assert.Equal((true, false), (Settings.btnFullScreen.Value, Settings.btnAutoMode.Value));
    }

    [Fact]
    public void What_has_no_effect_is_not_to_be_set()
    {
        using var player = At(TypeWindowInMainMenu.Setting);
        player.Game.Run(0.5);
        // The language button is compared with the number of supported languages instead of a
        // fixed value, so the check holds with one language as well as with several.
        Assert.Equal((false, LanguageManager.Instance.LanguageSupported.Count > 1), (Settings.autoMode.On, Settings.btnLanguage.On));
    }

    /// <summary>What is pressed after the sign of the attack's key, and what works attack and dash then.</summary>
    [Theory]
    [InlineData("X", "X", "K")]
    [InlineData("K", "J", "K")]
    [InlineData("K K", "K", "J")]
    [InlineData("K X", "X", "K")]
    [InlineData("Escape X", "J", "K")]
    [InlineData("PadEast", "J", "K")]
    public void The_player_presses_the_key_that_he_likes(string pressed, string attack, string dash)
    {
        using var player = At(TypeWindowInMainMenu.Setting);
        var input = player.Game.Application.Input;
        // Fixed bindings, one control a line with its keys behind it, so that the expected letters
        // don't depend on the defaults.
        input.Bindings = new("Attack J PadWest\nDash K PadEast\nBack Escape");
        player.Game.Run(0.5);
        // The tap on the sign for Attack makes it wait for a key; the keys below are sent only
        // after that.
        player.Game.Tap(Settings.Object.AllBelow<ChosenKey>().Find(static key => key.control == "Attack")!.Get<Widget>()!);
        // K belongs to Dash, so Attack takes it and Dash gets J in exchange. An X after that goes
        // to Attack and Dash has K again. Escape leaves both as they were, and the X behind it
        // changes nothing; PadEast is no key and doesn't alter them either.
        foreach (var key in pressed.Split(' '))
        {
            input.KeyDown(key);
            input.KeyUp(key);
            player.Game.Frames(2);
        }
        // The third value matters for Escape, which is also bound to Back: it may end the choice
        // but must not close the settings.
        Assert.Equal((attack, dash, true), (input.Bindings.KeyOf("Attack"), input.Bindings.KeyOf("Dash"), Settings.IsOpened));
    }

    /// <summary>"Space" is a word of the game, too.</summary>
    [Fact]
    public void Keys_are_called_the_same_in_another_language()
    {
        using var player = At(TypeWindowInMainMenu.Setting);
        player.Game.Run(0.5);
        LanguageManager.Instance.SetLanguage(LanguageType.German);
        Assert.Contains(Settings.Object.AllBelow<KeyCap>(), static key => key.name.Text == "Space");
    }

    /// <summary>
    /// "No" has to lead back to the open settings, from where the same question can be asked again;
    /// only "Yes" makes the application quit.
    /// </summary>
    [Fact]
    public void Whoever_stays_finds_the_settings_again()
    {
        using var player = At(TypeWindowInMainMenu.Setting);
        player.Game.Press("Quit game");
        player.Game.Press("No");
        player.Game.Run(0.5);
        Assert.True(Settings.IsOpened);
        player.Game.Press("Quit game");
        player.Game.Press("Yes");
        Assert.True(player.Game.Application.Quitting);
    }

    /// <summary>The menu begins anew, and what is read meanwhile is in the new language already.</summary>
    [Fact]
    public void Another_language_is_spoken_at_once()
    {
        using var player = At(TypeWindowInMainMenu.Setting);
        var german = new LanguageData { language = LanguageType.German };
        // All ten tips, tip_0 to tip_9, get the same text, so it doesn't matter which one the
        // loading screen picks.
        german.SetData(new TextAsset("test", string.Join('\n', Enumerable.Range(0, 10).Select(tip => $"tip_{tip}\tSpring!"))));
        LanguageManager.Instance.languageData.Add(german);
        player.Hub.isFirstGame = false;
        SceneMainMenu.Instance.controlsUI.TurnOnLoading();
        Settings.OpenLanguage();
        PopupManager.Instance.popupLanguage!.SetLanguage(LanguageType.German);
        player.Game.Run(0.5);
        player.Game.Press("Yes");
        // The tip is read as soon as the loading scene is there, before the menu can replace it.
        player.Game.RunUntil(() => Scenes.Current == "loadingScene", 1);
        Assert.Equal("Spring!", Scenes.Find<ControlUILoading>()!.lbTip.Text);
    }

    [Fact]
    public void Who_chooses_the_language_that_stood_in_for_his_own_keeps_it()
    {
        using var player = At(TypeWindowInMainMenu.Setting);
        // With the mark deleted, the language counts as not chosen. Picking English must set the
        // mark again, yet leave the player in the menu instead of loading it anew.
        Preferences.Delete("IsSelectedLanguage");
        Settings.OpenLanguage();
        PopupManager.Instance.popupLanguage!.SetLanguage(LanguageType.English);
        Assert.True(LanguageManager.Instance.IsSelectedLanguage);
        Assert.Equal("mainMenu", Scenes.Current);
    }

    /// <summary>Stages as they were won: difficulty, land, stage.</summary>
    [Theory]
    [InlineData("1-1 Normal", 0)]
    [InlineData("1-3 Normal", 6, "Normal 0 2", "Normal 0 0")]
    [InlineData("2-5 Hell", 9, "Normal 1 14", "Hell 1 4", "Normal 0 0")]
    [InlineData("3-10 Hard", 6, "Hard 2 9", "Hell 0 3")]
    public void The_furthest_stage_is_on_record(string furthest, int stars, params string[] won)
    {
        using var player = At(TypeWindowInMainMenu.None);
        // Land and stage count from zero: "Hell 1 4" is shown as 2-5 Hell, and it goes before
        // "Normal 1 14". Each win brings three stars, so three wins make 9. An empty list leaves
        // 1-1 Normal and a dash for the stars.
        foreach (var stage in won)
            if (stage.Split(' ') is [var difficulty, var land, var number])
                MapLevelManager.Instance.DoneLevelStateGame(Enum.Parse<TypeLevelMap>(difficulty), int.Parse(land), int.Parse(number), 3, 60, 60, 0, 0);
        Navigator.OpenPopupAndKeepParent(TypeWindowInMainMenu.PersonalRecord);
        var record = SceneMainMenu.Instance.controlsUI.controlPersonalRecord!;
        Assert.Contains(furthest, record.highestMap.sentence.Text);
        if (stars == 0) Assert.Equal("-", record.starsGot.sentence.Text);
        else Assert.Contains($"{stars}", record.starsGot.sentence.Text);
    }
}
