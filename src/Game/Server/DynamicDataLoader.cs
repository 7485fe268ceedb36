namespace Game;

/// <summary>
/// Fetches what can change without a new version. What is read before that has come is what the game brought along,
/// and stays so for the whole run: nothing changes under the player's hands.
/// </summary>
public sealed partial class DynamicDataLoader : SingletonMonoDontDestroy<DynamicDataLoader>
{
    const int version = 1;
    const float UntilNextTry = 10, UntilServerOpens = 0.1f;

    /// <summary>As it was received; empty until then.</summary>
    public string serverData = "";

    /// <summary>Attempts that were started.</summary>
    public int numberLoadDynamicFail;

    DynamicData? received;
    bool isLoading;

    public bool IsReady => serverData != "";

    public RemoteConfigValue remoteConfigValue
    {
        get => field ??= received?.remoteConfig ?? Assets.Get<RemoteConfigValue>("Data/RemoteConfig") ?? new();
        set;
    }

    /// <summary>Goes on until it has come, from two sources in turn.</summary>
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
            // The game's own one opens in the background.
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

    /// <summary>Whatever can't be read is an error, and leaves all as it was.</summary>
    public void SetDynamicData(string content)
    {
        var text = UtilityGame.DecompressString(content);
        if (!Records.TryRead<DynamicData>(text, out var data, RecordKind.Sent)) throw new FormatException("It isn't what was asked for.");
        ReceiveEvents(data, text);
        (received, serverData) = (data, content);
    }

    partial void ReceiveEvents(DynamicData data, string text);
}
