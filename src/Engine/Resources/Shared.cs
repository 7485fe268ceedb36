using System.Collections.Concurrent;

namespace Engine;

/// <summary>What never changes once it is loaded (pictures, fonts, rigs, clips), kept once for all running games.</summary>
public static class Shared
{
    static readonly ConcurrentDictionary<(Type, object), Lazy<object?>> kept = new();

    /// <summary>The value kept under this key, made by the first who asks.</summary>
    public static T Get<T>(object key, Func<T> make) => Get(key, _ => make());

    /// <summary>The same; a `make` that captures nothing costs nothing on later calls.</summary>
    public static T Get<T>(object key, Func<object, T> make) =>
        (T)kept.GetOrAdd((typeof(T), key), static (k, make) => new(() => make(k.Item2)), make).Value!;
}
