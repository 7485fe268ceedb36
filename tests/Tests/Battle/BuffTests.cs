/// <summary>
/// Checks how long buffs and curses last, how strong they are, and what ends them early. Most tests
/// build a Battlefield, add the buff to a fighter's object, start it with Execute, which takes
/// seconds and a strength, and then let Game.Run pass the time. Buffs of a hero are reached through
/// his buffController once they are added. The last test needs real steering and so uses a
/// PracticeFight.
/// </summary>
public class BuffTests
{
    /// <summary>
    /// Damage 100 and defence 50 make the bonuses easy to tell: a strength of 0.2 gives 20 and 10.
    /// The boost makes each pickup stronger by that share.
    /// </summary>
    static PlayerController Buffed(Battlefield battle, float boost = 0)
    {
        var hero = battle.Hero(health: 1000, damage: 100, defence: 50);
        hero.statPlayer.bonusPercentOfBonusItem = boost;
        hero.Object.Add(new PlayerBuffAttack());
        hero.Object.Add(new PlayerBuffDefend());
        hero.Object.Add(new PlayerBuffSpeed());
        hero.Object.Add(new PlayerBuffHealth());
        return hero;
    }

    static (double Attack, double Defence) Bonuses(PlayerController hero) => (Math.Round(hero.bonusAttack, 3), Math.Round(hero.bonusDef, 3));

    [Fact]
    public void A_new_buff_ends_the_old_one_and_lasts_its_whole_time()
    {
        using var battle = new Battlefield();
        var hero = Buffed(battle);
        var buffs = hero.buffController;
        buffs.buffAttack!.Execute(10, 0.2f);
        buffs.buffDefend!.Execute(10, 0.2f);
        battle.Game.Run(2);
        // The new buffs replace the old ones: 0.3 of 100 is 30 and 0.4 of 50 is 20, where a sum
        // would give 50 and 30.
        buffs.buffAttack.Execute(10, 0.3f);
        buffs.buffDefend.Execute(10, 0.4f);
        Assert.Equal((30, 20), Bonuses(hero));
        // The first buffs would have ended 8 seconds from the second start. At 9.9 the new ones
        // still stand, at 10.1 they are gone.
        battle.Game.Run(9.9);
        Assert.Equal((30, 20), Bonuses(hero));
        battle.Game.Run(0.2);
        Assert.Equal((0, 0), Bonuses(hero));
    }

    [Fact]
    public void Strong_brews_work_on_every_pickup()
    {
        using var battle = new Battlefield();
        var hero = Buffed(battle, boost: 0.5f);
        var buffs = hero.buffController;
        hero.stat.health.Hp = 100;
        buffs.buffAttack!.Execute(5, 0.2f);
        buffs.buffSpeed!.Execute(5, 0.2f);
        buffs.buffHealth!.Execute(5, 0.2f);
        // The boost turns 0.2 into 0.3: attack gains 30 of 100, and health rises from 100 by 300
        // of 1000.
        Assert.Equal((30, 400), (hero.bonusAttack, hero.stat.health.Hp));
        Assert.Equal(0.45f, hero.bonusSpeedAtk, 5);
        // This sets the bonus and doesn't add to it: the result is 0.3, below the 0.45 that stood
        // before.
        buffs.buffSpeed.AddBonusItemFromBoss4(0.2f);
        Assert.Equal(0.3f, hero.bonusSpeedAtk, 5);
    }

    [Fact]
    public void Whoever_leaves_takes_no_buff_along()
    {
        using var battle = new Battlefield();
        var hero = Buffed(battle);
        hero.buffController.buffDefend!.Execute(10, 0.2f);
        hero.Object.On = false;
        hero.Object.On = true;
        Assert.Equal(0, hero.bonusDef);
        // A buff taken after the return has to start and end like any other, with nothing left of
        // the one broken off.
        hero.buffController.buffDefend.Execute(1, 0.2f);
        battle.Game.Run(1.1);
        Assert.Equal(0, hero.bonusDef);
    }

    [Theory]
    [InlineData(500, 400)]
    [InlineData(40, 1)]
    [InlineData(0, 0)]
    public void The_sweet_fruit_takes_more_than_it_gives_but_never_kills(float before, float after)
    {
        using var battle = new Battlefield();
        var hero = battle.Hero(health: 1000);
        hero.Object.Add(new PlayerBuffPoison());
        hero.stat.health.Hp = before;
        // With no health he is marked dead as well, and the fruit must neither revive him nor lift
        // him to 1.
        hero.isDead = before == 0;
        hero.buffController.buffPoison!.Execute(60, 1);
        // Execute gives health first, so 40 is set once more. That is less than the poison takes,
        // and the loss has to stop at 1.
        if (before == 40) hero.stat.health.Hp = 40;
        battle.Game.Run(9.5);
        Assert.Equal(after, hero.stat.health.Hp);
        Assert.Equal(before == 0, hero.isDead);
    }

    [Fact]
    public void It_takes_nothing_once_the_battle_is_over()
    {
        using var battle = new Battlefield();
        var hero = battle.Hero(health: 1000);
        hero.Object.Add(new PlayerBuffPoison());
        hero.buffController.buffPoison!.Execute(60, 1);
        battle.Game.Run(2.5);
        var left = hero.stat.health.Hp;
        hero.FinishGamePlay();
        battle.Game.Run(5);
        Assert.Equal(left, hero.stat.health.Hp);
    }

    [Fact]
    public void A_curse_weakens_every_blow_until_the_last_one_ends()
    {
        using var battle = new Battlefield();
        var hero = battle.Hero();
        var curse = hero.Object.Add(new SkillEnemyRedureAtk());
        curse.Execute(2, 0.7f);
        battle.Game.Run(1);
        curse.Execute(2, 0.5f);
        // At 2.5 seconds the first curse is over, but the second runs from 1 to 3 and its 0.5
        // still counts. At 3.1 the factor is back at 1, a full blow.
        battle.Game.Run(1.5);
        Assert.Equal(0.5f, hero.GetDamage(0).reduceDamage);
        battle.Game.Run(0.6);
        Assert.Equal(1, hero.GetDamage(0).reduceDamage);
    }

    [Fact]
    public void A_monster_is_stronger_only_while_its_potion_works()
    {
        using var battle = new Battlefield();
        var monster = battle.Monster(damage: 100);
        // The strength passed is 0 and the bonus is still 30 of 100, so the potion brings its own.
        monster.Object.Add(new EnemyBuffAttack()).Execute(5, 0);
        Assert.Equal(30, monster.bonusAttack, 3);
        battle.Game.Run(5.1);
        Assert.Equal(0, monster.bonusAttack);
    }

    [Fact]
    public void The_confused_take_right_for_left()
    {
        using var fight = PracticeFight.InControl();
        var confusion = fight.Hero.buffController.buffStuning!;
        confusion.Execute(0.5f, 0);
        fight.Play("20");
        // Renewed after a third of a second, it lasts half a second from here. He is still
        // confused 25 frames later, and walks right for most of the 30 after that.
        confusion.Execute(0.5f, 0);
        Controls.SetAxis("Horizontal", 1);
        var x = fight.X;
        fight.Play("25");
        Assert.True(fight.X < x && fight.Hero.flipChar);
        x = fight.X;
        fight.Play("30");
        Assert.True(fight.X > x && !fight.Hero.flipChar);
    }
}
