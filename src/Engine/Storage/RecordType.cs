using System.Collections;
using System.Reflection;

namespace Engine;

/// <summary>How a type looks in a record's text. From `Map` on, only some kinds of records carry it, or none.</summary>
enum RecordForm { Flag, Number, Text, List, Record, Map, NestedList, None }

/// <summary>What the text form needs to know about a type, found out once.</summary>
sealed class RecordType
{
    public readonly Type Type;
    public readonly RecordForm Form;
    public readonly TypeCode Code;
    public readonly bool IsEnum;
    public readonly bool IsStruct;
    public readonly RecordMember[] Members = [];
    RecordMember[]? shorts;
    readonly Type? item;
    RecordType? itemType;
    bool? isPart;
    bool isWhole;
    public RecordHash? Hash, StillHash;
    public Func<object, ulong, ulong>? HashOfNumbers;

    RecordType(Type type)
    {
        Type = type;
        Form = FormOf(type);
        Code = Type.GetTypeCode(type);
        IsEnum = type.IsEnum;
        IsStruct = Form == RecordForm.Record && type.IsValueType;
        item = ItemOf(type);
        if (Form != RecordForm.Record) return;
        Members = [.. CopiedFields.Of(type)
            .Where(f => FormOf(f.FieldType) != RecordForm.None && !f.IsDefined(typeof(NonSerializedAttribute))).Select(f => new RecordMember(f))];
    }

    public RecordMember[] MembersIn(RecordKind kind) => kind != RecordKind.Short ? Members
        : shorts ??= Type.GetCustomAttribute<ShortAttribute>()?.Names.Select(name => RecordMember.Of(Type, name)).ToArray() ?? Members;

    public static RecordType Of(Type type) => Shared.Get(type, static type => new RecordType((Type)type));

    /// <summary>For what is written: all of it comes back.</summary>
    /// <exception cref="NotSupportedException">Something would be lost.</exception>
    public static RecordType Whole(Type type)
    {
        var known = Of(type);
        if (!known.isWhole) LostMembers.Refuse(known, []);
        known.isWhole = true;
        return known;
    }

    /// <summary>What the list or map holds.</summary>
    public RecordType Item => itemType ??= Of(item!);

    /// <summary>A text that is worth keeping for the next time: a list of records, or a record without such lists in it.</summary>
    public bool IsPart => isPart ??= IsRecordList || Form == RecordForm.Record && !HoldsRecordList([]);

    bool IsRecordList => Form == RecordForm.List && Item.Form == RecordForm.Record;

    bool HoldsRecordList(HashSet<RecordType> seen) =>
        IsRecordList || seen.Add(this) && Members.Any(member => member.Type.HoldsRecordList(seen));

    public Type Key => Type.GetGenericArguments()[0];

    /// <summary>An empty one, a record by its plain constructor.</summary>
    public object Make() =>
        Form == RecordForm.Text ? ""
        : Type.IsArray ? Array.CreateInstance(item!, 0)
        : Activator.CreateInstance(Type, nonPublic: true)!;

    /// <summary>A growing list for the items, also where the field is an array.</summary>
    public IList MakeList() =>
        (IList)Activator.CreateInstance(Type.IsArray ? typeof(List<>).MakeGenericType(item!) : Type)!;

    public static RecordForm FormOf(Type type) => Type.GetTypeCode(type) switch
    {
        TypeCode.Boolean => RecordForm.Flag,
        TypeCode.String => RecordForm.Text,
        >= TypeCode.SByte and <= TypeCode.Double => RecordForm.Number,
        TypeCode.Object when ItemOf(type) is { } item => FormOf(item) switch
        {
            RecordForm.None => RecordForm.None,
            _ when IsMap(type) => RecordForm.Map,
            RecordForm.List or RecordForm.Map or RecordForm.NestedList => RecordForm.NestedList,
            _ => RecordForm.List,
        },
        TypeCode.Object when IsRecord(type) => RecordForm.Record,
        _ => RecordForm.None,
    };

    /// <summary>Plain data only.</summary>
    static bool IsRecord(Type type) =>
        !type.IsAbstract && !type.IsPointer && type.Namespace != nameof(System)
        && !typeof(IEnumerable).IsAssignableFrom(type) && !type.IsDefined(typeof(AssetAttribute)) && !IsAlive(type);

    /// <summary>Callbacks, notices and the engine's other objects, which nobody expects in a text.</summary>
    public static bool IsAlive(Type type) => typeof(Delegate).IsAssignableFrom(type)
        || Line(type).Any(static level => !level.IsValueType && level.Assembly == typeof(RecordType).Assembly);

    static Type? ItemOf(Type type) =>
        type.IsSZArray ? type.GetElementType()
        : IsMap(type) ? type.GetGenericArguments()[1]
        : type.IsGenericType && type.GetGenericTypeDefinition() == typeof(List<>) ? type.GetGenericArguments()[0]
        : null;

    static bool IsMap(Type type) => type.IsGenericType && type.GetGenericTypeDefinition() == typeof(Dictionary<,>);

    /// <summary>The type itself and its base classes.</summary>
    public static IEnumerable<Type> Line(Type type)
    {
        for (var level = type; level != null; level = level.BaseType) yield return level;
    }
}
