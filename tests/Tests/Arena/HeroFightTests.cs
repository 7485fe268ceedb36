/*
 * Plays fights of hero against hero in the game's own scenes and checks how they end, what they
 * pay and what the player may do in them. HeroFight sets up the scene and moves the clock, while
 * Battle, Own and Other are asked anew at each use and so lead to the fight that runs now. A test
 * begins a fight, calms it with Still or Calm where blows would spoil the numbers, sets health or
 * calls Kill, and runs on to canBackToMenu before it reads the results. Bets, switches and worn
 * items have to be set before Begin, or the fight would start without them.
 */
using static Game.TypeResourcesValue;

/// <summary>Heroes against heroes, in the scenes of the real game.</summary>
public class HeroFightTests
{
    static ManagerPVPMode Battle => HeroFight.Battle;
    static PlayerController Own => HeroFight.Own;
    static PlayerController Other => HeroFight.Other;
    static DataPlayer Record => Hub.currentDataPlayer!;

    /// <summary>
    /// Reads the ledger at each use, so a test keeps the tuple in a local before the fight and
    /// compares it with a fresh one afterwards.
    /// </summary>
    static (long Gold, long Soul) Purse => (Ledger.GetResourceGold, Ledger.GetResourceSoul);

    /// <summary>All in one run of the game: who fights again begins anew.</summary>
    [Theory]
    [InlineData(TypeMode.PVPMode)]
    [InlineData(TypeMode.Ladder)]
    [InlineData(TypeMode.AutoDuelMode)]
    [InlineData(TypeMode.AutoEventRaid)]
    public void Every_pair_of_heroes_fights_it_out(TypeMode mode)
    {
        using var fight = new HeroFight(luck: (int)mode);
        var log = fight.Game.Listen();
        var (heroes, late) = (UtilityGame.MAX_HERO, 0);
        // One counter gives both heroes and the arena. With 5 heroes, pair 7 would be hero 1 (7 /
        // 5) against hero 2 (7 % 5), and the remainder by ManagerMapPVP.Count walks through the
        // arenas meanwhile.
        for (var pair = 0; pair < heroes * heroes; pair++)
        {
            var (own, other) = (pair / heroes, pair % heroes);
            fight.Begin(mode, HeroFight.Hero(own, 30), HeroFight.Hero(other, 30, "Rival"), pair % ManagerMapPVP.Count);
            // The fight before left its heroes hurt or dead in the same run of the game, so full
            // health shows that nothing of it was carried over.
            Assert.Equal((own, other, 1f, 1f), (Own.id, Other.id, Own.stat.health.GetPercent(), Other.stat.health.GetPercent()));
            // Both fight with all they can, but not for as long.
            Own.stat.health.SetPercent(0.2f);
            Other.stat.health.SetPercent(0.2f);
            fight.FightOut();
            // The counter goes up just when the fight is finished and neither hero is dead, since
            // the checks before it stop the evaluation. Two such endings are let through in a mode
            // and the third fails, so heroes who can't reach each other would be noticed.
            Assert.True(Battle.isFinishGame && (Own.isDead || Other.isDead || ++late < 3), $"{own} against {other}");
            fight.Game.RunUntil(() => Battle.canBackToMenu, 10);
        }
        Assert.DoesNotContain(log, line => line.StartsWith("Error") || line.StartsWith("Exception"));
    }

    /// <summary>
    /// The four calls build on one another and run from left to right. A lead of 0.01 gives no
    /// laurel, 0.1 gives it to the own hero, back at 0.01 he keeps it, and 0.8 against 0.7 hands it
    /// over.
    /// </summary>
    [Fact]
    public void Laurel_goes_to_who_is_clearly_ahead_and_stays_until_the_lead_is_lost()
    {
        using var fight = Still(TypeMode.PVPMode);
        Assert.Equal("none own own other", string.Join(' ', Ahead(0.7f, 0.69f), Ahead(0.7f, 0.6f), Ahead(0.7f, 0.69f), Ahead(0.7f, 0.8f)));

        // No frame runs between setting the health and reading the laurels, so the change of
        // health itself has to switch them. "both" is there to make a failure readable.
        string Ahead(float own, float other)
        {
            Own.stat.health.SetPercent(own);
            Other.stat.health.SetPercent(other);
            return (Own.laurels[0].On, Other.laurels[1].On) switch
            {
                (true, false) => "own",
                (false, true) => "other",
                (false, false) => "none",
                _ => "both",
            };
        }
    }

    /// <summary>
    /// A tie at 0.5 counts as lost in PVPMode, and in Ladder and AutoEventRaid even a lead of 0.4
    /// does. AutoDuelMode knows a draw: a gap of 0.5 decides the fight, gaps of 0.4 and 0.3 do not.
    /// </summary>
    [Theory]
    [InlineData(TypeMode.PVPMode, 0.95f, 0.55f, "won")]
    [InlineData(TypeMode.PVPMode, 0.55f, 0.95f, "lost")]
    [InlineData(TypeMode.PVPMode, 0.5f, 0.5f, "lost")]
    [InlineData(TypeMode.Ladder, 0.95f, 0.55f, "lost")]
    [InlineData(TypeMode.AutoEventRaid, 0.95f, 0.55f, "lost")]
    [InlineData(TypeMode.AutoDuelMode, 0.95f, 0.45f, "won")]
    [InlineData(TypeMode.AutoDuelMode, 0.45f, 0.95f, "lost")]
    [InlineData(TypeMode.AutoDuelMode, 0.95f, 0.55f, "draw")]
    [InlineData(TypeMode.AutoDuelMode, 0.1f, 0.4f, "draw")]
    public void Time_ends_a_fight(TypeMode mode, float own, float other, string outcome)
    {
        using var fight = Still(mode);
        // The health is set 1.5 seconds before the limit of 180, so that what time itself takes
        // from the heroes can't blur the shares. The 2 seconds after it then cross the limit.
        fight.Game.Run(178.5);
        Own.stat.health.SetPercent(own);
        Other.stat.health.SetPercent(other);
        fight.Game.Run(2);
        Assert.True(Battle.isFinishGame);
        fight.Game.RunUntil(() => Battle.canBackToMenu, 10);
        var title = Localize.Text("duel_" + outcome);
        Assert.Equal((title, 180), (Battle.controlUI!.controlUIWinLose.lbTitle.Text, Battle.TotalTimePlay));
        // Gifts depend on the mode and not on the outcome: the lost rows of PVPMode and Ladder
        // expect them too.
        Assert.Equal(mode is TypeMode.PVPMode or TypeMode.Ladder, Battle.Gifts.Count > 0);
    }

    /// <summary>A fight in which nobody strikes.</summary>
    static HeroFight Still(TypeMode mode, int arena = 0)
    {
        var fight = new HeroFight(mode, 0, 0, arena: arena);
        // Has to follow the start of the fight, because Calm works on the heroes and the manager
        // of the fight that runs.
        Calm();
        return fight;
    }

    /// <summary>And no potion helps anybody.</summary>
    static void Calm()
    {
        Battle.fieldLoot = null;
        Own.autoController.SetAutoPlayer(false);
        Other.autoController.SetAutoPlayer(false);
    }

    /// <summary>
    /// After 5.1 seconds the hero made with 40 has lost 3 percent in both modes. The one made with
    /// 30 has lost 2 in PVPMode, but 3 as well in AutoDuelMode.
    /// </summary>
    [Theory]
    [InlineData(TypeMode.PVPMode, 0.98f)]
    [InlineData(TypeMode.AutoDuelMode, 0.97f)]
    public void Time_wears_the_stronger_one_down_and_kills_nobody(TypeMode mode, float weaker)
    {
        using var fight = new HeroFight();
        fight.Begin(mode, HeroFight.Hero(0, 30), HeroFight.Hero(0, 40, "Rival"));
        Calm();
        fight.Game.Run(5.1);
        Assert.Equal((weaker, 0.97f), (Own.stat.health.GetPercent(), Other.stat.health.GetPercent()));
        // One hero starts above one percent and one below it. After 20 seconds the first has
        // stopped at 0.01 and the second still has his 0.005, so the wear ends at that floor and
        // neither goes under it nor lifts anybody up to it.
        Own.stat.health.SetPercent(0.025f);
        Other.stat.health.SetPercent(0.005f);
        fight.Game.Run(20);
        Assert.Equal((0.01f, 0.005f), (Share(Own), Share(Other)));

        // Divides the raw numbers and rounds to three places, enough to tell 0.005 from 0.01.
        static float Share(PlayerController hero) => MathF.Round(hero.stat.health.Hp / hero.stat.health.GetFinal(), 3);
    }

    [Theory]
    [InlineData(0, TypeGround.Normal, 0, 0)]
    [InlineData(1, TypeGround.Normal, 1, 0)]
    [InlineData(2, TypeGround.Ice, 0, 1)]
    [InlineData(3, TypeGround.Wind, 0, 0)]
    public void Each_arena_has_its_own_ground_and_dangers(int arena, TypeGround ground, int thistles, int icicles)
    {
        using var fight = Still(TypeMode.PVPMode, arena);
        // Dangers come with the time of the fight, so they are counted when its clock shows 11.
        // The 20 seconds are just the limit for waiting.
        fight.Game.RunUntil(() => Battle.TotalTimePlay == 11, 20);
        Assert.Equal(
            (ground, thistles, icicles, 1f),
            (ManagerMapBase.Instance.typeGround, Scenes.FindAll<TrapControl>().Count, Scenes.FindAll<StrikeInTime>().Count, ManagerMapBase.Instance.getRatioSpeed(1)));
    }

    /// <summary>
    /// Takes far more than a hero has, straight from his health and not by way of a blow. The end
    /// of the fight follows within the call, as tests that read isFinishGame right after it rely
    /// on.
    /// </summary>
    static void Kill(PlayerController hero) => hero.stat.health.Minus(1e9f);

    /// <summary>
    /// Both calls of Kill come without a frame between them, so the order of the calls alone
    /// decides. The second death must neither turn the result round nor be counted as another
    /// fight.
    /// </summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Who_falls_first_has_lost_though_both_fall_in_one_frame(bool isWon)
    {
        using var fight = Still(TypeMode.PVPMode);
        Kill(isWon ? Other : Own);
        Kill(isWon ? Own : Other);
        fight.Game.RunUntil(() => Battle.canBackToMenu, 10);
        Assert.Equal((isWon ? 1 : 0, isWon ? 0 : 1), (Record.battleWin, Record.battleLose));
    }

    /// <summary>A gift may have brought more than a week pays.</summary>
    [Theory]
    [InlineData(4999, 5000)]
    [InlineData(9000, 9000)]
    public void A_row_of_wins_has_its_limit(int paid, int then)
    {
        // Nine wins stand in the row already, and the next one would pay more than the limit of
        // 5000 allows. From 4999 just 1 is added; 9000 lies above the limit and is left as it is,
        // not cut down.
        using var fight = Still(TypeMode.PVPMode);
        (Record.battleStreak, Record.SoulStreak) = (9, paid);
        Kill(Other);
        fight.Game.RunUntil(() => Battle.canBackToMenu, 10);
        Assert.Equal(then, Record.SoulStreak);
    }

    /// <summary>
    /// The soul grows by 23: the bet of 20 and 3 for the row of wins. The gold grows by the bet of
    /// 300.
    /// </summary>
    [Fact]
    public void A_win_pays_points_bets_and_a_row_of_wins_at_once()
    {
        using var fight = new HeroFight();
        (DataSceneManager.Instance.goldBet, DataSceneManager.Instance.soulBet) = (300, 20);
        (Record.battleStreak, Record.namePVP) = (3, "Traveller");
        fight.Begin(TypeMode.PVPMode, HeroFight.Hero(0, 30), HeroFight.Hero(0, 30, "Rival"));
        // Taken after Begin, so that only what the end of the fight moves is compared.
        var before = Purse;
        Kill(Other);
        fight.Game.RunUntil(() => Battle.canBackToMenu, 10);
        Assert.Equal(
            "1020 points this week, 1020 in all, 4 wins in a row, which paid 3 gems",
            $"{Record.EloWeek} points this week, {Record.EloLifeTime} in all, {Record.battleStreak} wins in a row, which paid {Record.SoulStreak} gems");
        Assert.False(Record.isPlayingBattlePVP);
        Assert.Equal((before.Gold + 300, before.Soul + 23), Purse);
        Assert.Equal(["arena Traveller 1020"], fight.Server.Told);
        // Three more seconds at the end screen must not pay or count the same win again.
        fight.Game.Run(3);
        Assert.Equal((before.Gold + 300, 1), (Purse.Gold, Record.battleWin));
        Battle.ReplayGame();
        fight.Game.RunUntil(() => Scenes.Current == "mainMenu", 10);
    }

    /// <summary>
    /// Half of each bet is lost and the fraction dropped: 101 gives 50 and 7 gives 3. The 10 points
    /// of the week fall to 0 and not below, and the row of five wins is gone.
    /// </summary>
    [Fact]
    public void A_defeat_costs_the_bets_and_no_points_that_are_not_there()
    {
        using var fight = new HeroFight();
        (DataSceneManager.Instance.goldBet, DataSceneManager.Instance.soulBet) = (101, 7);
        (Record.EloWeek, Record.battleStreak, Hub.dataCreatePlayer!.RatioBetLose) = (10, 5, 0.5f);
        // The purse needs enough in it, or the loss would be bounded by what is there and not by
        // the bet.
        Ledger.AddResource(TypeResources.Resources, (int)Gold, 1000);
        Ledger.AddResource(TypeResources.Resources, (int)Soul, 1000);
        fight.Begin(TypeMode.PVPMode, HeroFight.Hero(0, 30), HeroFight.Hero(0, 30, "Rival"));
        var before = Purse;
        Kill(Own);
        fight.Game.RunUntil(() => Battle.canBackToMenu, 10);
        Assert.Equal((0, 0, 1), (Record.EloWeek, Record.battleStreak, Record.battleLose));
        Assert.Equal((before.Gold - 50, before.Soul - 3), Purse);
        // With another kind of screen the default holds two nulls, and the comparison fails
        // instead of a cast.
        Assert.Equal(("10", "0"), Battle.controlUI!.controlUIWinLose is ControlUIWinLosePVP screen ? (screen.lbOldElo.Text, screen.lbCurrentElo.Text) : default);
    }

    /// <summary>
    /// Uses a Player and loads the scene itself, because the game has to be killed and started
    /// again. Two frames into the fight the mark and both bets must already be saved, or closing
    /// the program would be a way out of paying.
    /// </summary>
    [Fact]
    public void Who_is_torn_out_of_an_arena_fight_has_promised_to_pay()
    {
        using var player = new Player();
        var setup = DataSceneManager.Instance;
        setup.SaveDataPVP(0, HeroFight.Hero(1, 5));
        (setup.goldBet, setup.soulBet) = (300, 20);
        ModeManager.Instance.CurrentModePlay = TypeMode.PVPMode;
        SceneController.Instance.LoadScence(NameScene.gameplayPVPMode, true);
        player.Game.RunUntil(() => ManagerModeBase.Instance is ManagerPVPMode, 10);
        player.Game.Frames(2);
        player.ReturnKilled();
        Assert.Equal((true, 300, 20), (player.Hero.isPlayingBattlePVP, player.Hero.goldBet, player.Hero.soulBet));
    }

    /// <summary>The menu may set another kind of battle while the last frames of the fight still run.</summary>
    [Theory]
    [InlineData(TypeMode.PVPMode)]
    [InlineData(TypeMode.AutoFullTeamBattle)]
    public void A_borrowed_hero_teaches_the_own_one_nothing(TypeMode mode)
    {
        // The heroes fight at level 90 while the own record stands at 0. The save comes after the
        // mode was changed, so it can't rely on CurrentModePlay to know that the hero was
        // borrowed.
        using var fight = new HeroFight(mode, 3, 4, level: 90);
        Battle.BackMenu();
        ModeManager.Instance.CurrentModePlay = TypeMode.PVEMode;
        Battle.SaveDataPlayerInGamePlay();
        fight.Game.RunUntil(() => Scenes.Current == "mainMenu", 10);
        Assert.Equal((0, 0), (Record.Level, Hub.HeroLv.Lv));
    }

    /// <summary>
    /// Neither the escape button nor the pause of the application may end the fight or slow the
    /// clock. The button just shows a hint, which is on right after the second press and gone 0.3
    /// seconds later.
    /// </summary>
    [Fact]
    public void Nobody_leaves_an_arena_fight_and_it_never_waits()
    {
        using var fight = Still(TypeMode.PVPMode);
        Battle.PostEvent(EventID.EscapeButton);
        Application.Current.Paused.Send(true);
        var hint = ((ControlUIPVP)Battle.controlUI!).cantExit;
        fight.Game.Run(0.3);
        Battle.PostEvent(EventID.EscapeButton);
        Assert.Equal((true, false, 1f), (hint.On, Battle.isFinishGame, Clock.Scale));
        fight.Game.Run(0.3);
        Assert.False(hint.On);
    }

    [Theory]
    [InlineData(TypeMode.PVPMode, true)]
    [InlineData(TypeMode.AutoDuelMode, false)]
    public void The_player_leads_his_own_hero_and_only_where_he_fights_himself(TypeMode mode, bool leads)
    {
        using var fight = Still(mode);
        Assert.Equal((true, false), (Own.playerTag!.Shown, Own.rivalTag!.Shown));
        Assert.Equal((false, true), (Other.playerTag!.Shown, Other.rivalTag!.Shown));
        // Both places are kept, as the key must move nobody but the own hero: in either mode the
        // other one has to stand exactly where he stood.
        var (own, other) = (Own.positionX, Other.positionX);
        Controls.Hold("Horizontal+");
        fight.Game.Run(0.5);
        Controls.Release("Horizontal+");
        Assert.Equal((leads, other), (Own.positionX > own + 0.5f, Other.positionX));
    }

    /// <summary>The switch for it goes with that time.</summary>
    [Fact]
    public void Without_time_for_automatic_play_his_hero_waits_for_him()
    {
        using var fight = new HeroFight();
        Hub.isActivedAutoPVP = true;
        fight.Begin(TypeMode.PVPMode, HeroFight.Hero(0, 30), HeroFight.Hero(0, 30, "Rival"));
        Assert.False(Own.autoController.IsAuto);
    }

    [Fact]
    public void Whoever_fights_inside_the_other_gives_way()
    {
        using var fight = Still(TypeMode.PVPMode);
        // Puts one hero into the other, and the small blow then names the other as attacker. Half
        // a second later they must be between 1 and 2 apart.
        Own.SetPosition(Other.Object.ScenePlace);
        Own.TakeDamageCharacter(new DamageAttack { damage = 1, characterController = Other });
        fight.Game.Run(0.5);
        Assert.InRange(MathF.Abs(Own.positionX - Other.positionX), 1, 2);
    }

    /// <summary>The test switch lets the opponent stand still, but not where the player only watches.</summary>
    [Theory]
    [InlineData(TypeMode.PVPMode, false)]
    [InlineData(TypeMode.AutoDuelMode, true)]
    [InlineData(TypeMode.AutoEventRaid, true)]
    [InlineData(TypeMode.AutoFullTeamBattle, true)]
    public void In_tests_the_opponent_plays_only_where_both_do(TypeMode mode, bool plays)
    {
        using var fight = new HeroFight();
        // Set before Begin, which is where the switch has to be taken into account.
        Hub.isTest = true;
        fight.Begin(mode, HeroFight.Hero(0, 30), HeroFight.Hero(0, 30, "Rival"));
        Assert.Equal(plays, Other.autoController.IsAuto);
    }

    /// <summary>What a hero does to another has a measure of its own; that of traps hasn't changed.</summary>
    [Fact]
    public void Heroes_feel_only_a_share_of_what_would_fell_a_monster()
    {
        using var fight = Still(TypeMode.PVPMode);
        var share = ObjectDataManager.Instance.managerPvpData.listBlowsOnHeroes[Own.id];
        // The same blow without an attacker is the measure. Each call compares health before and
        // after itself, so the wound of the first doesn't disturb the second.
        Assert.Equal(share, Lost(Own) / Lost(null), 0.01f);

        static float Lost(BaseCharacterController? attacker)
        {
            var before = Other.stat.health.Hp;
            Other.takeDamage.Execute(new() { canHurt = true, isSkill = true, damage = 500, characterController = attacker });
            return before - Other.stat.health.Hp;
        }
    }

    [Fact]
    public void Who_may_stand_up_again_fights_on()
    {
        using var fight = new HeroFight();
        // Looks the item up by its effect and not by its number, so the test holds when the list
        // is put in another order.
        var stone = ObjectDataManager.Instance.accessoriesData.listAccessoriesData.First(piece =>
            piece.listIdsPropertype.Exists(id => AccessoriesHelper.GetPropertyData(id).statType == StatType.RebornPhilosopherStone));
        var rival = HeroFight.Hero(0, 30, "Rival");
        rival.al = [stone.id, 9];
        fight.Begin(TypeMode.PVPMode, HeroFight.Hero(0, 30), rival);
        Calm();
        Kill(Other);
        // He is up again within the call that felled him, before any frame. The stone helps once:
        // the second Kill ends the fight.
        Assert.Equal((false, false, true), (Battle.isFinishGame, Other.isDead, Other.stat.health.Hp > 0));
        fight.Game.Run(1);
        Kill(Other);
        Assert.True(Battle.isFinishGame);
    }

    /// <summary>An item that takes a share of the opponent's health takes it before the first blow, and for good.</summary>
    [Fact]
    public void A_weakness_from_the_start_is_no_wound_that_heals()
    {
        using var fight = new HeroFight();
        var badReputation = HeroFight.Hero(0, 30, "Rival");
        badReputation.al = [19, 0];
        fight.Begin(TypeMode.PVPMode, HeroFight.Hero(0, 30), badReputation);
        Calm();
        // The rival is the same hero with the same strength and keeps his whole health, so his
        // maximum serves as the measure for what the own hero had before the item took its 5
        // percent.
        var (health, full) = (Own.stat.health, Other.stat.health.GetFinal());
        Assert.Equal((0.95f * full, 1f), (health.GetFinal(), health.Hp / health.GetFinal()), (a, b) => Math.Abs(a.Item1 - b.Item1) < 1 && a.Item2 == b.Item2);
        // Add(0) gives nothing, but makes the health reckon while the curse holds its maximum
        // down. Once the curse is lifted, the hero must have the same 0.6 of the full health,
        // neither cut nor healed.
        health.Hp = 0.6f * full;
        var curse = new Bonus(0, -0.5f, 0);
        health.AddBonus(curse);
        health.Add(0);
        health.RemoveBonus(curse);
        Assert.Equal(0.6f * full, health.Hp, 1f);
    }

    [Fact]
    public void A_fight_leaves_no_garbage()
    {
        using var fight = Still(TypeMode.PVPMode);
        // The first two seconds take in what is allocated once at the start; the 20 frames after
        // them may allocate nothing at all.
        fight.Game.Run(2);
        Assert.Equal(0, Garbage.Of(() => fight.Game.Frames(20)));
    }
}
