namespace Content;

/// How far the skills of the two blade heroes reach, and what they show and let hear along with their clips.
static class BladeSkills
{
    /// A box for each kind of blow. They hang below the hero's own hit box, which says whether he strikes at all.
    public static SceneObject[] Reaches(int id, PlayerController hero, Figure figure)
    {
        return id == 0
            ?
            [
                Reach("e_quake", 0.5f, 7.4f, spreads: 0.2f),
                Reach("e_cut", 3.4f, 7.2f, spreads: 0.2f),
                Reach("e_roll", 0.1f, 2.8f),
                Reach("e_breath", 4.2f, 8, spreads: 0.1f),
            ]
            :
            [
                Reach("e_storm", 0, 5),
                Reach("e_charge", 0, 5.4f),
                Reach("e_lance", 5, 9.6f),
                Reach("e_beat_1", 0.4f, 5), Reach("e_beat_2", 0.4f, 8.4f, spreads: 0.12f), Reach("e_beat_3", 0.4f, 11.8f, spreads: 0.18f),
                Reach("e_rage", 0.3f, 5), Reach("e_rage_end", 0.6f, 7, spreads: 0.15f),
            ];

        SceneObject Reach(string mark, float middle, float width, float spreads = 0)
        {
            const float height = 2.6f, open = 0.1f;
            var box = new BoxShape { Trigger = true, Offset = new(middle, height / 2 - 0.2f), Size = new(width, height) };
            var reach = new SceneObject(mark) { Tag = PlayerController.TagPlayerAttack };
            var motion = spreads > 0 ? new Motion(new MotionState("Strike", spreads).Scale(reach, (0, 0.2f), (spreads, 1))) : null;
            if (motion != null) reach.With(motion);
            return reach.With(new StrikeAtMark { figure = figure, box = box, marks = [mark], lasts = spreads + open, spread = motion },
                box, new DamageController { typePlayer = TypeCharacter.Actor, characterController = hero });
        }
    }

    public static EffectData[] Effects(int id, SceneObject ground, SceneObject heart)
    {
        return id == 0
            ?
            [
                Once("skill_quake", "SwordQuake"), Once("skill_cuts", "SlashHit"), Once("skill_breath", "DragonBreath"),
                Along("skill_rolling_middle", "RollingBlade", heart), Once("skill_rolling_end", "RollingEnd"),
            ]
            :
            [
                Along("skill_tornado", "HammerStorm", heart), Once("skill_tornado_end", "StormEnd"),
                Once("skill_call", "LightningArmour"), Once("skill_thrust", "LightningWeapon"), Once("skill_beats", "RhythmOfTheGods"),
                Along("skill_rage", "Rampage", ground), Once("skill_rage_end", "RampageEnd"),
            ];

        // Stays where it was cast, and ends by itself.
        EffectData Once(string clip, string effect) => Shown(clip, effect, ground, stays: true);

        // Goes with the hero until the next clip.
        EffectData Along(string clip, string effect, SceneObject at) => Shown(clip, effect, at, stays: false);

        static EffectData Shown(string clip, string effect, SceneObject at, bool stays) => new()
        {
            animName = clip,
            frames = [new() { vfx = Assets.Get<SceneObject>("Effect/" + effect), parent = at, isAuto = stays, isNoFollow = stays, isPreloader = true }],
        };
    }

    /// The blows are heard when they land; what is heard at the cast stands in the table of skills.
    public static IReadOnlyList<(string Mark, string Sound)> Sounds =>
    [
        ("e_quake", "Quake"), ("e_cut", "FireCut"), ("e_roll", "FireCut"), ("e_breath", "Flame"),
        ("e_storm", "Whirl"), ("e_charge", "Thunder"), ("e_lance", "Thunder"), ("e_beat_1", "Beat"), ("e_beat_2", "Beat"), ("e_beat_3", "Thunder"),
        ("e_rage", "Zap"), ("e_rage_end", "Thunder"),
    ];
}
