/// <summary>
/// Checks what bullet and archer effects do with their own object and with their damage box once a
/// clip is played or a shot is named. Spawned builds a small template and takes a copy from
/// SmartPool, since the effects may go back to that pool. A Battlefield has to exist before an
/// effect is spawned, and a few frames must run before the outcome of a clip can be read.
/// </summary>
public class WeaponEffectTests
{
    /// <summary>An effect whose clips take no time.</summary>
    static T Spawned<T>(T effect) where T : WeaponEffectController
    {
        // The box begins switched on, so finding it off later shows that the effect's side has
        // turned it off.
        var template = new SceneObject("Effect", new SceneObject("Box") { On = true }.With(new ShooterDamageController())).With(effect, new Figure());
        effect.skeletonAnimation = template.Get<Figure>()!;
        var box = template.Child("Box")!.Get<ShooterDamageController>();
        if (effect is BulletEffectController bullet) bullet.laserController = box;
        if (effect is ArrowEffectController arrow) arrow.arrowDamage = box;
        return SmartPool.Spawn(template, new(3, 5, -6)).Get<T>()!;
    }

    /// <summary>
    /// Expected ends: "stored" is alive but hidden, "shown" is alive and visible, "gone" is no
    /// longer alive.
    /// </summary>
    public static TheoryData<string, Action<BulletEffectController>> Bullets => new()
    {
        { "stored", effect => effect.PlayExplodeBullet() },
        { "stored", effect => effect.PlayLaserEffect() },
        { "shown", effect => effect.PlaySmokeForeverEffect() },
        { "shown", effect => effect.PlayFlameThrowerEffect() },
        { "gone", effect => effect.PlayMegaBombEffect() },
        { "gone", effect => effect.StopFlameThrowerEffect() },
    };

    [Theory]
    [MemberData(nameof(Bullets))]
    public void A_clip_says_what_becomes_of_its_effect(string end, Action<BulletEffectController> play)
    {
        using var battle = new Battlefield();
        var effect = Spawned(new BulletEffectController { mega_bomb_effect = "bomb", skill_fire_end_effect = "fire_end" });
        battle.Game.Frames(1);
        play(effect);
        battle.Game.Frames(3);
        // Life is asked first, because a dead effect must count as "gone" whatever Shown would
        // say.
        Assert.Equal(end, !effect.IsAlive() ? "gone" : effect.Shown ? "shown" : "stored");
    }

    [Fact]
    public void Attached_effects_of_the_archer_hide_and_come_back()
    {
        using var battle = new Battlefield();
        var effect = Spawned(new ArrowEffectController());
        battle.Game.Frames(1);
        // The second round proves that an effect hidden by its clip can be switched on and played
        // again.
        for (var i = 0; i < 2; i++)
        {
            effect.Object.On = true;
            effect.PlayEffectSlideComboStart();
            battle.Game.Frames(3);
            Assert.Equal((true, false), (effect.IsAlive(), effect.Shown));
        }
    }

    [Fact]
    public void Only_what_the_shot_names_hurts_and_for_its_shooter()
    {
        using var battle = new Battlefield();
        var (hero, effect) = (battle.Hero(), Spawned(new BulletEffectController()));
        effect.SetController(hero);
        var box = effect.laserController!;
        Assert.Equal((false, hero), (box.Object.On, box.characterController));
        // Laser turns the laser box on. Rain does not name that box, so the same call with it has
        // to turn the box off again.
        effect.SetEnableBox(AttackType.Laser);
        Assert.True(box.Object.On);
        effect.SetEnableBox(AttackType.Rain);
        Assert.False(box.Object.On);
    }

    [Fact]
    public void Blasts_on_the_ground_lie_around_its_line()
    {
        using var battle = new Battlefield();
        // With the ground at -0.8 the bullet's blast may lie from 0.4 below the line to 0.2 above
        // it. The arrow's lies exactly on it and keeps the x of 3 and the z of -6 from its
        // spawning.
        battle.Manager.groundY = -0.8f;
        var (bullet, arrow) = (Spawned(new BulletEffectController()), Spawned(new ArrowEffectController()));
        bullet.PlayExplodeBulletLanding();
        arrow.PlayExplodeBulletLanding();
        Assert.InRange(bullet.Object.ScenePlace.Y, -1.2f, -0.6f);
        Assert.Equal(new(3, -0.8f, -6), arrow.Object.ScenePlace);
    }
}
