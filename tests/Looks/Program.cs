using System.Reflection;

/// Draws all looks to artifacts/looks, or only those that are named. "sounds" writes the sounds there; "sounds Music" those with that in their path.
var folder = Directory.CreateDirectory(Path.Combine(ProjectRoot(), "artifacts", "looks")).FullName;
if (args is ["sounds", .. var names])
{
    SoundSheet.Write(folder, names);
    return 0;
}

var looks = Assembly.GetExecutingAssembly().GetTypes()
    .SelectMany(type => type.GetMethods(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic))
    .SelectMany(method => method.GetCustomAttributes<LookAttribute>().Select(look => (look.Name, Method: method)))
    .Where(look => args.Length == 0 || args.Contains(look.Name))
    .ToList();

foreach (var name in args.Except(looks.Select(look => look.Name))) Console.Error.WriteLine($"There is no look \"{name}\".");

var failed = 0;
Parallel.ForEach(looks, look =>
{
    try
    {
        var file = Path.Combine(folder, look.Name + ".png");
        File.WriteAllBytes(file, Drawn(look.Method.Invoke(null, null)).ToPng());
        Console.WriteLine(file);
    }
    catch (Exception error)
    {
        Console.Error.WriteLine($"{look.Name}: {(error as TargetInvocationException)?.InnerException ?? error}");
        Interlocked.Increment(ref failed);
    }
});
return failed == 0 && looks.Count > 0 ? 0 : 1;

static Image Drawn(object? look)
{
    if (look is not Headless game) return (Image)look!;
    using (game) return game.Capture();
}

static string ProjectRoot()
{
    var folder = new DirectoryInfo(AppContext.BaseDirectory);
    while (folder.GetFiles("*.slnx").Length == 0) folder = folder.Parent!;
    return folder.FullName;
}
