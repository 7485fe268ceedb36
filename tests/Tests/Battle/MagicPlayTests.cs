/// <summary>The hammer, the mage and the king with the ring blade on the practice ground, with their real clips, spirits and reaches.</summary>
public class MagicPlayTests
{
    /// <summary>
    /// These are node numbers for InControl. The same number means another skill for another hero:
    /// this row goes with hero 4, the next one with hero 5.
    /// </summary>
    const int FireSpirit = 1, EarthSpirit = 4, WindSpirit = 5, BlackHole = 10, Chaos = 11;
    const int MeteorFalls = 1, PiercingSky = 4, BloodSacrifice = 5, RegalPresence = 10, PriceOfPower = 11;

    /// <summary>
    /// The third value is where the hero stands as seen from the dummy, so -4 puts him 4 to its
    /// left. Hero 4 with BlackHole from there must land 8 hits within 360 frames, or 6 s.
    /// </summary>
    [Theory]
    [InlineData(4, FireSpirit, -5, 5)]
    [InlineData(4, EarthSpirit, -4, 1)]
    [InlineData(4, WindSpirit, 2, 6)]
    [InlineData(4, BlackHole, -4, 8)]
    [InlineData(4, Chaos, 4, 1)]
    [InlineData(5, MeteorFalls, -3, 1)]
    [InlineData(5, PiercingSky, -4, 1)]
    [InlineData(5, BloodSacrifice, 3, 1)]
    [InlineData(5, RegalPresence, 6, 1)]
    [InlineData(5, PriceOfPower, 2, 1)]
    public void A_skill_lands_its_hits_and_gives_the_hero_back(int hero, int node, float from, int expected)
    {
        using var fight = PracticeFight.InControl(0, hero, node);
        var dummy = fight.Target(out var hits);
        // Only X changes, so he keeps his height and depth.
        fight.Hero.SetPosition(fight.Hero.Object.ScenePlace with { X = dummy.positionX + from });
        fight.Play("Skill1 360");
        Assert.Equal(expected, hits());
        // After the skill no state of it may be left and his blade must be off; the blow that
        // follows proves that he obeys again.
        Assert.False(fight.Hero.isSkill || fight.Hero.isAttack || fight.Hero.rootCollider!.On);
        Assert.True(fight.Strikes());
    }

    /// <summary>Whoever the rock or his presence throws down stays dazed for a while; other skills don't daze.</summary>
    [Theory]
    [InlineData(MeteorFalls, true)]
    [InlineData(PiercingSky, false)]
    [InlineData(RegalPresence, true)]
    public void Some_skills_daze(int node, bool expected)
    {
        using var fight = PracticeFight.InControl(0, 5, node);
        var dummy = fight.Target(out _);
        fight.Hero.SetPosition(fight.Hero.Object.ScenePlace with { X = dummy.positionX - 2 });
        // Read 50 frames after the cast, while a daze still lasts.
        fight.Play("Skill1 50");
        Assert.Equal(expected, dummy.isStun);
    }

    [Theory]
    [InlineData(10, 9)]
    [InlineData(1, 0)]
    public void A_sacrifice_never_kills_him(float health, float paid)
    {
        // Health 10 pays 9 and keeps 1; health 1 pays nothing. What he has paid is added to the
        // skill's own attack.
        using var fight = PracticeFight.InControl(-4, 5, BloodSacrifice);
        var own = fight.Hero.stat.health;
        own.Hp = health;
        // One frame is enough, as the price is taken at the cast. Waiting longer would let other
        // things change his health.
        fight.Play("Skill1 1");
        Assert.Equal(health - paid, own.Hp);
        Assert.Equal(fight.Hero.skillController.GetSkill(0)!.DataLevel.Attack + paid, fight.Hero.attackMagic, 0.01f);
    }

    /// <summary>His clip takes it out of his hand at 0.2 s and puts it back at 0.467, however fast he strikes.</summary>
    [Theory]
    [InlineData(0.7f)]
    [InlineData(1)]
    [InlineData(2)]
    public void The_thrown_blade_is_in_the_air_or_in_his_hand(float speed)
    {
        using var fight = PracticeFight.InControl(-4, 5);
        // A frame moves the clip on by speed / 60, which is the slack on both sides of each
        // moment. At speed 1 the blade must be out between about 0.217 and 0.45 and back after
        // 0.484; in the gaps nothing is claimed.
        var (hero, frame, flights) = ((ZudivodovController)fight.Hero, speed / 60, 0);
        hero.stat.attackSpeed.BaseValue = speed;
        fight.Play("+Attack");
        for (var i = 0; i < 600; i++)
        {
            fight.Play("1");
            var swing = hero.skeletonAnimation!.Current(1);
            // During any other clip the time counts as 0, which demands that the blade is in his
            // hand.
            var thrown = swing.Clip == "ring_throw" ? swing.Time : 0;
            if (thrown > 0.2f + frame && thrown < 0.467f - frame) Assert.True(hero.effectAttackE.On);
            else if (thrown < 0.2f || thrown > 0.467f + frame) Assert.False(hero.effectAttackE.On);
            if (hero.effectAttackE.On) flights++;
        }
        // Without this the test would also pass if he never threw.
        Assert.NotEqual(0, flights);
    }

    [Fact]
    public void Power_lasts_its_time_and_ends_with_him()
    {
        using var fight = PracticeFight.InControl(-4, 5, PriceOfPower);
        var hero = fight.Hero;
        // Looked up anew at each call, because the flames become his child only when the skill is
        // cast.
        SceneObject? Flames() => hero.transformPosAnim.Children.FirstOrDefault(part => part.Name.StartsWith("PowerFlames"));
        // The attack is read before the cast, as the bonus is a share of it.
        var (attack, row) = (hero.stat.physicalDamage.GetFinal(), hero.skillController.GetSkill(0)!.DataLevel);
        fight.Play("Skill1 60");
        Assert.Equal(attack * row.buffAttack, hero.bonusAttackFromSkill, 0.01f);
        Assert.True(Flames()!.On && hero.QuickerAttacks > 0);
        // With the 60 frames already played, this ends a second after the power does.
        fight.Play($"{(int)(row.duration * 60)}");
        Assert.False(Flames()!.On || hero.bonusAttackFromSkill != 0 || hero.QuickerAttacks != 0);
        // Fifteen seconds pass before the second cast; this time his death has to end it, within
        // two frames.
        fight.Play("900 Skill1 60");
        Assert.True(Flames()!.On);
        hero.stat.health.Minus(1e9f);
        fight.Play("2");
        Assert.False(Flames()!.On || hero.bonusAttackFromSkill != 0 || hero.QuickerAttacks != 0);
    }

    /// <summary>Each ends in its own time, and takes only what it gave.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_potion_and_the_power_leave_each_other_their_speed(bool potionFirst)
    {
        using var fight = PracticeFight.InControl(-4, 5, PriceOfPower);
        var (hero, row) = (fight.Hero, fight.Hero.skillController.GetSkill(0)!.DataLevel);
        // One effect must run out well before the other. A potion drunk first lasts half as long
        // as the power and ends first; one drunk later lasts twice as long and outlives it.
        var seconds = potionFirst ? row.duration / 2 : 2 * row.duration;
        if (potionFirst) Drink();
        fight.Play("Skill1 60");
        if (!potionFirst) Drink();
        // QuickerAttacks holds the sum of both, so the power's part is what remains without the
        // potion's.
        var (potion, power) = (hero.bonusSpeedAtk, hero.QuickerAttacks - hero.bonusSpeedAtk);
        Assert.True(potion > 0 && power > 0);
        fight.Play($"{(int)((potionFirst ? seconds : row.duration) * 60)}");
        Assert.Equal(potionFirst ? power : potion, hero.QuickerAttacks, 0.001f);
        // Twice the power's duration outlasts whatever is left of either; any remainder would be a
        // speed that nobody takes back.
        fight.Play($"{(int)(2 * row.duration * 60)}");
        Assert.Equal(0, hero.QuickerAttacks);

        void Drink() => hero.buffController.buffSpeed!.Execute(seconds, 0.3f);
    }

    /// <summary>Who stands behind a hero is meant by some blows, and safe from others.</summary>
    [Theory]
    [InlineData(1, "hammer_1", false)]
    [InlineData(1, "hammer_2", true)]
    [InlineData(1, "hammer_3", true)]
    [InlineData(5, "ring_1", false)]
    [InlineData(5, "ring_2", true)]
    [InlineData(4, "cast_3", true)]
    public void Some_blows_reach_behind(int hero, string clip, bool expected)
    {
        using var fight = PracticeFight.InControl(0, hero);
        var dummy = fight.Target(out var hits);
        // He stands 1.3 to the right of the dummy and looks away from it.
        fight.Hero.SetPosition(fight.Hero.Object.ScenePlace with { X = dummy.positionX + 1.3f });
        // The clip is played directly, past the usual attack, so the state and the blade that go
        // with a blow are switched on by hand.
        fight.Hero.isAttack = true;
        fight.Hero.rootCollider!.On = true;
        fight.Hero.skeletonAnimation!.Play(1, clip);
        fight.Play("40");
        Assert.Equal(expected ? 1 : 0, hits());
    }

    /// <summary>Once each, wherever the nearest stands.</summary>
    [Theory]
    [InlineData(-6)]
    [InlineData(1.5f)]
    [InlineData(7)]
    public void A_homing_star_also_turns_back(float from)
    {
        using var fight = PracticeFight.InControl(0, 4);
        var dummy = fight.Target(out var hits);
        fight.Hero.SetPosition(fight.Hero.Object.ScenePlace with { X = dummy.positionX + from });
        // With the others off the list the dummy is the nearest, whichever side she stands on.
        ManagerModeBase.Instance.listEnemies.RemoveAll(other => other != dummy);
        fight.Game.Application.Post(() => Commands.Run("ShootHoming"));
        fight.Play("120");
        Assert.Equal(1, hits());
        // A star that had missed and flown on would still be found here.
        Assert.Empty(Scenes.FindAll<MageBulletController>());
    }

    /// <summary>He leaves images behind, and stays where the lunge has brought him.</summary>
    [Fact]
    public void The_lunge_carries_him_on()
    {
        using var fight = PracticeFight.InControl(-6, 5);
        fight.Hero.skeletonAnimation!.Play(1, "attack_f");
        // The images are there after 10 frames and gone after 50. His place is read last, so that
        // sliding back after the lunge would show.
        fight.Play("10");
        Assert.True(fight.Hero.skeletonGhost!.On);
        fight.Play("40");
        Assert.False(fight.Hero.skeletonGhost!.On);
        Assert.Equal(-4.8f, fight.X, 0.1f);
    }

    /// <summary>Whoever stands where: in front of her they find him, behind her and far away they don't.</summary>
    [Theory]
    [InlineData(-6, 0, 1)]
    [InlineData(-0.5f, 0, 1)]
    [InlineData(-4, 2.5f, 1)]
    [InlineData(1, 0, 0)]
    [InlineData(-12, 0, 0)]
    public void Stars_find_their_way(float from, float height, int expected)
    {
        using var fight = PracticeFight.InControl(0, 4);
        var dummy = fight.Target(out var hits);
        // Without gravity the dummy stays at the height it is given.
        dummy.rigitBody!.Gravity = 0;
        dummy.SetPosition(dummy.Object.ScenePlace + new Vector3(0, height, 0));
        fight.Hero.SetPosition(fight.Hero.Object.ScenePlace with { X = dummy.positionX + from });
        fight.Play("Attack 60");
        Assert.Equal(expected, hits());
        // Only where a hit is expected must the stars be gone; those that find nobody may still be
        // flying.
        Assert.DoesNotContain(Scenes.FindAll<MageBulletController>(), star => star.Shown && expected > 0);
    }

    /// <summary>The monsters are drawn together, but not the boss among them.</summary>
    [Fact]
    public void The_hole_draws_all_but_bosses()
    {
        using var fight = PracticeFight.InControl(-6, 4, BlackHole);
        var battle = ManagerModeBase.Instance;
        // Two of the practice ground's enemies, one made a boss, start from the same place, so
        // only the rank can tell them apart.
        var (boss, monster) = ((EnemyController)battle.listEnemies[0], (EnemyController)battle.listEnemies[1]);
        boss.isBoss = true;
        boss.SetPosition(boss.Object.ScenePlace with { X = -1.5f });
        monster.SetPosition(monster.Object.ScenePlace with { X = -1.5f });
        fight.Play("Skill1 90");
        // The boss keeps to about where he was, while the monster has been drawn at least half a
        // unit to the left.
        Assert.InRange(boss.positionX, -1.6f, -1.2f);
        Assert.InRange(monster.positionX, -3.3f, -2);
    }

    /// <summary>The wind slows whoever is inside, and nobody for longer.</summary>
    [Fact]
    public void The_wind_slows_only_inside()
    {
        using var fight = PracticeFight.InControl(0, 4, WindSpirit);
        var dummy = fight.Target(out _);
        fight.Hero.SetPosition(fight.Hero.Object.ScenePlace with { X = dummy.positionX - 2 });
        // Both speeds are read before the cast and serve as the measure for the slowing, the
        // quickening and the return.
        var (speed, own) = (dummy.stat.moveSpeed.GetFinal(), fight.Hero.stat.moveSpeed.GetFinal());
        fight.Play("Skill1 60");
        Assert.Equal(speed / 2, dummy.stat.moveSpeed.GetFinal(), 0.01f);
        Assert.Equal(own * 1.3f, fight.Hero.stat.moveSpeed.GetFinal(), 0.01f);
        // The dummy is free again after 210 frames in all; her own gain is only required to be
        // over after 690.
        fight.Play("150");
        Assert.Equal(speed, dummy.stat.moveSpeed.GetFinal(), 0.01f);
        fight.Play("480");
        Assert.Equal(own, fight.Hero.stat.moveSpeed.GetFinal(), 0.01f);
    }

    /// <summary>All that she casts wears her costume.</summary>
    [Theory]
    [InlineData(-1, "Effects/spells")]
    [InlineData(MageController.idSkinGod, "Effects/spells/skin_god")]
    public void Spells_wear_her_costume(int costume, string look)
    {
        using var fight = PracticeFight.InControl(-4, 4, FireSpirit);
        // The costume -1 stands for none: it turns the third argument off.
        fight.Hero.SkinController!.UpdateInfoSkin(0, 0, costume >= 0, costume);
        fight.Play("Skill1 30");
        var spirit = Assert.Single(Scenes.FindAll<SkillFireSpirit>(), spell => spell.Shown);
        // Compares the objects, not their contents, so the spirit must use the very atlas that
        // Assets hands out.
        Assert.Same(Assets.Get<Atlas>(look), spirit.Object.Below<Picture>()!.Atlas);
    }
}
