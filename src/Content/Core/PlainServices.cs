using System.Reflection;

namespace Content;

/// <summary>Services without settings need no template: each is an object with its component.</summary>
sealed class PlainServices : IAssetSource
{
    const string Folder = "Managers/";

    static readonly Assembly rules = typeof(GameManager).Assembly;

    /// <summary>Nobody lists services: to find them all, the game would have to load each of its types.</summary>
    public IEnumerable<string> Paths => [];

    public object? Load(string path, Type type) =>
        type == typeof(SceneObject) && path.StartsWith(Folder, StringComparison.Ordinal)
        && rules.GetType($"{nameof(Game)}.{path[Folder.Length..]}") is { } service && IsService(service)
            ? new SceneObject(service.Name).With((Component)Activator.CreateInstance(service)!)
            : null;

    static bool IsService(Type type) =>
        !type.IsAbstract && type.BaseType is { IsGenericType: true } parent
        && parent.GetGenericTypeDefinition() == typeof(SingletonMonoDontDestroy<>);
}
