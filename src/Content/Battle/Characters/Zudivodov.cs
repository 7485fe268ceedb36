/*
 * Assembles this hero as the template "Player/Player5". Fighters.Hero joins the rules with the
 * clips and sounds made below, and RingSkills then adds hit areas, a thrown blade, effects and
 * skill sounds. The steps after Hero rely on the figure and hit box it leaves behind, so they
 * cannot move before it.
 */
namespace Content;

/// <summary>The hero who pays for skills with health.</summary>
static class Zudivodov
{
    /// <summary>
    /// The same blue is the light of the god of war in Gods, which follows its hero's colour; keep
    /// the two equal.
    /// </summary>
    const int Id = 5, DeepBlue = 0x3f5bff;

    [Template("Player/Player5")]
    static SceneObject Player5()
    {
        // The two clips in animLockFlip are the last steps of the two chains in View. Of these,
        // only "attack_f" is also given to the gate check and the camera component below.
        var rules = new ZudivodovController
        {
            id = Id,
            typeAttack = TypeAttack.Slash,
            rangeAttack = 2.6f,
            getHurtColor = Colour.Of(0xff5a4a, 0.6f),
            animLockFlip = ["attack_f", "ring_throw"],
            ghostSpeedColor = Colour.Of(0x8fe8a0),
            ghostDashColor = Colour.Of(DeepBlue),
            effectPower = Fighters.Shown("PowerFlames"),
            e_AttackE = "e_throw",
        };
        var hero = Fighters.Hero(rules, View(), Sounds());
        var figure = hero.Get<Figure>()!;
        rules.rootCollider!.Weighs(0.9f);
        foreach (var reach in RingSkills.Reaches(rules, figure)) rules.rootCollider!.Add(reach);
        // The rules and the hero must hold the same blade: the rules reach it through
        // effectAttackE, and adding it to the hero makes it part of the scene object. Creating a
        // second one for either would separate them.
        rules.effectAttackE = RingSkills.ThrownBlade(Id);
        hero.Add(rules.effectAttackE);

        RingSkills.Show(rules);
        foreach (var clip in (string[])["jump", "jump_land"]) rules.Shows(clip, "", "Landing");
        foreach (var clip in (string[])["run", "dash"]) rules.Shows(clip, "", "Dust");
        return hero.With(
            new PlayAudioOnEventSkeleton
            {
                audioEventData =
                [
                    new("e_FootStep", Fighters.SharedSound("Run")),
                    .. RingSkills.Sounds.Select(sound => new AudioEventData(sound.Mark, Heard(sound.Sound))),
                ],
            },
            new CheckOutGateCharacterEndAnim { nameAnim = ["attack_f"], e_SavePos = "e_SavePos" },
            new CameraFolowAnimPlayer { playerController = rules, animStart = ["attack_f"], animEnd = ["attack_f"] });
    }

    /// <summary>
    /// Both chains open with "ring_1" and part at the second step: "ring_2" leads to "attack_f",
    /// "ring_3" to "ring_throw". The air attack moves by (3, -4), forward and down, where the
    /// mage's (0, 3) only rises.
    /// </summary>
    static PlayerSkeletonView View() => new()
    {
        a_start = "appear", a_dash = "dash", a_getHurt = "hurt", a_jump = "jump", a_jump_fall = "jump_fall", a_jump_land = "jump_land",
        animAttacks =
        [
            Chain(("ring_1", "Ring1"), ("ring_2", "Ring2"), ("attack_f", "Lunge")),
            Chain(("ring_1", "Ring1"), ("ring_3", "Ring3"), ("ring_throw", "Throw")),
        ],
        animJumpAttack = new()
        {
            a_start = "jump_attack_start", a_middle = "jump_attack_middle", a_landing = "jump_attack_landing", jumpLand = true,
            anim_sound = [Heard("AirWheel")], moveWhenAttack = new(3, -4),
        },
    };

    /// <summary>
    /// Keeps the steps in the order given, as that is the order of the chain, and wraps each sound
    /// in a list of one.
    /// </summary>
    static AnimAttacks Chain(params (string Clip, string Sound)[] steps) =>
        new() { anim = [.. steps.Select(step => new AnimAttack { name_anim = step.Clip, anim_sound = [Heard(step.Sound)] })] };

    /// <summary>
    /// The type is written out after "new" because a bare "new()" has no target type when a method
    /// is called on it.
    /// </summary>
    static PlayerSoundController Sounds() => new PlayerSoundController
    {
        s_begin = Heard("Begin"), s_die = Heard("Die"),
        s_damge = [Fighters.SharedSound("Hits/Low"), Fighters.SharedSound("Hits/Middle"), Fighters.SharedSound("Hits/High")],
        s_damge_crit = [Fighters.SharedSound("HitCritical")],
    }.WithSharedSounds();

    static Sound Heard(string name) => Assets.Get<Sound>("Sounds/Heroes/Zudivodov/" + name)!;
}
