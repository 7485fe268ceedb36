/*
 * Builds the monsters of another land in the same way: rules, an AI and lists of steps go to Foe,
 * and traits such as ThrowsFrom, Steadfast, Wounded or Hard are chained onto what it returns.
 * Where a monster has a part with rules of its own, as Puffling and Walking Orchard do, the
 * EnemyController is kept in a variable so that this part can share it. Marks in the clips, such
 * as "e_shoot", tie those parts to the drawing, and their effects come from MonsterSkills by name.
 */
using static Content.Fighters;
using static Content.Steps;

namespace Content;

/// <summary>The monsters of the second land.</summary>
static class MoonWoodMonsters
{
    /// <summary>Its axe sticks in the ground for a moment.</summary>
    [Template("Enemy/Map2/Barkling")]
    static SceneObject Barkling() => ShortTempered("barkling", 0.8f, 1.6f, 2, [Strike("pull", 2.2f), Rest(1.4f)]);

    /// <summary>Runs past the hero and bites from behind.</summary>
    [Template("Enemy/Map2/Thistle Fox")]
    static SceneObject ThistleFox() => Foe("thistle_fox", 1.3f, 0.9f, 1.5f, [RunPast(1.5f), Strike("snap", 1.4f), Rest(0.8f, "pant")]);

    /// <summary>
    /// Monster puts the muzzle at the height of the head, 1.5 here; ThrowsFrom lifts it to 2.5 and
    /// leaves its distance to the front as it was.
    /// </summary>
    [Template("Enemy/Map2/Nutshot")]
    static SceneObject Nutshot() => Foe(
        new EnemyController { typeAttack = TypeAttack.Shoot, bullet = Missile("nut", 42), maxInitBullet = 3, shots = 3 }, new EnemyAI0(),
        "nutshot", 0.7f, 1.5f, 1.3f, [Strike("throw", 8), Rest(1.8f)], [Strike("chop", 1.2f), Rest(1)]).ThrowsFrom(2.5f);

    /// <summary>Sticks in the ground after each dive.</summary>
    [Template("Enemy/Map2/Silvermoth")]
    static SceneObject Silvermoth() => Foe(Flyer(), new EnemyAI0 { setPosFly = true }, "silvermoth", 1.1f, 1.1f, 0.8f,
        [Strike("hover", 5, fromAbove: true), Dive(9), Rest(1.4f, "stuck"), Retreat(4, FlyHeight)]);

    /// <summary>Poisons whoever touches it.</summary>
    [Template("Enemy/Map2/Puffling")]
    static SceneObject Puffling()
    {
        var rules = new EnemyController();
        var puffling = Foe(rules, new EnemyAI0(), "puffling", 0.7f, 0.9f, 0, [Strike("gulp", 0.3f), Rest(0.4f)]);
        // It dies with the clip it attacks with, and the same mark "e_shoot" serves as the one of
        // its death and as the one of its poison.
        rules.a_die = "gulp";
        rules.e_Die = "e_shoot";
        // A circle 0.9 wide around a body of 0.7, so touching counts slightly before the body is
        // met. MiniMushroom gets this same shape to look for the hero.
        var skin = new CircleShape { Trigger = true, Offset = new(0, 0.5f), Radius = 0.45f };
        puffling.Add(new SceneObject("Skin").With(skin));
        return puffling.With(new MiniMushroom
        {
            controller = rules,
            colliderCheckPlayer = skin,
            e_EffectPoision = "e_shoot",
            effect = Assets.Get<SceneObject>("Effect/SporeCloud")!,
        });
    }

    [Template("Enemy/Map2/Moon Fiddler")]
    static SceneObject MoonFiddler() => Foe(
        new EnemyController { listObjSkill = [Assets.Get<SceneObject>("Effect/Tune")!] }, new EnemyAI0(),
        "moon_fiddler", 0.8f, 1.9f, 0, [Cast("cast", 3), Rest(2)]);

    [Template("Enemy/Map2/Walking Orchard")]
    static SceneObject WalkingOrchard()
    {
        // Kept because GolemTree needs the same rules: at "e_shoot" it has the trees to bring up,
        // each of which cracks the ground for 0.7 seconds first.
        var rules = new EnemyController();
        return Foe(
            rules, new EnemyAI0(), "walking_orchard", 1.4f, 2.3f, 2.6f,
            [Strike("heave", 2.4f), Rest(1.2f)],
            [Strike("cast", 9), Rest(2)]).Steadfast()
            .Wounded([Strike("heave", 2.4f), Rest(0.5f), Strike("cast", 9), Rest(2)], [Strike("cast", 9), Rest(0.8f), Strike("cast", 9), Rest(2.2f)])
            .With(new GolemTree
            {
                controller = rules, e_AttackTree = "e_shoot",
                treeSmall = Assets.Get<SceneObject>("Effect/Sapling")!, treeAttack = Assets.Get<SceneObject>("Effect/Tree")!,
            });
    }

    /// <summary>An owl with the moon in its claws. After a dive it sticks in the ground for a moment.</summary>
    [Template("Enemy/Map2/Moon Thief")]
    static SceneObject MoonThief()
    {
        // Drawn smaller, as the wings are wide and all of him must be seen.
        const float low = 0.4f;
        var rules = Flyer();
        rules.isBoss = true;
        // Takes the place of the height that Flyer gave. Each Retreat below is given the same
        // number, so that he comes back to where he flies.
        rules.flyHeight = low;
        // Shooting has to be set before Foe, as the muzzle is only made for those who shoot.
        rules.typeAttack = TypeAttack.Shoot;
        rules.shots = rules.maxInitBullet = 3;
        rules.bullet = Missile("feather", 90, straight: true, speed: 9);
        // Named because they are used more than once: a change here changes each attack that
        // shares them.
        StepAttack[] shoots = [Strike("shoot", 5.5f, fromAbove: true), .. Watch(1.5f)], bites = [Strike("bite", 2), Rest(0.6f), Retreat(3, low)];
        // The dive hits 4.5 times as hard, but the red light belongs to "hover", the clip before
        // it, or the warning would come too late. LitLate moves his lights to frame 6, which is
        // 0.2 seconds into the clip; Hard leaves that frame alone.
        return Foe(rules, new BossAI2 { setPosFly = true }, "moon_thief", 1.8f, 2, 2.2f,
            [Strike("hover", 5, fromAbove: true), Dive(9), Rest(1.6f, "stuck"), Retreat(3, low)], shoots, bites, shoots, bites)
            .Wounded(
                [Strike("hover", 5, fromAbove: true), Dive(9), Rest(0.5f, "stuck"), Strike("bite", 3), Rest(1.8f, "stuck"), Retreat(3, low)],
                [Strike("shoot", 5.5f, fromAbove: true), .. Watch(1), Strike("bite", 3), Rest(1), Retreat(3, low)], bites)
            .LitLate(6).Hard("dive", 4.5f, tell: "hover");
    }
}
