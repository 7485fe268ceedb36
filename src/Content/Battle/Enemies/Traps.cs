/*
 * Builds the traps that grow or open on the road, each with a trigger box and a hint through Told.
 * Sugar thistle and puffpod are animated figures with clips for being hurt and dying, and the
 * springcap is moved by a Motion of its own. Vent and icicles only describe a Burst and leave the
 * rest to Hurting, which adds the box that does harm. The constants Opens and Closed time both
 * their pictures and that box, so the two stay in step.
 */
namespace Content;

/// <summary>Traps that come out of the road.</summary>
static class Traps
{
    /// <summary>Its fruit heals while it is fresh, and hurts later.</summary>
    [Template("Trap/SugarThistle")]
    static SceneObject SugarThistle()
    {
        // One Figure serves both the child that shows it and the TrapControl that plays its clips.
        var figure = new Figure { Art = "Figures/sugar_thistle", Clip = "idle", Loop = true };
        // An empty point at the height of the fruit, handed over as posShow.
        var top = new SceneObject("Fruit").At(0, 1.1f);
        var spark = Effects.Spark(out var hurt, 110).At(0, 1);
        return new SceneObject("SugarThistle", new SceneObject("Figure").With(figure), top, spark).With(
            new BoxShape { Trigger = true, Offset = new(0, 0.75f), Size = new(0.9f, 1.5f) },
            new TrapControl
            {
                skeletonAnimation = figure, a_showTime = "appear", a_idle = "idle", a_getHurt = "hurt", a_die = "die", animGetHurt = hurt,
                s_getHurt = Heard("Thistle"), objChild = Assets.Get<SceneObject>("Battle/Fruit"), posShow = top,
            }).Told("thing_fruit");
    }

    /// <summary>Throws whoever steps on it into the air.</summary>
    [Template("Trap/Springcap")]
    static SceneObject Springcap()
    {
        // Both the length of Appear and timeDestroy: an untouched plant shrinks from 9.7 to 10
        // seconds and is gone just as its time runs out.
        const float waits = 10, high = 0.5f;
        var (cap, stem) = (Effects.Look("spring_cap", 130).At(0, high), Effects.Look("spring_stem", 84));
        var plant = new SceneObject("Plant", stem, cap);
        // In Spring, cap and stem have their keys at the same times, so the stem is longest (1.6)
        // when the cap is highest, at 0.07 seconds. The whole plant shrinks only from 0.75 on.
        var motion = new Motion(
            new MotionState("Appear", waits)
                .Scale(plant, (0, 0.1f), (0.2f, 1.2f), (0.35f, 0.95f), (0.45f, 1), (waits - 0.3f, 1), (waits, 0)),
            new MotionState("Spring", 1).Move(cap, (0, 0, -0.2f), (0.07f, 0, 0.75f), (0.2f, 0, -0.15f), (0.32f, 0, 0.12f), (0.44f, 0, 0))
                .Scale(stem, (0, 0.7f), (0.07f, 1.6f), (0.2f, 0.8f), (0.32f, 1.1f), (0.44f, 1))
                .Scale(plant, (0, 1), (0.75f, 1), (1, 0))) { Begin = "Appear" };
        return new SceneObject("Springcap", plant).With(
            new BoxShape { Trigger = true, Offset = new(0, 0.4f), Size = new(1, 0.8f) }, motion,
            new TrapWind { timeDestroy = waits, anim = motion, sound = Heard("Springcap") }).Told("thing_springcap");
    }

    /// <summary>Fills up, and puffs out poison.</summary>
    [Template("Trap/Puffpod")]
    static SceneObject Puffpod()
    {
        // One mark in the clip sets off both the sound and the cloud, so the two can't drift
        // apart.
        const string puff = "e_puff";
        var figure = new Figure { Art = "Figures/puffpod", Clip = "idle", Loop = true };
        var spark = Effects.Spark(out var hurt, 110).At(0, 1);
        return new SceneObject("Puffpod", new SceneObject("Figure").With(figure), spark).With(
            new BoxShape { Trigger = true, Offset = new(0, 0.75f), Size = new(1, 1.5f) },
            new PlayAudioOnEventSkeleton { skeletonAnimation = figure, audioEventData = [new(puff, Heard("Puffpod"))] },
            new Trap6Controller
            {
                skeletonAnimation = figure, a_showTime = "appear", a_idle = "idle", a_getHurt = "hurt", a_die = "die", animGetHurt = hurt,
                e_EffectPoision = puff, effect = Assets.Get<SceneObject>("Effect/SporeCloud")!,
            }).Told("thing_puffpod");
    }

    /// <summary>Seconds until the ground opens, and until it has closed again.</summary>
    const float Opens = 1, Closed = 6;

    /// <summary>A crack that spits fire.</summary>
    [Template("Trap/Vent")]
    static SceneObject Vent()
    {
        const float flame = 0.5f;
        var vent = new Burst("Vent").Add("vent", 150, lasts: Closed, from: 0.8f, to: 1, order: -1);
        // Starts a flame every 0.25 seconds from 1 to 5.25, 18 in all, first on the right and then
        // on alternate sides. Each burns for 0.5 seconds, so two overlap and no gap shows. The
        // bound keeps the last from outliving the crack: it ends at 5.75, before 6.
        for (var (at, left) = (Opens, false); at < Closed - flame; at += flame / 2, left = !left)
            vent.Add("vent_fire", 95, at: at, lasts: flame, x: left ? -0.15f : 0.15f, from: 0.6f, to: 1, goY: 0.15f, mirrored: left);
        return Hurting(vent.Sparks(12, 0xffb03a, at: Opens, wide: 0.8f));
    }

    /// <summary>Icicles out of a crack in the ice.</summary>
    [Template("Trap/Icicles")]
    static SceneObject Icicles() => Hurting(new Burst("Icicles").Add("ice_crack", 170, lasts: Closed, from: 0.4f, to: 1, order: -1)
        .Add("icicles", 150, at: Opens, lasts: Closed - Opens, from: 0.9f, to: 1).Sparks(12, 0xd9f4ff, at: Opens, wide: 0.8f));

    /// <summary>
    /// Turns a look into a trap. For the first second only the crack is seen, as a warning; then
    /// the box hurts for five seconds, until the crack's own time is over. A look passed in should
    /// therefore use Opens and Closed as well.
    /// </summary>
    static SceneObject Hurting(Burst look)
    {
        var box = new BoxShape { Trigger = true, Offset = new(0, 0.5f), Size = new(1.2f, 1) };
        var ground = look.Make();
        ground.Add(new SceneObject("Heat").With(
            box,
            new StrikeInTime { box = box, after = Opens, lasts = Closed - Opens, sound = Heard("Vent") },
            new DamageControllerTrapMap5()));
        return ground.Told("thing_ground");
    }

    static Sound? Heard(string name) => Assets.Get<Sound>("Sounds/Battle/Traps/" + name);
}
