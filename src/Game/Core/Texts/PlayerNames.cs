namespace Game;

public static partial class UtilityGame
{
    internal const int ShortestName = 4, LongestName = 15;

    /// <summary>What a player may be called in the arena.</summary>
    public static bool IsNameValid(string name) =>
        name.Length is >= ShortestName and <= LongestName && !name.AsSpan().ContainsAnyExcept(Names.Letters);
}
