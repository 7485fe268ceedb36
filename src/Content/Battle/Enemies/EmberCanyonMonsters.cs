/*
 * Describes the monsters of this land through Foe, and adds what its step lists can't express:
 * clouds, a beam, a blast to both sides, flames from a door. Such changes touch the hit box, the
 * marks or the effects, which Foe creates or overwrites, so they follow the call. Flags that Foe
 * reads, such as isBoss, are set before it.
 */
using static Content.Fighters;
using static Content.Steps;

namespace Content;

/// <summary>The monsters of the fourth land.</summary>
static class EmberCanyonMonsters
{
    /// <summary>
    /// Its rage repeats "chop" alone, as that is the first attack in the list.
    /// </summary>
    [Template("Enemy/Map4/Stoker")]
    static SceneObject Stoker() => ShortTempered("stoker", 0.9f, 1.6f, 2, [Strike("chop", 2.2f), Strike("sweep", 2.2f), Rest(1.4f)]);

    [Template("Enemy/Map4/Slag Ram")]
    static SceneObject SlagRam() => Foe("slag_ram", 1.5f, 1.5f, 1.1f, [Strike("scrape", 8), Charge(4), Rest(1.6f, "pant")]).Low(0.8f);

    [Template("Enemy/Map4/Kiln Tortoise")]
    static SceneObject KilnTortoise() => Foe(
        new EnemyController { listObjSkill = [Assets.Get<SceneObject>("Effect/Stove")!] }, new EnemyAI0(),
        "kiln_tortoise", 1.7f, 1.8f, 1.7f, [Cast("ring", 6), Rest(6)], [Strike("snap", 1.5f), Rest(1)]).Steadfast();

    /// <summary>Turns to ashes, and reappears beside the hero.</summary>
    [Template("Enemy/Map4/Ash Dancer")]
    static SceneObject AshDancer()
    {
        // The order of the steps makes the trick: it must be gone before it is moved to the hero,
        // and "emerge" may only play at the new place. Each of the two clips gets its own cloud.
        var rules = new EnemyController();
        var dancer = Foe(
            rules, new EnemyAI0(), "ash_dancer", 0.8f, 2.2f, 2,
        [
            Fade("vanish"),
            Away(0.5f),
            new() { typeStep = TypeStep.TelepostToTarget },
            Fade("emerge"),
            Strike("twirl", 1.8f),
            Rest(1.2f),
        ]);
        rules.Shows("vanish", "", "Ash");
        rules.Shows("emerge", "", "Ash");
        return dancer;
    }

    /// <summary>A keg with a burning fuse. It hurts monsters and heroes around it.</summary>
    [Template("Enemy/Map4/Short Fuse")]
    static SceneObject ShortFuse()
    {
        // Used both as the reach for Foe and as half the width of the hit box, which is then 3.6
        // wide and centred on the keg, so that it hurts on either side.
        const float blast = 1.8f;
        var rules = new EnemyController();
        // Three hits bring the rage, stored as a maxHit of 2.
        var keg = Foe(rules, Temper(rules, 3, Strike("burn", 2.5f)), "short_fuse", 0.9f, 1.2f, blast, [Strike("burn", 1.3f), Rest(1)]);
        var box = rules.rootCollider!.Get<BoxShape>()!;
        (box.Offset, box.Size) = (new(0, 0.8f), new(2 * blast, 1.6f));
        rules.Shows("burn", "e_swing", "Blast");
        return keg;
    }

    /// <summary>Shows a thin line first, then the beam along it.</summary>
    [Template("Enemy/Map4/Forge Eye")]
    static SceneObject ForgeEye()
    {
        var rules = Flyer();
        // Foe looks up both marks in the drawing and chooses the flash by them, so they can only
        // be swapped afterwards.
        var eye = Foe(
            rules, new EnemyAI0 { setPosFly = true }, "forge_eye", 1.1f, 1.3f, 0,
            [Strike("beam", 4, fromAbove: true), Sink(2), Retreat(2, FlyHeight)]);
        // The beam goes along its line, and doesn't turn to the hero any more.
        (rules.e_swing, rules.e_shoot) = (rules.e_shoot, "");
        // The beam takes the place of the usual hit box. The component below holds the same object
        // as `fire`, and names its mark outright because `rules.e_shoot` is empty by now.
        rules.rootCollider = MonsterSkills.Beam(rules).At(-0.35f, 0.82f);
        var end = new SceneObject("End");
        foreach (var part in (SceneObject[])[rules.rootCollider, end]) eye.Add(part);
        return eye.With(new DragonHoundEnemy
        {
            enemy = rules,
            fire = rules.rootCollider,
            target = end,
            e_Hit = "e_shoot",
            effect = Assets.Get<SceneObject>("Effect/Landing"),
        });
    }

    /// <summary>Doesn't move. Its door opens before the flames come.</summary>
    [Template("Enemy/Map4/Old Furnace")]
    static SceneObject OldFurnace()
    {
        // isBoss must be true before Foe: it keeps the furnace from falling and decides which
        // flash its blows get.
        var rules = Rising("appear");
        rules.isBoss = true;
        rules.listObjSkill = [Assets.Get<SceneObject>("Effect/Coals")!];
        var furnace = Foe(
            rules, new BossAI4(), "old_furnace", 1.9f, 2.9f, 5.4f,
            [Strike("stoke", 5), Rest(1.5f)],
            [Cast("gulp", 9), Rest(2)])
            .Wounded([Strike("stoke", 5), Cast("gulp", 9), Rest(2.2f)], [Cast("gulp", 9), Strike("stoke", 5), Rest(2)]);
        // The hit box strikes at the mark at which the flames are shown, and stays for 0.7 s,
        // about as long as they do (0.75 s). Change one and the other has to follow.
        var door = rules.rootCollider!.Get<StrikeAtMark>()!;
        door.marks = ["e_shoot"];
        door.lasts = 0.7f;
        var mouth = new SceneObject("Mouth").At(-0.9f, 1.2f);
        furnace.Add(mouth);
        rules.Shows("stoke", "e_shoot", "Flames", mouth, along: true);
        return furnace;
    }
}
