/*
 * Raises the all-time battle counts and records, and passes the news to quests and achievements.
 * Fights and wins come in by separate calls: `AddWinBattle` leaves the fought counts alone, so a
 * won battle needs `AddPassBattle` as well. `PVEMode` has its own pair of counts, while `PVPMode`
 * and `Ladder` share theirs. The achievement event goes out last, when the counts are already new.
 */
namespace Game;

public partial class GameCounter
{
    public void AddPassBattle(int value, TypeMode mode, int betSoul, int betGold)
    {
        var counts = allTimeCounterData;
        if (mode == TypeMode.PVEMode) Add(ref counts.passBattleCount, value);
        if (mode is TypeMode.PVPMode or TypeMode.Ladder)
        {
            Add(ref counts.passPVPBattleCount, value);
            // A bet in either currency is enough. Such a battle counts twice, among all PVP
            // battles and among those with a bet.
            if (betSoul > 0 || betGold > 0) Add(ref counts.passPVPBattleInBetCount, value);
            Deeds.Tell(QuestType.PlayPVPOrLadder, 1);
            Deeds.Tell(QuestType.PlayPVP, 1);
        }
        this.PostEvent(EventID.UpdateAchievementProcess);
    }

    public void TakeCombo(int hits)
    {
        if (Hub.isTryingHero) return;
        allTimeCounterData.highestCombo = Math.Max(allTimeCounterData.highestCombo, hits);
        dailyCounterData.bestCombo = Math.Max(dailyCounterData.bestCombo, hits);
    }

    /// <summary>Quests count a won stage `map` times: later stages are worth more.</summary>
    public void AddWinBattle(int value, TypeMode mode, int betSoul, int betGold, int map)
    {
        var counts = allTimeCounterData;
        if (mode == TypeMode.PVEMode)
        {
            Add(ref counts.winBattleCount, value);
            Deeds.Tell(QuestType.PlayPVE, map);
        }
        if (mode is TypeMode.PVPMode or TypeMode.Ladder)
        {
            Add(ref counts.winPVPBattleCount, value);
            if (betSoul > 0 || betGold > 0) Add(ref counts.winPVPBattleInBetCount, value);
            Deeds.Tell(QuestType.WinPVP, 1);
            Deeds.Tell(QuestType.WinPVPNew, 1);
        }
        this.PostEvent(EventID.UpdateAchievementProcess);
    }

    public void TrySaveBestPVPRank(int value)
    {
        // With 50 stored, 50 and 80 end here without an event, while 49 is kept.
        if (value >= allTimeCounterData.bestPVPRank) return;
        allTimeCounterData.bestPVPRank = value;
        this.PostEvent(EventID.UpdateAchievementProcess);
    }

    /// <summary>
    /// Takes the field by reference, so the sum lands in the counter object itself.
    /// </summary>
    static void Add(ref int count, int value) => count = ValueChecking.CheckedAdd(count, value);
}
