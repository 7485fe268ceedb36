namespace Game;

/// <summary>Data that can change without a new version of the game. It is sent packed.</summary>
public sealed class DynamicData
{
    /// <summary>Tables that replace those of the game.</summary>
    public List<DynamicTable> limitedEventData = [];
    public RemoteConfigValue remoteConfig = new();
}

/// <summary>A table of the game, by its path.</summary>
public sealed class DynamicTable
{
    public string name = "", text = "";
}
