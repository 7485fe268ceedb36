using System.Collections.Immutable;
using static Game.UtilityGame;

namespace Game;

/// <summary>A difficulty that the campaign offers, and all that follows from there being one.</summary>
/// <param name="Star">The picture of a star won so hard.</param>
public sealed record Difficulty(TypeLevelMap Id, Func<string> Title, string Star)
{
    /// <summary>The easiest first. How much stronger monsters are is in `src/Balance/Difficulties.cs`.</summary>
    public static readonly ImmutableArray<Difficulty> All =
    [
        new(TypeLevelMap.Normal, static () => StageLevelNormal, "star0"),
        new(TypeLevelMap.Hard, static () => StageLevelHard, "star1"),
        new(TypeLevelMap.Extreme, static () => StageLevelExtreme, "star3"),
        new(TypeLevelMap.Nightmare, static () => StageLevelNightmare, "star4"),
        new(TypeLevelMap.Hell, static () => StageLevelHell, "star5"),
    ];

    /// <summary>In design tables, and at the end of keys.</summary>
    public string Name { get; } = $"{Id}".ToLowerInvariant();

    /// <summary>Nothing for what the campaign doesn't offer.</summary>
    public static Difficulty? Of(TypeLevelMap id)
    {
        foreach (var difficulty in All)
            if (difficulty.Id == id) return difficulty;
        return null;
    }
}
