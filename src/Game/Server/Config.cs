namespace Game;

/// <summary>Where the servers are, and what they want to hear. Comes from outside at each start; nothing of it is kept or logged.</summary>
public sealed class Config
{
    sealed class Holder
    {
        public Config? Config;
    }

    /// <summary>The header in which <see cref="Key"/> travels.</summary>
    public const string KeyHeader = "duskroad-key";

    /// <summary>Nothing until somebody has said where they are.</summary>
    public static ref Config? Instance => ref Application.State<Holder>().Config;

    public string LogHost = "", PvpHost = "", BackupHost = "", RankingHost = "";

    /// <summary>Knows in which country a player is; "" where nobody does.</summary>
    public string RegionHost = "";

    /// <summary>Goes with each request. A page in a browser can't send such a header.</summary>
    public string Key = "";
    public IEnumerable<KeyValuePair<string, string>> Headers => Key == "" ? [] : [new(KeyHeader, Key)];

    public ConfigServer Secrets = new("", "");

    /// <summary>For who looks after the server. There is none unless the environment names it.</summary>
    public string AdminPassword = Environment.GetEnvironmentVariable(AdminVariable) ?? "";
    public const string AdminVariable = "DUSKROAD_ADMIN_PASSWORD";

    /// <summary>The server came with the game: whoever is met there is of the local league.</summary>
    public bool IsLocal => Key != "";

    /// <summary>Where the server that came with the game keeps copies of saves; "" where that is the server's own affair.</summary>
    public string HomeFolder = "";

    /// <summary>Where the player wants them, too, so that they can travel.</summary>
    public string CopyFolder = "";

    /// <summary>One server for all.</summary>
    public static Config On(string host) => new() { LogHost = host, PvpHost = host, BackupHost = host, RankingHost = host };

    public string AddressOf(string route) => route.Split('/')[1] switch
    {
        "log" => LogHost,
        "backup" => BackupHost,
        "ranking" or "event_time" => RankingHost,
        _ => PvpHost,
    } + route;
}

/// <summary>The password that requests carry, and the 16 letters that close their protected header.</summary>
public sealed class ConfigServer(string password, string passwordCrypt)
{
    public string PasswordServer => password;
    public string PasswordCrypt => passwordCrypt;
}
