namespace Game;

/// <summary>What lands, stages and raids are called.</summary>
public static class StageNames
{
    public const string MissedStar = "star2";

    public static string Land(int map) => Localize.Text("map_name_" + map);
    public static string Raid(int raid) => Localize.Text("raid_name_" + raid);

    /// <summary>As it stands on the lamps: the first of land 2 is 2-1.</summary>
    public static string Number(int map, int stage) => $"{map + 1}-{stage + 1}";

    /// <summary>By which players speak of it.</summary>
    public static string Stage(int map, int stage) => Localize.Text("stage_name_" + Number(map, stage));

    /// <summary>With its difficulty.</summary>
    public static string Full(TypeLevelMap difficulty, int map, int stage) =>
        Localize.Text("stage_drop", map + 1, stage + 1, UtilityGame.GetLocalizeTypeLevelMap(difficulty));

    /// <summary>A land has one for the first stages, and one for those near its thief.</summary>
    public static string Description(int map, bool late) => Localize.Text($"stage_description_map_{map}_group_{(late ? 1 : 0)}");

    /// <summary>The picture of a star won so hard.</summary>
    public static string StarOf(TypeLevelMap typeMap) => (Difficulty.Of(typeMap) ?? Difficulty.All[0]).Star;
}
