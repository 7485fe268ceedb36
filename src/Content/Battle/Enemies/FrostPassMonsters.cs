/*
 * Builds the monsters of one land, each by a method that its Template attribute names. The small
 * ones are a single expression: rules, an AI, the name of the drawing, the measures of the body
 * and one or more lists of steps go to Foe or ShortTempered. What they cast is fetched from Assets
 * by name, so those names must match the templates in MonsterSkills. The boss takes more work, as
 * its step lists, its AI and its breath refer to each other: rules come first, Foe next, and only
 * then the parts that read rules.skeletonAnimation.
 */
using static Content.Fighters;
using static Content.Steps;

namespace Content;

/// <summary>The monsters of the fifth land.</summary>
static class FrostPassMonsters
{
    [Template("Enemy/Map5/Woolfist")]
    static SceneObject Woolfist() =>
        ShortTempered("woolfist", 1, 1.7f, 2.2f, [Strike("punch", 2.4f), Retreat(1), Strike("punch", 2.4f), Rest(1)])
            .SteadfastWhenStrengthened();

    /// <summary>Makes three runs, then lies on its back.</summary>
    [Template("Enemy/Map5/Skate Crab")]
    static SceneObject SkateCrab() =>
        Foe("skate_crab", 1.4f, 0.9f, 1.1f, [Strike("scrape", 6), Charge(4.5f), Charge(4.5f), Charge(4.5f), Rest(1.8f, "on_back")]).Low(0.6f);

    /// <summary>
    /// The head flies in an arc, as Missile gets no "straight": it weighs ArcWeight, and its circle
    /// has a radius of 76 * 0.8 / 200 = 0.304. The shooting is set in the rules before they are
    /// handed on, because Monster adds a muzzle only if typeAttack is Shoot by then.
    /// </summary>
    [Template("Enemy/Map5/Headthrower")]
    static SceneObject Headthrower() => Foe(
        new EnemyController { typeAttack = TypeAttack.Shoot, bullet = Missile("snowhead", 76), maxInitBullet = 2 }, new EnemyAI0(),
        "headthrower", 1.1f, 1.9f, 1.6f, [Strike("throw", 9), Rest(2.2f)], [Strike("butt", 1.4f), Rest(1)]);

    /// <summary>Waits under a heap of snow that shakes before it bites.</summary>
    [Template("Enemy/Map5/Drift Pike")]
    static SceneObject DriftPike() => Foe(
        new EnemyController { haveShowTime = true, a_showTime = "appear", strikesAtEntrance = true, typeSpawn = TypeSpawnEnemy.POSPLAYER },
        new EnemyAI0(),
        "drift_pike", 1.1f, 1.6f, 1.8f, [Strike("strike", 1.6f), Rest(1), Retreat(2)]);

    [Template("Enemy/Map5/Hail Aunt")]
    static SceneObject HailAunt() => Foe(
        new EnemyController { listObjSkill = [Assets.Get<SceneObject>("Effect/Hail")!] }, new EnemyAI0(),
        "hail_aunt", 0.9f, 2, 1.7f, [Cast("conjure", 9), Rest(2.5f)], [Strike("chop", 1.5f), Rest(1)]);

    /// <summary>
    /// The ring of the bell works from 0.75 to 1.05 seconds after it appears, so the hero has that
    /// first part of a second to get out of its radius of 3.2.
    /// </summary>
    [Template("Enemy/Map5/Bell Goat")]
    static SceneObject BellGoat() => Foe(
        new EnemyController { listObjSkill = [Assets.Get<SceneObject>("Effect/Bell")!] }, new EnemyAI0(),
        "bell_goat", 1.4f, 1.7f, 1.7f, [Cast("ring", 3), Rest(5)], [Strike("snap", 1.5f), Rest(1)]);

    [Template("Enemy/Map5/Snow Goose")]
    static SceneObject SnowGoose()
    {
        var rules = Flyer();
        rules.typeAttack = TypeAttack.Shoot;
        rules.maxInitBullet = 2;
        // Being straight, the icicle weighs only StraightWeight and the speed given here counts,
        // unlike that of an arc.
        rules.bullet = Missile("icicle", 76, straight: true, speed: 8.5f);
        return Foe(
            rules, new EnemyAI0 { setPosFly = true }, "snow_goose", 1.2f, 1.3f, 0,
            [Strike("shoot", 6, fromAbove: true), Sink(2), Retreat(2, FlyHeight)]);
    }

    /// <summary>Shines now and then, when the hero should run away and count to five.</summary>
    [Template("Enemy/Map5/Winter Stag")]
    static SceneObject WinterStag()
    {
        // Places in the step lists below: the AI names an attack by its index, and index 0 is the
        // first list given to Foe. Foe and Wounded both get five lists in this order, so whoever
        // adds or moves one must do it in both and here. The shine is open to the AI from afar and
        // from near, the others in one of the two only.
        const int charge = 0, rain = 1, shine = 2, toss = 3, breath = 4;
        var rules = new EnemyController
        {
            isBoss = true,
            haveShowTime = true,
            dontShowtimeSpecial = true,
            a_showTime = "land",
            flyHeight = 1.6f,
            listObjSkill = [Assets.Get<SceneObject>("Effect/Hail")!],
        };
        var morning = Auras.Aura("Morning", 0xffc12e).At(0, 1.6f);
        morning.Scale = new(1.8f);
        // Starts switched off. The AI holds this same object as effectImmortal, and it becomes
        // part of the stag further down, so both must go on meaning one aura.
        morning.On = false;
        var ai = new BossAI5
        {
            speed = 1.5f,
            a_isSpeciallFly = "run",
            layerSpeciall = -3,
            deltaAttackRangeOrBite = 4,
            e_Immortal = "e_Immortal",
            indexImmortal = shine,
            attackRange = [new() { index = charge, random = 3 }, new() { index = rain, random = 2 }, new() { index = shine }],
            attackBite = [new() { index = toss, random = 3 }, new() { index = breath, random = 2 }, new() { index = shine }],
            immortalBoss5Config = Assets.Get<ImmortalBoss5Config>("Data/ImmortalBoss5Config")!, effectImmortal = morning,
        };
        // The wounded stag keeps the order of attacks but chains more: it charges twice in the
        // first, charges after the hail in the second and breathes after the toss in the fourth.
        // Hard gets no other clip to announce the toss, so the lights of "toss" itself turn red.
        var stag = Foe(rules, ai, "winter_stag", 2, 2.9f, 2.9f,
            [Strike("scrape", 8), Charge(2), Rest(0.8f, "pant"), .. Watch(1.8f)], [Cast("bugle", 12), .. Watch(2.3f)],
            [Strike("shine", 12), .. Watch(1.8f)], [Strike("toss", 2.6f), Rest(0.6f), .. Watch(2.2f)],
            [Strike("breathe", 3.5f), Rest(0.6f), .. Watch(2.2f)])
            .Wounded([Strike("scrape", 8), Charge(2), Charge(3), Rest(1, "pant"), .. Watch(1.8f)],
                [Cast("bugle", 12), Strike("scrape", 8), Charge(2), .. Watch(2.3f)], [Strike("shine", 12), .. Watch(1.8f)],
                [Strike("toss", 2.6f), Strike("breathe", 3.5f), Rest(0.6f), .. Watch(2.4f)],
                [Strike("breathe", 3.5f), Rest(0.6f), .. Watch(2.2f)])
            .Hard("toss", 2.8f);
        // Both are named because each is needed twice: the mouth as a part of the stag and as the
        // place of the breath, the box as a shape of "Cold" and as what StrikeAtMark switches.
        // Left is forward here, hence the negative places.
        var (mouth, cold) = (new SceneObject("Mouth").At(-1.5f, 2.1f), new BoxShape { Trigger = true, Size = new(4.4f, 2) });
        stag.Add(morning);
        stag.Add(mouth);
        // The box reaches from -4.6 to -0.2 and from the ground up to 2, so it covers what is in
        // front of the stag. It hurts for 0.5 seconds from the mark "e_breath" on, the same mark
        // that shows the breath, whose drawing stays 0.6 seconds.
        stag.Add(new SceneObject("Cold").At(-2.4f, 1).With(
            new StrikeAtMark { figure = rules.skeletonAnimation!, box = cold, marks = ["e_breath"], lasts = 0.5f }, cold,
            new FireBoss5DamageController { typePlayer = TypeCharacter.Enemy, characterController = rules }));
        rules.Shows("breathe", "e_breath", "FrostBreath", mouth, along: true);
        return stag;
    }

    [Template("Effect/FrostBreath")]
    static SceneObject FrostBreath() =>
        new Burst("FrostBreath").Add("frost_breath", 400, lasts: 0.6f, from: 0.4f, to: 1.05f, order: 3).Make();
}
