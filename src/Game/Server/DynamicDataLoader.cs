namespace Game;

/// <summary>The live content of the game, fetched in the background. Until it has come the game plays with what it has.</summary>
public partial class DynamicDataLoader : SingletonMonoDontDestroy<DynamicDataLoader>
{
    public bool IsReady { get; private set; }

    /// <summary>They stay as they are first read, for the whole run: so those that come with the game are there from the start.</summary>
    public RemoteConfigValue remoteConfigValue
    {
        get => field ??= Assets.Get<RemoteConfigValue>("Data/RemoteConfig") ?? new();
        set;
    }

    public void LoadServerData() { }
}
