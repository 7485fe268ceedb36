using System.Reflection;

// Draws all looks to artifacts/looks, or only those that are named; a name may also be the path of a template.
// "sounds" writes the sounds there; "sounds Music" those with that in their path. "docs" draws the pictures of the README.
// "--long" speaks a made-up language with long words, for boxes that are too small; "--language German" that one, "--language all" each.
var folder = Directory.CreateDirectory(Path.Combine(ProjectRoot(), "artifacts", "looks")).FullName;
if (args is ["sounds", .. var names])
{
    SoundSheet.Write(folder, names);
    return 0;
}

if (args.Contains("--long"))
{
    args = [.. args.Except(["--long"])];
    folder = Directory.CreateDirectory(Path.Combine(folder, "long")).FullName;
    OtherTexts.Speak(null);
}
else if (Array.IndexOf(args, "--language") is >= 0 and var at && args.ElementAtOrDefault(at + 1) is { } name)
{
    args = [.. args[..at], .. args[(at + 2)..]];
    if (name == "all") return Translated().Count(language => !Draws(["--language", language, .. args]));
    folder = Directory.CreateDirectory(Path.Combine(folder, name)).FullName;
    OtherTexts.Speak(Enum.Parse<LanguageType>(name));
}

var forReadme = args is ["docs"];
if (forReadme)
{
    args = Showcase.Looks;
    folder = Directory.CreateDirectory(Path.Combine(ProjectRoot(), "docs")).FullName;
}

var looks = Assembly.GetExecutingAssembly().GetTypes()
    .SelectMany(type => type.GetMethods(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic))
    .SelectMany(method => method.GetCustomAttributes<LookAttribute>()
        .Select(look => (look.Name, Draw: (Func<object?>)(() => method.Invoke(null, null)))))
    .ToList();
foreach (var twins in looks.GroupBy(static look => look.Name).Where(static same => same.Count() > 1))
    throw new InvalidOperationException($"{twins.Count()} looks are called \"{twins.Key}\": only the last one would be seen.");
string[] known = [.. looks.Select(look => look.Name), .. TemplateLook.Paths];
looks.RemoveAll(look => args.Length > 0 && !args.Contains(look.Name));
looks.AddRange(args.Where(TemplateLook.Is).Select(path => (path, (Func<object?>)(() => TemplateLook.Draw(path)))));
foreach (var name in args.Except(looks.Select(look => look.Name)))
    Console.Error.WriteLine($"There is no \"{name}\". Near it are {string.Join(", ", Nearest(name, known))}.");

var failed = 0;
Parallel.ForEach(looks, look =>
{
    try
    {
        var picture = Drawn(look.Draw());
        var file = Path.Combine(folder, look.Name.Replace('/', '-') + (forReadme ? ".jpg" : ".png"));
        File.WriteAllBytes(file, forReadme ? Showcase.ToFile(picture) : picture.ToPng());
        Console.WriteLine(file);
    }
    catch (Exception error)
    {
        Console.Error.WriteLine($"{look.Name}: {(error as TargetInvocationException)?.InnerException ?? error}");
        Interlocked.Increment(ref failed);
    }
});
return failed == 0 && looks.Count > 0 ? 0 : 1;

/// <summary>Those that share most pairs of letters with it.</summary>
static IEnumerable<string> Nearest(string name, string[] known)
{
    return known.OrderByDescending(other => 2f * Pairs(other).Intersect(Pairs(name)).Count() / (other.Length + name.Length)).Take(8);

    static IEnumerable<string> Pairs(string text) => text.ToLowerInvariant().Zip(text.ToLowerInvariant().Skip(1), (a, b) => $"{a}{b}");
}

static IEnumerable<string> Translated() =>
    Directory.EnumerateDirectories(Path.Combine(AppContext.BaseDirectory, "Languages")).Select(path => Path.GetFileName(path)).Order();

/// <summary>A program speaks one language.</summary>
static bool Draws(string[] args)
{
    Console.WriteLine($"== {args[1]}");
    using var program = System.Diagnostics.Process.Start(Environment.ProcessPath!, args);
    program.WaitForExit();
    return program.ExitCode == 0;
}

static Image Drawn(object? look)
{
    if (look is not Headless game) return (Image)look!;
    using (game)
    {
        game.AwaitKeys();
        Squeezed.Tell();
        return game.Capture();
    }
}

static string ProjectRoot()
{
    var folder = new DirectoryInfo(AppContext.BaseDirectory);
    while (folder.GetFiles("*.slnx").Length == 0) folder = folder.Parent!;
    return folder.FullName;
}
