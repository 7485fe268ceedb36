namespace Game;

/// <summary>Small values that tables and map texts write as text.</summary>
public static partial class UtilityGame
{
    public static string[] ReadLineContent(string text) => text.Split('\n');

    public static string[] ReadValInContent(string line) => line.Trim().Split(',');

    /// <summary>5~10 is a range, 5 the range from 5 to 5.</summary>
    public static Vector2 ReadValRandom(string field)
    {
        var (low, high) = Pair(field, '~');
        return new(low, high ?? low);
    }

    /// <summary>A missing second number is 0.</summary>
    public static Vector2 ReadValVector2(string field, char separator)
    {
        var (x, y) = Pair(field, separator);
        return new(x, y ?? 0);
    }

    /// <summary>What can't be read is logged and gives (0, 0).</summary>
    public static Vector2Int ReadVector2Int(string field, char separator)
    {
        try
        {
            var fields = new TextFields(field.Trim(), separator);
            return new(fields.Number(), fields.Number());
        }
        catch (Exception error) when (error is FormatException or OverflowException)
        {
            Log.Error(error.Message);
            return default;
        }
    }

    /// <summary>The second number counts only when there are exactly two.</summary>
    static (float, float?) Pair(string field, char separator)
    {
        var fields = new TextFields(field.Trim(), separator);
        return (fields.Real(), fields.Count == 2 ? fields.Real() : null);
    }
}
