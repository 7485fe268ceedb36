namespace Game;

/// <summary>What can change without a new version of the game. It travels packed.</summary>
public sealed class DynamicData
{
    const string Events = "Data/LimitedEventData";

    /// <summary>Tables that take the place of the game's own. Those that aren't among them stay.</summary>
    public List<DynamicTable> limitedEventData = [];
    public RemoteConfigValue remoteConfig = new();

    /// <summary>All that comes with the game.</summary>
    public static DynamicData Shipped
    {
        get
        {
            var data = new DynamicData { remoteConfig = Assets.Get<RemoteConfigValue>("Data/RemoteConfig") ?? new() };
            Read(path =>
            {
                var text = Assets.Get<TextAsset>(path);
                if (text != null) data.limitedEventData.Add(new() { name = path, text = text.Text });
                return text;
            });
            return data;
        }
    }

    public LimitedEventData ReadEvents() => Read(path =>
        limitedEventData.Find(table => table.name == path) is { } table ? new(path, table.text) : Assets.Get<TextAsset>(path));

    static LimitedEventData Read(Func<string, TextAsset?> find)
    {
        var events = new LimitedEventData();
        ((ITable)events).Load(new(find, Events));
        return events;
    }
}

/// <summary>A design table by its path.</summary>
public sealed class DynamicTable
{
    public string name = "", text = "";
}
