/*
 * Gives the ring blade's hero his hit boxes, effects, sounds and thrown blade. Reaches and Show
 * meet only in the mark names of his clips, such as e_lands, which both opens a box and starts
 * RingLands. The private methods below are templates, found by the name in their attribute, and
 * are mostly bursts of timed sprites. Reaches also writes to the hero, and Show adds two points to
 * his object on which effects hang.
 */
namespace Content;

/// <summary>The hit boxes and lights of the ring blade. Only the health that he pays is red, and only on him.</summary>
static class RingSkills
{
    const int Blue = 0x8fa2ff, Red = 0xff5a4a;

    /// <summary>Seconds from the throw until he has the blade again, as in his clip.</summary>
    const float Flight = 0.267f;

    /// <summary>A box for each kind of blow, below the hero's own hit box.</summary>
    public static SceneObject[] Reaches(ZudivodovController hero, Figure figure)
    {
        // Made ahead of the list because the same two boxes are needed twice: the hero keeps their
        // shapes, and the returned array holds the objects. Calling Reach again in the list would
        // give the hero shapes that are not in the scene.
        var (meteor, presence) = (Reach(2.7f, 5.5f, 0, "e_meteor"), Reach(0, 14, 0.16f, "e_presence"));
        // The order counts for whoever reads it by index: meteor is 0, presence 1.
        hero.colliderSkill = [meteor.Get<Shape>()!, presence.Get<Shape>()!];
        // The throw and the return share one box, as e_throw and e_back are marks of the same
        // flight. Weighs sets a blow apart from the others: 1.3 for the lunge, 0.8 for the throw.
        return
        [
            Reach(0.4f, 4, 0, "e_round").Weighs(0.9f), Reach(1, 3.2f, 0, "e_lunge").Weighs(1.3f),
            Reach(3, 4, 0, "e_throw", "e_back").Weighs(0.8f),
            Reach(1.3f, 2.2f, 0, "e_wheel"), Reach(0.45f, 3.9f, 0, "e_lands"),
            meteor, Reach(3.1f, 5.8f, 0.1f, "e_sky"), Reach(0, 9, 0.12f, "e_blood"), presence, Reach(0, 5, 0.1f, "e_price"),
        ];

        SceneObject Reach(float middle, float width, float spreads, params List<string> marks) =>
            Fighters.Reach(hero, figure, middle, width, spreads, marks);
    }

    public static void Show(PlayerController hero)
    {
        // The shoulder is a fixed point on the hero, while the palm is pinned to hand_l and
        // follows the figure. The hero's object must already have its Figure when this is called,
        // since Pin is called on it.
        var shoulder = new SceneObject("Shoulder").At(-0.1f, 1.2f);
        var hand = new SceneObject("Palm");
        hero.Object.Add(shoulder);
        hero.Object.Add(hand);
        hero.Object.Get<Figure>()!.Pin(hand, "hand_l");
        hero.Shows("ring_1", "e_swing", "RingCut", shoulder, along: true);
        hero.Shows("ring_2", "e_round", "RingRound", shoulder, along: true);
        hero.Shows("ring_3", "e_swing", "RingCutUp", shoulder, along: true);
        hero.Shows("attack_f", "e_lunge", "RingLunge");
        hero.Shows("jump_attack_start", "", "RingWheel", hero.heart, along: true);
        hero.Shows("jump_attack_middle", "", "RingWheels", hero.heart);
        hero.Shows("jump_attack_landing", "e_lands", "RingLands");
        // The landing effect serves a second time here, when his blade comes down as he appears,
        // so a change to RingLands shows in both clips.
        hero.Shows("appear", "e_blade_lands", "RingLands");
        hero.Shows("skill_meteor", "e_falls", "Meteor");
        hero.Shows("skill_sky", "e_sky", "PiercingSky");
        // Two effects in one clip: the cut goes with the palm at e_palm, and the wave is tied to
        // e_blood, the mark that also has a box in Reaches.
        hero.Shows("skill_blood", "e_palm", "Palm", hand, along: true);
        hero.Shows("skill_blood", "e_blood", "BloodWave");
        hero.Shows("skill_presence", "e_presence", "Presence");
        hero.Shows("skill_price", "e_price", "Price");
    }

    /// <summary>
    /// These marks are separate from the e_ marks of the boxes, so a sound can be moved in a clip
    /// without moving the blow.
    /// </summary>
    public static IReadOnlyList<(string Mark, string Sound)> Sounds =>
        [("sfx_catch", "Catch"), ("sfx_meteor", "Meteor"), ("sfx_sky", "Sky"), ("sfx_blood", "Blood"), ("sfx_crown", "Crown"),
            ("sfx_price", "Price")];

    /// <summary>The thrown blade. It changes with his costume.</summary>
    public static SceneObject ThrownBlade(int hero)
    {
        const float far = 4;
        var blade = new SceneObject("Blade").At(-0.1f, -0.8f)
            .With(new Figure { Art = $"Figures/hero{hero}", Clip = "thrown", Loop = true, Order = 1 }, new SkinPlayer { heroId = hero });
        var wheel = Effects.Look("ring_wheel", 250);
        // Way carries wheel and blade together, so moving it moves both, while the wheel can turn
        // without turning the blade.
        var (way, end) = (new SceneObject("Way", wheel, blade).At(0.9f, 1), new DestroyObjectInTime { isAnim = true });
        // Positions count from where way stands. It leaves 0.9, is 4 further out at half of
        // Flight, about 0.13 seconds, and is back at the end. The wheel makes one full turn out
        // and one back. Remove is called at the same moment as the last key, so the blade goes
        // just as he has it again.
        var flies = new MotionState("Fly", Flight)
            .Move(way, (0, 0, 0), (Flight / 2, far, 0), (Flight, 0, 0))
            .Turn(wheel, (0, 0), (Flight / 2, -360), (Flight, -720))
            .Call(Flight, end.Remove);
        var motion = new Motion(flies) { Begin = "Fly" };
        // Handed over switched off; the code that throws it has to switch it on.
        return new SceneObject("Thrown", way) { On = false }.With(motion, end);
    }

    [Template("Effect/RingCut")]
    static SceneObject RingCut() => Effects.Arc("ring_slash");

    /// <summary>
    /// Takes a fresh RingCut and turns it into a cut from below, so a change to RingCut changes
    /// this one too.
    /// </summary>
    [Template("Effect/RingCutUp")]
    static SceneObject RingCutUp() => Effects.FromBelow(RingCut());

    /// <summary>
    /// Two slashes turned by -62 and 62, one mirrored and drawn behind him, close into a ring
    /// around his body.
    /// </summary>
    [Template("Effect/RingRound")]
    static SceneObject RingRound() => new Burst("RingRound")
        .Add("ring_slash", 280, 0, 0.18f, 0.2f, -0.1f, from: 0.8f, to: 1.1f, turn: -62)
        .Add("ring_slash", 240, 0, 0.16f, -0.2f, -0.1f, from: 0.8f, to: 1.05f, turn: 62, mirrored: true, order: -1)
        .Make();

    [Template("Effect/RingLunge")]
    static SceneObject RingLunge() => new Burst("RingLunge")
        .Add("lunge", 400, 0, 0.22f, 3.2f, 1, from: 0.7f, to: 1.06f)
        .Sparks(8, Blue, 0, 2.4f, 0.8f, 1, 350, 60)
        .Make();

    [Template("Effect/RingWheel")]
    static SceneObject RingWheel() => new Burst("RingWheel").Add("ring_wheel", 250, 0, 0.17f, from: 0.6f, to: 1.05f).Make();

    /// <summary>Blades that turn around him while he falls.</summary>
    [Template("Effect/RingWheels")]
    static SceneObject RingWheels()
    {
        const float round = 0.2f;
        var wheel = Effects.Look("ring_wheel", 270);
        // A full turn in 0.2 seconds: -360 looks the same as 0, so the wheel can go on without a
        // jump.
        return new Burst("RingWheels", round).With(wheel, motion => motion.Turn(wheel, (0, 0), (round / 2, -180), (round, -360))).Make();
    }

    [Template("Effect/RingLands")]
    static SceneObject RingLands() => new Burst("RingLands")
        .Add("landing", 330, 0, 0.36f, 0.4f, 0, from: 0.5f, to: 1.25f)
        .Sparks(12, Blue, 0, 0.4f, 0.1f, 2, 520)
        .Make();

    /// <summary>A rock from the sky. Unlike those of monsters it has no shadow before it.</summary>
    [Template("Effect/Meteor")]
    static SceneObject Meteor()
    {
        // Rock, bursts and sparks all use these two, so they stay in step when one is changed. The
        // box for e_meteor has its own numbers in Reaches and does not follow.
        const float falls = 0.25f, ahead = 2.4f;
        var rock = Effects.Look("meteor", 190).At(ahead, 0.3f);
        var picture = rock.Get<Picture>()!;
        rock.Turn = new(0, 0, -18);
        // The rock comes from 2.6 behind and 8 above its place, and at half the time is at half
        // the way, so its speed is even. It fades within 0.02 seconds of landing at 0.25, when the
        // first burst begins. The second starts at 0.35 with a strength of 0.4 and glows on until
        // 0.75.
        return new Burst("Meteor")
            .With(rock,
                motion => motion.Move(rock, (0, -2.6f, 8), (falls * 0.5f, -1.3f, 4), (falls, 0, 0))
                    .Fade(picture, (0, 1), (falls, 1), (falls + 0.02f, 0)))
            .Add("meteor_burst", 560, falls, 0.2f, ahead, 0, from: 0.5f, to: 1.06f)
            .Add("meteor_burst", 460, falls + 0.1f, 0.4f, ahead, 0, from: 1, to: 1.05f, order: -1, strength: 0.4f)
            .Sparks(24, Blue, falls, ahead, 0.2f, 3, 900)
            .Make();
    }

    /// <summary>Blades of light come up through the road, one after another.</summary>
    [Template("Effect/PiercingSky")]
    static SceneObject PiercingSky()
    {
        var sky = new Burst("PiercingSky").Sparks(18, Blue, 0, 3, 0.1f, 5, 800, 30);
        // The blades run outward from 0.9 to 5.5, shrinking from 104 to 80, each 0.03 seconds
        // after the one before. Every blade has a pale second picture that starts 0.16 seconds
        // after the first, which lasts 0.2, so the two overlap briefly and the light dies away
        // instead of vanishing.
        for (var i = 0; i < 5; i++)
            sky.Add("sky_blade", 104 - i * 6, i * 0.03f, 0.2f, 0.9f + i * 1.15f, -0.1f, from: 0.35f, to: 1.02f)
                .Add("sky_blade", 80 - i * 4, i * 0.03f + 0.16f, 0.26f, 0.9f + i * 1.15f, -0.1f, from: 1, to: 0.9f, order: -1,
                    strength: 0.35f);
        return sky.Make();
    }

    [Template("Effect/Palm")]
    static SceneObject Palm() =>
        new Burst("Palm").Add("palm_cut", 80, 0, 0.2f, from: 0.5f, to: 1.15f).Sparks(7, Red, 0.02f, 0, 0, 0.1f, 260, 60).Make();

    [Template("Effect/BloodWave")]
    static SceneObject BloodWave()
    {
        var wave = new Burst("BloodWave").Add("ring_wheel", 420, 0, 0.2f, 0, 1, from: 0.4f, to: 1.1f);
        // Each step sends a wave to both sides, at 0.9, 2 and 3.1, each smaller and 0.05 seconds
        // later. Side gives the direction, and the left one is mirrored so that it faces outward.
        for (var i = 0; i < 3; i++)
            foreach (var side in (int[])[1, -1])
                wave.Add("blood_wave", 230 - i * 30, i * 0.05f, 0.2f, side * (0.9f + i * 1.1f), -0.05f, from: 0.4f, to: 1.05f,
                    goX: side * 0.7f, mirrored: side < 0);
        return wave.Sparks(16, Blue, 0.04f, 0, 0.1f, 7, 500).Make();
    }

    /// <summary>A crown above him that presses monsters down.</summary>
    [Template("Effect/Presence")]
    static SceneObject Presence()
    {
        // The second, weaker crown starts at 0.14, before the first ends at 0.2, so there is no
        // gap between flash and afterglow.
        var presence = new Burst("Presence")
            .Add("crown_light", 300, 0, 0.2f, 0, 2.5f, from: 0.4f, to: 1.05f)
            .Add("crown_light", 240, 0.14f, 0.5f, 0, 2.5f, from: 1.1f, to: 1, order: -1, strength: 0.6f);
        // Counts from 1, so the weights stand at 1.4, 3, 4.6 and 6.2 on either side and leave the
        // hero's own place free. They sink by 0.5, the outer ones slightly later.
        for (var i = 1; i <= 4; i++)
            foreach (var side in (int[])[1, -1])
                presence.Add("weight", 74, i * 0.02f, 0.2f, side * (i * 1.6f - 0.2f), 0.5f, from: 0.8f, to: 1, goY: -0.5f);
        return presence.Make();
    }

    [Template("Effect/Price")]
    static SceneObject Price() => new Burst("Price")
        .Add("blue_flame", 190, 0, 0.2f, 0, 0.2f, from: 0.4f, to: 1.2f)
        .Add("blood_wave", 190, 0, 0.2f, 1.2f, -0.05f, from: 0.4f, to: 1.05f, goX: 0.8f)
        .Add("blood_wave", 190, 0, 0.2f, -1.2f, -0.05f, from: 0.4f, to: 1.05f, goX: -0.8f, mirrored: true)
        .Sparks(14, Blue, 0, 0, 0.6f, 2, 700)
        .Make();

    /// <summary>Flames on his shoulders, while his power lasts.</summary>
    [Template("Effect/PowerFlames")]
    static SceneObject PowerFlames()
    {
        const float flicker = 0.36f;
        var (near, far) = (Effects.Look("blue_flame", 40).At(-0.36f, 1.28f), Effects.Look("blue_flame", 32).At(0.26f, 1.3f));
        far.Get<Picture>()!.Order = -1;
        // The two flames flicker against each other, one growing as the other shrinks, and both
        // end as they began, so a repeat is smooth. The far one is drawn behind him.
        return new Burst("PowerFlames", flicker)
            .With(near,
                motion => motion.Scale(near, (0, 1), (flicker / 2, 1.25f), (flicker, 1))
                    .Turn(near, (0, 6), (flicker / 2, -6), (flicker, 6)))
            .With(far,
                motion => motion.Scale(far, (0, 1.2f), (flicker / 2, 0.95f), (flicker, 1.2f))
                    .Turn(far, (0, -6), (flicker / 2, 8), (flicker, -6)))
            .Make();
    }
}
