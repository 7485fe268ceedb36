using System.Runtime.InteropServices;

/// Writes every sound as a file that any player opens, and lists how loud each is: numbers for those who tune them.
static class SoundSheet
{
    public static void Write(string folder)
    {
        var library = new SoundLibrary(AppContext.BaseDirectory, "Sounds", "Music");
        Console.WriteLine($"{"",-28}{"seconds",8}{"peak dB",9}{"mean dB",9}");
        foreach (var path in library.Paths)
        {
            var sound = library.Open(path);
            var samples = sound.Prepare().Result;
            var peak = samples.Max(s => Math.Abs((double)s));
            var mean = Math.Sqrt(samples.Average(s => (double)s * s));
            Console.WriteLine($"{path,-28}{sound.Length,8:0.00}{Decibels(peak),9:0.0}{Decibels(mean),9:0.0}");

            var file = Path.Combine(folder, path + ".wav");
            Directory.CreateDirectory(Path.GetDirectoryName(file)!);
            WriteWave(file, MemoryMarshal.AsBytes(samples.AsSpan()));
        }
    }

    static double Decibels(double sample) => 20 * Math.Log10(sample / short.MaxValue);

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
