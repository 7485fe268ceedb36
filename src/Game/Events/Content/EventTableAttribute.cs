namespace Game;

/// <summary>
/// Fills a field from a table of the live events: a row, a list of rows, or a list of packs. Each visit of the event brings one of its packs.
/// </summary>
/// <param name="name">The name of the file. Packs add their number to it.</param>
[AttributeUsage(AttributeTargets.Field)]
public sealed class EventTableAttribute(string name) : System.Attribute
{
    public string Name => name;

    /// <summary>Where older servers write this table, and how its columns are named there: see <see cref="WrittenEvents"/>. Empty when they don't have it.</summary>
    public string Written { get; init; } = "";
}
