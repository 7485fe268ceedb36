/// <summary>
/// Checks the health of heroes and monsters: its start value, its rounded share, what a changing
/// maximum does to it, and death. Each test builds a Battlefield, takes fighters from it and works
/// on stat.health, with Minus as the way to wound. Where time matters, as for a weakness or the
/// rescue, battle.Game.Run moves the clock. Fighters have 1000 health here unless a test says
/// otherwise.
/// </summary>
public class HealthTests
{
    [Theory]
    [InlineData(TypeMode.PVEMode, 1000)]
    [InlineData(TypeMode.PVPMode, 5000)]
    [InlineData(TypeMode.AutoDuelMode, 5000)]
    public void A_hero_starts_full_and_with_more_health_against_heroes(TypeMode mode, float expected)
    {
        using var battle = new Battlefield(mode);
        var health = battle.Hero(health: 1000).stat.health;
        Assert.Equal((expected, expected), (health.Hp, health.GetFinal()));
    }

    [Theory]
    [InlineData(333, 1000, 0.34f)]
    [InlineData(300, 1000, 0.3f)]
    [InlineData(1, 1000, 0.01f)]
    [InlineData(0, 1000, 0)]
    [InlineData(0, 0, 0)]
    public void The_share_is_rounded_up_to_hundredths(float left, float maximum, float share)
    {
        // A living fighter never shows 0: 1 of 1000 still gives 0.01. An exact 0.3 must not slip
        // to 0.31, and a maximum of 0 gives 0 instead of a division by zero.
        using var battle = new Battlefield();
        var monster = battle.Monster(health: maximum);
        monster.stat.health.Hp = left;
        Assert.Equal(share, monster.stat.health.GetPercent());
    }

    [Fact]
    public void A_higher_maximum_lifts_the_health_and_a_lower_one_leaves_it()
    {
        using var battle = new Battlefield();
        var health = battle.Hero().stat.health;
        health.Hp = 600;
        var bonus = new Bonus(0, 0.2f, 0);
        health.AddBonus(bonus);
        // The fifth that is added to the maximum, 200, is added to the health too: 600 becomes
        // 800. Taking it away leaves 800, which still fits under 1000.
        Assert.Equal((800, 1200), (health.Hp, health.GetFinal()));
        health.RemoveBonus(bonus);
        Assert.Equal((800, 1000), (health.Hp, health.GetFinal()));
    }

    /// <summary>Another hero's blow takes two fifths of the maximum for some seconds. Only the wounds stay.</summary>
    [Theory]
    [InlineData(1000)]
    [InlineData(1000, 100f)]
    [InlineData(1000, 100f, 300f)]
    [InlineData(300, 50f)]
    public void The_end_of_a_weakness_heals_no_wounds(float before, params float[] wounds)
    {
        using var battle = new Battlefield();
        var (striker, struck) = (battle.Hero(), battle.Hero());
        struck.stat.health.Hp = before;
        // Two fifths less leave a maximum of 600 for 5 seconds. With wounds of 100 and 300, a hero
        // who had 1000 must end with 600 of 1000.
        striker.statPlayer.maskOfEnvy.SetTimeReduceHealth(5, new(0, -0.4f, 0));
        striker.statPlayer.maskOfEnvy.OnAttackEnemy(struck);
        foreach (var wound in wounds) struck.stat.health.Minus(wound);
        Assert.Equal(600, struck.stat.health.GetFinal());
        battle.Game.Run(5.1);
        Assert.Equal((before - wounds.Sum(), 1000), (struck.stat.health.Hp, struck.stat.health.GetFinal()));
    }

    [Fact]
    public void A_higher_maximum_wakes_no_dead_hero()
    {
        using var battle = new Battlefield();
        var health = battle.Hero().stat.health;
        health.Minus(2000);
        health.AddBonus(new(100, 0, 0));
        Assert.Equal(0, health.Hp);
    }

    [Fact]
    public void The_dead_take_no_more_damage()
    {
        using var battle = new Battlefield();
        var monster = battle.Monster();
        monster.stat.health.Minus(1500);
        Assert.Equal((0, true), (monster.stat.health.Hp, monster.isDead));
        // Set back by hand, so that a second death would show. At 0 health, Minus must not cause
        // one.
        monster.isDead = false;
        monster.stat.health.Minus(1);
        Assert.False(monster.isDead);
    }

    [Theory]
    [InlineData(1, 3, true)]
    [InlineData(1, 0, false)]
    [InlineData(0, 3, false)]
    public void The_rescue_saves_one_hero_once(int heroId, float seconds, bool saved)
    {
        using var battle = new Battlefield();
        var hero = battle.Hero();
        hero.id = heroId;
        var rescue = hero.statPlayer.healthInvincialTime;
        if (seconds > 0) rescue.Time = seconds;
        rescue.addDamage = new(50, 0, 0);
        // Not the same as Time: Time is how long the rescue runs, 3 seconds, and time how long its
        // extra damage lasts, 1 second.
        rescue.time = 1;

        hero.stat.health.Minus(2000);
        // Only hero 1 with a running time is saved, and goes on with 300 of his 1000 health.
        Assert.Equal((saved ? 300 : 0, !saved, saved), (hero.stat.health.Hp, hero.isDead, rescue.IsRunning));
        Assert.Equal(saved ? 150 : 100, hero.stat.physicalDamage.FinalValue);
        if (!saved) return;
        battle.Game.Run(1.1);
        Assert.Equal(100, hero.stat.physicalDamage.FinalValue);
        battle.Game.Run(2);
        Assert.False(rescue.Enable || rescue.IsRunning);
        // The rescue is used up, so the same blow now kills.
        hero.stat.health.Minus(2000);
        Assert.True(hero.isDead);
    }
}
