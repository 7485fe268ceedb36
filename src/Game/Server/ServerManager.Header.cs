using System.Security.Cryptography;
using System.Text;

namespace Game;

/// <summary>The content of the protected header.</summary>
public sealed class HeaderRequest
{
    /// <summary>The game's version and name.</summary>
    public string gv = "", bid = "";
    /// <summary>The time, the server's password, and the hash of the data.</summary>
    public string tr = "", pa = "", hdt = "";
}

public partial class ServerManager
{
    /// <summary>Tells the server who sends the data, and that it arrived unchanged. Nothing without a valid password for the cipher.</summary>
    static IEnumerable<KeyValuePair<string, string>>? GetDataHeader(string data, ConfigServer secrets)
    {
        var cipher = new AesEncryptionPvp(secrets.PasswordCrypt);
        if (!cipher.IsReady) return null;
        var host = Application.Current.Host;
        var (now, digest) = (Clock.Local, MD5Hash(data));
        var time = $"{now.Year}{now.Month}{now.Day}{now.Hour}{now.Minute}{now.Second}";
        var json = Records.Write(new HeaderRequest
        {
            gv = host.Version,
            bid = host.BundleName,
            tr = time,
            pa = secrets.PasswordServer,
            hdt = digest,
        });
        return [new("tr", time), new("dt", cipher.Encrypt(json)), new("hs", MD5Hash(json))];
    }

    public static string MD5Hash(string input) => Convert.ToHexStringLower(MD5.HashData(Encoding.UTF8.GetBytes(input)));
}
