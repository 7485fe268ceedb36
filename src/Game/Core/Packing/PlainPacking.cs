using System.Text;

namespace Game;

public static partial class UtilityGame
{
    /// <summary>Base64 of a gzip stream alone, as the event file has it. `StringCompressor` writes another form.</summary>
    public static string CompressString(string input)
    {
        var packed = new MemoryStream();
        Gzip.Pack(Encoding.UTF8.GetBytes(input), packed);
        return Convert.ToBase64String(packed.GetBuffer(), 0, (int)packed.Length);
    }

    /// <exception cref="FormatException">The text isn't Base64.</exception>
    /// <exception cref="InvalidDataException">What it holds is damaged or too long.</exception>
    public static string DecompressString(string input) =>
        new StreamReader(Gzip.Unpack(Gzip.FromBase64(input))).ReadToEnd();
}
