namespace Game;

/// <summary>The service for gift codes. It is named from outside at each start, and neither saved nor logged.</summary>
public sealed class GiftCodeOption(string host, int port)
{
    sealed class Holder
    {
        public GiftCodeOption? Option;
    }

    /// <summary>Nothing when there is no such service.</summary>
    public static ref GiftCodeOption? Instance => ref Application.State<Holder>().Option;

    public string Host => host;
    public int Port => port;
    public int ApiVersion = 1, GameId = 1;

    /// <summary>Signs each request. It is never sent itself.</summary>
    public string SecretKey = "";

    /// <summary>Runs for a code that switches test mode. Only developers' builds have it.</summary>
    public Action? CheatAdmin;

    public string AddressOf(string route) => new UriBuilder(IsHere ? Uri.UriSchemeHttp : Uri.UriSchemeHttps, host, port, route).ToString();

    /// <summary>The service runs on this machine, so it may be asked without encryption.</summary>
    bool IsHere => host is "localhost" or "127.0.0.1" or "::1";
}
