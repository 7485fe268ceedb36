namespace Game;

public partial class DynamicDataLoader
{
    const string Events = "Data/LimitedEventData";

    LimitedEventData? receivedEvents, events;

    /// <summary>What the live events ask for and give. Once read, it stays as it is.</summary>
    public LimitedEventData EventData => events ??= LatestEvents;

    /// <summary>They are drawn as soon as there is a player. All other content may still come.</summary>
    public QuestData WinterQuests => (events ?? LatestEvents).listNoelEventQuest;

    LimitedEventData LatestEvents => receivedEvents ?? Assets.Get<LimitedEventData>(Events) ?? new();

    partial void ReceiveEvents(DynamicData data) => receivedEvents = Read(path =>
        data.limitedEventData.Find(table => table.name == path) is { } table ? new(path, table.text) : Assets.Get<TextAsset>(path));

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
