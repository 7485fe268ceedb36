/*
 * Walks a record type and the types it holds, and throws at the first field that would not be
 * saved. Refuse follows lists to their items and checks a record's own fields before entering its
 * members. Cure returns the advice for the message, or null for a field that may stay.
 */
using System.Collections;
using System.Reflection;
using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>Finds what would silently be gone after the next start.</summary>
static class LostMembers
{
    /// <summary>
    /// Reflection hides a base class's private fields from the derived type, so each level is asked
    /// for its own.
    /// </summary>
    const BindingFlags Own = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    /// <exception cref="NotSupportedException">Names the first member, in this record or in one that it holds, and what to do about it.</exception>
    public static void Refuse(RecordType type, HashSet<RecordType> seen)
    {
        // Marked before descending, so a type that holds itself ends the recursion.
        if (!seen.Add(type)) return;
        if (type.Form == RecordForm.List) Refuse(type.Item, seen);
        if (type.Form != RecordForm.Record) return;
        foreach (var field in RecordType.Line(type.Type).SelectMany(static level => level.GetFields(Own)))
            if (Cure(field) is { } cure)
                throw new NotSupportedException(
                    $"{field.DeclaringType!.Name}.{NameOf(field)} would not be saved. {cure}, or mark it [{(IsProperty(field) ? "field: " : "")}NonSerialized] if it isn't meant to last.");
        foreach (var member in type.Members) Refuse(member.Type, seen);
    }

    /// <summary>
    /// The order counts: exemptions come first, then the type, since making an unsupported one
    /// public wouldn't help. The comparison relies on the order of RecordForm's values.
    /// </summary>
    static string? Cure(FieldInfo field) =>
        field.IsDefined(typeof(NonSerializedAttribute)) || RecordType.IsAlive(field.FieldType) ? null
        : RecordType.FormOf(field.FieldType) >= RecordForm.Map ? Instead(field.FieldType)
        : IsProperty(field) ? "Make it a public field"
        : !field.IsPublic && !field.IsDefined(typeof(StoredAttribute)) ? "Make it public or [Stored]"
        : null;

    /// <summary>
    /// Dictionaries are enumerable too, so they must be tested first.
    /// </summary>
    static string Instead(Type type) =>
        Nullable.GetUnderlyingType(type) is { } plain ? $"Use a plain {plain.Name} with a value that stands for none"
        : type == typeof(DateTime) || type == typeof(TimeSpan) ? "Keep its Ticks in a long"
        : typeof(IDictionary).IsAssignableFrom(type) ? "Use a List of records, each with its key"
        : typeof(IEnumerable).IsAssignableFrom(type) ? "Use a List of numbers, texts or records"
        : "Use numbers, texts, other records, and lists of these";

    static bool IsProperty(FieldInfo field) => field.IsDefined(typeof(CompilerGeneratedAttribute));

    /// <summary>The field behind a property is called "&lt;Name>…".</summary>
    static string NameOf(FieldInfo field) => IsProperty(field) ? field.Name[1..field.Name.IndexOf('>')] : field.Name;
}
