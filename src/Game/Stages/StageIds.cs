using System.Collections.Immutable;

namespace Game;

/// <summary>A stage as one number: difficulty - 1, map + 1 and stage + 1 in pairs of digits. The first stage is 10101.</summary>
public static partial class UtilityGame
{
    public static int GetStageId(TypeLevelMap typeMap, int map, int stage) =>
        ((int)typeMap - 1) * 10_000 + (map + 1) * 100 + stage + 1;

    /// <summary>For the table of limited offers, whose numbers begin with difficulty + 1.</summary>
    public static void ParseStageId(int id, out TypeLevelMap typeMap, out int map, out int stage) =>
        (typeMap, map, stage) = ((TypeLevelMap)(id / 10_000 - 1), id % 10_000 / 100 - 1, id % 100 - 1);

    /// <summary>The row of the difficulty table.</summary>
    public static int GetTypeMapId(TypeLevelMap typeMap) => (int)GetTypeLevelMap((int)typeMap) - 1;

    public static TypeLevelMap GetTypeLevelMap(int typeMap) => Difficulty.Of((TypeLevelMap)typeMap)?.Id ?? TypeLevelMap.Normal;

    /// <summary>By its name in design tables.</summary>
    public static TypeLevelMap GetTypeLevelMap(string name) =>
        Difficulty.All.FirstOrDefault(difficulty => difficulty.Name == name)?.Id ?? TypeLevelMap.None;

    public static string GetLocalizeTypeLevelMap(TypeLevelMap typeMap) => Difficulty.Of(typeMap)?.Title() ?? "";

    public static readonly ImmutableArray<TypeLevelMap> listTypeMap = [.. Difficulty.All.Select(static difficulty => difficulty.Id)];
}
