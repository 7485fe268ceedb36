namespace Game;

/// <summary>The bus of the current scene, from any component.</summary>
public static class EventShortcuts
{
    /// <summary>Calls back at each such event, until the listener or the scene ends.</summary>
    public static void When(this Component listener, EventID told, Action callback) =>
        listener.RegisterListener(told, (_, _) => callback());

    /// <summary>The same, with what the event brings. Throws when that is of another type.</summary>
    public static void When<T>(this Component listener, EventID told, Action<T> callback)
    {
        Payloads.Check(told, typeof(T));
        listener.RegisterListener(told, (_, payload) => callback((T)payload!));
    }

    /// <summary>For listeners that want to know the sender, or take payloads of any type.</summary>
    public static void RegisterListener(this Component sender, EventID eventID, Action<Component?, object?> callback) =>
        EventDispatcher.Instance.RegisterListener(eventID, callback, sender);

    public static void PostEvent(this Component? sender, EventID eventID, object? param = null) =>
        EventDispatcher.Instance.PostEvent(eventID, sender, param);
}
