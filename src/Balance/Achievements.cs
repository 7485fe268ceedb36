namespace Balance;

/// <summary>All achievements of a kind.</summary>
/// <param name="Name">The middle part of its text keys, between "achievement_" and the number.</param>
sealed record Achievement(string Kind, string Name, params int[] Steps)
{
    /// <summary>The text key of its name. Achievements for whole lands have that of the land.</summary>
    public string Title { get; init; } = $"achievement_name_{Name}";
    public bool HasBar { get; init; } = true;
    public bool MoreIsBetter { get; init; } = true;
}

static class Achievements
{
    static readonly int[] Gear = [10, 25, 50, 100, 200];

    static readonly IReadOnlyList<Achievement> All =
    [
        new("Level", "knight", 10, 20, 30, 45, 60, 80, 100, 150, 250, 400),
        new("Perfectionism", "perfectionism", 20, 45, 90, 135, 180, 225, 270, 360, 450, 540, 675, 810, 945, 1100, 1350),
        new("MonsterHunter", "monster_hunter", 8, 16, 32, 48),
        new("Combative", "combative", 150, 1000, 5000, 15000, 32000),
        new("GenerousMan", "generous_man", 100, 500, 1500, 4000, 10000),
        new("Bloodthirsty", "bloodthirsty", Gear),
        new("FearOfDeath", "fear_of_death", Gear),
        new("Immortal", "immortal", Gear),
        new("Artificer", "artificer", Gear),
        new("PerfectArmed", "perfect_armed", Gear),
        new("CombatExpert", "combat_expert", 10, 100, 400, 1000, 3000),
        LastLamp(0, "CavalrymanIsNothing", "cavalryman_is_nothing"),
        LastLamp(1, "ObnoxiousInsect", "obnoxious_insect"),
        LastLamp(2, "StopFallOnIce", "stop_fall_on_ice"),
        LastLamp(3, "CantBeBlowedByWind", "cant_be_blowed_by_wind"),
        LastLamp(4, "DragonSlayer", "dragon_slayer"),
        LastLamp(5, "InsectAgain", "insect_again"),
        new("BecomeAGod", "become_a_god", 1) { HasBar = false },
        new("BattleTime", "battle_time", 5, 25, 75, 150, 300, 600, 1000, 2000),
        new("RoadToGlory", "road_to_glory", 150, 100, 50, 10, 1) { HasBar = false, MoreIsBetter = false },
        new("Rebirth", "rebirth", 1, 2, 3, 4, 5),
    ];

    static readonly string[] Numbers = ["i", "ii", "iii", "iv", "v", "vi", "vii", "viii", "ix", "x", "xi", "xii", "xiii", "xiv", "xv"];

    /// <summary>The gems for each step. Later ones pay as much as the last of these.</summary>
    static readonly int[] Gems = [5, 10, 15, 20, 30];

    /// <summary>The gems for having done everything.</summary>
    const int GemsForAll = 100;

    /// <summary>The achievement for a land's last stage, on each difficulty.</summary>
    static Achievement LastLamp(int land, string kind, string name) =>
        new(kind, name, 1, 1, 1, 1, 1) { Title = $"map_name_{land}", HasBar = false };

    /// <summary>The last column is its name at a games service that knows it.</summary>
    public static void Write(string folder) => Table.Write($"{folder}/Data/AchieventmentData.csv",
        "id,idString,name,localize,type,total_steps,reward_value,reward,is_incremental,is_compare_greater,server_key",
        All.SelectMany(Rows).Select((row, id) => $"{id},{row}"));

    static IEnumerable<string> Rows(Achievement kind) => kind.Steps.Select((step, i) =>
    {
        var single = kind.Steps.Length == 1;
        var gems = single ? GemsForAll : Gems[Math.Min(i, Gems.Length - 1)];
        var key = $"achievement_{kind.Name}" + (single ? "" : $"_{Numbers[i]}");
        return string.Join(',',
            key, kind.Kind, kind.Title, kind.Kind, step, gems, $"Resources:Soul:{gems}", kind.HasBar, kind.MoreIsBetter, "");
    });
}
