/*
 * Gives reader, writer, filler and hash one way to get and set a member, whether it is a field or
 * a property, together with its encoded name and its RecordType.
 */
using System.Reflection;
using System.Text.Encodings.Web;
using System.Text.Json;

namespace Engine;

/// <summary>One field of a record; in short texts also a property.</summary>
sealed class RecordMember(MemberInfo member, string name)
{
    const BindingFlags Own = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    /// <summary>
    /// Found at first use, not in the constructor: a RecordType builds its members while it is
    /// being made, so a record type that holds itself would otherwise ask for itself without end.
    /// </summary>
    RecordType? type;

    public readonly JsonEncodedText Name = JsonEncodedText.Encode(name, JavaScriptEncoder.UnsafeRelaxedJsonEscaping);
    public readonly string Label = $"{member.DeclaringType!.Name}.{member.Name}";

    public RecordMember(FieldInfo field) : this(field, field.Name) { }

    /// <summary>As it travels.</summary>
    public static RecordMember Of(Type record, (string Short, string Member) name)
    {
        // The search goes from the record up to its base classes, so the most derived member of
        // that name wins. A level counts only if exactly one member there has the name.
        for (var level = record; level != null; level = level.BaseType)
            if (level.GetMember(name.Member, Own) is [FieldInfo or PropertyInfo] and [var member]) return new(member, name.Short);
        throw new ArgumentException($"{record.Name} has no {name.Member}.");
    }

    public FieldInfo Field => (FieldInfo)member;

    public RecordType Type => type ??= RecordType.Of(member is PropertyInfo property ? property.PropertyType : Field.FieldType);

    public object? ValueOf(object record) => member is PropertyInfo property ? property.GetValue(record) : Field.GetValue(record);

    public void Set(object record, object? value)
    {
        if (member is PropertyInfo property) property.SetValue(record, value);
        else Field.SetValue(record, value);
    }

    /// <summary>
    /// This relies on the order of RecordForm: the five forms before Map are in each kind, Map only
    /// in Sent, NestedList and None in no kind.
    /// </summary>
    public bool IsIn(RecordKind kind) =>
        Type.Form < RecordForm.Map || Type.Form == RecordForm.Map && kind == RecordKind.Sent;
}
