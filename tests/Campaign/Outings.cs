/// <summary>What heroes can be sent out for, and the option that asks for it.</summary>
sealed record Outing(string Option, string Says, Func<Options, IEnumerable<string>> Lines);

/// <summary>
/// Each outing ties an option to a function that gives lines. Program writes them as they come, so
/// a function that yields shows its progress.
/// </summary>
static class Outings
{
    /// <summary>
    /// Kept apart from the others, because it is what Options starts with when no outing is named,
    /// and the help tells of it in a line of its own.
    /// </summary>
    public static readonly Outing Campaign = new("", "the campaign, from the first land to the last one named", Road);

    /// <summary>
    /// Options.Read searches this list for the word typed, and the help prints it in this order, so
    /// a new entry is all that an outing needs to be found and explained. Each one takes from the
    /// options only what it uses and passes over the rest without complaint. The defaults for days
    /// stand here, since they differ from one outing to the next.
    /// </summary>
    public static readonly IReadOnlyList<Outing> Others =
    [
        new("--raids", "the raids, by a hero of the level that each stage asks for", Raids),
        new("--opening", "the very first fight, by each kind of player", static options => Opening.Lines(options.Tries)),
        new("--purse", "what he earns and spends on his way",
            static options => Purse.Lines().Concat(options.Difficulties.SelectMany(static difficulty => Worth.Lines(difficulty).Prepend("")))),
        new("--skills", "what the weakest and the strongest skill of each hero do at some levels, in plain blows", static _ => SkillWorth.Lines()),
        new("--treasures", "what a player owns after 1, 5 and 20 hours", static _ => Hoard.After(1, 5, 20)),
        new("--odds", "100,000 draws on each wheel and board, and what stands on its wall", static _ => Odds.Lines()),
        new("--duels", "heroes of one level against each other, then with one jewel against none", Fights),
        new("--arena", "weeks of 25 fights in the arena against the local league",
            static options => Duels.Levels.Select(level => ArenaWeek.Line(level, options.Tries))),
        new("--ladder", "a week on the ladder against the real server, by heroes of several levels",
            static _ => LadderWeek.Levels.AsParallel().AsOrdered().SelectMany(LadderWeek.Lines)),
        new("--ranks", "how often heroes of several levels win on the ladder, by rank",
            static options => LadderWeek.Levels.SelectMany(level => LadderOdds.Lines(level, options.Tries))),
        new("--stands", "how long heroes of several levels stand in survival and the trick rounds, and what it pays beside the road", static options => options.Heroes.SelectMany(hero => Stands.Lines(hero, options.Tries))),
        new("--flashes", "how often the picture flashes in fights with the last bosses of some lands: 1 6 --hero all",
            static options => BossFlashes.Lines(options.Heroes, options.FirstLand, options.LastLand)),
        new("--answers", "how often monsters hit whoever does what the road tells him, and whoever stands still: by lands: 1 6 --hero all --difficulty all", Answers.Lines),
        new("--needs", "the level that some lamps ask for", static options => Needs.Lines(options.Difficulties, options.Tries, options.By)),
        new("--month", "what quests and gifts bring him day by day", static options => Month.Lines(options.Days ?? 30)),
        new("--year", "which windows open by themselves in a year of evenings, and what he has won by then", static _ => Year.Lines()),
        new("--curve", "a year of three players: how far they come, and what comes, goes and lies idle", static options => Curve.Lines(options.By, options.Days ?? 365, options.Keep)),
        new("--asks", "what each evening's fights ask of his hands: how many are lost, and the health left", static options => Curve.Asks(options.Days ?? 12, options.Tickets, options.Tries)),
        new("--lamps", "the next lamps of the game in the folder that --keep names, by all kinds of hands",
            static options => NextLamps.Lines(options.Keep ?? throw new WrongOptionException("--lamps wants --keep FOLDER."), options.Tries)),
        new("--signs", "where the signpost leads him, evening by evening", static options => Curve.Signs(options.By, options.Days ?? 30)),
    ];

    /// <summary>
    /// One table for each hero in each difficulty, the difficulty changing faster: two heroes in
    /// two difficulties give four tables, the first two for the first hero. The query is lazy, so a
    /// table is played only when the one before it has been read to its end.
    /// </summary>
    static IEnumerable<string> Road(Options options) =>
        from hero in options.Heroes
        from difficulty in options.Difficulties
        from line in Told(
            $"hero {hero}, {difficulty}, each stage {options.Tries} times{By(options)}{(options.Bare ? ", with nothing bought" : "")}{Dress(options)}",
            () => Playthrough.Of(
                hero, difficulty, options.FirstLand, options.LastLand, options.Tries, options.By, options.Ahead, options.Bare, options.Stages, options.Dressed))
        select line;

    /// <summary>
    /// One table for each hero. The lands, difficulties and stages of the options have no say here,
    /// nor have Ahead and Bare.
    /// </summary>
    static IEnumerable<string> Raids(Options options) =>
        from hero in options.Heroes
        from line in Told(
            $"hero {hero}, each stage {options.Tries} times{By(options)}{Dress(options)}",
            () => Playthrough.OfRaids(hero, options.Tries, options.By, options.Dressed))
        select line;

    /// <summary>
    /// Begins with a space, so that it can follow the number of tries directly: Fencer gives " by a
    /// fencer". For None the title says nothing about hands.
    /// </summary>
    static string By(Options options) => options.By == Hands.None ? "" : $" by a {options.By.ToString().ToLowerInvariant()}";

    /// <summary>
    /// Brings its own comma, and is empty without jewels, so the titles can put it last in either
    /// case.
    /// </summary>
    static string Dress(Options options) => options.Dressed ? ", with jewels on" : "";

    /// <summary>
    /// The fights are handed over as a function and not as a result, so the title and the heading
    /// are out before the long work begins. The stages then come all together, as play returns a
    /// finished list, and an empty line parts this table from the next.
    /// </summary>
    static IEnumerable<string> Told(string title, Func<List<StageResult>> play)
    {
        yield return title;
        yield return Playthrough.Title;
        foreach (var stage in play()) yield return $"{stage}";
        yield return "";
    }

    /// <summary>
    /// All levels are first fought without the question of jewels, then all again with it. Ahead
    /// counts only for the first part, and Tries for both.
    /// </summary>
    static IEnumerable<string> Fights(Options options) =>
        Duels.Levels.SelectMany(level => Duels.Lines(level, options.Tries, options.Ahead))
            .Concat(Duels.Levels.SelectMany(level => JewelDuels.Lines(level, options.Tries)));
}
