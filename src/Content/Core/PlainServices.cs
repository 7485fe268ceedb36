namespace Content;

/// <summary>Services without settings need no template: each is an object with its component.</summary>
sealed class PlainServices : IAssetSource
{
    const string Folder = "Managers/";

    readonly Dictionary<string, Type> services =
        typeof(GameManager).Assembly.GetTypes().Where(IsService).ToDictionary(type => Folder + type.Name);

    public IEnumerable<string> Paths => services.Keys;

    public object? Load(string path, Type type)
    {
        if (type != typeof(SceneObject) || !services.TryGetValue(path, out var service)) return null;
        return new SceneObject(service.Name).With((Component)Activator.CreateInstance(service)!);
    }

    static bool IsService(Type type) =>
        !type.IsAbstract && type.BaseType is { IsGenericType: true } parent
        && parent.GetGenericTypeDefinition() == typeof(SingletonMonoDontDestroy<>);
}
