/// <summary>Writes every sound as a file that any player opens, and lists what an ear would say: for those who tune them.</summary>
static class SoundSheet
{
    const int Columns = 8;

    /// <summary>So much softer than effects are tunes, until the player moves the faders.</summary>
    const double MusicBelow = 10;

    /// <summary>
    /// Each name must be a tune under Music; effects are measured against these.
    /// </summary>
    static readonly string[] Lands = ["DuskRoad", "MoonWood", "SourFen", "EmberCanyon", "FrostPass", "NightCitadel"];

    /// <param name="names">Words that paths must contain; none means all.</param>
    public static void Write(string folder, string[] names)
    {
        var library = new SoundLibrary(AppContext.BaseDirectory, "Sounds", "Music");
        // A path is kept when it contains any one of the words, with case counting.
        var sounds = library.Paths.Where(path => names.Length == 0 || names.Any(path.Contains)).Select(library.Open).ToList();
        // AsOrdered keeps timbres in step with sounds, which Zip pairs by position. The lands
        // below do without it, as only their minimum is used.
        var timbres = sounds.AsParallel().AsOrdered().Select(TimbreOf).ToList();
        var lands = Lands.AsParallel().Select(land => TimbreOf(library.Open("Music/" + land))).ToList();
        Console.WriteLine($"{"",-36}{"seconds",8}{"LUFS",8}{"range",8}{"peak",8}{"after ms",10}{"deep",8}{"dull",8}  over music, or like");
        foreach (var (sound, timbre) in sounds.Zip(timbres))
        {
            var samples = sound.Prepare().Result;
            var heard = new Hearing(samples);
            Console.WriteLine(
                $"{sound.Name,-36}{sound.Length,8:0.00}{heard.Loudness,8:0.0}{heard.Range,8:0.0}{heard.Peak,8:0.0}" +
                $"{heard.UntilPeak * 1000,10:0}{heard.InTheDeep,8:0.0}{heard.Dullness,8:0.0}  {(IsTune(sound) ? Nearest(sound, timbre) : Over(timbre))}");
            Wave.Write(Path.Combine(folder, sound.Name + ".wav"), samples);
        }
        foreach (var group in sounds.GroupBy(IsTune))
        {
            // Tunes get 1200 pixels for 62 seconds, one below the other; effects get 240 pixels
            // for one second, eight to a row. The title is the name after its first slash, or all
            // of it if there is none.
            var pictures = group.Select(sound => Spectrogram.Of(sound.Name[(sound.Name.IndexOf('/') + 1)..], sound.Prepare().Result, group.Key ? 1200 : 240, group.Key ? 62 : 1)).ToList();
            File.WriteAllBytes(Path.Combine(folder, group.Key ? "music.png" : "sounds.png"), Sheet.Of(pictures, group.Key ? 1 : Columns).ToPng());
        }

        // The lowest value over all lands counts, so one tune that covers the effect is enough to
        // show it.
        string Over(Timbre timbre) => $"{lands.Min(land => timbre.Over(land, MusicBelow)):0.0}";

        // Compares only with tunes that were selected. The smallest distance wins, then the name;
        // a tune without company gets an empty text.
        string Nearest(Sound tune, Timbre timbre) => sounds.Zip(timbres)
            .Where(other => IsTune(other.First) && other.First != tune)
            .Select(other => (Away: timbre.AwayFrom(other.Second), other.First.Name))
            .Order().Select(other => $"{other.Name} ({other.Away:0.0})").FirstOrDefault("");
    }

    static bool IsTune(Sound sound) => sound.Name.StartsWith("Music/", StringComparison.Ordinal);

    static Timbre TimbreOf(Sound sound) => new(sound.Prepare().Result);
}
