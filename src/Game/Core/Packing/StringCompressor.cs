using System.Buffers.Binary;
using System.Text;

namespace Game;

/// <summary>Long texts that travel to servers and backups: Base64 of the text's length in bytes and its gzip stream.</summary>
public static class StringCompressor
{
    const int Prefix = sizeof(int);

    public static string CompressString(string text)
    {
        var bytes = Encoding.UTF8.GetBytes(text);
        var packed = new MemoryStream();
        Span<byte> length = stackalloc byte[Prefix];
        BinaryPrimitives.WriteInt32LittleEndian(length, bytes.Length);
        packed.Write(length);
        Gzip.Pack(bytes, packed);
        return Convert.ToBase64String(packed.GetBuffer(), 0, (int)packed.Length);
    }

    /// <summary>The length in front rules: a longer text is cut, a shorter one filled up with zeros.</summary>
    /// <exception cref="FormatException">The text isn't Base64.</exception>
    /// <exception cref="InvalidDataException">What it holds is damaged or too long.</exception>
    public static string DecompressString(string compressedText)
    {
        var packed = Gzip.FromBase64(compressedText);
        using var text = Gzip.Unpack(packed, Prefix);
        var length = BinaryPrimitives.ReadInt32LittleEndian(packed);
        Gzip.CheckLength(length);
        text.SetLength(length);
        return Encoding.UTF8.GetString(text.GetBuffer(), 0, length);
    }
}
