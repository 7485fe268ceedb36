/// <summary>How often the picture flashes while each hero fights the last boss of each land.</summary>
static class BossFlashes
{
    const int StagesEach = UtilityGame.MAX_STAGE_IN_MAP, Threads = 4;

    public static IEnumerable<string> Lines(IReadOnlyList<int> heroes, int firstLand, int lastLand)
    {
        var fights = from land in Enumerable.Range(firstLand, lastLand - firstLand + 1) from hero in heroes select (land, hero);
        // At most four fights run at once, each with a meter of its own. AsOrdered keeps the lines
        // in the order of the query, although a later fight may end first.
        return fights.AsParallel().AsOrdered().WithDegreeOfParallelism(Threads).WithMergeOptions(ParallelMergeOptions.NotBuffered)
            .Select(fight => $"{fight.land}-{StagesEach}  hero {fight.hero}  {Of(fight.hero, fight.land - 1)} flashes in the worst second, {FlashMeter.Most} are safe");
    }

    static int Of(int hero, int map)
    {
        var meter = new FlashMeter();
        // The loadout is asked for by a stage counted from 0 through all lands: for map 0 that is
        // StagesEach - 1, the last stage of the first land.
        var loadout = Journey.Of(hero).LoadoutFor(TypeLevelMap.Normal, map * StagesEach + StagesEach - 1);
        StageRun.Play(hero, loadout, TypeLevelMap.Normal, map, StagesEach - 1, 1, Hands.Fencer, meter.Take);
        return meter.Worst;
    }
}
