/// <summary>The gunner and the archer on the practice ground, with their real clips and shots.</summary>
public class ShooterPlayTests
{
    /// <summary>
    /// Places in the skill tree, given to InControl. This row is for hero 2 and the next for hero
    /// 3, so the same number means another skill for each: 1 is BigBang here and ArrowRain there.
    /// </summary>
    const int BigBang = 1, ComboShoot = 4, Laser = 5, MegaBomb = 10, Flames = 11;
    const int ArrowRain = 1, ChargeShot = 4, MultiShot = 5, SlideCombo = 10, Typhoon = 11;

    /// <summary>Every shot leaves the muzzle and flies level, however fast he shoots.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void Shots_fly_where_the_gun_points(float faster)
    {
        using var fight = PracticeFight.InControl(-4, 2);
        // With no dummy in the way, the shots stay in the scene long enough to be looked at.
        foreach (var dummy in ManagerModeBase.Instance.listEnemies) dummy.Object.On = false;
        fight.Hero.bonusSpeedAtk = faster;
        var (muzzle, shots) = (((GunnerController)fight.Hero).posToShotNormal, new HashSet<SceneObject>());
        fight.Play("Attack");
        for (var frame = 0; frame < 22; frame++)
        {
            fight.Play("1");
            // Add answers true just for a shot that is new to the set, so each is checked once, in
            // the first frame in which it is seen and still close to the muzzle.
            foreach (var shot in Scenes.FindAll<NormalBulletMovement>().Select(bullet => bullet.Object).Where(shots.Add))
            {
                var way = shot.Get<Body>()!.Velocity;
                // The slope, at most a tenth: at a speed of 10 along the road it may climb or sink
                // by 1.
                Assert.InRange(way.Y / way.X, -0.1f, 0.1f);
                Assert.InRange(Vector3.Distance(shot.ScenePlace with { Z = 0 }, muzzle.ScenePlace with { Z = 0 }), 0, 0.5f);
            }
        }
        // One tap gives two shots, and a faster hero must not lose or add any within the 22
        // frames.
        Assert.Equal(2, shots.Count);
    }

    [Theory]
    [InlineData(-0.9f)]
    [InlineData(-3)]
    [InlineData(-7.5f)]
    public void A_bullet_hits_one_enemy_near_or_far(float from)
    {
        using var fight = PracticeFight.InControl(from, 2);
        fight.Target(out var hits);
        fight.Play("Attack 60");
        // One tap fires two bullets and each may hit once, so more than 2 would mean that a bullet
        // hit again.
        Assert.Equal(2, hits());
    }

    /// <summary>Nobody is hit by what flies away from him.</summary>
    [Theory]
    [InlineData(2, ComboShoot)]
    [InlineData(2, Flames)]
    [InlineData(3, ChargeShot)]
    [InlineData(3, MultiShot)]
    public void Whoever_stands_behind_a_shooter_is_safe(int hero, int node)
    {
        // Starts to the right of the dummy and looks away from it, so that both the plain attack
        // and the skill go off to the other side.
        using var fight = PracticeFight.InControl(0.8f, hero, node);
        fight.Target(out var hits);
        fight.Play("Attack 60 Skill1 120");
        Assert.Equal(0, hits());
    }

    /// <summary>He stays in the air by it, and comes down further back.</summary>
    [Fact]
    public void Shots_from_the_air_throw_the_gunner_up_and_back()
    {
        using var fight = PracticeFight.InControl(0, 2);
        var shots = 0;
        // Counts the marks in the clip and not the bullets, which may be gone before the end.
        fight.Hero.skeletonAnimation!.Marked.Add(fight.Hero, (_, mark) => shots += mark == "shoot_normal" ? 1 : 0);
        // Jump stays held for 77 frames, for the last 57 of them together with Attack. He must
        // still be in the air then, and land during the next 40.
        fight.Play("+Jump 20 +Attack 57 -Jump");
        Assert.False(fight.Hero.grounded);
        fight.Play("-Attack 40");
        Assert.Equal(4, shots);
        Assert.True(fight.X < -0.8f);
    }

    [Theory]
    [InlineData(-1.8f, 5)]
    [InlineData(-3.5f, 3)]
    [InlineData(-9, 1)]
    public void The_nearer_the_more_arrows_of_a_volley_hit(float from, int expected)
    {
        using var fight = PracticeFight.InControl(from, 3);
        fight.Target(out var hits);
        // Plays the clip of the volley directly, without going through the blows that lead up to
        // it.
        fight.Hero.skeletonAnimation!.Play(1, "attack_d");
        fight.Play("60");
        Assert.Equal(expected, hits());
    }

    [Theory]
    [InlineData(2, ComboShoot, -4, 15, 18)]
    [InlineData(2, MegaBomb, -4, 1, 1)]
    [InlineData(2, Flames, -2.5f, 8, 8)]
    [InlineData(2, BigBang, -2, 1, 8)]
    [InlineData(3, ArrowRain, -2.2f, 3, 15)]
    [InlineData(3, ChargeShot, -5, 1, 1)]
    [InlineData(3, MultiShot, -2, 11, 12)]
    [InlineData(3, SlideCombo, -2.5f, 4, 8)]
    [InlineData(3, Typhoon, -2, 1, 1)]
    public void A_skill_lands_its_hits_and_gives_the_hero_back(int hero, int node, float from, int least, int most)
    {
        using var fight = PracticeFight.InControl(from, hero, node);
        fight.Target(out var hits);
        // 330 frames are 5.5 seconds, in which the skill must have ended by itself.
        fight.Play("Skill1 330");
        Assert.InRange(hits(), least, most);
        Assert.False(fight.Hero.isSkill || fight.Hero.isAttack || fight.Hero.rootCollider!.On);
        // The flags alone could be right while he is still stuck, so he also has to strike when
        // asked.
        Assert.True(fight.Strikes());
    }

    /// <summary>The slide ends at the first in its way, and she stays where it has brought her.</summary>
    [Fact]
    public void A_slide_ends_where_it_meets_somebody()
    {
        using var fight = PracticeFight.InControl(-3, 3, SlideCombo);
        var dummy = fight.Target(out _);
        fight.Play("Skill1 90");
        // She may stop up to 2 short of the dummy, but not beyond it.
        Assert.InRange(fight.X, dummy.positionX - 2, dummy.positionX);
        // Now she stands past the dummy with a free road ahead, and the slide runs its full
        // length: from 4 to 8, give or take 0.3.
        fight.Hero.SetPosition(fight.Hero.Object.ScenePlace with { X = 4 });
        fight.Play("700 Skill1 90");
        Assert.Equal(8, fight.X, 0.3f);
    }

    /// <summary>Also whoever already stands before her when she begins.</summary>
    [Theory]
    [InlineData(-0.4f)]
    [InlineData(-1.2f)]
    public void A_slide_does_not_pass_who_stands_near(float from)
    {
        using var fight = PracticeFight.InControl(from, 3, SlideCombo);
        fight.Target(out var hits);
        fight.Play("5 Skill1 90");
        // She may move forward by 1 at most. From -0.4 that allows up to 0.6.
        Assert.InRange(fight.X, from, from + 1);
        Assert.InRange(hits(), 6, 8);
    }

    /// <summary>Back after the time ran out in the middle of a shot, her next arrow is a plain one.</summary>
    [Fact]
    public void A_skill_that_was_cut_short_is_forgotten()
    {
        using var fight = PracticeFight.InControl(-4, 3, ChargeShot);
        // Ten frames are enough to begin the charged shot and too few to let it go.
        fight.Play("Skill1 10");
        fight.Hero.FinishGamePlay();
        fight.Hero.ReviveTimeOver();
        fight.Play("90 Attack 12");
        Assert.NotEmpty(Scenes.FindAll<NormalBulletMovement>());
        // Were the old skill still remembered, this plain attack would send off a charged arrow.
        Assert.Empty(Scenes.FindAll<ChargeShotMovement>());
    }

    /// <summary>Whatever interrupts it: the gun that is seen is the one that shoots.</summary>
    [Fact]
    public void The_laser_lasts_its_time_and_comes_back_after_other_skills()
    {
        // The track on which the clip of the held gun plays; an empty name there means that he has
        // his own gun again.
        const int held = 20;
        using var fight = PracticeFight.InControl(-6, 2, Laser, ComboShoot);
        string Gun() => fight.Hero.skeletonAnimation!.Current(held).Clip;
        fight.Play("Skill1 40");
        Assert.Equal("hold_laser", Gun());
        // Play answers with the clips that were seen, so this shows that the attack itself is the
        // laser's.
        Assert.Contains("laser_1", fight.Play("Attack 5"));
        fight.Play("40 +Attack 5 +Horizontal- 5 -Horizontal- -Attack");
        Assert.True(fight.Hero.flipChar);
        fight.Play("60 Skill2 30");
        // The other skill puts the laser away for as long as it lasts.
        Assert.Equal("", Gun());
        fight.Play("180");
        // 365 frames after the laser began it is back in his hands. At 605 its time is over,
        // although the other skill came in between.
        Assert.Equal("hold_laser", Gun());
        fight.Play("240");
        Assert.Equal("", Gun());
        Assert.Contains("shoot_1", fight.Play("Attack 5"));
    }

    [Fact]
    public void Nobody_jumps_with_the_flames()
    {
        using var fight = PracticeFight.InControl(0, 2, Flames);
        // No frame passes between the two taps, so the jump is asked for just as the flames begin.
        fight.Play("Skill1 Jump 10");
        Assert.True(fight.Hero is { isSkillLoop: true, grounded: true });
    }

    [Fact]
    public void A_slowing_bullet_slows_for_a_while_and_hurts_nobody()
    {
        using var fight = PracticeFight.InControl(-4, 2);
        var dummy = fight.Target(out var hits);
        fight.Game.Application.Post(() => Commands.Run("ShootSlowBullet"));
        fight.Play("60");
        // Half the speed and not one hit: it slows without dealing damage. After 120 more frames
        // the speed is whole again.
        Assert.Equal((0.5f, 0), (dummy.speedEffect, hits()));
        fight.Play("120");
        Assert.Equal(1, dummy.speedEffect);
    }

    /// <summary>His clip has no such mark yet.</summary>
    [Fact]
    public void A_bullet_in_the_midst_of_the_rain_hits_like_all_of_its_shells()
    {
        using var fight = PracticeFight.InControl(-3, 2, BigBang);
        var gunner = (GunnerController)fight.Hero;
        fight.Play("Skill1 2");
        // Sends the mark by hand, as the clip would, in the middle of the skill.
        gunner.ShootEvent("skill_bullet_rain", "shoot_normal");
        var hit = Scenes.Find<NormalBulletMovement>()!.damageController.GetDamage();
        var shells = ObjectDataManager.Instance.statsSkillBigBang.NumberBullet;
        // One bullet carries the damage of a shell times the number of shells, and throws its
        // victim down.
        Assert.Equal((((GunnerSkillController)gunner.skillController).damageSkillBigBang.MagicDamage * shells, true), (hit.damage, hit.isFall));
    }

    /// <summary>They burn ahead of him, and go out with him.</summary>
    [Fact]
    public void The_flames_turn_with_the_gunner_and_end_with_him()
    {
        using var fight = PracticeFight.InControl(0, 2, Flames);
        List<BulletEffectController> Burning() => fight.Hero.posToShoot!.AllBelow<BulletEffectController>();
        fight.Play("Skill1 40 +Horizontal- 20");
        // The sign of the way from muzzle to aim: -1 is left, where he has turned. Single also
        // makes sure that turning has not lit a second flame.
        Assert.Equal(-1, MathF.Sign(Assert.Single(Burning()).Object.Parent!.Child("Aim")!.ScenePlace.X - fight.Hero.posToShoot!.ScenePlace.X));
        Assert.InRange(fight.X, -1, -0.4f);
        // The answer begins with the last clip of the call before, so the end of it is what he
        // does now.
        Assert.EndsWith("walk_torch", fight.Play("1"));
        Assert.EndsWith("idle_torch", fight.Play("-Horizontal- 2"));
        fight.Hero.stat.health.Minus(1e9f);
        fight.Play("2");
        // His death must put the flames out within two frames, although nobody ended the skill.
        Assert.Empty(Burning());
    }
}
