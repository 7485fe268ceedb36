/*
 * Serves scene objects built by marked static functions: one reflection scan per assembly, kept
 * through `Shared`, fills the table from which `Load` picks the function to call.
 */
using System.Reflection;

namespace Engine;

/// <summary>The template functions of an assembly, by path.</summary>
public sealed class Templates : IAssetSource
{
    readonly Dictionary<string, MethodInfo> functions = [];

    Templates(Assembly assembly)
    {
        const BindingFlags all = BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;
        // One method may stand under several paths, but a path used twice in the assembly makes
        // `Add` throw.
        foreach (var type in assembly.GetTypes())
            foreach (var method in type.GetMethods(all))
                foreach (var template in method.GetCustomAttributes<TemplateAttribute>())
                    functions.Add(template.Path, method);
    }

    public static Templates Of(Assembly assembly) => Shared.Get(assembly, static a => new Templates((Assembly)a));

    public IEnumerable<string> Paths => functions.Keys;

    /// <summary>
    /// Each call runs the function again; it is `Assets` that keeps the result.
    /// </summary>
    public object? Load(string path, Type type) =>
        type.IsAssignableFrom(typeof(SceneObject)) && functions.TryGetValue(path, out var function)
            ? function.CreateDelegate<Func<SceneObject>>()()
            : null;
}
