/*
 * Builds the mage's spells as scene objects out of drawings, a motion, a rules component and a hit
 * box. A template method creates the rules first, because the motion's states take their names
 * from them and call back into them at set times. EarthSpirit and Chaos play a single start state
 * and go through Striking; WindSpirit and BlackHole have a start, a looping idle and an end, and
 * go through Lasting. Both helpers leave the common assembly to Put, which also fills the rules'
 * fields. FireSpirit is put together by hand, since its rules hold a collider of their own and a
 * bullet to send.
 */
namespace Content;

/// <summary>The mage's spells: three spirits, a black hole, and all of it at once.</summary>
static partial class SpiritSkills
{
    [Template("Effect/FireSpirit")]
    static SceneObject FireSpirit()
    {
        var flame = Effects.Look("fire_spirit", 74);
        var rules = new SkillFireSpirit
        {
            mageBullet = Assets.Get<SceneObject>("Shot/Ember")!,
            effectShoot = Assets.Get<SceneObject>("Effect/Match")!,
            circleCollider2D = new() { Trigger = true },
        };
        // The states join without a jump: the flame overshoots to 1.25 and settles at 1 by 0.25 s,
        // the idle loop ends on the keys it began with, and the exit starts from 1 again.
        rules.animation = new Motion(
            Coming(rules, 0.25f).Scale(flame, (0, 0.1f), (0.16f, 1.25f), (0.25f, 1)),
            new MotionState(rules.a_Idle, 0.8f, loop: true).Move(flame, (0, 0, 0), (0.4f, 0, 0.16f), (0.8f, 0, 0))
                .Turn(flame, (0, -6), (0.4f, 6), (0.8f, -6)),
            Going(rules, 0.3f).Scale(flame, (0, 1), (0.1f, 1.2f), (0.3f, 0.05f)));
        // The collider added here is the very object that the rules hold, so what they do to it
        // acts on the one in the scene. The same goes for the motion.
        return new SceneObject("FireSpirit", flame).With(rules.animation, new Body { Led = true }, rules.circleCollider2D, rules).Dyed();
    }

    /// <summary>Three backs of stone that rise from the ground.</summary>
    [Template("Effect/EarthSpirit")]
    static SceneObject EarthSpirit()
    {
        // Must outlast the last back: it starts at 0.06 s and has sunk 0.66 s later, at 0.72 s.
        const float lasts = 0.75f;
        var rules = new SkillEarthSpirit();
        // There is no idle or end state here, so this one state has to make both calls itself:
        // Close early, Leave at its very end.
        var rises = new MotionState(rules.a_Start, lasts).Call(0.15f, rules.Close).Call(lasts, rules.Leave);
        var backs = new SceneObject[3];
        for (var i = 0; i < backs.Length; i++)
        {
            // Farther backs are bigger and rise later: widths 150, 175 and 200 at x 0.9, 2.45 and
            // 4, starting at 0, 0.03 and 0.06 s.
            var (back, at) = (Effects.Look("stone_back", 150 + i * 25).At(0.9f + i * 1.55f, -0.05f), i * 0.03f);
            back.Get<Picture>()!.Order = -1;
            rises.Scale(back, (at, 0.05f), (at + 0.1f, 1.15f), (at + 0.18f, 1), (at + 0.45f, 1), (at + 0.66f, 0.05f))
                .Fade(back.Get<Picture>()!, (0, 1), (at + 0.6f, 1), (at + 0.66f, 0));
            backs[i] = back;
        }
        // A box 5.5 wide around 2.25 runs from -0.5 to 5, which takes in the middles of all three
        // backs.
        return Striking(rules, new Motion(rises), 2.25f, 5.5f, backs);
    }

    /// <summary>Half transparent, so that monsters inside it and their attacks can be seen.</summary>
    [Template("Effect/WindSpirit")]
    static SceneObject WindSpirit()
    {
        const float round = 0.5f;
        var rules = new SkillWind();
        var coming = Coming(rules, 0.2f);
        var staying = new MotionState(rules.a_Idle, round, loop: true);
        var going = Going(rules, 0.3f);
        var rings = new SceneObject[4];
        for (var i = 0; i < rings.Length; i++)
        {
            // The rings widen upwards, from 300 at height 0.35 to 570 at 2.15. The sign of the
            // sway alternates, so that neighbours swing against each other.
            var (ring, sway) = (Effects.Look("gust_ring", 300 + i * 90).At(0, 0.35f + i * 0.6f), i % 2 == 0 ? 0.35f : -0.35f);
            var picture = ring.Get<Picture>()!;
            // Even rings are drawn in front and odd ones behind, so that whoever stands inside
            // appears wrapped in the wind.
            picture.Order = i % 2 == 0 ? 1 : -1;
            picture.Alpha = 0.7f;
            coming.Scale(ring, (0, 0.2f), (0.2f, 1));
            // The first and last keys are equal, which keeps the loop free of a jerk; change them
            // together.
            staying.Move(ring, (0, -sway, 0), (round / 2, sway, 0.08f), (round, -sway, 0)).Turn(ring, (0, -4), (round / 2, 4), (round, -4));
            going.Scale(ring, (0, 1), (0.3f, 1.3f)).Fade(picture, (0, 1), (0.3f, 0));
            rings[i] = ring;
        }
        return Lasting(rules, new Motion(coming, staying, going), 0, 6, rings);
    }

    /// <summary>Hangs in the air, so that the road stays in sight.</summary>
    [Template("Effect/BlackHole")]
    static SceneObject BlackHole()
    {
        const float round = 0.9f;
        var rules = new SkillBlackHole();
        var (disc, swirl) = (Effects.Look("hole", 130), Effects.Look("hole_swirl", 310));
        disc.Get<Picture>()!.Order = -1;
        swirl.Get<Picture>()!.Order = -1;
        swirl.Get<Picture>()!.Alpha = 0.5f;
        // The swirl's angle falls in all three states: 200 to 0, then 0 to -360, then 0 to -300.
        // It therefore keeps turning one way, and as -360 looks like 0, the loop has no seam.
        var motion = new Motion(
            Coming(rules, 0.4f).Scale(disc, (0, 0.05f), (0.3f, 1.15f), (0.4f, 1)).Scale(swirl, (0, 0.05f), (0.4f, 1))
                .Turn(swirl, (0, 200), (0.4f, 0)),
            new MotionState(rules.a_Idle, round, loop: true).Turn(swirl, (0, 0), (round / 2, -180), (round, -360))
                .Scale(disc, (0, 1), (round / 2, 1.06f), (round, 1)),
            Going(rules, 0.35f).Scale(disc, (0, 1), (0.1f, 1.2f), (0.35f, 0.02f)).Scale(swirl, (0, 1), (0.3f, 0.05f))
                .Turn(swirl, (0, 0), (0.35f, -300)));
        return Lasting(rules, motion, 0, 6, swirl, disc);
    }

    /// <summary>A white flash.</summary>
    [Template("Effect/Chaos")]
    static SceneObject Chaos()
    {
        const float white = 0.1f, lasts = 0.45f;
        var rules = new SkillChaos();
        var (burst, after) = (Effects.Look("chaos", 620), Effects.Look("chaos", 560));
        // Far larger than the other drawings and on the front layer, so that it covers the scene
        // and not just the burst.
        var flash = new SceneObject("White") { DrawLayer = DrawLayer.Front }
            .With(new Picture { Image = Image.Glow, Width = 3000, Height = 2000 });
        after.Get<Picture>()!.Order = -1;
        // The flash is gone at 0.1 s and uncovers the burst, which fades from 0.14 to 0.2 s. In
        // that gap the second drawing comes up to 0.4 and dies away until 0.45 s, as an afterglow.
        var bursts = new MotionState(rules.a_Start, lasts).Call(0.15f, rules.Close).Call(lasts, rules.Leave)
            .Fade(flash.Get<Picture>()!, (0, 0.9f), (white * 0.7f, 0.8f), (white, 0))
            .Scale(burst, (0, 0.5f), (0.08f, 1), (0.2f, 1.1f)).Fade(burst.Get<Picture>()!, (0, 1), (0.14f, 1), (0.2f, 0))
            .Scale(after, (0, 1), (lasts, 1.1f)).Fade(after.Get<Picture>()!, (0, 0), (0.14f, 0), (0.16f, 0.4f), (lasts, 0));
        return Striking(rules, new Motion(bursts), 0, 10, after, burst, flash);
    }

    /// <summary>
    /// The call to Stay sits at the end of the state, so the entrance plays out first. Callers
    /// should end their keys at the same number of seconds.
    /// </summary>
    static MotionState Coming(MageSpell spell, float seconds) => new MotionState(spell.a_Start, seconds).Call(seconds, spell.Stay);

    /// <summary>
    /// Leave is called only when the exit has played to its end; calling it sooner would cut into
    /// the keys that callers add.
    /// </summary>
    static MotionState Going(MageSpell spell, float seconds) => new MotionState(spell.a_End, seconds).Call(seconds, spell.Leave);

    /// <summary>A spell that hits whoever touches it.</summary>
    static SceneObject Striking(StrikingSpell rules, Motion motion, float middle, float width, params SceneObject[] looks)
    {
        // Put has to come first: it sets the reach and the damage controller that the next two
        // lines use.
        var spell = Put(rules, motion, middle, width, looks);
        rules.reach.Object.Tag = PlayerController.TagPlayerAttack;
        // The damage controller sits on the child with the box here, while Lasting puts it on the
        // spell itself.
        rules.reach.Object.With(rules.shooterDamageController);
        return spell;
    }

    /// <summary>A spell that keeps hitting whoever is inside.</summary>
    static SceneObject Lasting(LastingSpell rules, Motion motion, float middle, float width, params SceneObject[] looks) =>
        Put(rules, motion, middle, width, looks).With(rules.shooterDamageController);

    /// <summary>
    /// Joins rules, motion and box into one object, and stores the box, the motion and a new damage
    /// controller in the rules. The object takes its name from the rules' type, so WindSpirit
    /// yields one called SkillWind.
    /// </summary>
    static SceneObject Put(StrikingSpell rules, Motion motion, float middle, float width, SceneObject[] looks)
    {
        const float height = 5;
        // The box is centred on the spell's own height, so it reaches 2.5 up and 2.5 down from
        // there.
        var box = new BoxShape { Trigger = true, Offset = new(middle, 0), Size = new(width, height) };
        rules.animation = motion;
        rules.reach = box;
        rules.shooterDamageController = new() { typePlayer = TypeCharacter.Actor };
        return new SceneObject(rules.GetType().Name, [.. looks, new SceneObject("Reach").With(box)])
            .With(new Body { Led = true }, motion, rules).Dyed();
    }
}
