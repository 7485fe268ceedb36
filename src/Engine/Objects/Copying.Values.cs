/*
 * Copies what fields and collections hold. `Value` picks the way by the kind of value, and the
 * helpers call it again for what they contain, so nested values are followed down. The `copies`
 * map, which also holds the twins of the tree's parts, leads references into the copied tree and
 * gives a record met twice one copy.
 */
using System.Collections;
using System.Reflection;
using System.Runtime.CompilerServices;

namespace Engine;

public sealed partial class Copying
{
    /// <summary>
    /// The first match wins, so the order counts: a string is plain before it could pass as a
    /// sequence. A struct is boxed anew, or filling it would write into the source's box.
    /// </summary>
    internal object? Value(object? value) => value switch
    {
        null => null,
        SceneObject or Component => Twin(value),
        Delegate handler => Handler(handler),
        _ when IsPlain(value.GetType()) => value,
        Array array => Items(array),
        IList list when value.GetType().IsGenericType => Items(list),
        IDictionary map => Entries(map),
        IEnumerable set when AddTo(value.GetType()) is { } add => Members(set, add),
        ValueType => Filled(value, RuntimeHelpers.GetObjectValue(value)),
        _ when !HasPlainConstructor(value.GetType()) => value,
        _ => copies.GetValueOrDefault(value) ?? Record(value),
    };

    object Record(object value)
    {
        var copy = New(value.GetType());
        // Entered before it is filled: a record that leads back to itself then finds this copy
        // instead of recursing without end.
        copies[value] = copy;
        return Filled(value, copy);
    }

    object Filled(object value, object copy)
    {
        CopyFields(value, copy);
        return copy;
    }

    Array Items(Array array)
    {
        var copy = (Array)array.Clone();
        if (array.Rank == 1 && !IsPlain(array.GetType().GetElementType()!))
            for (var i = 0; i < copy.Length; i++) copy.SetValue(Value(array.GetValue(i)), i);
        return copy;
    }

    IList Items(IList list)
    {
        var copy = (IList)New(list.GetType());
        foreach (var item in list) copy.Add(Value(item));
        return copy;
    }

    IDictionary Entries(IDictionary map)
    {
        var copy = (IDictionary)Empty(map);
        // Brings over the public or stored fields that a derived map adds; the entries follow
        // through `Add`.
        CopyFields(map, copy);
        foreach (DictionaryEntry entry in map) copy.Add(Value(entry.Key)!, Value(entry.Value));
        return copy;
    }

    object Members(IEnumerable set, MethodInfo add)
    {
        var copy = Empty(set);
        foreach (var member in set) add.Invoke(copy, [Value(member)]);
        return copy;
    }

    /// <summary>One that compares as the other does, if its kind can be told how.</summary>
    static object Empty(object collection)
    {
        var type = collection.GetType();
        var comparer = type.GetProperty("Comparer")?.GetValue(collection);
        // A map made with `StringComparer.OrdinalIgnoreCase` gets it again; otherwise the copy
        // would no longer find "Key" under "key".
        return comparer != null && type.GetConstructor([comparer.GetType()]) != null
            ? Activator.CreateInstance(type, comparer)!
            : New(type);
    }

    static MethodInfo? AddTo(Type type) => type.GetInterface(typeof(ISet<>).Name)?.GetMethod("Add");

    static bool HasPlainConstructor(Type type) =>
        type.GetConstructor(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic, []) != null;

    /// <summary>Whether nothing in it can lead into a tree: assets, texts, numbers, and values of such.</summary>
    internal static bool IsPlain(Type type) => Shared.Get(type, static t => LooksPlain((Type)t));

    /// <summary>
    /// Nullables are kept out of the last test because their own fields are private: none would be
    /// found, and "all of none" would make each of them plain.
    /// </summary>
    static bool LooksPlain(Type type) =>
        type == typeof(string) || type.IsPrimitive || type.IsEnum || type.IsDefined(typeof(AssetAttribute), true)
        || Nullable.GetUnderlyingType(type) is { } inner && IsPlain(inner)
        || type.IsValueType && Nullable.GetUnderlyingType(type) == null && CopiedFields.Of(type).All(field => IsPlain(field.FieldType));
}
