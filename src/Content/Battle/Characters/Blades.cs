namespace Content;

/// The two heroes who fight with a blade.
static class Blades
{
    [Template("Player/Player0")]
    static SceneObject Player0() => Blade(0);

    [Template("Player/Player1")]
    static SceneObject Player1() => Blade(1);

    static SceneObject Blade(int id)
    {
        var rules = new PlayerController
        {
            id = id, typeAttack = TypeAttack.Slash, rangeAttack = 2.3f, getHurtColor = Colour.Of(0xff5a4a, 0.6f), animLockFlip = ["attack_3"],
            listObjectSkill = id == 0 ? [Assets.Get<SceneObject>("Effect/FireDragon")!] : [],
            ghostSpeedColor = Colour.Of(0x8fe8a0), ghostDashColor = Colour.Of(id == 0 ? 0xffb27a : 0xc9b2ff),
        };
        var hero = Fighters.Hero(rules, View(), Sounds());
        foreach (var reach in BladeSkills.Reaches(id, rules, hero.Get<Figure>()!)) rules.rootCollider!.Add(reach);

        var shoulder = new SceneObject("Shoulder").At(-0.1f, 1.25f);
        var ahead = new SceneObject("Ahead").At(1.3f, 0);
        var (ground, heart) = (rules.checkGround!, rules.heart!);
        hero.Add(shoulder);
        hero.Add(ahead);
        var arc = id == 0 ? "" : "Storm";
        rules.playEffectByFrame!.effects =
        [
            Clip("attack_1", ("SlashDown" + arc, shoulder)), Clip("attack_2", ("SlashUp" + arc, shoulder)),
            Clip("attack_3", ("SlashGreat" + arc, shoulder), ("Slam", ahead)),
            Clip("jump_attack_start", ("SlashDown" + arc, shoulder)), Clip("jump_attack_landing", ("Landing", ahead)),
            Clip("jump", ("Landing", ground)), Clip("jump_land", ("Landing", ground)), Clip("run", ("Dust", ground)), Clip("dash", ("Dust", ground)),
            .. BladeSkills.Effects(id, ground, heart),
        ];

        hero.With(Marked());
        return id == 1 ? hero.With(new BuffSpikeArmor { effect = Fighters.Shown("ArmourOfLightning") }) : hero;
    }

    static PlayerSkeletonView View() => new()
    {
        a_start = "appear", a_dash = "dash", a_getHurt = "hurt", a_jump = "jump", a_jump_fall = "jump_fall", a_jump_land = "jump_land",
        animAttacks =
        [
            Chain(("attack_1", "Swing1"), ("attack_2", "Swing2"), ("attack_3", "Swing3")),
        ],
        animJumpAttack = new()
        {
            a_start = "jump_attack_start", a_middle = "jump_attack_middle", a_landing = "jump_attack_landing", jumpLand = true,
            anim_sound = [Heard("Swing3")], moveWhenAttack = new(2, -3), damgeReduce = 1,
        },
    };

    static AnimAttacks Chain(params (string Clip, string Sound)[] steps) =>
        new() { anim = [.. steps.Select(step => new AnimAttack { name_anim = step.Clip, anim_sound = [Heard(step.Sound)] })] };

    static PlayerSoundController Sounds() => new()
    {
        s_begin = Heard("Begin"), s_die = Heard("Die"),
        s_gethurt = [Heard("Hurt")], s_gethurt_crit = [Heard("HurtCritical")], s_damge = [Heard("Hits/Low"), Heard("Hits/Middle"), Heard("Hits/High")], s_damge_crit = [Heard("HitCritical")],
        s_dash = [Heard("Dash")], s_run = [Heard("Run")], s_jump = [Heard("Jump")], s_land = [Heard("Land")],
    };

    static PlayAudioOnEventSkeleton Marked() => new()
    {
        audioEventData = [new("e_FootStep", Heard("Run")), .. BladeSkills.Sounds.Select(sound => new AudioEventData(sound.Mark, Heard(sound.Sound)))],
    };

    static Sound Heard(string name) => Assets.Get<Sound>("Sounds/Blade/" + name)!;

    /// All at its start: they know their moment themselves. Arcs go along with the hero, dust stays behind.
    static EffectData Clip(string name, params (string Effect, SceneObject At)[] shown) => new()
    {
        animName = name,
        frames = [.. shown.Select(show => new FrameData
        {
            vfx = Assets.Get<SceneObject>("Effect/" + show.Effect), parent = show.At, isAuto = true, isPreloader = true,
            isNoFollow = !show.Effect.StartsWith("Slash", StringComparison.Ordinal),
        })],
    };
}
