using System.Globalization;

namespace Game;

/// <summary>One line of a design table: cell texts by column. A bad cell is a FormatException that names file, line and column.</summary>
public sealed class TableRow(string file, int line) : Dictionary<string, string>
{
    public string Text(string column) =>
        TryGetValue(column, out var cell) ? cell : throw Bad(column, "the column is missing");

    /// <summary>The text, or this one where the table has no such column.</summary>
    public string Text(string column, string missing) => TryGetValue(column, out var cell) ? cell : missing;

    public int Int(string column) =>
        int.TryParse(Text(column), NumberStyles.Integer, CultureInfo.InvariantCulture, out var number)
            ? number
            : throw Bad(column, $"\"{this[column]}\" is no whole number");

    public float Float(string column) =>
        float.TryParse(Text(column), NumberStyles.Float, CultureInfo.InvariantCulture, out var number) && float.IsFinite(number)
            ? number
            : throw Bad(column, $"\"{this[column]}\" is no number");

    public bool Bool(string column) =>
        bool.TryParse(Text(column), out var flag) ? flag : throw Bad(column, $"\"{this[column]}\" is neither true nor false");

    /// <summary>"1,2,3"; nothing at all for an empty cell.</summary>
    public int[] Ints(string column) => Array.ConvertAll(
        Text(column).Split(',', StringSplitOptions.RemoveEmptyEntries),
        text => int.TryParse(text, NumberStyles.Integer, CultureInfo.InvariantCulture, out var number)
            ? number
            : throw Bad(column, $"\"{text}\" is no whole number"));

    /// <summary>"from~to"</summary>
    public Vector2Int Range(string column) => Read(column, TableFields.Pair);

    /// <summary>Six hex digits.</summary>
    public Colour Colour(string column) =>
        Text(column) is { Length: 6 } text && int.TryParse(text, NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture, out var hex)
            ? Engine.Colour.Of(hex)
            : throw Bad(column, $"\"{this[column]}\" is no colour");

    /// <summary>A cell in a small form of its own.</summary>
    public T Read<T>(string column, Func<string, T> read)
    {
        var cell = Text(column);
        try
        {
            return read(cell);
        }
        catch (Exception error) when (error is FormatException or ArgumentException or OverflowException or IndexOutOfRangeException)
        {
            throw Bad(column, $"\"{cell}\" can't be read: {error.Message}");
        }
    }

    public T Enum<T>(string column) where T : struct, Enum => (T)Enum(column, typeof(T));

    internal object Enum(string column, Type type) =>
        System.Enum.TryParse(type, Text(column), out var member) && System.Enum.IsDefined(type, member)
            ? member
            : throw Bad(column, $"\"{this[column]}\" is no {type.Name}");

    /// <summary>The number, or this one where the table has no such column or leaves the cell empty.</summary>
    public float Float(string column, float missing) => IsEmpty(column) ? missing : Float(column);

    public int Int(string column, int missing) => IsEmpty(column) ? missing : Int(column);

    /// <summary>A whole record, its fields filled from the columns of their names.</summary>
    public T Record<T>() where T : new()
    {
        var record = new T();
        Fill(record);
        return record;
    }

    public void Fill(object record) => TableFields.Fill(record, this);

    public FormatException Bad(string column, string why) => new($"{file}, line {line}, column {column}: {why}");

    bool IsEmpty(string column) => !TryGetValue(column, out var cell) || cell == "";
}
