/// <summary>Which level a lamp asks for: the lowest at which a hero with gear and skills of his level wins most of his tries.</summary>
static class Needs
{
    const int StagesEach = UtilityGame.MAX_STAGE_IN_MAP, Closest = 6;

    /// <summary>The first and the last lamp of some lands, and one between them.</summary>
    static readonly int[] Stages = [0, 22, 44, 52, 74, 82, 89];

    public static IEnumerable<string> Lines(IReadOnlyList<TypeLevelMap> difficulties, int tries, Hands by)
    {
        var journey = Journey.Of(0);
        yield return "lamp and the level that it asks for; then level: victories, stars, least health and seconds of his tries";
        var all = from difficulty in difficulties from stage in Stages select (difficulty, stage);
        foreach (var line in all.AsParallel().AsOrdered().WithDegreeOfParallelism(4).WithMergeOptions(ParallelMergeOptions.NotBuffered)
            .Select(lamp => Line(journey, lamp.difficulty, lamp.stage, tries, by)))
            yield return line;
    }

    static string Line(Journey journey, TypeLevelMap difficulty, int stage, int tries, Hands by)
    {
        var (low, high) = (1, UtilityGame.MAX_HERO_LEVEL + 1);
        var told = "";
        while (high - low > Math.Max(Closest, low / 20))
        {
            var level = (int)Math.Sqrt((double)low * high);
            var runs = Enumerable.Range(1, tries).Select(seed => StageRun.Play(0, journey.LoadoutAt(level), difficulty, stage / StagesEach, stage % StagesEach, seed, by)).ToList();
            var won = runs.Count(run => run.IsWon);
            told += FormattableString.Invariant($"  {level}:{won}/{tries} {runs.Average(run => run.Stars):0.0}* {runs.Average(run => run.LeastHealth):0%} {runs.Average(run => run.Seconds):0}s");
            if (won * 2 > tries) high = level;
            else low = level;
        }
        return $"{difficulty,-9} {Purse.Name(stage),-5} {high,3} {told}";
    }
}
