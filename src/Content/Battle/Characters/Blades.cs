/*
 * Builds two heroes from one recipe: id 0 fights with a sword, id 1 with a hammer. Blade fills the
 * rules, has Fighters.Hero build the hero and the root collider, and then adds the reaches of
 * skills, the places for effects and the sounds at marks. ShowSword and ShowHammer tie effects to
 * the clips that Blows and View name. BladeSkills adds what belongs to the skills.
 */
namespace Content;

/// <summary>The two heroes who fight with a blade.</summary>
static class Blades
{
    [Template("Player/Player0")]
    static SceneObject Player0() => Blade(0);

    [Template("Player/Player1")]
    static SceneObject Player1() => Blade(1);

    /// <summary>
    /// Takes 0 or 1 only. Some tests below ask for 0 and others for 1, so another id would get the
    /// hammer's clips and effects without its weight, armour or sounds.
    /// </summary>
    static SceneObject Blade(int id)
    {
        // The rules come first because Hero reads the id and the range from them. The last blow of
        // the chain goes into animLockFlip, so "attack_3" for the sword and "hammer_3" for the
        // hammer.
        var rules = new PlayerController
        {
            id = id,
            typeAttack = TypeAttack.Slash,
            rangeAttack = 2.6f,
            getHurtColor = Colour.Of(0xff5a4a, 0.6f),
            animLockFlip = [Blows(id)[^1]],
            listObjectSkill = id == 0 ? [Assets.Get<SceneObject>("Effect/FireDragon")!] : [],
            ghostSpeedColor = Colour.Of(0x8fe8a0),
            ghostDashColor = Colour.Of(id == 0 ? 0xff8a2e : 0xffe45e),
        };
        var hero = Fighters.Hero(rules, View(id), Sounds(id));
        // The weight of 1.2 goes to the DamageController on the root collider, the one for plain
        // blows.
        var figure = hero.Get<Figure>()!;
        // Her hammer is slow, and heavy.
        if (id == 1) rules.rootCollider!.Weighs(1.2f);
        // Hero has created the root collider by now; the reaches of skills hang below it.
        foreach (var reach in BladeSkills.Reaches(id, rules, figure)) rules.rootCollider!.Add(reach);

        // Shoulder and Ahead keep their places on the hero, while Blade is pinned to the weapon's
        // tip and follows it through the clips.
        var shoulder = new SceneObject("Shoulder").At(-0.1f, 1.25f);
        var ahead = new SceneObject("Ahead").At(1.3f, 0);
        var blade = new SceneObject("Blade");
        foreach (var place in (SceneObject[])[shoulder, ahead, blade]) hero.Add(place);
        figure.Pin(blade, "weapon", tip: true);
        if (id == 0) ShowSword(rules, shoulder, ahead);
        else ShowHammer(rules, shoulder, ahead);
        foreach (var clip in (string[])["jump", "jump_land"]) rules.Shows(clip, "", "Landing");
        foreach (var clip in (string[])["run", "dash"]) rules.Shows(clip, "", "Dust");
        BladeSkills.Show(rules, blade);

        hero.With(Marked(id));
        // With changes the hero itself, so the result can be dropped here. Only the sword's third
        // blow gets the gate check and the camera's following.
        if (id == 0)
            hero.With(new CheckOutGateCharacterEndAnim { nameAnim = ["attack_3"], e_SavePos = "e_SavePos" },
                new CameraFolowAnimPlayer { playerController = rules, animStart = ["attack_3"], animEnd = ["attack_3"] });
        return id == 1 ? hero.With(new BuffSpikeArmor { effect = Fighters.Shown("ArmourOfLightning") }) : hero;
    }

    /// <summary>The clips of the plain blows, one after another.</summary>
    static string[] Blows(int id) => id == 0 ? ["attack_1", "attack_2", "attack_3"] : ["hammer_1", "hammer_2", "hammer_3"];

    /// <summary>
    /// The marks must be those in the clips, as an effect starts at its mark. In "attack_3" one
    /// mark starts two effects: the slash at the shoulder and the slam on the ground ahead.
    /// </summary>
    static void ShowSword(PlayerController hero, SceneObject shoulder, SceneObject ahead)
    {
        hero.Shows("attack_1", "e_swing", "SlashDown", shoulder, along: true);
        hero.Shows("attack_2", "e_swing", "SlashUp", shoulder, along: true);
        hero.Shows("attack_3", "e_equake", "SlashGreat", shoulder, along: true);
        hero.Shows("attack_3", "e_equake", "Slam", ahead);
        hero.Shows("jump_attack_start", "e_swing", "SlashDown", shoulder, along: true);
        hero.Shows("jump_attack_landing", "e_equake", "Landing", ahead);
    }

    /// <summary>
    /// Unlike the sword's, nearly each blow has a mark of its own name, such as "e_sweep" in
    /// "hammer_2", so a mark can't be carried over from one clip to the next.
    /// </summary>
    static void ShowHammer(PlayerController hero, SceneObject shoulder, SceneObject ahead)
    {
        hero.Shows("hammer_1", "e_swing", "SlashDownStorm", shoulder, along: true);
        hero.Shows("hammer_2", "e_sweep", "SweepStorm", shoulder, along: true);
        hero.Shows("hammer_3", "e_crack", "SlashGreatStorm", shoulder, along: true);
        hero.Shows("hammer_3", "e_crack", "HammerLands", ahead);
        hero.Shows("jump_attack_start", "e_drop", "SlashDownStorm", shoulder, along: true);
        hero.Shows("jump_attack_landing", "e_drop_lands", "BoltLands", ahead);
        hero.Shows("appear", "e_equake", "BoltLands");
    }

    static PlayerSkeletonView View(int id) => new()
    {
        a_start = "appear", a_dash = "dash", a_getHurt = "hurt", a_jump = "jump", a_jump_fall = "jump_fall", a_jump_land = "jump_land",
        animAttacks =
        [
            new()
            {
                // Sounds count from 1 while the index starts at 0, so the first blow gets "Swing1"
                // and the third "Swing3". A fourth clip in Blows would ask for "Swing4".
                anim = [.. Blows(id).Select((clip, i) => new AnimAttack { name_anim = clip, anim_sound = [Heard(id, $"Swing{i + 1}")] })],
            },
        ],
        animJumpAttack = new()
        {
            a_start = "jump_attack_start", a_middle = "jump_attack_middle", a_landing = "jump_attack_landing", jumpLand = true,
            anim_sound = [Heard(id, "Swing3")], moveWhenAttack = new(2, -3), damgeReduce = 1,
        },
    };

    static PlayerSoundController Sounds(int id) => new()
    {
        s_begin = Heard(id, "Begin"),
        s_die = Heard(id, "Die"),
        s_gethurt = [Heard(id, "Hurt")],
        s_gethurt_crit = [Heard(id, "HurtCritical")],
        s_damge = [Heard(id, "Hits/Low"), Heard(id, "Hits/Middle"), Heard(id, "Hits/High")],
        s_damge_crit = [Heard(id, "HitCritical")],
        s_dash = [Heard(id, "Dash")],
        s_run = [Heard(id, "Run")],
        s_jump = [Heard(id, "Jump")],
        s_land = [Heard(id, "Land")],
    };

    /// <summary>
    /// These sounds start at marks in the clips. Each mark of BladeSkills goes through Heard, so
    /// the hammer's own sound is taken before the shared one.
    /// </summary>
    static PlayAudioOnEventSkeleton Marked(int id) => new()
    {
        audioEventData =
        [
            new("e_FootStep", Heard(id, "Run")),
            .. BladeSkills.Sounds.Select(sound => new AudioEventData(sound.Mark, Heard(id, sound.Sound))),
        ],
    };

    /// <summary>The hammer has sounds of its own; all others are shared.</summary>
    static Sound Heard(int id, string name) =>
        (id == 1 ? Assets.Get<Sound>("Sounds/Heroes/Vuvovaz/" + name) : null) ?? Fighters.SharedSound(name);
}
