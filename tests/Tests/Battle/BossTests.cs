/// <summary>What all bosses do, the Winter Stag and Sunspinner.</summary>
public class BossTests
{
    /// <summary>
    /// Pass uses such an id both for GetEnemy and as the index into dataLevelConfigPVE, so the two
    /// have to agree.
    /// </summary>
    const int Orchard = 14, Thief = 15, Gulp = 22, Murk = 23, Furnace = 30, Quarrel = 31, Stag = 38, Spider = 46;

    [Theory]
    [InlineData(Quarrel, -6)]
    [InlineData(Quarrel, 9)]
    [InlineData(Stag, 0)]
    [InlineData(Spider, 0)]
    public void It_comes_and_then_hits_whoever_stands_there(int id, float x)
    {
        using var fight = new MonsterFight();
        fight.Place(x);
        var boss = Monsters.Come(id, 12);
        var health = fight.Health;

        fight.Until(() => boss.CanHurt, 5, "Nothing can hurt it.");
        Assert.True(boss.Object.ScenePlace.Z > fight.Hero.Object.ScenePlace.Z, "It hides the hero.");
        // Health was read before the boss could be hurt, so this shows that its coming alone costs
        // the hero nothing.
        Assert.Equal(health, fight.Health);
        fight.Until(() => fight.Health < health, 15, "It never hits.");
    }

    [Theory]
    [InlineData(Murk)]
    [InlineData(Stag)]
    [InlineData(Spider)]
    public void It_makes_room_for_whoever_stands_inside_it(int id)
    {
        using var fight = new MonsterFight();
        var boss = Monsters.Come(id, 3);
        fight.Until(() => boss.CanHurt, 5, "It doesn't come.");
        // The flag is raised before the hero is put on the boss's own x. The gap thus starts at
        // zero and has to pass 1.5 within a second and a half.
        boss.Get<EnemyAIMain>()!.isAttack = true;
        fight.Place(boss.positionX);
        fight.Until(() => MathF.Abs(boss.positionX - fight.Hero.positionX) > 1.5f, 1.5f, "One can't tell them apart.");
    }

    [Theory]
    [InlineData(Murk)]
    [InlineData(Stag)]
    [InlineData(Spider)]
    public void It_turns_to_whoever_gets_behind_it_while_it_rests(int id)
    {
        using var fight = new MonsterFight();
        var boss = Monsters.Come(id, 3);
        var ai = boss.Get<EnemyAIMain>()!;
        // The step is null before the first attack is chosen; the comparison is then false and the
        // wait goes on.
        fight.Until(() => boss.CanHurt && ai.stepAttack?.typeStep == TypeStep.Wait, 15, "It never rests.");
        // A boss that isn't mirrored looks left. At x 3 that makes ahead -1, so the hero goes to 3
        // + 2 = 5, behind its back, and the wait below ends once it is mirrored.
        var ahead = boss.Object.Mirrored ? 1 : -1;
        fight.Place(boss.positionX - 2 * ahead);
        fight.Until(() => boss.Object.Mirrored != ahead > 0, 1, "It looks away.");
    }

    /// <summary>She is out of sight then, and the word stood over his own head.</summary>
    [Fact]
    public void Who_strikes_the_air_below_her_leap_reads_nothing()
    {
        using var fight = new MonsterFight();
        var spider = Monsters.Come(Spider, 3);
        fight.Until(() => spider.CanHurt, 5, "She doesn't come.");
        // Both tables are cut down to the same single attack, so the draw in the next line can
        // only give the leap.
        spider.Get<RovingBossAI>()!.attackRange = spider.Get<RovingBossAI>()!.attackBite = [new() { index = 0 }];
        spider.Get<RovingBossAI>()!.RandomAttack();
        fight.Until(() => !spider.CanHurt, 10, "She never leaps.");
        // The blow has to fall while she is still up, so only ten frames pass between the start of
        // the leap and the key.
        fight.Frames(10);
        fight.Play("Attack 20");
        Assert.DoesNotContain("Miss", Scenes.FindAll<TextHPLost>().Select(static text => text.text.Text));
    }

    [Theory]
    [InlineData(Orchard)]
    [InlineData(Thief)]
    [InlineData(Gulp)]
    [InlineData(Murk)]
    [InlineData(Furnace)]
    [InlineData(Stag)]
    public void Half_beaten_it_fights_in_another_way_until_its_next_life(int id)
    {
        using var fight = new MonsterFight();
        var boss = Monsters.Come(id, 3);
        fight.Until(() => boss.CanHurt && boss.Get<EnemyAIMain>()!.stepAttack != null, 5, "It doesn't come.");
        Assert.Equal(TypeModeChar.Mode1, boss.typeMode);
        // Health is set straight to 40 percent, below the half, without any blow. The change of
        // mode follows some time later, hence the wait for both the mode and the lit "Fury" child.
        boss.stat.health.Hp = boss.stat.health.GetFinal() * 0.4f;
        fight.Until(() => boss.typeMode == TypeModeChar.Mode2 && boss.Object.Child("Fury")!.On, 8, "It goes on as before.");
        var health = fight.Health;
        fight.Until(() => fight.Health < health, 20, "It never hits any more.");

        // The pool gives the same object out again, which Assert.Same makes sure of. Without a
        // reset on its return, the second mode and the lit "Fury" would show up on a boss with a
        // new life.
        boss.SetDeactive();
        var next = Monsters.Come(id, 3);
        fight.Frames(2);
        Assert.Same(boss, next);
        Assert.Equal((TypeModeChar.Mode1, false), (next.typeMode, next.Object.Child("Fury")!.On));
    }

    /// <summary>What stands beside its name from the first blow to the last.</summary>
    [Theory]
    [InlineData(0, "1 0")]
    [InlineData(3, "4 3 2 1 0")]
    public void Its_bar_tells_how_many_are_still_to_come(int land, string told)
    {
        using var player = new Player();
        MapLevelManager.Instance.StartMapLevel(TypeLevelMap.Normal, land, UtilityGame.MAX_STAGE_ID, []);
        using var fight = new StageFight(player);
        List<int> seen = [];
        fight.FightUntil(() =>
        {
            var bar = fight.Screen.processBossHp;
            var left = bar.toCome.Count(mark => mark.On);
            // A count is noted when it is first seen, and only while the bar shows a boss. The
            // list therefore keeps the order of appearance: land 3 begins with four lit marks and
            // ends with none.
            if (bar is { Shown: true, Shows.isBoss: true } && !seen.Contains(left)) seen.Add(left);
            return fight.Battle.canBackToMenu;
        });
        Assert.Equal(told, string.Join(' ', seen));
    }

    [Theory]
    [InlineData(Quarrel, 23)]
    [InlineData(Stag, 8)]
    [InlineData(Spider, 9)]
    public void Who_only_passes_hurts_nobody_and_leaves_for_good(int id, int seconds)
    {
        using var fight = new MonsterFight();
        var health = fight.Health;
        var boss = Pass(id);

        // The wait ends either way, when it becomes open to blows or when it is gone; the check
        // below accepts only the second.
        fight.Until(() => boss.CanHurt || !boss.Object.On, seconds, "It stays.");

        Assert.False(boss.Object.On);
        Assert.Equal(health, fight.Health);
        Assert.Empty(ManagerModeBase.Instance.listEnemies);
    }

    /// <summary>As spawners do.</summary>
    static EnemyController Pass(int id)
    {
        // The level data is in place before OnSpawn and UpdateInfoSpawn run, and the position and
        // target are given only after them.
        var boss = SmartPool.Spawn(ObjectDataManager.Instance.GetEnemy(id).Object, default).Get<EnemyController>()!;
        boss.dataLevelConfig = ObjectDataManager.Instance.dataLevelConfigPVE[id];
        boss.OnSpawn();
        boss.UpdateInfoSpawn(0, true);
        boss.SetPosition(new(14, ManagerModeBase.Instance.groundY, -100));
        // It starts at 14 and its target lies at -14, so its way leads across the whole field and
        // past the hero.
        boss.targetTransform = new SceneObject("Far side").At(-14, 0);
        boss.targetTransform.MoveTo(null);
        return boss;
    }

    /// <summary>
    /// Both scripts take equally long, 35 + 30 = 65 frames, so the jump is the only difference
    /// between them.
    /// </summary>
    [Theory]
    [InlineData("35 +Jump 30 -Jump", true)]
    [InlineData("65", false)]
    public void Whoever_jumps_is_over_the_tongue(string script, bool escapes)
    {
        using var fight = new MonsterFight();
        var fish = Monsters.Come(Gulp, 3);
        // The frames in the script count from the moment the clip begins; started at any other
        // time, the jump would miss the tongue.
        fight.Until(() => fish.skeletonAnimation!.Current(Tracks.Acts).Clip == "gape", 9, "He never gapes.");
        var health = fight.Health;
        fight.Play(script);
        Assert.Equal(escapes, fight.Health == health);
    }

    [Fact]
    public void Who_walks_out_of_her_shadow_is_not_under_the_spider()
    {
        using var fight = new MonsterFight();
        var spider = Monsters.Come(Spider, 5);
        var ai = spider.Get<BossAI6>()!;
        // One and the same entry in both tables leaves her nothing else to draw, so the next time
        // she can't be hurt is this leap.
        ai.attackRange = ai.attackBite = [new()];
        fight.Until(() => spider.CanHurt, 4, "She doesn't come.");
        var health = fight.Health;
        fight.Until(() => !spider.CanHurt, 9, "She never leaps.");

        // He stands for 24 frames, walks left for 30 and stands for 20 more, and has lost nothing
        // by then.
        fight.Play("24 +Horizontal- 30 -Horizontal- 20");

        Assert.Equal(health, fight.Health);
        // She does hit later on, so he was spared because he walked away and not because she is
        // harmless.
        fight.Until(() => fight.Health < health, 9, "She never hits.");
    }

    [Fact]
    public void Small_spiders_without_a_table_of_their_own_are_as_strong_as_she_is()
    {
        using var fight = new MonsterFight();
        var spider = Monsters.Come(Spider, 5, level: 7);
        // The spawning below reports this message, so it has to be announced beforehand.
        fight.Expect("spider child null data level config");
        // No table belongs to -1, so the children fall back on her own data and on her level, 7.
        spider.childSpawn!.idChild = -1;
        spider.Get<BossAI6>()!.Run(spider.Get<BossAI6>()!.SpawnChild());
        fight.Play("90");

        // The spider is an EnemyController too; dontCountDie tells her brood from her.
        var brood = Scenes.FindAll<EnemyController>().Where(monster => monster.dontCountDie).ToList();
        Assert.InRange(brood.Count, 4, 5);
        Assert.All(brood, child => Assert.Equal((spider.dataLevelConfig, 7), (child.dataLevelConfig, child.Level.Lv)));
    }

    [Fact]
    public void The_Stag_is_stronger_as_long_as_he_shines()
    {
        using var fight = new MonsterFight();
        var stag = Monsters.Come(Stag, 5);
        var ai = stag.Get<BossAI5>()!;
        fight.Until(() => stag.CanHurt, 4, "He doesn't land.");
        var (damage, defence) = (stag.stat.physicalDamage.BaseValue, stag.stat.physicalDefense.BaseValue);

        ai.SetStateImmortal();
        fight.Play("120");
        // The second call comes while the first still works and must not add to it: damage stays
        // at 1.5 times and not 2.25, defence at twice and not four times.
        ai.SetStateImmortal();
        Assert.Equal((damage * 1.5f, defence * 2, true), (stag.stat.physicalDamage.BaseValue, stag.stat.physicalDefense.BaseValue, ai.effectImmortal.On));

        // These 5.1 seconds count from the second call. Afterwards both base values have to be
        // back at exactly what they were.
        fight.Until(() => ai.timeImmortal <= 0, 5.1f, "It never ends.");
        Assert.Equal((damage, defence, false), (stag.stat.physicalDamage.BaseValue, stag.stat.physicalDefense.BaseValue, ai.effectImmortal.On));
    }

    /// <summary>A critical blow is half as hard again at most.</summary>
    [Theory]
    [InlineData(Thief, "dive", "stuck")]
    [InlineData(Murk, "flop", "")]
    [InlineData(Stag, "toss", "")]
    [InlineData(Spider, "spring", "")]
    public void The_blow_that_a_thief_warns_of_is_far_harder_than_his_others(int id, string clip, string after)
    {
        using var fight = new MonsterFight();
        var boss = Monsters.Come(id, 3);
        var (health, warned, other) = (fight.Health, 0f, 0f);
        fight.Until(() =>
        {
            // A blow is the health lost since the last look, so health is renewed each time. A
            // hero who gains health gives a negative number, which counts as no blow.
            var (hit, now) = (health - fight.Health, boss.skeletonAnimation!.Current(Tracks.Acts).Clip);
            health = fight.Health;
            // The clip playing at that moment decides whose blow it was. An empty clip is left out
            // first, so an empty "after" can't match anything. Each side keeps its latest blow.
            if (hit > 0 && now != "") (now == clip || now == after ? ref warned : ref other) = hit;
            return warned > 0 && other > 0;
        }, 60, "He knows only one blow.");
        // The factor lies above what a critical blow can add: against another blow of 100, a
        // critical one of the same strength reaches 150, and more than 160 is asked for.
        Assert.True(warned > other * 1.6f, $"{warned} and {other}");
    }

    /// <summary>Players come to a thief a little later than they could.</summary>
    [Theory]
    [InlineData(2, 0)]
    [InlineData(4, 5)]
    public void Who_answers_a_thief_wins_all_his_stars(int land, int hero)
    {
        const int each = UtilityGame.MAX_STAGE_IN_MAP, last = each - 1;
        // Stages are counted through all lands here: land 2 gives 2 * each + each - 1, the last
        // stage of the third land. StageRun below takes land and stage apart.
        var loadout = Journey.Of(hero).LoadoutFor(TypeLevelMap.Normal, land * each + last, ahead: 5);
        var run = StageRun.Play(hero, loadout, TypeLevelMap.Normal, land, last, seed: 3, Hands.Fencer, dressed: true);
        Assert.True(run.Stars == 3, $"{run}");
    }

    [Fact]
    public void Nobody_does_the_same_twice_and_the_spider_weaves_only_when_she_is_hurt()
    {
        using var fight = new MonsterFight();
        const int silk = 2, nest = 3;
        var spider = Monsters.Come(Spider, 5);
        var ai = spider.Get<BossAI6>()!;
        fight.Play("10");

        // At full health neither silk nor nest may come up. At 0.8 the nest joins, and just below
        // 0.6 the silk as well.
        Assert.Equal([0, 1, 4, 5], Draws(1));
        Assert.Equal([0, 1, nest, 4, 5], Draws(0.8f));
        Assert.Equal([0, 1, silk, nest, 4, 5], Draws(0.595f));

        List<int> Draws(float health)
        {
            spider.stat.health.SetPercent(health);
            HashSet<int> drawn = [];
            // Attacks are drawn at random, so 300 draws make it very unlikely that a possible one
            // is missing from the set. The hero stands 2 and 8 away in turn, which gathers the
            // draws for near and far alike.
            for (var i = 0; i < 300; i++)
            {
                var last = ai.lastIndexAttack;
                fight.Place(spider.positionX + (i % 2 == 0 ? 2 : 8));
                // Place moves the hero's object; the transform of his animation is brought to the
                // same spot by hand before the draw.
                fight.Hero.transformPosAnim.ScenePlace = fight.Hero.Object.ScenePlace;
                // This draws the next attack at once, as the change of lastIndexAttack shows; the
                // one before must not come again.
                ai.ClearAttack();
                Assert.NotEqual(last, ai.lastIndexAttack);
                drawn.Add(ai.lastIndexAttack);
            }
            return [.. drawn.Order()];
        }
    }

    /// <summary>The clip that would have shown her again was broken off.</summary>
    [Fact]
    public void Who_falls_while_the_spider_is_in_the_air_can_hurt_her_after_his_return()
    {
        using var fight = new MonsterFight();
        var spider = Monsters.Come(Spider, 5);
        fight.Until(() => spider.CanHurt, 4, "She doesn't come.");
        // Her attacks aren't narrowed down here, so the leap may be a long time coming, hence the
        // 60 seconds.
        fight.Until(() => !spider.CanHurt, 60, "She never leaps.");

        // A loss far beyond any health kills him in mid-leap; the 240 frames after it are four
        // seconds for his return.
        fight.Hero.stat.ReduceHealth(1e9f, default, false);
        fight.Play("240");

        fight.Until(() => spider.CanHurt, 2, "She can't be hurt any more.");
    }

    [Fact]
    public void A_web_wraps_up_who_walks_into_it_but_not_who_dashes()
    {
        using var fight = new MonsterFight();
        fight.Place(0);
        SmartPool.Spawn(Assets.Get<SceneObject>("Effect/Web")!, new(4.5f, ManagerModeBase.Instance.groundY, 0));
        fight.Play("30 Dash 45");
        // The position proves that the dash carried him on from 0, so he isn't free merely because
        // he stood still.
        Assert.True(fight.Hero is { isFreeze: false, positionX: > 2 });

        Controls.Hold("Horizontal-");
        fight.Until(() => fight.Hero.isFreeze, 2, "He walks through.");
        Controls.Release("Horizontal-");

        // Until returns the seconds it waited, which here is how long the web holds him.
        Assert.InRange(fight.Until(() => !fight.Hero.isFreeze, 5, "He stays wrapped up."), 3.8f, 4);
    }

    [Fact]
    public void Ice_and_silk_let_go_of_the_dead()
    {
        using var fight = new MonsterFight();
        var (hero, ice) = (fight.Hero, Assets.Get<SceneObject>("Effect/IceBlock"));
        Affliction.Of<SkillDragonBlue>(hero).StartIce(2, ice);
        fight.Play("30");
        // Half a second of the first two has gone, so about 1.5 are left. Had the second call
        // counted, it would have been 9.
        Affliction.Of<SkillDragonBlue>(hero).StartIce(9, ice);
        Assert.InRange(fight.Until(() => !hero.isFreeze, 3, "A second breath lengthens it."), 1.4f, 1.6f);

        // The first ice is over, so this one does take hold, and nothing but his death can end its
        // nine seconds so early.
        Affliction.Of<SkillDragonBlue>(hero).StartIce(9, ice);
        hero.stat.ReduceHealth(1e9f, default, false);
        fight.Play("2");

        Assert.Equal((false, 0), (Affliction.Of<SkillDragonBlue>(hero).isPlay, hero.transformPosAnim.Children.Count(child => child.On && child.Name == "IceBlock")));
    }

    [Fact]
    public void Smoke_poisons_at_once_and_slows_for_a_time_of_its_own()
    {
        using var fight = new MonsterFight();
        var (hero, speed) = (fight.Hero, fight.Hero.stat.moveSpeed.FinalValue);
        var smoke = Affliction.Of<SkillDragonSmoke>(hero);

        smoke.StartGiveDamageAndSubSpeed(DamageAttack.OfHealth(hero, 0.1f), 0.3f, 2, 4);
        var health = fight.Health;
        Assert.True(health < hero.stat.health.GetFinal());
        // Slowing by 0.3 leaves 0.7 of the speed, and it counts at once, before a frame has run.
        Assert.Equal(speed * 0.7f, hero.stat.moveSpeed.FinalValue, 0.01f);
        // After 2.5 seconds the smoke still works and has bitten again; 120 frames later, at 4.5
        // seconds, both the poison and the slowness have to be gone.
        fight.Play("150");
        Assert.True(fight.Health < health && smoke.isPlay);
        fight.Play("120");

        Assert.Equal((speed, false), (hero.stat.moveSpeed.FinalValue, smoke.isPlay));
    }
}
