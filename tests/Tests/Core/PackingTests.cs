/*
 * Checks the two ways of packing a text into base64. StringCompressor puts the length in bytes
 * before a gzip stream and goes by that length when unpacking; UtilityGame has a form of its own,
 * and neither reads the other's. Broken data must end in InvalidDataException and text that is not
 * base64 in FormatException, so callers can tell the two apart. WithLength forges the length for
 * the odd cases.
 */
using System.Buffers.Binary;

public class PackingTests
{
    const string Letters = "Kiếm thần, Ж, 剑, 🗡";

    [Theory]
    [InlineData("")]
    [InlineData("abc")]
    [InlineData(Letters)]
    public void A_text_comes_back_from_both_forms(string text)
    {
        Assert.Equal(text, StringCompressor.DecompressString(StringCompressor.CompressString(text)));
        Assert.Equal(text, UtilityGame.DecompressString(UtilityGame.CompressString(text)));
    }

    [Theory]
    [InlineData("", 0)]
    [InlineData("abc", 3)]
    [InlineData("Жук", 6)]
    public void The_length_in_bytes_stands_before_the_gzip_stream(string text, int length)
    {
        var packed = Convert.FromBase64String(StringCompressor.CompressString(text));
        // The length counts UTF-8 bytes, not letters: the three Cyrillic letters take 6.
        Assert.Equal(length, BinaryPrimitives.ReadInt32LittleEndian(packed));
        // These two bytes open a gzip stream; they follow the four bytes of the length.
        Assert.Equal([0x1F, 0x8B], packed[4..6]);
    }

    /// <summary>
    /// For the three bytes of abc, a length of 2 cuts the text and a length of 5 fills it up with
    /// zero characters.
    /// </summary>
    [Theory]
    [InlineData(2, "ab")]
    [InlineData(5, "abc\0\0")]
    public void The_length_in_front_rules(int length, string expected) =>
        Assert.Equal(expected, StringCompressor.DecompressString(WithLength("abc", length)));

    [Fact]
    public void A_byte_order_mark_is_no_part_of_the_text() =>
        Assert.Equal("abc", UtilityGame.DecompressString(UtilityGame.CompressString("\uFEFFabc")));

    [Fact]
    public void Damaged_foreign_and_endless_texts_are_refused()
    {
        var plain = UtilityGame.CompressString(string.Join(",", Enumerable.Range(0, 3000)));
        var half = Convert.ToBase64String(Convert.FromBase64String(plain)[..^40]);
        // 17 Mi letters pack into very little, so the limit has to apply to the unpacked size.
        var bomb = UtilityGame.CompressString(new string('a', 17 * 1024 * 1024));
        // Cut by 40 bytes, too large, empty, three bytes long, and in the other class's form.
        foreach (var text in new[] { half, bomb, "", "AAAA", StringCompressor.CompressString("abc") })
            Assert.Throws<InvalidDataException>(() => UtilityGame.DecompressString(text));
        // AAAA is three bytes, too few to hold the length. A length of -1 or int.MaxValue must be
        // refused, not used as a size.
        foreach (var text in new[] { plain, "", "AAAA", WithLength("abc", -1), WithLength("abc", int.MaxValue) })
            Assert.Throws<InvalidDataException>(() => StringCompressor.DecompressString(text));
        Assert.Throws<FormatException>(() => UtilityGame.DecompressString("no base64!"));
        Assert.Throws<FormatException>(() => StringCompressor.DecompressString("no base64!"));
    }

    static string WithLength(string text, int length)
    {
        // Overwrites just the first four bytes; the gzip stream behind them stays intact.
        var packed = Convert.FromBase64String(StringCompressor.CompressString(text));
        BinaryPrimitives.WriteInt32LittleEndian(packed, length);
        return Convert.ToBase64String(packed);
    }
}
