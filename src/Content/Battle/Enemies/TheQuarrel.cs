/*
 * Builds a boss with five heads from one figure, one Boss4Controller and many separate parts.
 * Build calls Monster first, because all later parts need the figure, then makes the claw and five
 * breaths, hangs them on a belly behind the heads and calls Head once for each breath. A head's
 * number, 1 to 5, is at once its animation track, its pin and the ending of its clip names. The
 * parts that hurt are made switched off and carry their own delays. Ice, burning and the boon are
 * templates that Build fetches by path.
 */
using static Content.Fighters;

namespace Content;

/// <summary>The boss of the fourth land, a beast with five heads: fire, frost, smoke, and two that only bite.</summary>
static class TheQuarrel
{
    /// <summary>How long a throat glows before a breath, and jaws are open before a bite.</summary>
    const float Breath = 0.8f, Bite = 0.58f;

    /// <summary>Seconds after which parts of an attack are taken back: longer than any of its clips.</summary>
    const float Attack = 5;

    /// <summary>How far the body lies behind the heads.</summary>
    const float Behind = 1;

    /// <summary>
    /// The heads take tracks 1 to 5, one for each breath. With a sixth head this number would have
    /// to move up.
    /// </summary>
    const int ArmTrack = 6;

    [Template("Enemy/Map4/The Quarrel")]
    static SceneObject Build()
    {
        const string voice = "Monsters/TheQuarrel";
        // The lists e_sound and clips have five entries each in matching order: e_swing and Bite,
        // e_shoot and Fire, e_smoke and Smoke, e_fall and Silence, e_glow and Tell. Add or move
        // entries in both. Running uses the idle clip.
        var rules = new Boss4Controller
        {
            isBoss = true,
            haveColliderChild = true,
            useColliderChild = true,
            a_run = "idle",
            a_apear = "appear",
            a_hide = "visit",
            a_die_all = "die",
            e_equake = "e_equake",
            e_sound = ["e_swing", "e_shoot", "e_smoke", "e_fall", "e_glow"],
            clips = [.. ((string[])["Bite", "Fire", "Smoke", "Silence", "Tell"]).Select(name => Assets.Get<Sound>($"Sounds/{voice}/{name}")!)],
            boss4SkillConfig = Assets.Get<Boss4SkillConfig>("Data/Boss4SkillConfig")!,
            boss4DropConfig = Assets.Get<Boss4DropConfig>("Data/Boss4DropConfig")!,
            effectIce = Assets.Get<SceneObject>("Effect/IceBlock")!,
            effectFire = Assets.Get<SceneObject>("Effect/Burning")!,
            effectPoison = Assets.Get<SceneObject>("Effect/Poison")!,
            itemDropOnChildDie = Assets.Get<SceneObject>("Battle/Boon")!,
            pointRange = new SceneObject("Far").At(-3.9f, 0), pointPivot = new SceneObject("Back").At(2.7f, 0),
        };
        var dragon = Monster(rules, "the_quarrel", 2.6f, 3, voice: voice);
        // Moves the figure back by one unit while the root stays in place, so the shadow has to be
        // told to follow the figure.
        var (body, claw) = (rules.skeletonAnimation!.Object.At(Behind, 0), Claw(rules));
        dragon.Child("Shadow")!.Get<GroundShadow>()!.caster = body;
        // The order decides which head breathes what: 1 fire, 2 frost, 3 smoke, 4 and 5 stones.
        // The smoke is stored in the controller within the list, before the loop below, because
        // Head compares against it. Stones is called twice so that each of the two heads owns its
        // object.
        SceneObject[] breaths = [Fire(rules), Frost(rules), rules.attackSmokeCollder = Smoke(), Stones(rules), Stones(rules)];
        // Shifted like the figure, so what lies in it counts from the body: "Far" at -3.9 comes to
        // -2.9 from the root, and "Back" at 2.7 to 3.7.
        dragon.Add(new SceneObject("Belly", [rules.pointRange, rules.pointPivot, claw, .. breaths]).At(Behind, 0));
        for (var i = 0; i < breaths.Length; i++) dragon.With(Head(dragon, rules, i + 1, breaths[i]));
        return dragon.With(new Boss4Arm
        {
            trackId = ArmTrack,
            a_attack = "arm",
            skeleton = rules.skeletonAnimation!,
            damageController = claw,
        });
    }

    /// <summary>
    /// Returns the component that runs one head, but also adds that head's skull and bite to the
    /// dragon itself. The caller only has to attach the result.
    /// </summary>
    static Boss4Child Head(SceneObject dragon, Boss4Controller rules, int number, SceneObject breath)
    {
        var figure = rules.skeletonAnimation!;
        var spark = Effects.Spark(out var hurt, 150).At(-0.4f, 0);
        var zone = new ColliderChildEnemy { controler = rules, animGetHurt = hurt, setPosTextHpHere = true };
        var skull = new SceneObject($"Head{number}", spark) { Tag = "Enemy" }.With(
            new BoxShape { Trigger = true, Offset = new(-0.45f, 0), Size = new(1.4f, 1) },
            zone);
        // The jaws hurt from 0.58 to 0.73 seconds after the bite begins, so the clips bite_1 to
        // bite_5 have to close at that time.
        var jaws = Hurting(rules, Tells.Blow(new(0.9f, 1.5f), Bite, 0.15f));
        var bite = new SceneObject($"Bite{number}", jaws.At(-0.8f, -0.9f)) { On = false };
        // Skull and bite follow the same point but are separate objects: the bite can be switched
        // off while the skull can still be hit.
        figure.Pin(skull, $"head_{number}").Pin(bite, $"head_{number}");
        dragon.Add(skull);
        dragon.Add(bite);
        // The smoke belongs to the controller, so its head gets no damageRange, and its clip goes
        // into a_smoke instead of a_attack_range.
        var smokes = breath == rules.attackSmokeCollder;
        return new()
        {
            trackId = number, skeleton = figure, colliderGetHurt = zone, damageBite = bite, damageRange = smokes ? null : breath,
            a_idle = $"idle_{number}",
            a_crazy = $"crazy_{number}",
            a_effect_crazy = $"rage_{number}",
            a_get_hurt = $"hurt_{number}",
            a_die = $"die_{number}",
            a_after_die = $"dead_{number}",
            a_attack_bite = $"bite_{number}", a_attack_range = smokes ? "" : $"breath_{number}", a_smoke = smokes ? $"smoke_{number}" : "",
        };
    }

    /// <summary>
    /// Makes the boss the owner of a blow and returns the same object, so that calls can be
    /// chained. The blow must have a DamageController of its own, not on a child, or this throws.
    /// </summary>
    static SceneObject Hurting(EnemyController rules, SceneObject blow)
    {
        blow.Get<DamageController>()!.characterController = rules;
        return blow;
    }

    static SceneObject Off(SceneObject part)
    {
        part.On = false;
        return part;
    }

    /// <summary>Fire from the mouth down to the road. It can't be jumped, but is short.</summary>
    static SceneObject Fire(EnemyController rules)
    {
        // Covers the road from -8.4 to -3.8, counted from the belly. The same width feeds the mark
        // (4.6 * 100 = 460), the sparks and the blow, so the warning shows just what will burn.
        // The blow lasts from 0.8 to 1.15 seconds.
        const float middle = -6.1f, wide = 4.6f;
        var fire = new Burst("Fire", Attack)
            .Mark("mark_red", wide * 100, Breath, middle)
            .Add("fire_breath", 600, at: Breath, lasts: 0.6f, x: -2.2f, y: 2.6f, from: 0.6f, to: 1.04f, order: 3)
            .Sparks(20, 0xffb03a, at: Breath, x: middle, wide: wide)
            .Make();
        fire.Add(Hurting(rules, Tells.Blow(new(wide, 2.4f), Breath, 0.35f)).Weighs(2.8f).At(middle, 0));
        return Off(fire);
    }

    /// <summary>Frost that rolls along the road, low enough to be jumped.</summary>
    static SceneObject Frost(EnemyController rules)
    {
        // The wave runs 16 units in the 1.6 seconds between breath and end, thus 10 units a
        // second. Its blow lives just as long.
        const float end = 2.4f, far = 16;
        var look = Effects.Look("frost_wave", 150);
        var wave = new SceneObject("Wave", look, Hurting(rules, Tells.Blow(new(0.8f, 0.5f), Breath, end - Breath))).At(-2, 0);
        // The two keys 0.01 seconds apart make the wave appear at once instead of fading in during
        // the warning.
        return Off(new Burst("Frost", Attack).With(wave, motion => motion
            .Move(wave, (Breath, 0, 0), (end, -far, 0))
            .Fade(look.Get<Picture>()!, (Breath - 0.01f, 0), (Breath, 1), (end - 0.1f, 1), (end, 0))).Make());
    }

    /// <summary>Stones that fall where the hero stood when the breath began.</summary>
    static SceneObject Stones(EnemyController rules)
    {
        var stones = new Burst("Stones", Attack)
            .Mark("mark_red", 180, Breath)
            .Add("lantern_fire", 190, at: Breath, lasts: 0.4f, from: 0.4f, to: 1.15f).Sparks(10, 0xffb03a, at: Breath, wide: 1.4f)
            .Make();
        // Needs no offset, as UnderHero places the whole object, mark and blow together.
        stones.Add(Hurting(rules, Tells.Blow(new(1.4f, 1.7f), Breath)));
        return Off(stones.With(new UnderHero()));
    }

    static SceneObject Smoke()
    {
        // The cloud is seen from 0.8 to 2.3 seconds but touches only from 1.05 to 2.05: a quarter
        // of a second is left out while it spreads and again while it thins.
        const float lasts = 1.5f, spreads = 0.25f;
        var cloud = new CircleShape { Trigger = true, Offset = new(0, 0.9f), Radius = 1.1f };
        return Off(new Burst("Smoke", Attack)
            .Mark("mark_violet", 270, Breath)
            .Add("cloud", 330, at: Breath, lasts: lasts, from: 0.5f, to: 1.1f)
            .Make().With(
                new UnderHero(),
                new Body { Led = true },
                cloud,
                new StrikeInTime { box = cloud, after = Breath + spreads, lasts = lasts - 2 * spreads }));
    }

    /// <summary>The claws hurt whoever stands at the belly.</summary>
    static SceneObject Claw(EnemyController rules) =>
        Off(new SceneObject("Claw", Hurting(rules, Tells.Blow(new(4.3f, 1.6f), 0.6f, 0.15f)).At(0.55f, 0)));

    [Template("Effect/IceBlock")]
    static SceneObject IceBlock()
    {
        // The pulse starts and ends at 0.97, so it can repeat without a jump.
        var ice = Effects.Look("ice_block", 180);
        return new Burst("IceBlock", 1).With(ice, motion => motion.Scale(ice, (0, 0.97f), (0.5f, 1.02f), (1, 0.97f))).Make();
    }

    [Template("Effect/Burning")]
    static SceneObject Burning() => Auras.Aura("Burning", 0xff7a2e);

    /// <summary>The reward that a fallen head leaves.</summary>
    [Template("Battle/Boon")]
    static SceneObject Boon()
    {
        // Idle is the only state here, so Begin has to name it.
        var look = Effects.Look("boon", 90);
        return new SceneObject("Boon", look).With(
            new Body { Led = true }, new CircleShape { Trigger = true, Radius = 0.5f }, new ItemDropInGame(),
            new Motion(new MotionState("Idle", 0.9f, loop: true)
                .Scale(look, (0, 0.92f), (0.45f, 1.12f), (0.9f, 0.92f))) { Begin = "Idle" });
    }
}
