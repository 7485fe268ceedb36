/// <summary>Twins against each other, of whom one wears a single jewel: it should help, and not decide.</summary>
static class JewelDuels
{
    /// <summary>
    /// A jewel gains a level for every 15 of the hero: level 60 gives 4, below 15 it stays 0, and
    /// from 150 on it is held at 10.
    /// </summary>
    const int LevelsAJewelLevel = 15, Most = 10;

    /// <summary>Percent of the fights that a jewel may win.</summary>
    const int Least = 45, Enough = 65;

    sealed record Fight(AccessoryData Jewel, bool IsWon);

    public static IEnumerable<string> Lines(int level, int tries)
    {
        // Multiplied by the heroes, so that each hero gets the same number of tries.
        List<Fight> fights = [.. Enumerable.Range(0, tries * UtilityGame.MAX_HERO).AsParallel().SelectMany(luck => All(level, luck))];
        var odds = fights.GroupBy(fight => fight.Jewel.id)
            .Select(jewel => (jewel.First().Jewel.Name, Won: Math.Round(100 * jewel.Average(fight => fight.IsWon ? 1d : 0))))
            .OrderByDescending(jewel => jewel.Won).ToList();
        // Judged after rounding, with both ends included: 65.4 % counts as 65 and is still fair.
        var fair = odds.Count(jewel => jewel.Won is >= Least and <= Enough);
        yield return $"level {level}, one jewel against none: {fair} of {odds.Count} win {Least} to {Enough} %";
        yield return "  " + string.Join(", ", odds.Select(jewel => $"{jewel.Name} {jewel.Won}"));
    }

    static List<Fight> All(int level, int luck)
    {
        var hero = luck % UtilityGame.MAX_HERO;
        // The hero uses up the remainder, the way comes from the quotient. With 4 heroes, luck 9
        // would be hero 1 on the third way, if there are that many.
        var twin = Journey.Of(hero, luck / UtilityGame.MAX_HERO % Journey.Ways.Count).LoadoutAt(level);
        using var fight = new HeroFight(luck);
        List<Fight> fights = [];
        foreach (var jewel in ObjectDataManager.Instance.accessoriesData.listAccessoriesData)
        {
            if (jewel.levelRequired > level + 1 || !jewel.Fits(hero)) continue;
            // Each side wears it once.
            foreach (var isOwn in new[] { true, false })
            {
                // Two snapshots of one loadout, since the jewel is written into just one of them.
                var (own, other) = (twin.Snapshot(hero), twin.Snapshot(hero));
                (isOwn ? own : other).al = [jewel.id, Math.Min(level / LevelsAJewelLevel, Most)];
                fight.Begin(TypeMode.PVPMode, own, other, (jewel.id + luck) % ManagerMapPVP.Count);
                fight.FightOut();
                // If the player's hero wears the jewel, it wins when the other dies; if the other
                // wears it, it wins when he lives. Taking both cancels what the side itself is
                // worth.
                fights.Add(new(jewel, HeroFight.Other.isDead == isOwn));
            }
        }
        return fights;
    }
}
