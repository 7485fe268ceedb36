/*
 * Plays a hero on the practice ground from short scripts of input and checks which animation clips
 * follow, where he ends and whom he hurts. In a script a number lets that many frames pass, a bare
 * control is a tap, a leading + or - presses or releases it, and Horizontal+ or Horizontal- names
 * a side of the axis. PracticeFight.Play returns the clips in the order they ran, starting with
 * the one already running, so successive calls carry on one fight. A new PracticeFight starts with
 * the entrance, while InControl starts with the hero idle and ready. The dummy and the height of
 * the ground come from ManagerModeBase.Instance.
 */
using Content;

/// <summary>Blade heroes on the practice ground, played as a player would.</summary>
public class HeroPlayTests
{
    /// <summary>
    /// Constants, because attribute arguments such as Right - 2 must be known at compile time.
    /// </summary>
    const float Right = PracticeGround.Gate, Left = -Right;

    /// <summary>
    /// The first 60 frames let the entrance pass. Taps during it are dropped rather than stored, as
    /// the last row shows. A second Attack 5 frames into a swing doesn't lengthen the chain either,
    /// but one made 4 frames into a dash waits and strikes after it.
    /// </summary>
    [Theory]
    [InlineData("60", "appear idle")]
    [InlineData("60 +Horizontal+ 20 -Horizontal+ 5", "appear idle run idle")]
    [InlineData("60 Attack 60", "appear idle attack_1 idle")]
    [InlineData("60 +Attack 90 -Attack 40", "appear idle attack_1 idle attack_2 idle attack_3 idle attack_1 idle")]
    [InlineData("60 Jump 60", "appear idle jump jump_fall jump_land idle")]
    [InlineData("60 Jump 12 Attack 80", "appear idle jump jump_attack_start jump_attack_middle jump_attack_landing idle")]
    [InlineData("60 Dash 60", "appear idle dash idle")]
    [InlineData("60 Dash 4 Attack 60", "appear idle dash idle attack_1 idle")]
    [InlineData("60 Skill1 40 Attack 60", "appear idle skill_quake idle attack_1 idle")]
    [InlineData("60 Attack 5 Attack 60", "appear idle attack_1 idle")]
    [InlineData("20 Attack Jump Dash 40", "appear idle")]
    public void The_hero_does_what_is_asked(string script, string expected)
    {
        using var fight = new PracticeFight();
        Assert.Equal(expected, fight.Play(script));
    }

    [Theory]
    [InlineData("Attack")]
    [InlineData("Jump")]
    [InlineData("Dash")]
    public void And_does_it_in_the_frame_of_the_press(string control)
    {
        using var fight = PracticeFight.InControl();
        // One frame is all the control gets, so a start delayed by a frame would fail. The start
        // alone is compared because the clip of Attack is attack_1, which "idle attack" matches.
        Assert.StartsWith("idle " + control.ToLowerInvariant(), fight.Play(control + " 1"));
    }

    /// <summary>
    /// A tap waits for the end of the swing and then goes before the attack that is still held:
    /// "+Attack 3 Jump 22" jumps instead of going on to attack_2. In the last row both controls go
    /// down with no frame between them, and there the chain goes on.
    /// </summary>
    [Theory]
    [InlineData("Attack 15 Dash 10", "idle attack_1 idle dash")]
    [InlineData("Attack 15 Jump 10", "idle attack_1 idle jump")]
    [InlineData("Attack 5 Dash 30", "idle attack_1 idle dash")]
    [InlineData("+Attack 3 Jump 22", "idle attack_1 idle jump")]
    [InlineData("+Attack 50 Jump 40", "idle attack_1 idle attack_2 idle attack_3 idle jump jump_fall")]
    [InlineData("+Attack 3 Skill1 25", "idle attack_1 idle skill_quake")]
    [InlineData("+Attack +Jump 24", "idle attack_1 idle attack_2")]
    public void What_is_asked_during_a_swing_comes_right_after_it(string script, string expected)
    {
        using var fight = PracticeFight.InControl();
        Assert.Equal(expected, fight.Play(script));
    }

    /// <summary>The gunner's long burst and the mage's whirl, which bind them.</summary>
    [Theory]
    [InlineData(2, 4)]
    [InlineData(4, 5)]
    public void Also_during_a_skill_that_takes_his_control(int hero, int node)
    {
        using var fight = PracticeFight.InControl(-4, hero, node);
        // The jump is tapped 125 frames after the skill began. Looking for that one clip keeps the
        // test free of the clips that belong to either skill.
        Assert.Contains("jump", fight.Play("Skill1 125 Jump 50"));
    }

    /// <summary>During a skill he can't turn, and no two fingers come down at once.</summary>
    [Theory]
    [InlineData("Skill1 45 +Horizontal- Dash 35")]
    [InlineData("Skill1 40 +Horizontal- Dash 4 -Horizontal- 36")]
    [InlineData("Skill1 20 +Horizontal- 5 -Horizontal- 35 Dash 30")]
    [InlineData("+Horizontal- Dash 4 -Horizontal- 26")]
    [InlineData("Dash 4 +Horizontal- 4 -Horizontal- 26")]
    public void A_dash_goes_where_he_is_led(string script)
    {
        // From 0 a dash to the right ends at 5, so the bound of -3 clearly tells the two sides
        // apart.
        using var fight = PracticeFight.InControl(0);
        fight.Play(script);
        Assert.True(fight.X < -3, "He dashed into what he wanted to leave.");
    }

    /// <summary>He has looked back for a moment, and ahead again.</summary>
    [Fact]
    public void Who_holds_the_attack_goes_on_striking_ahead()
    {
        using var fight = PracticeFight.InControl();
        // Right stays down while left is pressed for 4 frames and let go, so right is the side
        // still held at the end. A flipChar that is false means he faces right.
        fight.Play("+Attack 80 +Horizontal+ 20 +Horizontal- 4 -Horizontal- 15 -Horizontal+ 60");
        Assert.False(fight.Hero.flipChar);
    }

    /// <summary>He was led there by a finger that has long been up.</summary>
    [Fact]
    public void Who_stands_up_again_looks_ahead()
    {
        using var fight = PracticeFight.InControl();
        // Left is tapped 6 frames into a swing, so the wish to turn may still be waiting when the
        // deadly strike comes. Standing up again must not carry it out.
        fight.Play("Attack 6 Horizontal- 2");
        fight.Strike(1e9f);
        fight.Play("120");
        fight.Hero.ReviveGameOver();
        fight.Play("120");
        Assert.Equal((true, false), (fight.Hero.isControl, fight.Hero.flipChar));
    }

    /// <summary>Thrown up by the wind, or done with his blow up there, which is one however often he asks for it.</summary>
    [Fact]
    public void Nobody_stands_or_runs_on_air()
    {
        using var fight = PracticeFight.InControl(hero: 2);
        // The second Attack, 4 frames after the first and still in the air, adds no other
        // shoot_air.
        Assert.Equal("idle jump shoot_air jump_fall jump_land idle", fight.Play("Jump 6 Attack 4 Attack 90"));
        // A throw has no rising clip: he goes from idle straight to jump_fall, and must land
        // before he is idle again.
        fight.Hero.AddThrowPlayer(new(0, 8, 0));
        Assert.Equal("idle jump_fall jump_land idle", fight.Play("90"));
    }

    /// <summary>Their shots kick them up, and he who jumps over a charge also strikes.</summary>
    [Theory]
    [InlineData(2)]
    [InlineData(3)]
    [InlineData(4)]
    public void No_shot_on_the_way_up_cuts_the_jump_short(int hero)
    {
        using var fight = PracticeFight.InControl(hero: hero);
        fight.Play("+Jump 8 Attack 14");
        // Proves that the shot is still under way when the height is measured; otherwise the next
        // check would say nothing about shooting. Its 1.7 is also the least height asked of a full
        // jump below.
        Assert.True(fight.Hero.isAttack);
        Assert.True(fight.Hero.positionY - ManagerModeBase.Instance.groundY > 1.7f, "He would land on what he wanted to leap over.");
    }

    /// <summary>
    /// The second tap comes 26 frames after the first and continues with attack_2. The third comes
    /// 40 frames after the second, which is too late, so the chain starts over with attack_1.
    /// </summary>
    [Fact]
    public void A_pause_ends_the_chain_of_attacks()
    {
        using var fight = PracticeFight.InControl();
        Assert.Equal("idle attack_1 idle attack_2 idle attack_1 idle", fight.Play("Attack 26 Attack 40 Attack 30"));
    }

    [Fact]
    public void Each_swing_hits_once_whoever_stands_in_its_way()
    {
        using var fight = PracticeFight.InControl(-1.2f);
        var dummy = (TrainingDummy)ManagerModeBase.Instance.listEnemies[0];
        var hits = 0;
        // Counts changes of health, so a swing that hurt the dummy in several frames of contact
        // would give more than 1.
        dummy.stat.health.OnChange.Add(dummy, _ => hits++);
        fight.Play("Attack 26");
        Assert.Equal(1, hits);
        fight.Play("Attack 26");
        Assert.Equal(2, hits);
        Assert.True(dummy.positionX > 0, "a blow pushes away from the hero");
    }

    [Theory]
    [InlineData("Attack 30")]
    [InlineData("Skill1 100")]
    [InlineData("Skill2 150")]
    public void Heroes_of_one_kind_hurt_each_other_but_not_themselves(string script)
    {
        // Nodes of the skill tree, handed over in the order of the buttons: the first goes to
        // Skill1, the second to Skill2.
        const int swordQuake = 1, fireDragon = 11;
        using var fight = PracticeFight.InControl(5, 0, swordQuake, fireDragon);
        var rival = Hub.InstanceHero(0)!.Get<PlayerController>()!;
        // The rival is set up by hand as an enemy of the same kind, 1.2 to the right of the hero,
        // and then started.
        rival.Object.On = rival.isEnemy = true;
        rival.UpdateInfo();
        rival.SetPosition(fight.Hero.Object.ScenePlace with { X = 6.2f });
        rival.GamePlayStart();
        // Gives the rival the 60 frames an entrance takes in the scripts above, since an entering
        // hero can't be hurt. The healths are read after that, so they are the values the blow
        // starts from.
        fight.Play("60");
        var (own, theirs) = (fight.Hero.stat.health, rival.stat.health);
        var (mine, full) = (own.Hp, theirs.Hp);
        fight.Play(script);
        Assert.True(theirs.Hp < full);
        Assert.Equal(mine, own.Hp);
    }

    /// <summary>
    /// Twelve frames of holding give the full height of 1.7 to 1.95, a tap 0.7 to 1.
    /// </summary>
    [Theory]
    [InlineData("+Jump 12 -Jump", 1.7f, 1.95f)]
    [InlineData("Jump 3", 0.7f, 1)]
    public void A_jump_lifts_as_high_as_a_fighter_or_half_as_high_for_a_short_press(string press, float least, float most)
    {
        using var fight = PracticeFight.InControl();
        var (ground, highest) = (fight.Hero.positionY, 0f);
        fight.Play($"+Horizontal+ 5 {press} -Horizontal+");
        var from = fight.X;
        // Steps frame by frame because the peak lies somewhere inside the flight and would be
        // missed by one long Play. After 44 frames he must be back on the ground, and must have
        // moved on although the axis was let go before the loop.
        for (var i = 0; i < 44; i++)
        {
            fight.Play("1");
            highest = Math.Max(highest, fight.Hero.positionY - ground);
        }
        Assert.InRange(highest, least, most);
        Assert.True(fight.X > from + 1.5f, "a running jump carries on");
        Assert.Equal(ground, fight.Hero.positionY, 0.01f);
    }

    /// <summary>He took the wall for ground, jumped from it once more, and afterwards neither struck nor jumped.</summary>
    [Fact]
    public void Who_jumps_against_a_gate_lands_and_strikes_on()
    {
        using var fight = PracticeFight.InControl(-5);
        // With the wind of the canyon behind him.
        fight.Hero.stat.moveSpeed.BaseValue *= 2;
        var gate = Gates.Build(1, out var rules).At(0, fight.Hero.positionY);
        gate.MoveTo(null);
        rules!.wall.On = true;
        var (ground, highest) = (fight.Hero.positionY, 0f);
        // Jump stays down through the loop, so a hero who took the wall for ground would have the
        // press for another jump.
        fight.Play("+Horizontal+ 20 +Jump");
        for (var i = 0; i < 60; i++)
        {
            fight.Play("1");
            highest = Math.Max(highest, fight.Hero.positionY - ground);
        }
        fight.Play("-Jump -Horizontal+ 60");
        // He stops in front of the gate at 0, rises no higher than one full jump, and can still
        // attack afterwards.
        Assert.InRange(fight.X, -1, 0);
        Assert.InRange(highest, 1.7f, 1.95f);
        Assert.True(fight.Strikes());
    }

    [Fact]
    public void The_last_blow_of_a_chain_weighs_more_and_carries_the_hero_on()
    {
        using var fight = PracticeFight.InControl(-1.6f);
        var dummy = (TrainingDummy)ManagerModeBase.Instance.listEnemies[0];
        // The dummy must outlive three blows and stay within reach, so it gets plenty of health
        // and no throw. Without defence and critical hits the blows can be compared directly.
        // UpdateInfo comes after the fields are set, so that they take effect.
        dummy.health = 1e6f;
        dummy.defence = 0;
        dummy.throwOut = default;
        dummy.UpdateInfo();
        fight.Hero.stat.criticalRate = new(0);
        List<float> blows = [];
        var health = dummy.stat.health.Hp;
        dummy.stat.health.OnChange.Add(dummy, _ =>
        {
            // The loss is the difference to the health remembered from the blow before, which is
            // why that value is renewed right after.
            blows.Add(health - dummy.stat.health.Hp);
            health = dummy.stat.health.Hp;
        });
        var from = fight.X;
        fight.Play("+Attack 44");
        // Through the first 44 frames he holds his place to two decimals; the step of 0.5 comes
        // with the end of the chain.
        Assert.Equal(from, fight.X, 2);
        fight.Play("-Attack 40");
        Assert.Equal(3, blows.Count);
        // The damage of a hit strays between 98 and 101 for 100, so a factor of 1.6, for example,
        // would show up as 1.55 to 1.65.
        Assert.InRange(blows[2] / blows[0], 1.5f, 1.7f);
        Assert.Equal(from + 0.5f, fight.X, 2);
        Assert.Equal("idle attack_1", fight.Play("Attack 1"));
    }

    /// <summary>The arc of a blow is seen in the frame in which the blade comes down.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void An_arc_keeps_pace_with_its_blow(float faster)
    {
        using var fight = PracticeFight.InControl();
        fight.Hero.bonusSpeedAtk = faster;
        var down = false;
        fight.Hero.skeletonAnimation!.Marked.Add(fight.Hero, (_, mark) => down |= mark == "e_swing");
        fight.Play("Attack 1");
        for (var i = 0; i < 10; i++)
        {
            // Compares both ways in each frame: an arc before the mark fails, and so does a mark
            // without an arc. With the higher attack speed the same must hold.
            Assert.Equal(down, fight.Hero.Object.AllBelow<DestroyObjectInTime>().Exists(effect => effect.Object.Name.StartsWith("slash")));
            fight.Play("1");
        }
        // Without this the test would pass if the mark never came, as false would equal false in
        // each frame.
        Assert.True(down);
    }

    /// <summary>
    /// A held attack doesn't strike on the way up: 39 frames after the tap he is falling, and by 46
    /// the strike has begun. A new press in the air, as in the last row, strikes in its own frame.
    /// </summary>
    [Theory]
    [InlineData("+Attack 3 Jump 39", "idle attack_1 idle jump jump_fall")]
    [InlineData("+Attack 3 Jump 46", "idle attack_1 idle jump jump_fall jump_attack_start")]
    [InlineData("Jump 5 +Attack 1", "idle jump jump_attack_start")]
    public void An_attack_that_is_held_on_waits_for_the_height_of_the_jump(string script, string expected)
    {
        using var fight = PracticeFight.InControl();
        Assert.Equal(expected, fight.Play(script));
    }

    /// <summary>At a gate the first one is short, and the second is the way out of the corner.</summary>
    [Theory]
    [InlineData("Dash 40")]
    [InlineData("+Dash 40 -Dash")]
    public void A_second_dash_takes_a_second_press(string press)
    {
        using var fight = PracticeFight.InControl(Right - 1.5f);
        var (hero, dashes) = (fight.Hero, 0);
        hero.statPlayer.doubleDash.Time = 3;
        // Counts the starts of the dash clip, because the place can't tell: near a gate a dash
        // hardly moves him. Holding Dash for 40 frames must count as one press.
        hero.skeletonAnimation!.Began.Add(hero, entry => dashes += entry.Clip == "dash" ? 1 : 0);
        fight.Play(press);
        Assert.Equal(1, dashes);
        fight.Play(press);
        Assert.Equal(2, dashes);
    }

    /// <summary>
    /// The dash stops 1 short of the gate: from Right - 2 he gets no further than Right - 1. To go
    /// left he is first turned by one frame of the axis, and that small step vanishes in the
    /// rounding to one decimal.
    /// </summary>
    [Theory]
    [InlineData(0, 5)]
    [InlineData(Right - 2, Right - 1)]
    [InlineData(Left + 2, Left + 1)]
    public void A_dash_leads_ahead_but_never_past_a_gate(float from, float to)
    {
        using var fight = PracticeFight.InControl(from);
        fight.Play(from < 0 ? "+Horizontal- 1 -Horizontal- 1 Dash 40" : "Dash 40");
        Assert.Equal(to, fight.X, 1);
        Assert.False(fight.Hero.inputHandler.isDash || fight.Hero.isAttack);
        var stands = fight.X;
        // Another dash, tapped 40 frames after the first, leaves him where he stands in all three
        // rows.
        fight.Play("Dash 40");
        Assert.Equal(stands, fight.X, 1);
    }

    /// <summary>Whoever dashes from a blow doesn't look for the gates.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(Right - 1)]
    public void Nothing_hurts_him_for_the_time_of_a_whole_dash(float from)
    {
        using var fight = PracticeFight.InControl(from);
        // At Right - 1 the dash has no way left to go, yet the protection lasts as long as in the
        // open: still there after 19 frames, gone after 25.
        fight.Play("Dash 19");
        Assert.False(fight.Hero.CanHurt);
        fight.Play("6");
        Assert.True(fight.Hero.CanHurt);
    }

    [Theory]
    [InlineData("Dash")]
    [InlineData("Skill1")]
    public void Speed_leaves_images_only_while_it_lasts_unless_the_hero_is_quickened(string control)
    {
        const int slashHit = 4;
        using var fight = PracticeFight.InControl(-4, 0, slashHit);
        fight.Play(control + " 5");
        Assert.True(fight.Hero.skeletonGhost!.On);
        fight.Play("90");
        Assert.False(fight.Hero.skeletonGhost.On);
        // The quickening outlasts the 600 frames and the control played after them. When the dash
        // or skill ends, it must leave the images on, in the colour of the quickening.
        fight.Hero.buffController.buffSpeed!.Execute(20, 0.2f);
        fight.Play($"600 {control} 100");
        Assert.Equal((true, fight.Hero.ghostSpeedColor), (fight.Hero.skeletonGhost.On, fight.Hero.skeletonGhost.Colour));
    }

    [Fact]
    public void A_straw_man_stands_up_again_where_it_was_planted()
    {
        using var fight = PracticeFight.InControl(-1.2f);
        var dummy = (TrainingDummy)ManagerModeBase.Instance.listEnemies[0];
        var home = dummy.positionX;
        // At most 20 blows, so a dummy that can't die ends in the failed check below and not in an
        // endless loop.
        for (var i = 0; i < 20 && !dummy.isDead; i++) fight.Play("Attack 40");
        Assert.True(dummy.isDead && dummy.positionX > home + 0.2f);
        fight.Play("140");
        Assert.Equal((false, dummy.stat.health.GetFinal()), (dummy.isDead, dummy.stat.health.Hp));
        Assert.Equal(home, dummy.positionX, 2);
    }
}
