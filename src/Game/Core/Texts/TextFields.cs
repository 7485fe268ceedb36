using System.Globalization;

namespace Game;

/// <summary>
/// Reads the fields of a small text such as Resources:Gold:500, one after the other.
/// What isn't there or doesn't fit throws a `FormatException`, an unknown name an `ArgumentException`.
/// </summary>
public struct TextFields(string text, char separator = ':')
{
    readonly string[] fields = text.Split(separator);
    int next;

    public readonly int Count => fields.Length;
    public readonly bool More => next < fields.Length;

    public string Text() => More ? fields[next++] : throw new FormatException($"\"{text}\" has too few fields.");

    public int Number() => int.Parse(Text(), CultureInfo.InvariantCulture);

    public float Real() => float.Parse(Text(), CultureInfo.InvariantCulture);

    public T Name<T>() where T : struct, Enum => Enum.Parse<T>(Text());

    /// <summary>A number, or the name that stands for it.</summary>
    public int NumberOrName<T>() where T : struct, Enum
    {
        var field = Text();
        return int.TryParse(field, CultureInfo.InvariantCulture, out var number) ? number : Convert.ToInt32(Enum.Parse<T>(field));
    }
}
