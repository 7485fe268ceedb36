/*
 * Follows raids from the panel in the menu through the fight to the prize: what a turn costs, who
 * is paid and when, which raid or stage is offered next, and how turns are skipped or bought. Many
 * tests start from AtTheRaids, which opens the panel, and act through Raids; after Play, a
 * StageFight takes over the battle. A won raid is paid when the main menu loads, so gold and
 * experience are compared after that load. The panel takes up the hero's state as it opens, so
 * some tests close and reopen it after changing his level.
 */
using static Game.TypeResourcesValue;

/// <summary>Raids: a few turns a day, and each win is paid once.</summary>
public class RaidTests
{
    const int Level = 30;

    static ControlUIMainMenu Menu => SceneMainMenu.Instance.controlsUI;

    /// <summary>
    /// Looks the panel up at each use, so it also finds the right one after the menu scene was
    /// loaded anew.
    /// </summary>
    static ControlUIRaidInfo Raids => Navigator.GetPanelControl<ControlUIRaidInfo>(TypeWindowInMainMenu.PopupRaidInfo)!;

    /// <summary>
    /// Leaves the player in the menu with the panel of the given raid open. With isWon, the first
    /// stage of that raid counts as won, which a skip requires.
    /// </summary>
    static Player AtTheRaids(int raid = 0, bool isWon = false)
    {
        var player = Player.InMenu(Level + 1);
        // Weapon and armour are raised along with the hero, who stands one level above them.
        player.Hero.itemWeapon.level = player.Hero.itemArmor.level = Level;
        // A best time above 0 is the mark of a won stage; no fight is needed for it.
        if (isWon) player.Device.GetBestTimeRaid(raid)[0] = 40;
        // The raid must be chosen before the panel opens, because the panel shows the one that is
        // set here.
        DataSceneManager.Instance.idModeRaid = raid;
        Navigator.OpenPopupAndKeepParent(TypeWindowInMainMenu.PopupRaidInfo);
        player.Game.Run(0.5);
        return player;
    }

    /// <summary>The program ends on the result screen, before the menu could pay.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_raid_is_fought_by_hand_to_its_end_and_paid_once(bool isKilled)
    {
        using var player = AtTheRaids();
        var stamina = player.Has(Stamina);
        Raids.Play(0);
        // The second call imitates a double press. It must cost nothing: only 10 stamina and one
        // of the two daily turns are gone below.
        Raids.Play(0);
        using var fight = new StageFight(player, NameScene.gameplayRaidMode);
        Assert.Equal((stamina - 10, 1, false), (player.Has(Stamina), player.Device.TurnRaid[0], fight.Hero.autoController is AutoPlayerController { IsAuto: true }));

        fight.Win();
        Assert.Equal((true, 3), (fight.Screen.dialogWinLose.IsOpen, ((ControlUIPVEWinLose)fight.Screen.controlUIWinLose).star.sprStars.Count));
        // Taken after the victory but before the menu, so the prize is not yet in this sum and can
        // be added to it below.
        var (gold, reward) = (player.Has(Gold), MapLevelManager.Instance.GetRaidStage(0, 0)!.reward[0].value);
        // Both ways out must lead to the same payment: the program is killed on the result screen,
        // or the player goes back as usual.
        if (isKilled) player.ReturnKilled();
        else ManagerModeBase.Instance.BackMenu();
        player.Game.RunUntil(() => Scenes.Current == "mainMenu" && !SceneMainMenu.IsNull, 10);
        // The menu is loaded once more on purpose: a payment made at each load would show up as a
        // second reward.
        player.Game.Load("mainMenu");
        player.Game.Run(1);
        Assert.Equal((gold + reward, true), (player.Has(Gold), player.Device.GetBestTimeRaid(0)[0] > 0));

        // After another restart the prize must not come again, and the spent turn must not come
        // back.
        player.ReturnKilled();
        player.Game.Load("mainMenu");
        player.Game.Run(1);
        Assert.Equal((gold + reward, 1), (player.Has(Gold), player.Device.TurnRaid[0]));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_lost_raid_is_over_at_once_and_leads_back_to_the_raids(bool isOutOfTime)
    {
        using var player = AtTheRaids(raid: 1);
        Raids.Play(0);
        using var fight = new StageFight(player, NameScene.gameplayRaidMode);
        var battle = (ManagerRaidMode)ManagerModeBase.Instance;
        // One second before the end, so the clock runs out by itself during the wait below.
        if (isOutOfTime) battle.TotalTimePlay = battle.timeToFinish - 1;
        else fight.Fall();
        fight.Game.RunUntil(() => battle.canBackToMenu, 10);
        // The last blows, his and theirs, come too late.
        while (battle.TotalEnemyRemaining > 0) battle.CheckTotalEnemy();
        // By now the battle is lost and all enemies have been counted off. In the case of lost
        // time the hero falls as well, yet typeGameOver must keep the first cause and the raid
        // must not turn into a victory.
        if (isOutOfTime) fight.Fall();
        fight.Game.Run(8);
        Assert.Equal(isOutOfTime ? TypeGameOver.TimeOver : TypeGameOver.HealthOver, battle.typeGameOver);
        Assert.Equal((true, false, false), (fight.Screen.dialogWinLose.IsOpen, fight.Screen.controlUIContinue.IsOpened, DataSceneManager.Instance.isWinRaid));
        // After a lost raid, replaying doesn't start a fight but leads to the menu, with the panel
        // open at the same raid.
        battle.ReplayGame();
        player.Game.RunUntil(() => Scenes.Current == "mainMenu" && !SceneMainMenu.IsNull && Raids.IsOpened, 10);
        Assert.Equal((1, 0), (ControlUIRaidInfo.mapId, player.Device.GetBestTimeRaid(1)[0]));
    }

    [Fact]
    public void Whoever_leaves_a_raid_is_told_first_what_it_has_cost()
    {
        using var player = AtTheRaids();
        var stamina = player.Has(Stamina);
        Raids.Play(0);
        using var fight = new StageFight(player, NameScene.gameplayRaidMode);
        ManagerModeBase.Instance.PauseGame();
        fight.Screen.AskToLeave();
        Assert.Contains("turn and stamina are spent", PopupManager.Instance.controlNotification.txtDes.Text);
        player.Game.Press("Yes");
        player.Game.RunUntil(() => Scenes.Current == "mainMenu" && !SceneMainMenu.IsNull, 10);
        // The warning told the truth: leaving gives back neither the 10 stamina nor the turn.
        Assert.Equal((stamina - 10, 1), (player.Has(Stamina), player.Device.TurnRaid[0]));
    }

    /// <summary>One shot fells fewer thieves than one sweep, and who dodges takes longer. Nothing fells him here: only the clock could beat him.</summary>
    [Fact]
    public void A_gunner_has_time_for_the_gold_raid()
    {
        const int gunner = 2, gold = 0, stage = 9, level = 200, fights = 8;
        // Seeds 1 to 8 give eight different fights. They may run in parallel, since the static
        // lambda captures nothing and Count doesn't depend on their order.
        var won = Enumerable.Range(1, fights).AsParallel().Count(static seed =>
            StageRun.PlayRaid(gunner, Journey.Of(gunner).LoadoutAt(level), gold, stage, seed, Hands.Fencer, Heal).IsWon);
        // One defeat in eight is allowed, so a single unlucky seed doesn't fail the test.
        Assert.InRange(won, fights - 1, fights);

        // Handed to each run to fill the hero's health again, which leaves the time limit as the
        // way to lose.
        static void Heal(Application game) => ManagerModeBase.Instance.mController!.stat.SetFullHp();
    }

    /// <summary>Faint edges are for who only watches.</summary>
    [Fact]
    public void A_raid_warns_of_wounds_whoever_lets_his_hero_fight_alone_elsewhere()
    {
        using var player = AtTheRaids();
        player.Ledger.TotalTimeAuto = 60;
        // Both switches are on before the raid starts. In a raid the hero is still led by hand, so
        // the edges must show at full strength.
        Hub.isActivedAutoAttack = Hub.isActivedAutoSkill = true;
        Raids.Play(0);
        using var fight = new StageFight(player, NameScene.gameplayRaidMode);
        ManagerModeBase.Instance.GetHurtPlayer();
        Assert.Equal(1, fight.Screen.bloodHurt!.Get<Widget>()!.Alpha);
    }

    /// <summary>One more turn lies below the prize; after the last one, a raid that has some left, and the result offers no other try. In the menu Enter alone leads there.</summary>
    [Theory]
    [InlineData(2, 0)]
    [InlineData(1, 1)]
    public void Behind_the_prize_waits_the_next_raid(int turns, int next)
    {
        using var player = AtTheRaids();
        MapLevelManager.Instance.DoneLevelStateGame(TypeLevelMap.Normal, 0, 14, 3, 60, 60, 0, 0);
        // With 2 turns one is left after this fight, so raid 0 follows again. With 1 it was the
        // last, and the way leads to raid 1.
        player.Device.TurnRaid[0] = turns;
        Raids.Play(0);
        using var fight = new StageFight(player, NameScene.gameplayRaidMode);
        fight.Win();
        player.Game.Run(1);
        // Another try is offered only if a turn remains after the one just spent.
        Assert.Equal(turns > 1, ((ControlUIPVEWinLose)fight.Screen.controlUIWinLose).again.Any(static way => way.On));
        player.Game.Press("Next");
        player.Game.RunUntil(() => Scenes.Current == "mainMenu" && !SceneMainMenu.IsNull, 10);
        // Presses Enter up to five times with half a second between, so that windows can open. It
        // stops as soon as the menu is left, or the fight itself would receive the keys.
        for (var press = 0; press < 5 && Scenes.Current == "mainMenu"; press++)
        {
            player.Game.Run(0.5);
            player.Game.Keys("!");
        }
        player.Game.RunUntil(() => ManagerModeBase.Instance is ManagerRaidMode, 10);
        Assert.Equal(next, ((ManagerRaidMode)ManagerModeBase.Instance).mapId);
    }

    /// <summary>Experience is nothing to him any more.</summary>
    [Theory]
    [InlineData(499, 1)]
    [InlineData(500, 2)]
    public void Enter_leads_a_hero_of_the_highest_level_past_the_lessons(int level, int next)
    {
        using var player = AtTheRaids();
        player.Win(stages: 15);
        player.SetLevel(level);
        // Without turns in raid 0 the choice lies between the later ones: raid 1, the lessons, at
        // level 499, and raid 2 at level 500.
        player.Device.TurnRaid[0] = 0;
        Menu.controlPanelMode!.OpenInstead(modes => modes.SelectRaidMode());
        player.Game.Keys("!");
        Assert.Equal((true, next), (Raids.IsOpened, ControlUIRaidInfo.mapId));
    }

    /// <summary>Whoever presses Enter at a raid that he can't fight keeps his gems.</summary>
    [Theory]
    [InlineData(5, 2, false)]
    [InlineData(Level, 0, true)]
    public void Enter_alone_never_buys_a_turn(int level, int turns, bool isSold)
    {
        using var player = AtTheRaids();
        player.Hub.HeroLv.SetLevel(level);
        player.Device.TurnRaid[0] = turns;
        player.Put(Soul, 500);
        // The panel was opened with the former level and turns, so it has to be opened again to
        // show the new ones.
        Navigator.CloseToNonePopup();
        Navigator.OpenPopupAndKeepParent(TypeWindowInMainMenu.PopupRaidInfo);
        // The second row matters most: the button for buying is there and the gems would suffice,
        // and still Enter must not press it.
        Assert.Equal(isSold, Raids.btnTurns.Object.On);
        // Several presses, because a purchase could also hide behind a dialog that the first one
        // opens.
        for (var press = 0; press < 4; press++) player.Game.Keys("!");
        Assert.Equal(500, player.Has(Soul));
    }

    /// <summary>He had pressed "Try again" after the last turn of a raid, and then the picture of its prize, again and again.</summary>
    [Theory]
    [InlineData(2, 1)]
    [InlineData(0, 0)]
    public void Enter_leads_on_from_a_raid_without_turns(int others, int next)
    {
        using var player = AtTheRaids();
        player.Win(stages: 15);
        var turns = player.Device.TurnRaid;
        (turns[0], turns[1], turns[2]) = (0, others, others);
        // In the row without any raid turns the survival turns are used up too, so that Enter
        // finds nothing else to lead to.
        player.Hero.turnSurvivalWasPlay = others == 0 ? SurvivalTurns.Free : 0;
        // Tells the menu, before it is entered, to open the raids by itself.
        SceneController.Instance.eventChangeScene = TypeEventScene.OpenRaid;
        player.EnterMenu();
        player.Game.Run(1);
        Assert.True(Raids.IsOpened);
        player.Game.Keys("!");
        player.Game.Keys("!");
        player.Game.Run(0.5);
        // With turns elsewhere, the panel moves on to raid 1. With none at all, the window closes
        // and the raid number stays at 0.
        Assert.Equal((others > 0 ? TypeWindowInMainMenu.PopupRaidInfo : TypeWindowInMainMenu.None, next), (Navigator.currentWindow, ControlUIRaidInfo.mapId));
    }

    /// <summary>A turn is worth most at the hardest stage in reach, whatever he fought elsewhere.</summary>
    [Fact]
    public void Each_raid_remembers_its_own_stage()
    {
        using var player = AtTheRaids();
        DataSceneManager.Instance.ChooseRaid(0, 0);
        // The easy stage chosen in raid 0 holds for that raid alone; raid 1, where nothing was
        // chosen, opens at stage 2.
        Assert.Equal((0, 2), (ChosenIn(raid: 0), ChosenIn(raid: 1)));

        int ChosenIn(int raid)
        {
            // Closing comes first, since the stage is picked when the panel opens. The answer is
            // the stage of the lamp that has the focus, and so the one that Enter would start.
            Navigator.CloseToNonePopup();
            DataSceneManager.Instance.idModeRaid = raid;
            Navigator.OpenPopupAndKeepParent(TypeWindowInMainMenu.PopupRaidInfo);
            player.Game.Run(0.5);
            return Raids.Object.Below<Focus>()!.Target!.Get<RaidLamp>()!.stage;
        }
    }

    /// <summary>A weaker hero's stage would cost a strong one his prize, and his own from before a rebirth his turn.</summary>
    [Fact]
    public void Each_hero_remembers_his_own_stage_until_he_begins_again()
    {
        using var player = new Player(heroes: 2);
        DataSceneManager.Instance.ChooseRaid(0, 9);
        // The order counts: tuples are evaluated from left to right and StageOf selects its hero,
        // so hero 0 is the selected one afterwards and the rebirth below is his.
        Assert.Equal((null, 9), (StageOf(hero: 1), StageOf(hero: 0)));
        player.Hub.isTest = true;
        Assert.Equal((true, null), (player.Hub.Rebirth(), StageOf(hero: 0)));

        // Selects the hero and leaves him selected. Null means that he has no remembered stage.
        int? StageOf(int hero)
        {
            player.Hub.SelectPlayerStartGame(hero);
            return DataSceneManager.Instance.LastStage(0);
        }
    }

    /// <summary>Each blow shakes gold out of its sack, and no blow makes more of it.</summary>
    [Fact]
    public void A_pack_rat_loses_what_it_carries_blow_by_blow()
    {
        using var player = AtTheRaids();
        Raids.Play(0);
        using var fight = new StageFight(player, NameScene.gameplayRaidMode);
        var rat = ManagerSpawnEnemyBase.controls!.SpawnEnemy(48, 40, false);
        fight.Game.Run(1);
        // What it carries is noted before the first blow. The list is fetched once and its count
        // read again after each blow.
        var (carried, coins) = (rat.coin_drop, ManagerModeBase.Instance.listCoinInGame);
        for (var blow = 1; blow <= 3; blow++)
        {
            // Even the smallest damage shakes out exactly one coin, so three blows leave three.
            rat.TakeDamageCharacter(new() { damage = 1, canHurt = true, reduceDamage = 1 });
            Assert.Equal(blow, coins.Count);
        }
        // Far more damage than needed, so that it surely dies and drops the rest.
        rat.stat.ReduceHealth(1e9f, default, false);
        // The sum covers the coins of the blows and those of its death. It must equal what was
        // carried at first: the early coins are taken from the sack, not added to it.
        Assert.Equal((true, carried), (coins.Count > 5, coins.Sum(coin => coin.Get<CoinInGame>()!.valueCoin)));
    }

    /// <summary>Turns, tickets and stamina; then what is left of them, and how many rewards came.</summary>
    [Theory]
    [InlineData(2, 5, 100, "1 4 90", 1)]
    [InlineData(0, 5, 100, "0 5 100", 0)]
    [InlineData(2, 0, 100, "2 0 100", 0)]
    [InlineData(2, 5, 9, "2 5 9", 0)]
    [InlineData(1, 1, 10, "0 0 0", 1)]
    public void A_skip_takes_all_that_it_costs_or_nothing(int turns, int tickets, int stamina, string left, int rewards)
    {
        // A best time is needed here, so that the refusals below come from missing turns, tickets
        // or stamina and not from an unwon stage.
        using var player = AtTheRaids(isWon: true);
        player.Device.TurnRaid[0] = turns;
        player.Put(Skip, tickets);
        player.Put(Stamina, stamina);
        var (gold, reward) = (player.Has(Gold), MapLevelManager.Instance.GetRaidStage(0, 0)!.reward[0].value);
        Raids.Skip(0);
        // A skip costs one turn, one ticket and 10 stamina: 2, 5 and 100 become 1, 4 and 90. With
        // 9 stamina nothing at all is taken, while 1, 1 and 10 are just enough and end at zero.
        Assert.Equal((left, gold + rewards * reward), ($"{player.Device.TurnRaid[0]} {player.Has(Skip)} {player.Has(Stamina)}", player.Has(Gold)));
    }

    /// <summary>Whoever skips a stage again and again finds it under his hands.</summary>
    [Fact]
    public void The_raids_come_back_at_the_stage_that_was_chosen()
    {
        using var player = AtTheRaids();
        player.SetLevel(251);
        // The one place where stage 8 is named. After OK has closed the message, Enter alone must
        // start the fight there.
        Raids.Skip(8);
        player.Game.Press("OK");
        player.Game.Keys("!");
        player.Game.RunUntil(() => ManagerModeBase.Instance is ManagerRaidMode, 10);
        Assert.Equal(8, ((ManagerRaidMode)ManagerModeBase.Instance).stageId);
    }

    /// <summary>Of two turns a day none is lost on a prize for beginners.</summary>
    [Theory]
    [InlineData(8, false)]
    [InlineData(60, true)]
    public void The_raids_open_where_the_heros_power_is_enough(int level, bool isFurther)
    {
        using var player = AtTheRaids();
        player.SetLevel(level);
        // AtTheRaids has opened the panel for a hero of level 31; it must open again to pick a
        // stage for the new level.
        Navigator.CloseToNonePopup();
        Navigator.OpenPopupAndKeepParent(TypeWindowInMainMenu.PopupRaidInfo);
        player.Game.Keys("!");
        player.Game.RunUntil(() => ManagerModeBase.Instance is ManagerRaidMode, 10);
        // Asks only whether the stage lies beyond the first, so the test holds even if the
        // required power of single stages is changed a little.
        Assert.Equal(isFurther, ((ManagerRaidMode)ManagerModeBase.Instance).stageId > 0);
    }

    /// <summary>The menu pays when it opens: by then it hears of new levels.</summary>
    [Fact]
    public void A_lesson_that_brings_a_new_level_is_celebrated()
    {
        using var player = AtTheRaids(raid: 1);
        // One point short of the next level, so any experience from the raid is enough to reach
        // it.
        player.Hub.HeroLv.SetCurrentExp(player.Hub.HeroLv.ExpRequired - 1);
        // Records the victory without a fight. The load of the menu that follows pays for it.
        DataSceneManager.Instance.KeepWonRaid(1, 0);
        player.Game.Load("mainMenu");
        player.Game.Run(3);
        // The hero begins at Level + 1 = 31, so the new level is Level + 2 = 32.
        Assert.Equal((PopupType.BonusLevelUp, Level + 2), (PopupManager.Instance.currentPopup, player.Hero.lastLevelShow));
    }

    /// <summary>The program ended on the result screen. Next time another hero comes first, and wins a raid himself.</summary>
    [Fact]
    public void A_lesson_is_paid_to_the_hero_who_has_won_it()
    {
        using var player = new Player(heroes: 2);
        Win(1);
        player.ReturnKilled();
        // Asked twice for hero 0: the other hero's prize must neither go to him nor be lost by his
        // visits to the menu.
        Assert.Equal((false, false), (Learns(0), Learns(0)));
        // Hero 1 is still unpaid at this point, so two unpaid victories have to be kept side by
        // side.
        Win(0);
        // Each is paid at his own next visit, and the last answer shows that hero 1 is not paid
        // again.
        Assert.Equal((true, true, false), (Learns(0), Learns(1), Learns(1)));
        Win(1);
        // Hero 1 is removed with his prize still open. The new hero who takes his place in the
        // list must not inherit it.
        player.Hub.RemovePlayer(player.Device.listPlayerCreated[1].indexCreate);
        player.Hub.CreateHero(2, "New");
        Assert.False(Learns(1));

        void Win(int hero)
        {
            player.Hub.SelectPlayerStartGame(hero);
            DataSceneManager.Instance.KeepWonRaid(1, 0);
        }

        bool Learns(int hero)
        {
            player.Hub.SelectPlayerStartGame(hero);
            // Level and experience are compared together, because a new level can set the
            // experience back.
            var before = (player.Hero.Level, player.Hero.Exp);
            player.Game.Load("mainMenu");
            player.Game.Run(1);
            // True if this visit to the menu has paid the hero. The call also leaves him selected.
            return before != (player.Hero.Level, player.Hero.Exp);
        }
    }

    [Fact]
    public void Treasures_need_room_in_the_bag()
    {
        using var player = AtTheRaids(raid: 2, isWon: true);
        while (!player.Device.Inventory.isFullMaterial) player.Ledger.AddResource(TypeResources.Recipes, 0, 10);
        // Read once the bag is full, as the state that both attempts have to leave untouched.
        var (turns, stamina) = (player.Device.TurnRaid[2], player.Has(Stamina));
        // A skip and a fight are tried one after the other. Turns, ticket and stamina would allow
        // the first stage, so the full bag is what stops them.
        Raids.Skip(0);
        Raids.Play(0);
        Assert.Equal((turns, stamina, TypeWindowInMainMenu.PopupFullSlot), (player.Device.TurnRaid[2], player.Has(Stamina), Navigator.currentWindow));
    }

    /// <summary>By tier and what was bought already today.</summary>
    [Theory]
    [InlineData(TypePremiumUser.None, 0, 3)]
    [InlineData(TypePremiumUser.None, 3, 0)]
    [InlineData(TypePremiumUser.Platium, 3, 2)]
    [InlineData(TypePremiumUser.BigBoss, 9, 0)]
    [InlineData((TypePremiumUser)9, 0, 9)]
    public void Turns_are_sold_up_to_the_days_limit(TypePremiumUser tier, int bought, int left)
    {
        using var player = AtTheRaids();
        GameCounter.Instance.LastPremiumUser = tier;
        player.Device.TurnRaidBuy[0] = bought;
        // The limit of the tier minus what was bought: without a tier 3 - 0 = 3 and 3 - 3 = 0, for
        // Platium 5 - 3 = 2. It is 0 and not negative when nothing is left.
        Assert.Equal(left, new RaidTurns(0).ToBuy);
        Raids.ShowPopupBuyTurn();
        // With nothing left to buy, a notice takes the place of the shop.
        Assert.Equal(left > 0 ? PopupType.BuyTurn : PopupType.Notification, PopupManager.Instance.currentPopup);
    }

    [Fact]
    public void Bought_turns_cost_gems_and_end_with_the_day()
    {
        using var player = AtTheRaids();
        player.Put(Soul, 120);
        Raids.ShowPopupBuyTurn();
        // The dialog begins at one turn, so this makes two.
        player.Game.Press("+");
        player.Game.Press("Buy");
        // Two turns at 50 gems each leave 120 - 100 = 20, and the two daily turns grow to four.
        Assert.Equal((20, 4, 2), (player.Has(Soul), player.Device.TurnRaid[0], player.Device.TurnRaidBuy[0]));
        // Both numbers have to survive a restart, or closing the program would bring back the
        // day's limit.
        player.ReturnKilled();
        Assert.Equal((4, 2), (player.Device.TurnRaid[0], player.Device.TurnRaidBuy[0]));

        player.Game.Later(TimeSpan.FromDays(1));
        Hub.managerFeatureMain.EnterDay();
        // The new day sets the turns to 2 again instead of adding to them, so unused bought ones
        // are gone, and buying starts from 0.
        Assert.Equal((2, 0), (player.Device.TurnRaid[0], player.Device.TurnRaidBuy[0]));
    }

    /// <summary>Gems, presses, and then what is left and what was bought.</summary>
    [Theory]
    [InlineData(200, "+++++-", "100 2")]
    [InlineData(200, "-", "150 1")]
    [InlineData(40, "", "40 0")]
    public void Turns_are_also_sold_in_a_window_of_their_own(int gems, string presses, string after)
    {
        using var player = AtTheRaids();
        player.Put(Soul, gems);
        var shop = Navigator.GetPanelControl<ControlUIBuyTurnRaid>(TypeWindowInMainMenu.BuyTurnRaid)!;
        Navigator.OpenPopupAndKeepParent(TypeWindowInMainMenu.BuyTurnRaid);
        // The amount starts at one for raid 0; the presses below change it from there.
        shop.Init(0, null);
        // The cast gives the conditional expression a delegate type, so that the chosen method can
        // be called at once.
        foreach (var press in presses) (press == '+' ? (Action)shop.Inc : shop.Dec)();
        shop.Buy();
        // Five presses of + stop at the day's limit of 3, and one of - leaves 2 for 100 gems. A -
        // at the start stays at 1, for 50. With 40 gems nothing is sold and nothing taken.
        Assert.Equal(after, $"{player.Has(Soul)} {player.Device.TurnRaidBuy[0]}");
    }

    [Theory]
    [InlineData(5, false, "lock")]
    [InlineData(6, false, "fight")]
    [InlineData(6, true, "fight skip")]
    [InlineData(5, true, "lock")]
    public void A_stage_opens_with_the_heros_level_and_is_skipped_once_won(int level, bool isWon, string ways)
    {
        using var player = AtTheRaids(isWon: isWon);
        player.Hub.HeroLv.SetLevel(level);
        // Chosen after the level was set, so that the buttons are built for the new level.
        Raids.Choose(0);
        var first = Raids.chosen;
        (bool On, string Name)[] shown = [(first.btnRequier.On, "lock"), (first.btnPlay.Object.On, "fight"), (first.btnSkip.Object.On, "skip")];
        // Joins the names of the visible buttons, so one too many fails as well. At level 5 the
        // lock stands alone even if the stage was won; from level 6 a victory adds the skip.
        Assert.Equal(ways, string.Join(' ', shown.Where(way => way.On).Select(way => way.Name)));
    }
}
