using static Game.ValueChecking;

namespace Game;

[Short("ac=achievementClaimed ci=claimed cd=allTimeCounterData")]
public sealed class UserAchievementData
{
    /// <summary>Of older versions. At the next load they move into `claimed`.</summary>
    public List<int> achievementClaimed = [];

    /// <summary>By `idString`, in the order in which they were claimed: places in the table change.</summary>
    public List<string> claimed = [];

    public AllTimeCounterData allTimeCounterData = new();

    public void Claim(string achievement)
    {
        if (!claimed.Contains(achievement)) claimed.Add(achievement);
    }

    /// <summary>Takes over what earlier versions counted for each hero.</summary>
    public void AddCounter(AllTimeCounterData other)
    {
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
