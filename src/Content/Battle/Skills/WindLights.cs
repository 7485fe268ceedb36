/*
 * Builds the archer's arrows, her volley and the lights that go with her shots. Single arrows come
 * from Shots.Shot and differ in movement, drawing, speed and hit box, while the volley is an
 * object of its own that sends piercing arrows along seven aims. Lights gives its rules the names
 * of clips, adds three hit boxes, and passes on a table from clip to effect. The clips only keep
 * time; what is seen are effects such as the Burst templates further down. The names have to agree
 * all the way, from rules to table to template.
 */
namespace Content;

/// <summary>The archer's arrows, and the wind that comes with them.</summary>
static class WindLights
{
    const int White = 0xffffff;
    /// <summary>
    /// At a steady speed an arrow covers 16 * 0.7 = 11.2 before its time is up, so both numbers set
    /// the range.
    /// </summary>
    const float Speed = 16, Flight = 0.7f;

    /// <summary>How far a shot's hit box reaches back to her. A volley begins further ahead than the bow.</summary>
    const float FromBow = 0.3f, FromVolley = 1;

    /// <summary>
    /// With 0.3 behind and Shots' 0.15 ahead, the hit box is 0.45 wide and its middle lies 0.075
    /// behind the arrow's origin.
    /// </summary>
    [Template("Shot/Arrow")]
    static SceneObject Arrow() => Shots.Shot(new NormalBulletMovement(), "arrow", 140, Speed, Flight, FromBow, "WindLights");

    /// <summary>
    /// Flies as long as a plain arrow but 1.3 times as fast, 20.8, and so reaches about 14.6.
    /// </summary>
    [Template("Shot/GreatArrow")]
    static SceneObject GreatArrow() =>
        Shots.Shot(new ChargeShotMovement(), "arrow_great", 330, Speed * 1.3f, Flight, FromBow, "WindLights");

    /// <summary>
    /// The volley's arrows start at x 1, so a hit box that reaches back by 1 still begins at her.
    /// With the bow's 0.3, whoever stands close would be missed.
    /// </summary>
    [Template("Shot/PiercingArrow")]
    static SceneObject PiercingArrow() => Shots.Shot(new MultiShotMovement(), "arrow", 170, Speed, Flight, FromVolley, "WindLights");

    /// <summary>Seven arrows, one above the other.</summary>
    [Template("Shot/Volley")]
    static SceneObject Volley()
    {
        // The angles climb from -5 in steps of 2.2: -5, -2.8, -0.6, 1.6, 3.8, 6 and 8.2.
        const float steepest = -5, steeper = 2.2f;
        // One mark for each arrow, in the order of firing. They are passed on letter for letter,
        // uneven spelling included, so a tidied name would be a different mark.
        string[] marks = ["shoot_eff_hit_skill", "shoot_eff_hit_skill2", "shoot_eff_hit_skil3", "shoot_eff_hit_skill4",
            "shoot_eff_hit_skill5", "shoot_eff_hit_skil6", "shoot_eff_hit_skill7"];
        var figure = new Figure { Clips = "wind_lights" };
        var rules = new MultiShotController
        {
            skeletonAnimation = figure,
            eff_skill_multi_shot = "eff_skill_multi_shot",
            bulletNormal = Assets.Get<SceneObject>("Shot/PiercingArrow")!,
        };
        var volley = new SceneObject("Volley").With(figure, rules);
        for (var i = 0; i < marks.Length; i++)
        {
            // The aim is a child of the starting point, 3 ahead of it, so turning the parent
            // swings the aim along. For the last arrow, at 8.2 degrees, it ends up about 0.43
            // higher than its start.
            var aim = new SceneObject("Aim").At(3, 0);
            // Later arrows fly higher, so that the eye can follow them.
            var from = new SceneObject("From", aim) { Turn = new(0, 0, steepest + i * steeper) }.At(1, 0.95f + i * 0.05f);
            volley.Add(from);
            // The mark, the start and the aim of one arrow stay together in one entry. The rules
            // get their shots here, after they have been added to the volley.
            rules.shots.Add(new() { Mark = marks[i], From = from, To = aim });
        }
        return volley;
    }

    /// <summary>
    /// The version that arrows show where they hit: Shots.Shot looks it up under this name. The
    /// public overload lets a caller build lights under another name.
    /// </summary>
    [Template("Effect/WindLights")]
    static SceneObject Lights() => Lights("WindLights");

    /// <summary>Builds the lights of a shot. Those that belong to her can be played again and again.</summary>
    public static SceneObject Lights(string name)
    {
        var figure = new Figure { Clips = "wind_lights" };
        // Several moments share a clip: all five kinds of smoke use one, and both attacks use the
        // twang. Such a clip needs just one line in the table below.
        var rules = new ArrowEffectController
        {
            eff_attack_a = "twang",
            eff_attack_c = "twang",
            eff_skill_arrow_rain = "volley",
            eff_skill_shoot_power = "power",
            eff_arrow_expo = "hit",
            eff_arrow_landing = "lands",
            eff_tu_nang_luong = "draw",
            eff_smoke = "smoke",
            eff_smoke_jump = "smoke",
            eff_smoke_landing = "smoke",
            eff_smoke_skill_shoot_by_foot = "smoke",
            eff_smoke_skill_slice_combo = "smoke",
            eff_skill_slide_combo_start = "slide_start",
            eff_skill_slide_combo_middle = "slide_middle",
            eff_skill_slice_combo_end = "slide_end",
            eff_skill_transform_weapon_tu_nang_luong = "unfold",
            eff_skill_transform_weapon_expo = "unfolded",
            s_arrow_expo = Heard("ArrowBursts"),
            s_arrow_landing = Heard("ArrowLands"),
        };
        // The rules must exist by now, since Reach writes the damage controllers straight into
        // their fields. Both slide boxes wait for e_wake and come switched off, so the mark alone
        // doesn't tell which one strikes; that depends on which is switched on. They differ in
        // width, 2.2 and 2.6, and in time.
        SceneObject[] reaches =
        [
            Shots.Reach(figure, out rules.arrowDamage, new(1.6f, 0), new(3.4f, 2), 0.12f, "e_gale"),
            Shots.Reach(figure, out rules.slideComboStartDamage, new(0.5f, 0.8f), new(2.2f, 1.6f), 0.18f, "e_wake"),
            Shots.Reach(figure, out rules.slideComboMiddleDamage, new(0.5f, 0.8f), new(2.6f, 1.6f), 0.2f, "e_wake"),
        ];
        // Has a line for each clip named in the rules above. A clip added there needs one here
        // too, or it plays without light.
        return Shots.Lights(name, rules, figure, reaches,
            ("twang", "Twang"), ("volley", "VolleyTwang"), ("power", "PowerTwang"), ("hit", "ArrowHit"), ("lands", "ArrowLands"),
            ("draw", "LongDraw"), ("smoke", "Slam"),
            ("slide_start", "Wake"), ("slide_middle", "Wake"), ("slide_end", "Gale"), ("unfold", "Leaves"), ("unfolded", "PowerTwang"));
    }

    /// <summary>
    /// May give null, which goes into the rules as it is.
    /// </summary>
    static Sound? Heard(string name) => Assets.Get<Sound>("Sounds/Heroes/Zarorov/" + name);

    /// <summary>
    /// The smallest of three: the volley's twang is 105 wide with four leaves and the power shot's
    /// 160 with eight, so the light grows with the shot.
    /// </summary>
    [Template("Effect/Twang")]
    static SceneObject Twang() => new Burst("Twang").Add("twang", 60, 0, 0.14f, from: 0.6f, to: 1.15f).Make();

    [Template("Effect/VolleyTwang")]
    static SceneObject VolleyTwang() =>
        new Burst("VolleyTwang").Add("twang", 105, 0, 0.18f, from: 0.5f, to: 1.2f).Leaves(4, high: 420, spread: 70).Make();

    [Template("Effect/PowerTwang")]
    static SceneObject PowerTwang() =>
        new Burst("PowerTwang").Add("twang", 160, 0, 0.24f, from: 0.4f, to: 1.25f).Leaves(8, high: 600, spread: 80).Make();

    /// <summary>
    /// Brief and with only two leaves, as it comes with each hit and would soon hide the fight.
    /// </summary>
    [Template("Effect/ArrowHit")]
    static SceneObject ArrowHit() =>
        new Burst("ArrowHit").Add("arrow_hit", 95, 0, 0.15f, from: 0.5f, to: 1.15f).Leaves(2, high: 340, spread: 90).Make();

    /// <summary>
    /// Shrinks from 1.15 to 1 where most effects grow, so the arrow seems to drive into the ground.
    /// The tilt of -12 keeps it from standing stiffly.
    /// </summary>
    [Template("Effect/ArrowLands")]
    static SceneObject ArrowLands() => new Burst("ArrowLands").Add("stuck", 30, 0, 0.5f, from: 1.15f, to: 1, turn: -12).Make();

    /// <summary>Light that closes in on the string while she aims.</summary>
    [Template("Effect/LongDraw")]
    static SceneObject LongDraw() => new Burst("LongDraw")
        .Add("draw_ring", 150, 0, 0.55f, from: 1.8f, to: 0.3f, turn: 30)
        .Add("draw_ring", 110, 0.12f, 0.46f, from: 1.8f, to: 0.2f, turn: -40)
        .Make();

    /// <summary>A wake under her that strikes whom she passes.</summary>
    [Template("Effect/Wake")]
    static SceneObject Wake() =>
        new Burst("Wake").Add("wake", 330, 0, 0.26f, 0.7f, 0, from: 0.7f, to: 1.08f).Leaves(6, high: 420, spread: 60).Make();

    /// <summary>
    /// Starts at 1.4 and moves on ahead, inside the e_gale hit box, which spans -0.1 to 3.3.
    /// </summary>
    [Template("Effect/Gale")]
    static SceneObject Gale() =>
        new Burst("Gale").Add("gust", 340, 0, 0.3f, 1.4f, -0.6f, from: 0.5f, to: 1.1f, goX: 0.8f).Leaves(10, high: 650, spread: 60).Make();

    /// <summary>
    /// Found under the name Leaves, though the method is called Whirling. The Leaves in the chain
    /// is the extension method at the end of the class, which adds the flying leaves to a Burst.
    /// </summary>
    [Template("Effect/Leaves")]
    static SceneObject Whirling() =>
        new Burst("Leaves").Add("whirl", 230, 0, 0.5f, from: 0.5f, to: 1).Leaves(16, high: 760, spread: 50).Make();

    /// <summary>One turn on her toes, and the air takes it up.</summary>
    [Template("Effect/Typhoon")]
    static SceneObject Typhoon() => new Burst("Typhoon")
        .Add("whirl", 420, 0, 0.5f, from: 0.3f, to: 1.05f)
        .Add("gust", 420, 0.04f, 0.44f, 1.6f, 0.1f, from: 0.5f, to: 1.1f, goX: 1.4f)
        .Add("gust", 420, 0.04f, 0.44f, -1.6f, 0.1f, from: 0.5f, to: 1.1f, goX: -1.4f, mirrored: true)
        .Leaves(34, high: 1100, spread: 80)
        .Make();

    /// <summary>Leaves fly up, turn over and fall.</summary>
    static Burst Leaves(this Burst burst, int many, float high, float spread) =>
        burst.Sparks(many, White, 0, 0, 0.3f, 0.6f, high, spread, "wind", "leaf", 26);
}
