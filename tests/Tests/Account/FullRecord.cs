/*
 * Builds filled records by reflection and lists the values in them, so tests notice a field that
 * gets lost or is not added up. Make walks a type depth first with one running number; Values
 * walks a finished record in the same field order, which lets two records of a type be compared
 * pair by pair.
 */
using System.Collections;
using System.Reflection;

/// <summary>Records with another value in each field that is saved, and two items in each list.</summary>
static class FullRecord
{
    public static object Make(Type type)
    {
        var number = 1;
        return Value(type, ref number)!;
    }

    /// <summary>All numbers and texts in it.</summary>
    public static IEnumerable<object> Values(object? value) => value switch
    {
        null or Delegate => [],
        string => [value],
        _ when IsNumber(value.GetType()) => [value],
        IList list => list.Cast<object?>().SelectMany(Values),
        _ => Saved(value.GetType()).SelectMany(field => Values(field.GetValue(value))),
    };

    /// <summary>
    /// The number is passed by reference through the whole walk, so numbers and texts differ; bools
    /// only alternate and enums get 1. A type that contains itself would never end.
    /// </summary>
    static object? Value(Type type, ref int number)
    {
        if (type == typeof(string)) return $"text {number++}";
        // Has to come before the primitives, as bool is one of them and would turn true for each
        // number but zero.
        if (type == typeof(bool)) return number++ % 2 == 0;
        if (type.IsEnum) return Enum.ToObject(type, 1);
        if (type.IsPrimitive) return Convert.ChangeType(number++, type);
        if (type.IsAssignableTo(typeof(Delegate))) return null;
        if (type.IsArray) return Items(Array.CreateInstance(type.GetElementType()!, 2), ref number);
        var made = Activator.CreateInstance(type, nonPublic: true)!;
        if (made is IList list)
        {
            for (var i = 0; i < 2; i++) list.Add(Value(type.GetGenericArguments()[0], ref number));
            return list;
        }
        // Null comes back for delegates, which keep whatever the constructor gave them.
        foreach (var field in Saved(type))
            if (Value(field.FieldType, ref number) is { } value) field.SetValue(made, value);
        return made;
    }

    static Array Items(Array items, ref int number)
    {
        for (var i = 0; i < items.Length; i++) items.SetValue(Value(items.GetType().GetElementType()!, ref number), i);
        return items;
    }

    static bool IsNumber(Type type) => type.IsPrimitive || type.IsEnum;

    /// <summary>
    /// Private fields of base types are not returned by GetFields, even if they are stored.
    /// </summary>
    static IEnumerable<FieldInfo> Saved(Type type) =>
        type.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic)
            .Where(field => field.IsPublic || field.IsDefined(typeof(StoredAttribute)))
            .Where(field => !field.IsDefined(typeof(NonSerializedAttribute)));
}
