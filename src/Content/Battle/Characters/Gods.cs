using System.Globalization;

namespace Content;

/// <summary>The gods who fight beside the heroes for a while. Each has a blow for those close by, and one for those further away.</summary>
static class Gods
{
    /// <summary>Where the two blows meet somebody, in units ahead.</summary>
    static readonly Vector2 Near = new(0, 1.8f), Far = new(2, 6);

    /// <summary>The damage of a blow, in blows of its hero: at the first level and at the last.</summary>
    const float WeakestAttack = 2, StrongestAttack = 4;
    const int Levels = 11;
    const float Speed = 4, RunsFrom = 2.5f, Critical = 1.5f, CriticalRate = 0.05f;

    const float HeartHeight = 1.4f, HeadHeight = 3.2f, ShadowWidth = 70;

    [Template("SkillUlti/Skill_Ulti_Nv0")]
    static SceneObject GodOfDestruction()
    {
        var god = God("god_of_destruction", out var rules, 0xff8a2e, ["fist_right", "fist_left"], "Fist", "dive", "Dive");
        Strikes(rules, "e_lunge", new(-0.8f, 2.2f), along: true);
        rules.Shows("fist_right", "e_swing", "GodFist");
        rules.Shows("fist_left", "e_swing", "GodFist");
        rules.Shows("dive", "e_land", "GodDive", rules.transformPosAnim);
        return god;
    }

    [Template("SkillUlti/Skill_Ulti_Nv1")]
    static SceneObject GodOfLightning()
    {
        var god = God("god_of_lightning", out var rules, 0xffe45e, ["clap"], "Clap", "bolts", "Bolts");
        Strikes(rules, "e_far", Far);
        rules.Shows("clap", "e_swing", "GodClap");
        rules.Shows("bolts", "e_far", "GodBolts");
        return god;
    }

    [Template("SkillUlti/Skill_Ulti_Nv2")]
    static SceneObject MachineOfWar()
    {
        var god = God("machine_of_war", out var rules, 0x2fe6b8, ["glove"], "Glove", "rockets", "Rockets");
        Strikes(rules, "e_far", Far);
        rules.Shows("glove", "e_swing", "GodGlove");
        rules.Shows("rockets", "e_launch", "GodRockets");
        return god;
    }

    [Template("SkillUlti/Skill_Ulti_Nv3")]
    static SceneObject GodOfWind()
    {
        var god = God("god_of_wind", out var rules, 0xa0f04a, ["spin"], "Spin", "gust", "Gust");
        Strikes(rules, "e_far", Far, walks: 0.25f);
        rules.Shows("spin", "", "GodSpin");
        rules.Shows("gust", "e_far", "GodGust");
        return god;
    }

    [Template("SkillUlti/Skill_Ulti_Nv4")]
    static SceneObject VoidCreature()
    {
        var god = God("void_creature", out var rules, 0x3fd8ff, ["bite"], "Bite", "stare", "Stare");
        rules.Shows("bite", "e_swing", "GodBite");
        return god.With(new SkillUltiVoidCreature { petController = rules, e_EffectAttackD = "e_EffectAttackD", effectAtackD = Assets.Get<SceneObject>("Effect/VoidEye")! });
    }

    [Template("SkillUlti/Skill_Ulti_Nv5")]
    static SceneObject GodOfWar()
    {
        var god = God("god_of_war", out var rules, 0x3f5bff, ["shield"], "Shield", "lunge", "Lunge");
        Strikes(rules, "e_lunge", new(-0.8f, 2.4f), along: true);
        rules.Shows("shield", "e_swing", "GodShield");
        rules.Shows("lunge", "e_lunge", "GodLunge", rules.transformPosAnim, along: true);
        return god.With(new SkillUltiGodOfWar { petController = rules });
    }

    /// <param name="light">The colour of its hero.</param>
    /// <param name="near">The clips of its blow at arm's length, one after another, and their sound; then the same for the far one.</param>
    static SceneObject God(string art, out PetController rules, int light, string[] near, string nearSound, string far, string farSound)
    {
        var figure = new Figure { Art = "Figures/" + art };
        var (speaker, body, glow) = (new Speaker(), new SceneObject("Body"), new SceneObject("Glow").At(0, HeartHeight));
        var tag = Kit.Image("chevron", 44).At(0, HeadHeight);
        tag.Turn = new(0, 0, -90);
        glow.With(new Picture { Image = Image.Glow, Width = 420, Height = 480, Colour = Colour.Of(light, 0.5f), Order = -1 });
        rules = new()
        {
            typePlayer = TypeCharacter.Pet, a_idle = "idle", a_run = "run", a_die = "die", transformPosAnim = body, playerTag = tag,
            initRangeSee = RunsFrom, dataLevelConfig = new(art) { dataState = [new() { dataLevel = [.. Enumerable.Range(0, Levels).Select(Row)] }] },
            playEffectByFrame = new(),
        };
        rules.playEffectByFrame.playerController = rules;
        figure.Pin(body, "root").Pin(glow, "body");
        return new SceneObject(CultureInfo.InvariantCulture.TextInfo.ToTitleCase(art.Replace('_', ' ')), body, glow, tag,
                Fighters.HitBox(rules, figure, PlayerController.TagPetAttack, new(1, 1.2f), new(2.4f, 2.4f), "e_swing"), Fighters.Shadow(body, ShadowWidth))
            .With(new Body { Led = true }, figure, speaker, rules.playEffectByFrame, rules,
                new CharacterSoundController { playAudio = speaker, s_begin = Heard("Appear"), s_die = Heard("Leave") },
                new PetSkeletonView { a_start = "appear", e_setPos = "e_setPos", list_a_attack = [Attack(Near, nearSound, near), Attack(Far, farSound, far)] });
    }

    static RangeAttackEnemy Attack(Vector2 range, string sound, params string[] clips) =>
        new() { rangeAttack = range, stepAttack = [.. clips.Select(clip => new StepAttack { nameAnim = clip, anim_sound = Heard(sound) })] };

    static DataLevel Row(int level) => new(0, float.Lerp(WeakestAttack, StrongestAttack, level / (Levels - 1f)), 0, 0, Critical, CriticalRate, 1, Speed, default, 0);

    /// <summary>What a far blow reaches, from a mark of its clip on.</summary>
    /// <param name="walks">Seconds until it has come to the end of its way.</param>
    /// <param name="along">It goes with the body.</param>
    static void Strikes(PetController rules, string mark, Vector2 reach, float walks = 0, bool along = false)
    {
        var box = Fighters.Reach(rules, rules.skeletonAnimation!, (reach.X + reach.Y) / 2, reach.Y - reach.X, walks, mark);
        if (along) rules.skeletonAnimation!.Pin(box, "root");
        rules.rootCollider!.Add(box);
    }

    static Sound? Heard(string name) => Assets.Get<Sound>("Sounds/Heroes/Companions/" + name);
}
