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
            id = id, typeAttack = TypeAttack.Slash, rangeAttack = 2.6f, getHurtColor = Colour.Of(0xff5a4a, 0.6f), animLockFlip = ["attack_3"],
            listObjectSkill = id == 0 ? [Assets.Get<SceneObject>("Effect/FireDragon")!] : [],
            ghostSpeedColor = Colour.Of(0x8fe8a0), ghostDashColor = Colour.Of(id == 0 ? 0xff8a2e : 0xc9b2ff),
        };
        var hero = Fighters.Hero(rules, View(), Sounds());
        var figure = hero.Get<Figure>()!;
        foreach (var reach in BladeSkills.Reaches(id, rules, figure)) rules.rootCollider!.Add(reach);

        var shoulder = new SceneObject("Shoulder").At(-0.1f, 1.25f);
        var ahead = new SceneObject("Ahead").At(1.3f, 0);
        var blade = new SceneObject("Blade");
        foreach (var place in (SceneObject[])[shoulder, ahead, blade]) hero.Add(place);
        figure.Pin(blade, "weapon", tip: true);
        var arc = id == 0 ? "" : "Storm";
        rules.Shows("attack_1", "e_swing", "SlashDown" + arc, shoulder, along: true);
        rules.Shows("attack_2", "e_swing", "SlashUp" + arc, shoulder, along: true);
        rules.Shows("attack_3", "e_equake", "SlashGreat" + arc, shoulder, along: true);
        rules.Shows("attack_3", "e_equake", "Slam", ahead);
        rules.Shows("jump_attack_start", "e_swing", "SlashDown" + arc, shoulder, along: true);
        rules.Shows("jump_attack_landing", "e_equake", "Landing", ahead);
        foreach (var clip in (string[])["jump", "jump_land"]) rules.Shows(clip, "", "Landing");
        foreach (var clip in (string[])["run", "dash"]) rules.Shows(clip, "", "Dust");
        BladeSkills.Show(rules, blade);

        hero.With(Marked());
        if (id == 0) hero.With(new CheckOutGateCharacterEndAnim { nameAnim = ["attack_3"], e_SavePos = "e_SavePos" });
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
}
