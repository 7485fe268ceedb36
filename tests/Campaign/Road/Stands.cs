/// <summary>How heroes of several levels fare in survival and in the trick rounds: when it becomes dangerous, how long they stand, and what that pays.</summary>
static class Stands
{
    const int Longest = 600, LongestEntrance = 20, TrickFrom = 35, Threads = 4;

    /// <summary>A stage, its result, and the way to the next one.</summary>
    const double SecondsAStage = 75;

    static readonly int[] Levels = [6, 10, 30, 35, 60, 100, 150, 250, 400, 500];

    /// <param name="Danger">When he had lost half of his health.</param>
    /// <param name="Tickets">What the gift at the end holds on average. Each is a stage.</param>
    sealed record Run(double Danger, double Seconds, int Round, double Gold, double Experience, double Tickets);

    public static IEnumerable<string> Lines(int hero, int tries) =>
    [
        .. Of(hero, "survival", Levels, Survive, tries, Jewels.PutOn), "",
        .. Of(hero, "survival in gear alone", Levels, Survive, tries, static () => { }), "",
        .. Of(hero, "trick rounds", Levels.Where(static level => level >= TrickFrom), PlayTricks, tries, Jewels.PutOn), "",
    ];

    static void Survive(MapLevelManager campaign) => campaign.StartSurvival([false, false, false, false]);
    static void PlayTricks(MapLevelManager campaign) => campaign.StartTrickMode([false, false, false, false]);

    static IEnumerable<string> Of(int hero, string mode, IEnumerable<int> levels, Action<MapLevelManager> start, int tries, Action dress)
    {
        var journey = Journey.Of(hero);
        return levels.AsParallel().AsOrdered().WithDegreeOfParallelism(Threads).Select(level => Line(hero, level, journey.LoadoutAt(level), start, tries, dress))
            .Prepend($"hero {hero}, {mode}, and how many times as much as his road in the same time\nlevel  danger  stands  round        gold  times  experience  times  gift  his road");
    }

    static string Line(int hero, int level, Loadout loadout, Action<MapLevelManager> start, int tries, Action dress)
    {
        var (road, roadGold, roadExperience) = ("", 0.0, 0.0);
        List<Run> runs = [];
        for (var seed = 1; seed <= tries; seed++)
        {
            using var game = Headless.Start(seed, [.. GameContent.Sources]);
            game.Load("loadingMenu");
            SceneLoadData.BringUpServices();
            loadout.Enter(hero);
            dress();
            if (road == "") (road, roadGold, roadExperience) = Road();
            start(MapLevelManager.Instance);
            runs.Add(Play(game));
        }
        double Mean(Func<Run, double> of) => runs.Average(of);
        var stages = Mean(static run => run.Seconds) / SecondsAStage;
        var (gold, experience) = (Mean(static run => run.Gold), Mean(static run => run.Experience));
        return FormattableString.Invariant($"{level,5}  {Minutes(Mean(static run => run.Danger)),6}  {Minutes(Mean(static run => run.Seconds)),6}  ")
            + FormattableString.Invariant($"{Mean(static run => run.Round),5:0}  {gold,10:0}  {gold / stages / roadGold,5:0.00}  ")
            + FormattableString.Invariant($"{experience,10:0}  {experience / stages / roadExperience,5:0.00}  ")
            + FormattableString.Invariant($"{Mean(static run => run.Tickets) / stages,4:0.00}  {road}");
    }

    static Run Play(Headless game)
    {
        game.RunUntil(() => ManagerModeBase.Instance is ManagerRunMode { mController.isControl: true }, LongestEntrance);
        var run = ManagerModeBase.Instance;
        var (hero, begun, danger) = (run.mController!, Clock.Game, (double)Longest);
        double Seconds() => Clock.Game - begun;
        StageRun.PlaysHimself(hero);
        while (!run.isFinishGame && Seconds() < Longest)
        {
            game.Frames(1);
            if (danger == Longest && hero.stat.health.Hp < hero.stat.health.GetFinal() / 2) danger = Seconds();
        }
        var prize = run is ManagerSurvivalMode ? ObjectDataManager.Instance.survivalPrize.For(run.TotalTimePlay).X : 0;
        return new(danger, Seconds(), (run as ManagerTrickMode)?.Round ?? 0, run.goldEndGame + prize, run.expEndGame, Tickets(run.Gifts));
    }

    static double Tickets(List<ItemRangeAndRate> gifts)
    {
        var (tickets, before) = (0.0, 0f);
        foreach (var gift in gifts)
        {
            // The upper end is never drawn.
            var range = gift.itemRange.valueRange;
            if (gift.itemRange.id == (int)TypeResourcesValue.Skip) tickets += (gift.rate - before) * (range.firstValue + range.secondValue - 1) / 2;
            before = gift.rate;
        }
        return tickets;
    }

    static string Minutes(double seconds) => $"{(int)seconds / 60}:{(int)seconds % 60:00}";

    /// <summary>The strongest stage that he can win, and what it pays.</summary>
    static (string Lamp, double Gold, double Experience) Road()
    {
        var campaign = MapLevelManager.Instance;
        foreach (var difficulty in UtilityGame.listTypeMap)
            Past.Win(UtilityGame.MAX_MAP_IN_CAMPAIGN * UtilityGame.MAX_STAGE_IN_MAP, difficulty, stars: 1);
        var lamp = campaign.WhereHeGoesOn();
        var (gold, experience) = Journey.Pay(campaign.GetDataStageRaw(lamp.Map, lamp.Stage));
        var factors = Journey.Factors(lamp.Difficulty);
        return ($"{lamp.Difficulty} {lamp.Map + 1}-{lamp.Stage + 1}", gold * factors.gold, experience * factors.exp);
    }
}
