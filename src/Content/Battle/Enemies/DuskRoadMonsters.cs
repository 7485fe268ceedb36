/*
 * Describes each monster of this land as a drawing, a size and lists of attack steps, which Foe
 * turns into a scene object with rules and AI. The order around Foe matters. It reads isBoss,
 * isFly, throwOut and list_a_attack2, so these are set before the call; it overwrites isCanFall,
 * fallRate and the e_ marks, so changes to those come after it. Wounded comes after Foe as well,
 * since it needs the finished attack list and the flash.
 */
using static Content.Fighters;
using static Content.Steps;

namespace Content;

/// <summary>The monsters of the first land.</summary>
static class DuskRoadMonsters
{
    /// <summary>
    /// ShortTempered takes the clip of the first attack step, here "chop", for the rage too, so the
    /// list must hold at least one attack.
    /// </summary>
    [Template("Enemy/Map1/Tuskling")]
    static SceneObject Tuskling() => ShortTempered("tuskling", 0.9f, 1.7f, 2, [Strike("chop", 2.2f), Rest(1), Retreat(1.5f)]);

    [Template("Enemy/Map1/Dusk Runner")]
    static SceneObject DuskRunner() => Foe("dusk_runner", 1.5f, 1, 1.2f, [Strike("scrape", 6), Charge(2), Rest(1.2f, "pant")]).Low(0.7f);

    [Template("Enemy/Map1/Thorn Spitter")]
    static SceneObject ThornSpitter() => Foe(
        new EnemyController { typeAttack = TypeAttack.Shoot, bullet = Missile("thorn", 60), maxInitBullet = 3 }, new EnemyAI0(),
        "thorn_spitter", 0.9f, 1.3f, 1.4f, [Strike("gulp", 9), Rest(1.5f)], [Strike("butt", 1.5f), Rest(1)]).ThrowsFrom("mouth");

    /// <summary>So light that any blow throws it head over heels, out of its own bite.</summary>
    [Template("Enemy/Map1/Gloomwing")]
    static SceneObject Gloomwing()
    {
        // Foe forbids flyers to fall and sets the rate to 0.03. Both are therefore set again once
        // it has returned, or this one would never tumble.
        var rules = Flyer();
        var gloomwing = Foe(rules, new EnemyAI0 { setPosFly = true }, "gloomwing", 0.9f, 1.1f, 1.4f,
            [Strike("bite", 1.5f), Rest(0.4f), Retreat(3, FlyHeight)]);
        (rules.isCanFall, rules.fallRate) = (true, 1);
        return gloomwing;
    }

    [Template("Enemy/Map1/Shieldhorn")]
    static SceneObject Shieldhorn() => Foe(new EnemyController(), new EnemyAI0 { chargeSpeed = 2.8f }, "shieldhorn", 1.7f, 1.5f, 1.8f,
        [Strike("stab", 1.6f), Rest(1.2f)], [Strike("scrape", 4), Charge(1.5f), Rest(1)]).Steadfast();

    [Template("Enemy/Map1/Road Witch")]
    static SceneObject RoadWitch()
    {
        // Foe and the casting component share these rules. `a_cast` must be the clip of the first
        // attack. The strike it brings shows its mark for 0.75 s before it hurts, which is the
        // hero's time to leave.
        var rules = new EnemyController();
        return Foe(rules, new EnemyAI0(), "road_witch", 0.7f, 2.1f, 1.7f, [Strike("cast", 9), Rest(2)], [Strike("chop", 1.5f), Rest(1)])
            .With(new DragonMageEnamy { enemy = rules, a_cast = "cast", effect = Assets.Get<SceneObject>("Effect/LanternStrike")! });
    }

    /// <summary>Gets furious after many hits, until the hero is out of its sight.</summary>
    [Template("Enemy/Map1/Old Tusk")]
    static SceneObject OldTusk()
    {
        var rules = new EnemyController();
        // Temper comes before Foe because it fills list_a_attack2, whose steps Foe then gives
        // their rage sound. Eight hits are stored as a maxHit of 7.
        var ai = Temper(rules, 8, Strike("heave", 3.5f));
        ai.chargeSpeed = 2.4f;
        return Foe(rules, ai, "old_tusk", 1.4f, 2.2f, 2.6f,
            [Strike("heave", 2.4f), Rest(1.4f)], [Strike("brace", 6), Charge(2), Rest(1)]).Steadfast();
    }

    /// <summary>The horse gallops from gate to gate. When it has had enough, it throws him and trots home; he fights on alone.</summary>
    [Template("Enemy/Map1/Horned Rider")]
    static SceneObject HornedRider()
    {
        // Horse and knight are two full monsters, each with its own rules, body and AI.
        // ManagerBoss1 is given both sets; the knight's AI starts switched off.
        var horse = new EnemyController { isBoss = true, dontCountDie = true };
        var knight = new EnemyController { isBoss = true, isEventAfterFall = true };
        var (gallop, brawl) = (new BossAI0Horse { speed = 1 }, new BossAI0 { On = false, chargeSpeed = 2 });
        // Without attacks the horse gets an empty list and the least sight, 2.
        var mount = Foe(horse, gallop, "cart_horse", 2.2f, 2, 0);
        // Wounded announces only blows that the first lists lack: of its clips just "sweep" is
        // new, and the others keep the flash they have.
        var rider = Foe(knight, brawl, "horned_rider", 1.4f, 2.6f, 2.6f,
            [Strike("heave", 2.4f), Rest(0.6f), .. Watch(1.4f)], [Strike("brace", 5), Charge(2), .. Watch(1.5f)],
            [Strike("chop", 2), Rest(0.5f), Strike("heave", 2.4f), Rest(0.8f), .. Watch(1.5f)])
            .Wounded([Strike("brace", 5), Charge(2), Strike("heave", 2.4f), Rest(0.8f), .. Watch(1.5f)],
                [Strike("chop", 2), Strike("sweep", 2), Strike("heave", 2.4f), Rest(0.8f), .. Watch(1.5f)]);
        // The figure and the body exist only after Foe has run. The riding clip replaces the
        // standing one while he is carried.
        knight.skeletonAnimation!.Clip = "ride";
        knight.skeletonAnimation.Loop = true;
        rider.Get<Body>()!.Led = true;

        // The saddle is pinned to the horse's "load", so the knight follows each movement of its
        // back. It is also added to the mount below, like the other parts.
        var saddle = new SceneObject("Saddle", rider.At(0.1f, -1));
        horse.skeletonAnimation!.Pin(saddle, "load");
        var hooves = Hooves(horse);
        var dust = new SceneObject("Gallop").With(
            new Speaker { Clip = Assets.Get<Sound>("Sounds/Monsters/HornedRider/Gallop"), Loop = true, AutoPlay = true });
        var beware = new SceneObject("Beware", Effects.Look("beware", 84)) { DrawLayer = DrawLayer.Front };
        foreach (var part in (SceneObject[])[saddle, hooves, dust, beware]) mount.Add(part);
        return mount.With(
            new SideSign { boss = horse, sign = beware },
            new BehindTheRoad { boss = horse, body = mount.Get<Body>()! },
            new Picture { Image = Image.Glow, Width = 260, Height = 44, Colour = Colour.Of(0x2e1a24, 0.4f), Order = -1 },
            new ManagerBoss1
            {
                enemyBossHouser = horse,
                rigitBossHouser = mount.Get<Body>()!,
                bossAIHouse = gallop,
                colliderHourseDamage = hooves,
                effectBoss = dust,
                enemyBossHero = knight, rigitBossHero = rider.Get<Body>()!, bossAIHero = brawl,
            });
    }

    /// <summary>The horse's hit box, low enough to be jumped over.</summary>
    static SceneObject Hooves(EnemyController horse) => new SceneObject("Hooves") { Tag = PlayerController.TagEnemyAttack }.With(
        new BoxShape { Trigger = true, Offset = new(-0.5f, 0.65f), Size = new(1.8f, 1.3f) },
        new DamageController { typePlayer = TypeCharacter.Enemy, characterController = horse });
}
