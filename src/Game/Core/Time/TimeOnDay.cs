namespace Game;

/// <summary>A time of day, written as 20:00:00.</summary>
public struct TimeOnDay
{
    public int hours, minutes, second;

    /// <exception cref="FormatException">The text doesn't begin with three whole numbers.</exception>
    public TimeOnDay(string text)
    {
        var fields = new TextFields(text);
        (hours, minutes, second) = (fields.Number(), fields.Number(), fields.Number());
    }

    public readonly TimeSpan GetTime() => new(hours, minutes, second);

    public override readonly string ToString() => $"{hours:00}:{minutes:00}:{second:00}";
}
