/// <summary>
/// Fires bullets across the practice ground and checks how many monsters feel them and where the
/// bullet ends. Fire builds a template, spawns it through SmartPool, and then gives the copy its
/// hero, its aim and its damage. The tests let time pass with fight.Play, whose numbers are frames,
/// 60 to a second. Fate reduces the bullet to one word, which the theory compares for a shot ahead
/// and a shot at the ground.
/// </summary>
public class ShotTests
{
    /// <summary>A shot through the practice ground, from behind the hero who fires it.</summary>
    static SceneObject Fire(PracticeFight fight, BulletMovement shot, Vector2 aim)
    {
        var hero = fight.Hero;
        shot.speed = 12;
        shot.lifeTime = 0.8f;
        var template = new SceneObject("Shot") { Tag = PlayerController.TagPlayerAttack }
            .With(new Body { Led = true }, new CircleShape { Trigger = true, Radius = 0.1f }, new ShooterDamageController(), shot);
        ((ShotMovement)shot).damageController = template.Get<ShooterDamageController>()!;
        var fired = SmartPool.Spawn(template, new(hero.positionX - 1, hero.positionY + 1, 0));
        fired.Get<BulletMovement>()!.SetController(hero);
        // Move takes a point, not a direction, so the aim is added to the place: (1, 0) flies
        // ahead, (0, -1) straight down.
        fired.Get<BulletMovement>()!.Move(fired.ScenePlace + new Vector3(aim.X, aim.Y, 0));
        fired.Get<ShooterDamageController>()!.SetDamage(100, 1, isSkillDamage: true, isCrit: false, crit: 1, canFall: false);
        return fired;
    }

    /// <summary>
    /// A destroyed object is sorted out before On is asked. "stored" is alive but switched off, as
    /// a pool keeps it.
    /// </summary>
    static string Fate(SceneObject shot) => !shot.IsAlive() ? "gone" : shot.On ? "flies" : "stored";

    public static TheoryData<BulletMovement, int, string, string> Shots => new()
    {
        { new NormalBulletMovement(), 1, "stored", "stored" },
        { new NormalBulletMovement { typeNormalBullet = TypeNormalBullet.Combo }, 2, "stored", "stored" },
        { new MultiShotMovement(), 2, "stored", "stored" },
        { new ChargeShotMovement(), 2, "gone", "flies" },
    };

    [Theory]
    [MemberData(nameof(Shots), DisableDiscoveryEnumeration = true)]
    public void Each_shot_ends_in_its_way(BulletMovement kind, int victims, string end, string onGround)
    {
        using var fight = PracticeFight.InControl(-3);
        var (health, hurt) = (fight.Hero.stat.health.Hp, 0);
        foreach (var monster in ManagerModeBase.Instance.listEnemies) monster.stat.health.OnChange.Add(_ => hurt++);

        var ahead = Fire(fight, kind, new(1, 0));
        // The life of 0.8 s is 48 frames: 46 end just before it, and the 4 below pass it.
        fight.Play("46");
        Assert.Equal((victims, health), (hurt, fight.Hero.stat.health.Hp));
        fight.Play("4");
        Assert.Equal(end, Fate(ahead));

        var down = Fire(fight, kind, new(0, -1));
        fight.Play("15");
        Assert.Equal(onGround, Fate(down));
    }

    [Fact]
    public void The_next_life_of_a_bullet_lasts_its_whole_time()
    {
        using var fight = PracticeFight.InControl(-3);
        var bullet = Fire(fight, new NormalBulletMovement(), new(1, 0));
        fight.Play("20");
        Assert.False(bullet.On);
        Assert.Same(bullet, bullet.Get<PoolIdentify>()!.pool.Spawn(new(0, 5, 0), default));
        // The first life would have ended at frame 48. This is frame 20 + 40 = 60, so an old timer
        // would show here, while the second life lasts until 68.
        fight.Play("40");
        Assert.True(bullet.On);
    }
}
