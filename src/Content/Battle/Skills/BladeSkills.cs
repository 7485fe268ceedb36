/*
 * Ties the clips of the blade heroes to their results: Reaches gives the boxes that hit, Show the
 * effects, Sounds the noises of landing blows. The three agree only through mark names such as
 * e_quake, so a mark renamed in one must be renamed in the others too. Id 0 picks the first hero
 * and any other id the second, while Sounds holds the marks of both in one list.
 */
namespace Content;

/// <summary>The hit boxes, lights and sounds of the two blade heroes' skills.</summary>
static class BladeSkills
{
    /// <summary>A box for each kind of blow. They hang below the hero's own hit box, which says whether he strikes at all.</summary>
    public static SceneObject[] Reaches(int id, PlayerController hero, Figure figure)
    {
        // Blows that share a box are named together, as e_cut_1 to e_cut_3 are. The three beats
        // keep their middle at 0.4 while the width grows from 5 to 8.4 to 11.8, so each reaches
        // further to both sides.
        return id == 0
            ?
            [
                Reach(1.3f, 2.2f, 0, "e_smash").Weighs(1.6f),
                Reach(1.55f, 6.5f, 0.2f, "e_quake"), Reach(3.4f, 7.2f, 0.2f, "e_cut_1", "e_cut_2", "e_cut_3"),
                Reach(0, 2.8f, 0, "e_roll"), Reach(4.1f, 7.8f, 0.1f, "e_breath"),
            ]
            :
            [
                Reach(0.45f, 4.1f, 0, "e_sweep").Weighs(1.2f), Reach(0.3f, 5, 0, "e_crack").Weighs(2),
                Reach(1.3f, 2.2f, 0, "e_drop"), Reach(0.2f, 4.4f, 0, "e_drop_lands").Weighs(1.5f),
                Reach(0, 5, 0, "e_storm"), Reach(0, 5.4f, 0, "e_charge"), Reach(5, 9.6f, 0, "e_lance"),
                Reach(0.4f, 5, 0, "e_beat_1"), Reach(0.4f, 8.4f, 0.12f, "e_beat_2"), Reach(0.4f, 11.8f, 0.18f, "e_beat_3"),
                Reach(0.3f, 5, 0, "e_rage_1", "e_rage_2"), Reach(0.6f, 7, 0.15f, "e_rage_end"),
            ];

        SceneObject Reach(float middle, float width, float spreads, params List<string> marks) =>
            Fighters.Reach(hero, figure, middle, width, spreads, marks);
    }

    /// <param name="blade">Where the light gathers before a great blow.</param>
    public static void Show(PlayerController hero, SceneObject blade)
    {
        if (hero.id == 0)
        {
            // One clip may have several entries: here light gathers at the blade, and SwordQuake
            // is tied to e_quake, the mark that also belongs to a box in Reaches.
            hero.Shows("skill_quake", "", "Gather", blade, along: true);
            hero.Shows("skill_quake", "e_quake", "SwordQuake");
            hero.Shows("skill_cuts", "e_cut_1", "FireCut");
            hero.Shows("skill_cuts", "e_cut_2", "FireCutBack");
            hero.Shows("skill_cuts", "e_cut_3", "FireCutLast");
            hero.Shows("skill_rolling_middle", "", "RollingBlade", hero.heart);
            hero.Shows("skill_rolling_end", "", "RollingEnd");
            hero.Shows("skill_breath", "", "Gather", blade, along: true);
            hero.Shows("skill_breath", "e_breath", "DragonBreath");
            // Ends the first hero's list; without it he would be given the second hero's effects
            // as well.
            return;
        }
        hero.Shows("skill_tornado", "", "HammerStorm", hero.heart);
        hero.Shows("skill_tornado_end", "", "StormEnd");
        hero.Shows("skill_call", "", "GatherStorm", blade, along: true);
        hero.Shows("skill_call", "e_charge", "LightningArmour");
        hero.Shows("skill_thrust", "", "GatherStorm", blade, along: true);
        hero.Shows("skill_thrust", "e_lance", "LightningWeapon");
        // Pairs e_beat_1 with Beat1 and so on up to 3, so marks and effects must keep the same
        // numbers.
        for (var beat = 1; beat <= 3; beat++) hero.Shows("skill_beats", $"e_beat_{beat}", $"Beat{beat}");
        hero.Shows("skill_rage", "e_rage_1", "Rampage");
        hero.Shows("skill_rage", "e_rage_2", "RampageBack");
        hero.Shows("skill_rage_end", "e_rage_end", "RampageEnd");
    }

    /// <summary>Sounds of blows that land. Those of the cast stand in the table of skills.</summary>
    public static IReadOnlyList<(string Mark, string Sound)> Sounds =>
    [
        ("e_quake", "Quake"), ("e_cut_1", "FireCut"), ("e_cut_2", "FireCut"), ("e_cut_3", "FireCut"), ("e_roll", "FireCut"),
        ("e_breath", "Flame"),
        ("e_storm", "Whirl"), ("e_charge", "Thunder"), ("e_lance", "Thunder"), ("e_beat_1", "Beat"), ("e_beat_2", "Beat"),
        ("e_beat_3", "Thunder"),
        ("e_rage_1", "Zap"), ("e_rage_2", "Zap"), ("e_rage_end", "Thunder"),
    ];
}
