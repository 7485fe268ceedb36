/// <summary>Stages of the campaign, from the first monster to the purse.</summary>
public class StageTests
{
    /// <summary>
    /// AddResource takes the kind of resource as a plain number.
    /// </summary>
    const int Soul = (int)TypeResourcesValue.Soul;

    /// <summary>Slow motion, then time to gather the coins.</summary>
    const double UntilResult = 2.5 + 4;
    /// <summary>
    /// Seconds that the play clock still counts between the winning blow and the stars. A test that
    /// wants a certain rest of time has to begin that much earlier.
    /// </summary>
    const int SecondsOfTheEnd = 4;

    static MapLevelManager Campaign => MapLevelManager.Instance;

    /// <summary>
    /// What is saved about the first stage, and null until it has been won.
    /// </summary>
    static MapDataState? Kept => Campaign.GetDataStage(TypeLevelMap.Normal, 0, 0);

    [Fact]
    public void A_stage_is_played_to_its_end_and_paid_and_is_there_after_a_restart()
    {
        using var fight = new StageFight();
        var before = fight.Player.Ledger.GetResourceGold;
        // Read before the fight, since the bonus may be cut by the stars and the number of
        // monsters falls with each kill.
        var (promised, monsters) = (fight.Battle.bonusGold, fight.Battle.TotalEnemyRemaining);
        fight.Win();
        Assert.Equal(monsters, GameCounter.Instance.GetAllTimeKilledMonstersCount());
        var gathered = fight.Battle.goldEndGame;
        Assert.Equal((true, true, 3), (gathered > 0, fight.Screen.dialogWinLose.IsOpen, Kept!.star));
        // Three stars pay the promised gold whole, on top of the coins he has gathered.
        Assert.Equal(before + gathered + promised, fight.Player.Ledger.GetResourceGold);
        var result = (ControlUIPVEWinLose)fight.Screen.controlUIWinLose;
        Assert.Equal((true, $"{promised}"), (result.prize.Shown, result.prizeGold.Text));

        var level = fight.Player.Hero.Level;
        // From here on the answers come from what was saved, not from the battle that has just
        // ended.
        fight.Player.ReturnKilled();
        Assert.Equal((before + gathered + promised, level), (fight.Player.Ledger.GetResourceGold, fight.Player.Device.listPlayerCreated[0].LvPlayer));
        // Winning stage 0 has to be kept as complete and to open stage 1.
        Assert.Equal((true, true), (Kept!.complete, Campaign.IsUnlocked(TypeLevelMap.Normal, 0, 1)));
    }

    /// <summary>A recipe, what it needs and a bundle wait at the fifth stage for who wins it first.</summary>
    [Fact]
    public void Some_finds_fall_once_for_ever()
    {
        using var player = new Player();
        var bags = player.Device.Inventory;
        for (var round = 0; round < 2; round++)
        {
            Campaign.StartMapLevel(TypeLevelMap.Normal, 0, 4, []);
            // Not disposed here, because disposing a StageFight disposes its player, and the
            // second round still needs him.
            var fight = new StageFight(player);
            fight.FightUntil(() =>
            {
                // He goes to whatever lies between the gates.
                var gates = ManagerStateCamera.Instance;
                // Takes the first find that is not picked up and lies more than one unit right of
                // the left gate. Without one the hero simply walks on.
                if (Scenes.FindAll<AccessoryInGame>().FirstOrDefault(find => !find.isTake && find.Object.ScenePlace.X > gates.posLeftGate + 1) is { } find)
                    fight.Hero.SetPosition(fight.Hero.Object.ScenePlace with { X = find.Object.ScenePlace.X });
                return fight.Battle.canBackToMenu;
            });
            // Single fails on two entries, so in the second round it proves that recipe and bundle
            // were not given again.
            Assert.Equal((0, 0), (Assert.Single(bags.recipes).idItem, Assert.Single(bags.chestItem).idItem));
            // The range holds for both rounds together, so materials that fell a second time could
            // leave it.
            Assert.InRange(bags.materials.Find(material => material.idItem == 0)!.count, 6, 12);
            player.Game.Load("mainMenu");
        }
    }

    [Fact]
    public void A_land_is_set_free_once()
    {
        using var player = new Player();
        var told = new List<bool>();
        for (var round = 0; round < 2; round++)
        {
            Campaign.StartMapLevel(TypeLevelMap.Normal, 0, UtilityGame.MAX_STAGE_ID, []);
            // The fight stays undisposed, since its player goes on into the second round.
            new StageFight(player).Win();
            // Gives the message about the land one second to appear before it is looked for.
            player.Game.Run(1);
            told.Add(PopupManager.Instance.currentPopup == PopupType.LandEnd);
            PopupManager.Instance.CloseCurrentPopup();
            player.Game.Load("mainMenu");
        }
        // The first victory tells the end of the land, and the second over the same stage says
        // nothing.
        Assert.Equal([true, false], told);
    }

    public static TheoryData<int> Stages => [.. Enumerable.Range(0, UtilityGame.MAX_STAGE_IN_MAP)];

    /// <summary>Each monster that comes falls at once, also in the very frame in which it appears.</summary>
    [Theory, MemberData(nameof(Stages))]
    public void Every_stage_has_an_end(int stage)
    {
        using var fight = new StageFight(stage);
        fight.FightUntil(() => fight.Battle.isFinishGame);
        // Nobody may be left over when the battle ends, or the stage would count a monster that
        // never came or was never noticed as dead.
        Assert.Equal((true, 0), (fight.Battle.isWinGame, fight.Battle.TotalEnemyRemaining));
    }

    /// <summary>The window is closed right after the last blow, or while the victory is told: the player finds what the result would have said.</summary>
    [Theory]
    [InlineData(0.02)]
    [InlineData(UntilResult - 0.1)]
    [InlineData(UntilResult + 0.1)]
    public void A_stage_is_won_with_its_last_blow(double later)
    {
        // Stars, goOb, time, gold and level of each run, so that one comparison covers the whole
        // outcome.
        var found = new List<(int, int, Vector2, long, int)>();
        // The first run is cut off after the given time, and the second is left alone until the
        // result as a measure.
        foreach (var isKilled in (ReadOnlySpan<bool>)[true, false])
        {
            using var fight = new StageFight();
            fight.FightUntil(() => fight.Battle.isWinGame);
            fight.Game.Run(isKilled ? later : UntilResult + 1);
            // The result comes after 2.5 + 4 = 6.5 s. At 0.02 and 6.4 s it is not there yet, at
            // 6.6 s it is.
            Assert.Equal(!isKilled || later > UntilResult, fight.Battle.canBackToMenu);
            // Both runs are read after a restart, so the interrupted one has to have saved its
            // victory before the result was shown.
            fight.Player.ReturnKilled();
            found.Add((Kept!.star, Kept.goOb, Kept.clearTime, fight.Player.Ledger.GetResourceGold, fight.Player.Device.listPlayerCreated[0].LvPlayer));
        }
        Assert.Equal(found[1], found[0]);
    }

    /// <summary>
    /// The limits are strict: 75 seconds left are no longer enough for three stars, nor 40 for two.
    /// Two stars pay 101 / 2 = 50 and one star 101 / 3 = 33, rounded down.
    /// </summary>
    [Theory]
    [InlineData(76, 3, 101)]
    [InlineData(75, 2, 50)]
    [InlineData(40, 1, 33)]
    public void Stars_follow_the_time_that_is_left_and_the_reward_follows_the_stars(int left, int stars, int bonus)
    {
        using var fight = new StageFight();
        var battle = fight.Battle;
        battle.CancelAll();
        battle.timeTo3Star = 75;
        battle.timeTo2Star = 40;
        battle.bonusGold = 101;
        // Sets the clock so that exactly the wanted time is left after the seconds of the end have
        // been counted.
        battle.TotalTimePlay = battle.timeToFinish - left - SecondsOfTheEnd;
        // Ends the battle without a fight, so nothing but the clock decides the stars.
        battle.CheckToWin();
        fight.Game.RunUntil(() => battle.canBackToMenu, 10);
        Assert.Equal((stars, bonus), (Kept!.star, battle.bonusGold));
    }

    /// <summary>Late coins are paid each second, also in the frame of the last blow. Nobody has counted the stars then.</summary>
    [Fact]
    public void Two_stars_never_pay_for_three()
    {
        using var fight = new StageFight();
        var (battle, player) = (fight.Battle, fight.Player);
        // The reward is ten more than the first level needs. Paid whole it would raise the hero,
        // while half of it leaves him at level 0, so an overpayment is easy to see.
        var level = (int)player.Hub.HeroLv.ExpRequired;
        (battle.timeTo3Star, battle.bonusGold, battle.bonusEXP) = (battle.timeToFinish, 100, level + 10);
        var second = battle.TotalTimePlay;
        // Waits for the clock to tick, so that the tests starts right at the beginning of a
        // second. After 59 more frames the next tick falls into the very next one.
        fight.Game.RunUntil(() => battle.TotalTimePlay > second, 2);
        fight.Game.Frames(59);
        var gold = player.Ledger.GetResourceGold;
        // Posted instead of called, so that the victory is handled inside the same frame as the
        // tick.
        fight.Game.Application.Post(battle.CheckToWin);
        fight.Game.Frames(1);
        // Two ticks have passed since the first reading. Gold and experience are both paid by
        // half, for two stars.
        Assert.Equal((second + 2, gold + 50, 0, (level + 10) / 2), (battle.TotalTimePlay, player.Ledger.GetResourceGold, player.Hero.Level, player.Hero.Exp));
    }

    /// <summary>
    /// 23 in 5 pieces gives five coins of 4 and one for the remaining 3. With less gold than pieces
    /// there are coins of 1, and with no pieces or 80 coins lying about a single coin holds
    /// everything.
    /// </summary>
    [Theory]
    [InlineData(23, 5, 0, "3 4 4 4 4 4")]
    [InlineData(3, 5, 0, "1 1 1")]
    [InlineData(12, 0, 0, "12")]
    [InlineData(40, 5, 80, "40")]
    public void Gold_splits_into_coins_unless_too_many_lie_around(int gold, int pieces, int lying, string coins)
    {
        using var fight = new StageFight();
        CoinInGame.count = lying;
        fight.Battle.DropGold(gold, new(pieces), fight.Hero.Object.ScenePlace);
        // Sorted, because the order in which the scene lists its coins is of no interest.
        Assert.Equal(coins, string.Join(' ', Scenes.FindAll<CoinInGame>().Select(coin => coin.valueCoin).Order()));
    }

    [Fact]
    public void A_kill_worth_23_gold_pays_23()
    {
        using var fight = new StageFight();
        var before = fight.Player.Ledger.GetResourceGold;
        Controls.Hold("Horizontal+");
        // Waits for a monster that can already be hurt, since a blow before that would have no
        // effect.
        fight.Game.RunUntil(() => fight.Battle.listEnemies is [{ CanHurt: true }, ..], 60);
        Controls.Release("Horizontal+");
        var monster = (EnemyController)fight.Battle.listEnemies[0];
        monster.coin_drop = 23;
        monster.takeDamage.Execute(new() { damage = 1e9f, canHurt = true, reduceDamage = 1, characterController = fight.Hero });
        Assert.Equal(23, Scenes.FindAll<CoinInGame>().Sum(coin => coin.valueCoin));

        fight.Game.Run(1);
        // The list is copied first, because coins leave the scene while the loop walks over them.
        foreach (var coin in Scenes.FindAll<CoinInGame>().ToList())
        {
            // Puts the hero on top of each coin, so that the gathering doesn't depend on his
            // walking.
            fight.Hero.SetPosition(coin.Object.ScenePlace);
            fight.Game.Frames(3);
        }
        Assert.Equal(23, fight.Battle.goldEndGame);
        // Without the bonus the saved gold can only grow by the 23 from the coins.
        fight.Battle.bonusGold = 0;
        fight.Battle.SaveBonusPlayer();
        fight.Player.ReturnKilled();
        Assert.Equal(before + 23, fight.Player.Ledger.GetResourceGold);
    }

    [Fact]
    public void Also_a_heros_very_first_new_level_shows_and_heals()
    {
        using var fight = new StageFight();
        var (level, health) = (fight.Hero.Level, fight.Hero.stat.health);
        health.Hp = 1000;
        // One point more than the first level needs. Levels are counted from 0 inside and from 1
        // on the screen, so Lv 1 is shown as "2".
        level.ModifyExp((long)fight.Hero.dataLevel[0].NextExp + 1);
        Assert.Equal((1, "2"), (level.Lv, fight.Screen.txtLevel.Text));
        // Health was lowered to 1000 before, so any more than that has come from the new level.
        Assert.True(health.Hp > 1000);
    }

    [Fact]
    public void Back_pauses_and_goes_on_and_leaves_only_when_all_is_told()
    {
        using var fight = new StageFight();
        Press(fight);
        // The dialog stops the clock, and the second press has to set it going again.
        Assert.Equal((true, 0f), (fight.Screen.dialogSetting.IsOpen, Clock.Scale));
        Press(fight);
        Assert.Equal((false, 1f), (fight.Screen.dialogSetting.IsOpen, Clock.Scale));

        fight.FightUntil(() => fight.Battle.isFinishGame);
        // The battle is decided but the result isn't there yet. Neither the key nor the screen's
        // own way back may open the settings or begin to leave.
        Press(fight);
        fight.Screen.BackWindow();
        Assert.Equal((false, false), (fight.Screen.dialogSetting.IsOpen, fight.Battle.isLockChange));
        fight.Game.RunUntil(() => fight.Battle.canBackToMenu, 10);
        Press(fight);
        fight.Game.RunUntil(() => Scenes.Current == "mainMenu", 5);
        // The result had stopped the clock. It has to run again in the menu, or that scene would
        // stand still.
        Assert.Equal(1, Clock.Scale);
    }

    /// <summary>The game stands still there.</summary>
    [Fact]
    public void Nothing_hangs_in_the_air_beside_a_result()
    {
        using var fight = new StageFight();
        fight.FightUntil(() =>
        {
            // Makes a new healing text at each step until the result appears, so that some are
            // surely in the air at that moment.
            if (!fight.Battle.canBackToMenu) fight.Battle.SetHpGainInMap(fight.Hero.Object.ScenePlace, 1);
            return fight.Battle.canBackToMenu;
        });
        // The clock stands at 0 here. Whatever waits for game time to vanish would still hang
        // there after these frames.
        fight.Game.Frames(30);
        Assert.Equal((0f, true), (Clock.Scale, fight.Screen.dialogWinLose.IsOpen));
        Assert.Empty(Scenes.FindAll<TextHPLost>());
        Assert.DoesNotContain(Scenes.FindAll<PickupInGame>(), static thing => thing.isGone);
    }

    /// <summary>
    /// Uses the key itself instead of calling the screen, so the whole way from input to window is
    /// tested. The two frames let the game act on it.
    /// </summary>
    static void Press(StageFight fight)
    {
        fight.Game.AwaitKeys();
        Controls.Tap(Controls.Back);
        fight.Game.Frames(2);
    }

    [Fact]
    public void The_fallen_stand_up_once_for_gems_and_a_win_after_that_is_paid_whole()
    {
        using var fight = new StageFight();
        var ledger = fight.Player.Ledger;
        ledger.AddResource(TypeResources.Resources, Soul, 500);
        // Taken after the gems were added, so the difference is what the revive costs.
        var (gems, gold, promised) = (ledger.GetResourceSoul, ledger.GetResourceGold, fight.Battle.bonusGold);
        Fall(fight);
        // The offer to stand up comes before any result, with the clock stopped and no way back to
        // the menu yet.
        Assert.Equal((true, false, 0f), (fight.Screen.controlUIContinue.IsOpened, fight.Battle.canBackToMenu, Clock.Scale));
        fight.Screen.controlUIContinue.OnClickGem();
        Assert.Equal((gems - 100, 1f, false), (ledger.GetResourceSoul, Clock.Scale, fight.Hero.isDead));
        // He is alive at once but gets control later, and the fight can't go on before that.
        fight.Game.RunUntil(() => fight.Hero.isControl, 5);

        fight.Win();
        // The fall takes away neither the coins nor the bonus.
        Assert.Equal(gold + fight.Battle.goldEndGame + promised, ledger.GetResourceGold);
        var counts = GameCounter.Instance.allTimeCounterData;
        // Falling and winning in the same stage is one battle with one victory.
        Assert.Equal((1, 1), (counts.passBattleCount, counts.winBattleCount));
    }

    /// <summary>He lacked the gems and bought some. That made him a member, and the first revive cost 200 in place of 100.</summary>
    [Fact]
    public void Standing_up_costs_the_same_for_who_becomes_a_member_on_the_ground()
    {
        using var fight = new StageFight();
        var ledger = fight.Player.Ledger;
        ledger.AddResource(TypeResources.Resources, Soul, 500);
        Fall(fight);
        // Spending raises the number of revives while he lies there. The price must still be that
        // of his first one.
        GameCounter.Instance.AddSpendLocalMoney(1);
        Assert.True(fight.Player.Device.slotReviveGem > 2);
        var gems = ledger.GetResourceSoul;
        fight.Screen.controlUIContinue.OnClickGem();
        Assert.Equal((gems - 100, false), (ledger.GetResourceSoul, fight.Hero.isDead));
    }

    [Fact]
    public void Who_becomes_a_member_on_the_ground_stands_up_with_his_switches()
    {
        using var fight = new StageFight();
        var switches = fight.Screen.autoIcons!.btnAutoAttack!;
        fight.Player.Ledger.AddResource(TypeResources.Resources, Soul, 500);
        Fall(fight);
        Assert.False(switches.Shown);
        // The spending happens while he is down, so the switches have to be refreshed when he
        // stands up and not just when the battle begins.
        GameCounter.Instance.AddSpendLocalMoney(100);
        fight.Screen.controlUIContinue.OnClickGem();
        fight.Game.Run(0.5);
        Assert.True(switches.Shown);
    }

    [Fact]
    public void Whoever_gives_up_keeps_what_he_has_picked_up_and_no_more()
    {
        using var fight = new StageFight();
        var gold = fight.Player.Ledger.GetResourceGold;
        fight.Battle.AddValueResourcesCommon(TypeResourcesValue.Gold, 40);
        Fall(fight);
        // Back on the offer turns it down, which brings the result.
        Press(fight);
        Assert.Equal((false, true, true), (fight.Screen.controlUIContinue.IsOpened, fight.Screen.dialogWinLose.IsOpen, fight.Battle.canBackToMenu));
        // He keeps the 40 gold he had picked up but gets no bonus, and no record of the stage is
        // made.
        Assert.Equal((gold + 40, null), (fight.Player.Ledger.GetResourceGold, Kept));
        Assert.Equal(fight.Battle.FullIdStage, fight.Player.Hero.stageIdLose);
        // Without a victory there is no best time, so a dash stands in its place.
        Assert.Equal("-", ((ControlUIPVEWinLose)fight.Screen.controlUIWinLose).time.lbBestTime.Text);
    }

    /// <summary>
    /// Unlike Fall of the fight, this also waits until the clock stands still, which is when the
    /// offer or the result is open.
    /// </summary>
    static void Fall(StageFight fight)
    {
        fight.Fall();
        fight.Game.RunUntil(() => Clock.Scale == 0, 10);
    }

    [Fact]
    public void When_the_time_is_over_a_revive_gives_some_back()
    {
        using var fight = new StageFight();
        fight.Player.Ledger.AddResource(TypeResources.Resources, Soul, 500);
        // One second before the end, so that the time runs out almost at once.
        fight.Battle.TotalTimePlay = fight.Battle.timeToFinish - 1;
        fight.Game.RunUntil(() => fight.Screen.controlUIContinue.IsOpened, 3);
        Assert.Equal((TypeGameOver.TimeOver, "00:00"), (fight.Battle.typeGameOver, fight.Screen.txtTime.Text));
        fight.Screen.controlUIContinue.OnClickGem();
        fight.Game.Run(3);
        Assert.Equal((false, false), (fight.Battle.isFinishGame, fight.Screen.controlUIContinue.IsOpened));
        // The revive sets the clock to 60 seconds before the end, and the 3 seconds played since
        // then fit into the range.
        Assert.InRange(fight.Battle.TotalTimePlay, fight.Battle.timeToFinish - 60, fight.Battle.timeToFinish - 55);
    }

    /// <summary>
    /// The clock runs on while his fall is told: he paid 100 gems, and lost by the clock within a second. Some stages give two stars
    /// to who has ten seconds left: he had lost the second one, and standing up brought it back.
    /// </summary>
    [Fact]
    public void Who_falls_in_the_last_seconds_stands_up_to_fight()
    {
        using var fight = new StageFight();
        fight.Player.Ledger.AddResource(TypeResources.Resources, Soul, 500);
        fight.Battle.timeTo2Star = 10;
        // Two seconds are left, fewer than the ten that the second star needs here.
        fight.Battle.TotalTimePlay = fight.Battle.timeToFinish - 2;
        Fall(fight);
        fight.Screen.controlUIContinue.OnClickGem();
        // The star was already lost when he fell, and the time given back must not return it.
        Assert.Equal(1, fight.Battle.StarsInReach);
        // Far longer than the two seconds he had left, so he must have been given time although it
        // was not the clock that felled him.
        fight.Game.Run(20);
        Assert.False(fight.Battle.isFinishGame);
    }

    /// <summary>The question says that it is good for stars. It was for nobody who had fallen in the last seconds before.</summary>
    [Fact]
    public void Time_that_he_buys_wins_a_star_after_a_late_fall_too()
    {
        using var player = new Player();
        // One more than the number of times he may stand up, so 3 allows the two revives of this
        // test.
        player.Device.slotReviveGem = 3;
        Campaign.StartMapLevel(TypeLevelMap.Normal, 0, 0, []);
        using var fight = new StageFight(player);
        player.Ledger.AddResource(TypeResources.Resources, Soul, 500);
        fight.Battle.TotalTimePlay = fight.Battle.timeToFinish - 2;
        Fall(fight);
        fight.Screen.controlUIContinue.OnClickGem();
        // The time from the first revive runs out, and this second offer is the one that comes
        // from the clock.
        fight.Game.RunUntil(() => fight.Screen.controlUIContinue.IsOpened, 40);
        fight.Screen.controlUIContinue.OnClickGem();
        // Here the time was bought after it had run out, so a second star is within reach again.
        Assert.Equal(2, fight.Battle.StarsInReach);
    }

    /// <summary>The time runs out just after a tune that turned his head.</summary>
    [Fact]
    public void Who_stands_up_again_soon_knows_left_from_right()
    {
        using var fight = new StageFight();
        fight.Player.Ledger.AddResource(TypeResources.Resources, Soul, 500);
        // The tune confuses the hero who touches it, and it is taken away after a second so that
        // it can't confuse him anew.
        var tune = SmartPool.Spawn(Assets.Get<SceneObject>("Effect/Tune")!, fight.Hero.Object.ScenePlace);
        fight.Game.Run(1);
        SmartPool.Despawn(tune);
        fight.Battle.TotalTimePlay = fight.Battle.timeToFinish - 1;
        fight.Game.RunUntil(() => fight.Screen.controlUIContinue.IsOpened, 1.5);
        // Makes sure that he is still confused when he is offered the revive. Otherwise the last
        // check would prove nothing.
        Assert.True(fight.Hero.buffController.IsConfused);
        fight.Screen.controlUIContinue.OnClickGem();
        fight.Game.Run(3);
        Assert.False(fight.Hero.buffController.IsConfused);
    }

    /// <summary>A burning monster dies in the very frame in which the time runs out. It counts when the hero stands up again.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(0)]
    public void A_lost_stage_stays_lost_until_the_hero_stands_up_again(int revives)
    {
        using var player = new Player();
        // With 1 no revive is left and the result comes at once, with 2 there is one offer.
        player.Device.slotReviveGem = revives + 1;
        player.Ledger.AddResource(TypeResources.Resources, Soul, 500);
        Campaign.StartMapLevel(TypeLevelMap.Normal, 0, 0, []);
        using var fight = new StageFight(player);
        fight.Battle.TotalTimePlay = fight.Battle.timeToFinish - 1;
        fight.Game.RunUntil(() => fight.Battle.isFinishGame, 3);
        while (fight.Battle.TotalEnemyRemaining > 0) fight.Battle.CheckTotalEnemy();
        // Long enough for a wrongly counted victory to show itself, had the empty stage been taken
        // for one.
        fight.Game.Run(12);
        Assert.Equal((revives > 0, revives == 0), (fight.Screen.controlUIContinue.IsOpened, fight.Screen.dialogWinLose.IsOpen));
        Assert.False(fight.Battle.isWinGame);
        Assert.Equal(0, Clock.Scale);
        // No record may be made while the stage is still lost.
        Assert.Null(Kept);
        if (revives == 0) return;
        fight.Screen.controlUIContinue.OnClickGem();
        // Nobody is left to fight, so standing up is enough for the victory to be counted.
        fight.Game.RunUntil(() => fight.Battle.canBackToMenu, 10);
        Assert.Equal((true, true), (fight.Battle.isWinGame, Kept!.complete));
    }

    /// <summary>Coins, gems and finds that still lie far away, or are on their way to his companion, are his all the same.</summary>
    [Theory]
    [InlineData("J")]
    [InlineData(Controls.Confirm)]
    [InlineData(Controls.Back)]
    [InlineData("")]
    public void Any_key_or_click_ends_the_wait_after_a_victory_and_costs_nothing(string key)
    {
        using var fight = new StageFight();
        Application.Current.Input.Bindings = new("Attack J");
        fight.FightUntil(() => fight.Battle.isWinGame);
        // Coins still lying about are counted too, except those already gone. The far place is 6
        // units to the right and 1 up, out of the hero's reach.
        var (gold, far) = (fight.Battle.goldEndGame + Scenes.FindAll<CoinInGame>().Sum(coin => coin.isGone ? 0 : coin.valueCoin), fight.Hero.Object.ScenePlace + new Vector3(6, 1, 0));
        // Pressed right at the last blow, as by someone still fighting. This one must not cut the
        // wait short, as the check below shows.
        Use();
        fight.Game.Run(0.9);
        // Dropped shortly before the second press, so these things can't have been gathered in the
        // usual way.
        fight.Battle.DropGold(100, new(5, 5), far);
        fight.Battle.CreateAccessory(new(TypeResources.Materials, 4, 3), far);
        Assert.False(fight.Battle.canBackToMenu);
        fight.Game.Run(0.2);
        Use();
        fight.Game.Run(0.2);
        // The second press brings the result, with the 100 gold and the 3 materials added although
        // he never touched them.
        Assert.Equal((true, gold + 100, 3), (fight.Battle.canBackToMenu, fight.Battle.goldEndGame, fight.Battle.resourceAccessory[TypeResources.Materials][4]));
        // The press has ended the wait but must not go on to leave the battle as well.
        Assert.False(fight.Battle.isLockChange);

        void Use()
        {
            var input = Application.Current.Input;
            // A longer text names a control, an empty one stands for a click and a single letter
            // is a key. Down and up lie one frame apart.
            if (key.Length > 1) Controls.Tap(key);
            else if (key == "") input.PointerDown(Input.Mouse, 640, 360);
            else input.KeyDown(key);
            fight.Game.Frames(1);
            if (key == "") input.PointerUp(Input.Mouse, 640, 360);
            else input.KeyUp(key);
        }
    }

    /// <summary>Everybody holds "right" while a stage loads. The hero stood there until the key was pressed anew, and time ran. A stick that is held says nothing more.</summary>
    [Theory, InlineData(false), InlineData(true)]
    public void Whoever_holds_a_way_before_the_hero_can_walk_goes_there(bool byStick)
    {
        var player = Player.InMenu(12);
        var input = player.Game.Application.Input;
        input.Bindings = new("Horizontal+ D\nHorizontal PadLeftX\nBack PadStart");
        Navigator.CloseToNonePopup();
        Navigator.OpenPopupAndKeepParent(TypeWindowInMainMenu.MapRequest);
        SceneMainMenu.Instance.controlsUI.controlRequestMap!.RequestSelectMap(TypeLevelMap.Normal, 0, 0);
        player.Game.Press("Fight");
        // Pressed before the battle is entered, so the key goes down while the stage still loads
        // and no new press follows.
        Lead(true);
        using var fight = new StageFight(player);
        Assert.True(Goes());

        fight.Battle.PauseGame();
        // Let go and pressed again inside the pause, so the hero has to ask for the state of the
        // key when the game goes on.
        Lead(false);
        fight.Game.Run(1);
        Lead(true);
        fight.Game.Run(0.5);
        if (byStick) input.ButtonDown("PadStart");
        else fight.Game.Press("Go on");
        Assert.True(Goes());

        void Lead(bool on)
        {
            if (byStick) input.Stick("PadLeftX", on ? 1 : 0);
            else if (on) input.KeyDown("D");
            else input.KeyUp("D");
        }

        // He has to get more than one unit to the right within a second.
        bool Goes()
        {
            var from = fight.Hero.positionX;
            fight.Game.Run(1);
            return fight.Hero.positionX > from + 1;
        }
    }

    /// <summary>A key may be pressed in the very frame of the last blow. Who left then would lose all of it.</summary>
    [Fact]
    public void Nobody_leaves_a_won_battle_from_its_pause()
    {
        using var fight = new StageFight();
        fight.Battle.PauseGame();
        // The victory comes while the pause is open, and it has to close the settings by itself.
        fight.Battle.CheckToWin();
        Assert.False(fight.Screen.dialogSetting.IsOpen);
        // The clock was stopped by the pause. The result can't come unless the victory has set it
        // going again.
        fight.Game.RunUntil(() => fight.Screen.dialogWinLose.IsOpen, 10);
    }

    [Fact]
    public void Who_goes_on_at_once_was_no_faster()
    {
        var times = new List<int>();
        foreach (var isHurried in (ReadOnlySpan<bool>)[false, true])
        {
            using var fight = new StageFight();
            fight.Battle.CheckToWin();
            fight.Game.Run(1.2);
            if (isHurried) fight.Battle.Hurry();
            // After the hurry the result has to be there within a tenth of a second, otherwise it
            // may take its usual time.
            fight.Game.RunUntil(() => fight.Battle.canBackToMenu, isHurried ? 0.1 : 10);
            times.Add(fight.Battle.TotalTimePlay);
        }
        // Both battles were won at the same moment, so the seconds skipped by hurrying still have
        // to be counted.
        Assert.Equal(times[0], times[1]);
    }

    /// <summary>The first press brings the result, the second one leads on from it. What comes along is read first.</summary>
    [Theory]
    [InlineData(0, "")]
    [InlineData(14, "LandEnd")]
    public void Who_presses_on_after_a_victory_is_heard_by_its_result(int stage, string open)
    {
        using var fight = new StageFight(stage);
        var battle = fight.Battle;
        battle.CheckToWin();
        // A press sooner than about a second after the blow is ignored, so this waits past that
        // point.
        fight.Game.Run(1.2);
        for (var press = 0; press < 2; press++)
        {
            Controls.Tap(Controls.Confirm);
            fight.Game.Run(0.3);
        }
        // An empty text means that the game is already leaving the battle. After stage 14 the
        // second press meets the story of the land's end, which stays open.
        Assert.Equal(open, battle.isLockChange ? "" : $"{PopupManager.Instance.currentPopup}");
    }

    /// <summary>One press brings the offer to stand up. The next ones don't turn it down unread.</summary>
    [Fact]
    public void A_defeat_can_be_cut_short_but_not_its_offer()
    {
        using var fight = new StageFight();
        // Called on the fight itself, so the wait for the offer is still running when the keys
        // come.
        fight.Fall();
        fight.Game.Run(1.2);
        // The first press brings the offer, and the three after it must leave it open.
        for (var press = 0; press < 4; press++)
        {
            Controls.Tap(Controls.Confirm);
            fight.Game.Run(0.3);
        }
        Assert.True(fight.Screen.controlUIContinue.IsOpened);
    }

    /// <summary>The first recipe, and all that it asks for, also for who never walks to where they fell.</summary>
    [Fact]
    public void What_falls_only_once_waits_for_the_last_blow()
    {
        using var fight = new StageFight(4);
        fight.FightUntil(() =>
        {
            // Keeps moving the finds 6 units behind and 3 above him until the battle is won, so he
            // can't pick one up on the way.
            foreach (var find in Scenes.FindAll<AccessoryInGame>())
                if (!fight.Battle.isWinGame) find.Object.ScenePlace = fight.Hero.Object.ScenePlace + new Vector3(-6, 3, 0);
            return fight.Battle.canBackToMenu;
        });
        // The recipe alone is not enough: what it asks for has to be in the bags as well.
        Assert.True(RecipeData.CanMake(fight.Player.Ledger.GetItems(TypeResources.Recipes)[0]));
    }

    /// <summary>He has found another one like it before.</summary>
    [Fact]
    public void What_falls_only_once_comes_again_for_whoever_falls_beside_it()
    {
        using var fight = new StageFight(4);
        // A recipe of the same kind is already among the things of this battle, so owning one must
        // not pass for having picked up the one on the ground.
        fight.Battle.AddAccessory(TypeResources.Recipes, 0, 1);
        fight.FightUntil(static () => Scenes.FindAll<AccessoryInGame>().Exists(static find => find.type == TypeResources.Recipes));
        fight.Fall();
        fight.Game.RunUntil(() => fight.Screen.controlUIContinue.IsOpened, 10);
        // The group that holds the recipe is still open, so it can fall again in the next attempt.
        Assert.Contains(DropGroups.Open(TypeLevelMap.Normal, 0, 4), static group => group.reward.Exists(static item => item.type == TypeResources.Recipes));
    }

    /// <summary>A battle that would leave him no materials begins when he says so. Whom it leads on by itself it asks nothing.</summary>
    [Theory]
    [InlineData("Again", "Enter")]
    [InlineData("Again", "Fight anyway")]
    [InlineData("Again", "Open bags")]
    [InlineData("by itself", "")]
    [InlineData("Bags", "")]
    public void A_full_bag_is_told_before_the_next_battle(string way, string answer)
    {
        using var player = new Player();
        LanguageManager.Instance.InitLanguage();
        // One slot, and the recipe below fills it, so the bag is full before the battle begins.
        player.Device.slotInventoryUnlockFree = 1;
        player.Ledger.AddResource(TypeResources.Recipes, 0, 1);
        Campaign.StartMapLevel(TypeLevelMap.Normal, 0, 0, []);
        using var fight = new StageFight(player);
        player.Ledger.TotalTimeAuto = 10_000;
        player.Hub.isActivedAutoRepeat = way == "by itself";
        fight.Win();
        var (stamina, last) = (player.Ledger.GetResourceStamina, fight.Battle);
        fight.Game.Run(2);
        if (way != "by itself") fight.Game.Press(way);
        fight.Game.Run(8);
        if (answer != "")
        {
            // While the question is open nothing has been paid and the old battle is not yet being
            // left.
            Assert.Equal((false, stamina), (last.isLockChange, player.Ledger.GetResourceStamina));
            if (answer == "Enter") fight.Game.Keys("!");
            else fight.Game.Press(answer);
        }
        fight.Game.RunUntil(() => !last.IsAlive(), 10);
        // Three ways lead into a battle: both forms of agreeing, and the automatic repeat, which
        // asks nothing. The other two end in the bags.
        var fights = answer is "Enter" or "Fight anyway" || way == "by itself";
        if (fights) fight.Enter();
        else fight.Game.RunUntil(() => Scenes.Find<InventoryUIController>() is { txtSlotInventory.Text: "1/1" }, 10);
        // A battle costs 2 stamina, and going to the bags costs none.
        Assert.Equal(stamina - (fights ? 2 : 0), player.Ledger.GetResourceStamina);
    }

    /// <summary>The player presses "again" at the very moment in which the game goes on by itself.</summary>
    [Theory]
    [InlineData(true, 1)]
    [InlineData(false, 0)]
    public void By_itself_the_game_goes_on_and_takes_its_stamina_once(bool onward, int stage)
    {
        using var fight = new StageFight();
        var (hub, ledger) = (fight.Player.Hub, fight.Player.Ledger);
        ledger.TotalTimeAuto = 10_000;
        hub.isActivedAutoNextMap = onward;
        hub.isActivedAutoRepeat = !onward;
        fight.Win();
        var (stamina, last) = (ledger.GetResourceStamina, fight.Battle);
        fight.Game.RunUntil(() => last.isLockChange, 10);
        // The change of scene has already begun here, so this late request must neither pay again
        // nor choose another stage.
        last.ReplayGame();
        fight.Game.RunUntil(() => !last.IsAlive(), 10);
        fight.Enter();
        // Stage 1 when the game leads onward and stage 0 when it repeats, with 2 stamina taken
        // once in both cases.
        Assert.Equal((stage, stamina - 2), (fight.Battle.stageId, ledger.GetResourceStamina));
    }

    /// <summary>Who watches sees the thief fall. Nobody has to press anything.</summary>
    [Fact]
    public void By_itself_the_game_tells_the_end_of_a_land_and_goes_on_into_the_last_one()
    {
        var player = new Player();
        player.Win(74);
        player.Hub.listLockHero.Clear();
        player.Ledger.TotalTimeAuto = 10_000;
        player.Hub.isActivedAutoNextMap = true;
        // Map 4 and stage 14, both counted from 0: the last stage of the fifth land.
        MapLevelManager.Instance.StartMapLevel(TypeLevelMap.Normal, 4, 14, []);
        using var fight = new StageFight(player);
        var last = fight.Battle;
        fight.Win();
        fight.Game.RunUntil(static () => PopupManager.Instance.currentPopup == PopupType.LandEnd, 5);
        // No key is pressed from here on, so the story has to close by itself for the old battle
        // to end.
        fight.Game.RunUntil(() => !last.IsAlive(), 20);
        fight.Enter();
        // The next battle is the first stage of the following land.
        Assert.Equal((5, 0), (fight.Battle.mapId, fight.Battle.stageId));
    }

    /// <summary>Who lets it repeat as well may not be there to read.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Without_stamina_it_says_why_it_stays(bool repeats)
    {
        using var fight = new StageFight();
        LanguageManager.Instance.InitLanguage();
        var hub = fight.Player.Hub;
        fight.Player.Ledger.TotalTimeAuto = 10_000;
        (hub.isActivedAutoNextMap, hub.isActivedAutoRepeat) = (true, repeats);
        // Emptied during the battle, so this one can still be won but the next one can't be paid.
        fight.Player.Put(TypeResourcesValue.Stamina, 0);
        fight.Win();
        fight.Game.RunUntil(PopupManager.Instance.IsNotificationOpening, 5);
        Assert.Contains("You need more", PopupManager.Instance.controlNotification.txtDes.Text);
        fight.Game.Run(6);
        // With repeating switched on the message closes within these seconds by itself, otherwise
        // it stays until someone reads it.
        Assert.Equal(!repeats, PopupManager.Instance.IsNotificationOpening());
    }
}
