/// <summary>The dragon whose heads fall one by one.</summary>
public class QuarrelTests
{
    /// <summary>
    /// Places the hero, calls the dragon and answers when it can be hurt. Before that a strike
    /// counts for nothing, so tests that take its heads begin here.
    /// </summary>
    static Boss4Controller Come(MonsterFight fight)
    {
        fight.Place(-6);
        var dragon = (Boss4Controller)Monsters.Come(id: 31, 12);
        fight.Until(() => dragon.CanHurt, 6, "It doesn't come.");
        return dragon;
    }

    /// <summary>A blow that meets this head.</summary>
    static void Strike(MonsterFight fight, Boss4Child head)
    {
        // Stands in for a weapon of the hero: the tag, the trigger and a DamageController that
        // names him as the one who strikes.
        var blow = new SceneObject("Blow") { Tag = PlayerController.TagPlayerAttack }.With(
            new Body { Led = true }, new BoxShape { Trigger = true, Size = new(0.1f, 0.1f) },
            new DamageController { typePlayer = TypeCharacter.Actor, characterController = fight.Hero });
        blow.MoveTo(null);
        // The box is 0.1 wide, so it reaches from 0.4 to 0.5 left of the head's own place and
        // touches it from the front.
        blow.ScenePlace = head.colliderGetHurt.Object.ScenePlace - new Vector3(0.45f, 0, 0);
        // The blow has to exist for some frames to meet the collider, and is then removed so that
        // it can't strike again.
        fight.Frames(2);
        blow.Destroy();
    }

    /// <summary>Sparks flew, and no number: players thought that their keys were broken.</summary>
    [Fact]
    public void Who_strikes_it_while_it_comes_reads_that_it_was_for_nothing()
    {
        using var fight = new MonsterFight();
        fight.Place(-6);
        // Not through Come, which would wait until the dragon can be hurt. After 120 frames it is
        // still on its way.
        var dragon = (Boss4Controller)Monsters.Come(id: 31, 12);
        fight.Frames(120);

        Strike(fight, dragon.boss4Child[0]);

        Assert.False(dragon.CanHurt || dragon.boss4Child[0].colliderGetHurt.animGetHurt!.Object.On);
        // Single also fails when there are two texts, so one blow must give one "Miss".
        Assert.Equal("Miss", Assert.Single(Scenes.FindAll<TextHPLost>()).text.Text);
    }

    /// <summary>A loss is the player's own fault: each breath has an answer.</summary>
    [Theory]
    [InlineData(0, "44 Dash 60")]
    [InlineData(1, "68 Jump 60")]
    [InlineData(2, "30 +Horizontal- 40 -Horizontal- 60")]
    [InlineData(3, "30 +Horizontal- 30 -Horizontal- 60")]
    public void Who_does_the_right_thing_escapes_from_a_breath(int number, string script)
    {
        // First he just stands there for 180 frames and must be hit. Without this check, a breath
        // that never reaches him would pass as an escape.
        Assert.True(Suffers(number, "180"));
        Assert.False(Suffers(number, script));
    }

    /// <summary>
    /// Starts a new fight each time, so the health and place of one try don't reach the next.
    /// </summary>
    static bool Suffers(int number, string script)
    {
        using var fight = new MonsterFight();
        var dragon = Come(fight);
        // Only this head, and nothing else.
        dragon.On = false;
        fight.Place(4.5f);
        var (head, health) = (dragon.boss4Child[number], fight.Health);
        // There are two kinds of breath, and a_smoke tells which one the head has. For smoke the
        // dragon's collider is switched on by hand, since the dragon itself is off.
        if (head.a_smoke == "") head.AttackRangle();
        else
        {
            dragon.attackSmokeCollder.On = true;
            head.AttackSmoke();
        }
        fight.Play(script);
        // Being frozen counts as well as lost health, because a breath can catch him without
        // costing any health by then.
        return fight.Health < health || fight.Hero.isFreeze;
    }

    /// <summary>It is hit at its heads alone.</summary>
    [Fact]
    public void Stars_fly_past_its_belly_to_its_last_head()
    {
        using var fight = new MonsterFight(hero: 4);
        var dragon = Come(fight);
        for (var number = 0; number < 4; number++)
        {
            // The blow marks this head as the last one hit, and the loss of health that follows
            // then fells it. After four rounds just number 4 is left.
            Strike(fight, dragon.boss4Child[number]);
            dragon.stat.ReduceHealth(1e9f, default, false);
        }
        // The dragon does nothing of its own from here on, so the hero can shoot undisturbed.
        dragon.On = false;
        var (hits, health) = (0, dragon.stat.health.Hp);
        ModeManager.Instance.CurrentModePlay = TypeMode.PVEMode;
        fight.Hero.autoController.AddAI();
        fight.Hero.autoController.ActiveAutoAttack(true);
        // 1200 frames, which are 20 seconds at 60 frames a second.
        for (var frame = 0; frame < 20 * 60; frame++)
        {
            fight.Frames(1);
            if (dragon.stat.health.Hp < health) hits++;
            // Filled up after each frame, so the last health never runs out. Hits that land in the
            // same frame count as one.
            dragon.stat.SetFullHp();
            health = dragon.stat.health.Hp;
        }
        Assert.True(hits > 12, $"{hits} hits");
    }

    [Fact]
    public void Each_health_costs_it_the_head_that_was_hit_last()
    {
        using var fight = new MonsterFight();
        List<EnemyController> killed = [];
        fight.Hero.When<EnemyController>(EventID.KillEnemy, killed.Add);
        var dragon = Come(fight);

        // Heads fall out of order, to show that the blow decides and not the number. The second
        // value is how many are left afterwards; head 2 is never struck.
        foreach (var (number, headsLeft) in new[] { (3, 4), (0, 3), (4, 2), (1, 1) })
        {
            var head = dragon.boss4Child[number];
            var most = dragon.stat.health.GetFinal();
            Strike(fight, head);
            // Makes sure that the blow itself landed, as the head to fall depends on it.
            Assert.True(dragon.stat.health.Hp < most);
            dragon.stat.ReduceHealth(1e9f, default, false);

            Assert.Equal((StateChildBoss4.Die, headsLeft), (head.state, dragon.boss4ChildLife.Count));
            Assert.True(dragon is { isDead: false, CanHurt: true } && dragon.stat.health.Hp == dragon.stat.health.GetFinal());
            // With 4, 3 and 2 heads left its death doesn't count yet, and 3, 2 and 1 healths are
            // to come. With one head left, the next death is the real one.
            Assert.Equal((headsLeft > 1, headsLeft - 1), (dragon.dontCountDie, dragon.healthsToCome));
            Assert.Empty(killed);
            fight.Play("120");
            // Clips are counted from 1 and each head has its own track: head 3 plays "dead_4" on
            // track 4.
            Assert.Equal($"dead_{number + 1}", dragon.skeletonAnimation!.Current(number + 1).Clip);
        }
        // Nobody has touched the last one, and yet it dies.
        dragon.stat.ReduceHealth(1e9f, default, false);

        // Four lost heads told nobody of a kill; the fifth loss tells it once.
        Assert.Equal([dragon], killed);
        Assert.Empty(ManagerModeBase.Instance.listEnemies);
        fight.Until(() => !dragon.Object.On, 8, "The body stays.");
    }

    [Fact]
    public void No_claw_comes_down_after_its_death()
    {
        using var fight = new MonsterFight();
        var dragon = Come(fight);
        fight.Place(9);
        dragon.boss4Arm[0].Attack();
        // Lets the claw start. Health is read after these 20 frames, so just what happens after
        // the death is compared.
        fight.Play("20");
        var health = fight.Health;

        while (!dragon.isDead) dragon.stat.ReduceHealth(1e9f, default, false);
        // Long enough for a claw that was still on its way to come down.
        fight.Play("60");

        Assert.Equal(health, fight.Health);
    }

    [Fact]
    public void What_fallen_heads_leave_makes_the_hero_stronger_until_the_fight_is_over()
    {
        using var fight = new MonsterFight();
        var dragon = Come(fight);
        for (var head = 0; head < 3; head++)
        {
            dragon.stat.ReduceHealth(1e9f, default, false);
            // The last in the list is taken as the gift of the head that has just fallen.
            var gift = Scenes.FindAll<ItemDropInGame>()[^1];
            fight.Play("30");
            // The gift is brought to the hero's heart instead of him walking to it; two frames
            // later it must be taken.
            gift.Object.ScenePlace = fight.Hero.heart!.ScenePlace;
            fight.Play("2");
            Assert.False(gift.Object.On);
        }
        Assert.True(fight.Hero is { bonusSpeedAtk: > 0, bonusAttack: > 0 });

        // The fourth and fifth loss. After the fifth no head is left, the fight is over and both
        // bonuses must be back at zero.
        dragon.stat.ReduceHealth(1e9f, default, false);
        dragon.stat.ReduceHealth(1e9f, default, false);

        Assert.True(fight.Hero is { bonusSpeedAtk: 0, bonusAttack: 0 });
    }
}
