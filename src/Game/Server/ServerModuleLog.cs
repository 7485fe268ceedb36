using System.Text;

namespace Game;

/// <summary>Reports errors to a server that the player has named. It isn't told who he is, nor what he has.</summary>
public sealed class ServerModuleLog : Component
{
    const double Pause = 3;
    const int Remembered = 3;

    readonly Queue<string> last = [];
    double timeLastLog;

    protected override void OnCreated()
    {
        timeLastLog = Clock.Real;
        Log.Written.Add(this, entry =>
        {
            if (entry.Level == LogLevel.Exception) OnLogExeption(entry.Text, entry.Trace);
        });
    }

    void OnLogExeption(string condition, string stackTrace)
    {
        var text = $"{condition} \n {stackTrace}";
        if (Clock.Real > timeLastLog + Pause && !last.Contains(text)) LogError(text);
    }

    /// <summary>Reports at once, and again what was reported before.</summary>
    [Command("reports an error to the server that the player has named")]
    public string LogError(string text)
    {
        if (Address(Routes.LogException) is not { } address) return "Nobody has named a server that keeps errors.";
        timeLastLog = Clock.Real;
        last.Enqueue(text);
        if (last.Count > Remembered) last.Dequeue();
        Web.PostBytes(address, Encoding.UTF8.GetBytes(text), Headers(("type", nameof(LogLevel.Exception))));
        return "It is on its way to the server.";
    }

    /// <param name="product_metadata">What the store says of it, and `product_definition` how it is sold: both as JSON.</param>
    public void LogIAP(string transaction_id, string receipt, string product_metadata, string product_definition)
    {
        if (Address(Routes.LogPurchase) is { } address) Web.PostBytes(address, Encoding.UTF8.GetBytes(receipt), Headers(
            (nameof(transaction_id), transaction_id), (nameof(product_metadata), product_metadata), (nameof(product_definition), product_definition)));
    }

    /// <summary>The built-in server keeps no such list, as the log file beside the save has everything.</summary>
    static string? Address(Route route) =>
        Config.Instance is { } config && Uri.TryCreate(config.AddressOf(route.Path), UriKind.Absolute, out var address) && !address.IsLoopback
            ? address.AbsoluteUri
            : null;

    static KeyValuePair<string, string>[] Headers(params (string Name, string Text)[] more) =>
    [
        new("game_version", UtilityGame.GetVersion()), new("device_model", Application.Current.Host.Device),
        .. more.Select(static header => new KeyValuePair<string, string>(header.Name, Plain(header.Text))),
    ];

    /// <summary>Headers can only have one line of ASCII letters.</summary>
    static string Plain(string text) => string.Concat(text.Select(static letter => letter is >= ' ' and <= '~' ? $"{letter}" : $"\\u{(int)letter:x4}"));
}
