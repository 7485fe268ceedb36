using System.Security.Cryptography;
using System.Text;

namespace Game;

/// <summary>Encrypts the protected header. Key and first block are the same, so the real protection is https.</summary>
public sealed class AesEncryptionPvp(string password)
{
    const int KeySize = 16;

    readonly byte[] key = Encoding.UTF8.GetBytes(password);

    public bool IsReady => key.Length == KeySize;

    public string Encrypt(string iPlainStr)
    {
        using var aes = Aes.Create();
        aes.Key = key;
        return Convert.ToBase64String(aes.EncryptCbc(Encoding.UTF8.GetBytes(iPlainStr), key));
    }
}
