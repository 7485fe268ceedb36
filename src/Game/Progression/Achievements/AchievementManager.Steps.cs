/*
 * Turns a player's deeds into one number for each achievement row, read anew from the counters,
 * the campaign and the heroes. AchievementCsv compares that number with totalSteps, upwards or,
 * where less is better, downwards. GetCurrentStepAchievement picks the source by the row's type,
 * and LandOf reads the land and difficulty out of rows that ask for a whole land.
 */
using System.Collections.Immutable;
using static Game.AchievementType;

namespace Game;

/// <summary>How far the player is with each achievement: always read from his deeds, never stored.</summary>
public partial class AchievementManager
{
    /// <summary>
    /// PerfectArmed takes the lowest of these, so a kind added here makes that achievement harder.
    /// </summary>
    public static readonly ImmutableArray<EquipmentType> AllGear =
        [EquipmentType.Weapon, EquipmentType.Armor, EquipmentType.Ring, EquipmentType.Amulet];

    /// <summary>
    /// A missing rank must be a huge number: ranks are reached at step &lt;= totalSteps, which 0
    /// would pass at once.
    /// </summary>
    const int NoRank = 1_000_000, Done = 1, NotDone = -1;

    static List<DataCreatePlayerInfo> Heroes => Hub.dataCreatePlayer!.listPlayerCreated;
    static MapLevelManager Campaign => MapLevelManager.Instance;

    public static int GetCurrentStepAchievement(AchievementCsv row)
    {
        var counts = GameCounter.Instance.allTimeCounterData;
        // Soul spent is capped before the cast, so 3,000,000,000 counts as 2,147,483,647 instead
        // of wrapping to a negative number.
        return row.type switch
        {
            AchievementType.Level => Hub.dataCreatePlayer!.bonusLevelUp,
            Perfectionism => Campaign.GetMapStar(),
            MonsterHunter => GameCounter.Instance.GetAllTimeTypeKilledMonsterCount(),
            Combative => GameCounter.Instance.GetAllTimeKilledMonstersCount(),
            GenerousMan => (int)Math.Min(counts.spenedSoul, int.MaxValue),
            Bloodthirsty => GetLevelMaxEquipment(EquipmentType.Weapon),
            FearOfDeath => GetLevelMaxEquipment(EquipmentType.Armor),
            Immortal => GetLevelMaxEquipment(EquipmentType.Ring),
            Artificer => GetLevelMaxEquipment(EquipmentType.Amulet),
            PerfectArmed => AllGear.Min(GetLevelMaxEquipment),
            CombatExpert => counts.passBattleCount,
            >= CavalrymanIsNothing and <= InsectAgain =>
                LandOf(row) is var (land, difficulty) && Campaign.IsCompletedMap(difficulty, land) ? Done : NotDone,
            BecomeAGod => UtilityGame.listTypeMap.All(IsThrough) ? Done : NotDone,
            BattleTime => counts.passPVPBattleCount,
            GoodGambler => counts.winPVPBattleInBetCount,
            UnluckyMan => counts.LosePVPBattleInBetCount,
            RoadToGlory => counts.bestPVPRank < 1 ? NoRank : counts.bestPVPRank,
            AchievementType.Rebirth => GetLevelMaxRebirth(),
            _ => row.isIncremental ? 0 : NotDone,
        };
    }

    /// <summary>
    /// Lands count from 0, so this asks only about the last one.
    /// </summary>
    static bool IsThrough(TypeLevelMap difficulty) => Campaign.IsCompletedMap(difficulty, Campaign.NumberMap - 1);

    /// <summary>The land and difficulty that it asks for: its type tells the land, the end of its name the difficulty.</summary>
    public static (int Land, TypeLevelMap Difficulty)? LandOf(AchievementCsv row)
    {
        string[] ends = ["_i", "_ii", "_iii", "_iv", "_v"];
        // The underscore keeps the endings apart: a name in "_iii" doesn't end with "_i" or "_ii",
        // so it gives 2, the third entry of listTypeMap. No match gives -1, and then LandOf
        // returns null.
        var difficulty = Array.FindIndex(ends, end => row.idString.EndsWith(end, StringComparison.Ordinal));
        // The land is the distance from CavalrymanIsNothing: DragonSlayer gives 4. The order of
        // these enum members must therefore follow that of the lands.
        return row.type is >= CavalrymanIsNothing and <= InsectAgain && difficulty >= 0
            ? (row.type - CavalrymanIsNothing, UtilityGame.listTypeMap[difficulty])
            : null;
    }

    /// <summary>The highest level of this kind of gear among all heroes, from 1. 0 without a hero.</summary>
    public static int GetLevelMaxEquipment(EquipmentType kind) => Heroes.Select(hero => 1 + kind switch
    {
        EquipmentType.Weapon => hero.LvWeapon,
        EquipmentType.Armor => hero.LvArmor,
        EquipmentType.Ring => hero.LvRing,
        EquipmentType.Amulet => hero.LvVong,
        _ => -1,
    }).DefaultIfEmpty().Max();

    /// <summary>
    /// A hero without dataPlayer counts as 0, and DefaultIfEmpty keeps Max from throwing when there
    /// are no heroes.
    /// </summary>
    public static int GetLevelMaxRebirth() => Heroes.Select(hero => hero.dataPlayer?.rebirthLevel ?? 0).DefaultIfEmpty().Max();
}
