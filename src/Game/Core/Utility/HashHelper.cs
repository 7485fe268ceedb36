/*
 * Turns a text's UTF-8 bytes into their SHA-256 hash, 64 lowercase hex digits.
 */
using System.Security.Cryptography;
using System.Text;

namespace Game;

public static class HashHelper
{
    public static string HashSHA256(string input) => Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(input)));
}
