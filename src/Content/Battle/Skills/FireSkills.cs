/*
 * Builds the pictures of the fire skills, registered under the path in their Template attribute
 * and found by that name, as BladeSkills does with SwordQuake. Most are a Burst: a chain of
 * sprites and sparks with their own start and length, closed by Make. Pieces that need their own
 * motion or particles are added with With. FireDragon is more than a picture: it also carries a
 * strike with a hit box, and fetches DragonFire by its path.
 */
namespace Content;

/// <summary>The effects of the burning sword's skills. Each begins when the blow lands.</summary>
static class FireSkills
{
    const int Ember = 0xffb04a;

    /// <summary>The blade goes into the ground, and the ground burns ahead, and a little behind.</summary>
    [Template("Effect/SwordQuake")]
    static SceneObject SwordQuake()
    {
        // After the sprite come size, start, length, then x and y: the cracks are 560 large, start
        // at once, last 0.7 seconds and lie 2.5 ahead. The second, mirrored quake begins at -0.5
        // and moves by -0.3, which gives the smaller fire behind.
        var quake = new Burst("SwordQuake")
            .Add("cracks", 560, 0, 0.7f, 2.5f, 0, from: 0.3f, to: 1.02f, order: -1)
            .Add("hit", 270, 0, 0.18f, 0.95f, 0.75f, from: 0.6f, to: 1.25f)
            .Sparks(34, Ember, 0, 0.9f, 0.1f, 1.4f, 800)
            .Add("quake", 300, 0.01f, 0.34f, 1, -0.05f, from: 0.3f, to: 1.05f, goX: 0.5f)
            .Add("quake", 190, 0.01f, 0.3f, -0.5f, -0.05f, from: 0.3f, to: 1.05f, goX: -0.3f, mirrored: true);
        // The pillars run away from the hero, each smaller and later: 150 at 2.2 after 0.06
        // seconds, 140 at 3.25 after 0.12, and the low one, 130 at 4.3 after 0.18.
        for (var i = 0; i < 3; i++)
        {
            var flame = i < 2 ? "pillar" : "pillar_low";
            // Drawn behind the monsters that burn.
            quake.Add(flame, 150 - i * 10, 0.06f + i * 0.06f, 0.36f, 2.2f + i * 1.05f, -0.05f, from: 0.2f, to: 0.9f, goX: 0.35f, order: -1);
        }
        return quake.Make();
    }

    /// <summary>Three cuts, each of which flies on.</summary>
    [Template("Effect/FireCut")]
    static SceneObject FireCut() => Cut("FireCut", tilt: 0).Make();

    /// <summary>
    /// The tilt turns both parts alike: the slash stands at -24 and the crescent at 14 - 24 = -10.
    /// </summary>
    [Template("Effect/FireCutBack")]
    static SceneObject FireCutBack() => Cut("FireCutBack", tilt: -24).Make();

    /// <summary>
    /// Returns the burst unfinished, so the caller has to close it with Make. The slash stays with
    /// the hero, while the crescent starts 0.02 seconds later and flies 5.2 ahead.
    /// </summary>
    static Burst Cut(string name, float tilt) => new Burst(name)
        .Add("fire_slash", 330, 0, 0.2f, -0.1f, 1.25f, from: 0.75f, to: 1.1f, turn: tilt)
        .Add("crescent", 120, 0.02f, 0.36f, 1.2f, 1.1f, from: 0.6f, to: 1.15f, goX: 5.2f, turn: 14 + tilt);

    /// <summary>
    /// Written out instead of using Cut, since the last blow has larger sprites, a hit and sparks
    /// of its own, and its crescent flies 5.8 rather than 5.2.
    /// </summary>
    [Template("Effect/FireCutLast")]
    static SceneObject FireCutLast() => new Burst("FireCutLast")
        .Add("fire_slash", 440, 0, 0.26f, -0.1f, 1.25f, from: 0.7f, to: 1.15f)
        .Add("hit", 260, 0.01f, 0.16f, 1.7f, 0.9f, from: 0.6f, to: 1.2f)
        .Add("crescent", 185, 0.02f, 0.42f, 1.2f, 1.25f, from: 0.6f, to: 1.2f, goX: 5.8f)
        .Sparks(26, Ember, 0, 1.6f, 0.6f, 0.5f, 700)
        .Make();

    /// <summary>Turns around the rolling hero, and leaves embers on his way.</summary>
    [Template("Effect/RollingBlade")]
    static SceneObject RollingBlade()
    {
        var (wheel, inner) = (Effects.Look("wheel", 390), Effects.Look("wheel", 250));
        // The hero stays visible between the blades.
        wheel.Get<Picture>()!.Order = -1;
        // The inner wheel keeps its order, unlike the outer one, so it is made half transparent
        // instead.
        inner.Get<Picture>()!.Alpha = 0.45f;
        var embers = new Particles
        {
            Rate = 70, Area = new(160, 20), Size = new(8, 24), EndSize = 0.2f, Life = new(0.25f, 0.6f), Speed = new(150, 420),
            Direction = 150, Spread = 40, Pull = new(0, -500), Colour = Colour.Of(Ember), Order = 2,
        };
        // Both wheels make one full turn in 0.26 seconds, from 0 to -360 and from 60 to -300. They
        // end in the pose they began with, so a repeat shows no jump. The embers get an empty
        // motion because the particles move by themselves.
        return new Burst("RollingBlade", 0.26f)
            .With(new SceneObject("Wheel", wheel, inner), motion => motion
                .Turn(wheel, (0, 0), (0.13f, -180), (0.26f, -360)).Turn(inner, (0, 60), (0.13f, -120), (0.26f, -300)))
            .With(new SceneObject("Embers").At(0, -1).With(embers), _ => { })
            .Make();
    }

    [Template("Effect/RollingEnd")]
    static SceneObject RollingEnd() => new Burst("RollingEnd")
        .Add("landing", 330, 0, 0.4f, 0.9f, 0, from: 0.5f, to: 1.25f)
        .Add("fire_slash", 340, 0, 0.2f, -0.1f, 1.25f, from: 0.8f, to: 1.1f)
        .Sparks(18, Ember, 0, 1.3f, 0.1f, 0.8f)
        .Make();

    /// <summary>One of three blasts from the blade.</summary>
    [Template("Effect/DragonBreath")]
    static SceneObject DragonBreath() => new Burst("DragonBreath")
        .Add("sparks", 240, 0, 0.12f, 2, 1.15f, from: 0.7f, to: 1.2f)
        .Add("breath", 700, 0, 0.34f, 1.85f, 1.15f, from: 0.3f, to: 1.08f, order: -1)
        .Sparks(14, Ember, 0.04f, 5, 0.9f, 4, 420, 90)
        .Add("cracks", 640, 0.04f, 0.5f, 4.6f, 0, from: 0.5f, to: 1, order: -1)
        .Make();

    /// <summary>Rises behind the hero and breathes over the road ahead.</summary>
    [Template("Effect/FireDragon")]
    static SceneObject FireDragon()
    {
        var figure = new Figure { Art = "Figures/fire_dragon", Order = 1 };
        var box = new BoxShape { Trigger = true, Offset = new(4.2f, 1), Size = new(7, 2.4f) };
        var strike = new FireDragonDamageController { typePlayer = TypeCharacter.Actor };
        var thing = new SkillObjectController();
        var dragon = new SkillFireDragon { damageControl = strike, skillController = thing, a_fire = "a_fire" };
        // Dragon takes thing in its initializer and thing calls back dragon.Init, so this link can
        // only be made once both exist.
        thing.eventControl.Add(dragon.Init);
        var jaw = new SceneObject("Jaw");
        // The jaw follows the figure's own jaw, and the fire is hung on it below, so the breath
        // moves with the mouth.
        figure.Pin(jaw, "jaw");
        var effects = new PlayEffectByFrame
        {
            effects = [new()
            {
                // Has to be the same clip as a_fire of the dragon above, or the flames would not
                // go with the breath that it plays.
                animName = "a_fire",
                frames = [new()
                {
                    // StrikeAtMark below waits for the same mark, which keeps the visible fire and
                    // the hit together. Change both or neither.
                    mark = "e_fire",
                    vfx = Assets.Get<SceneObject>("Effect/DragonFire"),
                    parent = jaw,
                    isAuto = true,
                    isPreloader = true,
                }],
            }],
        };
        return new SceneObject("FireDragon",
                jaw, new SceneObject("Flames") { Tag = PlayerController.TagPlayerAttack }
                    .With(new StrikeAtMark { figure = figure, box = box, marks = ["e_fire"], lasts = 0.15f }, box, strike))
            .With(figure, thing, dragon, effects);
    }
    /// <summary>One breath, down over the road.</summary>
    [Template("Effect/DragonFire")]
    static SceneObject DragonFire() => new Burst("DragonFire")
        .Add("breath", 690, 0, 0.34f, 0.75f, -0.05f, from: 0.3f, to: 1.06f, turn: -15, order: -1)
        .Sparks(12, Ember, 0.06f, 4.5f, -1.6f, 3, 480, 80)
        .Make();
}
