namespace Balance;

/// <summary>One hero at his first level, compared with an ordinary one.</summary>
sealed record HeroKind(double Attack, double Health, double Defence, double CritRate, double ClipSpeed, double Speed);

static class Heroes
{
    public const int Levels = 500;
    const double Attack = 45, Health = 700, DefenceEachLevel = 2, Critical = 1.5;
    const double Experience = 400, ExperienceTimes = 3.5, ExperienceHalf = 10;

    /// <summary>No level follows the last one: so little experience fills its bar at once.</summary>
    const double AtTheEnd = 100;

    /// <summary>The speed of heroes in units a second, before their own factor.</summary>
    const double Pace = 1.25;

    /// <summary>By hero id: sword, hammer, gun, bow, staff, two-handed blade.</summary>
    static readonly IReadOnlyList<HeroKind> Kinds =
    [
        new(Attack: 1.00, Health: 1.00, Defence: 20, CritRate: 0.05, ClipSpeed: 1.00, Speed: 4.0),
        new(Attack: 1.10, Health: 1.10, Defence: 28, CritRate: 0.04, ClipSpeed: 0.94, Speed: 3.8),
        new(Attack: 0.92, Health: 0.88, Defence: 16, CritRate: 0.06, ClipSpeed: 1.04, Speed: 4.0),
        new(Attack: 0.95, Health: 0.86, Defence: 14, CritRate: 0.10, ClipSpeed: 1.02, Speed: 4.3),
        new(Attack: 1.06, Health: 0.90, Defence: 12, CritRate: 0.05, ClipSpeed: 1.00, Speed: 3.9),
        new(Attack: 1.12, Health: 0.96, Defence: 18, CritRate: 0.08, ClipSpeed: 1.06, Speed: 4.2),
    ];

    public static int Count => Kinds.Count;

    public static double NeededExperience(int level) =>
        Experience * Growth.Rise(level, ExperienceTimes, ExperienceHalf) * Growth.At(level) * Growth.Long(level);

    public static double AttackAt(int level) => Attack * Growth.At(level);

    /// <summary>The power that the menu shows, with gear of the same level.</summary>
    public static double PowerAt(int level)
    {
        const int attack = 40, defence = 20;
        return attack * (AttackAt(level) + Gear.AttackAt(level))
            + defence * (Kinds[0].Defence + DefenceEachLevel * level + Gear.DefenceAt(level))
            + Health * Growth.At(level) + Gear.HealthAt(level);
    }

    public static void Write(string folder)
    {
        for (var id = 0; id < Kinds.Count; id++)
            Table.Write(
                $"{folder}/Player/HeroCollection/Levels{id}.csv",
                Enumerable.Range(0, Levels).Select(level => Row(Kinds[id], level)));
    }

    static Cells Row(HeroKind hero, int level) =>
    [
        level < Levels - 1 ? Table.Round(NeededExperience(level)) : AtTheEnd, Table.Round(AttackAt(level) * hero.Attack), hero.Defence + DefenceEachLevel * level,
        Table.Round(Health * hero.Health * Growth.At(level)), Critical, hero.CritRate, hero.ClipSpeed, Table.Round(hero.Speed * Pace), 0,
    ];
}
