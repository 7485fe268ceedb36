/// <summary>Pays for fights and is gone: before one has begun the next start gives all of it back, once. After that nothing.</summary>
static class Payer
{
    /// <summary>
    /// Counted in frames, 60 to a second: 480 until a fight has begun, 4200 for one that is played.
    /// </summary>
    const int Second = 60, UntilBegun = 8 * Second, Played = 70 * Second;

    static readonly bool[] potions = [true, false, false, false];

    /// <summary>
    /// Each action pays in whichever game is open, through its singletons and static classes, so it
    /// may run only after Rich.Open. The keys are the names in the report.
    /// </summary>
    static readonly Dictionary<string, Action> fights = new()
    {
        ["a stage"] = static () => MapLevelManager.Instance.SetOut(6, TypeLevelMap.Normal, 0, 1, []),
        ["a raid"] = static () =>
        {
            MapLevelManager.Instance.StartRaidLevel(TypeLevelMap.Normal, 0, 0);
            new RaidTurns(0).PayFight(0);
        },
        ["survival"] = static () => SurvivalTurns.Begin(5, potions),
        ["survival from the last minute on"] = static () => SurvivalTurns.GoOn(2, 5, potions),
        ["tricks"] = static () => TrickRuns.Begin(10, 20, potions),
        ["tricks from the last round on"] = static () => TrickRuns.GoOn(3, 10, 20, potions),
    };

    /// <summary>Answers with the number of players who were robbed, or paid twice.</summary>
    public static int Run(int rounds) => Games.InFolder(folder =>
    {
        var (random, wrong, now) = (new Random(), 0, new DateTime(2026, 1, 14, 10, 0, 0, DateTimeKind.Utc));
        for (var round = 0; round < rounds; round++)
        {
            // The six fights are killed early in rounds 0 to 5 and played in 6 to 11: round 7
            // takes index 1, and 7 / 6 % 2 = 1 means played.
            var ((name, pay), isPlayed, file) = (fights.ElementAt(round % fights.Count), round / fights.Count % 2 == 1, Path.Combine(folder, $"{round}"));
            // An early kill falls after 0 to 479 frames, short of UntilBegun.
            var frames = isPlayed ? Played : random.Next(UntilBegun);
            SortedDictionary<string, long> before, paid, first;
            using (var game = Rich.Open(file, now))
            {
                before = Rich.Owned();
                pay();
                // Taken before a frame runs, so it differs from before by the price alone.
                paid = Rich.Owned();
                game.Run(Math.Min(frames, UntilBegun));
                if (isPlayed) Play(game, Played - UntilBegun);
                // Looked up while the game is still open, so that nothing its closing might save
                // can count.
                first = Rich.AfterKill(file, now);
            }
            SortedDictionary<string, long> second;
            // Another start from the killed save shows whether the price is given back a second
            // time.
            using (Rich.Open(file + ".killed", now)) second = Rich.Owned();
            // Who has played has also won something.
            var isRight = isPlayed ? paid["Stamina"] == first["Stamina"] : Rich.Difference(before, first) == "";
            // The last condition guards the test itself: a fight that cost nothing would pass
            // without proving anything.
            if (isRight && Rich.Difference(first, second) == "" && Rich.Difference(before, paid) != "") continue;
            wrong++;
            Console.WriteLine($"{name}, killed {frames / (double)Second:0.0} s after the price: {Rich.Difference(before, first)}; a start later {Rich.Difference(first, second)}");
        }
        Console.WriteLine($"{rounds} fights paid for, killed before and after they had begun: {wrong} players have lost their price, or got it twice");
        return wrong;
    });

    /// <summary>A trick run begins with the lever.</summary>
    static void Play(Application game, int frames)
    {
        if (ManagerModeBase.Instance is ManagerTrickMode tricks) tricks.boxSpinMap.setupSpin!();
        game.Run(frames);
    }
}
