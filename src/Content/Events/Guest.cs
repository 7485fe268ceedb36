namespace Content;

/// <summary>The host of a live event, in the lamp of his tab and at his stall.</summary>
/// <param name="Thing">The picture of each of his steps; "" when he has none.</param>
public sealed record Guest(StallKeeper Host, string Thing)
{
    const string Monster = "monster_";

    /// <summary>His picture in the bestiary.</summary>
    public string Head { get; init; } = Host.Name.StartsWith(Monster, StringComparison.Ordinal) ? Host.Name[Monster.Length..] : "";

    /// <summary>The land where he lives: each has eight monsters. 0 for hosts who aren't in the bestiary.</summary>
    public int Land => int.TryParse(Head, out var number) ? number / 8 + 1 : 0;
}
