using Content;

/// What the builder of fighters promises to each monster.
public class FighterTests
{
    [Theory]
    [InlineData(1.5f, true)]
    [InlineData(0.8f, false)]
    public void A_monster_strikes_as_far_as_it_reaches(float reach, bool hit)
    {
        using var fight = PracticeFight.InControl(-5);
        var ogre = new EnemyController { CanHurt = true };
        var monster = Fighters.Monster(ogre, "tuskling", height: 2.1f, reach: reach).At(-3.6f, fight.Hero.positionY);
        SceneObject.Make(monster, null, copy => ogre = copy.Get<EnemyController>()!);
        ogre.stat = new StatEnemyController(ogre) { physicalDamage = new(100, 0), critical = new(1, 0), criticalRate = new(0) };
        var health = fight.Hero.stat.health.Hp;

        ogre.ShowHitBox(true);
        ogre.skeletonAnimation!.Play(1, "attack_1");
        fight.Play("3");
        Assert.Equal(health, fight.Hero.stat.health.Hp);
        fight.Play("10");

        Assert.Equal(hit, fight.Hero.stat.health.Hp < health);
    }

    [Fact]
    public void Nothing_of_an_earlier_life_comes_back_from_the_pool()
    {
        using var battle = new Battlefield();
        var template = Fighters.Monster(new EnemyController { CanHurt = true }, "brute", reach: 1);
        var ogre = SmartPool.Spawn(template, default).Get<EnemyController>()!;
        battle.Game.Frames(2);
        ogre.GetHurtColor();
        ogre.CanHurt = true;
        ogre.Stun(9);
        ogre.ChangeSpeedInDuration(0.5f, 9);
        ogre.ShowHitBox(true);
        SmartPool.Despawn(ogre.Object);

        Assert.Same(ogre.Object, SmartPool.Spawn(template, default));
        Assert.True(ogre is { isStun: false, speedEffect: 1, rootCollider.On: false, skeletonAnimation.FillShare: 0 });
        Assert.False(ogre.Object.Child("Stun")!.On);
    }
}
