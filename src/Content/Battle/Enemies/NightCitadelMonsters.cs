using static Content.Fighters;
using static Content.Steps;

namespace Content;

/// <summary>The monsters of the sixth land.</summary>
static class NightCitadelMonsters
{
    const int WeblingId = 47, Dropped = 60;

    [Template("Enemy/Map6/Hollow Guard")]
    static SceneObject HollowGuard() =>
        ShortTempered("hollow_guard", 0.9f, 2.1f, 3.2f, [Strike("thrust", 3), Rest(1.4f)])
            .SteadfastWhenStrengthened().DressedWhenStrengthened("captain");

    /// <summary>So flat that every jump clears it.</summary>
    [Template("Enemy/Map6/Rug Hound")]
    static SceneObject RugHound() => Foe("rug_hound", 1.8f, 0.6f, 1.2f, [Strike("scrape", 5), Charge(2), Rest(1)]);

    /// <summary>Sits where it has come out, and spits along the road.</summary>
    [Template("Enemy/Map6/Gutter Gargoyle")]
    static SceneObject GutterGargoyle()
    {
        var rules = Rising("appear");
        rules.typeAttack = TypeAttack.Shoot;
        rules.maxInitBullet = 2;
        rules.bullet = Missile("jet", 100, straight: true, thick: 30);
        rules.useVelocityPushBack = false;
        return Foe(rules, new EnemyAI0(), "gutter_gargoyle", 1.2f, 1.8f, 0, [Strike("gulp", 99), Rest(1.8f)]).ThrowsFrom("mouth");
    }

    [Template("Enemy/Map6/Bookwing")]
    static SceneObject Bookwing() => Foe(Flyer(), new EnemyAI0 { setPosFly = true }, "bookwing", 0.8f, 1, 1.2f,
        [Strike("bite", 1.2f), Strike("bite", 1.2f), Strike("bite", 1.2f), Rest(0.6f), Retreat(3, FlyHeight)]);

    /// <summary>Each fourth plain blow shakes a Webling out of it. Skills shake none.</summary>
    [Template("Enemy/Map6/Silk Sack")]
    static SceneObject SilkSack() => Foe(
        new EnemyController
        {
            useChildSpawn = true, useVatRoiRa = true, maxHurtToSpawn = 4, droppedItem = Assets.Get<SceneObject>("Effect/SilkBundle")!,
            childSpawn = new() { idChild = WeblingId, levelChild = Dropped },
        },
        new EnemyAI0(), "silk_sack", 1.1f, 1.8f, 1.5f, [Strike("butt", 1.3f), Rest(1.2f)]);

    /// <summary>A curse from his staff makes the hero do less damage for a while.</summary>
    [Template("Enemy/Map6/Court Fool")]
    static SceneObject CourtFool()
    {
        var rules = new EnemyController();
        return Foe(rules, new EnemyAI0(), "court_fool", 0.8f, 2, 1.6f, [Strike("cast", 9), Rest(2.5f)], [Strike("chop", 1.4f), Rest(1)])
            .With(new SkillDragonImprecator
            {
                skeletonAnimation = rules.skeletonAnimation!,
                e_Attack = "e_shoot",
                effect = Assets.Get<SceneObject>("Effect/Curse"),
            });
    }

    [Template("Enemy/Map6/Webling")]
    static SceneObject Webling() =>
        Foe("webling", 0.8f, 0.7f, 1.1f, [Strike("stab", 1), Rest(0.8f)], [Strike("scrape", 3), Charge(1), Rest(1)]);
}
