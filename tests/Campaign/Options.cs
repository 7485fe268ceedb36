/// <summary>What the command line asks for.</summary>
sealed class Options
{
    /// <summary>
    /// Put together at each call from the list of outings, so a new one appears here without
    /// further work, its option filled up to 30 characters.
    /// </summary>
    public static string Help => $"""
        Heroes play by themselves: {Outings.Campaign.Says}.
          [first land] [last land]       from 1 to {Lands}; land 1 when nothing is said
          --difficulty Hard,Hell | all   Normal when nothing is said
          --stages 2,9                   only these of each land
          --bare                         spends nothing: no gear, no skills
          --dressed                      wears jewels, as players of his level do

        Instead of the campaign:
        {string.Join('\n', Outings.Others.Select(static outing => $"  {outing.Option,-30} {outing.Says}"))}

        For several of them:
          --hero 0,1 | all               0 when nothing is said
          --beginner                     played by hand, badly, instead of by the hero himself
          --blind                        by somebody who leans on "right" and presses all keys in turn
          --striker, --fencer            by a practised hand that only strikes, or also answers blows and the road
          --tries 8                      how often each fight is fought, or with --asks each life lived; 4 when nothing is said
          --ahead 3                      after so many stages more than he had to fight; in duels with so many levels more
          --days 7                       how long a month or a year is
          --tickets 4                    with --asks: how many he uses in an evening at most; all that he has when nothing is said
          --keep FOLDER                  with --curve: only an hour a day, up to yesterday. The game goes on with --data FOLDER; with --lamps: the game to take up
        """;

    /// <summary>
    /// Both the help and the check in Read use this bound, so what is promised and what is accepted
    /// agree.
    /// </summary>
    const int Lands = UtilityGame.MAX_MAP_IN_CAMPAIGN;

    public Outing Outing { get; private set; } = Outings.Campaign;
    public IReadOnlyList<int> Heroes { get; private set; } = [0];
    public IReadOnlyList<TypeLevelMap> Difficulties { get; private set; } = [TypeLevelMap.Normal];
    public int FirstLand { get; private set; } = 1;
    public int LastLand { get; private set; } = 1;
    public int Tries { get; private set; } = 4;
    /// <summary>From 1; none: all of them.</summary>
    public IReadOnlyList<int> Stages { get; private set; } = [];
    public int Ahead { get; private set; }
    /// <summary>
    /// Null when nothing is said, because each outing has a measure of its own: 30 days for the
    /// month, 365 for the curve, 12 for --asks.
    /// </summary>
    public int? Days { get; private set; }
    public int Tickets { get; private set; } = Curve.WalksADay;
    /// <summary>
    /// Null is no error here. Only the outing that can't do without a folder refuses it, when it is
    /// asked for its lines.
    /// </summary>
    public string? Keep { get; private set; }
    public Hands By { get; private set; }
    public bool Bare { get; private set; }
    public bool Dressed { get; private set; }

    /// <summary>
    /// Words are taken from one queue, and an option that wants a value takes the next word itself.
    /// Lands are only collected on the way and judged at the end, so options may stand before,
    /// between or after them. An option given twice keeps the later value.
    /// </summary>
    public static Options Read(string[] args)
    {
        Options options = new();
        List<int> lands = [];
        var words = new Queue<string>(args);
        while (words.TryDequeue(out var word))
            switch (word)
            {
                case "--hero":
                    options.Heroes = Listed(word, words, [.. Enumerable.Range(0, UtilityGame.MAX_HERO)]);
                    break;
                case "--difficulty":
                    options.Difficulties = Listed(word, words, UtilityGame.listTypeMap);
                    break;
                case "--stages":
                    // Stages are named from 1 here, unlike heroes, who are named from 0.
                    options.Stages = Listed(word, words, [.. Enumerable.Range(1, UtilityGame.MAX_STAGE_IN_MAP)]);
                    break;
                case "--beginner" or "--blind" or "--striker" or "--fencer":
                    // Without its two dashes the word has to be the name of a member of Hands:
                    // "--fencer" becomes Fencer. A new case above needs such a member, or the
                    // parsing throws. Of several, the last one counts.
                    options.By = Enum.Parse<Hands>(word[2..], ignoreCase: true);
                    break;
                case "--bare":
                    options.Bare = true;
                    break;
                case "--dressed":
                    options.Dressed = true;
                    break;
                case "--tries":
                    options.Tries = Number(word, words, 1);
                    break;
                case "--ahead":
                    options.Ahead = Number(word, words, 0);
                    break;
                case "--days":
                    options.Days = Number(word, words, 1);
                    break;
                case "--tickets":
                    options.Tickets = Number(word, words, 0);
                    break;
                case "--keep":
                    options.Keep = words.TryDequeue(out var folder) ? folder : throw new WrongOptionException($"{word} wants a folder.");
                    break;
                default:
                    // A number outside the lands isn't taken as one but looked up among the
                    // outings, so 0 ends with "There is no 0."
                    if (int.TryParse(word, out var land) && land is >= 1 and <= Lands) lands.Add(land);
                    else options.Outing = Outings.Others.FirstOrDefault(outing => outing.Option == word) ?? throw new WrongOptionException($"There is no {word}.");
                    break;
            }
        // A single land is both first and last: "3" means 3 to 3, "2 5" means 2 to 5. Without any,
        // the defaults of 1 and 1 stay.
        if (lands.Count > 0) (options.FirstLand, options.LastLand) = (lands[0], lands[^1]);
        // Three lands are refused, and so are two in falling order, such as "5 2".
        return lands.Count <= 2 && options.FirstLand <= options.LastLand
            ? options
            : throw new WrongOptionException("Name the first land and the last one.");
    }

    /// <summary>
    /// A missing word, one that is no number and one that is too small all end in the same message:
    /// "--tries 0" fails with a least of 1, while "--ahead 0" passes with a least of 0.
    /// </summary>
    static int Number(string option, Queue<string> words, int least) =>
        words.TryDequeue(out var word) && int.TryParse(word, out var number) && number >= least
            ? number
            : throw new WrongOptionException($"{option} wants a number from {least} on.");

    /// <summary>Some of them, with commas between, or "all".</summary>
    static IReadOnlyList<T> Listed<T>(string option, Queue<string> words, IReadOnlyList<T> all)
    {
        // When nothing follows the option the list of names is empty, so nothing is found and the
        // exception below is thrown.
        var named = words.TryDequeue(out var word) ? word.Split(',') : [];
        // The order is that of all, not that of the typing: "1,0" gives 0 and 1. Names are
        // compared as text without regard to case, so "hard" finds Hard.
        T[] found = word == "all" ? [.. all] : [.. all.Where(one => named.Contains($"{one}", StringComparer.OrdinalIgnoreCase))];
        // Comparing the lengths catches unknown names as well as repeated ones: "0,0" names two
        // but finds one, and is refused.
        return found.Length > 0 && (word == "all" || found.Length == named.Length)
            ? found
            : throw new WrongOptionException($"{option} wants \"all\" or some of {string.Join(',', all)}.");
    }
}

/// <summary>
/// Program catches it, writes its message and the help to the error stream, and returns 1.
/// </summary>
sealed class WrongOptionException(string message) : Exception(message);
