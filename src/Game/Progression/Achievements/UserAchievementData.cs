/*
 * Holds what the save knows of achievements: the claimed ones and the running totals.
 * NumberedMarks.Rename passes the numbers in achievementClaimed on to Claim as names and then
 * empties the list, while AddCounter merges another set of totals into this one.
 */
using static Game.ValueChecking;

namespace Game;

[Short("ac=achievementClaimed cd=allTimeCounterData")]
public sealed class UserAchievementData
{
    /// <summary>Their ids, in the order in which they were claimed.</summary>
    public List<int> achievementClaimed = [];
    public AllTimeCounterData allTimeCounterData = new();

    /// <summary>Takes over what earlier versions counted for each hero.</summary>
    public void AddCounter(AllTimeCounterData other)
    {
        // The totals are changed in place and the other set is only read, so merging the same set
        // twice would count its deeds twice.
        var all = allTimeCounterData;
        all.totalPlayedTimeMinutes = CheckedAdd(all.totalPlayedTimeMinutes, other.totalPlayedTimeMinutes);
        all.winBetTimes = CheckedAdd(all.winBetTimes, other.winBetTimes);
        all.spenedSoul = CheckedAdd(all.spenedSoul, other.spenedSoul);
        all.winBattleCount = CheckedAdd(all.winBattleCount, other.winBattleCount);
        all.winPVPBattleCount = CheckedAdd(all.winPVPBattleCount, other.winPVPBattleCount);
        all.winPVPBattleInBetCount = CheckedAdd(all.winPVPBattleInBetCount, other.winPVPBattleInBetCount);
        all.passBattleCount = CheckedAdd(all.passBattleCount, other.passBattleCount);
        all.passPVPBattleCount = CheckedAdd(all.passPVPBattleCount, other.passPVPBattleCount);
        all.passPVPBattleInBetCount = CheckedAdd(all.passPVPBattleInBetCount, other.passPVPBattleInBetCount);
    }
}
