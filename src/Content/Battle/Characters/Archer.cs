/*
 * Puts together the archer's template. Player3 first fills the rules, then Fighters.Hero builds
 * the hero around them and writes the body, the heart and the root collider back into the rules.
 * Only then can the bow, the effects, the slide and the gust be hung on those places. View and
 * Sounds supply the names of clips and sounds that the rules play.
 */
namespace Content;

/// <summary>The archer, whose arrows fan out.</summary>
static class Archer
{
    /// <summary>
    /// Fighters.Hero also makes the object's name, the drawing "Figures/hero3" and the skin's hero
    /// from this id, so it has to agree with the template's path.
    /// </summary>
    const int Id = 3, Leaf = 0xa0f04a;

    /// <summary>The angle at which an arrow lies on the drawn bow, in degrees.</summary>
    const float OnString = -46;

    /// <summary>How high her body reaches in a slide, and how long she looks for somebody in her way.</summary>
    const float Low = 0.44f, SlideTime = 0.35f;

    /// <summary>The angles of a volley's arrows, in degrees. Near monsters are hit by five, those further away by three, then by one.</summary>
    static ReadOnlySpan<float> Fan => [0, 14, -12, 26, -24];

    [Template("Player/Player3")]
    static SceneObject Player3()
    {
        var rules = new ArcherController
        {
            id = Id,
            typeAttack = TypeAttack.Shoot,
            rangeAttack = 8,
            innerRangeAttack = 2,
            getHurtColor = Colour.Of(0xff5a4a, 0.6f),
            animLockFlip = ["attack_d"],
            ghostSpeedColor = Colour.Of(0x8fe8a0),
            ghostDashColor = Colour.Of(Leaf),
            normalBullet = Assets.Get<SceneObject>("Shot/Arrow")!,
            chargeShotArrow = Assets.Get<SceneObject>("Shot/GreatArrow")!,
            multiShotController = Assets.Get<SceneObject>("Shot/Volley")!,
            effectBullet = Assets.Get<SceneObject>("Effect/WindLights")!,
        };
        // Hero reads rangeAttack while it builds the ways to fight other heroes, so the range has
        // to be set by now; a later change would not reach those trees.
        var hero = Fighters.Hero(rules, View(), Sounds());
        var figure = hero.Get<Figure>()!;
        var bow = new SceneObject("Bow");
        hero.Add(bow);
        figure.Pin(bow, "weapon", turns: true);
        // Each angle adds a pair to the list: the arrow's place at index 2i and its aim at 2i + 1.
        // The aim is a child 3 units along the arrow, so it turns with it. For 14 degrees the
        // arrow is turned by -46 + 14 = -32.
        foreach (var angle in Fan)
        {
            var aim = new SceneObject("Aim").At(3, 0);
            var from = new SceneObject("Arrow", aim) { Turn = new(0, 0, OnString + angle) };
            bow.Add(from);
            rules.listPosShootCombo.AddRange([from, aim]);
        }
        // The first pair belongs to angle 0, so single shots fly straight. Fan must keep 0 in
        // front.
        rules.posToShoot = rules.listPosShootCombo[0];
        rules.posToShotNormal = rules.listPosShootCombo[0];
        rules.targetPosition = rules.listPosShootCombo[1];

        var body = rules.transformPosAnim;
        rules.effectSlideComboStart = Own("SlideStart", body, Low);
        rules.effectSlideComboMiddle = Own("SlideMiddle", body, Low);
        rules.effectTransformWeaponPower = Own("Unfolds", hero);
        rules.effectTransformWeaponExpo = Own("Unfolded", rules.heart!);
        // Covers 0 to 1 ahead of the body and 0.1 to 1.5 above its origin. StrikeAtMark and the
        // object share this one box, so the slide feels for somebody only after its mark.
        var feeler = new BoxShape { Trigger = true, Offset = new(0.5f, 0.8f), Size = new(1, 1.4f) };
        body.Add(new SceneObject("Slide").With(
            new StrikeAtMark { figure = figure, box = feeler, marks = ["eff_skill_slice_combo_start"], lasts = SlideTime },
            feeler,
            new SlideCombo { characterController = rules }));
        // Centred on her, the gust reaches 3.5 units to both sides. It grows from a fifth of its
        // width in 0.16 seconds and lasts 0.26, as Reach adds 0.1.
        rules.rootCollider!.Add(Fighters.Reach(rules, figure, 0, 7, 0.16f, "e_gust"));

        rules.Shows("run", "", "Dust");
        rules.Shows("dash", "", "Wake");
        rules.Shows("skill_typhoon", "e_gust", "Typhoon");
        return hero.With(
            new PlayAudioOnEventSkeleton
            {
                audioEventData = [new("e_FootStep", Fighters.SharedSound("Run")), new("e_gust", Heard("Typhoon"))],
            },
            new CheckOutGateCharacterEndAnim { nameAnim = ["attack_d"], e_SavePos = "e_SavePos" },
            new CameraFolowAnimPlayer { playerController = rules, animStart = ["attack_d", "slide"], animEnd = ["attack_d", "slide"] });
    }

    /// <summary>An effect that belongs to her alone. It is hidden until it is needed.</summary>
    static ArrowEffectController Own(string name, SceneObject on, float y = 0)
    {
        var lights = WindLights.Lights(name).At(0, y);
        lights.On = false;
        on.Add(lights);
        return lights.Get<ArrowEffectController>()!;
    }

    /// <summary>
    /// Both chains open with "attack_a". The clip "attack_d", which ends the second, is also named
    /// in animLockFlip, the gate check and the camera's lists, so a new name has to go into all of
    /// them.
    /// </summary>
    static ArcherSkeletonView View() => new()
    {
        a_start = "appear", a_dash = "dash", a_getHurt = "hurt", a_jump = "jump", a_jump_fall = "jump_fall", a_jump_land = "jump_land",
        animAttacks = [Chain("attack_a", "attack_c", "attack_e"), Chain("attack_a", "attack_e", "attack_d")],
        animJumpAttack = new()
        {
            a_start = "jump_attack_start", a_middle = "jump_middle_attack", a_landing = "jump_attack_landing", jumpLand = true,
            moveWhenAttack = new(-3, 5), damgeReduce = 0.4f,
        },
        a_slide_land = "slide", a_slide_air = "skill_slice_combo_end",
    };

    static AnimAttacks Chain(params string[] clips) => new() { anim = [.. clips.Select(clip => new AnimAttack { name_anim = clip })] };

    /// <summary>
    /// WithSharedSounds runs after the initializer and sets the sounds for being hurt, dashing,
    /// running, jumping and landing, so a value given here for one of those would be replaced.
    /// </summary>
    static ArcherSoundController Sounds() => new ArcherSoundController
    {
        s_begin = Heard("Begin"),
        s_die = Heard("Die"),
        s_damge_crit = [Heard("ArrowBursts")],
        s_attack = Heard("Shot"),
        s_attack_d = Heard("Volley"),
        s_arrow_rain = Heard("ArrowRain"),
        s_charge_shot = Heard("ChargeShot"),
        s_multi_shot = Heard("MultiShot"),
        s_slice_combo_start = Heard("SlideStart"),
        s_slice_combo_end = Heard("SlideEnd"),
        s_transform_weapon = Heard("Begin"),
        s_jump_attack = Heard("AirShot"),
    }.WithSharedSounds();

    static Sound Heard(string name) => Assets.Get<Sound>("Sounds/Heroes/Zarorov/" + name)!;
}
