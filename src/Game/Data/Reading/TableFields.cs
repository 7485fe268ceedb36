/*
 * Fills a record's fields by reflection from the cells of a table row. Fill takes the type's list
 * of fillers from Shared, where Of builds it by pairing each field that has a column with a
 * Reader, then sets the fields one by one. A bad cell therefore throws with the fields before it
 * already set.
 */
using System.Reflection;

namespace Game;

/// <summary>The column of a field whose name differs, or of a private one.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class ColumnAttribute(string name) : System.Attribute
{
    public string Name => name;
}

/// <summary>Fills the fields of a record from a row. What to read for a type is found out once.</summary>
static class TableFields
{
    readonly record struct Filler(FieldInfo Field, Func<TableRow, object> Read);

    public static void Fill(object record, TableRow row)
    {
        foreach (var (field, read) in Shared.Get(record.GetType(), static type => Of((Type)type)))
            field.SetValue(record, read(row));
    }

    static Filler[] Of(Type type)
    {
        // DeclaredOnly keeps inherited fields from turning up twice, as the loop visits every base
        // type itself; it has to, because reflection on a derived type leaves out the private
        // fields of its bases.
        const BindingFlags own = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;
        var fillers = new List<Filler>();
        for (var level = type; level != null; level = level.BaseType)
            foreach (var field in level.GetFields(own))
                if ((field.GetCustomAttribute<ColumnAttribute>()?.Name ?? (field.IsPublic ? field.Name : null)) is { } column)
                    fillers.Add(new(field, Reader(column, field.FieldType)));
        return [.. fillers];
    }

    /// <summary>
    /// A field type without a case throws while the list is built, before a cell is read, and
    /// CSVReader.ReadRows doesn't catch that exception.
    /// </summary>
    static Func<TableRow, object> Reader(string column, Type type) => type switch
    {
        _ when type == typeof(string) => row => row.Text(column),
        _ when type == typeof(int) => row => row.Int(column),
        _ when type == typeof(float) => row => row.Float(column),
        _ when type == typeof(bool) => row => row.Bool(column),
        _ when type == typeof(int[]) => row => row.Ints(column),
        _ when type == typeof(Vector2Int) => row => row.Read(column, Pair),
        _ when type == typeof(Vector2) => row => row.Read(column, UtilityGame.ReadValRandom),
        _ when type == typeof(Colour) => row => row.Colour(column),
        { IsEnum: true } => row => row.Enum(column, type),
        _ => throw new NotSupportedException($"No column fills a {type.Name} ({column})."),
    };

    internal static Vector2Int Pair(string cell)
    {
        var numbers = new TextFields(cell, '~');
        // Arguments run left to right, so "3~7" gives x 3 and y 7.
        return new(numbers.Number(), numbers.Number());
    }
}
