using System.Security.Cryptography;

namespace LocalServer;

/// <summary>What server and game share. Made anew at each start, so there is nothing to steal from the program.</summary>
static class Secrets
{
    public static Config For(string address)
    {
        var access = Config.On(address);
        access.Key = Letters(32);
        access.Secrets = new(Letters(32), Letters(16));
        return access;
    }

    static string Letters(int count) => RandomNumberGenerator.GetHexString(count, lowercase: true);
}
