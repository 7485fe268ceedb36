using Content;

/// <summary>The screen of a battle, with a manager that only notes what it is asked for.</summary>
public class BattleScreenTests : IDisposable
{
    sealed class Notes : ManagerModeBase
    {
        public string Asked = "";
        protected override void LoadSceneData() => lengthSpawnPoint = 3;
        protected override void InitBattleTime() => timeToFinish = 150;
        protected override void InitPlayer() { }
        protected override void UpdateUI() => controlUI!.UpdateUI();
        public override int GetDifficultId() => 1;
        public override void ReplayGame() => Asked += "again ";
        public override void BackMenu() => Asked += "leave ";
        public override void RevivePlayer() => Asked += "gems ";
        public override void ReviveVideo() => Asked += "video ";
        public override void NoRevive() => Asked += "none ";
    }

    sealed class Videos : IVideos
    {
        public bool SeenToTheEnd;
        public bool Ready => true;
        public void Show(AdsPlacement placement, Action<bool> ended) => ended(SeenToTheEnd);
    }

    readonly Headless game = Headless.Start(1, [.. GameContent.Sources, new Inline(("Scenes/battle", Scene))]);

    static SceneObject Scene() =>
        Stage.Build("battle", [], [BattleScreen.Build(out var screen, out var controls)]).With(new Notes { controlUI = screen, inputControlUI = controls });

    public BattleScreenTests()
    {
        SceneLoadData.BringUpServices();
        game.Load("battle");
        game.Frames(10);
    }

    static Notes Battle => (Notes)ManagerModeBase.Instance;
    static ControlUIPVE Over => (ControlUIPVE)ControlUIModeBase.controls!;
    static ControlUIPVEWinLose Result => (ControlUIPVEWinLose)Over.controlUIWinLose;

    public void Dispose() => game.Dispose();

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
        Monster(isBoss, isSpecial);
        List<string> seen = [];
        if (Over.warningBoss.Shown) seen.Add("warningBoss");
        if (Over.warningSpecial!.Shown) seen.Add("warningSpecial");
        if (Over.processBossHp.Shown) seen.Add(FormattableString.Invariant($"bar x{Over.processBossHp.Object.Scale.X}"));
        if (Over.controlCheckPoint.Object.Shown) seen.Add("way");
        Assert.Equal(expected, string.Join(' ', seen));
        game.Run(2.1);
        Assert.False(Over.warningBoss.Shown || Over.warningSpecial.Shown);
    }

    [Fact]
    public void The_bar_follows_its_boss_and_makes_way_when_he_falls()
    {
        var boss = Monster(true, false);
        boss.stat!.health.Hp = 400;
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
        Assert.InRange(way.sdCheckPoint.Value, 1 / 3f, 0.36f);
        // A boss hides the way; it goes on behind him.
        var boss = Monster(true, false);
        Battle.SetCheckPointPlayer(2);
        boss.stat!.health.Hp = 0;
        game.Run(4);
        Assert.Equal(1, way.sdCheckPoint.Value);
    }

    [Fact]
    public void Blows_are_counted_until_they_stop()
    {
        foreach (var total in (int[])[1, 2, 3]) Battle.PostEvent(EventID.ComboHit, total);
        Assert.True(Over.txtCombo.Shown);
        Assert.Equal("3", Over.txtCombo.Text);
        Battle.PostEvent(EventID.ComboHit, 0);
        Assert.False(Over.txtCombo.Shown);
    }

    [Fact]
    public void Clock_level_and_time_for_automatic_play_are_written_as_players_read_them()
    {
        Assert.Equal("02:30", Over.txtTime.Text);
        Over.SetTimeOverState(5, 9);
        Battle.SetLevelPlayer(0, false);
        ResourcesUtil.Instance.TotalTimeAuto = 245;
        Over.ShowAutoRemainingTime(120);
        Assert.Equal(("05:09", "1", "2m5s"), (Over.txtTime.Text, Over.txtLevel.Text, Over.timeAutoRemaining!.Text));
        Over.ShowAutoRemainingTime(1000);
        Assert.Equal("0m0s", Over.timeAutoRemaining.Text);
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
        game.Tap(Scenes.FindAll<Button>().Find(button => button.Object.AllBelow<Picture>().Exists(face => face.Sprite == "pause"))!.Get<Widget>()!);
        game.Frames(2);
        Assert.True(Over.dialogSetting.IsOpen);
        game.Press("Go on");
        game.Frames(2);
        Assert.False(Over.dialogSetting.IsOpen);
    }

    [Fact]
    public void Volumes_hold_at_once()
    {
        game.Keys("x");
        game.Keys("^");
        var before = SoundManager.Instance.GetAudioSE();
        game.Keys("< <");
        Assert.True(SoundManager.Instance.GetAudioSE() < before);
        Assert.Equal(SoundManager.Instance.GetAudioSE(), UtilityGame.GetSoundSE(0));
    }

    [Fact]
    public void A_pad_alone_is_enough()
    {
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
        Press("PadEast");
        Assert.True(!PopupManager.Instance.IsNotificationOpening() && Over.dialogSetting.IsOpen);
        Press("PadEast");
        Assert.False(Over.dialogSetting.IsOpen);
        End(true, 1);
        Press("PadSouth PadSouth PadSouth");
        Assert.Equal("leave ", Battle.Asked);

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
        game.Keys("< !");
        game.Keys("!");
        Assert.Equal("", Battle.Asked);
        game.Press("Leave");
        game.Press("Yes");
        game.Frames(2);
        Assert.Equal("leave ", Battle.Asked);
    }

    [Theory]
    [InlineData(true, false, 0, 0, false, "gem cancel", "")]
    [InlineData(true, true, 2, 3, true, "gem video x time left", "2/3")]
    [InlineData(false, true, 0, 0, false, "video x", "")]
    public void The_fallen_can_always_give_up(bool byGem, bool byVideo, int left, int total, bool isTimeOut, string expected, string count)
    {
        var revive = Over.controlUIContinue;
        revive.Open();
        revive.Init("", byGem, byVideo, 100, left, total, isTimeOut);
        game.Run(0.5);
        (string, SceneObject)[] parts = [("gem", revive.btnGem), ("video", revive.btnWatchVideo), ("x", revive.btnX), ("cancel", revive.btnCancel), ("time", revive.groupTimeOut), ("left", revive.txtNumReviveVip.Object)];
        Assert.Equal(expected.Split(' ').Order(), parts.Where(part => part.Item2.Shown).Select(part => part.Item1).Order());
        if (count != "") Assert.Equal(count, revive.txtNumReviveVip.Text);
        revive.OnClickCancel();
        revive.OnClickCancel();
        Assert.Equal("none ", Battle.Asked);
    }

    [Theory]
    [InlineData(true, "video ")]
    [InlineData(false, "")]
    public void Only_a_video_seen_to_its_end_revives(bool seen, string expected)
    {
        AdvertisementManager.Instance.Videos = new Videos { SeenToTheEnd = seen };
        Over.controlUIContinue.Open();
        Over.controlUIContinue.Init("", true, true, 100, 0, 0, false);
        game.Keys("!");
        Assert.Equal(expected, Battle.Asked);
        Assert.Equal(!seen, Over.controlUIContinue.IsOpened);
    }

    void End(bool isWin, int stars)
    {
        Over.SetValueWinLose(new DataWinLosePVE(isWin, stars, 75, 61));
        Over.OpenWinLoseDialog();
        UtilityGame.PauseGame();
    }

    [Fact]
    public void Stars_come_one_by_one_while_the_battle_stands()
    {
        End(true, 2);
        List<int> seen = [];
        for (var i = 0; i < 60; i++)
        {
            game.Frames(1);
            var lit = Result.star.sprStars.Count(star => star.Shown);
            if (seen.Count == 0 || seen[^1] != lit) seen.Add(lit);
        }
        Assert.Equal([0, 1, 2], seen);
        Assert.Equal(("01:15", "01:01"), (Result.time.lbTime.Text, Result.time.lbBestTime.Text));
    }

    [Theory]
    [InlineData(true, "!", "leave ")]
    [InlineData(true, "< !", "again ")]
    [InlineData(false, "!", "again ")]
    [InlineData(false, "< !", "leave ")]
    public void A_victory_leads_on_and_a_defeat_to_another_try(bool isWin, string keys, string expected)
    {
        End(isWin, isWin ? 3 : 0);
        game.Keys("!");
        Assert.True(!isWin || Battle.Asked == "");
        Battle.Asked = "";
        game.Run(1);
        game.Keys(keys);
        Assert.Equal(expected, Battle.Asked);
        Assert.Equal(isWin ? "Stage clear!" : "A glorious defeat", Result.lbTitle.Text);
        Assert.Equal(isWin, Result.lbTip.Text == "");
    }

    [Fact]
    public void The_seconds_to_the_next_stage_are_told_while_the_battle_stands()
    {
        End(true, 3);
        Result.StartCountAutoNext("wait_time_auto");
        List<string> told = [];
        for (var i = 0; i < 360; i++)
        {
            if (told.Count == 0 || told[^1] != Result.textCountAutoNext.Text) told.Add(Result.textCountAutoNext.Text);
            game.Frames(1);
        }
        Assert.Equal([4, 3, 2, 1, 0], told.Select(text => text.First(char.IsDigit) - '0'));
    }

    [Fact]
    public void Automatic_play_explains_itself_once_and_can_be_switched_in_the_pause()
    {
        ResourcesUtil.Instance.TotalTimeAuto = 100;
        DataSceneManager.Instance.typeLevelMap = TypeLevelMap.Hard;
        Over.CheckAuto();
        Over.autoIcons!.OnClickAutoNextMap();
        Assert.Equal((true, TypeLevelMap.Hard), (PopupManager.Instance.popupInfo!.IsOpen, DataSceneManager.Instance.origintypeLevelMap));
        game.Run(5.1);
        Assert.False(PopupManager.Instance.popupInfo.IsOpen);
        Over.autoIcons.OnClickAutoNextMap();
        Assert.False(PopupManager.Instance.popupInfo.IsOpen || GameManager.Instance.isActivedAutoNextMap);
        game.Keys("x");
        game.Keys("v ! x");
        Assert.True(GameManager.Instance.isActivedAutoAttack || GameManager.Instance.isActivedAutoSkill);
        Assert.True(Over.autoIcons.effectAutoAttack!.Shown || Over.autoIcons.effectAutoSkill!.Shown);
    }

    [Fact]
    public void A_duel_opens_with_its_banner()
    {
        var banner = Assets.Make("UI/GamePlay/ReadyFight", Over.Object)!.Get<ControlUIReadyFight>()!;
        SoundManager.Instance.SetMinVolume();
        var done = 0;
        banner.onFinishAnim = () => done++;
        banner.PlayReadyFight();
        game.Run(1.5);
        Assert.Equal(0, done);
        game.Run(1.5);
        Assert.Equal((1, false), (done, banner.Shown));
        Assert.True(SoundManager.Instance.GetAudioBGM() > SoundManager.Instance.GetAudioMinVol());
    }

    [Fact]
    public void What_was_gathered_is_listed()
    {
        Battle.AddValueResourcesCommon(TypeResourcesValue.Gold, 12_500);
        Battle.AddAccessory(TypeResources.Recipes, 5, 3);
        End(true, 3);
        var loot = Over.dialogWinLose.anim!.Object.Below<ControlUIAccessoryWinLose>()!;
        Assert.Equal("12.5K", loot.itemGold.Text);
        Assert.False(loot.itemGem.Shown);
        Assert.Equal(3, loot.gridMaterial.Object.Children.Count(cell => cell.On));
    }

    [Fact]
    public void A_screen_on_which_nothing_changes_leaves_no_garbage()
    {
        Battle.SetGoNext(true);
        Monster(true, false);
        game.Run(3);
        Assert.Equal(0, Garbage.Of(() => game.Frames(30)));
    }
}
