using System.Collections;
using System.Reflection;

namespace Engine;

/// Something that copies itself when the object that holds it is copied.
interface ICopied
{
    void CopyFrom(object source, Copying copying);
}

/// One copy of a tree: values, records, lists and maps are copied; references into the tree lead to the copy's parts,
/// all others stay.
public sealed class Copying
{
    readonly Dictionary<object, object> copies = new(ReferenceEqualityComparer.Instance);

    public static SceneObject Of(SceneObject source)
    {
        var copying = new Copying();
        var copy = copying.Skeleton(source);
        copying.Fill();
        return copy;
    }

    SceneObject Skeleton(SceneObject source)
    {
        var copy = new SceneObject(source.Name);
        copies[source] = copy;
        copy.TakeFrom(source);
        foreach (var component in source.Components)
        {
            var twin = (Component)Activator.CreateInstance(component.GetType(), nonPublic: true)!;
            copies[component] = twin;
            twin.TakeSwitch(component);
            copy.Add(twin);
        }
        foreach (var child in source.Children) copy.Add(Skeleton(child));
        return copy;
    }

    void Fill()
    {
        foreach (var (source, copy) in copies.ToArray())
            if (source is Component component) CopyFields(component, copy);
    }

    void CopyFields(object source, object copy)
    {
        foreach (var field in CopiedFields.Of(source.GetType()))
        {
            var value = field.GetValue(source);
            if (value is ICopied && field.GetValue(copy) is ICopied twin) twin.CopyFrom(value, this);
            else if (!field.IsInitOnly) field.SetValue(copy, Value(value));
        }
    }

    object? Value(object? value) => value switch
    {
        null or string => value,
        SceneObject or Component => copies.GetValueOrDefault(value, value),
        Delegate handler => Handler(handler),
        Array array => Items(array),
        IList list when value.GetType().IsGenericType => Items(list),
        IDictionary map => Entries(map),
        _ when Stays(value.GetType()) => value,
        _ => copies.GetValueOrDefault(value) ?? Record(value),
    };

    object Record(object value)
    {
        var copy = Activator.CreateInstance(value.GetType(), nonPublic: true)!;
        copies[value] = copy;
        CopyFields(value, copy);
        return copy;
    }

    Array Items(Array array)
    {
        var copy = (Array)array.Clone();
        if (!Stays(array.GetType().GetElementType()!) && array.Rank == 1)
            for (var i = 0; i < copy.Length; i++) copy.SetValue(Value(array.GetValue(i)), i);
        return copy;
    }

    IList Items(IList list)
    {
        var copy = (IList)Activator.CreateInstance(list.GetType())!;
        foreach (var item in list) copy.Add(Value(item));
        return copy;
    }

    IDictionary Entries(IDictionary map)
    {
        var copy = (IDictionary)Activator.CreateInstance(map.GetType())!;
        foreach (DictionaryEntry entry in map) copy.Add(entry.Key, Value(entry.Value));
        return copy;
    }

    /// The same method on the copy's component.
    internal Delegate Handler(Delegate handler) =>
        handler.Target is { } target && copies.TryGetValue(target, out var twin)
            ? Delegate.CreateDelegate(handler.GetType(), twin, handler.Method)
            : handler;

    static bool Stays(Type type) =>
        type.IsValueType || type == typeof(string) || type.IsDefined(typeof(AssetAttribute), true)
        || type != typeof(SceneObject) && type.GetConstructor(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic, []) == null;
}
