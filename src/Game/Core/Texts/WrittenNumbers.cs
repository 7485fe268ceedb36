using System.Globalization;

namespace Game;

public static partial class UtilityGame
{
    const int FirstShortened = 10_000;

    /// <summary>Fills {0}, {1} … of a text for players. One that doesn't fit its values becomes "Error Content!".</summary>
    public static string Format(string? format, params ReadOnlySpan<object?> values)
    {
        try
        {
            return string.Format(Writing.Culture, format!, values);
        }
        catch (Exception error) when (error is FormatException or ArgumentNullException)
        {
            return "Error Content!";
        }
    }

    /// <summary>An amount in short: 12399 is 12.3K. Cut down, never rounded up.</summary>
    public static string ConvertKMT<T>(T amount) where T : INumber<T>
    {
        var number = double.CreateSaturating(amount);
        if (number < FirstShortened) return amount.ToString(null, CultureInfo.InvariantCulture);
        var (unit, letter) = number switch
        {
            >= 1e12 => (1e12, "T"),
            >= 1e9 => (1e9, "B"),
            >= 1e6 => (1e6, "M"),
            _ => (1e3, "K"),
        };
        return Format("{0:0.#}{1}", Math.Truncate(number / (unit / 10)) / 10, letter);
    }

    /// <summary>Whole numbers that sort like versions: 1.12.3 is 11203.</summary>
    public static int ConvertVersionToNumber(string version)
    {
        var fields = new TextFields(version, '.');
        return fields.Number() * 10_000 + fields.Number() * 100 + fields.Number();
    }
}
