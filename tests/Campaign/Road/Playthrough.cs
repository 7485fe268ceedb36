/// <summary>How a hero fares on a stretch of the campaign.</summary>
public static class Playthrough
{
    const int StagesEach = UtilityGame.MAX_STAGE_IN_MAP;

    /// <summary>Others work on this machine, too.</summary>
    static readonly int Cores = Math.Max(1, Environment.ProcessorCount / 2);

    /// <summary>
    /// The widths here match those in StageResult.ToString, so a column changed in one has to
    /// change in the other.
    /// </summary>
    public const string Title = "stage  time  health  least  stars  falls  time-outs  level    gold  hurt by";

    /// <summary>Lands count from 1. Who is ahead has fought so many stages more than he had to.</summary>
    public static List<StageResult> Of(
        int hero, TypeLevelMap difficulty, int firstLand, int lastLand, int tries,
        Hands by = Hands.None, int ahead = 0, bool bare = false, IReadOnlyList<int>? only = null, bool dressed = false)
    {
        var journey = Journey.Of(hero);
        // Stages are numbered from 0 through the whole campaign, so lands 2 to 3 are those from
        // StagesEach up to 3 * StagesEach - 1. The numbers in only count from 1 within a land, and
        // null or an empty list lets all of them through.
        var stages = Enumerable.Range((firstLand - 1) * StagesEach, (lastLand - firstLand + 1) * StagesEach)
            .Where(stage => only is not { Count: > 0 } || only.Contains(stage % StagesEach + 1)).ToList();
        // The runs lie stage by stage, with seeds 1 to tries in each, and AsOrdered keeps them so
        // although they are fought side by side. The cutting below rests on that order: without
        // it, tries would be told under the wrong stage.
        var runs = stages.SelectMany(_ => Enumerable.Range(1, tries), (stage, seed) => (Stage: stage, Seed: seed))
            .AsParallel().AsOrdered().WithDegreeOfParallelism(Cores).WithMergeOptions(ParallelMergeOptions.NotBuffered)
            .Select(run => StageRun.Play(
                hero, Loadout(run.Stage), difficulty, run.Stage / StagesEach, run.Stage % StagesEach, run.Seed, by, dressed: dressed));
        // With 3 tries, runs 0 to 2 go to the first stage and runs 3 to 5 to the second. Tries has
        // to be at least 1, as Chunk throws on 0. Loadouts count levels from 0, hence the one
        // added.
        return [.. runs.Chunk(tries).Zip(stages, (played, stage) => new StageResult(Purse.Name(stage), Loadout(stage).Level + 1, played))];

        Loadout Loadout(int stage)
        {
            // Bare changes a copy: the level stays, the gear falls to the lowest and the skills
            // go.
            var own = journey.LoadoutFor(difficulty, stage, ahead);
            return bare ? own with { Gear = 0, Skills = [] } : own;
        }
    }

    /// <summary>Each stage of the raids, by a hero who has just come to its level.</summary>
    public static List<StageResult> OfRaids(int hero, int tries, Hands by = Hands.None, bool dressed = false)
    {
        var journey = Journey.Of(hero);
        // These levels are already the shown ones, so they go to LoadoutAt and into the result
        // without one added.
        var stages = journey.RaidLevels
            .SelectMany((levels, raid) => levels.Select((level, stage) => (Raid: raid, Stage: stage, Level: level))).ToList();
        var runs = stages.SelectMany(_ => Enumerable.Range(1, tries), (stage, seed) => (stage.Raid, stage.Stage, stage.Level, Seed: seed))
            .AsParallel().AsOrdered().WithDegreeOfParallelism(Cores).WithMergeOptions(ParallelMergeOptions.NotBuffered)
            .Select(run => StageRun.PlayRaid(hero, journey.LoadoutAt(run.Level), run.Raid, run.Stage, run.Seed, by, dressed: dressed));
        // Raids are named from 0 but their stages from 1: the first stage of the first raid is
        // 0/1.
        return
            [.. runs.Chunk(tries).Zip(stages, (played, stage) => new StageResult($"{stage.Raid}/{stage.Stage + 1}", stage.Level, played))];
    }
}

/// <summary>Several tries at one stage, by a hero of this shown level.</summary>
public sealed record StageResult(string Stage, int Level, IReadOnlyList<StageRun> Runs)
{
    IEnumerable<StageRun> Won => Runs.Where(run => run.IsWon);

    /// <summary>
    /// A lost try is either a fall or a time-out, so victories, falls and time-outs add up to all
    /// tries.
    /// </summary>
    public int Falls => Runs.Count(run => !run.IsWon && !run.IsTimeOut);
    public int TimeOuts => Runs.Count(run => run.IsTimeOut);
    public double Seconds => Average(run => run.Seconds);
    public double Health => Average(run => run.Health);
    public double LeastHealth => Average(run => run.LeastHealth);
    public double Stars => Average(run => run.Stars);
    public double Gold => Average(run => run.Gold);

    /// <summary>Who took how much of his health in a try, the worst first.</summary>
    public string Hurt => string.Join(", ", Runs.SelectMany(run => run.Hurt).GroupBy(hurt => hurt.Key)
        .Select(monster => (monster.Key, Share: monster.Sum(hurt => hurt.Value) / Runs.Count))
        .OrderByDescending(monster => monster.Share).Take(4)
        .Select(monster => FormattableString.Invariant($"{monster.Key} {monster.Share:0%}")));

    /// <summary>
    /// Averages are over victories alone. Where nobody has won, DefaultIfEmpty puts in a single 0,
    /// because Average would throw on an empty row; a 0 may therefore mean that there was no
    /// victory.
    /// </summary>
    double Average(Func<StageRun, double> value) => Won.Select(value).DefaultIfEmpty().Average();

    public override string ToString() =>
        FormattableString.Invariant($"{Stage,-4}  {Seconds,4:0}  {Health,5:0%}  {LeastHealth,5:0%}  {Stars,5:0.0}  ")
        + FormattableString.Invariant($"{Falls,5}  {TimeOuts,9}  {Level,5}  {Gold,6:0}  {Hurt}");
}
