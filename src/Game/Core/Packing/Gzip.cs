using System.Buffers.Binary;
using System.IO.Compression;

namespace Game;

/// <summary>Texts come from outside, so both sides of the packing are limited, and no length is believed before it is seen.</summary>
static class Gzip
{
    const int LargestPacked = 4 * 1024 * 1024, LargestText = 16 * 1024 * 1024;
    const int Piece = 64 * 1024, HeadAndTail = 18;

    /// <summary>What an empty text is packed to: the platform's own stream would write no bytes at all.</summary>
    static ReadOnlySpan<byte> Empty => [0x1F, 0x8B, 8, 0, 0, 0, 0, 0, 0, 0xFF, 3, 0, 0, 0, 0, 0, 0, 0, 0, 0];

    public static void Pack(ReadOnlySpan<byte> bytes, Stream target)
    {
        if (bytes.Length == 0) target.Write(Empty);
        using var gzip = new GZipStream(target, CompressionLevel.Optimal, leaveOpen: true);
        gzip.Write(bytes);
    }

    /// <exception cref="FormatException">The text isn't Base64.</exception>
    public static byte[] FromBase64(string text)
    {
        if (text.Length > LargestPacked) throw new InvalidDataException("The packed text is too long.");
        return Convert.FromBase64String(text);
    }

    /// <exception cref="InvalidDataException">The stream is damaged, cut off or too long.</exception>
    public static MemoryStream Unpack(byte[] packed, int from = 0)
    {
        if (packed.Length - from < HeadAndTail) throw new InvalidDataException("The packed text is cut off.");
        using var gzip = new GZipStream(new MemoryStream(packed, from, packed.Length - from), CompressionMode.Decompress);
        var unpacked = new MemoryStream();
        var piece = new byte[Piece];
        while (gzip.Read(piece) is > 0 and var count)
        {
            unpacked.Write(piece, 0, count);
            CheckLength(unpacked.Length);
        }
        // The platform doesn't notice a missing end. A whole stream ends with the length of its text.
        if (BinaryPrimitives.ReadInt32LittleEndian(packed.AsSpan(^4..)) != unpacked.Length)
            throw new InvalidDataException("The packed text is cut off.");
        unpacked.Position = 0;
        return unpacked;
    }

    public static void CheckLength(long length)
    {
        if (length is < 0 or > LargestText) throw new InvalidDataException($"A text of {length} bytes isn't unpacked.");
    }
}
