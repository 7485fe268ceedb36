using System.Security.Cryptography;
using System.Text;

namespace Game;

/// <summary>
/// Finds and encrypts the copies of a profile. Both its numbers are needed for that,
/// and the secret one stands neither in the copy nor on a server.
/// </summary>
public sealed class CopySeal(string number, string secret)
{
    const int Rounds = 210_000, KeySize = 32, PlaceSize = 8, NonceSize = 12, TagSize = 16, Head = NonceSize + TagSize;

    /// <summary>The key, and the name of the place, which tells nothing about the key.</summary>
    readonly Lazy<byte[]> made = new(() => Rfc2898DeriveBytes.Pbkdf2(
        CopySecret.Tidy(secret), Encoding.UTF8.GetBytes("duskroad copy " + number), Rounds, HashAlgorithmName.SHA512, KeySize + PlaceSize));

    /// <summary>The numbers have become a key, which takes a moment.</summary>
    public bool IsMade => made.IsValueCreated;

    public string Number => number;
    public string Secret => CopySecret.Tidy(secret);

    /// <summary>The name under which the copies are kept.</summary>
    public string Place => $"{number}-{Convert.ToHexStringLower(made.Value.AsSpan(KeySize))}";

    AesGcm Cipher => new(made.Value.AsSpan(0, KeySize), TagSize);

    /// <param name="packed">A copy as <see cref="StringCompressor"/> packs it.</param>
    public string Close(string packed)
    {
        var open = Convert.FromBase64String(packed);
        var closed = new byte[Head + open.Length];
        var nonce = closed.AsSpan(0, NonceSize);
        RandomNumberGenerator.Fill(nonce);
        using var cipher = Cipher;
        cipher.Encrypt(nonce, open, closed.AsSpan(Head), closed.AsSpan(NonceSize, TagSize));
        return Convert.ToBase64String(closed);
    }

    /// <exception cref="UnusableCopy">The copy is damaged, or was made with other numbers.</exception>
    public string Open(string text)
    {
        try
        {
            var closed = Convert.FromBase64String(text);
            if (closed.Length <= Head) throw new FormatException();
            var open = new byte[closed.Length - Head];
            using var cipher = Cipher;
            cipher.Decrypt(closed.AsSpan(0, NonceSize), closed.AsSpan(Head), closed.AsSpan(NonceSize, TagSize), open);
            return Convert.ToBase64String(open);
        }
        catch (Exception error) when (error is FormatException or CryptographicException)
        {
            throw new UnusableCopy(SavedCopy.Damaged);
        }
    }
}
