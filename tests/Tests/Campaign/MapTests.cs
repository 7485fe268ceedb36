/*
 * Plays the campaign map in a running game: its lamps, the request window of a stage, the signpost
 * in the menu and the modes that wins open. Most tests begin with AtTheMap, which records wins
 * first and then opens the map, so that the map is built from them. Tests of a second hero win as
 * the first one, switch with SelectPlayerStartGame and only then set the level. Campaign, Map and
 * Request read static state of the game, so they mean whatever the latest player and menu have put
 * there. Stages and lands count from 0 in calls and from 1 in the texts.
 */
using static Game.TypeLevelMap;

/// <summary>The road of lamps, and what a stage asks before it is fought.</summary>
public class MapTests
{
    static MapLevelManager Campaign => MapLevelManager.Instance;
    static ControlMapLevel Map => Menu.controlMapLevel!;
    static ControlRequestMap Request => Menu.controlRequestMap!;

    /// <summary>
    /// Each entry wins that many stages from the first one on, with the same stars. Without entries
    /// nothing is won and the map shows a fresh campaign.
    /// </summary>
    static Player AtTheMap(params ReadOnlySpan<(TypeLevelMap Difficulty, int Stages, int Stars)> won)
    {
        var player = new Player();
        foreach (var (difficulty, stages, stars) in won)
            player.Win(stages, difficulty, stars);
        LanguageManager.Instance.InitLanguage();
        player.EnterMenu();
        Navigator.OpenPopupAndCloseParent(TypeWindowInMainMenu.MapSelect);
        // Half a second lets the window open before a test presses anything.
        player.Game.Run(0.5);
        return player;
    }

    [Fact]
    public void Who_comes_back_from_a_lost_stage_has_the_keys_on_it()
    {
        using var player = AtTheMap((Normal, 15, 3));
        // Land 0 and stage 4 are what the title calls 1-5. The road itself goes on at 2-1 after 15
        // wins, so the title proves that the saved stage was taken.
        DataSceneManager.Instance.SaveDataPVE(Hard, 0, 4, []);
        SceneController.Instance.eventChangeScene = TypeEventScene.OpenMap;
        player.Game.Load("mainMenu");
        player.Game.Keys("!");
        Assert.Equal("Dusk Road 1-5", Request.txttitleMap.Text);
    }

    [Fact]
    public void A_dark_lamp_is_heard_to_refuse()
    {
        using var player = AtTheMap((Normal, 3, 3));
        player.Game.Run(1);
        var ears = new Ears("Sounds/Deined");
        // Three wins light lamps 0 to 2 and the next one, 3. Lamp 6 lies beyond them.
        player.Game.Tap(Map.itemLevel[6].Get<Widget>()!);
        Assert.True(ears.Hear());
    }

    /// <summary>The first six stages of a land have one text, the others another.</summary>
    [Theory]
    [InlineData(5, 0)]
    [InlineData(6, 1)]
    public void Every_stage_is_described(int stage, int group)
    {
        using var player = AtTheMap((Normal, 10, 1));
        Request.RequestSelectMap(Normal, 0, stage);
        Assert.Equal(Localize.Text($"stage_description_map_0_group_{group}"), Request.txtdesMap.Text);
    }

    [Fact]
    public void Who_cant_skip_a_stage_yet_reads_what_that_is_and_comes_back_to_it()
    {
        // One star wins the stage but isn't enough to skip it, so the note about skipping can be
        // tapped.
        using var player = AtTheMap((Normal, 1, 1));
        Request.RequestSelectMap(Normal, 0, 0);
        player.Game.Run(0.5);
        player.Game.Tap(Request.notiSkip.Get<Widget>()!);
        player.Game.Run(0.5);
        // The request has to give way to the note. After Back it must be open again with the same
        // stage, not merely leave the map behind.
        Assert.Equal((PopupType.Info, false), (PopupManager.Instance.currentPopup, Request.IsOpened));
        Controls.Tap(Controls.Back);
        player.Game.Run(0.5);
        Assert.Equal((true, "Dusk Road 1-1"), (Request.IsOpened, Request.txttitleMap.Text));
    }

    [Fact]
    public void The_line_of_keys_names_the_stage_of_the_land_that_is_shown()
    {
        using var player = AtTheMap((Normal, 15, 3));
        // 15 wins fill the first land, so the map opens on the second. One step back must change
        // the line of keys along with the land.
        player.Game.Keys("< Previous");
        Assert.Equal("1-1", Map.Object.Below<KeyLine>()!.action.Text);
    }

    [Fact]
    public void The_lamp_where_the_keys_or_the_mouse_are_has_its_name_below_it()
    {
        using var player = AtTheMap((Normal, 3, 3));
        var name = Map.Object.Below<LampName>()!.label;
        // After three wins the keys start on lamp 3, and one step back reaches lamp 2. The label
        // has to take over both the name and the horizontal place of that lamp.
        player.Game.Keys("<");
        Assert.Equal(("Hogs in a hurry", Map.itemLevel[2].Object.Place.X), (name.Text, name.Object.Place.X));
        // The hover is sent straight to the tap area, while the keys are still on lamp 2: the
        // mouse wins. The label needs a frame to follow.
        Map.itemLevel[0].Get<TapArea>()!.Hovered.Send(true);
        player.Game.Frames(1);
        Assert.Equal("The evening walk", name.Text);
        Request.RequestSelectMap(Normal, 0, 1);
        Assert.Equal("The hedge that spits", Request.stageName.Text);
    }

    /// <summary>From the program's first screen through a won stage to the next lamp, by one way of playing.</summary>
    [Theory]
    [InlineData("hand")]
    [InlineData("keys")]
    public void Who_wins_a_stage_sees_the_next_lamp_light_up(string by)
    {
        using var player = new Player();
        var game = player.Game;
        // He knows the trial.
        Preferences.Set(UtilityGame.FirstTime, UtilityGame.TRUE);
        game.Load("loadingMenu");
        game.Run(2);
        if (by == "hand") game.Tap(Scenes.Find<ControlUILoadingScene>()!.panelTab.Object.Below<TapArea>()!.Get<Widget>()!);
        else Controls.Tap(Controls.Confirm);
        Arrive("SelectCharacter");
        Go("Set out");
        Arrive("mainMenu");
        Go("Campaign");
        Go("1-1");
        Go("Fight");
        using var fight = new StageFight(player);
        fight.Win();
        game.Run(2);
        Go("Next");
        // The scene has changed before the map stands, hence ten more frames. More time could let
        // the second lamp light up before the test has seen it dark.
        game.RunUntil(() => Scenes.Current == "mainMenu", 30);
        game.Frames(10);

        var (first, second) = (Map.itemLevel[0], Map.itemLevel[1]);
        // The win is already recorded, yet the second lamp must still be dark here. Only then does
        // the wait below prove that it lights up before the player's eyes.
        Assert.Equal((true, false), (first.light.On, second.light.On));
        game.RunUntil(() => second.light.On, 5);
        Assert.Equal((true, false), (second.lbPoint.On, first.lbPoint.On));
        // Nobody taps the lamp: the request for the next stage opens by itself.
        game.RunUntil(() => Request.IsOpened, 5);
        Assert.Equal("Dusk Road 1-2", Request.txttitleMap.Text);

        // The keys aren't told where to go. They confirm what is in focus, so that way of playing
        // passes only if each screen puts the focus on the button that leads on.
        void Go(string way)
        {
            if (by == "hand") game.Press(way);
            else game.Keys("!");
        }

        // Waits for the scene and then a second more, so that its buttons are there to be pressed.
        void Arrive(string scene)
        {
            game.RunUntil(() => Scenes.Current == scene, 30);
            game.Run(1);
        }
    }

    [Theory]
    [InlineData(0, "Dusk Road", "1-1", 1, "0/45")]
    [InlineData(18, "Moon Wood", "2-4", 4, "9/45")]
    [InlineData(90, "Night Citadel", "6-15", 15, "0/45")]
    public void The_map_opens_where_the_road_goes_on(int won, string land, string here, int burning, string stars)
    {
        // 18 wins are one land of 15 and three more: the fourth lamp of land 2 is next, four lamps
        // burn, and 3 * 3 of 15 * 3 stars are won. After 90 there is no next lamp, so the map
        // stays at 6-15. The 0/45 there can't be the Normal stars, which would be 45.
        using var player = AtTheMap((Normal, won, 3));
        Assert.Equal((land, stars), (Map.txtNameMap.Text, Map.txtStar.Text));
        Assert.Equal(here, string.Join(" ", Map.itemLevel.Where(lamp => lamp.lbPoint.On).Select(lamp => lamp.txtNameState.Text)));
        Assert.Equal(burning, Map.itemLevel.Count(lamp => lamp.light.On));
    }

    /// <summary>The campaign belongs to the account: a new hero, or one born again, would be sent to its end.</summary>
    [Theory]
    [InlineData(1, 89, "Dusk Road 1-5", ": to get stronger")]
    [InlineData(90, 89, "Night Citadel 6-15", "")]
    [InlineData(1, 4, "Dusk Road 1-5", "")]
    public void A_hero_is_led_to_where_he_is_a_match(int level, int won, string stage, string why)
    {
        // 89 wins lead to 6-15, since 89 / 15 is 5 and 89 % 15 is 14. Level 90 is sent there,
        // level 1 back to 1-5 with a reason. With 4 wins 1-5 is simply the next stage, so the sign
        // gives no reason.
        using var player = AtTheMap((Normal, won, 3));
        player.SetLevel(level);
        // The new one has won nothing himself.
        if (level == 1) player.Hero.lastLamp = 0;
        // Level and last lamp were changed after the menu was built, so it is loaded anew before
        // the sign is read.
        player.Game.Load("mainMenu");
        player.Game.Press("Campaign");
        Assert.Equal(stage + why, Scenes.Find<ControlUIPanelBottom>(hidden: true)!.campaignStage.Text);
        Assert.Equal((stage, false), (Request.txttitleMap.Text, Request.tooHard.On));
        // The last stage of Hell is too hard even for level 90, which shows that the warning can
        // come on at all.
        Request.RequestSelectMap(Hell, 5, 14);
        Assert.True(Request.tooHard.On);
    }

    /// <summary>Who joins others goes their road, but for what he has outgrown.</summary>
    [Theory]
    [InlineData(4, 5, 1, "Dusk Road 1-5: to get stronger")]
    [InlineData(10, 14, 1, "Dusk Road 1-5: to get stronger")]
    [InlineData(10, 14, 8, "Dusk Road 1-9: to get stronger")]
    [InlineData(10, 14, 20, "Dusk Road 1-15")]
    [InlineData(150, 90, 52, "Sour Fen 3-12: to get stronger")]
    [InlineData(34, 60, 500, "Frost Pass 5-1")]
    public void A_second_hero_begins_where_he_is_a_match(int first, int won, int level, string sign)
    {
        // 14 wins make 1-15 the next stage. A second hero of level 20 gets it without a reason,
        // one of level 8 is held at 1-9 and one of level 1 at 1-5. Level 500 after 60 wins goes
        // straight on to 5-1, as 60 / 15 is 4.
        using var player = Player.InMenu(first, heroes: 2);
        // Won before the switch, so these wins are the first hero's.
        player.Win(won);
        player.Hub.SelectPlayerStartGame(1);
        player.SetLevel(level);
        player.EnterMenu();
        Assert.Equal(sign, Scenes.Find<ControlUIPanelBottom>(hidden: true)!.campaignStage.Text);
    }

    /// <summary>He was sent to 1-4 three times, then to 1-11 seven times.</summary>
    [Fact]
    public void A_second_hero_follows_the_first_one_lamp_after_lamp()
    {
        using var player = Player.InMenu(10, heroes: 2);
        player.Win(14);
        player.Hub.SelectPlayerStartGame(1);
        player.EnterMenu();
        List<int> stages = [];
        for (var level = 1; level <= 4; level++)
        {
            player.SetLevel(level);
            stages.Add(Campaign.WhereHeGoesOn().Stage + 1);
            // The list holds numbers as the player reads them, hence the - 1. Each win is recorded
            // before the next level is set, so an offer that stood still would show as a repeated
            // number.
            Campaign.DoneLevelStateGame(Normal, 0, stages[^1] - 1, 3, 60, 60, 0, 0);
        }
        Assert.Equal([5, 6, 7, 9], stages);
    }

    /// <summary>He fell there five times in a row.</summary>
    [Fact]
    public void A_second_hero_who_has_fallen_at_the_next_lamp_comes_back_stronger()
    {
        using var player = Player.InMenu(10, heroes: 2);
        player.Win(14);
        player.Hub.SelectPlayerStartGame(1);
        player.SetLevel(7);
        List<int> stages = [Next()];
        Campaign.StartMapLevel(Normal, 0, stages[0], []);
        using var fight = new StageFight(player);
        // The hero's side loses. The three seconds after it let the defeat run its course before
        // the menu asks for the next stage.
        fight.Battle.GameOver(isEnemy: false);
        player.Game.Run(3);
        player.EnterMenu();
        stages.Add(Next());
        // The best times are those of the first hero.
        Assert.EndsWith(": to get stronger", Campaign.WhereHeGoesOn().Sign);
        player.SetLevel(9);
        stages.Add(Next());
        // Counted from 0: level 7 is sent to 1-9, after the fall to 1-3, and at level 9 to 1-9
        // again. The fall holds only until he has grown.
        Assert.Equal([8, 2, 8], stages);

        static int Next() => Campaign.WhereHeGoesOn().Stage;
    }

    /// <summary>The first hero has missed a star there. It can wait: the other one would learn nothing.</summary>
    [Fact]
    public void Nobody_is_sent_to_the_first_lamp_to_get_stronger()
    {
        using var player = Player.InMenu(34, heroes: 2);
        player.Win(1, stars: 2);
        // Stage 0 keeps its two stars and the other 59 get three, so the first lamp is the one
        // place where a star is missing.
        for (var stage = 1; stage < 60; stage++) Campaign.DoneLevelStateGame(Normal, stage / 15, stage % 15, 3, 60, 60, gold: 300, exp: 60);
        player.Hub.SelectPlayerStartGame(1);
        player.SetLevel(20);
        player.EnterMenu();
        Assert.EndsWith("1-15: to get stronger", Scenes.Find<ControlUIPanelBottom>(hidden: true)!.campaignStage.Text);
    }

    /// <summary>Another hero has outgrown him in raids, but the road is his.</summary>
    [Fact]
    public void Who_has_felled_a_thief_himself_goes_on_to_the_next_land()
    {
        using var player = Player.InMenu(65, heroes: 2);
        player.Win(60);
        // Hero 0 stays selected. The level of the other one is set directly, without a single win
        // of his, and must not turn the sign.
        player.Device.listPlayerCreated[1].LvPlayer = 90;
        player.EnterMenu();
        Assert.EndsWith(" 5-1", Scenes.Find<ControlUIPanelBottom>(hidden: true)!.campaignStage.Text);
    }

    /// <summary>After the last land all come again, harder.</summary>
    [Theory]
    [InlineData(70, 0, "Hard 1-1", 1)]
    [InlineData(100, 15, "Hard 2-1", 2)]
    public void Behind_the_last_land_the_signpost_names_a_lamp_that_isnt_lit(int level, int hard, string sign, int land)
    {
        using var player = AtTheMap((Normal, 90, 3), (Hard, hard, 3));
        player.SetLevel(level);
        player.Game.Load("mainMenu");
        Assert.Equal(sign + ": a new road", Scenes.Find<ControlUIPanelBottom>(hidden: true)!.campaignStage.Text);
        player.Game.Press("Campaign");
        // The title ends in the number of the stage, so the part behind its last space is taken:
        // "Dusk Road 1-1" gives "1-1", and with the difficulty in front "Hard 1-1", as on the
        // sign.
        Assert.Equal((sign, land - 1), ($"{Request.typeMap} {Request.txttitleMap.Text.Split(' ')[^1]}", Map.indexMap));
    }

    /// <summary>Nobody runs against the same wall all evening; a new evening is a new try. Born again, he begins at the first lamps, and the sign says so at once.</summary>
    [Fact]
    public void Who_has_fallen_is_led_elsewhere_until_he_is_stronger()
    {
        using var player = AtTheMap((Normal, 90, 3));
        player.SetLevel(70);
        var wall = Campaign.WhereHeGoesOn();
        Campaign.StartMapLevel(wall.Difficulty, wall.Map, wall.Stage, []);
        using (var fight = new StageFight(player))
        {
            fight.Battle.GameOver(isEnemy: false);
            player.Game.Run(3);
            player.Game.Load("mainMenu");
            Assert.NotEqual(wall, Campaign.WhereHeGoesOn());
            player.SetLevel(74);
            // Four levels later he may be sent back to the wall or past it, but no longer to an
            // easier place.
            Assert.True(Hardest(Campaign.WhereHeGoesOn()) >= Hardest(wall));
            // isTest is on for the rebirth alone. No scene is loaded afterwards, so the sign has
            // to change by itself within the 0.1 seconds.
            player.Hub.isTest = true;
            player.Hub.Rebirth();
            player.Hub.isTest = false;
            player.Game.Run(0.1);
            Assert.StartsWith("Dusk Road", Scenes.Find<ControlUIPanelBottom>(hidden: true)!.campaignStage.Text);
        }

        // The place along the road from 0 to 89: land 2, stage 3 gives 33. The difficulty has no
        // part in it.
        static int Hardest(StageOnOffer stage) => stage.Map * 15 + stage.Stage;
    }

    /// <summary>The first time it tries again.</summary>
    [Fact]
    public void Who_falls_again_in_one_place_is_led_elsewhere_by_Enter()
    {
        using var player = AtTheMap((Normal, 90, 3));
        player.SetLevel(60);
        var wall = Campaign.WhereHeGoesOn();
        Campaign.StartMapLevel(wall.Difficulty, wall.Map, wall.Stage, []);
        using var fight = new StageFight(player);
        var first = fight.Battle;
        Fall();
        // The lost battle is a ManagerPVEMode too, so the wait has to ask for another one than the
        // first, or it would end at once.
        player.Game.RunUntil(() => ManagerModeBase.Instance is ManagerPVEMode next && next != first, 10);
        fight.Enter();
        Assert.Equal(wall.Id, fight.Battle.FullIdStage);
        Fall();
        // Scene and window are both awaited: the menu alone would be there before the request has
        // chosen its stage.
        player.Game.RunUntil(() => Scenes.Current == "mainMenu" && Navigator.currentWindow == TypeWindowInMainMenu.MapRequest, 10);
        Assert.NotEqual(wall.Id, UtilityGame.GetStageId(Request.typeMap, Request.indexMap, Request.stageId));

        // Falls, declines to stand up again and confirms the dialog of the defeat. The same key is
        // pressed both times, so it is the game that decides between another try and the menu.
        void Fall()
        {
            fight.Fall();
            player.Game.RunUntil(() => fight.Screen.controlUIContinue is { IsOpened: true }, 10);
            player.Game.Keys("x");
            player.Game.RunUntil(() => fight.Screen.dialogWinLose.IsOpen, 10);
            player.Game.Run(2);
            player.Game.Keys("!");
        }
    }

    /// <summary>Whoever plays one stage after the other, and buys gear only now and then, isn't told that he is too weak.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(4)]
    public void Who_grows_with_the_campaign_is_never_sent_back(int hero)
    {
        var journey = Journey.Of(hero);
        using var player = new Player();
        // Every seventh stage from 0 to 84 is tried. The break ends one difficulty only, and the
        // next begins at its first stage.
        foreach (var difficulty in UtilityGame.listTypeMap)
            for (var stage = 0; stage < 90; stage += 7)
            {
                var own = journey.LoadoutFor(difficulty, stage);
                // Past the end of the campaign heroes grow on other ways.
                if (own == journey.Loadouts[^1]) break;
                (own with { Gear = own.Gear / 2, Skills = [] }).Enter(hero);
                // He stands here with half the gear of his journey and no skills, so the bound
                // leaves room for whoever buys late.
                Assert.False(Campaign.IsFarTooHard(difficulty, stage / 15, stage % 15), $"{difficulty} {stage}");
            }
    }

    [Fact]
    public void A_lamp_shows_the_hardest_win()
    {
        using var player = AtTheMap((Normal, 3, 3), (Hard, 1, 2));
        // Lamp 0 has three Normal stars and two Hard ones, and shows the Hard ones: twice star1,
        // and star2 for the one that is missing. Lamp 1 was won on Normal alone and shows star0.
        Assert.Equal(["star1", "star1", "star2"], Map.itemLevel[0].starsSprite.Select(star => star.Sprite));
        Assert.Equal(["star0", "star0", "star0"], Map.itemLevel[1].starsSprite.Select(star => star.Sprite));
    }

    [Theory]
    [InlineData(0, 0, "Normal")]
    [InlineData(2, 0, "Normal")]
    [InlineData(3, 0, "Normal Hard")]
    [InlineData(3, 2, "Normal Hard")]
    [InlineData(3, 3, "Normal Hard Extreme")]
    public void Three_stars_open_the_next_difficulty(int normal, int hard, string open)
    {
        // No stars means that the stage isn't won at all. Two stars on Hard win it but leave
        // Extreme closed.
        using var player = AtTheMap((Normal, normal > 0 ? 1 : 0, normal), (Hard, hard > 0 ? 1 : 0, hard));
        Map.itemLevel[0].ClickStart();
        Assert.Equal(open, string.Join(" ", Request.buttonLevelMap.Where(tab => tab.button.On).Select(tab => tab.valueAction)));
    }

    [Fact]
    public void A_fight_costs_its_stamina_once_and_begins_a_new_climb()
    {
        using var player = AtTheMap();
        var setup = DataSceneManager.Instance;
        // Leftovers of an earlier climb. Starting from the lamp has to replace both, as the last
        // line checks.
        setup.origintypeLevelMap = Hell;
        setup.isStillStage = true;
        var before = player.Ledger.GetResourceStamina;
        Map.itemLevel[0].ClickStart();
        Request.PlayGame();
        // The second press comes before the scene has changed and must neither cost stamina nor
        // start anything twice. Back, pressed three times, mustn't call off the paid fight either.
        Request.PlayGame();
        for (var press = 0; press < 3; press++)
        {
            Controls.Tap(Controls.Back);
            player.Game.Frames(2);
        }
        player.Game.RunUntil(() => Scenes.Current == nameof(NameScene.gameplayPVEMode), 10);
        Assert.Equal(before - Campaign.GetDataStageRaw(0, 0).stamina, player.Ledger.GetResourceStamina);
        Assert.Equal((Normal, false), (setup.origintypeLevelMap, setup.isStillStage));
    }

    [Fact]
    public void Who_is_tired_hears_where_to_rest_and_loses_nothing()
    {
        using var player = AtTheMap();
        // Leaves exactly 1 stamina, too little for the stage, so the later 1 shows that nothing
        // was taken.
        player.Hub.SubStatmina((int)player.Ledger.GetResourceStamina - 1, "test", "");
        Map.itemLevel[0].ClickStart();
        Request.PlayGame();
        player.Game.Run(1);
        Assert.Equal((PopupType.BuyItem, 1, "mainMenu"), (PopupManager.Instance.currentPopup, player.Ledger.GetResourceStamina, Scenes.Current));
        Controls.Tap(Controls.Back);
        player.Game.Frames(2);
        Assert.True(Request.IsOpened);
    }

    [Theory]
    [InlineData(0, 50, "Win stage 1-10 first.")]
    [InlineData(10, 3, "From hero level 4")]
    [InlineData(10, 4, "")]
    public void A_closed_mode_says_what_opens_it(int won, int level, string text)
    {
        using var player = AtTheMap((Normal, won, 1));
        // Levels are stored from 0: hero level 4 is a stored 3.
        player.Hub.HeroLv.SetLevel(level - 1);
        var card = Menu.controlPanelMode!.survivalMode;
        card.isCommingSoon = false;
        card.UpdateUnlock();
        // A hidden label counts as no text. The play button must be there exactly when nothing is
        // left to ask for.
        Assert.Equal((text, text == ""), (card.lbStatus.Object.On ? card.lbStatus.Text : "", card.btnPlay!.Object.On));
    }

    /// <summary>They opened earlier once.</summary>
    [Theory]
    [InlineData(0, false)]
    [InlineData(14, true)]
    public void Whoever_has_a_record_in_the_trick_rounds_keeps_them(int rounds, bool isOpen)
    {
        using var player = AtTheMap((Normal, 40, 1));
        // A stored 29 is level 30. With 0 rounds that isn't enough, so in the other case it is the
        // record of 14 that opens the mode.
        player.Hub.HeroLv.SetLevel(29);
        player.Hero.roundBestTrickMode = rounds;
        Assert.Equal((isOpen, isOpen), (ModeManager.Instance.CanUnlockTrickMode, ModeManager.Instance.CanPlayTrickMode));
    }

    [Fact]
    public void What_is_still_closed_stands_in_the_order_of_the_road()
    {
        using var player = AtTheMap((Normal, 20, 1));
        Navigator.OpenPopupAndCloseParent(TypeWindowInMainMenu.UnlockMode);
        // The window keeps rows it doesn't use, so those that are off are left out first. The
        // indexes below count the visible ones.
        var rows = Navigator.GetPanelControl<ControlUIModeUnlock>(TypeWindowInMainMenu.UnlockMode)!.items.Where(row => row.Object.On).ToList();
        Assert.Equal(["Duels", "The Ladder", "Arena", "Trick Rounds"], rows.Select(row => row.modeName.Text));
        rows[2].OnSelect();
        Assert.Equal([false, false, true, false], rows.Select(row => row.isSelect));
        Assert.EndsWith($"From hero level {ModeManager.Instance.RequireLevelToUnlockPVP}", rows[2].description.Text);
    }
}
