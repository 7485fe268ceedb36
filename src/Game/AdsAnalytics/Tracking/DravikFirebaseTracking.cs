namespace Game;

/// <summary>Tells analytics what happens. What happens before they are ready waits for them, in order.</summary>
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

    /// <summary>Or forgets them, when nobody wants to hear.</summary>
    internal void PushEventCachedToServer()
    {
        if (hub.IsReady)
            foreach (var waiting in listEventCache) hub.Analytics!.Send(waiting.Name, waiting.Values);
        listEventCache.Clear();
    }

    /// <summary>Before they are ready it is lost: it comes again with its next change.</summary>
    public void SetUserProperty(string name, long value)
    {
        if (hub.IsReady && BaseTracking.IsValidTracking) hub.Analytics!.SetProperty(name.ToLowerInvariant(), $"{value}");
    }
}
