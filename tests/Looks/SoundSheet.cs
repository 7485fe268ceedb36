/// <summary>Writes every sound as a file that any player opens, and lists what an ear would say: for those who tune them.</summary>
static class SoundSheet
{
    const int Columns = 8;

    /// <param name="names">Words that paths must contain; none means all.</param>
    public static void Write(string folder, string[] names)
    {
        var library = new SoundLibrary(AppContext.BaseDirectory, "Sounds", "Music");
        var sounds = library.Paths.Where(path => names.Length == 0 || names.Any(path.Contains)).Select(library.Open).ToList();
        Parallel.ForEach(sounds, sound => sound.Prepare().Wait());
        Console.WriteLine($"{"",-36}{"seconds",8}{"LUFS",8}{"range",8}{"peak",8}{"after ms",10}{"deep",8}{"dull",8}");
        foreach (var sound in sounds)
        {
            var samples = sound.Prepare().Result;
            var heard = new Hearing(samples);
            Console.WriteLine($"{sound.Name,-36}{sound.Length,8:0.00}{heard.Loudness,8:0.0}{heard.Range,8:0.0}{heard.Peak,8:0.0}{heard.UntilPeak * 1000,10:0}{heard.InTheDeep,8:0.0}{heard.Dullness,8:0.0}");

            Wave.Write(Path.Combine(folder, sound.Name + ".wav"), samples);
        }
        foreach (var group in sounds.GroupBy(sound => sound.Name.StartsWith("Music/", StringComparison.Ordinal)))
        {
            var pictures = group.Select(sound => Spectrogram.Of(sound.Name[(sound.Name.IndexOf('/') + 1)..], sound.Prepare().Result, group.Key ? 1200 : 240, group.Key ? 62 : 1)).ToList();
            File.WriteAllBytes(Path.Combine(folder, group.Key ? "music.png" : "sounds.png"), Sheet.Of(pictures, group.Key ? 1 : Columns).ToPng());
        }
    }
}
