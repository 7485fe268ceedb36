/// <summary>What players see over a battle while it goes on.</summary>
public class BattleScreenTests : OverBattle
{
    /// <summary>
    /// Makes a monster with just enough to be announced: its flags and a health of 1000. The health
    /// is filled before the bar is asked for, so the bar starts full. Callers lower Hp on the
    /// monster they get back to drive the bar.
    /// </summary>
    EnemyController Monster(bool isBoss, bool isSpecial)
    {
        var monster = new EnemyController { isBoss = isBoss, isSpecial = isSpecial, id = 1 };
        new SceneObject("Monster").With(monster).MoveTo(null);
        monster.stat = new StatEnemyController(monster) { health = new Health(monster, 1000, 0) };
        monster.stat.SetFullHp();
        Over.ShowWarning(monster);
        Over.ShowProcessHp(monster);
        game.Frames(1);
        return monster;
    }

    [Theory]
    [InlineData(false, false, "way")]
    [InlineData(true, false, "warningBoss bar x1")]
    [InlineData(false, true, "warningSpecial bar x0.8")]
    [InlineData(true, true, "way")]
    public void The_boss_and_the_strong_are_announced_and_get_a_bar(bool isBoss, bool isSpecial, string expected)
    {
        // The two flags exclude each other here: a monster with both is treated like one with
        // neither, and the way with its marks stays in view. A special one gets the bar at 0.8 of
        // its size.
        Monster(isBoss, isSpecial);
        List<string> seen = [];
        if (Over.warningBoss.Shown) seen.Add("warningBoss");
        if (Over.warningSpecial!.Shown) seen.Add("warningSpecial");
        // Written without regard to the machine's culture, so that 0.8 has a point and not a
        // comma.
        if (Over.processBossHp.Shown) seen.Add(FormattableString.Invariant($"bar x{Over.processBossHp.Object.Scale.X}"));
        if (Over.controlCheckPoint.Object.Shown) seen.Add("way");
        Assert.Equal(expected, string.Join(' ', seen));
        game.Run(2.1);
        Assert.False(Over.warningBoss.Shown || Over.warningSpecial.Shown);
    }

    /// <summary>What stands over a fight neither pops up nor is cut off.</summary>
    [Fact]
    public void Signs_over_a_fight_come_and_go_softly()
    {
        SceneObject[] signs = [Over.goNext, Over.comboHit.bgLayer!, Over.imgWind!.Object.Parent!];
        // Switches all three signs the same way, lets the time pass and gives their alphas, with 0
        // for a sign that is hidden. The combo has no switch of its own: 3 hits bring it and 0
        // hits end it.
        float[] Seen(bool on, double after)
        {
            Battle.SetGoNext(on);
            Over.OnComboHited(on ? 3 : 0);
            Over.ShowWind(on);
            game.Run(after);
            return [.. signs.Select(static sign => sign.Shown ? sign.Get<Widget>()!.Alpha : 0)];
        }

        // One frame after the change a sign must be on its way, neither at its old value nor
        // already at the new one. The next call repeats the same state, which must let the fade
        // run on to its end.
        Assert.All(Seen(true, 1 / 60.0), static alpha => Assert.InRange(alpha, 0.05f, 0.95f));
        Assert.Equal([1, 1, 1], Seen(true, 1));
        Assert.All(Seen(false, 1 / 60.0), static alpha => Assert.InRange(alpha, 0.05f, 0.95f));
        Assert.Equal([0, 0, 0], Seen(false, 1));
    }

    /// <summary>The rider has lost his horse, and goes on as the same boss.</summary>
    [Fact]
    public void A_boss_who_goes_on_without_his_horse_is_not_announced_again()
    {
        var rider = Monster(true, false);
        // The first warning has to be over before the change, or it could not be told from a
        // second one.
        game.Run(2.1);
        // The event announces the change with the same monster, so the warning that follows must
        // be left out while the bar stays.
        rider.PostEvent(EventID.ChangeHero, rider);
        Over.ShowWarning(rider);
        Assert.Equal((false, true), (Over.warningBoss.Shown, Over.processBossHp.Shown));
    }

    [Fact]
    public void The_bar_follows_its_boss_and_makes_way_when_he_falls()
    {
        var boss = Monster(true, false);
        boss.stat.health.Hp = 400;
        // Read without a frame in between: 400 of 1000 is 0.4 as soon as the health changes. The
        // fall, below, is given one frame to hide the bar and bring back the way.
        Assert.Equal(0.4f, Over.processBossHp.sldBossHp.Value);
        boss.stat.health.Hp = 0;
        game.Frames(1);
        Assert.False(Over.processBossHp.Shown);
        Assert.True(Over.controlCheckPoint.Shown);
    }

    [Fact]
    public void The_hero_walks_from_mark_to_mark()
    {
        var way = Over.controlCheckPoint;
        Assert.Equal(3, way.objPoint.Count(mark => mark.On));
        Battle.SetCheckPointPlayer(0);
        game.Run(3);
        // The check points count from 0, so the first of three marks lies at 1/3 and the last,
        // number 2, at 3/3. A little beyond the mark is allowed here.
        Assert.InRange(way.sdCheckPoint.Value, 1 / 3f, 0.36f);
        // A boss hides the way; it goes on behind him.
        var boss = Monster(true, false);
        // The hero reaches the last mark while the bar covers the way. Once the boss has fallen,
        // the slider must show that progress too and not stay where it was hidden.
        Battle.SetCheckPointPlayer(2);
        boss.stat.health.Hp = 0;
        game.Run(4);
        Assert.Equal(1, way.sdCheckPoint.Value);
    }

    [Fact]
    public void Blows_are_counted_until_they_stop()
    {
        // The event carries the total so far and not an increase, so the text ends at 3 and not at
        // 6. A total of 0 ends the combo, and the text gets 0.3 seconds to go.
        foreach (var total in (int[])[1, 2, 3]) Battle.PostEvent(EventID.ComboHit, total);
        Assert.True(Over.txtCombo.Shown);
        Assert.Equal("3", Over.txtCombo.Text);
        Battle.PostEvent(EventID.ComboHit, 0);
        game.Run(0.3);
        Assert.False(Over.txtCombo.Shown);
    }

    [Fact]
    public void Clock_level_and_time_for_automatic_play_are_written_as_players_read_them()
    {
        Assert.Equal("02:30", Over.txtTime.Text);
        Over.SetTimeOverState(5, 9);
        // Levels count from 0 in the code and from 1 on the screen.
        Battle.SetLevelPlayer(0, false);
        Ledger.TotalTimeAuto = 245;
        // The argument is the time already used: 245 - 120 leaves 125 seconds, which is 02:05.
        // With 1000 more is used than there is, and the text stops at 00:00 instead of going below
        // it.
        Over.ShowAutoRemainingTime(120);
        Assert.Equal(("05:09", "1", "02:05"), (Over.txtTime.Text, Over.txtLevel.Text, Over.timeAutoRemaining!.Text));
        Over.ShowAutoRemainingTime(1000);
        Assert.Equal("00:00", Over.timeAutoRemaining.Text);
    }

    [Fact]
    public void The_pause_holds_the_battle_and_the_hero()
    {
        game.Keys("x");
        Assert.True(Over.dialogSetting.IsOpen && Controls.Locked);
        Assert.Equal(0, Clock.Scale);
        game.Keys("x");
        Assert.False(Over.dialogSetting.IsOpen || Controls.Locked);
        Assert.Equal(1, Clock.Scale);
        game.Run(0.5);
        // Finds the button by the picture on its face, as there is no caption by which it could be
        // pressed. This checks the way by pointer, after the way by key above.
        game.Tap(Scenes.FindAll<Button>().Find(button => button.Object.AllBelow<Picture>().Exists(face => face.Sprite == "pause"))!.Get<Widget>()!);
        game.Frames(2);
        Assert.True(Over.dialogSetting.IsOpen);
        game.Press("Go on");
        game.Frames(2);
        Assert.False(Over.dialogSetting.IsOpen);
    }

    [Fact]
    public void Settings_open_over_the_pause_and_lead_back_to_it()
    {
        game.Keys("x");
        game.Press("Settings");
        // Over a battle the first of the menu's ways is hidden in the settings.
        Assert.False(Scenes.Find<ControlUISetting>()!.menuWays[0].Shown);
        game.Press("Credits");
        Assert.Equal(TypeWindowInMainMenu.Credit, Navigator.currentWindow);
        // The first step back leaves the credits and the second the settings. The pause beneath is
        // still open, and the clock still stands until "Go on".
        game.Keys("x x");
        Assert.Equal((TypeWindowInMainMenu.None, true, 0), (Navigator.currentWindow, Over.dialogSetting.IsOpen, Clock.Scale));
        game.Press("Go on");
        Assert.Equal((false, 1), (Over.dialogSetting.IsOpen, Clock.Scale));
    }

    [Fact]
    public void The_pause_can_tell_how_to_fight_with_the_mouse()
    {
        game.Keys("x");
        foreach (var way in new[] { "Settings", "Help", "How do I fight with the mouse?" }) game.Press(way);
        Assert.Equal(TypeWindowInMainMenu.QAndA, Navigator.currentWindow);
    }

    [Fact]
    public void Volumes_hold_at_once()
    {
        game.Keys("x");
        // Up leads from where the pause begins to the volume of the effects; two steps to the left
        // then lower it.
        game.Keys("^");
        var before = SoundManager.Instance.GetAudioSE();
        game.Keys("< <");
        Assert.True(SoundManager.Instance.GetAudioSE() < before);
        // The lower volume is already what sounds are played with, though the pause is still open
        // and nothing was confirmed.
        Assert.Equal(SoundManager.Instance.GetAudioSE(), UtilityGame.GetSoundSE(0));
    }

    [Fact]
    public void A_pad_alone_is_enough()
    {
        // Names pad buttons alone, so nothing below can succeed by way of a key. PadSouth is both
        // Jump and Confirm, and which one it means depends on whether a window is open.
        game.Application.Input.Bindings = new("""
            Horizontal- PadLeft
            Horizontal+ PadRight
            Jump PadSouth
            Back PadStart
            Confirm PadSouth
            Leave PadEast
            """);
        Press("PadStart PadLeft PadSouth");
        Assert.True(PopupManager.Instance.IsNotificationOpening());
        // Back closes one window at a time: first the question, with the pause still there, and
        // then the pause.
        Press("PadEast");
        Assert.True(!PopupManager.Instance.IsNotificationOpening() && Over.dialogSetting.IsOpen);
        Press("PadEast");
        Assert.False(Over.dialogSetting.IsOpen);
        End(true, 1);
        // The result is deaf to presses at first, and Press does not wait for that to end, so the
        // test has to.
        game.AwaitKeys();
        Press("PadSouth");
        Assert.Equal("leave ", Battle.Asked);

        // Holds a button for two frames so that it is noticed, then lets 0.4 seconds pass for the
        // windows to come or go before the next one.
        void Press(string buttons)
        {
            foreach (var button in buttons.Split(' '))
            {
                game.Application.Input.ButtonDown(button);
                game.Frames(2);
                game.Application.Input.ButtonUp(button);
                game.Run(0.4);
            }
        }
    }

    [Fact]
    public void Nobody_leaves_a_fight_by_mistake()
    {
        game.Keys("x");
        // Left and Enter choose to leave, which opens a question. The Enter after it takes the
        // answer that the question begins with, and that is to stay.
        game.Keys("< !");
        game.Keys("!");
        Assert.Equal("", Battle.Asked);
        game.Press("Leave");
        game.Press("Yes");
        game.Frames(2);
        Assert.Equal("leave ", Battle.Asked);
    }

    [Fact]
    public void Automatic_play_explains_itself_once_and_can_be_switched_in_the_pause()
    {
        Ledger.TotalTimeAuto = 100;
        DataSceneManager.Instance.typeLevelMap = TypeLevelMap.Hard;
        Over.CheckAuto();
        // The first click opens the explanation, which halts the clock, and keeps the Hard map as
        // the one the automatic play started from.
        Over.autoIcons!.OnClickAutoNextMap();
        Assert.Equal((true, TypeLevelMap.Hard, 0), (PopupManager.Instance.popupInfo!.IsOpen, DataSceneManager.Instance.origintypeLevelMap, Clock.Scale));
        // The explanation closes by itself within 5.5 seconds, so its own time must run on while
        // Clock.Scale is 0.
        game.Run(5.5);
        Assert.Equal((false, 1), (PopupManager.Instance.popupInfo.IsOpen, Clock.Scale));
        // A second click explains nothing and switches the automatic play off again.
        Over.autoIcons.OnClickAutoNextMap();
        Assert.False(PopupManager.Instance.popupInfo.IsOpen || Hub.isActivedAutoNextMap);
        game.Keys("x");
        // Two steps down in the pause lead to a switch for automatic play, and x goes back to the
        // fight. The icon over the battle must show what was switched in the pause.
        game.Keys("v v ! x");
        Assert.True(Hub.isActivedAutoAttack || Hub.isActivedAutoSkill);
        Assert.True(Over.autoIcons.effectAutoAttack!.Shown || Over.autoIcons.effectAutoSkill!.Shown);
    }

    [Fact]
    public void Who_goes_away_while_automatic_play_explains_itself_finds_the_fight_paused()
    {
        Over.autoIcons!.OnClickAutoRepeat();
        // The player goes away while the explanation is open. When it closes it must not set the
        // clock going again, as the pause has taken its place.
        game.Application.Paused.Send(true);
        game.Run(5.5);
        Assert.Equal((false, true, 0), (PopupManager.Instance.popupInfo!.IsOpen, Over.dialogSetting.IsOpen, Clock.Scale));
    }

    /// <summary>Another window has the keyboard, or the pad is unplugged.</summary>
    [Theory]
    [InlineData(TypeMode.PVEMode, true)]
    [InlineData(TypeMode.SurvivalMode, true)]
    [InlineData(TypeMode.TrickMode, true)]
    [InlineData(TypeMode.RaidMode, true)]
    [InlineData(TypeMode.PVPMode, false)]
    [InlineData(TypeMode.Ladder, false)]
    [InlineData(TypeMode.AutoDuelMode, false)]
    [InlineData(TypeMode.AutoEventRaid, false)]
    [InlineData(TypeMode.AutoFullTeamBattle, false)]
    public void A_fight_waits_for_lost_keys_unless_heroes_fight_each_other(TypeMode mode, bool waits)
    {
        ModeManager.Instance.CurrentModePlay = mode;
        game.Application.LoseFocus();
        // In the modes that wait, the pause opens and the clock stops; in the others the fight
        // goes on at full speed with no window over it.
        Assert.Equal((waits, waits ? 0 : 1), (Over.dialogSetting.IsOpen, Clock.Scale));
    }

    [Fact]
    public void A_duel_opens_with_its_banner()
    {
        var banner = Assets.Make("UI/GamePlay/ReadyFight", Over.Object)!.Get<ControlUIReadyFight>()!;
        // Starts from the lowest volume, so that the music's return after the banner can be seen
        // at the end.
        SoundManager.Instance.SetMinVolume();
        var done = 0;
        // Counts the calls instead of noting that one came, so an end that is told twice fails the
        // test. It must come between 1.5 and 3 seconds.
        banner.onFinishAnim = () => done++;
        banner.PlayReadyFight();
        game.Run(1.5);
        Assert.Equal(0, done);
        game.Run(1.5);
        Assert.Equal((1, false), (done, banner.Shown));
        Assert.True(SoundManager.Instance.GetAudioBGM() > SoundManager.Instance.GetAudioMinVol());
    }

    [Fact]
    public void A_screen_on_which_nothing_changes_leaves_no_garbage()
    {
        Battle.SetGoNext(true);
        Monster(true, false);
        // The sign, the warning and the bar need this time to finish their movements; what is
        // measured afterwards is a screen at rest.
        game.Run(3);
        Assert.Equal(0, Garbage.Of(() => game.Frames(30)));
    }

    [Fact]
    public void A_combo_that_comes_and_goes_leaves_no_garbage()
    {
        // The first round is not measured, so what is made once and then kept does not count
        // against the combo.
        ComeAndGo();
        Assert.Equal(0, Garbage.Of(ComeAndGo));

        void ComeAndGo()
        {
            Over.OpenComboBox();
            game.Run(0.5);
            Over.CloseComboBox();
            game.Run(0.5);
        }
    }
}
