using System.Reflection;

namespace Engine;

/// <summary>
/// The fields that copies and texts keep:
/// public ones and those marked as stored, the base class first, in declared order.
/// </summary>
static class CopiedFields
{
    const BindingFlags Own = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    public static FieldInfo[] Of(Type type) => Shared.Get(type, static t => Find((Type)t));

    static FieldInfo[] Find(Type type)
    {
        var fields = new List<FieldInfo>();
        for (var level = type; level != null && level != typeof(object) && level != typeof(Component); level = level.BaseType)
            fields.InsertRange(0, level.GetFields(Own).Where(f => f.IsPublic || f.IsDefined(typeof(StoredAttribute)))
                .OrderBy(f => f.MetadataToken));
        return [.. fields];
    }
}
