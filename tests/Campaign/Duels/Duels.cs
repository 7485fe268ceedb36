/// <summary>Heroes of one level against each other, both playing by themselves.</summary>
public static class Duels
{
    /// <summary>
    /// A fight that lasts this long or longer is counted as gone to the end of time.
    /// </summary>
    const int Late = ManagerPVPMode.TimeGameOver;

    public static readonly IReadOnlyList<int> Levels = [30, 60, 120];

    sealed record Fight(int Own, int Other, int Seconds, bool IsWon);

    /// <param name="ahead">Levels that the player's hero has more than the other.</param>
    public static IEnumerable<string> Lines(int level, int tries, int ahead = 0)
    {
        // Each try plays every ordered pair of heroes once, so there are tries times MAX_HERO
        // squared fights. At least one try is needed, as the lines below index into the times and
        // divide by the count.
        List<Fight> fights = [.. Enumerable.Range(0, tries).AsParallel().SelectMany(luck => All(level, luck, ahead))];
        var times = fights.Select(fight => fight.Seconds).Order().ToList();
        // The times are sorted, so a place in the list is a share of the fights: of 100, places 50
        // and 90 are read.
        yield return $"level {level}{(ahead == 0 ? "" : $" against {level - ahead}")}: {fights.Count} fights, "
            + $"half of them within {times[times.Count / 2]} s, nine of ten within {times[times.Count * 9 / 10]} s, "
            + $"{fights.Count(fight => fight.Seconds >= Late)} to the end of time; won {Share(fights, fight => fight.IsWon)}";
        yield return "  each hero wins " + string.Join(", ", Enumerable.Range(0, UtilityGame.MAX_HERO).Select(hero =>
        {
            // Fights of a hero against himself are left out, because he would win and lose each of
            // them.
            var own = fights.Where(fight => fight.Own != fight.Other && (fight.Own == hero || fight.Other == hero)).ToList();
            // IsWon is told from the side of Own. For a hero who was Other, a fight with IsWon
            // false is therefore his win.
            return $"{hero}: {Share(own, fight => fight.IsWon == (fight.Own == hero))}";
        }));
    }

    static string Share(List<Fight> fights, Func<Fight, bool> which) => $"{100 * fights.Count(which) / fights.Count} %";

    static List<Fight> All(int level, int luck, int ahead)
    {
        var heroes = UtilityGame.MAX_HERO;
        // Both go either way through the skill tree, whichever the other one has gone.
        var (owns, others) = (Journeys(luck), Journeys(luck / Journey.Ways.Count));
        using var fight = new HeroFight(luck);
        List<Fight> fights = [];
        for (var pair = 0; pair < heroes * heroes; pair++)
        {
            // The pair's number holds both heroes: if there were 4, pair 6 would be hero 1 against
            // hero 2.
            var (own, other) = (pair / heroes, pair % heroes);
            fight.Begin(
                TypeMode.PVPMode,
                owns[own].LoadoutAt(level).Snapshot(own),
                others[other].LoadoutAt(level - ahead).Snapshot(other),
                (pair + luck) % ManagerMapPVP.Count);
            fight.FightOut();
            // Has to be read before the next Begin replaces the battle. Won means that the other
            // is dead at the end.
            fights.Add(new(own, other, HeroFight.Battle.TotalTimePlay, HeroFight.Other.isDead));
        }
        return fights;
    }

    /// <summary>
    /// Wraps the number round, so callers may pass any that isn't negative.
    /// </summary>
    static List<Journey> Journeys(int way) =>
        [.. Enumerable.Range(0, UtilityGame.MAX_HERO).Select(hero => Journey.Of(hero, way % Journey.Ways.Count))];
}
