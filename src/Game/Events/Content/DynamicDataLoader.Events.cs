namespace Game;

public partial class DynamicDataLoader
{
    const string Events = "Data/LimitedEventData";

    LimitedEventData? receivedEvents, keptEvents;

    /// <summary>What the live events ask for and give.</summary>
    public LimitedEventData EventData => keptEvents ?? receivedEvents ?? Assets.Get<LimitedEventData>(Events) ?? new();

    /// <summary>From now on it stays as it is: what comes later is too late for this run.</summary>
    public void KeepEvents() => keptEvents = EventData;

    /// <summary>Tables that take the place of the game's own, or all events as other servers write them.</summary>
    partial void ReceiveEvents(DynamicData data, string text)
    {
        var written = WrittenEvents.Tables(text, Events);
        receivedEvents = Read(path => (written ?? data.limitedEventData).Find(table => table.name == path) is { } table ? new(path, table.text)
            : written == null ? Assets.Get<TextAsset>(path) : null);
    }

    /// <summary>All that comes with the game, as it would be sent.</summary>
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

    static LimitedEventData Read(Func<string, TextAsset?> find)
    {
        var events = new LimitedEventData();
        ((ITable)events).Load(new(find, Events));
        return events;
    }
}
