using System.Security.Cryptography;

namespace LocalServer;

/// <summary>The key and passwords that server and game share. They are drawn at each start, so the program contains none.</summary>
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
