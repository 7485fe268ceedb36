/// <summary>How heroes of several levels fare in survival and in the trick rounds: when it becomes dangerous, how long they stand, and what that pays.</summary>
static class Stands
{
    /// <summary>
    /// Longest is both the time at which a stand is broken off and the danger noted for a hero who
    /// never lost half of his health. TrickFrom is the lowest level that gets a line for the trick
    /// rounds.
    /// </summary>
    const int Longest = 600, LongestEntrance = 20, TrickFrom = 52, Threads = 4;

    /// <summary>A stage, its result, and the way to the next one.</summary>
    const double SecondsAStage = 75;

    /// <summary>Where players of some levels fight, as `--signs --fencer` tells: few have lit the strongest lamps that they could win.</summary>
    static readonly (int Level, TypeLevelMap Difficulty, int Land)[] Roads =
    [
        (6, TypeLevelMap.Normal, 1), (10, TypeLevelMap.Normal, 2), (20, TypeLevelMap.Normal, 3), (30, TypeLevelMap.Normal, 4), (42, TypeLevelMap.Normal, 5),
        (52, TypeLevelMap.Normal, 6), (60, TypeLevelMap.Extreme, 1), (70, TypeLevelMap.Nightmare, 1), (100, TypeLevelMap.Hell, 2), (150, TypeLevelMap.Nightmare, 4),
        (250, TypeLevelMap.Hell, 5), (500, TypeLevelMap.Hell, 6),
    ];

    /// <param name="Danger">When he had lost half of his health.</param>
    /// <param name="Tickets">What the gift at the end holds on average. Each is a stage.</param>
    sealed record Run(double Danger, double Seconds, int Round, double Gold, double Experience, double Tickets);

    /// <summary>
    /// The first two tables differ only in the jewels, so what jewels are worth in survival can be
    /// read by comparing them.
    /// </summary>
    public static IEnumerable<string> Lines(int hero, int tries) =>
    [
        .. Of(hero, "survival", Roads, Survive, tries, Jewels.PutOn), "",
        .. Of(hero, "survival in gear alone", Roads, Survive, tries, static () => { }), "",
        .. Of(hero, "trick rounds", Roads.Where(static road => road.Level >= TrickFrom), PlayTricks, tries, Jewels.PutOn), "",
    ];

    static void Survive(MapLevelManager campaign) => campaign.StartSurvival([false, false, false, false]);
    static void PlayTricks(MapLevelManager campaign) => campaign.StartTrickMode([false, false, false, false]);

    static IEnumerable<string> Of(int hero, string mode, IEnumerable<(int Level, TypeLevelMap Difficulty, int Land)> roads, Action<MapLevelManager> start, int tries, Action dress)
    {
        var journey = Journey.Of(hero);
        // AsOrdered keeps the lines in the order of the roads, whichever fight ends first.
        return roads.AsParallel().AsOrdered().WithDegreeOfParallelism(Threads).Select(road => Line(hero, road, journey.LoadoutAt(road.Level), start, tries, dress))
            .Prepend($"hero {hero}, {mode}, and how many times as much as his road in the same time\nlevel  danger  stands  round        gold  times  experience  times  gift  his road");
    }

    static string Line(int hero, (int Level, TypeLevelMap Difficulty, int Land) road, Loadout loadout, Action<MapLevelManager> start, int tries, Action dress)
    {
        // Pay reads the tables of a running game, so these can only be set within the loop, once a
        // game is up. Each try sets them again, and the last one counts.
        var (roadGold, roadExperience) = (0.0, 0.0);
        List<Run> runs = [];
        for (var seed = 1; seed <= tries; seed++)
        {
            using var game = Headless.Start(seed, [.. GameContent.Sources]);
            game.Load("loadingMenu");
            SceneLoadData.BringUpServices();
            loadout.Enter(hero);
            dress();
            (roadGold, roadExperience) = Pay(road.Difficulty, road.Land);
            start(MapLevelManager.Instance);
            runs.Add(Play(game));
        }
        double Mean(Func<Run, double> of) => runs.Average(of);
        // How many campaign stages fit into the time that he stood: 300 seconds are 4. With 2000
        // gold won and 250 for a lamp on his road, the line tells 2000 / 4 / 250 = 2.00 times as
        // much.
        var stages = Mean(static run => run.Seconds) / SecondsAStage;
        var (gold, experience) = (Mean(static run => run.Gold), Mean(static run => run.Experience));
        return FormattableString.Invariant($"{road.Level,5}  {Minutes(Mean(static run => run.Danger)),6}  {Minutes(Mean(static run => run.Seconds)),6}  ")
            + FormattableString.Invariant($"{Mean(static run => run.Round),5:0}  {gold,10:0}  {gold / stages / roadGold,5:0.00}  ")
            + FormattableString.Invariant($"{experience,10:0}  {experience / stages / roadExperience,5:0.00}  ")
            + FormattableString.Invariant($"{Mean(static run => run.Tickets) / stages,4:0.00}  {road.Difficulty} {road.Land}");
    }

    static Run Play(Headless game)
    {
        // Survival and the trick rounds are both awaited here as a ManagerRunMode; which of them
        // it is matters only for the prize and the round at the end.
        game.RunUntil(() => ManagerModeBase.Instance is ManagerRunMode { mController.isControl: true }, LongestEntrance);
        var run = ManagerModeBase.Instance;
        // Danger starts at Longest, which stands for not yet.
        var (hero, begun, danger) = (run.mController!, Clock.Game, (double)Longest);
        double Seconds() => Clock.Game - begun;
        StageRun.PlaysHimself(hero);
        while (!run.isFinishGame && Seconds() < Longest)
        {
            game.Frames(1);
            // Only the first fall below half is noted: after that danger no longer equals Longest,
            // so healing and falling again change nothing.
            if (danger == Longest && hero.stat.health.Hp < hero.stat.health.GetFinal() / 2) danger = Seconds();
        }
        // Survival pays a further prize by the time played, and its X is added to the gold; the
        // trick rounds have none. In turn, only the trick rounds have a round to tell, and
        // survival shows 0.
        var prize = run is ManagerSurvivalMode ? ObjectDataManager.Instance.survivalPrize.For(run.TotalTimePlay).X : 0;
        return new(danger, Seconds(), (run as ManagerTrickMode)?.Round ?? 0, run.goldEndGame + prize, run.expEndGame, Tickets(run.Gifts));
    }

    /// <summary>
    /// Rates are running totals, so the chance of one gift is its rate less the one before, and the
    /// list has to be in rising order. If the rates are 0.3 and 1 and the second gift is 1 to 4
    /// tickets, of which 4 never comes, this gives 0.7 * (1 + 4 - 1) / 2 = 1.4. The chance is
    /// multiplied in before the halving, so an odd sum loses nothing.
    /// </summary>
    static double Tickets(List<ItemRangeAndRate> gifts)
    {
        var (tickets, before) = (0.0, 0f);
        foreach (var gift in gifts)
        {
            // The upper end is never drawn.
            var range = gift.itemRange.valueRange;
            if (gift.itemRange.id == (int)TypeResourcesValue.Skip) tickets += (gift.rate - before) * (range.firstValue + range.secondValue - 1) / 2;
            // Moved on for gifts of other kinds, too, or the next ticket would be given their
            // chance as well.
            before = gift.rate;
        }
        return tickets;
    }

    /// <summary>
    /// Parts of a second are cut off, not rounded: 125.9 becomes 2:05.
    /// </summary>
    static string Minutes(double seconds) => $"{(int)seconds / 60}:{(int)seconds % 60:00}";

    /// <summary>For a lamp of this land.</summary>
    static (double Gold, double Experience) Pay(TypeLevelMap difficulty, int land)
    {
        // Lands count from 1 here, but from 0 in the list. The plain mean of the land's stages is
        // taken first, and the factors of the difficulty are put on it afterwards.
        var (pays, factors) = (MapLevelManager.Instance.listAllMap[land - 1].listMapState.ConvertAll(Journey.Pay), Journey.Factors(difficulty));
        return (pays.Average(static pay => pay.Gold) * factors.gold, pays.Average(static pay => pay.Experience) * factors.exp);
    }
}
