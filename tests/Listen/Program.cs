// Records what the game sounds like, for those who can't hear it: menu, wheel, stage, boss, crowd, or only those that are named.
using System.Globalization;

CultureInfo.DefaultThreadCurrentCulture = CultureInfo.CurrentCulture = CultureInfo.InvariantCulture;
(string Name, Func<bool, IEnumerable<Recording>> Record)[] moments =
[
    ("menu", Moments.Menu), ("wheel", Moments.Wheel), ("stage", Moments.Stage), ("boss", Moments.Boss), ("crowd", Moments.Crowd),
];
if (args.Except(moments.Select(moment => moment.Name)).FirstOrDefault() is { } unknown)
{
    Console.Error.WriteLine($"There is no \"{unknown}\", only {string.Join(", ", moments.Select(moment => moment.Name))}.");
    return 1;
}

var library = new SoundLibrary(AppContext.BaseDirectory, "Sounds");
Parallel.ForEach(library.Paths, path => ((Sound)library.Load(path, typeof(Sound))!).Prepare().Wait());
var folder = Path.Combine("artifacts", "listen");
Console.WriteLine($"{"",-10}{"seconds",9}{"LUFS",8}{"music",8}{"peak",8}{"limiter",9}{"down to",9}");
foreach (var (name, record) in moments)
{
    if (args.Length > 0 && !args.Contains(name)) continue;
    // The second time the effects are silent, but the music makes way for them all the same.
    var takes = new List<Recording>[2];
    Parallel.For(0, takes.Length, take => takes[take] = [.. record(take == 1)]);
    foreach (var (all, music) in takes[0].Zip(takes[1]))
    {
        Console.WriteLine(
            $"{all.Name,-10}{all.Samples.Length / 2.0 / Sound.Rate,9:0.0}{new Hearing(all.Samples).Loudness,8:0.0}" +
            $"{new Hearing(music.Samples).Loudness,8:0.0}{TruePeak.Of(all.Samples),8:0.0}{all.Busy,9:0.0%}{20 * Math.Log10(all.Calmest),9:0.0}");
        Wave.Write(Path.Combine(folder, all.Name + ".wav"), all.Samples);
        Wave.Write(Path.Combine(folder, all.Name + "-music.wav"), music.Samples);
    }
}
return 0;
