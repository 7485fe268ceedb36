namespace Game;

/// <summary>What can change without a new version of the game. It travels packed.</summary>
public sealed class DynamicData
{
    /// <summary>Tables that take the place of the game's own. Those that aren't among them stay.</summary>
    public List<DynamicTable> limitedEventData = [];
    public RemoteConfigValue remoteConfig = new();
}

/// <summary>A design table by its path.</summary>
public sealed class DynamicTable
{
    public string name = "", text = "";
}
