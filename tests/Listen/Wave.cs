/*
 * Writes 16-bit stereo samples as a WAV file: a 44-byte header whose sizes follow from the sample
 * count, then the samples as they lie in memory.
 */
using System.Runtime.InteropServices;

/// <summary>Sounds as files that any player opens.</summary>
public static class Wave
{
    public static void Write(string file, short[] samples)
    {
        const short plain = 1, channels = 2, bytes = 2;
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        using var writer = new BinaryWriter(File.Create(file));
        writer.Write("RIFF"u8);
        // 36 is what the header still holds after this field, so one stereo pair, 2 samples of 2
        // bytes, gives 40.
        writer.Write(36 + samples.Length * bytes);
        writer.Write("WAVEfmt "u8);
        writer.Write(16);
        writer.Write(plain);
        writer.Write(channels);
        writer.Write(Sound.Rate);
        writer.Write(Sound.Rate * channels * bytes);
        writer.Write((short)(channels * bytes));
        writer.Write((short)(8 * bytes));
        writer.Write("data"u8);
        writer.Write(samples.Length * bytes);
        writer.Write(MemoryMarshal.AsBytes(samples.AsSpan()));
    }
}
