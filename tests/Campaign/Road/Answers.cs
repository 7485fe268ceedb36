/// <summary>Whether it's true what the road tells about its monsters.</summary>
static class Answers
{
    const int MonstersEach = 8;

    /// <summary>
    /// Each mood is met once from each of these values, so a cell has at most four tries.
    /// </summary>
    static readonly float[] From = [2, 5, 7, 9];
    /// <summary>
    /// Cells fills its list in this order and Rows names the rows by it, so both have to use the
    /// same array.
    /// </summary>
    static readonly Mood[] Moods = Enum.GetValues<Mood>();

    /// <summary>All meetings of one hero with a monster in one mood.</summary>
    /// <param name="Hit">The first hit that whoever did as he was told still took.</param>
    sealed record Cell(int Tries = 0, int Hits = 0, int HitsStanding = 0, int Strikes = 0, string? Hit = null)
    {
        public override string ToString() => $"{Hits} {HitsStanding} {Strikes}/{Tries}";
    }

    public static IEnumerable<string> Lines(Options options)
    {
        yield return "For each hero: hits on who does it, hits on who stands still, blows of the former that land/tries. Then when the first hit fell, and in which clip.";
        // Kept as a list, because it is gone through twice: for the games and again beside their
        // results.
        var asked = Advice.All.Where(advice => IsAsked(advice.Monster, options)).ToList();
        // Heroes change faster than advice, so the results for one piece of advice stand side by
        // side.
        var games = from advice in asked from hero in options.Heroes select (advice, hero);
        // Chunk and Zip below rely on AsOrdered. With two heroes and three pieces of advice six
        // games are played, and each chunk of two belongs to one piece.
        var met = games.AsParallel().AsOrdered().WithDegreeOfParallelism(Environment.ProcessorCount).WithMergeOptions(ParallelMergeOptions.NotBuffered)
            .Select(game => Cells(game.advice, game.hero, options.Difficulties));
        foreach (var (heroes, advice) in met.Chunk(options.Heroes.Count).Zip(asked))
        {
            // What is told depends on the monster and not on the hero, so the first hero's text
            // serves for all.
            yield return $"\n{advice.Monster} {advice.Warning}: {heroes[0].Told}";
            foreach (var row in Rows(options.Difficulties, [.. heroes.Select(static hero => hero.Cells)])) yield return row;
        }
        yield return "";
        foreach (var claim in Claim.All.Where(claim => IsAsked(claim.Monster, options))) yield return Line(claim, options.Difficulties);
    }

    /// <summary>Monsters stand in the table by lands. Those of the raids follow the last one.</summary>
    static bool IsAsked(int monster, Options options) =>
        Math.Min(monster / MonstersEach + 1, UtilityGame.MAX_MAP_IN_CAMPAIGN) is var land && land >= options.FirstLand && land <= options.LastLand;

    /// <summary>
    /// A row is the index of the difficulty times the number of moods, plus that of the mood. Were
    /// there three moods, row 4 would be the second mood of the second difficulty.
    /// </summary>
    static IEnumerable<string> Rows(IReadOnlyList<TypeLevelMap> difficulties, IReadOnlyList<List<Cell>> heroes)
    {
        for (var row = 0; row < heroes[0].Count; row++)
        {
            var cells = heroes.Select(cells => cells[row]).ToList();
            // A row without a try by any hero is left out. Its last column is the first hit noted
            // among the heroes, and TrimEnd removes the gap when there is none.
            if (cells.Any(static cell => cell.Tries > 0))
                yield return $"{difficulties[row / Moods.Length],-10}{Moods[row % Moods.Length],-13}{string.Join("   ", cells)}   {cells.Find(static cell => cell.Hit != null)?.Hit}".TrimEnd();
        }
    }

    /// <summary>
    /// The list is filled before the method returns, while its own game is still running.
    /// </summary>
    static (string Told, List<Cell> Cells) Cells(Advice advice, int hero, IReadOnlyList<TypeLevelMap> difficulties)
    {
        using var game = Begin();
        return (FoeLessons.Of(advice.Monster), [.. from difficulty in difficulties from mood in Moods select Meet(game, advice, hero, difficulty, mood)]);
    }

    static Cell Meet(Headless game, Advice advice, int hero, TypeLevelMap difficulty, Mood mood)
    {
        var cell = new Cell();
        foreach (var from in From)
        {
            var meeting = new Meeting(hero, difficulty, mood, from);
            // The same meeting is played twice: once by the advice, then standing still with the
            // frames of the first. If either gives nothing, neither counts, so hits and tries stay
            // comparable.
            if (meeting.Play(game, advice) is not { } followed || meeting.Play(game, advice, followed.Frames) is not { } stood) continue;
            // Only the first hit is kept, however many follow from other values.
            cell = new(cell.Tries + 1, cell.Hits + One(followed.Hit != null), cell.HitsStanding + One(stood.Hit != null), cell.Strikes + One(followed.HasStruck), cell.Hit ?? followed.Hit);
        }
        return cell;

        static int One(bool counts) => counts ? 1 : 0;
    }

    /// <summary>What isn't about escaping.</summary>
    static string Line(Claim claim, IReadOnlyList<TypeLevelMap> difficulties)
    {
        using var game = Begin();
        // Each difficulty is tried plain and strengthened, so three of them make six tries. ToList
        // runs them all while the game is there.
        var fails = (from difficulty in difficulties from isStrengthened in (bool[])[false, true]
                     where !claim.Try(game, difficulty, isStrengthened)
                     select $"{difficulty}{(isStrengthened ? " strengthened" : "")}").ToList();
        return $"{claim.Monster}: {FoeLessons.Of(claim.Monster)} {(fails.Count == 0 ? "Holds." : $"Doesn't hold: {string.Join(", ", fails)}")}";
    }

    /// <summary>
    /// Each caller gets a game of its own and has to dispose it. The English texts are set before
    /// any lesson is read.
    /// </summary>
    static Headless Begin()
    {
        var game = Headless.Start(1, PracticeGround.Sources);
        Localize.CurrentLanguageStrings = Assets.Get<LanguageData>("Languages/English")!.currentLanguageStrings;
        return game;
    }
}
