namespace Game;

/// <summary>Tells analytics what happens. Events wait until the service is ready, in their order.</summary>
public sealed partial class DravikFirebaseTracking(BaseTracking hub)
{
    const int MostCached = 500;

    readonly record struct FirebaseTrackingData(string Name, Tracked[] Values);

    readonly List<FirebaseTrackingData> listEventCache = [];

    void LogEvent(string eventName, params ReadOnlySpan<Tracked> values)
    {
        if (hub.Analytics is not { } service || !BaseTracking.IsValidTracking) return;
        if (hub.IsReady) service.Send(eventName, values);
        else if (hub.Answer == null && listEventCache.Count < MostCached) listEventCache.Add(new(eventName, values.ToArray()));
    }

    /// <summary>Sends the waiting events, or drops them when the service doesn't want them.</summary>
    internal void PushEventCachedToServer()
    {
        if (hub.IsReady)
            foreach (var waiting in listEventCache) hub.Analytics!.Send(waiting.Name, waiting.Values);
        listEventCache.Clear();
    }

    /// <summary>Lost when the service isn't ready, as the next change tells the value again.</summary>
    public void SetUserProperty(string name, long value)
    {
        if (hub.IsReady && BaseTracking.IsValidTracking) hub.Analytics!.SetProperty(name.ToLowerInvariant(), $"{value}");
    }
}
