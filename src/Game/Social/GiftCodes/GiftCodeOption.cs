namespace Game;

/// <summary>Where gift codes are redeemed. Comes from outside at each start; nothing of it is kept or logged.</summary>
public sealed class GiftCodeOption(string host, int port)
{
    sealed class Holder
    {
        public GiftCodeOption? Option;
    }

    /// <summary>Nothing while there is no such service.</summary>
    public static ref GiftCodeOption? Instance => ref Application.State<Holder>().Option;

    public string Host => host;
    public int Port => port;
    public int ApiVersion = 1, GameId = 1;

    /// <summary>Only signs: it never leaves the program.</summary>
    public string SecretKey = "";

    /// <summary>Runs for a code that switches the developers' test mode. Only their builds have it.</summary>
    public Action? CheatAdmin;

    public string AddressOf(string route) => new UriBuilder(IsHere ? Uri.UriSchemeHttp : Uri.UriSchemeHttps, host, port, route).ToString();

    /// <summary>What goes to other machines is protected.</summary>
    bool IsHere => host is "localhost" or "127.0.0.1" or "::1";
}
