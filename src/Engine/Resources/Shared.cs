using System.Collections.Concurrent;

namespace Engine;

/// What never changes once it is loaded (pictures, fonts, rigs, clips), kept once for all running games.
public static class Shared
{
    static readonly ConcurrentDictionary<(Type, object), Lazy<object?>> kept = new();

    /// The value kept under this key, made by the first who asks.
    public static T Get<T>(object key, Func<T> make) =>
        (T)kept.GetOrAdd((typeof(T), key), _ => new(() => make())).Value!;
}
