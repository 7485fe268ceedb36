/*
 * Checks fighters from Fighters.Monster in running fights: how far a blow reaches, what a pooled
 * fighter keeps of its earlier life, and whether a thrown missile hits and then leaves the scene.
 * Two tests stand on a PracticeFight and step it with Play, the pool test on a bare Battlefield.
 * Each turns its template into a live object first, with SceneObject.Make or SmartPool.Spawn, and
 * works on the controller of that copy.
 */
using Content;

/// <summary>What the builder of fighters promises to each monster.</summary>
public class FighterTests
{
    [Theory]
    [InlineData(1.5f, true)]
    [InlineData(0.8f, false)]
    public void A_monster_strikes_as_far_as_it_reaches(float reach, bool hit)
    {
        using var fight = PracticeFight.InControl(-5);
        var ogre = new EnemyController { CanHurt = true };
        // The hero stands at -5, so 1.4 lie between them: a reach of 1.5 gets to him, one of 0.8
        // does not.
        var monster = Fighters.Monster(ogre, "tuskling", height: 2.1f, reach: reach).At(-3.6f, fight.Hero.positionY);
        // The callback swaps ogre for the copy's controller. Without it, the stats and the blow
        // below would go to the template.
        SceneObject.Make(monster, null, copy => ogre = copy.Get<EnemyController>()!);
        ogre.stat = new StatEnemyController(ogre) { physicalDamage = new(100, 0), critical = new(1, 0), criticalRate = new(0) };
        var health = fight.Hero.stat.health.Hp;

        ogre.ShowHitBox(true);
        ogre.skeletonAnimation!.Play(1, "attack_1");
        fight.Play("3");
        // The swing has only begun, so even the long reach may not have hurt him yet.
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
        ogre.SetAnimatorGetHurt();
        ogre.CanHurt = true;
        // Nine seconds outlast the few calls up to Despawn, so stun and slowdown are still running
        // when the ogre goes into the pool.
        ogre.Stun(9);
        ogre.ChangeSpeedInDuration(0.5f, 9);
        ogre.ShowHitBox(true);
        SmartPool.Despawn(ogre.Object);

        // Without this, a fresh copy would pass the checks below and prove nothing about the pool.
        Assert.Same(ogre.Object, SmartPool.Spawn(template, default));
        Assert.True(ogre is { isStun: false, speedEffect: 1, rootCollider.On: false, skeletonAnimation.FillShare: 0, animGetHurt.Object.On: false });
        Assert.False(ogre.Object.Child("Stun")!.On);
    }

    [Theory]
    [InlineData(3, false)]
    [InlineData(5, false)]
    [InlineData(8, false)]
    [InlineData(3, true)]
    [InlineData(6, true)]
    [InlineData(9, true)]
    public void What_a_shooter_throws_comes_down_on_the_hero(float distance, bool straight)
    {
        using var fight = PracticeFight.InControl(-5);
        var thorn = Fighters.Missile("thorn", 60, straight);
        var rules = new EnemyController { typeAttack = TypeAttack.Shoot, bullet = thorn };
        var bush = SceneObject.Make(Fighters.Monster(rules, "dummy", height: 1.4f), null, copy => copy.Place = new(distance - 5, fight.Hero.positionY, 0)).Get<EnemyController>()!;
        bush.stat = new StatEnemyController(bush) { physicalDamage = new(100, 0), critical = new(1, 0), criticalRate = new(0) };
        fight.Play("2");
        var health = fight.Hero.stat.health.Hp;

        bush.ShootAttackEleva(fight.Hero.PosTargetAttack);
        fight.Play("150");

        Assert.True(fight.Hero.stat.health.Hp < health);
        // The missile has to be gone after its hit, not only to have struck.
        Assert.Null(Scenes.Find<ArrowController>());
    }
}
