namespace Engine;

/// <summary>
/// Resources by path, with "/" and without extension. Each is loaded on first use and kept:
/// a template may be written to, and later copies carry it.
/// </summary>
public sealed class Assets
{
    readonly Dictionary<(string, Type), object?> loaded = [];
    readonly Dictionary<(string, Type), object> folders = [];

    static Assets Now => Application.State<Assets>();

    /// <summary>A missing path or another kind gives nothing, never an exception.</summary>
    public static T? Get<T>(string path) where T : class
    {
        if (typeof(T).IsAssignableTo(typeof(Component))) return Get<SceneObject>(path)?.Get<T>();
        var assets = Now;
        if (assets.loaded.TryGetValue((path, typeof(T)), out var asset)) return (T?)asset;
        foreach (var source in Application.Current.Host.Content)
            if ((asset = source.Load(path, typeof(T))) != null) break;
        assets.loaded[(path, typeof(T))] = asset;
        return (T?)asset;
    }

    /// <summary>All below a folder, in order of name.</summary>
    public static IReadOnlyList<T> All<T>(string folder) where T : class
    {
        var folders = Now.folders;
        if (folders.TryGetValue((folder, typeof(T)), out var known)) return (T[])known;
        var start = folder + "/";
        T[] all =
        [
            .. Application.Current.Host.Content
                .SelectMany(source => source.Paths)
                .Where(path => path.StartsWith(start, StringComparison.Ordinal))
                .Distinct().Order(StringComparer.Ordinal)
                .Select(Get<T>).OfType<T>(),
        ];
        folders[(folder, typeof(T))] = all;
        return all;
    }

    /// <summary>A living copy of the template at a path; nothing when there is none.</summary>
    public static SceneObject? Make(string path, SceneObject? parent = null, Action<SceneObject>? setup = null) =>
        Get<SceneObject>(path) is { } template ? SceneObject.Make(template, parent, setup) : null;
}
