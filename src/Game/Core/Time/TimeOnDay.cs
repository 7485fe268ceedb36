using System.Globalization;

namespace Game;

/// A time of day, written as 20:00:00.
public struct TimeOnDay
{
    public int hours, minutes, second;

    /// <exception cref="FormatException">The text doesn't begin with three whole numbers.</exception>
    public TimeOnDay(string text)
    {
        var parts = text.Split(':');
        if (parts.Length < 3) throw new FormatException($"\"{text}\" is no time of day.");
        (hours, minutes, second) = (Number(parts[0]), Number(parts[1]), Number(parts[2]));
    }

    public readonly TimeSpan GetTime() => new(hours, minutes, second);

    public override readonly string ToString() => $"{hours:00}:{minutes:00}:{second:00}";

    static int Number(string part) => int.Parse(part, CultureInfo.InvariantCulture);
}
