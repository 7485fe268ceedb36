namespace Balance;

/// <summary>The stages of the three raids: who comes, for whom it is, and what it brings.</summary>
static class Raids
{
    const int Seconds = 120, ThreeStars = 70, TwoStars = 40;

    /// <summary>The worth of so many stages of the campaign, and this share of a hero's next level.</summary>
    const double Gold = 300 * 5, Experience = 0.5;

    /// <summary>What a video adds to it.</summary>
    const double ForVideo = 0.5;

    const int FirstMaterial = 6, Materials = 4, FirstLight = 10, Lights = 3;

    /// <summary>All kinds of the land may come.</summary>
    const int LateStage = 10;

    /// <summary>The land of each, and its tune.</summary>
    static readonly IReadOnlyList<(int Land, string Tune)> All = [(1, "Music/DuskRoadRaid"), (3, "Music/SourFenRaid"), (5, "Music/NightCitadelRaid")];

    /// <summary>The hero's level, and that of the monsters. Theirs ends at a hundred: after that they come harder.</summary>
    static readonly IReadOnlyList<(int Hero, int Monsters, TypeLevelMap Difficulty)> Stages =
    [
        (16, 12, TypeLevelMap.Normal), (20, 16, TypeLevelMap.Normal), (26, 21, TypeLevelMap.Normal), (34, 28, TypeLevelMap.Normal), (45, 37, TypeLevelMap.Normal),
        (60, 49, TypeLevelMap.Normal), (80, 66, TypeLevelMap.Normal), (110, 92, TypeLevelMap.Normal), (150, 77, TypeLevelMap.Hard), (200, 90, TypeLevelMap.Hard),
    ];

    static readonly IReadOnlyList<Plan> Plans = [new(". .. .s", "3~5", 1, 1), new(". .. .e", "3~5", 1, 1)];

    public static void Write(string folder)
    {
        for (var raid = 0; raid < All.Count; raid++)
            for (var stage = 0; stage < Stages.Count; stage++)
                Spawns.Write($"{folder}/Spawns/Raid{raid + 1}/Stage{stage + 1}.csv", Lands.At(All[raid].Land), Plans[stage % Plans.Count], LateStage + stage, Stages[stage].Monsters);
        Table.Write($"{folder}/Mode Raid/BonusRaid.csv", "id,timeOfLevel,time3Stars,time2Stars,typeMap,idMap,idStage,sound,levelRequier,battlePoint,reward,ads_reward",
            Enumerable.Range(0, All.Count).SelectMany(raid => Enumerable.Range(0, Stages.Count).Select(stage => Row(raid, stage))));
    }

    static string Row(int raid, int stage)
    {
        var (hero, _, difficulty) = Stages[stage];
        var power = Table.Text(Table.Round(Heroes.PowerAt(hero - 1), digits: 2));
        var (reward, more) = raid switch
        {
            0 => Sum("Gold", Gold * Growth.At(hero)),
            1 => Sum("EXP", Experience * Heroes.NeededExperience(hero)),
            _ => Finds(stage),
        };
        return string.Join(',', raid, Seconds, ThreeStars, TwoStars, difficulty, All[raid].Land, stage, All[raid].Tune, hero, power, reward, more);
    }

    static (string Reward, string ForVideo) Sum(string currency, double amount) => (Item(currency, amount), Item(currency, amount * ForVideo));

    static string Item(string currency, double amount) => $"Resources:{currency}:{Table.Text(Table.Round(amount, digits: 2))}";

    /// <summary>Materials of all lands, a light, and pieces of a jewel of some rarity.</summary>
    static (string Reward, string ForVideo) Finds(int stage)
    {
        var light = FirstLight + stage * Lights / Stages.Count;
        return ($"Materials:{FirstMaterial + stage % Materials}:{4 + stage}~Materials:{light}:2~FragmentRarityAccessory:{stage / 2}:3", $"Materials:{light}:1");
    }
}
