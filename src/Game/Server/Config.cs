namespace Game;

/// <summary>The addresses of the servers, and their passwords. They come from outside at each start, and are neither saved nor logged.</summary>
public sealed class Config
{
    sealed class Holder
    {
        public Config? Config;
    }

    /// <summary>The name of the header with <see cref="Key"/>.</summary>
    public const string KeyHeader = "duskroad-key";

    /// <summary>Nothing until a server was named.</summary>
    public static ref Config? Instance => ref Application.State<Holder>().Config;

    public string LogHost = "", PvpHost = "", BackupHost = "", RankingHost = "";

    /// <summary>A service that knows the player's country; "" without one.</summary>
    public string RegionHost = "";

    /// <summary>Sent with each request to the built-in server. A page in a browser can't send this header.</summary>
    public string Key = "";
    public IEnumerable<KeyValuePair<string, string>> Headers => Key == "" ? [] : [new(KeyHeader, Key)];

    public ConfigServer Secrets = new("", "");

    /// <summary>The password of whoever runs the server. Only the environment can name it.</summary>
    public string AdminPassword = Environment.GetEnvironmentVariable(AdminVariable) ?? "";
    public const string AdminVariable = "DUSKROAD_ADMIN_PASSWORD";

    /// <summary>What the built-in server answers where a game asks whether videos come by themselves after fights: above 0 they do.</summary>
    public int Interstitials = int.TryParse(Environment.GetEnvironmentVariable("DUSKROAD_VIDEOS_AFTER_FIGHTS"), out var asked) ? asked : 0;

    /// <summary>The players, by their ids on the boards, who take the reward for the whole quilt once more, after a mistake in it.</summary>
    public string[] QuiltsAgain = (Environment.GetEnvironmentVariable("DUSKROAD_QUILTS_AGAIN") ?? "").Split(' ', StringSplitOptions.RemoveEmptyEntries);

    /// <summary>The server is the built-in one.</summary>
    public bool IsLocal => Key != "";

    /// <summary>The folder where the built-in server keeps copies of saves; "" with a real server.</summary>
    public string HomeFolder = "";

    /// <summary>Another folder for the copies, chosen by the player.</summary>
    public string CopyFolder = "";

    /// <summary>One server for everything.</summary>
    public static Config On(string host) => new() { LogHost = host, PvpHost = host, BackupHost = host, RankingHost = host };

    public string AddressOf(string route) => route.Split('/')[1] switch
    {
        "log" => LogHost,
        "backup" => BackupHost,
        "ranking" or "event_time" => RankingHost,
        _ => PvpHost,
    } + route;
}

/// <summary>The password in each request, and the 16 letters that encrypt the protected header.</summary>
public sealed class ConfigServer(string password, string passwordCrypt)
{
    public string PasswordServer => password;
    public string PasswordCrypt => passwordCrypt;
}
