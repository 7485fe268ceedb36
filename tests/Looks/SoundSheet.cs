using System.Runtime.InteropServices;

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
        Console.WriteLine($"{"",-36}{"seconds",8}{"LUFS",8}{"range",8}{"peak",8}{"deep",8}{"dull",8}");
        foreach (var sound in sounds)
        {
            var samples = sound.Prepare().Result;
            var heard = new Hearing(samples);
            Console.WriteLine($"{sound.Name,-36}{sound.Length,8:0.00}{heard.Loudness,8:0.0}{heard.Range,8:0.0}{heard.Peak,8:0.0}{heard.InTheDeep,8:0.0}{heard.Dullness,8:0.0}");

            var file = Path.Combine(folder, sound.Name + ".wav");
            Directory.CreateDirectory(Path.GetDirectoryName(file)!);
            WriteWave(file, MemoryMarshal.AsBytes(samples.AsSpan()));
        }
        foreach (var group in sounds.GroupBy(sound => sound.Name.StartsWith("Music/", StringComparison.Ordinal)))
        {
            var pictures = group.Select(sound => Spectrogram.Of(sound.Name[(sound.Name.IndexOf('/') + 1)..], sound.Prepare().Result, group.Key ? 1200 : 240, group.Key ? 62 : 1)).ToList();
            File.WriteAllBytes(Path.Combine(folder, group.Key ? "music.png" : "sounds.png"), Sheet.Of(pictures, group.Key ? 1 : Columns).ToPng());
        }
    }

    static void WriteWave(string file, ReadOnlySpan<byte> samples)
    {
        const short plain = 1, channels = 2, bytes = 2;
        using var writer = new BinaryWriter(File.Create(file));
        writer.Write("RIFF"u8);
        writer.Write(36 + samples.Length);
        writer.Write("WAVEfmt "u8);
        writer.Write(16);
        writer.Write(plain);
        writer.Write(channels);
        writer.Write(Sound.Rate);
        writer.Write(Sound.Rate * channels * bytes);
        writer.Write((short)(channels * bytes));
        writer.Write((short)(8 * bytes));
        writer.Write("data"u8);
        writer.Write(samples.Length);
        writer.Write(samples);
    }
}
