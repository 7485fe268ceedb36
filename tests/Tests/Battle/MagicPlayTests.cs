/// The king with the ring blade on the practice ground, with his real clips and reaches.
public class MagicPlayTests
{
    const int MeteorFalls = 1, PiercingSky = 4, BloodSacrifice = 5, RegalPresence = 10, PriceOfPower = 11;

    [Theory]
    [InlineData(5, MeteorFalls, -3, 1)]
    [InlineData(5, PiercingSky, -4, 1)]
    [InlineData(5, BloodSacrifice, 3, 1)]
    [InlineData(5, RegalPresence, 6, 1)]
    [InlineData(5, PriceOfPower, 2, 1)]
    public void A_skill_lands_its_hits_and_gives_the_hero_back(int hero, int node, float from, int expected)
    {
        using var fight = PracticeFight.InControl(0, hero, node);
        var dummy = fight.Target(out var hits);
        fight.Hero.SetPosition(fight.Hero.Object.ScenePlace with { X = dummy.positionX + from });
        fight.Play("Skill1 240");
        Assert.Equal(expected, hits());
        Assert.False(fight.Hero.isSkill || fight.Hero.isAttack || fight.Hero.rootCollider!.On);
        Assert.True(fight.Strikes());
    }

    /// Whoever the rock or his presence throws down stays dazed for a while; other skills don't daze.
    [Theory]
    [InlineData(MeteorFalls, true)]
    [InlineData(PiercingSky, false)]
    [InlineData(RegalPresence, true)]
    public void Some_skills_daze(int node, bool expected)
    {
        using var fight = PracticeFight.InControl(0, 5, node);
        var dummy = fight.Target(out _);
        fight.Hero.SetPosition(fight.Hero.Object.ScenePlace with { X = dummy.positionX - 2 });
        fight.Play("Skill1 50");
        Assert.Equal(expected, dummy.isStun);
    }

    [Theory]
    [InlineData(10, 9)]
    [InlineData(1, 0)]
    public void A_sacrifice_never_kills_him(float health, float paid)
    {
        using var fight = PracticeFight.InControl(-4, 5, BloodSacrifice);
        var own = fight.Hero.stat.health;
        own.Hp = health;
        fight.Play("Skill1 1");
        Assert.Equal(health - paid, own.Hp);
        Assert.Equal(fight.Hero.skillController.GetSkill(0)!.DataLevel.Attack + paid, fight.Hero.attackMagic, 0.01f);
    }

    [Fact]
    public void Power_lasts_its_time_and_ends_with_him()
    {
        using var fight = PracticeFight.InControl(-4, 5, PriceOfPower);
        var hero = fight.Hero;
        SceneObject? Flames() => hero.transformPosAnim.Children.FirstOrDefault(part => part.Name.StartsWith("PowerFlames"));
        var (attack, row) = (hero.stat.physicalDamage.GetFinal(), hero.skillController.GetSkill(0)!.DataLevel);
        fight.Play("Skill1 60");
        Assert.Equal(attack * row.buffAttack, hero.bonusAttackFromSkill, 0.01f);
        Assert.True(Flames()!.On && hero.bonusSpeedAtk > 0);
        fight.Play($"{(int)(row.duration * 60)}");
        Assert.False(Flames()!.On || hero.bonusAttackFromSkill != 0 || hero.bonusSpeedAtk != 0);
        fight.Play("900 Skill1 60");
        Assert.True(Flames()!.On);
        hero.stat.health.Minus(1e9f);
        fight.Play("2");
        Assert.False(Flames()!.On || hero.bonusAttackFromSkill != 0 || hero.bonusSpeedAtk != 0);
    }

    /// He leaves images behind, and stays where the lunge has brought him.
    [Fact]
    public void The_lunge_carries_him_on()
    {
        using var fight = PracticeFight.InControl(-6, 5);
        fight.Hero.skeletonAnimation!.Play(1, "attack_f");
        fight.Play("10");
        Assert.True(fight.Hero.skeletonGhost!.On);
        fight.Play("40");
        Assert.False(fight.Hero.skeletonGhost!.On);
        Assert.Equal(-4.8f, fight.X, 0.1f);
    }
}
