/// <summary>What only the developer console asks for in a fight.</summary>
public class FightCommandTests
{
    /// <summary>
    /// Looked up at each use, because every new fight brings another manager and another hero.
    /// </summary>
    static PlayerController Hero => ManagerModeBase.Instance.mController!;

    /// <summary>
    /// The command is posted to the game, and one frame is run to carry it out before the test goes
    /// on.
    /// </summary>
    static void Say(Headless game, string line)
    {
        game.Application.Post(() => Commands.Run(line));
        game.Frames(1);
    }

    [Fact]
    public void A_brick_takes_a_tenth_of_the_nearest_ones_health()
    {
        using var fight = PracticeFight.InControl();
        var dummy = fight.Target(out var hits);
        var full = dummy.stat.health.Hp;
        Say(fight.Game, "StrikeWithBrick");
        // Exactly one hit is counted, and 0.9 of the health is left after it.
        Assert.Equal((1, 0.9f), (hits(), MathF.Round(dummy.stat.health.Hp / full, 3)));
    }

    /// <summary>A potion of speed is another thing, and shows images of him.</summary>
    [Fact]
    public void Quickened_blows_last_ten_seconds_and_begin_anew_when_asked_again()
    {
        using var fight = PracticeFight.InControl();
        var usual = fight.Hero.stat.attackSpeed.GetFinal();
        Say(fight.Game, "QuickenBlows 50");
        fight.Game.Run(6);
        Say(fight.Game, "QuickenBlows 20");
        // Twelve seconds after the first command and six after the second, the bonus is 0.2 of the
        // usual speed: the new one replaced the 50 percent and its time. At eleven seconds it is
        // over.
        fight.Game.Run(6);
        Assert.Equal((usual * 0.2f, false), (fight.Hero.bonusSpeedAtk, fight.Hero.skeletonGhost is { On: true }));
        fight.Game.Run(5);
        Assert.Equal(0, fight.Hero.bonusSpeedAtk);
    }

    [Fact]
    public void A_clip_plays_once_with_its_effects_and_leaves_the_hero_as_he_was()
    {
        using var fight = PracticeFight.InControl();
        Say(fight.Game, "PreviewAnimation attack_1");
        fight.Game.RunUntil(() => Scenes.FindAll<DestroyObjectInTime>().Count > 0, 1);
        // Play returns the clips it saw in order, so the clip ran once and he went back to idle.
        Assert.Equal("idle attack_1 idle", fight.Play("90"));
        Assert.True(fight.Strikes());
        // An unknown clip must not leave him stuck either, so he has to be able to strike
        // afterwards.
        Say(fight.Game, "PreviewAnimation no_such_clip");
        fight.Play("90");
        Assert.True(fight.Strikes());
    }

    [Fact]
    public void Two_great_bombs_come_down_in_view()
    {
        using var fight = PracticeFight.InControl(-4, 2);
        Say(fight.Game, "ShootRockets");
        var bombs = Scenes.FindAll<RocketController>();
        Assert.Equal(2, bombs.Count);
        // The list was taken while both were in the air, so it still holds them when they are no
        // longer shown.
        fight.Game.RunUntil(() => bombs.TrueForAll(bomb => !bomb.Shown), 15);
    }

    /// <summary>Without test mode nothing happens.</summary>
    [Fact]
    public void A_survival_run_that_begins_anew_is_paid_first()
    {
        using var player = BeforeRun.InMenu(TypeMode.SurvivalMode);
        player.Game.Press("Fight");
        player.Game.RunUntil(() => ManagerModeBase.Instance is ManagerSurvivalMode { mController.isControl: true }, 10);
        var run = ManagerModeBase.Instance;
        run.AddValueResourcesCommon(TypeResourcesValue.Gold, 700);
        player.Game.Run(3);
        var gold = Ledger.GetResourceGold;
        Say(player.Game, "ConfirmReplayYes");
        // Outside test mode neither the gold nor the lock of the run may have changed.
        Assert.Equal((gold, false), (Ledger.GetResourceGold, run.isLockChange));
        player.Hub.isTest = true;
        Say(player.Game, "ConfirmReplayYes");
        Assert.Equal(gold + run.goldEndGame + run.bonusGold, Ledger.GetResourceGold);
        // The old manager fits the pattern too, so only the comparison with run tells that a new
        // one has begun.
        player.Game.RunUntil(() => ManagerModeBase.Instance is ManagerSurvivalMode { mController.isControl: true } next && next != run, 10);
        Assert.Equal((0, 0), (ManagerModeBase.Instance.goldEndGame, player.Hero.exitSurTrickTimeOrRound));
    }

    [Fact]
    public void A_hero_who_takes_more_strength_has_it_until_the_menu_opens_again()
    {
        using var player = Player.InMenu();
        var usual = Damage();
        Say(player.Game, "LoadPowerUpVideo");
        player.Game.Run(0.5);
        player.Game.Press("Go on");
        // The order matters: the first call fights with the added strength and then opens the
        // menu, which ends it, so the second call finds the usual damage.
        Assert.Equal(1.2f, Damage() / usual, 3);
        Assert.Equal(usual, Damage());
        // In the middle of a fight it helps at once, and only once.
        Fight();
        for (var i = 0; i < 2; i++)
        {
            Say(player.Game, "LoadPowerUpVideo");
            player.Game.Run(0.5);
            player.Game.Press("Go on");
            player.Game.Run(0.5);
        }
        // Two commands in one fight still give 1.2 times and not 1.44.
        Assert.Equal(1.2f, Hero.stat.physicalDamage.GetFinal() / usual, 3);

        // Each call plays through a start of a fight and ends in the menu, so calling it also uses
        // up any added strength.
        float Damage()
        {
            Fight();
            var damage = Hero.stat.physicalDamage.GetFinal();
            player.EnterMenu();
            return damage;
        }

        void Fight()
        {
            MapLevelManager.Instance.StartMapLevel(TypeLevelMap.Normal, 0, 0, []);
            player.Game.RunUntil(() => ManagerModeBase.Instance is { mController.isControl: true }, 10);
        }
    }

    [Theory]
    [InlineData(TypeMode.PVEMode, 1.2f)]
    [InlineData(TypeMode.PVPMode, 1)]
    public void It_counts_for_nothing_against_other_heroes(TypeMode mode, float factor)
    {
        using var fight = PracticeFight.InControl();
        ModeManager.Instance.CurrentModePlay = mode;
        var usual = Health();
        DataSceneManager.Instance.isPowerUpVideo = true;
        Assert.Equal(factor, Health() / usual, 3);

        float Health()
        {
            // The mode and the flag count only when the stats are worked out anew, so this comes
            // before each reading.
            fight.Hero.UpdateInfo();
            return fight.Hero.stat.health.GetFinal();
        }
    }
}
