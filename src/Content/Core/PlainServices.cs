using System.Reflection;

namespace Content;

/// <summary>Services without settings need no template: each is an object with its component.</summary>
sealed class PlainServices : IAssetSource
{
    const string Folder = "Managers/";

    static readonly Assembly rules = typeof(GameManager).Assembly;

    /// <summary>Empty, as finding all services would mean loading every type of the game.</summary>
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
