/// <summary>The skills of the blade heroes on the practice ground, with their real clips and reaches.</summary>
public class SkillPlayTests
{
    /// <summary>
    /// Numbers given to InControl as nodes, here for hero 0 and in the next line for hero 1. The
    /// same number is another skill for another hero: 4 is SlashHit for the one and LightningArmour
    /// for the other.
    /// </summary>
    const int SwordQuake = 1, SlashHit = 4, RollingBlade = 5, DragonBreath = 10, FireDragon = 11, Ultimate = 19;
    const int HammerStorm = 1, LightningArmour = 4, LightningWeapon = 5, Rhythm = 10, Rampage = 11;

    /// <summary>
    /// Prepares the first enemy in the list as a target. The fields are set before UpdateInfo, and
    /// callers read the health after it, so that their difference starts from the new value.
    /// </summary>
    static TrainingDummy Target(float health = 1e6f)
    {
        var dummy = (TrainingDummy)ManagerModeBase.Instance.listEnemies[0];
        dummy.health = health;
        dummy.throwOut = default;
        dummy.UpdateInfo();
        return dummy;
    }

    /// <summary>
    /// The columns are hero, node, the place where he starts, and the number of times the dummy's
    /// health has to change.
    /// </summary>
    [Theory]
    [InlineData(0, SwordQuake, -3, 1)]
    [InlineData(0, SlashHit, -6, 3)]
    [InlineData(0, RollingBlade, -1, 4)]
    [InlineData(0, DragonBreath, -7, 3)]
    [InlineData(0, FireDragon, -6, 3)]
    [InlineData(1, HammerStorm, -2, 4)]
    [InlineData(1, LightningArmour, -2, 1)]
    [InlineData(1, LightningWeapon, -8, 1)]
    [InlineData(1, Rhythm, -2, 3)]
    [InlineData(1, Rampage, -2, 6)]
    public void All_hits_of_a_skill_together_deal_its_damage(int hero, int node, float from, int hits)
    {
        using var fight = PracticeFight.InControl(from, hero, node);
        var (dummy, landed) = (Target(), 0);
        dummy.stat.health.OnChange.Add(dummy, _ => landed++);
        var full = dummy.stat.health.Hp;
        // Three seconds, so that the last blow has landed and the skill has ended before anything
        // is compared.
        fight.Play("Skill1 180");
        Assert.Equal(hits, landed);
        // The blows share the attack of the data row between them: the six of Rampage add up to it
        // once, not six times. The tolerance is one point of health.
        Assert.Equal(fight.Hero.skillController.GetSkill(0)!.DataLevel.Attack, full - dummy.stat.health.Hp, 1f);
        // What a skill switches on has to be off again at its end. A flag left behind would still
        // count for the hero's next action.
        Assert.False(fight.Hero.isSkill || fight.Hero.isAttack || fight.Hero.rootCollider!.On || fight.Hero.skeletonGhost!.On);
    }

    /// <summary>
    /// From 5 the dummy stands to his left while he looks right, so an unturned breath misses.
    /// Turning before the cast, or 4 frames into it, gives the three hits.
    /// </summary>
    [Theory]
    [InlineData(DragonBreath, "Skill1 180", 0)]
    [InlineData(DragonBreath, "+Horizontal- 1 -Horizontal- 1 Skill1 180", 3)]
    [InlineData(DragonBreath, "Skill1 4 Horizontal- 180", 3)]
    [InlineData(FireDragon, "Skill1 4 Horizontal- 180", 3)]
    public void A_breath_goes_where_the_hero_looks(int node, string script, int hits)
    {
        using var fight = PracticeFight.InControl(5, 0, node);
        var (dummy, landed) = (Target(), 0);
        dummy.stat.health.OnChange.Add(dummy, _ => landed++);
        fight.Play(script);
        Assert.Equal(hits, landed);
    }

    /// <summary>
    /// In a script a name is a tap, "+" holds a key, "-" lets it go and a number lets frames pass.
    /// Play returns the clips in the order they ran. A skill pressed during an attack waits for its
    /// end, and a dash pressed after it goes first. The quake also waits for the ground, while the
    /// rolling blade starts in the air.
    /// </summary>
    [Theory]
    [InlineData("Skill1 90", "idle skill_quake idle")]
    [InlineData("Skill1 90 Skill1 20", "idle skill_quake idle")]
    [InlineData("Skill1 20 Skill2 130", "idle skill_quake idle skill_rolling_start skill_rolling_middle skill_rolling_end idle")]
    [InlineData("Skill2 5 Skill1 160", "idle skill_rolling_start skill_rolling_middle skill_rolling_end idle skill_quake idle")]
    [InlineData("Dash 5 Skill1 60", "idle dash idle skill_quake")]
    [InlineData("Attack 2 Skill1 60", "idle attack_1 idle skill_quake")]
    [InlineData("Attack 5 Skill1 4 Skill2 90", "idle attack_1 idle skill_quake idle skill_rolling_start skill_rolling_middle")]
    [InlineData("Attack 12 Skill2 4 Skill1 140", "idle attack_1 idle skill_rolling_start skill_rolling_middle skill_rolling_end idle skill_quake")]
    [InlineData("Attack 12 Skill1 Skill2 70", "idle attack_1 idle skill_quake idle skill_rolling_start")]
    [InlineData("Attack 5 Skill1 4 Dash 60", "idle attack_1 idle dash idle skill_quake")]
    [InlineData("Attack 5 Dash 4 Skill1 60", "idle attack_1 idle dash idle skill_quake")]
    [InlineData("Skill1 100 +Skill1 5 Skill2 30", "idle skill_quake idle skill_rolling_start skill_rolling_middle")]
    [InlineData("Jump 12 Skill1 60", "idle jump jump_fall skill_quake")]
    [InlineData("Jump 12 Skill2 130", "idle jump skill_rolling_start skill_rolling_middle skill_rolling_end idle")]
    [InlineData("Jump 12 Skill1 4 Skill2 140", "idle jump skill_rolling_start skill_rolling_middle skill_rolling_end idle skill_quake")]
    [InlineData("Jump 12 Skill1 2 Attack 80", "idle jump jump_attack_start jump_attack_middle jump_attack_landing idle skill_quake")]
    [InlineData("Skill3 60", "idle")]
    public void A_skill_plays_when_it_may(string script, string expected)
    {
        // The nodes fill the buttons in their order: Skill1 is the quake and Skill2 the rolling
        // blade. Skill3 has nothing behind it, which is why its script stays at "idle".
        using var fight = PracticeFight.InControl(-4, 0, SwordQuake, RollingBlade);
        Assert.Equal(expected, fight.Play(script));
    }

    [Fact]
    public void A_refused_skill_costs_nothing()
    {
        using var fight = PracticeFight.InControl(-4, 0, SwordQuake, Ultimate);
        var skills = fight.Hero.skillController;
        Assert.Equal("idle", fight.Play("Skill2 30"));
        // Still ready means that no cooldown has begun, although the button was pressed.
        Assert.True(skills.GetSkill(1)!.IsReady);
        Assert.False(fight.Hero.isSkill);
        // Pressed in the air the quake only waits, so 5 frames later it is still unused. The 30
        // frames below bring him to the ground, where it starts.
        fight.Play("Jump 12 Skill1 5");
        Assert.True(skills.GetSkill(0)!.IsReady);
        Assert.EndsWith("skill_quake", fight.Play("30"));
    }

    [Fact]
    public void The_button_counts_down_to_the_next_cast()
    {
        using var fight = PracticeFight.InControl(-4, 0, SwordQuake);
        var (skill, button) = (fight.Hero.skillController.GetSkill(0)!, ManagerModeBase.Instance.inputControlUI!.btnSkill[0]);
        fight.Play("Skill1 2");
        Assert.True(button.txtTimeCoolDown.Object.On);
        // Together with the 2 frames above this is one frame short of the cooldown. For 5 s it
        // would be 2 + 297 = 299 of 300 frames, and the next 3 pass the end.
        fight.Play($"{(int)(skill.DataLevel.timeCoolDown * 60) - 3}");
        Assert.False(skill.IsReady);
        fight.Play("3");
        Assert.True(skill.IsReady);
        // The label has to vanish together with the wait, not at some later refresh.
        Assert.False(button.txtTimeCoolDown.Object.On);
    }

    [Fact]
    public void A_rolling_hero_is_steered_at_twice_his_speed_and_nothing_hurts_him()
    {
        using var fight = PracticeFight.InControl(-9, 0, RollingBlade);
        fight.Play("Skill1 2");
        var (from, health) = (fight.X, fight.Hero.stat.health.Hp);
        fight.Play("+Horizontal- 15 -Horizontal-");
        // 15 frames are a quarter of a second, hence 0.25. He rolls to the left, so the start
        // minus the present place is positive. The last argument compares to one decimal.
        Assert.Equal(fight.Hero.stat.moveSpeed.GetFinal() * 2 * 0.25f, from - fight.X, 1);
        // A blow of a million would show at once if the roll did not protect him.
        fight.Strike(1e6f);
        fight.Play("5");
        Assert.Equal(health, fight.Hero.stat.health.Hp);
    }

    /// <summary>Flames and whirl last as long as the skill does, whatever happens below it.</summary>
    [Theory]
    [InlineData(0, RollingBlade, "+Jump 20 Skill1 50", "RollingBlade")]
    [InlineData(1, HammerStorm, "Skill1 60", "HammerStorm")]
    public void What_turns_around_a_hero_goes_with_his_skill(int hero, int node, string script, string effect)
    {
        using var fight = PracticeFight.InControl(-11, hero, node);
        // Looks through everything that hangs below the hero and compares the beginning of the
        // name, so an ending added to a copy's name does no harm.
        bool Seen() => fight.Hero.Object.AllBelow<Motion>().Exists(motion => motion.Object.Name.StartsWith(effect));
        fight.Play(script);
        // In the first row he casts during a jump and has landed by now. The effect must have
        // survived the landing.
        Assert.True(Seen() && fight.Hero.grounded);
        // A freeze breaks the skill off, so its effect has to go long before its usual end.
        fight.Hero.SetFreeze();
        fight.Play("5");
        Assert.False(Seen());
        fight.Hero.EndFreeze();
        // A last use infinitely long ago makes the skill ready at once, without playing through
        // the cooldown.
        fight.Hero.skillController.GetSkill(0)!.UsedTime = double.NegativeInfinity;
        fight.Play("5 -Jump Skill1 50");
        Assert.True(Seen());
        // This time nothing interrupts the skill, and the effect has to leave with its ordinary
        // end.
        fight.Play("100");
        Assert.False(Seen());
    }

    [Fact]
    public void A_freeze_ends_the_skill_and_the_images_behind_the_hero()
    {
        using var fight = PracticeFight.InControl(-4, 0, SlashHit);
        fight.Play("Skill1 10");
        Assert.True(fight.Hero.skeletonGhost!.On);
        // No frame passes between the two calls, so the skill has to be cleaned up by the calls
        // themselves and not by a later update.
        fight.Hero.SetFreeze();
        fight.Hero.EndFreeze();
        Assert.False(fight.Hero.isSkill || fight.Hero.skeletonGhost.On);
        // A hero who still counted as busy would ignore the attack. The clip shows that he obeys
        // again.
        Assert.EndsWith("attack_1", fight.Play("Attack 5"));
    }

    [Fact]
    public void The_fire_dragon_fights_alone_and_goes_back_to_its_pool()
    {
        using var fight = PracticeFight.InControl(-4, 0, FireDragon);
        var from = fight.X;
        // The walk begins 2 frames after the cast, while the summoning clip still runs.
        Assert.Equal("idle skill_summon", fight.Play("Skill1 2 +Horizontal+ 10"));
        Assert.True(fight.X > from + 0.5f, "the hero is free at once");
        // Taken while the dragon is out, because afterwards the same object is asked whether it
        // was hidden or destroyed.
        var dragon = Scenes.Find<SkillFireDragon>()!;
        fight.Play("-Horizontal+ 100");
        Assert.False(dragon.Shown);
        // Hidden but alive is the mark of an object that waits in its pool for the next cast.
        Assert.True(dragon.IsAlive());
    }

    [Fact]
    public void The_lightning_armour_hardens_and_strikes_back_for_eight_seconds()
    {
        using var fight = PracticeFight.InControl(-10, 1, LightningArmour);
        var (hero, dummy) = (fight.Hero, Target());
        fight.Play("Skill1 70");
        Assert.Equal((100, true), (hero.bonusDef, hero.skillController.isSK_SkillActiveSpikeArmor));
        var before = dummy.stat.health.Hp;
        fight.Strike(200);
        var armour = hero.skillController.sk_SkillActiveSpikeArmor!;
        // The answer is a share of the hero's physical damage plus a fixed amount. It doesn't
        // depend on the 200 of the blow.
        Assert.Equal(hero.stat.physicalDamage.GetFinal() * armour.ValuePercent + armour.Value, before - dummy.stat.health.Hp, 1f);
        // Eight seconds are 480 frames. 70 + 400 = 470 still lie inside, and 15 more make 485,
        // when the bonus and the flag have to be gone.
        fight.Play("400");
        Assert.Equal(100, hero.bonusDef);
        fight.Play("15");
        Assert.Equal((0, false), (hero.bonusDef, hero.skillController.isSK_SkillActiveSpikeArmor));
        // The health is read anew, since the dummy has already paid for the first blow.
        before = dummy.stat.health.Hp;
        fight.Strike(200);
        Assert.Equal(before, dummy.stat.health.Hp);
    }

    [Theory]
    [InlineData(0, RollingBlade)]
    [InlineData(0, FireDragon)]
    [InlineData(1, Rampage)]
    public void Between_its_blows_a_skill_leaves_no_garbage(int hero, int node)
    {
        using var fight = PracticeFight.InControl(11, hero, node);
        var skill = fight.Hero.skillController.GetSkill(0)!;
        // A whole cast runs first, so that what is created once, such as pooled objects and
        // compiled methods, is not counted below.
        fight.Play("Skill1 150");
        skill.UsedTime = double.NegativeInfinity;
        fight.Play("Skill1 1");
        List<long> left = [];
        for (var i = 0; i < 80; i++)
        {
            // The counter of the thread only grows, so the difference is what this one frame has
            // allocated.
            var before = GC.GetAllocatedBytesForCurrentThread();
            fight.Game.Frames(1);
            left.Add(GC.GetAllocatedBytesForCurrentThread() - before);
        }
        // This is the median: at index 40 of 80 sorted values a zero means that at least 41 frames
        // allocated nothing. Frames with a blow may allocate, as long as they are fewer than half.
        Assert.Equal(0, left.Order().ElementAt(left.Count / 2));
    }
}
