using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>Something that copies itself when the object that holds it is copied.</summary>
interface ICopied
{
    void CopyFrom(object source, Copying copying);
}

/// <summary>
/// One copy of a tree: values, records, lists and maps are copied; references into the tree lead to the copy's parts,
/// all others stay.
/// </summary>
public sealed partial class Copying
{
    readonly Dictionary<object, object> copies = new(ReferenceEqualityComparer.Instance);

    /// <summary>What is being copied has never lived: all that it holds comes from its template.</summary>
    internal bool FromTemplate { get; private set; }

    public static SceneObject Of(SceneObject source)
    {
        var copying = new Copying();
        var copy = copying.Skeleton(source);
        copying.Fill(source, copy);
        return copy;
    }

    SceneObject Skeleton(SceneObject source)
    {
        var copy = new SceneObject(source.Name);
        copies[source] = copy;
        copy.TakeFrom(source);
        foreach (var component in source.components)
        {
            var twin = (Component)New(component.GetType());
            copies[component] = twin;
            twin.TakeSwitch(component);
            copy.Add(twin);
        }
        foreach (var child in source.children) copy.Add(Skeleton(child));
        return copy;
    }

    void Fill(SceneObject source, SceneObject copy)
    {
        for (var i = 0; i < source.components.Count; i++)
        {
            FromTemplate = !source.components[i].Created;
            CopyFields(source.components[i], copy.components[i]);
        }
        for (var i = 0; i < source.children.Count; i++) Fill(source.children[i], copy.children[i]);
    }

    void CopyFields(object source, object copy) => FieldCopier.Of(source.GetType()).Run(this, source, copy);

    /// <summary>The copy's part for one of the tree, or the thing itself.</summary>
    internal T Twin<T>(T part) where T : class => (T)copies.GetValueOrDefault(part, part);

    /// <summary>The same method on the copy's part.</summary>
    internal Delegate Handler(Delegate handler)
    {
        if (!handler.HasSingleTarget) return Delegate.Combine([.. handler.GetInvocationList().Select(Handler)])!;
        if (handler.Target is not { } target) return handler;
        if (copies.TryGetValue(target, out var twin)) return Delegate.CreateDelegate(handler.GetType(), twin, handler.Method);
        if (FromTemplate && HoldsVariables(target))
            Log.Error($"A template binds {handler.Method.Name}, which holds local variables: it would serve the template, not its copies.");
        return handler;
    }

    static bool HoldsVariables(object target) =>
        target.GetType().IsDefined(typeof(CompilerGeneratedAttribute), false)
            && target.GetType().GetFields().Any(static field => !field.IsStatic);

    static object New(Type type) => Activator.CreateInstance(type, nonPublic: true)!;
}
