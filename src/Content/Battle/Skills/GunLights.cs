/*
 * Builds the gunner's shots and the effects around them. Lights is the centre: its controller
 * holds clip names, its list at the end pairs clips with effects, and those names are the Template
 * paths further down without their folder. Thus bullet_normal_effect is flash, and flash shows
 * Muzzle. Parts of a burst are timed against each other: Shell drops 8.4 from a height of 6 in
 * 0.24 seconds, so at an even pace it meets the road after about 0.17, just when its burst starts.
 */
namespace Content;

/// <summary>The shots and lights of the gunner.</summary>
static class GunLights
{
    /// <summary>
    /// Mint is the colour of his sparks and embers; White goes only to the cartridge that Muzzle
    /// throws out.
    /// </summary>
    const int Mint = 0x2fe6b8, White = 0xffffff;

    /// <summary>
    /// The last argument names the effect that Lights builds, so the two must be renamed together.
    /// </summary>
    [Template("Shot/Bullet")]
    static SceneObject Bullet() => Shots.Shot(new NormalBulletMovement(), "bullet", 84, 14, 0.6f, 1.35f, "GunLights");

    /// <summary>Announces a rain of shells. It hurts nobody.</summary>
    [Template("Shot/Flare")]
    static SceneObject Flare() => new SceneObject("Flare", Effects.Look("bullet_great", 130)).With(
        new Body { Led = true }, new JetRocketMovement { speed = 16, lifeTime = 0.6f });

    /// <summary>
    /// At a steady speed it flies 10 * 1.2 = 12 units, and Flare 16 * 0.6 = 9.6. The tag and the
    /// trigger box are what set it apart from Flare, which has neither and so touches nothing.
    /// </summary>
    [Template("Shot/Slowing")]
    static SceneObject Slowing() =>
        new SceneObject("Slowing", Effects.Look("bullet_great", 100)) { Tag = EnemyController.TagBulletSlow }.With(
            new Body { Led = true }, new BoxShape { Trigger = true, Size = new(0.9f, 1.15f) },
            new ShooterSlowController(), new JetRocketMovement { speed = 10, lifeTime = 1.2f });

    [Template("Effect/GunLights")]
    static SceneObject Lights()
    {
        var figure = new Figure { Clips = "gun_lights" };
        // The texts are names of clips in gun_lights, not of effects. One that is changed here
        // must be changed in the pairs at the end of the method too. The controller is made before
        // the reaches because they fill four of its fields.
        var rules = new BulletEffectController
        {
            bullet_normal_effect = "flash",
            bullet_explode_effect = "hit",
            bullet_rain_effect = "shell",
            mega_bomb_effect = "bomb",
            shoot_skill_effect = "great_flash",
            skill_laser_effect = "laser",
            skill_fire_start_effect = "flame_start",
            skill_fire_middle_effect = "flame",
            skill_fire_end_effect = "flame_end",
            smoke = "smoke",
            smoke_forever = "smoke_on",
            jet_rocket_effect = "barrels",
            jet_rocket_normal = "rocket",
            jet_rocket_speedy = "rocket_fast",
            jet_rocket_on_ground = "rocket_down",
            s_megaBomb = Heard("MegaBombLands"),
            s_rocket_fly = Heard("MegaBombFalls"),
            s_flame_thrower = Heard("Flamethrower"),
        };
        // Each call makes a hit box for a mark and stores its damage controller in rules through
        // the out argument. Rain and great bomb both use the mark e_burst, but with boxes of very
        // different size: 1.3 by 2.4 against 7 by 4.
        SceneObject[] reaches =
        [
            Shots.Reach(figure, out rules.rainExplodeController, new(0, 1), new(1.3f, 2.4f), 0.12f, "e_burst"),
            Shots.Reach(figure, out rules.megaBombController, new(0, 1.6f), new(7, 4), 0.15f, "e_burst"),
            Shots.Reach(figure, out rules.laserController, new(3.6f, 0), new(10.4f, 1.3f), 0.1f, "e_beam"),
            Shots.Reach(figure, out rules.flameThrowerController, new(1.1f, 0), new(4.8f, 1.6f), 0.1f, "e_burn"),
        ];
        // Several clips may share an effect: flame_start and flame both show Torch, and the three
        // rocket clips all show Rocket. A change to one of those templates is therefore seen in
        // all clips that use it.
        return Shots.Lights("GunLights", rules, figure, reaches,
            ("flash", "Muzzle"), ("great_flash", "GreatMuzzle"), ("hit", "BulletHit"), ("shell", "Shell"), ("bomb", "GreatBomb"),
            ("laser", "Laser"),
            ("flame_start", "Torch"), ("flame", "Torch"), ("smoke", "Puff"), ("smoke_on", "Smoke"), ("barrels", "Barrels"),
            ("rocket", "Rocket"), ("rocket_fast", "Rocket"), ("rocket_down", "Rocket"));
    }

    static Sound? Heard(string name) => Assets.Get<Sound>("Sounds/Heroes/Rivoru/" + name);

    /// <summary>
    /// The single spark is really a cartridge: the last arguments replace the usual spark with the
    /// sprite brass from the atlas guns, and it leaves from 0.5 behind the flash.
    /// </summary>
    [Template("Effect/Muzzle")]
    static SceneObject Muzzle() => new Burst("Muzzle")
        .Add("muzzle", 110, 0, 0.1f, from: 0.7f, to: 1.15f)
        .Sparks(1, White, 0, -0.5f, 0.1f, 0.1f, 420, 24, "guns", "brass", 24)
        .Make();

    /// <summary>
    /// The smoke ring starts 0.04 seconds after the flash and lasts until 0.54, so it drifts on by
    /// itself once the flash has gone at 0.18.
    /// </summary>
    [Template("Effect/GreatMuzzle")]
    static SceneObject GreatMuzzle() => new Burst("GreatMuzzle")
        .Add("muzzle", 230, 0, 0.18f, from: 0.6f, to: 1.15f)
        .Add("smoke_ring", 70, 0.04f, 0.5f, 0.3f, from: 0.4f, to: 1.5f, goX: 0.9f)
        .Sparks(8, Mint, high: 600)
        .Make();

    [Template("Effect/BulletHit")]
    static SceneObject BulletHit() =>
        new Burst("BulletHit").Add("shot_hit", 105, 0, 0.15f, from: 0.5f, to: 1.15f).Sparks(4, Mint, high: 420, spread: 90).Make();

    /// <summary>Falls onto the road and bursts there.</summary>
    [Template("Effect/Shell")]
    static SceneObject Shell() => new Burst("Shell")
        .Add("shell", 40, 0, 0.24f, -0.3f, 6, from: 1, to: 1, goX: 0.42f, goY: -8.4f)
        .Add("shell_burst", 190, 0.17f, 0.32f, from: 0.4f, to: 1.1f)
        .Sparks(8, Mint, 0.17f, 0, 0.2f, 0.6f, 650)
        .Make();

    /// <summary>
    /// The two puffs mirror each other, from 1.2 out to 2 on either side. They begin at 0.16, under
    /// cover of the blast, and stay until 0.76, long after it ends at 0.34.
    /// </summary>
    [Template("Effect/GreatBomb")]
    static SceneObject GreatBomb() => new Burst("GreatBomb")
        .Add("great_burst", 640, 0, 0.34f, from: 0.4f, to: 1.08f)
        .Add("puff", 190, 0.16f, 0.6f, -1.2f, 0.6f, from: 0.5f, to: 1.4f, goX: -0.8f, goY: 0.6f)
        .Add("puff", 190, 0.16f, 0.6f, 1.2f, 0.6f, from: 0.5f, to: 1.4f, goX: 0.8f, goY: 0.6f)
        .Sparks(30, Mint, 0, 0, 0.4f, 2, 900, 80)
        .Make();

    /// <summary>
    /// The beam grows only from 0.97 to 1, so it has nearly its full length from the first moment,
    /// as a beam should; the muzzle flash goes out 0.06 seconds earlier.
    /// </summary>
    [Template("Effect/Laser")]
    static SceneObject Laser() => new Burst("Laser")
        .Add("laser_beam", 780, 0, 0.2f, from: 0.97f, to: 1)
        .Add("muzzle", 120, 0, 0.14f, from: 0.6f, to: 1.1f)
        .Make();

    /// <summary>Two flames that pass each other.</summary>
    [Template("Effect/Torch")]
    static SceneObject Torch()
    {
        // Length of one flicker. The keys below stand at 0, 0.1 and 0.2, and the first equals the
        // last, so that a repeat runs on without a jump.
        const float round = 0.2f;
        var (near, far) = (Effects.Look("torch_fire", 350), Effects.Look("torch_fire", 270));
        far.Scale = new(1, -1, 1);
        // The flames move against each other: while near grows from 0.92 to 1.08, far shrinks from
        // 1.1 to 0.9, and they turn in opposite directions. If they moved alike they would look
        // like one flame.
        return new Burst("Torch", round)
            .With(new SceneObject("Near", near),
                motion => motion.Scale(near, (0, 0.92f), (round / 2, 1.08f), (round, 0.92f))
                    .Turn(near, (0, -2), (round / 2, 3), (round, -2)))
            .With(new SceneObject("Far", far),
                motion => motion.Scale(far, (0, 1.1f), (round / 2, 0.9f), (round, 1.1f)).Turn(far, (0, 3), (round / 2, -3), (round, 3)))
            .With(new SceneObject("Embers").With(new Particles
            {
                Rate = 40,
                Area = new(20, 20),
                Size = new(8, 18),
                EndSize = 0.3f,
                Life = new(0.3f, 0.6f),
                Speed = new(500, 900),
                Direction = 0,
                Spread = 12,
                Pull = new(0, 500),
                Colour = Colour.Of(Mint),
                Order = 1,
            }), _ => { })
            .Make();
    }

    /// <summary>
    /// The puffs part to the left and right. The second is smaller and comes 0.03 seconds later,
    /// which keeps the pair from looking like one mirrored picture.
    /// </summary>
    [Template("Effect/Puff")]
    static SceneObject Puff() => new Burst("Puff")
        .Add("puff", 90, 0, 0.5f, -0.3f, 0.25f, from: 0.4f, to: 1.3f, goX: -0.5f, goY: 0.2f)
        .Add("puff", 70, 0.03f, 0.5f, 0.3f, 0.2f, from: 0.4f, to: 1.2f, goX: 0.5f, goY: 0.15f)
        .Make();

    /// <summary>Smoke from his boots, while he stands and shoots.</summary>
    [Template("Effect/Smoke")]
    static SceneObject Smoke() => new Burst("Smoke", 1)
        .With(new SceneObject("Puffs").At(-0.2f, 0.1f).With(Sprites("puff", new()
        {
            Rate = 9,
            Area = new(110, 10),
            Size = new(40, 70),
            EndSize = 1.6f,
            Life = new(0.5f, 0.9f),
            Speed = new(40, 130),
            Spread = 60,
            Order = -1,
        })), _ => { })
        .Make();

    /// <summary>Cartridges that fall while all barrels fire.</summary>
    [Template("Effect/Barrels")]
    static SceneObject Barrels() => new Burst("Barrels", 0.3f)
        .With(new SceneObject("Brass").At(-1, 0.1f).With(Sprites("brass", new()
        {
            Rate = 24,
            Area = new(20, 10),
            Size = new(20, 26),
            Life = new(0.5f, 0.8f),
            Speed = new(350, 620),
            Direction = 100,
            Spread = 22,
            Spin = new(-900, 900),
            Pull = new(0, -1700),
            Order = 1,
        })), _ => { })
        .Make();

    /// <summary>
    /// Nothing moves here but the particles, hence the empty motions; the flight has to come from
    /// the clip or object that carries this. The trail starts 0.6 behind the bomb, leaves backwards
    /// at 180 degrees and is drawn behind it.
    /// </summary>
    [Template("Effect/Rocket")]
    static SceneObject Rocket() => new Burst("Rocket", 0.3f)
        .With(new SceneObject("Bomb", Effects.Look("bomb", 130)), _ => { })
        .With(new SceneObject("Trail").At(-0.6f, 0).With(Sprites("puff", new()
        {
            Rate = 34,
            Area = new(10, 10),
            Size = new(26, 44),
            EndSize = 1.5f,
            Life = new(0.25f, 0.5f),
            Speed = new(60, 160),
            Direction = 180,
            Spread = 20,
            Order = -1,
        })), _ => { })
        .Make();

    /// <summary>Steam from his boots, which push him.</summary>
    [Template("Effect/Steam")]
    static SceneObject Steam() => new Burst("Steam").Add("steam", 170, 0, 0.45f, 0.2f, 0, from: 0.4f, to: 1.25f, goX: -0.4f).Make();

    /// <summary>The blast from which he comes out.</summary>
    [Template("Effect/Bang")]
    static SceneObject Bang() => new Burst("Bang")
        .Add("great_burst", 420, 0, 0.24f, y: 0.2f, from: 0.4f, to: 1.1f)
        .Add("puff", 210, 0.04f, 0.8f, -0.5f, 0.7f, from: 0.6f, to: 1.3f, goX: -0.8f, goY: 0.4f)
        .Add("puff", 230, 0.06f, 0.9f, 0.5f, 0.8f, from: 0.6f, to: 1.3f, goX: 0.9f, goY: 0.5f)
        .Sparks(20, Mint, 0, 0, 0.8f, 0.6f, 800, 90)
        .Make();

    /// <summary>
    /// Puts a sprite of the gunner's atlas into the given particles and returns the same object,
    /// not a copy. Callers pass a new one each time; a shared one would have its sprite overwritten
    /// by the next call.
    /// </summary>
    static Particles Sprites(string sprite, Particles all)
    {
        all.Atlas = Assets.Get<Atlas>("Effects/guns");
        all.Sprite = sprite;
        return all;
    }
}
