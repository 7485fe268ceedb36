namespace Game;

/// <summary>
/// Fetches data that can change without a new version. Whatever is read before it arrives is the game's own,
/// and stays so until the program ends.
/// </summary>
public sealed partial class DynamicDataLoader : SingletonMonoDontDestroy<DynamicDataLoader>
{
    const int version = 1;
    const float UntilNextTry = 10, UntilServerOpens = 0.1f;

    /// <summary>The text as it was received; "" until then.</summary>
    public string serverData = "";

    /// <summary>How many attempts there were.</summary>
    public int numberLoadDynamicFail;

    DynamicData? received;
    bool isLoading;

    public bool IsReady => serverData != "";

    public RemoteConfigValue remoteConfigValue
    {
        get => field ??= received?.remoteConfig ?? Assets.Get<RemoteConfigValue>("Data/RemoteConfig") ?? new();
        set;
    }

    /// <summary>Tries again, from two sources in turn, until the data has arrived.</summary>
    public void LoadServerData()
    {
        if (IsReady || isLoading) return;
        isLoading = true;
        Try();
    }

    void Try()
    {
        if (Config.Instance is not { } server)
        {
            // The built-in server may still be starting.
            After(UntilServerOpens, Try, real: true);
            return;
        }
        var address = numberLoadDynamicFail % 2 == 0
            ? server.AddressOf(Routes.DynamicDataFile.Path)
            : server.AddressOf(Routes.DynamicData.Path) + $"?version={version}&is_test={Hub.isTest}";
        UtilityGame.DownloadScript(this, address, SetDynamicData, Retry, server.Headers);
        numberLoadDynamicFail++;
    }

    void Retry(string error)
    {
        Log.Info($"load dynamic error: {error}");
        After(UntilNextTry, Try, real: true);
    }

    /// <summary>Reads the data. If that fails, nothing has changed.</summary>
    public void SetDynamicData(string content)
    {
        var text = UtilityGame.DecompressString(content);
        if (!Records.TryRead<DynamicData>(text, out var data, RecordKind.Sent)) throw new FormatException("It isn't what was asked for.");
        ReceiveEvents(data, text);
        (received, serverData) = (data, content);
    }

    partial void ReceiveEvents(DynamicData data, string text);
}
