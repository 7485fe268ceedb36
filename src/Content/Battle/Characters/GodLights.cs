/*
 * Builds the effects that accompany the gods' blows, each registered as a template under
 * "Effect/". All but VoidEye chain drawings and sparks on a Burst, and Gods ties them to clips
 * through Shows, giving the name without the prefix. Burst.Make adds a DestroyObjectInTime, which
 * Shows looks for when it decides whether the effect ends by itself. Those effects carry no hit
 * box, since Gods sets up the damage separately, so places and times here must be kept in step
 * with it by hand. VoidEye is assembled directly and brings its own hit box.
 */
namespace Content;

/// <summary>What the blows of the gods look like, seen from the ground under them.</summary>
static class GodLights
{
    /// <summary>
    /// Spark, Mint and Sky repeat the light colours that Gods gives to the lightning, machine and
    /// void gods, so change both places together. Ember and Blue are paler than the lights of their
    /// gods.
    /// </summary>
    const int Ember = 0xffb04a, Spark = 0xffe45e, Mint = 0x2fe6b8, White = 0xffffff, Sky = 0x3fd8ff, Blue = 0x8fa8ff;

    /// <summary>
    /// The drawing is gone after 0.18 s, but Sparks counts 0.75 s from its start, so the whole
    /// effect lives 0.75 s.
    /// </summary>
    [Template("Effect/GodFist")]
    static SceneObject Fist() =>
        new Burst("GodFist").Add("hit", 230, 0, 0.18f, 1.7f, 1.1f, from: 0.5f, to: 1.15f).Sparks(10, Ember, 0, 1.7f, 1, 0.4f, 520, 90)
            .Make();

    [Template("Effect/GodDive")]
    static SceneObject Dive() => new Burst("GodDive")
        .Add("landing", 330, 0, 0.4f, 0.6f, 0, from: 0.5f, to: 1.25f)
        .Add("pillar_low", 170, 0.02f, 0.3f, 1.3f, -0.05f, from: 0.3f, to: 1, goX: 0.5f)
        .Add("pillar_low", 150, 0.02f, 0.3f, -0.2f, -0.05f, from: 0.3f, to: 1, goX: -0.5f, mirrored: true)
        .Sparks(22, Ember, 0, 0.6f, 0.2f, 1.2f, 720)
        .Make();

    [Template("Effect/GodClap")]
    static SceneObject Clap() => new Burst("GodClap")
        .Add("shock", 330, 0, 0.24f, 1.15f, 1.15f, from: 0.3f, to: 1.25f)
        .Sparks(12, Spark, 0, 1.15f, 1.1f, 0.4f, 600, 120)
        .Make();

    /// <summary>Bolts that fall one after another, each further away.</summary>
    [Template("Effect/GodBolts")]
    static SceneObject Bolts()
    {
        var bolts = new Burst("GodBolts");
        for (var i = 0; i < 3; i++)
        {
            // Gives starts of 0, 0.04 and 0.08 s at 2.5, 4 and 5.5 units, all inside the reach of
            // 2 to 6 that Gods.Far sets. Burst keeps a later part at zero alpha until its start,
            // so no bolt shows early.
            var (at, x) = (i * 0.04f, 2.5f + i * 1.5f);
            bolts.Add(i == 1 ? "bolt_2" : "bolt", 150, at, 0.2f, x, 0, from: 0.98f, to: 1.03f)
                .Add("storm_cracks", 190, at, 0.5f, x, 0, from: 0.4f, to: 1, order: -1)
                .Sparks(8, Spark, at, x, 0.1f, 0.6f, 560);
        }
        return bolts.Make();
    }

    /// <summary>
    /// With no sparks to prolong it, this effect ends with the puff after 0.3 s. The puff drifts
    /// back from 0.9 to 0.5 while the hit stays in front.
    /// </summary>
    [Template("Effect/GodGlove")]
    static SceneObject Glove() =>
        new Burst("GodGlove").Add("hit", 250, 0, 0.18f, 1.9f, 1, from: 0.4f, to: 1.15f)
            .Add("puff", 90, 0, 0.3f, 0.9f, 0.9f, from: 0.5f, to: 1.3f, goX: -0.4f).Make();

    /// <summary>Rockets out of the god's head. They burst on the road when the blow falls.</summary>
    [Template("Effect/GodRockets")]
    static SceneObject Rockets()
    {
        // Gods starts this effect at the mark "e_launch" but opens the hit box at "e_far", so the
        // flight time has to agree with the gap between those marks, or bursts and damage drift
        // apart.
        const float flight = 0.13f, high = 2.9f;
        var rockets = new Burst("GodRockets");
        for (var i = 0; i < 4; i++)
        {
            var x = 2.3f + i * 1.15f;
            // The turn points the rocket down its path: for x = 2.3 it is about -51.6 degrees, for
            // x = 5.75 about -26.8. Each rocket lasts 0.03 s beyond the flight, so it is still
            // fading when the first burst opens at 0.13 s; the later bursts follow 0.02 s apart.
            rockets.Add("bullet_great", 120, 0, flight + 0.03f, 0.1f, high, from: 0.8f, to: 1, goX: x, goY: -high,
                turn: -MathF.Atan2(high, x) / MathF.PI * 180)
                .Add("shell_burst", 150, flight + i * 0.02f, 0.32f, x, 0, from: 0.4f, to: 1.1f)
                .Sparks(5, Mint, flight, x, 0.2f, 0.4f, 560);
        }
        return rockets.Make();
    }

    [Template("Effect/GodSpin")]
    static SceneObject Spin() => new Burst("GodSpin").Add("whirl", 400, 0.06f, 0.4f, 0.3f, 0, from: 0.5f, to: 1.05f, order: -1)
        .Sparks(14, White, 0.1f, 0.3f, 0.6f, 1.2f, 620, 90, "wind", "leaf", 28).Make();

    /// <summary>A gust that walks along the road.</summary>
    [Template("Effect/GodGust")]
    static SceneObject Gust() => new Burst("GodGust")
        .Add("gust", 360, 0, 0.42f, 1.7f, 0.9f, from: 0.5f, to: 1.1f, goX: 4.2f)
        .Add("whirl", 200, 0, 0.4f, 2, 0, from: 0.5f, to: 1, goX: 4)
        .Sparks(20, White, 0.05f, 3.8f, 0.4f, 4, 620, 60, "wind", "leaf", 28)
        .Make();

    [Template("Effect/GodBite")]
    static SceneObject Bite() =>
        new Burst("GodBite").Add("hit", 210, 0, 0.16f, 1.6f, 1.2f, from: 0.4f, to: 1.15f).Sparks(12, Sky, 0, 1.5f, 1.2f, 0.4f, 520, 120)
            .Make();

    [Template("Effect/GodShield")]
    static SceneObject Shield() =>
        new Burst("GodShield").Add("shock", 280, 0, 0.22f, 1.75f, 1.1f, from: 0.4f, to: 1.2f).Sparks(10, Blue, 0, 1.7f, 1, 0.4f, 560, 100)
            .Make();

    [Template("Effect/GodLunge")]
    static SceneObject Lunge() => new Burst("GodLunge")
        .Add("shock", 240, 0, 0.28f, 1.9f, 0.9f, from: 0.4f, to: 1.15f)
        .Sparks(18, Blue, 0, 0.6f, 0.7f, 1.4f, 420, 150)
        .Make();

    /// <summary>An eye that opens in the air, and hurts whoever stands before it.</summary>
    [Template("Effect/VoidEye")]
    static SceneObject VoidEye()
    {
        const float time = 0.5f, opens = 0.08f;
        // The offset is half the height, so the box stands on the ground and spans 2 units to
        // either side. The same instance goes to StrikeInTime below, which must act on the box
        // that the object really carries.
        var box = new BoxShape { Trigger = true, Offset = new(0, 1.2f), Size = new(4, 2.4f) };
        var glow = new Picture { Image = Image.Glow, Width = 520, Height = 460, Colour = Colour.Of(Sky, 0.7f), Order = -1 };
        return new SceneObject("VoidEye",
                new SceneObject("Glow").At(0, 0.9f).With(glow),
                new SceneObject("Gaze") { Tag = PlayerController.TagPetAttack }.With(
                    new Body { Led = true }, box, new StrikeInTime { box = box, after = opens },
                    new DamageController { typePlayer = TypeCharacter.Pet }))
            .With(new Figure { Art = "Figures/void_eye", Clip = "open", Order = 1 }, new DestroyObjectInTime { time = time });
    }
}
