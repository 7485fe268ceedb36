using System.Globalization;
using static Content.Steps;

namespace Content;

public static partial class Fighters
{
    /// <summary>How much further a charging monster sees than it runs past the hero.</summary>
    const float SightBeyondCharge = 1.5f, LeastSight = 2;

    /// <summary>The distance from the edge of a boss to the middle of the hero.</summary>
    const float BesideABoss = 0.85f;

    /// <summary>The clip of the heaviest blows.</summary>
    const string Heavy = "heave";

    /// <summary>The middle of the aura around strengthened monsters.</summary>
    const float AuraHeight = 1;

    /// <summary>The parts of a drawing at which the weapon may flash before a blow. The first one that exists is taken.</summary>
    static readonly string[] Flashing = ["weapon", "mouth", "hand_r", "head", "body", "coil"];

    /// <summary>
    /// A monster with the attacks of its script, its voice, and a flash that announces each blow:
    /// `Foe("tuskling", 0.9f, 1.7f, 1.6f, [Strike("chop", 1.5f), Rest(1), Retreat(1.5f)])`.
    /// </summary>
    /// <param name="art">Its drawing in `Figures`. Its voice in `Sounds/Monsters` is called like it.</param>
    /// <param name="attacks">
    /// Each a list of `Steps`. It draws one by chance, and begins it when the hero is near enough for its furthest step.
    /// </param>
    public static SceneObject Foe(string art, float width, float height, float reach, params StepAttack[][] attacks) =>
        Foe(new EnemyController(), new EnemyAI0(), art, width, height, reach, attacks);

    public static SceneObject Foe(
        EnemyController rules,
        EnemyAIMain ai,
        string art,
        float width,
        float height,
        float reach,
        params StepAttack[][] attacks)
    {
        var name = CultureInfo.InvariantCulture.TextInfo.ToTitleCase(art.Replace('_', ' '));
        var voice = "Monsters/" + name.Replace(" ", "");
        var monster = Monster(rules, art, width, height, reach: reach, voice: voice);
        monster.Name = name;
        var figure = rules.skeletonAnimation!;
        rules.a_walk = "walk";
        rules.a_getHurt = "hurt";
        rules.a_stun = "stun";
        if (figure.Has("fall")) rules.a_fall = "fall";
        rules.e_Die = Mark("e_Die");
        rules.e_swing = Mark("e_swing");
        rules.e_shoot = Mark("e_shoot");
        rules.e_equake = Mark("e_equake");
        rules.e_FootStep = Mark("e_FootStep");
        rules.isCanFall = !rules.isBoss && !rules.isFly && rules.a_fall != "";
        if (rules.throwOut == default) rules.throwOut = Push;
        rules.fallRate = Stumbles;
        rules.effectSpec = Assets.Get<SceneObject>("Effect/Special");
        monster.Add(rules.transRoot = new SceneObject("Light").At(0, AuraHeight));
        rules.list_a_attack = [.. attacks.Select(steps => Script(steps, voice))];
        foreach (var rage in rules.list_a_attack2.SelectMany(attack => attack.stepAttack))
            rage.anim_sound = Heard(voice, "rage") ?? Heard(voice, "tell");
        rules.initRangeSee = Math.Max(
            LeastSight,
            attacks.SelectMany(steps => steps).Select(Past).DefaultIfEmpty().Max() + SightBeyondCharge);
        if (rules is { isBoss: true, isFly: false } && ai is not StationaryBossAI) ai.room = width / 2 + BesideABoss;
        Announce(monster, rules, attacks);
        return monster.With(ai);

        string Mark(string name) => figure.HasMark(name) ? name : "";
    }

    /// <summary>How fast most monsters are thrown back and up by a hit, at most.</summary>
    static readonly Vector2 Push = new(1.6f, 1.2f), Nudge = new(0.8f, 0.4f);

    /// <summary>How likely the first plain hit fells a monster: seldom, so that most blows that it raises also fall.</summary>
    const float Stumbles = 0.03f;

    static float Past(StepAttack step) => step.typeStep is TypeStep.RunThrowDamage or TypeStep.RunThrowPlayer ? step.rangeAttack.X : 0;

    /// <summary>An attack begins within the reach of its furthest step. It has no least distance.</summary>
    public static RangeAttackEnemy Script(StepAttack[] steps, string voice)
    {
        foreach (var step in steps)
            step.anim_sound ??= Heard(voice, step.nameAnim) ?? step.typeStep switch
            {
                TypeStep.Attack => Heard(voice, "tell"),
                TypeStep.RunThrowDamage => Heard(voice, "run"),
                _ => null,
            };
        return new() { stepAttack = steps, rangeAttack = new(0, steps.Max(step => step.rangeAttack.Y)) };
    }

    /// <summary>The voice may have a sound with the name of the clip.</summary>
    static Sound? Heard(string voice, string clip) =>
        clip == "" ? null : Assets.Get<Sound>($"Sounds/{voice}/{char.ToUpperInvariant(clip[0])}{clip[1..]}");

    /// <summary>From half of its health on the monster fights with these attacks, in a light of its own. For who draws from tables, they stand in the same order.</summary>
    public static SceneObject Wounded(this SceneObject monster, params StepAttack[][] attacks)
    {
        const int fury = 0xff5a3c;
        var (rules, ai) = (monster.Get<EnemyController>()!, monster.Get<EnemyAIMain>()!);
        var voice = "Monsters/" + monster.Name.Replace(" ", "");
        foreach (var steps in attacks) steps[0].anim_sound = Heard(voice, "rage");
        var known = Blows(rules.list_a_attack.SelectMany(static attack => attack.stepAttack));
        Announce(rules, monster.Child("Flash")!, Blows(attacks.SelectMany(static steps => steps)).Except(known));
        rules.list_a_attack2 = [.. attacks.Select(steps => Script(steps, voice))];
        var aura = Auras.Aura("Fury", fury, onRoad: false).At(0, 1.6f);
        aura.Scale = new(1.8f);
        monster.Add(aura);
        return monster.With(new SecondAct { controller = rules, ai = ai, aura = aura });
    }

    /// <summary>The height at which flyers fly.</summary>
    public const float FlyHeight = 1.5f;

    public static EnemyController Flyer() => new() { isFly = true, isFlyGra = true, flyHeight = FlyHeight };

    /// <summary>Comes out of the ground. Nothing hurts it until it stands.</summary>
    public static EnemyController Rising(string clip) =>
        new() { haveShowTime = true, a_showTime = clip, typeSpawn = TypeSpawnEnemy.GROUND };

    /// <summary>The most common monster of a land. From the third difficulty on it gets furious after four hits.</summary>
    public static SceneObject ShortTempered(string art, float width, float height, float reach, StepAttack[] attack)
    {
        const int patience = 4;
        var rules = new EnemyController();
        var clip = attack.First(step => step.typeStep == TypeStep.Attack).nameAnim;
        var ai = Temper(rules, patience, Strike(clip, 2));
        return Foe(rules, ai, art, width, height, reach, attack).With(new TemperByDifficulty { controller = rules, ai = ai });
    }

    /// <summary>After so many hits the monster does nothing but its `rage`, until the hero is out of its sight.</summary>
    public static EnemyAI0 Temper(EnemyController rules, int hits, StepAttack rage)
    {
        rules.conToChangeMode2 = true;
        rules.list_a_attack2 = [new() { stepAttack = [rage], rangeAttack = rage.rangeAttack }];
        return new() { canChangeMode2 = true, ModeOverRange = true, NotUseChild = true, maxHit = hits - 1 };
    }

    static void Announce(SceneObject monster, EnemyController rules, StepAttack[][] attacks)
    {
        var figure = rules.skeletonAnimation!;
        var rig = figure.Rig ?? throw new ArgumentException($"There is no drawing \"{figure.Art}\".");
        var flash = new SceneObject("Flash");
        monster.Add(flash);
        figure.Pin(flash, Flashing.First(bone => rig.Find(bone) >= 0), tip: true);
        Announce(rules, flash, Blows(attacks.SelectMany(static steps => steps)));
        AtMark(rules, "charge", "e_FootStep", "Dust");
        AtMark(rules, "die", "e_fall", "Landing");
    }

    static void Announce(EnemyController rules, SceneObject flash, IEnumerable<string> blows)
    {
        foreach (var clip in blows)
        {
            var figure = rules.skeletonAnimation!;
            var great = figure.HasMark(rules.e_swing, clip) ? "GreatGlint" : "BriefGlint";
            rules.Shows(clip, "", figure.HasMark(rules.e_shoot, clip) ? "ShotGlint" : rules.isBoss || clip == Heavy ? great : "Glint", flash, along: true);
            foreach (var light in Lights(rules, clip)) light.until = rules.e_swing;
            AtMark(rules, clip, "e_scrape", "Dust");
            AtMark(rules, clip, "e_equake", "Slam");
        }
    }

    static IEnumerable<string> Blows(IEnumerable<StepAttack> steps) =>
        steps.Where(static step => step.typeStep == TypeStep.Attack).Select(static step => step.nameAnim).Distinct();

    static void AtMark(EnemyController rules, string clip, string mark, string effect)
    {
        if (rules.skeletonAnimation!.HasMark(mark, clip)) rules.Shows(clip, mark, effect);
    }
}
