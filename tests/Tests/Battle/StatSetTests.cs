/// <summary>
/// Checks how the stats of heroes, monsters and pets are built from level data and then changed by
/// difficulty, bonuses, survival growth and the game clock. Each test opens its own battle or
/// practice fight, disposed when the test ends, and reads results from the stat objects of the
/// fighters in it. Monster tests pass through Load, which applies the shared Row and Harder, so the
/// expected numbers there derive from those two constants and change with them.
/// </summary>
public class StatSetTests
{
    static readonly DataLevel Row = new(0, attack: 50, def: 10, hpMax: 200, crit: 1.5f, critRate: 0.1f, speedAttack: 1, speed: 2, default, reduceMagic: 0.2f);
    /// <summary>
    /// Every factor here multiplies its Row value except moveSpeed, which is added: health is 200 *
    /// 2 = 400, but pace is 2 + 0.5 = 2.5.
    /// </summary>
    static readonly DataGameDifficult Harder = new() { hp = 2, damage = 1.5f, def = 3, moveSpeed = 0.5f, attackSpeed = 1.2f, critDamage = 1.1f, critRate = 2 };

    /// <summary>
    /// Fills the stat object the monster already holds and returns that same object, so later
    /// changes reach the monster. Current health stays at 0 until SetFullHp is called.
    /// </summary>
    static StatEnemyController Load(EnemyController monster)
    {
        var stat = (StatEnemyController)monster.stat;
        stat.InitStats(Row, Harder);
        return stat;
    }

    [Fact]
    public void Difficulty_scales_a_monster_and_adds_to_its_pace()
    {
        using var battle = new Battlefield();
        var stat = Load(battle.Monster());
        Assert.Equal((400, 75, 30), (stat.health.GetFinal(), stat.physicalDamage.GetFinal(), stat.physicalDefense.FinalValue));
        Assert.InRange(stat.moveSpeed.GetFinal(), 2.3f, 2.7f);
        Assert.Equal([1.2f, 1.65f, 0.2f, 0.2f],
            [stat.attackSpeed.FinalValue, MathF.Round(stat.critical.FinalValue, 4), stat.criticalRate.FinalValue, stat.magicResistance.FinalValue]);
        Assert.Equal(0, stat.health.Hp);
        stat.SetFullHp();
        Assert.Equal(400, stat.health.Hp);
    }

    [Fact]
    public void A_special_monster_multiplies_its_bases_and_its_chance()
    {
        using var battle = new Battlefield();
        var factors = ObjectDataManager.Instance.dataSpecialEnemy;
        var monster = battle.Monster();
        // The flag and the hero's bonus must both be in place before Load, because the stats are
        // worked out there.
        monster.isSpecial = true;
        battle.Hero().statPlayer.reduceAttackEnemyInit.AddBonus(new(0, -0.1f, 0));
        var stat = Load(monster);
        Assert.Equal(400 * factors.specialHp, stat.health.GetFinal(), 2);
        // 67.5 is 50 * 1.5 for difficulty, less the hero's 10%; the special factor then multiplies
        // that.
        Assert.Equal(67.5f * factors.specialAttack, stat.physicalDamage.GetFinal(), 2);
        Assert.Equal(0.2f * factors.specialCritRate, stat.criticalRate.FinalValue, 4);
    }

    [Fact]
    public void No_weakness_makes_a_monster_impossible_to_kill()
    {
        using var battle = new Battlefield();
        var monster = battle.Monster();
        var stat = Load(monster);
        // Taking away 100% would scale health to nothing, yet a hit of 5 must still register as a
        // death.
        stat.NeftStats(-1);
        stat.SetFullHp();
        stat.health.Minus(5);
        Assert.True(monster.isDead);
    }

    [Fact]
    public void Heroes_weaken_the_monsters_that_enter()
    {
        using var battle = new Battlefield();
        battle.Hero().statPlayer.reduceAttackEnemyInit.AddBonus(new(0, -0.1f, 0));
        Assert.Equal(67.5f, Load(battle.Monster()).physicalDamage.GetFinal(), 3);
    }

    [Fact]
    public void A_part_starts_with_what_the_whole_has_now()
    {
        using var battle = new Battlefield();
        var whole = Load(battle.Monster());
        whole.NeftStats(-0.3f);
        var part = (StatEnemyController)battle.Monster().stat;
        part.InitStats(whole);
        // Changing the whole after the copy shows that the part keeps its own numbers: 400 * 0.7 =
        // 280 and 75 * 0.7 = 52.5.
        whole.health.BaseValue = 1;
        Assert.Equal((280, 52.5f), (part.health.GetFinal(), part.physicalDamage.GetFinal()));
    }

    [Fact]
    public void Survival_monsters_grow_and_arrive_in_full_health()
    {
        using var battle = new Battlefield();
        var stat = Load(battle.Monster());
        // Growth is the per-step amount times 3, added to the scaled bases: 75 + 5 * 3 = 90, 30 +
        // 2 * 3 = 36, 400 + 40 * 3 = 520. Current health is filled without a SetFullHp call.
        stat.UpdateSurvivalInfo(5, 2, 40, 3);
        Assert.Equal(
            "attack 90, defence 36, health 520 of 520",
            $"attack {stat.physicalDamage.BaseValue}, defence {stat.physicalDefense.BaseValue}, health {stat.health.Hp} of {stat.health.BaseValue}");
    }

    [Fact]
    public void A_pet_strikes_with_a_share_of_its_heros_damage()
    {
        using var battle = new Battlefield();
        var pet = battle.Monster();
        var stat = new StatPetController(pet, battle.Hero(damage: 200));
        // A pet's attack value is a fraction of the hero's damage, so 0.3 of 200 gives 60.
        stat.InitStats(new(0, 0.3f, 0, 0, 1.5f, 0, 1, 3, default, 0), 1);
        Assert.Equal(60, stat.physicalDamage.GetFinal(), 3);
    }

    [Fact]
    public void Timed_bonuses_end_by_the_clock_and_with_their_set()
    {
        using var battle = new Battlefield();
        var hero = battle.Hero();
        // Keeps hold of this set's attribute, since hero.stat is replaced below and the last check
        // must still read the old one.
        var damage = hero.stat.physicalDamage;
        var (burst, stack) = (new Bonus(50, 0, 0), new TimeStackBonus(10, 3, 5, 0));
        damage.AddBonus(burst);
        burst.StartTimer(damage, 2);
        damage.AddBonus(stack);
        stack.Run();
        battle.Game.Run(1.9);
        Assert.Equal(150, damage.FinalValue);
        // At 2.1 seconds the 2-second burst has gone and the stack has added nothing yet; by 20.1
        // it has added 10.
        battle.Game.Run(0.2);
        Assert.Equal(100, damage.FinalValue);
        battle.Game.Run(18);
        Assert.Equal(110, damage.FinalValue);

        var counter = new StackBonusPlayerEnemy(5, 1, 0);
        damage.AddBonus(counter);
        var monster = battle.Monster();
        monster.PostEvent(EventID.PlayerAttackNormalEnemy, monster);
        Assert.Equal(111, damage.FinalValue);
        // Replacing the set must detach its bonuses: neither another hit event nor 30 more seconds
        // may move the old value from 111.
        hero.stat = new StatPlayerController(hero);
        monster.PostEvent(EventID.PlayerAttackNormalEnemy, monster);
        battle.Game.Run(30);
        Assert.Equal(111, damage.FinalValue);
    }

    [Theory]
    [InlineData(1, 23)]
    [InlineData(3, 69)]
    public void A_ratio_of_the_battle_multiplies_what_a_kill_pays(int ratio, int expected)
    {
        using var battle = new Battlefield();
        battle.Manager.ratioGold = battle.Manager.ratioExp = ratio;
        var stat = battle.Hero().statPlayer;
        // GetFinal returns the whole gold amount, while GetFinalExp returns only the extra, hence
        // the added 23: at ratio 3 that is 23 + 46 = 69.
        Assert.Equal((expected, expected), (stat.addGoldDrop.GetFinal(23), 23 + stat.addExpRecieve.GetFinalExp(23)));
    }

    [Fact]
    public void Every_bonus_of_a_set_can_run_out()
    {
        using var battle = new Battlefield();
        // Reflection picks up any public Attribute property added later; one whose Holder differs
        // from its set's fails under its own name.
        foreach (var stat in (StatController[])[battle.Hero().stat, battle.Monster().stat])
            foreach (var property in stat.GetType().GetProperties())
                if (property.GetValue(stat) is Game.Attribute attribute)
                    Assert.True(attribute.Holder == stat.Holder, property.Name);
    }

    [Fact]
    public void However_slow_a_hero_is_made_his_blows_end()
    {
        using var fight = PracticeFight.InControl();
        // A rate of -1 cancels the whole attack speed, so the closing idle proves that the blow
        // still finishes.
        fight.Hero.stat.attackSpeed.AddBonus(new(0, -1, 0));
        Assert.Equal("idle attack_1 idle", fight.Play("1 Attack 150"));
    }
}
