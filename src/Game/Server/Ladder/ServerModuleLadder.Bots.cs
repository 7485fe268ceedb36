/*
 * Draws one opponent for each id in the group's lbid, with the player's snapshot and standing as
 * the measure, and appends them to the group's ldtu. The first call for a save slot draws and
 * stores them; later calls read that record, so the opponents stay the same until ForgetStrangers
 * deletes it. Each new opponent passes OutsideHero.Check before he is stored.
 */
using static Game.UtilityGame;

namespace Game;

/// <summary>Made-up opponents for a season, similar to the player's own hero. They are kept until the season ends.</summary>
public sealed partial class ServerModuleLadder
{
    const int GearSpread = 5, Skins = 8, Pets = 15, LowestLevel = 4, ExperienceSpread = 20, FullExperience = 98;
    const int MostWins = 30, MostMarks = 2, Names = 1000, MostDraws = 100;
    const float LevelSpread = 0.3f;

    static string BotsKey => KeySaveBotLadderData + Slot;

    AllDataGroupMem AddBotData(AllDataGroupMem group, int currentSession)
    {
        // Nothing is stored for a group without ids, or the empty record would keep a later group
        // from getting opponents.
        if (group.lbid.Count == 0) return group;
        // A readable record is used as it is; the group's ids and the season matter only when
        // there is none.
        if (!Records.TryRead<BotDataLadder>(Preferences.Text(BotsKey), out var bots))
        {
            bots = new() { botOnthisSeason = MakeBots(group, currentSession) };
            Preferences.SetRecord(BotsKey, bots);
        }
        group.ldtu.AddRange(bots.botOnthisSeason);
        return group;
    }

    static List<DataUser> MakeBots(AllDataGroupMem group, int season)
    {
        var player = new DataUser { dt = Hub.GetDataPlayerInGamePlay(), dtl = group.pdt };
        List<int> names = [];
        // Names are drawn before the heroes, because each draw has to see those already taken.
        foreach (var _ in group.lbid) names.Add(GetRandomIndexName(names));
        return [.. group.lbid.Select((id, place) => GetBotRandom(player, id, names[place], season))];
    }

    /// <summary>The number of a first name × 1000, plus that of a last one. When all are taken, one comes twice.</summary>
    static int GetRandomIndexName(List<int> used)
    {
        var names = ObjectDataManager.Instance.allnameData.allName;
        for (var draws = 1; ; draws++)
        {
            // First name 12 and last name 34 give 12034, which NameOf splits again by division and
            // remainder. This holds only while there are at most 1000 last names.
            var name = Dice.Between(0, names.firstName.Count) * Names + Dice.Between(0, names.lastName.Count);
            // The limit on draws ends the loop even when there are more opponents than free names.
            if (draws >= MostDraws || !used.Contains(name)) return name;
        }
    }

    static DataUser GetBotRandom(DataUser player, string id, int nameIndex, int season)
    {
        var own = player.dt;
        // At level 50 the spread is 15; below level 4 it is 0.
        var spread = (int)(LevelSpread * own.l);
        var bot = new DataPlayerInGamePlay
        {
            id = id,
            w = Gear(own.w),
            a = Gear(own.a),
            r = Gear(own.r),
            v = Gear(own.v),
            // The last hero is never made up.
            h = Dice.Between(0, MAX_HERO_ID),
            sn = Dice.Between(-1, Skins),
            ps = Dice.Between(0, Pets),
            l = Math.Clamp(own.l + Dice.Between(-spread, spread), LowestLevel, MAX_HERO_LEVEL),
            e = Math.Clamp(own.e + Dice.Between(-ExperienceSpread, ExperienceSpread), 0, FullExperience),
            sl = BotSkills.GetSkill(own.l),
            n = NameOf(nameIndex) ?? id,
        };
        // Jewels depend on the level and hero just drawn, so they can't be set in the initializer.
        bot.al = GetRandomAccessories(own.al, bot.l, bot.h);
        // Comes after the jewels, since it also works out the battle point from them. It drops
        // skills and skins that the drawn hero doesn't have.
        OutsideHero.Check(bot);
        return new()
        {
            dt = bot,
            dtl = new() { id = id, rk = Rank(player.dtl.rk, season), wa = Marks(season), wi = Dice.Between(0, MostWins) },
        };
    }

    static int Gear(int level) => Math.Clamp(level + Dice.Between(-GearSpread, GearSpread + 1), 0, MAX_EQUIPMENT_LEVEL);

    /// <summary>
    /// Null when either list has no such entry; the opponent then goes by his id.
    /// </summary>
    static string? NameOf(int index)
    {
        var names = ObjectDataManager.Instance.allnameData.allName;
        return names.firstName.ElementAtOrDefault(index / Names) is { } first && names.lastName.ElementAtOrDefault(index % Names) is { } last
            ? $"{first} {last}"
            : null;
    }

    /// <summary>Draws a rank, at lowest one below the player's.</summary>
    static int Rank(int own, int season)
    {
        // The season's number caps the rank, as does the last row of the table: season 3 with ten
        // ranks gives 3.
        var highest = Math.Max(0, Math.Min(season, ObjectDataManager.Instance.rankladderData.listRankLadder.Count - 1));
        // The lower bound is capped too, so the range can't be reversed. Own rank 4 and a cap of 6
        // give 3 to 5.
        return RandNumber.Random(Math.Min(Math.Max(own - 1, 0), highest), highest);
    }

    static int Marks(int season) => RandNumber.Random(0, Math.Clamp(season - 1, 0, MostMarks));
}

/// <summary>The opponents as they are saved.</summary>
public sealed class BotDataLadder
{
    public List<DataUser> botOnthisSeason = [];
}
