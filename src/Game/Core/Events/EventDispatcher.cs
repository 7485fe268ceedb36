namespace Game;

/// <summary>The event bus of the current scene. All registrations end with the scene.</summary>
[MakesItself]
public sealed class EventDispatcher : SingletonMono<EventDispatcher>
{
    sealed record Listener(Component? Sender, Action<Component?, object?> Callback)
    {
        public bool Removed;
    }

    readonly Dictionary<EventID, List<Listener>> _listenersDict = [];
    int posting;

    /// <summary>A callback registered twice is called twice. It ends with its sender.</summary>
    public void RegisterListener(EventID eventID, Action<Component?, object?> callback, Component? sender = null)
    {
        if (!_listenersDict.TryGetValue(eventID, out var listeners)) _listenersDict[eventID] = listeners = [];
        listeners.Add(new(sender, callback));
    }

    /// <summary>Calls every listener that was there when the post began, in order of registration.</summary>
    public void PostEvent(EventID eventID, Component? sender = null, object? param = null)
    {
        if (!_listenersDict.TryGetValue(eventID, out var listeners)) return;
        // A listener may post the same event: nobody is taken off the list while any post goes through it.
        posting++;
        var count = listeners.Count;
        for (var i = 0; i < count; i++)
        {
            var listener = listeners[i];
            if (listener.Sender is { } owner && !owner.IsAlive()) listener.Removed = true;
            if (listener.Removed) continue;
            try { listener.Callback(sender, param); }
            catch (Exception error)
            {
                Log.Exception(error);
                Log.Error($"Remove listener at {eventID} that cause the exception, message: {error.Message}");
                listener.Removed = true;
            }
        }
        if (--posting == 0) listeners.RemoveAll(static l => l.Removed);
    }
}
