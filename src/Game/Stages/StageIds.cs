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

    public static TypeLevelMap GetTypeLevelMap(int typeMap) =>
        typeMap is > (int)TypeLevelMap.Normal and <= (int)TypeLevelMap.Hell ? (TypeLevelMap)typeMap : TypeLevelMap.Normal;

    /// <summary>By its name in design tables.</summary>
    public static TypeLevelMap GetTypeLevelMap(string name) => name switch
    {
        "normal" => TypeLevelMap.Normal,
        "hard" => TypeLevelMap.Hard,
        "extreme" => TypeLevelMap.Extreme,
        "nightmare" => TypeLevelMap.Nightmare,
        "hell" => TypeLevelMap.Hell,
        _ => TypeLevelMap.None,
    };

    public static string GetLocalizeTypeLevelMap(TypeLevelMap typeMap) => typeMap switch
    {
        TypeLevelMap.Normal => StageLevelNormal,
        TypeLevelMap.Hard => StageLevelHard,
        TypeLevelMap.Extreme => StageLevelExtreme,
        TypeLevelMap.Nightmare => StageLevelNightmare,
        TypeLevelMap.Hell => StageLevelHell,
        _ => "",
    };
}
