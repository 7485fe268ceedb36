namespace Content;

/// <summary>A guest, in the lamp by which he is chosen and at his stall.</summary>
/// <param name="Thing">What stands there for each of his steps; "" when he has none.</param>
public sealed record Guest(StallKeeper Host, string Thing)
{
    const string Monster = "monster_";

    /// <summary>In the bestiary.</summary>
    public string Head { get; init; } = Host.Name.StartsWith(Monster, StringComparison.Ordinal) ? Host.Name[Monster.Length..] : "";

    /// <summary>Where he is at home. Each land has eight; who is on no list stays where the player is.</summary>
    public int Land => int.TryParse(Head, out var number) ? number / 8 + 1 : 0;
}
