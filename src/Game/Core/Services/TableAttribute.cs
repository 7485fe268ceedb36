using System.Reflection;

namespace Game;

/// <summary>A design table, and where it lies. Whoever needs one asks `DesignTables.Of`.</summary>
[AttributeUsage(AttributeTargets.Class, Inherited = false)]
public sealed class TableAttribute(string path) : AssetAttribute
{
    public string Path { get; } = path;

    public static string PathOf<T>() => typeof(T).GetCustomAttribute<TableAttribute>()?.Path
        ?? throw new InvalidOperationException($"{typeof(T).Name} doesn't say where it lies: it needs a [Table].");
}
