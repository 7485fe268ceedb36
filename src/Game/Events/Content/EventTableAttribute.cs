namespace Game;

/// <summary>
/// A field that is filled from a table of the live events: a row, a list of them, or a list of packs, of which each visit brings one.
/// </summary>
/// <param name="name">The file in the event's folder. Packs have a number behind it.</param>
[AttributeUsage(AttributeTargets.Field)]
public sealed class EventTableAttribute(string name) : System.Attribute
{
    public string Name => name;

    /// <summary>Where other servers write it, and its columns there, as <see cref="WrittenEvents"/> explains. Who isn't written doesn't come from them.</summary>
    public string Written { get; init; } = "";
}
