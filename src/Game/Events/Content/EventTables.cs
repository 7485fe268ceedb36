/*
 * Fills an object's public fields from text tables by reflection, so a new table needs only a
 * marked field. Load takes each marked field, and the first Read decides from the field's type
 * whether to read numbered packs, a group of tables with a shared name, or one text. The second
 * Read turns a single text into a list, one row or a table that loads itself, with Rows building
 * the row objects. Of walks the same fields without reading anything, and WrittenEvents uses it to
 * learn which tables to write.
 */
using System.Collections;
using System.Reflection;

namespace Game;

/// <summary>Fills the fields that are marked with <see cref="EventTableAttribute"/>.</summary>
public static class EventTables
{
    public static void Load(object content, TableTexts texts) => Load(content, texts, "");

    /// <param name="before">The first part of the name, for tables that belong together.</param>
    static void Load(object content, TableTexts texts, string before)
    {
        // The name grows on the way down: a group marked "A" with a field marked "B" inside reads
        // the table "AB". Of joins names in the same way, and both must agree.
        foreach (var (field, table) in In(content.GetType())) field.SetValue(content, Read(field.FieldType, before + table.Name, texts));
    }

    /// <summary>All tables that a class is filled from.</summary>
    public static IEnumerable<(string Name, bool HasPacks, string Written)> Of(Type content) =>
        In(content).SelectMany(static part => In(part.Field.FieldType).Any()
            ? Of(part.Field.FieldType).Select(inner => (part.Table.Name + inner.Name, inner.HasPacks, $"{part.Table.Written}/{inner.Written}"))
            : [(part.Table.Name, HasPacks(part.Field.FieldType), part.Table.Written)]);

    /// <summary>
    /// GetFields finds public fields only, so a marked private field would stay unfilled without
    /// any error.
    /// </summary>
    static IEnumerable<(FieldInfo Field, EventTableAttribute Table)> In(Type content) =>
        from field in content.GetFields()
        let table = field.GetCustomAttribute<EventTableAttribute>()
        where table != null
        select (field, table);

    /// <summary>The field is a list of lists, or a list of tables.</summary>
    static bool HasPacks(Type field) => ItemOf(field) is { } item && (ItemOf(item) != null || item.IsAssignableTo(typeof(ITable)));

    /// <summary>
    /// Only List&lt;&gt; itself counts. Arrays and classes derived from a list give null and are
    /// read as a single row or table.
    /// </summary>
    static Type? ItemOf(Type type) => type.IsGenericType && type.GetGenericTypeDefinition() == typeof(List<>) ? type.GenericTypeArguments[0] : null;

    static object? Read(Type type, string name, TableTexts texts)
    {
        // Packs go first, since a list has no marked fields and would otherwise be read from one
        // text.
        if (HasPacks(type)) return List(type, texts.Numbered(name).Select(text => Read(ItemOf(type)!, text)));
        if (!In(type).Any()) return Read(type, texts[name]);
        var several = Activator.CreateInstance(type)!;
        Load(several, texts, name);
        return several;
    }

    static object? Read(Type type, TextAsset text)
    {
        if (ItemOf(type) is { } item) return List(type, Rows(item, text));
        // A table without rows leaves null in a field for a single row.
        if (!type.IsAssignableTo(typeof(ITable))) return Rows(type, text).FirstOrDefault();
        var table = (ITable)Activator.CreateInstance(type)!;
        // The table gets this one text whatever name it asks for, so a table within a pack needn't
        // know its number.
        table.Load(new(_ => text, text.Name));
        return table;
    }

    static IList List(Type type, IEnumerable<object?> items)
    {
        // The list is made with the field's exact type, because SetValue refuses a List<object>
        // for a List<T>.
        var list = (IList)Activator.CreateInstance(type)!;
        foreach (var item in items) list.Add(item);
        return list;
    }

    /// <summary>Reads the rows. A row whose constructor asks for the row before gets it.</summary>
    static List<object> Rows(Type type, TextAsset text)
    {
        // Stays null for the first row, so a constructor that takes the row before must accept
        // null. When a constructor throws, the last good row is kept here.
        object? before = null;
        // If a class has both constructors, the one with the row alone wins.
        var (alone, follower) = (type.GetConstructor([typeof(TableRow)]), type.GetConstructor([typeof(TableRow), type]));
        if (alone == null && follower == null) throw new MissingMethodException(type.Name, $"{type.Name}({nameof(TableRow)})");
        return CSVReader.ReadRows(text, row => before = alone != null ? Make(alone, row) : Make(follower!, row, before));
    }

    /// <summary>
    /// Without this flag an error from a constructor, such as row.Bad, would arrive wrapped in a
    /// TargetInvocationException and hide its message.
    /// </summary>
    static object Make(ConstructorInfo row, params object?[] from) => row.Invoke(BindingFlags.DoNotWrapExceptions, null, from, null);
}
