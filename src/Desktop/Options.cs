/*
 * Turns two environment variables and the command line into one record. Read begins with defaults,
 * lets the variables replace them and then the arguments, so an argument wins over its variable,
 * and the last of a repeated option counts. A request for help and anything not understood end the
 * process within Read, with the codes 0 and 2.
 */
namespace Desktop;

/// <summary>The options of the command line.</summary>
sealed record Options(string Data, string Server, string Scene, bool Headless, double Seconds, bool Tour, bool MeasureStart, bool Cheats)
{
    const string DataVariable = "DUSKROAD_DATA", ServerVariable = "DUSKROAD_SERVER";
    public const string FirstScene = "loadingMenu";
    const double ShortLook = 10;

    public static Options Read(string[] args)
    {
        var data = Environment.GetEnvironmentVariable(DataVariable);
        var server = Environment.GetEnvironmentVariable(ServerVariable) ?? "";
        var scene = FirstScene;
        var (headless, tour, measure, cheats, seconds) = (false, false, false, false, ShortLook);
        for (var i = 0; i < args.Length; i++)
            switch (args[i])
            {
                // The guard fails when no value follows, and the option then ends in the default
                // case. The step of i takes the value along, so it isn't read as an option itself.
                case "--data" when i + 1 < args.Length: data = args[++i]; break;
                case "--server" when i + 1 < args.Length: server = args[++i]; break;
                case "--scene" when i + 1 < args.Length: scene = args[++i]; break;
                case "--tour": tour = true; break;
                case "--measure-start": measure = true; break;
                case "--cheats": cheats = true; break;
                case "--headless":
                    headless = true;
                    // The number may be left out: "--headless 3 --tour" gives 3 seconds,
                    // "--headless --tour" keeps 10 and still reads "--tour".
                    if (i + 1 < args.Length && double.TryParse(args[i + 1], out var given)) (seconds, i) = (given, i + 1);
                    break;
                case "--help" or "-h":
                    Console.WriteLine(About.Usage);
                    Environment.Exit(0);
                    break;
                default:
                    Console.Error.WriteLine($"Not understood: {args[i]}\n\n{About.Usage}");
                    Environment.Exit(2);
                    break;
            }
        // An empty variable counts as none.
        var folder = string.IsNullOrEmpty(data) ? UsualFolder : Path.GetFullPath(data);
        return new(folder, server, scene, headless, seconds, tour, measure, cheats);
    }

    /// <summary>The system's folder for data of programs.</summary>
    static string UsualFolder => Path.Combine(Environment.GetFolderPath(
        Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify), About.Title);
}
