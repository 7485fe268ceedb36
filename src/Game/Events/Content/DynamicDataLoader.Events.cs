namespace Game;

public partial class DynamicDataLoader
{
    const string Events = "Data/LimitedEventData";

    LimitedEventData? receivedEvents, keptEvents;

    /// <summary>The tables of all live events.</summary>
    public LimitedEventData EventData => keptEvents ?? receivedEvents ?? Assets.Get<LimitedEventData>(Events) ?? new();

    /// <summary>Keeps the present content until the program ends, whatever the server sends later.</summary>
    public void KeepEvents() => keptEvents = EventData;

    /// <summary>The server may send single tables, or all events in the form that older servers write.</summary>
    partial void ReceiveEvents(DynamicData data, string text)
    {
        var written = WrittenEvents.Tables(text, Events);
        receivedEvents = Read(path => (written ?? data.limitedEventData).Find(table => table.name == path) is { } table ? new(path, table.text)
            : written == null ? Assets.Get<TextAsset>(path) : null);
    }

    /// <summary>All content that comes with the game, in the form in which a server sends it.</summary>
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
