using static Game.TypeLevelMap;

/// <summary>The signpost goes along one road, lamp by lamp, and "Next" after a victory leads to the same lamp.</summary>
public class RoadTests
{
    static MapLevelManager Campaign => MapLevelManager.Instance;
    static ControlRequestMap Request => Menu.controlRequestMap!;

    /// <param name="won">So many stages on each difficulty, in this order.</param>
    static Player Who(int level, params ReadOnlySpan<(TypeLevelMap Difficulty, int Stages)> won)
    {
        var player = new Player(heroes: 2);
        LanguageManager.Instance.InitLanguage();
        player.SetLevel(level);
        foreach (var (difficulty, stages) in won) player.Win(stages, difficulty);
        player.EnterMenu();
        return player;
    }

    static string Sign => Scenes.Find<ControlUIPanelBottom>(hidden: true)!.campaignStage.Text;

    public static TheoryData<string, int, (TypeLevelMap, int)[], string> Players => new()
    {
        { "on the first road", 20, [(Normal, 18)], "Moon Wood 2-4" },
        { "on a harder road that he has chosen", 65, [(Normal, 50), (Hard, 3)], "Hard 1-4" },
        { "back from a harder road whose thief has fallen", 60, [(Normal, 50), (Hard, 15)], "Ember Canyon 4-6" },
        { "in a land, though another one is open", 100, [(Normal, 90), (Hard, 20)], "Hard 2-6" },
        { "past a lamp that is too hard for him", 95, [(Normal, 90), (Hard, 24)], "Hard 2-11" },
        { "who has beaten its thief", 100, [(Normal, 90), (Hard, 15)], "Hard 2-1: a new road" },
        { "for whom the next land is too hard", 70, [(Normal, 90), (Hard, 15)], "Extreme 1-1: a new road" },
        { "back to lamps that were too hard for him", 150, [(Normal, 90), (Hard, 24), (Extreme, 15)], "Hard 2-10" },
        { "past a land where few lamps are for him", 95, [(Normal, 90), (Hard, 24), (Extreme, 15)], "Extreme 2-1: a new road" },
        { "who could only dare a single lamp of another land", 49, [(Normal, 90)], "Sour Fen 3-10: beat 01:00" },
        { "who can win no new lamp", 48, [(Normal, 90), (Hard, 30), (Extreme, 15)], "Sour Fen 3-10: beat 01:00" },
    };

    [Theory, MemberData(nameof(Players))]
    public void Sign_and_Next_name_one_lamp(string who, int level, (TypeLevelMap, int)[] won, string sign)
    {
        using var player = Who(level, won);
        Assert.True(sign == Sign, $"The signpost leads one {who} to {Sign}");
        SceneController.Instance.eventChangeScene = TypeEventScene.OpenStage;
        player.EnterMenu();
        player.Game.Run(4);
        var next = Campaign.WhereHeGoesOn();
        Assert.Equal((next.Difficulty, next.Map, next.Stage), (Request.typeMap, Request.indexMap, Request.stageId));
        Assert.Equal(next.Why == "" ? "" : sign, Request.sign.On ? Request.txtSign.Text : "");
        // Whoever looks at the map first finds the keys there.
        Navigator.BackGlobalWindow();
        player.Game.Run(1);
        Assert.Equal(next.Stage, Menu.controlMapLevel!.Object.Below<Focus>()!.Target!.Get<LevelMapSelect>()?.stageId);
    }

    [Fact]
    public void Whoever_comes_back_from_his_gear_reads_where_he_can_go_now()
    {
        using var player = Who(48, (Normal, 90), (Hard, 30), (Extreme, 15));
        Assert.EndsWith(": beat 01:00", Sign);
        Navigator.OpenPopupAndCloseParent(TypeWindowInMainMenu.Update);
        player.Game.Run(1);
        foreach (var piece in (DataItemEUEquip[])[player.Hero.itemWeapon, player.Hero.itemArmor, player.Hero.itemRing, player.Hero.itemVong]) piece.level = 60;
        Navigator.BackGlobalWindow();
        player.Game.Run(1);
        Assert.Equal("Nightmare 1-1: a new road", Sign);
    }

    /// <summary>He strikes hard, but stands few blows. The signpost led him to 4-4, whose own window called it far too hard.</summary>
    [Theory]
    [InlineData(20)]
    [InlineData(40)]
    public void Who_buys_only_weapons_is_led_where_he_can_stand(int weapon)
    {
        using var player = Who(20, (Normal, 48));
        player.Hero.itemWeapon.level = weapon;
        Assert.True(Campaign.IsFarTooHard(Normal, 3, 3));
        var next = Campaign.WhereHeGoesOn();
        Assert.False(Campaign.IsFarTooHard(next.Difficulty, next.Map, next.Stage), next.Sign);
    }

    /// <summary>For whole evenings he went round the same five.</summary>
    [Fact]
    public void Who_gets_stronger_comes_through_many_lamps_land_by_land()
    {
        using var player = Who(95, (Normal, 90), (Hard, 30), (Extreme, 25), (Nightmare, 25), (Hell, 25));
        List<StageOnOffer> evening = [];
        for (var fight = 0; fight < 20; fight++)
        {
            evening.Add(Campaign.WhereHeGoesOn());
            GameCounter.Instance.AddWinBattle(1, TypeMode.PVEMode, 0, 0, 1);
        }
        Assert.Equal(20, evening.DistinctBy(static lamp => lamp.Id).Count());
        var moves = evening.Zip(evening.Skip(1)).Count(static two => !two.First.IsBeside(two.Second));
        Assert.Equal((4, 4), (moves + 1, evening.DistinctBy(static lamp => (lamp.Difficulty, lamp.Map)).Count()));
    }

    [Fact]
    public void After_a_defeat_he_gets_stronger_first_and_a_new_evening_is_a_new_try()
    {
        using var player = Who(120, (Normal, 90), (Hard, 15), (Extreme, 15), (Nightmare, 15), (Hell, 15), (Hard, 20));
        List<string> signs = [Sign];
        SetOut();
        using var fight = new StageFight(player);
        Fall();
        SetOut();
        fight.Enter();
        Fall();
        player.Return();
        LanguageManager.Instance.InitLanguage();
        player.Hub.SelectPlayerStartGame(0);
        player.EnterMenu();
        Assert.Equal("Hard 2-6, Hard 1-10: beat 01:00, Hard 1-9: beat 01:00, Hard 2-6", string.Join(", ", [.. signs, Sign]));

        static void SetOut()
        {
            var (difficulty, map, stage) = Campaign.WhereHeGoesOn();
            Campaign.StartMapLevel(difficulty, map, stage, []);
        }

        void Fall()
        {
            fight.Battle.GameOver(isEnemy: false);
            player.Game.Run(3);
            player.EnterMenu();
            signs.Add(Sign);
        }
    }

    [Fact]
    public void Who_falls_at_lamps_and_wins_them_all_the_same_stays_on_his_road()
    {
        using var player = Who(100, (Normal, 90), (Hard, 20));
        player.Put(TypeResourcesValue.Soul, 200);
        Campaign.StartMapLevel(Hard, 1, 5, []);
        var fight = new StageFight(player);
        StandUpAndWin(fight, stars: 3);
        Campaign.StartMapLevel(Hard, 1, 6, []);
        fight.Enter();
        StandUpAndWin(fight, stars: 3);
        Assert.Equal("Hard 2-8", Sign);
    }

    /// <summary>The signpost left the lamp for three levels instead of one.</summary>
    [Fact]
    public void Who_stands_up_and_falls_again_has_lost_one_fight()
    {
        using var player = Who(66, (Normal, 78));
        player.Put(TypeResourcesValue.Soul, 200);
        Assert.Equal("Night Citadel 6-4", Sign);
        Campaign.StartMapLevel(Normal, 5, 3, []);
        var fight = new StageFight(player);
        StandUp(fight);
        // At first nothing hurts him.
        player.Game.Run(3);
        fight.Fall();
        player.Game.Run(5);
        player.SetLevel(67);
        player.EnterMenu();
        Assert.Equal("Night Citadel 6-4", Sign);
    }

    [Fact]
    public void Who_has_tried_what_is_hopeless_still_dares_the_next_lamp()
    {
        using var player = Who(48, (Normal, 90), (Hard, 2));
        Assert.Equal("Hard 1-3", Sign);
        Campaign.StartMapLevel(Hard, 5, 14, []);
        new StageFight(player).Battle.GameOver(isEnemy: false);
        player.Game.Run(3);
        player.EnterMenu();
        Assert.Equal("Hard 1-3", Sign);
    }

    [Fact]
    public void A_new_day_is_a_new_try_also_for_who_has_left_the_game_open()
    {
        using var player = Who(66, (Normal, 78));
        Campaign.StartMapLevel(Normal, 5, 3, []);
        new StageFight(player).Battle.GameOver(isEnemy: false);
        player.Game.Run(3);
        player.EnterMenu();
        Assert.Equal("Hard 1-1: a new road", Sign);
        player.Game.Later(TimeSpan.FromDays(1));
        player.Game.Run(10);
        Assert.Equal("Night Citadel 6-4", Campaign.WhereHeGoesOn().Sign);
    }

    [Fact]
    public void A_star_that_he_has_missed_again_waits_until_he_is_stronger()
    {
        using var player = Who(100, (Normal, 90), (Hard, 90));
        player.Put(TypeResourcesValue.Soul, 200);
        Campaign.GetDataStage(Hard, 0, 3)!.star = 2;
        player.EnterMenu();
        Assert.Equal("Hard 1-4: opens Extreme", Sign);
        Campaign.StartMapLevel(Hard, 0, 3, []);
        StandUpAndWin(new(player), stars: 2);
        Assert.Equal("Extreme 1-1: a new road", Sign);
    }

    /// <summary>He fights for the third star again and again. His first fall there is no reason to send him away.</summary>
    [Fact]
    public void Victories_that_miss_a_star_are_no_falls()
    {
        using var player = Who(100, (Normal, 90), (Hard, 90));
        Campaign.GetDataStage(Hard, 0, 3)!.star = 2;
        Campaign.StartMapLevel(Hard, 0, 3, []);
        var fight = new StageFight(player);
        for (var victory = 0; victory < 3; victory++)
        {
            fight.Battle.TotalTimePlay = fight.Battle.timeToFinish - fight.Battle.timeTo3Star;
            fight.Win();
            Campaign.StartMapLevel(Hard, 0, 3, []);
            fight.Enter();
        }
        fight.Fall();
        fight.Game.RunUntil(() => fight.Screen.controlUIContinue.IsOpened, 10);
        Assert.Equal((2, false), (Campaign.GetMapStar(0, 3, Hard), fight.Battle.IsLedElsewhere));
        player.SetLevel(103);
        player.EnterMenu();
        Assert.Equal("Hard 1-4: opens Extreme", Sign);
    }

    /// <summary>He was kept from the lamp until he was stronger than the first hero, whose place in the camp he takes when that one is gone.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_star_that_one_hero_has_missed_keeps_no_other_away(bool isGone)
    {
        using var player = Who(40, (Normal, 20));
        Campaign.StartMapLevel(Normal, 1, 4, []);
        var fight = new StageFight(player);
        fight.Battle.TotalTimePlay = fight.Battle.timeToFinish - fight.Battle.timeTo3Star;
        fight.Win();
        if (isGone) player.Hub.RemovePlayer(player.Hub.selectedSlotId);
        player.Hub.SelectPlayerStartGame(isGone ? 0 : 1);
        player.SetLevel(20);
        player.Hero.lastLamp = UtilityGame.GetStageId(Normal, 1, 3);
        player.EnterMenu();
        Assert.Equal("Moon Wood 2-5: to get stronger", Sign);
    }

    /// <summary>Times that a stronger one has set are no aim for him; a missing star is.</summary>
    [Fact]
    public void Old_lamps_ask_a_second_hero_for_stars_but_not_for_the_times_of_the_first()
    {
        using var player = Who(150, (Normal, 90), (Hard, 30), (Extreme, 15));
        player.Hub.SelectPlayerStartGame(1);
        player.SetLevel(48);
        player.Hero.lastLamp = UtilityGame.GetStageId(Normal, 5, 14);
        player.EnterMenu();
        Assert.Equal("Sour Fen 3-10: to get stronger", Sign);
        Campaign.GetDataStage(Normal, 2, 9)!.star = 2;
        player.EnterMenu();
        Assert.Equal("Sour Fen 3-10: missing stars", Sign);
    }

    /// <summary>He is the strongest now, but no match for what the other one was.</summary>
    [Fact]
    public void Nobody_is_sent_to_beat_the_times_of_one_who_is_born_again()
    {
        using var player = Who(10, (Normal, 90), (Hard, 30), (Extreme, 15));
        player.Hero.rebirthLevel = 1;
        player.Hub.SelectPlayerStartGame(1);
        player.SetLevel(48);
        player.Hero.lastLamp = UtilityGame.GetStageId(Normal, 5, 14);
        player.EnterMenu();
        Assert.Equal("Sour Fen 3-10: to get stronger", Sign);
    }

    static void StandUp(StageFight fight)
    {
        fight.Fall();
        fight.Game.RunUntil(() => fight.Screen.controlUIContinue.IsOpened, 10);
        fight.Screen.controlUIContinue.OnClickGem();
        fight.Game.RunUntil(() => fight.Hero.isControl, 10);
    }

    static void StandUpAndWin(StageFight fight, int stars)
    {
        StandUp(fight);
        fight.Game.RunUntil(() => fight.Battle.StarsInReach <= stars, 300);
        fight.Win();
        fight.Player.EnterMenu();
    }

    [Fact]
    public void Each_hero_has_a_road_of_his_own()
    {
        using var player = Who(100, (Normal, 90), (Hard, 20));
        player.Hub.SelectPlayerStartGame(1);
        player.SetLevel(90);
        player.EnterMenu();
        Assert.Equal("Frost Pass 5-14: to get stronger", Sign);
        player.Win(1, Extreme);
        player.EnterMenu();
        Assert.Equal("Extreme 1-2", Sign);
        player.Hub.SelectPlayerStartGame(0);
        player.EnterMenu();
        Assert.Equal("Hard 2-6", Sign);
    }

    /// <summary>Two stars on the first road keep a lamp shut on all harder ones.</summary>
    [Fact]
    public void The_star_that_opens_a_lamp_comes_after_those_that_are_open()
    {
        using var player = Who(100, (Normal, 90));
        Campaign.GetDataStage(Normal, 0, 5)!.star = 2;
        player.Win(5, Hard);
        player.EnterMenu();
        Assert.Equal("Hard 1-7", Sign);
        for (var stage = 6; stage < 15; stage++) Campaign.DoneLevelStateGame(Hard, 0, stage, 3, 60, 60, 0, 0);
        player.EnterMenu();
        Assert.Equal("Dusk Road 1-6: opens Hard", Sign);
        Campaign.DoneLevelStateGame(Normal, 0, 5, 3, 60, 60, 0, 0);
        player.EnterMenu();
        Assert.Equal("Hard 1-6", Sign);
    }

    [Theory]
    [InlineData(Normal, 1, 3)]
    [InlineData(Hard, 0, 2)]
    public void Who_fights_again_for_a_lamp_that_he_has_lit_finds_his_place_again(TypeLevelMap difficulty, int map, int stage)
    {
        using var player = Who(60, (Hard, 15), (Normal, 50));
        Campaign.DoneLevelStateGame(difficulty, map, stage, 3, 60, 60, 0, 0);
        player.EnterMenu();
        Assert.Equal("Ember Canyon 4-6", Sign);
    }
}
