using static Game.SkillTypeName;

namespace Game;

/// <summary>
/// What players are told that a skill takes from one enemy. For some skills the column `dame` is just that, for others
/// it is one of several hits, or all hits on a whole crowd.
/// </summary>
public static class CastDamage
{
    /// <summary>Units of a row that one enemy fills, where shots come down at random places of it.</summary>
    const float Width = 1.7f;
    /// <summary>The slide itself, and the shot at its end.</summary>
    const int SlideHits = 2;

    static ObjectDataManager Data => ObjectDataManager.Instance;

    /// <summary>Of a whole cast; of a second, where the skill lasts and the enemy may leave.</summary>
    public static float Of(SkillTypeName type, DataSkillLevel row) => MathF.Round(row.Attack * type switch
    {
        BigBang => Share(Data.statsSkillBigBang),
        ArrowRain => Share(Data.statsSkillArrowRain) * Data.statsSkillArrowRain.NumberTurn,
        SkillTypeName.SlideCombo => SlideHits * Data.statsSkillSlideCombo.RateLastShot,
        FireSpirit => Data.statsSkillFireSpirit.duration / Data.statsSkillFireSpirit.timeStep,
        WindSpirit => 1 / Data.statsSkillWindSpirit.timeCoolDownGiveDamage,
        BlackHole => 1 / Data.statsSkillBlackHole.timeCoolDownGiveDamage,
        _ => 1,
    });

    /// <summary>Arrows that fly beside those of the skill, and hit as plain blows do.</summary>
    public static int PlainArrows(SkillTypeName type) => type is MultiShot or SkillTypeName.SlideCombo ? ArcherController.Many : 0;

    static float Share(StatsSkillVolley volley) => Width / (volley.SkillArea * volley.StepDistance);
}
