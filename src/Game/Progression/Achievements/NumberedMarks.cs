using System.Collections.Immutable;

namespace Game;

/// <summary>Up to version 1.0.0 saves marked a claimed achievement by its row in the table. This is the order of those rows.</summary>
static class NumberedMarks
{
    static readonly ImmutableArray<(string Name, int Steps)> Kinds =
    [
        ("knight", 10), ("perfectionism", 15), ("monster_hunter", 4), ("combative", 5), ("generous_man", 5),
        ("bloodthirsty", 5), ("fear_of_death", 5), ("immortal", 5), ("artificer", 5), ("perfect_armed", 5), ("combat_expert", 5),
        ("cavalryman_is_nothing", 5), ("obnoxious_insect", 5), ("stop_fall_on_ice", 5), ("cant_be_blowed_by_wind", 5),
        ("dragon_slayer", 5), ("insect_again", 5), ("become_a_god", 1), ("battle_time", 8), ("road_to_glory", 5), ("rebirth", 5),
    ];

    static readonly ImmutableArray<string> Steps =
        ["_i", "_ii", "_iii", "_iv", "_v", "_vi", "_vii", "_viii", "_ix", "_x", "_xi", "_xii", "_xiii", "_xiv", "_xv"];

    static IEnumerable<string> Names =>
        Kinds.SelectMany(kind => kind.Steps == 1 ? [""] : Steps.Take(kind.Steps), (kind, step) => $"achievement_{kind.Name}{step}");

    /// <summary>Runs at every load, as the save may be an old copy.</summary>
    public static void Rename(UserAchievementData marks)
    {
        string[] names = [.. Names];
        foreach (var place in marks.achievementClaimed)
            if ((uint)place < (uint)names.Length) marks.Claim(names[place]);
        marks.achievementClaimed.Clear();
    }
}
