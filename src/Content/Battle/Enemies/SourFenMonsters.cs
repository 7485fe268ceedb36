/*
 * Builds one group of monsters, each as a finished SceneObject under its template path. A method
 * hands Foe the name of a figure, its measures and one or more lists of steps, and then hangs
 * extra parts on the result. Where a part needs the figure or the rules, the method keeps the
 * EnemyController in a local, passes it through Foe first and only then reads its
 * skeletonAnimation. Bosses also get lists for when they are wounded, and monsters refer to one
 * another by number or share a controller link.
 */
using static Content.Fighters;
using static Content.Steps;

namespace Content;

/// <summary>The monsters of the third land.</summary>
static class SourFenMonsters
{
    /// <summary>
    /// What MotherMurk puts into childSpawn. Nothing ties 17 to the BogHopper template, so a new
    /// numbering has to be carried over here by hand.
    /// </summary>
    const int BogHopperId = 17, Hatched = 18;

    /// <summary>Comes out of the ground after a few bubbles.</summary>
    [Template("Enemy/Map3/Mudlad")]
    static SceneObject Mudlad() => Foe(Rising("rise"), new EnemyAI0(), "mudlad", 0.9f, 1.8f, 2, [Strike("chop", 2.2f), Rest(1)]);

    /// <summary>All mouth: it swallows whatever lies on the road, potions too.</summary>
    [Template("Enemy/Map3/Bog Hopper")]
    static SceneObject BogHopper() => Foe("bog_hopper", 1.1f, 1, 1, [Strike("scrape", 5), Charge(1.5f), Rest(1)]).Low(0.6f)
        .With(new EnemyBuffAttack(), new EnemyBuffSpeed());

    /// <summary>Leaves poison where it stood.</summary>
    [Template("Enemy/Map3/Sourtongue")]
    static SceneObject Sourtongue()
    {
        // Kept in a local because the poison part needs its figure. Foe is evaluated before the
        // arguments of With, so skeletonAnimation is read only after Foe has had the controller.
        var rules = new EnemyController();
        return Foe(rules, new EnemyAI0(), "sourtongue", 0.9f, 1.6f, 2.1f, [Strike("strike", 2), Rest(1), Retreat(2)])
            .With(new SnakePosionController
            {
                skeletonAnimation = rules.skeletonAnimation!,
                effectPosion = Assets.Get<SceneObject>("Effect/Puddle")!,
                e_Posion = "e_swing",
            });
    }

    /// <summary>Two toads with one health.</summary>
    [Template("Enemy/Map3/Toad Tower")]
    static SceneObject ToadTower()
    {
        // The two controllers point at each other through the same field: controlerParent holds
        // the upper toad on low, and the lower toad on high. The flags isParent and isChild tell
        // the two cases apart.
        var (low, high) = (Burper(), Burper());
        low.isParent = true;
        low.controlerParent = high;
        low.isDieWithChild = true;
        high.isChild = true;
        high.controlerParent = low;
        high.isUseDamageParent = true;
        // Strike has no parameter for useChild, so the step is changed afterwards. The upper toad
        // has a gulp with the same reach of 7.
        var both = Strike("gulp", 7);
        both.useChild = true;
        var tower = Foe(low, new EnemyAI0(), "toad_tower", 1.3f, 1.3f, 1.5f, [both, Rest(1.4f)], [Strike("snap", 1.4f), Rest(1)]);
        // Its AI is off, so the upper toad doesn't choose attacks of its own.
        var top = Foe(high, new EnemyAI0 { On = false }, "toad_tower_top", 1, 1, 0, [Strike("gulp", 7)]);
        top.Get<Body>()!.Led = true;
        // The upper toad hangs on a node pinned to "load" in the lower figure and so rides along
        // with it. The pin needs that figure, hence it comes after Foe.
        var back = new SceneObject("Back", top);
        low.skeletonAnimation!.Pin(back, "load");
        tower.Add(back);
        return tower;
    }

    /// <summary>
    /// Makes a new controller at each call, so that the toads don't share one state.
    /// </summary>
    static EnemyController Burper() => new() { typeAttack = TypeAttack.Shoot, bullet = Missile("burp", 60), maxInitBullet = 2 };

    /// <summary>Answers each fifth hit.</summary>
    [Template("Enemy/Map3/Grumblecap")]
    static SceneObject Grumblecap()
    {
        var rules = new EnemyController();
        var cap = Foe(rules, new EnemyAI0(), "grumblecap", 1.2f, 2, 1.7f, [Strike("butt", 1.5f), Rest(1.4f)]).Steadfast();
        // This one shape goes to the StrikeAtMark that times it, to the object that carries it and
        // to the passive below. A second copy in one of these places would part them.
        var spores = new CircleShape { Trigger = true, Offset = new(0, 0.8f), Radius = 1.9f };
        var box = new DamageController { typePlayer = TypeCharacter.Enemy, characterController = rules, isChilds = true, reduceDamge = 6 };
        cap.Add(new SceneObject("Spores").With(
            new StrikeAtMark { figure = rules.skeletonAnimation!, box = spores, marks = ["e_shoot"], lasts = 0.2f },
            spores,
            box));
        // Bound to e_shoot, the same mark that times the box, so that what is seen and what hurts
        // begin together.
        rules.Shows("burst", "e_shoot", "Spores");
        // The list of steps has no "burst": that clip is named only for this passive and in Shows.
        return cap.With(new BigMushroomPassive
        {
            controller = rules,
            a_GetHurt = "hurt",
            a_Passive = "burst",
            colliderSkill = box,
            spores = spores,
        });
    }

    /// <summary>
    /// Cast is called without an index and so takes skill 0, the single entry of listObjSkill.
    /// </summary>
    [Template("Enemy/Map3/Reed Drummer")]
    static SceneObject ReedDrummer() => Foe(
        new EnemyController { listObjSkill = [Assets.Get<SceneObject>("Effect/Drums")!] }, new EnemyAI0(),
        "reed_drummer", 0.9f, 1.9f, 1.6f, [Cast("cast", 6), Rest(6)], [Strike("chop", 1.4f), Rest(1)]);

    /// <summary>Never leaves its pool, but has a long tongue.</summary>
    [Template("Enemy/Map3/Old Gulp")]
    static SceneObject OldGulp()
    {
        var rules = Rising("appear");
        rules.isBoss = true;
        rules.a_other = "sink";
        // Watch cuts its time into equal steps of at most half a second: 1.4 gives three of about
        // 0.47, and 1.1 gives three of about 0.37.
        return Foe(rules, new BossAI1(), "old_gulp", 1.8f, 2.2f, 6.2f,
            [Strike("gape", 6), Rest(0.6f), .. Watch(1.4f)], [.. Watch(1.1f), Strike("gape", 6), Rest(0.6f), .. Watch(1)])
            .Wounded([Strike("gape", 6), Strike("gape", 6), Rest(0.6f), .. Watch(2)], [.. Watch(1.1f), Strike("gape", 6), Rest(0.6f), .. Watch(1)])
            .Low();
    }

    /// <summary>Each fifth hit shakes an egg off her back, and a monster hatches.</summary>
    [Template("Enemy/Map3/Mother Murk")]
    static SceneObject MotherMurk()
    {
        // The number of hits isn't set here: maxHurtToSpawn keeps its default, whereas the Silk
        // Sack sets it to 4.
        var rules = new EnemyController
        {
            isBoss = true, useChildSpawn = true, useVatRoiRa = true, droppedItem = Assets.Get<SceneObject>("Effect/MurkEgg")!,
            childSpawn = new() { idChild = BogHopperId, levelChild = Hatched },
        };
        return Foe(rules, new EnemyAI0 { chargeSpeed = 2.4f }, "mother_murk", 3, 2.8f, 3,
            [Strike("flop", 2.6f), Rest(0.6f), .. Watch(2)], [Strike("scrape", 7), Charge(2), .. Watch(2.5f)])
            .Wounded(
                [Strike("tongue_whirl", 4), .. Watch(1.5f)], [Strike("flop", 2.6f), Rest(0.6f), .. Watch(1.5f)],
                [Strike("scrape", 7), Charge(2), .. Watch(1), Strike("tongue_whirl", 4), .. Watch(1)])
            .Hard("flop", 3.2f);
    }
}
