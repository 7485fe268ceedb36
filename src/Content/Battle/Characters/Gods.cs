namespace Content;

/// <summary>The gods who fight beside heroes for a while. Each has a blow for near monsters, and one for those further away.</summary>
static class Gods
{
    /// <summary>Where the two blows hit, in units ahead.</summary>
    static readonly Vector2 Near = new(0, 1.8f), Far = new(2, 6);

    const float WeakestAttack = 2.5f, StrongestAttack = 5, Speed = 4;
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
        return god.With(new SkillUltiVoidCreature
        {
            petController = rules,
            e_EffectAttackD = "e_EffectAttackD",
            effectAtackD = Assets.Get<SceneObject>("Effect/VoidEye")!,
        });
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
        var glow = new SceneObject("Glow").At(0, HeartHeight)
            .With(new Picture { Image = Image.Glow, Width = 420, Height = 480, Colour = Colour.Of(light, 0.5f), Order = -1 });
        var (own, other) = (Fighters.TeamSign("own", HeadHeight), Fighters.TeamSign("other", HeadHeight));
        rules = new() { a_die = "die", playerTag = own, rivalTag = other };
        var view = new PetSkeletonView
        {
            a_start = "appear",
            e_setPos = "e_setPos",
            list_a_attack = [Fighters.AllyBlow(Near, nearSound, near), Fighters.AllyBlow(Far, farSound, far)],
        };
        var god = Fighters.Ally(rules, view, art, (WeakestAttack, StrongestAttack), Speed, ShadowWidth, glow, own, other);
        god.Get<Figure>()!.Pin(glow, "body").Pin(own, "root").Pin(other, "root");
        return god;
    }

    /// <summary>The place that a far blow hits, from a mark of its clip on.</summary>
    /// <param name="walks">In how many seconds the blow moves to the end of its reach.</param>
    /// <param name="along">The blow goes along with the god.</param>
    static void Strikes(PetController rules, string mark, Vector2 reach, float walks = 0, bool along = false)
    {
        var box = Fighters.Reach(rules, rules.skeletonAnimation!, (reach.X + reach.Y) / 2, reach.Y - reach.X, walks, mark);
        if (along) rules.skeletonAnimation!.Pin(box, "root");
        rules.rootCollider!.Add(box);
    }
}
