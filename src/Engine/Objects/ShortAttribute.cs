namespace Engine;

/// <summary>
/// The names that a record has in the short text that travels to other computers, where each letter counts: "d=Day y=Year".
/// Properties may travel, too. A record without this travels whole, with its long names.
/// </summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class ShortAttribute(string names) : Attribute
{
    public IEnumerable<(string Short, string Member)> Names =>
        names.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries).Select(static name => name.Split('=')).Select(static pair => (pair[0], pair[1]));

    /// <summary>The fields that stay at home.</summary>
    public string Stay { get; init; } = "";
}
