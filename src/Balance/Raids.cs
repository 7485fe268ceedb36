namespace Balance;

/// <summary>A raid. Its stages take turns with its roads, and its monsters have letters of their own.</summary>
/// <param name="Land">The land where it is, and which its music comes from.</param>
/// <param name="Levels">The levels of its monsters, compared with the first raid. Masters and guards strike harder than thieves of their level.</param>
/// <param name="Cast">The monsters by letter. When there are several, each stage has the next one.</param>
/// <param name="Seconds">The time for the whole raid, and how much must be left for three and for two stars. Later stages have a little more.</param>
sealed record Raid(int Land, string Tune, (int All, int ThreeStars, int TwoStars) Seconds, double Levels, Dictionary<char, int[]> Cast, params Road[] Roads);

/// <summary>The stages of the three raids: their monsters, the level they need, and their prizes.</summary>
static class Raids
{
    public const int PackRat = 48, UncleParry = 49, SulkingChest = 50;

    /// <summary>A raid pays so much gold for each level that it asks for. With what its monsters leave that is about a lamp or two.</summary>
    const double Worth = 25;

    /// <summary>Another pays this share of a hero's next level, divided by his own, and within these bounds: later a level takes more and more lamps.</summary>
    const double Experience = 25, LeastShare = 0.2, MostShare = 0.65;

    /// <summary>From this hero level on the campaign pays more and more, and raids keep pace.</summary>
    const double LateFrom = 45;

    /// <summary>How much more a video adds to the prize.</summary>
    const double ForVideo = 0.5;

    /// <summary>Each stage brings rarer finds than the last, up to this one. Then it brings more of them.</summary>
    const int Rarest = 9;

    const int FirstMaterial = 6, Materials = 4, FirstLight = 10, Lights = 3;

    const string Gold = "thief_lantern 5 19 30 43 54 67; gold_cart 10 35.5 61; sacks 14 27 40 51 65; gold_heap 7.4 16.6 32.4 45.5 57.5 69; "
        + "coins 4 9 14 19 24 29 34 39 44 49 54 59 64 69";

    static readonly IReadOnlyList<Raid> All =
    [
        // Thieves carry their gold out of the mine.
        new(3, "Music/GoldRaid", (120, 55, 45), 1, new() { ['r'] = [PackRat], ['e'] = [28, 24, 25] },
            new("Out of the mine", "rrrrr2/rrerr1 rrrrrr3/rReer2/rrrrr1 rrrrrrr4/rrRrr3/Reerr0", ">=>", Dark: Road.Unlit, Things: "mine_gate 12 59; " + Gold),
            new("Home with the loot", "rrerr2/rrrrr1 rrrrrr3/rRrrr2/reeer1 rrrrrrr4/rRerr3/erRrr0", "<=<", Dark: Road.Unlit, Things: "kegs 7.4 31 56; " + Gold)),
        // One master after another. The oldest comes last.
        new(4, "Music/LessonRaid", (120, 60, 40), 0.78, new()
        {
            ['a'] = [0, 8, 16, 24, 32], ['b'] = [1, 25, 33], ['c'] = [9, 40, 27], ['d'] = [33, 1, 25], ['p'] = [UncleParry],
        }, new Road("The master comes last", "A0/B0 C0/D0 ab0/P", ">>=", Dark: Road.Unlit,
            Things: "school_banner 4.5 19 28.5 43 52.5 67; straw_man 7.5 32 46; weapon_rack 15.5 39.5 63; blackboard 11.5 35.6 56; chalk_ring 12 36 60")),
        // The guards of the treasury, and chests that are monsters.
        new(5, "Music/TreasureRaid", (120, 60, 40), 0.78, new() { ['c'] = [SulkingChest], ['g'] = [40], ['h'] = [41], ['y'] = [42, 43], ['f'] = [44, 45] },
            new Road("Nothing may be touched", "cgh1/gyg0 ccgh2/fgg1 ccgyh2/gfg0", Dark: Road.Unlit, Traps: "2",
                Things: "runner 12 36 60; crown_dome 8 16 32 40 56 64; velvet_rope 12 36 60; vase 19 29 43 53 67; no_hands 5.4 21.4 45.4")),
    ];

    /// <summary>The level that the hero needs, and those of the monsters. Beyond level 100 the difficulty rises instead.</summary>
    static readonly IReadOnlyList<(int Hero, int Monsters, TypeLevelMap Difficulty)> Stages =
    [
        (7, 11, TypeLevelMap.Normal), (16, 20, TypeLevelMap.Normal), (26, 29, TypeLevelMap.Normal), (34, 41, TypeLevelMap.Normal), (45, 52, TypeLevelMap.Normal),
        (60, 78, TypeLevelMap.Normal), (80, 16, TypeLevelMap.Hard), (110, 20, TypeLevelMap.Extreme), (150, 28, TypeLevelMap.Extreme), (200, 34, TypeLevelMap.Nightmare),
        (320, 46, TypeLevelMap.Hell),
    ];

    /// <summary>The land of the first raid in which this monster comes.</summary>
    public static int? LandOf(int monster) => All.FirstOrDefault(raid => raid.Cast.Values.Any(ids => ids.Contains(monster)))?.Land;

    public static void Write(string folder)
    {
        for (var raid = 0; raid < All.Count; raid++)
        {
            for (var stage = 0; stage < Stages.Count; stage++)
                Spawns.Write($"{folder}/Spawns/Raid{raid + 1}/Stage{stage + 1}.csv", Zones(All[raid], stage));
            Spawns.WriteDresses($"{folder}/Spawns/Raid{raid + 1}", Stages.Select((_, stage) => Of(All[raid].Roads, stage)));
        }
        Table.Write($"{folder}/Mode Raid/BonusRaid.csv", "id,timeOfLevel,time3Stars,time2Stars,typeMap,idMap,idStage,sound,levelRequier,battlePoint,reward,ads_reward",
            Enumerable.Range(0, All.Count).SelectMany(raid => Enumerable.Range(0, Stages.Count).Select(stage => Row(raid, stage))));
    }

    static IEnumerable<string> Zones(Raid raid, int stage) => Spawns.Zones(Of(raid.Roads, stage).Turns, (turn, next) => Turn(raid, turn, stage, next));

    static IEnumerable<string> Turn(Raid raid, string letters, int stage, int next)
    {
        for (int i = 0, same; i < letters.Length; i += same)
        {
            same = letters[i..].TakeWhile(letter => letter == letters[i]).Count();
            yield return Spawns.Line(Of(raid.Cast[char.ToLower(letters[i])], stage), char.IsUpper(letters[i]), Spawns.About((int)(raid.Levels * Stages[stage].Monsters)), $"{same}", next);
        }
    }

    static T Of<T>(T[] several, int stage) => several[stage % several.Length];

    static string Row(int raid, int stage)
    {
        var (hero, _, difficulty) = Stages[stage];
        var power = Table.Text(Table.Round(Heroes.PowerAt(hero - 1), digits: 2));
        var (reward, more) = raid switch
        {
            0 => Sum("Gold", Worth * hero * Growth.At(hero) * Math.Max(1, hero / LateFrom)),
            1 => Sum("EXP", Math.Clamp(Experience / hero, LeastShare, MostShare) * Heroes.NeededExperience(hero)),
            _ => Finds(stage),
        };
        var seconds = All[raid].Seconds;
        return string.Join(',', raid, seconds.All + stage, seconds.ThreeStars, seconds.TwoStars, difficulty, All[raid].Land, stage, All[raid].Tune, hero, power, reward, more);
    }

    static (string Reward, string ForVideo) Sum(string currency, double amount) => (Item(currency, amount), Item(currency, amount * ForVideo));

    static string Item(string currency, double amount) => $"Resources:{currency}:{Table.Text(Table.Round(amount, digits: 2))}";

    /// <summary>The prize: a light, the one before it or materials of all lands, and pieces of a jewel.</summary>
    static (string Reward, string ForVideo) Finds(int stage)
    {
        var (kind, more) = (Math.Min(stage, Rarest), Math.Max(stage - Rarest, 0));
        var light = FirstLight + kind * Lights / (Rarest + 1);
        var beside = light > FirstLight ? light - 1 : FirstMaterial + kind % Materials;
        return ($"Materials:{beside}:{4 + 2 * more}~Materials:{light}:{2 + more}~FragmentRarityAccessory:{kind / 2}:{3 + more}", $"Materials:{light}:{1 + more}");
    }
}
