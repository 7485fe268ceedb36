/*
 * Builds a spider boss and the effects of her fight: the shadow of her leap, acid, webs and a
 * cocoon. Build passes a controller and a BossAI6 through Foe with six lists of steps, then adds
 * the landing blow, which needs the finished figure. The AI refers to those lists by index and
 * holds the Acid and Web objects, and Web in turn holds the Cocoon. These three run alike: a Start
 * motion makes them grow and calls Stay on their component as it ends, then come Idle and End.
 */
using static Content.Fighters;
using static Content.Steps;

namespace Content;

/// <summary>The boss of the sixth land, and what she spits and weaves.</summary>
static class Sunspinner
{
    /// <summary>
    /// The same number as in NightCitadelMonsters, which keeps a constant of its own: change both
    /// together.
    /// </summary>
    const int WeblingId = 47;

    [Template("Enemy/Map6/Sunspinner")]
    static SceneObject Build()
    {
        // Positions of the lists of steps passed to Foe below. The AI's tables and its silk and
        // nest indexes use them, so a list that is moved or inserted there needs a new number
        // here.
        const int leap = 0, charge = 1, silk = 2, nest = 3, acid = 4, stab = 5;
        var rules = new EnemyController
        {
            isBoss = true, haveShowTime = true, dontShowtimeSpecial = true, a_showTime = "arrive", flyHeight = 1.1f,
            useChildSpawn = true, childSpawn = new() { idChild = WeblingId },
        };
        // The two tables differ in their last entry: attackRange ends with acid, which begins
        // within 10 units, and attackBite with stab, which needs the hero within 2.2. The nest has
        // no `random` and so keeps the default.
        var ai = new BossAI6
        {
            a_isSpeciallStart = "descend",
            a_isSpeciallIdle = "hang",
            a_isSpeciallEnd = "ascend",
            layerSpeciall = -3,
            deltaAttackRangeOrBite = 4,
            e_Axit = "e_Axit",
            e_SpiderSilk = "e_SpiderSilk",
            e_targetPlayer = "e_targetPlayer",
            e_spawnChild = "e_spawnChild",
            e_ShowBox = "e_ShowBox",
            e_HideBox = "e_HideBox",
            indexSpiderSilk = silk, indexSpiderNest = nest,
            attackRange =
            [
                new() { index = leap, random = 2 },
                new() { index = charge, random = 2 },
                new() { index = silk, random = 2 },
                new() { index = nest },
                new() { index = acid, random = 2 },
            ],
            attackBite =
            [
                new() { index = leap, random = 2 },
                new() { index = charge, random = 2 },
                new() { index = silk, random = 2 },
                new() { index = nest },
                new() { index = stab, random = 3 },
            ],
            effectAxit = Assets.Get<SceneObject>("Effect/Acid")!, effectSpiderSilk = Assets.Get<SceneObject>("Effect/Web")!,
        };
        // In the order of the constants above: spring is leap, scrape is charge, spit is acid.
        // Watch(1.6f) becomes four steps of 0.4 seconds, Watch(2.1f) five of 0.42.
        var spider = Foe(rules, ai, "sunspinner", 2.6f, 2.4f, 2.6f,
            [Strike("spring", 14), Rest(0.6f), .. Watch(1.6f)],
            [Strike("scrape", 8), Charge(2), .. Watch(2.1f)],
            [Strike("silk", 14), .. Watch(1.6f)],
            [Strike("nest", 14), .. Watch(1.6f)],
            [Strike("spit", 10), .. Watch(2.1f)], [Strike("stab", 2.2f), Rest(0.5f), .. Watch(1.6f)]);
        // Only after Foe, as both the collider and the figure that Landing reads come from the
        // controller.
        rules.rootCollider!.Add(Landing(rules));
        rules.Shows("spring", "e_targetPlayer", "LeapShadow");
        return spider.With(new PlayAudioOnEventSkeleton
        {
            skeletonAnimation = rules.skeletonAnimation,
            audioEventData = [new("e_slam", Assets.Get<Sound>("Sounds/Monsters/Sunspinner/Land")!)],
        });
    }

    /// <summary>Her landing hits on both sides, and far harder than all else: who has seen the shadow has a second to leave it.</summary>
    static SceneObject Landing(EnemyController rules)
    {
        // Centred on her, it reaches 1.1 units to each side and from the road up to 1.4. It hurts
        // only for 0.15 seconds from the mark e_slam, not during the leap.
        var box = new BoxShape { Trigger = true, Offset = new(0, 0.7f), Size = new(2.2f, 1.4f) };
        return new SceneObject("Landing") { Tag = PlayerController.TagEnemyAttack }.With(
            new StrikeAtMark { figure = rules.skeletonAnimation!, box = box, marks = ["e_slam"], lasts = 0.15f }, box,
            new DamageController { typePlayer = TypeCharacter.Enemy, characterController = rules }).Weighs(2.5f);
    }

    [Template("Effect/LeapShadow")]
    static SceneObject LeapShadow()
    {
        // Both the length of the red mark and the start of the landing picture, so one replaces
        // the other without a gap. The time between e_targetPlayer and e_slam in the clip "spring"
        // has to agree with it.
        const float falls = 0.95f;
        return new Burst("LeapShadow").Mark("mark_red", 240, falls).Add("landing", 320, at: falls).Make().With(new UnderHero());
    }

    /// <summary>Three puddles on the road before her, with room between them.</summary>
    [Template("Effect/Acid")]
    static SceneObject Acid()
    {
        // The puddles lie at -2.6, -5.2 and -7.8. Each is 1.4 wide, which leaves 1.2 units of free
        // road between two of them.
        const float apart = 2.6f, splash = 0.12f, stays = 3;
        var (start, end) = (new MotionState("Start", 0.5f), new MotionState("End", 0.5f));
        var row = new EffectAxitBoss6 { timeLife = stays };
        var acid = new SceneObject("Acid");
        for (var i = 1; i <= 3; i++)
        {
            var (mark, splashes, at) = (Effects.Look("mark_violet", 170), Effects.Look("acid", 130), i * splash);
            mark.Get<Picture>()!.Order = -1;
            var box = new BoxShape { Trigger = true, Offset = new(0, 0.2f), Size = new(1.4f, 0.4f) };
            var swamp = new VenomSwampDamageController { typePlayer = TypeCharacter.Enemy };
            // Each box opens a splash after its puddle appears but closes with the others: the
            // first runs from 0.24 for 2.88 seconds, the third from 0.48 for 2.64, both until
            // 3.12.
            var puddle = new SceneObject($"Puddle{i}", mark, splashes).At(-i * apart, 0)
                .With(box, swamp, new StrikeInTime { box = box, after = at + splash, lasts = stays - at });
            acid.Add(puddle);
            row.venomSwampDamageController.Add(swamp);
            // The times must rise. For the third puddle at + 0.1 is 0.46, just below 0.5; a fourth
            // would come to 0.58 and break the order.
            start.Scale(puddle, (0, 0), (at, 0.01f), (at + 0.1f, 1.15f), (0.5f, 1));
            end.Scale(puddle, (0, 1), (0.5f, 0));
        }
        start.Call(0.5f, row.Stay);
        // The assignment within the call gives the same Motion to the object and to row.
        return acid.With(new Body { Led = true }, row, row.anim = new Motion(start, new MotionState("Idle", 1), end));
    }

    /// <summary>Two webs across the road. The hero can dash through or jump over them.</summary>
    [Template("Effect/Web")]
    static SceneObject Web()
    {
        const float apart = 2.8f, grown = 0.4f, stays = 3;
        var (start, idle, end) = (new MotionState("Start", grown), new MotionState("Idle", 1, loop: true), new MotionState("End", 0.4f));
        var rules = new EffectSpiderSilk { timeLife = stays, cocoon = Assets.Get<SceneObject>("Effect/Cocoon")! };
        var webs = new SceneObject("Web");
        for (var i = 1; i <= 2; i++)
        {
            var look = Effects.Look("web", 150);
            var box = new BoxShape { Trigger = true, Offset = new(0, 0.9f), Size = new(0.5f, 1.8f) };
            var web = new SceneObject($"Web{i}", look).At(-i * apart, 0);
            // Opens at 0.4, when the web is fully grown and Stay is called, and lasts 3 seconds
            // from there.
            webs.Add(web.With(box, new StrikeInTime { box = box, after = grown, lasts = stays }));
            rules.collider.Add(box);
            // Only the look is scaled, not the web that carries the box, so the pulse in Idle
            // leaves the hurting area as it is.
            start.Scale(look, (0, 0.1f), (grown * 0.8f, 1.1f), (grown, 1));
            idle.Scale(look, (0, 1), (0.5f, 1.04f), (1, 1));
            end.Scale(look, (0, 1), (0.4f, 0));
        }
        start.Call(grown, rules.Stay);
        return webs.With(new Body { Led = true }, rules, rules.anim = new Motion(start, idle, end));
    }

    /// <summary>The cocoon around a hero who was caught.</summary>
    [Template("Effect/Cocoon")]
    static SceneObject Cocoon()
    {
        // Has no timeLife, unlike acid and webs: how long the cocoon holds isn't set here. Idle
        // begins and ends at angle 0, so its loop shows no jump.
        var look = Effects.Look("cocoon", 140);
        var rules = new EffectSilk();
        return new SceneObject("Cocoon", look).With(rules, rules.anim = new Motion(
            new MotionState("Start", 0.3f).Scale(look, (0, 0.3f), (0.2f, 1.1f), (0.3f, 1)).Call(0.3f, rules.Stay),
            new MotionState("Idle", 0.5f, loop: true).Turn(look, (0, 0), (0.12f, 5), (0.36f, -5), (0.5f, 0)),
            new MotionState("End", 0.9f)
                .Turn(look, (0, 0), (0.1f, 8), (0.3f, -8), (0.5f, 8), (0.7f, -8))
                .Scale(look, (0, 1), (0.7f, 1.1f), (0.9f, 0.1f))));
    }
}
