/*
 * Builds the pictures of the hammer's skills; no hit box or damage is attached here. The templates
 * start a Burst, add drawings with a start time, a length, a place and a growth, often add sparks,
 * and finish with Make. Beat and Rage hold the recipes that several templates share and differ
 * only in their arguments. HammerStorm and ArmourOfLightning give the Burst a length and write
 * their keys by hand through With, because their drawings have to move or take turns. Nothing is
 * shared between effects but the colour of the sparks.
 */
namespace Content;

/// <summary>The effects of the storm hammer's skills. Each begins when the blow lands.</summary>
static class StormSkills
{
    /// <summary>
    /// The colour for all sparks in this class, so that the storm's effects match.
    /// </summary>
    const int Spark = 0xffe45e;

    /// <summary>A low blow all around her, which hits behind her, too.</summary>
    [Template("Effect/SweepStorm")]
    static SceneObject SweepStorm() => new Burst("SweepStorm")
        .Add("storm_slash", 280, 0, 0.2f, 0.2f, -0.1f, from: 0.8f, to: 1.1f, turn: -62)
        .Add("storm_slash", 240, 0, 0.18f, -0.2f, -0.1f, from: 0.8f, to: 1.05f, turn: 62, mirrored: true, order: -1)
        .Make();

    /// <summary>
    /// The shock is over at 0.18 s, while the ring on the ground spreads for twice as long and
    /// carries the blow on.
    /// </summary>
    [Template("Effect/HammerLands")]
    static SceneObject HammerLands() => new Burst("HammerLands")
        .Add("shock", 260, 0, 0.18f, 0, 0.3f, from: 0.5f, to: 1.15f)
        .Add("landing", 260, 0, 0.36f, from: 0.5f, to: 1.25f)
        .Sparks(14, Spark, 0, 0, 0.1f, 1.6f, 600)
        .Make();

    /// <summary>Bolts that fall when she lands.</summary>
    [Template("Effect/BoltLands")]
    static SceneObject BoltLands() => new Burst("BoltLands")
        .Add("bolt", 215, 0, 0.2f, from: 0.98f, to: 1.02f)
        .Add("shock", 300, 0, 0.2f, 0, 0.3f, from: 0.5f, to: 1.2f)
        .Add("landing", 260, 0, 0.36f, from: 0.5f, to: 1.25f)
        .Sparks(18, Spark, 0, 0, 0.1f, 1.6f, 650)
        .Make();

    /// <summary>Hammers of light go round the hero, some before and some behind him.</summary>
    [Template("Effect/HammerStorm")]
    static SceneObject HammerStorm()
    {
        // The path is an ellipse five times as wide as it is deep, which reads as a level circle
        // seen from the side.
        const float round = 0.6f, wide = 2.1f, deep = 0.42f;
        // Twelve steps put a key every 30 degrees, or every 0.05 s. Fewer would make the path
        // visibly angular.
        const int hammers = 3, steps = 12;
        var storm = new Burst("HammerStorm", round);
        var halo = Effects.Look("halo", 470);
        halo.Get<Picture>()!.Order = -1;
        storm.With(new SceneObject("Halo", halo),
            motion => motion.Fade(halo.Get<Picture>()!, (0, 0.75f), (round / 2, 0.45f), (round, 0.75f)));
        for (var i = 0; i < hammers; i++)
        {
            // One hammer is two drawings on the same path: a large one before the hero and a small
            // one behind him. Only one of them shows at a time, which gives the depth.
            var (before, behind) = (Effects.Look("hammer", 230), Effects.Look("hammer", 170));
            behind.Get<Picture>()!.Order = -1;
            // Spreads the hammers evenly over the circle, at 0, 120 and 240 degrees.
            var first = i * MathF.Tau / hammers;
            // One key more than there are steps, so that the last falls at 0.6 s, a full turn on,
            // and the end of the round meets its beginning.
            var way = Enumerable.Range(0, steps + 1).Select(step => (Time: step * round / steps, Angle: first + step * MathF.Tau / steps))
                .ToArray();
            storm.With(new SceneObject("Hammer", before, behind), motion =>
            {
                // The sine decides both height and side. At 90 degrees it is 1: the hammer is at
                // its lowest, y -0.42, and counts as near, so the large drawing gets 1 and the
                // small one 0. At 270 degrees it is the other way round. The fade compares the two
                // truths, near and large, and shows the drawing if they agree. The two spins of
                // -360 end upright, so they close with the round as well.
                foreach (var hammer in new[] { before, behind })
                    motion.Move(hammer, [.. way.Select(at => (at.Time, MathF.Cos(at.Angle) * wide, -MathF.Sin(at.Angle) * deep))])
                        .Turn(hammer, (0, 0), (round / 2, -360), (round, -720))
                        .Fade(hammer.Get<Picture>()!,
                            [.. way.Select(at => (at.Time, MathF.Sin(at.Angle) >= 0 == (hammer == before) ? 1f : 0))]);
            });
        }
        return storm.Make();
    }

    /// <summary>
    /// The halo is gone at 0.3 s, and the ring on the ground goes on until 0.4 s.
    /// </summary>
    [Template("Effect/StormEnd")]
    static SceneObject StormEnd() => new Burst("StormEnd")
        .Add("halo", 620, 0, 0.3f, 0, 1, from: 0.7f, to: 1.2f)
        .Add("landing", 330, 0, 0.4f, 0.5f, 0, from: 0.5f, to: 1.25f)
        .Sparks(18, Spark, 0, 0, 0.8f, 3)
        .Make();

    /// <summary>The bolt that she calls down upon herself.</summary>
    [Template("Effect/LightningArmour")]
    static SceneObject LightningArmour() => new Burst("LightningArmour")
        .Add("bolt", 230, 0, 0.24f, 0, 0, from: 1, to: 1.04f)
        .Add("shock", 460, 0, 0.32f, 0, 1.1f, from: 0.4f, to: 1.3f)
        .Add("halo", 620, 0.02f, 0.4f, 0, 0.2f, from: 0.2f, to: 1.15f)
        .Add("storm_cracks", 520, 0.02f, 0.6f, 0, 0, from: 0.3f, to: 1, order: -1)
        .Sparks(26, Spark, 0.02f, 0, 0.3f, 2, 700)
        .Make();

    /// <summary>The armour itself, for as long as it lasts.</summary>
    [Template("Effect/ArmourOfLightning")]
    static SceneObject ArmourOfLightning()
    {
        // The keys are fractions of this time, so changing it keeps the rhythm and only alters the
        // pace.
        const float flicker = 0.3f;
        var (one, other) = (Effects.Look("armour", 245), Effects.Look("armour_2", 245));
        // The two drawings take turns. The first dims from 0.95 to 0.8 by 0.135 s and is out at
        // 0.15 s, just as the second reaches 0.95; that one then dims until 0.294 s. They cross
        // within 0.015 s, so the shell flickers without leaving her bare.
        return new Burst("ArmourOfLightning", flicker)
            .With(new SceneObject("Shell", one, other).At(0, 0.25f), motion => motion
                .Fade(one.Get<Picture>()!, (0, 0.95f), (flicker * 0.45f, 0.8f), (flicker * 0.5f, 0), (flicker * 0.98f, 0))
                .Fade(other.Get<Picture>()!, (0, 0), (flicker * 0.45f, 0), (flicker * 0.5f, 0.95f), (flicker * 0.98f, 0.8f)))
            .Make();
    }

    /// <summary>A straight line of lightning out of the hammer.</summary>
    [Template("Effect/LightningWeapon")]
    static SceneObject LightningWeapon() => new Burst("LightningWeapon")
        .Add("shock", 330, 0, 0.22f, 1.9f, 1.1f, from: 0.5f, to: 1.2f)
        .Add("lance", 900, 0, 0.14f, 1.7f, 1.1f, from: 0.7f, to: 1)
        .Add("lance", 900, 0.1f, 0.24f, 1.7f, 1.1f, from: 1, to: 1.03f, turn: 180, mirrored: true)
        .Add("shock", 260, 0.06f, 0.3f, 9.2f, 1.1f, from: 0.4f, to: 1.2f)
        .Sparks(30, Spark, 0.02f, 5.5f, 1, 7, 420, 180)
        .Make();

    /// <summary>Three beats on the ground. With each one the sky answers farther out.</summary>
    [Template("Effect/Beat1")]
    static SceneObject Beat1() => Beat(1);

    /// <summary>
    /// Cracks 680 wide and two pairs of bolts, 1.9 and 3.6 away from the middle.
    /// </summary>
    [Template("Effect/Beat2")]
    static SceneObject Beat2() => Beat(2);

    /// <summary>
    /// The widest beat: cracks 940 wide, thirty sparks and three pairs of bolts, the last 5.3 away.
    /// </summary>
    [Template("Effect/Beat3")]
    static SceneObject Beat3() => Beat(3);

    /// <summary>
    /// The number sets the size of the cracks and the shock, the count and spread of the sparks,
    /// and the pairs of bolts. Beat(1) gives cracks 420 wide, ten sparks and one pair.
    /// </summary>
    static SceneObject Beat(int number)
    {
        var beat = new Burst($"Beat{number}")
            .Add("storm_cracks", 160 + number * 260, 0, 0.5f, 0.5f, 0, from: 0.4f, to: 1, order: -1)
            .Add("shock", 130 + number * 70, 0, 0.24f, 1.2f, 0.3f, from: 0.5f, to: 1.2f)
            .Sparks(number * 10, Spark, 0, 1.2f, 0.1f, number, 600);
        for (var bolt = 0; bolt < number; bolt++)
        {
            // Pairs fall one after the other from the middle outwards: at 0.03, 0.09 and 0.15 s,
            // and 1.9, 3.6 and 5.3 away.
            var (strikes, away) = (0.03f + bolt * 0.06f, 1.9f + bolt * 1.7f);
            // The pairs are centred on x 0.4 and not on 0, so the first one falls at 2.3 and -1.5.
            // The left bolt is 0.02 s late, so that the two don't look like mirror images.
            beat.Add("bolt", 215, strikes, 0.22f, 0.4f + away, 0, from: 0.96f, to: 1)
                .Add("bolt_2", 215, strikes + 0.02f, 0.22f, 0.4f - away, 0, from: 0.96f, to: 1);
        }
        return beat.Make();
    }

    /// <summary>A blow of the raging hero, with falling bolts.</summary>
    [Template("Effect/Rampage")]
    static SceneObject Rampage() => Rage("Rampage", 0, (0.04f, 1.9f, "bolt"), (0.14f, -1.7f, "bolt_2"));

    /// <summary>
    /// Differs from Rampage in the tilt of the slash and in swapping the two bolt drawings, so that
    /// blows in a row don't look alike.
    /// </summary>
    [Template("Effect/RampageBack")]
    static SceneObject RampageBack() => Rage("RampageBack", 40, (0.03f, 2.3f, "bolt_2"), (0.11f, -1.2f, "bolt"));

    /// <summary>
    /// A slash, tilted by the given angle, and then the bolts. With no bolts given, only the slash
    /// remains.
    /// </summary>
    static SceneObject Rage(string name, float tilt, params (float At, float X, string Bolt)[] bolts)
    {
        var rage = new Burst(name).Add("storm_slash", 330, 0, 0.2f, -0.1f, 1.25f, from: 0.75f, turn: tilt);
        // A bolt and the shock at its foot share start, length and x, so that the ground answers
        // at once.
        foreach (var (at, x, bolt) in bolts)
            rage.Add(bolt, 205, at, 0.15f, x, 0, from: 0.96f, to: 1).Add("shock", 130, at, 0.15f, x, 0.2f, from: 0.6f, to: 1.2f);
        return rage.Make();
    }

    /// <summary>
    /// The bolt and the shock share x 1.3, which marks one point of impact. The cracks are drawn
    /// behind and last until 0.62 s, longer than the other drawings.
    /// </summary>
    [Template("Effect/RampageEnd")]
    static SceneObject RampageEnd() => new Burst("RampageEnd")
        .Add("storm_slash", 430, 0, 0.22f, -0.1f, 1.25f, from: 0.7f, to: 1.15f)
        .Add("bolt", 260, 0, 0.26f, 1.3f, 0, from: 0.98f, to: 1.02f)
        .Add("shock", 480, 0, 0.3f, 1.3f, 0.5f, from: 0.4f, to: 1.25f)
        .Add("storm_cracks", 760, 0.02f, 0.6f, 0.6f, 0, from: 0.3f, to: 1, order: -1)
        .Sparks(36, Spark, 0.02f, 1.2f, 0.1f, 2, 850)
        .Make();
}
