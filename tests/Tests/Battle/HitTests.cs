/// <summary>
/// Checks what TakeDamageCharacter does with a hit: how defence, resistances and factors follow one
/// another, and who hears of it and heals. Hit builds a DamageAttack by hand, so most tests have
/// exact numbers, and a Battlefield supplies the fighters, who start with 1000 health unless told
/// otherwise. The last two tests take their hits from GetDamage instead, to check the spread of
/// damage, the share of critical hits and the memory used.
/// </summary>
public class HitTests
{
    const float Close = 0.01f;

    /// <summary>
    /// A crit above zero also marks the hit as critical, so the two can't contradict each other.
    /// </summary>
    static DamageAttack Hit(float damage, float crit = 0, bool skill = false, float desolator = 0, float factor = 1) => new()
    {
        damage = damage, crit = crit, isCrit = crit > 0, isSkill = skill, desolatorValue = desolator, reduceDamage = factor, canHurt = true,
    };

    /// <summary>
    /// A defence of 150 leaves 1 - 150 / 352.5 = 0.5745 of the damage, so 100 becomes 57.45, and a
    /// critical factor of 2 makes it 114.89. A hit of 0.3 is raised to 1, the least that is lost.
    /// </summary>
    [Theory]
    [InlineData(100, 0, 0, 100)]
    [InlineData(100, 150, 0, 57.45f)]
    [InlineData(100, 150, 2, 114.89f)]
    [InlineData(0.3f, 0, 0, 1)]
    public void Defence_comes_before_the_critical_factor_on_a_monster(float damage, float defence, float crit, float lost)
    {
        using var battle = new Battlefield();
        var monster = battle.Monster(defence: defence);
        monster.TakeDamageCharacter(Hit(damage, crit));
        Assert.Equal(1000 - lost, monster.stat.health.Hp, Close);
    }

    [Fact]
    public void Extra_damage_passes_the_defence_but_not_the_attackers_own_factor()
    {
        using var battle = new Battlefield();
        var monster = battle.Monster(defence: 150);
        monster.TakeDamageCharacter(Hit(100, desolator: 20, factor: 0.5f));
        // The extra 20 is added after the defence and before the factor: (57.447 + 20) / 2 =
        // 38.72.
        Assert.Equal(1000 - (57.447f + 20) / 2, monster.stat.health.Hp, Close);
    }

    [Fact]
    public void A_skill_meets_magic_resistance_alone()
    {
        using var battle = new Battlefield();
        BaseCharacterController[] victims = [battle.Monster(defence: 500), battle.Hero(defence: 500)];
        foreach (var victim in victims)
        {
            victim.stat.magicResistance = new(0.3f);
            victim.bonusDef = 50;
            // Defence, bonusDef and even a factor of 0 are passed over. What remains is 100 * (1 -
            // 0.3) = 70, for monster and hero alike.
            victim.TakeDamageCharacter(Hit(100, factor: 0, skill: true));
            Assert.Equal(930, victim.stat.health.Hp, Close);
        }
    }

    /// <summary>Each row switches one more reduction on.</summary>
    [Theory]
    [InlineData(0, 100 - 10)]
    [InlineData(1, 90 * (1 - 150 / 352.5f))]
    [InlineData(2, 90 * (1 - 150 / 352.5f) + 20)]
    [InlineData(3, (90 * (1 - 150 / 352.5f) + 20) / 2)]
    [InlineData(4, (90 * (1 - 150 / 352.5f) + 20) / 2 * 1.5f)]
    [InlineData(5, ((90 * (1 - 150 / 352.5f) + 20) / 2 * 1.5f - 5) * 0.8f)]
    [InlineData(6, ((90 * (1 - 150 / 352.5f) + 20) / 2 * 1.5f - 5) * 0.8f - 10)]
    [InlineData(7, (((90 * (1 - 150 / 352.5f) + 20) / 2 * 1.5f - 5) * 0.8f - 10) / 2)]
    public void Reductions_of_a_hero_work_in_their_order(int steps, float lost)
    {
        // With all seven steps 100 falls to 90 by bonusDef, to 51.70 by defence, rises to 71.70 by
        // the extra damage, then 35.85 by the factor, 53.78 by the critical hit, 39.02 by
        // resistance, 29.02 by the block and 14.51 by the dodge. Swapping two steps, such as the
        // flat 5 and the 20 percent, would change the sum.
        using var battle = new Battlefield();
        var hero = battle.Hero(defence: steps >= 1 ? 150 : 0);
        hero.bonusDef = 10;
        var hit = Hit(100, steps >= 4 ? 2 : 0, desolator: steps >= 2 ? 20 : 0, factor: steps >= 3 ? 0.5f : 1);
        // Set in each row but felt from step 4 on, where it brings the critical factor from 2 down
        // to 1.5.
        hero.statPlayer.critResistance.AddBonus(new(0.5f, 0, 0));
        if (steps >= 5) hero.statPlayer.physicalResistance.AddBonus(new(5, 0.2f, 0));
        if (steps >= 6) hero.statPlayer.blockDamage = new Shaper(damage => damage - 10);
        if (steps >= 7) hero.statPlayer.dodgeAttack = new Shaper(damage => damage / 2);
        hero.TakeDamageCharacter(hit);
        Assert.Equal(1000 - lost, hero.stat.health.Hp, Close);
    }

    /// <summary>
    /// Puts a plain function in the place of a block or a dodge; its input is the damage left at
    /// that point.
    /// </summary>
    sealed class Shaper(Func<float, float> shape) : FinalValue
    {
        public float GetFinal(float input = 0) => shape(input);
    }

    [Fact]
    public void Only_shots_meet_the_resistance_against_them()
    {
        using var battle = new Battlefield();
        var (hero, attacker) = (battle.Hero(), battle.Monster());
        hero.statPlayer.physicalResistance.SetRangerResistance(new(0, 0.5f, 0));
        var hit = Hit(100) with { characterController = attacker };
        hero.TakeDamageCharacter(hit);
        Assert.Equal(900, hero.stat.health.Hp, Close);
        // The hit refers to the attacker and doesn't hold his type, so the same hit now counts as
        // a shot and loses half.
        attacker.typeAttack = TypeAttack.Shoot;
        hero.TakeDamageCharacter(hit);
        Assert.Equal(850, hero.stat.health.Hp, Close);
    }

    [Fact]
    public void Magic_armour_heals_by_chance_before_the_hit_lands()
    {
        using var battle = new Battlefield();
        var hero = battle.Hero();
        hero.statPlayer.health.Hp = 500;
        // A chance of 1 makes the healing certain: 5 plus a tenth of the 100 damage gives 15. The
        // second hit is marked as passing the armour, so 415 falls by the full 100.
        hero.statPlayer.magicArmor.Learn(1, new(5, 0.1f, 0));
        hero.TakeDamageCharacter(Hit(100));
        Assert.Equal(500 + 15 - 100, hero.stat.health.Hp, Close);
        hero.TakeDamageCharacter(Hit(100) with { isMagicArmorResist = true });
        Assert.Equal(315, hero.stat.health.Hp, Close);
    }

    [Fact]
    public void A_hit_that_cannot_hurt_only_startles()
    {
        using var battle = new Battlefield();
        var monster = battle.Monster();
        monster.conToChangeMode2 = true;
        monster.TakeDamageCharacter(Hit(100) with { canHurt = false });
        // Health stays whole, but the hit is counted.
        Assert.Equal((1000, 1), (monster.stat.health.Hp, monster.countHit));
    }

    [Fact]
    public void A_part_passes_its_hits_on_while_the_whole_lives()
    {
        using var battle = new Battlefield();
        var (whole, part) = (battle.Monster(health: 100), battle.Monster());
        part.isChild = true;
        part.controlerParent = whole;
        part.TakeDamageCharacter(Hit(150));
        // The whole has 100 health and takes 150; the 50 left over don't come back to the part.
        // From the next hit on the part pays with its own health.
        Assert.Equal((0, true, 1000), (whole.stat.health.Hp, whole.isDead, part.stat.health.Hp));
        part.TakeDamageCharacter(Hit(150));
        Assert.Equal(850, part.stat.health.Hp);
    }

    /// <summary>Items act on the hit before health falls; then the victim hears of it, then the attacker.</summary>
    [Fact]
    public void Both_sides_hear_of_a_hit_in_order()
    {
        using var battle = new Battlefield();
        var (hero, rival, monster) = (battle.Hero(), battle.Hero(), battle.Monster());
        // Below the full 1000, so that there is room for the healing to show.
        hero.stat.health.Hp = rival.stat.health.Hp = 500;
        hero.statPlayer.playerHealth.ValueWhenAttack = Unit(3);
        rival.statPlayer.playerHealth.ValueWhenBeAttacked = Unit(7);
        var story = "";
        var bus = EventDispatcher.Instance;
        bus.When<EnemyController>(EventID.PlayerAttackNormalEnemy, struck => story += $"items at {struck.stat.health.Hp}, ");
        bus.When<PlayerHealth>(EventID.ChangeHP, health => story += $"{(health.Hero == hero ? "hero" : "rival")} {health.Hp}, ");
        monster.stat.health.OnChange.Add(share => story += $"monster {share}, ");

        monster.TakeDamageCharacter(Hit(100) with { characterController = hero });
        // The items still see 1000, so their event comes before the loss. The monster then reports
        // 0.9 of its health, and last the hero gains his 3.
        Assert.Equal("items at 1000, monster 0.9, hero 503, ", story);
        story = "";
        rival.TakeDamageCharacter(Hit(100) with { characterController = hero });
        // The victim loses 100 and regains 7 before the attacker gets his 3.
        Assert.Equal("rival 400, rival 407, hero 506, ", story);
        story = "";
        monster.TakeDamageCharacter(Hit(100, skill: true) with { characterController = hero });
        // A skill doesn't raise the event for normal attacks, so the items are missing, yet the
        // hero is healed.
        Assert.Equal("monster 0.8, hero 509, ", story);
    }

    static HealthUnit Unit(float heal)
    {
        var unit = new HealthUnit();
        unit.AddBonus(new(heal, 0, 0));
        return unit;
    }

    [Fact]
    public void A_deadly_hit_heals_nobody_back()
    {
        using var battle = new Battlefield();
        var hero = battle.Hero(health: 50);
        hero.statPlayer.playerHealth.ValueWhenBeAttacked = Unit(7);
        hero.TakeDamageCharacter(Hit(100));
        // Healing after the blow would leave him dead with 7 health.
        Assert.Equal((0, true), (hero.stat.health.Hp, hero.isDead));
    }

    /// <summary>A hit may set off another one on the same victim: the first goes on with its own numbers.</summary>
    [Fact]
    public void A_hit_within_a_hit_leaves_it_alone()
    {
        using var battle = new Battlefield();
        var (hero, monster) = (battle.Hero(), battle.Monster());
        var nested = false;
        EventDispatcher.Instance.When(EventID.PlayerAttackNormalEnemy, () =>
        {
            // Lets the inner hit happen once, so that it can't set off itself without end.
            if (nested) return;
            nested = true;
            monster.TakeDamageCharacter(Hit(5));
        });
        monster.TakeDamageCharacter(Hit(100, 2) with { characterController = hero });
        // The outer hit keeps its 100 and its factor of 2. Had the inner one overwritten them, the
        // loss would differ from 5 + 200.
        Assert.Equal(1000 - 5 - 200, monster.stat.health.Hp);
    }

    [Fact]
    public void Hits_vary_by_a_little_and_are_critical_by_chance()
    {
        using var battle = new Battlefield();
        var (calm, wild) = (battle.Hero(), battle.Hero(crit: 1.5f, critRate: 0.25f));
        var damages = new SortedSet<float>();
        var crits = 0;
        for (var i = 0; i < 1000; i++)
        {
            damages.Add(calm.GetDamage(0).damage);
            if (wild.GetDamage(0) is { isCrit: true, crit: 1.5f }) crits++;
        }
        // The set keeps distinct values in order, so this proves both the bounds and that the
        // damage comes in whole numbers.
        Assert.Equal([98, 99, 100, 101], damages);
        // About 250 are expected. The 50 allowed to either side are more than three times the
        // standard deviation of 13.7, so chance will rarely break this.
        Assert.InRange(crits, 200, 300);
    }

    [Fact]
    public void Hits_make_no_garbage()
    {
        using var battle = new Battlefield();
        var (hero, monster) = (battle.Hero(health: 1e9f, critRate: 0.5f), battle.Monster(health: 1e9f, critRate: 0.5f));
        // A first round lets whatever is created once come into being before the measuring. The
        // huge health keeps both alive through it, and a critical rate of one half sends hits down
        // both ways.
        Exchange(10);
        Assert.Equal(0, Garbage.Of(() => Exchange(1000)));

        void Exchange(int blows)
        {
            for (var i = 0; i < blows; i++)
            {
                monster.TakeDamageCharacter(hero.GetDamage(0) with { characterController = hero });
                hero.TakeDamageCharacter(monster.GetDamage(0) with { characterController = monster });
            }
        }
    }
}
